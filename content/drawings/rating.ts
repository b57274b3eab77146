import type { DrawingSet } from './Drawing.ts';
import { at, body, fitted, flat, glow, leaf, type Paint, star } from './kit.ts';

const golden = (r: number, paint: Paint = 'gold') => [
  glow(0, 0, r * 1.4, 'lemon', 0.5),
  body(star(0, 0, r), paint, {
    gloss: true,
    depth: 8,
    on: flat(star(-r * 0.12, -r * 0.12, r * 0.55), paint, 'light', 0.7),
  }),
];

/** Five stars in an arc, the middle one the largest, on a twig of leaves. */
const stars = fitted(560, 220, [
  [-1, 1].map((side) =>
    [0, 1, 2].map((index) =>
      at(side * (60 + index * 78), 44 + index * 12, leaf(70, 34, index % 2 ? 'leaf' : 'grass'), {
        rotate: side * (70 + index * 14),
      }),
    ),
  ),
  [-1, 1].map((side) => at(side * 204, 46, golden(46), { rotate: side * 16 })),
  [-1, 1].map((side) => at(side * 112, 10, golden(58), { rotate: side * 8 })),
  at(0, -12, golden(74)),
]);

export const sets: DrawingSet[] = [{ bundle: 'rate_window', frames: { stars_png: stars } }];
