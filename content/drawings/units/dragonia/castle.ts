/*
 * Draws the brick castle in its stages, the diggings its loam comes from and the kiln that bakes
 * its bricks, then groups them into three families. A few paints and small builders for walls,
 * piers and horned towers are shared, so a change to one shows in several buildings. Parts are
 * painted in the order they are listed, which is why far ones come first and trimmings last. All
 * drawings are built as the module loads, so helpers must stand above their users.
 */
import * as k from '../../kit.ts';
import { basalt, carvedHead, charred, fireBowl } from './parts.ts';

const { at, body, flat, iso, path, shadow, stroke, unit } = k;

/**
 * Exported with `slates`, because the castle chests are painted in the same two mixes; a new tone
 * here changes them as well.
 */
export const brick = k.mix('red', 'plum', 0.42);
/**
 * Not the joints, which `k.bricks` draws from the wall's own paint, but the dressed stone: caps,
 * steps, ledges, arches and the bridge.
 */
const mortar = k.mix('cloth', 'rose', 0.2);
export const slates = k.mix('ink', 'slate', 0.45);
const loam = k.shade(k.mix('brick', 'berry', 0.55), 0.06);
const dryGrass = k.mix('straw', 'honey', 0.4);

/**
 * Callers give the size of the face to be covered. On round shapes they ask for more than the
 * shape measures, so that no bare edge is left.
 */
const walled = (width: number, height: number, size = 12) => k.bricks(brick, width, height, size);

/**
 * Turning swaps width and depth, so that the long side runs along v. The callers set z themselves:
 * `pile` and `kiln` stack in steps of 22, the brick's own height, and have to follow if h changes.
 */
const oneBrick = (u: number, v: number, z: number, turned = false) =>
  k.box(turned ? { u, v, w: 0.19, d: 0.36, h: 22, z } : { u, v, w: 0.36, d: 0.19, h: 22, z }, brick, {
    line: 3,
    round: 4,
  });

/** Three claws have tried it. */
const scratches = (x: number, y: number, size: number) =>
  [-1, 0, 1].map((index) =>
    stroke(
      k.curve([
        [x + index * size * 0.34 + size * 0.12, y - size * 0.5],
        [x + index * size * 0.34, y],
        [x + index * size * 0.34 - size * 0.2, y + size * 0.5],
      ]),
      brick,
      3.4,
    ),
  );

/**
 * The claw marks are centred at -17, half the height of 34. With a size of 24 they run from -29 to
 * -5 and stay within the face.
 */
const rough = unit(
  shadow({ w: 0.62, d: 0.36 }),
  k.box({ w: 0.62, d: 0.36, h: 34 }, brick, { round: 7, left: scratches(0, -17, 24) }),
  at(-46, 10, k.pebbles(26, brick, 3)),
);

/**
 * Six bricks, then three laid crosswise, then two, at z 0, 22 and 44. Lengthwise pairs sit at
 * ±0.19 and are 0.36 long, which leaves a joint of 0.02. Rows go from small v to large, so the
 * nearer ones cover the farther. The trowel at -74 clears the top at 66.
 */
const pile = unit(
  shadow({ w: 0.72, d: 0.66 }),
  [-0.22, 0, 0.22].map((v) => [oneBrick(-0.19, v, 0), oneBrick(0.19, v, 0)]),
  [-0.2, 0, 0.2].map((u) => oneBrick(u, 0, 22, true)),
  [-0.11, 0.11].map((v) => oneBrick(0, v, 44)),
  // A trowel with mortar.
  at(
    2,
    -74,
    at(
      0,
      0,
      [
        body(
          k.poly(
            [
              [-16, 0],
              [0, -30],
              [16, 0],
            ],
            3,
          ),
          'silver',
          { line: 2.8, on: flat(k.cloud(0, -8, 11, 7, 6), mortar) },
        ),
        k.tube(
          [
            [0, 2],
            [0, 16],
          ],
          'wood',
          7,
          2.4,
        ),
      ],
      { rotate: 62 },
    ),
  ),
);

/**
 * The block's h is the level on which the teeth stand. For a raised ledge the full height has to
 * be given: the keep passes 146, its ledge's z of 132 plus 14.
 */
const teeth = (block: k.Block, side: 'left' | 'right', size = 11) => k.merlons(block, side, brick, size);

const wall = unit(
  shadow({ w: 0.94, d: 0.3 }),
  k.box({ w: 0.94, d: 0.3, h: 64 }, brick, {
    left: [
      walled(100, 64),
      [-30, 30].map((x) => flat(k.rect(x - 4, -44, 8, 24, 4), 'ink')),
      at(0, -56, k.pennant('gold', 'flame', 36)),
    ],
    right: walled(34, 64),
  }),
  teeth({ w: 0.94, d: 0.3, h: 64 }, 'left', 14),
  teeth({ w: 0.94, d: 0.3, h: 64 }, 'right', 14),
  at(...iso(-0.4, 0.3), k.grass(20, dryGrass)),
);

/**
 * A shaft with a cap 0.07 wider and 8 thick. A pier of 74 thus ends at 82, and the fire bowls on
 * the stairs, placed at 80, sink 2 into the cap.
 */
const pier = (u: number, v: number, height: number, size = 0.2) => [
  k.box({ u, v, w: size, d: size, h: height }, brick, {
    left: walled(26, height),
    right: walled(26, height),
  }),
  k.box({ u, v, w: size + 0.07, d: size + 0.07, h: 8, z: height }, mortar, { line: 2.8 }),
];

/**
 * Each step is a box standing on the ground, not on the step before it. Heights fall by 13 (66,
 * 53, 40, 27, 14) while v grows by 0.15, exactly a step's depth, so no gap opens. Going from back
 * to front lets each lower step cover the foot of the one behind it.
 */
const stairs = unit(
  shadow({ w: 0.86, d: 0.84 }),
  pier(-0.33, -0.34, 74),
  at(...iso(-0.33, -0.34, 80), fireBowl(12, 9)),
  [0, 1, 2, 3, 4].map((step) =>
    k.box({ u: 0.02, v: -0.3 + step * 0.15, w: 0.56, d: 0.15, h: 66 - step * 13 }, mortar, {
      line: 2.8,
      round: 2,
      right: k.bricks(mortar, 20, 66, 11),
    }),
  ),
  pier(0.36, -0.34, 74),
  at(...iso(0.36, -0.34, 80), fireBowl(12, 9)),
  pier(-0.34, 0.34, 34),
  pier(0.36, 0.34, 34),
);

/** Round tower of brick; its roof of slate has horns. */
const hornedTower = (
  r: number,
  height: number,
  options: { flag?: k.Paint; door?: boolean; roof?: number } = {},
) => {
  // Without a roof height the cone follows the radius: 32 gives 56. Without a flag a gold ball
  // sits on the tip instead.
  const { flag, door = false, roof = r * 1.75 } = options;
  const horn = r * 1.05;
  // The shaft needs no lid, since the ring and the roof cover its top. At a height of 92 the ring
  // reaches from 88 to 98, and the roof starts at 98; the 4, 10 and 6 belong together. Brickwork
  // is wider than the shaft (57 against 44 at a radius of 22) and moved down to fill its rounded
  // foot. A tower without a door hands `false` to `k.art`.
  return k.art(
    k.cylinder(r, height, brick, { on: at(0, r * 0.4, walled(r * 2.6, height + r, 13)), lid: false }),
    door && at(-r * 0.16, r * 0.5, k.door(r * 0.74, r * 1.1, 'timber', 'gold')),
    at(-r * 0.2, -height * 0.58, k.window(r * 0.4, r * 0.62)),
    k.cylinder(r * 1.18, 11, mortar, { line: 3 }) &&
      at(0, -height + 4, k.cylinder(r * 1.16, 10, mortar, { line: 3 })),
    at(0, -height - 6, [
      k.cone(r * 1.28, roof, slates),
      [-1, 1].map((side) =>
        at(side * r * 0.98, -2, k.dragonHorn(horn, 'cream', 0.34), { flip: side < 0, rotate: side * 16 }),
      ),
      flag
        ? at(0, -roof + 3, k.flag(r * 1.3, flag))
        : at(0, -roof, body(k.circle(0, -3, 5.5), 'gold', { line: 2.6 })),
    ]),
  );
};

/**
 * The wall comes after both towers and hides their inner sides. The arch's outline is written
 * three times, once closed for the dark opening and twice open for its frame, so that no frame
 * runs along the ground; change all three together. The frame follows the grating and covers the
 * ends of the bars.
 */
const gate = unit(
  shadow(0, 4, 78, 34),
  at(-52, -4, hornedTower(22, 92, { roof: 42 })),
  at(52, -4, hornedTower(22, 92, { roof: 42 })),
  body(path('M-46 10L-46 -88C-20 -98 20 -98 46 -88L46 10C20 18 -20 18 -46 10Z'), brick, {
    on: at(0, 14, walled(110, 110)),
  }),
  body(path('M-31 14L-31 -34C-31 -72 31 -72 31 -34L31 14C12 20 -12 20 -31 14Z'), 'ink', {
    on: [
      [-22, -7, 8, 23].map((x) => stroke(k.line([x, -70], [x, 30]), 'iron', 4.4, 'base')),
      [-34, -17, 0].map((y) => stroke(k.line([-40, y], [40, y]), 'iron', 4.4, 'base')),
    ],
  }),
  stroke(path('M-31 14L-31 -34C-31 -72 31 -72 31 -34L31 14'), mortar, 9),
  stroke(path('M-31 14L-31 -34C-31 -72 31 -72 31 -34L31 14'), mortar, 5, 'base'),
  at(8, -88, carvedHead(54, slates, { horn: 'gold', fin: 'gold' })),
);

/**
 * The lantern's bracket starts at x 38, just inside the tower's radius of 40, so it seems to grow
 * out of the wall. A change of radius must move it too.
 */
const watchtower = unit(
  shadow(3, 4, 56, 28),
  k.cylinder(54, 14, basalt),
  at(0, -10, [
    hornedTower(40, 132, { flag: 'flame', door: true, roof: 66 }),
    at(42, -66, [
      k.tube(
        [
          [-4, 10],
          [10, 2],
        ],
        'iron',
        4,
        2,
      ),
      at(14, 2, k.lantern(22, 'flame')),
    ]),
  ]),
  at(-46, 14, k.grass(20, dryGrass)),
);

/**
 * Far tower, bridge, near tower: in this order the bridge lies across the far one, while the near
 * one hides its left end.
 */
const twins = unit(
  shadow(0, 4, 80, 36),
  at(38, -10, hornedTower(32, 160, { flag: 'flame' })),
  // A bridge from tower to tower.
  body(path('M-34 -70C-10 -84 16 -86 36 -82L36 -62C16 -66 -10 -62 -34 -50Z'), mortar, {
    on: k.bricks(mortar, 100, 120, 10),
  }),
  at(-38, 6, hornedTower(35, 116, { door: true })),
  at(22, 16, [k.crate(0.2, 20), at(22, 4, k.barrel(26))]),
);

/**
 * One wing, mirrored for the left side. Callers draw the pair before the walls, which then cover
 * the roots; `apart` is the distance of each root from the middle.
 */
const stoneWings = (span: number, y: number, apart = 20) =>
  [-1, 1].map((side) =>
    at(side * apart, y, k.wing(span, slates, { web: k.mix('flame', 'honey', 0.35), claws: 'gold' }), {
      flip: side < 0,
      rotate: side * -2,
    }),
  );

/**
 * The levels build on one another: plinth to 16, walls to 132, ledge to 146. Teeth and dragon's
 * head stand at 146, so a change to any storey moves everything above it.
 */
const keep = unit(
  shadow({ w: 0.84, d: 0.84 }),
  stoneWings(96, -92, 34),
  k.box({ w: 0.84, d: 0.84, h: 16 }, basalt),
  k.box({ w: 0.68, d: 0.68, h: 116, z: 16 }, brick, {
    left: [
      walled(76, 116),
      at(0, 0, k.door(30, 46, 'timber', 'gold')),
      [-17, 17].map((x) => at(x, -78, k.window(13, 20))),
    ],
    right: [
      walled(76, 116),
      [-17, 17].map((x) => at(x, -78, k.window(13, 20))),
      at(0, -58, k.pennant('gold', 'flame', 40)),
    ],
  }),
  k.box({ w: 0.8, d: 0.8, h: 14, z: 132 }, mortar, { line: 3 }),
  teeth({ w: 0.8, d: 0.8, h: 146 }, 'left', 13),
  teeth({ w: 0.8, d: 0.8, h: 146 }, 'right', 13),
  at(8, -146, carvedHead(62, slates, { horn: 'gold', fin: 'flame' })),
);

/** Built around a crag; on its top there is a nest. */
const castle = unit(
  k.glow(0, -190, 110, 'honey', 0.4),
  shadow(0, 2, 92, 48),
  stoneWings(118, -118, 26),
  at(54, -28, hornedTower(22, 128, { flag: 'flame' })),
  at(-54, -28, hornedTower(22, 112, { flag: 'flame' })),
  k.box({ w: 0.66, d: 0.66, h: 138 }, brick, {
    left: [walled(76, 138), [-16, 16].map((x) => at(x, -98, k.window(13, 22)))],
    right: [walled(76, 138), [-16, 16].map((x) => at(x, -98, k.window(13, 22)))],
  }),
  k.box({ w: 0.8, d: 0.8, h: 14, z: 138 }, mortar, { line: 3 }),
  at(
    0,
    -156,
    k.nest(
      56,
      [
        k.glow(0, -36, 54, 'lemon', 0.8),
        k.dragonEgg(70, 'gold', { on: k.scales('gold', 80, 90, 15), band: k.gem(5, 'red') }),
      ],
      charred,
    ),
  ),
  k
    .rampart({ u: 0, v: 0.4, w: 0.86, d: 0.14, h: 44 }, { gate: true })
    .built({ walls: brick, trim: 'gold', surface: 'bricks' }),
  k
    .rampart({ u: 0.4, v: 0, w: 0.14, d: 0.74, h: 44 })
    .built({ walls: brick, trim: 'gold', surface: 'bricks' }),
  at(...iso(-0.42, 0.42), hornedTower(15, 58, { roof: 28 })),
  at(...iso(0.42, -0.42), hornedTower(15, 58, { roof: 28 })),
  at(...iso(0.42, 0.42), hornedTower(17, 62, { roof: 32 })),
);

const clod = (x: number, y: number, w: number) => at(x, y, k.stone(w, w * 0.62, loam));

/**
 * Both ellipses end at y -13, but the upper one reaches farther back. Only its far edge remains
 * visible, and the mound looks hollowed out.
 */
const patch = unit(
  shadow(2, 4, 66, 30),
  k.mound(128, 40, loam),
  flat(k.ellipse(-4, -24, 34, 11), loam, 'line', 0.55),
  flat(k.ellipse(-4, -21, 30, 8), loam, 'dark'),
  at(30, -26, k.spade(66, 'silver', 'wood'), { rotate: 20 }),
  clod(-48, 6, 26),
  clod(46, 12, 22),
);

const pit = unit(
  shadow(0, 2, 88, 46),
  k.pit(0.98, 34, loam, k.shade(loam, -0.14), [
    k.pool(30, 15, k.mix('clay', 'rose', 0.4)),
    at(-6, -2, k.bucket(34, 'wood', loam)),
  ]),
  clod(-66, 4, 34),
  clod(-44, 18, 26),
  at(52, 4, k.spade(76, 'silver', 'wood'), { rotate: 16 }),
  clod(64, 10, 28),
);

/**
 * Rows hold u, v, w, d and h, from the tall block at the back to the low ledge in front; the shade
 * drops by 0.05 with each. Seams lie at 0.3 and 0.66 of the height, about 31 and 69 on the block
 * of 104. Grass and ladder repeat the heights 104 and 28 and must follow these rows.
 */
const quarry = unit(
  shadow(0, 4, 84, 42),
  [
    [-0.2, -0.2, 0.62, 0.62, 104],
    [-0.08, 0.1, 0.84, 0.3, 66],
    [0.2, -0.1, 0.26, 0.76, 48],
    [0.06, 0.32, 0.84, 0.22, 28],
  ].map(([u, v, w, d, h], index) =>
    k.box({ u: u!, v: v!, w: w!, d: d!, h: h! }, k.shade(loam, 0.06 - index * 0.05), {
      round: 8,
      left: [0.3, 0.66].map((part) =>
        stroke(
          k.curve([
            [-60, -h! * part],
            [0, -h! * part - 5],
            [60, -h! * part],
          ]),
          loam,
          4,
          'dark',
        ),
      ),
      right: [0.3, 0.66].map((part) =>
        stroke(
          k.curve([
            [-60, -h! * part],
            [0, -h! * part + 4],
            [60, -h! * part],
          ]),
          loam,
          4,
          'line',
          0.5,
        ),
      ),
    }),
  ),
  at(...iso(-0.2, -0.2, 104), [at(-14, 4, k.grass(24, dryGrass)), at(16, 2, k.grass(18, dryGrass))]),
  at(...iso(0.1, 0.3, 28), k.ladder(62, 12, 16)),
  at(-54, 22, [k.bucket(32, 'wood', loam)]),
  clod(62, 12, 30),
);

/** A dragon of brick has the fire in its belly; new bricks cool beside it. */
const kiln = unit(
  shadow({ w: 1.6, d: 1.6 }),
  k.box({ w: 1.56, d: 1.56, h: 12 }, basalt),
  at(
    26,
    -176,
    k.smoking(
      [
        [0, 0, 17],
        [12, -24, 22],
        [-2, -48, 18],
      ].map(([x, y, r]) => flat(k.cloud(x!, y!, r!, r! * 0.74, 8, 0.4), 'slate', 'light', 0.55)),
    ),
  ),
  at(26, -66, [
    k.cylinder(24, 98, brick, { top: 18, on: walled(70, 120) }),
    at(0, -98, k.cylinder(22, 10, mortar, { line: 3 })),
  ]),
  at(0, -12, [
    body(k.domeShape(98, 118), brick, { on: at(0, 56, walled(230, 190, 15)), depth: 16 }),
    [-1, 1].map((side) =>
      at(side * 66, -86, k.dragonHorn(58, 'cream', 0.44), { flip: side < 0, rotate: side * 34 }),
    ),
    body(path('M-44 34C-48 -36 -30 -62 0 -62C30 -62 48 -36 44 34C16 46 -16 46 -44 34Z'), mortar, {}),
    body(path('M-31 36C-34 -24 -20 -46 0 -46C20 -46 34 -24 31 36C12 44 -12 44 -31 36Z'), 'ink', {
      on: k.glow(0, 26, 58, 'flame', 1),
    }),
    k.moving('fire', at(0, 36, k.flame(62)), [0, 36]),
    [-20, 0, 20].map((x) =>
      at(
        x,
        -52,
        body(
          k.poly(
            [
              [-6, -2],
              [6, -2],
              [0, 15],
            ],
            1.5,
          ),
          'cloth',
          { line: 2.6 },
        ),
      ),
    ),
    [-1, 1].map((side) => [
      body(k.ellipse(side * 31, -82, 14, 12), 'lemon', {
        line: 3,
        on: flat(k.ellipse(side * 29, -81, 4, 10), 'ink'),
      }),
      body(
        path(
          `M${side * 54} -96C${side * 38} -104 ${side * 20} -98 ${side * 13} -84C${side * 24} -90 ${side * 40} -92 ${side * 54} -86Z`,
        ),
        k.shade(brick, 0.1),
        { line: 3 },
      ),
      flat(k.ellipse(side * 8, -70, 4.4, 3.4), brick, 'line'),
    ]),
  ]),
  [0, 1, 2].map((layer) => [0, 1].map((row) => at(-92, 12, oneBrick(0, -0.12 + row * 0.21, layer * 22)))),
  at(
    78,
    24,
    k.cart(
      66,
      'timber',
      at(0, -2, [
        k.box({ u: -0.1, w: 0.3, d: 0.16, h: 18 }, brick, { line: 2.8 }),
        at(14, 4, k.box({ w: 0.3, d: 0.16, h: 18 }, brick, { line: 2.8 })),
      ]),
    ),
  ),
);

export const sets = [
  k.family('drcastle', [rough, pile, wall, stairs, gate, watchtower, twins, keep, castle]),
  k.family('drcastlesource', [patch, pit, quarry]),
  k.family('drcastlegenerator', [kiln]),
];
