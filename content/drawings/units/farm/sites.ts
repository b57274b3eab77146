/*
 * Draws the scenes that mark plots not yet built on, one per building, and exports them in a table
 * keyed by building code. Each scene is a unit that begins with the shared ground and then adds
 * pieces, which are mostly set down through on at a u and v position. Pieces are listed from the
 * far side to the near side: in the pen, two fences come before the trough and the other two after
 * it. All scenes are built once while the module loads, so their helpers must be usable by then.
 */
import * as k from '../../kit.ts';
import { goods } from './goods.ts';
import { ground, on } from './parts.ts';

const { at, body, flat, path, stroke, tube, unit } = k;

// What stands on a plot before the player has built there: somebody has begun, or given up.

const rail = (from: k.Point, to: k.Point, height = 30, paint: k.Paint = 'wood') => {
  // The two ends are unpacked here so that place can work with plain numbers; both ends are plan
  // positions without a height.
  const [[u, v], [u2, v2]] = [from, to];
  // Walks from one end (part 0) to the other (part 1) and lifts the result by 12 plus z, the same
  // base height the milk shed's posts start from. For a fence from u -0.66 to 0.64, part 0.5 lands
  // at u -0.01. With the default height of 30, the two long bars lie at 12 + 10.8 = 22.8 and 12 +
  // 22.8 = 34.8, and the three posts run from 12 to 42. Bars and posts share this function, so
  // they stay aligned for any direction or height.
  const place = (part: number, z: number) => k.iso(u + (u2 - u) * part, v + (v2 - v) * part, 12 + z);
  return [
    [0.36, 0.76].map((part) => tube([place(0, height * part), place(1, height * part)], paint, 6, 2.8)),
    [0, 0.5, 1].map((part) => tube([place(part, 0), place(part, height)], paint, 9, 3)),
  ];
};

/** Its gate stands open, and the trough is dry. */
const pen = unit(
  ground,
  rail([-0.66, -0.62], [0.64, -0.62]),
  rail([-0.66, -0.62], [-0.66, 0.62]),
  on(-0.3, -0.3, k.mound(64, 26, 'straw')),
  on(0.02, -0.02, [
    k.box({ w: 0.62, d: 0.24, h: 20 }, 'timber', { left: k.planks('timber', 62, 20, 10) }),
    at(
      0,
      -20,
      flat(k.poly([k.iso(-0.25, 0.07), k.iso(-0.25, -0.07), k.iso(0.25, -0.07), k.iso(0.25, 0.07)]), 'bark'),
    ),
  ]),
  rail([0.64, -0.62], [0.64, 0.62]),
  rail([-0.66, 0.62], [-0.06, 0.62]),
  rail([0.2, 0.66], [0.34, 0.2], 28, 'clay'),
  on(-0.36, 0.36, k.grass(24)),
);

/** Nobody has lit this fire for years. */
const hearth = unit(
  ground,
  on(-0.22, -0.26, [
    k.box({ w: 0.78, d: 0.66, h: 46 }, 'slate', {
      left: [
        k.bricks('slate', 80, 46, 13),
        body(path('M-24 0L-24 -20C-24 -38 24 -38 24 -20L24 0Z'), 'ink'),
        at(0, -3, k.log(30, 5, 'bark')),
      ],
      right: k.bricks('slate', 70, 46, 13),
    }),
    k.box({ u: -0.08, v: -0.08, w: 0.44, d: 0.38, h: 52, z: 46 }, 'slate', {
      left: k.bricks('slate', 50, 52, 13),
      right: k.bricks('slate', 40, 52, 13),
    }),
    // A bird has taken the chimney.
    at(...k.iso(-0.08, -0.08, 100), [k.nest(22, ''), at(2, -14, k.bird(26, 'sky'))]),
  ]),
  on(0.46, 0.32, [k.stump(20, 18), at(2, -22, k.hammer(54, 'iron', 'wood'), { rotate: 70 })]),
  on(-0.5, 0.56, k.grass(28)),
  on(0.6, -0.4, k.ashlars(2, 0.22, 'slate')),
);

/**
 * The axe is placed inside the same group as its stump, so its offset of (0, -40) counts from the
 * stump and not from the plot. Moving the pair means changing only the 0.2, 0.2 of that group;
 * changing the stump's size means adjusting the -40 as well. The two loose logs are grouped the
 * same way.
 */
const choppingBlock = unit(
  ground,
  on(-0.34, -0.34, k.logPile(4, 92, 14)),
  on(0.2, 0.2, [k.stump(42, 34), at(0, -40, k.stuckAxe(78))]),
  on(-0.52, 0.5, [at(0, 0, k.log(44, 8)), at(28, 12, k.log(36, 7))]),
  on(0.62, -0.26, k.stump(18, 14)),
);

/** A roof on four posts, and a cow's breakfast. */
const milkShed = unit(
  ground,
  [
    [-0.5, -0.5],
    [0.42, -0.5],
  ].map(([u, v]) => tube([k.iso(u!, v!, 12), k.iso(u!, v!, 108)], 'wood', 9)),
  on(0.22, -0.12, k.bucket(40, 'water', 'milk')),
  on(-0.36, 0.04, [
    k.cylinder(20, 18, 'wood'),
    [-14, 14].map((x) => tube(k.line([x, 0], [x * 1.2, 12]), 'wood', 6)),
  ]),
  [
    [-0.5, 0.32],
    [0.42, 0.32],
  ].map(([u, v]) => tube([k.iso(u!, v!, 12), k.iso(u!, v!, 82)], 'wood', 9)),
  k.canopy({ u: -0.04, v: -0.1, w: 0.94, d: 0.82, h: 84, z: 0 }, 'sky', 'milk', 34, 0.08),
  on(-0.5, 0.6, [k.cylinder(17, 44, 'silver', { top: 14 }), at(0, -44, k.dome(14, 9, 'iron'))]),
  on(0.62, 0.46, k.grass(24)),
);

/** A spinning wheel, and a dress that waits for its cloth. */
const loft = unit(
  ground,
  k.scaffold({ u: -0.2, v: -0.2, w: 0.9, d: 0.9, h: 96, z: 12 }),
  on(-0.24, -0.22, [
    tube(k.line([0, 4], [0, -40]), 'timber', 8),
    [-18, 18].map((x) => tube(k.line([0, -6], [x, 6]), 'timber', 7)),
    body(
      path(
        'M-18 -38C-24 -50 -14 -58 -16 -70C-18 -86 -8 -90 0 -90C8 -90 18 -86 16 -70C14 -58 24 -50 18 -38C8 -32 -8 -32 -18 -38Z',
      ),
      'lilac',
      {
        on: stroke(path('M0 -92L0 -30M-20 -62Q0 -54 20 -62'), 'lilac', 3, 'dark'),
      },
    ),
    body(k.rect(-5, -100, 10, 13, 4), 'wood', { line: 2.8 }),
  ]),
  on(0.36, 0.36, [
    [-22, 22].map((x) => tube(k.line([x * 0.3, -26], [x, 6]), 'wood', 7)),
    at(4, -42, k.wheel(32, 'wood', 8)),
    tube(k.line([-46, -14], [6, -22]), 'wood', 9),
    tube(k.line([-40, -14], [-40, -44]), 'wood', 6),
    at(-40, -50, k.woolBall(13, 'coral')),
    stroke(path('M-34 -56C-20 -72 -8 -74 4 -73'), 'coral', 3, 'base'),
  ]),
);

/** Whoever built here last cooked for himself. */
const kitchen = unit(
  ground,
  on(-0.44, -0.44, k.tent(48, 96, 'honey', 'cream')),
  on(0.24, 0.16, [
    tube(k.line([-6, -92], [-34, 6]), 'timber', 7),
    tube(k.line([4, -92], [30, -4]), 'timber', 7),
    k.campfire(46),
    tube(k.line([0, -90], [0, -66]), 'iron', 4, 2.4),
    at(0, -32, k.pot(48, 34, 'iron', 'red')),
    k.steam(22, 14, -76, 8),
    tube(k.line([0, -92], [12, 12]), 'timber', 7),
  ]),
  on(-0.4, 0.54, k.log(60, 11)),
  on(0.66, -0.28, k.crate(0.26, 22, 'straw', [at(-6, -2, k.fruit(8, 'red')), at(7, 0, k.fruit(8, 'red'))])),
);

/**
 * The cloth, the table top and the dishes share a group lifted by 14, so the top's centre at -46
 * ends up at -60 over the floor point, and the post, which ends at -50, disappears beneath it.
 * Teapot and mugs come after the top in the list and keep their places on it if the group's lift
 * changes. This constant calls stool while the module is still loading, before the line where
 * stool is written.
 */
const teaTable = unit(
  ground,
  on(-0.08, -0.08, [
    body(k.ellipse(0, 6, 26, 11), 'wood', { line: 3 }),
    tube(k.line([0, 4], [0, -50]), 'wood', 12),
    at(0, -14, [
      body(
        path(
          'M-62 -46C-62 -24 62 -24 62 -46L54 -20C40 -12 34 -24 20 -12C10 -4 -10 -4 -20 -12C-34 -24 -40 -12 -54 -20Z',
        ),
        'mint',
      ),
      body(k.ellipse(0, -46, 62, 27), 'milk', { on: stroke(k.ellipse(0, -46, 52, 21), 'mint', 4, 'base') }),
      at(-4, -50, k.teapot(52)),
      at(-40, -42, k.mug(22, 'coral')),
      at(38, -38, k.mug(22, 'coral')),
    ]),
  ]),
  on(-0.6, 0.4, stool()),
  on(0.5, 0.42, stool()),
  on(0.62, -0.4, k.pot(34, 28, 'teal', 'leaf')),
);

/**
 * Has to stay a function declaration: declarations are hoisted, while a const arrow in this place
 * would not yet be initialised when the tea table asks for it, and the import would throw. The
 * middle leg is last in the list and its foot comes 6 further down than the others, which sets it
 * in front. For x = -13 a leg runs from (-9.1, -26) to (-13, 0), and for x = 0 from (0, -26) to
 * (0, 6). The seat is added after the legs at the same -26 and covers their upper ends.
 */
function stool() {
  return [
    [-13, 13, 0].map((x) => tube(k.line([x * 0.7, -26], [x, x ? 0 : 6]), 'wood', 6)),
    at(0, -26, k.cylinder(20, 8, 'coral')),
  ];
}

/** The storm took two of its sails, and most of its roof. */
const ruin = unit(
  ground,
  on(-0.16, -0.16, [
    k.cylinder(62, 74, 'cream', { top: 52, on: at(0, 34, k.planks('wood', 130, 110, 17)) }),
    at(-12, 34, k.door(34, 48, 'timber', 'wood')),
    at(0, -74, [
      body(k.ellipse(0, 0, 50, 28), 'bark', { line: 3 }),
      [
        [-44, 4, -8, 30],
        [-22, -16, 4, 40],
        [12, -18, -6, 32],
        [40, -4, 10, 24],
      ].map(([x, y, lean, length]) => tube(k.line([x!, y!], [x! + lean!, y! - length!]), 'brick', 9)),
    ]),
    at(-6, -62, [
      at(
        0,
        0,
        [tube(k.line([0, 0], [0, -74]), 'timber', 7), at(12, -44, flat(k.rect(-9, -24, 20, 46, 2), 'milk'))],
        { rotate: 52 },
      ),
      tube(k.line([0, 0], [-50, 30]), 'timber', 7),
      body(k.circle(0, 0, 10), 'iron'),
    ]),
  ]),
  on(-0.46, 0.6, [at(0, 0, k.sails(34, 'milk', 'timber'), { scale: [1, 0.5], rotate: 12 })]),
  on(0.56, 0.34, k.ashlars(2, 0.24, 'cream')),
  on(0.6, -0.34, k.grass(30)),
);

/** Boarded up, with its cart left outside. */
const abandonedPit = unit(
  ground,
  on(-0.24, -0.3, k.crag(150, 92, k.mix('slate', 'umber', 0.35), 0)),
  on(-0.08, 0, [
    body(path('M-34 10L-34 -36C-34 -62 34 -62 34 -36L34 10Z'), 'ink'),
    [-36, 36].map((x) => tube(k.line([x, 12], [x, -50]), 'wood', 10)),
    tube(k.line([-46, -52], [46, -52]), 'wood', 11),
    tube(k.line([-40, -36], [38, -8]), 'clay', 11),
    tube(k.line([-38, -6], [40, -32]), 'clay', 11),
  ]),
  on(0.52, 0.34, at(0, 0, k.cart(70, 'wood', at(0, 4, goods.fmcoal, { scale: 0.8 })), { rotate: 8 })),
  on(-0.5, 0.6, k.grass(28)),
);

/**
 * The keys are what importers look up, and they differ from the names of the constants, which may
 * be renamed freely within this module. The values are finished units and not functions, so
 * everybody who reads an entry gets the same object and should not alter it.
 */
export const sites = {
  fmmine: abandonedPit,
  fmfeedmill: ruin,
  fmanimalfarm: pen,
  fmsmithy: hearth,
  fmsawmill: choppingBlock,
  fmdairy: milkShed,
  fmtextilefactory: loft,
  fmrestaurant: kitchen,
  fmcafe: teaTable,
};
