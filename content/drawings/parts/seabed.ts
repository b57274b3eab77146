/*
 * Builds sea creatures, a snail and other things of the seabed as lists of art, where later
 * entries lie over earlier ones. Each function works from its arguments alone and draws around or
 * up from its own (0, 0), with negative y pointing up. The snail comes in two parts: `snailBody`
 * leaves out the shell, so a caller adds `snailShell` at the place its comment gives. The other
 * pieces are complete by themselves.
 */
import { type Art, at, body, flat, stroke, tube } from '../paint.ts';
import type { Paint } from '../palette.ts';
import { circle, curve, ellipse, line, type Point, path, rect, star } from '../shapes.ts';

/** Wound around its middle, which is at (0, 0); its mouth looks down. */
export const snailShell = (r: number, paint: Paint = 'teal', band: Paint = 'mint'): Art => {
  const turns = 2.4;
  // Straight pieces between points of the spiral; 2.4 turns over 30 steps puts neighbours 28.8
  // degrees apart. Raise it along with `turns`, or the points get too sparse to follow the
  // winding.
  const steps = 30;
  // Runs from the mouth inwards. The extra point makes `part` reach exactly 1, where the reach is
  // 0 and the spiral ends in the middle.
  const way = Array.from({ length: steps + 1 }, (_, index): Point => {
    const part = index / steps;
    // Starts at 1.2 radians, about 69 degrees, which points down and a little to the right because
    // y grows downwards; this is what turns the mouth down.
    const angle = 1.2 + part * turns * 2 * Math.PI;
    // The power below 1 keeps the outer winding wide and tightens it late: for r = 50 the reach is
    // 43 at the start and still about 23.7 halfway, where an even spiral would have 21.5.
    const reach = r * 0.86 * (1 - part) ** 0.86;
    return [Math.cos(angle) * reach, Math.sin(angle) * reach];
  });
  // The band is 0.2 r wide around a reach of 0.86 r, so it ends at 0.96 r, just inside the rim.
  // The darker line follows the same way drawn in by 0.86, which lays it along the band's inner
  // edge.
  return body(circle(0, 0, r), paint, {
    line: r * 0.11,
    on: [
      stroke(curve(way), band, r * 0.2, 'base', 0.85),
      stroke(curve(way.map(([x, y]): Point => [x * 0.86, y * 0.86])), paint, r * 0.085, 'line', 0.8),
      at(-r * 0.4, -r * 0.48, flat(ellipse(0, 0, r * 0.2, r * 0.1), 'milk', 'shine', 0.85), { rotate: -40 }),
    ],
  });
};

/** Creeps to the right, 140 long; the shell sits at (-10, -38). */
export const snailBody = (skin: Paint = 'lime'): Art => [
  [
    [40, -80],
    [64, -84],
  ].map(([x, y]) => [
    stroke(
      curve([
        [52, -52],
        [x! * 0.55 + 22, -66],
        [x!, y!],
      ]),
      skin,
      12,
    ),
    stroke(
      curve([
        [52, -52],
        [x! * 0.55 + 22, -66],
        [x!, y!],
      ]),
      skin,
      6,
      'base',
    ),
  ]),
  body(
    path(
      'M-76 2C-52 -4 -38 -18 -10 -20C14 -22 24 -28 26 -42C28 -60 44 -68 56 -66C72 -63 78 -46 72 -30C68 -14 62 -4 52 3C20 9 -42 9 -76 2Z',
    ),
    skin,
    { line: 4, on: flat(path('M-76 2C-40 -8 20 -6 56 -14L52 10L-76 10Z'), skin, 'light', 0.9) },
  ),
  [
    [40, -82],
    [64, -86],
  ].map(([x, y]) => [
    body(circle(x!, y!, 11), 'milk', { line: 3 }),
    flat(circle(x! + 3, y! + 1, 5.5), 'ink', 'line'),
    flat(circle(x! + 1, y! - 2, 2), 'milk', 'shine'),
  ]),
  flat(circle(48, -36, 6), 'coral', 'light', 0.7),
  stroke(path('M54 -40C58 -35 64 -35 68 -41'), 'ink', 3.2),
];

/** Of a mussel, open towards the top, with its pearl. */
export const scallop = (r: number, paint: Paint = 'coral', pearl = true): Art => [
  body(rect(-r * 0.26, r * 0.66, r * 0.52, r * 0.3, r * 0.1), paint, { line: r * 0.06 }),
  body(
    path(
      `M0 ${r * 0.86}C${-r * 0.5} ${r * 0.6} ${-r * 1.1} ${r * 0.1} ${-r} ${-r * 0.3}C${-r * 0.86} ${-r * 0.7} ${-r * 0.5} ${-r * 0.6} ${-r * 0.46} ${-r * 0.76}C${-r * 0.3} ${-r * 1.04} ${r * 0.3} ${-r * 1.04} ${r * 0.46} ${-r * 0.76}C${r * 0.5} ${-r * 0.6} ${r * 0.86} ${-r * 0.7} ${r} ${-r * 0.3}C${r * 1.1} ${r * 0.1} ${r * 0.5} ${r * 0.6} 0 ${r * 0.86}Z`,
    ),
    paint,
    {
      line: r * 0.07,
      on: [-0.62, -0.3, 0, 0.3, 0.62].map((x) =>
        stroke(line([x * r * 0.16, r * 0.8], [x * r * 1.3, -r * (0.9 - x * x)]), paint, r * 0.07, 'light'),
      ),
    },
  ),
  pearl && at(0, r * 0.2, body(circle(0, 0, r * 0.24), 'ice', { line: r * 0.05, gloss: true })),
];

/** Grows out of the ground, `size` high. */
export const coral = (size: number, paint: Paint = 'pink'): Art => {
  // Takes points and width as shares of `size`, so the whole plant grows evenly: a width of 0.22
  // is 22 at size 100. The 4 stays the same at any size.
  const branch = (way: Point[], width: number) =>
    tube(
      way.map(([x, y]): Point => [x * size, y * size]),
      paint,
      width * size,
      4,
    );
  // The stem comes last to cover the places where side branches leave it. It alone runs from 0 to
  // -1, which makes the plant `size` high.
  return [
    branch(
      [
        [0, -0.2],
        [-0.3, -0.36],
        [-0.5, -0.72],
      ],
      0.17,
    ),
    branch(
      [
        [-0.36, -0.44],
        [-0.56, -0.46],
        [-0.74, -0.56],
      ],
      0.13,
    ),
    branch(
      [
        [0, -0.14],
        [0.32, -0.3],
        [0.54, -0.64],
      ],
      0.17,
    ),
    branch(
      [
        [0.06, -0.5],
        [0.2, -0.66],
        [0.24, -0.9],
      ],
      0.14,
    ),
    branch(
      [
        [0, 0],
        [0.02, -0.5],
        [-0.06, -1],
      ],
      0.22,
    ),
  ];
};

/**
 * Its face scales with `r` but the line widths 4 and 3 do not, so a small one looks heavier. The
 * mouth smiles because its middle lies lower than its ends: at r = 50 they are at y = 10 and 7.
 */
export const starfish = (r: number, paint: Paint = 'flame'): Art => [
  body(star(0, 0, r, 5, 0.5, r * 0.3), paint, { line: 4 }),
  [-1, 1].map((side) => flat(circle(side * r * 0.17, -r * 0.06, r * 0.09), 'ink', 'line')),
  stroke(path(`M${-r * 0.12} ${r * 0.14}Q0 ${r * 0.26} ${r * 0.12} ${r * 0.14}`), 'ink', 3),
];

/** Swims to the right. */
export const reefFish = (length: number, paint: Paint = 'flame'): Art => [
  body(
    path(
      `M${-length * 0.3} 0L${-length * 0.66} ${-length * 0.3}Q${-length * 0.54} 0 ${-length * 0.66} ${length * 0.3}Z`,
    ),
    paint,
    { line: 4 },
  ),
  body(ellipse(0, 0, length * 0.46, length * 0.31), paint, {
    line: 4,
    on: flat(rect(-length * 0.12, -length * 0.4, length * 0.15, length * 0.8, 4), 'milk', 'base', 0.9),
  }),
  flat(circle(length * 0.25, -length * 0.06, length * 0.065), 'ink', 'line'),
];

/**
 * The faint fill lets what lies behind show through. The rim is 3 wide at any `r` and centred on
 * the circle, so it reaches 1.5 beyond it.
 */
export const airBubble = (r: number): Art => [
  flat(circle(0, 0, r), 'ice', 'light', 0.35),
  stroke(circle(0, 0, r), 'milk', 3, 'base', 0.8),
  flat(circle(-r * 0.34, -r * 0.36, r * 0.22), 'milk', 'shine'),
];
