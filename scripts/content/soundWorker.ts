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
/** Samples that the encoder gets at once: it keeps as much memory as its largest piece needs. */
const PIECE = 10 * SAMPLE_RATE;

/** Answers each sound as MP3, in its turn, so that several can be made at the same time. */
parentPort!.on('message', ({ id, sound, bitrate }: Order) => {
  encoder.configure({ sampleRate: SAMPLE_RATE, channels: 2, bitrate });
  const [left, right] = synthesize(sound);
  // Its answers lie in its own memory and must be copied before the next call.
  const pieces: Buffer[] = [];
  for (let at = 0; at < left.length; at += PIECE)
    pieces.push(Buffer.from(encoder.encode([left.subarray(at, at + PIECE), right.subarray(at, at + PIECE)])));
  pieces.push(Buffer.from(encoder.finalize()));
  parentPort!.postMessage({ id, data: Buffer.concat(pieces) });
});
