/*
 * Draws wool: a stitched surface, a ball and a hat with a bobble. Stitches are zigzag lines
 * stacked upwards, and their count is rounded up, so they may run a little past the asked width
 * and height. The hat lays them on its crown when its radius is above 24 and leaves smaller crowns
 * plain; the ball has curved strands of its own instead.
 */
import { type Art, at, body, stroke, times } from '../paint.ts';
import { type Paint, shade } from '../palette.ts';
import { circle, cloud, curve, line, type Point, path, rect } from '../shapes.ts';

/** Rows of stitches, upwards from (0, 0), for surfaces of wool. */
export const knit = (paint: Paint, width = 100, height = 60, size = 9): string =>
  times(Math.ceil(height / size), (row) =>
    stroke(
      line(
        ...Array.from(
          { length: Math.ceil((width / size) * 2) + 1 },
          (_, index): Point => [-width / 2 + (index * size) / 2, -row * size - (index % 2 ? size * 0.42 : 0)],
        ),
      ),
      paint,
      size * 0.24,
      'dark',
      0.85,
    ),
  );

/** Ball of wool; (0, 0) is its centre. */
export const woolBall = (r = 20, paint: Paint = 'coral'): string => {
  // A bowed thread across the ball, turned about its centre. With `r` 20 and `bend` 0.5 it goes
  // from y 10 at the sides to 15 in the middle, and its ends lie outside the circle. Its width
  // stops shrinking at 1.8, which is reached at radius 20.
  const strand = (turn: number, bend: number, plane: 'dark' | 'light') =>
    at(
      0,
      0,
      stroke(
        curve([
          [-r, bend * r],
          [0, bend * r * 1.5],
          [r, bend * r],
        ]),
        paint,
        Math.max(1.8, r * 0.09),
        plane,
      ),
      { rotate: turn },
    );
  // Two windings cross, at -34 and 52 degrees. The light strands lie 0.14 of the radius beside the
  // first two dark ones (0.36 by 0.5, 0.06 by 0.2), so those look raised.
  return body(circle(0, 0, r), paint, {
    line: r < 14 ? 2.4 : 3.2,
    on: [
      [0.5, 0.2, -0.1].map((bend) => strand(-34, bend, 'dark')),
      [-0.36, -0.62].map((bend) => strand(52, bend, 'dark')),
      [0.36, 0.06].map((bend) => strand(-34, bend, 'light')),
    ],
  });
};

/** Knitted hat with a bobble, on a head of radius `r` whose centre is (0, 0). */
export const woollyHat = (r: number, paint: Paint = 'red', trim: Paint = 'cream', band?: Art): string =>
  at(0, -r * 0.32, [
    body(
      path(
        `M${-r} 0C${-r * 1.08} ${-r * 0.86} ${-r * 0.5} ${-r * 1.2} 0 ${-r * 1.2}C${r * 0.5} ${-r * 1.2} ${r * 1.08} ${-r * 0.86} ${r} 0Z`,
      ),
      paint,
      { on: [r > 24 && knit(paint, r * 2.2, r * 1.3, r * 0.26), band] },
    ),
    body(rect(-r * 1.1, -r * 0.28, r * 2.2, r * 0.5, r * 0.22), trim, {
      on: times(9, (index) =>
        stroke(
          line([(index - 4) * r * 0.25, -r * 0.2], [(index - 4) * r * 0.25, r * 0.14]),
          trim,
          Math.max(1.6, r * 0.06),
          'dark',
        ),
      ),
    }),
    body(cloud(0, -r * 1.36, r * 0.36, r * 0.34, 8, 0.3), shade(trim, 0.1), { line: r < 24 ? 2.4 : 3.2 }),
  ]);
