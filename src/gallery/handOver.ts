/*
 * Settles a fog block's unfinished conditions, credits its opening price and has the fog states
 * worked out again.
 */
import type { FogBlock } from '../merge/fogs/FogBlock.ts';
import { mirvane } from '../mirvane.ts';

/** Gives the player all that a block of fog asks for. */
export function handOver(block: FogBlock): void {
  const { game } = block;
  const { user, unitsLibrary, families } = mirvane;
  for (const { level, hero, familyLastUnit } of block.listNotFinishedConditions()) {
    // A condition on level 11 sets user.level to 10.
    if (level !== undefined) user.level = level - 1;
    else if (familyLastUnit) unitsLibrary.openUnit(familyLastUnit);
    else if (hero) {
      const stage = families.get(hero)!.units.length - 1;
      game.spawn([{ code: hero, stage }], game.map.scrollCell ?? game.map.getMapCenterCell());
    }
  }
  const price = block.getOpenPrice();
  // Money is added, but wands are only raised to the price: at a price of 5, 3 become 5 and 8 stay
  // 8.
  if (block.isSoftMoney()) user.setSoft(user.soft + price);
  else if (block.isMoney()) user.earnHard('other', price);
  else game.setWands(Math.max(game.wands, price));
  game.fogs.wantsCalcFogStates = true;
  game.counter.trigger();
}
