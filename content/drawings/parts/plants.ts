/*
 * Draws leaves, trees, flowers, fruit and other growing things as strings of SVG markup. Small
 * parts feed the larger ones: `leaf` serves fans, flowers and fruit, `foliage` makes bushes and
 * tree crowns, and `trunk` carries both `tree` and `fir`. Most things are rooted at (0, 0) and
 * grow towards negative y, while heads, fruit and foliage are centred there, so that a caller can
 * place them with `at`. Parts are painted from back to front, which lets crowns, caps and upper
 * tiers hide the joints below them.
 */
import { FLAT } from '../iso.ts';
import { type Art, art, at, body, flat, highlight, stroke, times, tube } from '../paint.ts';
import { type Paint, shade } from '../palette.ts';
import { around, blob, circle, cloud, curve, ellipse, type Point, petal, poly } from '../shapes.ts';

/** Leaf that grows from (0, 0) upwards; turn it with `at`. */
export const leaf = (length: number, width = length * 0.5, paint: Paint = 'leaf'): string =>
  art(
    body(petal(length, width), paint, { line: length < 30 ? 2.4 : 3.2 }),
    stroke(
      curve([
        [0, -length * 0.12],
        [length * 0.02, -length * 0.75],
      ]),
      paint,
      Math.max(1.6, length * 0.035),
      'dark',
    ),
  );

/** Leaves spread like a fan from (0, 0). */
export const leaves = (count: number, length: number, spread = 120, paint: Paint = 'leaf'): string =>
  times(count, (index) => {
    // Outer leaves first, so that the middle one lies on top.
    const order = index % 2 ? count - 1 - (index - 1) / 2 : index / 2;
    // Five leaves get the orders 0, 4, 1, 3, 2, which with a spread of 120 are turns of -60, 60,
    // -30, 30 and 0. A single leaf needs its own case, since count - 1 would divide by zero.
    const turn = count === 1 ? 0 : (order / (count - 1) - 0.5) * spread;
    // The further a leaf turns, the shorter it gets: at 60 degrees it keeps 0.88 of its length.
    // The width stays the same.
    return at(0, 0, leaf(length * (1 - Math.abs(turn) / 500), length * 0.42, paint), { rotate: turn });
  });

/** Tuft of grass on the ground at (0, 0). */
export const grass = (size = 24, paint: Paint = 'leaf'): string =>
  art(
    [-38, 34, -16, 12].map((turn, index) =>
      at(
        (index - 1.5) * size * 0.12,
        0,
        body(petal(size * (index < 2 ? 0.75 : 1), size * 0.26), paint, { line: 2 }),
        {
          rotate: turn,
        },
      ),
    ),
  );

/** Foliage: a lumpy mass with lighter clumps; (0, 0) is its centre. */
export function foliage(
  rx: number,
  ry = rx,
  paint: Paint = 'leaf',
  options: { lumps?: number; on?: Art } = {},
): string {
  // Larger masses get more lumps, so that the lumps stay similar in size: radii of 50 and 50 give
  // 9. Below six the rule stops, and a given number is taken as it is.
  const lumps = options.lumps ?? Math.max(6, Math.round((rx + ry) / 11));
  // Place and size are parts of `rx` and `ry`, so the clumps stretch with the mass. They are
  // flattened to 0.8 of its height.
  const tuft = (x: number, y: number, r: number, plane: 'light' | 'dark', opacity: number) =>
    flat(cloud(x * rx, y * ry, r * rx, r * ry * 0.8, 6), paint, plane, opacity);
  // The dark clumps sit low and the light ones mostly higher up, as if lit from above. `on` comes
  // last and lies over all of them.
  return body(cloud(0, 0, rx, ry, lumps), paint, {
    depth: Math.min(rx, ry) * 0.2,
    on: [
      tuft(0.3, 0.42, 0.42, 'dark', 0.4),
      tuft(-0.5, 0.3, 0.3, 'dark', 0.28),
      tuft(-0.28, -0.38, 0.46, 'light', 0.75),
      tuft(0.34, -0.12, 0.3, 'light', 0.5),
      tuft(-0.55, 0.02, 0.2, 'light', 0.5),
      options.on,
    ],
  });
}

/** Bush on the ground at (0, 0). */
export const bush = (width = 70, height = width * 0.7, paint: Paint = 'leaf', on?: Art): string =>
  at(0, -height * 0.44, foliage(width / 2, height / 2, paint, { on }));

/** Tree trunk from (0, 0) upwards, with roots and one or two branches. */
export function trunk(height: number, width = height * 0.24, paint: Paint = 'wood', branches = true): string {
  // Sideways measures count in half widths and upward ones in heights, so a thicker trunk gets
  // wider roots and branches that reach further out.
  const w = width / 2;
  // Branches start inside the trunk and are painted before it, so that it hides their blunt
  // beginnings. The right one ends at 1.02 of the height, just above the trunk's top, where a
  // crown is expected to cover it. The outline's last two points dip below the ground line to
  // round off the foot.
  return art(
    branches && [
      tube(
        [
          [0, -height * 0.5],
          [w * 1.6, -height * 0.78],
          [w * 2.6, -height * 1.02],
        ],
        paint,
        width * 0.34,
      ),
      tube(
        [
          [0, -height * 0.42],
          [-w * 1.5, -height * 0.66],
          [-w * 2.4, -height * 0.88],
        ],
        paint,
        width * 0.3,
      ),
    ],
    body(
      blob(
        [
          [-w * 1.8, 1],
          [-w * 0.95, -height * 0.16],
          [-w * 0.72, -height * 0.6],
          [-w * 0.8, -height],
          [w * 0.8, -height],
          [w * 0.72, -height * 0.6],
          [w, -height * 0.16],
          [w * 1.9, 2],
          [w * 0.5, w * 0.45],
          [-w * 0.6, w * 0.5],
        ],
        0.9,
      ),
      paint,
      {
        on: [
          stroke(
            curve([
              [-w * 0.25, -height * 0.2],
              [-w * 0.15, -height * 0.7],
            ]),
            paint,
            2.4,
            'dark',
          ),
          stroke(
            curve([
              [w * 0.3, -height * 0.1],
              [w * 0.22, -height * 0.45],
            ]),
            paint,
            2.4,
            'dark',
          ),
        ],
      },
    ),
  );
}

/**
 * `fruits` has an effect only together with `fruit`.
 */
export interface TreeOptions {
  crown?: Paint;
  bark?: Paint;
  /** Put on the crown's middle: blossoms, fruit. */
  fruit?: Art;
  /**
   * Seven if left out. There are nine places, so a higher number still gives nine.
   */
  fruits?: number;
}

/** Round tree on the ground at (0, 0). */
export function tree(height = 170, width = height * 0.78, options: TreeOptions = {}): string {
  const { crown = 'leaf', bark = 'wood', fruit, fruits = 7 } = options;
  const r = width / 2;
  // Across in half widths, upwards in heights: a tree of 170 with its default width puts the first
  // fruit at about (-19.9, -132.6). `fruits` cuts the list from its end, so the order decides
  // which places a sparse tree uses: upper left, upper right, then the middle.
  const places = [
    [-0.3, -0.78],
    [0.34, -0.72],
    [0.02, -0.58],
    [-0.62, -0.56],
    [0.64, -0.52],
    [-0.3, -0.42],
    [0.3, -0.4],
    [0.04, -0.88],
    [-0.56, -0.7],
  ].slice(0, fruits);
  // The trunk ends at 0.48 of the height and the main crown begins at 0.36, so its top is hidden.
  // The two darker clumps come before the main crown and look out from behind it at the sides.
  // Together they span the full `width`, and the main crown ends at `height`. Fruit is painted
  // last.
  return art(
    trunk(height * 0.48, width * 0.17, bark),
    at(r * 0.42, -height * 0.5, foliage(r * 0.56, height * 0.2, shade(crown, -0.14))),
    at(-r * 0.46, -height * 0.52, foliage(r * 0.54, height * 0.2, shade(crown, -0.06))),
    at(0, -height * 0.68, foliage(r * 0.86, height * 0.32, crown)),
    fruit && places.map(([x, y]) => at(x! * r, y! * height, fruit)),
  );
}

/** Fir in tiers on the ground at (0, 0). */
export function fir(
  height = 180,
  width = height * 0.6,
  paint: Paint = 'pine',
  snow = false,
  tiers = 3,
): string {
  // Index 0 is the lowest and widest tier. With three tiers and a width of 108, the half widths
  // are 54, 42.84 and 31.68.
  const tier = (index: number): string => {
    const part = index / tiers;
    const r = (width / 2) * (1 - part * 0.62);
    // Tiers are taller than the distance between them, which is why they overlap. At a height of
    // 180 with three tiers, the feet are at -25.2, -62.4 and -99.6 and each tier is 64.5 tall, so
    // the first ends at -89.7, well above the foot of the second.
    const [foot, top] = [
      -height * (0.14 + part * 0.62),
      -height * (0.14 + part * 0.62) - height * (0.86 / tiers) * 1.25,
    ];
    // Runs clockwise from the top. The points between the two outer tips give the hem its uneven,
    // drooping edge.
    const sway: Point[] = [
      [0, top],
      [r * 0.42, (foot + top) / 2],
      [r, foot],
      [r * 0.5, foot + 5],
      [r * 0.25, foot + r * 0.2],
      [-r * 0.2, foot + 4],
      [-r * 0.55, foot + r * 0.18],
      [-r, foot],
      [-r * 0.42, (foot + top) / 2],
    ];
    // The nine radii belong to the nine points of `sway` in the same order: a sharp top, soft
    // flanks of 20, tighter tips and hem. Adding or removing a point means changing both lists.
    // The snow covers just the upper part and is painted over its own tier.
    return art(
      body(poly(sway, [4, 20, 6, 8, 8, 8, 8, 6, 20]), paint, { depth: r * 0.16 }),
      snow &&
        body(
          poly(
            [
              [0, top - 2],
              [r * 0.36, (foot + top) / 2 - 4],
              [r * 0.1, (foot + top) / 2 + 6],
              [-r * 0.16, (foot + top) / 2 - 2],
              [-r * 0.5, (foot + top) / 2 + 8],
            ],
            7,
          ),
          'milk',
          { line: 2 },
        ),
    );
  };
  // The tiers go on from the bottom up, so that each one covers the top of the tier below. The
  // trunk comes first; it is 0.2 of the height, and the lowest tier starts at 0.14.
  return art(trunk(height * 0.2, width * 0.16, 'timber', false), times(tiers, tier));
}

/**
 * Giving `wide` or `tip` a value other than 0 switches from round, merged petals to single narrow
 * ones.
 */
export interface FlowerOptions {
  petals?: number;
  heart?: Paint;
  /** Single narrow petals: their width as a part of their length, and how pointed they are. */
  wide?: number;
  /**
   * When it is given alone, `wide` counts as 0.7.
   */
  tip?: number;
}

/** Blossom seen from the front; (0, 0) is its centre. */
export function blossom(r: number, paint: Paint = 'pink', options: FlowerOptions = {}): string {
  const { petals = 5, heart = 'gold', wide, tip = 0 } = options;
  // Small blossoms get thinner lines, so that the outline does not swallow the petals.
  const thin = r < 14 ? 2 : 2.8;
  // Each circle's centre is moved inwards by its own radius, so the petals reach exactly `r`: with
  // r = 20 and a size of 0.42, circles of 8.4 stand 11.6 from the middle.
  const round = (size: number) =>
    around(petals, 0, 0, r * (1 - size)).map(([x, y]) => circle(x, y, r * size));
  // More petals mean smaller ones: five give 0.42 and eight about 0.26. The limit of 0.46 holds
  // for four petals or fewer.
  const disc = round(Math.min(0.46, 2.1 / petals));
  // Round petals share one outline. All circles are first stroked at double width, then all are
  // filled without a line, which hides the inner half of the strokes and the lines between petals.
  // Filling each petal straight after its stroke would bring those lines back. Narrow petals keep
  // their own outlines and lie over each other in order of their turn.
  return art(
    wide || tip
      ? times(petals, (index) =>
          at(0, 0, body(petal(r, r * (wide ?? 0.7), tip), paint, { line: thin }), {
            rotate: (index * 360) / petals,
          }),
        )
      : [
          disc.map((leaf) => stroke(leaf, paint, thin * 2)),
          disc.map((leaf) => body(leaf, paint, { line: 0 })),
          flat(circle(0, 0, r * 0.5), paint, 'dark', 0.55),
        ],
    body(circle(0, 0, r * 0.31), heart, { line: thin * 0.9 }),
  );
}

/** Flower on a stem, rooted at (0, 0). `head` is put on the stem's end. */
export function flower(
  height: number,
  head: Art,
  options: { sway?: number; leaves?: boolean; stem?: Paint } = {},
): string {
  // A negative `sway` leans the flower to the left. `leaves` is renamed, because it would
  // otherwise hide the function of that name.
  const { sway = height * 0.1, leaves: leafy = true, stem = 'leaf' } = options;
  // The stem is at least 4 wide, which applies up to a height of about 72. The leaves sit low on
  // it, one to each side. The head is moved to the stem's end but not turned with it, so a leaning
  // flower still looks straight ahead.
  return art(
    tube(
      [
        [0, 0],
        [sway * 0.2, -height * 0.5],
        [sway, -height],
      ],
      stem,
      Math.max(4, height * 0.055),
      2.4,
    ),
    leafy && [
      at(0, -height * 0.14, leaf(height * 0.36, height * 0.16, stem), { rotate: -52 }),
      at(sway * 0.1, -height * 0.26, leaf(height * 0.32, height * 0.15, stem), { rotate: 54 }),
    ],
    at(sway, -height, head),
  );
}

/** Tulip head that sits on (0, 0). */
export const tulip = (size = 30, paint: Paint = 'red'): string =>
  art(
    at(0, 0, body(petal(size * 1.05, size * 0.62, 0.7), shade(paint, -0.12), { line: 2.6 }), { rotate: -18 }),
    at(0, 0, body(petal(size * 1.05, size * 0.62, 0.7), shade(paint, -0.12), { line: 2.6 }), { rotate: 18 }),
    body(petal(size, size * 0.78, 0.6), paint, { line: 2.8 }),
  );

/** Mushroom on the ground at (0, 0). */
export function mushroom(size = 60, cap: Paint = 'red', spots: Paint | false = 'milk'): string {
  // Half the cap's width; the cap is therefore wider than `size`, 67.2 for 60.
  const r = size * 0.56;
  // The stem reaches 0.6 of the size, and the cap is set at 0.5 and painted over it, which hides
  // the stem's upper edge. The corner radii are written for a size of 70 and scaled, so the round
  // top of 40 becomes about 34 at 60. Without spots the cap's surface stays plain.
  return art(
    body(
      blob([
        [-size * 0.17, 0],
        [-size * 0.13, -size * 0.3],
        [-size * 0.16, -size * 0.6],
        [size * 0.16, -size * 0.6],
        [size * 0.13, -size * 0.3],
        [size * 0.19, 0],
        [0, size * 0.06],
      ]),
      'cream',
    ),
    at(0, -size * 0.5, [
      body(
        poly(
          [
            [-r, 0],
            [-r * 0.86, -r * 0.62],
            [0, -r * 1.05],
            [r * 0.86, -r * 0.62],
            [r, 0],
            [r * 0.5, r * 0.2],
            [-r * 0.5, r * 0.2],
          ],
          [10, 30, 40, 30, 10, 20, 20].map((round) => (round * size) / 70),
        ),
        cap,
        {
          on: spots && [
            flat(ellipse(-r * 0.3, -r * 0.55, r * 0.2, r * 0.15), spots, 'light'),
            flat(ellipse(r * 0.36, -r * 0.62, r * 0.13, r * 0.1), spots, 'light'),
            flat(ellipse(r * 0.1, -r * 0.18, r * 0.18, r * 0.13), spots, 'light'),
            flat(ellipse(-r * 0.72, -r * 0.12, r * 0.12, r * 0.1), spots, 'light'),
            flat(ellipse(r * 0.72, -r * 0.2, r * 0.13, r * 0.11), spots, 'light'),
          ],
        },
      ),
    ]),
  );
}

/** Round fruit hanging from (0, -r) with its centre at (0, 0): apple, berry, orange, plum. */
export const fruit = (r: number, paint: Paint = 'red', withLeaf = true): string =>
  art(
    withLeaf &&
      r > 9 &&
      stroke(
        curve([
          [0, -r * 0.7],
          [r * 0.1, -r * 1.35],
        ]),
        'timber',
        Math.max(2.4, r * 0.17),
        'base',
      ),
    body(
      blob([
        [0, -r * 0.8],
        [r * 0.62, -r * 0.92],
        [r, -r * 0.1],
        [r * 0.6, r * 0.85],
        [0, r * 0.84],
        [-r * 0.6, r * 0.85],
        [-r, -r * 0.1],
        [-r * 0.62, -r * 0.92],
      ]),
      paint,
      { gloss: true, line: r < 12 ? 2.2 : 3 },
    ),
    withLeaf && r > 9 && at(r * 0.1, -r * 0.95, leaf(r * 0.9, r * 0.45), { rotate: 62 }),
  );

/** Bunch of grapes or berries hanging from (0, 0). */
export const bunch = (size: number, paint: Paint = 'plum'): string =>
  art(
    [
      [-0.5, 0.32],
      [0, 0.3],
      [0.5, 0.32],
      [-0.26, 0.68],
      [0.26, 0.68],
      [0, 1.02],
    ].map(([x, y]) => at(x! * size * 0.62, y! * size, fruit(size * 0.24, paint, false))),
    at(0, size * 0.1, leaf(size * 0.5), { rotate: -70 }),
    at(0, size * 0.1, leaf(size * 0.5), { rotate: 62 }),
  );

/** Log lying on the ground, its cut end to the left; (0, 0) is below its middle. */
export function log(length: number, r = length * 0.16, paint: Paint = 'wood'): string {
  // The log lies at a slant: its left end is lowered by `slant` and its right end raised by as
  // much. For a length of 100, the left end spans y from -20 to 12 and the right end from -44 to
  // -12.
  const [h, slant] = [length / 2, length * 0.12];
  // The cut face comes last and covers the straight left edge. Its centre at -r + slant and its
  // height of 2 r match that edge exactly: -4 and 16 to each side for a length of 100. Both grain
  // lines rise to the right with the log.
  return art(
    body(
      poly(
        [
          [-h, -r * 2 + slant],
          [h, -r * 2 - slant],
          [h + r * 0.7, -r - slant],
          [h, -slant],
          [-h, slant],
        ],
        [2, r * 0.6, r * 0.8, r * 0.6, 2],
      ),
      paint,
      {
        on: [
          stroke(
            curve([
              [-h * 0.5, -r * 1.1 + slant * 0.5],
              [h * 0.1, -r * 1.2],
            ]),
            paint,
            2.4,
            'dark',
          ),
          stroke(
            curve([
              [h * 0.1, -r * 0.55],
              [h * 0.7, -r * 0.7 - slant * 0.7],
            ]),
            paint,
            2.4,
            'dark',
          ),
        ],
      },
    ),
    at(-h, -r + slant, [
      body(ellipse(0, 0, r * 0.72, r), 'straw'),
      stroke(ellipse(0, 0, r * 0.42, r * 0.6), 'clay', 2, 'base'),
      stroke(ellipse(0, 0, r * 0.14, r * 0.2), 'clay', 2, 'base'),
    ]),
  );
}

/** Tree stump on the ground at (0, 0). */
export const stump = (r = 30, height = r * 0.9, paint: Paint = 'wood'): string =>
  art(
    body(
      blob(
        [
          [-r * 1.25, 3],
          [-r, -height * 0.4],
          [-r * 0.94, -height],
          [r * 0.94, -height],
          [r, -height * 0.4],
          [r * 1.3, 4],
          [r * 0.5, r * 0.5],
          [-r * 0.5, r * 0.52],
        ],
        0.8,
      ),
      paint,
      {
        on: [
          stroke(
            curve([
              [-r * 0.3, 0],
              [-r * 0.34, -height * 0.6],
            ]),
            paint,
            2.4,
            'dark',
          ),
          stroke(
            curve([
              [r * 0.35, 4],
              [r * 0.3, -height * 0.4],
            ]),
            paint,
            2.4,
            'dark',
          ),
        ],
      },
    ),
    at(0, -height, [
      body(ellipse(0, 0, r * 0.94, r * FLAT * 0.94), 'straw', { depth: 3 }),
      stroke(ellipse(0, 0, r * 0.56, r * FLAT * 0.56), 'clay', 2, 'base'),
      stroke(ellipse(0, 0, r * 0.22, r * FLAT * 0.22), 'clay', 2, 'base'),
    ]),
  );

/** Ear of grain from (0, 0) upwards. */
export const ear = (height: number, paint: Paint = 'gold'): string =>
  art(
    tube(
      [
        [0, 0],
        [height * 0.03, -height * 0.5],
        [0, -height * 0.7],
      ],
      'straw',
      3.4,
      2,
    ),
    times(4, (index) =>
      [-1, 1].map((side) =>
        at(
          0,
          -height * (0.48 + index * 0.12),
          body(petal(height * 0.2, height * 0.13, 0.6), paint, { line: 2 }),
          { rotate: side * 32 },
        ),
      ),
    ),
    at(0, -height * 0.9, body(petal(height * 0.2, height * 0.13, 0.6), paint, { line: 2 })),
  );

/** Heap of soil with a soft top, on the ground at (0, 0). */
export const mound = (width = 90, height = width * 0.34, paint: Paint = 'earth'): string =>
  body(
    blob([
      [-width / 2, 0],
      [-width * 0.36, -height * 0.62],
      [-width * 0.05, -height],
      [width * 0.32, -height * 0.7],
      [width / 2, 0],
      [width * 0.28, width * 0.14],
      [-width * 0.26, width * 0.15],
    ]),
    paint,
    {
      on: [
        flat(ellipse(-width * 0.16, -height * 0.2, 5, 3), paint, 'dark'),
        flat(ellipse(width * 0.14, height * 0.05, 6, 3.4), paint, 'dark'),
        flat(ellipse(width * 0.02, -height * 0.55, 4, 2.6), paint, 'dark'),
      ],
    },
  );

/** Palm on the ground at (0, 0). */
export function palm(height = 170, options: { crown?: Paint; nuts?: boolean } = {}): string {
  const { crown = 'leaf', nuts = true } = options;
  // The one point where trunk, fronds and nuts meet: (27.2, -125.8) for a height of 170. Changing
  // it moves them all together.
  const top: Point = [height * 0.16, -height * 0.74];
  // Drawn from (0, 0) to the right and then turned about that end, so a negative `turn` lifts the
  // tip and a positive one lowers it.
  const frond = (turn: number, length: number): string =>
    at(
      top[0],
      top[1],
      body(
        blob(
          [
            [0, 0],
            [length * 0.4, -length * 0.32],
            [length * 0.85, -length * 0.16],
            [length, length * 0.22],
            [length * 0.72, length * 0.04],
            [length * 0.6, length * 0.14],
            [length * 0.42, -length * 0.04],
            [length * 0.26, length * 0.08],
          ],
          0.8,
        ),
        crown,
        { line: 3 },
      ),
      { rotate: turn },
    );
  // Mirrors a frond about the trunk's top. The inner `at` takes back the shift that `frond` has
  // made, so that the flip happens around x = 0, and the outer one moves the result to the top
  // again. Flipping without this would throw the frond to the other side of the drawing's middle.
  const frondLeft = (turn: number, length: number): string =>
    at(top[0], top[1], at(-top[0], -top[1], frond(turn, length)), { flip: true });
  // The two raised fronds lie behind the trunk, the lowered and the long middle ones in front of
  // it, so that the crown closes around the trunk's end. The nuts come between, partly under the
  // front fronds. The rings climb from 0.1 to 0.58 of the height and shift to the right with the
  // trunk. Nuts and highlight have fixed sizes and distances, so they do not grow with `height`.
  return art(
    frond(-38, height * 0.42),
    frondLeft(-38, height * 0.42),
    tube([[0, 0], [height * 0.01, -height * 0.34], top], 'clay', height * 0.085),
    times(5, (index) =>
      stroke(
        curve([
          [height * (-0.03 + index * 0.014), -height * (0.1 + index * 0.12)],
          [height * (0.04 + index * 0.017), -height * (0.105 + index * 0.12)],
        ]),
        'clay',
        2.6,
        'line',
      ),
    ),
    nuts && [
      at(top[0] - 9, top[1] + 12, fruit(9, 'timber', false)),
      at(top[0] + 10, top[1] + 12, fruit(9, 'timber', false)),
    ],
    frond(22, height * 0.42),
    frondLeft(22, height * 0.42),
    frond(-8, height * 0.48),
    frondLeft(-8, height * 0.48),
    highlight(
      [
        [top[0] - 14, top[1] - 8],
        [top[0] - 4, top[1] - 13],
      ],
      3,
      0.6,
    ),
  );
}
