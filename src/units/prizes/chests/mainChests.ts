/*
 * Defines the chests of the main board as data, computed once at load and exported as one table by
 * chest code. A chest is a list indexed by stage, each stage mapping codes or types to rules. Some
 * chests are written out in full; those of sources are joined from a rule for the resource and a
 * shared set of bonuses, and those of plants extend the treasure. The constants have to stand
 * above the exported table, because its builders read them while the module loads.
 */
import { type ChestList, type ChestRule, type ChestStage, heroItems } from './ChestRule.ts';

/**
 * No rule here has prob or itemsProb. The plant chests reuse these stages, so an edit to the
 * treasure changes them as well.
 */
const treasure: ChestList = [
  {
    rubies: { basic: [0, 0], bonus: [2, 3] },
    coins: { basic: [0, 0], bonus: [1, 2] },
  },
  {
    rubies: { basic: [0, 1], bonus: [1, 2] },
    coins: { basic: [0, 2, 0], bonus: [2, 3] },
  },
  {
    rubies: { basic: [0, 1, 0], bonus: [2, 3] },
    coins: { basic: [0, 2, 1], bonus: [4, 5] },
    crystal: { basic: [1], bonus: [0, 1] },
  },
];

/**
 * Where itemsProb is given, it has one chance for each entry of basic, and a -1 in basic is paired
 * with a chance of 0. The first fruit rule shows it: 1 goes with 0.85, the three -1 with 0, and
 * the closing 0 with 0.15. The list at the end of heroItems also has the length of basic, so all
 * three must grow or shrink together.
 */
const freechest: ChestList = [
  {
    fruit: {
      basic: [1, -1, -1, -1, 0],
      bonus: [1, 1],
      itemsProb: [0.85, 0, 0, 0, 0.15],
      prob: 0.3,
      family: true,
    },
    coins: { basic: [0, 0], bonus: [2, 2], itemsProb: [0.66, 0.34], prob: 0.5 },
    worker: { basic: [0], bonus: [2, 2], prob: 0.2 },
    heroitem: heroItems('hero', { basic: [1, 0], bonus: [1, 1], itemsProb: [0.66, 0.34], prob: 0.8 }, [2, 0]),
    cinema: { basic: [0], bonus: [0, 2] },
  },
  {
    fruit: {
      basic: [2, 0, -1, -1, 0],
      bonus: [2, 2],
      itemsProb: [0.6, 0.3, 0, 0, 0.1],
      prob: 0.5,
      family: true,
    },
    coins: { basic: [1, 0], bonus: [3, 3], itemsProb: [0.66, 0.34], prob: 0.5 },
    worker: { basic: [0], bonus: [2, 2], prob: 0.5 },
    heroitem: heroItems(
      'hero',
      { basic: [0, 1, 0], bonus: [2, 2], itemsProb: [0.6, 0.3, 0.1], prob: 0.75 },
      [2, 1, 0],
    ),
    crystal: { basic: [0], bonus: [2, 2], prob: 0.4 },
    cinema: { basic: [0], bonus: [0, 2] },
  },
  {
    rubies: { basic: [0], bonus: [2, 2], prob: 0.25 },
    fruit: {
      basic: [0, 2, 0, -1, 0],
      bonus: [3, 3],
      itemsProb: [0.5, 0.25, 0.15, 0, 0.1],
      prob: 0.65,
      family: true,
    },
    coins: { basic: [1, 1, 0], bonus: [4, 4], itemsProb: [0.6, 0.25, 0.15], prob: 0.55 },
    worker: { basic: [1, 0], bonus: [3, 3], itemsProb: [0.8, 0.2], prob: 0.5 },
    heroitem: heroItems(
      'hero',
      { basic: [1, 0, 1], bonus: [2, 2], itemsProb: [0.6, 0.3, 0.1], prob: 0.75 },
      [4, 2, 1],
    ),
    crystal: { basic: [1, 0], bonus: [2, 2], itemsProb: [0.66, 0.34], prob: 0.5 },
    cinema: { basic: [0], bonus: [0, 2] },
  },
];

/**
 * The first hero rule names no itemsProb although basic has two entries; the later two stages give
 * one chance per entry, such as 0.25, 0.5 and 0.25.
 */
const herochest: ChestList = [
  {
    coins: { basic: [0], bonus: [1, 1], prob: 0.8 },
    worker: { basic: [0], bonus: [1, 2], prob: 0.3 },
    heroitem: heroItems('hero', { basic: [1, 0], bonus: [2, 4], prob: 0.6 }, [2, 0]),
  },
  {
    coins: { basic: [1], bonus: [2, 2], prob: 0.8 },
    worker: { basic: [0], bonus: [3, 3], prob: 0.3 },
    heroitem: heroItems(
      'hero',
      { basic: [1, 1, 0], bonus: [3, 6], itemsProb: [0.25, 0.5, 0.25], prob: 0.6 },
      [3, 1, 0],
    ),
  },
  {
    coins: { basic: [1, 0], bonus: [3, 3], itemsProb: [0.66, 0.34], prob: 0.5 },
    worker: { basic: [1, 0], bonus: [3, 3], itemsProb: [0.66, 0.34], prob: 0.3 },
    heroitem: heroItems(
      'hero',
      { basic: [1, 1, 1], bonus: [4, 6], itemsProb: [0.34, 0.33, 0.33], prob: 0.6 },
      [3, 2, 1],
    ),
  },
];

/**
 * The coins rules begin with -1 at a chance of 0, and the remaining chances still add up to 1:
 * 0.42, 0.42 and 0.16 in the second stage.
 */
const dailytaskchest: ChestList = [
  {
    coins: { basic: [-1, 2, 0], bonus: [2, 2], itemsProb: [0, 0.66, 0.34], prob: 0.8 },
    rubies: { basic: [-1, 1], bonus: [2, 2], prob: 0.6 },
  },
  {
    coins: { basic: [-1, 1, 1, 0], bonus: [4, 4], itemsProb: [0, 0.42, 0.42, 0.16], prob: 0.8 },
    rubies: { basic: [-1, 1, 1], bonus: [3, 3], itemsProb: [0, 0.66, 0.34], prob: 0.6 },
    worker: { basic: [1, 0], bonus: [2, 2], itemsProb: [0.66, 0.34], prob: 0.5 },
  },
  {
    coins: { basic: [-1, 1, 1, 1], bonus: [5, 5], itemsProb: [0, 0.34, 0.33, 0.33], prob: 0.8 },
    rubies: { basic: [-1, 1, 2], bonus: [4, 4], itemsProb: [0, 0.66, 0.34], prob: 0.6 },
    worker: { basic: [1, 0], bonus: [2, 2], itemsProb: [0.66, 0.34], prob: 0.5 },
    crystal: { basic: [1, 0], bonus: [3, 3], itemsProb: [0.75, 0.25], prob: 0.5 },
  },
];

/**
 * foodSack in eventChests repeats these fruit numbers for other boards, as a separate copy, so a
 * change here does not carry over.
 */
const sacks: ChestList = [
  { fruit: { basic: [4, -1, -1, -1, 0], bonus: [0, 1], family: true } },
  { fruit: { basic: [7, -1, -1, -1, 1], bonus: [0, 2], family: true } },
  { fruit: { basic: [11, -1, -1, -1, 3], bonus: [0, 2], family: true } },
];

/**
 * MonsterMine hands this chest out by stage number, from 0 to 2, so the order and the number of
 * entries have to fit the stages named there.
 */
const seasonchest: ChestList = [
  { seasonitem: { basic: [2], bonus: [1, 1], prob: 0.5 } },
  {
    seasonitem: { basic: [3, 1], bonus: [1, 1], itemsProb: [0.01, 0.99], prob: 0.5 },
    coins: { basic: [-1, 2, 0], bonus: [2, 2], itemsProb: [0, 0.6, 0.4], prob: 0.5 },
  },
  {
    seasonitem: { basic: [6, 3, 1], bonus: [2, 2], itemsProb: [0.01, 0.59, 0.4], prob: 0.5 },
    coins: { basic: [-1, -1, 2, 0], bonus: [2, 2], itemsProb: [0, 0, 0.67, 0.33], prob: 0.5 },
    rubies: { basic: [-1, 1, 0], bonus: [2, 2], itemsProb: [0, 0.67, 0.33], prob: 0.5 },
  },
];

/**
 * Shared by all three stages of the source bonuses. The first spreads it and then overrides bonus
 * and prob, which works only because the overrides come after the spread; the others take it
 * whole.
 */
const sourceHeroItems: ChestRule = {
  basic: [0, 0, 0],
  bonus: [2, 2],
  itemsProb: [0.58, 0.29, 0.13],
  prob: 0.8,
};

/** What the chest of every source holds besides its resource. */
const sourceChestBonuses: ChestList = [
  {
    heroitem: heroItems('hero', { ...sourceHeroItems, bonus: [1, 1], prob: 0.5 }),
    fruit: { basic: [0], bonus: [1, 1], prob: 0.5, family: true },
    cinema: { basic: [0], bonus: [0, 2] },
  },
  {
    coins: { basic: [0], bonus: [2, 2], prob: 0.3 },
    worker: { basic: [0], bonus: [1, 1], prob: 0.2 },
    heroitem: heroItems('hero', sourceHeroItems, [1, 0, 0]),
    fruit: { basic: [0, -1, -1, -1, 0], bonus: [1, 3], family: true },
    cinema: { basic: [0], bonus: [0, 2] },
  },
  {
    rubies: { basic: [0], bonus: [2, 2], prob: 0.3 },
    coins: { basic: [0], bonus: [2, 2], prob: 0.3 },
    crystal: { basic: [0], bonus: [2, 2], prob: 0.3 },
    worker: { basic: [0], bonus: [0, 1] },
    heroitem: heroItems('hero', sourceHeroItems, [1, 0, 0]),
    fruit: { basic: [0, -1, -1, -1, 0], bonus: [2, 4], family: true },
    cinema: { basic: [0], bonus: [0, 2] },
  },
];

/**
 * One rule per stage. Only the first two differ from resourceRules; the third has the same
 * numbers.
 */
const woodRules: readonly ChestRule[] = [
  { basic: [3] },
  { basic: [1, 1], bonus: [2, 4], itemsProb: [0.6, 0.4] },
  { basic: [0, 0, 0], bonus: [7, 9], itemsProb: [0.2, 0.4, 0.4] },
];

/**
 * The default for sourceChest. Its length sets the number of stages of a chest, and it should
 * match sourceChestBonuses, which is read by the same index.
 */
const resourceRules: readonly ChestRule[] = [
  { basic: [1, 0], bonus: [2, 2], itemsProb: [0.7, 0.3] },
  { basic: [0, 0, 0], bonus: [3, 5], itemsProb: [0.25, 0.5, 0.25] },
  { basic: [0, 0, 0], bonus: [7, 9], itemsProb: [0.2, 0.4, 0.4] },
];

/**
 * Pairs each rule with the bonuses of the same index. A rule beyond the end of the bonuses would
 * yield a stage with the resource alone, since spreading undefined adds nothing.
 */
function sourceChest(resource: string, rules = resourceRules): ChestList {
  // The rule is copied before the resource flag is added, so the shared rule lists stay unmarked.
  // The resource is the first key here, whereas the event chests put theirs last.
  return rules.map((rule, stage) => ({
    [resource]: { ...rule, resource: true },
    ...sourceChestBonuses[stage],
  }));
}

/** A small treasure that ends with a tree or plant of its own. */
function plantChest(extra: ChestStage): ChestList {
  // The first two stages are the very objects of the treasure, not copies. In the third, extra is
  // spread first, so coinstree comes before rubies, coins and crystal, and a treasure rule would
  // win if both had the same name.
  return [treasure[0]!, treasure[1]!, { ...extra, ...treasure[2] }];
}

/**
 * Only wood brings rules of its own; the eight other sources fall back to resourceRules, so tuning
 * those affects them all at once.
 */
export const mainChests: Readonly<Record<string, ChestList>> = {
  treasure,
  freechest,
  herochest,
  dailytaskchest,
  sacks,
  seasonchest,
  woodchest: sourceChest('wood', woodRules),
  stonechest: sourceChest('stone'),
  wagonchest: sourceChest('wagon'),
  bamboochest: sourceChest('bamboo'),
  sapphirechest: sourceChest('sapphire'),
  snowchest: sourceChest('snow'),
  lavachest: sourceChest('lava'),
  sandchest: sourceChest('sand'),
  asiachest: sourceChest('asia'),
  coinsplantchest: plantChest({ coinstree: { basic: [0, 1] } }),
  rubiesplantchest: plantChest({ rubiesplant: { basic: [1] } }),
  energyplantchest: plantChest({ energytree: { basic: [0, 1] } }),
};
