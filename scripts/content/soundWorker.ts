import { parentPort } from 'node:worker_threads';
import type { Sound } from '../../content/sounds/Sound.ts';
import { encode } from './encodeSound.ts';

/** Answers each sound in its turn, so that several can be made at the same time. */
parentPort!.on('message', async ({ id, sound }: { id: number; sound: Sound }) => {
  parentPort!.postMessage({ id, data: await encode(sound) });
});
