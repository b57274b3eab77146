/*
 * Draws stone walls, rocks, blocks and pits as strings of SVG markup. Heights run towards negative
 * y from the ground at (0, 0), and what is joined later covers what came before, so the order of
 * the parts belongs to each picture. Uneven stones come from remainders of row and index instead
 * of random numbers, so the same arguments give the same pattern. `ashlars` piles up what `ashlar`
 * draws, while `ring` leaves the drawing of its stones to the caller.
 */
import { corners, FLAT, iso } from '../iso.ts';
import { type Art, art, at, body, clip, flat, stroke, times } from '../paint.ts';
import { type Paint, shade } from '../palette.ts';
import { line, type Point, poly, rect } from '../shapes.ts';

/** Wall surface of fitted field stones, every one of them seen; `bricks` is the calmer surface. */
export const cobbles = (paint: Paint = 'stone', width = 160, height = 160, size = 17): string =>
  clip(
    rect(-width / 2, -height, width, height),
    flat(rect(-width / 2, -height, width, height), paint, 'dark'),
    times(Math.ceil(height / size), (row) => {
      const stones: string[] = [];
      // Each row starts less than one `size` left of the wall, so that the joints do not line up:
      // with 17, row 0 starts at -80, row 1 at -91, row 2 at -85. The clip cuts off what sticks
      // out.
      let x = -width / 2 - ((row * 11) % size);
      for (let index = 0; x < width / 2; index++) {
        // From 1.05 to 1.65 times `size`, so 17.85 to 28.05 for 17. The loop ends because a
        // positive `size` moves `x` on with every stone.
        const wide = size * (1.05 + ((row * 7 + index * 5) % 4) * 0.2);
        const tone = shade(paint, (((row * 3 + index * 7) % 5) - 2) * 0.07 + 0.05);
        // The 2.6 taken off both sides leaves the dark ground visible as joints.
        stones.push(
          body(rect(x, -(row + 1) * size, wide - 2.6, size - 2.6, size * 0.32), tone, { line: 0, depth: 2 }),
        );
        x += wide;
      }
      return stones;
    }),
  );

/** Angular rock that rises from the ground at (0, 0), its ridge `lean` to the side. */
export function crag(width = 60, height = 80, paint: Paint = 'stone', lean = 0, on?: Art): string {
  const w = width / 2;
  // `lean` counts in half widths: 0.5 on a rock 60 wide puts the tip at x = 15.
  const tip: Point = [w * lean, -height];
  const shoulder: Point = [w * (0.5 + lean * 0.5), -height * 0.8];
  const foot: Point = [w * 0.1, w * 0.36];
  // The light and the dark facet share this point and `tip`, so they meet along the ridge without
  // a gap.
  const mid: Point = [w * (0.06 + lean * 0.5), -height * 0.56];
  return body(
    poly(
      [
        [-w, 0],
        [-w * 0.84, -height * 0.42],
        [-w * (0.5 - lean * 0.6), -height * 0.84],
        tip,
        shoulder,
        [w * 0.96, -height * 0.36],
        [w, 2],
        foot,
      ],
      5,
    ),
    paint,
    {
      depth: 4,
      on: [
        flat(
          poly([[-w * 0.84, -height * 0.42], [-w * (0.5 - lean * 0.6), -height * 0.84], tip, mid], 3),
          paint,
          'light',
        ),
        flat(poly([tip, shoulder, [w * 1.2, -height * 0.36], [w * 1.2, w], foot, mid], 3), paint, 'dark'),
        flat(poly([shoulder, [w * 1.2, -height * 0.3], [w * 0.5, -height * 0.26]], 3), paint, 'base', 0.5),
        on,
      ],
    },
  );
}

/** Hewn block of stone on the ground at (0, 0); `size` in cells. */
export const ashlar = (size = 0.24, height = size * 76, paint: Paint = 'stone'): string => {
  const { foot, top } = corners({ w: size, d: size, h: height });
  const left = poly([top.left, top.front, foot.front, foot.left], 3);
  const right = poly([top.front, top.right, foot.right, foot.front], 3);
  const lid = poly([top.left, top.back, top.right, top.front], 3);
  const whole = poly([top.left, top.back, top.right, foot.right, foot.front, foot.left], 4);
  // The left face has no fill of its own: it is what `right` and `lid` leave uncovered of `whole`.
  // The outline comes last, over the edges of the fills.
  return art(
    flat(whole, paint),
    flat(right, paint, 'dark'),
    flat(lid, paint, 'light'),
    stroke(line(top.left, top.front, top.right), paint, 2.4, 'shine', 0.8),
    stroke(line(top.front, foot.front), paint, 2.4, 'light', 0.6),
    stroke(left, paint, 0.5, 'dark', 0.4),
    stroke(whole, paint, 3.2),
  );
};

/** Pile of hewn blocks on the ground at (0, 0): a row of `count`, fewer above. */
export const ashlars = (count = 3, size = 0.24, paint: Paint = 'stone'): string =>
  times(count, (level) =>
    times(count - level, (index) => {
      // Half a block further in on each level: for a count of 3 the factors are -1, 0, 1, then
      // -0.5, 0.5, then 0.
      const step = (index + level / 2 - (count - 1) / 2) * size * 1.08;
      const [x, y] = iso(step, 0);
      return at(
        x,
        y - level * size * 72,
        ashlar(size, size * 76, shade(paint, ((index + level * 2) % 3) * 0.06 - 0.06)),
      );
    }),
  );

/** Square pit in the ground around (0, 0): its two far walls are seen. `size` in cells. */
export function pit(
  size = 1.2,
  depth = 46,
  paint: Paint = 'stone',
  floor: Paint = 'sand',
  inside?: Art,
): string {
  const r = size / 2;
  const rim = poly([iso(-r, r), iso(-r, -r), iso(r, -r), iso(r, r)], 4);
  const [l, b, f] = [iso(-r, r), iso(-r, -r), iso(r, -r)];
  const down = ([x, y]: Point): Point => [x, y + depth];
  // The walls reach down past the front of the opening, so the clip to `rim` is what makes them
  // look sunk; it cuts `inside` too. The rim's own stroke stands outside the clip to keep its full
  // width.
  return art(
    clip(
      rim,
      flat(rim, floor),
      flat(poly([l, b, down(b), down(l)]), paint, 'dark'),
      flat(poly([b, f, down(f), down(b)]), paint),
      [0.34, 0.67].map((part) => [
        stroke(
          line([l[0], l[1] + depth * part], [b[0], b[1] + depth * part], [f[0], f[1] + depth * part]),
          paint,
          2.6,
          'line',
          0.6,
        ),
      ]),
      stroke(line(down(l), down(b), down(f)), paint, 3),
      stroke(line(b, down(b)), paint, 3),
      inside && at(0, depth, inside),
    ),
    stroke(rim, paint, 5),
  );
}

/** Stones standing in a ring on the ground around (0, 0); `make` draws each, the far ones first. */
export const ring = (count: number, r: number, make: (index: number) => Art): string =>
  art(
    Array.from({ length: count }, (_, index) => {
      const angle = ((index + 0.25) / count) * Math.PI * 2;
      // `index` travels along, because sorting by depth changes the order and `make` must still
      // get the stone's own number.
      return { x: Math.cos(angle) * r, y: Math.sin(angle) * r * FLAT, index };
    })
      .sort((a, b) => a.y - b.y)
      .map(({ x, y, index }) => at(x, y, make(index))),
  );
