import type { Note, Sound, Voice } from '../../content/sounds/Sound.ts';

export const SAMPLE_RATE = 44100;

const SEMITONES: Record<string, number> = { C: 0, D: 2, E: 4, F: 5, G: 7, A: 9, B: 11 };

export function frequency(pitch: string): number {
  const [, letter, sharp, octave] = /^([A-G])(#?)(\d)$/.exec(pitch) ?? [];
  if (!letter) throw new Error(`"${pitch}" is no pitch; write it as C4 or F#5`);
  const key = SEMITONES[letter]! + (sharp ? 1 : 0) + (Number(octave) + 1) * 12;
  return 440 * 2 ** ((key - 69) / 12);
}

/** Noise that is the same in every build. */
function noiseSource(seed: number) {
  let state = seed | 0 || 1;
  return () => {
    state ^= state << 13;
    state ^= state >>> 17;
    state ^= state << 5;
    return state / 0x80000000;
  };
}

/** Partials of a struck or plucked tone: multiple of the pitch, strength, seconds until it has nearly gone. */
type Partials = [multiple: number, gain: number, decay: number][];

const struck: Partial<Record<Voice, { attack: number; partials: Partials }>> = {
  marimba: {
    attack: 0.004,
    partials: [
      [1, 1, 0.9],
      [3.93, 0.22, 0.18],
      [9.2, 0.05, 0.06],
    ],
  },
  bell: {
    attack: 0.003,
    partials: [
      [1, 0.8, 2.2],
      [2.003, 0.35, 1.5],
      [3.01, 0.16, 0.9],
      [4.2, 0.1, 0.5],
      [5.43, 0.05, 0.3],
    ],
  },
  pluck: {
    attack: 0.003,
    partials: [
      [1, 0.9, 1.9],
      [2, 0.4, 1.2],
      [3, 0.2, 0.8],
      [4, 0.1, 0.5],
      [5, 0.06, 0.35],
      [6, 0.03, 0.25],
    ],
  },
  bass: {
    attack: 0.012,
    partials: [
      [1, 1, 2.4],
      [2, 0.25, 1.1],
      [3, 0.06, 0.5],
    ],
  },
};

/** How a tone swells and dies away when it is held. */
const held: Partial<Record<Voice, { attack: number; release: number; partials: [number, number][] }>> = {
  flute: {
    attack: 0.07,
    release: 0.18,
    partials: [
      [1, 0.8],
      [2, 0.16],
      [3, 0.05],
    ],
  },
  pad: {
    attack: 0.9,
    release: 1.6,
    partials: [
      [1, 0.5],
      [1.004, 0.4],
      [2.002, 0.13],
      [2.997, 0.05],
    ],
  },
};

/** A sine that dies away by `rate` a second, added to `out`; a turning point is much faster than a sine a sample. */
function ring(out: Float32Array, pitch: number, gain: number, rate: number) {
  const angle = (2 * Math.PI * pitch) / SAMPLE_RATE;
  const shrink = Math.exp(-rate / SAMPLE_RATE);
  const [cos, sin] = [Math.cos(angle) * shrink, Math.sin(angle) * shrink];
  let [x, y] = [gain, 0];
  for (let i = 0; i < out.length; i++) {
    out[i]! += y;
    const turned = x * cos - y * sin;
    y = x * sin + y * cos;
    x = turned;
  }
}

/** Lets a tone rise at its start and die away once it is released. */
function shape(out: Float32Array, attack: number, length: number, rate: number) {
  const risen = Math.min(out.length, Math.ceil(attack * SAMPLE_RATE));
  for (let i = 0; i < risen; i++) {
    const rise = i / risen;
    out[i]! *= rise * rise * (3 - 2 * rise);
  }
  const shrink = Math.exp(-rate / SAMPLE_RATE);
  let gain = 1;
  for (let i = Math.ceil(length * SAMPLE_RATE); i < out.length; i++) {
    gain *= shrink;
    out[i]! *= gain;
  }
}

/** The samples of one note. */
function play(note: Note, seed: number): Float32Array {
  const from = frequency(note.pitch);
  const to = note.to ? frequency(note.to) : from;
  const noise = noiseSource(seed * 7919 + 17);
  const samples = (seconds: number) => new Float32Array(Math.ceil(seconds * SAMPLE_RATE));

  const bar = struck[note.voice];
  if (bar) {
    const out = samples(Math.max(note.length, 0.1) + 0.35);
    // Higher tones ring shorter, as on real strings and bars.
    const quick = 5 * Math.sqrt(Math.max(1, from / 440));
    for (const [multiple, gain, decay] of bar.partials) ring(out, from * multiple, gain, quick / decay);
    shape(out, bar.attack, note.length, 14);
    return out;
  }

  const tone = held[note.voice];
  if (tone) {
    const out = samples(note.length + tone.release * 1.5);
    if (note.voice === 'flute') {
      let [phase, air] = [0, 0];
      for (let i = 0; i < out.length; i++) {
        const t = i / SAMPLE_RATE;
        const vibrato = 1 + 0.004 * Math.min(1, t / 0.5) * Math.sin(2 * Math.PI * 4.8 * t);
        phase += (2 * Math.PI * from * vibrato) / SAMPLE_RATE;
        air += (noise() - air) * 0.25;
        out[i] = air * 0.035;
        for (const [multiple, gain] of tone.partials) out[i]! += gain * Math.sin(phase * multiple);
      }
    } else for (const [multiple, gain] of tone.partials) ring(out, from * multiple, gain, 0);
    shape(out, tone.attack, note.length, 4 / tone.release);
    return out;
  }

  if (note.voice === 'knock') {
    const out = samples(0.25);
    let phase = 0;
    let click = 0;
    for (let i = 0; i < out.length; i++) {
      const t = i / SAMPLE_RATE;
      phase += (2 * Math.PI * from * (1 + 0.6 * Math.exp(-t * 90))) / SAMPLE_RATE;
      click += (noise() - click) * 0.3;
      const body = Math.sin(phase) * Math.exp(-t * 38) + 0.3 * Math.sin(phase * 2.7) * Math.exp(-t * 70);
      out[i] = (body + click * 0.5 * Math.exp(-t * 260)) * Math.min(1, t / 0.0015);
    }
    return out;
  }

  // Air and shaker: noise through a resonant band around the pitch.
  const out = samples(note.length + 0.15);
  const tight = note.voice === 'shaker' ? 0.9 : 0.5;
  let low = 0;
  let band = 0;
  const glide = (t: number) => from * (to / from) ** Math.min(1, t / note.length);
  for (let i = 0; i < out.length; i++) {
    const t = i / SAMPLE_RATE;
    const f = 2 * Math.sin((Math.PI * Math.min(glide(t), 7000)) / SAMPLE_RATE);
    low += f * band;
    band += f * (noise() - low - tight * band);
    const x = Math.min(1, t / (note.length + 0.15));
    const swell =
      note.voice === 'shaker'
        ? Math.min(1, t / 0.008) * Math.exp(-t * 45)
        : Math.sin(Math.PI * Math.sqrt(x)) ** 2;
    out[i] = band * swell * 0.7;
  }
  return out;
}

const COMBS = [1557, 1617, 1491, 1422, 1277, 1356, 1188, 1116];
const SHARE = 1 / COMBS.length;
const ALL_PASSES = [556, 441, 341, 225];

/** A small wooden room. Each echo goes round in a line as long as its way. */
function reverberate(input: Float32Array, spread: number): Float32Array {
  const samples = input.length;
  const out = new Float32Array(samples);
  for (const length of COMBS) {
    const line = new Float32Array(length + spread);
    let dull = 0;
    for (let start = 0; start < samples; start += line.length) {
      const count = Math.min(line.length, samples - start);
      for (let at = 0; at < count; at++) {
        const heard = line[at]!;
        dull = heard * 0.65 + dull * 0.35;
        line[at] = input[start + at]! + dull * 0.8;
        out[start + at]! += heard * SHARE;
      }
    }
  }
  for (const length of ALL_PASSES) {
    const line = new Float32Array(length + spread);
    for (let start = 0; start < samples; start += line.length) {
      const count = Math.min(line.length, samples - start);
      for (let at = 0; at < count; at++) {
        const heard = line[at]!;
        const value = out[start + at]! + heard * 0.5;
        line[at] = value;
        out[start + at] = heard - value * 0.5;
      }
    }
  }
  return out;
}

/** Adds a note to a channel. */
function mix(channel: Float32Array, samples: Float32Array, start: number, gain: number) {
  const end = Math.min(samples.length, channel.length - start);
  for (let i = 0; i < end; i++) channel[start + i]! += samples[i]! * gain;
}

/** Bars, strings and pads sound the same each time; in all others there is noise. */
const isPure = ({ voice }: Note) => voice in struck || voice === 'pad';

/** All notes, left and right, without the room. Music repeats its notes: those that are pure are made once. */
function perform({ notes, length }: Sound): [Float32Array, Float32Array] {
  const samples = Math.ceil(length * SAMPLE_RATE);
  const [left, right] = [new Float32Array(samples), new Float32Array(samples)];
  const known = new Map<string, Float32Array>();
  notes.forEach((note, index) => {
    const name = `${note.voice} ${note.pitch} ${note.length}`;
    const played = known.get(name) ?? play(note, index + 1);
    if (isPure(note)) known.set(name, played);
    const start = Math.round(note.at * SAMPLE_RATE);
    const angle = (((note.pan ?? 0) + 1) * Math.PI) / 4;
    mix(left, played, start, Math.cos(angle) * note.gain);
    mix(right, played, start, Math.sin(angle) * note.gain);
  });
  return [left, right];
}

/** Left and right channel of a sound. */
export function synthesize(sound: Sound): [Float32Array, Float32Array] {
  const channels = perform(sound);
  for (const [side, channel] of channels.entries()) {
    const room = reverberate(channel, side * 23);
    const { length } = channel;
    const fade = Math.min(length, Math.round(0.06 * SAMPLE_RATE));
    for (let i = 0; i < length; i++) {
      const out = Math.tanh(channel[i]! + room[i]! * sound.room * 2.2);
      channel[i] = i < length - fade ? out : (out * (length - i)) / fade;
    }
  }
  return channels;
}
