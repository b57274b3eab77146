/*
 * Lays out unit families in a scrolling column and leads the player to a stage in it. Selecting
 * the tab stores the wanted stage, returns the column to its default position and starts a timer;
 * when that runs out, findPlace picks the icon to scroll to. Each change of a unit's status starts
 * the timer again with a longer pause, so that the next reward comes into view. Leaving the tab
 * stops whatever is pending or moving.
 */
import { styles } from '../../boot/base/styles.ts';
import { backInOut } from '../../engine/actions/index.ts';
import type { Size } from '../../engine/geometry.ts';
import { Node } from '../../engine/Node.ts';
import { VERTICAL } from '../../framework/ui/kit/constants.ts';
import { Layout } from '../../framework/ui/Layout.ts';
import { ScrollAction } from '../../framework/ui/scroll/ScrollAction.ts';
import { DIR_VERTICAL, ScrollView } from '../../framework/ui/scroll/ScrollView.ts';
import type { TabPage } from '../../framework/ui/Tabs.ts';
import { mirvane } from '../../mirvane.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import { FamilyLayout } from './FamilyLayout.ts';
import { findPlace } from './findPlace.ts';
import { UnitsLibrary } from './UnitsLibrary.ts';

/**
 * Seconds that the scrolling itself takes.
 */
const SCROLL = 0.8;
/** Seconds until it scrolls by itself. */
const PAUSE = { opened: 0.3, collected: 1 };
/** Where the wanted stage comes to stand, in parts of the half view. */
const BAND = { top: 0.85, bottom: 0.1 };

/** Families one below the other. */
export class UnitsTab extends Node implements TabPage {
  /**
   * Kept in the order of the codes, which is also the order in which icons are searched.
   */
  private families: readonly FamilyLayout[] = [];
  scroll!: ScrollView;
  /**
   * Used for one scroll and then cleared; after that the first fresh stage is the goal.
   */
  private searchUnit: UnitReference | undefined;
  /**
   * Kept as one function, because unscheduling needs the same reference that was scheduled.
   */
  private readonly scrollOn = () => this.scrollToPlace();

  constructor(
    private readonly codes: readonly string[],
    private readonly size: Size,
  ) {
    super();
  }

  override build(): void {
    const { width, height } = this.size;
    const { margin, padding } = styles.UnitsTab;
    this.setContentSize(width, height);
    this.setAnchorPoint(0.5, 0.5);
    this.families = this.codes.map((code) =>
      FamilyLayout.create(UnitsLibrary.ListOpenedPlusOneWithUnknown(code), {
        width,
        title: mirvane.unitsLibrary.getFamilyName(code),
      }),
    );
    const column = Layout.create(this.families, {
      ...{ direction: VERTICAL, margin, x: 0 },
      padding: { top: padding, bottom: padding },
    });
    // A family may be higher than the window: when that is turned, the same stages stay in sight.
    const content = Object.assign(column, { listed: this.families.flatMap(({ icons }) => icons) });
    this.scroll = ScrollView.create(content, { direction: DIR_VERTICAL, scrollBarEnabled: false });
    // A short column gets a view of its own height: with 1050 available and 700 filled, the view
    // is 700 high and stands at the top.
    this.scroll.setContentSize(width, Math.min(height, column.height));
    this.scroll.scrollToDefault();
    this.addChild(this.scroll).setPositionRound({ x: { align: 'center' }, y: { align: 'top' } });
    mirvane.eventBus.on('unitStatusChanged', () => this.scrollLater(PAUSE.collected), this);
  }

  /**
   * Replaces a waiting scroll instead of adding one, so several rewards collected quickly lead to
   * a single scroll, counted from the last.
   */
  private scrollLater(seconds: number): void {
    this.scroll.unschedule(this.scrollOn);
    this.scroll.scheduleOnce(this.scrollOn, seconds);
  }

  /** To the stage that was asked for, or to the first one with a reward. */
  private scrollToPlace(): void {
    const icon = findPlace(
      this.families.flatMap(({ icons }) => icons),
      this.searchUnit,
    );
    // Cleared even if no icon is found or the tab is hidden, so an old wish does not come back
    // later.
    this.searchUnit = undefined;
    // Status changes are heard on a hidden tab too, but must not move it.
    if (!icon || !this.visible) return;
    this.scroll.runAction(new ScrollAction(icon, { duration: SCROLL, visibleBox: BAND }).easing(backInOut));
  }

  /**
   * Called without a unit, it also drops an earlier wish.
   */
  onSelectTab(searchUnit?: UnitReference): void {
    this.searchUnit = searchUnit;
    this.scroll.scrollToDefault();
    this.scrollLater(PAUSE.opened);
  }

  /**
   * A click scrolls at once, without the pause.
   */
  onClickTab(): void {
    this.scrollToPlace();
  }

  /**
   * Covers a scroll still waiting, one running as an action, and the view's own automatic one.
   */
  onUnSelectTab(): void {
    this.scroll.unschedule(this.scrollOn);
    this.scroll.stopAllActions();
    this.scroll.stopAutoScroll();
  }
}
