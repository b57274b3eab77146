/*
 * Draws the small icons and button plates of the editing tools, grouped into four bundles. Three
 * of them name `dev_resources` as the place to be injected into; `wysiwyg` names none.
 */
import type { DrawingSet } from './Drawing.ts';
import { cross } from './interface.ts';
import * as k from './kit.ts';

/**
 * Points up at a turn of 0. Positive turns go clockwise, so the -90 of `revert_icon` makes it
 * point left.
 */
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

/**
 * Two bars of 24 by 6 that cross at (0, 0): each starts at -12 and -3, half its length and half
 * its thickness.
 */
const plus = k.bodies([k.rect(-12, -3, 24, 6, 2), k.rect(-3, -12, 6, 24, 2)], 'milk', { line: 0 });
/** A plain plate. */
const plate = (paint: k.Paint) =>
  k.picture(48, 48, k.body(k.rect(3, 3, 42, 42, 8), paint, { line: 2, gloss: false }));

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
  {
    bundle: 'editor_buttons',
    injectTo: ['dev_resources'],
    frames: { button: plate('milk'), button_on: plate('lemon'), button_off: plate('slate') },
  },
  {
    bundle: 'admin',
    injectTo: ['dev_resources'],
    frames: {
      plus_button: k.icon(48, 48, [k.body(k.rect(-21, -21, 42, 42, 8), 'leaf', { line: 2 }), plus]),
    },
  },
  {
    bundle: 'wysiwyg',
    frames: { button_on: plate('sky'), button_off: plate('slate') },
  },
];
