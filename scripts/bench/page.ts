import { resizeRenderer, startRenderer } from '../../src/engine/render/startRenderer.ts';
import { completeKeys } from '../../src/framework/core/storage/DataLoaderTypes.ts';
import { type BenchFrames, entries } from './entries.ts';

// Nothing is stored here, and records need keys all the same.
completeKeys('');

const size = { width: 100, height: 100 };
resizeRenderer({ canvas: size, design: size });
const started = startRenderer(document.createElement('canvas'));
let current: BenchFrames | undefined;

/** What `run.mjs` asks of the page. */
const bench = {
  entries: entries.map(({ name, budget }) => ({ name, budget })),

  /** Makes an entry ready, and answers whether there is the same without the engine to compare it with. */
  async prepare(index: number): Promise<boolean> {
    await started;
    current?.finish?.();
    current = await entries[index]!.prepare();
    return current.plain !== undefined;
  },

  run(which: 'frame' | 'plain', count: number): void {
    for (let i = 0; i < count; i++) current![which]!();
  },
};
export type Bench = typeof bench;

Object.assign(window, { bench });
