/*
 * Starts the built game, lets it fetch what it wants ahead, cuts the network and presses the
 * buttons one by one. A button passes if a window has appeared within eight seconds. The tests
 * reach into the running game through globals that findServices sets, so it has to run before the
 * other helpers. Between the steps comeToRest clears the screen, so that one window is not taken
 * for the next.
 */
import { expect, type Page, test } from '@playwright/test';
import type { director as stageDirector } from '../src/engine/Director.ts';
import type { FixedWidthScene } from '../src/framework/ui/windows/FixedWidthScene.ts';
import type { mirvane as services } from '../src/mirvane.ts';

type Services = typeof services;
declare const game: Services;
declare const director: typeof stageDirector;

test.use({ viewport: { width: 390, height: 844 }, hasTouch: true, isMobile: true });

/** The page keeps its services to itself: they are among what its scripts share with each other. */
async function findServices(page: Page): Promise<void> {
  await page.waitForFunction(() => performance.getEntriesByName('game: services').length > 0);
  await page.evaluate(async () => {
    // Importing an address that the page has already loaded gives the same module instance, and so
    // the live services rather than a second set.
    for (const { name } of performance.getEntriesByType('resource')) {
      if (!/assets\/(framework|start)-.*\.js$/.test(name)) continue;
      // The exports are told apart by their members, not by their names, and may be empty, hence
      // the question marks.
      for (const shared of Object.values<Partial<Services & typeof stageDirector>>(await import(name))) {
        if (shared?.bundleLoader && shared.meta) Object.assign(globalThis, { game: shared });
        if (shared?.runSceneNow) Object.assign(globalThis, { director: shared });
      }
    }
    // The first lesson would wait for its pupil: whoever has the dwarf needs none.
    const { forces, unitsLibrary } = game;
    // Bound before it is replaced: the new function falls back on the old one and would otherwise
    // call itself without end.
    const isHeroAvailable = unitsLibrary.isHeroAvailable.bind(unitsLibrary);
    unitsLibrary.isHeroAvailable = (code) => code === 'dwarf' || isHeroAvailable(code);
    forces.isShown = () => true;
  });
}

const hasAllAtHand = (page: Page) =>
  page.waitForFunction(() => {
    // An empty list does not count as ready, since there would be nothing to test with.
    const bundles = [...game.lateBundles.listAhead()].flat();
    return bundles.length > 0 && game.bundleLoader.areAtHand(bundles);
  });

/** Closes whatever opens by itself, until nothing does. */
async function comeToRest(page: Page): Promise<void> {
  // Three free looks in a row, 700 milliseconds apart, make it quiet; a single busy one starts the
  // count again.
  let quiet = 0;
  while (quiet < 3) {
    const isFree = await page.evaluate(() => {
      const { meta, windows } = game;
      const top = windows.currentWindow();
      // A window that is still appearing is left for a later round.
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
    ...game.sideBar.icons.filter(({ looks }) => !looks.locked).map(({ options }) => options.name),
  ]);

/** The one in the corner belongs to no bar. */
const SETTINGS = 'settings';

async function press(page: Page, button: string): Promise<void> {
  if (button === SETTINGS) {
    const place = await page.evaluate(() => {
      const { upMenuButtons } = director.runningScene as FixedWidthScene;
      const { x, y, width, height } = upMenuButtons!.children.at(-1)!.getGlobalBoundingBox();
      // The stage counts y from below, the page from above. On a stage 1688 high the scale is 844
      // / 1688 = 0.5, and a centre at y 1600 is tapped at 844 - 800 = 44.
      const scale = innerHeight / director.size.height;
      return { x: scale * (x + width / 2), y: innerHeight - scale * (y + height / 2) };
    });
    await page.touchscreen.tap(place.x, place.y);
    return;
  }
  // The name is looked up in all three bars; those without it do nothing.
  await page.evaluate((button) => {
    game.menuBar.items.find(({ config }) => config.name === button)?.action();
    game.toolbar.items.find(({ config }) => config.type === button)?.onClick();
    game.sideBar.findIcon(button)?.onPressed();
  }, button);
}

for (const { levels, least } of [
  { levels: 0, least: 6 },
  { levels: 9, least: 9 },
])
  test(`opens what its buttons lead to without a network, ${levels} levels later`, async ({
    page,
    context,
  }) => {
    await page.goto('./');
    await findServices(page);
    await page.waitForFunction(() => performance.getEntriesByName('game: scene').length > 0);
    await comeToRest(page);
    await page.evaluate((levels) => {
      const { user } = game;
      // The level is set first, so that the listeners of the event find the new one. The event is
      // sent for 0 levels too.
      user.level += levels;
      user.trigger('incLevel');
    }, levels);
    await comeToRest(page);
    // Must be done before the network goes: what is missing then cannot be fetched any more.
    await hasAllAtHand(page);
    await comeToRest(page);

    // Whatever the browser keeps by itself does not count.
    const devtools = await context.newCDPSession(page);
    await devtools.send('Network.enable');
    await devtools.send('Network.setCacheDisabled', { cacheDisabled: true });
    await context.setOffline(true);
    const buttons = [...(await listButtons(page)), SETTINGS];
    expect(buttons.length).toBeGreaterThanOrEqual(least);
    const closed: string[] = [];
    for (const button of buttons) {
      await press(page, button);
      const opens = page.waitForFunction(() => game.windows.currentWindow()?.hasAppeared(), undefined, {
        timeout: 8000,
      });
      // Noted instead of thrown, so that the remaining buttons are tried and the failure names
      // every one that stayed shut.
      await opens.catch(() => closed.push(button));
      await page.waitForTimeout(500);
      await page.screenshot({ path: `test-results/offline/${levels}-${button}.png` });
      await comeToRest(page);
    }
    expect(closed).toEqual([]);
  });
