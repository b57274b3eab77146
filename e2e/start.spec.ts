/*
 * Opens the built game as a player would and watches its start through the performance entries
 * that it leaves behind. One test looks at errors, at the order of the requests and at the canvas
 * in several window sizes, the other at a start during which the packed files cannot be reached.
 */
import { expect, type Page, test } from '@playwright/test';

function sceneIsBuilt(page: Page) {
  // Entries stay in the list, so this also holds when the scene was built before the question.
  return page.waitForFunction(() => performance.getEntriesByName('game: scene').length > 0);
}

test('opens the first scene, which follows the window', async ({ page }) => {
  const complaints: string[] = [];
  page.on('pageerror', (error) => complaints.push(error.message));
  page.on('console', (message) => {
    if (message.type() === 'error') complaints.push(message.text());
  });
  await page.goto('./');
  await sceneIsBuilt(page);
  await expect(page.locator('#loading')).toHaveCount(0);
  await expect(page).toHaveTitle('Zelvora');
  // The page itself has asked for the files, but for those of the player's language and the picture over the bar.
  const askedLater = await page.evaluate(() => {
    const [files] = performance.getEntriesByName('game: files');
    const all = performance.getEntriesByType('resource') as PerformanceResourceTiming[];
    // A request made by script before the game's own file stage began, and so not one that the
    // page's markup had made.
    const isAskedLater = ({ initiatorType, startTime }: PerformanceResourceTiming) =>
      initiatorType === 'xmlhttprequest' && startTime < files!.startTime;
    // Cuts the name out of an address: language_en-1a2b3c.json gives language_en.
    return all.filter(isAskedLater).map(({ name }) => /\w+(?=-\w+\.\w+$)/.exec(name)![0]);
  });
  expect(askedLater.filter((name) => !/^(language_en|background.*)$/.test(name))).toEqual([]);
  for (const [width, height] of [
    [1334, 750],
    [360, 640],
    [640, 360],
    [768, 1024],
  ] as const) {
    await page.setViewportSize({ width, height });
    await expect.poll(() => page.locator('#gameCanvas').boundingBox()).toEqual({ x: 0, y: 0, width, height });
    // The curtains open, and a frame in the new size is drawn.
    await page.waitForTimeout(1200);
    await page.screenshot({ path: `test-results/start/${width}x${height}.png` });
  }
  expect(complaints).toEqual([]);
});

test('waits for the network when it is gone at the start', async ({ page }) => {
  let isOffline = true;
  // The flag is read at each request, so the same route lets files through once it is turned.
  await page.route('**/res/packed/**', (route) => (isOffline ? route.abort() : route.continue()));
  await page.goto('./');
  await page.waitForTimeout(2000);
  expect(await page.evaluate(() => performance.getEntriesByName('game: files').length)).toBe(0);
  await page.screenshot({ path: 'test-results/start/offline.png' });
  isOffline = false;
  // There is no reload here: the game has to try again by itself.
  await sceneIsBuilt(page);
});
