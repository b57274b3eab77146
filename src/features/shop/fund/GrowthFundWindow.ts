/*
 * Puts a top part above the list of levels: a safe, two lines of text, and an offer that is either
 * a buy button or a check mark. The content is built when the window has loaded, and the window
 * starts to listen to the fund when it has opened. From then on an update of the fund swaps the
 * offer in place, while the list looks after its own rows, so the content is not rebuilt after a
 * purchase or a claim.
 */
import { styles } from '../../../boot/base/styles.ts';
import { frame, json, url } from '../../../boot/resources/links.ts';
import { Node } from '../../../engine/Node.ts';
import { Sprite } from '../../../engine/Sprite.ts';
import { Button } from '../../../framework/ui/Button.ts';
import { VERTICAL } from '../../../framework/ui/kit/constants.ts';
import { createScale9Sprite, Scale9Rect } from '../../../framework/ui/kit/sprites.ts';
import { generateOnlyText } from '../../../framework/ui/kit/texts.ts';
import { Layout } from '../../../framework/ui/Layout.ts';
import { Spine } from '../../../framework/ui/views/Spine.ts';
import { WideMode } from '../../../framework/ui/WideMode.ts';
import { Window } from '../../../framework/ui/windows/Window.ts';
import { mirvane } from '../../../mirvane.ts';
import { Product } from '../Product.ts';
import { findSeller, listSellerBundles } from './findSeller.ts';
import { GrowthFund } from './GrowthFund.ts';
import { GrowthFundLevels } from './GrowthFundLevels.ts';

/** Sells the fund, and shows what it pays for which level. */
export class GrowthFundWindow extends Window {
  /**
   * Kept in a field because updateOffer() changes its children long after the layout has been
   * made.
   */
  private readonly top = new Node();
  /** The button that buys it, or the mark of whoever has it. */
  private offer: Node | undefined;

  /**
   * The fund is looked up when the window is created, so unless one is passed in,
   * mirvane.growthFund has to be set by then.
   */
  constructor(private readonly fund = mirvane.growthFund!) {
    super();
  }

  /**
   * Pictures, animations and the sound come from growth_fund; the seller adds bundles only in
   * games that have one, otherwise the second list is empty.
   */
  override listBundles(): readonly string[] {
    return ['growth_fund', ...listSellerBundles()];
  }

  protected override onWindowLoaded(): void {
    super.onWindowLoaded({
      name: 'GrowthFundWindow',
      title: 'GrowthFundWindow.title',
      content: this.createContent(),
      person: findSeller(),
      foreground: frame('windows', 'window_foreground_png'),
      noPadding: true,
      showSound: url('growth_fund', 'safe_effect'),
    });
    mirvane.meta.showControlsWhileFocused('MenuBarGoldItem');
  }

  protected override onOpened(): void {
    this.fund.on('updateState', () => this.updateOffer(), this);
  }

  private createContent(): Node {
    const { margin, padding, listHeight, uprightListHeight } = styles.GrowthFundWindow;
    // Gives the top its size and children before the layout below takes it in.
    this.buildTop();
    // The mode is read once, while the content is being built, and picks one of two heights for
    // the list; the top is the same in both.
    const isUpright = mirvane.wideMode.mode === WideMode.VERTICAL;
    const levels = GrowthFundLevels.create(this.fund, isUpright ? uprightListHeight : listHeight);
    return Layout.create([this.top, levels], { direction: VERTICAL, margin, padding, x: 0 });
  }

  // ---- what it is

  private buildTop(): void {
    const { top } = this;
    // The place of the safe gets another name here, because the animation below is called safe.
    const { width, height, safe: place, text } = styles.GrowthFundWindow.top;
    top.setContentSize(width, height);
    top.setAnchorPoint(0.5, 0.5);
    const plate = createScale9Sprite(frame('growth_fund', 'top_bg'), Scale9Rect.TwoPixelXY);
    plate.setContentSize(width, height);
    top.addChild(plate).setPosition(width / 2, height / 2);
    const safe = new Spine(json('growth_fund', 'main_win_safe'));
    safe.setAnimationAndIdleAfter('open', 'idle');
    top.addChild(safe, 1).setPositionRound(place);
    const lines = [
      generateOnlyText('GrowthFundWindow.cta1', styles.FONTS.GROWTH_FUND_CTA1),
      generateOnlyText('GrowthFundWindow.cta2', styles.FONTS.GROWTH_FUND_CTA2),
    ];
    for (const line of lines) {
      line.setHorizontalAlignment('center');
      line.setWrapWidth(text.width);
      // The line is wrapped at the width first and then fitted into width and lineHeight, so a
      // long translation stays within its place.
      line.fitTo(text.width, text.lineHeight);
    }
    top
      .addChild(Layout.create(lines, { direction: VERTICAL, margin: text.margin, x: 0 }), 1)
      .setPositionRound(text);
    // The first call finds no earlier offer and just adds one; later calls come from the fund's
    // updates.
    this.updateOffer();
  }

  private updateOffer(): void {
    const { button, mark } = styles.GrowthFundWindow.top;
    const isBought = this.fund.isBought();
    // The old offer has to leave before the new one is added, or the check mark would appear with
    // the button still there. This runs on every update, also when only a level was claimed, and
    // then the same kind of node is made again.
    this.offer?.removeFromParent();
    this.offer = isBought ? new Sprite(frame('growth_fund', 'bought_checkmark')) : this.createBuyButton();
    // The button and the mark have places of their own in the styles, so the place is chosen along
    // with the node.
    this.top.addChild(this.offer, 1).setPositionRound(isBought ? mark : button);
  }

  private createBuyButton(): Node {
    const { width, height } = styles.GrowthFundWindow.top.button;
    return Button.create({
      width,
      height,
      text: Product.Create(GrowthFund.PRODUCT)!.getCurrentPrice(),
      // No callback is passed, unlike in GrowthFundBuyWindow: nothing has to close here, and the
      // button gives way to the mark through updateState.
      onClicked: () => this.fund.buy(),
    });
  }
}
