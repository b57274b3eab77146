/*
 * Draws goods and household things as strings of SVG, from barrels, chests and coins to pots,
 * carts and candles. Pieces are listed from back to front, and contents are put in before the
 * front that should hide their lower part. Boxy things hand flat side art to `box`, with 100 units
 * of side for one cell, while the others are outlines around their own (0, 0). Some build on their
 * neighbours: `chest` gets its vault from `closedLid`, `cart` sets two wheels and `gift` ends with
 * a `bow`. Edged bands are two strokes, a wide one and a narrower 'base' one over it.
 */
import { box, cylinder, FLAT, hoops, iso, wall } from '../iso.ts';
import { type Art, art, at, body, flat, glow, highlight, stroke, times, tube } from '../paint.ts';
import { type Paint, shade } from '../palette.ts';
import { blob, circle, curve, drop, ellipse, line, type Point, path, poly, rect, star } from '../shapes.ts';
import { planks } from './building.ts';
import { moving } from './motion.ts';

/** Spoked wheel; (0, 0) is its centre, `wide` below 1 turns it away. */
export const wheel = (r: number, paint: Paint = 'wood', spokes = 6, wide = 1): string =>
  at(
    0,
    0,
    [
      times(spokes / 2, (index) =>
        at(
          0,
          0,
          [
            stroke(line([0, -r], [0, r]), paint, r * 0.26),
            stroke(line([0, -r], [0, r]), paint, r * 0.13, 'base'),
          ],
          { rotate: (index * 360) / spokes },
        ),
      ),
      stroke(circle(0, 0, r * 0.88), paint, r * 0.3 + 5),
      stroke(circle(0, 0, r * 0.88), paint, r * 0.3, 'base'),
      stroke(circle(-r * 0.03, -r * 0.04, r * 0.94), paint, r * 0.07, 'light'),
      body(circle(0, 0, r * 0.25), 'iron', { line: 2.6 }),
    ],
    { scale: [wide, 1] },
  );

/** Barrel on the ground at (0, 0). */
export function barrel(
  height = 60,
  paint: Paint = 'wood',
  hoop: Paint = 'iron',
  lid: Paint = shade(paint, 0.2),
): string {
  // Radius at lid and foot; the belly swells beyond it.
  const r = height * 0.34;
  // The control points at 1.34 of `r` pull the sides out, but a curve stays inside its control
  // points: halfway up the side lies at about 1.26 of `r`. The bottom sags below 0 as the near rim
  // of a round foot would.
  const belly = path(
    `M${-r} ${-height}C${-r * 1.34} ${-height * 0.66} ${-r * 1.34} ${-height * 0.34} ${-r} 0C${-r * 0.6} ${r * 0.72} ${r * 0.6} ${r * 0.72} ${r} 0C${r * 1.34} ${-height * 0.34} ${r * 1.34} ${-height * 0.66} ${r} ${-height}Z`,
  );
  // The seams between the staves bend with the belly by moving 1.3 times as far from the middle at
  // half height: for r 20.4 the outer right one runs from 13.5 to 17.5 and back. The lid is drawn
  // last because it must cover the straight upper edge of the belly.
  return art(
    body(belly, paint, {
      on: [
        [-0.62, -0.2, 0.24, 0.66].map((part) =>
          stroke(
            curve([
              [r * part, -height],
              [r * part * 1.3, -height * 0.5],
              [r * part, r * 0.6],
            ]),
            paint,
            2,
            'line',
            0.55,
          ),
        ),
        hoops(r * 1.32, [height * 0.72, height * 0.2], hoop, height * 0.09),
      ],
    }),
    at(0, -height, body(ellipse(0, 0, r, r * FLAT), lid, { line: 3, depth: 3 })),
  );
}

/** Wooden crate on the ground at (0, 0); `size` in cells. */
export function crate(size = 0.4, height = size * 90, paint: Paint = 'wood', filling?: Art): string {
  // Width and depth are equal, which is why one piece of side art can serve both visible sides
  // below.
  const block = { w: size, d: size, h: height };
  // Side art is measured in drawing units and not in cells: a crate of 0.4 cells has sides 40
  // wide.
  const w = size * 100;
  // Three rows of boards with an upright post near either end. The posts stand 3 units in from the
  // edge, so that their 8 units of width mostly stay on the side.
  const side = art(
    planks(paint, w, height, height / 3),
    [
      [
        [-w / 2 + 3, 0],
        [-w / 2 + 3, -height],
      ],
      [
        [w / 2 - 3, 0],
        [w / 2 - 3, -height],
      ],
    ].map(([a, b]) => [
      stroke(line(a as Point, b as Point), paint, 8),
      stroke(line(a as Point, b as Point), paint, 5, 'light'),
    ]),
  );
  // With a filling, a dark area is laid on the top and the contents go over it, so the crate looks
  // open; without one the box keeps its plain top. The dark area reaches size / 2.5 from the
  // middle where the box reaches size / 2, which leaves a rim of a tenth of the size: 0.04 cells
  // for a crate of 0.4.
  return art(
    box(block, paint, { left: side, right: side }),
    filling && [
      at(
        0,
        -height,
        body(
          poly(
            [
              iso(-size / 2.5, size / 2.5),
              iso(size / 2.5, size / 2.5),
              iso(size / 2.5, -size / 2.5),
              iso(-size / 2.5, -size / 2.5),
            ],
            3,
          ),
          shade(paint, -0.4),
          { line: 2 },
        ),
      ),
      at(0, -height, filling),
    ],
  );
}

/** Tied sack on the ground at (0, 0). `filling` looks out of the open top instead of the knot. */
export function sack(
  height = 60,
  paint: Paint = 'cloth',
  options: { band?: Paint; filling?: Art; on?: Art } = {},
): string {
  // `band` colours the string around the knot and has no effect once there is a filling.
  const { band = 'red', filling, on } = options;
  // Half the width, roughly: the belly bulges out to 1.06 of it near the ground.
  const w = height * 0.42;
  // The filling or the gathered cloth comes first, so the belly drawn after it hides its lower
  // end. The last piece closes the neck over both: a thick roll of the sack's own cloth when it is
  // open, a thinner string in `band` when it is tied. Art passed as `on` is centred at 0.3 of the
  // height, between belly and neck.
  return art(
    filling
      ? at(0, -height * 0.76, filling)
      : body(
          blob(
            [
              [-w * 0.3, -height * 0.74],
              [-w * 0.66, -height * 0.98],
              [-w * 0.1, -height * 0.92],
              [w * 0.2, -height],
              [w * 0.7, -height * 0.92],
              [w * 0.3, -height * 0.72],
            ],
            0.8,
          ),
          paint,
        ),
    body(
      blob(
        [
          [-w * 0.36, -height * 0.76],
          [w * 0.36, -height * 0.76],
          [w * 0.92, -height * 0.44],
          [w * 1.06, -height * 0.08],
          [w * 0.5, height * 0.06],
          [-w * 0.5, height * 0.06],
          [-w * 1.06, -height * 0.08],
          [-w * 0.92, -height * 0.44],
        ],
        0.9,
      ),
      paint,
      {
        on: [
          stroke(
            curve([
              [-w * 0.16, -height * 0.72],
              [-w * 0.4, -height * 0.5],
            ]),
            paint,
            2.6,
            'dark',
          ),
          stroke(
            curve([
              [w * 0.14, -height * 0.72],
              [w * 0.34, -height * 0.46],
            ]),
            paint,
            2.6,
            'dark',
          ),
        ],
      },
    ),
    on && at(0, -height * 0.3, on),
    filling
      ? tube(
          [
            [-w * 0.5, -height * 0.78],
            [0, -height * 0.72],
            [w * 0.5, -height * 0.78],
          ],
          paint,
          height * 0.1,
        )
      : tube(
          [
            [-w * 0.4, -height * 0.75],
            [0, -height * 0.71],
            [w * 0.4, -height * 0.75],
          ],
          band,
          height * 0.07,
          2.4,
        ),
  );
}

/** Vaulted lid over a box whose upper edges run from `l` by `f` to `r`. */
function closedLid(
  l: Point,
  f: Point,
  r: Point,
  up: number,
  paint: Paint,
  metal: Paint,
  band: number,
): string {
  // Middle of the short edge from `f` to `r`, over which the round end of the lid rises.
  const middle: Point = [(f[0] + r[0]) / 2, (f[1] + r[1]) / 2];
  // Thirteen points of a half ellipse over that short edge. At angle 0 the cosine is 1 and the
  // point is exactly `f`; at half a turn it is -1 and the point is `r`. The seventh lies `up`
  // above the middle. Meeting both corners exactly is what makes the lid fit the box without a
  // gap.
  const arch = Array.from({ length: 13 }, (_, index): Point => {
    const angle = (index / 12) * Math.PI;
    return [
      middle[0] + Math.cos(angle) * (f[0] - middle[0]),
      middle[1] + Math.cos(angle) * (f[1] - middle[1]) - Math.sin(angle) * up,
    ];
  });
  // Step from the near end of the lid to its far end; adding it to a point of the near arch gives
  // the matching point of the far one.
  const [dx, dy] = [l[0] - f[0], l[1] - f[1]];
  // The vault is seen as far as its outline, where it runs along the chest.
  const height = (point: Point) => point[1] * dx - point[0] * dy;
  // `height` is a cross product: points on one line parallel to the chest's long edge share a
  // value, and it grows with the distance above that edge. The largest value therefore marks where
  // the vault turns out of view. The strict comparison keeps the earlier point when two are equal.
  const top = arch.reduce((best, point, index) => (height(point) > height(arch[best]!) ? index : best), 0);
  // From `f` up to the turning point, which itself is included so that the surface reaches the
  // outline.
  const seen = arch.slice(0, top + 1);
  // The visible part of the arch moved along the chest: 0 gives the near end, 1 the far end, and
  // values between them give a band across the lid.
  const along = (part: number) => seen.map(([x, y]): Point => [x + dx * part, y + dy * part]);
  // The surface goes along the near arch and back along the far one; without the reversal its
  // sides would cross. The bands at 0.14 and 0.86 continue those on the front of `chest`, which
  // sit at -0.36 and 0.36 from the middle, thus 0.14 of the width from either end. The metal
  // around the near arch comes last and covers the ends of the surface.
  return art(
    body(poly(arch), shade(paint, -0.16)),
    body(poly([...along(0), ...along(1).reverse()], 1), shade(paint, 0.08), {
      on: [2, 4].map((index) => {
        // The visible arch may be shorter than five points, so a missing point has to be skipped
        // and its seam left out.
        const point = seen[index];
        return point && stroke(line(point, [point[0] + dx, point[1] + dy]), paint, 2.2, 'line', 0.5);
      }),
    }),
    [0.86, 0.14].map((part) => [
      stroke(curve(along(part)), metal, band),
      stroke(curve(along(part)), metal, band * 0.6, 'base'),
    ]),
    stroke(curve(arch), metal, band * 0.8),
    stroke(curve(arch), metal, band * 0.45, 'base'),
  );
}

/** Treasure chest on the ground at (0, 0); `coffer` makes open ones. */
export function chest(
  width = 90,
  paint: Paint = 'wood',
  options: { metal?: Paint; gem?: Paint } = {},
): string {
  const { metal = 'gold', gem = 'red' } = options;
  // Width and depth in cells, both from the drawn width, so the chest keeps its proportions: a
  // width of 90 gives about 0.73 by 0.47 cells.
  const [w, d] = [width / 123, width / 190];
  const h = width * 0.36;
  const block = { w, d, h };
  // Two upright bands on the front. For a width of 90 the strokes are 9 and 5.4 wide, so 1.8 of
  // the wider one shows on either side as an edge. The places must agree with those in
  // `closedLid`, or the bands would break at the rim.
  const bands = (height: number) =>
    [-0.36, 0.36].map((part) => [
      stroke(line([w * 100 * part, 0], [w * 100 * part, -height]), metal, width * 0.1),
      stroke(line([w * 100 * part, 0], [w * 100 * part, -height]), metal, width * 0.06, 'base'),
    ]);
  // Left, front and right corner of the box at its upper edge. The same three points carry the lid
  // and the metal rim, which keeps them joined whatever the width.
  const [l, f, r] = [iso(-w / 2, d / 2, h), iso(w / 2, d / 2, h), iso(w / 2, -d / 2, h)];
  // The box is made without a top because the lid stands over it. The metal rim follows the lid,
  // since it has to hide the seam between the two. The lock comes last and goes through `wall`,
  // which sets it on the left side of the same block; with a width of 90 it reaches about 8 units
  // above its place and 14 below, so it bridges the seam.
  return art(
    box(block, paint, {
      left: [planks(paint, w * 100, h, h / 3), bands(h)],
      right: planks(paint, d * 100, h, h / 3),
      roofless: true,
    }),
    closedLid(l, f, r, width * 0.3, paint, metal, width * 0.1),
    stroke(line(l, f, r), metal, width * 0.09),
    stroke(line(l, f, r), metal, width * 0.055, 'base'),
    wall(
      block,
      'left',
      at(0, -h + 2, [
        body(
          poly(
            [
              [-width * 0.1, -width * 0.09],
              [width * 0.1, -width * 0.09],
              [width * 0.1, width * 0.08],
              [0, width * 0.16],
              [-width * 0.1, width * 0.08],
            ],
            3,
          ),
          metal,
          { line: 2.6 },
        ),
        body(circle(0, 0, width * 0.04), gem, { line: 1.8 }),
      ]),
    ),
  );
}

/** Coin seen from the front; (0, 0) is its centre. */
export const coin = (r: number, paint: Paint = 'gold', mark?: Art): string =>
  art(
    at(r * 0.07, r * 0.09, body(circle(0, 0, r), shade(paint, -0.22), { line: r < 14 ? 2.2 : 3.2 })),
    body(circle(0, 0, r), paint, { line: r < 14 ? 2.2 : 3.2, depth: r * 0.1 }),
    stroke(circle(0, 0, r * 0.72), paint, Math.max(1.6, r * 0.09), 'dark', 0.9),
    mark ?? flat(star(0, 0, r * 0.5), paint, 'dark', 0.9),
    highlight(
      [
        [-r * 0.62, -r * 0.3],
        [-r * 0.3, -r * 0.62],
      ],
      Math.max(1.6, r * 0.11),
      0.95,
    ),
  );

/** Coins stacked on the ground at (0, 0). */
export const coinStack = (count: number, r = 20, paint: Paint = 'gold'): string =>
  times(count, (index) =>
    at(((index * 5) % 4) - 1.5, -index * r * 0.34, cylinder(r, r * 0.26, paint, { line: 2.6 })),
  );

/** Coins of a heap from back to front: place, turn and how much of their face is seen. */
const heaped: [x: number, y: number, turn: number, wide: number][] = [
  [-0.06, -0.42, -18, 0.86],
  [0.14, -0.33, 24, 0.5],
  [-0.22, -0.28, 12, 0.62],
  [0.02, -0.24, -8, 0.94],
  [0.3, -0.14, 38, 0.72],
  [-0.36, -0.08, -30, 0.8],
  [-0.13, -0.08, 16, 0.56],
  [0.14, -0.05, -22, 0.9],
  [0.38, 0.03, 8, 0.5],
  [-0.27, 0.07, 4, 0.48],
  [0.02, 0.1, 10, 0.66],
];

/** Heap of coins on the ground at (0, 0). */
export const coinHeap = (width: number, paint: Paint = 'gold'): string => {
  // Radius of one coin; the places in `heaped` are parts of the width too, so coins and gaps grow
  // together.
  const r = width * 0.155;
  // Line width follows the size of the heap but stays between 2 and 3: a width of 80 gives 2.4,
  // and from 100 on it is 3. Small heaps keep visible outlines this way and large ones don't get
  // heavy.
  const line = Math.max(2, Math.min(3, width * 0.03));
  // A dark mound lies beneath and fills the gaps between the coins. Each coin is a darker ellipse
  // shifted down by a fifth of its radius, for the thickness, with the face over it. The turn is
  // applied to the whole group, so thickness and highlight tilt along with the face. The order in
  // `heaped` is the order of painting, so a new coin belongs where its depth puts it.
  return art(
    body(
      blob([
        [-width / 2, 0],
        [-width * 0.26, -width * 0.34],
        [0, -width * 0.5],
        [width * 0.24, -width * 0.34],
        [width / 2, 0],
        [0, width * 0.17],
      ]),
      shade(paint, -0.3),
    ),
    heaped.map(([x, y, turn, wide]) =>
      at(
        x * width,
        y * width,
        [
          body(ellipse(0, r * 0.2, r, r * wide), shade(paint, -0.22), { line }),
          body(ellipse(0, 0, r, r * wide), paint, {
            line,
            depth: r * 0.1,
            on: stroke(ellipse(0, 0, r * 0.64, r * wide * 0.62), paint, r * 0.12, 'dark', 0.85),
          }),
          highlight(
            [
              [-r * 0.7, -r * wide * 0.2],
              [-r * 0.3, -r * wide * 0.7],
            ],
            r * 0.13,
            0.9,
          ),
        ],
        { rotate: turn },
      ),
    ),
  );
};

/** Bottle on the ground at (0, 0), filled to a part of its belly. */
export function bottle(
  height = 70,
  liquid: Paint = 'pink',
  options: { round?: boolean; cork?: Paint; full?: number } = {},
): string {
  // `full` is a share of the belly up to the neck, from 0 to 1.
  const { round = true, cork = 'clay', full = 0.66 } = options;
  // The straight bottle is narrower than the round one, but both share the neck, so one cork fits
  // either.
  const r = round ? height * 0.34 : height * 0.24;
  const neck = height * 0.1;
  // Both outlines list eight points from the left of the neck around the bottom to the right. The
  // straight one has a list of corner radii in the same order, so adding or removing a point means
  // changing that list as well.
  const shape = round
    ? blob(
        [
          [-neck, -height * 0.9],
          [-neck, -height * 0.68],
          [-r, -height * 0.34],
          [-r * 0.62, height * 0.02],
          [r * 0.62, height * 0.02],
          [r, -height * 0.34],
          [neck, -height * 0.68],
          [neck, -height * 0.9],
        ],
        0.9,
      )
    : poly(
        [
          [-neck, -height * 0.9],
          [-neck, -height * 0.66],
          [-r, -height * 0.54],
          [-r, 2],
          [r, 2],
          [r, -height * 0.54],
          [neck, -height * 0.66],
          [neck, -height * 0.9],
        ],
        [2, 6, 8, 8, 8, 8, 6, 2],
      );
  // Height of the liquid's surface. At `full` 1 it lies at 0.66 of the height, where the neck
  // begins; with the defaults it is about -30.5 for a height of 70.
  const level = -height * 0.66 * full;
  // The liquid starts at its surface and is as tall as the whole bottle, so it reaches past the
  // bottom at any level from 0 to 1. The two bubbles are placed at parts of `level`, which keeps
  // their centres below the surface however little there is. The cork spans the upper 0.15 of the
  // height and covers the end of the neck, which stops at 0.9.
  return art(
    body(shape, 'ice', {
      on: [
        flat(rect(-r, level, r * 2, height, 0), liquid),
        flat(ellipse(0, level, r * 1.1, height * 0.05), liquid, 'light'),
        flat(circle(r * 0.2, level * 0.5, height * 0.035), liquid, 'light'),
        flat(circle(-r * 0.2, level * 0.36, height * 0.025), liquid, 'light'),
      ],
    }),
    highlight(
      [
        [-r * 0.58, -height * 0.42],
        [-r * 0.64, -height * 0.22],
      ],
      height * 0.06,
    ),
    body(rect(-neck * 1.2, -height, neck * 2.4, height * 0.15, 3), cork, { line: 2.6 }),
  );
}

/** Closed book lying at a slant; (0, 0) is its centre. */
export const book = (width = 60, paint: Paint = 'berry', mark?: Art): string => {
  // The cover is a fifth taller than wide; `width` alone sets the size of the book.
  const h = width * 1.2;
  // Back cover, pages and front cover are shifted less and less, so the lower layers peep out at
  // the right and at the bottom. The spine takes 0.16 of the width on the left, so the middle of
  // what remains is 0.08 to the right; frame and mark are both centred there. The tilt is applied
  // to the finished group.
  return at(
    0,
    0,
    [
      body(rect(-width / 2 + 5, -h / 2 + 6, width, h, 5), shade(paint, -0.2)),
      body(rect(-width / 2 + 4, -h / 2 + 3, width - 3, h, 3), 'cream', { line: 2.4 }),
      body(rect(-width / 2, -h / 2, width, h, 6), paint, {
        on: [
          flat(rect(-width / 2, -h / 2, width * 0.16, h), paint, 'dark'),
          stroke(rect(-width * 0.24, -h * 0.4, width * 0.64, h * 0.8, 5), 'gold', 2.6, 'base'),
        ],
      }),
      mark && at(width * 0.08, 0, mark),
    ],
    { rotate: -8 },
  );
};

/** Round plate seen from above at a slant; (0, 0) is its middle. */
export const plate = (r: number, paint: Paint = 'milk', rim: Paint = 'water', food?: Art): string =>
  art(
    body(ellipse(0, 0, r, r * 0.56), paint, {
      on: stroke(ellipse(0, 0, r * 0.86, r * 0.46), rim, r * 0.07, 'base'),
    }),
    stroke(ellipse(0, r * 0.03, r * 0.6, r * 0.3), paint, 2.4, 'dark'),
    food,
  );

/** Pot, vase or cauldron on the ground at (0, 0). */
export const pot = (
  width = 60,
  height = width * 0.76,
  paint: Paint = 'clay',
  filling: Paint | false = 'earth',
  on?: Art,
): string => {
  // Half the width at the widest place, a little above the middle; the shoulders and the foot draw
  // in from there.
  const w = width / 2;
  // The mouth is drawn after the body, because its ellipse has to cover the body's upper edge.
  // With `filling` false the inner ellipse falls back to the pot's own paint in its 'line' tone,
  // which makes the pot look empty and dark rather than leaving a flat disc.
  return art(
    body(
      blob(
        [
          [-w * 0.72, -height],
          [-w, -height * 0.56],
          [-w * 0.6, 0],
          [0, w * 0.2],
          [w * 0.6, 0],
          [w, -height * 0.56],
          [w * 0.72, -height],
        ],
        0.9,
      ),
      paint,
      { on },
    ),
    at(0, -height, [
      body(ellipse(0, 0, w * 0.9, w * 0.4), shade(paint, 0.1), { line: 3 }),
      flat(ellipse(0, 1, w * 0.68, w * 0.26), filling || paint, filling ? 'base' : 'line'),
    ]),
  );
};

/** Woven basket on the ground at (0, 0), with what it carries. */
export const basket = (width = 70, paint: Paint = 'straw', filling?: Art, handle = true): string => {
  // Half the width, and the height of the rim above the ground.
  const [w, h] = [width / 2, width * 0.46];
  // The handle and the contents come before the body, so its front hides their lower parts, and
  // the rim closes over both. The weave is a grid of 4 rows by 7 short arcs in which odd rows move
  // half a column to the right and change their tone: the first arc starts at -1.12 of `w` in even
  // rows and at -0.96 in odd ones. Without that shift the arcs would line up in columns.
  return art(
    handle &&
      tube(
        [
          [-w * 0.9, -h],
          [-w * 0.66, -h * 2.1],
          [w * 0.66, -h * 2.1],
          [w * 0.9, -h],
        ],
        paint,
        width * 0.08,
      ),
    filling && at(0, -h, filling),
    body(
      poly(
        [
          [-w, -h],
          [w, -h],
          [w * 0.72, 4],
          [0, w * 0.24],
          [-w * 0.72, 4],
        ],
        [5, 5, 12, 16, 12],
      ),
      paint,
      {
        on: times(4, (row) =>
          times(7, (column) =>
            stroke(
              curve([
                [(column - 3.5 + (row % 2) / 2) * w * 0.32, -h * (0.8 - row * 0.28)],
                [(column - 3 + (row % 2) / 2) * w * 0.32, -h * (0.7 - row * 0.28)],
                [(column - 2.6 + (row % 2) / 2) * w * 0.32, -h * (0.8 - row * 0.28)],
              ]),
              paint,
              2.6,
              row % 2 ? 'line' : 'dark',
              0.6,
            ),
          ),
        ),
      },
    ),
    tube(
      [
        [-w, -h],
        [0, -h + w * 0.12],
        [w, -h],
      ],
      paint,
      width * 0.1,
    ),
  );
};

/** Key; (0, 0) is the middle of its bow, the bit hangs below. */
export const key = (length: number, paint: Paint = 'gold', jewel: Paint = 'red'): string =>
  art(
    tube(
      [
        [0, length * 0.2],
        [0, length],
      ],
      paint,
      length * 0.1,
    ),
    body(rect(length * 0.04, length * 0.74, length * 0.22, length * 0.1, 2), paint, { line: 2.6 }),
    body(rect(length * 0.04, length * 0.9, length * 0.17, length * 0.1, 2), paint, { line: 2.6 }),
    body(circle(0, 0, length * 0.25), paint),
    body(circle(0, 0, length * 0.11), jewel, { line: 2.4, gloss: true }),
  );

/** Rolled-out scroll; (0, 0) is its centre. */
export const scroll = (width: number, height: number, mark?: Art): string =>
  art(
    body(rect(-width / 2 + 4, -height / 2, width - 8, height, 3), 'parchment'),
    [-1, 1].map((side) => body(rect(-width / 2 - 4, (side * height) / 2 - 7, width + 8, 14, 7), 'sand')),
    mark,
  );

/** Gift box on the ground at (0, 0). */
export const gift = (
  size = 0.4,
  paint: Paint = 'red',
  ribbon: Paint = 'gold',
  height = size * 84,
): string => {
  // Ribbon up the middle of a side, `h` high. Box and lid share it, so the ribbon runs on without
  // a step in width.
  const band = (h: number) => [
    stroke(line([0, 0], [0, -h]), ribbon, 14),
    stroke(line([0, 0], [0, -h]), ribbon, 9.5, 'base'),
  ];
  // The lid is 0.05 cells wider than the box and so juts out by 0.025 on each side.
  const cap = size + 0.05;
  // Upper face of the lid, 14 being the lid's height. The lid's box, its ribbons and this line
  // must change together: for the default size the box is 33.6 high and the top lies at -47.6.
  const top = -height - 14;
  // The lid starts at the height of the box and is drawn over it. Two ribbons cross on top along
  // the two ground directions, meeting those on the sides, and the bow covers their crossing.
  // `bow` is declared further down as a constant, so `gift` can be called once the module has
  // loaded but not while it is still being evaluated above that declaration.
  return art(
    box({ w: size, d: size, h: height }, paint, { left: band(height), right: band(height) }),
    box({ w: cap, d: cap, h: 14, z: height }, shade(paint, 0.1), { left: band(14), right: band(14) }),
    [
      [iso(-cap / 2, 0), iso(cap / 2, 0)],
      [iso(0, -cap / 2), iso(0, cap / 2)],
    ].map(([a, b]) =>
      at(0, top, [stroke(line(a!, b!), ribbon, 13), stroke(line(a!, b!), ribbon, 9, 'light')]),
    ),
    at(0, top, bow(size * 64, ribbon)),
  );
};

/** Ribbon bow; its knot is at (0, 0). */
export const bow = (size: number, paint: Paint = 'red'): string =>
  art(
    [-1, 1].map((side) =>
      at(
        0,
        0,
        body(
          blob(
            [
              [0, 0],
              [size * 0.3, -size * 0.42],
              [size * 0.62, -size * 0.4],
              [size * 0.6, 0],
              [size * 0.3, size * 0.08],
            ],
            0.9,
          ),
          paint,
          { line: 3 },
        ),
        { flip: side < 0 },
      ),
    ),
    body(ellipse(0, -size * 0.06, size * 0.14, size * 0.16), shade(paint, 0.1), { line: 2.8 }),
  );

/** Cart with two wheels on the ground at (0, 0), with its load. */
export const cart = (width = 120, paint: Paint = 'wood', load?: Art, wheels: Paint = 'timber'): string => {
  // Half the width; the floor of the cart is a little narrower than its upper edge, at 0.84 of
  // this.
  const w = width / 2;
  // Height of the box's side, which stands on `up`.
  const h = width * 0.26;
  // Clearance between the ground and the floor. The wheel centres are placed in parts of it, so
  // changing it alone lifts the wheels as well and may take them off the ground.
  const up = width * 0.2;
  // The far wheel comes first and is smaller and higher, the near one last and larger, which gives
  // the cart its depth. The load stands slightly below the rim so that the side hides its foot:
  // with a width of 120 the rim is at -55.2 and the load at about -52.
  return art(
    at(w * 0.56, -up * 0.9, wheel(width * 0.17, wheels, 6, 0.86)),
    load && at(0, -up - h * 0.9, load),
    tube(
      [
        [-w * 0.9, -up - h * 0.4],
        [-w * 1.3, -up * 0.6],
      ],
      wheels,
      width * 0.05,
    ),
    body(
      poly(
        [
          [-w, -up - h],
          [w, -up - h],
          [w * 0.84, -up],
          [-w * 0.84, -up],
        ],
        6,
      ),
      paint,
      { on: at(0, -up, planks(paint, width, h, h / 3)) },
    ),
    tube(
      [
        [-w, -up - h],
        [w, -up - h],
      ],
      shade(paint, 0.12),
      width * 0.05,
    ),
    at(-w * 0.34, -up * 0.8, wheel(width * 0.2, wheels, 6, 0.94)),
  );
};

/** Candle on the ground at (0, 0), its wax run down; on a dish if it has one. */
export const candle = (height = 40, paint: Paint = 'cream', dish?: Paint): string => {
  // The radius depends on the height, so a taller candle is thicker too; dish, wax and flame are
  // measured in it.
  const r = height * 0.16;
  // With a dish the candle is lifted by half a radius, the height of the dish, so that it stands
  // on it: 3.2 units for a height of 40. The dish's ring handle is drawn before the dish, which
  // covers the place where they join. The glow comes before wick and flame so that it shines from
  // behind them, and it alone is wrapped in `moving`.
  return art(
    dish && [
      stroke(ellipse(r * 2.5, -r * 0.5, r * 0.6, r * 0.5), dish, Math.max(4, r * 0.6)),
      cylinder(r * 2, r * 0.5, dish, { top: r * 2.3, line: 2.8 }),
    ],
    at(0, dish ? -r * 0.5 : 0, [
      cylinder(r, height, paint, { line: 2.8 }),
      body(
        path(
          `M${-r * 1.2} ${-height}C${-r} ${-height - r * 0.9} ${r} ${-height - r * 0.9} ${r * 1.2} ${-height}C${r * 1.3} ${-height * 0.72} ${r * 0.6} ${-height * 0.7} ${r * 0.56} ${-height * 0.86}C${r * 0.4} ${-height * 0.76} ${r * 0.1} ${-height * 0.8} 0 ${-height * 0.82}C${-r * 0.1} ${-height * 0.46} ${-r * 0.7} ${-height * 0.44} ${-r * 0.7} ${-height * 0.74}C${-r * 1.1} ${-height * 0.7} ${-r * 1.3} ${-height * 0.8} ${-r * 1.2} ${-height}Z`,
        ),
        shade(paint, 0.25),
        { line: 2.4, depth: 1.5 },
      ),
      at(0, -height - r * 0.5, [
        moving('light', glow(0, -r * 1.6, height * 0.6, 'gold', 0.6)),
        stroke(line([0, 0], [0, -r]), 'ink', 2.4),
        body(drop(0, -r * 1.7, r * 0.78, 2.1), 'flame', { line: 2, depth: 1 }),
        flat(drop(0, -r * 1.4, r * 0.4, 1.9), 'lemon', 'light'),
      ]),
    ]),
  );
};
