/*
 * Advertises another game with its picture, a description and a play button. Opening the window
 * logs the showing and marks the game as processed; a press on the button or on the picture takes
 * the player to the game through the platform's own switch, or else through a page. On platforms
 * that reward visits, the button bears a badge with the bonus and the press pays it out.
 */
import { EVENTS } from '../../../boot/base/events.ts';
import { styles } from '../../../boot/base/styles.ts';
import { logEvent } from '../../../boot/logEvent.ts';
import { frame, url } from '../../../boot/resources/links.ts';
import { textKey } from '../../../boot/resources/names.ts';
import { openPage } from '../../../boot/shortcuts.ts';
import { applyHover, onClick } from '../../../engine/listeners.ts';
import type { Node } from '../../../engine/Node.ts';
import { Sprite } from '../../../engine/Sprite.ts';
import { openRewards } from '../../../framework/rewards/openRewards.ts';
import { fitToBox, wrapWithPadding } from '../../../framework/ui/kit/arrange.ts';
import { VERTICAL } from '../../../framework/ui/kit/constants.ts';
import { generateOnlyText } from '../../../framework/ui/kit/texts.ts';
import { Layout } from '../../../framework/ui/Layout.ts';
import { TextWithIcon } from '../../../framework/ui/TextWithIcon.ts';
import { limitWidth } from '../../../framework/ui/windows/message.ts';
import { Window } from '../../../framework/ui/windows/Window.ts';
import { mirvane } from '../../../mirvane.ts';
import { type PromotedGame, Promotion } from '../Promotion.ts';

/** Shows another game of the family; a look at it is worth some gold. */
export class PromotionWindow extends Window {
  constructor(private readonly game: PromotedGame) {
    super();
  }

  /**
   * `createPicture` takes its image from this same bundle, so the two names must stay alike.
   */
  override listBundles(): readonly string[] {
    return [this.game.bundleName];
  }

  protected override onWindowLoaded(): void {
    const { game } = this;
    const { button, margin } = styles.PromotionWindow;
    super.onWindowLoaded({
      title: game.title,
      name: 'promotionwindow',
      content: Layout.create([this.createPicture(), this.createText()], {
        direction: VERTICAL,
        margin,
        x: 0,
      }),
      button: { ...button, text: textKey('Play'), onPressed: () => this.onPressed() },
    });
    // Has to follow the call to the base class: the badge is hung on `this.button`, which is there
    // only once the window has been put together.
    if (this.isRewardAvailable()) this.addBadge();
  }

  protected override onOpened(): void {
    const { game } = this;
    logEvent(EVENTS.STATS.PROMO_SHOW + game.id);
    // Showing the game is enough to mark it; whether the player presses anything makes no
    // difference.
    mirvane.promotion?.setProcessed(game);
  }

  private createPicture(): Node {
    const picture = new Sprite(url(this.game.bundleName, 'image'));
    fitToBox(picture, { width: limitWidth(picture.width) });
    applyHover(picture);
    // The picture does just what the button does, reward included.
    onClick(picture, () => this.onPressed());
    return picture;
  }

  private createText(): Node {
    const { width, paddingBottom: bottom } = styles.PromotionWindow.text;
    const text = generateOnlyText(this.game.description, styles.FONTS.PROMOTION_TEXT);
    text.setHorizontalAlignment('center');
    text.setWrapWidth(limitWidth(width));
    return wrapWithPadding(text, { bottom });
  }

  /** What the player gets, on the corner of the button. */
  private addBadge(): void {
    // `x` and `y` are offsets from the button's far corner: on a button of 200 by 60, offsets of
    // -10 and -5 put the badge at 190, 55. `price` is the place of the text within the badge.
    const { x, y, rotation, price } = styles.PromotionWindow.badge;
    const badge = new Sprite(frame('promotion_window', 'badge'));
    const text = TextWithIcon.create(`+${Promotion.BONUS}$$`, { font: styles.FONTS.BADGE_TEXT });
    badge.addChild(text).setPositionRound(price);
    text.rotation = rotation;
    this.button!.addChild(badge).setPosition(this.button!.width + x, this.button!.height + y);
  }

  /**
   * Asked both for the badge and for the payment, so that the bonus is promised exactly where it
   * is given.
   */
  private isRewardAvailable(): boolean {
    return mirvane.platform.traits.rewardsVisits;
  }

  private onPressed(): void {
    const { id, sources } = this.game;
    const { platform } = mirvane;
    const link = sources[platform.source as keyof typeof sources] ?? '';
    // Not waited for: logging, reward and closing follow without regard to how the switch ends.
    // `switchGame` catches its own errors, so a refusal does not surface as an unhandled
    // rejection.
    if (platform.switchGame) void this.switchGame(link);
    else openPage(link);
    logEvent(EVENTS.STATS.PROMO + id);
    if (this.isRewardAvailable()) openRewards({ gold: Promotion.BONUS }, { event: EVENTS.EARN.PROMO });
    this.close();
  }

  private async switchGame(link: string): Promise<void> {
    try {
      await mirvane.platform.switchGame?.(link);
    } catch (error) {
      console.error(error);
      const { PROMO } = EVENTS.STATS;
      // A player who declines is told apart from a real failure by this code. For a game with the
      // id `farm`, declining logs `cancel_farm` after the prefix; a failure logs `error_farm` and
      // a second event that names the platform.
      const isCancelled = (error as { code?: string }).code === 'USER_INPUT';
      logEvent(`${PROMO}${isCancelled ? 'cancel' : 'error'}_${this.game.id}`);
      if (!isCancelled) logEvent(`${PROMO}error_${mirvane.config.platform}`);
    }
  }
}
