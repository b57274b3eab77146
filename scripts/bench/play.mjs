// What the island costs in script under all its fog, when the largest block of it opens, and when five units merge.
import { calmFrames, changeScene, skipLesson } from './memory.mjs';
import { openIsland, watchGames } from './opening.mjs';

const OPENINGS = 2;
const FRAMES = 60;
/** In so many frames the game makes ready what the player will need next. Nobody opens the largest block before. */
const READY = 600;
const MERGES = 15;
const BUDGET = { showing: 400, moving: 3, opening: 16, merging: 4 };

/** Runs in the page before the game does: from `holdFrames` on, frames come only when they are asked for. */
function watchFrames() {
  const { requestAnimationFrame } = window;
  let waiting;
  let now = 0;
  let isHeld = false;
  window.requestAnimationFrame = (callback) => {
    if (isHeld) {
      waiting = callback;
      return 1;
    }
    return requestAnimationFrame((time) => {
      now = time;
      callback(time);
    });
  };
  window.holdFrames = () => {
    isHeld = true;
    return new Promise((resolve) => {
      const wait = () => (waiting ? resolve() : setTimeout(wait, 20));
      wait();
    });
  };
  window.runFrame = () => {
    const callback = waiting;
    waiting = undefined;
    now += 1000 / 60;
    callback?.(now);
  };
}

/** Opens the board anew; answers the milliseconds until it can be drawn. */
async function showIsland() {
  const { prototype } = window.mirvane.mainScenes.GameScene;
  const { onSceneLoaded } = prototype;
  let time;
  prototype.onSceneLoaded = function (...parameters) {
    const start = performance.now();
    onSceneLoaded.apply(this, parameters);
    time = performance.now() - start;
  };
  await window.changeScene();
  prototype.onSceneLoaded = onSceneLoaded;
  return time;
}

/** From one end of the board to the other, and from far to near. */
function moveBoard(frames) {
  const { scroll } = window.game.map.getView();
  const { min, max, zoomHandler } = scroll;
  for (let frame = 0; frame < frames; frame++) {
    const part = frame / frames;
    if (frame % 2)
      zoomHandler.setZoom(zoomHandler.minZoom + (zoomHandler.maxZoom - zoomHandler.minZoom) * part);
    scroll.scrollToPoint({ x: min.x + (max.x - min.x) * part, y: min.y + (max.y - min.y) * part });
    window.runFrame();
  }
}

/** Answers a function that measures how many milliseconds the page's thread works for a call. */
async function watchThread(page) {
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Performance.enable', { timeDomain: 'threadTicks' });
  const threadTime = async () => {
    const { metrics } = await devtools.send('Performance.getMetrics');
    return metrics.find(({ name }) => name === 'ThreadTime').value * 1000;
  };
  return async (code, parameter) => {
    const start = await threadTime();
    await page.evaluate(code, parameter);
    return (await threadTime()) - start;
  };
}

async function measureFog(page) {
  let showing = Number.POSITIVE_INFINITY;
  for (let run = 0; run < OPENINGS; run++) showing = Math.min(showing, await page.evaluate(showIsland));
  const measure = await watchThread(page);
  await page.evaluate(() => window.holdFrames());
  const times = [];
  for (let run = 0; run < OPENINGS; run++) times.push((await measure(moveBoard, FRAMES)) / FRAMES);
  return { showing, moving: Math.min(...times) };
}

/** The largest block, its clouds gone and the game at rest. */
async function chooseBlock(frames) {
  const { fogs } = window.game;
  [window.block] = [...fogs.blocks.values()].sort((a, b) => b.tiles.length - a.tiles.length);
  window.game.wands = 1e6;
  window.block.applyState(3, { quiet: true });
  await new Promise((resolve) => setTimeout(resolve, 3000));
  await window.holdFrames();
  // Without a graphics card pictures would take most of the time, and nobody looks at them.
  const { prototype } = WebGL2RenderingContext;
  const { drawElements } = prototype;
  prototype.drawElements = () => {};
  for (let frame = 0; frame < frames; frame++) {
    window.runFrame();
    await new Promise((resolve) => setTimeout(resolve, 5));
  }
  prototype.drawElements = drawElements;
}

/** Answers the milliseconds that the page's thread works at most at once. */
async function openLargestBlock(page) {
  const measure = await watchThread(page);
  await page.evaluate(chooseBlock, READY);
  const asking = Math.min(await measure('0'), await measure('0'), await measure('0'));
  const times = [await measure('void window.block.open()')];
  for (let frame = 0; frame < FRAMES; frame++) {
    await page.waitForTimeout(16);
    times.push(await measure('window.runFrame()'));
  }
  return Math.max(...times) - asking;
}

async function mergeFive(times) {
  const { game } = window;
  const durations = [];
  for (let i = 0; i < times; i++) {
    const units = game.map.listAvailableUnits({ code: 'wood', stage: 0 });
    while (units.length < 5) {
      const { x, y } = game.map.findEmptySlot(30, 30, { code: 'wood', stage: 0 });
      units.push(game.put({ code: 'wood', stage: 0 }, { x, y }));
    }
    const [dragged, ...group] = units.slice(0, 5);
    const start = performance.now();
    game.merge(
      group.map(({ x, y }) => ({ x, y })),
      dragged,
      group[0],
    );
    durations.push(performance.now() - start);
    await new Promise((resolve) => setTimeout(resolve, 200));
  }
  return Math.min(...durations);
}

function report(name, time, budget) {
  const isMissed = time > budget;
  console.log(`${name}  ${time.toFixed(1)} ms  budget ${budget} ms${isMissed ? '  MISSED' : ''}`);
  return Number(isMissed);
}

async function openGame(browser, address) {
  // A player of his own each time.
  const context = await browser.newContext({ viewport: { width: 1334, height: 750 } });
  const page = await context.newPage();
  await page.addInitScript(calmFrames);
  await page.addInitScript(watchFrames);
  await page.goto(new URL('dev.html', address).href);
  await skipLesson(page);
  await page.waitForFunction(() => window.mirvane?.meta.focus === false, undefined, { timeout: 60_000 });
  await page.evaluate(`window.changeScene = ${changeScene}`);
  await page.evaluate(watchGames);
  return page;
}

/** Answers how many budgets were missed. */
export async function measurePlay(browser, address) {
  let opening = Number.POSITIVE_INFINITY;
  // Other programs on the machine only lengthen it.
  for (let run = 0; run < OPENINGS; run++) {
    const page = await openGame(browser, address);
    opening = Math.min(opening, await openLargestBlock(page));
    await page.context().close();
  }
  const closed = await openGame(browser, address);
  const { showing, moving } = await measureFog(closed);
  await closed.context().close();
  const page = await openGame(browser, address);
  await page.evaluate(openIsland);
  const merging = await page.evaluate(mergeFive, MERGES);
  await page.context().close();
  return (
    report('showing the island under fog', showing, BUDGET.showing) +
    report('panning and zooming the island under fog', moving, BUDGET.moving) +
    report('opening the largest block of fog', opening, BUDGET.opening) +
    report('merging five on the open island', merging, BUDGET.merging)
  );
}
