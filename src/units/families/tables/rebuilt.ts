import type { Families } from '../Families.ts';
import { HeroFamily, ResourceFamily } from '../mainBuilders.ts';

/** Families that this game has changed since the common table was made. */
export function installRebuiltFamilies(families: Families): void {
  families.remove('dragonmine', 'dishes');
  families.define({
    wood: ResourceFamily(9, 'wood', { deletedStage: 5, basicPrice: 7 }),
    stone: ResourceFamily(10, 'stone', { deletedStage: 5, basicPrice: 8 }),
    bear: HeroFamily(7, { deletedStage: 4 }),
    knight: HeroFamily(11, { deletedStage: 1 }),
    hunter: HeroFamily(11, { deletedStage: 4 }),
  });
}
