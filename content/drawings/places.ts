import type { DrawingSet } from './Drawing.ts';
import * as k from './kit.ts';

const { at } = k;

/** Where chests stand in their window: two who would like to know what is in them look on. */
const clearing = k.icon(
  820,
  440,
  k.scenery(820, 440, {
    on: [
      at(-262, 92, k.critter(112, 'honey', { mood: 'laughing' })),
      at(258, 96, [
        k.critter(104, 'milk', { ears: 'long', belly: 'rose', tail: false }),
        at(-52, 14, k.critter(62, 'clay', { ears: 'round', mood: 'laughing' })),
      ]),
    ],
  }),
);

export const sets: DrawingSet[] = [{ bundle: 'windows', frames: { place_clearing: clearing } }];
