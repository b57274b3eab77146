/*
 * Arranges the items as a column of centred rows, rebuilding the rows on each `reshape` while the
 * items themselves are reused.
 */
import { GridLayout } from './GridLayout.ts';
import { HORIZONTAL, VERTICAL } from './kit/constants.ts';
import { Layout } from './Layout.ts';

/** A grid whose rows keep their own widths, centred on each other. */
export class WrapGridLayout extends GridLayout {
  override reshape(): void {
    // The items must leave their old rows before those are dropped, since the same nodes go into
    // new rows below.
    for (const column of this.children) for (const row of column.children) row.removeAllChildren(false);
    this.removeAllChildren();
    this.takeRows();
    const { margin, padding } = this;
    const rows = this.rows.map((row) => {
      // Clears the height left from an earlier arrangement.
      for (const item of row) item.y = 0;
      return Layout.create(row, { direction: HORIZONTAL, margin: margin.x });
    });
    const column = Layout.create(rows, { direction: VERTICAL, margin: margin.y, padding, reversed: true });
    this.setContentSize(column.getContentSize());
    this.setAnchorPoint2(0.5, 0.5);
    column.setPosition(this.width / 2, this.height / 2);
    this.addChild(column);
  }
}
