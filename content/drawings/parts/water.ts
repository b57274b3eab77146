import { type Art, flat, stroke, times, unit } from '../paint.ts';
import { circle, ellipse, type Shape } from '../shapes.ts';

/** The water behind something that floats. */
export const wake = (rx: number, ry = rx * 0.42) => [
  flat(ellipse(0, 0, rx * 1.22, ry * 1.22), 'sea', 'dark', 0.28),
  stroke(ellipse(0, 0, rx, ry), 'ice', 4, 'light', 0.8),
];

/** What closes over its foot. */
export const foam = (rx: number, ry = rx * 0.42) => {
  const puffs = Math.max(7, Math.round(rx / 7));
  const front: Shape = { d: `M${-rx} 0A${rx} ${ry} 0 0 0 ${rx} 0`, x: -rx, y: 0, w: rx * 2, h: ry };
  return [
    stroke(front, 'water', 17, 'base'),
    stroke(front, 'ice', 10, 'light'),
    times(puffs, (index) => {
      const angle = ((index + 0.5) / puffs) * Math.PI;
      const size = [9, 6.5, 8, 10, 7][index % 5]!;
      return flat(circle(-Math.cos(angle) * rx, Math.sin(angle) * ry + 2, size), 'milk', 'light');
    }),
  ];
};

/** A unit that floats in water of its own, so wide to either side. */
export const floating = (width: number, ...content: Art[]) =>
  unit(wake(width, 6 + width * 0.28), content, foam(width, 6 + width * 0.28));
