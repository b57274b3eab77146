/*
 * Composes the pictures of the guides: a heap of prizes, a clearing in the fog, a podium and two
 * small signs. Within each picture, later entries cover earlier ones, so shadows and ground come
 * first.
 */
import type { DrawingSet } from './Drawing.ts';
import { wand } from './interface.ts';
import * as k from './kit.ts';

const { at } = k;

/** Everything that the player may get, piled up. */
const heap = k.fitted(330, 280, [
  k.shadow(0, 100, 140, 30),
  at(0, 96, k.coinHeap(230)),
  at(-84, 66, k.sack(76, 'tan', { band: 'red' })),
  at(86, 70, k.sack(66, 'cloth', { band: 'teal' })),
  at(2, 66, k.crate(0.6, 60, 'wood')),
  at(-26, -4, k.gem(34, 'violet')),
  at(34, 6, k.gem(26, 'pink')),
  at(0, -40, k.sparkles(130, 60, 8, 'lemon', 13)),
]);

/** A cloud of fog that magic drives apart, with land behind it. */
const clearing = k.fitted(340, 260, [
  k.body(k.ellipse(0, 58, 128, 56), 'grass', { line: 4 }),
  at(-34, 62, k.tree(70)),
  at(40, 66, k.tree(54)),
  k.body(k.cloud(-104, 20, 62, 46, 9), 'milk', { line: 4 }),
  k.body(k.cloud(108, 26, 58, 42, 9), 'milk', { line: 4 }),
  at(0, -58, [k.glow(0, 0, 80, 'lemon', 0.8), wand(52), k.sparkles(80, 50, 7, 'lemon', 14)]),
]);

/** Three steps of stone, the highest in the middle. */
const podium = k.fitted(330, 190, [
  k.shadow(0, 60, 160, 26),
  [
    [-100, 70, 'slate'],
    [100, 48, 'clay'],
    [0, 120, 'gold'],
  ].map(([x, height, paint], index) => {
    // Every step is 100 wide and ends at y = 66, whatever its height. The gold one, 120 high at x
    // = 0, gets left = -50 and top = 66 - 120 = -54, and its digit is placed 30 below that top.
    // The casts are needed because the rows mix numbers with a text.
    const [left, top] = [(x as number) - 50, 66 - (height as number)];
    return [
      k.body(k.rect(left, top, 100, height as number, 8), paint as k.Paint, { line: 4, depth: 8 }),
      at(left + 50, top + 30, k.letters(['2', '3', '1'][index]!, 40, 'cream', { line: 5 })),
    ];
  }),
]);

/**
 * The keys are the names of the frames; `podium` takes its name from the constant, so renaming
 * that constant renames the frame.
 */
export const sets: DrawingSet[] = [
  {
    bundle: 'guides',
    frames: {
      prizes_heap: heap,
      fog_clearing: clearing,
      podium,
      star: k.icon(76, 76, k.goldStar(33)),
      crystal: k.icon(76, 76, at(0, 32, k.crystal(62, 34, 'violet'))),
    },
  },
];
