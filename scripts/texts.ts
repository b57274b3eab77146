// `npm run texts LANGUAGE [FILTER]`: the gallery on an upright phone, each section beside the English one, on sheets in
// test-results/texts/, and the texts that are cut off, broken or too small to be read.
import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import { chromium, type Page } from '@playwright/test';
import sharp from 'sharp';
import { createServer } from 'vite';
import { installBrowser, root } from './setup.mjs';

const SCREEN = { width: 390, height: 844 };
const COLUMNS = 4;
const ROWS = 2;
const GAP = 8;
const PAGES = 3;
/** Until what slides in has come. */
const SETTLED = 700;

const [language, filter = ''] = process.argv.slice(2);
if (!language) throw new Error('Which language? npm run texts LANGUAGE [FILTER]');
const folder = join(root, 'test-results/texts', language);
mkdirSync(folder, { recursive: true });

const server = await createServer({
  root: join(root, 'pages'),
  configFile: join(root, 'vite.config.ts'),
  logLevel: 'error',
  server: { port: 0, open: false, hmr: false },
});
await server.listen();
const { port } = server.httpServer!.address() as { port: number };
const browser = await chromium.launch({
  executablePath: installBrowser(),
  args: ['--no-sandbox', '--use-gl=angle', '--use-angle=swiftshader', '--enable-unsafe-swiftshader'],
});

async function open(language: string): Promise<Page> {
  const page = await browser.newPage({ viewport: SCREEN, isMobile: true, hasTouch: true });
  await page.goto(`http://localhost:${port}/gallery.html?language=${language}`, { timeout: 120_000 });
  await page.waitForSelector('body[data-section]', { timeout: 120_000 });
  return page;
}

async function show(page: Page, section: string): Promise<Buffer> {
  await page.locator('nav select').first().selectOption(section);
  await page.waitForSelector(`body[data-section="${section}"]`);
  await page.waitForTimeout(SETTLED);
  return page.screenshot();
}

interface Seen {
  section: string;
  pair: Buffer;
}
const seen: Seen[] = [];
const complaints = new Map<string, Set<string>>();

async function compare(english: Page, own: Page, section: string): Promise<void> {
  const pictures = [await show(english, section), await show(own, section)];
  const pair = sharp({
    create: { width: 2 * SCREEN.width, height: SCREEN.height, channels: 3, background: '#fff' },
  }).composite(pictures.map((input, index) => ({ input, left: index * SCREEN.width, top: 0 })));
  seen.push({ section, pair: await pair.png().toBuffer() });
  const found = await own.evaluate(() =>
    (window as unknown as { inspectTexts(): { text: string; what: string }[] }).inspectTexts(),
  );
  for (const { text, what } of found) {
    const name = `${what}: ${text.replace(/\n/g, ' ')}`;
    complaints.set(name, (complaints.get(name) ?? new Set()).add(section));
  }
}

const first = await open('en');
const names = await first.locator('nav select').first().locator('option').allTextContents();
const left = names.filter((name) => name.includes(filter));
await first.close();
await Promise.all(
  Array.from({ length: Math.min(PAGES, left.length) }, async () => {
    const [english, own] = [await open('en'), await open(language)];
    for (let section = left.shift(); section; section = left.shift()) await compare(english, own, section);
  }),
);
await browser.close();
await server.close();

seen.sort((a, b) => names.indexOf(a.section) - names.indexOf(b.section));
const perSheet = COLUMNS * ROWS;
for (let start = 0; start < seen.length; start += perSheet) {
  const part = seen.slice(start, start + perSheet);
  const file = join(folder, `${String(1 + start / perSheet).padStart(2, '0')}.png`);
  const width = 2 * SCREEN.width + GAP;
  const height = SCREEN.height + GAP;
  await sharp({
    create: { width: COLUMNS * width, height: ROWS * height, channels: 3, background: '#222' },
  })
    .composite(
      part.map(({ pair }, index) => ({
        input: pair,
        left: (index % COLUMNS) * width,
        top: Math.floor(index / COLUMNS) * height,
      })),
    )
    .png()
    .toFile(file);
  console.log(`${file}: ${part.map(({ section }) => section).join(', ')}`);
}
for (const [name, sections] of [...complaints].sort()) console.log(`- ${name} (${[...sections].join(', ')})`);
console.log(`${seen.length} sections in ${language}, ${complaints.size} texts to look at.`);
process.exit();
