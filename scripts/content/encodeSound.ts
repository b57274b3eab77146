import { createMp3Encoder } from 'wasm-media-encoders';
import type { Sound } from '../../content/sounds/Sound.ts';
import { SAMPLE_RATE, synthesize } from './synth.ts';

/** Kilobits a second. Music is soft, and there is much of it. */
export const bitrateOf = ({ length }: Sound) => (length > 60 ? 96 : 112);

/** The sound as MP3. */
export async function encode(sound: Sound): Promise<Buffer> {
  const encoder = await createMp3Encoder();
  encoder.configure({ sampleRate: SAMPLE_RATE, channels: 2, bitrate: bitrateOf(sound) });
  // Both answers lie in the encoder's own memory and must be copied before the next call.
  const body = Buffer.from(encoder.encode(synthesize(sound)));
  return Buffer.concat([body, Buffer.from(encoder.finalize())]);
}
