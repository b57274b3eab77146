// What a new player waits for on a phone with a usual connection and an empty cache, and what arrives afterwards.
import { existsSync, readFileSync } from 'node:fs';
import { createServer } from 'node:http';
import { extname, join, normalize } from 'node:path';
import { brotliCompressSync, constants } from 'node:zlib';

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
const BUDGET = { bytes: 5 * MEGABYTE, milliseconds: 6000, allBytes: 14 * MEGABYTE, frame: 8 };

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

/** One row for each budget. */
async function measureOnce(browser, address) {
  const context = await browser.newContext(PHONE);
  try {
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
    let bytes = 0;
    let last = Date.now();
    devtools.on('Network.requestWillBeSent', ({ requestId, request }) => {
      addresses.set(requestId, request.url);
      last = Date.now();
    });
    devtools.on('Network.loadingFinished', ({ requestId, encodedDataLength }) => {
      last = Date.now();
      if (!addresses.get(requestId)?.includes('background_music')) bytes += encodedDataLength;
    });
    await page.goto(address, { waitUntil: 'commit' });
    const scene = await page.waitForFunction(
      () => performance.getEntriesByName('game: scene')[0]?.startTime,
      undefined,
      { polling: 50, timeout: 120_000 },
    );
    const time = await scene.jsonValue();
    const first = bytes;
    const late = await traceLateFrame(devtools, async () => {
      while (Date.now() - last < SILENCE) await page.waitForTimeout(200);
    });
    return [
      ['first board on a phone', time / 1000, 's', BUDGET.milliseconds / 1000],
      ['bytes before the first board', first / MEGABYTE, 'MB', BUDGET.bytes / MEGABYTE],
      ['bytes in all, without the music', bytes / MEGABYTE, 'MB', BUDGET.allBytes / MEGABYTE],
      ['99 of 100 frames while the rest arrives', late, 'ms', BUDGET.frame],
    ];
  } finally {
    await context.close();
  }
}

/** Answers how many budgets were missed. */
export async function measureNetwork(browser, _address, folder) {
  const server = await serve(folder);
  const listMissed = (rows) => rows.filter(([, value, , budget]) => value > budget);
  try {
    let rows;
    for (let attempt = 0; attempt < ATTEMPTS; attempt++) {
      rows = await measureOnce(browser, `http://localhost:${server.address().port}/`);
      if (listMissed(rows).length === 0) break;
    }
    for (const [name, value, unit, budget] of rows)
      console.log(
        `${name}  ${value.toFixed(1)} ${unit}  budget ${budget} ${unit}${value > budget ? '  MISSED' : ''}`,
      );
    return listMissed(rows).length;
  } finally {
    server.close();
  }
}
