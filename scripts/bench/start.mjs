// How long the built game takes from the navigation to its first scene, with the share of each step, beside a page on
// which PixiJS draws a single rectangle.
import { serveRectangle } from './rectangle.mjs';

const RUNS = 7;
/** Other programs on the machine may meet one of the two; what has really become slow misses every time. */
const ATTEMPTS = 3;
/** Milliseconds that the curtains need to close. */
const CURTAINS = 560;
/** What the processor is slowed down by, and how many times as long as the rectangle the start may then take. */
const CASES = [
  { name: 'start on a desk', slowdown: 1, budget: 3 },
  { name: 'start on a phone', slowdown: 4, budget: 3 },
];

function sum(steps) {
  return [...steps.values()].reduce((total, time) => total + time, 0);
}

/**
 * The length of each step in the order of the steps. The curtains' own movement is no part of the start, but what is
 * made meanwhile may not hold them up.
 */
async function measureOnce(browserContext, address, slowdown) {
  const page = await browserContext.newPage();
  const devtools = await browserContext.newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  await page.goto(address, { waitUntil: 'commit' });
  const marks = await page.waitForFunction(
    () => {
      const list = performance.getEntriesByType('mark').filter(({ name }) => name.startsWith('game: '));
      const isOver = list.some(({ name }) => name === 'game: scene');
      return isOver && list.map(({ name, startTime }) => [name.slice(6), startTime]);
    },
    undefined,
    { polling: 200, timeout: 60_000 },
  );
  const steps = new Map();
  let last = 0;
  for (const [name, time] of await marks.jsonValue()) {
    steps.set(name, time - last);
    last = time;
  }
  if (steps.has('curtains')) steps.set('curtains', Math.max(0, steps.get('curtains') - CURTAINS));
  await page.close();
  return steps;
}

/** Both in turns, so that whatever else the machine does lengthens both. */
async function measureTurns(browser, addresses, slowdown) {
  const contexts = [];
  for (const _ of addresses)
    contexts.push(await browser.newContext({ viewport: { width: 1334, height: 750 } }));
  const runs = addresses.map(() => []);
  // The first run fills the browser's cache.
  for (let run = -1; run < RUNS; run++)
    for (const [index, address] of addresses.entries()) {
      const steps = await measureOnce(contexts[index], address, slowdown);
      if (run >= 0) runs[index].push(steps);
    }
  for (const context of contexts) await context.close();
  // The start waits a lot, so other programs on the machine lengthen it: the quickest run is its own time.
  return runs.map((all) => all.reduce((a, b) => (sum(b) < sum(a) ? b : a)));
}

/** Answers how many budgets were missed. */
export async function measureStart(browser, address) {
  const rectangle = await serveRectangle();
  let missed = 0;
  try {
    for (const { name, slowdown, budget } of CASES) {
      let own;
      let plain;
      let ratio;
      for (let attempt = 0; attempt < ATTEMPTS; attempt++) {
        [own, plain] = await measureTurns(browser, [address, rectangle.address], slowdown);
        ratio = sum(own) / sum(plain);
        if (ratio <= budget) break;
      }
      const shares = [...own].map(([step, time]) => `${step} ${Math.round(time)}`);
      const isMissed = ratio > budget;
      if (isMissed) missed++;
      console.log(
        `${name}  ${Math.round(sum(own))} ms  (${shares.join(', ')})  a rectangle ${Math.round(sum(plain))} ms, ` +
          `ratio ${ratio.toFixed(2)}  budget ratio ${budget}${isMissed ? '  MISSED' : ''}`,
      );
    }
  } finally {
    await rectangle.close();
  }
  return missed;
}
