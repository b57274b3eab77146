/*
 * Shows one booster as a tile and passes the player's taps to its choice. The choice holds the
 * state; the tile listens to its events and redraws itself in refresh, so a tap changes the
 * picture only by way of the choice. build has to come before showUp, which needs the advert
 * bubble made there. Whether the tile can be tapped at all is settled in build, from the state at
 * that time.
 */
import { FONTS } from '../../boot/base/fonts.ts';
import { styles } from '../../boot/base/styles.ts';
import { frame, url } from '../../boot/resources/links.ts';
import { backOut, delay, hide, scaleTo, sequence, show } from '../../engine/actions/index.ts';
import { applyHover, onClick } from '../../engine/listeners.ts';
import type { NineSlice } from '../../engine/NineSlice.ts';
import { Node } from '../../engine/Node.ts';
import { Sprite } from '../../engine/Sprite.ts';
import { AdBubbleView } from '../../features/monetisation/ads/AdBubbleView.ts';
import { Messages } from '../../framework/core/Messages.ts';
import { PlaySound } from '../../framework/ui/animations/PlaySound.ts';
import { fitToBox } from '../../framework/ui/kit/arrange.ts';
import { createScale9Sprite, Scale9Rect } from '../../framework/ui/kit/sprites.ts';
import { generateOnlyText } from '../../framework/ui/kit/texts.ts';
import { TextWithIcon } from '../../framework/ui/TextWithIcon.ts';
import { mirvane } from '../../mirvane.ts';
import { BoosterBeforeAmountView } from './BoosterBeforeAmountView.ts';
import { BoosterBeforeBonusView } from './BoosterBeforeBonusView.ts';
import type { WindowBoosterBefore } from './WindowBoosterBefore.ts';

const ICON_SCALE = 1.3;
const LOCKED = frame('boosters_before', 'booster_before_bg_off_png');
const TAKEN = frame('boosters_before', 'booster_before_bg_on_png');
const USUAL = frame('boosters_before', 'booster_before_bg_png');
const LOCK = frame('boosters_before', 'booster_before_lock_png');
const PALE = 150;
/** Seconds until the bubble with the advert comes. */
const BUBBLE_DELAY = 1.1;

/** A tile that the player taps to take the booster along. */
export class BoosterBeforeView extends Node {
  private tile!: NineSlice;
  private icon!: Sprite;
  private unlock!: Node;
  private price!: Node;
  /**
   * Stays undefined on a locked tile and on one with the lantern's gift, which is why refresh
   * reaches it with a question mark.
   */
  private amount: BoosterBeforeAmountView | undefined;
  private adBubble!: AdBubbleView;

  constructor(readonly choice: WindowBoosterBefore) {
    super();
    this.setAnchorPoint(0.5, 0.5);
    // Its neighbours leave it room before it has grown.
    this.baseScale = 1;
  }

  override build(): void {
    const { choice } = this;
    const table = styles.BoosterBeforeView;
    this.setContentSize(table.size, table.size);
    this.tile = this.addChild(createScale9Sprite(USUAL, Scale9Rect.TwoPixelXY));
    this.tile.setContentSize(table.size, table.size);
    this.tile.setPosition(this.width / 2, this.height / 2);
    this.icon = this.addChild(new Sprite());
    this.icon.setPositionRound(table.icon);
    this.icon.setScale(ICON_SCALE);
    this.unlock = this.addChild(this.createUnlock());
    // The price is written once, here; refresh only shows or hides the plate.
    this.price = this.addChild(this.createPrice());
    this.price.setPositionRound(table.price);
    this.adBubble = this.addChild(AdBubbleView.create(choice.adBubble));
    this.adBubble.setPositionRound(table.adBubble);
    this.adBubble.setScale(table.adBubble.scale);
    // Three cases: a gift gets its own badge and no tap handler, a locked booster gets neither,
    // and the rest get the amount and can be tapped. Later updates do not come back to this
    // choice, they only run refresh.
    if (choice.state === 'lantern') {
      const gift = this.addChild(BoosterBeforeBonusView.create());
      gift.setPositionRound(table.badge);
      gift.popUp();
    } else if (!choice.isLocked()) {
      this.amount = this.addChild(BoosterBeforeAmountView.create(choice));
      this.amount.setPositionRound(table.badge);
      onClick(this, () => this.press());
      applyHover(this);
    }
    choice.on('update', () => this.refresh(), this);
    choice.on('changeAmount', () => this.refresh(), this);
    choice.on('showForce', (next) => this.showForce(next), this);
    // The choice was started before this tile existed, so its first 'update' went by unheard.
    // Without this call the icon would have no picture and the unlock plate and the price would
    // both show.
    this.refresh();
  }

  private createUnlock(): Node {
    const { unlock } = styles.BoosterBeforeView;
    const plate = createScale9Sprite(
      frame('boosters_before', 'booster_before_level_bg'),
      Scale9Rect.TwoPixelXY,
    );
    plate.setContentSize(unlock);
    plate.setPositionRound(unlock);
    const level = this.choice.getLevelAvailable();
    const text = generateOnlyText('UnlockOnLevel', FONTS.BOOSTERS_BEFORE_UNLOCK, { level });
    text.fitTo(unlock.textWidth, unlock.height);
    plate.addChild(text).setPosition(plate.width / 2, plate.height / 2);
    return plate;
  }

  private createPrice(): Node {
    const plate = new Sprite(frame('boosters_before', 'booster_before_price_bg_png'));
    const text = TextWithIcon.create(`$$ ${this.choice.booster.getPrice()}`, { font: FONTS.WHITE_TEXT });
    // Limits the text to 80% of the plate, so that once centred it leaves at least a tenth free on
    // each side.
    fitToBox(text, { width: 0.8 * plate.width, height: 0.8 * plate.height });
    plate.addChild(text).setPosition(plate.width / 2, plate.height / 2);
    return plate;
  }

  /**
   * Brings the parts in line with the state and can be run any number of times. It never sets the
   * state, as that would trigger 'update' and lead straight back here.
   */
  private refresh(): void {
    const { choice, icon } = this;
    const { booster, state } = choice;
    const { icon: picture } = booster.settings;
    // Locked is asked first, then taken. 'active' and 'ad' are neither and get the usual
    // background.
    this.tile.setSpriteFrame(choice.isLocked() ? LOCKED : choice.isTaken() ? TAKEN : USUAL);
    // Only 'disabled' hides the picture behind a lock. An 'upcoming' booster keeps its picture,
    // paled, and tells the level that unlocks it.
    icon.setSpriteFrame(state === 'disabled' ? LOCK : picture);
    icon.opacity = state === 'upcoming' ? PALE : 255;
    this.unlock.visible = state === 'upcoming';
    // With none in stock a tap on an active tile tries to buy one, so the price is shown just
    // then. As soon as one is owned the plate goes.
    this.price.visible = state === 'active' && booster.getAmount() === 0;
    this.amount?.refresh();
    const use = `BoosterBeforeUse_${booster.id}`;
    // A booster without a text under this key is chosen without a notice.
    if (state === 'selected' && Messages.has(use)) mirvane.notification.create(use, { image: picture });
  }

  private press(): void {
    this.choice.onClick();
    // Ends a bounce that is still running from an earlier tap. Otherwise two actions would set the
    // scale at once. The new one starts at 0.95 * 1.3 = 1.235 and springs back to 1.3.
    this.icon.stopAllActions();
    this.icon.setScale(0.95 * ICON_SCALE);
    this.icon.runAction(scaleTo(0.15, ICON_SCALE).easing(backOut));
    mirvane.audio.playSound(
      this.choice.state === 'selected'
        ? url('boosters_before', 'booster_before_cancel_effect')
        : url('boosters_before', 'booster_before_selection_effect'),
    );
  }

  /** Jumps in after so many seconds. */
  showUp(seconds: number): void {
    // The tile is invisible until its turn, then grows from half size to full size with a little
    // overshoot. The bubble runs on a timer of its own, counted from this call and not from the
    // moment the tile appears.
    const { adBubble, choice } = this;
    this.setScale(0.5);
    this.runAction(
      sequence(
        hide(),
        delay(seconds),
        show(),
        new PlaySound(url('boosters_before', 'appear_sfx'), { throttle: 0 }),
        scaleTo(0.4, 1).easing(backOut),
      ),
    );
    adBubble.visible = false;
    // Whether the advert is on offer is asked when the time is up, since the state may have
    // changed in that second.
    adBubble.scheduleOnce(() => {
      adBubble.visible = choice.adBubble.isActive();
    }, BUBBLE_DELAY);
  }

  /** When the device is turned meanwhile, the tile that takes this one's place begins with it again. */
  private showForce(next: () => void): void {
    const { forces } = mirvane;
    const { force } = this.choice.booster.settings;
    forces.show(this, force, () => {
      // The next step follows only if this very force counts as shown. Otherwise the callback ends
      // here and the remaining tutorial steps are not set off by it.
      if (forces.isShown(force?.id)) next();
    });
    this.refresh();
  }
}
