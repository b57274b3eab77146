/*
 * Sells a pack of coins for gold in a window that also explains the mission and counts down its
 * time. The window builds its picture, ribbon, coins and button, and hands them to the base class,
 * which lays them out with the clock and the description. Price and prizes come from one pack,
 * which the base class charges and pays out.
 */
import { styles } from '../../../boot/base/styles.ts';
import { frame, json } from '../../../boot/resources/links.ts';
import type { Node } from '../../../engine/Node.ts';
import { Sprite } from '../../../engine/Sprite.ts';
import { generateOnlyText } from '../../../framework/ui/kit/texts.ts';
import { TextWithIcon } from '../../../framework/ui/TextWithIcon.ts';
import { Spine } from '../../../framework/ui/views/Spine.ts';
import { mirvane } from '../../../mirvane.ts';
import { TimeMissionWindow } from './TimeMissionWindow.ts';

/** Time can be bought for coins for some days. */
export class BoostTimeMissionWindow extends TimeMissionWindow {
  static readonly PACK = { price: 50, prizes: { coins: 250 } };
  /**
   * The base class takes the price of the button and the prizes of the purchase from here, so 50
   * gold brings 250 coins.
   */
  protected readonly pack = BoostTimeMissionWindow.PACK;
  protected readonly look = styles.BoostTimeMissionWindow;

  override listBundles(): readonly string[] {
    return ['boosttime'];
  }

  /**
   * The content is built while the argument is put together, so the box, its clock and its text
   * exist before the base class starts loading the window.
   */
  protected override onWindowLoaded(): void {
    super.onWindowLoaded({
      name: 'BoostTimeMissionWindow',
      title: { text: 'BoostTimeMissionWindow.title', font: styles.FONTS.BOOSTTIMEMISSIONWINDOW_TITLE_TEXT },
      content: this.createContent(),
      noBackground: true,
      person: this.look.person,
      contentPadding: this.getInset(),
      notCloseByTouchInShadow: true,
      closeButtonDelay: true,
    });
    // The pack costs gold and brings coins, so both balances stay in sight while the window has
    // the focus.
    mirvane.meta.showControlsWhileFocused(['MenuBarGoldItem', 'MenuBarCoinsItem']);
  }

  private createContent(): Node {
    const { animation, ribbon, button, pack } = this.look;
    const font = styles.FONTS.BOOSTTIMEMISSIONWINDOW_DESCRIPTION_TEXT;
    const clock = new Spine(json('boosttime', 'boost_time_json'));
    clock.setAnimation(0, 'animation', true);
    const title = this.createRibbon(
      frame('boosttime', 'purple_ribbon'),
      'BoostTimeMissionWindow.packTitle',
      font,
      ribbon.text,
    );
    return this.createBox(
      [
        [clock, animation],
        [this.createCoins(), pack],
        [title, ribbon],
        [this.createBuyButton(button), button],
      ],
      generateOnlyText('BoostTimeMissionWindow.description', font),
    );
  }

  private createCoins(): Node {
    const { amount: place, badge: corner } = this.look.pack;
    const { BOOSTTIMEMISSIONWINDOW_REWARD_TEXT, BOOSTTIMEMISSIONWINDOW_BADGE_TEXT } = styles.FONTS;
    const coins = new Sprite(frame('boosttime', 'coins_pack'));
    // The number is read from the pack, so the label follows when the prize is changed.
    const amount = TextWithIcon.create(`@@x${this.pack.prizes.coins}`, {
      font: BOOSTTIMEMISSIONWINDOW_REWARD_TEXT,
    });
    coins.addChild(amount).setPositionRound(place);
    const badge = new Sprite(frame('badge', 'badge_png'));
    const text = generateOnlyText('BoostTimeMissionWindow.offerBadge', BOOSTTIMEMISSIONWINDOW_BADGE_TEXT);
    // The text may take three quarters of the badge: one 100 wide leaves 75 for it. The scale is
    // put on the badge afterwards and shrinks or enlarges both together.
    text.fitTo(badge.width * 0.75);
    badge.addChild(text).setPositionRound({ x: { align: 'center' }, y: { align: 'center' } });
    badge.setScale(corner.scale);
    coins.addChild(badge, 1).setPositionRound(corner);
    return coins;
  }
}
