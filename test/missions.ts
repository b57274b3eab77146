import { SideBar } from '../src/features/hud/sideBar/SideBar.ts';
import { CompetitionPlayers } from '../src/features/missions/competition/CompetitionPlayers.ts';
import { MissionManager } from '../src/features/missions/MissionManager.ts';
import type { MissionTypeRow } from '../src/features/missions/MissionRecord.ts';
import { Missions } from '../src/features/missions/Missions.ts';
import type { EventRecord } from '../src/framework/core/calendar/Event.ts';
import { EventManager } from '../src/framework/core/calendar/EventManager.ts';
import { Windows } from '../src/framework/ui/windows/Windows.ts';
import { mirvane } from '../src/mirvane.ts';

/** The missions of the player, read from his records, with the calendar that is given. */
export function startMissions(
  rows?: readonly MissionTypeRow[],
  events: readonly EventRecord[] = [],
): MissionManager {
  mirvane.eventManager = new EventManager(events).setCurrentFeatures();
  mirvane.windows = new Windows();
  mirvane.sideBar = new SideBar();
  mirvane.competitionPlayers = new CompetitionPlayers().load();
  mirvane.missions = new Missions(rows);
  mirvane.missionManager = new MissionManager();
  mirvane.missionManager.init();
  return mirvane.missionManager;
}

/** The same with the travel book, in which the player stands where his board is. */
export function startJourneys(events?: readonly EventRecord[]): MissionManager {
  const manager = startMissions(undefined, events);
  const { travelBook } = mirvane;
  const { id } = travelBook.getCurrentPage();
  travelBook.init();
  travelBook.setCurrentPage(travelBook.getPageById(id)!);
  return manager;
}

/** A free moment, as the scheduled features use it: what is over ends, and what is due begins. */
export function processMissions(): void {
  const { meta, missionManager } = mirvane;
  if (meta.isFocused()) return;
  missionManager.removeSilents();
  const ended = missionManager.wantsToShowCompleted();
  if (!ended) {
    missionManager.run();
    return;
  }
  // The scripts of its window would come later than the test goes on.
  ended.wasEndSeen = true;
  meta.displayIfFree({ focus: ended.name, action: (done) => ended.displayCompleted(done) });
}
