import { getDistanceChebyshev, type Point } from '../../engine/geometry.ts';
import { host } from '../../engine/host.ts';
import { ONE_MINUTE } from '../../engine/util/intervals.ts';
import { PastMoment } from '../../framework/ui/time/PastMoment.ts';
import { Unit } from '../../map2d/Unit.ts';
import { Equals, GetKey, getAllStagesTargets, ParseKey } from '../../map2d/unitKeys.ts';
import { IsApplicable, type UnitPattern } from '../../map2d/unitPatterns.ts';
import { boardViews } from '../../map2d/view/boardViews.ts';
import { mirvane } from '../../mirvane.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import { CANOPEN } from '../fogs/FogBlock.ts';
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
import { keepShown } from './keepShown.ts';
import { leadToMerge, point, showMerge } from './leadToMerge.ts';
import { MAGIC_CRYSTAL } from './logics/MergeAdviceMergeLogic.ts';
import type { Errand } from './MergeAdvice.ts';
import { groupKinds, type Place } from './mergeable.ts';
import { calcBuilding } from './ways/costs.ts';
import { isLast, listOfGuest, MIN_UNITS } from './ways/kindWays.ts';
import { listKinds } from './ways/listWays.ts';
import { isGiving, listOfHero, listUses } from './ways/unitWays.ts';
import { fogKey, isOnCell, type Way } from './ways/Way.ts';
import { type Beginning, Ways } from './ways/Ways.ts';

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
  /** Whoever has such fruit, or a plant that bears it, is led there, also while it ripens. */
  ownFirst?: boolean;
  /** The goal was reached meanwhile. */
  isReached?(): boolean;
  /** When the player asked, if not just now. Where there is no way any more, nothing is said. */
  since?: number;
}

/** Whoever makes the unit comes after the unit itself. */
const PRODUCER_RANK: Readonly<Record<string, number>> = { chest: 1, source: 2, generator: 3, unitsshop: 4 };

/** Afterwards the player has other things in mind. */
const WANTED = 3 * ONE_MINUTE;

/** So much of it at a time is worth a word. */
const LIKELY = 0.1;

const isCrystal = (target: UnitPattern) => Equals(MAGIC_CRYSTAL, target);
const typeOf = (code: string | undefined) => mirvane.families.get(code ?? '')?.type;
const baseOf = (code: string | undefined) => code?.replace(/(chest|source|generator)$/, '');

/** Finds the place on the board where the player can work towards a goal, and leads him there. */
export const UnitLocator = {
  /** Answers whether there was one. The goal is an event of the game, and the unit that it is about. */
  find(game: Merge, type: string, target: UnitPattern, options: LocatorOptions = {}): boolean {
    const isFound = UnitLocator.show(game, type, target, options);
    const { isReached, since = host.now() } = options;
    const isWanted = () => !isReached?.() && host.now() - since < WANTED;
    const showAgain = () => isWanted() && UnitLocator.find(game, type, target, { ...options, since });
    if (isFound) keepShown(game, showAgain, isReached !== undefined);
    return isFound;
  },

  show(game: Merge, type: string, target: UnitPattern, options: LocatorOptions): boolean {
    const { minUnits = MIN_UNITS, monster, since } = options;
    const isMerge = type === MERGE && !monster;
    const found = isMerge ? listMerging(game, target, minUnits) : [];
    if (found.length > 0) {
      showMerge(game, found, minUnits);
      return true;
    }
    // Wands come from orders.
    const goal = isMerge && target.code === 'wands' ? COMPLETE_ORDER : type;
    const ways = new Ways(game);
    const missing = goal === MERGE ? findMissing(ways, target, minUnits) : undefined;
    const beginning = ways.begin(
      missing ? ways.listTo(GetKey(missing)) : UnitLocator.getTargetUnits(ways, goal, target, options),
      compareBy(game, (place) => UnitLocator.getWeight(goal, target, place)),
    );
    const place = beginning?.way.merged ? undefined : beginning?.way.place;
    if (since !== undefined && place instanceof Unit) {
      // He has begun there, or can only wait.
      if (boardViews.info.isDisplayedFor(place)) return true;
      if (!isWorthSeeing(place) && !isUsable(place)) return false;
    }
    // Younger ones that merge into one that is missing explain themselves.
    if (beginning ? missing && !beginning.way.merged : since === undefined) {
      const { code } = target;
      const hasSome = missing ?? (code && game.map.listAvailableUnits({ code })[0]);
      mirvane.notification.create(hasSome ? 'Quest.find.few' : 'Quest.find.empty');
    }
    if (beginning) lead(game, beginning, type === OPENFOG);
    return beginning !== undefined;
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

  /** The ways on which the player gets there. */
  getTargetUnits(ways: Ways, type: string, target: UnitPattern, options: LocatorOptions): readonly Way[] {
    const { game } = ways;
    const { fogs, map, orders, workers } = game;
    const { getFindTargets, isFarOff, monster, ownFirst, useStageForCustomerSearch } = options;
    if (monster) return UnitLocator.getMonsters(game, monster).map(goTo);
    const kinds = UnitLocator.getSpawnTargets(game, target);
    const others = () => {
      const named = getFindTargets ? UnitLocator.getSpawnTargets(game, target, getFindTargets) : [];
      const kin = isFarOff ? UnitLocator.getSpawnTargets(game, { type: typeOf(target.code)! }) : [];
      return [...listUses(game, named), ...listNew(ways, kin)];
    };
    const orOthers = (found: readonly Way[]) => (found.some((way) => ways.isOpen(way)) ? found : others());
    switch (type) {
      case SPAWN: {
        // Those that are ready count already.
        const isAwaited = (unit: Unit) => !unit.isBuilt() || unit.findComponent('Customer') !== undefined;
        const awaited = useStageForCustomerSearch ? map.listAvailableUnits(target).filter(isAwaited) : [];
        return awaited.length > 0
          ? awaited.filter(isOnCell).flatMap((unit) => attend(game, unit))
          : orOthers(listNew(ways, kinds));
      }
      case OPEN_UNIT:
        return orOthers(listNew(ways, kinds));
      case BUILD:
        return orOthers(UnitLocator.getBuildUnits(ways, target));
      case OPENCHEST:
      case HARVEST:
      case PRIZE_HARVESTED:
      case MINE:
      case COMPLETE_MINING:
      case BUY_FREE_UNIT: {
        const own = ownFirst ? listOwn(ways, kinds, target) : [];
        return own.length > 0 ? own : orOthers(listUses(game, kinds));
      }
      case OPENFOG:
        return [...fogs.blocks.keys()].flatMap((id) => ways.listTo(fogKey(id)));
      case OPENDRAGON:
        return ways.listTo(fogKey('dragonIsland'));
      case COMPLETE_ORDER:
        return orders.listMakers().flatMap(({ unit }) => (isOnCell(unit) ? listOfHero(game, unit) : []));
      case USE_UP_INSTANT_WORKER: {
        const free = workers.listInstantFree().map(({ unit }) => unit);
        return (free.length > 0 ? free : workers.listInstantAssigned()).filter(isOnCell).map(goTo);
      }
      default:
        return [];
    }
  },

  /** The kinds of units that are wanted, or those in which they are found. */
  getSpawnTargets(
    game: Merge,
    target: UnitPattern,
    getFindTargets?: LocatorOptions['getFindTargets'],
  ): UnitReference[] {
    if (getFindTargets) return getFindTargets(target).flatMap(getAllStagesTargets);
    return listKinds(game).filter((kind) => IsApplicable(target, kind));
  },

  getMonsters({ map }: Merge, kind: string): (Unit & Point)[] {
    return map
      .listAvailableUnitsInRegion('monsters')
      .filter((unit) => unit.getData().monster === kind)
      .filter(isOnCell);
  },

  /** The sites of such buildings, and whatever leads to others. */
  getBuildUnits(ways: Ways, target: UnitPattern): readonly Way[] {
    const isBuilt = (kind: UnitReference) => calcBuilding(ways.game, kind) > 0 || isLast(kind);
    const kinds = UnitLocator.getSpawnTargets(ways.game, target).filter(isBuilt);
    return kinds.flatMap((kind) => {
      const building = calcBuilding(ways.game, kind);
      return ways.listTo(GetKey(kind)).map((way) => ({ ...way, minutes: way.minutes + building }));
    });
  },
};

const goTo = (place: Place): Way => ({ brings: '', amount: 1, minutes: 0, needs: [], place });

/** A guest is helped with his wishes. */
function attend(game: Merge, unit: Unit & Point): Way[] {
  const ways = listOfGuest(game, unit, unit);
  return ways.length > 0 ? ways.map((way) => ({ ...way, brings: '' })) : [goTo(unit)];
}

/** Those that stand there as sites have come already. */
const listNew = (ways: Ways, kinds: readonly UnitReference[]): Way[] =>
  kinds.flatMap((kind) => ways.listTo(GetKey(kind)).filter(({ isSite }) => !isSite));

/** What lies there, and the plants that bear it. As long as they ripen they need no room for it. */
function listOwn(ways: Ways, kinds: readonly UnitReference[], { code }: UnitPattern): Way[] {
  return [...listUses(ways.game, kinds), ...listNew(ways, kinds)]
    .filter(({ place }) => place instanceof Unit && place.code === code)
    .map((way) => (way.wait ? { ...way, needs: [] } : way));
}

/** Of two that cost the same the one that is meant comes first, and then the nearer one. */
function compareBy({ map }: Merge, rank: (place: Place) => number) {
  const center = map.getScreenCenterCell() ?? map.getMapCenterCell();
  return (a: Place, b: Place) =>
    rank(a) - rank(b) || getDistanceChebyshev(center, a) - getDistanceChebyshev(center, b);
}

// ---- units that merge

/** Those of which there are enough, the best first. */
function listMerging(game: Merge, target: UnitPattern, minUnits: number): (Unit & Point)[] {
  const units = game.map.listAvailableUnits(target).filter(isOnCell);
  const largest = groupKinds(units).reduce((best, kind) => (kind.length > best.length ? kind : best), []);
  const found = isCrystal(target) ? units : largest.length >= minUnits ? largest : [];
  return [...found].sort(compareBy(game, (place) => UnitLocator.getWeight(MERGE, target, place)));
}

/** Of which kind the player gets as many as it takes with the least effort. */
function findMissing(ways: Ways, target: UnitPattern, minUnits: number): UnitReference | undefined {
  const there = groupKinds(ways.game.map.listAvailableUnits(target)).map(([unit, ...others]) => ({
    ...{ kind: { code: unit!.code, stage: unit!.stage }, amount: 1 + others.length },
  }));
  const isNamed = target.code !== undefined && target.stage !== undefined;
  const kinds = there.length > 0 || !isNamed ? there : [{ kind: target as UnitReference, amount: 0 }];
  const [best] = kinds
    .map(({ kind, amount }) => ({ kind, price: ways.getPrice(GetKey(kind), minUnits - amount) }))
    .filter(({ price }) => price < Number.POSITIVE_INFINITY)
    .sort((a, b) => a.price - b.price);
  return best?.kind;
}

// ---- whatever else there is to do

function lead(game: Merge, { fog, way }: Beginning, isAboutFog: boolean): void {
  const { merged } = way;
  game.advice.errand = findErrand(way);
  if (merged) {
    const isMeant = (unit: Unit) => unit.getKey() === merged && unit.isMergeable(unit);
    const units = game.map.listAvailableUnits(isMeant).filter(isOnCell);
    if (fog) showMerge(game, units, MIN_UNITS);
    else leadToMerge(game, units);
  } else {
    const { x, y } = way.place!;
    game.advice.trigger('overlook', [{ x, y }]);
    if (way.fog && game.fogs.getBlockById(way.fog)?.state === CANOPEN)
      point(game, { x, y }, OPENFOG, { targets: way.fog });
    else point(game, { x, y });
  }
  if (fog) explainFog(game, fog, isAboutFog, way.place);
  else explainSource(game, way);
}

/** Nobody sees what comes out of a chest or a tree. What hardly ever does is not promised. */
function explainSource({ centerHint }: Merge, { amount, brings, place }: Way): void {
  if (!(place instanceof Unit) || !isGiving(place.getData()) || amount < LIKELY) return;
  const unit = ParseKey(brings) as UnitReference | undefined;
  if (unit) centerHint.create({ text: brings, items: [{ text: 'CenterHint.findHere' }, { unit }] });
}

/** Among all that is sold there. */
function findErrand({ brings, place }: Way): Errand | undefined {
  const shop = place instanceof Unit ? place.findComponent('UnitsShopComponent') : undefined;
  const goods = shop?.listGoods().find((unit) => GetKey(unit) === brings);
  return goods && { tab: shop!.tab, goods, since: new PastMoment(host.now()) };
}

/** Whoever is led elsewhere first hears why: the fog waits for it, be that his goal or only what hides it. */
function explainFog({ centerHint, fogs }: Merge, id: string, isGoal: boolean, place?: Place): void {
  const block = fogs.getBlockById(id)!;
  const { familyLastUnit, hero, level } = block.listNotFinishedConditions()[0] ?? {};
  const unit = familyLastUnit ?? (hero ? getAllStagesTargets(hero).at(-1) : undefined);
  const wands = block.countMissingWands();
  if (level !== undefined && isGoal) block.displayCondition({ level });
  else if (level !== undefined) centerHint.create({ text: 'Fog.way.level', level });
  else if (unit) {
    const castle = mirvane.unitsLibrary.getUnitName(unit);
    centerHint.create({ text: isGoal ? 'Fog.clear.buildCastle' : 'Fog.way.unit', castle });
  } else if (wands > 0)
    centerHint.create(
      !isGoal
        ? { text: 'Fog.way.wands', wands }
        : isWaiting(place)
          ? { text: 'Fog.clear.orderSoon' }
          : block.explainMissingWands(),
    );
  else if (!isGoal && !block.isMoney()) centerHint.create({ text: 'Fog.way.lift' });
}

/** Wishes and goods can be looked at before the player can give what they take. A factory only sells by itself. */
const isWorthSeeing = (unit: Unit) =>
  !unit.findComponent('ToyFactory') &&
  (unit.findComponent('Customer') ?? unit.findComponent('UnitsShopComponent')) !== undefined;

/** For the next order. */
function isWaiting(place: Place | undefined): boolean {
  const maker = place instanceof Unit ? place.findComponent('MakesOrder') : undefined;
  return maker !== undefined && !maker.recipe;
}
