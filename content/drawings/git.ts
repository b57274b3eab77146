import type { DrawingSet } from './Drawing.ts';
import { cross } from './interface.ts';
import * as k from './kit.ts';

const arrow = (turn: number) =>
  k.at(
    0,
    0,
    k.body(
      k.poly(
        [
          [0, -24],
          [22, 2],
          [9, 2],
          [9, 24],
          [-9, 24],
          [-9, 2],
          [-22, 2],
        ],
        4,
      ),
      'milk',
      { line: 3 },
    ),
    { rotate: turn },
  );

/** For the editor of the content. */
export const sets: DrawingSet[] = [
  {
    bundle: 'git',
    injectTo: ['dev_resources'],
    frames: {
      push_icon: k.icon(56, 56, arrow(0)),
      revert_icon: k.icon(56, 56, arrow(-90)),
      loading: k.icon(60, 60, k.stroke(k.path('M0 -22A22 22 0 1 1 -22 0'), 'sky', 8, 'base')),
      delete_button: k.icon(60, 60, [k.body(k.circle(0, 0, 24), 'red', { line: 4 }), cross(11)]),
    },
  },
];
