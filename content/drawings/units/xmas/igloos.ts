/*
 * Draws things made of glowing ice, from a single flake to a small village, and then the floes
 * that the ice comes from. The light is a flame-coloured glow laid inside the ice, often with
 * another behind it, so paint order decides what seems lit. Furniture and blocks are built from
 * boxes in tilted space, while igloos are flat shapes made by `domeOf` with a `mouth` set in
 * front. Within a scene, parts further back come first and have a smaller y at their foot.
 */
import * as k from '../../kit.ts';
import { amberIce, jingle, lacquer, mustard, pair, pineWood, snowed, spruce, wool } from './parts.ts';

/**
 * `iso` turns a place on the floor and a height into a flat x and y, which is why its result is
 * spread into the first two arguments of `at`.
 */
const { at, body, flat, iso, path, shadow, stroke, tube, unit } = k;

// Ice keeps the cold out, and whoever lives in it has a lamp.

const glowIce = amberIce;
/**
 * Warm fill for what shines or is enclosed in the ice: the heart of the flake, the shape frozen in
 * the block and the window pane.
 */
const lamp = k.mix('flame', 'honey', 0.4);
const seamsOf = (paint: k.Paint, width: number, height: number) => k.cobbles(paint, width, height, 20);

/**
 * Six arms at steps of 60 degrees close the full circle. They are 32 long around a centre 36 above
 * the ground, so the lowest tip stops at -4. The lamp in the middle comes last because it hides
 * the spot where the arms meet.
 */
const flake = unit(
  k.glow(0, -36, 44, 'honey', 0.5),
  shadow(0, 4, 40, 15),
  at(
    0,
    -36,
    k.times(6, (index) =>
      at(
        0,
        0,
        [
          tube(k.line([0, 0], [0, -32]), glowIce, 7, 2.6),
          pair((side) => tube(k.line([0, -17], [side * 10, -26]), glowIce, 5, 2.4)),
        ],
        { rotate: index * 60 },
      ),
    ),
  ),
  at(0, -36, body(k.circle(0, 0, 8), lamp, { line: 2.6 })),
);

/** Tongs hold it, or it would slip away. */
const cube = unit(
  shadow({ w: 0.38, d: 0.38 }),
  k.box({ w: 0.36, d: 0.36, h: 32 }, glowIce, {
    left: [k.glow(0, -13, 24, 'flame', 0.5), stroke(k.line([-11, -26], [-11, -13]), 'milk', 5, 'light', 0.8)],
    right: k.glow(0, -13, 20, 'flame', 0.45),
  }),
  pair((side) => [
    tube(path(`M${side * 27} -22C${side * 46} -34 ${side * 36} -56 0 -62L${side * -18} -78`), 'iron', 7),
    body(k.circle(side * 22, -84, 8), lacquer, { line: 2.6 }),
  ]),
  body(k.circle(0, -63, 5), 'gold', { line: 2.4 }),
);

/** Somebody has frozen in his scarf. */
const block = unit(
  shadow({ w: 0.6, d: 0.5 }),
  k.box({ w: 0.6, d: 0.5, h: 52 }, glowIce, {
    left: [
      k.glow(0, -24, 40, 'flame', 0.5),
      at(0, -24, [
        body(path('M-16 -6Q-30 -18 -30 6L-16 4Z'), lamp, { line: 2.6 }),
        body(k.ellipse(4, 0, 22, 13), lamp, { line: 2.8 }),
        flat(k.circle(16, -3, 3), 'ink', 'line'),
      ]),
    ],
    right: k.glow(0, -24, 34, 'flame', 0.45),
  }),
  at(...iso(0, 0, 52), snowed(84, 15)),
  at(52, 8, k.pickaxe(62, lacquer, pineWood), { rotate: 14 }),
);

/**
 * The heights build on each other: legs of 28, a seat of 13 starting there, and a back that starts
 * at 41. The blanket and lantern use 42, just above the seat. Changing the legs or seat means
 * changing all the later heights. The back's offset of -0.18 with a depth of 0.1 brings it flush
 * with the seat's rear edge at -0.23.
 */
const bench = unit(
  shadow({ w: 0.92, d: 0.5 }),
  [-0.32, 0.32].map((u) => k.box({ u, w: 0.18, d: 0.42, h: 28 }, glowIce)),
  k.box({ w: 0.92, d: 0.46, h: 13, z: 28 }, glowIce),
  k.box({ v: -0.18, w: 0.92, d: 0.1, h: 42, z: 41 }, glowIce, { left: seamsOf(glowIce, 100, 44) }),
  at(
    ...iso(-0.14, 0.02, 42),
    body(path('M-28 -6L18 18L36 6L-10 -18Z'), wool, {
      on: [-18, -4, 10, 24].map((x) => flat(k.rect(x, -30, 6, 70), 'cream')),
    }),
  ),
  at(...iso(0.3, 0.02, 42), k.lantern(26, 'lemon', 'gold')),
);

/**
 * Each bar is stroked 10 wide and then 6, leaving an edge of 2 on both sides; the crossbar comes
 * second and so passes over the upright. Three lines through one centre, turned by 60 degrees,
 * give the frost star its six points. The sill follows the bars to cover their lower ends.
 */
const pane = unit(
  shadow({ w: 0.7, d: 0.2 }),
  k.glow(0, -50, 76, 'flame', 0.4),
  at(0, 2, [
    body(path('M-50 4L-50 -66C-50 -124 50 -124 50 -66L50 4Z'), glowIce, { depth: 8 }),
    body(path('M-36 -10L-36 -64C-36 -106 36 -106 36 -64L36 -10Z'), lamp, {
      on: [
        k.glow(0, -30, 40, 'lemon', 1),
        at(
          -16,
          -28,
          k.times(3, (index) =>
            at(0, 0, stroke(k.line([0, -12], [0, 12]), 'milk', 3, 'light'), { rotate: index * 60 }),
          ),
        ),
      ],
    }),
    stroke(k.line([0, -96], [0, -10]), glowIce, 10),
    stroke(k.line([0, -96], [0, -10]), glowIce, 6, 'base'),
    stroke(k.line([-36, -52], [36, -52]), glowIce, 10),
    stroke(k.line([-36, -52], [36, -52]), glowIce, 6, 'base'),
    body(k.rect(-60, -10, 120, 16, 6), glowIce),
  ]),
  at(20, -6, k.candle(24, 'cream')),
  at(0, -106, snowed(72, 15)),
);

/** Round mouth of a tunnel; (0, 0) is the middle of its foot. */
const mouth = (r: number, depth: number) => [
  body(
    path(
      `M${-r} 0C${-r} ${-r * 1.4} ${r} ${-r * 1.4} ${r} 0L${r - depth * 0.2} ${depth * 0.1}L${-r} ${depth * 0.1}Z`,
    ),
    glowIce,
  ),
  flat(
    path(
      `M${-r * 0.66} 0C${-r * 0.66} ${-r * 0.96} ${r * 0.66} ${-r * 0.96} ${r * 0.66} 0C${r * 0.3} ${r * 0.14} ${-r * 0.3} ${r * 0.14} ${-r * 0.66} 0Z`,
    ),
    'ink',
    'line',
  ),
  k.clip(
    path(
      `M${-r * 0.66} 0C${-r * 0.66} ${-r * 0.96} ${r * 0.66} ${-r * 0.96} ${r * 0.66} 0C${r * 0.3} ${r * 0.14} ${-r * 0.3} ${r * 0.14} ${-r * 0.66} 0Z`,
    ),
    k.glow(0, 0, r * 0.8, 'flame', 1),
  ),
];
/**
 * Draws three courses of ice blocks, each a sagging line with four joints running down towards the
 * course below. At height 100 the middle joints go from -56 to -30 before the sag is added, and
 * the next line lies at -28. The `row` term moves the joints sideways from course to course, so
 * they don't line up like a grid.
 */
const rows = (r: number, height: number, paint: k.Paint = glowIce) =>
  [0.28, 0.56, 0.82].map((part, row) => {
    // Half the width of the dome at this course. The 0.92 makes it slightly wider than a plain
    // half-ellipse: for r = 76 and part 0.82 it gives about 47 instead of 43.5, so the lines reach
    // the edge and the dome's outline trims the rest. It also keeps the root's argument well above
    // zero for these parts.
    const half = r * Math.sqrt(1 - part * part * 0.92);
    return [
      stroke(
        path(`M${-half} ${-height * part}Q0 ${-height * part + half * 0.5} ${half} ${-height * part}`),
        paint,
        3.4,
        'dark',
      ),
      [-0.62, -0.2, 0.24, 0.66].map((x) =>
        stroke(
          k.line(
            [half * (x + row * 0.12), -height * part + half * 0.2],
            [half * (x + row * 0.1) * 1.06, -height * (part - 0.26) + half * 0.24],
          ),
          paint,
          3.4,
          'dark',
        ),
      ),
    ];
  });
/**
 * The foot of the dome is at y = 0 and the glow is centred below it, so the light seems to rise
 * from the floor. The seams come after the glow to stay visible against it.
 */
const domeOf = (r: number, height: number) =>
  body(k.domeShape(r, height), glowIce, {
    depth: 12,
    on: [k.glow(0, r * 0.3, r * 1.2, 'flame', 0.55), rows(r, height)],
  });

/**
 * The passage is painted before the mouth, which covers its open end. Each rib is given by its two
 * ends and bends through a point 18 to the right of their middle: the first runs from (8, -90) to
 * (34, 4) by way of a control point at (39, -43).
 */
const tunnel = unit(
  shadow(2, 6, 78, 30),
  body(path('M-30 -6C-40 -80 20 -104 52 -88C84 -76 88 -30 78 -8L40 14Z'), k.shade(glowIce, -0.12), {
    on: [
      [8, -90, 34, 4],
      [38, -94, 62, -2],
    ].map(([a, b, c, d]) =>
      stroke(path(`M${a} ${b}Q${(a! + c!) / 2 + 18} ${(b! + d!) / 2} ${c} ${d}`), glowIce, 3.4, 'dark'),
    ),
  }),
  at(-16, 10, mouth(50, 20)),
  at(24, -84, snowed(74, 15)),
  at(-74, 6, [tube(k.line([0, 6], [0, -48]), pineWood, 6), at(2, -44, k.lantern(24, 'lemon', 'gold'))]),
);

/**
 * The mouth's foot is 26 lower than the dome's, which brings it towards the viewer. The flagpole
 * starts at -68, below the top of the dome at 78, so it seems planted in the ice.
 */
const little = unit(
  shadow(2, 6, 72, 32),
  domeOf(64, 78),
  at(-16, 26, mouth(30, 14)),
  at(-20, -76, [tube(k.line([0, 8], [0, -24]), 'iron', 6), body(path('M1 -24L30 -17L1 -8Z'), lacquer)]),
  at(46, 20, k.log(30, 7, pineWood)),
);

/**
 * The wreath hangs just over the entrance: a mouth of radius 36 set at y = 30 arches up to about
 * -8, and the wreath is centred at -14. Resizing the mouth means moving the wreath.
 */
const igloo = unit(
  shadow(2, 8, 84, 38),
  domeOf(76, 100),
  at(-24, 30, mouth(36, 16)),
  at(34, -26, [
    body(k.circle(0, 0, 15), 'lemon', { line: 3.4 }),
    stroke(k.line([-15, 0], [15, 0]), glowIce, 4),
    stroke(k.line([0, -15], [0, 15]), glowIce, 4),
  ]),
  at(-24, -14, [at(0, 0, k.wreath(12, spruce)), at(0, 12, k.bow(18, lacquer))]),
  at(0, -98, k.lights([-44, 10], [44, 10], ['red', 'lemon', 'leaf'], 6)),
  at(58, 20, [body(path('M-16 2L-12 -22L12 -22L16 2Z'), wool, { line: 3 }), at(0, -22, jingle(6))]),
);

/**
 * The chimney precedes the dome, so the ice hides its foot. The side dome follows the large one
 * and covers part of its wall, and the sled comes last as the nearest thing.
 */
const chimneyed = unit(
  shadow(2, 8, 88, 42),
  k.glow(0, -60, 112, 'flame', 0.35),
  at(42, -86, k.chimney(52, 'brick')),
  domeOf(80, 112),
  at(46, 6, domeOf(38, 46)),
  at(-26, 32, mouth(38, 16)),
  at(-26, -12, k.bunting([-42, 0], [42, 0], [lacquer, mustard, spruce], 5)),
  at(10, -48, [
    body(k.circle(0, 0, 15), 'lemon', { line: 3.4 }),
    stroke(k.line([-15, 0], [15, 0]), glowIce, 4),
    stroke(k.line([0, -15], [0, 15]), glowIce, 4),
  ]),
  at(-74, 22, k.sack(26, wool)),
  at(30, 34, k.runner(48, lacquer, 'gold')),
);

/**
 * Tree and chimney come first, then the big dome at y = -32, the side domes at -4 and 6, and the
 * fire at 24. Keep that order when adding to the scene. Windows and mouths are nested with their
 * dome, so they move along with it.
 */
const village = unit(
  shadow(2, 8, 92, 46),
  k.glow(0, -70, 130, 'flame', 0.4),
  at(46, -66, k.fir(104, 58, spruce, true)),
  at(-24, -86, k.chimney(62, 'brick')),
  at(-14, -32, [
    domeOf(64, 100),
    at(4, -34, [
      body(k.circle(0, 0, 13), 'lemon', { line: 3.4 }),
      stroke(k.line([-13, 0], [13, 0]), glowIce, 4),
      stroke(k.line([0, -13], [0, 13]), glowIce, 4),
    ]),
  ]),
  at(52, -4, [domeOf(40, 54), at(-8, 16, mouth(18, 8))]),
  at(-50, 6, [
    domeOf(42, 58),
    at(8, 17, mouth(20, 8)),
    at(-14, -54, [
      tube(k.line([0, 4], [0, -26]), 'iron', 5),
      body(path('M1 -26L28 -20L1 -12Z'), lacquer, { line: 2.8 }),
    ]),
  ]),
  at(6, 24, k.campfire(26)),
  k.lights([-60, -70], [60, -72], ['red', 'lemon', 'leaf'], 8),
);

// Something shines in the floes.

const floe = (width: number, height: number, lean = 0) =>
  body(
    k.poly(
      [
        [-width / 2, 4],
        [-width * 0.4, -height * 0.5],
        [lean * width - width * 0.1, -height],
        [lean * width + width * 0.16, -height * 0.9],
        [width * 0.42, -height * 0.4],
        [width / 2, 4],
        [width * 0.1, width * 0.14],
        [-width * 0.24, width * 0.12],
      ],
      5,
    ),
    glowIce,
    {
      on: [
        k.glow(0, 0, width * 0.5, 'flame', 0.6),
        stroke(
          k.line([lean * width - width * 0.1, -height], [0, -height * 0.4], [width * 0.1, width * 0.14]),
          glowIce,
          4,
          'light',
        ),
        stroke(k.line([0, -height * 0.4], [-width / 2, 4]), glowIce, 4, 'light'),
      ],
    },
  );
/**
 * The pool's height is 0.42 of its width, which gives the water the same slant at every size: rx =
 * 90 makes it about 38.
 */
const water = (rx: number) => k.pool(rx, rx * 0.42, k.mix('sea', 'water', 0.4));
/**
 * A floe's front corners dip below its own y = 0 by up to 0.14 of its width, almost 10 for the
 * large one here, so it seems to stand in the water instead of on its rim.
 */
const shard = unit(water(52), at(-4, 2, floe(68, 52, 0.04)), at(34, 10, floe(24, 16)));
/**
 * The snow fits the tallest floe by hand: its foot is at 6 and its height 84, so its peak is at
 * -78. The snow doesn't follow if that floe is changed.
 */
const floes = unit(
  water(74),
  at(26, -8, floe(72, 62, -0.1)),
  at(-24, 6, floe(80, 84, 0.08)),
  at(38, 18, floe(30, 20)),
  at(-30, -78, snowed(34, 8)),
);
/**
 * `lean` shifts a peak by a share of the floe's width, so the -0.12 and 0.06 tip the two large
 * ones apart. The animal is painted last and stands on the front floe, whose top is at 16 - 46 =
 * -30. Both snow caps are likewise placed to match their peaks.
 */
const iceberg = unit(
  water(90),
  at(40, -14, floe(88, 100, -0.12)),
  at(-30, -4, floe(110, 152, 0.06)),
  at(26, 16, floe(64, 46, 0.1)),
  at(-62, 18, floe(34, 24)),
  at(-24, -148, snowed(44, 11)),
  at(34, -112, snowed(38, 9)),
  at(30, -32, at(0, 4, k.critter(34, 'tan', { ears: 'none', tail: false }))),
);

/**
 * The floes form a family of their own, apart from what is built of ice. Scaling happens only
 * here, for the bench and the pane, so the measures in their drawings remain unscaled.
 */
export const sets = [
  k.family('xmigloo', [
    flake,
    cube,
    block,
    k.scaled(0.9, bench),
    k.scaled(1.08, pane),
    tunnel,
    little,
    igloo,
    chimneyed,
    village,
  ]),
  k.family('xmigloosource', [shard, floes, iceberg]),
];
