import type { Point } from '../../engine/geometry.ts';
import { Unit } from '../../map2d/Unit.ts';
import type { UnitPattern } from '../../map2d/unitPatterns.ts';
import { mirvane } from '../../mirvane.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import type { FogBlock } from '../fogs/FogBlock.ts';
import type { Merge } from '../game/Merge.ts';
import { isUsable } from './isUsable.ts';
import { canMerge, countMergeable, type Place } from './mergeable.ts';
import { MIN_UNITS, NEVER, StepsToGoal } from './StepsToGoal.ts';

const isUnit = (place: Place): place is Point & UnitReference => place.code !== undefined;

/** What the player can do with a place. */
export interface Act {
  delay: number;
  steps: number;
  isMerge?: boolean;
}

/**
 * Answers what the player does best at a place. He taps whatever gives something by itself, and merges the others: a few
 * of these are of no use.
 */
export function makeChoice(
  game: Merge,
  goal: string,
  target: UnitPattern,
  minUnits = MIN_UNITS,
): (place: Place) => Act | undefined {
  const steps = new StepsToGoal(game, goal, target);
  const amounts = countMergeable(game);
  return (place) => {
    const [tap] = isUnit(place) ? listTaps(game, steps, place).sort(compareActs) : [];
    if (tap) return tap;
    if (!canMerge(place)) return { delay: calcDelay(game, place), steps: NEVER };
    const merge = { delay: DELAYS.none, steps: steps.byMerge(place), isMerge: true };
    return merge.steps < NEVER && amounts.get(place.getKey())! >= minUnits ? merge : undefined;
  };
}

export const compareActs = (a: Act, b: Act) => a.delay + a.steps - b.delay - b.steps;

/** Those that lead to the goal. */
function listTaps(game: Merge, steps: StepsToGoal, place: Point & UnitReference): Act[] {
  const own = place instanceof Unit ? steps.byUse(place) : steps.byFinding(place);
  return [
    ...(own < NEVER ? [{ delay: calcDelay(game, place), steps: own }] : []),
    ...listGoods(place).flatMap(({ left, price, unit }) => ({
      delay: price ? DELAYS.money : left > 0 ? DELAYS.none : DELAYS.time,
      steps: steps.byGetting(unit),
    })),
  ].filter((act) => act.steps < NEVER);
}

export function listGoods(place: Place) {
  const shop = place instanceof Unit ? place.findComponent('UnitsShopComponent') : undefined;
  return shop ? mirvane.unitsShop.getTab(shop.tab).generateProducts() : [];
}

/**
 * What has to be overcome first, in steps that the player may as well take elsewhere. Islands for sale come late, and a site
 * without its pieces waits for ever.
 */
const DELAYS = {
  ...{ none: 0, energy: 1, time: 6, money: 9 },
  ...{ readyFog: 1, wands: 11, closedFog: 15, moneyFog: 24 },
  site: 50,
};

function calcDelay(game: Merge, place: Place): number {
  if (!(place instanceof Unit)) {
    const way = listFogOnWay(game, place);
    if (way.some((block) => block.isMoney())) return DELAYS.moneyFog;
    const next = way.at(-1);
    if (!next?.isReady()) return DELAYS.closedFog;
    return next.canOpen() ? DELAYS.readyFog : DELAYS.wands;
  }
  if (isUsable(place)) return costsEnergy(place) ? DELAYS.energy : DELAYS.none;
  return place.getData().upgradable?.moveToNextStage ? DELAYS.site : DELAYS.time;
}

function costsEnergy(unit: Unit): boolean {
  const { create, energy = create } = unit.getInfo()?.buttons ?? {};
  return energy !== undefined;
}

/** The blocks between the player and the cell, the first one last. */
export function listFogOnWay({ fogs: { blocks } }: Merge, { x, y }: Point): FogBlock[] {
  const way: FogBlock[] = [];
  let next = [...blocks.values()].find((block) => block.findTile(x, y));
  for (; next; next = blocks.get(next.options.parentFogId ?? '')) way.push(next);
  return way;
}
