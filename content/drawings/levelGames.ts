/*
 * Builds the icons for games played in levels and exports them as drawing sets, one per bundle.
 * Small makers for tiles and playing cards feed two tables, one keyed by task number and one by
 * number plus variant. Both are merged, and each entry is framed at 140 by 140 under a name made
 * from its key. The tables are filled while the module loads, so the makers and the suits must
 * stand above them.
 */
import { feature } from './bars/buttons.ts';
import type { DrawingSet } from './Drawing.ts';
import * as k from './kit.ts';

/**
 * The letters are part of the frame names and the paints are what is drawn: "a" with type 10
 * becomes task_icon_10_a_png in red. Changing a letter renames a frame, while changing a paint
 * only recolours it.
 */
const COLORS = { a: 'red', b: 'blue', d: 'leaf' } as const;
/**
 * Taken from the table, so a colour added there is accepted here without a second list.
 */
type Color = keyof typeof COLORS;
/**
 * Object.keys returns plain strings, so the cast restores the narrow type that indexing COLORS
 * needs. The order is that of the table.
 */
const colors = Object.keys(COLORS) as Color[];
/**
 * Returns name and art pairs instead of an object, so that several families of icons can be spread
 * into one Object.fromEntries. Type 24 gives 24_a, 24_b and 24_d, each drawn with its own paint.
 */
const perColor = (type: number, draw: (paint: (typeof COLORS)[Color]) => k.Art) =>
  colors.map((color): [string, k.Art] => [`${type}_${color}`, draw(COLORS[color])]);

/**
 * Here x and y are the middle of the tile, not its corner. The corner radius follows the size: 46
 * gives about 11 and 92 about 22, so small and large tiles keep the same look.
 */
const cell = (x: number, y: number, size: number, paint: k.Paint) =>
  k.body(k.rect(x - size / 2, y - size / 2, size, size, size * 0.24), paint, { line: 4, depth: 5 });
/**
 * The content is placed in the card's own coordinates, with 0, 0 at its middle, and is moved and
 * turned together with it. Left out, it is an empty list and the card stays blank, as the rear
 * card of types 25 and 26 does.
 */
const card = (x: number, rotate: number, content: k.Art = []) =>
  k.at(x, 4, [k.body(k.rect(-34, -46, 68, 92, 10), 'milk', { line: 4, depth: 5 }), content], { rotate });

/** The tasks of the day, by their numbers. */
const tasks: Record<number, k.Art> = {
  4: [k.at(-14, 50, k.flag(96, 'leaf')), k.at(26, -22, k.goldStar(30))],
  9: [k.at(-8, 50, k.hammer(98), { rotate: 24 }), k.at(38, -34, k.sparkle(15))],
  8: [
    ...(['red', 'gold', 'leaf', 'blue'] as const).map((paint, index) =>
      cell(index % 2 ? 25 : -25, index < 2 ? -25 : 25, 46, paint),
    ),
    k.at(0, 0, k.goldStar(26)),
  ],
  45: [k.at(0, 50, k.goblet(96, 'gold')), k.at(38, -38, k.sparkle(13))],
  46: [k.body(k.star(0, 0, 60, 12, 0.84), 'red', { line: 5, depth: 5 }), k.at(0, 36, k.flame(74))],
  49: [k.at(0, 50, k.basket(92, 'straw', k.at(0, -18, k.hammer(56), { rotate: 24 })))],
  50: [
    k.at(30, 50, k.axe(100), { rotate: -34 }),
    k.at(-30, 50, k.axe(100), { rotate: 34 }),
    k.at(0, -40, k.goldStar(20)),
  ],
  51: [-38, 0, 38].map((x, index) =>
    k.at(0.8 * x, index === 1 ? 48 : 26, k.gift(0.2, (['sky', 'red', 'leaf'] as const)[index]!)),
  ),
  47: [-44, -15, 15, 44].map((x, index) => [
    cell(x, index % 2 ? 6 : -4, 32, 'parchment'),
    k.at(x, index % 2 ? 6 : -4, k.letters('WORD'[index]!, 17, 'timber', { line: 1.5 })),
  ]),
  48: [
    [-30, -24],
    [0, 0],
    [30, 24],
  ].map(([x, rotate]) => card(x!, rotate!, k.at(0, 0, k.goldStar(18)))),
};

/**
 * The lower two circles end 1 short of the middle on either side, which leaves a gap of 2 between
 * them; the stalk drawn after them covers it.
 */
const leaves = [k.circle(0, -14, 13), k.circle(-14, 6, 13), k.circle(14, 6, 13)];
/**
 * Shared by clubs and spades. It widens from 6 at the top to 20 at the foot, and its top at 0 lies
 * within the leaves or the heart, so no gap shows.
 */
const stalk = k.poly([
  [-3, 0],
  [3, 0],
  [10, 28],
  [-10, 28],
]);
/**
 * The keys end up in frame names, such as task_icon_26_hearts_png. Each suit is drawn around 0, 0
 * to fit the front card. The spade is the heart turned by 180 with the stalk added outside that
 * turn, so the stalk still points down.
 */
const SUITS: Record<string, k.Art> = {
  hearts: k.flat(k.heart(0, 2, 26), 'red'),
  diamonds: k.flat(
    k.poly(
      [
        [0, -32],
        [23, 0],
        [0, 32],
        [-23, 0],
      ],
      3,
    ),
    'red',
  ),
  clubs: [...leaves, stalk].map((shape) => k.flat(shape, 'ink')),
  spades: [k.at(0, -3, k.flat(k.heart(0, 0, 24), 'ink'), { rotate: 180 }), k.flat(stalk, 'ink')],
};

/** Those that are about one of several things. */
const things: Record<string, k.Art> = Object.fromEntries([
  ...perColor(10, (paint) => [cell(-24, 22, 46, paint), cell(28, 22, 46, paint), cell(2, -28, 46, paint)]),
  ...perColor(24, (paint) => [cell(0, 2, 92, paint), k.at(0, 2, k.goldStar(32))]),
  ...['j', 'q', 'k', 'a'].map((value): [string, k.Art] => [
    `25_${value}`,
    [card(-16, -14), card(10, 8, k.letters(value.toUpperCase(), 44, 'red', { line: 3 }))],
  ]),
  ...Object.entries(SUITS).map(([suit, art]): [string, k.Art] => [
    `26_${suit}`,
    [card(-16, -14), card(10, 8, art)],
  ]),
]);

/** For games of the family that are played in levels. This one shows it in its gallery only. */
export const sets: DrawingSet[] = [
  {
    bundle: 'hard_level_icon',
    injectTo: ['dev_resources'],
    frames: {
      hard_level_icon: k.icon(150, 150, [
        k.body(k.star(0, 0, 70, 12, 0.84), 'red', { line: 6, depth: 6 }),
        k.body(k.circle(0, 0, 48), 'berry', { line: 4 }),
        k.at(0, 40, k.flame(84)),
      ]),
    },
  },
  {
    bundle: 'level_tasks',
    frames: {
      ...Object.fromEntries(
        Object.entries<k.Art>({ ...tasks, ...things }).map(([type, art]) => [
          `task_icon_${type}_png`,
          k.icon(140, 140, art),
        ]),
      ),
      letter_bg_png: k.icon(
        140,
        140,
        k.body(k.rect(-50, -52, 100, 100, 16), 'parchment', { line: 5, depth: 8 }),
      ),
      chest_png: k.icon(200, 180, [k.rays(84, 12, 'lemon', 0.5), k.at(0, 62, k.chest(150))]),
    },
  },
  {
    bundle: 'level_toolbar',
    frames: {
      toolbar_dailybonus_icon_png: feature('rose', k.at(0, 42, k.gift(0.44, 'sky'))),
      toolbar_leader_board_icon_png: feature('teal', k.at(0, 48, k.goblet(92, 'gold'))),
      toolbar_daily_tasks_icon_png: feature('sky', [
        k.body(k.rect(-32, -40, 64, 82, 8), 'parchment', { line: 4, depth: 5 }),
        [-18, 6, 30].map((y) => k.stroke(k.line([-4, y], [22, y]), 'timber', 5)),
        [-18, 6].map((y) => k.stroke(k.line([-24, y - 2], [-18, y + 5], [-10, y - 8]), 'leaf', 5)),
      ]),
      toolbar_rewarded_video_icon_png: feature('berry', [
        k.body(k.rect(-40, -28, 80, 60, 12), 'ink', { line: 4, depth: 5 }),
        k.body(
          k.poly(
            [
              [-12, -18],
              [20, 2],
              [-12, 22],
            ],
            4,
          ),
          'gold',
          { line: 4 },
        ),
      ]),
    },
  },
];
