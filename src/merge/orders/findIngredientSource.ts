/*
 * Searches the map for a unit that can provide an ingredient, and falls back on fogged buildings
 * of the level. The kinds in the table are tried in turn, so a distant unit of an earlier kind
 * beats a near one of a later kind. Distance decides just within a kind.
 */
import type { Point } from '../../engine/geometry.ts';
import type { Unit } from '../../map2d/Unit.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import { ListPrizeProb } from '../../units/prizes/chests/chestPrizes.ts';
import { Factories, FactoriesRecipes } from '../../units/prizes/Factories.ts';
import { type LevelUnit, listLevelUnits } from '../fogs/levelUnits.ts';
import type { Merge } from '../game/Merge.ts';

/**
 * A code without recipes makes nothing, hence the false.
 */
const isMadeBy = (building: string, code: string) =>
  FactoriesRecipes[building]?.some(({ prize }) => prize.code === code) ?? false;

/** What a unit can be to the player who looks for an ingredient. A unit counts as the first that it is. */
const KINDS: readonly { is(unit: Unit, code: string): boolean; gives(unit: Unit, code: string): boolean }[] =
  [
    { is: (unit, code) => unit.code === code, gives: () => true },
    {
      is: (unit) => unit.findComponent('Mineable') !== undefined,
      gives: (unit, code) => has(unit.findComponent('Mineable')!.listAvailablePrizes(), code),
    },
    { is: ({ code }) => code in Factories, gives: (unit, code) => isMadeBy(unit.code, code) },
    {
      is: (unit) => unit.findComponent('Chest') !== undefined,
      gives: (unit, code) => has(ListPrizeProb(unit).types, code),
    },
    {
      is: (unit) => unit.findComponent('UnitsShopComponent') !== undefined,
      gives: (unit, code) =>
        unit
          .findComponent('UnitsShopComponent')!
          .listGoods()
          .some((goods) => goods.code === code),
    },
  ];

/**
 * It may stand below KINDS, because the table's functions call it only once the module has loaded.
 */
const has = (units: readonly UnitReference[], code: string) => units.some((unit) => unit.code === code);

/** Where the player gets an ingredient: what comes first in the table, and of several the nearest to the screen's middle. */
export function findIngredientSource({ map, fogs }: Merge, code: string): Unit | LevelUnit | undefined {
  const center = map.getScreenCenterCell() ?? map.getMapCenterCell();
  // A diagonal step counts as one: from 5_1 to 6_2 is 1, to 0_2 is 5.
  const distanceTo = ({ x, y }: Point) => Math.max(Math.abs(x - center.x), Math.abs(y - center.y));
  // Sorts a copy, since sort() would reorder the caller's list.
  const nearestFirst = <T>(units: readonly T[]) =>
    [...units].sort((a, b) => distanceTo(a as Point) - distanceTo(b as Point));
  const units = nearestFirst(map.listAvailableUnits(({ head }) => !head));
  for (const [index, { gives }] of KINDS.entries()) {
    // A unit is asked only under the first kind that fits it. One that is both mineable and a
    // chest is judged by what can be mined, and its chest prizes are ignored.
    const source = units.find(
      (unit) => KINDS.findIndex(({ is }) => is(unit, code)) === index && gives(unit, code),
    );
    if (source) return source;
  }
  // Nothing on the open board helps, so look for an important building still under fog that makes
  // the ingredient.
  return nearestFirst(listLevelUnits(fogs.fakeUnits)).find(
    (unit) => unit.important && map.getFog(unit.x, unit.y) && isMadeBy(unit.code, code),
  );
}
