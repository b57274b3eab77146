/*
 * Holds the dishes that two types of heroes ask for, with what each one takes and what it pays.
 * The lists are plain data in a fixed order, and the index is worked out from them once, as the
 * module loads, so the two cannot drift apart. A position leads to a recipe through the lists, and
 * a code leads back to its position through the index. Adding a recipe at the end of its list
 * leaves the positions before it as they are; inserting or removing one shifts those that follow.
 */
import type { UnitReference } from '../families/StageRecord.ts';

/** A dish that a hero asks for. */
export interface Recipe {
  /**
   * Key of the recipe in the index of its type, so it has to be unique within its list. The two
   * types have separate indexes and could share a code.
   */
  code: string;
  /** Lowest game level at which heroes ask for it. */
  level?: number;
  /** Cooking time. */
  time: string;
  /** What the order takes from the harvested stock. */
  ingredients: Readonly<Record<string, number>>;
  /**
   * One element for each unit. Several of the same kind are written out one by one: cookies pay
   * coins(0) twice, which means two units of stage 0 and not one of a higher stage.
   */
  prize: readonly UnitReference[];
}

/** The types of heroes that take orders. */
export type MakerType = 'hero' | 'fmhero';

/**
 * The argument is a stage, not an amount: wands(2) is a single unit at stage 2. This is a unit
 * reference, unlike a prize entry that counts wands as a resource. Both helpers must stand above
 * the lists, because the lists call them while the module loads and a const cannot be used before
 * its line has run.
 */
const wands = (stage: number) => ({ code: 'wands', stage });
/**
 * Works like wands: the prize of icecream, wands(0) and coins(1), is two units, one of each code,
 * with the coins at stage 1.
 */
const coins = (stage: number) => ({ code: 'coins', stage });

/** The recipes of each type of hero. Saved boards name a recipe by its position, so the order stays. */
export const Recipes: Readonly<Record<MakerType, readonly Recipe[]>> = {
  hero: [
    {
      code: 'icecream',
      level: 1,
      time: '10 seconds',
      ingredients: { wheat: 2 },
      prize: [wands(0), coins(1)],
    },
    {
      code: 'cookies',
      level: 4,
      time: '45 seconds',
      ingredients: { candies: 2 },
      prize: [wands(0), coins(0), coins(0)],
    },
    {
      code: 'gingerbread',
      level: 4,
      time: '90 seconds',
      ingredients: { candies: 2, wheat: 3 },
      prize: [wands(0), coins(0), coins(0)],
    },
    {
      code: 'croissant',
      level: 5,
      time: '15 minutes',
      ingredients: { candies: 3, wheat: 4 },
      prize: [wands(0), wands(0), coins(0)],
    },
    {
      code: 'caramelpie',
      level: 6,
      time: '5 minutes',
      ingredients: { candies: 2, wheat: 2 },
      prize: [wands(0), coins(0)],
    },
    {
      code: 'bakedapple',
      level: 7,
      time: '5 minutes',
      ingredients: { apple: 4 },
      prize: [wands(0), coins(0)],
    },
    {
      code: 'applejam',
      level: 7,
      time: '15 minutes',
      ingredients: { apple: 5, wheat: 2 },
      prize: [wands(1), coins(0)],
    },
    {
      code: 'caramelapple',
      level: 8,
      time: '10 minutes',
      ingredients: { apple: 4, wheat: 2 },
      prize: [wands(0), wands(0), coins(0), coins(0)],
    },
    {
      code: 'applepie',
      level: 8,
      time: '25 minutes',
      ingredients: { candies: 6, apple: 2, wheat: 2 },
      prize: [wands(1), wands(0), coins(1)],
    },
    {
      code: 'strawberryjuice',
      level: 9,
      time: '5 minutes',
      ingredients: { strawberry: 4 },
      prize: [wands(0), coins(0)],
    },
    {
      code: 'strawberrycake',
      level: 9,
      time: '30 minutes',
      ingredients: { candies: 4, wheat: 3, strawberry: 5 },
      prize: [wands(1), wands(1), coins(1), coins(0)],
    },
    {
      code: 'salad',
      level: 10,
      time: '18 minutes',
      ingredients: { candies: 2, strawberry: 6 },
      prize: [wands(1), coins(0), coins(0)],
    },
    {
      code: 'bubblegum',
      level: 11,
      time: '20 minutes',
      ingredients: { wheat: 6, apple: 3 },
      prize: [wands(1), coins(1)],
    },
    {
      code: 'granola',
      level: 12,
      time: '20 minutes',
      ingredients: { candies: 4, apple: 5 },
      prize: [wands(1), coins(1)],
    },
    {
      code: 'strawberrypie',
      level: 12,
      time: '15 minutes',
      ingredients: { strawberry: 4, candies: 3 },
      prize: [wands(1), coins(0)],
    },
    {
      code: 'mushroomcnacks',
      level: 13,
      time: '5 minutes',
      ingredients: { mushrooms: 2, wheat: 3 },
      prize: [wands(0), coins(0)],
    },
    {
      code: 'mintcookies',
      level: 13,
      time: '18 minutes',
      ingredients: { mushrooms: 2, candies: 2, apple: 3 },
      prize: [wands(1), coins(0), coins(0)],
    },
    {
      code: 'stage18',
      level: 14,
      time: '30 minutes',
      ingredients: { wheat: 4, apple: 3, strawberry: 2 },
      prize: [wands(1), wands(0), coins(1), coins(0)],
    },
    {
      code: 'stage19',
      level: 15,
      time: '15 minutes',
      ingredients: { mushrooms: 2, strawberry: 2, apple: 2 },
      prize: [wands(1), coins(0)],
    },
    {
      code: 'stage20',
      level: 16,
      time: '20 minutes',
      ingredients: { mushrooms: 2, candies: 3, corn: 4 },
      prize: [wands(0), wands(0), coins(0), coins(0)],
    },
  ],
  fmhero: [
    { code: '0', time: '10 seconds', ingredients: { fmbread: 1 }, prize: [wands(0)] },
    { code: '1', time: '10 seconds', ingredients: { fmbread: 1, fmeggs: 1 }, prize: [wands(0)] },
    { code: '2', time: '10 seconds', ingredients: { fmpizza: 1 }, prize: [wands(1)] },
    { code: '3', time: '10 seconds', ingredients: { fmcookie: 1 }, prize: [wands(1)] },
    { code: '4', time: '10 seconds', ingredients: { fmbarrel: 1 }, prize: [wands(1)] },
    { code: '5', time: '10 seconds', ingredients: { fmshirt: 1 }, prize: [wands(1)] },
    { code: '6', time: '10 seconds', ingredients: { fmcoat: 1 }, prize: [wands(2)] },
    { code: '7', time: '10 seconds', ingredients: { fmhat: 1 }, prize: [wands(2)] },
    { code: '8', time: '10 seconds', ingredients: { fmtaco: 1 }, prize: [wands(0)] },
    { code: '9', time: '10 seconds', ingredients: { fmsalad: 1 }, prize: [wands(2)] },
    { code: '10', time: '10 seconds', ingredients: { fmpasta: 1 }, prize: [wands(2)] },
    { code: '11', time: '10 seconds', ingredients: { fmcarrotmix: 1 }, prize: [wands(1)] },
    { code: '12', time: '10 seconds', ingredients: { fmcheesesoup: 1 }, prize: [wands(2)] },
  ],
};

/** Where a recipe stands in the list of its type. */
export const RecipesIndex: Readonly<Record<MakerType, ReadonlyMap<string, number>>> = {
  hero: positions(Recipes.hero),
  fmhero: positions(Recipes.fmhero),
};

/**
 * Callable from the index above although it stands below it, because function declarations are
 * hoisted; as a const arrow it would fail on loading.
 */
function positions(recipes: readonly Recipe[]): ReadonlyMap<string, number> {
  // Positions count from 0: icecream gives 0 and cookies 1. In the list for fmhero the code is the
  // position written as text, so '12' gives 12, but the keys remain strings and a lookup by number
  // finds nothing. If a code occurred twice, the later position would replace the earlier one
  // without an error.
  return new Map(recipes.map(({ code }, index) => [code, index]));
}
