/*
 * Draws one row of the fund's list and answers a press on its end. The row remembers the state it
 * was last drawn for, and when the level's state differs, it throws away all its children and
 * builds them anew. That state decides whether the row is dimmed, what its text says, and whether
 * it ends in a check mark, a lock or a button. A press on the button leads to the purchase window,
 * to the gold, or to a hint about an earlier level; a press on the lock only explains.
 */
import { EVENTS } from '../../../boot/base/events.ts';
import { styles } from '../../../boot/base/styles.ts';
import { frame } from '../../../boot/resources/links.ts';
import { textKey } from '../../../boot/resources/names.ts';
import { Color } from '../../../engine/Color.ts';
import { onClick } from '../../../engine/listeners.ts';
import { Node } from '../../../engine/Node.ts';
import { Sprite } from '../../../engine/Sprite.ts';
import { Messages } from '../../../framework/core/Messages.ts';
import { RewardsList } from '../../../framework/rewards/RewardsList.ts';
import { Button } from '../../../framework/ui/Button.ts';
import { fitToBox } from '../../../framework/ui/kit/arrange.ts';
import { createScale9Sprite, Scale9Rect } from '../../../framework/ui/kit/sprites.ts';
import { generateOnlyText } from '../../../framework/ui/kit/texts.ts';
import { listClick } from '../../../framework/ui/scroll/listClick.ts';
import { TextWithIcon } from '../../../framework/ui/TextWithIcon.ts';
import { mirvane } from '../../../mirvane.ts';
import { type FundLevel, GrowthFund } from './GrowthFund.ts';
import { GrowthFundBuyWindow } from './GrowthFundBuyWindow.ts';

const { INSUFFICIENT, READY, RECEIVED } = GrowthFund.STATE;
/**
 * The keys are names of node properties, because addPlates copies them straight onto the nodes.
 * The texts take the opacity alone and keep the colour of their font.
 */
const FAR_AWAY = { color: new Color(180, 180, 180), opacity: 140 };

/** One level of the fund: what it pays, and the button that does. */
export class GrowthFundLevelView extends Node {
  /**
   * The state the children were built for. It is undefined until build() runs, and so differs from
   * every real state, which makes the first updateState() draw the row.
   */
  private state: number | undefined;
  /**
   * Replaced at each redraw, so it has to be read at the moment of use and not kept from before a
   * change of state.
   */
  private heap!: Node;
  /** At the end of the line: the button that pays, a check mark, or a lock. */
  private end!: Node;

  constructor(
    private readonly fund: GrowthFund,
    readonly data: FundLevel,
  ) {
    super();
  }

  override build(): void {
    const { width, height } = styles.GrowthFundLevelView;
    this.setContentSize(width, height);
    this.setAnchorPoint(0.5, 0.5);
    this.updateState();
  }

  /** Only what has changed looks different. */
  updateState(): void {
    const { state } = this.data;
    // The list calls this on all rows at each update of the fund; rows whose state is the same
    // stop here and keep their nodes.
    if (state === this.state) return;
    // Has to come before the parts are built: addPlates, addTexts, createEnd and createButton read
    // this.state, not the state in the data.
    this.state = state;
    this.removeAllChildren();
    this.addPlates();
    this.addTexts();
    this.end = this.addChild(this.createEnd(), 1);
    this.end.setPosition(styles.GrowthFundLevelView.end);
  }

  private addPlates(): void {
    const { width, height, icon } = styles.GrowthFundLevelView;
    const plate = createScale9Sprite(frame('growth_fund', 'lvl_bg'), Scale9Rect.TwoPixelXY);
    plate.setContentSize(width, height);
    this.addChild(plate).setPosition(width / 2, height / 2);
    const iconPlate = createScale9Sprite(frame('growth_fund', 'lvl_icon_bg'), Scale9Rect.TwoPixelXY);
    // The plate behind the icon covers the left part of the row at its full height, and the heap
    // is centred on the same point.
    iconPlate.setContentSize(icon.width, height);
    this.addChild(iconPlate).setPosition(icon.width / 2, height / 2);
    this.heap = new Sprite(frame('growth_fund', 'rubies_heap'));
    fitToBox(this.heap, icon);
    this.addChild(this.heap).setPosition(icon.width / 2, height / 2);
    if (this.state === INSUFFICIENT)
      for (const node of [plate, iconPlate, this.heap]) Object.assign(node, FAR_AWAY);
  }

  private addTexts(): void {
    const { title, reward } = styles.GrowthFundLevelView;
    const { GROWTH_FUND_LEVEL_TITLE, GROWTH_FUND_LEVEL_VALUE } = styles.FONTS;
    const key = this.state === INSUFFICIENT ? 'GrowthFundWindow.reach' : 'GrowthFundWindow.reached';
    // levelNo counts from zero while the player counts from one: levelNo 9 is read as level 10.
    const text = generateOnlyText(key, GROWTH_FUND_LEVEL_TITLE, { level: this.data.levelNo + 1 });
    text.fitTo(title.width);
    const gold = TextWithIcon.create(`$$ ${this.data.reward}`, { font: GROWTH_FUND_LEVEL_VALUE });
    for (const [node, place] of [
      [text, title],
      [gold, reward],
    ] as const) {
      // Anchored at the middle of the left edge, so the place from the styles is where the text
      // begins, however long it is.
      node.setAnchorPoint(0, 0.5);
      this.addChild(node).setPosition(place);
      if (this.state === INSUFFICIENT) node.opacity = FAR_AWAY.opacity;
    }
  }

  private createEnd(): Node {
    if (this.state === RECEIVED) return new Sprite(frame('growth_fund', 'checkmark'));
    // What is left here is READY and WAITING. Both get a button, and its colour tells them apart:
    // green can be claimed now, blue has to wait for earlier levels.
    if (this.state !== INSUFFICIENT) return this.createButton();
    const lock = new Sprite(frame('growth_fund', 'lock'));
    const explain = () => this.explain(Messages.get('GrowthFundWindow.insufficient'));
    onClick(lock, explain, listClick);
    return lock;
  }

  private createButton(): Node {
    const { Images } = styles.UI.Button;
    return Button.create({
      ...styles.GrowthFundLevelView.button,
      ...listClick,
      type: this.state === READY ? Images.small_button_green : Images.small_button_blue,
      text: textKey('Claim'),
      onClicked: () => this.claim(),
    });
  }

  /**
   * Before the purchase the button sells the fund instead of paying, so isBought() is asked first.
   * After that takeReward() decides, and its refusal means that an earlier level comes first.
   */
  private claim(): void {
    const { data, fund } = this;
    if (!fund.isBought()) new GrowthFundBuyWindow(fund).open();
    else if (fund.takeReward(data)) {
      const gold = new RewardsList({ gold: data.reward }, { event: EVENTS.EARN.GROWTH_FUND });
      gold.receiveRewards();
      // The row has changed meanwhile, and has another heap.
      gold.collectRewardsAnimation(this.heap);
    } else {
      // The hint names the first level that can be claimed: a READY level with levelNo 3 is shown
      // as 4. When no level is READY, it names level 1.
      const level = (fund.findFirst(READY)?.levelNo ?? 0) + 1;
      this.explain(Messages.get('GrowthFundWindow.getPrevious', { level }));
    }
  }

  private explain(text: string): void {
    const { LOCATION, SIZE } = styles.UI.Tooltip;
    // The tooltip hangs on the current end, be it the lock or the button, which is why both
    // callers can share this method.
    mirvane.tooltipManager.onClick(this.end, { text, position: LOCATION.above, size: SIZE.medium });
  }
}
