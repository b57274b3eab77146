/*
 * Makes a horned helmet and a pickaxe and exports them by the names of the worker's parts.
 */
import * as k from '../../kit.ts';

const { at, body, path } = k;

/**
 * Horns come first so that the cap hides their roots, and the fur last to cover the rim. Shape and
 * horns grow with r, but the fur stays 15 wide.
 */
const cap = (r: number) =>
  at(0, -r * 0.34, [
    [-1, 1].map((side) =>
      at(side * r * 0.78, -r * 0.52, k.dragonHorn(r * 0.95, 'cream', 0.45), {
        flip: side < 0,
        rotate: side * 42,
      }),
    ),
    body(
      path(
        `M${-r * 1.04} 0C${-r * 1.1} ${-r * 1.24} ${r * 1.1} ${-r * 1.24} ${r * 1.04} 0C${r * 0.4} ${r * 0.12} ${-r * 0.4} ${r * 0.12} ${-r * 1.04} 0Z`,
      ),
      'slate',
      { gloss: true, on: at(0, r * 0.1, k.scales('slate', r * 2.4, r * 1.2, 15)) },
    ),
    k.furTrim(
      [
        [-r * 1.02, r * 0.02],
        [0, -r * 0.12],
        [r * 1.02, r * 0.02],
      ],
      15,
      'tan',
    ),
  ]);

/** What the worker puts on in the dragons' land, by the parts of his figure. */
export const ridersWear: Record<string, k.Art> = {
  helmet: cap(43),
  hammer: at(-2, 20, k.pickaxe(80, 'copper', 'timber'), { rotate: -14 }),
};
