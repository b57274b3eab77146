/** So many units of one family. */
export interface Wish {
  /** One of its families; or else of the type, one that the player has met. */
  code?: string;
  type?: string;
  /** The last one when neither is given; of several, one is drawn. */
  stage?: number;
  stages?: readonly number[];
  amount: number;
}

/** What a guest asks for, and what he hands out for it. */
export interface RecipeTemplate {
  ingredients: readonly Wish[];
  order: readonly Wish[];
}

/** By the keys of guests. Whoever has come draws one after another; his first one is the first of the list. */
export type CustomerRecipes = Readonly<Record<string, readonly RecipeTemplate[]>>;
