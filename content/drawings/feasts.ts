/*
 * Draws the rows, amounts, badges, prizes and cups of the competition tables, together with the
 * larger pictures of what is collected. Builders that take a place from 1 to 3 share one list of
 * metals, and those that take a paint give the player's own row and the others' the same form.
 * `compass` and `sprout` are exported as art without a picture around them, scaled by one radius.
 */
import { signs } from './buttons.ts';
import type { Drawing, DrawingSet } from './Drawing.ts';
import { downwards } from './interface.ts';
import * as k from './kit.ts';
import { tentacle } from './units/heroes/kraken.ts';
import { clock } from './widgets.ts';

// Tables in which players compete: their rows, and what stands in them.

/** Only its middle stretches. */
const row = (paint: k.Paint, rim: k.Paint): Drawing => {
  // Inset by 3 on each side, so that the rim, 5 wide and centred on this edge, fits into 120 by
  // 82.
  const shape = k.rect(3, 3, 114, 76, 22);
  return k.picture(120, 82, [
    downwards(shape, [paint, 'light', 0], [paint, 'base', 0.5], [paint, 'dark', 1]),
    k.stroke(k.rect(9, 9, 102, 64, 17), 'milk', 3, 'light', 0.45),
    k.stroke(shape, rim, 5),
  ]);
};

const amount = (paint: k.Paint): Drawing => {
  // The shading starts dark at the top, the reverse of `row`, so the field looks sunk into it.
  const shape = k.rect(2, 2, 76, 56, 18);
  return k.picture(80, 60, [
    downwards(shape, [paint, 'dark', 0], [paint, 'base', 0.35], [paint, 'base', 1]),
    k.stroke(shape, paint, 3),
  ]);
};

/**
 * Read as place - 1, so only places 1 to 3 have a metal. The `!` where it is read hides a missing
 * one from the compiler, and place 4 would pass undefined on as a paint.
 */
const METALS: readonly k.Paint[] = ['gold', 'silver', 'copper'];

/**
 * The ribbons come first so that the disc covers their upper ends: they run from y 16 to 36, and
 * the disc reaches down to 25.
 */
const badge = (place: number): Drawing =>
  k.icon(74, 74, [
    [-1, 1].map((side) => k.at(side * 11, 16, k.body(k.rect(-8, 0, 16, 20, 3), 'red', { line: 3 }))),
    k.body(k.circle(0, -4, 29), METALS[place - 1]!, { line: 4, gloss: true }),
    k.at(0, -4, k.letters(String(place), 34, 'milk')),
  ]);

/** Each place's chest is of its metal, and the better ones are larger. */
const prize = (place: number): Drawing =>
  k.fitted(86, 74, k.at(0, 23, k.gift(0.36 - 0.04 * place, METALS[place - 1]!, 'red')));

/**
 * The better the place the larger the cup: 78, 72 and 66. The position stays at 46 for all three.
 */
const cup = (place: number): Drawing =>
  k.icon(100, 110, k.at(0, 46, k.goblet(84 - 6 * place, METALS[place - 1]!)));

/** Raised by whoever hurries. */
const dust = k.icon(
  110,
  40,
  [-38, -6, 30].map((x, index) =>
    k.at(x, 4, k.body(k.cloud(0, 0, 14 + index * 4, 9 + index * 2), 'sand', { line: 2 })),
  ),
);

/** Hangs under the title as long as there is time left. */
const timer = k.icon(480, 110, [
  k.body(k.rect(-196, -38, 392, 76, 30), 'coral', { line: 5, depth: 6 }),
  k.stroke(k.rect(-185, -28, 370, 56, 22), 'gold', 3, 'base', 0.8),
  k.at(-198, 0, clock(34)),
]);

/** Whatever is done on a journey. */
export const compass = (r: number): k.Art => [
  k.body(k.circle(0, 0, r), 'gold', { line: r * 0.1, gloss: true }),
  k.body(k.circle(0, 0, r * 0.76), 'cream', { line: r * 0.07 }),
  k.at(
    0,
    0,
    k.body(
      k.poly([
        [-r * 0.2, 0],
        [0, -r * 0.64],
        [r * 0.2, 0],
      ]),
      'red',
      { line: r * 0.07 },
    ),
    { rotate: 32 },
  ),
  k.at(
    0,
    0,
    k.body(
      k.poly([
        [-r * 0.2, 0],
        [0, r * 0.64],
        [r * 0.2, 0],
      ]),
      'silver',
      { line: r * 0.07 },
    ),
    { rotate: 32 },
  ),
];

/** What grows again where dragons are busy. */
export const sprout = (r: number): k.Art => [
  k.at(-r * 0.2, r * 0.7, k.body(k.petal(r * 1.4, r * 0.54), 'leaf'), { rotate: -24 }),
  k.at(r * 0.14, r * 0.78, k.body(k.petal(r * 1.64, r * 0.6), 'lime'), { rotate: 22 }),
];

// At the foot of the boards, by what is collected.

const battery = (height: number): k.Art => {
  // Every measure follows from the height, so a battery keeps its proportions at any size: one of
  // 124 has a radius of about 42 and a cap 18.6 high on top, which needs room above the given
  // height.
  const r = height * 0.34;
  // The sky band is wider than the body and runs from half the height to below the foot. The bolt
  // comes last so that neither band nor hoops cover it.
  return [
    k.cylinder(r, height, 'blue', {
      on: k.flat(k.rect(-r * 1.2, -height * 0.5, r * 2.4, height * 0.9), 'sky'),
    }),
    k.hoops(r, [height * 0.08, height * 0.94], 'gold', height * 0.09),
    k.at(0, -height, k.cylinder(r * 0.42, height * 0.15, 'gold')),
    k.at(0, -height * 0.4, k.bolt(r * 1.05, 'lemon')),
  ];
};
/**
 * Each spark is one row of four values, so [-98, -24, 20, -24] is a bolt of size 20 at (-98, -24),
 * tilted by -24 degrees.
 */
const sparks = (...places: [x: number, y: number, r: number, turn: number][]): k.Art =>
  places.map(([x, y, r, rotate]) => k.at(x, y, k.bolt(r, 'lemon'), { rotate }));
const coin = (x: number, y: number, r: number, rotate: number): k.Art => k.at(x, y, k.coin(r), { rotate });

/**
 * In both battery pictures the one placed lower comes second and so stands in front, whether it is
 * the larger or the smaller. The row icons share a picture of 64 by 64, and their signs are drawn
 * at 28 to match; the tentacle is instead given as points from its foot at (-4, 30) to its tip at
 * (0, -27).
 */
export const sets: DrawingSet[] = [
  {
    bundle: 'livesfeast_window',
    frames: {
      battery1: k.icon(260, 260, [
        k.glow(0, 0, 128, 'sky', 0.8),
        k.at(36, 92, battery(84), { rotate: 9 }),
        k.at(-34, 100, battery(124), { rotate: -7 }),
        sparks([-98, -24, 20, -24], [84, -22, 17, 24]),
      ]),
      battery2: k.icon(240, 240, [
        k.glow(0, 0, 118, 'sky', 0.8),
        k.at(30, 88, battery(110), { rotate: 8 }),
        k.at(-42, 94, battery(66), { rotate: -10 }),
        sparks([-72, -8, 17, -20], [92, -18, 19, 26]),
      ]),
    },
  },
  {
    bundle: 'softfeast_window',
    frames: {
      coin1: k.fitted(260, 230, [
        k.at(-52, 62, k.coinStack(7, 38)),
        k.at(30, 78, k.coinHeap(160)),
        coin(-84, 76, 27, -14),
      ]),
      coin2: k.icon(260, 220, [
        k.at(30, 72, k.sack(146, 'clay', { filling: k.coinHeap(84) })),
        k.at(-52, 78, k.coinHeap(110)),
        coin(94, 74, 27, 12),
      ]),
    },
  },
  { bundle: 'snail_feast', frames: { cup_1: cup(1), cup_2: cup(2), cup_3: cup(3), speed: dust, timer } },
  {
    bundle: 'table',
    frames: {
      row_you_png: row('leaf', 'pine'),
      row_player_png: row('clay', 'timber'),
      amount_bg_you_png: amount('pine'),
      amount_bg_png: amount('umber'),
      badge_1: badge(1),
      badge_2: badge(2),
      badge_3: badge(3),
      prize_1: prize(1),
      prize_2: prize(2),
      prize_3: prize(3),
    },
  },
  {
    bundle: 'tablerow_icons',
    frames: {
      feast_energy: k.icon(64, 64, signs.energy!(28)),
      feast_pearl: k.icon(64, 64, k.scallop(28, 'rose')),
      feast_leaf: k.icon(64, 64, sprout(28)),
      feast_snowflake: k.icon(64, 64, k.snowflake(28, 'sky')),
      feast_coin: k.icon(64, 64, signs.coin!(28)),
      feast_tentacle: k.fitted(
        64,
        64,
        tentacle(
          [
            [-4, 30],
            [-12, 10],
            [4, -6],
            [14, -22],
            [0, -27],
          ],
          19,
        ),
      ),
    },
  },
];
