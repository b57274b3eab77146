import type { Drawing, DrawingSet } from '../Drawing.ts';
import * as k from '../kit.ts';
import { standGround } from '../standGround.ts';
import { commonEdges, edges } from './edges.ts';
import type { Ground } from './Ground.ts';
import { type Sea, sea as seaFrames } from './sea.ts';

const { flat } = k;

/** The level ground of a cell. It reaches a little over its edges, or seams would show. */
function level({ tone, details }: Ground, index: 0 | 1): Drawing {
  const shape = k.poly([
    [-4, 50],
    [87, -2.3],
    [178, 50],
    [87, 102.3],
  ]);
  return k.picture(184, 106, k.at(5, 3, [flat(shape, tone), k.clip(shape, details[index])]));
}

/** What the build spreads over the ground, flat and larger than a cell. */
const patch = (reach: number, content: k.Art): Drawing =>
  k.icon(Math.ceil(174 * reach), Math.ceil(100 * reach), content);

const frames = (ground: Ground): Record<string, Drawing> => ({
  green_ground_1: level(ground, 0),
  green_ground_2: level(ground, 1),
  patch1: patch(2, ground.patches[0]),
  patch2: patch(3, ground.patches[1]),
  ...edges(ground),
});

/** The water and the grounds of a board, by the names of `TERRAINS`. */
export interface Terrain {
  sea: Sea;
  /** What shines on raised ground. */
  light: k.Paint;
  grounds: Readonly<Record<string, Ground>>;
}

/** All pictures of them, in the bundles in which a board looks for them. */
export function terrainSets({ sea, light, grounds }: Terrain, page: string): DrawingSet[] {
  const bundle = page === 'main' ? 'tiles' : `tiles_${page}`;
  const first = Object.values(grounds)[0]!;
  return [
    { bundle, frames: { ...seaFrames(sea), ...commonEdges(sea, light) } },
    // The island's own is wanted before its tiles.
    ...(page === 'main' ? [] : [{ bundle, frames: { stand_ground: standGround(first.tone, first) } }]),
    ...Object.entries(grounds).map(([name, ground]) => ({
      bundle: `${bundle}_${name}`,
      injectTo: [bundle],
      frames: Object.fromEntries(
        Object.entries(frames(ground)).map(([frame, drawing]) => [`${frame}_${name}`, drawing]),
      ),
    })),
  ];
}
