import { FactoriesPrizes } from '../../units/prizes/Factories.ts';
import type { Ingredients } from '../save/Harvested.ts';

/** The price of an ingredient that grows or is dug out. */
const UNIT_PRICE = 3;

/** In gold. What a building makes costs as much as all that goes into it. */
export function calcIngredientsPrice(ingredients: Ingredients): number {
  return Object.entries(ingredients).reduce((sum, [code, amount]) => {
    const parts = FactoriesPrizes.get(code)?.recipe.ingredients;
    return sum + amount * (parts ? calcIngredientsPrice(parts) : UNIT_PRICE);
  }, 0);
}
