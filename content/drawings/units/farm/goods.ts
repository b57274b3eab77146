import * as k from '../../kit.ts';

const { at, body, flat, iso, shadow, stroke, unit } = k;

/** Root and leaves from its tip at (0, 0) upwards. */
export const carrot = (height = 60): string => {
  const w = height * 0.2;
  const top = -height * 0.62;
  return k.art(
    at(0, top + 4, k.leaves(5, height * 0.44, 90)),
    body(
      k.path(
        `M0 0C${-w * 0.7} ${top * 0.3} ${-w * 1.7} ${top} 0 ${top}C${w * 1.7} ${top} ${w * 0.7} ${top * 0.3} 0 0Z`,
      ),
      'flame',
      {
        gloss: true,
        on: [0.36, 0.58, 0.78].map((part, index) =>
          stroke(
            k.line([index % 2 ? 0 : -w * 1.4, top * part], [index % 2 ? w * 1.4 : -w * 0.2, top * part - 2]),
            'flame',
            2.6,
          ),
        ),
      },
    ),
  );
};

const feed = (band: k.Paint, mark: k.Art) => k.art(k.sack(60, 'cloth', { band, on: at(0, -12, mark) }));

const loaf = k.art(
  body(k.path('M-34 -4C-40 -30 -20 -36 0 -36C20 -36 40 -30 34 -4C22 6 -22 6 -34 -4Z'), 'tan', {
    gloss: true,
    on: [-18, 0, 18].map((x) => stroke(k.line([x - 6, -38], [x + 7, -14]), 'parchment', 6, 'light')),
  }),
);

const pizza = k.art(
  body(k.ellipse(0, -10, 38, 22), 'tan'),
  body(k.ellipse(0, -12, 30, 16), 'lemon', { line: 2.6 }),
  [
    [-14, -14],
    [6, -20],
    [16, -10],
    [-2, -5],
  ].map(([x, y]) => body(k.ellipse(x!, y!, 6.5, 4.4), 'red', { line: 2 })),
  [
    [-4, -13],
    [-20, -7],
    [18, -18],
  ].map(([x, y]) => flat(k.ellipse(x!, y!, 4, 2.4), 'leaf')),
);

const biscuit = at(
  0,
  -28,
  body(k.circle(0, 0, 28), 'clay', {
    on: [
      [-12, -10],
      [8, -15],
      [14, 4],
      [-4, 6],
      [-15, 10],
      [4, 18],
    ].map(([x, y]) => flat(k.circle(x!, y!, 4.6), 'timber', 'dark')),
  }),
);

const cheese = k.art(
  body(
    k.poly(
      [
        [-36, -24],
        [14, -46],
        [36, -28],
        [36, -4],
        [-36, 2],
      ],
      4,
    ),
    'gold',
  ),
  flat(
    k.poly(
      [
        [-31, -24],
        [14, -42],
        [32, -28],
      ],
      3,
    ),
    'lemon',
    'light',
  ),
  [
    [-16, -11, 7],
    [10, -14, 5.5],
    [24, -12, 4],
  ].map(([x, y, r]) => flat(k.ellipse(x!, y!, r!, r! * 0.84), 'honey', 'dark')),
);

const butter = at(0, -4, [k.plate(38, 'milk', 'water'), at(0, 2, k.box({ w: 0.3, d: 0.2, h: 18 }, 'lemon'))]);

const table = k.art(
  [iso(-0.16, 0.14), iso(0.16, -0.14), iso(0.16, 0.14)].map(([x, y]) =>
    k.tube(
      [
        [x, y],
        [x, y - 34],
      ],
      'timber',
      8,
    ),
  ),
  k.box({ w: 0.44, d: 0.4, h: 9, z: 30 }, 'wood'),
);

const coal = k.shade('slate', -0.55);

/** One piece of everything, about as high as a hand is wide, on the ground at (0, 0). */
export const goods = {
  fmwheat: k.sheaf(66, 5, 'straw', k.ear(26)),
  fmcorn: at(-3, 2, k.cob(64), { rotate: 8 }),
  fmcarrot: at(6, 4, carrot(68), { rotate: 14 }),
  fmwood: at(0, -6, k.logPile(2, 46, 12)),
  fmiron: k.art(
    k.box({ w: 0.4, d: 0.22, h: 17 }, 'silver'),
    k.box({ w: 0.3, d: 0.16, h: 14, z: 18 }, 'silver'),
  ),
  fmcoal: k.art(at(-14, 0, k.stone(40, 32, coal)), at(14, 4, k.stone(36, 26, k.shade(coal, 0.12)))),
  fmdiamond: at(0, -24, k.gem(27, 'sky')),
  fmchickenfeed: feed('red', k.grain(20)),
  fmcowfeed: feed('blue', at(0, 12, k.cob(30))),
  fmsheepfeed: feed('leaf', at(0, 12, carrot(30))),
  fmbread: loaf,
  fmpizza: pizza,
  fmcookie: biscuit,
  fmtable: table,
  fmcheese: cheese,
  fmbutter: butter,
  fmeggs: k.nest(30, k.art(at(-11, -12, k.egg(13)), at(11, -12, k.egg(13, 'parchment')))),
} satisfies Record<string, string>;

/** One, three, and a tray full of them. */
const amounts = (one: string) => [
  unit(shadow(0, 2, 36, 17), one),
  unit(shadow(0, 4, 60, 30), at(-25, -10, one), at(25, -10, one), at(0, 14, one)),
  unit(
    shadow({ w: 0.84, d: 0.72 }),
    k.box({ w: 0.84, d: 0.72, h: 18 }, 'wood', {
      left: k.planks('wood', 84, 18, 9),
      right: k.planks('wood', 72, 18, 9),
    }),
    [
      [-0.2, -0.2],
      [0.2, -0.2],
      [-0.2, 0.2],
      [0.2, 0.2],
    ].map(([u, v]) => at(...iso(u!, v!, 18), one)),
    at(0, -46, one),
  ),
];

export const sets = Object.entries(goods).map(([code, one]) => k.family(code, amounts(one)));
