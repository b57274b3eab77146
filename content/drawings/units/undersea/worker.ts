import * as k from '../../kit.ts';
import { brass } from './parts.ts';

const { at, body, path, stroke, tube } = k;

/** The upper half of a diver's helmet: he has to breathe, and to talk. */
export const halfHelmet = (r: number) =>
  at(0, -r * 0.3, [
    tube(
      [
        [r * 0.96, r * 0.5],
        [r * 1.22, r * 0.1],
        [r * 1.2, -r * 1.1],
      ],
      'red',
      r * 0.17,
    ),
    body(
      path(
        `M${-r * 1.1} ${r * 0.1}C${-r * 1.2} ${-r * 1.34} ${r * 1.2} ${-r * 1.34} ${r * 1.1} ${r * 0.1}C${r * 0.5} ${-r * 0.16} ${-r * 0.5} ${-r * 0.16} ${-r * 1.1} ${r * 0.1}Z`,
      ),
      brass,
      { gloss: true, on: stroke(k.line([0, -r * 1.3], [0, r]), brass, 3.4) },
    ),
    k.band(
      k.curve([
        [-r * 1.08, r * 0.06],
        [0, -r * 0.12],
        [r * 1.08, r * 0.06],
      ]),
      brass,
      9,
    ),
    at(0, -r * 0.52, [
      body(k.circle(0, 0, r * 0.3), 'cream', { line: 3 }),
      k.flat(k.circle(0, 0, r * 0.17), 'lemon', 'light'),
    ]),
  ]);

/** What the worker puts on under the sea, by the parts of his figure. */
export const diversWear: Record<string, k.Art> = {
  helmet: halfHelmet(43),
  hammer: at(-2, 20, k.pickaxe(80, 'coral', 'wood'), { rotate: -14 }),
};
