/*
 * Draws two families of three chests, the bought ones of boards and the given ones of basketwork.
 * Both take their sizes from the same three blocks, so a change there reaches a chest in each
 * family. The bought ones differ in their options for `k.coffer`; the given ones go through
 * `share`, which fixes the basket and leaves size, bow and load open. What lies on top is placed
 * by hand or with `crest`, and is drawn after the chest so that it is not covered.
 */
import * as k from '../../kit.ts';
import { carrot, goods } from './goods.ts';

const { at, body, flat, iso, path, shadow, stroke, tube, unit } = k;

const small = { w: 0.5, d: 0.4, h: 30 };
const middle = { w: 0.62, d: 0.46, h: 40 };
const large = { w: 0.76, d: 0.52, h: 44 };
const barnRed = k.mix('red', 'brick', 0.4);

/** Boards with a white cross, as on the doors of a barn. */
const barnDoor = (paint: k.Paint, width: number, height: number) => [
  k.planks(paint, width, height, 11),
  [-1, 1].map((side) =>
    stroke(k.line([-side * width * 0.34, -4], [side * width * 0.34, -height * 0.62]), 'cream', 5.5, 'base'),
  ),
  stroke(k.rect(-width * 0.36, -height * 0.64, width * 0.72, height * 0.64), 'cream', 5.5, 'base'),
];

/** Middle of a closed vault's top. */
const crest = (block: k.Block, lift = 0) => iso(0, -0.02, block.h + block.d * 74 + lift);
/**
 * `crest` adds 74 times the depth to the height of the block: 40 + 34.04 = 74.04 for the middle
 * chest. The large one stands 20 higher on its cart, but its load is lifted by only 14, so it
 * sinks 6 into the lid. The small chest has a flat lid and takes a plain 42 instead.
 */
const bought = [
  unit(
    shadow(small),
    k.coffer(small, {
      paint: 'straw',
      lid: 'flat',
      rise: 10,
      lidPaint: 'wood',
      metal: 'timber',
      // The coffer gives paint and size of the side to be covered; only the width of the boards,
      // 10, is chosen here. `barnDoor` takes the same three values and can be handed over as it
      // is.
      surface: (paint, width, height) => k.planks(paint, width, height, 10),
      lock: k.lock(15, 'gold', 'leaf'),
    }),
    at(...iso(-0.02, -0.02, 42), at(0, 4, goods.fmcorn, { scale: 0.62 })),
  ),
  unit(
    shadow(middle),
    k.coffer(middle, {
      paint: barnRed,
      lidPaint: 'timber',
      metal: 'silver',
      surface: barnDoor,
      lock: k.lock(20, 'gold', 'leaf'),
    }),
    at(...crest(middle, 0), at(0, 4, k.art(rooster(0.8)))),
  ),
  unit(
    shadow({ w: 0.86, d: 0.7 }),
    k.axled(
      { w: 0.74, d: 0.54 },
      at(
        0,
        -20,
        k.coffer(large, {
          paint: barnRed,
          lidPaint: 'cream',
          metal: 'gold',
          surface: barnDoor,
          lock: k.lock(24, 'gold', 'leaf'),
        }),
      ),
      { r: 22, wheels: 'honey' },
    ),
    at(...crest(large, 14), [
      at(-24, -4, k.sheaf(54, 5, 'straw', k.ear(22))),
      at(24, 8, k.pumpkin(44)),
      at(0, 4, goods.fmcorn, { scale: 0.8 }),
    ]),
  ),
];

/**
 * This has to stay a function declaration: `bought` calls it further up while the module loads,
 * and a constant would not be set by then.
 */
function rooster(scale: number): k.Art {
  // The comb comes before the head, which covers the lower part of its three circles.
  return at(
    0,
    0,
    [
      body(path('M10 -20C20 -40 38 -40 36 -24C38 -12 28 -2 16 0Z'), 'teal'),
      body(path('M-20 -30C-24 -8 -10 4 6 4C22 4 26 -10 20 -18C8 -14 -2 -18 -6 -34Z'), 'cream'),
      [-19, -12, -5].map((x, index) => body(k.circle(x, index === 1 ? -51 : -48, 4.6), 'red', { line: 2.2 })),
      body(k.circle(-12, -36, 11), 'cream'),
      body(path('M-21 -38L-33 -33L-21 -29Z'), 'gold', { line: 2.4 }),
      flat(k.circle(-14, -38, 2.4), 'ink', 'line'),
    ],
    { scale },
  );
}

/** Everybody gets a share: a basket with a lid, and on it what did not fit in. */
const share = (block: k.Block, bow: number, ...more: k.Art[]) => [
  k.coffer(block, {
    body: 'basket',
    paint: 'honey',
    metal: 'timber',
    lidPaint: 'straw',
    surface: (paint, width, height) => k.weave(paint, width, height),
    lock: k.bow(bow, 'red'),
  }),
  more,
];
/**
 * The red ones stand 1.8 r apart, less than their width, so they touch; the golden one lies lower
 * and in front.
 */
const apples = (r: number) => [
  at(-r * 0.9, 0, k.fruit(r, 'red')),
  at(r * 0.9, 0, k.fruit(r, 'red')),
  at(0, r * 0.5, k.fruit(r, 'gold')),
];

/**
 * The handcart is drawn around its basket: far shaft and leg before it, near shaft and wheel after
 * it. Of the three carrots the upright one comes last, to lie over the two that lean.
 */
const given = [
  unit(shadow(0, 4, 44, 20), share(small, 24, at(0, -56, apples(11)))),
  unit(
    shadow(0, 4, 70, 26),
    tube(k.line([14, -26], [78, -46]), 'wood', 8),
    tube(k.line([34, -28], [42, 4]), 'wood', 8),
    at(
      -4,
      -20,
      share(
        middle,
        28,
        at(
          0,
          -64,
          [-34, 30, 0].map((turn) => at(turn * 0.3, 10, carrot(44), { rotate: turn })),
        ),
      ),
    ),
    tube(k.line([-50, -6], [16, -14]), 'wood', 9),
    at(-52, -10, k.wheel(19, 'timber', 6)),
    tube(k.line([16, -14], [26, 12]), 'wood', 8),
    tube(k.line([10, -14], [76, -28]), 'wood', 8),
  ),
  unit(
    shadow({ w: 0.9, d: 0.7 }),
    k.axled({ w: 0.76, d: 0.56 }, at(0, -20, share(large, 34, at(0, -58, k.pumpkin(56)))), {
      r: 22,
      wheels: 'timber',
    }),
    at(-54, -18, at(0, 0, goods.fmcorn, { scale: 0.9 })),
    at(54, -22, k.sheaf(66, 5, 'straw', k.ear(22))),
  ),
];

export const sets = [k.family('fmshopchest', bought), k.family('fmfreechest', given)];
