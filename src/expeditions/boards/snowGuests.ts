/*
 * Lists what the guests of the snow board take and what they give for it. The short helpers make
 * tuples, which recipe turns into wishes by type or by family code, depending on the name. Parts
 * link the guests: what one hands out is an ingredient of another, so changing a stage on one side
 * leaves the other side waiting.
 */
import type { CustomerRecipes } from '../../merge/customers/RecipeTemplate.ts';
import { recipe, type Short } from './recipes.ts';

/**
 * A list of stages means that one is drawn, so gift([2, 3]) asks for a gift of stage 2 or of stage
 * 3. Without an amount it is one.
 */
const gift = (stage: number | readonly number[], amount = 1): Short => ['xmgift', stage, amount];
/**
 * The amount is fixed at one; a recipe that wants two materials names them twice, and each can
 * then have its own stages.
 */
const material = (stage: number | readonly number[]): Short => ['xmresource', stage, 1];
/**
 * The stage tells whom a part is for. The lumberjack gives stage 0, which the gnome and the bridge
 * both use up. From xmgnome_0 comes stage 3 for xmplane_0, from xmgnome_1 stage 2 for xmplane_1,
 * and then stages 4 and 5 for the other two planes.
 */
const part = (stage: number, amount = 1): Short => ['campaignorder', stage, amount];
/**
 * The name is not among the types in recipe, so it becomes a family code; the same holds for
 * xmgrowing and worker.
 */
const coins = (stage: number, amount = 1): Short => ['coins', stage, amount];
const growing = (stage: number): Short => ['xmgrowing', stage, 1];
const worker = (stage: number, amount = 1): Short => ['worker', stage, amount];

/** The sleigh takes the same with each of its stages, and pays better with the second one. */
const sleigh = (...[first, second, third, fourth, fifth]: readonly (readonly Short[])[]) => [
  recipe([gift(5), gift(4), gift(3)], first!),
  recipe([gift(5), gift(4, 2), gift(3)], second!),
  recipe([gift(5), gift(4, 2), gift(4, 2)], third!),
  recipe([gift(5), gift(5), gift(4, 2)], fourth!),
  recipe([gift(5), gift(3, 4), gift(4, 3)], fifth!),
];

/**
 * The lumberjack makes planks of whatever he gets. The gnome turns them into parts, each plane waits for one of these,
 * and with the other planks the bridge is built.
 */
export const villagers: CustomerRecipes = {
  xmrudolf_0: sleigh(
    [coins(0)],
    [coins(2)],
    [coins(1), growing(0)],
    [coins(0), worker(0)],
    [coins(0), coins(1)],
  ),
  xmrudolf_1: sleigh(
    [coins(2, 2)],
    [coins(2), coins(3)],
    [coins(2), growing(2)],
    [coins(1), worker(1, 2)],
    [coins(1), coins(2)],
  ),
  xmgnome_0: [recipe([part(0), gift(0, 2)], [coins(1), part(3)])],
  xmgnome_1: [recipe([part(0, 2), part(1, 3), gift(2)], [coins(1, 2), part(2)])],
  xmgnome_2: [recipe([part(0, 3), gift(2, 3), gift(4)], [coins(3), part(4)])],
  xmgnome_3: [recipe([part(0, 5), gift(4, 3), gift(3)], [coins(3, 2), part(5)])],
  xmplane_0: [recipe([part(3)], [coins(1, 2)])],
  xmplane_1: [recipe([part(2)], [coins(2, 3)])],
  xmplane_2: [recipe([part(4)], [coins(3, 4)])],
  xmplane_3: [recipe([part(5)], [coins(5, 6)])],
  xmlamberjack_0: [
    recipe([material(2), gift([2, 3])], [part(0)]),
    recipe([material([2, 3]), material([0, 1])], [part(0)]),
    recipe([material([3, 4])], [part(0)]),
    recipe([material([1, 2]), material([1, 2])], [part(0)]),
    recipe([material([0, 1]), gift([1, 2]), gift([1, 2])], [part(0)]),
  ],
  xmbridge_0: [recipe([part(0), gift(5)], [worker(0, 2), coins(0)])],
  xmbridge_1: [recipe([part(0, 2), gift(5, 2), gift(4)], [worker(1, 2), coins(1)])],
  xmbridge_2: [recipe([part(0, 3), gift(5, 2), gift(4, 2)], [worker(2, 2), coins(1, 2)])],
  xmbridge_3: [recipe([part(0, 5), gift(5, 2), gift(5, 2)], [worker(3, 2), coins(2, 2)])],
};
