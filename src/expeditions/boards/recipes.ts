import type { RecipeTemplate, Wish } from '../../merge/customers/RecipeTemplate.ts';

/** So many units of a stage, of a type or, with `coins`, of that family. Of several stages, one is drawn. */
export type Short = readonly [name: string, stage: number | readonly number[], amount: number];

const TYPES = ['rpresource', 'rporder', 'rphero', 'xmresource', 'xmgift', 'campaignorder'];

const wish = ([name, stage, amount]: Short): Wish => ({
  ...(TYPES.includes(name) ? { type: name } : { code: name }),
  ...(typeof stage === 'number' ? { stage } : { stages: stage }),
  amount,
});

export const recipe = (ingredients: readonly Short[], order: readonly Short[]): RecipeTemplate => ({
  ingredients: ingredients.map(wish),
  order: order.map(wish),
});
