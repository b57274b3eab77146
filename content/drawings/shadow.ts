import { type Block, corners, iso } from './iso.ts';
import { art, radial, times } from './paint.ts';
import { palette } from './palette.ts';
import { ellipse, moved, poly } from './shapes.ts';

/** The foot of something square, in cells. */
export type Foot = Pick<Block, 'u' | 'v' | 'w' | 'd'>;

const LAYERS = 7;

/**
 * Soft contact shadow on the ground under a thing. The light comes from the upper left, so it falls to the lower right.
 * Round things give the middle and the size of their foot, square ones the foot itself: `shadow({ w: 0.6, d: 0.6 })`.
 */
export function shadow(foot: Foot, opacity?: number): string;
export function shadow(x: number, y: number, rx: number, ry?: number, opacity?: number): string;
export function shadow(first: Foot | number, ...rest: (number | undefined)[]): string {
  if (typeof first === 'object') return squareShadow(first, rest[0]);
  const [y = 0, rx = 0, ry = rx * 0.5, opacity = 0.42] = rest;
  return radial(ellipse(first + rx * 0.12, y + ry * 0.12, rx, ry), [
    { at: 0, color: palette.dusk.base, opacity },
    { at: 0.62, color: palette.dusk.base, opacity: opacity * 0.74 },
    { at: 1, color: palette.dusk.base, opacity: 0 },
  ]);
}

/** Layers that grow away from the light, so that it is darkest where thing and ground touch. */
function squareShadow(foot: Foot, opacity = 0.5): string {
  const { w, d } = foot;
  const reach = Math.min(0.2, (w + d) * 0.08);
  const layer = 1 - (1 - opacity) ** (1 / LAYERS);
  return art(
    times(LAYERS, (index) => {
      const part = (index + 1) / LAYERS;
      const { left, front, right, back } = corners({ ...foot, h: 0 }, reach * 0.34 * part).foot;
      const [dx] = iso(reach * 0.5 * part, -reach * 0.5 * part);
      const shape = moved(poly([left, front, right, back], 4 + 14 * part), dx, dx * 0.3);
      return `<path class="soft" d="${shape.d}" fill="${palette.dusk.base}" opacity="${layer.toFixed(3)}"/>`;
    }),
  );
}
