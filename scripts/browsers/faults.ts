// Plays in a browser while files on their way are lost, hang, or come late: the first minutes as a newcomer, or a
// journey there and back as a traveller. `npm test -- browsers` builds the game and installs the browsers.
//
//     node --import tsx scripts/browsers/faults.ts firefox traveller hangs dragonia
//
// Each file whose name has the last word in it fails once, in its turn; with "all", all of them in one game.
import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { setTimeout as pause } from 'node:timers/promises';
import { fileURLToPath } from 'node:url';
import { preview } from 'vite';
import { portOf } from '../port.mjs';
import type { Browser } from './Browser.ts';
import { Chromium } from './Chromium.ts';
import { FAULTS, type Fault, FaultyHost } from './FaultyHost.ts';
import { Firefox } from './Firefox.ts';
import { FIND_TOUCH, toMouse } from './findTouch.ts';

const [name = 'chromium', who = 'newcomer', wanted, text = ''] = process.argv.slice(2);
const root = fileURLToPath(new URL('../..', import.meta.url));
const results = join(root, 'test-results/faults');
const port = portOf(root) + 4000;

/** Milliseconds for all of it. */
const LONGEST = 600_000;
/** Seconds in which something has to happen. */
const PATIENCE = 75;

const GAME = `
  const { mirvane, director } = window;
  const { game } = director?.runningScene ?? {};
  if (!game) return undefined;
`;
/** Changes with whatever the player achieves. */
const PROGRESS = `${GAME}
  const units = game.map.listAvailableUnits().map(({ code, stage, x, y }) => [code, stage, x, y]);
  const step = game.tutorial.step && game.tutorial.runningIndex;
  return JSON.stringify([units, mirvane.user.level, mirvane.user.exp, game.quests.quests.length, step]);
`;
const hasLiftedFog = `${GAME}
  window.blocks ??= game.fogs.blocks.size;
  return window.blocks !== game.fogs.blocks.size;
`;
/** Whoever has to stay where he is tries again. */
const hasCome = (page: string) => `${GAME}
  const goal = mirvane.travelBook.getPageById('${page}');
  if (window.isTravelling === false && goal.isCurrent()) return true;
  if (!window.isTravelling) goal.gotoExpedition(() => { window.isTravelling = false; });
  window.isTravelling = true;
`;

/** Does what the game asks for until the script says so. */
async function playUntil(browser: Browser, goal: string, script: string): Promise<void> {
  let progress: unknown;
  let last = Date.now();
  while (!(await browser.run(script))) {
    const place = await browser.run<Parameters<typeof toMouse>[0] | undefined>(FIND_TOUCH);
    if (place) await browser.moveMouse(toMouse(place));
    await browser.run(`document.querySelector('.page-notice button')?.click()`);
    await pause(500);
    const now = await browser.run(PROGRESS);
    if (now !== progress) last = Date.now();
    progress = now;
    if (Date.now() - last > PATIENCE * 1000) throw new Error(`He stands still before ${goal}`);
  }
}

async function play(browser: Browser): Promise<void> {
  await browser.open(`http://localhost:${port}/dev.html`);
  await browser.until(`return performance.getEntriesByName('game: scene').length > 0`, 5 * PATIENCE);
  if (who === 'newcomer') {
    await playUntil(browser, 'the first fog is lifted', hasLiftedFog);
    return;
  }
  await browser.until(`${GAME} return mirvane.meta.focus === 'Education'`);
  await playUntil(browser, 'the journey', hasCome('dragonia'));
  await playUntil(browser, 'the way home', hasCome('main'));
}

mkdirSync(results, { recursive: true });
const server = await preview({ configFile: join(root, 'vite.config.ts'), preview: { port: port + 1 } });
const host = await new FaultyHost(port + 1).listen(port);
let failures = 0;

async function attempt(title: string): Promise<void> {
  const browser = name === 'firefox' ? new Firefox() : new Chromium();
  const start = Date.now();
  const tooLong = pause(LONGEST, undefined, { ref: false }).then(() => {
    throw new Error('It takes too long');
  });
  let answer = 'fine';
  host.forget();
  try {
    await browser.start();
    await Promise.race([play(browser), tooLong]);
  } catch (error) {
    failures++;
    answer = `FAILED: ${error instanceof Error ? error.message : error}`;
    const picture = await browser.takePicture().catch(() => undefined);
    if (picture) writeFileSync(join(results, `${name}-${title.replace(/\W+/g, '-')}.png`), picture);
  } finally {
    tooLong.catch(() => {});
    browser.close();
  }
  console.log(`${Math.round((Date.now() - start) / 1000)} s  ${title}: ${answer}`);
}

await attempt('without faults');
// Nobody can ask again for the page itself.
const files = [...host.files].filter((file) => !/\.html$|^$|favicon/.test(file));
const groups = text === 'all' ? [files] : files.filter((file) => file.includes(text)).map((file) => [file]);
for (const fault of FAULTS.filter((each: Fault) => !wanted || each === wanted))
  for (const group of groups) {
    host.fault = fault;
    host.fails = (file) => group.includes(file);
    await attempt(`${fault} ${group.length > 1 ? text : group[0]}`);
  }
host.close();
await server.close();
process.exit(failures > 0 ? 1 : 0);
