import type { Note, Sound, Voice } from './Sound.ts';

/** Low tone and the four tones that the harp wanders through. */
const chords: Record<string, [bass: string, ...harp: string[]]> = {
  D: ['D3', 'A3', 'D4', 'F#4', 'A4'],
  'D/F#': ['F#2', 'A3', 'D4', 'F#4', 'A4'],
  D9: ['D3', 'A3', 'E4', 'F#4', 'D5'],
  A: ['A2', 'A3', 'C#4', 'E4', 'A4'],
  'A/C#': ['C#3', 'A3', 'C#4', 'E4', 'A4'],
  A4: ['A2', 'A3', 'D4', 'E4', 'A4'],
  Bm: ['B2', 'B3', 'D4', 'F#4', 'A4'],
  'F#m': ['F#2', 'A3', 'C#4', 'F#4', 'A4'],
  G: ['G2', 'B3', 'D4', 'G4', 'B4'],
  G7: ['G2', 'B3', 'D4', 'F#4', 'B4'],
  Em: ['E3', 'B3', 'D4', 'G4', 'B4'],
};

/** A phrase of eight bars: a chord for each, and the tune as "pitch:beats", a rest as "-:beats". */
export interface Phrase {
  chords: string;
  tune: string;
  voice: Voice;
  /** The harp is silent. */
  still?: true;
}

/** Small differences from bar to bar, as a hand makes them; the same in every build. */
const sway = (bar: number, step: number) => Math.sin(bar * 12.9898 + step * 78.233);

/** The ways in which the harp goes through a chord, in quavers. */
const patterns = ['0 1 2 3 2 1 2 1', '0 2 1 3 - 2 1 2', '0 1 3 2 - 1 2 -', '0 2 3 - 2 1 - 2'];

/**
 * Phrases one after the other: a harp that never hurries, a tune that comes and goes, and room between them. The first and
 * the last one are calm, so that the music can begin again without being noticed.
 */
export function play(phrases: readonly Phrase[], tempo: number): Sound {
  const beatLength = 60 / tempo;
  const barLength = beatLength * 4;
  const notes: Note[] = [];
  const bars = phrases.reduce((sum, phrase) => sum + phrase.chords.split(' ').length, 0);
  let bar = 0;
  phrases.forEach((phrase, part) => {
    const first = bar;
    for (const name of phrase.chords.split(' ')) {
      const [bass, ...harp] = chords[name]!;
      const at = bar * barLength;
      const last = bar === bars - 1;
      const calm = part === 0 || part === phrases.length - 1;
      if (part > 0) notes.push({ at, voice: 'bass', pitch: bass, length: barLength * 0.9, gain: 0.2 });
      for (const [index, pitch] of harp.slice(0, 3).entries())
        notes.push({
          at,
          voice: 'pad',
          pitch,
          length: barLength * (last ? 0.5 : 0.95),
          gain: 0.05,
          pan: index * 0.6 - 0.6,
        });
      const pattern = last ? '0 1 2 3 - - - -' : patterns[(bar * 3 + part) % patterns.length]!;
      pattern.split(' ').forEach((tone, step) => {
        if (tone === '-' || phrase.still) return;
        notes.push({
          at: at + (step * beatLength) / 2 + 0.012 * (1 + sway(bar, step)),
          voice: 'pluck',
          pitch: harp[Number(tone)]!,
          length: 0.9,
          gain: (step === 0 ? 0.17 : 0.125) + 0.02 * sway(step, bar),
          pan: -0.35 + Number(tone) * 0.15,
        });
      });
      if (!calm)
        for (const beat of [1, 3])
          notes.push({
            at: at + beat * beatLength,
            voice: 'shaker',
            pitch: 'A7',
            length: 0.05,
            gain: 0.035,
            pan: 0.5,
          });
      bar++;
    }
    let beat = first * 4;
    for (const note of phrase.tune.split(/[ |]+/).filter(Boolean)) {
      const [pitch, beats] = note.split(':');
      const length = Number(beats);
      const gain = { flute: 0.17, marimba: 0.2, bell: 0.09 }[phrase.voice as string] ?? 0.15;
      if (pitch !== '-')
        notes.push({
          at: beat * beatLength + 0.01,
          voice: phrase.voice,
          pitch: pitch!,
          length: length * beatLength * 0.92,
          gain,
          pan: 0.15,
        });
      beat += length;
    }
  });
  // It stays behind everything else that is heard.
  for (const note of notes) note.gain *= 0.65;
  // It begins again while the last chord is still dying away.
  const length = bars * barLength - barLength * 0.36;
  return { notes: notes.sort((a, b) => a.at - b.at), length, room: 0.45 };
}
