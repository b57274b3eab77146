import { feature } from './bars/buttons.ts';
import type { DrawingSet } from './Drawing.ts';
import * as k from './kit.ts';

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
