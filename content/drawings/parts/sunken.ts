/*
 * Draws things from the sea bed as strings of SVG: a spiral shell, a fish tail, a broken ship and
 * an anchor. Each function derives its sizes from one main length and places its points around its
 * own (0, 0), with y growing downwards, so heights above the ground are negative. The pieces are
 * listed from back to front, because a later one covers an earlier one; moving a piece in a list
 * changes what is hidden. Extra art passed as `on` comes last and lies over the rest.
 */
import { type Art, art, at, band, body, flat, highlight, stroke, times, tube } from '../paint.ts';
import { type Paint, shade } from '../palette.ts';
import { blob, circle, curve, ellipse, num, type Point, path, poly } from '../shapes.ts';
import { planks } from './building.ts';

/** Spiral shell that stands on the ground at (0, 0), its tip up: a home, a tower or a horn. */
export function conch(
  height = 110,
  paint: Paint = 'coral',
  { band = shade(paint, 0.35), on }: { band?: Paint; on?: Art } = {},
): string {
  // More whorls pack the spiral tighter between the same two ends, since radius and height below
  // depend on the share index / whorls and not on the index itself.
  const whorls = 5;
  const wide = height * 0.42;
  // Both powers make the whorls shrink and crowd together towards the tip. With height 110, `wide`
  // is 46.2: the first whorl has radius 46.2 at y -22, and the last, with part 0.8, has radius
  // about 12.3 at y -97.
  const parts = Array.from({ length: whorls }, (_, index) => {
    const part = index / whorls;
    const r = wide * (1 - part) ** 0.82;
    return { r, y: -height * (0.2 + 0.8 * (1 - (1 - part) ** 1.5) * 0.94) };
  });
  // The small cap goes first, so the top whorl hides its base. The whorls are then reversed to run
  // from tip to ground, which lets each wider one overlap the narrower one above it; in the order
  // they were computed the spiral would look upside down. `band` is the colour option here and
  // hides the imported function of the same name.
  return art(
    body(
      path(
        `M${num(-wide * 0.2)} ${num(-height * 0.95)}L0 ${num(-height * 1.04)}L${num(wide * 0.2)} ${num(-height * 0.95)}Z`,
      ),
      paint,
      { line: 3 },
    ),
    [...parts].reverse().map(({ r, y }, index) =>
      at(
        0,
        y,
        body(ellipse(0, 0, r, Math.max(6, r * 0.52)), index % 2 ? paint : shade(paint, 0.1), {
          on: stroke(
            curve([
              [-r, r * 0.1],
              [0, r * 0.38],
              [r, r * 0.06],
            ]),
            band,
            Math.max(3, r * 0.16),
            'base',
          ),
        }),
        { rotate: -7 },
      ),
    ),
    // The lip of its mouth curls out to the right.
    body(
      blob([
        [wide * 0.1, -height * 0.28],
        [wide * 0.78, -height * 0.34],
        [wide * 1.16, -height * 0.12],
        [wide * 0.86, height * 0.05],
        [wide * 0.2, height * 0.06],
        [-wide * 0.08, -height * 0.1],
      ]),
      band,
      { depth: 3 },
    ),
    body(
      blob([
        [wide * 0.28, -height * 0.2],
        [wide * 0.76, -height * 0.24],
        [wide * 0.94, -height * 0.1],
        [wide * 0.7, height * 0.01],
        [wide * 0.26, 0],
      ]),
      shade(paint, -0.4),
      { line: 2.4, depth: 2 },
    ),
    highlight(
      [
        [-wide * 0.7, -height * 0.24],
        [-wide * 0.5, -height * 0.36],
      ],
      Math.max(2.4, height * 0.035),
      0.7,
    ),
    on,
  );
}

/** Fin or fish tail that grows from (0, 0) to the right. */
export function fin(
  length = 60,
  paint: Paint = 'flame',
  {
    wide = length * 0.9,
    rays = 5,
    notch = 0.25,
    edge = shade(paint, 0.35),
  }: { wide?: number; rays?: number; notch?: number; edge?: Paint } = {},
): string {
  // Points of the tail's outer edge from top to bottom, one more than there are rays. `part` runs
  // from -1 to 1, and `notch` pulls a point back the nearer it is to the middle. With the defaults
  // the first point is (60, -27) and the third, at part -0.2, is (48, -5.4). `rays` must be at
  // least 1, as it is the divisor.
  const tips = Array.from({ length: rays + 1 }, (_, index): Point => {
    const part = (index / rays) * 2 - 1;
    return [length * (1 - notch * (1 - Math.abs(part))), part * wide * 0.5];
  });
  // Because the first tip is sliced off, `index` points at the tip before the current one, so each
  // arc joins two neighbours. An arc's radius must be at least half the distance it spans; 0.62 of
  // that distance keeps above this and still gives a clear bulge. The sweep flag 1 turns the bulge
  // outwards, to the right, as the tips run downwards.
  const bulges = tips.slice(1).map(([x, y], index) => {
    const [px, py] = tips[index]!;
    const radius = Math.hypot(x - px, y - py) * 0.62;
    return `A${num(radius)} ${num(radius)} 0 0 1 ${num(x)} ${num(y)}`;
  });
  // Half the width of the root, so the fin starts 0.26 of `wide` across rather than at a single
  // point.
  const neck = wide * 0.13;
  const [x0, y0] = tips[0]!;
  // The straight-edged polygon supplies what a shape carries besides its path, and `d` then
  // replaces the outline with the curved one. `d` has to follow the spread, or the polygon's own
  // path would win.
  const shape = {
    ...poly([[0, -neck], ...tips, [0, neck]]),
    d: `M0 ${num(-neck)}Q${num(length * 0.4)} ${num(-wide * 0.2)} ${num(x0)} ${num(y0)}${bulges.join('')}Q${num(length * 0.4)} ${num(wide * 0.2)} 0 ${num(neck)}Z`,
  };
  // The outermost tips get no ray, since the fin's edge already runs there: 5 rays give 6 tips and
  // 4 strokes. A ray starts at a tenth of its tip's y, which makes them fan out from the narrow
  // root, and ends a tenth beyond the tip's x.
  return body(shape, paint, {
    line: length < 30 ? 2.4 : 3,
    on: [
      stroke(curve(tips), edge, length * 0.26, 'base', 0.8),
      tips.map(
        ([x, y], index) =>
          index > 0 &&
          index < rays &&
          stroke(
            curve([
              [0, y * 0.1],
              [x * 0.5, y * 0.62],
              [x * 1.1, y],
            ]),
            paint,
            Math.max(1.8, length * 0.045),
            'dark',
          ),
      ),
    ],
  });
}

/**
 * Leaving out `sail` gives a cloth one, so a wreck without a mast needs an explicit false.
 */
export interface WreckOptions {
  /**
   * Colour of the timber; the hull and mast take it as it is, while deck, ribs and rail use
   * lighter or darker shades of it.
   */
  paint?: Paint;
  /** What grows on it. */
  moss?: Paint;
  /** Cloth that still hangs on its mast; false leaves the mast away. */
  sail?: Paint | false;
  /**
   * Art laid over the finished wreck, in the wreck's own coordinates.
   */
  on?: Art;
}

/** Half of a ship that lies broken on the ground around (0, 0), its stern up on the left. */
export function wreck(
  width = 170,
  { paint = 'timber', moss = 'teal', sail = 'cloth', on }: WreckOptions = {},
): string {
  // Half the width is the unit for nearly all points below, so the ship keeps its proportions when
  // `width` changes.
  const w = width / 2;
  // Starts at the high stern on the left and follows the upper edge to the right, where short
  // straight lines zigzag down as the break. The curves then lead back along the keel to the
  // stern.
  const hull = path(
    `M${num(-w)} ${num(-w * 0.98)}C${num(-w * 0.74)} ${num(-w * 0.86)} ${num(-w * 0.4)} ${num(-w * 0.62)} ${num(w * 0.3)} ${num(-w * 0.56)}L${num(w * 0.42)} ${num(-w * 0.34)}L${num(w * 0.58)} ${num(-w * 0.44)}L${num(w * 0.6)} ${num(-w * 0.14)}L${num(w * 0.84)} ${num(-w * 0.1)}L${num(w * 0.72)} ${num(w * 0.16)}C${num(w * 0.2)} ${num(w * 0.26)} ${num(-w * 0.5)} ${num(w * 0.22)} ${num(-w * 0.76)} ${num(-w * 0.06)}C${num(-w * 0.94)} ${num(-w * 0.3)} ${num(-w)} ${num(-w * 0.6)} ${num(-w)} ${num(-w * 0.98)}Z`,
  );
  // Bare ribs that stick out of the broken end. Each stands further right and ends lower than the
  // one before, at 0.5, 0.4 and 0.3 of `w` above the ground, so the frame seems to sink away.
  const ribs = [0.5, 0.7, 0.88].map((part, index) =>
    tube(
      [
        [w * part, w * 0.14],
        [w * (part + 0.1), -w * 0.16],
        [w * (part + 0.04), -w * (0.5 - index * 0.1)],
      ],
      shade(paint, 0.12),
      Math.max(5, w * 0.07),
      2.6,
    ),
  );
  const port = (x: number, y: number) => [
    body(circle(x, y, w * 0.1), 'gold', { line: 2.6 }),
    flat(circle(x, y, w * 0.058), 'ink', 'line'),
  ];
  // The foot lies a little below the hull's upper edge, where the hull, drawn later, hides it.
  const mast: Point[] = [
    [-w * 0.14, -w * 0.5],
    [w * 0.02, -w * 1.1],
    [w * 0.12, -w * 1.5],
  ];
  const torn = path(
    `M${num(-w * 0.34)} ${num(-w * 1.34)}L${num(w * 0.52)} ${num(-w * 1.2)}L${num(w * 0.5)} ${num(-w * 0.86)}L${num(w * 0.3)} ${num(-w * 0.98)}L${num(w * 0.2)} ${num(-w * 0.76)}L${num(-w * 0.02)} ${num(-w * 0.94)}L${num(-w * 0.3)} ${num(-w * 0.84)}Z`,
  );
  const deck = path(
    `M${num(-w)} ${num(-w * 0.98)}L${num(-w * 0.62)} ${num(-w * 1.08)}C${num(-w * 0.3)} ${num(-w * 0.86)} ${num(w * 0.1)} ${num(-w * 0.74)} ${num(w * 0.46)} ${num(-w * 0.7)}L${num(w * 0.3)} ${num(-w * 0.5)}C${num(-w * 0.4)} ${num(-w * 0.56)} ${num(-w * 0.74)} ${num(-w * 0.82)} ${num(-w)} ${num(-w * 0.98)}Z`,
  );
  // Ribs, deck and mast come before the hull so that its side covers their lower ends. The planks
  // are turned by 8 degrees to follow the hull's slope and are laid out larger than the hull so
  // the turn leaves no bare corner. The rail then covers the seam between deck and hull, and the
  // weeds stand in front, the middle one 6 units higher than its neighbours.
  return art(
    ribs,
    body(deck, shade(paint, -0.3), { depth: 3 }),
    sail && [
      tube(mast, paint, w * 0.08),
      tube(
        [
          [-w * 0.4, -w * 1.36],
          [w * 0.56, -w * 1.2],
        ],
        paint,
        w * 0.055,
        2.6,
      ),
      body(torn, sail, { depth: 5 }),
    ],
    body(hull, paint, {
      on: [
        at(0, w * 0.3, planks(paint, width * 1.2, w * 1.6, w * 0.16), { rotate: 8 }),
        at(-w * 0.2, w * 0.26, flat(ellipse(0, 0, w * 0.8, w * 0.16), moss, 'base', 0.7)),
      ],
    }),
    tube(
      [
        [-w * 1.02, -w * 0.98],
        [-w * 0.68, -w * 0.82],
        [-w * 0.3, -w * 0.63],
        [w * 0.28, -w * 0.55],
      ],
      shade(paint, 0.25),
      w * 0.07,
      2.6,
    ),
    port(-w * 0.62, -w * 0.46),
    port(-w * 0.26, -w * 0.3),
    port(w * 0.1, -w * 0.22),
    times(3, (index) =>
      at(
        -w * 0.5 + index * w * 0.44,
        w * 0.14 - (index % 2) * 6,
        body(
          blob([
            [-w * 0.1, 0],
            [-w * 0.05, -w * 0.2],
            [0, -w * 0.08],
            [w * 0.05, -w * 0.26],
            [w * 0.1, 0],
          ]),
          moss,
          { line: 2.4 },
        ),
      ),
    ),
    on,
  );
}

/** Anchor, its ring at (0, 0). */
export const anchor = (height = 80, paint: Paint = 'iron', rope: Paint | false = 'straw'): string => {
  // Arms and stock are measured in `w`, while positions down the shank are parts of `height`, so
  // the ring stays at 0 and the lowest point of the arms is at `height`.
  const w = height * 0.36;
  const thick = height * 0.1;
  // `side` is -1 or 1 and mirrors the x values alone, which gives both arms the same barb.
  const fluke = (side: number) =>
    body(
      poly(
        [
          [side * w * 0.74, -height * -0.66],
          [side * w * 1.3, height * 0.56],
          [side * w * 1.12, height * 0.86],
        ],
        2,
      ),
      paint,
      { line: 2.6 },
    );
  // The shank follows the arms and barbs to cover the joint at the bottom, and the ring follows
  // the shank to cover its upper end. The rope swings from side to side over the finished iron;
  // false leaves it out.
  return art(
    tube(
      [
        [-w, height * 0.7],
        [-w * 0.6, height * 0.94],
        [0, height],
        [w * 0.6, height * 0.94],
        [w, height * 0.7],
      ],
      paint,
      thick,
    ),
    fluke(-1),
    fluke(1),
    tube(
      [
        [0, height * 0.1],
        [0, height * 0.96],
      ],
      paint,
      thick,
    ),
    tube(
      [
        [-w * 0.62, height * 0.28],
        [w * 0.62, height * 0.28],
      ],
      paint,
      thick * 0.86,
    ),
    band(circle(0, 0, height * 0.1), paint, thick * 0.9),
    rope &&
      tube(
        [
          [0, height * 0.08],
          [w * 0.5, height * 0.34],
          [-w * 0.4, height * 0.6],
          [w * 0.3, height * 0.84],
        ],
        rope,
        thick * 0.5,
        2.2,
      ),
  );
};
