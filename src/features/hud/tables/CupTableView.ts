import { backIn, backOut, call, type Easing, scaleTo, sequence } from '../../../engine/actions/index.ts';
import { Node } from '../../../engine/Node.ts';
import { mirvane } from '../../../mirvane.ts';
import type { RowRecord } from './Row.ts';
import type { TableView } from './TableView.ts';

/** What the table asks of its cup. */
export interface ListedCup {
  type: string;
  /** The time at which the cup began: it tells a new cup from the last one. */
  start: number;
  listParticipants(): readonly RowRecord[];
  onChangedTable: () => void;
}

export interface CupTableOptions {
  /** Seconds. */
  scaleDuration?: number;
  scaleEasing?: { hide: Easing; show: Easing };
}

/** The table of a cup. While it runs, rows move; for a new cup, or another number of rows, there is a new table. */
export class CupTableView extends Node {
  private table!: TableView;
  private cupStart: number;
  private animationRunning = false;

  constructor(
    private readonly cup: ListedCup,
    private readonly tableConstructor: () => TableView,
    private readonly options: CupTableOptions = {},
  ) {
    super();
    this.cupStart = cup.start;
  }

  override build(): void {
    this.table = this.tableConstructor();
    this.setContentSize(this.table.getContentSize());
    this.setAnchorPoint(0.5, 0.5);
    this.placeTable();
    this.updateState();
    this.cup.onChangedTable = this.createListener(() => this.updateState());
  }

  private placeTable(): void {
    const { table, width, height } = this;
    table.setAnchorPoint(0.5, 0.5);
    this.addChild(table).setPosition(width / 2, height / 2);
  }

  updateState(): void {
    const { cup, table } = this;
    if (this.animationRunning) return;
    const participants = cup.listParticipants();
    if (cup.start === this.cupStart && table.updateResults(participants)) {
      mirvane.cupsTopTable!.updateResults(cup.type, participants);
      return;
    }
    this.animationRunning = true;
    this.hideTable(() => {
      mirvane.cupsTopTable!.updateResults(cup.type, cup.listParticipants());
      this.cupStart = cup.start;
      this.recreateTable();
      this.showTable(() => {
        this.animationRunning = false;
        // Something may have changed meanwhile.
        this.updateState();
      });
    });
  }

  private scale(scale: number, easing: Easing, done: () => void): void {
    const { scaleDuration = 0.5 } = this.options;
    this.table.runAction(sequence(scaleTo(scaleDuration, scale).easing(easing), call(done)));
  }

  hideTable(callback: () => void): void {
    this.scale(0, this.options.scaleEasing?.hide ?? backIn, callback);
  }

  showTable(callback: () => void): void {
    this.table.setScale(0);
    this.scale(1, this.options.scaleEasing?.show ?? backOut, callback);
  }

  recreateTable(): void {
    this.table.removeFromParent();
    this.table = this.tableConstructor();
    this.placeTable();
  }
}
