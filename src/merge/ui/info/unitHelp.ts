import type { Unit } from '../../../map2d/Unit.ts';
import { boardViews } from '../../../map2d/view/boardViews.ts';
import { mirvane } from '../../../mirvane.ts';
import { gameOf } from '../../components/gameOf.ts';
import type { UnitInfo } from '../../components/UnitInfo.ts';

/** What the question mark of the panel opens; nothing for as long as there is no such window. */
export function findHelp(
  { season, unitsLibrary }: NonNullable<UnitInfo['windowParameters']>,
  unit: Unit,
): (() => void) | undefined {
  const { openSeason } = boardViews.info;
  let open: (() => void) | undefined;
  if (season && openSeason) open = () => openSeason(season);
  else if (unitsLibrary) open = () => gameOf(unit).openUnitsLibraryWindow(unit);
  if (!open) return undefined;
  const { meta } = mirvane;
  return () => meta.display({ focus: 'InfoViewGuide', action: (done) => meta.openWindow(done, open) });
}
