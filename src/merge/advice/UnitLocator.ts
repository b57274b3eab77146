import { getDistanceChebyshev, type Point } from '../../engine/geometry.ts';
import { Unit } from '../../map2d/Unit.ts';
import { Equals, GetKey, getAllStagesTargets } from '../../map2d/unitKeys.ts';
import { IsApplicable, type UnitPattern } from '../../map2d/unitPatterns.ts';
import { mirvane } from '../../mirvane.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import type { FogBlock } from '../fogs/FogBlock.ts';
import type { LevelUnit } from '../fogs/levelUnits.ts';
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
import { findLargestGroup } from '../game/largestGroup.ts';
import type { Merge } from '../game/Merge.ts';
import { compareActs, listFogOnWay, listGoods, makeChoice } from './acts.ts';
import { canMerge, groupKinds, type Place } from './mergeable.ts';
import { MIN_UNITS, NEVER, StepsToGoal } from './StepsToGoal.ts';

export interface LocatorOptions {
  /** How many equal units a merge takes. */
  minUnits?: number;
  /** Monsters of this kind instead. */
  monster?: string;
  /** The families in which the wanted unit is found. */
  getFindTargets?(target: UnitPattern): readonly string[];
  /** Others have to come before the unit: whatever produces any brings it nearer. */
  isFarOff?: boolean;
  /** A guest who waits for something is meant himself, and so is what still has to be built. */
  useStageForCustomerSearch?: boolean;
}

/** Whoever makes the unit comes after the unit itself. */
const PRODUCER_RANK: Readonly<Record<string, number>> = { chest: 1, source: 2, generator: 3, unitsshop: 4 };
const MAGIC_CRYSTAL = { code: 'crystal', stage: 3 };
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
    if (type === OPENFOG && leadToWands(game)) return true;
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
    const helpful = () => {
      const found = listHelpful(game, type, target, getFindTargets);
      if (found.length > 0 || !isFarOff) return found;
      return listHelpful(game, type, { type: typeOf(target.code) });
    };
    const sight = () => {
      const hidden = fogs.findFakeUnit(target);
      return hidden && mirvane.families.getStage(hidden.code, hidden.stage)?.pointOfInterest ? [hidden] : [];
    };
    const headOf = (block: { head?: Point | undefined } | undefined) => (block?.head ? [block.head] : []);
    switch (type) {
      case SPAWN: {
        // Those that are ready count already.
        const isAwaited = (unit: Unit) => !unit.isBuilt() || unit.findComponent('Customer') !== undefined;
        const awaited = useStageForCustomerSearch ? matching().filter(isAwaited) : [];
        return awaited.length > 0 ? awaited : helpful();
      }
      case OPENCHEST:
      case HARVEST:
      case PRIZE_HARVESTED: {
        // Its own clock tells more than what would once become another one.
        const same = target.stage === undefined ? [] : matching();
        return same.length > 0 ? same : helpful();
      }
      case MINE:
      case COMPLETE_MINING:
      case BUY_FREE_UNIT: {
        const units = matching();
        return units.length > 0 ? units : sight();
      }
      case BUILD:
        return UnitLocator.getBuildUnits(game, target, getFindTargets);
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
        return hidden.length > 0 ? hidden : helpful();
      }
      default:
        return [];
    }
  },

  /** The kinds of units from which the player gets there, and those that the goal names itself. */
  getSpawnTargets(
    game: Merge,
    type: string,
    target: UnitPattern,
    getFindTargets?: LocatorOptions['getFindTargets'],
  ): UnitReference[] {
    const named = getFindTargets?.(target).flatMap(getAllStagesTargets) ?? [];
    return [...named, ...new StepsToGoal(game, type, target).listKinds()];
  },

  getMonsters({ map }: Merge, kind: string): (Unit & Point)[] {
    return map
      .listAvailableUnitsInRegion('monsters')
      .filter((unit) => unit.getData().monster === kind)
      .filter(isOnCell);
  },

  /** The very building while it is a site, or else whatever leads to it. */
  getBuildUnits(
    game: Merge,
    target: UnitPattern,
    getFindTargets?: LocatorOptions['getFindTargets'],
  ): Place[] {
    const isSite = (unit: Unit) => IsApplicable(target, unit) && !unit.isBuilt();
    const sites = target.stage === undefined ? [] : game.map.listAvailableUnits(isSite).filter(isOnCell);
    return sites.length > 0 ? sites : listHelpful(game, BUILD, target, getFindTargets);
  },
};

/** Whatever brings the player nearer: units on the board and under the fog, guests, and shops. */
function listHelpful(
  game: Merge,
  type: string,
  target: UnitPattern,
  getFindTargets?: LocatorOptions['getFindTargets'],
): Place[] {
  const { fogs, map } = game;
  const steps = new StepsToGoal(game, type, target);
  const kinds = new Set(UnitLocator.getSpawnTargets(game, type, target, getFindTargets).map(GetKey));
  const helps = (unit: Point & UnitReference) =>
    kinds.has(GetKey(unit)) ||
    steps.byService(unit) < NEVER ||
    listGoods(unit).some((goods) => steps.byGetting(goods.unit) < NEVER);
  const isHidden = ({ x, y }: Point) => map.getFog(x, y) !== undefined;
  const isFound = (unit: LevelUnit) => IsApplicable(target, unit) || helps(unit);
  return [
    ...map.listAvailableUnits().filter(isOnCell).filter(helps),
    ...fogs.listFakeUnits({}).filter(isHidden).filter(isFound),
  ];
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
  const findBest = makeChoice(game, goal, target, minUnits);
  const useful = goal === MERGE ? keepLargestKind(places, target, minUnits) : places;
  return useful
    .flatMap((place) => {
      const act = goal === MERGE ? { delay: 0, steps: 0 } : findBest(place);
      if (!act) return [];
      const weight = UnitLocator.getWeight(goal, target, place);
      return [{ place, ...act, weight, distance: getDistanceChebyshev(center, place) }];
    })
    .sort((a, b) => compareActs(a, b) || a.weight - b.weight || a.distance - b.distance);
}

function lead(game: Merge, goal: string, target: UnitPattern, ways: readonly Way[], minUnits: number): void {
  const { advice, map } = game;
  const found = ways.map(({ place }) => place);
  const first = found[0]!;
  const isMerged = goal === MERGE || isOnlyMerged(first, goal, target);
  const isAlike = ({ code, stage }: Place) => code === first.code && stage === first.stage;
  const alike = isMerged ? found.filter(canMerge).filter(isAlike) : [];
  const [best = first] = findLargestGroup(map, alike) as Place[];
  const { x, y } = leadOutside(game, best);
  // It would take the finger along when it ends.
  advice.stopHint();
  if (isMerged) {
    advice.setLogic(MERGE, {
      ...{ targets: listKinds(goal === MERGE ? found : [best]), minUnits },
      ...{ highlight: true, near: { x, y } },
    });
    advice.startLeading();
  }
  const group = listNearest(alike, best, minUnits);
  if (group.length > 1) advice.trigger('overlook', group);
  else game.scrollToUnit({ x, y });
  map.onAddTarget(x, y);
}

/** Fog that only wants wands is lifted once the player has them. Answers whether there are any, or somebody who pays with them. */
function leadToWands(game: Merge): boolean {
  const { centerHint, fogs, map } = game;
  const next = fogs.findAvailableFogBlock();
  if (!next?.isReady() || next.countMissingWands() <= 0) return false;
  const wands = { code: 'wands' };
  const lying = map.listAvailableUnits(wands).filter(isOnCell);
  const goal = lying.length > 0 ? HARVEST : COMPLETE_ORDER;
  const places = lying.length > 0 ? lying : UnitLocator.getTargetUnits(game, goal, wands, {});
  const ways = rankWays(game, goal, wands, places, MIN_UNITS);
  if (ways.length === 0) return false;
  lead(game, goal, wands, ways, MIN_UNITS);
  centerHint.create((fogs.findBlockWithProgress() ?? next).explainMissingWands());
  return true;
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

/** For whoever was led to the block: what he needs besides. */
function tellWhatIsMissing(block: FogBlock): void {
  const condition = block.listNotFinishedConditions().find(({ level }) => level !== undefined);
  if (condition) block.displayCondition(condition);
  else if (block.countMissingWands() > 0) block.game.centerHint.create(block.explainMissingWands());
}

/** What sleeps under fog is reached through the block that can be lifted first. */
function leadOutside(game: Merge, place: Point): Point {
  const next = listFogOnWay(game, place).at(-1);
  if (next) tellWhatIsMissing(next);
  return next?.findTile(place.x, place.y) ? place : (next?.head ?? place);
}

/** Such a unit gives nothing by itself: the player needs all of its kind. */
function isOnlyMerged(place: Place, goal: string, target: UnitPattern): boolean {
  return canMerge(place) && makeChoice(place.game as Merge, goal, target)(place)?.isMerge === true;
}

/** It and others of them, as many as merge. */
function listNearest(places: readonly Place[], best: Place, amount: number): Point[] {
  return [...places]
    .sort((a, b) => getDistanceChebyshev(best, a) - getDistanceChebyshev(best, b))
    .slice(0, amount)
    .map(({ x, y }) => ({ x, y }));
}

const listKinds = (places: readonly Place[]): UnitPattern[] => [
  ...new Map(places.map(({ code, stage }) => [`${code}_${stage}`, { code, stage }])).values(),
];

function keepLargestKind(places: readonly Place[], target: UnitPattern, minUnits: number): Place[] {
  if (isCrystal(target)) return places.filter((place) => IsApplicable(MAGIC_CRYSTAL, place));
  const largest = groupKinds(places).reduce((best, kind) => (kind.length > best.length ? kind : best), []);
  return largest.length >= minUnits ? largest : [];
}
