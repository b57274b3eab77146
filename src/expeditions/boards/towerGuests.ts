/*
 * Holds the recipes of the guests in both tower boards: prince for the gardens, machines for the
 * rocks. Materials are traded for seeds, and higher stages of that same type are what the thrones
 * ask for, in exchange for pieces of the hero. The list of trades is one shared array, used by
 * rpprince_0 and by rprapuncust_1, so editing it changes both boards.
 */
import type { CustomerRecipes } from '../../merge/customers/RecipeTemplate.ts';
import { recipe, type Short } from './recipes.ts';

/**
 * Fixed at stage 3. Entries are not added up: material(2) beside material(1) stays two wishes, one
 * of two units and one of a single unit.
 */
const material = (amount: number): Short => ['rpresource', 3, amount];
/**
 * The same type as the seeds below, but fixed at stage 3, while the trades hand out stages 0 and
 * 1.
 */
const dish = (amount: number): Short => ['rporder', 3, amount];
const seeds = (stage: number, amount: number): Short => ['rporder', stage, amount];
const pieces = (stage: number, amount: number): Short => ['rphero', stage, amount];
/**
 * Stages match a maker with a taker. Stages 0, 1 and 2 go from rpcentaur_1, _2 and _3 to
 * rptrolley_0, _1 and _2, and stage 4 from rpcentaur_5 to rpcrane_1. Then rppress_1 turns four of
 * stage 5 into one of stage 6, for rptelescope_0.
 */
const part = (stage: number, amount = 1): Short => ['campaignorder', stage, amount];
const coins = (stage: number, amount: number): Short => ['coins', stage, amount];

/** The wishes of guests who take materials and hand out seeds, which other guests want. */
const trader = [
  recipe([material(1)], [seeds(0, 5)]),
  recipe([material(1)], [seeds(0, 10)]),
  recipe([material(1), material(1)], [seeds(0, 5), seeds(1, 6)]),
  recipe([material(1), material(1), material(1)], [seeds(0, 5), seeds(0, 5), seeds(1, 8)]),
  recipe([material(1), material(1)], [seeds(0, 10)]),
  recipe([material(2), material(1)], [seeds(0, 5), seeds(1, 6)]),
];

/**
 * Keys are a family code and a stage, so rpprince_0 is the prince at stage 0.
 */
export const prince: CustomerRecipes = {
  rpprince_0: trader,
  rpthrone_0: [
    recipe([dish(1)], [pieces(0, 3), pieces(1, 2)]),
    recipe([dish(1)], [pieces(0, 1), pieces(1, 3)]),
    recipe([dish(1), dish(1)], [pieces(0, 1), pieces(1, 6)]),
    recipe([dish(1), dish(2)], [pieces(0, 1), pieces(1, 6)]),
  ],
};

/** The centaur and his machines: each of them asks for what another one makes. */
export const machines: CustomerRecipes = {
  rpdoorway_0: [recipe([material(2), material(2)], [coins(1, 2)])],
  rpdoorway_1: [recipe([material(3), material(3), dish(1)], [coins(2, 1)])],
  rpdoorway_2: [recipe([material(4), dish(2), dish(1)], [coins(3, 1)])],
  rpdoorway_3: [recipe([dish(4), dish(2), dish(3)], [coins(3, 2)])],
  rptrolley_0: [recipe([part(0)], [coins(1, 1)])],
  rptrolley_1: [recipe([part(1)], [coins(1, 2)])],
  rptrolley_2: [recipe([part(2), dish(1)], [coins(2, 1)])],
  rptrolley_3: [recipe([part(3, 5)], [coins(2, 2)])],
  rpcrane_1: [recipe([part(4)], [coins(3, 1)])],
  rppress_1: [recipe([part(5, 4)], [part(6)])],
  rptelescope_0: [recipe([part(6)], [coins(3, 2)])],
  rpcentaur_1: [recipe([material(2), material(1)], [part(0)])],
  rpcentaur_2: [recipe([material(3), material(2)], [part(1)])],
  rpcentaur_3: [recipe([material(3), material(2), material(1)], [part(2)])],
  rpcentaur_5: [recipe([material(3), material(3), material(3)], [part(4)])],
  rprapuncust_1: trader,
  rpthrone_0: [
    recipe([dish(1)], [pieces(0, 3), pieces(1, 1)]),
    recipe([dish(1)], [pieces(0, 2), pieces(1, 2)]),
    recipe([dish(1), dish(1)], [pieces(0, 5), pieces(1, 3)]),
    recipe([dish(3), dish(3)], [pieces(0, 1), pieces(1, 6)]),
  ],
};
