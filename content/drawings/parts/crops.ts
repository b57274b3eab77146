/*
 * Builds pictures of crops and sweets as strings, from shapes that are painted and then stacked.
 * Pieces are listed from back to front, so the order of arguments decides what covers what.
 * Proportions are mostly fractions of one size argument, which lets a drawing scale as a whole.
 * The functions share no state: a caller places the returned string, and `maize` builds its leaves
 * from `blade` in the same way.
 */
import { iso } from '../iso.ts';
import { type Art, art, at, body, flat, highlight, stroke, times, tube } from '../paint.ts';
import { type Paint, shade } from '../palette.ts';
import { blob, curve, ellipse, line, type Point, path, petal } from '../shapes.ts';
import { leaf } from './plants.ts';

/** Ploughed field of one cell, its soil heaped in ridges along the u axis. */
export const furrows = (count = 3, size = 0.8, paint: Paint = 'earth'): string => {
  // Every ridge ends in a bulge.
  const ends = Array.from({ length: count * 2 + 1 }, (_, index): Point => {
    // Runs from -size / 2 to size / 2 in half-ridge steps. Odd indexes fall on the middle of a
    // ridge and even ones on its borders: with 3 ridges and size 0.8, index 1 gives -0.267, the
    // same v as the first ridge below.
    const v = (index / (count * 2) - 0.5) * size;
    return index % 2 ? [size / 2 + 0.035, v] : [size / 2 - 0.03, v * 0.96];
  });
  // The far end is the near one with both signs turned. That also reverses its order, so the
  // outline runs round the field once without crossing itself.
  const edge = (z: number) =>
    blob([...ends.map(([u, v]) => iso(u, v, z)), ...ends.map(([u, v]) => iso(-u, -v, z))], 0.8);
  const way = (v: number, z: number, inset: number) =>
    curve([iso(-size / 2 + inset, v, z), iso(0, v, z + 1.5), iso(size / 2 - inset, v, z)]);
  // The darker outline at height 0 goes first, and the same outline at height 9 covers all but its
  // lower rim, which reads as the side of the soil.
  return art(
    body(edge(0), shade(paint, -0.2)),
    body(edge(9), paint, {
      depth: 4,
      on: times(count, (index) => {
        const v = ((index + 0.5) / count - 0.5) * size;
        const step = size / count;
        // Grooves lie between two ridges, so the first ridge has none before it and 3 ridges get 2
        // grooves. The light stroke sits 2 higher than the grooves and is shortened at both ends.
        return [
          index > 0 && stroke(way(v - step / 2, 9, 0), paint, step * 34, 'line', 0.6),
          index > 0 && stroke(way(v - step * 0.34, 9, 0), paint, step * 20, 'dark', 0.8),
          stroke(way(v - step * 0.02, 11, size * 0.1), paint, step * 22, 'light', 0.75),
        ];
      }),
    }),
  );
};

/** Long bent leaf of grain or reed from (0, 0) to the right. */
export const blade = (length: number, paint: Paint = 'leaf', width = length * 0.2): string =>
  body(
    path(
      `M0 0C${length * 0.2} ${-length * 0.5} ${length * 0.66} ${-length * 0.62} ${length} ${-length * 0.12}C${length * 0.7} ${-length * 0.62 + width * 1.3} ${length * 0.34} ${-length * 0.5 + width * 1.5} ${width * 0.3} ${width * 0.2}Z`,
    ),
    paint,
    { line: length < 34 ? 2.2 : 2.8, depth: 2 },
  );

/** Strawberry hanging from (0, -r), its centre at (0, 0). */
export const strawberry = (r = 30, paint: Paint = 'red'): string =>
  art(
    body(
      path(
        `M0 ${r * 1.12}C${-r * 0.46} ${r * 0.96} ${-r * 1.12} ${r * 0.1} ${-r * 0.94} ${-r * 0.48}C${-r * 0.76} ${-r * 1.02} ${-r * 0.2} ${-r * 0.86} 0 ${-r * 0.74}C${r * 0.2} ${-r * 0.86} ${r * 0.76} ${-r * 1.02} ${r * 0.94} ${-r * 0.48}C${r * 1.12} ${r * 0.1} ${r * 0.46} ${r * 0.96} 0 ${r * 1.12}Z`,
      ),
      paint,
      {
        line: r < 14 ? 2.2 : 3.2,
        gloss: r > 20,
        on:
          r > 9 &&
          [
            [-0.5, -0.2],
            [0, -0.28],
            [0.5, -0.2],
            [-0.28, 0.16],
            [0.26, 0.16],
            [0, 0.54],
          ].map(([x, y]) => at(x! * r, y! * r, flat(petal(r * 0.2, r * 0.14, 0.8), 'lemon', 'light'))),
      },
    ),
    at(
      0,
      -r * 0.78,
      [-74, 74, -34, 34, 0].map((turn) => at(0, 0, leaf(r * 0.62, r * 0.34, 'leaf'), { rotate: 180 + turn })),
    ),
    r > 12 &&
      tube(
        [
          [0, -r * 0.8],
          [r * 0.12, -r * 1.24],
        ],
        'leaf',
        r * 0.14,
        2.2,
      ),
  );

/** Corn cob that grows from (0, 0) upwards, its husk more or less open. */
export function cob(height = 90, paint: Paint = 'lemon', husk: Paint = 'leaf', open = 34): string {
  const w = height * 0.2;
  const outline = path(
    `M${-w * 0.86} ${-height * 0.1}C${-w * 1.36} ${-height * 0.62} ${-w * 0.66} ${-height} 0 ${-height}C${w * 0.66} ${-height} ${w * 1.36} ${-height * 0.62} ${w * 0.86} ${-height * 0.1}Z`,
  );
  // Hides the exported `grain` inside this function. Since it is a tenth of the height, the number
  // of rows stays the same for every size; a larger cob gets larger grains, not more.
  const grain = w * 0.5;
  const side = (turn: number, long: number) =>
    at(0, 0, leaf(height * long, height * 0.32, husk), { rotate: turn });
  // Two husk leaves come before the cob and two after it, so it sits between them. With `open` at
  // 34 the back pair turns by 47.6 degrees and the front pair by 23.8. Odd rows shift by half a
  // grain to fill the gaps of the even ones.
  return art(
    side(-open * 1.4, 0.62),
    side(open * 1.4, 0.62),
    body(outline, paint, {
      on: times(Math.ceil(height / grain) + 1, (row) =>
        times(5, (column) =>
          stroke(
            ellipse(
              (column - 2 + (row % 2) / 2 - 0.25) * grain,
              -row * grain * 0.9,
              grain * 0.46,
              grain * 0.42,
            ),
            paint,
            height < 50 ? 1.2 : 2,
            'dark',
          ),
        ),
      ),
      line: height < 50 ? 2.6 : 3.4,
    }),
    highlight(
      [
        [-w * 0.56, -height * 0.42],
        [-w * 0.4, -height * 0.78],
      ],
      w * 0.2,
      0.65,
    ),
    side(-open * 0.7, 0.5),
    side(open * 0.7, 0.46),
  );
}

/** Corn plant on the ground at (0, 0): long leaves, a tassel, and what grows at the stalk. */
export const maize = (height = 150, paint: Paint = 'leaf', tassel: Paint = 'straw', on?: Art): string => {
  // `part` and `length` are both fractions of the plant's height. `blade` points to the right, so
  // a negative side is mirrored; the right-hand leaves are a little darker.
  const leafAt = (part: number, length: number, side: number) =>
    at(0, -height * part, blade(height * length, side > 0 ? shade(paint, -0.08) : paint), { flip: side < 0 });
  // The tassel starts at 0.8 of the height and the stalk, drawn over it, ends at 0.82, which hides
  // where the tassel's parts meet. `on` comes last and lies over the leaves.
  return art(
    [-40, 40, -18, 18, 0].map((turn) =>
      at(0, -height * 0.8, body(petal(height * 0.2, height * 0.055), tassel, { line: 2.2 }), {
        rotate: turn,
      }),
    ),
    tube(
      [
        [0, 0],
        [0, -height * 0.82],
      ],
      paint,
      Math.max(5, height * 0.055),
    ),
    leafAt(0.66, 0.3, 1),
    leafAt(0.58, 0.32, -1),
    leafAt(0.34, 0.38, 1),
    leafAt(0.24, 0.38, -1),
    on,
  );
};

/** Striped sugar cane along a way. */
export function candyCane(way: Point[], width = 12, first: Paint = 'red', second: Paint = 'milk'): string {
  const steps: [Point, Point][] = [];
  // Distance from the start of the current segment to the next stripe. `width` must be above 0,
  // because the step that ends the inner loop is a multiple of it.
  let rest = width * 0.4;
  for (let index = 0; index + 1 < way.length; index++) {
    const [a, b] = [way[index]!, way[index + 1]!];
    const [dx, dy] = [b[0] - a[0], b[1] - a[1]];
    const length = Math.hypot(dx, dy);
    // A segment of length 0 is skipped here, before anything is divided by its length, as `rest`
    // is never negative.
    for (; rest < length; rest += width * 1.05) {
      const [x, y] = [a[0] + (dx * rest) / length, a[1] + (dy * rest) / length];
      const [tx, ty] = [(dx / length) * width * 0.5, (dy / length) * width * 0.5];
      // Each end goes 0.55 along the way and 0.94 across it, in half widths, which makes the
      // stripe slant. On a way to the right with width 12, the ends are 3.3 and 5.64 away from the
      // middle.
      steps.push([
        [x - tx * 0.55 - ty * 0.94, y - ty * 0.55 + tx * 0.94],
        [x + tx * 0.55 + ty * 0.94, y + ty * 0.55 - tx * 0.94],
      ]);
    }
    // Carries the remainder over the corner to keep the spacing even. With width 12, a segment of
    // 20 has stripes at 4.8 and 17.4; the next would be at 30, so it comes 10 into the following
    // segment.
    rest -= length;
  }
  return art(
    tube(curve(way, 0.6), second, width),
    steps.map(([a, b]) =>
      stroke(
        {
          ...line(a, b),
          d: `M${a.map((one) => one.toFixed(1)).join(' ')}L${b.map((one) => one.toFixed(1)).join(' ')}`,
        },
        first,
        width * 0.36,
        'base',
      ),
    ),
    at(-width * 0.2, -width * 0.2, stroke(curve(way, 0.6), 'milk', width * 0.16, 'shine', 0.7)),
  );
}

/** Seed or grain lying at (0, 0) with its seam. */
export const grain = (size = 26, paint: Paint = 'gold'): string =>
  at(0, size / 2, [
    body(petal(size, size * 0.78, 0.35), paint, { line: 2.6 }),
    stroke(line([0, -size * 0.22], [0, -size * 0.74]), paint, size * 0.08, 'dark'),
    highlight(
      [
        [-size * 0.2, -size * 0.4],
        [-size * 0.16, -size * 0.62],
      ],
      size * 0.09,
      0.7,
    ),
  ]);

/** Bundle of stalks tied in its middle, on the ground at (0, 0); `head` sits on every stalk. */
export const sheaf = (
  height = 100,
  count = 7,
  stalk: Paint = 'straw',
  head?: Art,
  band: Paint = 'red',
): string => {
  // Orders the stalks from the outside in, so the middle one is drawn last and lies on top. For 7
  // stalks the order is 0, 6, 1, 5, 2, 4, 3, with turns from -31 and 31 down to 0. `count` must be
  // at least 2, as the spread is divided by `count - 1`.
  const turns = Array.from({ length: count }, (_, index) => {
    const order = index % 2 ? count - 1 - (index - 1) / 2 : index / 2;
    return (order / (count - 1) - 0.5) * 62;
  });
  const knot = -height * 0.42;
  // Every stalk is two tubes that meet at the knot. The lower one turns the opposite way, which
  // sends its foot to the same side as its top and gives the sheaf a waist. Outer stalks are
  // shorter, and only an unturned one reaches the ground at 0. The band comes last to cover the
  // joints.
  return art(
    turns.map((turn) =>
      at(
        0,
        knot,
        [
          tube(
            [
              [0, height * 0.42 * (1 - Math.abs(turn) / 160)],
              [0, 0],
            ],
            stalk,
            height * 0.05,
            2.4,
          ),
        ],
        { rotate: -turn * 0.8 },
      ),
    ),
    turns.map((turn) =>
      at(
        0,
        knot,
        [
          tube(
            [
              [0, 0],
              [0, -height * 0.34 * (1 - Math.abs(turn) / 240)],
            ],
            stalk,
            height * 0.045,
            2.4,
          ),
          at(0, -height * 0.26 * (1 - Math.abs(turn) / 240), head),
        ],
        { rotate: turn },
      ),
    ),
    body(
      blob(
        [
          [-height * 0.16, knot - height * 0.05],
          [0, knot - height * 0.02],
          [height * 0.16, knot - height * 0.05],
          [height * 0.16, knot + height * 0.05],
          [0, knot + height * 0.08],
          [-height * 0.16, knot + height * 0.05],
        ],
        0.7,
      ),
      band,
    ),
  );
};
