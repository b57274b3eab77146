import type { DrawingSet } from './Drawing.ts';
import { downwards } from './interface.ts';
import * as k from './kit.ts';

// What guides the player: a hand that shows, and bubbles and boxes in which somebody speaks.

/** The fingertip lies a tenth from the left and from the top. */
const HAND = 150;
const hand = k.picture(HAND, HAND, [
  k.at(HAND / 10 + 4, HAND / 10 + 8, k.hand(118, 'ink', 'ink'), { opacity: 0.22 }),
  k.at(HAND / 10, HAND / 10, k.hand(118, 'skin', 'red')),
]);

/** Spreads from the fingertip with every press. */
const click = k.icon(130, 130, [
  k.glow(0, 0, 58, 'lemon', 0.55),
  k.stroke(k.circle(0, 0, 52), 'ink', 9, 'line', 0.2),
  k.stroke(k.circle(0, 0, 52), 'milk', 7, 'shine'),
  k.stroke(k.circle(0, 0, 30), 'milk', 5, 'shine', 0.7),
]);

/** Points down, at what jumps below it. */
const arrow = k.icon(96, 116, [
  k.body(
    k.poly(
      [
        [-17, -48],
        [17, -48],
        [17, 2],
        [40, 2],
        [0, 50],
        [-40, 2],
        [-17, 2],
      ],
      7,
    ),
    'gold',
    { gloss: true, line: 5 },
  ),
]);

const sheet = (shape: k.Shape) => [
  downwards(shape, ['milk', 'shine', 0], ['cream', 'light', 0.45], ['cream', 'light', 1]),
  k.stroke(shape, 'timber', 6),
];

/** The text's box: only its middle stretches, so the seams stand at the ends. */
const box = k.picture(200, 160, [
  sheet(k.rect(5, 5, 190, 150, 30)),
  k.stroke(k.rect(15, 15, 170, 130, 22), 'sand', 3, 'base', 0.8),
]);

/** Its face lies a little low, as the name on it does. */
const face = (inset: number, round: number) =>
  k.rect(4 + inset, 9 + inset, 182 - 2 * inset, 54 - 2 * inset, round);
const plate = k.picture(190, 66, [
  downwards(face(0, 25), ['lemon', 'shine', 0], ['lemon', 'light', 0.5], ['gold', 'light', 1]),
  k.stroke(face(0, 25), 'timber', 5),
  k.stroke(face(6, 19), 'gold', 2.5, 'base', 0.8),
]);

/**
 * From the box towards who speaks, past the end of the name. The edge of the box lies at half its height, and is open
 * there.
 */
const EDGE = 28;
const beak = `M108 ${EDGE}C118 21 116 10 98 3C134 4 162 13 176 ${EDGE}`;
const tail = k.picture(180, 46, [
  k.flat(k.path(`${beak}L176 ${EDGE + 8}L108 ${EDGE + 8}Z`), 'milk', 'shine'),
  k.stroke(k.path(beak), 'timber', 6),
]);

export const sets: DrawingSet[] = [
  { bundle: 'finger', frames: { tutorial_hand_png: hand, tutorial_click_png: click } },
  { bundle: 'merge', frames: { tutorial_arrow: arrow } },
  {
    bundle: 'dialogues_minimal',
    frames: { bg_minimal_png: k.picture(90, 90, sheet(k.rect(4, 4, 82, 82, 30))) },
  },
  {
    bundle: 'dialogues',
    frames: {
      bg_png: box,
      dialogue_name: plate,
      arrow_png: tail,
    },
  },
];
