/*
 * Lines up nodes in columns and rows, and sizes itself around them. The items are kept in reading
 * order; each change to them goes through setItems to reshape, which splits them into rows,
 * measures the cells and then places everything from the lower left corner upwards. rows,
 * columnsWidth and rowsHeight are results of the last reshape and are overwritten by the next.
 * Separators are made anew each time, while the items stay the same nodes.
 */
import { frame } from '../../boot/resources/links.ts';
import type { Picture } from '../../engine/FramedNode.ts';
import { type Padding, type PaddingSpec, type Point, padding, type Size } from '../../engine/geometry.ts';
import { Node } from '../../engine/Node.ts';
import type { Coordinate } from '../../engine/position.ts';
import { toArray } from '../../engine/util/collections.ts';
import { createSprite } from './kit/sprites.ts';

/** How an item stands in its cell. These differ from the constants of rows and columns. */
export const CELL_CENTER = 0;
/**
 * The left or the lower edge, as y grows upwards.
 */
export const CELL_START = 1;
export const CELL_END = 2;

export interface SeparatorSpec {
  icon?: Picture;
  /** Within the gap between two cells; its middle when not given. */
  x?: Coordinate;
  y?: Coordinate;
}

export interface GridOptions {
  columns?: number;
  /** The first row stands at the bottom. */
  reverseRows?: boolean;
  /**
   * Gaps between cells, not around the grid; 0 when not given.
   */
  margin?: Partial<Point>;
  padding?: PaddingSpec;
  /**
   * One of the CELL constants for each direction; the middle when not given.
   */
  align?: Partial<Point>;
  /** All cells are as large; without it they follow their items. */
  cell?: Partial<Size>;
  separator?: { horizontal?: SeparatorSpec };
}

/** An item after which no separator stands. */
interface GridItem extends Node {
  skipSeparator?: boolean;
}

/**
 * Used twice for an item: as its anchor and as the part of the cell where that anchor stands.
 */
const anchors = { [CELL_CENTER]: 0.5, [CELL_START]: 0, [CELL_END]: 1 };

/** Items in columns and rows. */
export class GridLayout extends Node {
  static readonly ALIGN_CENTER = CELL_CENTER;
  static readonly ALIGN_START = CELL_START;
  static readonly ALIGN_END = CELL_END;

  items: GridItem[];
  /** From the bottom row upwards. */
  rows: GridItem[][] = [];
  columnsWidth: number[] = [];
  /**
   * In the order of rows, so the first one belongs to the bottom row.
   */
  rowsHeight: number[] = [];
  readonly columns: number;
  readonly margin: Point;
  readonly padding: Padding;
  private separators: Node[] = [];

  constructor(
    items: readonly Node[] = [],
    readonly options: GridOptions = {},
  ) {
    super();
    // A copy, so the caller's array can change without the grid noticing.
    this.items = [...items];
    // At least 1, because the items are taken in steps of this number.
    this.columns = options.columns ?? 1;
    this.margin = { x: options.margin?.x ?? 0, y: options.margin?.y ?? 0 };
    this.padding = padding(options.padding);
  }

  override build(): void {
    this.reshape();
  }

  /** Rows from the top one downwards, without separators. */
  get listed(): readonly Node[] {
    return this.items;
  }

  setItems(items: readonly Node[]): void {
    this.items = [...items];
    this.reshape();
  }

  addItems(items: Node | readonly Node[]): void {
    this.setItems([...this.items, ...(toArray(items) as Node[])]);
  }

  removeItems(items: Node | readonly Node[]): void {
    const removed = toArray(items) as Node[];
    this.setItems(this.items.filter((item) => !removed.includes(item)));
  }

  sortItems(compare: (a: Node, b: Node) => number): void {
    // Sorts a copy. Items that compare as equal keep their order.
    this.setItems([...this.items].sort(compare));
  }

  /** Lines the items up again. They keep their listeners and actions. */
  reshape(): void {
    // The rows have to be taken before the cells are measured, and both before anything is placed.
    this.takeRows();
    this.measureCells();
    const { margin, padding, columnsWidth, rowsHeight } = this;
    const separator = this.options.separator?.horizontal;
    let y = padding.bottom;
    this.rows.forEach((row, rowIndex) => {
      const height = rowsHeight[rowIndex]!;
      let x = padding.left;
      row.forEach((item, column) => {
        const width = columnsWidth[column]!;
        this.placeInCell(item, x, y, width, height);
        // Stands in gaps only: not after the last item of a row, nor after an item that asks for
        // none.
        if (separator && column < row.length - 1 && !item.skipSeparator)
          this.addSeparator(separator, x + width, y, margin.x, height);
        x += width + margin.x;
      });
      y += height + margin.y;
    });
    const width = columnsWidth.reduce((sum, each) => sum + each + margin.x, 0);
    // The sums count a margin after the last column and row too, which is taken off here. Columns
    // of 50 and 70 with a margin of 10 sum up to 140; with paddings of 5 the width is 140 + 10 -
    // 10 = 140.
    this.setContentSize2(width + padding.left + padding.right - margin.x, y + padding.top - margin.y);
    this.setAnchorPoint2(0.5, 0.5);
  }

  addSeparator(spec: SeparatorSpec, x: number, y: number, width: number, height: number): void {
    const separator = createSprite(spec.icon ?? frame('merge', 'next_arrow'));
    this.addChild(separator);
    const middle: Coordinate = { align: 'center' };
    // The rectangle is the gap right of a cell, as wide as the margin and as high as the row.
    separator.setPositionRound(spec.x ?? middle, spec.y ?? middle, { x, y, width, height });
    this.separators.push(separator);
  }

  /** Empties the grid and splits the items into rows, the bottom one first. */
  protected takeRows(): void {
    for (const separator of this.separators) separator.removeFromParent();
    this.separators = [];
    this.removeAllChildren(false);
    this.rows = [];
    // Five items in two columns give rows of 2, 2 and 1. Turned round below, the row with the
    // fifth item comes first and stands at the bottom.
    for (let i = 0; i < this.items.length; i += this.columns)
      this.rows.push(this.items.slice(i, i + this.columns));
    if (!this.options.reverseRows) this.rows.reverse();
  }

  private measureCells(): void {
    const { cell } = this.options;
    const { rows, columns } = this;
    if (cell) {
      // All columns count here, even those without items, so the grid keeps its width. A side that
      // is not given is 0.
      this.columnsWidth = Array.from({ length: columns }, () => cell.width ?? 0);
      this.rowsHeight = rows.map(() => cell.height ?? 0);
      return;
    }
    // Fewer than the columns asked for when the items do not fill one row: two items in three
    // columns make two. The 0 covers a grid without items.
    const widest = Math.max(0, ...rows.map((row) => row.length));
    // Items count with their scale, and a place left empty in a short row counts as 0.
    this.columnsWidth = Array.from({ length: widest }, (_, column) =>
      Math.max(...rows.map((row) => (row[column] ? row[column].width * row[column].scaleX : 0))),
    );
    this.rowsHeight = rows.map((row) => Math.max(...row.map((item) => item.height * item.scaleY)));
  }

  private placeInCell(item: Node, x: number, y: number, width: number, height: number): void {
    const anchorOf = (align = CELL_CENTER) => anchors[align as keyof typeof anchors];
    const anchorX = anchorOf(this.options.align?.x);
    const anchorY = anchorOf(this.options.align?.y);
    // Replaces the item's own anchor. In a cell from x 10 with width 100, an item stands with its
    // left edge at 10, its middle at 60 or its right edge at 110.
    item.setAnchorPoint2(anchorX, anchorY);
    item.setPositionRound(x + width * anchorX, y + height * anchorY);
    this.addChild(item);
  }
}
