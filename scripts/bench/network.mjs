// What a player waits for on a phone with a usual connection: at first, with an empty cache, and on each of his journeys.
import { existsSync, readFileSync } from 'node:fs';
import { createServer } from 'node:http';
import { extname, join, normalize } from 'node:path';
import { brotliCompressSync, constants } from 'node:zlib';
import { measurePlainFrame } from './rectangle.mjs';

const MEGABYTE = 1_000_000;
const LATENCY = 60;
/** Ten megabits a second. */
const BYTES_PER_SECOND = (10 * MEGABYTE) / 8;
const PHONE = { viewport: { width: 390, height: 844 }, deviceScaleFactor: 2, isMobile: true, hasTouch: true };
/** Milliseconds from one to the next. */
const FRAME = 1000 / 60;
/** Other programs on the machine lengthen the start; what has really become slow misses every time. */
const ATTEMPTS = 3;
/** Milliseconds without a request, after which everything is there. */
const SILENCE = 4000;
const BUDGET = { bytes: 5 * MEGABYTE, milliseconds: 6000, allBytes: 14 * MEGABYTE };
/** Times a frame in which PixiJS moves ten thousand rectangles. */
const LATE_FRAME = 8;
const HEAVIEST = 'zh';
const JOURNEY = { bytes: 3 * MEGABYTE, milliseconds: 4000 };

const types = {
  '.html': 'text/html',
  '.js': 'text/javascript',
  '.css': 'text/css',
  '.json': 'application/json',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.webp': 'image/webp',
  '.mp3': 'audio/mpeg',
};
const packed = new Set(['.mp3', '.webp', '.png', '.jpg']);

/** Serves a folder as a host does: whatever is not packed already goes out compressed. */
function serve(folder) {
  const files = new Map();
  const read = (path) => {
    if (!files.has(path)) {
      const data = readFileSync(path);
      const options = { params: { [constants.BROTLI_PARAM_QUALITY]: 6 } };
      files.set(path, packed.has(extname(path)) ? data : brotliCompressSync(data, options));
    }
    return files.get(path);
  };
  const server = createServer(({ url }, response) => {
    const address = decodeURIComponent(new URL(url, 'http://localhost').pathname);
    const path = join(folder, normalize(address.endsWith('/') ? `${address}index.html` : address));
    if (!existsSync(path)) {
      response.writeHead(404).end();
      return;
    }
    const type = extname(path);
    const encoding = packed.has(type) ? {} : { 'content-encoding': 'br' };
    response.writeHead(200, { 'content-type': types[type] ?? 'application/octet-stream', ...encoding });
    response.end(read(path));
  });
  return new Promise((resolve) => server.listen(0, 'localhost', () => resolve(server)));
}

/**
 * What only one frame in a hundred exceeds, in milliseconds of script. On a busy machine frames are left out, mostly
 * those in which nothing happens: they count as well.
 */
async function traceLateFrame(devtools, wait) {
  const frames = [];
  const start = Date.now();
  devtools.on('Tracing.dataCollected', ({ value }) => {
    for (const { name, tdur } of value) if (name === 'FireAnimationFrame' && tdur) frames.push(tdur / 1000);
  });
  await devtools.send('Tracing.start', { transferMode: 'ReportEvents', categories: 'devtools.timeline' });
  await wait();
  const complete = new Promise((resolve) => devtools.once('Tracing.tracingComplete', resolve));
  await devtools.send('Tracing.end');
  await complete;
  const count = Math.max(frames.length, (Date.now() - start) / FRAME);
  return frames.sort((a, b) => b - a)[Math.floor(count / 100)];
}

/** A phone that counts what it receives, without the music. */
async function connect(browser, locale = 'en') {
  const context = await browser.newContext({ ...PHONE, locale });
  const page = await context.newPage();
  const devtools = await context.newCDPSession(page);
  await devtools.send('Network.enable');
  await devtools.send('Network.emulateNetworkConditions', {
    offline: false,
    latency: LATENCY,
    downloadThroughput: BYTES_PER_SECOND,
    uploadThroughput: BYTES_PER_SECOND,
  });
  const addresses = new Map();
  const traffic = { bytes: 0, last: Date.now() };
  devtools.on('Network.requestWillBeSent', ({ requestId, request }) => {
    addresses.set(requestId, request.url);
    traffic.last = Date.now();
  });
  devtools.on('Network.loadingFinished', ({ requestId, encodedDataLength }) => {
    traffic.last = Date.now();
    if (!/music/.test(addresses.get(requestId))) traffic.bytes += encodedDataLength;
  });
  const waitForSilence = async () => {
    while (Date.now() - traffic.last < SILENCE) await page.waitForTimeout(200);
  };
  return { context, page, devtools, traffic, waitForSilence };
}

/** Milliseconds from then on until a board is there. */
async function waitForBoard(page, since = 0) {
  const board = await page.waitForFunction(
    (since) =>
      performance.getEntriesByName('game: scene').find(({ startTime }) => startTime > since)?.startTime,
    since,
    { polling: 50, timeout: 120_000 },
  );
  return (await board.jsonValue()) - since;
}

/** One row for each budget. */
async function measureFirst(browser, address) {
  const plain = await measurePlainFrame(browser);
  const { context, page, devtools, traffic, waitForSilence } = await connect(browser);
  try {
    await page.goto(address, { waitUntil: 'commit' });
    const time = await waitForBoard(page);
    const first = traffic.bytes;
    const late = await traceLateFrame(devtools, waitForSilence);
    return [
      ['first board on a phone', time / 1000, 's', BUDGET.milliseconds / 1000],
      ['bytes before the first board', first / MEGABYTE, 'MB', BUDGET.bytes / MEGABYTE],
      ['bytes in all, without the music', traffic.bytes / MEGABYTE, 'MB', BUDGET.allBytes / MEGABYTE],
      ['99 of 100 frames while the rest arrives', late, 'ms', plain * LATE_FRAME],
    ];
  } finally {
    await context.close();
  }
}

/** With the language that has the most letters. */
async function measureHeaviest(browser, address) {
  const { context, page, traffic } = await connect(browser, HEAVIEST);
  try {
    await page.goto(address, { waitUntil: 'commit' });
    const time = await waitForBoard(page);
    return [
      [`first board on a phone in ${HEAVIEST}`, time / 1000, 's', BUDGET.milliseconds / 1000],
      [`bytes before it in ${HEAVIEST}`, traffic.bytes / MEGABYTE, 'MB', BUDGET.bytes / MEGABYTE],
    ];
  } finally {
    await context.close();
  }
}

/** The first way from the island to each of the other boards. */
async function measureWays(browser, address) {
  const { context, page, traffic, waitForSilence } = await connect(browser);
  /** Milliseconds until the board is there; the curtains open afterwards. */
  const travelTo = async (id) => {
    const start = await page.evaluate((id) => {
      window.hasArrived = false;
      window.mirvane.travelBook.getPageById(id).gotoExpedition(() => {
        window.hasArrived = true;
      });
      return performance.now();
    }, id);
    const time = await waitForBoard(page, start);
    const bytes = traffic.bytes;
    await page.waitForFunction(() => window.hasArrived, undefined, { timeout: 120_000 });
    return { time, bytes };
  };
  try {
    await page.goto(new URL('dev.html', address).href, { waitUntil: 'commit' });
    await waitForBoard(page);
    const journeys = await page.evaluate(() =>
      window.mirvane.travelBook.pages.filter((page) => !page.isMain()).map(({ id }) => id),
    );
    const rows = [];
    for (const id of journeys) {
      await waitForSilence();
      const before = traffic.bytes;
      const { time, bytes } = await travelTo(id);
      rows.push([`first sight of ${id}`, time / 1000, 's', JOURNEY.milliseconds / 1000]);
      rows.push([`bytes before ${id}`, (bytes - before) / MEGABYTE, 'MB', JOURNEY.bytes / MEGABYTE]);
      await travelTo('main');
    }
    return rows;
  } finally {
    await context.close();
  }
}

/** Answers how many budgets were missed. */
async function measureServed(measure, browser, folder) {
  const server = await serve(folder);
  const address = `http://localhost:${server.address().port}/`;
  const listMissed = (rows) => rows.filter(([, value, , budget]) => value > budget);
  try {
    let rows;
    for (let attempt = 0; attempt < ATTEMPTS; attempt++) {
      rows = await measure(browser, address);
      if (listMissed(rows).length === 0) break;
    }
    for (const [name, value, unit, budget] of rows)
      console.log(
        `${name}  ${value.toFixed(1)} ${unit}  budget ${Number(budget.toFixed(1))} ${unit}${value > budget ? '  MISSED' : ''}`,
      );
    return listMissed(rows).length;
  } finally {
    server.close();
  }
}

export const measureDownload = async (browser, _address, folder) =>
  (await measureServed(measureFirst, browser, folder)) +
  (await measureServed(measureHeaviest, browser, folder));
export const measureJourneys = (browser, _address, folder) => measureServed(measureWays, browser, folder);
