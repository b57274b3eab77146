/*
 * Shows the lots one below another over a bar that counts the sold ones, and buys through
 * PeriodicSaleLogic. A purchase marks its lot at once, while the bar follows when the window is
 * shown again: onShow compares the count last drawn with the one in the mission. When the bar has
 * arrived at the last lot, the window closes itself, and onClose hands out the prize.
 */
import { styles } from '../../../boot/base/styles.ts';
import { frame, url } from '../../../boot/resources/links.ts';
import { Node } from '../../../engine/Node.ts';
import { Sprite } from '../../../engine/Sprite.ts';
import { RewardsConfig } from '../../../framework/rewards/RewardsConfig.ts';
import { fitToBox } from '../../../framework/ui/kit/arrange.ts';
import { VERTICAL } from '../../../framework/ui/kit/constants.ts';
import { generateOnlyText } from '../../../framework/ui/kit/texts.ts';
import { Layout } from '../../../framework/ui/Layout.ts';
import { ScaledProgressBar } from '../../../framework/ui/ScaledProgressBar.ts';
import { TileBadge } from '../../../framework/ui/views/TileBadge.ts';
import { Window } from '../../../framework/ui/windows/Window.ts';
import { mirvane } from '../../../mirvane.ts';
import type { UnitReference } from '../../../units/families/StageRecord.ts';
import { findPerson } from '../findPerson.ts';
import type { Mission } from '../Mission.ts';
import { PeriodicSaleLogic } from './PeriodicSaleLogic.ts';
import { PeriodicSaleLot } from './PeriodicSaleLot.ts';

/** The player looks at the lot first, and then at the bar. */
const BAR_DELAY = 0.4;
const BADGE_TURN = 20;
const GOLD = 'MenuBarGoldItem';

/** Sells each lot of the sale once. Whoever has bought them all gets a prize as the window closes. */
export class PeriodicSaleWindow extends Window {
  private readonly logic: PeriodicSaleLogic;
  /**
   * Set by createFooter while the content is built, and not to be used earlier.
   */
  private bar!: ScaledProgressBar;
  private readonly person = findPerson('warlock');
  /**
   * In the order of getLots(), so an index here is also the lot's bit in the mission's result.
   */
  private lots: PeriodicSaleLot[] = [];
  /** What the bar shows, or is on its way to. */
  private sold = 0;

  constructor(private readonly mission: Mission) {
    super();
    // The check also narrows the type, so the rest of the class can use the sale's own methods.
    if (!(mission.logic instanceof PeriodicSaleLogic)) throw new Error(`No sale: ${mission.name}`);
    this.logic = mission.logic;
  }

  override listBundles(): readonly string[] {
    return ['periodic_sale', `person_${this.person.role}`];
  }

  override listLatePictures(): readonly (UnitReference | string)[] {
    return this.logic.getLots().flatMap(({ units }) => units);
  }

  protected override onWindowLoaded(): void {
    super.onWindowLoaded({
      name: 'PeriodicSaleWindow',
      title: 'PeriodicSaleWindow.line1',
      content: this.createContent(),
      noBackground: true,
      person: this.person,
      showSound: url('periodic_sale', 'showup_effect'),
    });
    // Needs the bar and the lots, which createContent has just made.
    this.showProgress();
    mirvane.meta.showControlsWhileFocused(GOLD);
  }

  private createContent(): Node {
    const { lotsMargin: margin, lotsPadding: padding, badge: place } = styles.PeriodicSaleWindow;
    this.lots = this.logic.getLots().map((lot, index) => PeriodicSaleLot.create(lot, () => this.buy(index)));
    const lots = Layout.create(this.lots, { direction: VERTICAL, margin, padding, x: 0 });
    const column = Layout.create([lots, this.createFooter()], { direction: VERTICAL, x: 0 });
    // The badge hangs on a wrapper of the column's size, so it can overlap the corner without
    // taking part in the layout.
    const content = new Node();
    content.setContentSize(column.getContentSize());
    content.setAnchorPoint(0.5, 0.5);
    content.addChild(column).setPosition(content.width / 2, content.height / 2);
    const badge = TileBadge.create({ text: '-75%', largeFont: true, rotation: BADGE_TURN });
    content.addChild(badge, 1).setPositionRound(place);
    return content;
  }

  private createFooter(): Node {
    const { margin, padding, bar, prize: place, text: box } = styles.PeriodicSaleWindow.footer;
    this.bar = ScaledProgressBar.create({
      progress: frame('progress_bar', 'bar_red_dailytask'),
      background: frame('progress_bar', 'bg_dailytask'),
      barText: {},
    });
    this.bar.setLength(bar.width);
    const prize = new Sprite(frame('prize', 'prize_png'));
    // One entry serves twice: as the box for the size here, and as the position on the next line.
    fitToBox(prize, place);
    this.bar.addChild(prize, 2).setPositionRound(place);
    const { LOCATION, SIZE } = styles.UI.Tooltip;
    mirvane.tooltipManager.create(prize, {
      text: 'PeriodicSaleWindow.tooltip',
      rewards: RewardsConfig.PeriodicSale,
      position: LOCATION.above,
      size: SIZE.medium,
    });
    const text = generateOnlyText('PeriodicSaleWindow.footer2', styles.FONTS.PERIODIC_FOOTER);
    text.setHorizontalAlignment('center');
    text.setWrapWidth(box.width);
    return Layout.create([this.bar, text], { direction: VERTICAL, margin, padding, x: 0 });
  }

  // ---- what is sold

  override onShow(): void {
    super.onShow();
    // After a purchase sold may still be 1 while the mission counts 2, and the bar has to move.
    // Right after showProgress both are equal, and it stays.
    if (this.sold !== this.logic.countSoldLots()) this.scheduleOnce(() => this.moveProgress(), BAR_DELAY);
    // The device was turned while the bar was on its way.
    else if (this.logic.isAllSold()) this.scheduleOnce(() => this.leave(), BAR_DELAY);
  }

  /** Nothing is left to buy. */
  private leave(): void {
    // A window that is covered stays open; onShow tries again when it comes back.
    if (this.isCurrent() && !this.closed) this.close();
  }

  private showProgress(): void {
    this.updateLots();
    this.bar.setPercentage(this.calcPercentage());
  }

  /**
   * Returning early leaves sold as it was, so the next onShow still sees the difference and
   * schedules this again.
   */
  private moveProgress(): void {
    // Another lot was bought meanwhile: the bar moves when its units have been seen.
    if (!this.isCurrent()) return;
    this.updateLots();
    // Taken after the update and before the animation, so it belongs to the count this run of the
    // bar is heading for.
    const isLast = this.sold === this.lots.length;
    this.bar.animatedChange(this.calcPercentage(), {
      callback: () => {
        if (isLast) this.leave();
      },
    });
  }

  private updateLots(): void {
    this.sold = this.logic.countSoldLots();
    this.bar.updateBarText(`${this.sold}/${this.lots.length}`);
    for (const [index, lot] of this.lots.entries()) if (this.logic.isSoldLot(index)) lot.setSold();
  }

  private calcPercentage(): number {
    // With three lots the bar stands at 33, 67 and 100.
    return Math.round((this.sold * 100) / this.lots.length);
  }

  private buy(index: number): void {
    // The field sold is not touched here: its lag behind the mission is what makes onShow move the
    // bar. A refused purchase leaves the lot as it is.
    if (this.logic.buy(index)) this.lots[index]!.setSold();
  }

  override onClose(): void {
    // With lots still unsold nothing is handed out, and the mission keeps its result.
    if (this.logic.isAllSold()) this.mission.handOutPrizes();
  }
}
