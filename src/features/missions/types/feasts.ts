/*
 * Sets out the feasts as rows of data: when they are available, how long they last, which logic
 * runs them, which window shows them, and how the rivals and prizes are set. Shared values are
 * spread into a row first and its own values follow. The windows are reached through late imports,
 * so this table can be loaded without them.
 */
import { late } from '../../../boot/resources/lateScripts.ts';
import { missionTypes, semaphores } from '../../../framework/core/missionTypes.ts';
import { RewardsConfig } from '../../../framework/rewards/RewardsConfig.ts';
import { FeastExpeditionLogic } from '../logics/FeastExpeditionLogic.ts';
import { KrakenFeast } from '../logics/KrakenFeast.ts';
import { LivesFeast } from '../logics/LivesFeast.ts';
import { SoftFeast } from '../logics/SoftFeast.ts';
import type { CompetitionSettings, MissionTypeRow } from '../MissionRecord.ts';
import { ExpeditionFeastStarter, SnailFeastStarter } from '../manualStarters.ts';
import { seenIn } from './seenIn.ts';

/**
 * Four of the feasts take their windows from this one module, while the snail feast has a module
 * of its own, so opening either kind does not call for the other's import.
 */
const boards = late(() => import('../feasts/feastWindows.ts'));
const snails = late(() => import('../feasts/SnailFeastWindow.ts'));

/**
 * Shared by the lives, soft and kraken feasts. The expedition and snail feasts do not spread it:
 * they have a manual starter and state their own duration and bundle, so a change here does not
 * reach them. The satisfies check catches wrong fields without demanding a complete row.
 */
const FEAST = {
  available: { level: 5 },
  semaphore: semaphores.SEMAPHORE_PRIMARY,
  duration: '3 day',
  teaser: true,
  bundle: 'lives_feast',
} satisfies Partial<MissionTypeRow>;

/**
 * Spread at the head of each competition, so whatever a feast writes after it wins. The expedition
 * feast thus raises botAheadPlayerBigDifferenceCoef from 0.2 to 0.3, and the snail feast has an
 * amount of 5 in place of the pair 20 and 30, with 0.3 and 0.1 for the two botAhead values. A
 * number changed here therefore reaches just the feasts that do not override it.
 */
const RIVALS = {
  amount: [20, 30],
  noPlayerEpisodeCoef: true,
  botAheadPlayerCoef: 0.5,
  botAheadPlayerBigDifferenceCoef: 0.2,
} satisfies Partial<CompetitionSettings>;

/** Events in which the player competes for the first places. */
export const feasts: readonly MissionTypeRow[] = [
  {
    ...FEAST,
    type: missionTypes.TYPE_LIVESFEAST,
    name: 'LivesFeast',
    title: 'LivesFeastMissionWindow.title',
    logic: LivesFeast,
    ...seenIn((mission) =>
      boards(({ LivesFeastMissionWindow }) => new LivesFeastMissionWindow(mission).open()),
    ),
    collectIcon: 'reward_energy_png',
    sideBarJson: 'lives_feast_icon_json',
    competition: {
      ...RIVALS,
      step: [3, 3, 3, 5, 5, 5, 10, 10, 15, 20, 25],
      forceCoef: 0.45,
      bigDistanceLength: 100,
    },
    prize: RewardsConfig.LivesFeast.places,
  },
  {
    ...FEAST,
    type: missionTypes.TYPE_SOFTFEAST,
    name: 'SoftFeast',
    title: 'SoftFeastMissionWindow.title',
    logic: SoftFeast,
    ...seenIn((mission) =>
      boards(({ SoftFeastMissionWindow }) => new SoftFeastMissionWindow(mission).open()),
    ),
    collectIcon: 'reward_coin_png',
    sideBarJson: 'soft_feast_icon_json',
    competition: { ...RIVALS, step: [5, 50], forceCoef: 0.1, bigDistanceLength: 500 },
    prize: RewardsConfig.SoftFeast.places,
  },
  {
    ...FEAST,
    type: missionTypes.TYPE_KRAKENFEAST,
    name: 'KrakenFeast',
    title: 'KrakenFeastMissionWindow.title',
    logic: KrakenFeast,
    ...seenIn((mission) =>
      boards(({ KrakenFeastMissionWindow }) => new KrakenFeastMissionWindow(mission).open()),
    ),
    collectIcon: 'tentacle_png',
    sideBarJson: 'kraken_feast_icon_json',
    competition: {
      ...RIVALS,
      step: [5, 5, 5, 5, 5, 10, 10, 10, 10, 15, 15, 20, 20, 25, 30],
      forceCoef: 0.2,
      bigDistanceLength: 90,
    },
    prize: RewardsConfig.KrakenFeast.places,
  },
  {
    type: missionTypes.TYPE_EXPEDITION_FEAST,
    name: 'ExpeditionFeast',
    logic: FeastExpeditionLogic,
    ...seenIn((mission) => boards(({ ExpeditionFeastWindow }) => new ExpeditionFeastWindow(mission).open())),
    duration: '1 hour',
    manualStart: ExpeditionFeastStarter,
    mainWorldReward: true,
    bundle: 'lives_feast',
    collectIcon: 'expedition_feast_icon',
    sideBarJson: 'expedition_feast_icon_json',
    competition: {
      ...RIVALS,
      step: [2, 2, 2, 3, 3, 3, 5, 5, 5, 10, 10, 12, 12, 15],
      forceCoef: 2,
      botAheadPlayerBigDifferenceCoef: 0.3,
      bigDistanceLength: 50,
      offlineCoef: 0.8,
    },
    prize: RewardsConfig.ExpeditionFeast.places,
  },
  {
    type: missionTypes.TYPE_SNAIL_FEAST,
    name: 'SnailFeast',
    logic: FeastExpeditionLogic,
    ...seenIn((mission) => snails(({ SnailFeastWindow }) => new SnailFeastWindow(mission).open())),
    duration: '6 hour',
    manualStart: SnailFeastStarter,
    mainWorldReward: true,
    bundle: 'snail_feast',
    collectIcon: 'snail_feast_icon',
    sideBarJson: 'snail_feast_icon_json',
    competition: {
      ...RIVALS,
      amount: 5,
      step: [3, 3, 3, 3, 10, 10, 10, 65, 65],
      forceCoef: 0.45,
      botAheadPlayerCoef: 0.3,
      botAheadPlayerBigDifferenceCoef: 0.1,
      bigDistanceLength: 50,
      offlineCoef: 0.8,
    },
    prize: RewardsConfig.SnailFeast.places,
  },
];
