import type { Opener } from '../../framework/core/Metha.ts';
import type { Unit } from '../../map2d/Unit.ts';
import { GetKey } from '../../map2d/unitKeys.ts';
import type { Merge } from '../game/Merge.ts';
import { findHelpOpener } from './info/unitHelp.ts';

/** Open the windows of a unit that have pictures of their own. */
function* listWindows(unit: Unit, { windows }: Merge): Iterable<Opener | undefined> {
  const ruins = unit.findComponent('Ruins');
  if (ruins) yield () => ruins.openWindow();
  if (unit.findComponent('Landmark')) yield () => windows.openLandmark(unit);
  const { windowParameters } = unit.getInfo() ?? {};
  if (windowParameters) yield findHelpOpener(windowParameters, unit);
}

/** One unit of a kind speaks for all that lie open on the board. */
export function* listUnitWindows(game: Merge): Iterable<Opener | undefined> {
  const units = new Map(game.map.listAvailableUnits().map((unit) => [GetKey(unit), unit]));
  for (const unit of units.values()) if (unit.isOnBoard()) yield* listWindows(unit, game);
}
