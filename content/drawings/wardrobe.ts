/*
 * Holds the hero's costume as a list of placed pieces and derives the wardrobe window's artwork
 * from it. A piece carries its art around (0, 0) and, separately, its place on the hero, so
 * pieceIcons can ignore the place and fit the same art into a square. The curtain is the backdrop,
 * and sets bundles it with the icons and a table background.
 */
import type { Drawing, DrawingSet } from './Drawing.ts';
import { downwards } from './interface.ts';
import * as k from './kit.ts';

// The hero's wardrobe, which games with levels have. This one shows it in its gallery only.

const { at } = k;

export interface CostumePiece {
  /** What of the hero wears it. */
  on: 'head' | 'body';
  /**
   * Negative y goes up: head pieces lie between -212 and -382, body pieces between -20 and -150.
   */
  at: readonly [x: number, y: number];
  art: k.Art;
  /** By itself, where it is not seen as it is worn. */
  icon?: k.Art;
}

/**
 * Leaves icon unset, so the icon falls back to the worn art. The epaulettes spread the result and
 * add an icon, since the worn pair is 168 units apart and one alone reads better.
 */
const piece = (on: CostumePiece['on'], x: number, y: number, ...art: k.Art[]): CostumePiece => ({
  ...{ on, at: [x, y], art },
});

/**
 * The five fringe bars start at -25 and step by 11, so the last ends at 26, inside the pad's half
 * width of 30.
 */
const epaulette: k.Art = [
  k.body(k.ellipse(0, 0, 30, 17), 'gold', { line: 3.5, gloss: true }),
  k.times(5, (index) => k.body(k.rect(-25 + index * 11, 9, 7, 20, 3), 'gold', { line: 2.6 })),
];

/** Each costume adds one to those before. */
export const pieces: readonly CostumePiece[] = [
  piece('body', 0, -66, k.goldStar(20)),
  piece('head', 66, -334, k.blossom(26, 'pink')),
  piece('body', 0, -20, [
    k.body(k.rect(-78, -11, 156, 22, 6), 'timber', { line: 3 }),
    k.body(k.rect(-17, -15, 34, 30, 7), 'gold', { line: 3, gloss: true }),
  ]),
  piece('head', -60, -338, at(0, 0, k.feather(92, 'sky', 'milk'), { rotate: -24 })),
  piece('body', -56, -112, [
    k.body(k.rect(-9, -26, 18, 26, 3), 'blue', { line: 3 }),
    k.body(k.circle(0, 10, 15), 'gold', { line: 3, gloss: true }),
  ]),
  piece('head', 0, -254, [
    [-1, 1].map((side) => k.stroke(k.circle(side * 33, 0, 26), 'plum', 7, 'base')),
    k.stroke(k.line([-8, -4], [8, -4]), 'plum', 7, 'base'),
  ]),
  piece(
    'body',
    0,
    -84,
    k.tube(
      [
        [-70, -58],
        [0, 4],
        [66, 52],
      ],
      'berry',
      18,
    ),
  ),
  {
    ...piece(
      'body',
      0,
      -144,
      [-1, 1].map((side) => at(side * 84, 0, epaulette)),
    ),
    icon: epaulette,
  },
  piece('body', 0, -150, [
    [-34, -17, 0, 17, 34].map((x) => at(x, 18 - Math.abs(x) * 0.4, k.gem(x ? 9 : 14, x ? 'water' : 'red'))),
  ]),
  piece(
    'head',
    0,
    -212,
    k.body(
      k.path('M0 -8C-16 -18 -40 -10 -56 -22C-52 8 -18 16 0 4C18 16 52 8 56 -22C40 -10 16 -18 0 -8Z'),
      'timber',
      { line: 3.5 },
    ),
  ),
  piece('head', 0, -346, [
    k.stroke(k.path('M-64 0Q0 16 64 0'), 'gold', 18, 'line'),
    k.stroke(k.path('M-64 0Q0 16 64 0'), 'gold', 12, 'base'),
    [-36, 0, 36].map((x) => at(x, 8 - Math.abs(x) * 0.1, k.gem(9, 'leaf'))),
  ]),
  piece('head', 0, -382, k.hats.crown(46)),
];

/** The pieces one by one, on what a season puts behind them. */
export const pieceIcons = (behind?: k.Art): Record<string, Drawing> =>
  Object.fromEntries(
    pieces.map(({ art, icon = art }, index) => {
      // The key comes from the position, from stage1_icon to stage12_icon, so inserting a piece
      // renames those after it. A background is centred at 52, half of 104, and the fitted piece
      // goes over it unscaled because both pictures are the same size.
      const piece = k.fitted(104, 104, at(0, 0, icon, { scale: 5 }));
      return [
        `stage${index + 1}_icon`,
        behind ? k.picture(104, 104, [at(52, 52, behind), piece.svg]) : piece,
      ];
    }),
  );

/** The hero stands before it. */
export const curtain = (paint: k.Paint, on?: k.Art): Drawing =>
  k.picture(560, 190, [
    k.body(k.rect(4, 4, 552, 182, 30), paint, {
      line: 5,
      on: [
        k.times(12, (index) => k.flat(k.rect(index * 48, 0, 22, 190), paint, 'light', 0.35)),
        on,
        k.flat(k.rect(0, 158, 560, 40), 'timber'),
        k.glow(115, 90, 120, 'lemon', 0.5),
      ],
    }),
  ]);

/**
 * The icons are made with no background here. The table's rectangle is inset by 3 because half of
 * its 5 wide outline, 2.5, falls outside the shape and would otherwise be cut off.
 */
export const sets: DrawingSet[] = [
  {
    bundle: 'wardrobe_window',
    frames: {
      ...pieceIcons(),
      window_bg: curtain('plum'),
      window_table_bg: k.picture(80, 80, [
        downwards(k.rect(3, 3, 74, 74, 20), ['umber', 'base', 0], ['umber', 'dark', 1]),
        k.stroke(k.rect(3, 3, 74, 74, 20), 'timber', 5),
      ]),
    },
  },
];
