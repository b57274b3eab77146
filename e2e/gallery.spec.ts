/*
 * Walks through the sections of the gallery page in three parallel tests, saves a picture of each
 * and fails on page errors or console errors. The listeners are set before the page opens, so that
 * complaints made while it loads count too.
 */
import { expect, test } from '@playwright/test';
import { calmFrames } from '../scripts/bench/memory.mjs';
import { savePicture } from './savePicture.ts';

/** They are looked through at the same time. */
const GROUPS = 3;
test.describe.configure({ mode: 'parallel' });

for (let group = 0; group < GROUPS; group++)
  test(`every section of the gallery shows itself without a complaint: ${group + 1} of ${GROUPS}`, async ({
    page,
  }) => {
    test.setTimeout(1_200_000);
    const complaints: string[] = [];
    // The listeners read this when a complaint arrives, which puts the section's name before it;
    // while the page loads it is still empty.
    let current = '';
    page.on('pageerror', (error) => complaints.push(`${current}: ${error.message}`));
    page.on('console', (message) => {
      if (message.type() === 'error') complaints.push(`${current}: ${message.text()}`);
    });
    // The game's server does not run here, and friends would miss it.
    await page.route('**/zelvora-rest/**', (route) => route.fulfill({ json: [] }));
    await page.addInitScript(calmFrames);
    await page.goto('gallery.html');
    const shown = page.locator('body');
    await expect(shown).toHaveAttribute('data-section');
    const sections = page.getByTitle('Section');
    const all = await sections.locator('option').allTextContents();
    // With seven sections, group 0 takes indexes 0, 3 and 6, group 1 takes 1 and 4, group 2 takes
    // 2 and 5.
    const names = all.filter((_, index) => index % GROUPS === group);
    for (const name of names) {
      current = name;
      await sections.selectOption(name);
      await expect(shown)
        .toHaveAttribute('data-section', name)
        .catch((error: Error) => {
          // Earlier complaints come first, as they may tell why the section never appeared.
          throw new Error([...complaints, error.message].join('\n'));
        });
      await page.waitForTimeout(400);
      await savePicture(page, `test-results/gallery/${name}.png`);
    }
    // An empty list would otherwise pass without a single section seen.
    expect(names.length).toBeGreaterThan(0);
    expect(complaints).toEqual([]);
  });
