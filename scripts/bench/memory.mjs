// What the running game keeps when its scenes and windows have come and gone.
const SCENES = 10;
const WINDOWS = 60;
/** So many of each go before, in which late scripts come: they are kept, too. */
const WARM_UP = 4;
/** Megabytes that the script's heap may grow by meanwhile. Graphics buffers must not become more. */
const HEAP_BUDGET = 1;
/** Megabytes within three seconds. */
const STILL = 0.1;
/** Machine code is made whenever the browser sees fit, and would hide what the game keeps. */
export const MEMORY_FLAGS = ['--js-flags=--jitless'];

/**
 * Runs in the page before the game does. Without a graphics card each picture takes the processor longer than all that
 * is measured, so there are few of them: the game's own time goes on as ever.
 */
export function calmFrames() {
  const { requestAnimationFrame } = window;
  const PAUSE = 100;
  let last = 0;
  window.requestAnimationFrame = (callback) =>
    requestAnimationFrame(function wait(time) {
      // Whoever asks for the same frame gets it, too.
      if (time !== last && time - last < PAUSE) return void requestAnimationFrame(wait);
      last = time;
      callback(time);
    });
}

/** Runs in the page before the game does. */
function countBuffers() {
  const { prototype } = WebGL2RenderingContext;
  const { createBuffer, deleteBuffer } = prototype;
  window.buffers = 0;
  prototype.createBuffer = function () {
    window.buffers++;
    return createBuffer.call(this);
  };
  prototype.deleteBuffer = function (buffer) {
    if (buffer) window.buffers--;
    deleteBuffer.call(this, buffer);
  };
}

/** The first lesson would wait for its pupil for ever: whoever has the dwarf needs none. */
export async function skipLesson(page) {
  await page.waitForFunction(() => window.mirvane?.unitsLibrary, undefined, { timeout: 60_000 });
  await page.evaluate(() => {
    const { unitsLibrary } = window.mirvane;
    const isHeroAvailable = unitsLibrary.isHeroAvailable.bind(unitsLibrary);
    unitsLibrary.isHeroAvailable = (code) => code === 'dwarf' || isHeroAvailable(code);
  });
}

/** Opens the board anew, behind the curtains. */
export function changeScene() {
  const { meta, scenes } = window.mirvane;
  return new Promise((resolve) => {
    const open = (done) => scenes.replaceScene(new (meta.getMainScene())(), done);
    meta.displayWhenFreeFocus({ focus: 'bench', action: open });
    meta.whenFreeFocus(resolve);
  });
}

/** Opens a window and closes it: the message that the device keeps nothing. */
function showWindow() {
  const { dataLoader, meta, windows } = window.mirvane;
  dataLoader.alerted = false;
  dataLoader.onDisabled();
  return new Promise((resolve) => {
    const close = () => {
      const current = windows.currentWindow();
      if (!current?.hasAppeared()) return void setTimeout(close, 50);
      current.close();
      meta.whenFreeFocus(resolve);
    };
    setTimeout(close, 50);
  });
}

/**
 * Pictures come late, and bring buffers with them. Only then does the game look for what might be opened next, and make
 * ready what lies out of sight, which is most of a board.
 */
function isReady() {
  const { director, mirvane } = window;
  let unready = 0;
  director.runningScene.performRecursive(({ view }) => {
    if (view === null) unready++;
  });
  return mirvane.lateBundles.nextLook > 0 && unready === 0;
}

/** Answers how many budgets were missed. */
export async function measureMemory(browser, address) {
  const page = await browser.newPage({ viewport: { width: 1334, height: 750 } });
  const devtools = await page.context().newCDPSession(page);
  const measure = async () => {
    let heap = 0;
    await page.waitForFunction(isReady, undefined, { timeout: 180_000, polling: 1000 });
    // Whatever still moves, comes or is made ready gets to its end.
    for (let before = -1; Math.abs(heap - before) > STILL; ) {
      before = heap;
      await page.waitForTimeout(3000);
      await devtools.send('HeapProfiler.collectGarbage');
      heap = (await devtools.send('Runtime.getHeapUsage')).usedSize / 2 ** 20;
    }
    return { heap, buffers: await page.evaluate(() => window.buffers) };
  };
  await page.addInitScript(calmFrames);
  await page.addInitScript(countBuffers);
  await page.goto(new URL('dev.html', address).href);
  await skipLesson(page);
  await page.waitForFunction(() => window.mirvane?.meta.focus === false, undefined, { timeout: 180_000 });
  const repeat = async (scenes, windows) => {
    for (let i = 0; i < scenes; i++) await page.evaluate(changeScene);
    for (let i = 0; i < windows; i++) await page.evaluate(showWindow);
  };
  await repeat(WARM_UP, WARM_UP);
  const first = await measure();
  await repeat(SCENES, WINDOWS);
  const last = await measure();
  await page.close();
  const growth = last.heap - first.heap;
  const isMissed = growth > HEAP_BUDGET || last.buffers > first.buffers;
  console.log(
    `memory after ${SCENES} scenes and ${WINDOWS} windows  heap ${last.heap.toFixed(1)} MB, grown by ` +
      `${growth.toFixed(1)} MB, ${last.buffers} graphics buffers, ${first.buffers} before  ` +
      `budget ${HEAP_BUDGET} MB, no buffers${isMissed ? '  MISSED' : ''}`,
  );
  return Number(isMissed);
}
