/*
 * Shows a safe that opens, a badge with the product's value, two lines with amounts of gold, and a
 * button that carries the price. The price and the badge come from the product, the amounts from
 * the fund and its table of levels. A press on the button hands the purchase to the fund, together
 * with a callback that closes this window.
 */
import { styles } from '../../../boot/base/styles.ts';
import { json, url } from '../../../boot/resources/links.ts';
import { Node } from '../../../engine/Node.ts';
import { Messages } from '../../../framework/core/Messages.ts';
import { VERTICAL } from '../../../framework/ui/kit/constants.ts';
import { Layout } from '../../../framework/ui/Layout.ts';
import { TextWithIcon } from '../../../framework/ui/TextWithIcon.ts';
import { Spine } from '../../../framework/ui/views/Spine.ts';
import { TileBadge } from '../../../framework/ui/views/TileBadge.ts';
import { Window } from '../../../framework/ui/windows/Window.ts';
import { Product } from '../Product.ts';
import { findSeller, listSellerBundles } from './findSeller.ts';
import { GrowthFund } from './GrowthFund.ts';

/** Says what the fund would bring, and sells it. */
export class GrowthFundBuyWindow extends Window {
  private readonly product = Product.Create(GrowthFund.PRODUCT)!;

  constructor(private readonly fund: GrowthFund) {
    super();
  }

  override listBundles(): readonly string[] {
    return ['growth_fund', ...listSellerBundles()];
  }

  protected override onWindowLoaded(): void {
    // The player may have closed the window by hand before the purchase calls back, so the
    // callback looks at closed first and does not close twice.
    const close = this.createListener(() => {
      if (!this.closed) this.close();
    });
    super.onWindowLoaded({
      name: 'GrowthFundBuyWindow',
      title: 'GrowthFundBuyWindow.title',
      person: findSeller(),
      content: this.createContent(),
      button: {
        ...styles.GrowthFundBuyWindow.button,
        text: this.product.getCurrentPrice(),
        onPressed: () => this.fund.buy(close),
      },
      showSound: url('growth_fund', 'safe_effect'),
    });
  }

  private createContent(): Node {
    const { margin, badge } = styles.GrowthFundBuyWindow;
    const safe = new Spine(json('growth_fund', 'buy_fund_safe'));
    safe.setAnimationAndIdleAfter('open', 'idle');
    const seal = TileBadge.create({ type: 'value', value: this.product.value });
    safe.addChild(seal, 1).setPositionRound(badge);
    // The first amount depends on how far the player has come: at level 10, with nothing bought,
    // it is 550 + 9 * 450 = 4600. The second is a constant of the table, the same for every
    // player.
    const lines = [
      this.createLine('GrowthFundBuyWindow.text1', this.fund.getTotalWaitingRewards()),
      this.createLine('GrowthFundBuyWindow.text2', GrowthFund.LEVELS.rewards.default),
    ];
    return Layout.create([safe, ...lines], { direction: VERTICAL, margin, x: 0 });
  }

  /** What for at the left, how much at the right. */
  private createLine(key: string, amount: number): Node {
    const { width, height } = styles.GrowthFundBuyWindow.line;
    const { GROWTH_FUND_LEVEL_TITLE, GROWTH_FUND_RECEIVE_AMOUNT } = styles.FONTS;
    const line = new Node();
    line.setContentSize(width, height);
    line.setAnchorPoint(0.5, 0.5);
    const text = TextWithIcon.create(Messages.get(key), { font: GROWTH_FUND_LEVEL_TITLE });
    const gold = TextWithIcon.create(`$$ ${amount}`, { font: GROWTH_FUND_RECEIVE_AMOUNT });
    text.fitTo(width - gold.width);
    line.addChild(text).setPositionRound({ x: { align: 'left' }, y: { align: 'center' } });
    line.addChild(gold).setPositionRound({ x: { align: 'right' }, y: { align: 'center' } });
    return line;
  }
}
