import { getDistanceChebyshev, type Point } from '../../engine/geometry.ts';
import type { Unit } from '../../map2d/Unit.ts';
import { mirvane } from '../../mirvane.ts';
import { MERGE } from '../game/events.ts';
import { findLargestGroup } from '../game/largestGroup.ts';
import type { Merge } from '../game/Merge.ts';
import { describeMerge } from '../hints/hintContents.ts';
import type { AdviceOptions } from './AdviceMove.ts';
import { MIN_UNITS } from './ways/kindWays.ts';

/** So many seconds more the player has to find what he was led to. */
const LINGERING = 10;

/** Shows equal units that merge as they are, and tells what becomes of them. */
export function leadToMerge(game: Merge, units: readonly (Unit & Point)[]): void {
  showMerge(game, units, MIN_UNITS);
  const [unit] = units as [Unit];
  const { code, stage } = unit;
  game.centerHint.create({
    text: unit.getKey(),
    items: describeMerge({ code, stage }, unit.getMergeUnit()!),
  });
}

/** Shows where most of them lie together, and how they are brought to merge. */
export function showMerge(game: Merge, units: readonly (Unit & Point)[], minUnits: number): void {
  const { advice, map } = game;
  const alike = units.filter((unit) => unit.equals(units[0]));
  const { code, stage, x, y } = findLargestGroup(map, alike)[0] as Unit & Point;
  const nearest = [...alike].sort(
    (a, b) => getDistanceChebyshev({ x, y }, a) - getDistanceChebyshev({ x, y }, b),
  );
  const group = nearest.slice(0, minUnits).map((unit) => ({ x: unit.x, y: unit.y }));
  advice.trigger('overlook', group);
  point(game, { x, y }, MERGE, { targets: { code, stage }, near: { x, y }, minUnits });
}

/** Points at the cell, and shows what the player does there. */
export function point(game: Merge, { x, y }: Point, type?: string, options?: AdviceOptions): void {
  const { advice, map } = game;
  // It would take the finger along when it ends.
  advice.stopHint();
  map.onAddTarget(x, y);
  if (!type) return;
  advice.setLogic(type, options);
  startLeading(game);
}

/** After two looks the hint stays on until the player acts, or has had time enough. */
function startLeading(game: Merge): void {
  const { advice } = game;
  const { logics } = advice;
  const linger = (seconds: number): void => {
    if (!advice.hintActive || advice.logics !== logics) return;
    // Whoever has opened a window is at something else.
    if (seconds === 0 || mirvane.meta.isFocused()) advice.stopHint();
    else game.setTimeout(() => linger(seconds - 1), 1000);
  };
  advice.startHint({
    callback: () => {
      advice.inactiveHintRunning = true;
      linger(LINGERING);
    },
  });
}
