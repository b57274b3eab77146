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
  /** The key is a type of families, not a family. */
  family?: true;
  /** Heroes of this type that the player does not have yet take part. */
  hero?: string;
  /** Rules in place of this one when no hero is missing. */
  noHeroes?: Readonly<Record<string, ChestRule>>;
  /** Marks the chest's own resource in the table of odds. */
  resource?: true;
}

/** Rules by unit code, family type or special word. A chest draws them in this order, so the order is data. */
export type ChestStage = Readonly<Record<string, ChestRule>>;

/** The stages of a chest. */
export type ChestList = readonly ChestStage[];

/** Belongings of a missing hero; coins take their place, by default in the same numbers. */
export function heroItems(hero: string, rule: ChestRule, basicCoins = rule.basic): ChestRule {
  return { ...rule, hero, noHeroes: { coins: { ...rule, basic: basicCoins } } };
}
