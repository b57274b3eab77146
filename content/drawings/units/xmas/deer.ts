/*
 * Draws the reindeer and the smaller things that belong to him, and offers them as one family. The
 * small pieces are finished units with a shadow of their own, while the animal is a set of limbs
 * that k.posed turns into art. reindeer takes a nose colour and optional clothes and returns those
 * limbs, so other figures can be made from the same body; the blanket is laid over the body, and
 * the collar goes on before the head so that the head covers it. Each limb's `at` is counted from
 * the figure's origin and its art from that joint: the neck at (-34, -86) and a head centre near
 * (-26, -70) give the eyes' (-60, -156).
 */
import * as k from '../../kit.ts';
import { holly, jingle, lacquer, mustard, pair, pineWood } from './parts.ts';

const { at, body, flat, path, shadow, stroke, tube, unit } = k;

/**
 * The coat of body, neck, ears and near legs. The far legs take a shade of it, -0.18, so they
 * follow any change by themselves.
 */
export const hide = k.mix('tan', 'umber', 0.45);
/**
 * For belly, muzzle, tail and the spots on the back, so that they stay one colour.
 */
const pale = k.mix('cream', 'tan', 0.25);
/**
 * Only a default: antler is exported and takes another paint as its second argument.
 */
const antlerPaint = k.mix('sand', 'tan', 0.4);
/**
 * The quoted 'moss' is a paint of the kit, this constant the mixture made from it; handful uses
 * the mixture.
 */
const moss = k.mix('moss', 'lime', 0.25);
/**
 * Shared by the folded blanket and the one the deer wears, so the two match.
 */
const weaving = k.mix('sea', 'teal', 0.4);

/**
 * Each berry hangs on its stalk by plain offsets from the row's point. From (2, -34) the stalk
 * climbs to (4, -46) and the berry's centre is (4, -48); its radius of 5.4 hides the stalk's end.
 */
const handful = unit(
  shadow(2, 4, 44, 17),
  body(k.cloud(-10, -14, 36, 18, 9, 0.5), moss),
  body(k.cloud(16, -22, 27, 19, 8, 0.5), k.shade(moss, 0.14)),
  [
    [-24, -22],
    [2, -34],
    [26, -32],
  ].map(([x, y]) => [
    tube(k.line([x!, y!], [x! + 2, y! - 12]), moss, 4, 2),
    body(k.circle(x! + 2, y! - 14, 5.4), 'red', { line: 2.2 }),
  ]),
);

/**
 * A second argument gives this jingle its pale silver; the others in this module pass a size
 * alone. The bow comes last and lies over the top.
 */
const bell = unit(
  shadow(2, 4, 44, 17),
  at(0, -36, jingle(33, k.mix('silver', 'cream', 0.8))),
  at(0, -76, k.bow(46, lacquer)),
);

/**
 * Lays the same path down twice, first the broad leather and then a thin gold line along its
 * middle, so the order matters. The way is kept as a string because both calls build their path
 * from it.
 */
const strap = (way: string, width = 11) => [
  tube(path(way), lacquer, width),
  stroke(path(way), 'gold', 2.4, 'light', 0.9),
];
/**
 * Post and crossbar come first, so the straps seem to hang over them; the two long straps begin
 * and end near the bar. The rings stroke one circle at 8 and again at 4.4, which leaves an edge of
 * 1.8 on both sides.
 */
const bridle = unit(
  shadow(2, 4, 50, 20),
  tube(k.line([0, 4], [0, -92]), pineWood, 14),
  tube(k.line([-34, -78], [34, -84]), pineWood, 11),
  strap('M-30 -80Q-52 -30 -26 -14Q2 -8 -4 -40Q-8 -64 -24 -78'),
  strap('M30 -84Q56 -30 28 -12Q2 -6 10 -40Q14 -66 26 -82'),
  strap('M-26 -30Q0 -18 30 -30', 9),
  [
    [-27, -31],
    [31, -31],
  ].map(([x, y]) => [
    stroke(k.circle(x!, y!, 9), 'gold', 8),
    stroke(k.circle(x!, y!, 9), 'gold', 4.4, 'base'),
  ]),
  at(2, -18, jingle(10)),
);

/**
 * Only the bands follow width, running from -width to width. The seven lozenges are fixed: their
 * centres go from -66 to 66 and they reach 75 to either side, so a wider cloth would have bare
 * ends. Odd rows are cream, which makes the bands mustard, cream, mustard.
 */
const blanketRows = (width: number) => [
  [-62, -40, -18].map((y, index) => flat(k.rect(-width, y, width * 2, 9), index % 2 ? 'cream' : mustard)),
  k.times(7, (index) =>
    flat(
      k.poly([
        [(index - 3) * 22 - 9, -26],
        [(index - 3) * 22, -36],
        [(index - 3) * 22 + 9, -26],
        [(index - 3) * 22, -16],
      ]),
      lacquer,
    ),
  ),
];
/**
 * The fringe follows the bowed hem by half a sine wave. The first and last threads start at y 8,
 * the two middle ones at about 15.8, and x goes from -56 to 56 in steps of 16. The divisor 7 is
 * one less than the number of threads and has to change with it.
 */
const blanket = unit(
  shadow(2, 4, 66, 26),
  body(path('M-60 4L-60 -34C-40 -46 40 -46 60 -34L60 4C40 18 -40 18 -60 4Z'), weaving, {
    on: blanketRows(70),
  }),
  body(path('M-60 -34C-56 -56 56 -56 60 -34C56 -18 -56 -18 -60 -34Z'), k.shade(weaving, 0.2), {
    on: [flat(k.rect(-80, -46, 160, 7), mustard), flat(k.rect(-80, -32, 160, 6), 'cream')],
  }),
  k.times(8, (index) =>
    tube(
      k.line(
        [-56 + index * 16, 8 + Math.sin((index / 7) * Math.PI) * 8],
        [-56 + index * 16, 22 + Math.sin((index / 7) * Math.PI) * 8],
      ),
      mustard,
      5,
      2.2,
    ),
  ),
  k.band(path('M-8 -50Q2 -20 -4 14'), lacquer, 12),
  at(-2, -26, k.bow(38, lacquer)),
);

/**
 * The bells are set by hand along the arch, each lowered by 4, and the big one hangs at the lowest
 * bend near (0, 0). Reshaping the strap means moving them too.
 */
const harness = unit(
  shadow(2, 4, 68, 26),
  strap('M-50 -30C-62 -108 62 -108 50 -30C44 14 -44 14 -50 -30', 17),
  [
    [-50, -58],
    [-34, -84],
    [0, -95],
    [34, -84],
    [50, -58],
  ].map(([x, y]) => at(x!, y! + 4, jingle(11))),
  at(0, 0, jingle(19)),
  at(0, -102, holly(34)),
);

/** Antler that grows from (0, 0) up and to the right. */
export const antler = (size: number, paint: k.Paint = antlerPaint) => [
  tube(
    path(
      `M0 0Q${size * 0.06} ${-size * 0.36} ${size * 0.4} ${-size * 0.54}Q${size * 0.62} ${-size * 0.7} ${size * 0.5} ${-size}`,
    ),
    paint,
    size * 0.13,
  ),
  tube(
    path(`M${size * 0.1} ${-size * 0.32}Q${size * 0.3} ${-size * 0.3} ${size * 0.42} ${-size * 0.4}`),
    paint,
    size * 0.09,
  ),
  tube(
    path(`M${size * 0.42} ${-size * 0.56}Q${size * 0.7} ${-size * 0.52} ${size * 0.8} ${-size * 0.74}`),
    paint,
    size * 0.1,
  ),
  tube(
    path(`M${size * 0.3} ${-size * 0.48}Q${size * 0.18} ${-size * 0.7} ${size * 0.24} ${-size * 0.86}`),
    paint,
    size * 0.09,
  ),
];
/**
 * One antler is drawn and pair mirrors it for the left side. Its tip is at (53, -106) for size
 * 106, so placed at (12, -24) it ends at (65, -130), close to where the string of lights is
 * fastened.
 */
const antlers = unit(
  shadow(2, 4, 58, 22),
  body(path('M-40 8L-32 -22C-20 -30 20 -30 32 -22L40 8C24 18 -24 18 -40 8Z'), pineWood, {
    on: stroke(path('M-60 -6Q0 8 60 -6'), pineWood, 3.4, 'dark'),
  }),
  pair((side) => at(side * 12, -24, antler(106), { flip: side < 0 })),
  k.lights([-56, -126], [58, -126], ['red', 'lemon', 'leaf'], 6),
  at(0, -28, holly(34)),
);

/** What reindeer have in common: he looks to the left. `noseOf` is the colour of his nose. */
export const reindeer = (noseOf: k.Paint, wear: { blanket?: k.Art; collar?: k.Art } = {}): k.Limbs => ({
  shadow: { art: shadow(6, 4, 84, 30) },
  farLegs: {
    art: [
      [-30, -42, 2],
      [44, 40, 0],
    ].map(([x, to, y]) => [
      tube(k.line([x!, -50], [to! + 10, y! - 8]), k.shade(hide, -0.18), 15),
      body(k.ellipse(to! + 10, y! - 3, 10, 7), 'ink', { line: 2.6 }),
    ]),
  },
  body: {
    art: [
      body(k.circle(68, -96, 12), pale),
      [
        [-36, -40],
        [52, 56],
      ].map(([x, to]) => [
        tube(k.line([x!, -54], [to!, 2]), hide, 17),
        body(k.ellipse(to!, 6, 12, 8), 'ink', { line: 2.6 }),
      ]),
      body(
        path(
          'M-50 -100C-30 -112 40 -112 62 -100C78 -86 78 -52 60 -42C30 -32 -26 -34 -46 -44C-60 -56 -62 -86 -50 -100Z',
        ),
        hide,
        {
          on: [
            flat(k.ellipse(4, -40, 54, 14), pale),
            [
              [30, -92],
              [46, -82],
              [56, -94],
            ].map(([x, y]) => flat(k.ellipse(x!, y!, 5, 4), pale)),
          ],
        },
      ),
      wear.blanket,
    ],
  },
  neck: {
    on: 'body',
    at: [-34, -86],
    art: [
      k.taper(
        [
          [4, 6],
          [-16, -26],
          [-22, -54],
        ],
        52,
        40,
        hide,
        flat(k.ellipse(-26, -10, 16, 30), pale),
      ),
      wear.collar,
      pair((side) => at(-26 + side * 14, -88, antler(64), { flip: side < 0, rotate: side * 6 })),
      pair((side) =>
        at(-26 + side * 28, -74, body(k.petal(28, 15, 0.5), hide, { line: 3 }), { rotate: side * 76 }),
      ),
      body(path('M-58 -78C-56 -98 -2 -98 2 -74C6 -52 -8 -40 -26 -36C-46 -36 -60 -54 -58 -78Z'), hide),
      body(k.ellipse(-36, -44, 25, 18), pale),
      body(k.circle(-42, -54, 10), noseOf, { gloss: true, line: 3 }),
      stroke(path('M-48 -38Q-36 -30 -24 -38'), 'ink', 3),
    ],
  },
  eyes: {
    on: 'neck',
    at: [-60, -156],
    art: {
      open: k.art(
        [-14, 12].map((x) => [
          flat(k.ellipse(x, 0, 5.6, 7.6), 'ink', 'line'),
          flat(k.circle(x - 2, -3, 2.4), 'milk', 'shine'),
        ]),
      ),
      closed: k.art([-14, 12].map((x) => stroke(path(`M${x - 6} 0Q${x} 5 ${x + 6} 0`), 'ink', 3))),
    },
  },
});

/** Dressed for the long way. */
export const deer = reindeer('ink', {
  blanket: [
    body(path('M-18 -110C0 -114 24 -114 42 -110L46 -58C26 -48 0 -48 -20 -58Z'), weaving, {
      on: at(14, -42, blanketRows(60)),
    }),
    k.times(5, (index) => tube(k.line([-14 + index * 14, -52], [-14 + index * 14, -42]), mustard, 5, 2)),
  ],
  collar: [
    tube(path('M-38 -14Q-14 8 14 -18'), lacquer, 10),
    at(-30, -2, jingle(9)),
    at(-12, 4, jingle(10)),
    at(6, -4, jingle(8)),
  ],
});

/**
 * Runs from the handful of moss to the deer himself. He gets no shadow here, since his limbs bring
 * one.
 */
export const sets = [
  k.family('xmdeer', [handful, bell, bridle, blanket, harness, k.scaled(0.98, antlers), unit(k.posed(deer))]),
];
