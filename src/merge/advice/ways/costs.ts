import { ONE_MINUTE, parseInterval } from '../../../engine/util/intervals.ts';
import type { Unit } from '../../../map2d/Unit.ts';
import { mirvane } from '../../../mirvane.ts';
import type { MiningTask, UnitReference } from '../../../units/families/StageRecord.ts';
import type { Merge } from '../../game/Merge.ts';

/** What it costs the player to do something, in minutes. */
export const MINUTES = {
  ...{ tap: 0.5, cooking: 20, improving: 30 },
  /** Until a guest has wishes that are not known yet. */
  guest: 60,
  /** Until a source is worked off that bars the way. */
  barred: 120,
  /** What he has to pay for comes late, and what nobody knows how to get still later. */
  ...{ coins: 5000, unknown: 50_000, gold: 500_000 },
};

/** Energy comes back by itself. What is there wants to be used, and what is missing has to be waited for. */
const ENERGY = { there: 1, missing: 3, enough: 20 };
/** Whoever has to wait would rather do something else. */
const PATIENCE = 30;

export const toMinutes = (time: string | number = 0) => parseInterval(time) / ONE_MINUTE;

export const wait = (milliseconds = 0) => (milliseconds > 0 ? PATIENCE + milliseconds / ONE_MINUTE : 0);

function calcEnergy({ page }: Merge, amount = 0): number {
  if (!page.withLives()) return 0;
  const isThere = mirvane.lives.canTake(Math.max(amount, ENERGY.enough));
  return amount * (isThere ? ENERGY.there : ENERGY.missing);
}

/** One stroke of the work at a source, on average. */
export function calcMining(game: Merge, tasks: readonly MiningTask[] = []): number {
  const sum = tasks.reduce((all, { energy, time }) => all + calcEnergy(game, energy) + toMinutes(time), 0);
  return sum / Math.max(1, tasks.length);
}

/** Until a unit is built of which the player has got the site. */
export function calcBuilding(game: Merge, { code, stage }: UnitReference): number {
  const { buildable, creatable } = mirvane.families.getStage(code, stage) ?? {};
  return toMinutes(buildable) + calcEnergy(game, creatable?.energy);
}

/** Until somebody is free to begin at the unit. Whoever works there already is waited for. */
export function calcStart({ workers }: Merge, unit: Unit): number {
  const worker = workers.findAssigned(unit) ?? (workers.findFree() ? undefined : workers.findLeastBusy());
  return MINUTES.tap + wait(worker?.getTimeLeft());
}

/** Until a unit gives what it has; of a source, that is what so many strokes bring on average. */
export function calcUse(game: Merge, unit: Unit, strokes = Number.POSITIVE_INFINITY): number {
  const worker = game.workers.findAssigned(unit);
  if (worker) return wait(worker.getTimeLeft());
  if (!unit.isBuilt()) return calcStart(game, unit) + calcBuilding(game, unit);
  const lock = unit.findComponent('LockedComponent');
  const locked = lock?.isLockActive() ? wait(lock.getTimeLeft()) : 0;
  if (Array.isArray(unit.prizes)) return MINUTES.tap + locked;
  const mine = unit.findComponent('Mineable');
  if (mine) {
    const tasks = unit.getData().mineable!.slice(mine.mined, mine.mined + strokes);
    return calcStart(game, unit) + calcMining(game, tasks);
  }
  return MINUTES.tap + locked;
}

/** Until something has grown at it, of which there are several then. */
export const calcGrowing = (unit: Unit): number =>
  wait(unit.findComponent('Fruit')?.timeToReady() ?? unit.findComponent('Tank')?.getTimeLeft());
