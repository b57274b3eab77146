/*
 * Decides what a game gives on each occasion and writes it into the shared RewardsConfig. Small
 * helpers build reward maps that are merged by spreading, and ofBoosters makes a whole set of
 * occasions from a list of booster ids. At installation the usual prizes are overlaid with the
 * rows that fit the type or the name of the running game, and the result goes into the existing
 * lists and into the products that are packs. The configuration of the game must be set before
 * that, since the rows are chosen by it.
 */
import { type LevelOccasions, RewardsConfig } from '../framework/rewards/RewardsConfig.ts';
import type { RewardMap } from '../framework/rewards/RewardsList.ts';
import { mirvane } from '../mirvane.ts';
import { boosterTypes } from './boosters/boosterTypes.ts';

const { CELL, LINE, COMBO, MOVES, MULTICOLOR, BRUSH, DISCOVER, MAGNET, DICE, JOKERS } = boosterTypes;
const { HIGHLIGHT, EYE, MAGNIFIER } = boosterTypes;

/** By their ids: so many of each. */
const boosters = (amount: number, ...ids: readonly number[]): RewardMap => ({
  boosters: Object.fromEntries(ids.map((id) => [id, amount])),
});
/**
 * A list with one prize for each amount, in the order of places: golds(300, 250) is 300 for the
 * first and 250 for the second.
 */
const golds = (...amounts: readonly number[]): RewardMap[] => amounts.map((gold) => ({ gold }));
const lives = (unlimitedLives: string): RewardMap => ({ unlimitedLives });
const random = (amount: number, ...types: readonly number[]): RewardMap => ({
  randomBoosters: { types, amount },
});
/** What the last places have in common. */
const times = (count: number, prize: RewardMap): RewardMap[] => Array(count).fill(prize);
/**
 * Daily tasks have a list of prizes for each task, so every prize is wrapped in a list of its own:
 * golds(80, 120) becomes [[{ gold: 80 }], [{ gold: 120 }]].
 */
const alone = (prizes: readonly RewardMap[]): RewardMap[][] => prizes.map((prize) => [prize]);

/**
 * Most games give energy that does not end, and the kinds of boosters that they have, the first of which is the least.
 * Where experience makes heroes stronger there is some of it.
 */
function ofBoosters(ids: readonly number[], hasHeroes = false): Partial<LevelOccasions> {
  // With a single id the second falls back to the first, and as the ids become keys of one object,
  // the booster is then given once and not twice. With three ids the third place of a tournament
  // brings the first two kinds, and the fourth and fifth places just the first.
  const [first, second = first] = ids as [number, number?];
  // An empty map adds no key when it is spread, so games without heroes get no exp at all instead
  // of an exp of zero.
  const learned = (amount: number): RewardMap => (hasHeroes ? { exp: amount } : {});
  return {
    MiniGameBeginner: [lives('30 minutes')],
    MiniGameNovice: golds(50),
    Tournament: [
      { ...boosters(2, ...ids), ...lives('12 hours'), ...learned(20) },
      { ...boosters(1, ...ids), ...lives('6 hours'), ...learned(15) },
      { ...boosters(1, first, second), ...lives('3 hours'), ...learned(10) },
      { ...boosters(1, first), ...lives('1 hour'), ...learned(5) },
      { ...boosters(1, first), ...lives('30 minutes'), ...learned(3) },
    ],
    DailyTask: alone([
      ...times(2, lives('15 minutes')),
      ...times(2, { ...boosters(1, second), ...learned(1) }),
      lives('30 minutes'),
      { ...boosters(1, first, second), ...lives('15 minutes'), ...learned(5) },
    ]),
    TreasureSearch: [{ ...lives('12 hours'), ...boosters(1, ...ids), ...learned(20) }],
    DailyCup: [
      { ...boosters(5, ...ids), ...lives('1 day') },
      { ...boosters(3, ...ids), ...lives('12 hours') },
      { ...boosters(2, ...ids), ...lives('6 hours') },
      ...times(2, { ...boosters(1, ...ids), ...lives('3 hours') }),
      ...times(5, { ...boosters(1, first), ...lives('1 hour') }),
    ],
    Packs: [
      { gold: 500, ...boosters(1, ...ids), ...lives('1 day') },
      { gold: 1800, ...boosters(3, ...ids), ...lives('3 day') },
      { gold: 12000, ...boosters(10, ...ids), ...lives('9 day') },
    ],
    Subscription: { gold: 300, ...boosters(3, first), ...lives('2 hours'), ...learned(1) },
    BonusWorld: [
      { level: 3, reward: { ...boosters(1, first), ...lives('30 minutes'), ...learned(1) } },
      { level: 8, reward: { gold: 50, ...boosters(1, first, second), ...lives('1 hour'), ...learned(3) } },
      { level: 15, reward: { gold: 200, ...boosters(1, ...ids), ...lives('3 hours'), ...learned(5) } },
    ],
  };
}

/**
 * The order matters: ofBoosters gives the first id alone for the lowest places and leaves the
 * third out of the middle ones. In the small game of match3 each of these ids yields three prizes,
 * nine in all.
 */
const OF_MATCH3 = [COMBO, MOVES, MULTICOLOR];
const OF_CARDS = [MAGNET, DICE, JOKERS];

/** What every game with levels has unless a later row says otherwise. */
const USUAL: LevelOccasions = {
  MiniGame: golds(50, 100),
  MiniGameBeginner: [],
  MiniGameNovice: golds(50),
  Tournament: golds(300, 250, 200, 100, 50),
  DailyTask: alone(golds(80, 80, 120, 120, 160, 180)),
  TreasureSearch: golds(100),
  StickersCollection: golds(100),
  DailyCup: [...golds(400, 250, 150), ...times(7, { gold: 50 })],
  WeeklyCup: [],
  Packs: golds(800, 2600, 17000),
  Subscription: { gold: 600 },
  BonusWorld: [...RewardsConfig.BonusWorld],
};

/** By types of games and by projects. Of two that fit, the later one counts. */
const ROWS: readonly (readonly [games: readonly string[], prizes: Partial<LevelOccasions>])[] = [
  [
    ['match3'],
    {
      ...ofBoosters(OF_MATCH3, true),
      MiniGame: OF_MATCH3.flatMap((id) => [{ gold: 50 }, boosters(1, id), { gold: 50, ...boosters(1, id) }]),
      DailyTask: alone([
        ...times(2, lives('15 minutes')),
        ...times(2, { ...boosters(1, MOVES), exp: 1 }),
        lives('30 minutes'),
        { ...boosters(1, CELL, LINE), exp: 5 },
      ]),
      TreasureSearch: [{ ...lives('12 hours'), stars: 10, exp: 20 }],
      Subscription: { gold: 300, exp: 1, ...lives('2 hours'), ...boosters(3, CELL) },
    },
  ],
  [
    ['sornel', 'ulmarin'],
    {
      ...ofBoosters(OF_CARDS),
      MiniGame: [{ gold: 50 }, random(1, ...OF_CARDS), random(2, ...OF_CARDS)],
    },
  ],
  [
    ['differences'],
    {
      ...ofBoosters([BRUSH, DISCOVER]),
      MiniGame: [{ gold: 50 }, boosters(1, BRUSH), boosters(1, DISCOVER)],
    },
  ],
  [
    ['varnoth'],
    {
      Tournament: [
        { gold: 300, ...lives('1 hour') },
        { gold: 250, ...lives('45 minutes') },
        { gold: 200, ...lives('30 minutes') },
        { gold: 100, ...lives('15 minutes') },
        { gold: 50, ...lives('5 minutes') },
      ],
      TreasureSearch: [lives('12 hours')],
      WeeklyCup: [...golds(3000, 2000, 1000), ...times(7, { gold: 200 })],
      Subscription: { gold: 600, ...lives('3 hours') },
    },
  ],
  [
    ['kepsile'],
    {
      ...ofBoosters([HIGHLIGHT, EYE, MAGNIFIER]),
      MiniGame: [{ gold: 10 }, boosters(1, HIGHLIGHT), boosters(1, EYE)],
      MiniGameNovice: golds(10),
      DailyTask: alone([
        ...times(2, boosters(1, HIGHLIGHT)),
        ...times(2, boosters(1, EYE)),
        { gold: 15, ...boosters(1, MAGNIFIER) },
        { gold: 25, ...boosters(1, EYE, MAGNIFIER) },
      ]),
      BonusWorld: USUAL.BonusWorld,
    },
  ],
  [
    ['tile3'],
    {
      ...{ MiniGame: golds(50), MiniGameBeginner: golds(50), MiniGameNovice: golds(50) },
      DailyTask: alone(times(6, lives('15 minutes'))),
    },
  ],
];

/** Whoever has asked for a list already has the new one. */
function fill<T>(list: T[], prizes: readonly T[]): void {
  // The array stays the same object and only its contents change. The prize maps are not copied:
  // they are shared with the tables above, and times even repeats one map within a list, so a
  // prize must not be altered after it was put here.
  list.splice(0, list.length, ...prizes);
}

/** From now on every occasion brings what the running game gives for it. */
export function installLevelPrizes(): void {
  const { name, products, type } = mirvane.config;
  // A game may fit by its type and by its name at once. Both rows are then kept, in the order of
  // ROWS and not in that of the match.
  const rows = ROWS.filter(([games]) => games.includes(type) || games.includes(name));
  // Occasions are replaced whole, never merged inside. A match3 game named varnoth takes MiniGame
  // from the row of its type, StickersCollection from the usual ones and Subscription from the row
  // of its name, so its subscription has 600 gold and lives but no boosters.
  const prizes: LevelOccasions = Object.assign({}, USUAL, ...rows.map(([, row]) => row));
  const { Packs, Subscription, Tournament, ...lists } = prizes;
  // These are assigned and not refilled, so whoever needs the current ones must read them from
  // RewardsConfig again. SubscriptionInstant is cleared along with them.
  Object.assign(RewardsConfig, { Packs, Subscription, SubscriptionInstant: undefined });
  fill(RewardsConfig.Tournament.places, Tournament);
  // What is left after the three were taken out are plain lists, which the loop relies on: each
  // key must already have an array in RewardsConfig. USUAL holds a copy of the first BonusWorld
  // list, so refilling that one does not lose the usual levels.
  for (const key of Object.keys(lists) as (keyof typeof lists)[])
    fill<unknown>(RewardsConfig[key], lists[key]);
  // The stage of a product is an index into Packs: with the usual prizes, stage 1 brings 2600
  // gold. Products with another restoreLogic, or with a stage that has no pack, yield nothing here
  // and so stay as they are.
  const packs = Object.entries(products ?? {}).flatMap(([key, product]) => {
    const reward = product && product.restoreLogic === 'PackManager' && Packs[Number(product.stage)];
    return reward ? [[key, { ...product, reward }]] : [];
  });
  // The packs come last and thus win over the products of the same key. A new object is made, and
  // the former products are not changed.
  Object.assign(mirvane.config, { products: { ...products, ...Object.fromEntries(packs) } });
}
