import type { MissionType } from '../../../framework/core/missionTypes.ts';
import type { RowRecord } from './Row.ts';
import { TableView, type TableViewOptions } from './TableView.ts';

type TableId = MissionType;

/** Remembers what the player last saw of each table, so that the next look shows who has overtaken whom. */
export class Table {
  private readonly results = new Map<TableId, readonly RowRecord[]>();

  updateResults(id: TableId, records: readonly RowRecord[]): void {
    this.results.set(
      id,
      records.map((record) => ({ ...record })),
    );
  }

  resetResults(id: TableId): void {
    this.results.delete(id);
  }

  createTableView(id: TableId, records: readonly RowRecord[], options: TableViewOptions): TableView {
    const view = TableView.create(records, this.results.get(id), options);
    this.updateResults(id, records);
    return view;
  }
}
