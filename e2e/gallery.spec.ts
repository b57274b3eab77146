import { expect, test } from '@playwright/test';

test('every section of the gallery shows itself without a complaint', async ({ page }) => {
  test.setTimeout(300_000);
  const complaints: string[] = [];
  let current = '';
  page.on('pageerror', (error) => complaints.push(`${current}: ${error.message}`));
  page.on('console', (message) => {
    if (message.type() === 'error') complaints.push(`${current}: ${message.text()}`);
  });
  await page.goto('gallery.html');
  const names = await page.locator('nav option').allTextContents();
  for (const name of names) {
    current = name;
    await page.locator('nav select').selectOption(name);
    await expect(page.locator('body')).toHaveAttribute('data-section', name);
    await page.waitForTimeout(400);
    await page.screenshot({ path: `test-results/gallery/${name}.png` });
  }
  expect(names.length).toBeGreaterThan(0);
  expect(complaints).toEqual([]);
});
