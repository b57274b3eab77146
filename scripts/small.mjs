// npm run small -- [FILTER] [--size 375x667] [--longer 1.4]
// Shows the sections of the gallery on an upright phone, and names what is too small to read or to hit.
import { mkdirSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { chromium } from '@playwright/test';
import { createServer } from 'vite';
import { installBrowser } from './setup.mjs';

/**
 * In CSS pixels of the page, not in units of the design.
 */
const LEAST = { text: 11, button: 40 };
const source = fileURLToPath(new URL('../src', import.meta.url));
const args = process.argv.slice(2);
/**
 * Takes the option and its value out of args, so that the filter is what remains in front: from
 * "--size 375x667 shop" only "shop" is left. All options must therefore be read before args[0].
 */
const option = (name, fallback) => {
  const index = args.indexOf(`--${name}`);
  return index < 0 ? fallback : args.splice(index, 2)[1];
};
const size = option('size', '390x844');
const longer = Number(option('longer', 1));
const filter = new RegExp(args[0] ?? '.');
const [width, height] = size.split('x').map(Number);
const folder = `test-results/small/${size}${longer > 1 ? '-longer' : ''}`;
mkdirSync(folder, { recursive: true });

/** Runs in the page. */
async function findSmall({ least, source }) {
  // Playwright sends this function to the page as text, so it sees no variable of this script: the
  // limits and the source folder come as arguments, and the engine is imported there.
  const { director } = await import(`/@fs${source}/engine/Director.ts`);
  const { inputDispatcher } = await import(`/@fs${source}/engine/input/dispatcher.ts`);
  const { getPressRect } = await import(`/@fs${source}/engine/listeners.ts`);
  const { Node } = await import(`/@fs${source}/engine/Node.ts`);
  const canvas = document.querySelector('canvas');
  // CSS pixels for one unit of the design: a canvas 844 pixels high that shows 1688 units gives
  // 0.5.
  const unit = canvas.clientHeight / director.size.height;
  const screen = { x: 0, y: 0, ...director.size };
  // A set, so that equal findings are told once.
  const found = new Set();
  const isSeen = (node) => {
    const { x, y, width, height } = node.getGlobalBoundingBox();
    return (
      node.isDisplayed() &&
      node.opacity > 0 &&
      x < screen.width &&
      y < screen.height &&
      x + width > 0 &&
      y + height > 0
    );
  };
  director.runningScene?.performRecursive((node) => {
    const text = node.getString?.();
    if (!text || !node.getFontSize || !isSeen(node)) return;
    // A font of 20 at scale 1 and 0.5 pixels a unit comes to 10 and is reported; the small
    // tolerance below lets 10.96 pass as 11.
    const points = node.getFontSize() * Math.abs(Node.GetHierarchyScale(node).y) * unit;
    if (points < least.text - 0.05) found.add(`text ${points.toFixed(1)}: ${text.slice(0, 50)}`);
  });
  for (const [node, listeners] of inputDispatcher.ofNode) {
    if (!listeners.some((listener) => listener.constructor.name === 'TouchListener') || !isSeen(node))
      continue;
    const { width, height } = getPressRect(node);
    const scale = Node.GetHierarchyScale(node);
    const [w, h] = [width * Math.abs(scale.x) * unit, height * Math.abs(scale.y) * unit];
    // The shorter side decides, so 120 × 30 is too small; a button without any extent is passed
    // over.
    if (Math.min(w, h) > 0 && Math.min(w, h) < least.button - 0.5) {
      const texts = [];
      node.performRecursive((child) => child.getString && texts.push(child.getString()));
      found.add(
        `button ${w.toFixed(0)} × ${h.toFixed(0)}: ${node.constructor.name} ${texts.join(' ').slice(0, 40)}`,
      );
    }
  }
  return [...found].sort();
}

/** Runs in the page: as a translation may be. */
async function lengthenTexts({ factor, source }) {
  const { Messages } = await import(`/@fs${source}/framework/core/Messages.ts`);
  const get = Messages.get.bind(Messages);
  // With a factor of 1.4 a text of ten letters gets its first four once more. What is not a text
  // goes through unchanged.
  Messages.get = (...parameters) => {
    const text = get(...parameters);
    return typeof text === 'string' ? text + text.slice(0, Math.round(text.length * (factor - 1))) : text;
  };
}

/**
 * Port 0 takes any free port, and without watching or hot updates an edited file does not reload
 * the page in the middle of a run.
 */
const server = await createServer({
  server: { port: 0, open: false, hmr: false, watch: null },
  logLevel: 'error',
});
await server.listen();
const { port } = server.httpServer.address();
const browser = await chromium.launch({
  executablePath: installBrowser(),
  args: ['--no-sandbox', '--use-gl=angle', '--use-angle=swiftshader', '--enable-unsafe-swiftshader'],
});
try {
  const page = await browser.newPage({
    viewport: { width, height },
    hasTouch: true,
    isMobile: true,
    deviceScaleFactor: 2,
  });
  page.on('pageerror', (error) => console.log('  ERROR', error.message.slice(0, 200)));
  await page.goto(`http://localhost:${port}/gallery.html`);
  await page.waitForSelector('body[data-section]', { timeout: 120_000 });
  if (longer > 1) await page.evaluate(lengthenTexts, { factor: longer, source });
  const strip = await page.evaluate(() => document.querySelector('nav').offsetHeight);
  // The navigation takes its strip from the page, so the viewport grows by as much and the section
  // keeps the wanted height. The screenshot cuts the strip off again.
  await page.setViewportSize({ width, height: height + strip });
  const names = await page.locator('nav option').allTextContents();
  for (const name of names.filter((each) => filter.test(each))) {
    // The mark is emptied before the hash changes, so the wait below cannot be met by a mark left
    // from before.
    await page.evaluate((section) => {
      document.body.dataset.section = '';
      location.hash = section;
    }, name);
    // A section that does not appear in time is only reported; the run goes on and still measures
    // and pictures what is there.
    await page
      .waitForSelector(`body[data-section="${name}"]`, { timeout: 60_000 })
      .catch(() => console.log('  never shown'));
    await page.waitForTimeout(2600);
    const small = await page.evaluate(findSmall, { least: LEAST, source });
    console.log(`${name}: ${small.length || 'fine'}${small.map((line) => `\n  ${line}`).join('')}`);
    await page.screenshot({ path: `${folder}/${name}.png`, clip: { x: 0, y: strip, width, height } });
  }
} finally {
  // Also after an error, since an open browser or server would keep the process alive.
  await browser.close();
  await server.close();
}
