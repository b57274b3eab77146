/*
 * Keeps one drawing per stone in a table and reuses it at three sizes: scaled to 0.62 in the tree,
 * to 0.4 for the two in the basket, and unscaled as the sole unit of a family. The keys double as
 * those families' codes, so a renamed key changes the exports too.
 */
import * as k from '../../kit.ts';

const { at, iso, moving, shadow, unit } = k;

/** Cut stones; each colour has an outline of its own. */
const gems = {
  match3green: k.faceted(
    k.around(4, 0, 0, 33, 33, 45).flatMap(([x, y]): k.Point[] =>
      x * y > 0
        ? [
            [x, y * 0.5],
            [x * 0.5, y],
          ]
        : [
            [x * 0.5, y],
            [x, y * 0.5],
          ],
    ),
    'leaf',
  ),
  match3yellow: k.faceted(k.around(3, 0, 6, 36), 'gold'),
  match3pink: k.body(k.heart(0, 0, 29), 'pink', { gloss: true }),
  match3red: k.faceted(k.around(4, 0, 0, 30, 36), 'red'),
  match3purple: k.body(k.drop(0, 9, 23), 'violet', { gloss: true }),
};

/**
 * Negative y is upwards. The tree hands moving a second point 20 above the stone's middle, so the
 * yellow one at (-58, -104) gets [-58, -124].
 */
const hanging: [gem: keyof typeof gems, x: number, y: number][] = [
  ['match3yellow', -58, -104],
  ['match3pink', -20, -152],
  ['match3green', 36, -140],
  ['match3red', 62, -96],
  ['match3purple', 4, -98],
];

/** A tree that bears them. */
const garden = unit(
  shadow({ w: 1.6, d: 1.6 }),
  k.plot(1.6, 'stone', 'grass'),
  at(0, -6, [
    k.tree(206, 190),
    hanging.map(([gem, x, y]) => moving('gem', at(x, y, gems[gem], { scale: 0.62 }), [x, y - 20])),
  ]),
  at(...iso(-0.5, 0.5, 12), k.bush(46, 34, 'leaf')),
  at(...iso(0.56, -0.5, 12), k.bush(40, 30, 'leaf')),
  at(
    ...iso(0.4, 0.5, 12),
    k.basket(48, 'straw', [
      at(-9, -8, gems.match3pink, { scale: 0.4 }),
      at(10, -8, gems.match3yellow, { scale: 0.4 }),
    ]),
  ),
);

export const sets = [
  k.family('match3factory', [garden]),
  ...Object.entries(gems).map(([code, gem]) =>
    k.family(code, [unit(shadow(0, 10, 34, 16), at(0, -24, gem))]),
  ),
];
