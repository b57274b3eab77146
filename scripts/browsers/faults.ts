// Plays in a browser while files on their way are lost, hang, or come late: the first lessons and windows as a
// newcomer, or a journey there and back as a traveller. `npm test -- browsers` builds the game and installs the browsers.
//
//     node --import tsx scripts/browsers/faults.ts firefox traveller hangs dragonia
//
// Each file whose name has the last word in it fails once, in its turn; with "all", all of them in one game. With
// "turned" in place of the fault all files come, but the screen has another size after each touch that answers a
// window, a conversation or a lesson.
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
/** Runs with other words go on beside this one. */
const port = portOf(root + process.argv.slice(2).join(' ')) + 4000;

/** Milliseconds for all of it. */
const LONGEST = 900_000;
/** Orders, library, quests and tasks. */
const FIRST_BUTTONS = 4;
/** Upright, with a bar of the browser, and turned. */
const SIZES = [
  [375, 611],
  [667, 375],
  [375, 667],
] as const;
/** Milliseconds from a touch to the next size: windows and bubbles still move. */
const UNTIL_TURNED = 600;
/** Seconds in which something has to happen. */
const PATIENCE = 180;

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
const hasLifted = (fog: string) => `${GAME} return game.fogs.isOpened('${fog}')`;
const knowsButtons = `${GAME} return window.player?.known.length >= ${FIRST_BUTTONS} && mirvane.meta.focus === false`;
/** Whoever has to stay where he is tries again. */
const hasCome = (page: string) => `${GAME}
  const goal = mirvane.travelBook.getPageById('${page}');
  if (window.isTravelling === false && goal.isCurrent()) return true;
  if (!window.isTravelling) goal.gotoExpedition(() => { window.isTravelling = false; });
  window.isTravelling = true;
`;

/** The game has the size of the page. */
const FITS = `
  const { right, bottom } = document.querySelector('#gameCanvas').getBoundingClientRect();
  return right <= innerWidth + 1 && bottom <= innerHeight + 1;
`;

const PRESS_NOTICE = `
  const notice = document.querySelector('.page-notice');
  notice?.querySelector('button')?.click();
  return notice?.textContent;
`;

/** Changes when the page is loaded again. */
const LOADED = 'return performance.timeOrigin';

let turns = 0;

async function turn(browser: Browser): Promise<void> {
  const [width, height] = SIZES[turns++ % SIZES.length]!;
  // Each time at another moment.
  await pause((turns * 130) % UNTIL_TURNED);
  await browser.resize(width, height);
  await browser.until(FITS);
}

/** Plays until the script says so. */
async function playUntil(browser: Browser, goal: string, script: string): Promise<void> {
  let progress: unknown;
  let last = Date.now();
  let loaded = await browser.run(LOADED);
  while (!(await browser.run(script))) {
    const isBusy = wanted === 'turned' && (await browser.run(`${GAME} return mirvane.meta.focus !== false`));
    const place = await browser.run<Parameters<typeof toMouse>[0] | undefined>(FIND_TOUCH);
    if (place) await browser.moveMouse(toMouse(place));
    if (place && isBusy) await turn(browser);
    const notice = await browser.run(PRESS_NOTICE);
    if (notice) console.log(`He reads: ${notice}`);
    await pause(300);
    const again = await browser.run(LOADED);
    if (again !== loaded) console.log(`The page is loaded again before ${goal}`);
    loaded = again;
    const now = await browser.run(PROGRESS);
    if (now !== progress) last = Date.now();
    progress = now;
    if (Date.now() - last > PATIENCE * 1000) throw new Error(`He stands still before ${goal}`);
  }
}

async function play(browser: Browser): Promise<void> {
  await browser.open(`http://localhost:${port}/dev.html`);
  await browser.until(`return performance.getEntriesByName('game: scene').length > 0`, 3 * PATIENCE);
  if (who === 'newcomer') {
    await playUntil(browser, 'the first fog is lifted', hasLifted('fog2'));
    await playUntil(browser, 'he knows the buttons of the bars', knowsButtons);
    return;
  }
  await browser.until(`${GAME} return mirvane.meta.focus === 'Education'`);
  await playUntil(browser, 'the journey', hasCome('dragonia'));
  await playUntil(browser, 'the first fog there is lifted', hasLifted('fog1'));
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

// Nobody can ask again for the page itself.
const canFail = (file: string) => !/\.html$|^$|favicon/.test(file);
const isAll = text === 'all';
if (!isAll) await attempt(wanted === 'turned' ? 'turned' : 'without faults');
const files = isAll ? [text] : [...host.files].filter((file) => canFail(file) && file.includes(text));
for (const fault of FAULTS.filter((each: Fault) => !wanted || each === wanted))
  for (const failing of files) {
    host.fault = fault;
    host.fails = isAll ? canFail : (file) => file === failing;
    await attempt(`${fault} ${failing}`);
  }
host.close();
await server.close();
process.exit(failures > 0 ? 1 : 0);
