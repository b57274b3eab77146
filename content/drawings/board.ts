/*
 * Draws what lies over and around the units on the board: bubbles with their tips, locks, marks,
 * arrows and the ground of a stand. Bubble and tip are separate frames that share fill and rim
 * paints, so a pair has to be given the same two colours to look like one piece. The warning
 * variants differ from the plain ones in paint alone.
 */
import type { Drawing, DrawingSet } from './Drawing.ts';
import { downwards, tick } from './interface.ts';
import * as k from './kit.ts';
import { standGround } from './standGround.ts';

const { at, body, clip, flat, icon, picture, stroke } = k;

/** Bubbles over units. All are stretched, so nothing changes across their middle. */
const bubble = (fill: k.Paint, rim: k.Paint): Drawing => {
  // It ends at x 85 and y 84 in a picture of 90; the shade lies 4 lower and so ends at 88, still
  // inside.
  const shape = k.rect(5, 4, 80, 80, 24);
  // A stroke lies half on either side of its outline, so the clip keeps the inner 6.5 of the 13 as
  // a soft inner edge. The dark rim comes last and covers the outermost 2 of that.
  return picture(90, 90, [
    at(0, 4, flat(shape, 'ink', 'line', 0.3)),
    downwards(shape, [fill, 'shine', 0], [fill, 'light', 0.45], [fill, 'light', 0.55], [fill, 'base', 1]),
    clip(shape, stroke(shape, rim, 13, 'light', 0.85)),
    stroke(shape, rim, 4),
  ]);
};
/** The tip of a bubble: it hides the rim where it hangs on. */
const tip = (fill: k.Paint, rim: k.Paint, width = 34): Drawing => {
  // With the usual 34 the tip runs from -17 to 17, and the icon adds 4 on both sides for the line.
  const [left, right] = [-width / 2, width / 2];
  const shape = k.poly(
    [
      [left, -12],
      [right, -12],
      [right, -4],
      [0, 14],
      [left, -4],
    ],
    [0, 0, 0, 5, 0],
  );
  // The strip in the fill colour has to follow the rim-coloured shape, as it covers its upper
  // part. The line starts at y -5 and stays open at the top, so no stroke parts the tip from its
  // bubble.
  return icon(width + 8, 34, [
    flat(shape, rim, 'light'),
    flat(k.rect(left + 2, -12, width - 4, 6), fill, 'base'),
    stroke(k.line([left, -5], [-2, 12.5], [2, 12.5], [right, -5]), rim, 4),
  ]);
};

const unknown = k.unit(
  k.shadow(0, 0, 52),
  at(0, -46, [body(k.cloud(0, 0, 50, 44, 9), 'lilac'), at(0, 2, k.letters('?', 54, 'milk', { line: 6 }))]),
);

const exclamation = (paint: k.Paint) =>
  icon(60, 76, [
    body(k.path('M-10 -32 C-10 -37 10 -37 10 -32 L6 8 C6 12 -6 12 -6 8 Z'), paint, { gloss: true }),
    body(k.circle(0, 24, 9), paint),
  ]);

/**
 * The wide dark bow leaves 3.5 on both sides of the light one. The box is drawn after them because
 * it hides their ends, which reach down to y 2 while the box begins at y -6.
 */
const padlock = icon(72, 84, [
  stroke(k.path('M-17 2 L-17 -14 C-17 -36 17 -36 17 -14 L17 2'), 'silver', 15, 'line'),
  stroke(k.path('M-17 2 L-17 -14 C-17 -36 17 -36 17 -14 L17 2'), 'silver', 8, 'light'),
  body(k.rect(-28, -6, 56, 42, 11), 'gold', { gloss: true }),
  flat(k.circle(0, 11, 6), 'gold', 'line'),
  flat(
    k.poly(
      [
        [-3, 12],
        [3, 12],
        [5, 25],
        [-5, 25],
      ],
      1,
    ),
    'gold',
    'line',
  ),
]);

export const sets: DrawingSet[] = [
  {
    bundle: 'merge',
    frames: {
      background: bubble('parchment', 'wood'),
      background_warning: bubble('rose', 'red'),
      pointer: tip('parchment', 'wood', 44),
      pointer2: tip('parchment', 'wood'),
      pointer2_warning: tip('rose', 'red'),
      pickaxe: icon(96, 96, at(-7, 38, k.pickaxe(74), { rotate: 12 })),
      prize_exclamation: exclamation('flame'),
      prize_exclamation_off: exclamation('silver'),
      bp_crystal_png: icon(60, 76, at(0, 32, k.crystal(62, 34, 'violet'))),
      unit_lock_png: padlock,
      next_arrow: icon(
        56,
        52,
        body(
          k.poly(
            [
              [-24, -9],
              [0, -9],
              [0, -22],
              [24, 0],
              [0, 22],
              [0, 9],
              [-24, 9],
            ],
            4,
          ),
          'honey',
        ),
      ),
      customer_check_mark_bg: icon(64, 64, [body(k.circle(0, 0, 28), 'parchment')]),
      customer_check_mark: icon(64, 64, tick(20)),
      stand_ground: standGround(k.mix('grass', 'leaf', 0.2), {
        rim: k.mix('grass', 'leaf', 0.5),
        cliff: k.mix('earth', 'clay', 0.4),
        growing: [k.at(-44, 0, k.grass(16)), k.at(40, 10, k.grass(18))],
      }),
      unit_unknown: unknown,
    },
  },
];
