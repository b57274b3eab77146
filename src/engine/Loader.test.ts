import { expect, it, vi } from 'vitest';
import { Loader, loader } from './Loader.ts';

it('knows how much of its files has come, in bytes', async () => {
  let stream: ReadableStreamDefaultController<Uint8Array> | undefined;
  const body = new ReadableStream({
    start: (controller) => {
      stream = controller;
    },
  });
  vi.stubGlobal('fetch', async () => new Response(body));
  loader.sizes = { 'small-1.txt': 100, 'large-1.txt': 900 };
  loader.put('res/small-1.txt', '');
  const files = ['res/small-1.txt', 'res/large-1.txt'];
  const done = new Promise((resolve) => loader.load(files, { onDone: resolve }));
  expect(loader.getProgress(files)).toBe(0.1);
  stream!.enqueue(new Uint8Array(450));
  await vi.waitFor(() => expect(loader.getProgress(files)).toBe(0.55));
  stream!.enqueue(new Uint8Array(450));
  stream!.close();
  expect(await done).toBeUndefined();
  expect([loader.getProgress(files), loader.get<string>(files[1]!)!.length]).toEqual([1, 900]);
  vi.unstubAllGlobals();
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
      signal?.addEventListener('abort', () => {
        log.push(`${url} waits`);
        reject(signal.reason);
      });
    });
  };
  files.readers = { mp3: read, png: read };
  const answer = async (url: string) => {
    answers.get(url)!();
    await new Promise((resolve) => setTimeout(resolve));
    return log.splice(0);
  };
  const done = vi.fn();
  files.load(['music.mp3', 'tap.mp3', 'merge.mp3'], { late: true, onDone: done });
  files.load(['ahead.png', 'soon.png'], { late: true });
  expect(log.splice(0)).toEqual(['tap.mp3', 'merge.mp3', 'ahead.png', 'soon.png']);
  expect(await answer('tap.mp3')).toEqual(['music.mp3']);
  files.load(['window.png', 'ahead.png'], {});
  expect(log.splice(0)).toEqual(['window.png', 'music.mp3 waits', 'merge.mp3 waits', 'soon.png waits']);
  expect(await answer('ahead.png')).toEqual([]);
  expect(await answer('window.png')).toEqual(['soon.png', 'merge.mp3', 'music.mp3']);
  await answer('merge.mp3');
  await answer('music.mp3');
  expect(done.mock.calls).toEqual([[undefined]]);
});
