import { type Block, box, wall } from '../iso.ts';
import { type Art, art, at, body, flat, stroke } from '../paint.ts';
import { type Paint, shade } from '../palette.ts';
import { circle, line, rect } from '../shapes.ts';
import { vault } from './wagons.ts';

/** Rubber tyre with its hub cap; (0, 0) is its centre. */
export const tyre = (r = 17, cap: Paint = 'silver'): string =>
  art(
    at(r * 0.14, -r * 0.1, body(circle(0, 0, r), 'ink', { line: 3 })),
    body(circle(0, 0, r), shade('ink', 0.12), { line: 3 }),
    body(circle(0, 0, r * 0.56), cap, { line: 2.4, gloss: r > 14 }),
  );

export interface MotorVanOptions {
  /** Upper and lower half of the body. */
  paint?: Paint;
  lower?: Paint;
  roof?: Paint;
  /** How far the rounded roof rises. */
  rise?: number;
  /** What the long side and the front carry, counted from the middle of the body's lower edge. */
  left?: Art;
  front?: Art;
  tyres?: number;
  cap?: Paint;
}

/** Round-roofed van on the ground at (0, 0), its long side to the lower left, driving to the lower right. */
export const motorVan = (block: Pick<Block, 'w' | 'd' | 'h'>, options: MotorVanOptions = {}): string => {
  const {
    paint = 'cream',
    lower = 'teal',
    roof = paint,
    rise = 22,
    left,
    front,
    tyres = 14,
    cap = 'silver',
  } = options;
  const { w, d, h } = block;
  const [long, wide, belt] = [w * 100, d * 100, h * 0.48];
  const lowerHalf = (width: number) => [
    flat(rect(-width / 2 - 2, -belt, width + 4, belt + 2), lower),
    stroke(line([-width / 2, -belt], [width / 2, -belt]), 'silver', 5),
    stroke(line([-width / 2, -belt], [width / 2, -belt]), 'silver', 2.6, 'light'),
  ];
  return art(
    box({ w, d, h, z: tyres * 0.8 }, paint, {
      left: [lowerHalf(long), left],
      right: [
        lowerHalf(wide),
        flat(rect(-wide / 2 - 2, -8, wide + 4, 9), 'silver'),
        [-0.3, 0.3].map((part) =>
          body(circle(wide * part, -belt * 0.56, wide * 0.11), 'lemon', { line: 2.4 }),
        ),
        front,
      ],
    }),
    vault({ w, d, h, z: tyres * 0.8 }, rise, roof, {
      hoops: 0,
      over: 0.015,
      end: shade(roof, -0.06),
      trim: roof,
    }),
    wall(
      { w, d, h, z: 0 },
      'left',
      [-0.3, 0.3].map((part) => [
        flat(circle(long * part, -tyres, tyres * 1.22), lower, 'line', 0.9),
        at(long * part, -tyres + 1, tyre(tyres, cap)),
      ]),
    ),
  );
};
