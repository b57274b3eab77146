/*
 * Draws the eight pictures of the `dryeti` family: seven things from the mountains and, last, the
 * yeti himself. The helpers that take a size, `cap`, `bracer`, `hammer` and `palm`, draw around
 * their own (0, 0), so the same code serves a thing on the ground and the same thing worn or held
 * by the figure. The mixed paints tie them together, and constants have to stand above the
 * pictures that use them, because these are built while the module loads. `yeti` stays a set of
 * limbs placed in one common space; `k.posed` makes it a single still for the family.
 */
import * as k from '../../kit.ts';

const { at, shadow, unit } = k;

/**
 * Fur and loose stones share this paint: the tuft, the yeti's coat, and the stones beside the
 * footprint and the hammer all change with it.
 */
const grey = k.mix('slate', 'cloth', 0.4);
const hide = k.mix('umber', 'plum', 0.45);
/**
 * Wool ties the things to their owner: both caps, the wrapping of the hammer's grip and the bands
 * of the drum take this paint.
 */
const wool = k.mix('red', 'brick', 0.4);

/**
 * One strand of hair with its root around (0, 0) and its tip at (10, -length). Only the heights
 * follow `length`; the root stays 19 wide, so a longer lock gets slimmer. For 54 the tip is at y
 * -54 and the left edge bends at -21.6 and -43.2. A negative `turn` leans it to the left.
 */
const lock = (length: number, turn: number, x: number, paint: k.Paint = grey) =>
  at(
    x,
    2,
    k.body(
      k.path(
        `M-9 0C-14 ${-length * 0.4} -8 ${-length * 0.8} 10 ${-length}C6 ${-length * 0.66} 16 ${-length * 0.3} 10 0C4 5 -4 5 -9 0Z`,
      ),
      paint,
      { line: 2.8 },
    ),
    { rotate: turn },
  );

/**
 * The order builds the depth: the two darker outer locks lie behind, the light one of 54 stands in
 * front. The twig comes after them because it runs across their roots at y 2 and covers the place
 * where they begin.
 */
const tuft = unit(
  shadow(2, 2, 40, 17),
  lock(36, -44, -12, k.shade(grey, -0.14)),
  lock(38, 40, 12, k.shade(grey, -0.14)),
  lock(46, -20, -6),
  lock(44, 18, 8),
  lock(54, -2, 0, k.shade(grey, 0.16)),
  k.tube(
    [
      [-40, 8],
      [-16, -3],
      [12, 0],
      [38, -8],
    ],
    'timber',
    8,
    2.8,
  ),
  k.tube(
    [
      [10, 0],
      [20, 10],
    ],
    'timber',
    6,
    2.6,
  ),
  at(-36, 4, k.leaf(20, 11, 'moss'), { rotate: -38 }),
);

/**
 * The snow reaches up to y -70 and the silver streak out to x -46 and 46, while the rock ends at
 * -66, -42 and 43. Both therefore have to stay in `on`, inside the rock's outline; as pieces of
 * their own they would stick out.
 */
const pebble = unit(
  shadow(3, 3, 46, 19),
  k.body(
    k.poly(
      [
        [-42, -2],
        [-34, -26],
        [-18, -42],
        [-4, -66],
        [10, -60],
        [20, -40],
        [36, -26],
        [43, -2],
        [20, 9],
        [-20, 9],
      ],
      9,
    ),
    k.mix('slate', 'iron', 0.4),
    {
      on: [
        k.flat(
          k.poly(
            [
              [-30, -70],
              [40, -70],
              [26, -36],
              [16, -44],
              [6, -32],
              [-4, -44],
              [-14, -34],
              [-30, -46],
            ],
            2,
          ),
          'milk',
        ),
        k.stroke(k.path('M-46 -12C-20 -2 20 -20 46 -10'), 'silver', 5, 'light'),
      ],
    },
  ),
  at(40, 6, k.grass(17, 'moss')),
);

/**
 * Rim and hollows of the footprint come from this one paint: the sole and the four toes are `mud`
 * shaded by -0.34, so the contrast holds when it is changed.
 */
const mud = k.mix('bark', 'plum', 0.25);
/** Left in the clay, and a butterfly could bathe in it. */
const footprint = unit(
  shadow(0, 4, 70, 36),
  k.body(
    k.blob([
      [-70, -4],
      [-52, -30],
      [-6, -40],
      [46, -32],
      [70, -6],
      [50, 20],
      [0, 30],
      [-50, 20],
    ]),
    mud,
    { depth: 7 },
  ),
  at(
    0,
    -8,
    [
      k.body(
        k.blob([
          [-14, 34],
          [-30, 14],
          [-30, -10],
          [-8, -24],
          [20, -20],
          [32, 0],
          [24, 24],
          [8, 38],
        ]),
        k.shade(mud, -0.34),
        { line: 3 },
      ),
      k.flat(k.ellipse(4, 12, 20, 16), 'water'),
      k.flat(k.ellipse(-2, 7, 10, 6), 'sky', 'light'),
      [
        [-33, -32, 11],
        [-10, -42, 11],
        [13, -40, 10],
        [33, -28, 9],
      ].map(([x, y, r]) => k.body(k.circle(x!, y!, r!), k.shade(mud, -0.34), { line: 2.8 })),
    ],
    { scale: [1.12, 0.62] },
  ),
  at(-56, 8, k.flower(30, k.blossom(9, 'lemon'))),
  at(56, 12, k.stone(22, 15, grey)),
);

/** With flaps for the ears and plaits to tie; for a head of radius `r` around (0, 0). */
const cap = (r: number) => {
  // `side` is -1 or 1 and mirrors each x, so one outline makes both flaps. For a radius of 38 the
  // right one goes from x 23.6 to 42.6 and from y -15.2 down to 28.1. The plait comes first, so
  // that the flap hides its upper end.
  const flap = (side: number) => [
    at(side * r * 0.92, r * 0.62, k.plait(r * 0.62, 'cream', 'teal', side * 4)),
    k.body(
      k.poly(
        [
          [side * r * 0.62, -r * 0.4],
          [side * r * 1.1, -r * 0.4],
          [side * r * 1.12, r * 0.44],
          [side * r * 0.9, r * 0.74],
          [side * r * 0.66, r * 0.4],
        ],
        r * 0.14,
      ),
      wool,
      { on: at(0, r, k.knit(wool, r * 3, r * 2, r * 0.24)), line: 3 },
    ),
  ];
  // The flaps come before the crown, which covers their tops; the bobble comes last and sits over
  // the tip at -1.56 r. The four diamonds follow the bend of the crown: the term with `x * x` puts
  // the inner two at -0.83 r and the outer two lower, at -0.76 r. For a radius of 38 that is about
  // -31.6 and -28.8.
  return [
    [-1, 1].map(flap),
    k.body(
      k.path(
        `M${-r * 1.1} ${-r * 0.2}C${-r * 1.16} ${-r * 0.9} ${-r * 0.5} ${-r * 1.24} 0 ${-r * 1.56}C${r * 0.5} ${-r * 1.24} ${r * 1.16} ${-r * 0.9} ${r * 1.1} ${-r * 0.2}C${r * 0.5} ${-r * 0.42} ${-r * 0.5} ${-r * 0.42} ${-r * 1.1} ${-r * 0.2}Z`,
      ),
      wool,
      {
        on: [
          at(0, 0, k.knit(wool, r * 2.4, r * 1.6, r * 0.24)),
          k.stroke(
            k.path(
              `M${-r * 1.2} ${-r * 0.42}C${-r * 0.5} ${-r * 0.64} ${r * 0.5} ${-r * 0.64} ${r * 1.2} ${-r * 0.42}`,
            ),
            'cream',
            r * 0.2,
            'base',
          ),
          [-0.72, -0.24, 0.24, 0.72].map((x) =>
            at(
              x * r,
              -r * (0.84 - x * x * 0.16),
              k.flat(
                k.poly([
                  [-r * 0.16, 0],
                  [0, -r * 0.2],
                  [r * 0.16, 0],
                  [0, r * 0.2],
                ]),
                'teal',
                'light',
              ),
            ),
          ),
        ],
      },
    ),
    at(0, -r * 1.62, k.fur(r * 0.26, r * 0.24, 'cream')),
  ];
};
/**
 * The cap's (0, 0) is the middle of a head, not its foot, so it has to be lifted. With 36 the
 * flaps, which end 28 below that middle, stop about 8 above the ground.
 */
const woolCap = unit(shadow(2, 2, 54, 20), at(0, -36, cap(38)));

/** Leather around a wrist, its wide end up; (0, 0) is the middle of its foot. */
const bracer = (h: number) => {
  // Half the width of the upper end; the foot has 0.74 of it. For a height of 84 that is 28.6 and
  // 21.1. Each strap's curve is pulled down by 0.12 h, which lowers its middle by half of that,
  // 0.06 h, and the button at 0.055 h thus lies on the strap. Change both together. The dark
  // opening comes after the leather, and the fur after the opening, to cover its front edge.
  const w = h * 0.34;
  return [
    k.body(
      k.path(
        `M${-w * 0.74} 0L${-w} ${-h}C${-w * 0.5} ${-h * 0.9} ${w * 0.5} ${-h * 0.9} ${w} ${-h}L${w * 0.74} 0C${w * 0.4} ${h * 0.1} ${-w * 0.4} ${h * 0.1} ${-w * 0.74} 0Z`,
      ),
      hide,
      {
        on: [
          [0.26, 0.52, 0.78].map((part) => [
            k.stroke(
              k.path(`M${-w * 1.1} ${-h * part}Q0 ${-h * part + h * 0.12} ${w * 1.1} ${-h * part}`),
              'timber',
              h * 0.1,
              'base',
            ),
            k.flat(k.circle(0, -h * part + h * 0.055, h * 0.05), 'cream', 'light'),
          ]),
        ],
      },
    ),
    k.flat(k.ellipse(0, -h, w * 0.92, w * 0.36), 'timber', 'line'),
    k.furTrim(
      [
        [-w, -h],
        [-w * 0.5, -h * 0.92],
        [w * 0.5, -h * 0.92],
        [w, -h],
      ],
      h * 0.17,
      'cream',
    ),
  ];
};
/**
 * The two overlap in the middle, so the order counts: the right one is shorter, stands 6 higher
 * and comes first, which puts it behind the left one.
 */
const bracers = unit(
  shadow(4, 2, 62, 22),
  at(26, -2, bracer(84), { rotate: 9 }),
  at(-22, 4, bracer(88), { rotate: -7 }),
);

/** A rock on a trunk; the grip's end is at (0, 0). */
const hammer = (h: number) => [
  k.tube(
    [
      [0, 0],
      [0, -h * 0.9],
    ],
    'wood',
    h * 0.09,
  ),
  k.times(3, (index) =>
    k.band(
      k.line([-h * 0.05, -h * (0.1 + index * 0.07)], [h * 0.05, -h * (0.13 + index * 0.07)]),
      wool,
      h * 0.045,
    ),
  ),
  k.body(
    k.poly(
      [
        [-0.34, -0.98],
        [-0.1, -1.06],
        [0.24, -1.02],
        [0.36, -0.86],
        [0.32, -0.66],
        [0.06, -0.6],
        [-0.26, -0.62],
        [-0.38, -0.78],
      ].map(([x, y]): k.Point => [x! * h, y! * h]),
      h * 0.05,
    ),
    k.mix('slate', 'iron', 0.5),
    {
      on: [
        k.stroke(k.line([h * 0.18, -h * 1.05], [h * 0.24, -h * 0.86], [h * 0.16, -h * 0.74]), 'iron', 3),
        k.flat(k.ellipse(-h * 0.2, -h * 0.96, h * 0.14, h * 0.05), 'moss'),
      ],
    },
  ),
  [-1, 1].map((side) =>
    k.band(k.line([side * h * 0.13, -h * 1.05], [-side * h * 0.13, -h * 0.6]), 'straw', h * 0.06),
  ),
];
/**
 * The hammer stands between the stones: the large one is drawn before it, the small one after it.
 * The points of its head are shares of the height, so at 124 the head goes from y -131.4 to -74.4.
 */
const stoneHammer = unit(
  shadow(4, 2, 50, 20),
  at(-24, 2, k.stone(40, 26, grey)),
  at(6, 2, hammer(124), { rotate: 11 }),
  at(28, 6, k.stone(30, 20, k.shade(grey, -0.1))),
);

/** Wide drum with a hide over it; (0, 0) is the middle of its foot. */
const drum = (r: number, h: number) => [
  k.cylinder(r * 0.84, h, 'wood', {
    top: r,
    on: [
      k.times(9, (index) =>
        k.stroke(
          k.line(
            [(index - 4.5) * r * 0.25, -h],
            [(index - 4) * r * 0.24, r * 0.6],
            [(index - 3.5) * r * 0.25, -h],
          ),
          'cream',
          r * 0.07,
          'base',
        ),
      ),
      k.stroke(
        k.path(
          `M${-r} ${-h * 0.12}C${-r * 0.4} ${r * 0.42 - h * 0.1} ${r * 0.4} ${r * 0.42 - h * 0.1} ${r} ${-h * 0.12}`,
        ),
        wool,
        h * 0.14,
        'base',
      ),
    ],
    lid: 'parchment',
  }),
  k.hoops(r, [h * 0.98], wool, 8),
  at(0, -h, [
    k.stroke(
      k.path(
        `M${-r * 0.4} ${r * 0.12}L${-r * 0.1} ${-r * 0.26}L${r * 0.06} 0L${r * 0.18} ${-r * 0.14}L${r * 0.4} ${r * 0.12}`,
      ),
      hide,
      5,
      'base',
    ),
  ]),
];
/**
 * The end for the hand is at (0, 0), so turning a stick swings its furry tip. Only the length can
 * change; wood and fur keep their thickness.
 */
const stick = (length: number) => [
  k.tube(
    [
      [0, 0],
      [0, -length],
    ],
    'wood',
    7,
    2.8,
  ),
  at(0, -length, k.fur(13, 13, 'cream')),
];
/**
 * Both sticks start near the middle of the drumhead, which lies at y -70, and lean towards each
 * other, so they cross above it. They have to come after the drum, or it would cover their lower
 * ends.
 */
const mountainDrum = unit(
  shadow(2, 4, 78, 38),
  drum(62, 70),
  at(-8, -66, stick(70), { rotate: 34 }),
  at(14, -64, stick(70), { rotate: -30 }),
);

const skin = k.mix('rose', 'coral', 0.4);
/**
 * A hand, centred on (0, 0). In the left arm it comes before the bracer, in the right arm after
 * it. The right one lies at x 52 + 34 = 86, where the hammer hangs too, so arm and hammer have to
 * be moved together.
 */
const palm = (r: number) => k.body(k.circle(0, 0, r), skin, { line: 3 });

/** Lives where the trees end, and drums when the dragons fly. */
export const yeti: k.Limbs = {
  shadow: { art: shadow(8, 2, 92, 28) },
  hammer: { on: 'rightArm', at: [86, -42], art: at(0, 30, hammer(150), { rotate: 13 }) },
  body: {
    art: [
      [-1, 1].map((side) => [
        at(side * 32, -16, k.fur(27, 22, k.shade(grey, -0.1))),
        at(side * 34, -2, k.body(k.ellipse(0, 0, 25, 12), skin)),
        [-15, -5, 5, 15].map((x) => at(side * 34 + x, 5, k.body(k.ellipse(0, 0, 6, 5), skin, { line: 2.4 }))),
      ]),
      at(0, -82, k.fur(70, 66, grey, k.flat(k.ellipse(-2, 24, 34, 36), grey, 'light', 0.7))),
    ],
  },
  leftArm: {
    on: 'body',
    at: [-52, -112],
    art: [
      at(-30, 96, palm(17)),
      at(-12, 28, k.fur(26, 44, grey), { rotate: 20 }),
      at(-29, 92, bracer(46), { rotate: 8 }),
    ],
  },
  rightArm: {
    on: 'body',
    at: [52, -112],
    art: [
      at(12, 28, k.fur(26, 44, grey), { rotate: -20 }),
      at(31, 88, bracer(44), { rotate: -10 }),
      at(34, 92, palm(17)),
    ],
  },
  head: { on: 'body', at: [0, -112], art: at(0, -18, k.fur(52, 47, k.shade(grey, 0.12))) },
  eyes: { on: 'head', at: [0, -130], art: { ...k.furryFace(43, skin, { iris: 'leaf', fur: grey }) } },
  cap: { on: 'head', at: [0, -142], art: cap(44) },
};

/**
 * The pieces carry no names here; only their place in the list tells them apart, so a new one put
 * in between shifts those behind it.
 */
export const sets = [
  k.family('dryeti', [
    tuft,
    pebble,
    footprint,
    woolCap,
    bracers,
    stoneHammer,
    mountainDrum,
    unit(k.posed(yeti)),
  ]),
];
