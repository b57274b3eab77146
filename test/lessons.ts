/*
 * Supplies small boards on which the lessons of the merge game can be tried, and hands that carry
 * out the advice. `lessonBoard` turns the letters of a lesson into a `MergeBoard` with fog
 * regions, and `follow` does on the opened game what an `AdviceMove` points at, by drag, click,
 * button or opened fog.
 */
import type { Point } from '../src/engine/geometry.ts';
import type { AdviceMove } from '../src/merge/advice/AdviceMove.ts';
import type { FogBlock } from '../src/merge/fogs/FogBlock.ts';
import type { Merge } from '../src/merge/game/Merge.ts';
import type { MergeBoard } from './mergeGame.ts';
import { pressFirstButton } from './pressFirstButton.ts';

/** What each lesson is about. */
export const lessonRows = {
  wheat_3: ['aaabbccdd', '.........'],
  dishes_0: ['dd.w.....', '.........', '.........'],
  openfog2: ['mmmmm....', '.........'],
  wood_1: ['..s..tt..', '.........', '.........'],
  wood_2: ['..u......', '.........', '.........'],
  story_fog_fog4_0: ['ttttt....', '.........'],
  build_wood_2: ['.h.......', '.........'],
  woodgenerator_1: ['.........', '...g.....', '.........', '.........'],
  crystal_use: ['kkk..ee..', '.........'],
} satisfies Record<string, string[]>;

/**
 * A '.' has no entry here, so its cell stays empty.
 */
export const lessonLegend: MergeBoard['legend'] = {
  a: 'wheat_0',
  b: 'wheat_1',
  c: 'wheat_2',
  d: 'dwarf_1',
  w: 'wheat_3',
  m: 'wands_0',
  s: 'woodsource_1',
  t: 'wood_0',
  u: { code: 'woodsource', stage: 1, mined: 1 },
  g: 'woodgenerator_0',
  k: 'crystal_2',
  e: 'woodchest_1',
  h: { code: 'wood', stage: 2, unbuilt: true },
};

/** The last cell lies under the fog that a lesson opens; so many cells of open land surround the rest. */
export function lessonBoard(
  name: keyof typeof lessonRows,
  around = 0,
  own: readonly string[] = lessonRows[name],
): MergeBoard {
  // With `around` 1, the three rows of nine letters of `wood_1` become five rows of eleven, and a
  // unit at 2_0 moves to 3_1.
  const side = '.'.repeat(around);
  const middle = own.map((row) => side + row + side);
  const empty = Array<string>(around).fill('.'.repeat(middle[0]!.length));
  const rows = [...empty, ...middle, ...empty];
  const cells = rows.flatMap((row, y) => [...row].map((_, x) => ({ x, y })));
  const fog0 = { positions: cells.slice(0, -1) };
  // Cells are listed row by row, so the last one is the bottom right corner. It alone makes up
  // `fog2`; the others belong to `fog0` and, as the same object, to `fog4_0`.
  const head = cells.at(-1)!;
  const regions = { fog0, fog2: { positions: [head], head }, fog4_0: fog0 };
  return { rows, legend: lessonLegend, content: { regions } };
}

/**
 * `from` must hold a unit.
 */
export function dragUnit({ map }: Merge, from: Point, to: Point): void {
  const unit = map.getUnit(from.x, from.y)!;
  unit.handleDragStart();
  unit.handleDragMove(to.x, to.y);
  unit.handleDragEnd();
}

/** Does what the finger shows. */
export function follow(game: Merge, { cells = [], fogView }: AdviceMove): void {
  // One cell at least is needed, even for fog. A second one means a drag.
  const [from, to] = cells as [Point, Point?];
  const unit = game.map.getUnit(from.x, from.y);
  // Looked up before anything is done, since a unit with a worker is not clicked: it is sped up if
  // the tutorial asks for that, and otherwise left alone. Without a worker, each way of touching
  // is tried only if the one before it reported nothing.
  const worker = unit && game.workers.findAssigned(unit);
  if (fogView) (game.map.getFog(from.x, from.y)!.fogBlock as FogBlock).open();
  else if (to) dragUnit(game, from, to);
  else if (game.tutorial.checkTypes(['speedup'])) worker?.speedUp();
  else if (unit && !worker && !unit.handleClick() && !unit.onTouchBeginEvent()) pressFirstButton(unit);
}
