/*
 * Holds the farm's production data and derives three lookups from it while the module loads. The
 * hand-written buildings table becomes Factories, where each recipe gets the index of its stage;
 * FactoriesRecipes flattens that into one list per building; FactoriesPrizes turns it round, from
 * product to building. Each step reads the one before, so the constants must stay in this order. A
 * product made in two places stops the load with an error.
 */
import { parseInterval } from '../../engine/util/intervals.ts';
import type { UnitReference } from '../families/StageRecord.ts';

/**
 * One product a building can make. fmcoal stands at index 1 of fmmine, so its recipe has stage 1,
 * a duration of 300000 and no ingredients.
 */
export interface FactoryRecipe {
  /**
   * Its stage is that of the unit produced, which make sets to 0; the stage field further down
   * belongs to the building.
   */
  prize: UnitReference;
  /** Milliseconds. */
  duration: number;
  /** Amounts by code; nothing is needed when absent. */
  ingredients?: Readonly<Record<string, number>>;
  /** The building's stage from which it can be made. */
  stage: number;
}

/**
 * A stage has no number of its own: its index in the building's list is the number, counted from
 * 0.
 */
export interface FactoryStage {
  /** What leads to the next stage; absent on the last one. */
  upgrade?: Readonly<Record<string, number>>;
  /**
   * Just the recipes that open at this stage, not those carried over from earlier ones; absent
   * when nothing opens, as at stage 0 of fmmine.
   */
  recipe?: readonly FactoryRecipe[];
}

/**
 * The hand-written form. Recipes leave out their stage because it follows from position, so the
 * two can't disagree.
 */
interface StageSource {
  upgrade?: FactoryStage['upgrade'];
  recipe?: readonly Omit<FactoryRecipe, 'stage'>[];
}

/**
 * Shorthand for a recipe that yields a unit at stage 0. The stage of the building is added later,
 * when Factories is built.
 */
function make(
  code: string,
  time: string,
  ingredients?: Readonly<Record<string, number>>,
): Omit<FactoryRecipe, 'stage'> {
  // Spreading undefined adds nothing, so without ingredients the key is missing altogether instead
  // of present with an undefined value.
  return { prize: { code, stage: 0 }, duration: parseInterval(time), ...(ingredients && { ingredients }) };
}

/**
 * Order is data here. An upgrade at index 1 leads to index 2, and recipes are numbered across
 * stages: fmsmithy gives fmnails 0, fmhammer 1, fmneedle 2, fmcogwheel 3. Inserting a recipe
 * before others shifts their places, and saved buildings would then point at a different one;
 * append at the end to keep them. Upgrades also depend on other buildings, as fmsawmill needs an
 * fmhammer to leave stage 1.
 */
const buildings: Readonly<Record<string, readonly StageSource[]>> = {
  fmmine: [
    { upgrade: { fmwood: 10 } },
    { upgrade: { fmwood: 15 }, recipe: [make('fmcoal', '5 minute')] },
    { upgrade: { fmwood: 20, fmiron: 10 }, recipe: [make('fmiron', '8 minute')] },
    { recipe: [make('fmdiamond', '30 minute')] },
  ],
  fmbakery: [
    { upgrade: { fmwood: 10, fmcoal: 5 }, recipe: [make('fmbread', '1 minute', { fmwheat: 2 })] },
    {
      upgrade: { fmwood: 10, fmcoal: 10, fmtable: 3 },
      recipe: [make('fmpizza', '3 minute', { fmcheese: 1, fmwheat: 1, fmeggs: 1 })],
    },
    { recipe: [make('fmcookie', '7 minute', { fmwheat: 1, fmbutter: 1 })] },
  ],
  fmfeedmill: [
    { upgrade: { fmwood: 10 } },
    { upgrade: { fmwood: 10 }, recipe: [make('fmchickenfeed', '3 minute', { fmwheat: 3 })] },
    {
      upgrade: { fmwood: 10, fmiron: 10, fmdiamond: 1 },
      recipe: [make('fmcowfeed', '7 minute', { fmwheat: 1, fmcorn: 2 })],
    },
    { recipe: [make('fmsheepfeed', '15 minute', { fmwheat: 1, fmcorn: 1, fmcarrot: 2 })] },
  ],
  fmanimalfarm: [
    { upgrade: { fmwood: 10 } },
    { upgrade: { fmwood: 10, fmiron: 5 }, recipe: [make('fmeggs', '3 minute', { fmchickenfeed: 2 })] },
    {
      upgrade: { fmwood: 20, fmiron: 10, fmcogwheel: 2 },
      recipe: [make('fmmilk', '7 minute', { fmcowfeed: 2 })],
    },
    { recipe: [make('fmwool', '15 minute', { fmsheepfeed: 2 })] },
  ],
  fmsmithy: [
    { upgrade: { fmwood: 10 } },
    {
      upgrade: { fmiron: 10, fmcoal: 10, fmdiamond: 1 },
      recipe: [
        make('fmnails', '3 minute', { fmiron: 2, fmcoal: 1 }),
        make('fmhammer', '7 minute', { fmiron: 1, fmtimber: 1 }),
      ],
    },
    {
      upgrade: { fmiron: 10, fmtimber: 10, fmtable: 1 },
      recipe: [make('fmneedle', '15 minute', { fmiron: 1, fmcoal: 2 })],
    },
    { recipe: [make('fmcogwheel', '30 minute', { fmiron: 3, fmcoal: 2, fmdiamond: 1, fmtimber: 2 })] },
  ],
  fmsawmill: [
    { upgrade: { fmwood: 10 } },
    {
      upgrade: { fmwood: 10, fmiron: 5, fmhammer: 1 },
      recipe: [make('fmtimber', '3 minute', { fmwood: 2 })],
    },
    {
      upgrade: { fmiron: 10, fmdiamond: 5, fmhammer: 3 },
      recipe: [make('fmtable', '7 minute', { fmwood: 4, fmnails: 2, fmhammer: 1 })],
    },
    { recipe: [make('fmbarrel', '15 minute', { fmwood: 3, fmwool: 1, fmnails: 1, fmhammer: 1 })] },
  ],
  fmdairy: [
    { upgrade: { fmwood: 10 } },
    { upgrade: { fmwood: 10, fmiron: 5 }, recipe: [make('fmcheese', '3 minute', { fmmilk: 2 })] },
    { upgrade: { fmiron: 10, fmbarrel: 2 }, recipe: [make('fmbutter', '5 minute', { fmmilk: 3 })] },
    {
      recipe: [
        make('fmyogurt', '5 minute', { fmmilk: 1 }),
        make('fmicecream', '7 minute', { fmmilk: 2, fmcorn: 1 }),
      ],
    },
  ],
  fmtextilefactory: [
    { upgrade: { fmwood: 10 } },
    {
      upgrade: { fmiron: 10, fmdiamond: 5 },
      recipe: [make('fmshirt', '5 minute', { fmwool: 2, fmneedle: 1 })],
    },
    {
      upgrade: { fmdiamond: 10, fmcookie: 5 },
      recipe: [make('fmcoat', '8 minute', { fmwool: 3, fmneedle: 2, fmcoal: 1 })],
    },
    { recipe: [make('fmhat', '12 minute', { fmwool: 3, fmneedle: 2, fmcoal: 1, fmdiamond: 2 })] },
  ],
  fmrestaurant: [
    { upgrade: { fmwood: 10 } },
    {
      upgrade: { fmtimber: 10, fmcoal: 5 },
      recipe: [make('fmtaco', '5 minute', { fmbread: 1, fmcorn: 2 })],
    },
    {
      upgrade: { fmshirt: 3, fmcoat: 1 },
      recipe: [make('fmsalad', '7 minute', { fmbutter: 1, fmeggs: 2, fmcheese: 1, fmbread: 1 })],
    },
    { recipe: [make('fmpasta', '12 minute', { fmcheese: 2, fmwheat: 1, fmomlette: 1 })] },
  ],
  fmcafe: [
    { upgrade: { fmwood: 10 } },
    {
      upgrade: { fmtimber: 15, fmdiamond: 5 },
      recipe: [make('fmomlette', '5 minute', { fmeggs: 2, fmbutter: 1 })],
    },
    {
      upgrade: { fmpasta: 15, fmhat: 5 },
      recipe: [make('fmcarrotmix', '5 minute', { fmcarrot: 2, fmicecream: 1, fmyogurt: 1 })],
    },
    { recipe: [make('fmcheesesoup', '12 minute', { fmcheese: 2, fmeggs: 1, fmmilk: 1, fmbread: 1 })] },
  ],
};

/** The farm's buildings, stage by stage. */
export const Factories: Readonly<Record<string, readonly FactoryStage[]>> = Object.fromEntries(
  Object.entries(buildings).map(([code, stages]) => [
    code,
    stages.map(({ upgrade, recipe }, stage) => ({
      ...(upgrade && { upgrade }),
      ...(recipe && { recipe: recipe.map((entry) => ({ ...entry, stage })) }),
    })),
  ]),
);

/** All that a building ever makes. A saved building names its recipe by the place in this list. */
export const FactoriesRecipes: Readonly<Record<string, readonly FactoryRecipe[]>> = Object.fromEntries(
  Object.entries(Factories).map(([code, stages]) => [code, stages.flatMap(({ recipe }) => recipe ?? [])]),
);

/**
 * The inherited code and stage describe the building; the product itself is recipe.prize.
 */
export interface FactoryProduct extends UnitReference {
  /**
   * The same object as in FactoriesRecipes, not a copy, so identity comparison and indexOf work
   * between the two.
   */
  recipe: FactoryRecipe;
}

/** By product: the building that makes it, and from which stage. */
export const FactoriesPrizes: ReadonlyMap<string, FactoryProduct> = indexProducts();

/**
 * A function declaration is hoisted, which lets the constant above call it, but FactoriesRecipes
 * must already be initialised by then.
 */
function indexProducts(): Map<string, FactoryProduct> {
  const products = new Map<string, FactoryProduct>();
  for (const [code, recipes] of Object.entries(FactoriesRecipes)) {
    for (const recipe of recipes) {
      const product = { code, stage: recipe.stage, recipe };
      // Keyed by code alone: two recipes for different stages of one product would clash as well,
      // even inside a single building.
      const earlier = products.get(recipe.prize.code);
      if (earlier) {
        // Picks out code and stage so that the message leaves out the whole recipe; code shadows
        // the loop's variable.
        const describe = ({ code, stage }: UnitReference) => JSON.stringify({ code, stage });
        // Thrown during import, so a duplicate in the table surfaces at startup and not when a
        // player looks for the product.
        throw new Error(`two factories with same prizes: '${describe(earlier)} + ${describe(product)}'`);
      }
      products.set(recipe.prize.code, product);
    }
  }
  return products;
}
