/*
 * Draws title ribbons, a pack of coins and a small chest, and assigns them to the bundles that
 * show them. The ribbon is made twice from one function, differing in how far it is raised; the
 * others are made once.
 */
import type { Drawing, DrawingSet } from './Drawing.ts';
import * as k from './kit.ts';
import { royalChest } from './units/chests.ts';

const { at, body } = k;

/** A band of cloth with folded ends, for a title so far above its middle. */
const ribbon = (up: number): Drawing => {
  // The tail spans y from -`up` to 72 - `up`, 38 lower at its top than the front band, with a
  // notch 16 deep.
  const tail = (side: number) =>
    body(
      k.poly(
        [
          [side * 116, -24 - up + 24],
          [side * 176, -24 - up + 24],
          [side * 160, 12 - up + 24],
          [side * 176, 48 - up + 24],
          [side * 116, 48 - up + 24],
        ],
        3,
      ),
      k.shade('violet', -0.14),
    );
  // Tails go first: their inner ends start at 116, and the front band, reaching 154, covers them.
  return k.icon(364, 150, [
    [-1, 1].map(tail),
    body(k.rect(-154, -38 - up, 308, 76, 12), 'violet', { line: 4, gloss: true }),
    k.stroke(k.line([-142, 27 - up], [142, 27 - up]), 'gold', 3, 'light'),
  ]);
};

/**
 * The plate comes last, over the feet of the sack and heaps; its light line is inset by 9 all
 * round.
 */
const coinsPack = k.icon(290, 340, [
  k.glow(0, -30, 140, 'lemon', 0.6),
  k.shadow(0, 84, 106, 18),
  at(0, 86, k.sack(168, 'violet', { band: 'gold', filling: k.coinHeap(80) })),
  at(-78, 88, k.coinHeap(96)),
  at(80, 92, k.coinHeap(84)),
  at(-10, 124, [
    body(k.rect(-118, -33, 236, 66, 26), 'violet', { line: 4 }),
    k.stroke(k.rect(-109, -24, 218, 48, 18), 'violet', 3, 'light'),
  ]),
]);

export const sets: DrawingSet[] = [
  { bundle: 'chesttime', frames: { purple_ribbon: ribbon(17) } },
  { bundle: 'boosttime', frames: { purple_ribbon: ribbon(23), coins_pack: coinsPack } },
  {
    bundle: 'reward_icons',
    frames: { treasure_chest_png: k.fitted(86, 86, at(0, 0, royalChest(), { scale: 0.5 })) },
  },
];
