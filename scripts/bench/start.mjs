// How long the built game takes from the navigation to its first scene, with the share of each step.

const RUNS = 5;
/** What the processor is slowed down by, and what the start may then take, in milliseconds. */
const CASES = [
  { name: 'start on a desk', slowdown: 1, budget: 1000 },
  { name: 'start on a phone', slowdown: 4, budget: 2500 },
];

function sum(steps) {
  return [...steps.values()].reduce((total, time) => total + time, 0);
}

/** The length of each step in the order of the steps; the curtains' own movement is no part of the start. */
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
  steps.delete('curtains');
  await page.close();
  return steps;
}

/** Answers how many budgets were missed. */
export async function measureStart(browser, address) {
  let missed = 0;
  for (const { name, slowdown, budget } of CASES) {
    const context = await browser.newContext({ viewport: { width: 1334, height: 750 } });
    const runs = [];
    // The first run fills the browser's cache.
    for (let run = -1; run < RUNS; run++) {
      const steps = await measureOnce(context, address, slowdown);
      if (run >= 0) runs.push(steps);
    }
    await context.close();
    // The start waits a lot, so other programs on the machine lengthen it: the quickest run is its own time.
    const best = runs.reduce((a, b) => (sum(b) < sum(a) ? b : a));
    const total = sum(best);
    const shares = [...best].map(([step, time]) => `${step} ${Math.round(time)}`);
    const isMissed = total > budget;
    if (isMissed) missed++;
    console.log(
      `${name}  ${Math.round(total)} ms  (${shares.join(', ')})  budget ${budget} ms${isMissed ? '  MISSED' : ''}`,
    );
  }
  return missed;
}
