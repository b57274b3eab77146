import * as k from '../kit.ts';
import { moor, paved } from './Ground.ts';
import type { Terrain } from './tiles.ts';

const turf = k.shade(k.calm(k.mix('plum', 'slate', 0.4), 0.7), -0.2);
const path = k.shade(k.calm(k.mix('slate', 'lilac', 0.4), 0.7), -0.06);
const rock = k.mix('night', 'slate', 0.35);

/** A moor by night around a village that nobody has measured, in water as black as ink. */
export const halloween = {
  sea: {
    deep: k.mix('dusk', 'teal', 0.3),
    shallow: k.mix('teal', 'mint', 0.25),
    foam: 'mint',
  },
  light: 'rose',
  grounds: {
    purple: {
      tone: turf,
      rim: k.mix('moss', 'slate', 0.4),
      fringe: 6,
      cliff: rock,
      stones: k.mix('slate', 'lilac', 0.3),
      ...moor(turf, k.mix('moss', 'slate', 0.5), k.mix('plum', 'lilac', 0.35)),
    },
    /** Paths between the houses. */
    sand: {
      tone: path,
      rim: k.shade(path, 0.2),
      fringe: 0,
      cliff: rock,
      stones: k.mix('slate', 'plum', 0.5),
      ...paved(path, k.mix('slate', 'night', 0.25)),
    },
  },
} satisfies Terrain;
