/*
 * Stands in for a running game around a given map, so that board code can be exercised without the
 * rest. What the board asks to be stored, pocketed, rewarded or lit lands in plain collections
 * that a test reads afterwards. Questions that it does not handle itself fall through to the quiet
 * answers. Units reach the map through put, which both merging and spawning use once the map has
 * named an empty slot.
 */
import type { AssignedWorker, BoardGame } from '../src/map2d/BoardGame.ts';
import type { Map2d } from '../src/map2d/Map2d.ts';
import { Unit } from '../src/map2d/Unit.ts';
import type { UnitRecord } from '../src/map2d/UnitRecord.ts';
import { GetKey } from '../src/map2d/unitKeys.ts';
import type { UnitReference } from '../src/units/families/StageRecord.ts';
import { quietAnswers } from './quietAnswers.ts';

export interface TestGame extends BoardGame {
  /** What is saved, by "x_y". */
  readonly saved: Map<string, UnitRecord>;
  /** The keys of the units in the pocket. */
  readonly pocketed: string[];
  /**
   * One entry for each call, in order; a single reward becomes a record with its type as the only
   * key.
   */
  readonly rewards: Readonly<Record<string, unknown>>[];
  /** The sizes of the groups that were lit. */
  readonly hints: number[];
  /**
   * Looked up afresh whenever the game is asked for an assigned worker, so a test may set or clear
   * it at any time.
   */
  worker?: AssignedWorker;
  put(record: UnitRecord | UnitReference, x: number, y: number): Unit;
  /** Where units stand, as "x_y: code_stage" row by row; bodies of large units are left out. */
  listUnits(): string[];
}

/** A game that knows nothing but its board: it keeps units in memory, merges three into one, and declines to spend. */
export function makeTestGame(map: Map2d): TestGame {
  const saved: TestGame['saved'] = new Map();
  const pocketed: string[] = [];
  const rewards: TestGame['rewards'] = [];
  const hints: number[] = [];
  const game: TestGame = {
    ...quietAnswers(),
    map,
    saved,
    pocketed,
    rewards,
    hints,
    unitSaver: {
      update: (x, y, record) => void saved.set(`${x}_${y}`, record),
      remove: (x, y) => void saved.delete(`${x}_${y}`),
    },
    pocket: { addUnits: (units) => void pocketed.push(...units.map(GetKey)) },
    workers: { ...quietAnswers().workers, findAssigned: () => game.worker },
    centerHint: { create: (hint) => void hints.push(Number(hint.amount)), finishCenterHint() {} },
    addReward: (type, amount) => void rewards.push({ [type]: amount }),
    addRewards: (given) => void rewards.push(given),
    confirmMerge: (_unit, _target, _bonus, answer) => answer(false),

    merge(cells, dragged, target) {
      const next = target.getMergeUnit()!;
      // The merged units go first, because their cells must be empty before slots are sought for
      // the results.
      for (const { x, y } of cells) map.getUnit(x, y)!.remove(true);
      dragged.remove(true);
      // The dragged unit is not among the cells, hence the one added. With four cells the count is
      // 5: bonus 1 and keepLast 2, so one unit of the next stage comes first, then two of the
      // target's own kind.
      const { bonus, keepLast } = game.mergeBonus(target, cells.length + 1);
      for (let i = 0; i < bonus + keepLast; i++) {
        const record = i < bonus ? next : { code: target.code, stage: target.stage };
        const slot = map.findEmptySlot(cells[i]!.x, cells[i]!.y, record, {
          skipCheckScreen: true,
          skipCheckResource: true,
        });
        if (slot) game.put(record, slot.x, slot.y);
        else pocketed.push(GetKey(record));
      }
    },
    mergeBonus: (_target, count) => ({ bonus: Math.floor(count / 3), keepLast: count % 3, next: count + 1 }),
    spawn(units, source, options) {
      // The search does the placing as it goes, so each unit sees the board with the earlier ones
      // on it, and it stops at the first that finds no slot.
      const failed = units.findIndex((unit) => {
        const slot = map.findEmptySlot(source.x!, source.y!, unit, options);
        if (slot) game.put({ ...unit }, slot.x, slot.y);
        return !slot;
      });
      // That unit and all after it are handed back untried. With three units and room for one, the
      // last two return.
      return failed < 0 ? [] : units.slice(failed);
    },

    put(record, x, y) {
      // The copy lets one record serve several units, as when a merge yields more than one bonus.
      const unit = new Unit({ ...record }, game);
      unit.setPosition(x, y);
      return unit;
    },
    listUnits: () =>
      map.listAvailableUnits(({ head }) => !head).map((unit) => `${unit.x}_${unit.y}: ${unit.getKey()}`),
  };
  return game;
}
