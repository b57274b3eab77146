/*
 * Lets six sparkles rise one after another at fixed places, tied to their moves by the index in
 * the part's name.
 */
import * as k from '../drawings/kit.ts';
import { rise } from './moves.ts';
import { type Rig, softly } from './rig.ts';

export const bundle = 'tile_shop';

/**
 * Position and size of each sparkle. The order sets the start: the sixth begins at 3.2 and ends at
 * 4.0, within the 4.2 seconds, while a seventh would last until 4.62.
 */
const PLACES = [
  [-104, -52, 24],
  [88, -78, 19],
  [-46, 62, 17],
  [112, 24, 25],
  [8, -96, 16],
  [42, 44, 20],
] as const;

/** Light plays over what is for sale. */
const sparkles: Rig = {
  size: [320, 260],
  parts: Object.fromEntries(
    PLACES.map(([x, y, r], index) => [
      `spark${index}`,
      { at: [x, y] as const, art: k.sparkle(r, 'cream'), hidden: true },
    ]),
  ),
  animations: {
    animation: softly(
      4.2,
      PLACES.map((_, index) =>
        rise(`spark${index}`, { at: 0.1 + index * 0.62, length: 0.8, height: 14, turn: 45 }),
      ),
    ),
  },
};

export const skeletons = { shop_sparkles_large_json: sparkles };
