/*
 * Runs a board for free play, from the content of a level to a game object that the units call
 * back. `put` is the common way onto the board for merged and spawned units: it looks for an empty
 * place and answers `undefined` if there is none. `merge` and `spawn` build on it and differ in
 * what they do with units that find no place: `merge` drops them, `spawn` hands them back.
 * `countResults` decides what a merge yields.
 */
import { url } from '../../boot/resources/links.ts';
import { composed } from '../../boot/resources/names.ts';
import type { Point } from '../../engine/geometry.ts';
import { host } from '../../engine/host.ts';
import type { Level } from '../../levels/Level.ts';
import type { BoardGame, MergeBonus, SpawnOptions } from '../../map2d/BoardGame.ts';
import { LAYER_UNITS } from '../../map2d/layers.ts';
import { Map2d, type Map2dOptions } from '../../map2d/Map2d.ts';
import { quietAnswers } from '../../map2d/quietAnswers.ts';
import { Unit } from '../../map2d/Unit.ts';
import type { UnitRecord } from '../../map2d/UnitRecord.ts';
import type { DecoratorRecord } from '../../map2d/view/Map2dDecorator.ts';
import { Map2dDecorators } from '../../map2d/view/Map2dDecorators.ts';
import { mirvane } from '../../mirvane.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';

/** Milliseconds from the merge until its effect is seen and heard, and until a group without a rest shines. */
const MERGE_EFFECT_DELAY = 200;
const MERGE_BONUS_DELAY = 1100;
/** Larger merges, by the number and stage of their units, sound richer. */
const MERGE_SOUNDS = [10, 20, 40, 80];
/**
 * Sizes run from 0 to 4, one more than there are limits, because a merge below the first limit has
 * a sound as well.
 */
const mergeSound = composed(
  () => [0, ...MERGE_SOUNDS].keys(),
  (size) => url('merge', `merge_effect_${size}`),
);

type FieldUnit = UnitRecord & Point;

export interface IslandGame extends BoardGame {
  stop(): void;
}

/**
 * Free play on a board: everything lies open, units move, merge and give what they hold. It keeps nothing, and has
 * neither workers nor quests, fog or energy.
 */
export function makeIslandGame({
  content = {},
  episode,
}: Partial<Pick<Level, 'content' | 'episode'>>): IslandGame {
  const decorators = new Map2dDecorators((content.decorators ?? []) as readonly DecoratorRecord[]);
  // The spread comes first, so that the `decorators` made above replace the plain records of the
  // same name in `content`.
  const map = new Map2d(content.map ?? [], {
    ...(content as Map2dOptions),
    decorators,
    slot: episode?.slot,
  });
  Map2d.LATEST_MAP = map;
  // A new player begins where he lands.
  map.scrollCell ??= map.regions.fog0?.head;
  decorators.start(map);

  const put = (record: UnitReference, near: Point, options?: SpawnOptions): Unit | undefined => {
    const slot = map.findEmptySlot(near.x, near.y, record, options);
    if (!slot) return undefined;
    // The unit gets a copy, so that the caller's record isn't shared with it. `game` is declared
    // further down, so `put` can't be called before that.
    const unit = new Unit({ ...record }, game);
    unit.setPosition(slot.x, slot.y);
    map.onAdd(LAYER_UNITS, slot.x, slot.y, unit);
    return unit;
  };

  const game: IslandGame = {
    ...quietAnswers(),
    map,
    stop: () => map.stop(),

    merge(cells, dragged, target) {
      // Asked before anything is removed, since the target is usually one of the merged cells. It
      // needs a next stage.
      const next = target.getMergeUnit()!;
      const same = { code: target.code, stage: target.stage };
      const count = cells.length + 1;
      const { bonus, keepLast } = countResults(count);
      // All go before the results are placed, so that their cells are free for them. `cells`
      // doesn't contain the dragged unit, hence the 1 added to the count.
      for (const unit of [dragged, ...cells.map(({ x, y }) => map.getUnit(x, y)!)]) {
        unit.remove(true);
        unit.onMerge(cells[0]!);
      }
      // Units of the next stage come first, then those left over. Four units give one of each
      // kind, near the first and the second cell.
      const results = Array.from({ length: bonus + keepLast }, (_, index) =>
        put(index < bonus ? next : same, cells[index] ?? cells[0]!, {
          skipCheckScreen: true,
          skipCheckResource: true,
        }),
      ).filter((unit) => unit !== undefined);
      const first = results[0];
      if (!first) return;
      for (const [index, unit] of results.entries()) unit.didMerged(first, index);
      host.setTimeout(() => {
        first.onStartDidMerged();
        // Counts the limits reached: 5 units of stage 4 make 20, which reaches 10 and 20 and gives
        // size 2. Units of stage 0 give size 0 however many they are.
        const size = MERGE_SOUNDS.filter((limit) => count * dragged.stage >= limit).length;
        mirvane.audio?.playSound(mergeSound(size));
      }, MERGE_EFFECT_DELAY);
      // True only for a single full group of five or more: 5 gives 2 and 9 gives 4, while 6 also
      // gives 2 but leaves one over.
      if (bonus > 1 && count === 2 * bonus + 1)
        host.setTimeout(() => map.showMergeBonus(results as (Unit & Point)[]), MERGE_BONUS_DELAY);
    },
    mergeBonus: (_target, count) => countResults(count),

    spawn(units, source, options) {
      const placed: Unit[] = [];
      for (const record of units) {
        const unit = put(record, source as Unit & Point, options);
        // Stops at the first that finds no place, so the units handed back are simply the end of
        // the list.
        if (!unit) break;
        placed.push(unit);
      }
      const sound = placed.length < units.length ? 'spawn_fail_effect' : 'spawn_start_effect';
      mirvane.audio?.playSound(url('merge', sound));
      for (const [index, unit] of placed.entries())
        unit.onSpawned(source, placed.length - 1 - index, options);
      return units.slice(placed.length);
    },
  };

  // The field's units stand where their records say, without a search for a free place. Only then
  // does the game count as initialized.
  for (const record of (content.field ?? []) as readonly FieldUnit[])
    new Unit({ ...record }, game).setPosition(record.x, record.y);
  game.initialized = true;
  return game;
}

/** 3, 5, 9, 17, … units give 1, 2, 4, 8, … of the next stage; the largest number that fits counts first. */
function countResults(count: number): MergeBonus {
  let left = count;
  let bonus = 0;
  while (left >= 3) {
    let gain = 1;
    // Doubles the gain while the next larger group, of 2 * (2 * gain) + 1 units, still fits. With
    // 16, a group of 9 gives 4, then 5 of the remaining 7 give 2, and 2 are left: bonus 6,
    // keepLast 2.
    while (4 * gain + 1 <= left) gain *= 2;
    left -= 2 * gain + 1;
    bonus += gain;
  }
  return { bonus, keepLast: left, next: count + 1 };
}
