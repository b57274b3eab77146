import type { StageReward } from '../families/StageRecord.ts';

/** One rule of a chest: which units it gives for sure and which it may add. */
export interface ChestRule {
  /** By stage: how many are always given; -1 keeps the stage out of the draws. */
  basic: readonly number[];
  /** Fewest and most bonus draws. */
  bonus?: readonly [number, number];
  /** Chance that a bonus draw gives anything; always when absent. */
  prob?: number;
  /** By stage: chance of a bonus draw; equal shares when absent. */
  itemsProb?: readonly number[];
  /** The key is a type of families. */
  family?: true;
  /** Hero type whose heroes that are still missing take part. */
  hero?: string;
  /** Rules in place of this one when no hero is missing. */
  noHeroes?: Readonly<Record<string, ChestRule>>;
  resource?: true;
}

/** Rules by unit code, family type or special word. They draw in this order. */
export type ChestStage = ReadonlyMap<string, ChestRule>;

export const chestListPrizes: ReadonlyMap<string, readonly ChestStage[]> = new Map();
export const chestCreatePrizes: ReadonlyMap<string, readonly (StageReward | undefined)[]> = new Map();
export const chestEnergyPrizes: ReadonlyMap<string, readonly number[]> = new Map();
