// What PixiJS takes on this machine, by which the game is measured: for a page with a single rectangle, and for frames.
import { join } from 'node:path';
import { build, preview } from 'vite';
import { root } from '../setup.mjs';

const FRAMES = 10;
const BATCHES = 15;

/** Builds and serves the page as the game is, so that what differs is the game's own. */
export async function serveRectangle() {
  const config = {
    configFile: false,
    root: join(root, 'scripts/bench/rectangle'),
    publicDir: false,
    logLevel: 'warn',
    build: { outDir: join(root, '.cache/bench-rectangle'), emptyOutDir: true, chunkSizeWarningLimit: 4000 },
  };
  await build(config);
  const server = await preview({ ...config, preview: { port: 0 } });
  return { address: server.resolvedUrls.local[0], close: () => server.close() };
}

async function openRectangle(browser) {
  const { address } = await serveRectangle();
  const page = await browser.newPage();
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Performance.enable', { timeDomain: 'threadTicks' });
  await page.goto(address);
  await page.waitForFunction(() => 'moveMany' in window);
  return { page, devtools };
}

/** What `measurePlainFrame` answers on the machine for which the budgets in milliseconds were made. */
const USUAL = 1.1;

/** Open until the bench ends. */
let rectangle;

/**
 * Milliseconds of script for a frame in which PixiJS moves ten thousand rectangles, now: the same machine may be twice
 * as quick a minute later.
 */
export async function measurePlainFrame(browser) {
  rectangle ??= openRectangle(browser);
  const { page, devtools } = await rectangle;
  const threadTime = async () => {
    const { metrics } = await devtools.send('Performance.getMetrics');
    return metrics.find(({ name }) => name === 'ThreadTime').value * 1000;
  };
  const times = [];
  for (let batch = 0; batch < BATCHES; batch++) {
    const start = await threadTime();
    await page.evaluate((frames) => window.moveMany(frames), FRAMES);
    times.push((await threadTime()) - start);
  }
  return times.sort((a, b) => a - b)[BATCHES >> 1] / FRAMES;
}

/** How many times longer than there a budget in milliseconds is now, so that only the game itself can miss it. */
export async function measureSlowness(browser) {
  return Math.max(1, (await measurePlainFrame(browser)) / USUAL);
}
