import type { Drawing, DrawingSet } from './Drawing.ts';
import { downwards } from './interface.ts';
import * as k from './kit.ts';

// Tables of the games with levels, of cups and of clans. Those of feasts are drawn with the feasts.

/** Lies behind all rows; only its middle stretches. */
const board = k.picture(80, 80, [
  downwards(k.rect(3, 3, 74, 74, 22), ['umber', 'base', 0], ['umber', 'dark', 1]),
  k.stroke(k.rect(3, 3, 74, 74, 22), 'timber', 5, 'line'),
]);

/** Stretches likewise. */
const plate = (width: number, height: number, paint: k.Paint, rim: k.Paint): Drawing => {
  const shape = k.rect(3, 3, width - 6, height - 6, height * 0.27);
  return k.picture(width, height, [
    downwards(shape, [paint, 'light', 0], [paint, 'base', 0.5], [paint, 'dark', 1]),
    k.stroke(shape, rim, 5),
  ]);
};

const shield = (paint: k.Paint, sign: k.Art): Drawing =>
  k.icon(100, 110, [
    k.body(k.path('M-42 -46Q0 -60 42 -46Q48 20 0 50Q-48 20 -42 -46Z'), paint, { line: 5, gloss: true }),
    sign,
  ]);

const people = [-15, 15].map((x, index) =>
  k.at(x, index * 5 - 2, k.head(17, { hair: index ? 'copper' : 'timber' })),
);
const clanCup = k.fitted(64, 64, k.at(0, 27, k.goblet(54, 'gold')));

const METALS: readonly k.Paint[] = ['gold', 'silver', 'copper'];

const icon = (...art: k.Art[]): Drawing => k.fitted(64, 64, art);

export const sets: DrawingSet[] = [
  { bundle: 'table', frames: { table_bg_png: board } },
  {
    bundle: 'tablerow_icons',
    frames: {
      combo: icon(k.body(k.star(0, 0, 28), 'violet', { line: 4, gloss: true })),
      collect_mark: icon(
        k.times(5, (petal) =>
          k.at(0, 0, k.body(k.circle(0, -15, 11), 'rose', { line: 3 }), { rotate: petal * 72 }),
        ),
        k.body(k.circle(0, 0, 9), 'gold', { line: 3 }),
      ),
      burn_nearby: icon(k.at(0, 28, k.flame(54))),
      letter_mission: icon(
        k.body(k.rect(-27, -20, 54, 40, 6), 'cream', { line: 4 }),
        k.stroke(k.line([-25, -17], [0, 4], [25, -17]), 'tan', 4, 'line'),
        k.body(k.circle(0, 5, 8), 'red', { line: 3 }),
      ),
    },
  },
  {
    bundle: 'tablerow_icons',
    frames: {
      dailycup: clanCup,
      clancup: clanCup,
      alliances_people: icon(people),
      alliances_crown_gold: icon(
        k.body(
          k.poly(
            [
              [-27, 20],
              [-27, -16],
              [-12, 0],
              [0, -22],
              [12, 0],
              [27, -16],
              [27, 20],
            ],
            4,
          ),
          'gold',
          { line: 4, gloss: true },
        ),
      ),
      emblem_1: shield('blue', k.flat(k.star(0, -4, 26), 'lemon')),
      emblem_2: shield('red', k.at(0, -4, k.bolt(30, 'gold'))),
      emblem_3: shield('pine', k.at(0, 26, k.tree(62))),
    },
  },
  {
    bundle: 'clan_table',
    frames: {
      table_row_you_png: plate(120, 118, 'lime', 'leaf'),
      table_row_png: plate(120, 118, 'parchment', 'wood'),
      clan_amount_bg_you_png: plate(80, 80, 'pine', 'pine'),
      clan_amount_bg_png: plate(80, 80, 'umber', 'umber'),
      red_flag: k.fitted(40, 56, k.at(-10, 26, k.flag(46, 'red'))),
      players_icon: icon(people),
      level_background: k.icon(100, 100, k.body(k.star(0, 0, 48), 'violet', { line: 5, gloss: true })),
      ...Object.fromEntries(
        METALS.map((metal, index) => [
          `clan_prize_${index + 1}`,
          k.icon(200, 96, [
            k.body(k.rect(-96, -36, 192, 72, 30), metal, { line: 5, depth: 8, gloss: true }),
            k.stroke(k.rect(-84, -25, 168, 50, 20), metal, 3, 'dark'),
          ]),
        ]),
      ),
    },
  },
];
