/*
 * Holds the ladders of the passes and picks the one for a mission. Each ladder is a plain list
 * built with level(), which turns short tuples into the reward maps used elsewhere.
 * findPassLevels() prefers levels given in the record and falls back on the type of the pass. The
 * place in a list is the number of the level, counted from 0, so moving an entry also changes what
 * a player in the middle of a pass is given.
 */
import { getChildType, missionTypes } from '../../../framework/core/missionTypes.ts';
import type { RewardMap } from '../../../framework/rewards/RewardsList.ts';
import type { MissionRecord } from '../MissionRecord.ts';

/**
 * Goals are counted from the start of their own level and not from the start of the pass: with 30
 * and then 75, the second level is done at 105 points.
 */
export interface PassLevel {
  /** Points that lead to the next level. */
  goal: number;
  /**
   * Given to everybody who has reached the level.
   */
  reward: RewardMap;
  /** Needs the ticket. */
  premiumReward: RewardMap;
  /** Comes by itself with the end of the level. */
  energy?: number;
}

type Units = readonly [code: string, stage: number, amount?: number];

const units = ([code, stage, amount = 1]: Units): RewardMap => ({ unit: { code, stage, amount } });
/**
 * Energy left out, or 0, adds no key at all: spreading undefined or 0 into an object does nothing.
 */
export const level = (goal: number, free: Units, premium: Units, energy?: number): PassLevel => ({
  goal,
  reward: units(free),
  premiumReward: units(premium),
  ...(energy && { energy }),
});

/**
 * The whole ladder takes 30805 points.
 */
const buildLevels = [
  level(30, ['worker', 0], ['treasure', 0]),
  level(75, ['herochest', 0], ['worker', 3], 5),
  level(150, ['seasonchest', 0], ['sacks', 0, 2], 5),
  level(350, ['sacks', 0], ['treasure', 2], 5),
  level(700, ['crystal', 0], ['worker', 2, 2], 10),
  level(1500, ['worker', 2], ['worker', 3], 10),
  level(3000, ['sacks', 1], ['sacks', 1, 2], 10),
  level(5000, ['worker', 3], ['crystal', 3], 15),
  level(8000, ['treasure', 1], ['sacks', 2], 15),
  level(12000, ['magicplant', 4], ['coinstree', 1], 15),
];

/**
 * The whole ladder takes 3885 points.
 */
const saleLevels = [
  level(30, ['crystal', 0], ['crystal', 0, 3]),
  level(150, ['treasure', 0], ['treasure', 1, 2], 5),
  level(275, ['coins', 4], ['coins', 5], 5),
  level(325, ['treasure', 1], ['worker', 4, 2], 5),
  level(355, ['worker', 3], ['treasure', 2, 2], 10),
  level(400, ['treasure', 2], ['crystal', 3, 2], 10),
  level(475, ['sacks', 2], ['treasure', 2, 3], 10),
  level(525, ['coins', 3], ['rubies', 4], 15),
  level(600, ['worker', 3, 2], ['worker', 4, 2], 15),
  level(750, ['magicplant', 5], ['energytree', 1], 15),
];

/**
 * 25 levels, thus 50 rewards with the ticket, and no energy. From the thirteenth level on, each
 * takes the same 15000 points.
 */
const expeditionLevels = [
  level(100, ['worker', 0], ['worker', 1]),
  level(175, ['sacks', 0], ['sacks', 1]),
  level(300, ['wands', 0], ['wands', 2]),
  level(750, ['coins', 2], ['rubies', 2]),
  level(1500, ['crystal', 0], ['crystal', 1, 2]),
  level(3500, ['treasure', 0], ['treasure', 2]),
  level(4500, ['sacks', 1], ['sacks', 2]),
  level(5200, ['herochest', 0], ['herochest', 1]),
  level(6000, ['coins', 3], ['rubies', 3]),
  level(8000, ['herochest', 1], ['herochest', 2]),
  level(10000, ['worker', 3], ['worker', 4]),
  level(12000, ['magicplant', 3], ['magicplant', 5]),
  level(15000, ['sacks', 2], ['sacks', 2, 3]),
  level(15000, ['worker', 3], ['worker', 4]),
  level(15000, ['herochest', 1], ['herochest', 2, 2]),
  level(15000, ['wands', 1], ['wands', 2, 3]),
  level(15000, ['coins', 3, 2], ['rubies', 3, 2]),
  level(15000, ['treasure', 1], ['treasure', 2]),
  level(15000, ['crystal', 2], ['crystal', 3]),
  level(15000, ['sacks', 2, 2], ['sacks', 2, 3]),
  level(15000, ['coins', 4, 3], ['rubies', 4, 3]),
  level(15000, ['herochest', 1, 2], ['herochest', 2, 2]),
  level(15000, ['worker', 4], ['magicplant', 6]),
  level(15000, ['magicplant', 4], ['coinstree', 1]),
  level(15000, ['magicplant', 5], ['energytree', 1]),
];

const { TYPE_BUILDPASS, TYPE_SALEPASS, TYPE_EXPEDITION_PASS } = missionTypes;
/**
 * Keyed by the child part of a type, so the passes of all expeditions share one ladder.
 */
const byType: Readonly<Record<number, readonly PassLevel[]>> = {
  [TYPE_BUILDPASS]: buildLevels,
  [TYPE_SALEPASS]: saleLevels,
  [TYPE_EXPEDITION_PASS]: expeditionLevels,
};

export function findPassLevels({ type, levels }: MissionRecord): readonly PassLevel[] {
  // Levels in the record win even if their list is empty, since only null and undefined are passed
  // over. A type without a ladder gives an empty list.
  return levels ?? byType[getChildType(type)] ?? [];
}
