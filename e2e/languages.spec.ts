import { expect, type Page, test } from '@playwright/test';

const PHONE = { width: 390, height: 844 };
const SECTIONS = [
  ...['settings', 'leave-with-rewards', 'level-up', 'orders', 'daily-tasks', 'quests-many', 'pass', 'sale'],
  ...['shop-resource', 'season', 'guide-castle', 'unit-panels'],
];

interface Tools {
  inspectScreen(): { text: string; what: string }[];
  director: { runningScene: SceneNode };
  mirvane: { settings: { setLanguage(code: string): void } };
}
interface SceneNode {
  children: SceneNode[];
  getString?(): string;
}

for (const language of ['de', 'ar', 'zh'])
  test(`every text of the gallery has its place in "${language}"`, async ({ page }) => {
    await page.setViewportSize(PHONE);
    const complaints: string[] = [];
    page.on('pageerror', ({ message }) => complaints.push(message));
    await page.goto(`gallery.html?language=${language}`);
    const shown = page.locator('body');
    await expect(shown).toHaveAttribute('data-section');
    for (const name of SECTIONS) {
      await page.getByTitle('Section').selectOption(name);
      await expect(shown).toHaveAttribute('data-section', name);
      // What slides in has come.
      await page.waitForTimeout(1200);
      await page.screenshot({ path: `test-results/languages/${language}-${name}.png` });
      const found = await page.evaluate(() => (window as unknown as Tools).inspectScreen());
      const isMisplaced = ({ what }: { what: string }) => /cut off|broken/.test(what);
      complaints.push(...found.filter(isMisplaced).map(({ text, what }) => `${name}: "${text}" is ${what}`));
    }
    expect(complaints).toEqual([]);
  });

/** Everything that can be read. */
const readScreen = (page: Page) =>
  page.evaluate(() => {
    const list = (node: SceneNode): string[] => [node.getString?.() ?? '', ...node.children.flatMap(list)];
    return list((window as unknown as Tools).director.runningScene).join(' ');
  });

test.describe('a player in China', () => {
  test.use({ locale: 'zh-CN' });

  test('finds the game in his language, and later in the one that he has chosen', async ({ page }) => {
    await page.goto('dev.html');
    await expect.poll(() => readScreen(page)).toMatch(/\p{Script=Han}/u);
    await page.evaluate(() => (window as unknown as Tools).mirvane.settings.setLanguage('ar'));
    // The choice is written a moment later.
    await page.waitForTimeout(1500);
    await page.reload();
    await expect.poll(() => readScreen(page)).toMatch(/\p{Script=Arabic}/u);
    expect(await readScreen(page)).not.toMatch(/\p{Script=Han}/u);
  });
});
