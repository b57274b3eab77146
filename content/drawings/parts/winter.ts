/*
 * Draws things of snow and ice as strings of drawing: a row of icicles, a snowball, a heap and a
 * snowed-up gable roof. The pieces share one bluish snow paint as their default, so a scene built
 * from them matches unless a caller passes another. The roof is the one that combines helpers: it
 * works out its corners from a block, hangs the icicles along the lower edge and lays the snow
 * over their tops. Y grows downwards, so heights are negative in the outlines.
 */
import { type Block, corners, iso, wall } from '../iso.ts';
import { type Art, art, at, body, flat, stroke, times, tube } from '../paint.ts';
import { mix, type Paint, shade } from '../palette.ts';
import { blob, circle, curve, ellipse, type Point, poly } from '../shapes.ts';

/** Fallen snow: bluish, so that it keeps its light on white and on green. */
export const snow = mix('white', 'sky', 0.2);

/** Icicles that hang in a row from one point to another. */
export const icicles = (from: Point, to: Point, count = 5, length = 20, paint: Paint = 'ice'): string =>
  times(count, (index) => {
    // The half step keeps icicles off both ends: five of them stand at 0.1, 0.3, 0.5, 0.7 and 0.9
    // of the way.
    const part = (index + 0.5) / count;
    // Lengths vary by a fixed pattern, so the same call gives the same drawing. With five of
    // length 20 they are 15.8, 12.4, 22.6, 19.2 and 15.8; the longest is 1.13 times `length`.
    const size = length * (0.62 + ((index * 3 + count) % 4) * 0.17);
    return at(
      from[0] + (to[0] - from[0]) * part,
      from[1] + (to[1] - from[1]) * part,
      body(
        poly(
          [
            [-size * 0.2, -3],
            [size * 0.2, -3],
            [0, size],
          ],
          2,
        ),
        paint,
        { line: 2.2, depth: 1.5 },
      ),
    );
  });

/** Snowball on the ground at (0, 0). */
export const snowball = (r = 24, paint: Paint = snow): string =>
  at(
    0,
    -r * 0.86,
    body(circle(0, 0, r), paint, {
      on: [
        flat(ellipse(-r * 0.1, r * 0.34, r * 0.16, r * 0.1), paint, 'dark', 0.7),
        flat(ellipse(r * 0.36, -r * 0.1, r * 0.13, r * 0.08), paint, 'dark', 0.7),
        flat(ellipse(r * 0.2, r * 0.66, r * 0.18, r * 0.1), paint, 'dark', 0.7),
      ],
    }),
  );

/** Soft heap of snow on the ground at (0, 0). */
export const drift = (width = 110, height = width * 0.36, paint: Paint = snow, on?: Art): string => {
  // Half the width. The foot sags below the ground line by about a quarter of this, whatever the
  // height.
  const w = width / 2;
  return body(
    blob([
      [-w, 0],
      [-w * 0.78, -height * 0.5],
      [-w * 0.42, -height * 0.62],
      [-w * 0.05, -height],
      [w * 0.4, -height * 0.86],
      [w * 0.66, -height * 0.42],
      [w * 0.94, -height * 0.26],
      [w, 3],
      [w * 0.5, w * 0.24],
      [-w * 0.5, w * 0.26],
    ]),
    paint,
    {
      on: [
        stroke(
          curve([
            [-w * 0.6, -height * 0.16],
            [-w * 0.3, -height * 0.3],
            [-w * 0.02, -height * 0.2],
          ]),
          paint,
          3,
          'dark',
          0.9,
        ),
        stroke(
          curve([
            [w * 0.14, -height * 0.5],
            [w * 0.36, -height * 0.56],
            [w * 0.52, -height * 0.4],
          ]),
          paint,
          3,
          'dark',
          0.9,
        ),
        on,
      ],
    },
  );
};

/** Gable roof under thick snow, its ridge along u, icicles at its eaves. */
export function snowRoof(
  block: Block,
  rise: number,
  options: { over?: number; gable?: Paint; gableArt?: Art; paint?: Paint; thick?: number } = {},
): string {
  const { over = 0.1, gable = 'ice', gableArt, paint = snow, thick = 15 } = options;
  const { u = 0, v = 0, w, d, h, z = 0 } = block;
  // The snow's lower edge lies 4 under the top of the walls and `over` outside them, so it hides
  // the joint.
  const eaves = corners({ ...block, h: h - 4 }, over).top;
  const walls = corners(block).top;
  const high = z + h + rise;
  const [near, far] = [iso(u + w / 2 + over, v, high), iso(u - w / 2 - over, v, high)];
  const behind = iso(u + w / 2 + over, v - d / 2 - over * 0.6, z + h - 2);
  // Order matters, back to front: gable, its art, the far edge of snow, icicles, the slope that
  // covers their roots, and last the near edge.
  return art(
    body(poly([walls.front, walls.right, iso(u + w / 2, v, high - 4)]), shade(gable, -0.1), { depth: 2 }),
    gableArt && wall(block, 'right', at(0, -h, gableArt)),
    tube([near, behind], shade(paint, -0.06), thick),
    icicles(eaves.left, eaves.front, Math.round(w * 9), 20),
    body(poly([eaves.left, eaves.front, near, far], [16, 8, 8, 16]), paint, {
      depth: 11,
      on: [0.3, 0.62].map((part) => {
        // One point on the eaves and one on the ridge, both the same share along the roof: 0.35
        // for the first crease, 0.67 for the second.
        const [a, b] = [eaves.left, far].map((point, index): Point => {
          const other = index ? near : eaves.front;
          return [
            point[0] + (other[0] - point[0]) * (part + 0.05),
            point[1] + (other[1] - point[1]) * (part + 0.05),
          ];
        }) as [Point, Point];
        // Then up the slope by `part`, which puts the creases at 0.3 and 0.62 of its height, on a
        // diagonal.
        const middle: Point = [a[0] + (b[0] - a[0]) * part, a[1] + (b[1] - a[1]) * part];
        return stroke(
          curve([
            [middle[0] - 13, middle[1] - 3],
            [middle[0], middle[1] + 1],
            [middle[0] + 12, middle[1] + 9],
          ]),
          paint,
          3.4,
          'dark',
          0.9,
        );
      }),
    }),
    tube([near, eaves.front], paint, thick),
  );
}
