/*
 * Lists the tournaments of games with levels, each a row that says where it is available, how its
 * rivals are set and which windows belong to it. The rows share common for length, prizes, logic
 * and windows, and add their own type, name, bundle and step. Collecting decides whether a mission
 * may be removed without a word.
 */
import { json } from '../../boot/resources/links.ts';
import type { Mission } from '../../features/missions/Mission.ts';
import type { MissionLogic } from '../../features/missions/MissionLogic.ts';
import type { MissionTypeRow } from '../../features/missions/MissionRecord.ts';
import { missionTypes, semaphores } from '../../framework/core/missionTypes.ts';
import { RewardsConfig } from '../../framework/rewards/RewardsConfig.ts';
import { MissionWindow } from './MissionWindow.ts';
import { openMissionRules } from './openMissionRules.ts';

/** What lies in the levels is collected for it. */
class Collecting implements MissionLogic {
  constructor(private readonly mission: Mission) {}

  /** Whoever has found nothing hears no more of it. */
  canRemoveSilently(): boolean {
    // Either is enough: a result of 0, or no place in the summary even with a result above 0.
    return this.mission.result === 0 || this.mission.getSummary().place === undefined;
  }
}

/**
 * Serves both as the view and as the finish window; MissionWindow itself sees whether the mission
 * still runs.
 */
const openWindow = (mission: Mission) => new MissionWindow(mission).open();

/**
 * Spread first in each row, so a field that a row sets for itself would win over the one here.
 */
const common = {
  ...{ duration: '1 day', teaser: true, semaphore: semaphores.SEMAPHORE_SECONDARY, logic: Collecting },
  ...{ view: openWindow, finishWindow: openWindow },
  startWindow: openMissionRules,
  prize: RewardsConfig.Tournament.places,
} satisfies Partial<MissionTypeRow>;

const flowers = ['match3'];
/**
 * rivals(5, 20) gives step [5, 20] and amount [20, 30]; the amount is the same for all the
 * tournaments.
 */
const rivals = (...step: readonly [least: number, most: number]) => ({ amount: [20, 30] as const, step });

/** The player competes with what he finds in the levels. */
export const tournaments: readonly MissionTypeRow[] = [
  {
    ...{ ...common, type: missionTypes.TYPE_COMBO, name: 'MagicTournament', bundle: 'magic_tournament' },
    ...{ available: { level: 2.47, types: flowers }, competition: rivals(5, 20) },
    sideBarJson: json('magic_tournament', 'tournament_icon_json'),
  },
  {
    ...{ ...common, type: missionTypes.TYPE_COLLECT_MARK, name: 'RoseTournament', bundle: 'rose_tournament' },
    ...{ available: { level: 1.8, types: flowers }, competition: rivals(10, 40) },
    sideBarJson: json('rose_tournament', 'tournament_icon_json'),
  },
  {
    ...{ ...common, type: missionTypes.TYPE_BURN_NEARBY, name: 'TulpanTournament' },
    ...{ available: { level: 2.2, types: flowers }, competition: rivals(3, 10) },
    ...{ bundle: 'tulpan_tournament', sideBarJson: json('tulpan_tournament', 'tournament_icon_json') },
  },
  {
    ...{ ...common, type: missionTypes.TYPE_LETTER, name: 'LetterTournament', bundle: 'letter_tournament' },
    available: { level: 1.73, types: ['board', 'solitaire', 'differences'] },
    ...{ competition: rivals(2, 6), sideBarJson: json('letter_tournament', 'tournament_icon_json') },
  },
];
