import type { MissionType } from '../../../framework/core/missionTypes.ts';
import type { RowRecord } from './Row.ts';

/** A mission, or a cup by its kind. */
type TableId = MissionType | string;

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

  getResults(id: TableId): readonly RowRecord[] | undefined {
    return this.results.get(id);
  }
}
