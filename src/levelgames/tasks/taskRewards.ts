/*
 * Chooses the prize for a daily task by its slot. rewardTask() looks for a list under the
 * project's name, then under the type of game, and otherwise gives unlimited lives; for board and
 * match3 the prize then goes through prepareRewardByRich().
 */
import type { RewardMap } from '../../framework/rewards/RewardsList.ts';
import { mirvane } from '../../mirvane.ts';
import { boosterTypes } from '../boosters/boosterTypes.ts';
import { prepareRewardByRich } from '../way/prepareRewardByRich.ts';

const { CELL, LINE, BRUSH, MOVES, DISCOVER, MAGNET, DICE, JOKERS, HIGHLIGHT, EYE, MAGNIFIER } = boosterTypes;

const minutes = (count: number): RewardMap => ({ unlimitedLives: `${count} minutes` });
/**
 * One of each; a type named twice would still give one, as the types become keys.
 */
const boosters = (...types: readonly number[]): RewardMap => ({
  boosters: Object.fromEntries(types.map((type) => [type, 1])),
});

const ofLives = Array.from({ length: 6 }, () => minutes(15));
const ofCards = [
  ...[minutes(15), minutes(15), boosters(JOKERS), boosters(JOKERS), minutes(30)],
  { ...boosters(MAGNET, DICE), ...minutes(30) },
];

/** By project or by type of game, one for each slot. */
const PRIZES: Readonly<Record<string, readonly RewardMap[]>> = {
  board: [80, 80, 120, 120, 160, 180].map((gold) => ({ gold })),
  match3: [
    ...[minutes(15), minutes(15), { ...boosters(MOVES), exp: 1 }, { ...boosters(MOVES), exp: 1 }],
    ...[minutes(30), { ...boosters(CELL, LINE), exp: 5 }],
  ],
  differences: [
    ...[minutes(15), minutes(15), boosters(BRUSH), boosters(BRUSH), minutes(30)],
    { ...minutes(15), ...boosters(BRUSH, DISCOVER) },
  ],
  sornel: ofCards,
  ulmarin: ofCards,
  kepsile: [
    ...[boosters(HIGHLIGHT), boosters(HIGHLIGHT), boosters(EYE), boosters(EYE)],
    ...[
      { ...boosters(MAGNIFIER), gold: 15 },
      { ...boosters(EYE, MAGNIFIER), gold: 25 },
    ],
  ],
};

/** Gold is worth less to whoever has much of it. */
const SUITED_TYPES = ['board', 'match3'];

export function rewardTask(slot: number): RewardMap {
  const { name, type } = mirvane.config;
  // Each list holds six prizes, so the slot runs from 0 to 5. In a board game slot 4 is 160 gold,
  // unless its project has a list of its own.
  const prize = (PRIZES[name] ?? PRIZES[type] ?? ofLives)[slot]!;
  return SUITED_TYPES.includes(type) ? prepareRewardByRich(prize) : prize;
}
