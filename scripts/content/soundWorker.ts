import { parentPort } from 'node:worker_threads';
import { createMp3Encoder } from 'wasm-media-encoders';
import type { Sound } from '../../content/sounds/Sound.ts';
import { SAMPLE_RATE, synthesize } from './synth.ts';

interface Order {
  id: number;
  sound: Sound;
  bitrate: 96 | 112;
}

const encoder = await createMp3Encoder();

/** Answers each sound as MP3, in its turn, so that several can be made at the same time. */
parentPort!.on('message', ({ id, sound, bitrate }: Order) => {
  encoder.configure({ sampleRate: SAMPLE_RATE, channels: 2, bitrate });
  // Both answers lie in the encoder's own memory and must be copied before the next call.
  const body = Buffer.from(encoder.encode(synthesize(sound)));
  parentPort!.postMessage({ id, data: Buffer.concat([body, Buffer.from(encoder.finalize())]) });
});
