/*
 * Carries out a merge and then shows it. merge() changes the board at once: it takes the goods
 * from the old units, removes these, puts the new ones on the cells and hands the goods on.
 * Sounds, the info panel and the news of new units follow in steps on the game's counter. Units
 * without room go into the pocket and take no part in those steps.
 */
import { late } from '../../boot/resources/lateScripts.ts';
import { url } from '../../boot/resources/links.ts';
import { composed } from '../../boot/resources/names.ts';
import { hasSound } from '../../boot/resources/resolve.ts';
import type { Point } from '../../engine/geometry.ts';
import { askForLastingStorage } from '../../framework/core/storage/askForLastingStorage.ts';
import { countEvent } from '../../map2d/gameEvents.ts';
import { LAYER_UNITS } from '../../map2d/layers.ts';
import type { Unit } from '../../map2d/Unit.ts';
import type { UnitRecord } from '../../map2d/UnitRecord.ts';
import { handOver, leaveBehind } from '../../map2d/unit/goods.ts';
import { boardViews } from '../../map2d/view/boardViews.ts';
import { mirvane } from '../../mirvane.ts';
import { MERGE } from './events.ts';
import type { Merge } from './Merge.ts';
import { countNewUnit } from './spawning.ts';

/** Milliseconds after the drop; each new unit holds the end up a little more. */
const ARRIVAL = 200;
const AVAILABLE = 1000;
const INFO = 1300;
/**
 * With two new units the delay is 200, so they become available after 1200, and an unbuilt one is
 * explained after 1500.
 */
const PER_UNIT = 100;
/** Larger merges, by the number and stage of their units, sound richer. */
const SOUND_THRESHOLDS = [10, 20, 40, 80];
/**
 * Sizes run from 0 to 4, one more than there are thresholds, since 0 means that none is reached.
 */
const sizeSound = composed(
  () => [0, ...SOUND_THRESHOLDS].keys(),
  (size) => url('merge', `merge_effect_${size}`),
);
/** The smallest merge after which the player sees that he has got more than usual. */
const BONUS_CHUNK = 5;

const axe = late(() => import('./axeMerge.ts'));

type PlacedUnit = Unit & Point;

/** Turns the dragged unit and those on the cells into units of the next stage. */
export function merge(
  game: Merge,
  cells: readonly Point[],
  dragged: Unit,
  target: Unit,
  isDebug = false,
): void {
  const { counter, map } = game;
  // The dragged unit is not on the cells, so it is added; in debug mode the cells hold the whole
  // group.
  const { bonus, keepLast, next } = game.mergeBonus(target, cells.length + (isDebug ? 0 : 1));
  const { code, stage } = target;
  const better = target.getMergeUnit()!;
  const group = cells.map(({ x, y }) => map.getUnit(x, y)!);
  const affected = isDebug ? group : [dragged, ...group];
  // Has to come before consume(), which takes the units off the board.
  const goods = affected.flatMap(handOver);
  for (const unit of isDebug ? group : [...group, dragged]) consume(unit, cells[0]!);

  // Units of the next stage come first and get the first cells, then the rest at the old stage.
  // Six units give a bonus of 2 and leave 1, so there are three records.
  const records: UnitRecord[] = Array.from({ length: bonus + keepLast }, (_, index) =>
    index < bonus ? { ...better, unbuilt: !mirvane.gameModes.skipBuildingStage } : { code, stage },
  );
  const units = records.flatMap((record, index) => place(game, record, cells[index] ?? cells[0]!) ?? []);
  leaveBehind(target, goods);
  game.advice.boo();
  const first = units[0];
  // Everything went into the pocket, so nothing stands on the board to be shown.
  if (!first) return;
  const isOffered = game.specialOfferPlanner.planMerged(first);
  for (const unit of units) map.onAdd(LAYER_UNITS, unit.x, unit.y, unit);
  for (const [index, unit] of units.entries()) unit.didMerged(first, index);
  askForLastingStorage();
  counter.setTimeout(() => {
    first.onStartDidMerged();
    playMergeSound({ amount: affected.length, stage: dragged.stage });
    first.showFresh();
  }, ARRIVAL);
  const delay = PER_UNIT * units.length;
  const unbuilt = units.find((unit) => !unit.isBuilt());
  if (unbuilt && !isOffered && !game.tutorial.isActive())
    counter.setTimeout(() => boardViews.info.display(unbuilt), INFO + delay);
  const gains = units.filter((unit) => unit.equals(better));
  // Counted now, but shown later by the function that comes back. Units merely left over are not
  // counted as new.
  const showGains = new Map(gains.map((unit) => [unit, countNewUnit(game, { unit, affected })]));
  const showMerge = countEvent(MERGE, { affected });
  counter.setTimeout(() => {
    for (const unit of units) {
      game.onUnitAvailable(unit);
      showGains.get(unit)?.();
    }
    playMergeSound({ code: dragged.code });
    showMerge();
  }, AVAILABLE + delay);
  // Holds only for a group that is exactly one full chunk above 3. Five units mean 4 cells and a
  // next of 9, which equals 2 * 4 + 1; six units also have 9, but 2 * 5 + 1 is 11.
  if (next > BONUS_CHUNK && next === 2 * cells.length + 1)
    counter.setTimeout(() => map.showMergeBonus(units), AVAILABLE + delay);
  if (mirvane.gameModes.axemerge) axe.whenThere(({ strikeAround }) => strikeAround(game, units));
}

function consume(unit: Unit, towards: Point): void {
  unit.onMerge(towards);
  unit.remove(true);
}

/** A unit without a free cell goes into the pocket. */
function place(game: Merge, record: UnitRecord, { x, y }: Point): PlacedUnit | undefined {
  const slot = game.map.findEmptySlot(x, y, record, { skipCheckScreen: true, skipCheckResource: true });
  if (slot) return game.put(record, slot);
  game.pocket?.addUnits(record, { x, y });
  return undefined;
}

export function playMergeSound(merged: { code: string } | { amount: number; stage: number }): void {
  if ('code' in merged) {
    const id = `merge_effect_${merged.code}`;
    if (hasSound('merge', id)) mirvane.audio.playSound(url('merge', id));
    return;
  }
  // Five units of stage 4 make 20 and reach two thresholds, so size 2; units of stage 0 stay at
  // size 0 however many they are.
  const size = SOUND_THRESHOLDS.filter((limit) => merged.amount * merged.stage >= limit).length;
  mirvane.audio.playSound(sizeSound(size));
}
