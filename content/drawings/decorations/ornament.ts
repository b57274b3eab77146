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
export const ornamentSets = (ornaments: Record<string, Drawing>): DrawingSet[] =>
  Object.entries(ornaments).map(([code, drawing]) => ({
    bundle: `decorator_${code}`,
    injectTo: ['tiles'],
    frames: { [`decorator_${code}`]: drawing },
  }));

/** Where something comes out of the water. */
export const surf = (x: number, y: number, rx: number, ry = rx * 0.34): string =>
  k.art(
    k.times(5, (index) => {
      const size = 1.5 - index * 0.1;
      return k.flat(k.ellipse(x, y, rx * size, ry * size), 'mint', 'light', 0.1);
    }),
    k.stroke(k.ellipse(x + 2, y + 2, rx * 1.16, ry * 1.2), 'ice', 2.6, 'light', 0.45),
    k.stroke(k.cloud(x, y, rx * 1.02, ry * 1.04, 9, 0.18), 'milk', 3, 'shine', 0.75),
  );

/** Laps over the foot of what stands in the water. */
export const lap = (x: number, y: number, rx: number, ry = rx * 0.42): string => {
  const line = k.curve(
    [0, 0.125, 0.25, 0.375, 0.5, 0.625, 0.75, 0.875, 1].map(
      (part, index): k.Point => [
        x - rx * Math.cos(Math.PI * part),
        y + ry * Math.sin(Math.PI * part) + (index % 2 ? 2 : 0),
      ],
    ),
  );
  return k.art(k.stroke(line, 'ice', 8, 'light', 0.6), k.stroke(line, 'milk', 4, 'shine', 0.95));
};
