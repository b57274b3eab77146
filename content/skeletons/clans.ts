/*
 * Builds two small animated pictures, a star that wears a crown and a trophy that carries a star,
 * and offers each as a bundle. A rider is hung on its carrier with `on`, so the pulse of the star
 * takes the crown along and the sway of the cup takes its star along.
 */
import * as k from '../drawings/kit.ts';
import { cup } from '../drawings/rewards.ts';
import { float, pulse, sway } from './moves.ts';
import { movement, type Rig, type SkeletonSet } from './rig.ts';

/** Bears a level. */
const crown: Rig = {
  size: [100, 110],
  parts: {
    star: { art: k.body(k.star(0, 8, 46), 'violet', { line: 5, gloss: true }) },
    crown: { on: 'star', at: [0, -26], art: k.hats.crown(34) },
  },
  animations: { idle: movement(2.4, pulse('star', 0.03), float('crown', 3)) },
};

/** Clans compete for it. */
const trophy: Rig = {
  size: [150, 150],
  parts: {
    light: { art: k.glow(0, 0, 66, 'cream', 0.8) },
    cup: { at: [0, 50], art: k.at(0, -52, cup(58)) },
    star: { on: 'cup', at: [0, -66], art: k.body(k.star(0, 0, 19), 'violet', { line: 3.5 }) },
  },
  animations: { animation: movement(1.2, sway('cup', { turn: 5 }), pulse('star', 0.2, { times: 2 })) },
};

export const sets: SkeletonSet[] = [
  { bundle: 'clan', skeletons: { level_crown: crown } },
  { bundle: 'clans_cup_icon', skeletons: { clans_cup_icon_json: trophy } },
];
