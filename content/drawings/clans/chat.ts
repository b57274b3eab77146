/*
 * Draws the message sheets, their titles and pointers, the box of phrases and the toolbar sign for
 * clans. Sheet and pointer take the same paint, cream or straw, so that the two match when they
 * are put together. The speech bubble comes from the tables module and is fitted to a smaller
 * picture here.
 */
import { feature } from '../bars/buttons.ts';
import type { Drawing, DrawingSet } from '../Drawing.ts';
import { downwards } from '../interface.ts';
import * as k from '../kit.ts';
import { filling, groove } from '../widgets.ts';
import { bubble } from './tables.ts';

/** What is said, on a sheet that hangs from its title. */
const sheet = (paint: k.Paint): Drawing => {
  // Begins 30 above the picture and is clipped at 0, so the sheet has rounded corners and a rim at
  // the bottom but a straight, open top.
  const shape = k.rect(4, -30, 92, 126, 26);
  return k.picture(100, 100, [
    k.clip(k.rect(0, 0, 100, 100), k.flat(shape, paint, 'light'), k.stroke(shape, paint, 5)),
  ]);
};

/** Whose words they are. */
const title = (paint: k.Paint): Drawing => {
  const shape = k.rect(3, 3, 94, 60, 24);
  return k.picture(100, 66, [
    downwards(shape, [paint, 'light', 0], [paint, 'base', 0.5], [paint, 'dark', 1]),
    k.stroke(shape, paint, 5),
  ]);
};

/** Points at whoever speaks. */
const pointer = (paint: k.Paint, side: 1 | -1): Drawing => {
  // The tip points right for 1 and left for -1.
  const way: k.Point[] = [
    [-side * 16, -16],
    [side * 17, 0],
    [-side * 16, 16],
  ];
  // The rim follows the three points without closing, so the side opposite the tip has no line and
  // can join a sheet seamlessly. The arrow of the phrases is built the same way.
  return k.icon(40, 40, [k.flat(k.poly(way, 4), paint, 'light'), k.stroke(k.line(...way), paint, 5)]);
};

const phrases = k.rect(4, 4, 112, 112, 34);

export const sets: DrawingSet[] = [
  {
    bundle: 'my_clan_window',
    injectTo: ['clan'],
    frames: {
      massage_content_bg: sheet('cream'),
      massage_content_orange_bg: sheet('straw'),
      massage_arrow: pointer('cream', -1),
      massage_orange_arrow: pointer('straw', 1),
      massage_green_title_bg: title('leaf'),
      massage_blue_title_bg: title('water'),
      phrases_bg: k.picture(120, 120, [
        k.flat(k.rect(4, 10, 112, 106, 34), 'timber', 'line'),
        k.flat(phrases, 'parchment', 'light'),
        k.stroke(phrases, 'timber', 5),
      ]),
      phrases_arrow: k.icon(60, 44, [
        k.flat(
          k.poly(
            [
              [-26, -18],
              [26, -18],
              [0, 18],
            ],
            5,
          ),
          'parchment',
          'light',
        ),
        k.stroke(k.line([-24, -16], [0, 17], [24, -16]), 'timber', 5),
      ]),
      chat_icon: k.fitted(64, 64, bubble('milk')),
      bar_clanwindow: filling(50, 'gold'),
      bg_clanwindow: groove(50, 'umber'),
      clan_gift: k.fitted(96, 96, k.gift(0.5)),
    },
  },
  {
    bundle: 'clans_icon',
    frames: {
      toolbar_clans_icon_png: feature('teal', [
        k.at(-22, 2, k.head(25, { hair: 'copper' })),
        k.at(24, 6, k.head(25, { hair: 'timber' })),
        k.at(0, -14, k.flag(50, 'red')),
      ]),
    },
  },
];
