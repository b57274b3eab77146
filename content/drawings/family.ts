import type { Drawing, DrawingSet } from './Drawing.ts';
import { at } from './paint.ts';

/**
 * A family's pictures from the first stage to the last, for `sets` of a module in `units/`. They make up the
 * bundle "unit_" + code, which comes when the player is about to see the family.
 */
export const family = (code: string, stages: Drawing[]): DrawingSet => ({
  bundle: `unit_${code}`,
  frames: Object.fromEntries(stages.map((drawing, index) => [`unit_${code}${index + 1}`, drawing])),
});

/** A drawing whose foot point has a settled place in the picture: parts of its width and, from below, height. */
export const anchored = (anchorX: number, anchorY: number, drawing: Drawing): Drawing => ({
  ...drawing,
  foot: { x: drawing.width * anchorX, y: drawing.height * (1 - anchorY) },
});

/** The same for a drawing that stands on its foot already: free space is added until the place is right. */
export function spaced(anchorX: number, anchorY: number, drawing: Drawing): Drawing {
  const { x, y } = drawing.foot!;
  const width = Math.ceil(Math.max(x / anchorX, (drawing.width - x) / (1 - anchorX)));
  const height = Math.ceil(Math.max(y / (1 - anchorY), (drawing.height - y) / anchorY));
  const foot = { x: width * anchorX, y: height * (1 - anchorY) };
  return { ...drawing, width, height, svg: at(foot.x - x, foot.y - y, drawing.svg), foot };
}

/** The whole drawing smaller or larger: to keep the footing of a rich one within its cell. */
export const scaled = (scale: number, drawing: Drawing): Drawing => ({
  ...drawing,
  width: Math.ceil((drawing.width * scale) / 2) * 2,
  height: Math.ceil((drawing.height * scale) / 2) * 2,
  svg: at(0, 0, drawing.svg, { scale }),
  ...(drawing.foot && { foot: { x: drawing.foot.x * scale, y: drawing.foot.y * scale } }),
});
