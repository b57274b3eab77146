/*
 * Checks `boundsOf` on short pieces of SVG, one for each kind of geometry it has to understand.
 */
import { expect, test } from 'vitest';
import { boundsOf } from './bounds.ts';

/**
 * Relies on `boundsOf` creating its sides in the order left, top, right, bottom. Rounding absorbs
 * what sampling and sines leave behind.
 */
const round = (svg: string) => Object.values(boundsOf(svg)).map(Math.round);

// In the first row half the width of 8 turns (60, 20) into 64 and 24, while left and top stay 0
// because the box starts at the origin.
test.each([
  ['a line with its width', '<path d="M10 20L60 20" stroke-width="8"/>', [0, 0, 64, 24]],
  ['a curve, not its control points', '<path d="M-40 0C-40 -80 40 -80 40 0"/>', [-40, -60, 40, 0]],
  [
    'a curve that goes on as the last one ended',
    '<path d="M0 0C0 -40 60 -40 60 0S120 40 120 0"/>',
    [0, -30, 120, 30],
  ],
  ['the round of an arc', '<path d="M-30 0A30 20 0 1 1 30 0A30 20 0 1 1 -30 0Z"/>', [-30, -20, 30, 20]],
  [
    'nested transforms',
    '<g transform="translate(100 0)rotate(90)"><g transform="scale(2 1)"><path d="M0 0L30 10"/></g></g>',
    [0, 0, 100, 60],
  ],
  [
    'what a clip leaves of its content',
    '<clipPath id="a"><path d="M-9 -60L40 -60L40 0"/></clipPath><g clip-path="url(#a)"><path d="M0 -30L800 900"/><path d="M90 0L95 0"/></g>',
    [0, -30, 40, 0],
  ],
])('the box holds %s', (_, svg, box) => {
  expect(round(svg)).toEqual(box);
});
