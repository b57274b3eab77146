/*
 * Draws the bakery, the mill and the mine of the farm in all their stages, and a small barn that
 * also serves as an icon. Each building is a function of its stage: the number goes into heights
 * and widths, and a condition such as `stage > 1 &&` adds a piece. Where the condition fails,
 * `false` stays in the list of art, so what takes the list has to put up with it. Things are
 * placed on the shared ground with `iso`, mostly at height 12, and listed roughly from back to
 * front, as later ones cover earlier ones.
 */
import * as k from '../../kit.ts';
import { goods } from './goods.ts';
import { ground } from './parts.ts';
import { sites } from './sites.ts';

const { at, body, iso, moving, unit } = k;

/** Brick oven with its fire and the long shovel. */
const oven = k.art(
  k.smoking(k.flat(k.cloud(0, -88, 12, 9), 'milk', 'base', 0.6), [0, -74]),
  at(0, -44, k.cylinder(9, 28, 'brick')),
  body(k.path('M-40 6C-44 -36 -22 -58 0 -58C22 -58 44 -36 40 6C24 20 -24 20 -40 6Z'), 'brick', {
    on: at(0, 14, k.bricks('brick', 90, 80, 13)),
  }),
  body(k.path('M-21 12C-23 -24 23 -24 21 12C10 16 -10 16 -21 12Z'), 'ink', {
    on: k.glow(0, 4, 28, 'flame', 1),
  }),
  at(0, 11, moving('fire', k.flame(26))),
  moving(
    'shovel',
    at(-8, 18, [
      k.tube(
        [
          [0, 2],
          [-38, 22],
        ],
        'wood',
        6,
      ),
      at(4, 4, goods.fmbread, { scale: 0.5 }),
    ]),
    [-30, 30],
  ),
);

/** Each time it is enlarged the house rises, and more is sold before it. */
const bakery = (stage: number) =>
  unit(
    ground,
    at(...iso(-0.5, -0.34, 90 + stage * 26), k.chimney(60, 'brick', false)),
    k.house(
      { u: -0.2, v: -0.2, w: 0.9 + stage * 0.06, d: 0.9 + stage * 0.06, h: 62 + stage * 26, z: 12 },
      {
        ...{ ridge: 'v', walls: 'cream', surface: 'beams', roof: 'flame', rise: 66, over: 0.1 },
        left: [
          at(-18, 0, k.door(32, 48, 'red')),
          at(24, -20, k.window(20, 26, { flowers: 'pink' })),
          stage > 0 && [-22, 22].map((x) => at(x, -62, k.window(18, 20))),
        ],
        right: [-22, 20].map((x) => at(x, -20, k.window(20, 26, { shutters: 'teal' }))),
        gableArt: at(0, -10, k.window(18, 20)),
      },
    ),
    stage > 0 && at(...iso(-0.5, 0.56, 12), [k.crate(0.34, 26), at(0, -28, goods.fmbread, { scale: 0.7 })]),
    at(...iso(0.6, -0.1, 12), oven),
    stage > 1 && at(...iso(0.04, 0.62, 12), k.basket(44, 'straw', at(0, -6, goods.fmcookie, { scale: 0.6 }))),
  );

/** A windmill on a barn; with each stage it reaches further into the wind. */
const mill = (stage: number) => {
  // Height of the tower: 100, 130 and 160 for the stages 1 to 3. Cap and sails are placed from it
  // and climb along, and the boards are cut 40 longer. The sails also grow by themselves, from 78
  // to 94. Door and window keep their places.
  const height = 70 + stage * 30;
  return unit(
    ground,
    at(...iso(-0.16, -0.16, 12), [
      k.cylinder(62, height, 'cream', {
        top: 46,
        on: at(0, 34, k.planks('wood', 130, height + 40, 17)),
      }),
      at(-12, 34, k.door(34, 48, 'timber', 'wood')),
      at(28, -18, k.window(18, 24)),
      at(0, -height, [k.cylinder(52, 10, 'wood'), at(0, -10, k.cone(58, 62, 'brick'))]),
      at(-8, -height + 6, k.turning('sails', k.sails(70 + stage * 8, 'milk', 'timber'))),
    ]),
    at(...iso(-0.56, 0.56, 12), at(0, 0, goods.fmchickenfeed, { scale: 0.8 })),
    stage > 1 && at(...iso(-0.26, 0.62, 12), at(0, 0, goods.fmcowfeed, { scale: 0.8 })),
    stage > 2 &&
      at(...iso(0.56, -0.4, 12), [k.cylinder(26, 84, 'silver'), at(0, -84, k.dome(28, 18, 'blue'))]),
    at(...iso(0.5, 0.1, 12), moving('sack', at(0, 0, goods.fmsheepfeed, { scale: 0.86 }))),
  );
};

/**
 * The three hills of the mine are shades of this paint, the back one at -0.08 and the front one at
 * 0.12, so one change here recolours them and keeps them apart.
 */
const rock = k.mix('slate', 'umber', 0.35);

/** A way into the hill; what lies in the cart comes from ever deeper. */
const mine = (stage: number, ore: string) =>
  unit(
    ground,
    at(...iso(-0.46, -0.3, 12), k.crag(140, 96 + stage * 24, k.shade(rock, -0.08), 0.1)),
    at(...iso(0.04, -0.5, 12), k.crag(124, 84 + stage * 18, k.shade(rock, 0.04), 0.2)),
    at(...iso(-0.16, -0.04, 12), [
      k.crag(164, 100 + stage * 16, k.shade(rock, 0.12), 0),
      at(-34, 20, [k.door(46, 58, 'ink', 'wood'), at(0, -66, k.lantern(22))]),
    ]),
    stage > 1 && at(...iso(0.52, -0.44, 12), k.hoist(100, 44, 'wood', k.bucket(26, 'wood', false))),
    stage > 2 && at(...iso(0.16, 0.02, 12), k.crystals(74, 'sky', 3)),
    at(...iso(0.56, 0.24, 12), moving('cart', k.cart(80, 'wood', at(0, 4, ore, { scale: 0.86 })))),
    at(...iso(-0.58, 0.58, 12), moving('pickaxe', at(0, 0, k.pickaxe(54), { rotate: 14 }))),
  );

/**
 * The bakery counts its stages from 0 and is a house from the start. Mill and mine begin with
 * their building site and count from 1, which is why their conditions compare with numbers one
 * higher. The bakery thus has three pictures, the others four.
 */
export const sets = [
  k.family('fmbakery', [0, 1, 2].map(bakery)),
  k.family('fmfeedmill', [sites.fmfeedmill, ...[1, 2, 3].map(mill)]),
  k.family('fmmine', [sites.fmmine, mine(1, goods.fmcoal), mine(2, goods.fmiron), mine(3, goods.fmdiamond)]),
];

/** Where everything that was harvested lies. */
export const barn = k.art(
  at(0, 36, [
    k.house(
      { w: 0.66, d: 0.7, h: 40 },
      {
        ...{ ridge: 'v', walls: 'red', surface: 'planks', roof: 'timber', rise: 44, base: false },
        left: k.door(32, 32, 'cream', 'cream'),
      },
    ),
    at(44, 14, goods.fmchickenfeed, { scale: 0.6 }),
  ]),
);
/**
 * The barn is exported as bare art as well. Its shift of 36 downwards belongs to that art, so
 * changing it to centre this icon moves the barn wherever else it is used.
 */
export const warehouse = k.icon(150, 140, barn);
