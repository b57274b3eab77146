import { getDistanceChebyshev, type Point } from '../../engine/geometry.ts';
import { ONE_MINUTE, parseInterval } from '../../engine/util/intervals.ts';
import { getLevelThreshold } from '../../levels/levelThresholds.ts';
import { Unit } from '../../map2d/Unit.ts';
import { getMergeUnit } from '../../map2d/unit/merging.ts';
import { GetKey, getAllStagesTargets } from '../../map2d/unitKeys.ts';
import { mirvane } from '../../mirvane.ts';
import type { MiningTask, UnitReference } from '../../units/families/StageRecord.ts';
import { ListPrizeProb } from '../../units/prizes/chests/chestPrizes.ts';
import { listYield } from '../../units/prizes/listYield.ts';
import { type MakerType, type Recipe, Recipes } from '../../units/prizes/Recipes.ts';
import { FOOD } from '../components/food.ts';
import type { Wish } from '../customers/RecipeTemplate.ts';
import type { FogBlock } from '../fogs/FogBlock.ts';
import type { Merge } from '../game/Merge.ts';
import { groupKinds, type Place } from './mergeable.ts';

/** So many equal units merge into one. */
export const MIN_UNITS = 3;

/** What the player gets is a kind of unit, by its key, or one of these. */
export const WANDS = 'wands';
const EXPERIENCE = 'experience';
/** Free ground for what units give. */
const ROOM = 'room';
export const fogKey = (id: string) => `fog ${id}`;

/** How the player can get something. */
export interface Way {
  brings: string;
  /** So many at a time, on average. */
  amount: number;
  /** What it costs him to go it once. */
  minutes: number;
  /** What he has to get first. */
  needs: readonly { key: string; amount: number }[];
  /** Where he goes it. */
  place?: Place;
  /** What he needs lies there already, and only has to be brought. */
  supplies?: readonly (Unit & Point)[];
  /** The unit itself tells what it needs. */
  isAsking?: boolean;
  /** Three of that kind merge. */
  merged?: string;
  /** The unit is there, and has to be built. */
  isSite?: boolean;
  /** The block of fog that is lifted. */
  fog?: string;
}

/** What costs the player something, in minutes. */
const MINUTES = {
  ...{ tap: 0.5, cooking: 20, guest: 60, hidden: 120 },
  /** Energy comes back by itself, and what is there wants to be used. */
  ...{ energy: 1, missingEnergy: 3 },
  /** Whoever has to wait would rather do something else. */
  patience: 30,
  /** What costs coins can wait, and what costs gold comes last. */
  ...{ coins: 5000, unknown: 50_000, gold: 500_000 },
};
/** With so much energy he can go on for a while. */
const ENOUGH = 20;
/** Cells that what a unit gives takes at most. Chests take more. */
const ROOM_TO_GIVE = 4;

export const isOnCell = (unit: Unit): unit is Unit & Point => !unit.isLifted();
const dataOf = ({ code, stage }: UnitReference) => mirvane.families.getStage(code, stage) ?? {};
const isLast = ({ code, stage }: UnitReference) => stage === mirvane.families.get(code)!.units.length - 1;
const calcEnergy = (energy: number) =>
  energy * (mirvane.lives.canTake(Math.max(energy, ENOUGH)) ? MINUTES.energy : MINUTES.missingEnergy);
const wait = (milliseconds: number) => (milliseconds > 0 ? MINUTES.patience + milliseconds / ONE_MINUTE : 0);
const toMinutes = (time: string | number = 0) => parseInterval(time) / ONE_MINUTE;
const need = (unit: UnitReference, amount = 1) => ({ key: GetKey(unit), amount });

/** What can stand on the board. */
export const listKinds = ({ page }: Merge): UnitReference[] =>
  [...mirvane.families.listExpeditionCodes(page.id)].flatMap(getAllStagesTargets);

/** All ways on the board as it is. */
export function listWays(game: Merge): Way[] {
  const { fogs, map } = game;
  const units = map.listAvailableUnits().filter(isOnCell);
  const present = new Set(units.map((unit) => unit.getKey()));
  const amounts = new Map(groupKinds(units).map((kind) => [kind[0]!.getKey(), kind.length]));
  const room = map.countEmptySlots();
  const clearing = listClearing(units, amounts);
  const isBlocked = (unit: Unit) => clearing.length > 0 && room < calcRoom(unit);
  return [
    ...clearing,
    ...units.flatMap((unit) => {
      const ways = listOfUnit(game, unit);
      return isBlocked(unit) ? ways.map(needRoom) : ways;
    }),
    ...listKinds(game).flatMap((kind) => [
      ...listMerge(kind, amounts.get(GetKey(kind)) ?? 0),
      ...listCollecting(kind),
      ...(present.has(GetKey(kind)) ? [] : listOfKind(game, kind)),
    ]),
    ...listFinding(game),
    ...[...fogs.blocks.values()].flatMap((block) => listLifting(game, block)),
  ];
}

/** Merging makes room, and so does whatever goes away at a touch. */
function listClearing(units: readonly (Unit & Point)[], amounts: ReadonlyMap<string, number>): Way[] {
  const start = { brings: ROOM, amount: 1, minutes: MINUTES.tap, needs: [] };
  return [
    ...[...amounts]
      .filter(([, amount]) => amount >= MIN_UNITS)
      .map(([merged]) => ({ ...start, amount: MIN_UNITS - 1, merged })),
    ...units.filter((unit) => unit.getData().collectible).map((place) => ({ ...start, place })),
  ];
}

const calcRoom = (unit: Unit) => (unit.getData().chest ? ListPrizeProb(unit).maxAmount : 0) + ROOM_TO_GIVE;

/** Only sites stay where they are. */
const needRoom = (way: Way): Way =>
  way.isSite || way.isAsking ? way : { ...way, needs: [...way.needs, { key: ROOM, amount: 1 }] };

/** Until the unit is built of which the player has got the site. */
export function calcBuilding(unit: UnitReference): number {
  const { buildable, creatable } = dataOf(unit);
  return toMinutes(buildable) + calcEnergy(creatable?.energy ?? 0);
}

function listMerge(unit: UnitReference, amount: number): Way[] {
  const merged = dataOf(unit).unmergeable ? undefined : getMergeUnit(unit);
  if (!merged) return [];
  const missing = Math.max(0, MIN_UNITS - amount);
  return [
    {
      ...{ brings: GetKey(merged), amount: 1, minutes: MINUTES.tap, merged: GetKey(unit) },
      needs: missing > 0 ? [need(unit, missing)] : [],
    },
  ];
}

/** Those that lie there already are counted where they are needed. */
const listCollecting = (unit: UnitReference): Way[] =>
  unit.code === WANDS
    ? [{ brings: WANDS, amount: dataOf(unit).value!, minutes: MINUTES.tap, needs: [need(unit)] }]
    : [];

// ---- a unit on the board

function listOfUnit(game: Merge, unit: Unit & Point): Way[] {
  const data = unit.getData();
  const start = { place: unit, needs: [] };
  if (!unit.isBuilt())
    return [{ ...start, brings: unit.getKey(), amount: 1, minutes: MINUTES.tap, isSite: true }];
  const minutes = calcMinutes(game, unit);
  const mined = unit.findComponent('Mineable')?.mined;
  const bring = (brings: string, amount: number): Way => ({ ...start, brings, amount, minutes });
  return [
    ...listYield(unit, mined).map((each) => bring(GetKey(each.unit), each.amount)),
    ...listExperience(unit, mined).map((amount) => bring(EXPERIENCE, amount)),
    ...(data.tank ? [bring(WANDS, data.tank.prize.amount)] : []),
    ...(data.feedable ? FOOD.map((food) => ({ ...bring(WANDS, data.prize!.amount), needs: [need(food)] })) : []),
    ...listGoods(unit).map((goods) => ({
      ...bring(GetKey(goods.unit), goods.amount ?? 1),
      minutes: goods.price
        ? MINUTES[goods.currency === 'coins' ? 'coins' : 'gold']
        : goods.left > 0
          ? MINUTES.tap
          : wait(mirvane.unitsShop.getTab(goods.tab).getLeftTime()),
    })),
    ...listOfCastle(game, unit),
    ...listOfHero(game, unit),
    ...listOfGuest(game, unit, unit),
    ...listOfToys(game, unit, unit),
  ];
}

/** Until a unit gives what it has. */
function calcMinutes({ workers }: Merge, unit: Unit): number {
  const worker = workers.findAssigned(unit);
  if (worker) return wait(worker.getTimeLeft());
  const lock = unit.findComponent('LockedComponent');
  const locked = lock?.isLockActive() ? wait(lock.getTimeLeft()) : 0;
  if (Array.isArray(unit.prizes)) return locked + MINUTES.tap;
  const { mineable } = unit.getData();
  const mine = unit.findComponent('Mineable');
  const waiting = unit.findComponent('Fruit')?.timeToReady() ?? unit.findComponent('Tank')?.getTimeLeft() ?? 0;
  if (!mineable || !mine) return locked + MINUTES.tap + wait(waiting);
  const queue = workers.findFree() ? 0 : (workers.findLeastBusy()?.getTimeLeft() ?? 0);
  return locked + wait(queue) + calcMining(mineable.slice(mine.endless ? 0 : mine.mined));
}

/** A stroke of the work, on average. */
const calcMining = (tasks: readonly MiningTask[]) =>
  MINUTES.tap +
  tasks.reduce((sum, { energy = 0, time }) => sum + calcEnergy(energy) + toMinutes(time), 0) /
    Math.max(1, tasks.length);

function listExperience(unit: UnitReference, mined = 0): number[] {
  const { fruit, mineable } = dataOf(unit);
  const tasks = mineable?.slice(mined) ?? [];
  const amount = fruit?.exp ?? tasks.reduce((sum, { exp }) => sum + exp, 0) / Math.max(1, tasks.length);
  return amount > 0 ? [amount] : [];
}

export function listGoods(unit: Unit) {
  const shop = unit.findComponent('UnitsShopComponent');
  return shop ? mirvane.unitsShop.getTab(shop.tab).generateProducts() : [];
}

/** The last pieces of a material are brought to the site of its castle. */
function listOfCastle({ map }: Merge, site: Unit & Point): Way[] {
  const { collectedStage, moveToNextStage } = site.getData().upgradable ?? {};
  const castle = site.findComponent('Upgradable');
  if (!moveToNextStage || !castle || collectedStage === undefined) return [];
  const piece = { code: site.code, stage: collectedStage };
  const supplies = map.listAvailableUnits((unit) => unit.equals(piece) && unit.isBuilt()).filter(isOnCell);
  const missing = castle.stages - castle.progress - supplies.length;
  return [
    {
      ...{ brings: GetKey({ ...piece, stage: site.stage + 1 }), amount: 1, minutes: MINUTES.tap },
      ...{ needs: missing > 0 ? [need(piece, missing)] : [], place: site, supplies },
    },
  ];
}

/** Heroes cook what they are asked for, and pay. */
export function listOfHero(game: Merge, unit: Unit & Point): Way[] {
  const maker = unit.findComponent('MakesOrder');
  if (!maker) return [];
  const { recipe } = maker;
  if (!recipe || maker.state === 0) return listOrders(unit).map((way) => ({ ...way, needs: [], place: unit }));
  const isPaid = maker.isCooking() || maker.isReady();
  const food = isPaid ? { needs: [], supplies: [] } : findFood(game, recipe);
  const minutes = MINUTES.tap + (isPaid ? wait(maker.getTimeLeft()) : toMinutes(recipe.time));
  return recipe.prize.map((prize) => ({ ...food, brings: GetKey(prize), amount: 1, minutes, place: unit }));
}

function findFood({ harvested, map }: Merge, { ingredients }: Recipe): Pick<Way, 'needs' | 'supplies'> {
  const missing = Object.entries(ingredients)
    .map(([code, amount]) => ({ unit: { code, stage: 4 }, amount: amount - harvested.get(code) }))
    .filter(({ amount }) => amount > 0);
  const lying = missing.map(({ unit, amount }) => map.listAvailableUnits(unit).filter(isOnCell).slice(0, amount));
  return {
    needs: missing.flatMap(({ unit, amount }, index) =>
      amount > lying[index]!.length ? [need(unit, amount - lying[index]!.length)] : [],
    ),
    supplies: lying.flat(),
  };
}

/** Where the player can use such units, which he may have to get first. */
export function listUses(game: Merge, kinds: readonly UnitReference[]): Way[] {
  const keys = new Set(kinds.map(GetKey));
  const start = { brings: '', amount: 1 };
  const units = game.map.listAvailableUnits((unit) => keys.has(unit.getKey())).filter(isOnCell);
  const isSite = (unit: Unit) => !unit.isBuilt();
  return [
    ...units.map((unit) => ({ ...start, minutes: isSite(unit) ? calcBuilding(unit) : calcMinutes(game, unit), needs: [], place: unit })),
    ...kinds.map((kind) => ({ ...start, minutes: MINUTES.tap, needs: [need(kind)] })),
  ];
}

// ---- a kind of unit, once the player has it

function listOfKind(game: Merge, kind: UnitReference): Way[] {
  const { feedable, fruit, mineable, prize, tank } = dataOf(kind);
  // A new plant bears fruit at once. A source is worked off.
  const uses = fruit ? 1 : Math.max(1, mineable?.length ?? 0);
  const minutes = uses * (fruit ? MINUTES.tap : calcMining(mineable ?? []));
  const bring = (brings: string, amount: number): Way => ({
    ...{ brings, amount: uses * amount, minutes, needs: [need(kind)] },
  });
  return [
    ...listYield({ ...kind, isGrounded: () => 'grounded' in kind }).map((each) =>
      bring(GetKey(each.unit), each.amount),
    ),
    ...(tank ? [{ ...bring(WANDS, tank.prize.amount), minutes: toMinutes(tank.growTime) }] : []),
    ...(feedable ? [bring(WANDS, prize!.amount)] : []),
    ...listOrders(kind),
    ...listOfGuest(game, kind),
    ...listOfToys(game, kind),
  ];
}

function listOrders(hero: UnitReference): Way[] {
  if (!dataOf(hero).makesorder) return [];
  const orders = Recipes[mirvane.families.get(hero.code)!.type as MakerType];
  return orders
    .flatMap(({ prize }) => prize)
    .map((prize) => ({
      ...{ brings: GetKey(prize), amount: 1 / orders.length, minutes: MINUTES.cooking / orders.length },
      needs: [need(hero)],
    }));
}

/** Who gives for wishes, and with some of them goes on to his next stage. */
function listOfGuest({ page }: Merge, kind: UnitReference, unit?: Unit & Point): Way[] {
  const { climbable, customer } = dataOf(kind);
  if (!customer && !climbable) return [];
  const recipe = unit?.findComponent('Customer')?.recipe;
  const missing = recipe?.ingredients.filter((wish) => !wish.isReady()) ?? [];
  const triggers = (page.board.climbers[GetKey(kind)] ?? []).filter(
    (trigger) => !mirvane.unitsLibrary.isOpened(trigger),
  );
  const start = {
    amount: 1,
    minutes: recipe?.isReady() ? MINUTES.tap : MINUTES.guest,
    ...(unit ? { isAsking: customer === true, place: unit } : {}),
    needs: [
      ...missing.map((wish) => need(wish.unit, wish.amount - wish.getCurrentAmount())),
      ...triggers.map((trigger) => need(trigger)),
      ...(unit ? [] : [need(kind)]),
    ],
  };
  const templates = page.board.guests?.recipes[GetKey(kind)] ?? [];
  const given = templates.flatMap(({ order }) => order).flatMap(listWished);
  return [
    ...(recipe?.getOrder() ?? []).map((order) => ({
      ...{ ...start, brings: GetKey(order.unit), amount: order.amount },
    })),
    ...given.map((each) => ({ ...start, brings: GetKey(each), minutes: MINUTES.guest * templates.length })),
    ...(climbable && !isLast(kind) ? [{ ...start, brings: GetKey({ ...kind, stage: kind.stage + 1 }) }] : []),
  ];
}

function listWished({ code, stage, stages, type = '' }: Wish): UnitReference[] {
  const { unitsLibrary } = mirvane;
  const known = unitsLibrary.listOpenedOfType(type);
  const codes = code ? [code] : known.length > 0 ? known : unitsLibrary.listCodesByType(type).slice(0, 1);
  return codes.map((each) => ({
    code: each,
    stage: stage ?? stages?.[0] ?? mirvane.families.get(each)!.units.length - 1,
  }));
}

function listOfToys({ page }: Merge, kind: UnitReference, unit?: Unit & Point): Way[] {
  if (!dataOf(kind).toyfactory) return [];
  return (page.board.gifts?.codes ?? []).map((code, _, { length }) => ({
    ...{ brings: GetKey({ code, stage: 0 }), amount: 1 / length, minutes: 1 },
    ...(unit ? { needs: [], place: unit } : { needs: [need(kind)] }),
  }));
}

// ---- fog

/** What lies under fog is there once that is lifted, all of it at once. */
function listFinding({ fogs, map }: Merge): Way[] {
  const found = new Map<string, Way & { amount: number }>();
  for (const unit of fogs.listFakeUnits({})) {
    const fog = map.getFog(unit.x, unit.y)?.fogBlock as FogBlock | undefined;
    if (!fog) continue;
    const isBlock = fogs.blocks.has(fog.id);
    const known = found.get(`${fog.id} ${GetKey(unit)}`);
    if (known) known.amount++;
    else
      found.set(`${fog.id} ${GetKey(unit)}`, {
        ...{ brings: GetKey(unit), amount: 1, minutes: isBlock ? MINUTES.tap : MINUTES.hidden },
        place: isBlock ? unit : findGuard(map, unit),
        needs: isBlock ? [{ key: fogKey(fog.id), amount: 1 }] : [],
      });
  }
  return [...found.values()];
}

/** Behind a source that is rooted in the ground the player gets nowhere until it is worked off. */
function findGuard(map: Merge['map'], hidden: Point): Place {
  const guards = map.listAvailableUnits((unit) => unit.isGrounded()).filter(isOnCell);
  return guards.reduce<Place>(
    (best, guard) =>
      best === hidden || getDistanceChebyshev(guard, hidden) < getDistanceChebyshev(best, hidden) ? guard : best,
    hidden,
  );
}

function listLifting(game: Merge, block: FogBlock): Way[] {
  const { available, debugMode, parentFogId } = block.options;
  if (available === false || debugMode || !block.head) return [];
  const before = game.fogs.isOpened(parentFogId ?? '') ? [] : [{ key: fogKey(parentFogId!), amount: 1 }];
  const needs = [...before];
  const conditions = block.listNotFinishedConditions();
  for (const { familyLastUnit, hero, level } of conditions) {
    if (level !== undefined) needs.push({ key: EXPERIENCE, amount: calcExperience(level - 1) });
    if (familyLastUnit) needs.push(need(familyLastUnit));
    if (hero) needs.push(need(getAllStagesTargets(hero).at(-1)!));
  }
  const wands = block.countMissingWands() > 0 ? game.map.listAvailableUnits({ code: WANDS }).filter(isOnCell) : [];
  const missing = wands.reduce((sum, unit) => sum - (unit.getData().value ?? 0), block.countMissingWands());
  if (missing > 0) needs.push({ key: WANDS, amount: missing });
  const lifting = { brings: fogKey(block.id), amount: 1, place: block.head, fog: block.id };
  if (block.isMoney()) return [{ ...lifting, needs, minutes: MINUTES.gold }];
  return [
    { ...lifting, needs, minutes: MINUTES.tap, supplies: needs.length > 0 ? [] : wands },
    // Where nothing brings what is missing, the fog itself says what that is.
    { ...lifting, needs: before, minutes: MINUTES.unknown * (1 + conditions.length) },
  ];
}

/** Up to the level, as the player's record counts it. */
function calcExperience(level: number): number {
  const { user } = mirvane;
  let sum = -user.exp;
  for (let each = user.level; each < level; each++) sum += getLevelThreshold(each);
  return Math.max(1, sum);
}
