/*
 * Builds one skeleton set per tournament from a bundle name and an emblem drawing. The same emblem
 * goes into two rigs: a large one above a goblet amid rays and sparkles, and a small one where it
 * hops alone.
 */
import * as k from '../drawings/kit.ts';
import { emblems } from '../drawings/tables.ts';
import { breathe, hop, pulse, spin } from './moves.ts';
import { movement, type Rig, type SkeletonSet, softly } from './rig.ts';

// Tournaments of games with levels. This one shows them in its gallery only.

/** Beside the words in their window. */
const winner = (emblem: k.Art): Rig => ({
  size: [250, 247],
  parts: {
    rays: { at: [0, -30], art: k.rays(112, 12, 'lemon', 0.6), light: true },
    cup: { at: [0, 96], art: k.goblet(130, 'gold') },
    emblem: { at: [0, -66], art: k.at(0, 0, emblem, { scale: 1.3 }) },
    stars: { at: [0, -20], art: k.sparkles(96, 76, 6, 'lemon', 13) },
  },
  animations: {
    finish: softly(3, spin('rays', 0.08), breathe('cup', 0.03), pulse('emblem', 0.08), pulse('stars', 0.1)),
  },
});

/**
 * The hop starts at 0.2 and lasts 0.7, so the emblem rests from 0.9 until the loop of 1.4 ends.
 */
const icon = (emblem: k.Art): Rig => ({
  size: [150, 150],
  parts: { emblem: { at: [0, -4], art: k.at(0, 0, emblem, { scale: 1.6 }) } },
  animations: { animation: movement(1.4, hop('emblem', { at: 0.2, height: 22, length: 0.7 })) },
});

/**
 * The skeleton keys are the same in each bundle; tournaments differ only in bundle name and
 * emblem.
 */
const ofTournament = (bundle: string, emblem: k.Art): SkeletonSet => ({
  bundle,
  skeletons: { json: winner(emblem), tournament_icon_json: icon(emblem) },
});

export const sets: SkeletonSet[] = [
  ofTournament('magic_tournament', emblems.combo),
  ofTournament('rose_tournament', emblems.collect_mark),
  ofTournament('tulpan_tournament', emblems.burn_nearby),
  ofTournament('letter_tournament', emblems.letter_mission),
];
