/*
 * Draws a crescent from two arcs of 15 points each, out along radius r from 0 to 2.5 radians and
 * back along an inner curve, once broad and faint, once thin and bright.
 */
import * as k from '../../drawings/kit.ts';

/** A crescent of wind with light at its tip, seen from above. */
export const gust = (r: number, paint: k.Paint) => {
  const arc = (radius: number, from: number, to: number) =>
    Array.from({ length: 15 }, (_, index): k.Point => {
      const angle = from + ((to - from) * index) / 14;
      return [Math.cos(angle) * radius, Math.sin(angle) * radius];
    });
  const crescent = (thick: number) =>
    k.poly([
      ...arc(r, 0, 2.5),
      ...Array.from({ length: 15 }, (_, index): k.Point => {
        const part = 1 - index / 14;
        // The sine runs from pi down to a tenth of pi, so the thickness is nil at 2.5 radians and
        // still 0.31 of thick at angle 0.
        const inner = r - thick * Math.sin(Math.PI * Math.min(1, part * 0.9 + 0.1));
        return [Math.cos(2.5 * part) * inner, Math.sin(2.5 * part) * inner];
      }),
    ]);
  return [k.flat(crescent(24), paint, 'light', 0.5), k.flat(crescent(11), 'milk', 'shine', 0.95)];
};
