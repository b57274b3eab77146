/*
 * Checks the language of the game by the script of the letters on the screen: Han for a Chinese
 * browser, Arabic once that language has been set and the page loaded again. The texts are read
 * from the scene's nodes, since a canvas has none in the DOM.
 */
import { expect, type Page, test } from '@playwright/test';

interface Tools {
  director: { runningScene: SceneNode };
  mirvane: { settings: { setLanguage(code: string): void } };
}
interface SceneNode {
  children: SceneNode[];
  getString?(): string;
}

/** Everything that can be read. */
const readScreen = (page: Page) =>
  page.evaluate(() => {
    const list = (node: SceneNode): string[] => [node.getString?.() ?? '', ...node.children.flatMap(list)];
    const scene = (window as unknown as Partial<Tools>).director?.runningScene;
    // Before there is a scene this gives an empty text, so that polling goes on instead of
    // failing.
    return scene ? list(scene).join(' ') : '';
  });

test.describe('a player in China', () => {
  test.use({ locale: 'zh-CN' });

  test('finds the game in his language, and later in the one that he has chosen', async ({ page }) => {
    await page.goto('dev.html');
    await expect.poll(() => readScreen(page)).toMatch(/\p{Script=Han}/u);
    await page.evaluate(() => (window as unknown as Tools).mirvane.settings.setLanguage('ar'));
    // The choice is written a moment later.
    await page.waitForFunction(() =>
      Object.values(localStorage).some((text: string) => text.includes('"language":"ar"')),
    );
    await page.reload();
    await expect.poll(() => readScreen(page)).toMatch(/\p{Script=Arabic}/u);
    expect(await readScreen(page)).not.toMatch(/\p{Script=Han}/u);
  });
});
