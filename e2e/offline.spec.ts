import { expect, type Page, test } from '@playwright/test';
import type { mirvane as services } from '../src/mirvane.ts';

type Services = typeof services;
declare const game: Services;

test.use({ viewport: { width: 390, height: 844 }, hasTouch: true, isMobile: true });

/** Milliseconds without a request, after which everything has come. */
const SILENCE = 6000;

/** The page keeps its services to itself: they are among what its scripts share with each other. */
async function findServices(page: Page): Promise<void> {
  await page.waitForFunction(() => performance.getEntriesByName('game: services').length > 0);
  await page.evaluate(async () => {
    for (const { name } of performance.getEntriesByType('resource')) {
      if (!/assets\/(framework|start)-.*\.js$/.test(name)) continue;
      const shared: Partial<Services>[] = Object.values(await import(name));
      const found = shared.find((each) => each?.bundleLoader && each.meta);
      if (found) Object.assign(globalThis, { game: found });
    }
    // The first lesson would wait for its pupil: whoever has the dwarf needs none.
    const { forces, unitsLibrary } = game;
    const isHeroAvailable = unitsLibrary.isHeroAvailable.bind(unitsLibrary);
    unitsLibrary.isHeroAvailable = (code) => code === 'dwarf' || isHeroAvailable(code);
    forces.isShown = () => true;
  });
}

/** Closes whatever opens by itself, until nothing does. */
async function comeToRest(page: Page): Promise<void> {
  let quiet = 0;
  while (quiet < 3) {
    const isFree = await page.evaluate(() => {
      const { meta, windows } = game;
      const top = windows.currentWindow();
      if (top?.hasAppeared() && !top.closed) top.close();
      return !meta.isFocused();
    });
    quiet = isFree ? quiet + 1 : 0;
    await page.waitForTimeout(700);
  }
}

const listButtons = (page: Page) =>
  page.evaluate(() => [
    ...game.menuBar.items.filter((item) => !item.stopped && item.canOpen()).map(({ config }) => config.name),
    ...game.toolbar.visible.map(({ config }) => config.type),
    ...game.sideBar.icons.map(({ options }) => options.name),
  ]);

const press = (page: Page, button: string) =>
  page.evaluate((button) => {
    game.menuBar.items.find(({ config }) => config.name === button)?.action();
    game.toolbar.items.find(({ config }) => config.type === button)?.onClick();
    game.sideBar.findIcon(button)?.onPressed();
  }, button);

for (const levels of [0, 9])
  test(`opens what its buttons lead to without a network, ${levels} levels later`, async ({
    page,
    context,
  }) => {
    let last = Date.now();
    page.on('request', () => {
      last = Date.now();
    });
    await page.goto('./');
    await findServices(page);
    await page.waitForFunction(() => performance.getEntriesByName('game: scene').length > 0);
    await comeToRest(page);
    await page.evaluate((levels) => {
      const { user } = game;
      user.level += levels;
      user.trigger('incLevel');
    }, levels);
    await comeToRest(page);
    while (Date.now() - last < SILENCE) await page.waitForTimeout(200);
    await comeToRest(page);

    // Whatever the browser keeps by itself does not count.
    const devtools = await context.newCDPSession(page);
    await devtools.send('Network.enable');
    await devtools.send('Network.setCacheDisabled', { cacheDisabled: true });
    await context.setOffline(true);
    const buttons = await listButtons(page);
    expect(buttons.length).toBeGreaterThan(levels === 0 ? 4 : 10);
    const closed: string[] = [];
    for (const button of buttons) {
      await press(page, button);
      const opens = page.waitForFunction(() => game.windows.currentWindow()?.hasAppeared(), undefined, {
        timeout: 8000,
      });
      await opens.catch(() => closed.push(button));
      await page.waitForTimeout(500);
      await page.screenshot({ path: `test-results/offline/${levels}-${button}.png` });
      await comeToRest(page);
    }
    expect(closed).toEqual([]);
  });
