import type { Drawing, DrawingSet } from './Drawing.ts';

/**
 * A family's pictures from the first stage to the last, for `sets` of a module in `units/`. They make up the
 * bundle "unit_" + code, which the main board's bundle carries unless others are named.
 */
export const family = (code: string, stages: Drawing[], injectTo: string[] = ['game']): DrawingSet => ({
  bundle: `unit_${code}`,
  injectTo,
  frames: Object.fromEntries(stages.map((drawing, index) => [`unit_${code}${index + 1}`, drawing])),
});

/** A drawing whose foot point has a settled place in the picture: parts of its width and, from below, height. */
export const anchored = (anchorX: number, anchorY: number, drawing: Drawing): Drawing => ({
  ...drawing,
  foot: { x: drawing.width * anchorX, y: drawing.height * (1 - anchorY) },
});
