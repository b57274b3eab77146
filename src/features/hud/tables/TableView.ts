/*
 * Shows a scrolling list of result rows and plays the change from an earlier standing to the new
 * one. Rows are laid out by the earlier standing, get their targets through updateResults, and
 * stand still for LOOK seconds. From then on swapRows exchanges neighbours, and the counter moving
 * holds the next pair back until both rows have landed. An entry's record holds the target, while
 * its view holds the place now shown. styles.TableView must be filled before a view is
 * constructed.
 */
import { styles } from '../../../boot/base/styles.ts';
import { frame } from '../../../boot/resources/links.ts';
import { call, easeInOut, moveTo, sequence } from '../../../engine/actions/index.ts';
import type { Size } from '../../../engine/geometry.ts';
import { Node } from '../../../engine/Node.ts';
import { createScale9Sprite, Scale9Rect } from '../../../framework/ui/kit/sprites.ts';
import { ScrollAction } from '../../../framework/ui/scroll/ScrollAction.ts';
import {
  CHILDREN_VISIBILITY_NONE,
  DIR_VERTICAL,
  type ScrollTarget,
  ScrollView,
} from '../../../framework/ui/scroll/ScrollView.ts';
import type { Row, RowRecord } from './Row.ts';

export interface TableViewOptions {
  /** Of what is seen at once. */
  height: number;
  /** Without a plate behind the rows. */
  bg?: false;
  /** Where the list stands at first; without it the player's row is in sight. */
  scroll?: ScrollTarget;
  createRow(record: RowRecord, table: TableView): Row;
}

interface Entry {
  view: Row;
  /** Where the row belongs, and what it shows when it has come there. */
  record: RowRecord;
}

/** Seconds. */
const LOOK = 0.7;
const MOVE = 0.2;
/** The player's row stays within this part of the view. */
const MIDDLE = 0.8;

/** A list of results. When they change, neighbours swap one pair after the other until all rows are where they belong. */
export class TableView extends Node {
  private readonly content = new Node();
  private readonly rows = new Map<RowRecord['id'], Entry>();
  private readonly amountRows: number;
  /** All rows are alike. */
  private rowSize: Size = { width: styles.TableView.width, height: 0 };
  private scroll!: ScrollView;
  /** Rows that are on their way; the next pair waits for them. */
  private moving = 1;

  constructor(
    private readonly records: readonly RowRecord[],
    private readonly before: readonly RowRecord[] | undefined,
    private readonly options: TableViewOptions,
  ) {
    super();
    this.amountRows = records.length;
  }

  override build(): void {
    const { records, before, content, amountRows, options } = this;
    const { margin, padding, innerPadding } = styles.TableView;
    // An earlier standing of another length cannot be turned into this one by swaps, so the new
    // records are laid out directly and no row climbs.
    const first = before?.length === amountRows ? before : records;
    for (const record of first) this.addRow(record, record.place);
    const { width, height } = this.rowSize;
    const full = amountRows * (height + margin) - margin + 2 * innerPadding;
    const seen = options.height + 2 * innerPadding;
    content.setContentSize(width + 2 * innerPadding, full);
    this.scroll = ScrollView.create(content, {
      direction: DIR_VERTICAL,
      childrenVisibility: CHILDREN_VISIBILITY_NONE,
      containerMovedListener: () => this.updateVisibility(),
    });
    this.scroll.setContentSize(content.width, Math.min(seen, full + 1));
    this.setContentSize(content.width + 2 * padding, seen + 2 * padding);
    this.addChild(this.scroll, 1).setPosition(this.width / 2, this.height - padding - this.scroll.height / 2);
    if (options.scroll !== undefined) this.scroll.scrollTo(options.scroll, 0);
    else if (full > seen) this.scroll.scrollTo(this.findPlayer(), 0);
    if (options.bg !== false) this.addBackground();
    // Gives the rows their targets and adds newcomers. Nothing swaps yet, because moving is still
    // 1 until the timer below takes that one away.
    this.updateResults(records);
    this.updateVisibility();
    this.scheduleOnce(() => {
      this.moving--;
      this.goOn();
    }, LOOK);
  }

  private addBackground(): void {
    const plate = createScale9Sprite(frame('table', 'table_bg_png'), Scale9Rect.TwoPixelXY);
    plate.setContentSize(this.width, this.height);
    this.addChild(plate).setPosition(this.width / 2, this.height / 2);
  }

  private addRow(record: RowRecord, place: number): void {
    // The view starts at the given place, while the entry keeps the record with its own. The size
    // has to be known before heightOf is asked for a position.
    const view = this.options.createRow({ ...record, place }, this);
    this.rowSize = view.getContentSize();
    view.setAnchorPoint(0, 0.5);
    this.rows.set(record.id, { view, record });
    this.content.addChild(view, this.amountRows - place);
    view.setPosition(styles.TableView.innerPadding, this.heightOf(place));
  }

  private heightOf(place: number): number {
    const { margin, innerPadding } = styles.TableView;
    const { height } = this.rowSize;
    // Counts from the bottom: three rows of 82 with margin 4 and inner padding 6 put place 3 at 47
    // and place 1 at 219. Place 4, where newcomers start, comes to -39, below the content's edge.
    return innerPadding + (margin + height) * (this.amountRows - place) + height / 2;
  }

  listRows(): { id: RowRecord['id']; place: number; y: number }[] {
    return [...this.rows].map(([id, { view }]) => ({ id, place: view.place, y: view.y }));
  }

  private findPlayer(): Row | undefined {
    return [...this.rows.values()].find(({ record }) => record.player)?.view;
  }

  /** Answers false when there are more or fewer of them than rows: that takes another table. */
  updateResults(records: readonly RowRecord[]): boolean {
    if (records.length !== this.amountRows) return false;
    const below = this.amountRows + 1;
    // Every row is first sent below the table; those found in records get a real target back, and
    // the others sink until moveRow drops them.
    for (const entry of this.rows.values()) entry.record = { ...entry.record, place: below };
    for (const record of records) {
      if (!this.rows.has(record.id)) this.addRow(record, below);
      const entry = this.rows.get(record.id)!;
      entry.record = { ...record };
      entry.view.updateParams(record);
    }
    this.swapRows();
    return true;
  }

  // ---- rows climb

  /** Swaps out of sight end at once, and a long absence brings hundreds of them. */
  private swapRows(): void {
    while (!this.moving) {
      const entries = [...this.rows.values()];
      // Picks the row with the best target among those that must rise. If A, B, C become C, A, B,
      // then C swaps with B and next with A, and the other two need no climb of their own.
      const climber = entries
        .filter(({ view, record }) => view.place > record.place)
        .reduce<Entry | undefined>(
          (best, entry) => (best && best.record.place <= entry.record.place ? best : entry),
          undefined,
        );
      // Amounts change only down to the climber's target, so rows with a worse target keep their
      // old numbers until their turn. Without a climber all are brought up to date.
      for (const { view, record } of entries)
        if (!climber || record.place <= climber.record.place) view.updateAmount(record.amount);
      const above = climber && entries.find(({ view }) => view.place === climber.view.place - 1);
      if (!above) return;
      this.swap(climber, above);
    }
  }

  private swap(lower: Entry, upper: Entry): void {
    const [from, to] = [lower.view.place, upper.view.place];
    // Both rows are counted before either moves, so the first to finish cannot bring the count to
    // zero while its partner is still on the way.
    this.moving += 2;
    this.moveRow(lower, to);
    this.moveRow(upper, from);
    if (lower.record.player) this.follow(to);
    else if (upper.record.player) this.follow(from);
  }

  /** The player's row stays where it is easily seen. */
  private follow(place: number): void {
    const { scroll, content } = this;
    const { x, y } = scroll.getContainerPosition();
    const target = this.heightOf(place) - content.height / 2;
    // How far the row's middle may be from the view's middle: for a view of 500 and rows of 82,
    // (400 - 82) / 2 = 159. Within that range y stays as it is.
    const reach = (MIDDLE * scroll.height - this.rowSize.height) / 2;
    const goal = scroll.normalizePoint({ x, y: Math.min(Math.max(y, target - reach), target + reach) });
    const action = new ScrollAction(goal, { duration: MOVE, targetPoint: true });
    scroll.runAction(action.easing(easeInOut(2)));
  }

  private moveRow({ view, record }: Entry, place: number): void {
    const y = this.heightOf(place);
    const isSeen = this.isInSight(view.y) || this.isInSight(y);
    view.updatePlace(place);
    view.zOrder = this.amountRows - place;
    const finish = () => {
      this.moving--;
      // Only a row that lands below the table can be dropped, and only if its target still lies
      // there. The target is looked up anew, because updateResults may have replaced the record
      // while the row was moving.
      if (place <= this.amountRows || this.rows.get(record.id)!.record.place < place) return;
      this.rows.delete(record.id);
      view.removeFromParent();
    };
    // goOn is not needed here: the loop in swapRows continues by itself once the count is back at
    // zero.
    if (!isSeen) {
      view.setPosition(view.x, y);
      finish();
      return;
    }
    view.visible = true;
    const land = call(() => {
      finish();
      this.goOn();
    });
    view.runAction(sequence(moveTo(MOVE, view.x, y), land));
  }

  private goOn(): void {
    if (this.moving) return;
    this.updateVisibility();
    this.swapRows();
  }

  // ---- only what is in sight is drawn

  private isInSight(y: number): boolean {
    const middle = this.content.height / 2 + this.scroll.getContainerPosition().y;
    // A row's middle may lie a whole row height beyond the edge, so rows are shown slightly before
    // they come into view.
    return Math.abs(y - middle) < this.scroll.height / 2 + this.rowSize.height;
  }

  private updateVisibility(): void {
    // While ScrollView.create runs, the field is still unset, and a move reported then is passed
    // over.
    if (this.scroll) for (const { view } of this.rows.values()) view.visible = this.isInSight(view.y);
  }
}
