import { type Art, art, at, bodies, body, flat, stroke, tube } from '../paint.ts';
import { type Paint, shade } from '../palette.ts';
import { around, blob, circle, curve, ellipse, type Point, petal, poly } from '../shapes.ts';
import { leaf } from './plants.ts';

/** Open rose seen from the front; (0, 0) is its centre. */
export const rose = (r = 20, paint: Paint = 'red', leafy = false): string => {
  const thin = r < 14 ? 2 : 2.8;
  const spiral = Array.from({ length: 15 }, (_, index): Point => {
    const angle = index * 0.62 + 2.4;
    const reach = r * (0.08 + index * 0.034);
    return [Math.cos(angle) * reach, Math.sin(angle) * reach];
  });
  return art(
    leafy && [-122, 118, 176].map((turn) => at(0, 0, leaf(r * 1.42, r * 0.8, 'leaf'), { rotate: turn })),
    bodies(
      around(5, 0, 0, r * 0.5).map(([x, y]) => circle(x, y, r * 0.54)),
      shade(paint, -0.12),
      { line: thin },
    ),
    body(circle(-r * 0.04, -r * 0.04, r * 0.66), paint, { line: thin * 0.8, depth: r * 0.1 }),
    stroke(curve(spiral), paint, Math.max(1.7, r * 0.1), 'line', 0.75),
  );
};

/** Little bird sitting on (0, 0), looking to the left. */
export const bird = (
  size = 44,
  paint: Paint = 'water',
  belly: Paint = 'cream',
  options: { wing?: Paint; on?: Art } = {},
): string => {
  const s = size;
  const thin = s < 36 ? 2.4 : 3;
  return art(
    body(
      poly(
        [
          [s * 0.2, -s * 0.44],
          [s * 0.74, -s * 0.6],
          [s * 0.78, -s * 0.4],
          [s * 0.3, -s * 0.16],
        ],
        s * 0.06,
      ),
      shade(paint, -0.12),
      { line: thin },
    ),
    body(
      poly(
        [
          [-s * 0.4, -s * 0.76],
          [-s * 0.66, -s * 0.64],
          [-s * 0.38, -s * 0.56],
        ],
        s * 0.03,
      ),
      'flame',
      { line: thin * 0.9 },
    ),
    bodies([ellipse(0, -s * 0.34, s * 0.4, s * 0.34), circle(-s * 0.18, -s * 0.68, s * 0.29)], paint, {
      line: thin,
      on: flat(ellipse(-s * 0.2, -s * 0.22, s * 0.3, s * 0.3), belly, 'light'),
    }),
    at(
      s * 0.02,
      -s * 0.5,
      body(petal(s * 0.54, s * 0.32, 0.6), options.wing ?? shade(paint, -0.1), { line: thin }),
      {
        rotate: 118,
      },
    ),
    flat(circle(-s * 0.27, -s * 0.72, s * 0.07), 'ink', 'line'),
    flat(circle(-s * 0.29, -s * 0.75, s * 0.026), 'milk', 'shine'),
    options.on,
  );
};

/** Butterfly seen from above; (0, 0) is its middle. */
export const butterfly = (size = 40, paint: Paint = 'flame', spots: Paint = 'lemon'): string => {
  const r = size / 2;
  const thin = size < 34 ? 2.2 : 2.8;
  const side = art(
    body(
      blob([
        [0, r * 0.1],
        [r * 0.3, r * 0.8],
        [r * 0.78, r * 0.7],
        [r * 0.74, r * 0.16],
      ]),
      shade(paint, -0.12),
      { line: thin },
    ),
    body(
      blob([
        [0, 0],
        [r * 0.36, -r * 0.82],
        [r * 1.0, -r * 0.86],
        [r * 0.96, -r * 0.1],
        [r * 0.4, r * 0.2],
      ]),
      paint,
      { line: thin, on: flat(circle(r * 0.66, -r * 0.46, r * 0.2), spots) },
    ),
  );
  return art(
    [-1, 1].map((way) =>
      stroke(
        curve([
          [0, -r * 0.4],
          [way * r * 0.14, -r * 0.8],
          [way * r * 0.3, -r * 0.94],
        ]),
        'ink',
        2,
      ),
    ),
    side,
    at(0, 0, side, { flip: true }),
    tube(
      [
        [0, -r * 0.4],
        [0, r * 0.5],
      ],
      'umber',
      r * 0.16,
      2,
    ),
  );
};

/** Blossoms strewn over an ellipse around (0, 0), the far ones first; `make` draws each. */
export const strewn = (count: number, rx: number, ry: number, make: (index: number) => Art): string =>
  art(
    Array.from({ length: count }, (_, index) => {
      // The golden angle spreads them evenly.
      const angle = index * 2.39996;
      const reach = Math.sqrt((index + 0.5) / count);
      return { x: Math.cos(angle) * reach * rx, y: Math.sin(angle) * reach * ry, index };
    })
      .sort((a, b) => a.y - b.y)
      .map(({ x, y, index }) => at(x, y, make(index))),
  );
