/*
 * Checks the reading of paddings in their many spellings, and the helpers that find centres,
 * nearest points and scaled rectangles.
 */
import { expect, it } from 'vitest';
import { getCenterPoint, nearestToRect, type Padding, padding, rectScale } from './geometry.ts';

// Sides are listed as top, right, bottom, left. A named side beats its axis, and a lone number
// gives no padding.
it.each<[Padding, number[]]>([
  [padding(), [0, 0, 0, 0]],
  [padding({ x: 10 }), [0, 10, 0, 10]],
  [padding({ x: 10, y: 3, left: 4 }), [3, 10, 3, 4]],
  [padding({ top: 5, left: 5 }, { left: 8 }), [5, 0, 0, 8]],
  [padding(7), [0, 0, 0, 0]],
  [padding(1, 2), [1, 2, 1, 2]],
  [padding(1, 2, 3), [1, 2, 3, 0]],
])('reads paddings: %j', (actual, [top, right, bottom, left]) => {
  expect(actual).toEqual({ top, right, bottom, left });
});

it('finds centres and nearest points', () => {
  const points = [
    { x: 0, y: 0 },
    { x: 10, y: 0 },
    { x: 4, y: 0 },
  ];
  // The average x is 14 / 3, about 4.67, so the point at 4 is nearest.
  expect(getCenterPoint(points)).toBe(points[2]);
  expect(getCenterPoint([])).toBeUndefined();
  expect(nearestToRect({ x: 0, y: 0, width: 10, height: 10 }, { x: 15, y: -3 })).toEqual({ x: 10, y: 0 });
  expect(rectScale({ x: 0, y: 0, width: 10, height: 20 }, 0.5)).toEqual({
    x: 2.5,
    y: 5,
    width: 5,
    height: 10,
  });
});
