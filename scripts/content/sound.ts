import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { createMp3Encoder } from 'wasm-media-encoders';
import type { Sound } from '../../content/sounds/Sound.ts';
import { cacheFolder, hash, write } from './files.ts';
import { SAMPLE_RATE, synthesize } from './synth.ts';

const instruments = readFileSync(new URL('./synth.ts', import.meta.url), 'utf8');

/** Kilobits a second. Music is soft, and there is much of it. */
const bitrateOf = ({ length }: Sound) => (length > 60 ? 96 : 112);

export const soundHash = (sound: Sound) => hash(JSON.stringify(sound), instruments, String(bitrateOf(sound)));

async function encode(sound: Sound): Promise<Buffer> {
  const encoder = await createMp3Encoder();
  encoder.configure({ sampleRate: SAMPLE_RATE, channels: 2, bitrate: bitrateOf(sound) });
  // Both answers lie in the encoder's own memory and must be copied before the next call.
  const body = Buffer.from(encoder.encode(synthesize(sound)));
  return Buffer.concat([body, Buffer.from(encoder.finalize())]);
}

const running = new Map<string, Promise<Buffer>>();

/** The sound as MP3, made once for the same score and instruments. */
export function encodeSound(sound: Sound): Promise<Buffer> {
  const key = soundHash(sound);
  const file = join(cacheFolder, 'sounds', `${key}.mp3`);
  if (existsSync(file)) return Promise.resolve(readFileSync(file));
  let encoded = running.get(key);
  if (!encoded) {
    encoded = encode(sound).then((data) => {
      write(file, data);
      return data;
    });
    running.set(key, encoded);
  }
  return encoded;
}
