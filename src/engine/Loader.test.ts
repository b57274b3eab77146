import { expect, it, vi } from 'vitest';
import { loader } from './Loader.ts';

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
