/**
 * Holds recipes by group; the single group, hero, is empty.
 */
export interface Recipe {
  code: string;
}

export const Recipes: { hero: readonly Recipe[] } = { hero: [] };
