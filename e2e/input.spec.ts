/*
 * Sends real mouse, touch and keyboard input to the gallery's input section and compares the
 * journal that the page keeps on its body with the expected lines. The journal is one text, so the
 * order of the steps counts as much as their effect.
 */
import { expect, test } from '@playwright/test';

// The gallery's strip lies above the canvas.
const STRIP = 28;
test.use({ hasTouch: true, viewport: { width: 1000, height: 667 + STRIP } });

test('brings what happens on the page into the game', async ({ page }) => {
  await page.goto('gallery.html#input');
  await expect(page.locator('body')).toHaveAttribute('data-section', 'input');
  // Half a page pixel for each unit of the design window, which is 1334 high.
  const at = (x: number, y: number) => [x / 2, STRIP + (1334 - y) / 2] as const;
  const { mouse, keyboard, touchscreen } = page;

  // Design point 50, 920 is pressed at page point 25, 28 + (1334 - 920) / 2 = 235.
  await mouse.click(...at(50, 920));
  await mouse.click(...at(50, 920), { button: 'right' });
  await touchscreen.tap(...at(140, 950));
  await mouse.move(...at(300, 950));
  await mouse.down();
  await mouse.move(...at(400, 950));
  // The finger may leave the canvas.
  await mouse.move(500, STRIP - 33);
  await mouse.up();
  await mouse.move(...at(900, 300));
  await mouse.wheel(0, 100);
  await keyboard.press('Escape');

  // Playwright's touchscreen can only tap, so a touch that is cancelled goes through the DevTools
  // protocol.
  const finger = await page.context().newCDPSession(page);
  const [x, y] = at(300, 950);
  await finger.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [{ x, y }] });
  await finger.send('Input.dispatchTouchEvent', { type: 'touchCancel', touchPoints: [] });

  await mouse.click(...at(150, 780));
  // Of these 13 characters the journal expects the first 8.
  await keyboard.type('a longer text');
  await keyboard.press('Enter');

  await expect(page.locator('body')).toHaveAttribute(
    'data-journal',
    [
      'click 10 20',
      'click 100 50',
      'drag 700 450',
      'wheel -120',
      'key Escape',
      'no drag',
      'return a longer',
      'end a longer',
    ].join('\n'),
  );
});
