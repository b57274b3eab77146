// Plays the built game in browsers whose engines differ from Chromium's. `npm test -- browsers` builds it first.
import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { setTimeout as pause } from 'node:timers/promises';
import { fileURLToPath } from 'node:url';
import sharp from 'sharp';
import { preview } from 'vite';
import { portOf } from '../port.mjs';
import type { Browser } from './Browser.ts';
import { Firefox } from './Firefox.ts';
import { WebKit } from './WebKit.ts';

const root = fileURLToPath(new URL('../..', import.meta.url));
const results = join(root, 'test-results/browsers');
/**
 * The offset keeps this server off the port that portOf gives for the same folder.
 */
const port = portOf(root) + 2000;
const base = `http://localhost:${port}/`;

/**
 * Each name serves twice: as the fragment of the gallery's address, and as the value that the page
 * must show in data-section before its picture is taken.
 */
const SECTIONS = ['pictures', 'texts', 'skeletons', 'window'];
const SIDE = 14;

/** The page's own errors, which drivers do not tell. */
const WATCH_ERRORS = `
  if (!document.head || document.querySelector('#errors')) return Boolean(document.head);
  const script = document.createElement('script');
  script.id = 'errors';
  script.textContent = "addEventListener('error', ({ message }) => document.querySelector('#errors').title += message.slice(0, 200) + '\\\\n')";
  document.head.append(script);
  return true;`;

/**
 * The way through about:blank matters: addresses that differ in their fragment alone, as the
 * gallery's sections do, would not load the page again. Waiting for the blank page also makes sure
 * that the next check does not find the page that was open before.
 */
async function open(browser: Browser, page: string): Promise<void> {
  await browser.open('about:blank');
  await browser.until(`return location.href === 'about:blank'`);
  await browser.open(base + page);
  // The address is checked first, because the blank page has a head as well and would otherwise
  // receive the error script. Running the script repeatedly does no harm, since it stops when
  // #errors exists.
  await browser.until(`if (!location.href.startsWith('${base}')) return false; ${WATCH_ERRORS}`);
}

/** Keeps the picture for whoever wants to look, and complains when there is nothing on it. */
async function look(browser: Browser, name: string): Promise<void> {
  // Needs a page loaded by open(), which plants the #errors element read below. The picture is
  // written before it is judged, so a rejected one can be looked at too.
  const picture = await browser.takePicture();
  writeFileSync(join(results, `${browser.name}-${name}.png`), picture);
  const { channels } = await sharp(picture).removeAlpha().stats();
  // A picture counts as empty when all its colour channels are nearly uniform; one channel that
  // varies is enough to pass. Alpha is removed so that mere differences in transparency do not
  // count.
  if (channels.every(({ stdev }) => stdev < 5)) throw new Error(`Nothing is seen of "${name}"`);
  const errors = await browser.run<string>(`return document.querySelector('#errors').title`);
  if (errors) throw new Error(errors);
}

/**
 * The keys are the names printed on failure. The journeys run in this order in one browser
 * session, and the second one reads the storage of the page that the first has left open.
 */
const journeys: Record<string, (browser: Browser) => Promise<void>> = {
  'starts, and the first scene stands': async (browser) => {
    await open(browser, '');
    await browser.until(`return performance.getEntriesByName('game: scene').length > 0`);
    // The curtains open slowly where no graphics card helps.
    await pause(7000);
    const covers = await browser.run<number>(
      `return document.querySelectorAll('#loading, .page-notice').length`,
    );
    if (covers > 0) throw new Error('Something of the page still covers the game');
    await look(browser, 'start');
  },

  'keeps what it stores': async (browser) => {
    const count = () => browser.until<number>('return localStorage.length');
    const before = await count();
    await open(browser, '');
    if ((await count()) < before) throw new Error('Records are gone after loading the page again');
  },

  'a dragged unit merges with two of its kind': async (browser) => {
    await open(browser, 'gallery.html#island');
    await browser.until(`return document.body.dataset.units?.includes('wood_1 8 7')`);
    await pause(1000);
    const canvas = await browser.run<{ left: number; top: number; width: number; height: number }>(
      `const { left, top, width, height } = document.querySelector('#gameCanvas').getBoundingClientRect();
       return { left, top, width, height }`,
    );
    // Turns a cell into a point on the page, with lengths given for a canvas 1334 high. At that
    // height cell (8, 7) lies 87 × (8 + 7 + 1 - 14) = 174 right of the middle and 50 above it, and
    // cell (6, 7) lies 0 right and 50 below.
    const move = (x: number, y: number, duration: number) => {
      const scale = canvas.height / 1334;
      return {
        type: 'pointerMove' as const,
        x: Math.round(canvas.left + canvas.width / 2 + scale * 87 * (x + y + 1 - SIDE)),
        y: Math.round(canvas.top + canvas.height / 2 - scale * 50 * (x - y)),
        duration,
      };
    };
    await browser.moveMouse([
      move(8, 7, 100),
      { type: 'pointerDown', button: 0 },
      move(7, 7, 300),
      { type: 'pause', duration: 100 },
      move(6, 7, 300),
      { type: 'pause', duration: 700 },
      { type: 'pointerUp', button: 0 },
    ]);
    // The lookahead refuses the text while a wood_1 is left anywhere in it, so the merge must have
    // used up all of them, and wood_2 must stand on cell (6, 7), where the drag ended.
    await browser.until(`return /^(?!.*wood_1).*wood_2 6 7/.test(document.body.dataset.units)`, 10);
    await look(browser, 'merged');
  },

  'shows the gallery': async (browser) => {
    for (const section of SECTIONS) {
      await open(browser, `gallery.html#${section}`);
      await browser.until(`return document.body.dataset.section === '${section}'`);
      await pause(1500);
      await look(browser, section);
    }
  },
};

mkdirSync(results, { recursive: true });
const server = await preview({
  root: join(root, 'pages'),
  configFile: join(root, 'vite.config.ts'),
  preview: { port },
});
const counts = { passed: 0, failed: 0 };
for (const browser of [new Firefox(), new WebKit()])
  try {
    // A failure here skips all journeys of this browser and counts as a single failure; the other
    // browser still has its turn.
    await browser.start();
    for (const [name, journey] of Object.entries(journeys))
      try {
        await journey(browser);
        counts.passed++;
      } catch (error) {
        counts.failed++;
        // The file is named after the browser alone, so a later failure replaces the picture of an
        // earlier one.
        await browser
          .takePicture()
          .then((picture) => writeFileSync(join(results, `${browser.name}-failed.png`), picture));
        console.log(`${browser.name}: ${name}\n  ${error instanceof Error ? error.message : error}`);
      }
  } catch (error) {
    counts.failed++;
    console.log(`${browser.name} does not start\n  ${error}`);
  } finally {
    // Runs after a failed start too, so close() has to cope with a browser that did not come up.
    browser.close();
  }
await server.close();
writeFileSync(join(root, 'test-results/browsers.json'), JSON.stringify(counts));
process.exit(counts.failed > 0 ? 1 : 0);
