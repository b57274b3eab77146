/*
 * Has the gallery page turn its windows at a size of 375 by 667 and collects what goes wrong. The
 * names come from the page's own section list and are dealt out over parallel tests. What
 * turnWindow reports and what the page throws end in one list, which must stay empty.
 */
import { expect, test } from '@playwright/test';
import { calmFrames } from '../scripts/bench/memory.mjs';

/** They are looked through at the same time. */
const GROUPS = 3;
/** Milliseconds: on a busy machine something may still be on its way. */
const PATIENCE = [0, 500, 2000, 8000];
test.describe.configure({ mode: 'parallel' });

interface Tools {
  turnWindow(section: string, patience: number): Promise<string[]>;
}

for (let group = 0; group < GROUPS; group++)
  test(`every window of the gallery follows a device that is turned: ${group + 1} of ${GROUPS}`, async ({
    page,
  }) => {
    test.setTimeout(1_200_000);
    await page.setViewportSize({ width: 375, height: 667 });
    const complaints: string[] = [];
    let current = '';
    page.on('pageerror', ({ message }) => complaints.push(`${current}: ${message}`));
    await page.route('**/zelvora-rest/**', (route) => route.fulfill({ json: [] }));
    await page.addInitScript(calmFrames);
    await page.goto('gallery.html');
    await expect(page.locator('body')).toHaveAttribute('data-section');
    const all = await page.getByTitle('Section').locator('option').allTextContents();
    // Levels go on by themselves.
    const windows = all.filter((name) => !name.startsWith('levels-'));
    // Dealt by remainder: the first test takes indexes 0, 3, 6, the second 1, 4, 7, so no name is
    // left out or done twice.
    const names = windows.filter((_, index) => index % GROUPS === group);
    // Assigns the outer variable, which the error listener reads to name the window.
    for (current of names) {
      let found: string[] = [];
      for (const patience of PATIENCE) {
        found = await page.evaluate(
          ([name, patience]) => (window as unknown as Tools).turnWindow(name, patience),
          [current, patience] as const,
        );
        // What an impatient try found is dropped; the longest wait decides.
        if (found.length === 0) break;
      }
      complaints.push(...found.map((what) => `${current}: ${what}`));
    }
    expect(names.length).toBeGreaterThan(0);
    expect(complaints).toEqual([]);
  });
