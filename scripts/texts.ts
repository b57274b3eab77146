// `npm run texts LANGUAGE [FILTER] [WIDTHxHEIGHT]`: the gallery on an upright phone, each section beside the English
// one, on sheets in test-results/texts/, and what is cut off, broken, or too small to be read or hit.
import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import { chromium, type Page } from '@playwright/test';
import sharp from 'sharp';
import { createServer } from 'vite';
import { installBrowser, root } from './setup.mjs';

const COLUMNS = 4;
const ROWS = 2;
const GAP = 8;
const PAGES = 2;
/** They stay English, and are not laid out for phones held upright. */
const LEVEL_GAMES = /levels|level-games|shop-lives/;
/** Until what slides in has come. */
const SETTLED = 30;

const [language, filter = '', size = '390x844'] = process.argv.slice(2);
if (!language) throw new Error('Which language? npm run texts LANGUAGE [FILTER] [WIDTHxHEIGHT]');
const [width, height] = size.split('x').map(Number) as [number, number];
const folder = join(root, 'test-results/texts', `${language}-${size}`);
mkdirSync(folder, { recursive: true });

const server = await createServer({
  root: join(root, 'pages'),
  configFile: join(root, 'vite.config.ts'),
  logLevel: 'error',
  server: { port: 0, open: false, hmr: false, watch: null },
});
await server.listen();
const { port } = server.httpServer!.address() as { port: number };
const browser = await chromium.launch({
  executablePath: installBrowser(),
  args: ['--no-sandbox', '--use-gl=angle', '--use-angle=swiftshader', '--enable-unsafe-swiftshader'],
});

/** Runs in the page: its frames come when they are asked for, as drawing costs most of the time. */
function takeFrames(): void {
  let waiting: FrameRequestCallback[] = [];
  let time = performance.now();
  window.requestAnimationFrame = (callback) => waiting.push(callback);
  const canvas = HTMLCanvasElement.prototype;
  const { getContext } = canvas;
  // What does not move is not drawn again.
  canvas.getContext = function (this: HTMLCanvasElement, kind: string, options?: object) {
    return Reflect.apply(getContext, this, [kind, { ...options, preserveDrawingBuffer: true }]);
  } as typeof getContext;
  const playFrame = () => {
    const callbacks = waiting;
    waiting = [];
    time += 100;
    for (const callback of callbacks) callback(time);
  };
  window.setInterval(playFrame, 1000);
  Object.assign(window, {
    async playFrames(count: number): Promise<string> {
      for (let frame = 0; frame < count; frame++) {
        playFrame();
        await new Promise((done) => window.setTimeout(done, 40));
      }
      return document.querySelector('canvas')!.toDataURL();
    },
  });
}

interface Tools {
  playFrames(count: number): Promise<string>;
  inspectScreen(): { text: string; what: string }[];
}

async function open(language: string): Promise<Page> {
  const page = await browser.newPage({ viewport: { width, height }, isMobile: true, hasTouch: true });
  page.on('pageerror', ({ message }) =>
    console.log(`- ERROR ${message.slice(0, 200)} (${new URL(page.url()).hash})`),
  );
  // What runs this file gives names to functions with a helper that the page lacks.
  await page.addInitScript('window.__name = (named) => named');
  await page.addInitScript(takeFrames);
  await page.goto(`http://localhost:${port}/gallery.html?language=${language}`, { timeout: 120_000 });
  await waitForGallery(page);
  // The strip above the stage takes nothing from the phone.
  const strip = await page.evaluate(() => document.querySelector('nav')!.offsetHeight);
  await page.setViewportSize({ width, height: height + strip });
  return page;
}

const waitForGallery = (page: Page) =>
  page.waitForFunction(() => document.body.dataset.section, null, { polling: 200, timeout: 120_000 });

async function show(page: Page, section: string): Promise<Buffer> {
  await page.evaluate((name) => {
    document.body.dataset.section = '';
    // The section that is shown already is built anew, too.
    if (location.hash === `#${name}`) window.dispatchEvent(new Event('hashchange'));
    else location.hash = name;
  }, section);
  await page.waitForFunction((name) => document.body.dataset.section === name, section, { polling: 100 });
  const picture = await page.evaluate((count) => (window as unknown as Tools).playFrames(count), SETTLED);
  return Buffer.from(picture.split(',')[1]!, 'base64');
}

const isEnglish = language === 'en';
const seen = new Map<string, Buffer[]>();
const complaints = new Map<string, Set<string>>();

async function inspect(pages: Page[], section: string): Promise<void> {
  seen.set(section, await Promise.all(pages.map((page) => show(page, section))));
  const found = await pages[0]!.evaluate(() => (window as unknown as Tools).inspectScreen());
  for (const { text, what } of found) {
    const name = `${what}: ${text.replace(/\n/g, ' ')}`;
    complaints.set(name, (complaints.get(name) ?? new Set()).add(section));
  }
}

const first = await open(language);
const names = await first.locator('nav select').first().locator('option').allTextContents();
const left = names.filter((name) => new RegExp(filter).test(name) && !LEVEL_GAMES.test(name));
await first.close();
await Promise.all(
  Array.from({ length: Math.min(PAGES, left.length) }, async () => {
    const pages = await Promise.all((isEnglish ? [language] : [language, 'en']).map(open));
    for (let section = left.shift(); section; section = left.shift())
      await inspect(pages, section).catch(async () => {
        // What was shown before may still be at work.
        await Promise.all(pages.map((page) => page.reload().then(() => waitForGallery(page))));
        await inspect(pages, section);
      });
  }),
);
await browser.close();
await server.close();

const shown = names.filter((name) => seen.has(name));
const columns = isEnglish ? 2 * COLUMNS : COLUMNS;
const perSheet = columns * ROWS;
const cell = (isEnglish ? 1 : 2) * width + GAP;
for (let start = 0; start < shown.length; start += perSheet) {
  const part = shown.slice(start, start + perSheet);
  const file = join(folder, `${String(1 + start / perSheet).padStart(2, '0')}.png`);
  const pictures = part.flatMap((name, index) =>
    seen.get(name)!.map((input, place) => ({
      input,
      left: (index % columns) * cell + place * width,
      top: Math.floor(index / columns) * (height + GAP),
    })),
  );
  const sheet = { width: columns * cell, height: ROWS * (height + GAP) };
  await sharp({ create: { ...sheet, channels: 3, background: '#222' } })
    .composite(pictures)
    .png()
    .toFile(file);
  console.log(`${file}: ${part.join(', ')}`);
}
for (const [name, sections] of [...complaints].sort()) console.log(`- ${name} (${[...sections].join(', ')})`);
console.log(`${shown.length} sections in ${language}, ${complaints.size} things to look at.`);
process.exit();
