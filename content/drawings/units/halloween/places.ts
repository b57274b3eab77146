/*
 * Draws the buildings of the village as units and groups them into families under their keys. A
 * unit lists its pieces from the back to the front, since later ones cover earlier ones: first
 * shadow and glow, then the building, then what stands before it. Places on the ground come from
 * `iso(u, v)`, whose third number lifts a piece, so things on the smithy's base of height 12 pass
 * 12. Where `moving` gets a point, that point is in the coordinates around the piece and has to
 * follow when the piece is shifted. Small details such as windows and signs use plain offsets
 * inside their wall.
 */
import * as k from '../../kit.ts';
import { batHead, flyingBat, hangingBat, web } from './bats.ts';
import {
  amber,
  bonyHead,
  brew,
  bubbles,
  gaze,
  mist,
  pair,
  plank,
  shingle,
  shroud,
  spook,
  tombstone,
} from './parts.ts';

const { at, body, flat, iso, lit, moving, path, shadow, stroke, tube, unit } = k;

/**
 * Walls of the gravedigger's house and of the shack, which therefore look related.
 */
const pale = k.mix('cloth', 'honey', 0.22);
/**
 * Lower storey of the bat tower and both halves of the cottage; the cottage needs it to look like
 * one building.
 */
const greenish = k.mix('moss', 'cloth', 0.45);
/**
 * Serves for walls, for the shack's roof, for the cottage's door and for the coffin that leans
 * outside, so a change shows in most of the buildings here.
 */
const rosy = k.mix('brick', 'rose', 0.35);
/**
 * Both heaps beside the gravedigger's house share it, the large one behind and the small one under
 * the spade.
 */
const soil = k.mix('earth', 'clay', 0.3);

/**
 * Looks to the left, with the beak's tip at x = -34. The tail comes first so that the body covers
 * its root, and the pupil sits one unit further left than the light of the eye, which gives the
 * look its direction. The gravedigger places it at (58, -196) and hands `moving` the point (58,
 * -188), which is (0, 8) in the bird's own coordinates, at its lower edge. Shift both together.
 */
const raven = [
  body(path('M20 0L40 8L28 -12Z'), 'iron', { line: 2.6 }),
  body(
    path('M-18 -32C-6 -42 8 -34 12 -20C24 -14 28 -4 22 4C8 10 -8 6 -14 -6C-18 -14 -20 -24 -18 -32Z'),
    'iron',
  ),
  body(path('M-17 -30L-34 -22L-16 -20Z'), 'gold', { line: 2.4 }),
  flat(k.circle(-9, -28, 4), 'lemon', 'light'),
  flat(k.circle(-10, -28, 1.8), 'ink', 'line'),
];

/**
 * Stands on (0, 0) and is measured by its height alone. The foot is 0.3 h wide, the shoulders 0.48
 * h at 0.68 of the height, the head end 0.24 h. With `coffin(52)` the shoulders are about 25 wide
 * and lie about 35 above the foot.
 */
const coffin = (height: number, paint: k.Paint = plank) => {
  const h = height;
  // The cross is measured in `h` like the outline, so it keeps its proportions in the small coffin
  // of 52 and the large one of 82. Its bar lies at 0.74 h, just above the shoulders, where the lid
  // is still about 0.43 h wide and leaves room on both sides of a bar of 0.2 h.
  return body(
    path(
      `M${-h * 0.15} 0L${-h * 0.24} ${-h * 0.68}L${-h * 0.12} ${-h}L${h * 0.12} ${-h}L${h * 0.24} ${-h * 0.68}L${h * 0.15} 0Z`,
    ),
    paint,
    {
      on: [
        stroke(k.line([0, -h * 0.9], [0, -h * 0.4]), 'gold', h * 0.05, 'base'),
        stroke(k.line([-h * 0.1, -h * 0.74], [h * 0.1, -h * 0.74]), 'gold', h * 0.05, 'base'),
      ],
    },
  );
};

/** Coffins to order, holes by the dozen. */
const gravedigger = unit(
  shadow({ w: 1.5, d: 1.4 }),
  at(...iso(-0.5, 0.34), k.mound(116, 44, soil)),
  at(98, -118, k.chimney(60, 'slate')),
  at(
    ...iso(0.08, -0.16),
    k.crookedHouse(
      { w: 0.96, d: 0.84, h: 92 },
      {
        walls: pale,
        roof: k.mix('moss', 'pine', 0.4),
        lean: 10,
        rise: 100,
        left: [
          k.door(34, 56, plank, 'timber'),
          at(-32, -46, k.litWindow(22, 30)),
          at(32, -50, k.litWindow(22, 30)),
        ],
        right: [at(-14, -44, k.litWindow(24, 32)), at(22, -40, at(0, 30, coffin(52, plank)))],
      },
    ),
  ),
  at(-96, -2, [at(6, -98, k.spade(84, 'silver', plank), { rotate: 188 }), at(0, 12, k.mound(70, 30, soil))]),
  at(...iso(-0.2, 0.48), coffin(82, rosy), { rotate: -10 }),
  at(...iso(0.7, 0.06), k.grave(54, tombstone, { lean: 6 })),
  moving('raven', at(58, -196, raven), [58, -188]),
  at(6, 76, [
    tube(k.line([0, 0], [0, -70]), plank, 8),
    tube(k.line([0, -68], [-24, -68]), plank, 7),
    at(-24, -46, k.lantern(32, amber)),
  ]),
);

/**
 * Body and lid of the smithy's coffer take the same paint, so the two read as one pot when the lid
 * is seen next to it.
 */
const patina = k.mix('iron', 'teal', 0.3);
/** The hammer falls by itself, the fire burns green. */
const smithy = unit(
  shadow({ w: 1.5, d: 1.5 }),
  k.glow(0, -60, 150, 'lime', 0.3),
  k.box({ w: 1.46, d: 1.46, h: 12 }, 'slate', {
    left: k.cobbles('slate', 160, 12, 14),
    right: k.cobbles('slate', 160, 12, 14),
  }),
  at(...iso(-0.2, -0.62, 12), [
    k.box({ w: 0.26, d: 0.26, h: 214 }, 'slate', {
      left: k.bricks('slate', 30, 214, 15),
      right: k.bricks('slate', 30, 214, 15),
    }),
    at(0, -214, [
      k.smoking([
        flat(k.circle(2, -16, 13), brew, 'light', 0.8),
        flat(k.circle(14, -38, 17), brew, 'light', 0.55),
        flat(k.circle(30, -64, 20), brew, 'light', 0.35),
      ]),
      k.box({ w: 0.34, d: 0.34, h: 9 }, 'iron'),
    ]),
  ]),
  at(...iso(-0.18, -0.2, 12), [
    k.box({ w: 0.92, d: 0.92, h: 96 }, rosy, {
      left: [
        k.bricks(rosy, 100, 100, 17),
        flat(path('M-36 0L-36 -42C-36 -80 36 -80 36 -42L36 0Z'), 'ink', 'line'),
        k.glow(0, -16, 44, 'lime', 1),
        at(0, 0, k.flame(54, 'lime', 'lemon')),
      ],
      right: [k.bricks(rosy, 100, 100, 17), at(0, -42, k.litWindow(30, 40, brew))],
    }),
    k.roof({ w: 0.92, d: 0.92, h: 96 }, 66, shingle, { over: 0.14 }),
  ]),
  at(...iso(0.12, 0.5, 12), [
    k.stump(22, 22, plank),
    body(
      path('M-40 -42L28 -42L46 -34L26 -26L14 -24L20 -12L-20 -12L-14 -24C-28 -26 -38 -32 -40 -42Z'),
      'iron',
      { gloss: true },
    ),
    moving('hammer', at(8, -42, k.hammer(62, 'silver', plank), { rotate: -28 }), [40, -88]),
  ]),
  at(...iso(0.54, 0.06, 12), [
    k.coffer(
      { w: 0.44, d: 0.36, h: 34 },
      {
        body: 'pot',
        paint: patina,
        metal: 'copper',
        lidPaint: patina,
        lock: at(0, -4, k.hollowFace(15, brew, { teeth: 2 }).open),
      },
    ),
    bubbles([
      [-14, -78, 7],
      [10, -84, 9],
    ]),
  ]),
  at(...iso(0.58, 0.6, 12), k.wheel(20, 'iron', 6, 0.9)),
  at(...iso(-0.36, 0.6, 12), [
    tube(k.line([-16, 0], [-16, -60]), plank, 7),
    tube(k.line([16, 8], [16, -52]), plank, 7),
    tube(k.line([-20, -58], [20, -50]), plank, 6),
    at(-4, -48, k.gear(12, 'copper')),
    at(10, -34, k.key(24, 'gold', 'lime')),
  ]),
);

/**
 * Three boxes stacked by hand: the foot from 0 to 14, the shaft from 14 to 132, the cap from 130
 * to 142. The cap starts two units below the shaft's end, so no seam shows between them. `head` is
 * placed at -142, exactly on the cap, with its own (0, 0) as the foot. Whoever changes one height
 * has to adjust the `z` values and that offset as well. The gate draws one pier before its ghosts
 * and the other after them, so the second lies in front.
 */
const pier = (u: number, v: number, head: k.Art) =>
  at(...iso(u, v), [
    k.box({ w: 0.42, d: 0.42, h: 14 }, tombstone),
    k.box({ w: 0.3, d: 0.3, h: 118, z: 14 }, tombstone, {
      left: k.bricks(tombstone, 34, 120, 15),
      right: k.bricks(tombstone, 34, 120, 15),
    }),
    k.box({ w: 0.42, d: 0.42, h: 12, z: 130 }, k.shade(tombstone, 0.1)),
    at(0, -142, head),
  ]);
/** Whoever comes through it comes from far away. */
const ghostGate = unit(
  shadow({ w: 1.4, d: 0.9 }),
  k.glow(0, -80, 150, 'mint', 0.55),
  k.ironFence([-132, -16], [-60, -50], 58, 'iron', 17),
  pier(0.56, -0.56, at(0, -4, k.lantern(44, 'mint'))),
  moving('ghost', lit('mint', at(18, -18, [shroud(78, 104), at(0, -68, spook(28))])), [18, -18]),
  moving('ghost2', lit('mint', at(-34, -62, [shroud(46, 58), at(0, -36, spook(17, 'sleepy'))])), [-34, -62]),
  k.ironFence([60, 46], [128, 12], 58, 'iron', 17),
  pier(-0.56, 0.56, at(0, -4, k.lantern(44, 'mint'))),
  tube(path('M-98 -150Q-70 -226 0 -228Q70 -226 98 -152'), 'iron', 12),
  tube(path('M-78 -150Q-56 -204 0 -206Q56 -204 78 -152'), 'iron', 7),
  pair((side) =>
    tube(
      path(`M${side * 60} -206Q${side * 84} -232 ${side * 66} -242Q${side * 52} -240 ${side * 60} -230`),
      'iron',
      6,
    ),
  ),
  at(0, -226, bonyHead(27, 'mint')),
  [
    [-40, 40, 34],
    [30, 46, 40],
    [70, 30, 28],
  ].map(([x, y, r]) => moving('mist', at(x!, y!, flat(k.cloud(0, 0, r!, r! * 0.4, 8), 'ice', 'light', 0.8)))),
  at(...iso(-0.3, 0.76), k.grass(26, 'moss')),
);

/** Each storey leans the other way. */
const batTower = unit(
  shadow(0, 8, 118, 58),
  k.glow(0, -130, 140, 'flame', 0.3),
  at(0, 2, [
    k.cylinder(92, 18, tombstone, { on: at(0, 50, k.cobbles(tombstone, 200, 80, 18)) }),
    at(
      0,
      -18,
      k.cylinder(66, 78, greenish, { top: 72, lid: false, on: at(0, 40, k.bricks(greenish, 160, 130, 17)) }),
    ),
    at(-8, 18, k.door(40, 60, plank, 'timber')),
    at(36, -34, k.litWindow(24, 34)),
    at(-50, -40, k.litWindow(20, 30)),
    at(3, -94, k.cylinder(84, 11, plank)),
    at(
      8,
      -104,
      k.cylinder(54, 70, rosy, { top: 62, lid: false, on: at(0, 36, k.bricks(rosy, 140, 120, 16)) }),
    ),
    pair((side) => at(8 + side * 25, -114, k.litWindow(24, 34))),
    at(4, -172, k.cylinder(72, 10, plank)),
    at(-42, -160, hangingBat(15)),
    at(50, -158, hangingBat(14, 'merry')),
    at(0, -182, [
      pair((side) =>
        at(side * 30, -22, k.wing(82, web, { web: k.shade(web, 0.24), claws: 'cream', fingers: 3 }), {
          flip: side < 0,
          rotate: side * -4,
        }),
      ),
      k.cone(
        74,
        92,
        shingle,
        [-18, -40, -62].map((y) => stroke(path(`M-90 ${y}Q0 ${y + 34} 90 ${y}`), shingle, 4, 'dark')),
      ),
      at(0, -66, batHead(36)),
    ]),
  ]),
  at(-96, -196, flyingBat(16)),
  at(100, -120, flyingBat(18)),
  at(-74, 40, k.pumpkin(44, 'flame', true)),
);

/** Opens when others close. */
const market = unit(
  shadow({ w: 0.88, d: 0.66 }),
  k.glow(0, -80, 104, 'gold', 0.4),
  pair((side) => tube(path(`M${side * 54} 4Q${side * 62} -50 ${side * 52} -112`), plank, 10)),
  k.box({ w: 0.8, d: 0.5, h: 42 }, plank, {
    left: [k.planks(plank, 90, 42, 13), at(0, -21, bonyHead(12))],
    right: k.planks(plank, 56, 42, 13),
  }),
  at(...iso(-0.24, 0.04, 43), k.bottle(38, 'lime', { round: true })),
  at(...iso(-0.02, 0.02, 43), k.pumpkin(34, 'flame', true)),
  at(...iso(0.22, -0.02, 43), k.bottle(36, 'pink')),
  moving(
    'awning',
    [
      body(
        path(
          'M-78 -98C-52 -128 -34 -168 4 -198C12 -214 36 -220 46 -204C34 -208 28 -196 32 -180C42 -150 56 -122 80 -100L68 -84L54 -98L40 -80L24 -96L8 -78L-8 -94L-24 -78L-38 -96L-54 -82L-66 -96Z',
        ),
        'pine',
        {
          on: [-58, -18, 24, 62].map((x) => flat(path(`M6 -210L${x - 10} -70L${x + 12} -70Z`), 'lemon')),
        },
      ),
      at(44, -202, k.goldStar(12, 'lemon')),
    ],
    [0, -100],
  ),
  at(-56, -72, k.moon(15, 'lemon')),
  at(60, -70, k.lantern(30, 'lime')),
  at(-62, 16, k.sack(34, mist, { band: 'coral' })),
);

// Where they live.

const shack = unit(
  shadow({ w: 1.2, d: 1.1 }),
  k.crookedHouse(
    { w: 0.92, d: 0.82, h: 82 },
    {
      walls: pale,
      roof: rosy,
      lean: -16,
      rise: 84,
      left: [
        k.door(32, 52, plank, 'timber'),
        at(30, -44, k.litWindow(24, 30)),
        at(-30, -46, [k.litWindow(22, 26), stroke(k.line([-16, -12], [16, 10]), plank, 7)]),
      ],
      right: [at(0, -42, k.litWindow(28, 34)), at(0, -38, gaze(8))],
    },
  ),
  moving('lantern', at(...iso(-0.24, 0.62), k.pumpkin(44, 'flame', true)), iso(-0.24, 0.62)),
  at(...iso(0.64, 0), k.grave(48, tombstone, { lean: 8 })),
  at(...iso(0.5, 0.5), k.fence(4, 'right', plank, 34)),
);
/**
 * Two crooked houses make one building: the narrow one with walls of 142 stands further back and
 * is drawn first, the wide one with walls of 80 covers its foot. They lean in opposite directions,
 * -14 and 12. The chimney is lifted to 110, which lies within the roof of the front house, as that
 * roof begins at 80 and rises by 86; it has to come after the houses or the roof would hide it.
 * Tree, pumpkins and fence follow because they stand in front.
 */
const cottage = unit(
  shadow({ w: 1.5, d: 1.3 }),
  at(
    ...iso(-0.34, -0.3),
    k.crookedHouse(
      { w: 0.6, d: 0.6, h: 142 },
      {
        walls: greenish,
        roof: shingle,
        lean: -14,
        rise: 86,
        left: at(0, -104, k.litWindow(24, 34)),
        right: at(0, -98, k.litWindow(22, 32, 'lime')),
      },
    ),
  ),
  at(
    ...iso(0.22, 0.1),
    k.crookedHouse(
      { w: 0.96, d: 0.84, h: 80 },
      {
        walls: greenish,
        roof: shingle,
        lean: 12,
        rise: 86,
        left: [k.door(32, 54, rosy, 'timber'), pair((side) => at(side * 32, -46, k.litWindow(24, 30)))],
        right: [pair((side) => at(side * 20, -42, k.litWindow(22, 30)))],
      },
    ),
  ),
  at(...iso(0.5, -0.28, 110), k.chimney(40, 'brick')),
  at(...iso(-0.46, 0.5), [
    tube(path('M0 0Q-8 -50 6 -96'), plank, 10),
    at(4, -96, k.leaves(5, 34, 160, amber)),
    at(-6, -62, k.leaves(3, 26, 100, 'honey'), { rotate: -60 }),
  ]),
  at(...iso(0.02, 0.72), k.pumpkin(40, 'flame', true)),
  at(...iso(0.26, 0.76), k.pumpkin(28, 'flame')),
  k.ironFence(iso(0.74, 0.5), iso(0.74, -0.3), 42, 'iron', 15),
);
/**
 * The three houses stand on a base 12 high, so they are shifted together by `at(0, -12)`, while
 * steps, fences and grave get the same lift as the third number of `iso`. A new base height has to
 * be changed in both ways. The tall house at the back comes first and the one with the door last.
 * Along the front the fence leaves a gap from u = -0.44 to 0.2, where the steps lie at -0.2. The
 * ghost is placed outside `moving`, around its own (0, 0), so it passes no point.
 */
export const mansion = unit(
  shadow({ w: 1.6, d: 1.6 }),
  k.glow(0, -110, 170, 'flame', 0.3),
  k.box({ w: 1.56, d: 1.56, h: 12 }, tombstone),
  at(0, -12, [
    at(
      ...iso(-0.4, -0.36),
      k.crookedHouse(
        { w: 0.56, d: 0.56, h: 196 },
        {
          walls: rosy,
          roof: shingle,
          lean: 10,
          rise: 92,
          left: [-70, -118, -162].map((y) => at(0, y, k.litWindow(22, 30))),
          right: [-118, -162].map((y) => at(0, y, k.litWindow(20, 30, 'lime'))),
        },
      ),
    ),
    at(
      ...iso(0.38, -0.34),
      k.crookedHouse(
        { w: 0.6, d: 0.6, h: 116 },
        {
          walls: rosy,
          roof: 'pine',
          lean: 14,
          rise: 84,
          left: at(0, -78, k.litWindow(22, 30)),
          right: [at(0, -78, k.litWindow(22, 30)), at(0, -32, k.litWindow(22, 30))],
        },
      ),
    ),
    at(
      ...iso(-0.06, 0.18),
      k.crookedHouse(
        { w: 1.04, d: 0.82, h: 94 },
        {
          walls: rosy,
          roof: shingle,
          lean: -8,
          rise: 92,
          left: [k.door(40, 62, plank, 'gold'), pair((side) => at(side * 36, -54, k.litWindow(26, 36)))],
          right: pair((side) => at(side * 20, -48, k.litWindow(22, 32))),
        },
      ),
    ),
    at(-12, -198, moving('ghost', lit('mint', [shroud(34, 42), at(0, -26, spook(14))]))),
  ]),
  at(...iso(-0.2, 0.72, 12), [k.steps(2, tombstone, 0.36)]),
  k.ironFence(iso(-0.72, 0.74, 12), iso(-0.44, 0.74, 12), 44, 'iron', 15),
  k.ironFence(iso(0.2, 0.74, 12), iso(0.72, 0.74, 12), 44, 'iron', 15),
  k.ironFence(iso(0.72, 0.74, 12), iso(0.74, -0.3, 12), 44, 'iron', 15),
  at(...iso(0.5, 0.5, 12), k.grave(46, tombstone, { lean: 5 })),
  at(96, -196, flyingBat(15)),
);

/**
 * Fills the opening of the portal. The disc has a radius of 82, but clouds, glow and stars are
 * clipped at 80, because the clouds reach beyond the circle and would otherwise spill over the
 * stones. The moon and its bat are drawn after the clip and are not cut by it.
 */
const nightSky = k.mix('night', 'sea', 0.35);
/** A gate of stone around a piece of another night. */
const portal = unit(
  shadow({ w: 1.4, d: 1.1 }),
  k.glow(0, -118, 170, 'lemon', 0.4),
  k.box({ w: 1.3, d: 1, h: 14 }, tombstone, {
    left: k.cobbles(tombstone, 140, 14, 16),
    right: k.cobbles(tombstone, 140, 14, 16),
  }),
  k.box({ w: 0.94, d: 0.7, h: 14, z: 14 }, tombstone),
  lit('lemon', [
    at(0, -122, [
      k.times(14, (index) => {
        // The half step puts a joint, not a stone, at the very top: the 14 stones are about 25.7
        // degrees apart, the first is turned by about 12.9 and the last by about 347.1. The skull
        // at y = -236 later covers that topmost joint.
        const angle = ((index + 0.5) / 14) * 360;
        // Each stone is drawn upright above the middle and then turned around it, so the ring
        // keeps its shape as long as the position stays (0, 0). The inner edge lies 80 from the
        // middle, and the sky disc of radius 82, drawn afterwards, laps over it so that no gap
        // opens. `(index * 5) % 3` runs 0, 2, 1 and repeats, which gives shades of -0.08, 0.08 and
        // 0. Neighbours therefore differ, even where stone 13 with 0.08 meets stone 0 with -0.08.
        return at(
          0,
          0,
          body(
            path('M-25 -80L25 -80L21 -112C8 -120 -8 -120 -21 -112Z'),
            k.shade(tombstone, ((index * 5) % 3) * 0.08 - 0.08),
          ),
          { rotate: angle },
        );
      }),
    ]),
  ]),
  at(0, -122, [
    body(k.circle(0, 0, 82), nightSky, { line: 3 }),
    k.clip(k.circle(0, 0, 80), [
      k.glow(0, 0, 80, 'sky', 0.5),
      moving(
        'clouds',
        [
          [-44, 34, 44],
          [38, 48, 50],
          [0, 62, 60],
        ].map(([x, y, r]) => flat(k.cloud(x!, y!, r!, r! * 0.4, 8), 'sky', 'base', 0.6)),
      ),
      [
        [-44, -36],
        [-20, -56],
        [40, -40],
        [52, 4],
        [-56, 4],
      ].map(([x, y], index) => at(x!, y!, k.sparkle(index % 2 ? 8 : 12))),
    ]),
    moving('moon', [at(4, -2, k.moon(42, 'lemon'), { rotate: -22 }), at(8, 10, flyingBat(11))], [4, -2]),
  ]),
  at(0, -236, bonyHead(21, 'sky')),
  at(-62, -40, [at(0, 6, k.candle(40, 'cream'))]),
  at(64, -38, [at(0, 6, k.candle(46, 'cream'))]),
  at(...iso(-0.5, 0.62), k.pumpkin(40, 'flame', true)),
  at(...iso(0.6, 0.5), k.grass(26, 'moss')),
);

/**
 * A family takes a list even when it holds a single drawing, as six of these do. The houses are
 * listed from the shack to the mansion, in growing size; a new one belongs where its size fits.
 */
export const sets = [
  k.family('hlgravegenerator', [gravedigger]),
  k.family('hlcaldrongenerator', [smithy]),
  k.family('hlghostgenerator', [ghostGate]),
  k.family('hlbatgenerator', [batTower]),
  k.family('hlshop', [market]),
  k.family('hlhouse', [shack, cottage, mansion]),
  k.family('hlportal', [portal]),
];
