/*
 * Drags one unit across the board with the mouse and reads the result from the list of units on
 * the body. The start position is checked first, because the drag relies on it.
 */
import { expect, test } from '@playwright/test';

const SIDE = 14;

test('a unit is dragged onto two of its kind and merges with them', async ({ page }) => {
  await page.goto('gallery.html#island');
  await expect(page.locator('body')).toHaveAttribute('data-units', /wood_1 5 7, wood_1 6 7, wood_1 8 7/);
  // The middle of the board lies in the middle of the canvas, which shows 1334 units of height.
  const { x: left, y: top, width, height } = (await page.locator('#gameCanvas').boundingBox())!;
  // Cell 8, 7 lies 87 * 2 = 174 units right of the middle and 50 above it; cell 6, 7 lies 50
  // straight below it.
  const at = (x: number, y: number) => {
    const scale = height / 1334;
    return [
      left + width / 2 + scale * 87 * (x + y + 1 - SIDE),
      top + height / 2 - scale * 50 * (x - y),
    ] as const;
  };
  const { mouse } = page;
  await mouse.move(...at(8, 7));
  await mouse.down();
  await mouse.move(...at(7, 7), { steps: 4 });
  await page.waitForTimeout(100);
  await mouse.move(...at(6, 7), { steps: 4 });
  await page.waitForTimeout(700);
  await page.screenshot({ path: 'test-results/island/drag.png' });
  await mouse.up();
  // The lookahead refuses a list that still names a wood_1.
  await expect(page.locator('body')).toHaveAttribute('data-units', /^(?!.*wood_1).*wood_2 6 7/);
  await page.waitForTimeout(1500);
  await page.screenshot({ path: 'test-results/island/merged.png' });
});
