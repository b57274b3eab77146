import { getDistanceChebyshev, type Point } from '../../engine/geometry.ts';
import { Unit } from '../../map2d/Unit.ts';
import { Equals, GetKey, getAllStagesTargets, getPreviousStagesTargets } from '../../map2d/unitKeys.ts';
import { IsApplicable, type UnitPattern } from '../../map2d/unitPatterns.ts';
import { mirvane } from '../../mirvane.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import { mayYield } from '../../units/prizes/mayYield.ts';
import type { FogBlock } from '../fogs/FogBlock.ts';
import {
  BUILD,
  BUY_FREE_UNIT,
  COMPLETE_MINING,
  COMPLETE_ORDER,
  HARVEST,
  MERGE,
  MINE,
  OPEN_UNIT,
  OPENCHEST,
  OPENDRAGON,
  OPENFOG,
  PRIZE_HARVESTED,
  SPAWN,
  USE_UP_INSTANT_WORKER,
} from '../game/events.ts';
import type { Merge } from '../game/Merge.ts';
import { isUsable } from './isUsable.ts';

export interface LocatorOptions {
  /** How many equal units a merge takes. */
  minUnits?: number;
  /** Monsters of this kind instead. */
  monster?: string;
  /** The families in which the wanted unit is found. */
  getFindTargets?(target: UnitPattern): readonly string[];
  /** Others have to come before the unit: whatever produces any brings it nearer. */
  isFarOff?: boolean;
  /** A customer who wants the very stage comes before the unit itself. */
  useStageForCustomerSearch?: boolean;
}

/** Something on a cell: a unit, what lies under fog, or the fog itself. */
type Place = Point & Partial<UnitReference>;

const PRODUCERS = [
  ...['chest', 'source', 'generator', 'rpchest'],
  ...['dr', 'sea', 'xm', 'hl'].flatMap((board) => [`${board}source`, `${board}chest`]),
  // Magic plants grow from what is left of others.
  ...['fruit', 'drfruit', 'seafruit'],
];
/** Whoever makes the unit comes after the unit itself. */
const PRODUCER_RANK: Readonly<Record<string, number>> = { chest: 1, source: 2, generator: 3, unitsshop: 4 };
const MAGIC_CRYSTAL = { code: 'crystal', stage: 3 };
const MIN_UNITS = 3;
/** So many are looked at when there are not enough of any. */
const MOST_KINDS = 10;

const isCrystal = (target: UnitPattern) => Equals(MAGIC_CRYSTAL, target);
const isOnCell = (unit: Unit): unit is Unit & Point => !unit.isLifted();
const typeOf = (code: string | undefined) => mirvane.families.get(code ?? '')?.type;
const baseOf = (code: string | undefined) => code?.replace(/(chest|source|generator)$/, '');

/** Finds the place on the board where the player can work towards a goal, and leads him there. */
export const UnitLocator = {
  /** Answers whether there was one. The goal is an event of the game, and the unit that it is about. */
  find(game: Merge, type: string, target: UnitPattern, options: LocatorOptions = {}): boolean {
    const { minUnits = MIN_UNITS, monster } = options;
    let goal = type;
    let places = monster
      ? UnitLocator.getMonsters(game, monster)
      : UnitLocator.getTargetUnits(game, type, target, options);
    // Wands come from orders.
    if (type === MERGE && target.code === 'wands' && places.length < minUnits) {
      goal = COMPLETE_ORDER;
      places = UnitLocator.getTargetUnits(game, goal, target, options);
    }
    const ways = rankWays(game, goal, target, places, minUnits);
    if (ways.length > 0) {
      lead(game, goal, target, ways, minUnits);
      return true;
    }
    const missing = goal === MERGE ? findMissing(game, places, target, minUnits) : undefined;
    const isFound = missing || places.some(({ code }) => code !== undefined && code === target.code);
    mirvane.notification.create(isFound ? 'Quest.find.few' : 'Quest.find.empty');
    if (missing) lead(game, SPAWN, missing.unit, missing.ways, MIN_UNITS);
    return missing !== undefined;
  },

  /** The least comes first. */
  getWeight(type: string, target: UnitPattern, place: Place): number {
    const { code, stage = 0 } = place;
    const isSite =
      type === BUILD &&
      target.stage === undefined &&
      place instanceof Unit &&
      place.findComponent('Buildable')?.isCompleted() === false;
    const own = typeOf(code);
    const kinship =
      code !== undefined && code === target.code
        ? 3000
        : code !== undefined && baseOf(code) === baseOf(target.code)
          ? 2000
          : target.type !== undefined && target.type === own
            ? 1000
            : 0;
    return (isSite ? stage - 20 : -stage) - kinship + 100 * (PRODUCER_RANK[own ?? ''] ?? 0);
  },

  getTargetUnits(game: Merge, type: string, target: UnitPattern, options: LocatorOptions): Place[] {
    const { map, fogs, orders, workers } = game;
    const { getFindTargets, isFarOff, useStageForCustomerSearch } = options;
    const matching = () => map.listAvailableUnits(target).filter(isOnCell);
    const makers = (offset: number) =>
      map
        .listAvailableUnits(UnitLocator.getSpawnTargets(target, offset, getFindTargets))
        .filter(isOnCell)
        .filter((unit) => unit.code !== target.code || leadsTo(unit, target, offset))
        .filter((unit) => getFindTargets || isFarOff || isOrigin(unit, target));
    const sight = () => {
      const hidden = fogs.findFakeUnit(target);
      return hidden && mirvane.families.getStage(hidden.code, hidden.stage)?.pointOfInterest ? [hidden] : [];
    };
    const headOf = (block: { head?: Point | undefined } | undefined) => (block?.head ? [block.head] : []);
    switch (type) {
      case SPAWN:
      case OPENCHEST: {
        if (useStageForCustomerSearch) {
          const customer = findCustomer(game, target, true);
          if (customer.length > 0) return customer;
          // Those that are ready count already, but a guest who waits for something is meant himself.
          const units = matching().filter((unit) => !unit.isBuilt() || unit.findComponent('Customer'));
          if (units.length > 0) return units;
        }
        const chefs = target.code === 'wands' ? orders.listMakers().map(({ unit }) => unit) : [];
        return [
          ...makers(0),
          ...chefs.filter(isOnCell),
          ...findCustomer(game, target),
          ...listElsewhere(game, target),
        ];
      }
      case HARVEST:
      case PRIZE_HARVESTED: {
        // Its own clock tells more than what would once become another one.
        const same = target.stage === undefined ? [] : matching();
        if (same.length > 0) return same;
        return [...makers(1), ...(getFindTargets ? [] : listElsewhere(game, target))];
      }
      case MINE:
      case COMPLETE_MINING:
      case BUY_FREE_UNIT: {
        const units = matching();
        return units.length > 0 ? units : sight();
      }
      case BUILD:
        return [
          ...UnitLocator.getBuildUnits(game, target, getFindTargets),
          ...(target.code ? listElsewhere(game, target) : []),
        ];
      case OPENFOG:
        return headOf(fogs.findAvailableFogBlock());
      case OPENDRAGON:
        return headOf(fogs.getBlockById('dragonIsland'));
      case MERGE:
        return isCrystal(target) ? map.listAvailableUnits().filter(isOnCell) : matching();
      case COMPLETE_ORDER: {
        const ready = orders.findReady();
        const available = orders.listAvailableMakers();
        const list = ready ? [ready] : available.length > 0 ? available : orders.listMakers();
        return list.map(({ unit }) => unit).filter(isOnCell);
      }
      case USE_UP_INSTANT_WORKER: {
        const free = workers.listInstantFree().map(({ unit }) => unit);
        return (free.length > 0 ? free : workers.listInstantAssigned()).filter(isOnCell);
      }
      case OPEN_UNIT: {
        const hidden = sight();
        return hidden.length > 0 ? hidden : makers(0);
      }
      default:
        return [];
    }
  },

  /** What the wanted unit comes from: its lower stages, and whatever produces units. */
  getSpawnTargets(
    target: UnitPattern,
    offset = 0,
    getFindTargets?: LocatorOptions['getFindTargets'],
  ): UnitReference[] {
    if (getFindTargets) return getFindTargets(target).flatMap(getAllStagesTargets);
    const { code, stage } = target;
    const own = !code
      ? []
      : stage === undefined
        ? getAllStagesTargets(code)
        : getPreviousStagesTargets(code, stage + offset);
    const producers = mirvane.unitsLibrary.listCodesByType(PRODUCERS).flatMap(getAllStagesTargets);
    const source = typeOf(code) === 'rpresource' ? getAllStagesTargets(`${code}source`) : [];
    return [...own, ...producers, ...source];
  },

  getMonsters({ map }: Merge, kind: string): (Unit & Point)[] {
    return map
      .listAvailableUnitsInRegion('monsters')
      .filter((unit) => unit.getData().monster === kind)
      .filter(isOnCell);
  },

  /** What is still to be built, and who would like to have it. */
  getBuildUnits(
    game: Merge,
    target: UnitPattern,
    getFindTargets?: LocatorOptions['getFindTargets'],
  ): Place[] {
    const patterns = target.code ? UnitLocator.getSpawnTargets(target, 1, getFindTargets) : undefined;
    const units = game.map
      .listAvailableUnits(patterns ?? target)
      .filter((unit) => !unit.findComponent('Buildable')?.isCompleted() || goesOn(unit))
      .filter(isOnCell)
      .filter((unit) => getFindTargets || isOrigin(unit, target));
    return [...units, ...findCustomer(game, target)];
  },
};

/** What is finished merges with others of its kind, or is brought to the building that is made of it. */
function goesOn(unit: Unit): boolean {
  const { resourceCollectible, unmergeable } = unit.getData();
  return !unmergeable || resourceCollectible === true;
}

/** Whoever makes only other things is no place to look for this one. */
function isOrigin(unit: Unit, { code }: UnitPattern): boolean {
  const isKin = code === undefined || baseOf(unit.code) === baseOf(code);
  return isKin || mayYield(unit, code, unit.findComponent('Mineable')?.mined);
}

interface Way {
  place: Place;
  delay: number;
}

/** The useful ones of the places, the best first. */
function rankWays(
  game: Merge,
  goal: string,
  target: UnitPattern,
  places: readonly Place[],
  minUnits: number,
): Way[] {
  const { map } = game;
  const center = map.getScreenCenterCell() ?? map.getMapCenterCell();
  return keepUseful(places, goal, target, minUnits)
    .map((place) => ({
      place,
      delay: goal === MERGE || isOnlyMerged(place, goal, target) ? 0 : calcDelay(game, place),
      weight: UnitLocator.getWeight(goal, target, place),
      distance: getDistanceChebyshev(center, place),
    }))
    .sort((a, b) => a.delay - b.delay || a.weight - b.weight || a.distance - b.distance);
}

function lead(game: Merge, goal: string, target: UnitPattern, ways: readonly Way[], minUnits: number): void {
  const { advice, map } = game;
  const found = ways.map(({ place }) => place);
  const best = found[0]!;
  const isMerged = goal === MERGE || isOnlyMerged(best, goal, target);
  if (isMerged) {
    advice.stopHint();
    advice.setLogic(MERGE, {
      targets: listKinds(goal === MERGE ? found : [best]),
      minUnits,
      highlight: true,
    });
    advice.startHintOnce();
  }
  const { x, y } = leadOutside(game, best);
  const group = isMerged ? listNearest(found, best, minUnits) : [];
  if (group.length > 1) advice.trigger('overlook', group);
  else game.scrollToUnit({ x, y });
  map.onAddTarget(x, y);
}

/**
 * There are not enough of any kind to merge. Finds ways to another one of the kind that takes least until there are, if
 * possible one of which the player gets more at once.
 */
function findMissing(
  game: Merge,
  places: readonly Place[],
  target: UnitPattern,
  minUnits: number,
): { unit: UnitPattern; ways: readonly Way[] } | undefined {
  // Each is made of three younger ones.
  const calcEffort = ([unit, ...others]: readonly Unit[]) =>
    (minUnits - 1 - others.length) * MIN_UNITS ** unit!.stage;
  const kinds =
    target.code !== undefined && target.stage !== undefined
      ? [target]
      : groupKinds(places)
          .sort((a, b) => calcEffort(a) - calcEffort(b))
          .map(([unit]) => ({ code: unit!.code, stage: unit!.stage }));
  let best: { unit: UnitPattern; ways: readonly Way[] } | undefined;
  for (const unit of kinds.slice(0, MOST_KINDS)) {
    const sources = UnitLocator.getTargetUnits(game, SPAWN, unit, {});
    const ways = rankWays(game, SPAWN, unit, sources, MIN_UNITS);
    if (ways[0] && (!best || ways[0].delay < best.ways[0]!.delay)) best = { unit, ways };
    if (best?.ways[0]?.delay === 0) break;
  }
  return best;
}

/**
 * First what can be used at once, then what has to be waited for, what costs money, and what hides under closed fog. Islands
 * for sale come last.
 */
function calcDelay(game: Merge, place: Place): number {
  if (!(place instanceof Unit)) {
    const way = listFogOnWay(game, place);
    if (way.some((block) => block.isMoney())) return 6;
    const next = way.at(-1);
    if (!next?.isReady()) return 5;
    return next.canOpen() ? 2 : 4;
  }
  if (isUsable(place)) return 0;
  const { toyfactory, unitsshop, upgradable } = place.getData();
  // A site without its pieces waits for ever.
  if (upgradable) return 4;
  return unitsshop && !toyfactory ? 3 : 1;
}

/** The blocks between the player and the cell, the first one last. */
function listFogOnWay({ fogs: { blocks } }: Merge, { x, y }: Point): FogBlock[] {
  const way: FogBlock[] = [];
  let next = [...blocks.values()].find((block) => block.findTile(x, y));
  for (; next; next = blocks.get(next.options.parentFogId ?? '')) way.push(next);
  return way;
}

/** For whoever was led to the block: what he needs besides. */
function tellWhatIsMissing(block: FogBlock): void {
  const condition = block.listNotFinishedConditions().find(({ level }) => level !== undefined);
  const wands = block.countMissingWands();
  if (condition) block.displayCondition(condition);
  else if (wands > 0) block.game.centerHint.create({ text: 'Fog.clear.notEnoughWands', wands });
}

/** What sleeps under fog is reached through the block that can be lifted first. */
function leadOutside(game: Merge, place: Point): Point {
  const next = listFogOnWay(game, place).at(-1);
  if (next) tellWhatIsMissing(next);
  return next?.findTile(place.x, place.y) ? place : (next?.head ?? place);
}

/** Whether one of the same family may become the wanted one, or bring it: withered plants leave seeds. */
function leadsTo(unit: Unit, { code = '', stage = unit.stage + 1 }: UnitPattern, offset: number): boolean {
  const { customer, fruit, mineable, resourceCollectible, unmergeable, upgradable } = unit.getData();
  if (unit.stage >= stage + offset) return mineable !== undefined && mayYield(unit, code);
  return (
    !unmergeable ||
    !unit.isBuilt() ||
    Boolean(customer || fruit || mineable || resourceCollectible || upgradable)
  );
}

/** The shops in which the player gets such units or what holds them, and whatever under the fog would bring them. */
function listElsewhere({ fogs, map, page }: Merge, { code = '', stage }: UnitPattern): Place[] {
  const gifts = page.board.gifts?.codes ?? [];
  const mayHold = (goods: UnitReference) =>
    goods.code === code || mayYield({ ...goods, isGrounded: () => false }, code);
  const shops = map.listAvailableUnits(
    (unit) =>
      unit.findComponent('UnitsShopComponent')?.listGoods().some(mayHold) ||
      (unit.getData().toyfactory === true && gifts.includes(code)),
  );
  const isOrigin = new Map<string, boolean>();
  const hidden = fogs.listFakeUnits({}).filter((unit) => {
    if (!map.getFog(unit.x, unit.y)) return false;
    const key = GetKey(unit);
    if (!isOrigin.has(key))
      isOrigin.set(
        key,
        unit.code === code ? becomes(unit, stage) : mayYield({ ...unit, isGrounded: () => true }, code),
      );
    return isOrigin.get(key);
  });
  return [...shops.filter(isOnCell), ...hidden];
}

/** Whether it is of the wanted stage, or merges up to it. */
function becomes(unit: UnitReference, wanted = -1): boolean {
  const isYounger = unit.stage < wanted && !mirvane.families.getStage(unit.code, unit.stage)?.unmergeable;
  return unit.stage === wanted || isYounger;
}

function findCustomer({ customers }: Merge, target: UnitPattern, withStage = false): Place[] {
  const wanted = { type: target.type ?? typeOf(target.code), ...(withStage && { stage: target.stage }) };
  const customer = customers.findCustomerForHint(wanted);
  if (!customer || (customer instanceof Unit && !isOnCell(customer))) return [];
  return [customer];
}

/** Such a unit gives nothing by itself: the player needs all of its kind. */
function isOnlyMerged(place: Place, goal: string, { code }: UnitPattern): boolean {
  if (!canMerge(place)) return false;
  const { chest, fruit, mineable } = place.getData();
  const isHarvest = [HARVEST, PRIZE_HARVESTED].includes(goal);
  return !chest && !mineable && !(fruit && (isHarvest || place.code !== code));
}

/** It and others of its kind, as many as merge. */
function listNearest(places: readonly Place[], best: Place, amount: number): Point[] {
  return places
    .filter(({ code, stage }) => code === best.code && stage === best.stage)
    .sort((a, b) => getDistanceChebyshev(best, a) - getDistanceChebyshev(best, b))
    .slice(0, amount)
    .map(({ x, y }) => ({ x, y }));
}

const listKinds = (places: readonly Place[]): UnitPattern[] => [
  ...new Map(places.map(({ code, stage }) => [`${code}_${stage}`, { code, stage }])).values(),
];

/** Those that cover several cells are never neighbours. */
const canMerge = (place: Place): place is Unit & Point =>
  place instanceof Unit && !place.isMultiCell() && place.isMergeable(place);

/** All that merge, by what they are. */
function groupKinds(places: readonly Place[]): (Unit & Point)[][] {
  const kinds = new Map<string, (Unit & Point)[]>();
  for (const unit of places.filter(canMerge)) {
    const kind = kinds.get(unit.getKey());
    if (kind) kind.push(unit);
    else kinds.set(unit.getKey(), [unit]);
  }
  return [...kinds.values()];
}

/** A few units that only merge are of no use. */
function keepUseful(places: readonly Place[], goal: string, target: UnitPattern, minUnits: number): Place[] {
  if (goal === MERGE && isCrystal(target))
    return places.filter((place) => IsApplicable(MAGIC_CRYSTAL, place));
  const kinds = groupKinds(places);
  if (goal === MERGE) {
    const largest = kinds.reduce((best, kind) => (kind.length > best.length ? kind : best), []);
    return largest.length >= minUnits ? largest : [];
  }
  const lonely = kinds.filter((kind) => kind.length < minUnits && !kind[0]!.getData().chest);
  const useless = new Set<Place>(lonely.flat());
  return places.filter((place) => !useless.has(place));
}
