/*
 * Two animated pictures built from drawn parts: a clock whose hands turn, and a burst of light
 * that grows and fades. The movements name the parts by their keys, so a renamed part needs its
 * movement renamed too. Both rigs leave here only through the list at the end.
 */
import * as k from '../drawings/kit.ts';
import { poses, spin } from './moves.ts';
import { movement, type Rig, type SkeletonSet } from './rig.ts';

/**
 * Stands upright on its joint and reaches 3 beyond it: length 14 spans y from -14 to 3, so a turn
 * goes about the clock's centre.
 */
const hand = (length: number, width: number) =>
  k.flat(k.rect(-width / 2, -length, width, length + 3, width / 2), 'ink', 'base');

const clock: Rig = {
  size: [60, 66],
  parts: {
    face: {
      art: [
        k.body(k.rect(-6, -33, 12, 12, 4), 'gold', { line: 3 }),
        k.body(k.circle(0, 2, 26), 'gold', { line: 3.5, depth: 4 }),
        k.flat(k.circle(0, 2, 18), 'milk', 'light'),
      ],
    },
    short: { at: [0, 2], art: hand(9, 5), turn: 40 },
    long: { at: [0, 2], art: hand(14, 4) },
  },
  animations: { animation: movement(3, spin('long'), spin('short')) },
};

const RAYS = 10;
/**
 * A wedge 4 wide near the centre and 22 wide at its far end, repeated every 36 degrees; index 3 is
 * turned by 108.
 */
const burst = k.times(RAYS, (index) =>
  k.at(
    0,
    0,
    k.flat(
      k.poly([
        [-11, -118],
        [11, -118],
        [2, -26],
        [-2, -26],
      ]),
      'lemon',
      'light',
      0.8,
    ),
    { rotate: (index * 360) / RAYS },
  ),
);

/** Light bursts where the ingredients arrive. */
const highlight: Rig = {
  size: [240, 240],
  parts: {
    glow: { art: k.glow(0, 0, 100, 'lemon'), light: true },
    rays: { art: burst, light: true },
    stars: {
      art: k.ring(6, 84, (index) =>
        k.at(0, 0, k.body(k.star(0, 0, 13), 'gold', { line: 2.6 }), { rotate: index * 24 }),
      ),
    },
  },
  animations: {
    animation: movement(
      0.7,
      poses('glow', [0, { scale: 0.2, opacity: 0 }], [0.15, { scale: 1 }], [0.7, { scale: 1.1, opacity: 0 }]),
      poses(
        'rays',
        [0, { scale: 0.2, opacity: 0 }],
        [0.2, { turn: 8 }],
        [0.7, { scale: 1.2, turn: 26, opacity: 0 }],
      ),
      poses(
        'stars',
        [0, { scale: 0.1, opacity: 0 }],
        [0.12, {}],
        [0.7, { scale: 1.25, turn: -18, opacity: 0 }],
      ),
    ),
  },
};

export const sets: SkeletonSet[] = [
  { bundle: 'ordericon', skeletons: { order_timer_icon: clock } },
  { bundle: 'orderswindow', skeletons: { ow_rewards_highlight_json: highlight } },
];
