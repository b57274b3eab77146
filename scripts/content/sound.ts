import { existsSync, readFileSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { join } from 'node:path';
import { Worker } from 'node:worker_threads';
import type { Sound } from '../../content/sounds/Sound.ts';
import { cacheFolder, hash, write } from './files.ts';

const instruments = readFileSync(new URL('./synth.ts', import.meta.url), 'utf8');
const WORKERS = availableParallelism();

/** Kilobits a second. Music is soft, and there is much of it. */
const bitrateOf = ({ length }: Sound) => (length > 60 ? 96 : 112);

export const soundHash = (sound: Sound) => hash(JSON.stringify(sound), instruments, String(bitrateOf(sound)));

/** A new thread reads no TypeScript by itself. */
const START = `import('tsx/esm/api').then(({ register }) => {
  register();
  return import(${JSON.stringify(new URL('./soundWorker.ts', import.meta.url).href)});
});`;

interface Musician {
  worker: Worker;
  /** Seconds of sound that it was asked for. */
  ordered: number;
}

/** Music takes seconds, and there is much of it: others make it, each one sound after the other. */
class Studio {
  private readonly musicians: Musician[] = [];
  private readonly orders = new Map<number, (data: Buffer) => void>();
  private count = 0;

  encode(sound: Sound): Promise<Buffer> {
    const id = this.count++;
    if (this.musicians.length < WORKERS) this.musicians.push({ worker: this.hire(), ordered: 0 });
    const musician = this.musicians.reduce((a, b) => (b.ordered < a.ordered ? b : a));
    musician.ordered += sound.length;
    musician.worker.postMessage({ id, sound, bitrate: bitrateOf(sound) });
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
    for (const { worker } of this.musicians.splice(0)) void worker.terminate();
  }
}

const studio = new Studio();
const running = new Map<string, Promise<Buffer>>();
const fileOf = (key: string) => join(cacheFolder, 'sounds', `${key}.mp3`);

/** The sound as MP3, made once for the same score and instruments. */
export function encodeSound(sound: Sound): Promise<Buffer> {
  const key = soundHash(sound);
  const file = fileOf(key);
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

/** Lets the sounds that are new be made while nobody waits for them yet, the longest first. */
export function beginSounds(sounds: Sound[]): void {
  const missing = sounds.filter((sound) => !existsSync(fileOf(soundHash(sound))));
  for (const sound of missing.sort((a, b) => b.length - a.length)) void encodeSound(sound);
}
