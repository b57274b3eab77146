import * as k from '../../kit.ts';

const { at, body, path, stroke } = k;

/** For a head of radius `r`: a straw hat with roses. */
const strawHat = (r: number) =>
  at(0, -r * 0.12, [
    k.hats.straw(r * 0.94, 'straw', 'teal'),
    [
      [-0.56, -0.66, 0.2],
      [-0.2, -0.56, 0.24],
    ].map(([x, y, size]) => at(x! * r, y! * r, k.rose(size! * r, 'pink'))),
  ]);

/** A cap of leather with goggles on it. */
const mechanicsCap = (r: number) =>
  at(0, -r * 0.26, [
    body(
      path(
        `M${-r * 1.04} ${r * 0.04}C${-r * 1.12} ${-r * 1.2} ${r * 1.12} ${-r * 1.2} ${r * 1.04} ${r * 0.04}C${r * 0.5} ${-r * 0.16} ${-r * 0.5} ${-r * 0.16} ${-r * 1.04} ${r * 0.04}Z`,
      ),
      'timber',
      { on: stroke(k.line([0, -r * 1.2], [0, 0]), 'timber', 3.4) },
    ),
    stroke(
      k.curve([
        [-r * 0.98, -r * 0.2],
        [0, -r * 0.4],
        [r * 0.98, -r * 0.2],
      ]),
      'ink',
      8,
    ),
    [-1, 1].map((side) => [
      body(k.circle(side * r * 0.36, -r * 0.38, r * 0.33), 'gold', { line: 2.8 }),
      body(k.circle(side * r * 0.36, -r * 0.38, r * 0.21), 'mint', { line: 2.2, gloss: true }),
    ]),
  ]);

/** What the worker puts on at the tower by day, by the parts of his figure. */
export const gardenersWear: Record<string, k.Art> = {
  helmet: strawHat(43),
  hammer: at(-2, 20, k.spade(80, 'silver', 'wood'), { rotate: -14 }),
};

/** And in the evening, when machines are repaired. */
export const mechanicsWear: Record<string, k.Art> = {
  helmet: mechanicsCap(43),
  hammer: at(
    -2,
    20,
    [
      k.tube(
        [
          [0, 6],
          [0, -56],
        ],
        'silver',
        10,
      ),
      body(path('M-18 -82C-24 -68 -16 -56 0 -54C16 -56 24 -68 18 -82L8 -76L7 -68L-7 -68L-8 -76Z'), 'silver', {
        gloss: true,
      }),
    ],
    { rotate: -14 },
  ),
};
