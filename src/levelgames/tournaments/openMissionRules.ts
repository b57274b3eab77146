/*
 * Opens the rules of a mission in a guide window whose stages come from the current skin.
 */
import type { Mission } from '../../features/missions/Mission.ts';
import { GuideWindow } from '../../merge/ui/guides/GuideWindow.ts';
import { mirvane } from '../../mirvane.ts';

/** Three pictures tell how to win. Some seasons have their own. */
export function openMissionRules({ name: mission, type }: Mission): GuideWindow {
  // RoseTournament gives the name RoseTournamentGuideWindow, and in lower case that is also its
  // bundle.
  const name = `${mission}GuideWindow`;
  const options = { bundle: name.toLowerCase(), type: String(type) };
  const stagesContent = (window: GuideWindow) =>
    window.createSpineStages(mirvane.skins.getSlot('missionRulesWindow', options));
  return new GuideWindow({ name, stagesContent }).open();
}
