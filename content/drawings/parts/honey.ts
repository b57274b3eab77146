/*
 * Draws a bee, running drips, a piece of comb and a dipper as SVG strings. The shapes are
 * independent of each other and scale with the size passed in. Where a row of things should look
 * uneven, lengths or paints are picked by index, so the order of the entries decides the look.
 */
import { type Art, art, at, bodies, body, flat, highlight, stroke, times, tube } from '../paint.ts';
import { type Paint, shade } from '../palette.ts';
import { around, circle, curve, ellipse, type Point, path, petal, poly } from '../shapes.ts';

/** Bee on its way to the left; (0, 0) is its middle. */
export const bee = (size = 30): string => {
  // The numbers below are for a size of 30, where s is 1.
  const s = size / 30;
  return art(
    [-16, 22].map((turn) =>
      at(2 * s, -6 * s, body(petal(20 * s, 15 * s, 0), 'ice', { line: 2.2 }), { rotate: turn }),
    ),
    body(ellipse(0, 0, 15 * s, 10.5 * s), 'lemon', {
      line: 2.6,
      on: [1, 9].map((x) =>
        stroke(
          curve([
            [x * s, -12 * s],
            [(x + 2) * s, 0],
            [x * s, 12 * s],
          ]),
          'ink',
          4.4 * s,
        ),
      ),
    }),
    flat(ellipse(-8 * s, -1.5 * s, 2.2 * s, 3 * s), 'ink', 'line'),
    stroke(
      curve([
        [-10 * s, -8 * s],
        [-13 * s, -14 * s],
        [-17 * s, -14 * s],
      ]),
      'ink',
      2 * s,
    ),
  );
};

/** Something thick that runs down from an edge; (0, 0) is the middle of the edge. */
export const drips = (width = 60, depth = 26, paint: Paint = 'honey', count = 5, bulge = 6): string => {
  // With width 60 and 5 lobes a step is 12: a lobe takes 8.4 of it and the bridge to the next one
  // 3.6.
  const step = width / count;
  const gap = depth * 0.24;
  const lobes = Array.from({ length: count }, (_, index) => {
    const x = -width / 2 + index * step;
    // The lengths repeat after six lobes, and the remainder keeps the index within the table.
    const long = depth * [0.7, 1.2, 0.5, 0.95, 0.62, 1.1][index % 6]!;
    // The last lobe fills its whole step and has no bridge, so it ends exactly at width / 2, where
    // the closing line goes up.
    const end = index === count - 1 ? step : step * 0.7;
    // The curve covers only three quarters of the way to its control points, hence the 1.3: the
    // lobe ends near long.
    return `C${x} ${long * 1.3} ${x + end} ${long * 1.3} ${x + end} ${gap}${index === count - 1 ? '' : `C${x + end} ${gap * 0.3} ${x + step} ${gap * 0.3} ${x + step} ${gap}`}`;
  });
  return body(
    path(
      `M${-width / 2} 0${lobes.join('')}L${width / 2} 0C${width * 0.3} ${-bulge} ${-width * 0.3} ${-bulge} ${-width / 2} 0Z`,
    ),
    paint,
    { line: 2.8, gloss: true },
  );
};

/** Piece of comb: cells of wax around the first one, some of them full; (0, 0) is its centre. */
export const honeycomb = (
  r = 14,
  cells: Point[] = [
    [0, 0],
    [1, 0],
    [0.5, 1],
    [-0.5, 1],
    [-1, 0],
    [-0.5, -1],
    [0.5, -1],
  ],
): string => {
  // Rows are 1.5 r apart and neighbours 1.74 r, close to the square root of 3, as six-sided cells
  // need. Odd rows must use half steps in u: with r = 14, [0.5, 1] lands at (12.18, 21).
  const places = cells.map(([u, v]): Point => [u * r * 1.74, v * r * 1.5]);
  // The wax is drawn with 1.02 r, so neighbouring cells overlap slightly and leave no gaps.
  const cell = ([x, y]: Point, size: number) => poly(around(6, x, y, size), size * 0.12);
  // All the wax goes down before any filling. Of the seven default cells, the ones at index 1 and
  // 4 get the darker filling and no highlight.
  return art(
    bodies(
      places.map((place) => cell(place, r * 1.02)),
      'honey',
      { line: 3.2 },
    ),
    places.map((place, index) => [
      flat(
        cell(place, r * 0.76),
        index % 3 === 1 ? 'honey' : 'lemon',
        index % 3 === 1 ? 'line' : 'base',
        index % 3 === 1 ? 0.6 : 1,
      ),
      index % 3 !== 1 &&
        highlight(
          [
            [place[0] - r * 0.4, place[1]],
            [place[0] - r * 0.1, place[1] - r * 0.4],
          ],
          r * 0.16,
        ),
    ]),
  );
};

/** Honey dipper from its grip's end at (0, 0) upwards, its head dripping or not. */
export const dipper = (length = 70, wet = true, on?: Art): string =>
  art(
    tube(
      [
        [0, 0],
        [0, -length * 0.7],
      ],
      'wood',
      length * 0.1,
    ),
    body(circle(0, 0, length * 0.075), 'wood', { line: 2.6 }),
    times(4, (index) =>
      body(
        ellipse(0, -length * (0.66 + index * 0.1), length * [0.13, 0.18, 0.18, 0.12][index]!, length * 0.065),
        wet && index > 0 ? shade('honey', 0.08) : 'wood',
        { line: 2.6, gloss: wet },
      ),
    ),
    on,
  );
