import type { Point } from '../../../engine/geometry.ts';
import type { Unit } from '../../../map2d/Unit.ts';
import { GetKey } from '../../../map2d/unitKeys.ts';
import { mirvane } from '../../../mirvane.ts';
import type { StageRecord, UnitReference } from '../../../units/families/StageRecord.ts';
import { listYield, type Yield } from '../../../units/prizes/listYield.ts';
import type { Recipe } from '../../../units/prizes/Recipes.ts';
import { FOOD, FOOD_STAGE } from '../../components/food.ts';
import { MakesOrder } from '../../components/MakesOrder.ts';
import type { Merge } from '../../game/Merge.ts';
import { calcGrowing, calcMining, calcStart, calcUse, MINUTES, toMinutes, wait } from './costs.ts';
import { listGifts, listOfGuest, listOrders } from './kindWays.ts';
import { EXPERIENCE, isOnCell, need, WANDS, type Way } from './Way.ts';

/** What units of a kind give, by their keys. */
export type Yields = Map<string, readonly Yield[]>;

/** What a unit on the board gives as it is now. Many of them are alike, and to ask each is dear. */
export function listOfUnit(game: Merge, unit: Unit & Point, yields: Yields): Way[] {
  const data = unit.getData();
  const start = { place: unit, needs: [] };
  if (!unit.isBuilt())
    return [
      { ...start, brings: unit.getKey(), amount: 1, limit: 1, minutes: calcStart(game, unit), isSite: true },
    ];
  return [
    ...(isGiving(data) ? listGiven(game, unit, yields) : []),
    ...(data.unitsshop ? listGoods(unit) : []),
    ...(data.upgradable?.moveToNextStage ? listOfCastle(game, unit) : []),
    ...(data.makesorder ? listOfHero(game, unit) : []),
    ...listOfGuest(game, unit, unit),
    ...listGifts(game, unit).map((way) => ({ ...way, ...start })),
  ];
}

/** Most units only merge. */
export const isGiving = ({ breakable, chest, feedable, fruit, mineable, tank }: StageRecord) =>
  !!(breakable ?? chest ?? feedable ?? fruit ?? mineable ?? tank);

function listGiven(game: Merge, unit: Unit & Point, yields: Yields): Way[] {
  const { chest, feedable, fruit, mineable, prize, tank } = unit.getData();
  const mined = unit.findComponent('Mineable')?.mined;
  const key = [unit.getKey(), mined, unit.isGrounded()].join();
  const given = yields.get(key) ?? listYield(unit, mined);
  yields.set(key, given);
  const minutes = calcUse(game, unit);
  const start = { minutes, wait: calcGrowing(unit), needs: [], place: unit };
  const bring = (brings: string, amount: number): Way => ({ ...start, brings, amount });
  const tasks = mineable?.slice(mined) ?? [];
  const experience = fruit?.exp ?? tasks.reduce((sum, { exp }) => sum + exp, 0) / Math.max(1, tasks.length);
  return [
    ...given.map((each) => ({
      ...bring(GetKey(each.unit), each.amount),
      ...(isUsedUp(unit.getData()) && { limit: each.amount * (chest ? 1 : tasks.length) }),
    })),
    ...(experience > 0 ? [bring(EXPERIENCE, experience)] : []),
    ...(tank ? [bring(WANDS, tank.prize.amount)] : []),
    ...(feedable ? FOOD.map((food) => ({ ...bring(WANDS, prize!.amount), needs: [need(food)] })) : []),
  ];
}

/** What goes with its last use. */
export const isUsedUp = ({ chest, mineable }: StageRecord) => chest ?? (mineable && !mineable[0]?.endless);

function listGoods(unit: Unit & Point): Way[] {
  const { tab } = unit.findComponent('UnitsShopComponent')!;
  const shop = mirvane.unitsShop.getTab(tab);
  return shop.generateProducts().flatMap(({ amount, currency, left, price, unit: goods }) => {
    const start = { brings: GetKey(goods), amount, needs: [], place: unit };
    if (price) return [{ ...start, minutes: MINUTES[currency === 'coins' ? 'coins' : 'gold'] }];
    return [
      ...(left > 0 ? [{ ...start, limit: left * amount, minutes: MINUTES.tap }] : []),
      { ...start, minutes: MINUTES.tap, wait: wait(Math.max(1, shop.getLeftTime())) },
    ];
  });
}

/** The last pieces of a material are brought to the site of its castle. */
function listOfCastle({ map }: Merge, site: Unit & Point): Way[] {
  const { code, stage } = site;
  const { progress, stages } = site.findComponent('Upgradable')!;
  const piece = { code, stage: site.getData().upgradable!.collectedStage! };
  const supplies = map.listAvailableUnits((unit) => unit.equals(piece) && unit.isBuilt()).filter(isOnCell);
  const missing = stages - progress - supplies.length;
  const needs = missing > 0 ? [need(piece, missing)] : [];
  const castle = GetKey({ code, stage: stage + 1 });
  return [{ brings: castle, amount: 1, minutes: MINUTES.tap, needs, place: site, supplies }];
}

/** He cooks what he is asked for, and pays. */
export function listOfHero(game: Merge, unit: Unit & Point): Way[] {
  const maker = unit.findComponent('MakesOrder')!;
  const { recipe, state } = maker;
  const later = listOrders(unit).map((way) => ({ ...way, needs: [], place: unit }));
  if (!recipe) return later;
  const isCooked = state !== MakesOrder.STATE_RECIPE;
  const minutes = MINUTES.tap + (isCooked ? wait(maker.getTimeLeft()) : toMinutes(recipe.time));
  const food = isCooked ? { needs: [] } : findFood(game, recipe);
  return [
    ...recipe.prize.map((prize) => ({
      ...{ brings: GetKey(prize), amount: 1, limit: 1, minutes, place: unit, ...food },
    })),
    // Afterwards he is asked for something else.
    ...later,
  ];
}

/** Ripe fruit that lies on the board is picked at a touch. */
function findFood({ harvested, map }: Merge, { ingredients }: Recipe): Pick<Way, 'needs' | 'supplies'> {
  const missing = Object.entries(ingredients).map(([code, amount]) => {
    const fruit: UnitReference = { code, stage: FOOD_STAGE };
    const left = Math.max(0, amount - harvested.get(code));
    const lying = map.listAvailableUnits(fruit).filter(isOnCell).slice(0, left);
    return { fruit, lying, amount: left - lying.length };
  });
  return {
    needs: missing.flatMap(({ fruit, amount }) => (amount > 0 ? [need(fruit, amount)] : [])),
    supplies: missing.flatMap(({ lying }) => lying),
  };
}

/** The player can use such units, which he may have to get first. */
export function listUses(game: Merge, kinds: readonly UnitReference[]): Way[] {
  const keys = new Set(kinds.map(GetKey));
  const units = game.map.listAvailableUnits((unit) => keys.has(unit.getKey())).filter(isOnCell);
  const use = { brings: '', amount: 1 };
  return [
    ...units.map((place) => ({
      ...{ ...use, minutes: calcUse(game, place, 1), wait: calcGrowing(place), needs: [], place },
    })),
    ...kinds.map((kind) => ({
      ...use,
      minutes: MINUTES.tap + calcFirstStroke(game, kind),
      needs: [need(kind)],
    })),
  ];
}

/** The first stroke of work at such a source. Whoever has no energy for it has time to get what he needs first. */
function calcFirstStroke(game: Merge, { code, stage }: UnitReference): number {
  const task = mirvane.families.getStage(code, stage)?.mineable?.[0];
  return task && mirvane.lives.canTake(task.energy ?? 0) ? calcMining(game, [task]) : 0;
}
