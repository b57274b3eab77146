import type { Opener } from '../../../framework/core/Metha.ts';
import type { Unit } from '../../../map2d/Unit.ts';
import { mirvane } from '../../../mirvane.ts';
import { gameOf } from '../../components/gameOf.ts';
import type { UnitInfo } from '../../components/UnitInfo.ts';
import { findGuideName, openGuide } from '../guides/openGuide.ts';

/** What the question mark of the panel opens; nothing for as long as there is no such window. */
export function findHelp(
  { season, unitsLibrary, guideOptions }: NonNullable<UnitInfo['windowParameters']>,
  unit: Unit,
): (() => void) | undefined {
  const guide = findGuideName(guideOptions);
  let open: Opener | undefined;
  if (season) open = () => season.openWindow();
  else if (unitsLibrary) open = () => gameOf(unit).windows.openUnitsLibrary(unit);
  else if (guide) open = () => openGuide(guide, unit);
  if (!open) return undefined;
  const { meta } = mirvane;
  return () => {
    // A lesson about the unit waits for just this.
    if (guide && gameOf(unit).tutorial.checkTargets(unit)) meta.openAnytime('InfoViewGuide', open);
    else meta.displayIfFree({ focus: 'InfoViewGuide', action: (done) => meta.openWindow(done, open) });
  };
}
