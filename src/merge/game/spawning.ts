import { url } from '../../boot/resources/links.ts';
import type { Point } from '../../engine/geometry.ts';
import type { Node } from '../../engine/Node.ts';
import type { SpawnOptions } from '../../map2d/BoardGame.ts';
import { countEvent, type GameEvents } from '../../map2d/gameEvents.ts';
import { LAYER_UNITS } from '../../map2d/layers.ts';
import type { Unit } from '../../map2d/Unit.ts';
import type { UnitRecord } from '../../map2d/UnitRecord.ts';
import { handOver, leaveBehind } from '../../map2d/unit/goods.ts';
import { mirvane } from '../../mirvane.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import { SPAWN } from './events.ts';
import type { Merge } from './Merge.ts';

const APPEAR_DELAY = 100;
/** The next steps of the game wait until new units have landed. */
const HOLD = 700;
const CLEAN_UP_DELAY = 100;
/** Units that the player can't have become coins of at most this stage. */
const BEST_COINS = 3;
const GIFT_TYPES = ['xmgift', 'drgift', 'seagift'];

type PlacedUnit = Unit & Point;

/** A unit that stands on its cell and counts already, and is still to be seen there. */
export interface Arrival {
  readonly unit: PlacedUnit;
  /** Shows what it has counted for. */
  readonly show: () => void;
}

export interface GameSpawnOptions extends SpawnOptions {
  /** In place of the usual sound; nothing is heard with false. */
  sound?: string | false;
  /** The game goes on at once. */
  fastSpawn?: boolean;
}

/** Puts new units near the source; answers those that found no place. */
export function spawn<T extends UnitReference>(
  game: Merge,
  units: readonly T[],
  source: Unit | Point | Node,
  options: GameSpawnOptions = {},
): readonly T[] {
  game.advice.boo();
  if (units.length === 0) return [];
  const cell = options.targetCell ?? (options.fromNode ? cellBelow(game, source as Node) : (source as Point));
  const placed: PlacedUnit[] = [];
  for (const unit of units) {
    const record: UnitRecord = { ...(mustBeCoins(game, unit) ? getUnitReplacer(unit) : unit) };
    const slot = game.map.findEmptySlot(cell.x, cell.y, record, options);
    if (!slot) break;
    placed.push(game.put(record, slot));
  }
  const failed = units.slice(placed.length);
  const affected = options.fromNode ? undefined : (source as Unit);
  spawnAction(game, countArrivals(game, placed, affected), failed, source, options);
  return failed;
}

function cellBelow({ map }: Merge, node: Node): Point {
  const view = map.getView();
  return (
    view?.getCellByCoordinates(view.convertToNodeSpace(node.convertToWorldSpace())) ??
    map.getScreenCenterCell() ??
    map.getMapCenterCell()
  );
}

function mustBeCoins(game: Merge, unit: UnitReference): boolean {
  const last = (mirvane.families.get(unit.code)?.units.length ?? 0) - 1;
  return unit.stage !== last && game.needToReplaceWithCoins(unit);
}

/** To be called in the turn that puts them on the board. */
export function countArrivals(
  game: Merge,
  placed: readonly PlacedUnit[],
  affected?: GameEvents[typeof SPAWN]['affected'],
): Arrival[] {
  return placed.map((unit) => ({ unit, show: countNewUnit(game, { unit, affected }) }));
}

/** Lets units be seen and heard that stand on the board already, the last one first. */
export function spawnAction(
  game: Merge,
  arrivals: readonly Arrival[],
  failed: readonly UnitReference[],
  source: Unit | Point | Node,
  options: GameSpawnOptions,
): void {
  const { sound = url('merge', 'spawn_start_effect') } = options;
  if (failed.length > 0) {
    mirvane.audio.playSound(url('merge', 'spawn_fail_effect'));
    game.showNoSpaceHint(failed);
  } else if (sound) mirvane.audio.playSound(sound);
  game.counter.setTimeout(() => {
    for (const [index, { unit, show }] of [...arrivals].reverse().entries()) {
      reveal(game, unit);
      if (unit.isOnBoard()) {
        unit.findComponent('Pulsing')?.beforeSpawn();
        unit.onSpawned(source as Unit, index, options);
      }
      show();
    }
  }, options.delay ?? APPEAR_DELAY);
  game.counter.setTimeout(() => {}, options.fastSpawn ? 0 : HOLD);
}

/** The unit counts for whatever asks for it, from the moment in which it is stored. Shown is that by the answered function. */
export function countNewUnit(game: Merge, event: GameEvents[typeof SPAWN]): () => void {
  const { unit } = event;
  if (unit.isBuilt()) game.season?.onUnitAvailable(unit);
  return countEvent(SPAWN, event);
}

/** A unit that has its cell comes into sight, unless it has left the board already. */
export function reveal(game: Merge, unit: Unit): void {
  if (unit.isOnBoard()) game.map.onAdd(LAYER_UNITS, unit.x!, unit.y!, unit);
  game.onUnitAvailable(unit);
}

/** Puts another unit in the place of one. */
export function replace(game: Merge, unit: Unit, record: UnitRecord): void {
  const cell = { x: unit.x!, y: unit.y! };
  const goods = handOver(unit);
  unit.onDestruction();
  unit.remove(true);
  spawn(game, [record], cell, { radius: 0 });
  leaveBehind(unit, goods);
}

/** The unit becomes another one, on the same cell. */
export function succeed(game: Merge, unit: Unit, record: UnitRecord): Unit {
  const cell = { x: unit.x!, y: unit.y! };
  const goods = handOver(unit);
  unit.remove();
  const successor = game.put(record, cell);
  reveal(game, successor);
  leaveBehind(unit, goods);
  return successor;
}

/** The same, told as the arrival of a new unit. */
export function replaceAtOnce(game: Merge, unit: Unit, record: UnitRecord): Unit {
  const successor = succeed(game, unit, record);
  game.counter.setTimeout(countNewUnit(game, { unit: successor }), 0);
  return successor;
}

/** A second one of a hero or a cinema is worth nothing. */
export function needToReplaceWithCoins({ map }: Merge, { code, stage }: UnitReference): boolean {
  if (mirvane.gameModes.multipleHeroes) return false;
  if (mirvane.families.getStage(code, stage)?.heroitem && mirvane.unitsLibrary.isHeroAvailable(code))
    return true;
  return code === 'cinema' && map.listAvailableUnits({ code: 'cinema', stage: 3 }).length > 0;
}

export function getUnitReplacer({ stage }: UnitReference): UnitReference {
  return { code: 'coins', stage: Math.min(stage, BEST_COINS) };
}

/** Rids the board, and what is still to come, of a family that the player must not get any more. */
export function replaceUnit(game: Merge, unit: Unit, makeReplacement: (unit: Unit) => UnitReference): void {
  const { code } = unit;
  const last = unit.getFamily().units.length - 1;
  game.counter.setTimeout(() => {
    const finished: Unit[] = [];
    for (const other of game.map.listAvailableUnits()) {
      const isGift = GIFT_TYPES.includes(other.getType() ?? '');
      if (other.code === code && other.stage === last && !isGift) finished.push(other);
      else if (other.code === code) replace(game, other, { ...makeReplacement(other) });
      else if (other.findComponent('SpecialOffer')?.prize.code === code) other.remove();
      else stripPrizes(other, code);
    }
    if (finished.length < 2) return;
    const order = finished.includes(unit) ? [unit, ...finished.filter((other) => other !== unit)] : finished;
    for (const other of order.slice(0, -1)) replace(game, other, { ...makeReplacement(unit) });
  }, CLEAN_UP_DELAY);
}

function stripPrizes(unit: Unit, code: string): void {
  const { prizes } = unit;
  if (!Array.isArray(prizes) || !prizes.some((prize) => prize.code === code)) return;
  const left = prizes.filter((prize) => prize.code !== code);
  unit.setPrizes(left.length > 0 ? left : [{ code: 'coins', stage: 0 }], unit.prizesExp);
}
