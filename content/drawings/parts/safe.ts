/*
 * Draws a strong box and its door as two separate strings of art, with layers listed from back to
 * front. The box does not draw the door, so a caller places both, and their zero points differ.
 * Negative y is up.
 */
import { type Art, art, at, body, clip, flat, glow, stroke, times } from '../paint.ts';
import { type Paint, shade } from '../palette.ts';
import { circle, line, num, path, rect } from '../shapes.ts';

const WALL = 0.11;

/** A strong box with an open front; (0, 0) is the middle of its foot. What is in it stands on its floor. */
export const safe = (width = 200, height = 220, inside: Art = '', paint: Paint = 'blue'): string => {
  // Taken from the width alone, so the four walls are equally thick: 22 at width 200. A height
  // under twice this leaves the hollow no room.
  const wall = width * WALL;
  const hollow = rect(-width / 2 + wall, -height + wall, width - 2 * wall, height - 2 * wall, wall * 0.7);
  // Cuts what is inside only at the floor, y = -22 by default; it reaches twice the height up and
  // a full width to each side, so tall things may stick out of the hollow.
  const above = path(`M${num(-width)} ${num(-height * 2)}H${num(width)}V${num(-wall)}H${num(-width)}Z`);
  // The feet come first so that the box covers their upper part; by default they show 13.2 below y
  // = 0.
  return art(
    [-1, 1].map((side) =>
      body(rect(side * width * 0.34 - width * 0.09, -wall * 0.4, width * 0.18, wall, wall * 0.3), 'gold', {
        line: 4,
      }),
    ),
    body(rect(-width / 2, -height, width, height, wall * 1.2), paint, { line: 6, gloss: true }),
    flat(hollow, shade(paint, -0.5), 'dark'),
    clip(hollow, glow(0, -height * 0.42, width * 0.46, 'lemon', 0.5)),
    stroke(hollow, 'gold', wall * 0.46, 'line'),
    stroke(hollow, 'gold', wall * 0.26, 'base'),
    [-1, 1].flatMap((side) =>
      [-1, 1].map((end) =>
        body(
          circle(side * (width / 2 - wall * 0.5), -height / 2 + end * (height / 2 - wall * 0.5), wall * 0.22),
          'gold',
          { line: 2 },
        ),
      ),
    ),
    clip(above, at(0, -wall * 1.35, inside)),
  );
};

/** Its door with the wheel that opens it. (0, 0) is the middle of the hinges, at the left. */
export const safeDoor = (width = 176, height = 196, paint: Paint = 'blue'): string => {
  // Sizes the wheel by width only. The knobs reach 1.54 r, about 68 at width 176, so a door much
  // lower than 0.77 of its width lets them stick out.
  const r = width * 0.25;
  return art(
    [-1, 1].map((end) =>
      body(rect(-width * 0.05, end * height * 0.3 - height * 0.07, width * 0.09, height * 0.14, 6), 'gold', {
        line: 4,
      }),
    ),
    body(rect(0, -height / 2, width, height, width * 0.1), shade(paint, 0.08), { line: 6, gloss: true }),
    stroke(
      rect(width * 0.08, -height / 2 + width * 0.08, width * 0.84, height - width * 0.16, width * 0.06),
      paint,
      5,
      'dark',
      0.8,
    ),
    at(width * 0.52, 0, [
      times(5, (index) =>
        at(
          0,
          0,
          [
            stroke(line([0, 0], [0, -r * 1.34]), 'gold', r * 0.3),
            stroke(line([0, 0], [0, -r * 1.34]), 'gold', r * 0.17, 'base'),
            body(circle(0, -r * 1.36, r * 0.18), 'red', { line: 3 }),
          ],
          { rotate: index * 72 },
        ),
      ),
      stroke(circle(0, 0, r * 0.78), 'gold', r * 0.36),
      stroke(circle(0, 0, r * 0.78), 'gold', r * 0.2, 'base'),
      body(circle(0, 0, r * 0.34), 'gold', { line: 4, gloss: true }),
    ]),
  );
};
