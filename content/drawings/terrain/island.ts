/*
 * Sets the colours of a board with five grounds, in a sea with neither `isAir` nor `isBelow`, so
 * that it gets surf and waves. Each tone is made first and used twice, as the ground itself and as
 * the base of its details.
 */
import * as k from '../kit.ts';
import { dunes, meadow, snowfield } from './Ground.ts';
import type { Terrain } from './tiles.ts';

const grass = k.calm(k.mix('grass', 'leaf', 0.2), 0.95);
const beach = k.shade(k.mix('sand', 'straw', 0.2), 0.04);
const snow = k.mix('ice', 'milk', 0.56);
const heather = k.mix('lilac', 'milk', 0.14);
const moss = k.mix('mint', 'teal', 0.42);

/**
 * The keys of `grounds` become part of bundle and frame names, such as `cliff_green`, so renaming
 * one changes what a board has to ask for. Fringe 0 gives the sand a straight rim, but where it
 * lies over another ground its edge still swings by 2.
 */
export const island = {
  sea: {
    deep: k.mix('water', 'sea', 0.56),
    shallow: k.mix('water', 'mint', 0.6),
    foam: 'ice',
  },
  light: k.mix('lemon', 'cream', 0.25),
  grounds: {
    green: {
      tone: grass,
      rim: k.mix('grass', 'leaf', 0.08),
      fringe: 5,
      cliff: k.mix('earth', 'clay', 0.4),
      stones: k.mix('earth', 'stone', 0.55),
      ...meadow(grass, 'cream', 'rose'),
    },
    sand: {
      tone: beach,
      rim: k.shade(beach, 0.2),
      fringe: 0,
      cliff: k.mix('straw', 'clay', 0.4),
      stones: k.mix('straw', 'clay', 0.1),
      ...dunes(beach, 'coral'),
    },
    ice: {
      tone: snow,
      rim: k.mix('milk', 'ice', 0.2),
      fringe: 4,
      cliff: k.mix('ice', 'water', 0.5),
      stones: k.mix('ice', 'sky', 0.4),
      ...snowfield(snow),
    },
    purple: {
      tone: heather,
      rim: k.mix('lilac', 'violet', 0.1),
      fringe: 5,
      cliff: k.mix('plum', 'slate', 0.4),
      stones: k.mix('plum', 'lilac', 0.45),
      ...meadow(heather, 'lemon', 'milk'),
    },
    blue: {
      tone: moss,
      rim: k.mix('mint', 'teal', 0.24),
      fringe: 5,
      cliff: k.mix('slate', 'teal', 0.3),
      stones: k.mix('slate', 'ice', 0.4),
      ...meadow(moss, 'milk', 'lemon'),
    },
  },
} satisfies Terrain;
