// How long the rules of the game take to begin on an island that lies wholly open.
import { calmFrames, changeScene, skipLesson } from './memory.mjs';

const RUNS = 9;
const BUDGET = 60;

/** Keeps each game that begins, and how long its rules took. */
export function watchGames() {
  const { prototype } = window.mirvane.mainScenes.GameScene;
  const { openGame } = prototype;
  window.openings = [];
  prototype.openGame = function (...parameters) {
    const start = performance.now();
    const game = openGame.apply(this, parameters);
    window.openings.push(performance.now() - start);
    window.game = game;
    return game;
  };
  return window.changeScene();
}

/** Lifts all fog, block by block. */
export async function openIsland() {
  const { fogs } = window.game;
  const { meta, user } = window.mirvane;
  // A newcomer's game begins anew each time.
  user.level = 9;
  const display = meta.displayIfFree.bind(meta);
  // New land brings new levels and lessons. Nobody is there whom they could wait for.
  meta.displayIfFree = (flow) => {
    if (flow.focus === 'bench') display(flow);
  };
  // Whoever owns the parent of a block can open the block.
  for (let before = -1; before !== fogs.blocks.size; ) {
    before = fogs.blocks.size;
    for (const block of [...fogs.blocks.values()]) {
      // It asks for levels and units, too.
      block.canOpen = () => true;
      if (block.isAvailable()) block.open();
    }
  }
  await new Promise((resolve) => setTimeout(resolve, 3000));
}

/** Answers how many budgets were missed. */
export async function measureOpening(browser, address) {
  const page = await browser.newPage({ viewport: { width: 1334, height: 750 } });
  await page.addInitScript(calmFrames);
  await page.goto(new URL('dev.html', address).href);
  await skipLesson(page);
  await page.waitForFunction(() => window.mirvane?.meta.focus === false, undefined, { timeout: 60_000 });
  await page.evaluate(`window.changeScene = ${changeScene}`);
  await page.evaluate(watchGames);
  await page.evaluate(openIsland);
  for (let run = 0; run < RUNS; run++) await page.evaluate(() => window.changeScene());
  const times = (await page.evaluate(() => window.openings)).slice(1);
  const units = await page.evaluate(() => window.game.map.listAvailableUnits().length);
  await page.close();
  // Other programs on the machine only lengthen it.
  const best = Math.min(...times);
  const isMissed = best > BUDGET;
  console.log(
    `opening the island with ${units} units  ${best.toFixed(1)} ms  budget ${BUDGET} ms${isMissed ? '  MISSED' : ''}`,
  );
  return Number(isMissed);
}
