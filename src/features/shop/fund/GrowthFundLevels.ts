/*
 * Builds one row for each level of the fund and puts them in a vertical scroll view. The
 * constructor makes the rows and the view, since the size of this node is taken from them in
 * build(). There the node also starts to listen to the fund, passing each update on to the rows,
 * and sets off the opening scroll.
 */
import { styles } from '../../../boot/base/styles.ts';
import { easeInOut } from '../../../engine/actions/index.ts';
import { Node } from '../../../engine/Node.ts';
import { VERTICAL } from '../../../framework/ui/kit/constants.ts';
import { Layout } from '../../../framework/ui/Layout.ts';
import {
  CHILDREN_VISIBILITY_LINEAR,
  DIR_VERTICAL,
  SCROLLS,
  ScrollView,
} from '../../../framework/ui/scroll/ScrollView.ts';
import { GrowthFund } from './GrowthFund.ts';
import { GrowthFundLevelView } from './GrowthFundLevelView.ts';

/** Seconds. */
const LOOK = 0.3;
/**
 * How long the scroll itself lasts, once LOOK has passed: the list comes to rest about 2.3 seconds
 * after it is built.
 */
const WAY = 2;

/** The levels for which the fund pays, the first one on top. */
export class GrowthFundLevels extends Node {
  readonly scroll: ScrollView;
  private readonly rows: readonly GrowthFundLevelView[];

  constructor(
    private readonly fund: GrowthFund,
    height: number,
  ) {
    super();
    const { rowMargin: margin, paddingX } = styles.GrowthFundWindow;
    this.rows = fund.levels.map((level) => GrowthFundLevelView.create(fund, level));
    const list = Layout.create(this.rows, { direction: VERTICAL, margin, x: 0 });
    this.scroll = ScrollView.create(list, {
      direction: DIR_VERTICAL,
      childrenVisibility: CHILDREN_VISIBILITY_LINEAR,
    });
    // The width follows from the rows, with padding on both sides; the height is the caller's and
    // sets how much of the list is seen at once.
    this.scroll.setContentSize(list.width + 2 * paddingX, height);
  }

  override build(): void {
    const { scroll } = this;
    this.setContentSize(scroll.width, scroll.height);
    this.setAnchorPoint(0.5, 0.5);
    this.addChild(scroll).setPosition(scroll.width / 2, scroll.height / 2);
    this.fund.on('updateState', () => this.updateState(), this);
    this.showNext();
  }

  private updateState(): void {
    // Each row compares the states itself, so passing every update to all of them redraws just
    // those that changed.
    for (const row of this.rows) row.updateState();
  }

  /** All levels pass by, and the list stops at the one that matters now. */
  private showNext(): void {
    const { fund, rows, scroll } = this;
    const { INSUFFICIENT, READY } = GrowthFund.STATE;
    // A level that can be claimed goes before one still to be reached. With levels 0 to 9 received
    // and nothing ready, the list stops at levelNo 10.
    const level = fund.findFirst(READY) ?? fund.findFirst(INSUFFICIENT);
    scroll.scrollTo(SCROLLS.LOWER_RIGHT);
    // Everything has been received, so there is nothing to point at and the list stays at its end.
    if (!level) return;
    // Rows are found by identity, which works because each row holds the same object that
    // fund.levels does.
    const row = rows.find(({ data }) => data === level);
    scroll.scheduleOnce(() => scroll.scrollTo(row, WAY, { easing: easeInOut(2) }), LOOK);
  }
}
