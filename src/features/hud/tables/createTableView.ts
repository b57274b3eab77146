/*
 * Builds a table view that starts from the standing last stored for the id, then stores the new
 * records for the next look.
 */
import type { MissionType } from '../../../framework/core/missionTypes.ts';
import type { RowRecord } from './Row.ts';
import type { Table } from './Table.ts';
import { TableView, type TableViewOptions } from './TableView.ts';

/** Shows what has changed since the player last looked. */
export function createTableView(
  table: Table,
  id: MissionType,
  records: readonly RowRecord[],
  options: TableViewOptions,
): TableView {
  // The old results have to be read before updateResults overwrites them, or no row would move.
  const view = TableView.create(records, table.getResults(id), options);
  table.updateResults(id, records);
  return view;
}
