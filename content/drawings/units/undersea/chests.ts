/*
 * Draws treasure chests for seven families, three pictures to each, from the smallest to the
 * largest. The kit's coffer supplies the chest, and the sea creatures add limbs, eyes, fins or
 * teeth around it. What belongs behind the chest is passed before the coffer, what lies on it
 * after. The helpers crest and jaw work out positions from the same block the coffer gets, so such
 * parts follow when a size changes, while many others sit at fixed numbers. The clams use no
 * coffer and build their own two shells from a wavy edge.
 */
import * as k from '../../kit.ts';
import { claw, shell } from './crabs.ts';
import { octopusHead, skin } from './octopuses.ts';
import { anemone, bubbles, eye, kelp, pearl, tentacle, weed } from './parts.ts';
import { seahorse } from './seahorses.ts';
import { hide } from './sharks.ts';

const { at, band, body, flat, iso, path, shadow, stroke, tube, unit } = k;

/**
 * Widths and depths are ground units, as iso takes them, and heights are picture units. Several
 * families share these three blocks, so a change here also shifts parts elsewhere that were placed
 * by hand.
 */
const small = { w: 0.46, d: 0.36, h: 30 };
const middle = { w: 0.6, d: 0.44, h: 40 };
const large = { w: 0.76, d: 0.54, h: 48 };
/**
 * Calls make for the left side (-1) first and then for the right (1), so a factor of side mirrors
 * a part about x = 0. Where two halves overlap, the right one ends up on top.
 */
const both = (make: (side: 1 | -1) => k.Art) => [make(-1), make(1)];
/** Middle of a vault's top. */
const crest = (block: k.Block, lift = 0) => iso(0, -0.02, block.h + block.d * 74 + lift);

// Crabs carry theirs away.

const legs = (x: number, y: number, s: number) =>
  both((side) =>
    k.times(3, (index) =>
      tube(
        [
          [side * x * 0.6, y - 14 * s],
          [side * (x + (16 - index * 5) * s), y - (26 - index * 7) * s],
          [side * (x + (14 - index * 9) * s), y + (4 + index * 3) * s],
        ],
        shell,
        7 * s,
      ),
    ),
  );
/**
 * Takes the point from crest spread into x and y. The roots go 6 below it whatever the scale, so
 * they stay sunk in the lid. The eyes sit 6 * s above the stalk ends with a size of 8.6 * s and so
 * cover them.
 */
const stalks = (x: number, y: number, s: number) =>
  both((side) => [
    tube(
      [
        [x + side * 9 * s, y + 6],
        [x + side * 11 * s, y - 12 * s],
      ],
      shell,
      6 * s,
      2.8,
    ),
    at(x + side * 11 * s, y - 18 * s, eye(8.6 * s, 'ink', -side * 0.3)),
  ]);
/**
 * Legs and claws come before the coffer, which hides where they join. For legs(44, 0, 1) the right
 * knees lie at x = 60, 55, 50 and the feet at 58, 49, 40, each lower than the one before. A claw
 * is flipped by the inner `at` and turned by the outer one, so the same angle times side gives a
 * true mirror image.
 */
const crabs = [
  unit(
    shadow(0, 3, 48, 20),
    both((side) =>
      at(side * 34, -26, at(0, 0, claw(0.62, shell), { flip: side > 0 }), { rotate: side * 44 }),
    ),
    k.coffer(small, {
      body: 'drum',
      paint: shell,
      lidPaint: k.shade(shell, 0.15),
      metal: 'gold',
      lock: k.lock(16, 'gold', 'teal'),
    }),
  ),
  unit(
    shadow(0, 5, 64, 26),
    legs(44, 0, 1),
    k.coffer(middle, {
      paint: k.mix('wood', 'honey', 0.3),
      surface: k.planks,
      lidPaint: shell,
      metal: 'gold',
      lock: k.lock(20, 'gold', 'teal'),
    }),
    stalks(...crest(middle), 1),
  ),
  unit(
    shadow(0, 6, 76, 32),
    legs(58, 2, 1.3),
    both((side) => [
      tube(
        [
          [side * 52, -34],
          [side * 74, -46],
          [side * 74, -66],
        ],
        shell,
        12,
      ),
      at(side * 74, -64, at(0, 0, claw(1, shell), { flip: side > 0 }), { rotate: side * 6 }),
    ]),
    k.coffer(large, {
      paint: k.mix('red', 'berry', 0.3),
      lidPaint: shell,
      metal: 'gold',
      // Asks for 10 more than the height of the face, so the rows of scales run past its edge
      // instead of ending short of it.
      surface: (paint, w, h) => k.scales(paint, w, h + 10, 15),
      lock: k.lock(25, 'gold', 'teal'),
    }),
    stalks(...crest(large), 1.25),
    at(...crest(large, 4), at(0, 6, k.hats.crown(15, 'gold', 'teal'))),
  ),
];

// Fish: scaled all over, and nobody holds them for long.

const orange = k.mix('flame', 'honey', 0.2);
const scaly = (paint: k.Paint, width: number, height: number) => k.scales(paint, width, height + 8, 14);
/**
 * Fins are passed before the coffer and grow out from behind it, except the one on the largest
 * lid, which is set 8 below the crest to root it there. The spread of middle makes a copy with
 * less depth and leaves the shared block as it is.
 */
const fish = [
  unit(
    shadow(0, 3, 46, 19),
    at(32, -26, k.fin(27, 'lemon', { wide: 38 })),
    k.coffer(small, { body: 'egg', paint: orange, metal: 'lemon', surface: scaly, lock: '' }),
    at(-13, -22, eye(8, 'ink')),
    at(12, -19, eye(8, 'ink')),
    at(-1, -8, body(k.ellipse(0, 0, 8, 5), 'coral', { line: 2.6 })),
  ),
  unit(
    shadow(0, 5, 64, 25),
    at(46, -40, k.fin(40, 'lemon', { wide: 60 }), { rotate: -16 }),
    at(-10, -64, k.fin(27, 'lemon', { wide: 40 }), { rotate: -84 }),
    k.coffer(
      { ...middle, d: 0.4 },
      { body: 'barrel', paint: orange, metal: 'gold', surface: scaly, lock: k.lock(18, 'gold', 'sea') },
    ),
  ),
  unit(
    shadow(0, 6, 78, 32),
    at(64, -52, k.fin(50, 'coral', { wide: 80 }), { rotate: -24 }),
    k.coffer(large, {
      paint: 'lemon',
      lidPaint: orange,
      metal: 'coral',
      straps: [-0.26, 0.26],
      surface: scaly,
      lock: '',
    }),
    at(crest(large)[0], crest(large)[1] + 8, k.fin(42, 'coral', { wide: 64 }), { rotate: -84 }),
    at(-46, -52, eye(13, 'sea')),
    at(-6, -33, eye(13, 'sea')),
    at(
      -28,
      -22,
      [body(k.ellipse(0, 0, 15, 9), 'coral', { gloss: true }), stroke(path('M-9 1Q0 5 9 1'), 'berry', 3)],
      { rotate: 26 },
    ),
  ),
];

// Sharks: mind your fingers.

const biting = (from: k.Point, to: k.Point, count: number, size: number, down: boolean) =>
  k.times(count, (index) => {
    // Each tooth stands in the middle of its slot: with five teeth the parts are 0.1, 0.3, 0.5,
    // 0.7 and 0.9. No tooth lands on a corner, where the two rows of jaw would collide.
    const part = (index + 0.5) / count;
    const [x, y] = [from[0] + (to[0] - from[0]) * part, from[1] + (to[1] - from[1]) * part];
    return body(
      k.poly(
        [
          [x - size * 0.5, y - 1],
          [x + size * 0.5, y + 2],
          [x, y + (down ? size : -size)],
        ],
        1.2,
      ),
      'milk',
      { line: 2.2, depth: 1 },
    );
  });
/**
 * Everything scales with s except the foot, which stays 6 below the origin, so fins of any size
 * sink equally deep into the lid. At 1.5 the tip is at (36, -57).
 */
const dorsal = (s: number) =>
  body(
    path(
      `M${-18 * s} 6C${-8 * s} ${-12 * s} ${2 * s} ${-30 * s} ${24 * s} ${-38 * s}C${16 * s} ${-22 * s} ${16 * s} ${-8 * s} ${22 * s} 6Z`,
    ),
    hide,
  );
/** Teeth along the front edge of a box. */
const jaw = (block: k.Block, count: number, size: number) => {
  // Three upper corners of the box, without the lid. The edges from left to front and from front
  // to right are the two that face the viewer.
  const { left, front, right } = {
    left: iso(-block.w / 2, block.d / 2, block.h),
    front: iso(block.w / 2, block.d / 2, block.h),
    right: iso(block.w / 2, -block.d / 2, block.h),
  };
  // The second row gets its count from the ratio of depth to width, which keeps the spacing alike
  // on both faces: 7 * 0.54 / 0.76 is 4.97, so the large chest has 5 teeth there.
  return [
    biting(left, front, count, size, true),
    biting(front, right, Math.round((count * block.d) / block.w), size, true),
  ];
};
/**
 * The jaw follows the coffer and must get the same block, or the teeth leave the edge. The first
 * chest has a flat lid, so its fin is placed by hand; crest reckons with a vault. The negative
 * lifts on the other two sink the fins into the lid.
 */
const shark = [
  unit(
    shadow(0, 3, 48, 20),
    k.coffer(small, {
      paint: hide,
      lid: 'flat',
      rise: 12,
      lidPaint: k.shade(hide, 0.2),
      metal: 'silver',
      lock: '',
    }),
    jaw(small, 5, 12),
    at(4, -62, dorsal(0.84)),
  ),
  unit(
    shadow(0, 5, 64, 25),
    [-1, 1].map((side) =>
      at(
        side * 48,
        -14,
        at(0, 0, body(path('M-6 -14C12 -12 28 2 32 20C14 20 0 16 -8 8Z'), hide), { flip: side < 0 }),
      ),
    ),
    k.coffer(middle, { paint: 'milk', lidPaint: hide, metal: 'silver', lock: '' }),
    jaw(middle, 6, 15),
    at(...crest(middle, -6), dorsal(1.1)),
    at(-36, -70, eye(8, 'lemon')),
    at(0, -52, eye(8, 'lemon')),
  ),
  unit(
    shadow(0, 6, 78, 32),
    at(
      66,
      -34,
      body(path('M-12 8C10 -6 16 -38 40 -52C36 -26 36 -12 26 -2C34 6 38 18 34 32C16 22 0 20 -14 20Z'), hide),
    ),
    k.coffer(large, { paint: 'berry', lidPaint: hide, metal: 'gold', lining: 'berry', lock: '' }),
    jaw(large, 7, 18),
    at(...crest(large, -8), dorsal(1.5)),
    [
      [-44, -94],
      [4, -68],
    ].map(([x, y]) => at(x!, y!, [eye(12, 'lemon'), stroke(path('M-14 -12L11 -6'), hide, 5)])),
    at(-24, -16, [band(k.circle(0, 0, 10), 'gold', 7), at(0, 12, k.gem(8, 'teal'))]),
  ),
];

// Octopuses sit in theirs, or on it.

const teal = k.mix('teal', 'sea', 0.3);
/**
 * The second width is that of the far end: an arm of 18 tapers to about 6, so the way has to start
 * at the body.
 */
const curl = (way: k.Point[], width: number) => tentacle(way, width, width * 0.34, skin);
/**
 * The arms come after the coffer to hang over its front, and the head comes after the arms to
 * cover roots that lie beneath it.
 */
const octopus = [
  unit(
    shadow(0, 3, 46, 19),
    k.coffer(small, { body: 'pot', paint: teal, metal: 'gold', lock: '' }),
    curl(
      [
        [18, -44],
        [34, -46],
        [42, -30],
        [34, -20],
        [28, -28],
      ],
      11,
    ),
    curl(
      [
        [-18, -44],
        [-34, -44],
        [-40, -28],
        [-32, -18],
        [-26, -26],
      ],
      11,
    ),
  ),
  unit(
    shadow(0, 5, 62, 25),
    k.coffer(middle, { body: 'casket', paint: teal, lidPaint: k.shade(teal, 0.15), metal: 'gold', lock: '' }),
    curl(
      [
        [-34, -62],
        [-56, -52],
        [-56, -24],
        [-42, -14],
        [-36, -24],
      ],
      14,
    ),
    curl(
      [
        [30, -52],
        [54, -46],
        [58, -20],
        [44, -8],
        [36, -18],
      ],
      14,
    ),
    curl(
      [
        [-8, -60],
        [-18, -36],
        [-6, -20],
        [6, -26],
        [0, -34],
      ],
      14,
    ),
    at(-2, -58, octopusHead(0.5, skin, { mouth: false })),
  ),
  unit(
    shadow(0, 6, 76, 32),
    k.coffer(large, {
      paint: teal,
      lidPaint: k.shade(teal, 0.12),
      metal: 'gold',
      surface: (paint, w, h) => k.bricks(paint, w, h, 14),
      lock: k.lock(24, 'gold', 'pink'),
    }),
    curl(
      [
        [-46, -78],
        [-74, -72],
        [-78, -36],
        [-62, -16],
        [-52, -28],
      ],
      18,
    ),
    curl(
      [
        [44, -62],
        [72, -56],
        [78, -24],
        [60, -4],
        [48, -16],
      ],
      18,
    ),
    curl(
      [
        [-18, -68],
        [-48, -46],
        [-46, -24],
        [-32, -18],
        [-28, -30],
      ],
      16,
    ),
    curl(
      [
        [24, -62],
        [36, -36],
        [24, -14],
        [10, -14],
        [10, -26],
      ],
      16,
    ),
    at(
      2,
      -78,
      octopusHead(0.86, skin, {
        on: [
          [-12, -62, 6],
          [10, -70, 7],
          [20, -50, 6],
        ].map(([x, y, r]) => flat(k.circle(x!, y!, r!), 'lemon', 'light', 0.95)),
      }),
    ),
    at(3, -148, at(0, 0, k.hats.crown(17, 'gold', 'pink'), { rotate: 5 })),
  ),
];

// Seahorses hold them up as if they were arms.

const royal = k.mix('violet', 'night', 0.25);
/**
 * The handles are one path stroked twice, 11 wide and then 5 wide, which leaves a rim of 3; both
 * copies of the path must stay equal. On the largest chest the scallop's height of 84 follows from
 * its block, 46 + 0.5 * 74 = 83 and one more.
 */
const horse = [
  unit(
    shadow(0, 3, 48, 20),
    both((side) =>
      stroke(
        path(
          `M${side * 34} -14C${side * 60} -14 ${side * 58} -46 ${side * 42} -42C${side * 34} -40 ${side * 38} -30 ${side * 44} -32`,
        ),
        'gold',
        11,
      ),
    ),
    both((side) =>
      stroke(
        path(
          `M${side * 34} -14C${side * 60} -14 ${side * 58} -46 ${side * 42} -42C${side * 34} -40 ${side * 38} -30 ${side * 44} -32`,
        ),
        'lemon',
        5,
        'base',
      ),
    ),
    k.coffer(small, {
      body: 'basket',
      paint: royal,
      metal: 'gold',
      lidPaint: k.shade(royal, 0.2),
      surface: (paint, w, h) => k.weave(paint, w, h, 12),
      lock: k.lock(15, 'gold', 'coral'),
    }),
  ),
  unit(
    shadow(0, 5, 62, 25),
    k.coffer(middle, {
      paint: royal,
      lidPaint: k.shade(royal, 0.14),
      metal: 'gold',
      lock: k.lock(20, 'gold', 'coral'),
    }),
    at(crest(middle)[0] + 4, crest(middle)[1] + 8, seahorse(0.5, { paint: 'gold', young: 1.2 })),
  ),
  unit(
    shadow(0, 6, 78, 30),
    at(-62, 2, at(0, 0, seahorse(0.86, { paint: 'gold', fin: 'coral' }), { flip: true })),
    at(62, 2, seahorse(0.86, { paint: 'gold', fin: 'coral' })),
    k.coffer(
      { w: 0.66, d: 0.5, h: 46 },
      {
        paint: royal,
        lidPaint: k.shade(royal, 0.14),
        metal: 'gold',
        // Ignores the paint and places three stars by fractions of the face, so they fit the wide
        // and the narrow side alike.
        surface: (_, w, h) => [-0.3, 0, 0.3].map((x) => at(x * w, -h * 0.46, k.goldStar(7))),
        lock: k.lock(24, 'gold', 'coral'),
      },
    ),
    at(...iso(0, 0, 84), k.scallop(19, 'coral')),
  ),
];

// What went down long ago.

const old = k.mix('timber', 'pine', 0.26);
/**
 * Each place is x, y and radius in the picture, not on a chest wall, so barnacles have to be
 * passed after the coffer and moved by hand with it.
 */
const barnacles = (...places: [number, number, number][]) =>
  places.map(([x, y, r]) => [
    body(k.circle(x, y, r), 'cream', { line: 2.6 }),
    flat(k.circle(x, y, r * 0.42), 'umber', 'line'),
  ]);
/**
 * The chain has seven links, from (-50, -66) to (28, -26.4), turned by 20 and 70 in turn so that
 * they seem to interlock. The anchor comes before the coffer and the chain after it, which makes
 * the chain run over the lid.
 */
const sunken = [
  unit(
    shadow({ w: 0.52, d: 0.44 }),
    k.coffer(
      { w: 0.48, d: 0.42, h: 38 },
      { paint: old, surface: k.planks, metal: false, lid: 'flat', rise: 9, lock: '' },
    ),
    stroke(k.line([-34, -28], [2, -6]), 'straw', 7),
    stroke(k.line([-34, -28], [2, -6]), 'straw', 3.4, 'base'),
    barnacles([-26, -8, 6], [-15, -4, 4.6], [24, -34, 5]),
    at(30, 6, kelp(44, weed), { rotate: 16 }),
  ),
  unit(
    shadow({ w: 0.7, d: 0.54 }),
    at(52, -84, k.anchor(96, 'iron', false), { rotate: 14 }),
    k.coffer(middle, { paint: old, surface: k.planks, metal: 'iron', lock: k.lock(22, 'gold', 'red') }),
    k.times(7, (index) =>
      at(-50 + index * 13, -66 + index * 6.6, band(k.ellipse(0, 0, 8, 5), 'iron', 5), {
        rotate: index % 2 ? 70 : 20,
      }),
    ),
    barnacles([-42, -16, 6], [-32, -9, 4.6], [34, -20, 6], [42, -26, 4.4]),
    at(-52, 6, kelp(54, weed), { rotate: -10 }),
  ),
  unit(
    k.glow(0, -60, 104, 'honey', 0.5),
    shadow({ w: 0.96, d: 0.76 }),
    at(-64, -2, k.coral(92, 'coral')),
    at(62, -8, k.coral(84, 'pink')),
    k.coffer(large, {
      paint: k.mix('red', 'timber', 0.4),
      surface: k.planks,
      lidPaint: k.mix('red', 'timber', 0.25),
      metal: 'gold',
      lock: k.lock(30, 'gold', 'teal'),
    }),
    at(...crest(large, 2), [at(0, -2, k.starfish(22, 'lemon'))]),
    at(-46, 14, k.coinHeap(52)),
    at(48, 16, [k.coinHeap(44), at(-2, -20, k.gem(11, 'red'))]),
    at(4, 30, k.goblet(30, 'gold')),
    barnacles([-50, -30, 6], [48, -44, 6]),
  ),
];

/** Closed shell with a wavy mouth; 100 wide at size 1. */
const clam = (s: number, paint: k.Paint, lip: k.Paint, waves: number, gape: number, inside?: k.Art) => {
  // Half the width: the mouth spans -w to w, so size 1.42 reaches 85.2 to either side.
  const w = 60 * s;
  // Points along the mouth, two per wave and one more, so both ends have an even index. The sine
  // is 0 at the ends, where lift therefore has no effect, and upper and lower edge meet there. For
  // three waves at size 1.08 the middle lies at -9.72 without lift and at -23.76 with 14.04. The
  // caller scales lift, but swing is scaled in here.
  const edge = (lift: number, swing: number): k.Point[] =>
    Array.from({ length: waves * 2 + 1 }, (_, index): k.Point => {
      const part = index / (waves * 2);
      return [
        -w + part * 2 * w,
        -27 * s +
          Math.sin(part * Math.PI) * 15 * s -
          lift * Math.sin(part * Math.PI) +
          (index % 2 ? swing : -swing) * s,
      ];
    });
  const swing = waves > 3 ? 6 : 3;
  const lower = k.curve(edge(0, swing));
  const upper = k.curve(edge(gape * s, swing));
  // Lines that draw closer together as they leave the mouth, down for a positive up and upwards
  // for a negative one. They run past the shell's outline, to 26 * s or -74 * s.
  const grooves = (up: number) =>
    [-0.66, -0.34, 0, 0.34, 0.66].map((x) =>
      stroke(k.line([x * w * 1.06, -14 * s], [x * w * 0.5, -14 * s + up * s]), paint, 3.4, 'dark'),
    );
  // The order gives the depth: the lip's hollow, then what lies inside, then the lower shell that
  // hides its foot, and the lid last of the shells. Both shells spread an open curve and replace d
  // with a closed outline, so h, and y for the lid, are set again to fit. The final opening runs
  // halfway between the two edges.
  return [
    body(k.ellipse(0, -24 * s, w * 0.96, 24 * s), lip, { line: 3 }),
    flat(k.ellipse(0, -24 * s, w * 0.8, 16 * s), lip, 'line'),
    inside,
    body(
      {
        ...lower,
        d: `${lower.d}C${w} ${-4 * s} ${w * 0.5} ${12 * s} 0 ${12 * s}C${-w * 0.5} ${12 * s} ${-w} ${-4 * s} ${-w} ${-27 * s}Z`,
        h: 40 * s,
      },
      paint,
      { on: grooves(40) },
    ),
    band(lower, lip, 6 + s * 2),
    k.moving(
      'lid',
      [
        body(
          {
            ...upper,
            d: `${upper.d}C${w * 1.02} ${-46 * s - gape} ${w * 0.5} ${-60 * s - gape} 0 ${-60 * s - gape}C${-w * 0.5} ${-60 * s - gape} ${-w * 1.02} ${-46 * s - gape} ${-w} ${-27 * s}Z`,
            y: -60 * s - gape,
            h: 64 * s,
          },
          paint,
          { on: grooves(-60) },
        ),
        band(upper, lip, 6 + s * 2),
      ],
      [0, -50 * s],
    ),
    k.opening(...edge(gape * s * 0.5, swing)),
  ];
};
/**
 * A gape of 0 makes both edges the same, so the first clam is shut and gets nothing inside. In the
 * last one the large pearl is listed after its neighbours to overlap them.
 */
const clams = [
  unit(shadow(0, 3, 44, 18), clam(0.74, 'rose', 'pink', 2, 0)),
  unit(
    shadow(0, 4, 60, 23),
    clam(1.08, k.mix('lilac', 'violet', 0.3), 'lemon', 3, 13, at(0, -27, pearl(14))),
    bubbles([46, -88, 6], [54, -102, 4]),
  ),
  unit(
    shadow(0, 6, 78, 30),
    at(-58, -4, anemone(54, 'lemon', 'honey')),
    clam(1.42, k.mix('coral', 'rose', 0.4), 'sea', 5, 18, [
      at(-24, -38, pearl(13)),
      at(24, -38, pearl(13)),
      at(0, -34, pearl(18)),
    ]),
    at(0, -108, k.starfish(16, 'flame')),
    at(56, 14, k.coral(34, 'violet')),
  ),
];

/**
 * Family names differ from the constants: the sunken chests go to seashopchest and the clams to
 * seafreechest.
 */
export const sets = [
  k.family('seacrabchest', crabs),
  k.family('seafisheschest', fish),
  k.family('seasharkchest', shark),
  k.family('seaoctopuschest', octopus),
  k.family('seahorsechest', horse),
  k.family('seashopchest', sunken),
  k.family('seafreechest', clams),
];
