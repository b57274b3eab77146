// `npm run bench`: what a frame costs in script, beside the same made straight with PixiJS, each against its
// budget. `npm run bench -- TEXT` runs only the entries whose names contain the text.
import { join } from 'node:path';
import { buildContent, installBrowser, installPackages, root } from '../setup.mjs';
import { MEMORY_FLAGS, measureMemory } from './memory.mjs';
import { measureDownload, measureJourneys } from './network.mjs';
import { measureOpening } from './opening.mjs';
import { measurePlay } from './play.mjs';
import { measurePlainFrame, measureSlowness } from './rectangle.mjs';
import { measureScripts } from './scripts.mjs';
import { measureStart } from './start.mjs';

/** The browser's clocks are coarse, so frames are timed together. */
const FRAMES = 20;
/** For frames so quick that asking for them takes as long. */
const MANY_FRAMES = 200;
const QUICK = 0.1;
const BATCHES = 11;
const WARM_UP = 3;
/** A busy machine spoils caches and so the figures; what has really become slow misses every time. */
const ATTEMPTS = 3;
const SINGLE_FRAMES = 200;
/** The asking costs the same each time. */
const ASKINGS = 20;
/** Frames that take longer than this are timed one by one, and fewer of them. */
const SLOW = 30;

installPackages();
buildContent();
const { chromium } = await import('@playwright/test');
const { build, preview } = await import('vite');

const outDir = join(root, '.cache/bench');
const config = { configFile: false, root: join(root, 'pages'), publicDir: false, logLevel: 'warn' };
const rolldownOptions = { input: join(root, 'pages/bench.html') };
await build({
  ...config,
  build: { outDir, emptyOutDir: true, target: 'es2022', chunkSizeWarningLimit: 4000, rolldownOptions },
});
const server = await preview({ ...config, build: { outDir }, preview: { port: 0 } });
const launch = (...flags) =>
  chromium.launch({
    executablePath: installBrowser(),
    args: [
      '--no-sandbox',
      '--use-gl=angle',
      '--use-angle=swiftshader',
      '--enable-unsafe-swiftshader',
      ...flags,
    ],
  });
const browser = await launch();
const page = await browser.newPage();
page.on('pageerror', (error) => console.error(error));
const devtools = await page.context().newCDPSession(page);
await devtools.send('Performance.enable', { timeDomain: 'threadTicks' });

/**
 * Milliseconds that the page's thread has worked. Unlike the time of day they leave out waiting, be it for the
 * graphics process or for other programs on the machine.
 */
async function threadTime() {
  const { metrics } = await devtools.send('Performance.getMetrics');
  return metrics.find(({ name }) => name === 'ThreadTime').value * 1000;
}

async function timeBatch(which, frames) {
  const start = await threadTime();
  await page.evaluate(([which, frames]) => window.bench.run(which, frames), [which, frames]);
  const time = await threadTime();
  // Lets the graphics process finish what it was given.
  await page.waitForTimeout(20);
  return time - start;
}

function median(numbers) {
  return numbers.sort((a, b) => a - b)[numbers.length >> 1];
}

async function measureSlow() {
  const times = [];
  for (let batch = 0; batch < BATCHES / 3; batch++) times.push(await timeBatch('frame', 1));
  return median(times);
}

/** What only one frame in a hundred exceeds; each frame is timed by itself. */
async function measureLate() {
  const asking = [];
  const frames = [];
  for (let frame = 0; frame < SINGLE_FRAMES; frame++) frames.push(await timeBatch('frame', 1));
  for (let time = 0; time < ASKINGS; time++) asking.push(await timeBatch('frame', 0));
  frames.sort((a, b) => a - b);
  return frames[Math.ceil(frames.length * 0.99) - 1] - median(asking);
}

/** The medians for a frame of the engine and of PixiJS; their batches take turns. */
async function measure(hasPlain) {
  await timeBatch('frame', 1);
  if ((await timeBatch('frame', 1)) > SLOW) return { own: await measureSlow() };
  const first = [];
  for (let batch = 0; batch < WARM_UP; batch++) first.push(await timeBatch('frame', FRAMES));
  const frames = Math.min(...first) / FRAMES < QUICK ? MANY_FRAMES : FRAMES;
  const times = { frame: [], plain: [], none: [] };
  for (let batch = -WARM_UP; batch < BATCHES; batch++)
    for (const which of hasPlain ? ['frame', 'plain', 'none'] : ['frame', 'none']) {
      const time = await timeBatch(which, which === 'none' ? 0 : frames);
      if (batch >= 0) times[which].push(time);
    }
  const asking = median(times.none);
  const perFrame = (list) => Math.max(median(list) - asking, 0) / frames;
  return { own: perFrame(times.frame), plain: hasPlain ? perFrame(times.plain) : undefined };
}

/** What needs the whole game, as it is built for its players. */
async function measureGame() {
  const isWanted = ([name]) => name.includes(process.argv[2] ?? '');
  const alone = Object.entries({
    scripts: measureScripts,
    start: measureStart,
    download: measureDownload,
  }).filter(isWanted);
  // It counts its worst frame, which others on the machine would lengthen.
  const undisturbed = Object.entries({ play: measurePlay }).filter(isWanted);
  // They take the best of many short times, or what is far from its budget, so they don't disturb one another.
  const together = Object.entries({
    journeys: measureJourneys,
    opening: measureOpening,
    memory: measureMemory,
  }).filter(isWanted);
  if (alone.length + undisturbed.length + together.length === 0) return 0;
  const game = {
    configFile: join(root, 'vite.config.ts'),
    logLevel: 'warn',
    build: { outDir: join(root, '.cache/bench-game') },
  };
  await build(game);
  const server = await preview({ ...game, preview: { port: 0 } });
  let missed = 0;
  try {
    const address = server.resolvedUrls.local[0];
    for (const [, measure] of alone) missed += await measure(browser, address, game.build.outDir);
    const measureApart = async ([, measure]) => {
      const own = await launch(...(measure === measureMemory ? MEMORY_FLAGS : []));
      try {
        return await measure(own, address, game.build.outDir);
      } finally {
        await own.close();
      }
    };
    for (const entry of undisturbed) missed += await measureApart(entry);
    const results = together.map(measureApart);
    for (const result of await Promise.all(results)) missed += result;
  } finally {
    await server.close();
  }
  return missed;
}

let missed = 0;
let worst = 0;
try {
  await page.goto(new URL('bench.html', server.resolvedUrls.local[0]).href);
  await page.waitForFunction(() => 'bench' in window);
  const entries = await page.evaluate(() => window.bench.entries);
  const width = Math.max(...entries.map(({ name }) => name.length));
  for (const [index, { name, budget }] of entries.entries()) {
    if (!name.includes(process.argv[2] ?? '')) continue;
    const hasPlain = await page.evaluate((index) => window.bench.prepare(index), index);
    let own;
    let plain;
    let ratio;
    let longest;
    for (let attempt = 0; attempt < ATTEMPTS; attempt++) {
      longest = budget.milliseconds && budget.milliseconds * (await measureSlowness(browser));
      ({ own, plain } = await measure(hasPlain));
      ratio = plain && own / plain;
      if (!(own > longest || ratio > budget.ratio)) break;
    }
    if (ratio) worst = Math.max(worst, ratio);
    let late;
    let latest;
    for (let attempt = 0; budget.late && attempt < ATTEMPTS; attempt++) {
      latest = budget.late * (await measurePlainFrame(browser));
      late = await measureLate();
      if (late <= latest) break;
    }
    const isMissed = own > longest || ratio > budget.ratio || late > latest;
    if (isMissed) missed++;
    const limits = [
      longest && `${longest.toFixed(1)} ms`,
      budget.ratio && `ratio ${budget.ratio}`,
      latest && `1 in 100 over ${latest.toFixed(1)} ms`,
    ];
    const beside = late
      ? `99 of 100 under ${late.toFixed(1)} ms`
      : plain === undefined
        ? ''
        : `PixiJS ${plain.toFixed(3)} ms, ratio ${ratio.toFixed(2)}`;
    console.log(
      `${name.padEnd(width)}  ${own.toFixed(3).padStart(7)} ms  ${beside.padEnd(30)}` +
        `budget ${limits.filter(Boolean).join(', ')}${isMissed ? '  MISSED' : ''}`,
    );
  }
  console.log(`worst ratio: ${worst.toFixed(2)}`);
  missed += await measureGame();
} finally {
  await browser.close();
  await server.close();
}
process.exit(missed ? 1 : 0);
