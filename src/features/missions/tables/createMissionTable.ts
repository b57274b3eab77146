/*
 * Builds the table of a mission's results and finds the icon that stands in its rows. The mission
 * manager's table supplies the view, and from then on a change of results is passed both to that
 * view and to the table, which files it under the mission type.
 */
import { frame } from '../../../boot/resources/links.ts';
import type { Picture } from '../../../engine/FramedNode.ts';
import { getChildType, type MissionType, missionTypes } from '../../../framework/core/missionTypes.ts';
import { mirvane } from '../../../mirvane.ts';
import { createTableView } from '../../hud/tables/createTableView.ts';
import type { TableView, TableViewOptions } from '../../hud/tables/TableView.ts';
import type { Mission } from '../Mission.ts';

/** What is collected, as it stands before the points. */
const ROW_ICONS = new Map<MissionType, string>([
  [missionTypes.TYPE_COMBO, frame('tablerow_icons', 'combo')],
  [missionTypes.TYPE_COLLECT_MARK, frame('tablerow_icons', 'collect_mark')],
  [missionTypes.TYPE_BURN_NEARBY, frame('tablerow_icons', 'burn_nearby')],
  [missionTypes.TYPE_LETTER, frame('tablerow_icons', 'letter_mission')],
  [missionTypes.TYPE_LIVESFEAST, frame('tablerow_icons', 'feast_energy')],
  [missionTypes.TYPE_EXPEDITION_FEAST, frame('tablerow_icons', 'feast_energy')],
  [missionTypes.TYPE_SOFTFEAST, frame('tablerow_icons', 'feast_coin')],
  [missionTypes.TYPE_KRAKENFEAST, frame('tablerow_icons', 'feast_tentacle')],
]);

/**
 * A skin's picture for the exact type goes first. Otherwise the child type is looked up in the
 * map, and a type without an entry gives undefined, which the caller has to expect.
 */
export function getTableRowIcon(type: MissionType): Picture | undefined {
  const own = mirvane.skins.getSlot('missionTableRowIcon', { type: String(type) });
  return own ?? ROW_ICONS.get(getChildType(type));
}

/** Who competes in the mission. The rows follow its results as long as the owner lives. */
export function createMissionTable(
  mission: Mission,
  owner: { createListener(listener: () => void): () => void },
  options: TableViewOptions,
): TableView {
  const { table } = mirvane.missionManager;
  const { type } = mission;
  const view = createTableView(table, type, mission.getResults(), options);
  // The listener gets no arguments, so it reads the results afresh, once, and hands the same value
  // to both receivers.
  mission.onChangeResults = owner.createListener(() => {
    const results = mission.getResults();
    view.updateResults(results);
    table.updateResults(type, results);
  });
  return view;
}
