/*
 * Draws two rows of growing plants: firs that start as a cone and end as a decorated tree in a
 * pot, and crystal flowers that rise from a few shards to a tree in bloom. Small builders return
 * lists of shapes around a known origin, and each stage stacks them from back to front, so the
 * order inside a unit decides what covers what. Firs are pot, cushions and scarf; flowers are snow
 * bed, stalk and shards, with `stem` and `bloom` shared by the later stages. The finished stages
 * meet in `sets`.
 */
import * as k from '../../kit.ts';
import { holly, jingle, lacquer, mustard, pair, pineWood, snowed, spruce, wool } from './parts.ts';

const { at, body, flat, lit, path, shadow, stroke, tube, unit } = k;

// Firs for the living room grow up in a pot and a scarf.

const cone = unit(
  shadow(2, 4, 40, 16),
  at(
    0,
    -30,
    [
      body(path('M0 -36C24 -32 34 -4 24 18C14 34 -14 34 -24 18C-34 -4 -24 -32 0 -36Z'), 'umber', {
        on: at(0, 34, k.scales('umber', 70, 76, 15)),
      }),
      at(0, -32, k.bow(34, lacquer)),
    ],
    { rotate: 14 },
  ),
  at(34, 0, k.leaf(26, 10, spruce), { rotate: 64 }),
);

/**
 * Stands on (0, 0) with the middle of its rim at -0.62 of the width: a pot of 96 has its rim at
 * about -60. The lowest cushion of a fir has to be placed by that number.
 */
const pot = (width: number, paint: k.Paint = lacquer) => {
  // Half the width. Sideways measures use it, while heights are taken from the full width.
  const w = width / 2;
  return [
    body(
      path(
        `M${-w * 0.9} ${-width * 0.6}L${-w * 0.66} 0C${-w * 0.3} ${w * 0.3} ${w * 0.3} ${w * 0.3} ${w * 0.66} 0L${w * 0.9} ${-width * 0.6}Z`,
      ),
      paint,
      { gloss: true, on: at(0, -width * 0.24, flat(k.star(0, 0, w * 0.34, 6, 0.5), 'cream')) },
    ),
    body(k.ellipse(0, -width * 0.62, w, w * 0.36), paint),
    flat(k.ellipse(0, -width * 0.62, w * 0.76, w * 0.22), 'earth'),
  ];
};
/** Round and bushy, one cushion over the other. */
const cushions = (rows: readonly (readonly [y: number, r: number])[], paint: k.Paint = spruce) =>
  rows.map(([y, r]) =>
    body(k.cloud(0, y, r, r * 0.46, Math.max(7, Math.round(r / 6)), 0.5), paint, {
      on: [-0.5, 0, 0.5].map((x) =>
        stroke(
          path(`M${(x - 0.14) * r} ${y - 2}L${x * r} ${y + r * 0.14}L${(x + 0.14) * r} ${y - 2}`),
          paint,
          3.4,
          'dark',
        ),
      ),
    }),
  );
/**
 * `r` is half the width of the band. Its thickness and the tail, which ends at y + 40, don't grow
 * with `r`, so a slim fir gets a scarf as thick as a stout one.
 */
const scarf = (r: number, y: number) => [
  body(
    path(
      `M${-r} ${y - 7}C${-r * 0.4} ${y + 7} ${r * 0.4} ${y + 7} ${r} ${y - 7}L${r} ${y + 8}C${r * 0.4} ${y + 22} ${-r * 0.4} ${y + 22} ${-r} ${y + 8}Z`,
    ),
    wool,
    { on: [-0.6, -0.1, 0.4].map((x) => flat(k.rect(x * r, y - 20, r * 0.16, 60), 'cream')) },
  ),
  body(path(`M${r * 0.3} ${y + 8}L${r * 0.64} ${y + 4}L${r * 0.84} ${y + 36}L${r * 0.46} ${y + 40}Z`), wool),
];

/**
 * The rim lies at about -33 and the lowest cushion is small and sits at -56, so a piece of trunk
 * from -34 to -62 has to bridge the gap. The bigger firs have cushions that hang over the rim and
 * do without.
 */
const seedling = unit(
  shadow(2, 4, 44, 18),
  pot(54),
  tube(k.line([0, -34], [0, -62]), pineWood, 7),
  cushions([
    [-56, 25],
    [-74, 17],
  ]),
  at(0, -88, body(k.petal(18, 12, 0.6), spruce, { line: 2.6 })),
);
/**
 * Cushions run from the lowest and widest to the top, each covering the back of the one below. The
 * scarf follows them in the list, or the foliage would hide it.
 */
const young = unit(
  shadow(2, 4, 58, 24),
  pot(72, mustard),
  cushions([
    [-62, 50],
    [-88, 40],
    [-112, 28],
    [-132, 17],
  ]),
  scarf(27, -104),
  at(0, -140, snowed(24, 9)),
);
/**
 * The glow comes first so that it stays behind everything. Bird, bell, star and holly are placed
 * by hand against the cushion rows, so moving a row means moving them too.
 */
const tall = unit(
  k.glow(0, -100, 112, 'lemon', 0.3),
  shadow(2, 8, 78, 34),
  pot(96, lacquer),
  cushions([
    [-76, 76],
    [-108, 64],
    [-138, 50],
    [-166, 36],
    [-190, 22],
  ]),
  scarf(38, -152),
  at(40, -116, k.bird(30, 'red', 'cream')),
  at(-40, -92, jingle(11)),
  at(0, -204, k.goldStar(18)),
  at(0, -68, holly(40)),
);

// Frost flowers are warm to the touch.

const frost = k.mix('violet', 'pink', 0.45);
/**
 * For leaves and for the rear ring of petals, so that the front petals stand out.
 */
const pale = k.mix('lilac', 'rose', 0.4);
const stalk = k.mix('berry', 'plum', 0.35);

/** Petal cut like a crystal, from (0, 0) upwards. */
const shard = (length: number, paint: k.Paint = frost) => {
  // Half the width at the widest point: a shard of 50 is 20 wide. The dark facet reaches out to
  // 1.2 of this, past the outline.
  const w = length * 0.2;
  return body(
    k.poly(
      [
        [0, 0],
        [-w, -length * 0.42],
        [-w * 0.8, -length * 0.74],
        [0, -length],
        [w * 0.8, -length * 0.74],
        [w, -length * 0.42],
      ],
      2,
    ),
    paint,
    {
      on: flat(
        k.poly([
          [0, 0],
          [0, -length],
          [w * 1.2, -length * 0.74],
          [w * 1.2, -length * 0.4],
        ]),
        paint,
        'dark',
        0.55,
      ),
      line: length < 26 ? 2.4 : 3,
    },
  );
};
/**
 * Turned shards get shorter, by a tenth for every 50 degrees: length 62 at a turn of -62 becomes
 * about 54. The list is also the painting order, so a 0 at the end puts the upright shard in
 * front.
 */
const shards = (length: number, turns: readonly number[], paint: k.Paint = frost) =>
  turns.map((turn) => at(0, 0, shard(length * (1 - Math.abs(turn) / 500), paint), { rotate: turn }));
const bed = (width: number) => k.drift(width, width * 0.24);

const seed = unit(
  shadow(0, 4, 36, 14, 0.34),
  lit('lilac', at(0, -4, shards(46, [-26, 24, 0]))),
  at(22, -50, k.sparkle(10, 'milk')),
);
const sprout = unit(
  shadow(2, 4, 44, 18),
  bed(78),
  lit('lilac', [
    tube(path('M0 -8Q-4 -30 2 -48'), stalk, 8),
    at(0, -20, shards(40, [-66, 64], pale)),
    at(2, -44, shards(30, [-14, 14])),
  ]),
);
const leaves = unit(
  shadow(2, 4, 54, 22),
  bed(92),
  lit('lilac', [
    tube(path('M0 -8Q-6 -44 0 -74'), stalk, 9),
    at(-2, -14, shards(62, [-76, 74], pale)),
    at(-3, -40, shards(52, [-50, 48], pale)),
    at(0, -68, shards(38, [-22, 20, 0])),
  ]),
);
/**
 * The head is placed at the tip of the stalk, so its art must have its origin where it joins. The
 * stalk bows to about x = -4 halfway up, which is why the upper leaves sit there. They are 0.8 of
 * the lower ones.
 */
const stem = (height: number, head: k.Art, leaf = 58) => [
  bed(102),
  lit('lilac', [
    tube(path(`M0 -8Q-8 ${-height * 0.5} 0 ${-height}`), stalk, 11),
    at(-2, -14, shards(leaf, [-78, 76], pale)),
    at(-4, -height * 0.46, shards(leaf * 0.8, [-54, 52], pale)),
    at(0, -height, head),
  ]),
];
const bud = unit(shadow(2, 4, 58, 24), stem(82, [shards(56, [-16, 16, 0]), shards(24, [-44, 42], stalk)]));
/**
 * The outer petals come first and the upright one last; then the lemon heart covers their lower
 * parts, and the short stalk-coloured shards close over the base.
 */
const opening = unit(
  shadow(2, 4, 60, 24),
  stem(
    92,
    [
      shards(62, [-62, 62, -32, 32, 0]),
      body(k.circle(0, -14, 13), 'lemon', { gloss: true, line: 3 }),
      shards(28, [-50, 48], stalk),
    ],
    64,
  ),
);
/**
 * Turns the petals itself instead of calling `shards`, which would shorten a petal at 300 degrees
 * by 60 percent and make the flower lopsided. Without a face the list holds `false` in that place.
 */
const bloom = (r: number, face = true) => [
  k.times(6, (index) => at(0, 0, shard(r * 0.86, pale), { rotate: index * 60 + 30 })),
  k.times(6, (index) => at(0, 0, shard(r), { rotate: index * 60 })),
  body(k.circle(0, 0, r * 0.34), 'lemon', { gloss: true }),
  face && k.face(r * 0.3, 'happy'),
];
const flower = unit(k.glow(0, -116, 92, 'pink', 0.4), shadow(2, 4, 62, 26), stem(114, bloom(60), 70));
/**
 * The trunk is painted after the branches and hides where they begin. The blooms are set by hand
 * near the branch ends, and the bells hang outside the lit group. The casts on `way` and `width`
 * hold only while each row is a path followed by a number.
 */
const tree = unit(
  k.glow(0, -130, 130, 'pink', 0.4),
  shadow(2, 6, 78, 32),
  bed(140),
  lit('lilac', [
    [
      ['M0 -70Q-44 -96 -66 -134', 13],
      ['M0 -64Q48 -88 70 -122', 13],
      ['M0 -70Q-4 -130 4 -170', 16],
    ].map(([way, width]) => tube(path(way as string), stalk, width as number)),
    body(path('M-38 4C-16 0 -18 -36 -14 -84L14 -84C18 -36 16 0 40 4C18 16 -18 16 -38 4Z'), stalk),
    at(0, -20, shards(54, [-96, 94], pale)),
    at(-68, -140, bloom(40, false)),
    at(72, -128, bloom(38, false)),
    at(4, -190, bloom(58)),
  ]),
  pair((side) =>
    at(side * 38, -92, [stroke(k.line([0, -20], [0, 0]), 'milk', 2.4, 'base'), at(0, 10, jingle(9))]),
  ),
);

export const sets = [
  k.family('xmgrowing', [cone, seedling, young, tall]),
  k.family('xmmagicplant', [seed, sprout, leaves, bud, opening, flower, tree]),
];
