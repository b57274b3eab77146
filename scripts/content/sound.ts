import { existsSync, readFileSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { join } from 'node:path';
import { Worker } from 'node:worker_threads';
import type { Sound } from '../../content/sounds/Sound.ts';
import { bitrateOf } from './encodeSound.ts';
import { cacheFolder, hash, write } from './files.ts';

const instruments = readFileSync(new URL('./synth.ts', import.meta.url), 'utf8');
const WORKERS = Math.min(4, availableParallelism());

export const soundHash = (sound: Sound) => hash(JSON.stringify(sound), instruments, String(bitrateOf(sound)));

/** A new thread reads no TypeScript by itself. */
const START = `import('tsx/esm/api').then(({ register }) => {
  register();
  return import(${JSON.stringify(new URL('./soundWorker.ts', import.meta.url).href)});
});`;

/** Music takes seconds, and there is much of it: others make it, one sound after the other. */
class Studio {
  private readonly workers: Worker[] = [];
  private readonly orders = new Map<number, (data: Buffer) => void>();
  private count = 0;

  encode(sound: Sound): Promise<Buffer> {
    const id = this.count++;
    if (this.workers.length < WORKERS) this.workers.push(this.hire());
    this.workers[id % this.workers.length]!.postMessage({ id, sound });
    return new Promise((done) => this.orders.set(id, done));
  }

  private hire(): Worker {
    const worker = new Worker(START, { eval: true });
    worker.on('message', ({ id, data }: { id: number; data: Uint8Array }) => {
      this.orders.get(id)!(Buffer.from(data));
      this.orders.delete(id);
      if (this.orders.size === 0) this.close();
    });
    worker.on('error', (error) => {
      throw error;
    });
    return worker;
  }

  private close(): void {
    for (const worker of this.workers.splice(0)) void worker.terminate();
  }
}

const studio = new Studio();
const running = new Map<string, Promise<Buffer>>();

/** The sound as MP3, made once for the same score and instruments. */
export function encodeSound(sound: Sound): Promise<Buffer> {
  const key = soundHash(sound);
  const file = join(cacheFolder, 'sounds', `${key}.mp3`);
  if (existsSync(file)) return Promise.resolve(readFileSync(file));
  let encoded = running.get(key);
  if (!encoded) {
    encoded = studio.encode(sound).then((data) => {
      write(file, data);
      return data;
    });
    running.set(key, encoded);
  }
  return encoded;
}
