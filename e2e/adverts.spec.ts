import { expect, test } from '@playwright/test';

test('the test advert says what it is, and pays only who sees it to its end', async ({ page }) => {
  await page.clock.install();
  await page.goto('./');
  await page.waitForFunction(() => 'WebViewAdsPlugin' in window);
  await page.clock.pauseAt(Date.now() + 60_000);
  const play = async () => {
    await page.evaluate(() => {
      const calls: string[] = [];
      const note = (name: string) => () => calls.push(name);
      const game = window as unknown as Record<string, unknown>;
      const plugin = game.WebViewAdsPlugin as Record<'cache' | 'show', (type: string) => void>;
      const answers = {
        onInit() {},
        // The game may have asked for one, too.
        onAdLoaded() {
          answers.onAdLoaded = () => {};
          plugin.show('rewarded');
        },
        onAdOpened: note('opened'),
        onReward: note('reward'),
        onAdClosed: note('closed'),
      };
      Object.assign(game, { advertAnswers: answers, advertCalls: calls });
      plugin.cache('rewarded');
    });
    // Its loading takes a moment, which may have begun already.
    for (let step = 0; step < 30 && !(await film.isVisible()); step++) await page.clock.runFor(100);
    await expect(film).toBeVisible();
  };
  const listCalls = () => page.evaluate(() => (window as unknown as { advertCalls: string[] }).advertCalls);
  const film = page.getByRole('dialog', { name: 'Test advert' });
  const skip = film.getByRole('button', { name: 'Skip' });

  await play();
  await expect(skip).toBeDisabled();
  await page.clock.runFor(1000);
  await skip.dispatchEvent('click');
  expect(await listCalls()).toEqual(['opened', 'closed']);
  await play();
  await page.clock.runFor(3000);
  await expect(film).toBeHidden();
  expect(await listCalls()).toEqual(['opened', 'reward', 'closed']);
});
