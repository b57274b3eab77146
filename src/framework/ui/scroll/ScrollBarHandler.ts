import { DIR_HORIZONTAL, DIR_VERTICAL } from './directions.ts';
import { ScrollBar } from './ScrollBar.ts';
import type { ScrollView } from './ScrollView.ts';

/** The style's values stand for missing ones. */
export interface BarPadding {
  /** Space at both ends of the track. */
  cornerPadding?: number;
  /** Distance from the view's edge. */
  sidePadding?: number;
}

/** The bars of a view; each is made when its axis can first be scrolled. */
export class ScrollBarHandler {
  private barPadding: BarPadding = {};
  private readonly bars = new Map<number, ScrollBar>();

  constructor(private readonly scroll: ScrollView) {}

  reset(): void {
    const { min, max, dir } = this.scroll;
    if (min.y !== max.y) this.makeBar(DIR_VERTICAL);
    if (min.x !== max.x) this.makeBar(DIR_HORIZONTAL);
    for (const [axis, bar] of this.bars) bar.visible = (dir & axis) !== 0;
    this.updatePos();
  }

  private makeBar(axis: number): void {
    if (!(this.scroll.dir & axis) || this.bars.has(axis)) return;
    const bar = ScrollBar.create(this.scroll, axis);
    this.bars.set(axis, bar);
    this.scroll.barContainer!.addChild(bar);
    bar.setPadding(this.barPadding);
  }

  updatePos(): void {
    if (this.bars.size === 0) return;
    const out = this.scroll.scrollHandler.getHowMuchOutOfBoundary();
    for (const bar of this.bars.values()) bar.onScrolled(out);
  }

  setPadding(padding: BarPadding): void {
    this.barPadding = padding;
    for (const bar of this.bars.values()) bar.setPadding(padding);
  }

  /** The bars then show only while the view scrolls. */
  setAutoHide(on: boolean): void {
    for (const bar of this.bars.values()) bar.setAutoHideEnabled(on);
  }

  onTouchBegan(): void {
    for (const bar of this.bars.values()) bar.setTouching(true);
  }

  onTouchEnded(): void {
    for (const bar of this.bars.values()) bar.setTouching(false);
  }
}
