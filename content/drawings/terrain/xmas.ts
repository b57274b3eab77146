import * as k from '../kit.ts';
import { paved, snowfield } from './Ground.ts';
import type { Terrain } from './tiles.ts';

const snow = k.shade(k.calm(k.mix('sky', 'slate', 0.22), 0.8), 0.02);
const trodden = k.shade(k.calm(k.mix('lilac', 'ice', 0.55), 0.5), -0.03);
const rock = k.mix('slate', 'sea', 0.3);

/** Snow in the blue hour, so that everything warm shines on it, between arms of a frozen sea. */
export const xmas = {
  sea: {
    deep: k.calm(k.mix('sea', 'night', 0.5), 0.88),
    shallow: k.mix('water', 'sky', 0.3),
    foam: 'ice',
  },
  light: 'milk',
  grounds: {
    ice: {
      tone: snow,
      rim: k.shade(snow, 0.45),
      fringe: 4,
      cliff: rock,
      stones: k.mix('slate', 'ice', 0.3),
      ...snowfield(snow),
    },
    /** Where many feet have trodden a path. */
    sand: {
      tone: trodden,
      rim: k.shade(trodden, 0.3),
      fringe: 0,
      cliff: rock,
      stones: 'slate',
      ...paved(trodden, k.mix('stone', 'slate', 0.5)),
    },
  },
} satisfies Terrain;
