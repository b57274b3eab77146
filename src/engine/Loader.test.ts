/*
 * Tests the way of a file through the loader: its request, progress, failure, being put off, and
 * its place in the cache or among the kept files. The tests of a single file replace
 * XMLHttpRequest by a class that stays silent until the test answers its newest request; the last
 * two tests put in readers of their own. Results come through promises, so the tests await
 * settled() before they look at them.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { useTestClock } from '../../test/clock.ts';
import { settled } from '../../test/settled.ts';
import { Loader, loader } from './Loader.ts';
import { type LoadError, network } from './request.ts';

/** Answers when the test says so. */
class Request {
  static last: Request;
  status = 0;
  response: unknown = null;
  onprogress = (_event: { loaded: number }) => {};
  onload = () => {};
  onabort = () => {};

  constructor() {
    Request.last = this;
  }

  open() {}
  send() {}
  abort() {
    this.onabort();
  }

  answer(status: number, response: unknown) {
    Object.assign(this, { status, response }).onload();
  }
}

describe('a file', () => {
  beforeEach(() => void vi.stubGlobal('XMLHttpRequest', Request));
  afterEach(() => void vi.unstubAllGlobals());

  it('tells how much of it has come, in bytes', async () => {
    loader.sizes = { 'small-1.txt': 100, 'large-1.txt': 900 };
    loader.put('res/small-1.txt', '');
    const files = ['res/small-1.txt', 'res/large-1.txt'];
    const done = new Promise((resolve) => loader.load(files, { onDone: resolve }));
    // The sizes add up to 1000 bytes. The file that was put counts whole, so 100 of them are
    // there; 450 bytes of the other one make it 550.
    expect(loader.getProgress(files)).toBe(0.1);
    Request.last.onprogress({ loaded: 450 });
    expect(loader.getProgress(files)).toBe(0.55);
    Request.last.answer(200, 'text');
    expect(await done).toBeUndefined();
    expect([loader.getProgress(files), loader.get(files[1]!)]).toEqual([1, 'text']);
  });

  // Each row has the status and response of the request, then the status of the error. Status 0
  // with a response counts as loaded, while 200 without one fails with 0.
  it.each([
    ['is missing', 404, '', 404],
    ['cannot be read', 200, null, 0],
    ['comes from an app, without a status', 0, {}, undefined],
  ])('that %s', async (_case, status, response, error) => {
    const done = new Promise<LoadError[] | undefined>((resolve) =>
      new Loader().load(['file.json'], { onDone: resolve }),
    );
    Request.last.answer(status, response);
    expect((await done)?.[0]?.errorMessage.status).toBe(error);
  });

  it('that never comes is given up, later where others come', async () => {
    const clock = useTestClock();
    const done = vi.fn();
    const files = new Loader();
    files.load(['first.json'], { onDone: done });
    clock.advance(7000);
    files.load(['second.json'], { onDone: done });
    Request.last.onprogress({ loaded: 5 });
    // After this the first file has been silent for 14 seconds, but bytes of the second came at 7,
    // and that keeps both waiting.
    clock.advance(7000);
    await settled();
    expect(done).not.toHaveBeenCalled();
    // Now it is 16 seconds, nine since the last bytes, and both have failed.
    clock.advance(2000);
    await settled();
    expect(done.mock.calls.map(([[error]]) => error.toJSON())).toEqual([
      { url: 'first.json', status: 0 },
      { url: 'second.json', status: 0 },
    ]);
    // Others may come for minutes.
    files.load(['third.json'], { onDone: done });
    files.load(['fourth.json'], {});
    // The fourth file has bytes every second, yet the third is given up within these 25 seconds,
    // which makes the third call.
    for (let second = 0; second < 25; second++) {
      Request.last.onprogress({ loaded: second });
      clock.advance(1000);
    }
    await settled();
    expect(done).toHaveBeenCalledTimes(3);
    // A network that is always slow has more time the next time.
    files.load(['first.json'], { onDone: done });
    // Nine silent seconds were too many at the start of this test; now the request is still open
    // after them.
    clock.advance(9000);
    await settled();
    expect(done).toHaveBeenCalledTimes(3);
    Request.last.answer(200, {});
    await settled();
    // So late does everything come there.
    files.load(['fifth.json'], { onDone: done });
    clock.advance(15_000);
    await settled();
    // The fourth call came from the answer to first.json; the fifth file is still waited for after
    // 15 seconds.
    expect(done).toHaveBeenCalledTimes(4);
    // The patience is shared by all loaders, so what was learnt here would change the tests that
    // follow.
    network.patience = undefined;
  });

  it('that is being unpacked is not put off any more', async () => {
    const files = new Loader();
    let finish = (_bitmap: object) => {};
    const unpack = vi.fn(
      () =>
        new Promise((resolve) => {
          finish = resolve;
        }),
    );
    vi.stubGlobal('createImageBitmap', unpack);
    files.load(['late.png'], { late: true });
    await settled();
    Request.last.answer(200, new ArrayBuffer(1));
    await settled();
    // An urgent file ends the requests of late ones, but all bytes of late.png are here. Ending it
    // now would have it fetched and unpacked a second time once urgent.json is done, and unpack
    // would count two calls.
    files.load(['urgent.json'], {});
    Request.last.answer(200, {});
    finish({ width: 1, height: 1 });
    await settled();
    expect([unpack.mock.calls.length, files.has('late.png')]).toEqual([1, true]);
  });

  it('that came when it was asked for anew is in the cache from then on', async () => {
    const clock = useTestClock();
    const open = vi.spyOn(Request.prototype, 'open');
    const files = new Loader();
    const load = () => files.load(['https://network.test/face.json?id=7'], {});
    load();
    clock.advance(9000);
    await settled();
    for (const _visit of ['first', 'second']) {
      load();
      Request.last.answer(200, {});
      await settled();
      files.release('https://network.test/face.json?id=7');
      // With a later time, an address that took a new addition on each visit would differ from the
      // one before.
      vi.setSystemTime(Date.now() + 1000);
    }
    const [given, first, second] = open.mock.calls.map((call: unknown[]) => call[1]);
    // A string given to toMatch is looked for as it stands, so the "?" in the address is no
    // pattern. The addition follows with "&" because the address has a query already.
    expect(first).toMatch(`${given}&`);
    expect(second).toBe(first);
    vi.useRealTimers();
  });

  it('that is kept at hand opens without a network, as often as it is wanted', async () => {
    const send = vi.spyOn(Request.prototype, 'send');
    const files = new Loader();
    const bytes = new TextEncoder().encode('{"name":"shop"}').buffer;
    // Both rounds end alike: a late file counts as missing too, unless it is a sound.
    for (const late of [false, true]) {
      const kept = files.keep('shop.json');
      // Somebody waits for another one, or misses it.
      files.load([`missing-${late}.json`], { late });
      await expect(kept).rejects.toThrow('shop.json');
      // The other file is still on its way, so this attempt starts with a signal that is already
      // aborted.
      await expect(files.keep('shop.json')).rejects.toThrow('shop.json');
      Request.last.answer(200, {});
      await settled();
    }
    const again = files.keep('shop.json');
    Request.last.answer(200, bytes);
    await again;
    // The bytes are kept unopened: at hand, but not in the cache until somebody loads the file.
    expect([files.isAtHand('shop.json'), files.has('shop.json')]).toEqual([true, false]);
    const before = send.mock.calls.length;
    for (const _visit of ['first', 'second']) {
      await new Promise((resolve) => files.load(['shop.json'], { onDone: resolve }));
      expect(files.get('shop.json')).toEqual({ name: 'shop' });
      // Releasing empties the cache and leaves the kept bytes, from which the second visit reads
      // again.
      files.release('shop.json');
    }
    expect(send).toHaveBeenCalledTimes(before);
    send.mockRestore();
  });

  it('that is put off at once is asked for a single time', async () => {
    const send = vi.spyOn(Request.prototype, 'send');
    const files = new Loader();
    files.load(['late.png'], { late: true });
    // The reader of pictures first awaits takeFirstPicture, so late.png is put off before its
    // request is made, and the one send belongs to urgent.json.
    files.load(['urgent.json'], {});
    await settled();
    expect(send).toHaveBeenCalledTimes(1);
  });
});

it('fetches first what somebody waits for, and music last', async () => {
  const files = new Loader();
  files.sizes = { 'music.mp3': 900, 'tap.mp3': 5, 'merge.mp3': 9 };
  const log: string[] = [];
  const answers = new Map<string, () => void>();
  const read = (url: string, _noCache: boolean, signal?: AbortSignal) => {
    log.push(url);
    return new Promise((resolve, reject) => {
      answers.set(url, () => resolve(url));
      // A file that is put off rejects here. The loader has forgotten this request by then, so it
      // takes the rejection for no error and asks again later.
      signal?.addEventListener('abort', () => {
        log.push(`${url} waits`);
        reject(signal.reason);
      });
    });
  };
  files.readers = { mp3: read, png: read };
  const answer = async (url: string) => {
    answers.get(url)!();
    await settled();
    return log.splice(0);
  };
  const done = vi.fn();
  files.load(['music.mp3', 'tap.mp3', 'merge.mp3'], { late: true, onDone: done });
  files.load(['ahead.png', 'soon.png'], { late: true });
  // Sounds have two places, given to the smallest first: 5 and 9 bytes go ahead of 900. Pictures
  // take none of these places.
  expect(log.splice(0)).toEqual(['tap.mp3', 'merge.mp3', 'ahead.png', 'soon.png']);
  expect(await answer('tap.mp3')).toEqual(['music.mp3']);
  // The request for ahead.png is under way and merely becomes urgent, so it does not start again;
  // the other late files are put off in the order they were asked for.
  files.load(['window.png', 'ahead.png'], {});
  expect(log.splice(0)).toEqual(['window.png', 'music.mp3 waits', 'merge.mp3 waits', 'soon.png waits']);
  expect(await answer('ahead.png')).toEqual([]);
  // With nothing urgent left, the picture starts before the sounds, and these fit into the two
  // places since tap.mp3 is done.
  expect(await answer('window.png')).toEqual(['soon.png', 'merge.mp3', 'music.mp3']);
  await answer('merge.mp3');
  await answer('music.mp3');
  expect(done.mock.calls).toEqual([[undefined]]);
});

it('reads pictures on the web as such, whatever their addresses end with', async () => {
  const files = new Loader();
  files.readers = { png: async () => 'picture' };
  const address = 'https://network.test/picture?id=7';
  // The address has no extension, so without the kind it would be read as text.
  files.load([address], { kind: 'png' });
  await settled();
  expect(files.get(address)).toBe('picture');
});
