import { expect, test } from '@playwright/test';

/** They are looked through at the same time. */
const GROUPS = 3;
const ATTEMPTS = 5;
test.describe.configure({ mode: 'parallel' });

interface Tools {
  turnWindow(section: string): Promise<string[]>;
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
    await page.goto('gallery.html');
    await expect(page.locator('body')).toHaveAttribute('data-section');
    const all = await page.getByTitle('Section').locator('option').allTextContents();
    // Levels go on by themselves, and shops have other goods each time.
    const windows = all.filter((name) => !/^(levels|shop)-/.test(name));
    const names = windows.filter((_, index) => index % GROUPS === group);
    for (current of names) {
      const turn = () => page.evaluate((name) => (window as unknown as Tools).turnWindow(name), current);
      // On a busy machine something may still have been on its way.
      let found = await turn();
      for (let again = 0; found.length > 0 && again < ATTEMPTS; again++) found = await turn();
      complaints.push(...found.map((what) => `${current}: ${what}`));
    }
    expect(names.length).toBeGreaterThan(0);
    expect(complaints).toEqual([]);
  });
