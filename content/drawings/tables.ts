import type { Drawing, DrawingSet } from './Drawing.ts';
import { downwards } from './interface.ts';
import * as k from './kit.ts';

// Tables of the games with levels, and of cups. Those of feasts and clans are drawn with them.

/** Lies behind all rows; only its middle stretches. */
const board = k.picture(80, 80, [
  downwards(k.rect(3, 3, 74, 74, 22), ['umber', 'base', 0], ['umber', 'dark', 1]),
  k.stroke(k.rect(3, 3, 74, 74, 22), 'timber', 5, 'line'),
]);

const icon = (...art: k.Art[]): Drawing => k.fitted(64, 64, art);

/** What is collected for each tournament. */
export const emblems = {
  combo: k.body(k.star(0, 0, 28), 'violet', { line: 4, gloss: true }),
  collect_mark: [
    k.times(5, (petal) =>
      k.at(0, 0, k.body(k.circle(0, -15, 11), 'rose', { line: 3 }), { rotate: petal * 72 }),
    ),
    k.body(k.circle(0, 0, 9), 'gold', { line: 3 }),
  ],
  burn_nearby: k.at(0, 30, k.flower(38, k.tulip(30, 'red'))),
  letter_mission: [
    k.body(k.rect(-27, -20, 54, 40, 6), 'cream', { line: 4 }),
    k.stroke(k.line([-25, -17], [0, 4], [25, -17]), 'tan', 4, 'line'),
    k.body(k.circle(0, 5, 8), 'red', { line: 3 }),
  ],
} satisfies Record<string, k.Art>;

export const sets: DrawingSet[] = [
  { bundle: 'table', frames: { table_bg_png: board } },
  {
    bundle: 'tablerow_icons',
    frames: {
      ...Object.fromEntries(Object.entries(emblems).map(([name, art]) => [name, icon(art)])),
      dailycup: icon(k.at(0, 27, k.goblet(54, 'gold'))),
    },
  },
];
