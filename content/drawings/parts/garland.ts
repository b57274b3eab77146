/*
 * Builds a ragged band as SVG markup around a list of points, and computes such a list for
 * something that sags between two ends. The result of hang can serve as the way of firGarland.
 */
import { art, body, stroke } from '../paint.ts';
import type { Paint } from '../palette.ts';
import { line, type Point, poly } from '../shapes.ts';

/** A jagged string of fir along the way, thinner towards both ends. */
export function firGarland(way: Point[], thickness: number, paint: Paint = 'pine'): string {
  const side = (sign: number): Point[] =>
    way.flatMap(([x, y], index) => {
      // An end stands in for its own missing neighbour. Neighbours must not coincide, as a length
      // of 0 gives NaN.
      const [fromX, fromY] = way[Math.max(0, index - 1)]!;
      const [toX, toY] = way[Math.min(way.length - 1, index + 1)]!;
      const length = Math.hypot(toX - fromX, toY - fromY);
      const [dx, dy] = [(toX - fromX) / length, (toY - fromY) / length];
      const half = (thickness / 2) * (index === 0 || index === way.length - 1 ? 0.4 : 1);
      const out = (part: number, ahead: number): Point => [
        x - dy * sign * half * part + dx * ahead,
        y + dx * sign * half * part + dy * ahead,
      ];
      // Two points for each point of the way make the teeth: with thickness 20 they lie 6.2 and
      // then 12.5 off the middle line.
      return [out(0.62, -thickness * 0.12), out(1.25, thickness * 0.26)];
    });
  // The second side runs backwards, so the outline goes round once instead of crossing itself.
  const shape = poly([...side(1), ...side(-1).reverse()], 0.8);
  const needles = way.slice(1, -1).map(([x, y], index) => {
    const slant = index % 2 ? 0.3 : -0.3;
    return line([x - thickness * 0.22, y - thickness * slant], [x + thickness * 0.16, y]);
  });
  return art(
    body(shape, paint, { line: 3 }),
    needles.map((needle) => stroke(needle, 'leaf', thickness * 0.16, 'light')),
  );
}

/** Hangs between the points, which lie so far apart that it sags by a part of that. */
export function hang(from: Point, to: Point, sag: number, step = 7): Point[] {
  const count = Math.max(3, Math.round(Math.hypot(to[0] - from[0], to[1] - from[1]) / step));
  // The factor 4 * part * (1 - part) is 0 at both ends and 1 halfway, so only the middle drops by
  // the full sag; y grows downwards.
  return Array.from({ length: count + 1 }, (_, index) => {
    const part = index / count;
    return [
      from[0] + (to[0] - from[0]) * part,
      from[1] + (to[1] - from[1]) * part + 4 * sag * part * (1 - part),
    ];
  });
}
