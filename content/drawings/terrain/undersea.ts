import * as k from '../kit.ts';
import { dunes, paved, seabed } from './Ground.ts';
import type { Terrain } from './tiles.ts';

const shallow = k.shade(k.calm(k.mix('water', 'sand', 0.52), 0.9), 0.02);
const trodden = k.shade(k.calm(k.mix('sand', 'water', 0.22), 0.9), 0.08);
const deep = k.shade(k.calm(k.mix('plum', 'slate', 0.45), 0.72), 0.06);
const pavement = k.shade(k.calm(k.mix('slate', 'violet', 0.3), 0.7), 0.12);

/** Sand under clear water: the sun still draws its nets on it. */
export const undersea = {
  sea: { deep: k.mix('sea', 'teal', 0.3), shallow: 'water', foam: 'ice', isBelow: true },
  light: 'cream',
  grounds: {
    green: {
      tone: shallow,
      rim: k.mix('sand', 'cream', 0.3),
      fringe: 4,
      cliff: k.mix('slate', 'teal', 0.4),
      stones: k.mix('coral', 'sand', 0.4),
      ...seabed(shallow, 'pine', 'coral'),
    },
    /** Paths: who walks there keeps the weeds away. */
    sand: {
      tone: trodden,
      rim: k.mix('sand', 'cream', 0.5),
      fringe: 0,
      cliff: k.mix('slate', 'teal', 0.4),
      stones: k.mix('coral', 'sand', 0.4),
      ...dunes(trodden, 'coral'),
    },
  },
} satisfies Terrain;

/** Where no sun comes: what glows there lives. */
export const undersea2 = {
  sea: {
    deep: k.mix('night', 'ink', 0.3),
    shallow: k.mix('night', 'sea', 0.5),
    foam: 'lilac',
    isBelow: true,
  },
  light: 'lilac',
  grounds: {
    green: {
      tone: deep,
      rim: k.mix('lilac', 'water', 0.4),
      fringe: 5,
      cliff: k.mix('night', 'plum', 0.4),
      stones: k.mix('water', 'violet', 0.4),
      ...seabed(deep, 'plum', 'mint'),
    },
    /** Paths of a town that has sunk. */
    sand: {
      tone: pavement,
      rim: k.mix('lilac', 'water', 0.4),
      fringe: 0,
      cliff: k.mix('night', 'plum', 0.4),
      stones: k.mix('water', 'violet', 0.4),
      ...paved(pavement, k.mix('slate', 'violet', 0.4)),
    },
  },
} satisfies Terrain;
