import type { Note, Voice } from './Sound.ts';

interface Run {
  voice: Voice;
  at?: number;
  /** Seconds from one note to the next; 0 for a chord. */
  step?: number;
  length?: number;
  gain?: number;
  pan?: number;
  /** Each note's gain as a multiple of the one before. */
  fade?: number;
}

/** Notes one after the other: `run('D5 F#5 A5', { voice: 'bell', step: 0.08 })`; "-" is a rest. */
export function run(
  pitches: string,
  { voice, at = 0, step = 0.1, length = 0.2, gain = 0.4, pan, fade = 1 }: Run,
) {
  const notes: Note[] = [];
  pitches.split(' ').forEach((pitch, index) => {
    if (pitch === '-') return;
    notes.push({ at: at + index * step, voice, pitch, length, gain: gain * fade ** index, pan });
  });
  return notes;
}
