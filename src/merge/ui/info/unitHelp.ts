import type { Unit } from '../../../map2d/Unit.ts';
import { mirvane } from '../../../mirvane.ts';
import { gameOf } from '../../components/gameOf.ts';
import type { UnitInfo } from '../../components/UnitInfo.ts';

/** What the question mark of the panel opens; nothing for as long as there is no such window. */
export function findHelp(
  { season, unitsLibrary }: NonNullable<UnitInfo['windowParameters']>,
  unit: Unit,
): (() => void) | undefined {
  let open: (() => void) | undefined;
  if (season) open = () => season.openWindow();
  else if (unitsLibrary) open = () => gameOf(unit).openUnitsLibraryWindow(unit);
  if (!open) return undefined;
  const { meta } = mirvane;
  return () => meta.display({ focus: 'InfoViewGuide', action: (done) => meta.openWindow(done, open) });
}
