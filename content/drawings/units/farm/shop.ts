/*
 * Draws the farm's shop as a single still scene and offers it as a family with one member. The
 * scene is put together when the module loads: a shadow and a low plank floor come first, and
 * everything else sits in one group lifted by 10, the height of that floor. Ground positions are
 * given as u and v and turned into drawing coordinates by iso, while small offsets inside a piece
 * are plain x and y with negative y pointing up.
 */
import * as k from '../../kit.ts';
import { carrot, goods } from './goods.ts';

const { at, body, iso, moving, shadow, stroke, unit } = k;

/**
 * The rest parameter hides the imported goods, so inside this helper the name means the contents
 * passed in. Positions count from the enclosing group: the three calls sit in a group placed at
 * height 34, which equals the counter's h, so a changed counter height must be changed there too.
 */
const box = (u: number, v: number, paint: k.Paint, ...goods: k.Art[]) =>
  at(...iso(u, v), k.crate(0.3, 16, paint, goods));

/** Half of a barn, open to the road, and everything that grew this week. */
const stall = unit(
  shadow({ w: 1.5, d: 1.4 }),
  k.box({ w: 1.44, d: 1.34, h: 10 }, 'wood', {
    left: k.planks('wood', 150, 10, 5),
    right: k.planks('wood', 140, 10, 5),
  }),
  at(0, -10, [
    k.house(
      { u: -0.14, v: -0.26, w: 1, d: 0.62, h: 92 },
      {
        ...{
          ridge: 'u',
          walls: k.mix('red', 'brick', 0.4),
          surface: 'planks',
          roof: 'umber',
          rise: 58,
          over: 0.1,
        },
        base: false,
        left: [
          body(k.rect(-40, -70, 80, 70, 4), 'bark', { line: 3 }),
          [-26, 0, 26].map((x) => at(x, -34, at(0, 0, goods.fmmilk, { scale: 0.42 }))),
          stroke(k.line([-38, -33], [38, -33]), 'wood', 5, 'base'),
        ],
        right: at(0, -34, k.window(24, 28, { frame: 'cream' })),
      },
    ),
    // The counter under its cloth.
    k.box({ u: -0.14, v: 0.3, w: 0.98, d: 0.26, h: 34 }, 'honey', {
      left: k.planks('honey', 100, 34, 12),
      right: k.planks('honey', 30, 34, 12),
    }),
    at(...iso(-0.14, 0.3, 34), [
      box(
        -0.32,
        0,
        'straw',
        [-10, 10, 0].map((x) => at(x, x ? -3 : 3, k.fruit(9, 'red', false))),
      ),
      box(
        0,
        0,
        'straw',
        [-11, 0, 11].map((x) => at(x, 12, carrot(34), { rotate: x })),
      ),
      box(0.32, 0, 'straw', at(0, -2, goods.fmeggs, { scale: 0.5 })),
    ]),
    k.canopy({ u: -0.14, v: 0.26, w: 0.94, d: 0.3, h: 82 }, 'leaf', 'cream', 24),
    // What is meant is seen from afar.
    at(...iso(-0.14, -0.1, 168), moving('sign', [at(0, 18, carrot(92), { rotate: 24 })], [0, 18])),
    at(...iso(0.56, 0.34), k.pumpkin(50)),
    at(...iso(0.6, -0.1), k.sheaf(70, 5, 'straw', k.ear(26))),
    at(...iso(-0.5, 0.62), k.basket(46, 'straw', at(0, 12, goods.fmcorn, { scale: 0.66 }), false)),
    at(...iso(0.34, 0.62), at(0, 0, goods.fmsheepfeed, { scale: 0.7 })),
  ]),
);

export const sets = [k.family('fmshop', [stall])];
