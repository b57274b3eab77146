/*
 * Draws the ornaments of the rapunzel page, still and moving. The still ones are merged into
 * `sets`; those in `living` are exported as drawings by themselves, and `tower` also as bare art,
 * before it is framed or given its hour. Small builders such as `billows`, `islet` and `sideTower`
 * return art around their own origin, which the callers place with `at`. Parts wrapped in
 * `k.moving` carry a name and a point in the coordinates of their surroundings, often the very
 * spot where the part is attached, so the two have to be moved together.
 */
import { atItsHour } from '../hours.ts';
import * as k from '../kit.ts';
import { heroineHair, heroineHead } from '../units/rapunzel/heroine.ts';
import { bellRoof, braid, masonry } from '../units/rapunzel/parts.ts';
import { ornament as anyOrnament, ornamentSets } from './ornament.ts';

const { at, body, flat, path, shadow, stroke, tube } = k;

// The gardens around the tower, and what floats in the clouds beside them.

const ornament = (...content: k.Art[]) => {
  // The shared helper measures first and makes the frame reach equally far to both sides of the
  // cell's middle. Art from -300 to 60 in height thus gets 2 * 302 = 604, with much empty room
  // below. The hour is applied to the svg afterwards and leaves that size alone.
  const drawing = anyOrnament(...content);
  return { ...drawing, svg: atItsHour(drawing.svg, 'rapunzel') };
};

const rock = k.mix('stone', 'rose', 0.34);
/**
 * Not only for hedges: the long feathers of `rppeacock` and the leaves behind the roses use it
 * too.
 */
const hedge = k.mix('pine', 'moss', 0.4);
const lawn = k.mix('mint', 'moss', 0.5);
/**
 * In `billows` this is laid over a rose and lilac copy that sits 5 lower and slightly wider, which
 * leaves a tinted rim underneath. For width 150 and y 70 the first puff is at x -63, with a rim
 * radius of 36 and a vapour radius of 34.56. Radii and x grow with the width, but the vertical
 * offsets are fixed.
 */
const vapour = k.mix('milk', 'rose', 0.14);

/** Clouds before the foot of what stands in them. */
const billows = (width: number, y = 0) =>
  [
    [-0.42, 0, 0.24],
    [0.44, -2, 0.22],
    [-0.16, 9, 0.3],
    [0.2, 10, 0.28],
  ].map(([x, dy, r]) => [
    flat(
      k.cloud(x! * width, y + dy! + 5, r! * width, r! * width * 0.34, 9, 0.5),
      k.mix('rose', 'lilac'),
      'light',
      0.9,
    ),
    flat(k.cloud(x! * width, y + dy!, r! * width * 0.96, r! * width * 0.3, 9, 0.5), vapour, 'light'),
    flat(
      k.cloud((x! - 0.04) * width, y + dy! - 4, r! * width * 0.5, r! * width * 0.12, 8, 0.5),
      vapour,
      'shine',
    ),
  ]);

/** Piece of a garden that floats: lawn above, rock below; (0, 0) is the middle of the lawn. */
const islet = (width: number, depth: number, ...on: k.Art[]) => {
  // Half the width, because the shape is drawn around x = 0. An islet of 132 by 84 has a rim from
  // -66 to 66 and its lowest point at (0, 84). The rock's outline closes in a straight line along
  // y = 0, which the lawn, 27.72 high to each side of it, must be painted over. `on` follows last,
  // so that trees and towers stand on the grass.
  const w = width / 2;
  return [
    body(
      path(
        `M${-w} 0C${-w * 0.9} ${depth * 0.34} ${-w * 0.5} ${depth * 0.4} ${-w * 0.36} ${depth * 0.7}C${-w * 0.24} ${depth * 0.8} ${-w * 0.1} ${depth * 0.84} 0 ${depth}C${w * 0.1} ${depth * 0.84} ${w * 0.3} ${depth * 0.76} ${w * 0.42} ${depth * 0.56}C${w * 0.66} ${depth * 0.4} ${w * 0.92} ${depth * 0.3} ${w} 0Z`,
      ),
      rock,
      {
        on: [-0.5, -0.1, 0.36].map((part) =>
          stroke(k.line([part * w, 0], [part * w * 0.6, depth * 0.6]), rock, 4, 'dark', 0.7),
        ),
      },
    ),
    body(k.ellipse(0, 0, w, w * 0.42), lawn, {
      on: flat(k.ellipse(-w * 0.2, -w * 0.1, w * 0.6, w * 0.2), lawn, 'light', 0.5),
    }),
    on,
  ];
};

/**
 * Clumps on the cypress shift by `(index * 17) % 30 - 18`, giving -18, -1, -14, 3 and so on while
 * they climb by 17. The rose arch filters its points before numbering them, so roses alternate
 * along the leaves that remain, not along all thirteen. The sundial's marks are 0.785 apart, about
 * an eighth of a turn in radians; mark 2 falls at (0, 12).
 */
const gardens = {
  /** Clipped every morning, by whom nobody knows. */
  rpcypress: ornament(
    shadow(4, 2, 38),
    k.cylinder(23, 24, 'clay', { top: 28, lid: 'bark' }),
    at(
      0,
      -26,
      body(path('M-24 0C-34 -50 -18 -124 0 -152C18 -124 34 -50 24 0C10 8 -10 8 -24 0Z'), hedge, {
        on: k.times(7, (index) =>
          flat(k.cloud(((index * 17) % 30) - 18, -16 - index * 17, 9, 6, 6), hedge, 'light', 0.6),
        ),
      }),
    ),
  ),
  rpspiral: ornament(
    shadow(4, 2, 42),
    k.cylinder(25, 22, 'clay', { top: 30, lid: 'bark' }),
    [
      [0, -36, 38, 18],
      [3, -62, 31, 16],
      [-3, -86, 25, 14],
      [2, -106, 18, 12],
      [0, -124, 12, 11],
    ].map(([x, y, rx, ry], index) =>
      at(
        x!,
        y!,
        body(k.ellipse(0, 0, rx!, ry!), hedge, {
          on: flat(k.ellipse(-rx! * 0.3, -ry! * 0.4, rx! * 0.4, ry! * 0.24), hedge, 'light', 0.7),
        }),
        { rotate: index % 2 ? 10 : -10 },
      ),
    ),
    at(0, -142, k.goldStar(9)),
  ),
  rprosearch: ornament(
    shadow(0, 4, 74, 26),
    [-54, 54].map((x) =>
      tube(
        [
          [x, 8],
          [x, -92],
        ],
        'milk',
        8,
      ),
    ),
    stroke(path('M-54 -88C-54 -150 54 -150 54 -88'), 'milk', 14),
    stroke(path('M-54 -88C-54 -150 54 -150 54 -88'), 'milk', 8, 'base'),
    k
      .around(13, 0, -88, 55, 52, -96)
      .filter(([, y]) => y < -78)
      .map(([x, y], index) => [
        at(x, y, k.foliage(20, 15, hedge)),
        index % 2 === 0 && at(x, y - 2, k.rose(10, 'rose')),
      ]),
    [-54, 54].map((x) => [
      [-64, -40, -14].map((y, index) => at(x + (index % 2 ? 5 : -5), y, k.foliage(15, 13, hedge))),
      at(x, -50, k.rose(9, 'rose')),
      at(x + 3, -20, k.rose(8, 'coral')),
    ]),
  ),
  rpbench: ornament(
    shadow({ w: 0.84, d: 0.4 }),
    [-0.3, 0.3].map((u) => k.box({ u, v: 0, w: 0.1, d: 0.3, h: 24 }, rock)),
    k.box({ u: 0, v: -0.14, w: 0.8, d: 0.07, h: 44, z: 26 }, k.mix('milk', 'stone', 0.3), {
      left: [-24, 0, 24].map((x) => stroke(k.circle(x, -24, 9), 'stone', 3, 'dark')),
    }),
    k.box({ w: 0.8, d: 0.34, h: 8, z: 22 }, k.mix('milk', 'stone', 0.3)),
    // Somebody has forgotten a book.
    at(10, -34, k.book(20, 'berry'), { rotate: 34 }),
  ),
  rpsundial: ornament(
    shadow(2, 3, 42),
    k.cylinder(32, 9, rock),
    at(0, -8, k.cylinder(15, 46, rock, { top: 13 })),
    at(0, -52, [
      k.cylinder(31, 8, rock, { lid: 'milk' }),
      at(0, -9, [
        k.times(8, (index) =>
          flat(k.circle(Math.cos(index * 0.785) * 23, Math.sin(index * 0.785) * 12, 2), 'stone', 'line'),
        ),
        body(
          k.poly(
            [
              [-2, 2],
              [14, 4],
              [-4, -22],
            ],
            1,
          ),
          'gold',
          { line: 2.6 },
        ),
      ]),
    ]),
    at(30, 12, k.grass(20, hedge)),
  ),
};

/**
 * A lavender spike starts at 0.3 of the height and is 0.7 long, so the plant ends at the height in
 * its row: 40 gives a start at -12 and a length of 28. Daisy stems vary by `(index * 5) % 9`,
 * giving 24, 29, 25, 30, 26 and 31, and flowers 0 and 3 are rose.
 */
const beds = {
  rplavender: ornament(
    shadow(0, 18, 50, 18, 0.25),
    [
      [-34, 12, 40],
      [-12, 8, 48],
      [12, 10, 46],
      [34, 14, 38],
      [-22, 20, 40],
      [2, 22, 44],
      [24, 22, 36],
    ].map(([x, y, height]) =>
      at(x!, y!, [k.grass(height! * 0.4, hedge), at(0, -height! * 0.3, k.spike(height! * 0.7, 'lilac', 10))]),
    ),
  ),
  rpdaisies: ornament(
    shadow(0, 18, 44, 16, 0.2),
    [
      [-30, 14],
      [-8, 8],
      [16, 12],
      [34, 20],
      [-16, 22],
      [8, 24],
    ].map(([x, y], index) =>
      at(x!, y!, k.flower(24 + ((index * 5) % 9), k.blossom(9, index % 3 ? 'milk' : 'rose'))),
    ),
  ),
  rpsteps: ornament(
    [0, 1, 2, 3].map((step) =>
      k.box({ u: -0.38 + step * 0.19, w: 0.19, d: 0.62, h: 42 - step * 10 }, rock, { line: 2.8, round: 2 }),
    ),
    [-1, 1].map((side) =>
      at(...k.iso(-0.1, side * 0.4), k.bush(30, 22, hedge, at(0, -14, k.blossom(6, 'rose')))),
    ),
  ),
};

/**
 * The islet is placed between two calls of `billows`. Its tip reaches -10 + 84 = 74, into the
 * narrower clouds around y 72 that are painted after it, so the rock seems to sink into them. In
 * `rpsheep` the legs come before the fleece, which hides their upper ends.
 */
const inClouds = {
  rpislet: ornament(
    billows(150, 70),
    at(
      0,
      -10,
      islet(
        132,
        84,
        at(-14, -2, k.tree(92, 74, { crown: k.mix('rose', 'pink', 0.3), bark: 'timber' })),
        at(34, 8, k.bush(34, 24, hedge)),
      ),
    ),
    billows(96, 72),
  ),
  /** Clouds that have been looked at for too long. */
  rpsheep: ornament(
    k.glow(0, 20, 90, 'milk', 0.5, 30),
    [-30, -10, 20, 38].map((x) => body(k.rect(x, 8, 9, 26, 4), k.mix('slate', 'lilac'), { line: 2.8 })),
    body(k.cloud(4, -12, 62, 38, 11, 0.5), vapour),
    at(-54, -28, [
      [-1, 1].map((side) =>
        at(side * 16, -4, body(k.petal(20, 12, 0.3), k.mix('slate', 'lilac'), { line: 2.8 }), {
          rotate: side * 104,
        }),
      ),
      body(k.ellipse(0, 2, 19, 22), k.mix('slate', 'lilac')),
      k.eyes(20, 'ink').closed,
      at(0, 11, k.smile(9)),
      body(k.cloud(0, -18, 17, 11, 7, 0.5), vapour),
    ]),
    body(k.circle(66, -18, 10), vapour),
  ),
};

/**
 * For the great roof alone; the side towers are given violet and pink. The storeys of `tower`
 * overlap a little, so no gap shows between them: the shaft ends at -20 - 236 = -256 and the next
 * part begins at -254, while the upper walls end at -278 - 96 = -374 and this roof begins at -370.
 * Change one height and the parts above must follow.
 */
const trim = k.mix('teal', 'sea', 0.2);
/**
 * Stands with its foot at (x, y), and all details scale with `r` and `height`. For 30 and 110 the
 * window is 18 by 27 at -68.2, and the roof sits at -110, a little wider than the wall at 31.2.
 * The wall goes without a lid because the roof covers its top. The bricks, 69 by 140, are cut
 * larger than the wall so that they reach its edges.
 */
const sideTower = (x: number, y: number, r: number, height: number, roof: k.Paint) =>
  at(x, y, [
    k.cylinder(r, height, masonry, {
      lid: false,
      on: at(0, r * 0.6, k.bricks(masonry, r * 2.3, height + r, r * 0.3)),
    }),
    at(0, -height * 0.62, k.window(r * 0.6, r * 0.9, { glass: 'lemon', round: true })),
    at(0, -height, bellRoof(r * 1.04, r * 2.2, roof)),
  ]);

/** The tower itself, on a rock of its own, as high as everything else together. */
export const tower = [
  billows(420, 150),
  at(0, 40, islet(330, 168)),
  at(-108, 44, k.bush(70, 48, hedge, at(0, -26, k.rose(9, 'rose')))),
  sideTower(88, 30, 30, 110, k.mix('violet', 'pink', 0.3)),
  at(-62, 46, k.tree(96, 74, { crown: hedge, bark: 'timber' })),
  k.cylinder(74, 22, rock),
  at(
    0,
    -20,
    k.cylinder(64, 236, masonry, { top: 50, lid: false, on: at(0, 34, k.bricks(masonry, 150, 300, 19)) }),
  ),
  at(-8, 14, k.door(40, 62, 'timber', 'milk')),
  [
    [-18, -128],
    [22, -186],
  ].map(([x, y]) => at(x!, y!, k.window(20, 32, { glass: 'lemon', round: true }))),
  // Roses have climbed as far as the first window.
  [
    [-54, 8, 20],
    [-50, -18, 17],
    [-54, -44, 15],
    [-46, -66, 13],
    [-50, -88, 10],
  ].map(([x, y, r], index) => [
    at(x!, y!, k.foliage(r!, r! * 0.9, hedge)),
    index % 2 === 0 && at(x! + 2, y! - 2, k.rose(8, 'rose')),
  ]),
  sideTower(-62, -170, 19, 56, k.mix('violet', 'pink', 0.3)),
  at(0, -254, [
    k.cylinder(52, 26, 'milk', { top: 78, lid: false }),
    at(0, -24, k.cylinder(78, 96, masonry, { lid: false, on: at(0, 44, k.bricks(masonry, 180, 170, 18)) })),
    k.moving('light', k.glow(0, -46, 62, 'lemon', 0.6), [0, -46]),
    at(0, -14, [
      body(path('M-38 0L-38 -44C-38 -86 38 -86 38 -44L38 0Z'), 'milk'),
      body(path('M-31 0L-31 -42C-31 -76 31 -76 31 -42L31 0Z'), 'gold', { line: 3 }),
      k.moving(
        'maid',
        at(0, -38, [heroineHair(25), heroineHead(25), k.eyes(25, 'leaf', { lashes: true }).open]),
        [0, -8],
      ),
      body(k.rect(-45, -7, 90, 14, 5), 'milk'),
      k.times(6, (index) =>
        at(-36 + index * 14.4, -9, k.blossom(8, (['pink', 'lemon', 'red'] as const)[index % 3]!)),
      ),
    ]),
    at(0, -116, bellRoof(82, 164, trim)),
  ]),
  k.moving(
    'plait',
    braid(
      [
        [16, -258],
        [40, -214],
        [24, -150],
        [44, -84],
        [26, -24],
        [52, 30],
        [96, 46],
      ],
      27,
      { ribbon: 'pink' },
    ),
    [16, -258],
  ),
  billows(250, 196),
];

/** Ornaments that move; their rigs are made of them. */
export const living = {
  rptower: ornament(tower),
  rplamp: ornament(
    shadow(2, 3, 32),
    k.cylinder(18, 9, 'iron'),
    tube(
      [
        [0, -6],
        [0, -104],
      ],
      'iron',
      8,
    ),
    stroke(path('M0 -100C2 -128 34 -130 34 -108'), 'iron', 8),
    stroke(path('M0 -100C2 -128 34 -130 34 -108'), 'iron', 4, 'base'),
    k.moving(
      'lantern',
      [k.moving('light', k.glow(34, -88, 44, 'lemon', 0.7), [34, -88]), at(34, -88, k.goldStar(19, 'lemon'))],
      [34, -108],
    ),
    at(-22, 8, k.grass(20, hedge)),
  ),
  rpfountain: ornament(
    shadow(2, 6, 66),
    k.basin(58, 22, rock, 'water'),
    at(0, -20, [
      k.cylinder(11, 42, rock),
      at(0, -40, k.basin(31, 11, rock, 'sky')),
      at(0, -52, k.cylinder(6, 14, rock)),
      k.moving(
        'jet',
        [
          [-1, 1].map((side) => [
            stroke(
              k.curve([
                [0, -66],
                [side * 17, -88],
                [side * 27, -56],
              ]),
              'sky',
              7,
              'light',
              0.9,
            ),
            stroke(
              k.curve([
                [side * 8, -46],
                [side * 40, -50],
                [side * 46, -2],
              ]),
              'sky',
              6,
              'light',
              0.8,
            ),
          ]),
          body(k.drop(0, -76, 8, 2), 'ice', { line: 2.4 }),
        ],
        [0, -60],
      ),
    ]),
  ),
  /** Now and then he shows what he has. */
  rppeacock: ornament(
    shadow(0, 4, 40, 16),
    k.moving(
      'fan',
      [-78, -52, -26, 0, 26, 52, 78].map((turn) =>
        at(4, -26, [
          at(0, 0, body(k.petal(72, 22, 0.1), hedge, { line: 2.8 }), { rotate: turn }),
          at(0, 0, at(0, -56, [flat(k.circle(0, 0, 8), 'gold'), flat(k.circle(0, 1, 5), 'sea')]), {
            rotate: turn,
          }),
        ]),
      ),
      [4, -26],
    ),
    [-5, 9].map((x) => stroke(k.line([x, -8], [x, 4]), 'clay', 5)),
    body(k.ellipse(2, -24, 23, 19), 'sea'),
    k.moving(
      'neck',
      [
        k.taper(
          [
            [-10, -28],
            [-20, -48],
            [-16, -64],
          ],
          20,
          12,
          'sea',
        ),
        body(k.circle(-17, -68, 11), 'sea'),
        body(
          k.poly(
            [
              [-26, -70],
              [-39, -65],
              [-26, -62],
            ],
            1.5,
          ),
          'gold',
          { line: 2.4 },
        ),
        flat(k.circle(-20, -70, 2.6), 'ink', 'line'),
        [-14, 0, 14].map((turn) =>
          at(-15, -78, [stroke(k.line([0, 0], [0, -13]), 'sea', 2.6), flat(k.circle(0, -15, 3), 'gold')], {
            rotate: turn,
          }),
        ),
      ],
      [-10, -30],
    ),
  ),
};

/**
 * One array shared by all the sets below, so changing it in place would change the targets of each
 * of them.
 */
const everywhere = ['tiles_rapunzel', 'tiles_rapunzel2'];
/**
 * `ornamentSets` names a single target, `tiles_rapunzel`; the map puts both in its place.
 * `injectTo` has to come after the spread, or the single target would win. The drawings in
 * `living` are not merged here, so adding one there makes no bundle in this list.
 */
export const sets = ornamentSets({ ...gardens, ...beds, ...inClouds }, 'rapunzel').map((set) => ({
  ...set,
  injectTo: everywhere,
}));
