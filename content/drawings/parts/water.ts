import { type Art, art, flat, stroke, times, unit } from '../paint.ts';
import { cloud, curve, ellipse, type Point } from '../shapes.ts';

/** Where something comes out of the water. */
export const surf = (x: number, y: number, rx: number, ry = rx * 0.34): string =>
  art(
    times(5, (index) => {
      const size = 1.5 - index * 0.1;
      return flat(ellipse(x, y, rx * size, ry * size), 'mint', 'light', 0.1);
    }),
    stroke(ellipse(x + 2, y + 2, rx * 1.16, ry * 1.2), 'ice', 2.6, 'light', 0.45),
    stroke(cloud(x, y, rx * 1.02, ry * 1.04, 9, 0.18), 'milk', 3, 'shine', 0.75),
  );

/** Laps over the foot of what stands in the water. */
export const lap = (x: number, y: number, rx: number, ry = rx * 0.42): string => {
  const line = curve(
    [0, 0.125, 0.25, 0.375, 0.5, 0.625, 0.75, 0.875, 1].map(
      (part, index): Point => [
        x - rx * Math.cos(Math.PI * part),
        y + ry * Math.sin(Math.PI * part) + (index % 2 ? 2 : 0),
      ],
    ),
  );
  return art(stroke(line, 'ice', 8, 'light', 0.6), stroke(line, 'milk', 4, 'shine', 0.95));
};

/** A unit that floats in water of its own, so wide to either side. */
export const floating = (width: number, ...content: Art[]) => {
  const depth = 6 + width * 0.28;
  return unit(surf(0, 0, width, depth), content, lap(0, 0, width, depth));
};
