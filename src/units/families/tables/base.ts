import { Recipes } from '../../prizes/Recipes.ts';
import type { Families, FamiliesOptions } from '../Families.ts';
import type { FamilyDefinition } from '../Family.ts';
import { HeroFamily, ResourceFamily, SpecialUnitFamily } from '../mainBuilders.ts';
import { ShapeSquare } from '../shapes.ts';

/** A dish for each recipe of the heroes. */
const DishesFamily = (): FamilyDefinition => ({
  type: 'dish',
  units: Recipes.hero.map(({ code }) => ({ dish: code, bubble: true, unmergeable: true })),
});

/** What the games of the family have where the island has something else, or nothing. */
export const baseFamilies = {
  wood: ResourceFamily(8, 'wood', { basicPrice: 7 }),
  stone: ResourceFamily(9, 'stone', { basicPrice: 8 }),
  dishes: DishesFamily(),
  bear: HeroFamily(6),
  knight: HeroFamily(10),
  hunter: HeroFamily(10),
  /** Leads into a field with mines. */
  dragonmine: SpecialUnitFamily({
    ...{ pointOfInterest: true, minigame: 'minesweeper', unmergeable: true, multicell: ShapeSquare },
    ...{ important: true, movable: false },
  }),
};

/** The table without what the island has changed; `unoverrideFamilies` brings that back. */
export function initializeBase(families: Families, options?: FamiliesOptions): void {
  families.initialize(options);
  families.overrideFamilies(baseFamilies);
}
