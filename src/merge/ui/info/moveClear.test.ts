/*
 * Checks moveClear with a panel of 360 by 200 against icons of 150 by 150: staying, stepping
 * aside, taking a second way and giving up.
 */
import { expect, it } from 'vitest';
import { moveClear } from './moveClear.ts';

const screen = { x: 0, y: 0, width: 660, height: 1430 };
const icon = (x: number, y: number) => ({ x, y, width: 150, height: 150 });
const left = [icon(10, 1000), icon(10, 840)];

// In the second case the icons end at x 160, and 160 + 8 - 100 gives 68. In the third that way is
// barred by the icon at 480, so y 840 - 8 - 1000 gives -168.
it.each([
  ['stays where nothing lies over it', { x: 200, y: 900 }, left, { x: 0, y: 0 }],
  ['moves aside from an icon', { x: 100, y: 900 }, left, { x: 68, y: 0 }],
  [
    'moves below them where icons stand on both sides',
    { x: 100, y: 800 },
    [...left, icon(480, 900)],
    { x: 0, y: -168 },
  ],
])('a panel %s', (_, place, obstacles, way) => {
  expect(moveClear({ ...place, width: 360, height: 200 }, obstacles, screen)).toEqual(way);
});

it('a panel takes another way where the board ends', () => {
  const place = { x: 100, y: 800, width: 360, height: 200 };
  expect(moveClear(place, left, screen, ({ x }) => x === 0)).toEqual({ x: 0, y: -168 });
});

it('a panel as large as the screen stays', () => {
  expect(moveClear(screen, left, screen)).toEqual({ x: 0, y: 0 });
});
