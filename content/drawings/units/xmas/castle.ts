/*
 * Draws snow buildings, from single snowballs to a palace, and stacks of cut snow blocks, and
 * exports them as two families. One tower helper serves the tower, gate, fort and palace; the
 * stacks come from lists of places, layer by layer. Blocks and towers are placed by u, v and
 * height through iso and listed from back to front, since later parts cover earlier ones. What
 * stands on top repeats the height of what carries it, so those numbers belong together.
 */
import * as k from '../../kit.ts';
import { lacquer, mustard, pair, pineWood, roseIce, snowed } from './parts.ts';

const { at, body, flat, iso, path, shadow, stroke, tube, unit } = k;

// Snow in the colours of the evening sun, which never quite goes down there.

const snow = k.mix('rose', 'cream', 0.35);
/**
 * Tower walls and icicles use this paint, while blocks, slabs and tower rims use snow.
 */
const ice = roseIce;
const deep = k.mix('pink', 'berry', 0.3);
const flagBlue = k.mix('sea', 'teal', 0.3);

/**
 * The centre is raised by only 0.9 of the radius, so the ball sinks slightly into the ground: at
 * radius 25 its lowest point is y 2.5. The dents scale with r.
 */
const ballOf = (r: number) =>
  at(
    0,
    -r * 0.9,
    body(k.circle(0, 0, r), snow, {
      on: [
        [-0.1, 0.34],
        [0.36, -0.1],
        [0.2, 0.62],
      ].map(([x, y]) => flat(k.ellipse(x! * r, y! * r, r * 0.16, r * 0.1), snow, 'dark')),
    }),
  );
const ball = unit(shadow(2, 4, 44, 18), at(-14, 0, ballOf(25)), at(24, 4, ballOf(15)));

const brickOf = (size: number, height: number) =>
  k.box({ w: size * 1.5, d: size, h: height }, snow, {
    left: [
      flat(k.ellipse(-12, -height * 0.6, 6, 3), snow, 'dark'),
      flat(k.ellipse(14, -height * 0.3, 7, 3), snow, 'dark'),
    ],
  });
const brick = unit(
  shadow({ w: 0.5, d: 0.34 }),
  brickOf(0.34, 32),
  at(-4, -34, k.spade(46, flagBlue, pineWood), { rotate: 196 }),
);

const courses = (width: number, height: number) => k.bricks(snow, width, height, 17);
/**
 * The teeth start at z 52, the height of the wall. At 0.17 wide and 0.3 apart they leave gaps of
 * 0.13, and the outer ones end at 0.385, inside the wall's 0.43.
 */
const wall = unit(
  shadow({ w: 0.86, d: 0.3 }),
  k.box({ w: 0.86, d: 0.28, h: 52 }, snow, {
    left: k.cobbles(snow, 96, 56, 19),
    right: k.cobbles(snow, 36, 56, 19),
  }),
  [-0.3, 0, 0.3].map((u) => k.box({ u, w: 0.17, d: 0.28, h: 17, z: 52 }, snow)),
  at(...iso(0.1, 0.4), [ballOf(12), at(18, 4, ballOf(10)), at(8, -14, ballOf(9))]),
);

const stonesOf = (count: number, inner: number, outer: number, y: number) =>
  k.times(count, (index) => {
    // Stones run from the left, at pi, over the top to the right, at 0. Each fills 0.94 of its
    // share, which leaves a narrow joint: with seven stones about 1.5 of 25.7 degrees.
    const [from, to] = [Math.PI * (1 - index / count), Math.PI * (1 - (index + 0.94) / count)];
    // The sine is subtracted because y grows downwards; adding it would hang the arch below its
    // springing line.
    const place = (angle: number, r: number): k.Point => [Math.cos(angle) * r, y - Math.sin(angle) * r];
    return body(
      k.poly([place(from, inner), place(from, outer), place(to, outer), place(to, inner)], 4),
      k.shade(snow, (index % 2) * -0.07),
    );
  });
/**
 * A finished unit and not a function. The posts span 36 to 70 from the middle and meet a ring from
 * 36 to 72. Their two rows overlap by 1 and end at -59, just above the ring's base at -58, so no
 * gap shows.
 */
const archOf = unit(
  shadow(2, 4, 74, 24),
  pair((side) =>
    [0, 1].map((row) =>
      body(k.rect(side * 53 - 17, -30 - row * 29, 34, 30, 5), k.shade(snow, row ? -0.05 : 0)),
    ),
  ),
  stonesOf(7, 36, 72, -58),
  at(0, -124, snowed(74, 15)),
  at(0, -96, [stroke(k.line([0, -6], [0, 12]), 'ink', 3), k.lantern(32, 'lemon', 'gold')]),
);

/** Round tower of rosy ice with teeth. */
const iceTower = (r: number, height: number, top: k.Art = '') => [
  k.cylinder(r, height, ice, {
    top: r * 0.92,
    on: [
      at(0, r * 0.6, k.cobbles(ice, r * 2.2, height + r, r * 0.56)),
      flat(k.rect(-r * 0.8, -height * 1.2, r * 0.24, height * 1.4), 'milk', 'light', 0.4),
    ],
  }),
  at(-r * 0.06, -height * 0.5, k.window(r * 0.46, r * 0.74, { glass: 'lemon', frame: 'cream' })),
  at(0, -height, [
    k.icicles([-r * 1.1, 8], [r * 1.1, 8], 6, r * 0.56, ice),
    k.cylinder(r * 1.2, r * 0.34, snow),
    at(0, -r * 0.34, top || k.battlements(r * 1.16, snow)),
  ]),
];
/**
 * The flag stands at -118 because the rim adds 0.34 * 36, about 12, to the height of 104.
 */
const tower = unit(shadow(2, 6, 48, 22), iceTower(36, 104), at(0, -118, k.flag(46, flagBlue)));

/**
 * The right tower stands further back and comes before the block, the left one after it. In the
 * gateway the order is stones, dark opening, glow, bars, so that the light shines behind the bars.
 * The flags at 112 clear the tower rims at about 107.
 */
const gate = unit(
  shadow({ w: 0.98, d: 0.44 }),
  at(...iso(0.34, -0.06), iceTower(20, 100)),
  k.box({ w: 0.62, d: 0.26, h: 78 }, snow, {
    left: [
      k.cobbles(snow, 70, 80, 17),
      flat(path('M-21 0L-21 -36C-21 -58 21 -58 21 -36L21 0Z'), 'ink', 'line'),
      k.glow(0, -10, 26, 'flame', 0.9),
      [-14, -5, 4, 13].map((x) => stroke(k.line([x, -60], [x, 0]), 'gold', 4)),
    ],
    right: courses(30, 80),
  }),
  [-0.2, 0, 0.2].map((u) => k.box({ u, w: 0.13, d: 0.26, h: 14, z: 78 }, snow)),
  at(...iso(-0.36, 0.06), iceTower(21, 100)),
  at(...iso(-0.36, 0.06, 112), k.flag(40, flagBlue)),
  at(...iso(0.34, -0.06, 112), k.flag(40, mustard)),
);

/**
 * Only the two walls facing the viewer are built. The front corner tower comes last, to cover the
 * place where they meet.
 */
const fort = unit(
  shadow({ w: 0.96, d: 0.96 }),
  at(...iso(-0.34, -0.34), iceTower(19, 96)),
  at(...iso(-0.02, -0.02), iceTower(27, 128)),
  at(...iso(-0.02, -0.02, 146), k.flag(44, lacquer)),
  k.box({ v: 0.34, w: 0.68, d: 0.14, h: 50 }, snow, {
    left: [k.cobbles(snow, 80, 56, 16), k.door(24, 38, 'timber', ice)],
  }),
  k.box({ u: 0.34, w: 0.14, d: 0.68, h: 50 }, snow, { right: k.cobbles(snow, 80, 56, 16) }),
  at(...iso(-0.36, 0.36), iceTower(17, 74)),
  at(...iso(0.36, -0.36), iceTower(17, 74)),
  at(...iso(0.36, 0.36), iceTower(18, 80)),
);

/**
 * The bands reach 2r to each side, beyond the cone's own 1.24r, so they cross its whole width, and
 * they sag in the middle to suggest roundness. The gold ball sits at the tip, at minus rise.
 */
const spire = (r: number, rise: number) => [
  k.cone(
    r * 1.24,
    rise,
    deep,
    [0.2, 0.44, 0.68].map((part) =>
      stroke(
        path(`M${-r * 2} ${-rise * part}Q0 ${-rise * part + r * 0.8} ${r * 2} ${-rise * part}`),
        deep,
        3.4,
        'light',
      ),
    ),
  ),
  at(0, -rise, body(k.circle(0, -3, 6), 'gold', { line: 2.4 })),
];
/**
 * Each spire gets the same radius as its tower and takes the place of the battlements. The group
 * is raised by 12 to stand on the slab.
 */
const palace = unit(
  shadow({ w: 1, d: 1 }),
  k.glow(0, -100, 130, 'rose', 0.5),
  k.box({ w: 0.98, d: 0.98, h: 12 }, snow),
  at(0, -12, [
    at(...iso(-0.32, -0.32), iceTower(18, 128, spire(18, 52))),
    at(...iso(0.3, -0.32), iceTower(16, 96, spire(16, 46))),
    at(...iso(-0.04, -0.04), iceTower(31, 132, spire(31, 76))),
    at(...iso(-0.32, 0.3), iceTower(16, 96, spire(16, 46))),
    k.box({ u: 0.04, v: 0.32, w: 0.56, d: 0.2, h: 48 }, snow, {
      left: [k.cobbles(snow, 64, 50, 15), k.door(26, 38, lacquer, 'gold')],
      right: courses(22, 50),
    }),
    at(...iso(0.36, 0.3), iceTower(17, 62, spire(17, 44))),
  ]),
);

// Snow is cut there, as others cut peat.

/** Cut block of snow at a place of the stack; its size is one everywhere. */
const cut = (u: number, v: number, layer = 0, paint: k.Paint = snow) =>
  k.box({ u, v, w: 0.3, d: 0.3, h: 27, z: layer * 27 }, paint, {
    left: stroke(k.line([-9, -19], [-9, -8]), paint, 3.4, 'dark'),
  });
/** One layer after another, each row from back to front. */
const stack = (layers: readonly (readonly (readonly [number, number])[])[]) =>
  layers.map((places, layer) =>
    places.map(([u, v], index) => cut(u, v, layer, k.shade(snow, ((index + layer) % 2) * -0.07))),
  );
/**
 * Places are centred on u and v: size 2 gives -0.155 and 0.155, size 3 gives -0.31, 0 and 0.31.
 * The step is 0.01 more than a block's width, which leaves a thin seam. The index runs along u
 * first and then v, so the rows come from back to front as the stack needs.
 */
const grid = (size: number, step = 0.31, u = 0, v = 0) =>
  Array.from(
    { length: size * size },
    (_, index) =>
      [
        u + ((index % size) - (size - 1) / 2) * step,
        v + (Math.floor(index / size) - (size - 1) / 2) * step,
      ] as const,
  );

const small = unit(
  shadow({ w: 0.64, d: 0.36 }),
  stack([
    [
      [-0.16, 0],
      [0.16, 0],
    ],
  ]),
  at(...iso(-0.06, 0.02, 30), k.saw(66, 'silver', lacquer), { rotate: -62 }),
);
/**
 * The upper two blocks repeat the places of the lower grid at u -0.155, so they sit squarely on
 * that half and leave the other open for the saw.
 */
const middle = unit(
  shadow({ w: 0.64, d: 0.64 }),
  stack([
    grid(2),
    [
      [-0.155, -0.155],
      [-0.155, 0.155],
    ],
  ]),
  at(...iso(0.16, 0.16, 22), k.saw(74, 'silver', lacquer), { rotate: -64 }),
);
/**
 * Nine, four and one block make three layers, 81 high, so the lantern post starts at 80, just
 * inside the top block.
 */
const large = unit(
  shadow({ w: 0.94, d: 0.94 }),
  stack([grid(3), grid(2), [[0, 0]]]),
  at(...iso(0, 0, 80), [tube(k.line([0, 0], [0, -30]), 'iron', 7), at(0, -38, k.lantern(38, 'lemon'))]),
);

export const sets = [
  k.family('xmcastle', [ball, brick, wall, k.scaled(0.9, archOf), k.scaled(1.08, tower), gate, fort, palace]),
  k.family('xmcastlesource', [small, middle, large]),
];
