/*
 * Draws the plate behind a timer and an hourglass, and exports them as one bundle name with its
 * frames.
 */
import { downwards } from './interface.ts';
import { at, body, flat, icon, line, path, picture, rect, stroke } from './kit.ts';

export const bundle = 'bonusworkerwindow';

/**
 * Both bulbs mirror each other around a neck 10 wide. The sand laid on it reaches to 20 on either
 * side, past the glass at 17, and counts on being cut at this outline.
 */
const glass = path('M-17 -24C-17 -8 -5 -5 -5 0C-5 5 -17 8 -17 24L17 24C17 8 5 5 5 0C5 -5 17 -8 17 -24Z');

/** How long the new worker stays. */
export const frames = {
  timer_substrate: picture(96, 76, [
    downwards(rect(3, 3, 90, 70, 22), ['umber', 'dark', 0], ['umber', 'base', 0.5], ['umber', 'base', 1]),
    stroke(rect(3, 3, 90, 70, 22), 'wood', 5, 'light'),
  ]),
  sanglass_timer_icon: icon(70, 84, [
    body(glass, 'ice', {
      line: 3.5,
      on: [
        flat(path('M-20 -12L20 -12L4 0L2 24L-2 24L-4 0Z'), 'honey'),
        flat(path('M-20 26L-14 14L0 8L14 14L20 26Z'), 'honey'),
      ],
    }),
    stroke(line([-10, -18], [-10, -13]), 'white', 4, 'shine', 0.9),
    [-1, 1].map((side) => at(0, side * 28, body(rect(-24, -6, 48, 12, 5), 'wood', { line: 3.5 }))),
  ]),
};
