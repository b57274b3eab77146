/*
 * Draws garden pieces as strings: flowers, a bird, a butterfly and a house of glass. The small
 * pieces are drawn flat around their own origin, with thinner outlines below a certain size, and
 * can be placed by moving them; `strewn` does so for whatever its callback returns. `glasshouse`
 * works from an `iso` block instead and layers panes, contents and bars from back to front.
 * Throughout, later art covers earlier art, so the order of arguments matters.
 */
import { type Block, corners, iso, wall } from '../iso.ts';
import { type Art, art, at, bodies, body, flat, stroke, times, tube } from '../paint.ts';
import { type Paint, shade } from '../palette.ts';
import { around, blob, circle, curve, ellipse, line, type Point, petal, poly } from '../shapes.ts';
import { leaf } from './plants.ts';

/** Open rose seen from the front; (0, 0) is its centre. */
export const rose = (r = 20, paint: Paint = 'red', leafy = false): string => {
  const thin = r < 14 ? 2 : 2.8;
  // Fifteen points make about 1.4 turns, from 0.08r out to 0.56r, which stays inside the inner
  // disc of 0.66r. The ring of petals around it reaches 1.04r, slightly past the given radius.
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
  // The belly ellipse spans y from -0.68s to 0 and so rests on the origin, and the head ends at
  // -0.97s, which makes `size` roughly the full height. Tail and beak come before the body, which
  // covers their inner ends. `options.on` is painted last, over everything else.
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
  // One pair of wings, on the right. It is drawn once and reused flipped for the left, so both
  // sides match, spots included. The hind wing comes first and the front wing overlaps it; the
  // body is painted after both pairs, over the place where they meet.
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
      // The square root gives each blossom an equal share of the area; without it they would crowd
      // in the middle. With 8 of them the first lies at 0.25 of the radius and the last at 0.97.
      const reach = Math.sqrt((index + 0.5) / count);
      // The index travels along because sorting changes the order, and `make` should get the
      // number by which the place was computed, not its rank in depth.
      return { x: Math.cos(angle) * reach * rx, y: Math.sin(angle) * reach * ry, index };
    })
      .sort((a, b) => a.y - b.y)
      .map(({ x, y, index }) => at(x, y, make(index))),
  );

/** Daffodil seen from the front; (0, 0) is its centre. */
export const daffodil = (r = 20, paint: Paint = 'lemon', cup: Paint = 'flame'): string => {
  // Each petal overlaps the one before it, and the cup of 0.42r covers the centre where all six
  // meet.
  const thin = r < 14 ? 2 : 2.6;
  return art(
    times(6, (index) =>
      at(0, 0, body(petal(r, r * 0.72, 0.6), paint, { line: thin }), { rotate: index * 60 }),
    ),
    body(circle(0, 0, r * 0.42), cup, { line: thin }),
    body(circle(r * 0.03, r * 0.04, r * 0.23), shade(cup, -0.24), { line: 0 }),
  );
};

/** Upright flower spike (lilac, lavender, delphinium) from (0, 0). */
export const spike = (height = 50, paint: Paint = 'violet', width = height * 0.4): string => {
  const rows = 5;
  // Rows count from the bottom up. The half width shrinks from all of `width / 2` in row 0 to 0.47
  // of it in row 4.
  const r = (row: number) => (width / 2) * (1 - (row / rows) * 0.66);
  // At height 50 the rows run from y = -6 to -41.2. They stop short of the tip, which the single
  // small circle at `-height` forms.
  const place = (row: number) => -height * (0.12 + (row / rows) * 0.88);
  // The two circles of a row have a radius of 0.72 at a distance of 0.55 from the axis, so they
  // overlap and leave no gap in the middle.
  const lumps = Array.from({ length: rows }, (_, row) =>
    [-0.55, 0.55].map((side) => circle(side * r(row), place(row), r(row) * 0.72)),
  ).flat();
  return art(
    bodies([...lumps, circle(0, -height, width * 0.15)], paint, { line: height < 44 ? 2.2 : 2.8 }),
    times(rows, (row) =>
      [-0.6, 0.3].map((side, index) =>
        flat(
          circle(side * r(row), place(row) - r(row) * 0.2, r(row) * 0.26),
          paint,
          index ? 'light' : 'shine',
          0.8,
        ),
      ),
    ),
  );
};

/**
 * Every field may be left out; `glasshouse` then takes 'milk' bars, 'sky' glass and 4 panes, and
 * draws nothing for missing art.
 */
export interface GlasshouseOptions {
  frame?: Paint;
  glass?: Paint;
  /** What is seen through the panes, counted from the middle of the floor. */
  inside?: Art;
  /** Panes along the long side. */
  panes?: number;
  /** In front of the glass, as on the walls of `box`. */
  left?: Art;
  right?: Art;
}

/** House of glass on the ground, its ridge along u. */
export function glasshouse(block: Block, rise: number, options: GlasshouseOptions = {}): string {
  const { frame = 'milk', glass = 'sky', inside, panes = 4, left, right } = options;
  const { u = 0, v = 0, w, h, z = 0 } = block;
  const { foot, top } = corners(block);
  // Ends of the ridge, above the middle of the two short walls. `near` belongs to the gable that
  // faces the viewer on the right, `far` to the hidden one.
  const [near, far] = [iso(u + w / 2, v, z + h + rise), iso(u - w / 2, v, z + h + rise)];
  const between = (a: Point, b: Point, part: number): Point => [
    a[0] + (b[0] - a[0]) * part,
    a[1] + (b[1] - a[1]) * part,
  ];
  // Two strokes on the same line: the full width acts as an outline, and 0.54 of it is laid over
  // as the visible bar. Width 8 leaves 4.32 of plain colour.
  const bar = (points: Point[], width = 8) => [
    stroke(line(...points), frame, width),
    stroke(line(...points), frame, width * 0.54, 'base'),
  ];
  const pane = (points: Point[], opacity: number, plane: 'light' | 'base' | 'dark' = 'base') =>
    flat(poly(points), glass, plane, opacity);
  // Draws only the bars between panes, so 4 panes give 3 bars, at a quarter, a half and three
  // quarters, and a count of 1 gives none. Both edges must run in the same direction or the bars
  // would cross; this is why the roof passes `[far, near]` to match left and front.
  const rows = (from: [Point, Point], to: [Point, Point], count: number) =>
    times(count - 1, (index) => {
      const part = (index + 1) / count;
      return art(bar([between(...from, part), between(...to, part)], 5.4));
    });
  // The corners go around the pane in order, and `e` to `c` runs alongside `a` to `b`. The strip
  // starts at 0.12 on one edge and at 0.02 on the other, so it slants.
  const glint = (a: Point, b: Point, c: Point, e: Point) =>
    flat(
      poly([between(a, b, 0.12), between(a, b, 0.26), between(e, c, 0.16), between(e, c, 0.02)]),
      'milk',
      'shine',
      0.6,
    );
  // Back walls, floor and far bars are nearly opaque and come first, then the contents, then the
  // front panes at an opacity of 0.2 to 0.34, through which the contents stay visible. Moving
  // `inside` further down would put it in front of the glass. The thick bars along the edges
  // follow the thin ones and cover their ends, and `left` and `right` lie over all of it.
  return art(
    pane([foot.left, foot.back, top.back, top.left], 0.9, 'light'),
    pane([foot.back, foot.right, top.right, near, far, top.back], 0.9, 'light'),
    pane([foot.left, foot.back, foot.right, foot.front], 0.9, 'dark'),
    bar([foot.back, top.back, top.left], 5),
    bar([top.back, top.right], 5),
    at(...iso(u, v, z), inside),
    pane([foot.left, foot.front, top.front, top.left], 0.2, 'light'),
    pane([foot.front, foot.right, top.right, near, top.front], 0.26),
    pane([top.left, top.front, near, far], 0.34, 'light'),
    glint(top.left, top.front, near, far),
    glint(foot.left, foot.front, top.front, top.left),
    rows([top.left, top.front], [far, near], panes),
    rows([foot.left, foot.front], [top.left, top.front], panes),
    rows([foot.front, foot.right], [top.front, top.right], 2),
    bar([between(top.left, far, 0.5), between(top.front, near, 0.5)], 5.4),
    bar([top.front, top.right]),
    bar([between(top.front, top.right, 0.5), near], 5.4),
    bar([foot.left, top.left, top.front, foot.front]),
    bar([foot.left, foot.front, foot.right, top.right, near, top.front]),
    bar([top.left, far, near]),
    left && wall(block, 'left', left),
    right && wall(block, 'right', right),
  );
}
