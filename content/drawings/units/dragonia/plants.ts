/*
 * Draws two plants as they grow: a fire berry bush made of flame-shaped leaves, and a lily that
 * ends as a tree. Leaves, petals and flowers start at (0, 0) and rise towards negative y, so `at`
 * can turn them about their root before setting them in place. `tongue` feeds `tongues` and
 * `berry`, while `petal` feeds `lily`. Lists run from back to front, which is why stems, leaves
 * and flowers keep a fixed order within a stage.
 */
import * as k from '../../kit.ts';
import { basalt, charred, ember } from './parts.ts';

const { at, body, flat, path, shadow, unit } = k;

const stem = k.mix('berry', 'timber', 0.4);
const red = k.mix('red', 'flame', 0.25);
const deep = k.mix('red', 'berry', 0.4);

/** Leaf that licks upwards like a flame, from (0, 0); it bends to the right. */
const tongue = (length: number, width: number, paint: k.Paint, heart: k.Paint | false = 'honey') => {
  // Makes the outline at any share of the full size, so the heart, at 0.62, keeps the leaf's form
  // and grows from the same root.
  const shape = (size: number) => {
    const [l, w] = [length * size, width * size];
    return path(
      `M0 0C${-w * 0.8} ${-l * 0.12} ${-w * 0.7} ${-l * 0.5} ${-w * 0.1} ${-l * 0.68}C${w * 0.1} ${-l * 0.8} ${w * 0.1} ${-l * 0.9} ${w * 0.2} ${-l}C${w * 0.7} ${-l * 0.8} ${w * 0.8} ${-l * 0.5} ${w * 0.56} ${-l * 0.3}C${w * 0.5} ${-l * 0.14} ${w * 0.3} 0 0 0Z`,
    );
  };
  return body(shape(1), paint, { line: 3, on: heart && [flat(shape(0.62), heart)] });
};

/**
 * Entries are painted in turn, and the second of every three gets `ember` with a lemon heart, so
 * reordering them changes colours as well as overlap. Leaves turned to the left are mirrored too,
 * otherwise they would bend back to the middle. Width follows size: 74 * 0.42 is about 31.
 */
const tongues = (
  all: readonly (readonly [x: number, y: number, size: number, turn: number])[],
  width = 0.42,
) =>
  all.map(([x, y, size, turn], index) =>
    at(x, y, tongue(size, size * width, index % 3 === 1 ? ember : red, index % 3 === 1 ? 'lemon' : 'honey'), {
      rotate: turn,
      flip: turn < 0,
    }),
  );

/** Berry with a crown of small flames; (0, 0) is its middle. */
const berry = (r: number) =>
  k.art(
    [-34, 0, 34].map((turn) =>
      at(0, -r * 0.7, tongue(r * 1.1, r * 0.6, ember, 'lemon'), { rotate: turn, flip: turn < 0 }),
    ),
    body(k.circle(0, 0, r), deep, { gloss: true, on: k.glow(0, r * 0.6, r * 0.9, 'flame', 0.9) }),
  );

const fireBerry = unit(
  k.glow(0, -34, 52, 'flame', 0.45),
  shadow(1, 3, 36, 16),
  at(-20, -8, k.leaf(34, 18, stem), { rotate: -76 }),
  at(22, -8, k.leaf(32, 17, stem), { rotate: 74 }),
  at(0, -24, berry(26)),
);

const shoot = unit(
  shadow(2, 3, 42, 20),
  k.mound(78, 22, charred),
  at(
    0,
    -12,
    tongues([
      [-6, 0, 52, -44],
      [6, 0, 52, 42],
      [-2, 2, 74, -10],
      [4, 4, 50, 20],
    ]),
  ),
  [-24, 22].map((x) => flat(k.circle(x, -6, 3), 'flame')),
);

/**
 * High leaves are listed before low ones, so the front of the bush covers its back. The berries
 * follow all leaves and stay in sight.
 */
const bush = unit(
  shadow(3, 4, 60, 28),
  at(
    0,
    -6,
    tongues([
      [-34, -14, 66, -42],
      [34, -14, 66, 42],
      [-16, -30, 78, -16],
      [18, -30, 78, 18],
      [0, -40, 76, 4],
      [-40, 2, 48, -56],
      [40, 2, 48, 56],
      [-22, 4, 58, -26],
      [24, 4, 58, 26],
      [0, 8, 62, -4],
    ]),
  ),
  [
    [-26, -26],
    [20, -46],
    [26, -10],
    [-6, -14],
  ].map(([x, y]) => at(x!, y!, berry(10))),
  at(-46, 14, k.stone(22, 15, basalt)),
);

/**
 * The stones' sizes come from (index * 5) % 8, which takes 0, 5, 2, 7, 4, 1, 6, 3: eight different
 * widths from 22 to 29 that look scattered but are the same on every run. Berries lie outside the
 * `fire` piece, so they are not part of what moves.
 */
const blazing = unit(
  k.glow(0, -84, 120, 'flame', 0.65),
  shadow(3, 4, 70, 34),
  k.ring(8, 40, (index) => k.stone(22 + ((index * 5) % 8), 15, index % 2 ? basalt : 'slate')),
  [
    [-16, -30],
    [14, -36],
  ].map(([x, y]) =>
    k.tube(
      [
        [x! * 0.3, 6],
        [x! * 0.8, y!],
        [x! * 1.8, y! * 2],
      ],
      charred,
      11,
    ),
  ),
  k.moving(
    'fire',
    at(
      0,
      -34,
      tongues(
        [
          [-44, -16, 84, -40],
          [44, -16, 84, 40],
          [-26, -44, 100, -18],
          [26, -44, 100, 18],
          [0, -50, 118, 2],
          [-48, 6, 62, -62],
          [48, 6, 62, 62],
          [-30, 4, 76, -28],
          [30, 4, 76, 28],
          [0, 10, 86, -4],
        ],
        0.46,
      ),
    ),
    [0, -30],
  ),
  [
    [-40, -48],
    [2, -96],
    [38, -52],
    [-10, -44],
    [18, -20],
  ].map(([x, y]) => at(x!, y!, berry(13))),
);

/** Petal of a lily, its tip curling back; grows from (0, 0) upwards. */
const petal = (length: number, width: number, paint: k.Paint = red) => {
  const [l, w] = [length, width];
  // Dark specks appear only above a length of 40. The small lilies on the tree have petals of 34
  // and 31.3, so they stay plain.
  return body(
    path(
      `M0 0C${-w * 0.66} ${-l * 0.24} ${-w * 0.72} ${-l * 0.66} ${-w * 0.06} ${-l * 0.9}C${w * 0.1} ${-l * 0.98} ${w * 0.36} ${-l * 1.02} ${w * 0.62} ${-l * 0.92}C${w * 0.42} ${-l * 0.9} ${w * 0.5} ${-l * 0.76} ${w * 0.56} ${-l * 0.62}C${w * 0.62} ${-l * 0.36} ${w * 0.4} ${-l * 0.12} 0 0Z`,
    ),
    paint,
    {
      line: 3,
      on: [
        flat(k.petal(l * 0.8, w * 0.4), 'honey', 'base', 0.9),
        flat(k.petal(l * 0.5, w * 0.22), 'lemon', 'light'),
        l > 40 &&
          [
            [-0.2, 0.62],
            [0.16, 0.7],
            [0.02, 0.8],
            [0.26, 0.54],
          ].map(([x, y]) => flat(k.circle(x! * w, -y! * l, Math.max(1.6, l * 0.03)), deep, 'dark')),
      ],
    },
  );
};

/** Flower seen from the side; (0, 0) is where it sits on its stem, `open` goes from 0 to 1. */
const lily = (length: number, open: number) => {
  // Angle of the outermost petals: 16 for a bud, 54.6 at 0.42 and 108 in full bloom, where they
  // pass the horizontal and droop.
  const spread = 16 + open * 92;
  const back = [-0.62, 0.62, 0];
  const front = [-1, 1, -0.34, 0.34];
  const one = (part: number, size: number, paint: k.Paint) =>
    at(0, 0, petal(length * size, length * (0.34 + open * 0.08), paint), {
      rotate: part * spread,
      flip: part < 0,
    });
  // Stamens stand between the back and front petals, so the front ones hide their feet, and the
  // green cup comes last to cover the joint. They need `open` above 0.5; the opening flower at
  // 0.42 has none.
  return k.art(
    back.map((part) => one(part, 1, deep)),
    open > 0.5 &&
      [-24, -8, 8, 24].map((turn) =>
        at(
          0,
          0,
          [
            k.tube(
              [
                [0, 0],
                [0, -length * 0.86],
              ],
              'honey',
              3,
              2,
            ),
            body(k.ellipse(0, -length * 0.9, length * 0.07, length * 0.045), 'lemon', { line: 2.2 }),
          ],
          { rotate: turn },
        ),
      ),
    front.map((part) => one(part, 0.92, red)),
    body(
      path(
        `M${-length * 0.15} ${-length * 0.1}C${-length * 0.14} ${length * 0.1} ${length * 0.14} ${length * 0.1} ${length * 0.15} ${-length * 0.1}C${length * 0.06} ${-length * 0.02} ${-length * 0.06} ${-length * 0.02} ${-length * 0.15} ${-length * 0.1}Z`,
      ),
      stem,
      { line: 2.6 },
    ),
  );
};

const blade = (length: number, turn: number, x = 0, y = 0) =>
  at(x, y, k.leaf(length, length * 0.26, k.mix('pine', 'teal', 0.25)), { rotate: turn });

const rosette = (length: number, count = 7, spread = 78) =>
  Array.from({ length: count }, (_, index) => {
    // Runs from -1 to 1 across the fan, with 0 upright in the middle. `count` must be at least 2,
    // since 1 would divide zero by zero. For length 86 the outer leaves are 72.2 long, turned by
    // 78 and set 6 lower.
    const part = (index / (count - 1)) * 2 - 1;
    return blade(length * (1 - Math.abs(part) * 0.16), part * spread, part * 8, Math.abs(part) * 6);
  }).sort((a, b) => a.length - b.length);

const stalk = (height: number) =>
  k.tube(
    [
      [0, 2],
      [4, -height * 0.5],
      [0, -height],
    ],
    stem,
    8,
  );

const seed = unit(
  shadow(1, 4, 34, 15),
  k.lit(
    'honey',
    at(2, -14, [
      at(8, -4, tongue(50, 26, ember, 'lemon'), { rotate: 24 }),
      body(
        k.blob([
          [-24, 2],
          [-12, -16],
          [12, -14],
          [22, 2],
          [8, 16],
          [-14, 15],
        ]),
        charred,
        {
          on: [
            k.glow(0, 8, 18, 'flame', 0.9),
            k.stroke(
              k.curve([
                [-22, 4],
                [-4, -2],
                [20, 4],
              ]),
              ember,
              3,
              'base',
            ),
          ],
        },
      ),
    ]),
  ),
);

const sprout = unit(
  shadow(1, 4, 42, 19),
  k.mound(78, 22, charred),
  k.lit('honey', at(0, -12, [blade(46, -46), blade(46, 46), tongue(56, 24, red)])),
);

const leaves = unit(
  shadow(2, 4, 56, 26),
  k.mound(88, 22, charred),
  k.lit('honey', at(0, -12, [rosette(86), tongue(58, 24, red)])),
);

/**
 * The flower sits 4 below the top of the stalk, 72 against 76, so its cup hides the end. The next
 * two stages keep that distance; a longer stalk needs its flower raised as much.
 */
const budding = unit(
  shadow(2, 4, 56, 26),
  k.mound(88, 22, charred),
  k.lit('honey', at(0, -12, [stalk(76), rosette(66), at(0, -72, lily(58, 0))])),
);

const opening = unit(
  k.glow(0, -118, 60, 'flame', 0.5),
  shadow(2, 4, 58, 28),
  k.mound(92, 22, charred),
  k.lit('honey', at(0, -12, [stalk(88), rosette(74), at(0, -84, lily(70, 0.42))])),
);

const inBloom = unit(
  k.glow(0, -130, 92, 'flame', 0.6),
  shadow(2, 4, 60, 28),
  k.mound(96, 22, charred),
  k.lit('honey', at(0, -12, [stalk(100), rosette(84), at(0, -96, lily(84, 1))])),
  at(0, -100, k.glints(74, 60, 4, 'lemon', 11)),
);

/**
 * Branches come before the trunk, which covers where they start. The three large lilies sit within
 * a few units of the branch ends, so a branch and its flower must be moved together.
 */
const tree = unit(
  k.glow(0, -140, 130, 'flame', 0.65),
  shadow(4, 4, 72, 36),
  k.lit('honey', [
    k.tube(
      [
        [-8, -60],
        [-40, -92],
        [-56, -116],
      ],
      charred,
      12,
    ),
    k.tube(
      [
        [8, -64],
        [42, -90],
        [58, -110],
      ],
      charred,
      12,
    ),
    k.tube(
      [
        [0, -60],
        [0, -110],
        [2, -150],
      ],
      charred,
      13,
    ),
    body(path('M-38 8C-20 -6 -18 -50 -14 -84L14 -84C18 -50 20 -6 40 8C20 18 -20 18 -38 8Z'), charred, {
      on: [
        k.stroke(k.line([-4, 8], [4, -24], [-6, -50], [2, -84]), 'flame', 6),
        k.stroke(k.line([-4, 8], [4, -24], [-6, -50], [2, -84]), 'lemon', 2.6, 'light'),
      ],
    }),
    at(-34, -84, rosette(34, 5)),
    at(34, -82, rosette(34, 5)),
    at(-58, -112, lily(56, 1), { rotate: -26 }),
    at(60, -106, lily(56, 1), { rotate: 26 }),
    at(2, -148, lily(72, 1)),
    at(-16, -70, lily(34, 0.4), { rotate: -24 }),
    at(20, -58, lily(34, 0.4), { rotate: 30 }),
  ]),
  at(0, -110, k.glints(100, 80, 5, 'lemon', 13)),
);

export const sets = [
  k.family('drgrowing', [fireBerry, shoot, bush, blazing]),
  k.family('drmagicplant', [seed, sprout, leaves, budding, opening, inBloom, tree]),
];
