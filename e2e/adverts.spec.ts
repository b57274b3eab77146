import { expect, test } from '@playwright/test';

/** Runs in the page: plays an advert, and answers what the game hears of it. */
function playAdvert(isSkipped: boolean): Promise<string[]> {
  const game = window as unknown as Record<string, unknown>;
  const plugin = game.WebViewAdsPlugin as Record<'cache' | 'show', (type: string) => void>;
  const calls: string[] = [];
  return new Promise((done) => {
    const answers = {
      onInit() {},
      // The game may have asked for one, too.
      onAdLoaded() {
        answers.onAdLoaded = () => {};
        plugin.show('rewarded');
      },
      onAdOpened() {
        const film = document.querySelector('.test-advert')!;
        calls.push(`opened "${film.getAttribute('aria-label')}"`);
        const skip = film.querySelector('button')!;
        // Nobody can skip it yet.
        skip.click();
        if (isSkipped) new MutationObserver(() => skip.click()).observe(skip, { attributes: true });
      },
      onReward: () => calls.push('reward'),
      onAdClosed() {
        calls.push(document.querySelector('.test-advert') ? 'still seen' : 'closed');
        done(calls);
      },
    };
    game.advertAnswers = answers;
    plugin.cache('rewarded');
  });
}

test('the test advert says what it is, and pays only who sees it to its end', async ({ page }) => {
  await page.goto('./');
  // By then the game itself has begun to listen.
  await page.waitForFunction(() => performance.getEntriesByName('game: scene').length > 0);
  expect(await page.evaluate(playAdvert, true)).toEqual(['opened "Test advert"', 'closed']);
  expect(await page.evaluate(playAdvert, false)).toEqual(['opened "Test advert"', 'reward', 'closed']);
});
