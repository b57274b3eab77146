import { feature } from './bars/buttons.ts';
import type { DrawingSet } from './Drawing.ts';
import * as k from './kit.ts';

/** The tasks of the day, by their numbers. */
const tasks: Record<number, k.Art> = {
  4: [k.at(-14, 50, k.flag(96, 'leaf')), k.at(26, -22, k.goldStar(30))],
  9: [k.at(-8, 50, k.hammer(98), { rotate: 24 }), k.at(38, -34, k.sparkle(15))],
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
};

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
        Object.entries(tasks).map(([type, art]) => [`task_icon_${type}_png`, k.icon(140, 140, art)]),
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
