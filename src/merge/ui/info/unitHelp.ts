import type { Opener } from '../../../framework/core/Metha.ts';
import type { Unit } from '../../../map2d/Unit.ts';
import { mirvane } from '../../../mirvane.ts';
import { gameOf } from '../../components/gameOf.ts';
import type { UnitInfo } from '../../components/UnitInfo.ts';
import { findGuideName, openGuide } from '../guides/openGuide.ts';

type Help = NonNullable<UnitInfo['windowParameters']>;

/** Opens what explains the unit; nothing for as long as there is no such window. */
export function findHelpOpener({ season, unitsLibrary, guideOptions }: Help, unit: Unit): Opener | undefined {
  const guide = findGuideName(guideOptions);
  if (season) return () => season.openWindow();
  if (unitsLibrary) return () => gameOf(unit).windows.openUnitsLibrary(unit);
  return guide && (() => openGuide(guide, unit));
}

/** The question mark of the panel. */
export function findHelp(help: Help, unit: Unit): (() => void) | undefined {
  const open = findHelpOpener(help, unit);
  if (!open) return undefined;
  const { meta } = mirvane;
  return () => {
    // A lesson about the unit waits for just this.
    if (findGuideName(help.guideOptions) && gameOf(unit).tutorial.checkTargets(unit))
      meta.openAnytime('InfoViewGuide', open);
    else meta.displayIfFree({ focus: 'InfoViewGuide', action: (done) => meta.openWindow(done, open) });
  };
}
