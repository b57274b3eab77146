/*
 * Describes five competitions as plain records, with the rivals, the duration and the prizes of
 * each. Three start from a shared base, while two bring their own duration and a manual starter.
 * Shared values are spread in first, so what an entry names after the spread wins. Prizes stand in
 * the order of the places: mapping [2, 1, 0] gives the first place stage 2 and the third stage 0,
 * and there is no prize for a fourth.
 */
import { missionTypes, semaphores } from '../../core/missionTypes.ts';
import type { CompetitionSettings, MissionRow } from '../MissionRecord.ts';
import { ExpeditionFeastStarter, SnailFeastStarter } from '../manualStarters.ts';
import { place } from './place.ts';

/**
 * The two entries with a manualStart do without this base, and so carry no level condition,
 * semaphore or teaser. The spread is shallow: the three entries that use it share one `available`
 * object, and changing it through one changes it for the others.
 */
const FEAST = {
  available: { level: 5 },
  semaphore: semaphores.SEMAPHORE_PRIMARY,
  duration: '3 day',
  teaser: true,
  bundle: 'lives_feast',
} satisfies Partial<MissionRow>;

/**
 * An entry overrides a value by naming it after the spread: SnailFeast turns amount from [20, 30]
 * into 5 and botAheadPlayerCoef from 0.5 into 0.3. The step lists, forceCoef and bigDistanceLength
 * differ in each entry and are left to it.
 */
const RIVALS = {
  amount: [20, 30],
  noPlayerEpisodeCoef: true,
  botAheadPlayerCoef: 0.5,
  botAheadPlayerBigDifferenceCoef: 0.2,
} satisfies Partial<CompetitionSettings>;

/** Events in which the player competes for the first places. */
export const feasts: readonly MissionRow[] = [
  {
    ...FEAST,
    type: missionTypes.TYPE_LIVESFEAST,
    name: 'LivesFeast',
    collectIcon: 'reward_energy_png',
    sideBarJson: 'lives_feast_icon_json',
    competition: {
      ...RIVALS,
      step: [3, 3, 3, 5, 5, 5, 10, 10, 15, 20, 25],
      forceCoef: 0.45,
      bigDistanceLength: 100,
    },
    prize: [2, 1, 0].map((stage) => place(['treasure', stage], ['energytree', stage])),
  },
  {
    ...FEAST,
    type: missionTypes.TYPE_SOFTFEAST,
    name: 'SoftFeast',
    collectIcon: 'reward_coin_png',
    sideBarJson: 'soft_feast_icon_json',
    competition: { ...RIVALS, step: [5, 50], forceCoef: 0.1, bigDistanceLength: 500 },
    prize: [2, 1, 0].map((stage) => place(['treasure', stage], ['coinstree', stage])),
  },
  {
    ...FEAST,
    type: missionTypes.TYPE_KRAKENFEAST,
    name: 'KrakenFeast',
    collectIcon: 'tentacle_png',
    sideBarJson: 'kraken_feast_icon_json',
    competition: {
      ...RIVALS,
      step: [5, 5, 5, 5, 5, 10, 10, 10, 10, 15, 15, 20, 20, 25, 30],
      forceCoef: 0.2,
      bigDistanceLength: 90,
    },
    prize: [2, 1, 0].map((stage) => place(['energytree', stage])),
  },
  {
    type: missionTypes.TYPE_EXPEDITION_FEAST,
    name: 'ExpeditionFeast',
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
    prize: [2, 1, 0].map((stage) => place(['treasure', stage])),
  },
  {
    type: missionTypes.TYPE_SNAIL_FEAST,
    name: 'SnailFeast',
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
    prize: [
      place(['seasonchest', 2], ['sacks', 2], ['coins', 5]),
      place(['seasonchest', 1], ['sacks', 1], ['coins', 1]),
      place(['seasonchest', 0], ['sacks', 0]),
    ],
  },
];
