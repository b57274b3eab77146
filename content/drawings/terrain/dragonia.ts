/*
 * Sets the colours of one board's sea, light and grounds, once when the module loads. Each
 * ground's tone is also the first argument of the helper spread into it, so what lies on the
 * ground follows a change of its tone. `satisfies` checks the shape yet keeps the exact keys, so
 * the travel book can read `dragonia.grounds.green`.
 */
import * as k from '../kit.ts';
import { crust, moor, paved } from './Ground.ts';
import type { Terrain } from './tiles.ts';

const earth = k.shade(k.calm(k.mix('clay', 'copper', 0.4), 0.66), 0.06);
const ash = k.mix('cloth', 'sand', 0.3);
const lava = k.mix('slate', 'ink', 0.4);
/**
 * Cliff of all three grounds, so the land breaks off in one rock.
 */
const basalt = k.mix('slate', 'plum', 0.5);

/** Highlands of heather and dark rock in the evening, over a deep sea. */
export const dragonia = {
  sea: {
    deep: k.mix('sea', 'ink', 0.4),
    shallow: k.mix('teal', 'mint', 0.4),
    foam: 'cream',
  },
  light: 'honey',
  grounds: {
    green: {
      tone: earth,
      rim: k.mix('straw', 'honey', 0.25),
      fringe: 6,
      cliff: basalt,
      stones: k.mix('flame', 'copper', 0.3),
      ...moor(earth, k.mix('straw', 'honey', 0.3), k.mix('berry', 'lilac', 0.4)),
    },
    /** Paths. */
    sand: {
      tone: ash,
      rim: k.shade(ash, 0.2),
      fringe: 0,
      cliff: basalt,
      stones: k.mix('slate', 'plum', 0.5),
      ...paved(ash, k.mix('stone', 'rose', 0.3)),
    },
    /** Around the volcano. */
    purple: {
      tone: lava,
      rim: k.shade(lava, -0.16),
      fringe: 3,
      cliff: basalt,
      stones: 'flame',
      ...crust(lava, 'flame'),
    },
  },
} satisfies Terrain;
