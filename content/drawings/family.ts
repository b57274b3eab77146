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

/** The whole drawing smaller or larger: to keep the footing of a rich one within its cell. */
export const scaled = (scale: number, drawing: Drawing): Drawing => ({
  ...drawing,
  width: Math.ceil((drawing.width * scale) / 2) * 2,
  height: Math.ceil((drawing.height * scale) / 2) * 2,
  svg: at(0, 0, drawing.svg, { scale }),
  ...(drawing.foot && { foot: { x: drawing.foot.x * scale, y: drawing.foot.y * scale } }),
});
