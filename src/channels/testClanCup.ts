/*
 * Sets up a cup of clans for a project that has none: createTestCup() makes both cup types
 * available, creates the cups, and then registers the windows through which the player reaches
 * them. letClansCompete() only hands this function to the clan services, which decide when to call
 * it.
 */
import { late } from '../boot/resources/lateScripts.ts';
import { clanServices } from '../features/clans/clanServices.ts';
import { Availables } from '../framework/core/Availables.ts';
import type { Cup } from '../levelgames/cups/Cup.ts';
import { CupsConfig } from '../levelgames/cups/CupsConfig.ts';
import { createCups } from '../levelgames/cups/createCups.ts';
import { placementWindows } from '../levels/placements/placementWindows.ts';
import { mirvane } from '../mirvane.ts';

const guide = late(() => import('../merge/ui/guides/GuideWindow.ts'));

/** No project has a cup of clans. For developers those of the local server compete. */
export function letClansCompete(): void {
  clanServices.createCup = createTestCup;
}

export function createTestCup(): Cup {
  const { clan, claninner } = CupsConfig.TYPES;
  // A copy is made for each type, so the shared CLANS conditions keep their own project name. This
  // comes before createCups(), which needs the types to be available.
  for (const type of [clan, claninner])
    type.available = { ...Availables.CLANS, projectName: mirvane.config.name };
  createCups();
  placementWindows.ClanCupGuideWindow = {
    open: () => guide(({ GuideWindow }) => new GuideWindow({ name: 'ClanCupGuideWindow' }).open()),
  };
  placementWindows.ClansCupWindow = {
    open: () => mirvane.clans!.openCup(),
    // Whoever has no clan competes for none.
    isWanted: () => mirvane.clans?.isAvailable() === true,
    hasNews: () => mirvane.clanCup!.needsAttention(),
  };
  const cup = mirvane.clanCup!;
  cup.onChangedIcon = () => mirvane.sideBar?.resetByClassName('ClansCupIcon');
  return cup;
}
