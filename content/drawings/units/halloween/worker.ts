import * as k from '../../kit.ts';
import { bone } from './parts.ts';

const { at, body, path } = k;

/** Half a pumpkin with a stem, for a head of radius `r`. */
export const pumpkinCap = (r: number) =>
  at(0, -r * 0.3, [
    k.tube(path(`M0 ${-r * 0.9}Q${r * 0.02} ${-r * 1.2} ${r * 0.28} ${-r * 1.24}`), 'moss', r * 0.19),
    k.bodies(
      [
        k.ellipse(-r * 0.62, -r * 0.4, r * 0.46, r * 0.54),
        k.ellipse(r * 0.62, -r * 0.4, r * 0.46, r * 0.54),
        k.ellipse(-r * 0.28, -r * 0.48, r * 0.46, r * 0.56),
        k.ellipse(r * 0.28, -r * 0.48, r * 0.46, r * 0.56),
      ],
      'flame',
    ),
    body(
      path(
        `M${-r * 1.06} ${-r * 0.1}L${-r * 0.78} ${r * 0.16}L${-r * 0.5} ${-r * 0.06}L${-r * 0.2} ${r * 0.12}L${r * 0.1} ${-r * 0.08}L${r * 0.4} ${r * 0.12}L${r * 0.7} ${-r * 0.06}L${r * 1.06} ${-r * 0.1}C${r * 0.5} ${-r * 0.34} ${-r * 0.5} ${-r * 0.34} ${-r * 1.06} ${-r * 0.1}Z`,
      ),
      'flame',
      { line: 3 },
    ),
  ]);

/** What the worker puts on in the haunted village, by the parts of his figure. */
export const nightWear: Record<string, k.Art> = {
  helmet: pumpkinCap(43),
  hammer: at(
    -2,
    20,
    [
      bone(74, 8),
      body(path('M-42 -50C-30 -88 30 -88 42 -50C20 -70 -20 -70 -42 -50Z'), 'silver', { gloss: true }),
    ],
    { rotate: -14 },
  ),
};
