/*
 * Disturbs the start of the game in many ways: scripts lost or hanging, pictures without an
 * answer, browsers without newer features, graphics taken away, scene data without content. Either
 * the game gets over it, seen by its performance entries and mostly by the absence of a notice, or
 * the page must show the notice. Each disturbance is set up before the page is opened, since the
 * start is what it has to hit.
 */
import { expect, type Page, test } from '@playwright/test';
import { texts } from '../content/texts/en/framework.ts';
import { FaultyHost } from '../scripts/browsers/FaultyHost.ts';

const notice = (page: Page) => page.locator('.page-notice');

function isOver(page: Page, step: 'script' | 'scene') {
  return page.waitForFunction((name) => performance.getEntriesByName(name).length > 0, `game: ${step}`);
}

/** Each script that the page names. */
async function startScripts(page: Page): Promise<string[]> {
  // Fetched as plain text, without opening the page, so that the names are known before a route is
  // laid for them.
  const html = await (await page.request.get('./')).text();
  return [...html.matchAll(/assets\/[\w-]+\.js/g)].map(([path]) => path);
}

test('starts though each of its scripts is lost once on the way', async ({ page }) => {
  const scripts = await startScripts(page);
  expect(scripts.length).toBeGreaterThan(1);
  for (const script of scripts) {
    // Belongs to one script: its first request fails, the later ones pass.
    let isLost = false;
    await page.route(`**/${script}`, (route) => {
      if (isLost) return route.continue();
      isLost = true;
      return route.abort();
    });
    await page.goto('./');
    await isOver(page, 'script');
    // Without this the test would also pass if the page had never asked for the script.
    expect(isLost).toBe(true);
    // The next round is to lose its own script alone.
    await page.unrouteAll();
  }
});

test('starts though its first files hang, and the browser asks for no others meanwhile', async ({
  page,
  baseURL,
}) => {
  const port = Number(new URL(baseURL!).port);
  const host = await new FaultyHost(port).listen(port + 6000);
  host.fault = 'hangs';
  // Asked anew for each file, so the fault ends by itself as soon as the host's set of files holds
  // more than seven.
  host.fails = (file) => file !== '' && host.files.size <= 7;
  // The load event waits for files that hang; going on at the first bytes of the answer avoids
  // waiting for it.
  await page.goto(`http://localhost:${port + 6000}/`, { waitUntil: 'commit' });
  await isOver(page, 'scene');
  await expect(notice(page)).toHaveCount(0);
  host.close();
});

test('plays though a picture hangs at first, and the scripts of its windows are lost once', async ({
  page,
}) => {
  const asked = { picture: 0, windows: 0 };
  await page.route('**/main/high/*.webp*', (route) => {
    // The first request is neither continued nor aborted, so it stays open without an answer. The
    // count is shared by all pictures that match.
    if (asked.picture++ > 0) return route.continue();
  });
  await page.route('**/assets/late-*.js*', (route) =>
    asked.windows++ > 0 ? route.continue() : route.abort(),
  );
  await page.goto('dev.html');
  await isOver(page, 'scene');
  await page.waitForFunction(() => {
    const { mirvane } = window as unknown as { mirvane: { forces: { areReady(): boolean } } };
    return mirvane.forces.areReady();
  });
  expect(asked.picture).toBeGreaterThan(1);
  expect(asked.windows).toBeGreaterThan(1);
  await expect(notice(page)).toHaveCount(0);
});

test('offers to load again when a script does not come at all', async ({ page }) => {
  const [script] = (await startScripts(page)).slice(-1);
  await page.route(`**/${script}`, (route) => route.abort());
  await page.goto('./');
  await expect(notice(page)).toHaveText('An error occurredReload');
  await page.screenshot({ path: 'test-results/start/noScript.png' });
  // Has to come before the button is pressed, or the reload would lose the script again.
  await page.unrouteAll();
  await notice(page).getByRole('button').click();
  await isOver(page, 'scene');
});

test('browsers without the newest features play, older ones hear that they are too old', async ({ page }) => {
  // Runs before the page's own scripts, and again at every later load.
  await page.addInitScript(() => {
    for (const name of ['toSorted', 'toSpliced', 'toReversed', 'with', 'findLast', 'findLastIndex'])
      delete (Array.prototype as unknown as Record<string, unknown>)[name];
  });
  await page.goto('./');
  await isOver(page, 'scene');
  // Comes on top of the first script: after the reload both sets of features are gone.
  await page.addInitScript(() => {
    delete (Array.prototype as { at?: unknown }).at;
    delete (Object as { hasOwn?: unknown }).hasOwn;
  });
  await page.reload();
  await expect(notice(page)).toContainText('too old');
});

/** Takes the graphics away with a certain one of the game's calls, and gives them back after some milliseconds. */
async function loseContext(page: Page, atCall: number, back = 0): Promise<void> {
  await page.addInitScript(
    ([atCall, back]) => {
      const context = WebGL2RenderingContext.prototype as unknown as Record<
        string,
        (...args: never[]) => unknown
      >;
      // One count for all five methods, starting at 0: with atCall 6 the seventh counted call
      // loses the context.
      let calls = 0;
      for (const name of ['createShader', 'compileShader', 'getParameter', 'drawElements', 'texImage2D']) {
        const method = context[name]!;
        context[name] = function (this: WebGL2RenderingContext, ...args) {
          // The canvas is compared first, so calls on other canvases do not move the count.
          if ((this.canvas as HTMLCanvasElement).id === 'gameCanvas' && calls++ === atCall) {
            const extension = this.getExtension('WEBGL_lose_context')!;
            extension.loseContext();
            // With the default of 0 nothing is given back, which is what the test without recovery
            // relies on.
            if (back) setTimeout(() => extension.restoreContext(), back);
          }
          // The call still goes through, now on a lost context, as it may happen to the game.
          return method.apply(this, args);
        };
      }
    },
    [atCall, back] as const,
  );
}

// While the renderer is made, and while the first pictures are drawn.
for (const call of [6, 400])
  test(`starts though the graphics go away for a moment, at their call ${call}`, async ({ page }) => {
    await loseContext(page, call, 1000);
    await page.goto('./');
    await isOver(page, 'scene');
    await page.waitForTimeout(2000);
    await page.screenshot({ path: `test-results/start/lost-${call}.png` });
    await expect(notice(page)).toHaveCount(0);
  });

test('offers to load again when the graphics do not come back', async ({ page }) => {
  await loseContext(page, 20);
  await page.goto('./');
  // Shorter than the three minutes that the configuration grants other expectations.
  await expect(notice(page)).toBeVisible({ timeout: 20_000 });
});

test('offers to load again when the first scene cannot be built', async ({ page }) => {
  // The answers arrive and are valid JSON, but empty, so it is not the network that fails.
  await page.route('**/episode_0/**/*.json', (route) => route.fulfill({ json: {} }));
  await page.goto('./');
  await expect(notice(page)).toContainText(texts['RestartWindow.AnErrorOccured']!);
});
