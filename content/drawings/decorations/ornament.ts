import type { PageId } from '../../../src/units/families/Family.ts';
import { boundsOf } from '../bounds.ts';
import type { Drawing, DrawingSet } from '../Drawing.ts';
import * as k from '../kit.ts';

/** Stands or floats on its cell: its art counts from the cell's middle, which is the middle of the picture, too. */
export function ornament(...content: k.Art[]): Drawing {
  const text = k.art(content);
  const { left, top, right, bottom } = boundsOf(text);
  return k.icon(2 * Math.ceil(Math.max(-left, right) + 2), 2 * Math.ceil(Math.max(-top, bottom) + 2), text);
}

/** The board asks for each by a bundle of its own. */
export const ornamentSets = (ornaments: Record<string, Drawing>, page: PageId = 'main'): DrawingSet[] =>
  Object.entries(ornaments).map(([code, drawing]) => ({
    bundle: `decorator_${code}`,
    injectTo: [page === 'main' ? 'tiles' : `tiles_${page}`],
    frames: { [`decorator_${code}`]: drawing },
  }));
