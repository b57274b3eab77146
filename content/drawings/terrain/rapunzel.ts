/*
 * Makes two terrains from one recipe, which differ only in the colours of the sky and in `depth`.
 * Both set `isAir`, so wisps take the place of waves. The first ground listed, purple, is the one
 * `terrainSets` takes for the stand of a page other than main.
 */
import * as k from '../kit.ts';
import { meadow, terrace } from './Ground.ts';
import type { Terrain } from './tiles.ts';

/** Gardens on the rocks around a tower that stands higher than the clouds. */
const gardens = (sky: k.ColorName, light: k.ColorName, depth: number) => {
  // The rims are shaded from the finished tones, so `depth` reaches them too.
  const lavender = k.shade(k.calm(k.mix('lilac', 'violet', 0.4), 0.72), depth);
  // The flags get 0.1 on top of `depth`: 0.1 for `rapunzel`, and 0 for `rapunzel2` with its depth
  // of -0.1.
  const flags = k.shade(k.calm(k.mix('cloth', 'stone', 0.3), 0.9), depth + 0.1);
  const lawn = k.shade(k.calm(k.mix('grass', 'mint', 0.3), 0.8), depth);
  const rock = k.shade(k.mix('stone', 'rose', 0.34), depth);
  const bed = k.shade(k.mix('cloth', 'rose', 0.2), depth);
  return {
    sea: {
      deep: k.mix(sky, light, 0.4),
      shallow: k.mix(light, 'milk', 0.6),
      foam: k.mix(light, 'milk', 0.8),
      isAir: true,
    },
    light: 'cream',
    grounds: {
      purple: {
        tone: lavender,
        rim: k.shade(lavender, 0.16),
        fringe: 5,
        cliff: rock,
        stones: bed,
        ...meadow(lavender, 'cream', 'rose'),
      },
      blue: {
        tone: flags,
        rim: k.shade(flags, 0.3),
        fringe: 0,
        cliff: rock,
        stones: bed,
        ...terrace(flags, 'rose'),
      },
      green: {
        tone: lawn,
        rim: k.shade(lawn, 0.16),
        fringe: 6,
        cliff: rock,
        stones: bed,
        ...meadow(lawn, 'milk', 'coral'),
      },
    },
  } satisfies Terrain;
};

/** In the first light of the morning. */
export const rapunzel = gardens('sky', 'rose', 0);
/** When the first stars are out. */
export const rapunzel2 = gardens('violet', 'flame', -0.1);
