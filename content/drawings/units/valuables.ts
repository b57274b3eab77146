/*
 * Draws coins, rubies, wands, crystals, tools, cups and passes, and hands them out as named
 * families. Small builders such as shaft, jar, ruby and cushion make parts around their own (0,
 * 0); the lists place those parts with at, mostly inside a unit, and sets passes the lists to
 * k.family. Y grows downwards, so whatever rises from the ground has negative heights. Later art
 * covers earlier art, which makes the order inside a unit part of the drawing. The constants are
 * built once, when the module loads, so a helper constant must stand above the lists that use it.
 */
import * as k from '../kit.ts';

const { at, iso, shadow, unit } = k;

/** Gold rings around a shaft that stands on (0, 0). */
const rings = (width: number, heights: number[], paint: k.Paint = 'gold') =>
  heights.map((height) =>
    k.body(k.rect(-width * 0.8, -height - 4, width * 1.6, 8, 3.5), paint, { line: 2.6 }),
  );
/**
 * Stick from (0, 0) up to (0, -length), with three rings laid over the tube. A length of 74 and a
 * width of 9 put the rings at heights 6, 22.2 and 70, each 14.4 wide and 8 high, with its height
 * as the middle. The first and the last keep a fixed distance from the ends while the middle one
 * moves with the length, so below a length of about 47 the lower two would run into each other.
 */
const shaft = (length: number, width: number, paint: k.Paint, metal: k.Paint = 'gold') => [
  k.tube(
    [
      [0, 0],
      [0, -length],
    ],
    paint,
    width,
  ),
  rings(width, [6, length * 0.3, length - 4], metal),
];
/**
 * The art is written upright with its foot at (0, 0); the turn is given to the at around it, so no
 * caller has to slant its own points. Ring sets the size of the light and the shadow on the
 * ground: 30 gives a shadow of 36 by 18 and a glow of 42. In the calls below the turn falls from
 * 22 to 10 while ring grows from 30 to 44, so the richer wands stand straighter in a wider pool of
 * light.
 */
const wand = (turn: number, light: k.Paint, ring: number, ...art: k.Art[]) =>
  unit(
    shadow(0, 2, ring * 1.2, ring * 0.6),
    k.moving('pool', k.glow(0, 0, ring * 1.4, light, 0.6, ring * 0.8)),
    at(0, -6, k.moving('wand', k.lit(light, art)), { rotate: turn }),
  );
/** Magic that bursts out of a wand when it is swung. */
const glitter = (r: number, paint: k.Paint) => k.hiding('glitter', k.sparkles(r, r, 7, paint, 13));

/**
 * Half circles from the outermost colour inwards, standing with their feet on y = 0. Neighbouring
 * bands have to overlap a little, or the background would show between them: with r 48 they lie
 * 4.8 apart and are 5.52 wide, which leaves 0.72 to spare. A change to one of the two factors
 * needs a look at the other.
 */
const rainbow = (r: number) =>
  (['red', 'honey', 'lemon', 'leaf', 'water', 'violet'] as const).map((paint, index) => {
    // Shrinks by a tenth of r per colour, not by a tenth of the previous size, so the steps stay
    // equal: 48, 43.2, 38.4, 33.6, 28.8 and 24 for r 48. An eleventh colour would come out with a
    // radius of 0.
    const size = r * (1 - index * 0.1);
    // This shape is written by hand, so its box has to be kept in step with its path. The arc runs
    // from the left foot over the top to the right foot, which makes the box twice as wide as it
    // is high and lets it end at y = 0.
    const way: k.Shape = {
      d: `M${-size} 0A${size} ${size} 0 0 1 ${size} 0`,
      x: -size,
      y: -size,
      w: size * 2,
      h: size,
    };
    // Only the outermost band gets the wider stroke underneath; the other rounds leave false in
    // its place. For r 48 it is 11.76 wide under a band of 5.52, so 3.12 stick out on either side.
    // The outer side stays visible as the rim of the rainbow, and the inner side vanishes under
    // the second band, which is drawn later.
    return [index === 0 && k.stroke(way, paint, r * 0.12 + 6), k.stroke(way, paint, r * 0.115, 'base')];
  });
/**
 * Flattened to 0.7 of its radius. A pair of them covers the feet of the rainbow on the last of the
 * wand() drawings: they sit 40 to either side of the middle with r 21, while the arcs of
 * rainbow(48) come down between 24 and 48.
 */
const cloudlet = (r: number) => k.body(k.cloud(0, 0, r, r * 0.7, 7), 'milk', { line: 2.8 });

/**
 * Ordered from the plain wands to the grand ones. The first leans by 36 and turns its star back by
 * -36, so the star itself stands level. The last two are built without wand(): they stand upright
 * on a foot of cylinders and have no pool or wand part that moves. On the very last one the golden
 * ring is drawn whole before the orb, and its lower half again after it; that is what makes the
 * ring pass behind the orb and come round in front.
 */
const wands = [
  // The one that stands for all of them in bars and windows. Its star spins, and takes its light along.
  unit(
    shadow(0, 2, 31, 16),
    k.moving('pool', k.glow(0, 0, 36, 'lilac', 0.6, 21)),
    at(
      0,
      -6,
      k.moving('wand', [
        k.lit('lilac', k.tube(k.line([0, 0], [0, -46]), 'violet', 11), rings(11, [5])),
        at(0, -56, [k.moving('jewel', k.lit('lilac', k.goldStar(25))), glitter(34, 'lemon')], {
          rotate: -36,
        }),
      ]),
      { rotate: 36 },
    ),
  ),
  wand(
    22,
    'lilac',
    30,
    shaft(74, 9, 'teal'),
    at(0, -36, [
      at(-4, 0, k.leaf(28, 16), { rotate: -52 }),
      at(4, -8, k.moving('leaf', at(0, 0, k.leaf(28, 16), { rotate: 52 }))),
    ]),
    at(0, -88, [
      k.moving('jewel', k.blossom(32, 'pink', { petals: 6, heart: 'lemon' })),
      glitter(42, 'rose'),
    ]),
  ),
  wand(
    20,
    'sky',
    33,
    shaft(80, 10, 'night', 'silver'),
    at(
      3,
      -104,
      [
        k.moving('jewel', k.moon(30)),
        at(11, -2, k.moving('star', k.goldStar(10, 'milk'))),
        glitter(42, 'sky'),
      ],
      { rotate: -14 },
    ),
  ),
  wand(
    18,
    'sky',
    36,
    shaft(88, 11, 'silver', 'slate'),
    at(0, -88, [
      [-1, 1].map((side) => at(side * 7, 4, k.crystal(34, 16, 'sky'), { rotate: side * 46 })),
      at(0, 4, k.moving('jewel', k.crystal(64, 32, 'water'))),
      [-1, 1].map((side) =>
        k.tube(
          [
            [side * 4, 4],
            [side * 17, -8],
            [side * 14, -26],
          ],
          'silver',
          5,
          2.4,
        ),
      ),
      at(0, -28, glitter(44, 'ice')),
    ]),
  ),
  wand(
    14,
    'rose',
    40,
    shaft(94, 12, 'pink'),
    at(0, -112, [
      k.moving('wings', k.wings(136)),
      k.body(k.circle(0, 0, 25), 'gold'),
      k.moving('jewel', k.loveHeart(15, 'pink')),
      glitter(54, 'rose'),
    ]),
    at(0, -142, k.moving('star', k.sparkle(14))),
  ),
  wand(
    10,
    'milk',
    44,
    k.candyCane(
      [
        [0, 0],
        [0, -50],
        [0, -108],
      ],
      13,
      'water',
    ),
    rings(13, [4, 106]),
    at(0, -114, [
      rainbow(48),
      at(-40, -2, k.moving('cloud', cloudlet(21))),
      at(40, -2, k.moving('cloud', cloudlet(21))),
      at(0, -2, k.moving('jewel', k.goldStar(17))),
    ]),
  ),
  unit(
    at(0, -146, k.aura(84, 'lemon')),
    shadow(0, 2, 58),
    k.lit(
      'lemon',
      k.cylinder(25, 9, 'honey'),
      at(0, -8, [
        shaft(104, 15, 'red'),
        at(0, -52, k.cabochon(7, 9, 'teal')),
        at(0, -138, [
          k.body(k.star(0, 0, 54, 12, 0.66), 'honey'),
          k.body(k.circle(0, 0, 31), 'lemon'),
          k.face(30, 'happy', { cheeks: 'coral' }),
        ]),
      ]),
    ),
  ),
  unit(
    at(
      0,
      0,
      [
        at(0, -158, k.aura(104, 'lilac')),
        shadow(0, 2, 66),
        k.lit(
          'lilac',
          k.cylinder(34, 9, 'gold'),
          at(0, -9, k.cylinder(23, 9, 'violet')),
          at(0, -16, [
            shaft(110, 17, 'night'),
            [-36, -62, -88].map((y, index) => at(index % 2 ? 2 : -2, y, k.goldStar(6, 'lemon'))),
            at(0, -148, [
              k.stroke(k.ellipse(0, 0, 60, 17), 'gold', 10),
              k.orb(37, 'violet', [
                at(-9, -6, k.goldStar(11)),
                at(13, 10, k.goldStar(8)),
                at(12, -17, k.goldStar(6)),
              ]),
              k.stroke({ d: 'M-60 0A60 17 0 0 0 60 0', x: -60, y: 0, w: 120, h: 17 }, 'gold', 10),
              k.stroke({ d: 'M-60 0A60 17 0 0 0 60 0', x: -60, y: 0, w: 120, h: 17 }, 'gold', 5, 'base'),
              at(-58, -4, k.goldStar(13)),
              at(58, -4, k.goldStar(13)),
              at(0, -48, k.goldStar(22)),
            ]),
            at(0, -140, k.sparkles(84, 62, 6, 'lilac', 14)),
          ]),
        ),
      ],
      { scale: 0.9 },
    ),
  ),
];

/** Coin lying on the ground at (0, 0). */
const lying = (r: number, paint: k.Paint = 'gold') => k.cylinder(r, r * 0.28, paint, { line: 2.8 });
/**
 * The square in the middle of a coin, centred on (0, 0) because the coin's own art is. Its side is
 * 0.52 of the radius, so r 31 gives a square of 16.12 that starts at -8.06.
 */
const dots = (r: number, paint: k.Paint) =>
  k.flat(k.rect(-r * 0.26, -r * 0.26, r * 0.52, r * 0.52, 2), paint, 'line');

/**
 * Already stands on the ground in its own coordinates, so its unit needs no at around it. The
 * straight pieces on the right, zigzagging between x 2 and 14, are the broken edge; the curves on
 * the left are what remains of the round rim. The darker line repeats that curve further in and
 * has to be moved along with it.
 */
const halfCoin = k.body(
  k.path('M-30 -8C-34 -40 -8 -56 10 -56L4 -42L14 -34L2 -24L11 -14L3 -4L8 4C-12 6 -28 2 -30 -8Z'),
  'copper',
  {
    depth: 5,
    on: k.stroke(k.path('M4 -48C-14 -46 -26 -30 -22 -10C-16 -2 -6 -3 4 -4'), 'copper', 3.4, 'dark'),
  },
);
/**
 * Glass that stands on (0, 0) and scales with its height alone. A paint for the lid closes it with
 * a cylinder; false leaves it open and draws a rim of glass instead, as the jar of coins needs for
 * the heap that rises out of it. Leaving the argument out gives a copper lid, so an open jar has
 * to ask for false.
 */
const jar = (height: number, filling: k.Art, lid: k.Paint | false = 'copper') => {
  // W is half a width: a height of 122 gives 48.8, and the glass bulges to a little more than that
  // on either side of x = 0.
  const [w, h] = [height * 0.4, height];
  // Starts at the left of the neck, runs down to the foot, along the rounded bottom and up again
  // on the right. The neck lies at 0.9 of the height and is 0.72 w to either side, the foot 0.86
  // w. For a height of 122 that is 35.1 and 42, and the bottom sags about 11 below y = 0. Lid, rim
  // and highlight below repeat these proportions, so they must follow when the neck changes.
  const shape = k.path(
    `M${-w * 0.72} ${-h * 0.9}C${-w * 1.2} ${-h * 0.78} ${-w * 1.08} ${-h * 0.2} ${-w * 0.86} 0C${-w * 0.5} ${w * 0.3} ${w * 0.5} ${w * 0.3} ${w * 0.86} 0C${w * 1.08} ${-h * 0.2} ${w * 1.2} ${-h * 0.78} ${w * 0.72} ${-h * 0.9}Z`,
  );
  // The filling goes in as art on the body, and callers pass more than fits: a rect of 160 by 170
  // for a jar that is 116 high. It therefore relies on the outline to cut it off. Highlight and
  // lid come afterwards so that they lie over the glass. The lid is a little wider than the neck,
  // 0.76 w against 0.72 w, and starts slightly below the neck's edge, which hides the seam.
  return [
    k.body(shape, 'ice', { on: filling, depth: 4 }),
    k.highlight(
      [
        [-w * 0.78, -h * 0.3],
        [-w * 0.84, -h * 0.56],
        [-w * 0.7, -h * 0.74],
      ],
      height * 0.05,
    ),
    lid
      ? at(0, -h * 0.88, k.cylinder(w * 0.76, h * 0.1, lid))
      : k.tube(
          [
            [-w * 0.74, -h * 0.9],
            [0, -h * 0.85],
            [w * 0.74, -h * 0.9],
          ],
          'ice',
          7,
        ),
  ];
};
/**
 * Loose coins on the ground, one for each place, sharing one radius and the default gold. The
 * units below put them last, so that they lie in front of the heap, sack or chest they fell from.
 * Without a radius they are 12 wide to either side and 3.36 thick.
 */
const spill = (places: [number, number][], r = 12) => places.map(([x, y]) => at(x, y, lying(r)));

/**
 * Grows from half a copper coin to a mountain of gold. In the jar every second row is shifted by
 * half a step, like bricks: even rows start at x -51.75 and odd ones at -40.25, with 23 between
 * coins and 16 between rows. The mountain draws its highest, smallest heap first, so each wider
 * heap covers the foot of the one above. The coins running down it swing sideways with the sine:
 * the first is at (0, -166) with r 15, the seventh near (13, -16) with r 21. The rainbow comes
 * before the pot, which hides its feet.
 */
const coins = [
  unit(shadow(0, 2, 38, 16), halfCoin),
  unit(shadow(2, 2, 40, 17), at(0, -30, k.coin(31, 'copper', dots(31, 'copper')))),
  unit(
    shadow(2, 3, 50, 21),
    at(-5, -36, k.coin(36, 'silver', at(0, 0, k.flat(k.heart(0, 0, 17), 'silver', 'dark')))),
    at(22, 6, lying(19, 'copper')),
  ),
  unit(
    shadow(2, 3, 60, 25),
    at(0, -42, k.coin(43)),
    at(-30, 4, lying(19, 'copper')),
    at(28, 8, lying(22, 'silver')),
    at(-30, -72, k.sparkle(15)),
  ),
  unit(
    shadow(0, 3, 62, 28),
    at(-22, -12, k.coinStack(9, 27)),
    at(26, -10, k.coinStack(5, 26)),
    at(0, 12, k.coinStack(3, 26)),
  ),
  // Somebody is shovelling it together.
  unit(
    shadow(0, 4, 76, 32),
    at(44, -104, k.spade(100, 'silver', 'wood'), { rotate: 196 }),
    at(-16, 0, k.coinHeap(122)),
    spill(
      [
        [52, 8],
        [66, -6],
        [40, 20],
      ],
      17,
    ),
  ),
  unit(
    shadow(0, 4, 68, 30),
    k.sack(106, 'berry', {
      filling: [at(0, 0, k.coinHeap(58)), at(-8, -26, k.coin(15))],
      on: at(0, 6, k.coin(18)),
    }),
    k.tube(
      [
        [-24, -84],
        [-42, -70],
        [-44, -50],
      ],
      'gold',
      5,
    ),
    at(-44, -46, k.body(k.drop(0, 0, 7), 'gold', { line: 2.6 })),
    spill([
      [48, 8],
      [34, 18],
      [-40, 16],
    ]),
  ),
  unit(
    shadow(0, 4, 72, 32),
    jar(
      122,
      [
        k.times(7, (row) =>
          k.times(5, (column) => at((column - 2 + (row % 2) / 2 - 0.25) * 23, 8 - row * 16, k.coin(14))),
        ),
      ],
      false,
    ),
    at(0, -105, k.coinHeap(62)),
    at(
      0,
      -34,
      k.body(k.rect(-25, -15, 50, 31, 4), 'parchment', { on: at(0, 0, k.flat(k.star(0, 1, 11), 'honey')) }),
    ),
    spill(
      [
        [54, 6],
        [-52, 10],
      ],
      14,
    ),
  ),
  unit(
    shadow(0, 4, 82, 38),
    at(0, -82, [rainbow(74)]),
    k.pot(112, 84, 'iron', 'gold', [
      k.flat(k.rect(-70, -66, 140, 13), 'gold'),
      k.stroke(k.line([-70, -66], [70, -66]), 'gold', 2.6),
      k.stroke(k.line([-70, -53], [70, -53]), 'gold', 2.6),
    ]),
    at(0, -86, k.coinHeap(96)),
    [
      [-9, -34],
      [9, -34],
      [0, -20],
    ].map(([x, y]) => k.body(k.circle(x!, y!, 8), 'lime', { line: 2.4 })),
    spill(
      [
        [56, 12],
        [-54, 14],
        [40, 24],
      ],
      14,
    ),
  ),
  unit(
    shadow(0, 4, 96, 44),
    k.coffer(
      { w: 0.86, d: 0.56, h: 50 },
      {
        lid: 'open',
        rise: 52,
        lock: k.lock(26, 'gold', 'teal'),
        filling: [at(0, 16, k.coinHeap(132)), at(-24, -48, k.coin(18), { rotate: -10 })],
      },
    ),
    at(-70, 20, k.coinStack(4, 18)),
    at(66, 20, k.coinStack(6, 18)),
    spill(
      [
        [-44, 36],
        [30, 42],
      ],
      14,
    ),
  ),
  unit(
    at(0, -70, k.aura(104, 'lemon')),
    shadow(0, 6, 106, 40),
    k.cart(
      160,
      'wood',
      [at(0, 12, k.coinHeap(146)), at(-16, -78, k.coin(24), { rotate: -12 }), at(34, -40, k.goblet(44))],
      'gold',
    ),
    at(62, 10, k.coinStack(3, 17)),
    spill([[-74, 16]], 16),
  ),
  unit(
    at(
      0,
      0,
      [
        at(0, -100, k.aura(122, 'lemon')),
        shadow(0, 6, 128, 52),
        at(0, -186, k.flag(62, 'red')),
        at(0, -150, k.coinHeap(88)),
        at(0, -96, k.coinHeap(146)),
        at(-70, -48, k.goblet(62, 'gold', at(0, -2, k.gem(14, 'red'))), { rotate: -14 }),
        at(0, -42, k.coinHeap(200)),
        at(0, 12, k.coinHeap(236)),
        // A spring of gold runs down from the top.
        k.times(7, (index) =>
          at(Math.sin(index * 1.3) * 13, -166 + index * 25, k.coin(15 + index), { rotate: index * 24 }),
        ),
        at(66, -8, k.gem(23, 'red'), { rotate: 14 }),
        at(-58, -6, k.gem(21, 'teal'), { rotate: -14 }),
        at(0, -124, k.sparkles(96, 92, 7, 'lemon', 16)),
      ],
      { scale: 0.8 },
    ),
  ),
];

/**
 * Takes the size before the place, unlike at: ruby(24, -20, -50, -10) is a gem of 24 at (-20,
 * -50), turned by -10. Where several are piled up, the upper ones are mostly listed first so that
 * the lower ones lie in front.
 */
const ruby = (r: number, x: number, y: number, turn = 0) => at(x, y, k.gem(r, 'red'), { rotate: turn });
/**
 * Heart cut into facets that meet in shared corners: (0, -0.44 r), (0.46 r, -0.16 r), its mirror
 * image and the tip at (0, r). With r 66 those are (0, -29.04), (30.36, -10.56) and (0, 66).
 * Moving one corner means moving it in each facet that uses it, or a gap opens. The lower left has
 * no facet and keeps the plain red of the body. Light tones lie on the left and the dark one on
 * the right, so the light seems to come from the upper left.
 */
const rubyHeart = (r: number) =>
  k.body(k.heart(0, 0, r), 'red', {
    depth: r * 0.05,
    on: [
      k.flat(
        k.poly([
          [-r, -r * 0.3],
          [-r * 0.56, -r],
          [0, -r * 0.44],
          [-r * 0.46, -r * 0.16],
        ]),
        'red',
        'light',
      ),
      k.flat(
        k.poly([
          [0, -r * 0.44],
          [r * 0.5, -r],
          [r * 0.46, -r * 0.16],
        ]),
        'red',
        'shine',
        0.8,
      ),
      k.flat(
        k.poly([
          [-r * 0.46, -r * 0.16],
          [0, -r * 0.44],
          [r * 0.46, -r * 0.16],
          [0, r],
        ]),
        'red',
        'light',
        0.55,
      ),
      k.flat(
        k.poly([
          [r * 0.46, -r * 0.16],
          [r * 1.1, -r * 0.3],
          [0, r],
        ]),
        'red',
        'dark',
      ),
      k.highlight(
        [
          [-r * 0.7, -r * 0.42],
          [-r * 0.48, -r * 0.64],
        ],
        r * 0.11,
      ),
    ],
  });
/**
 * Lies around (0, 0) but not evenly: the top is at 0.27 of the width, the bottom at 0.16. A width
 * of 138 reaches from about -37 to 22, which tells how high something has to be placed to rest on
 * it. The tassels keep their size whatever the width; they follow the corners and hang slightly
 * outwards, turned by 160 on the right and 200 on the left.
 */
const cushion = (width: number, paint: k.Paint = 'plum') => [
  k.body(
    k.blob([
      [-width * 0.5, 4],
      [-width * 0.4, -width * 0.2],
      [0, -width * 0.27],
      [width * 0.4, -width * 0.2],
      [width * 0.5, 4],
      [0, width * 0.16],
    ]),
    paint,
  ),
  [-1, 1].map((side) =>
    at(
      side * width * 0.5,
      3,
      [k.body(k.circle(0, 0, 5.5), 'gold', { line: 2.4 }), k.body(k.petal(15, 11), 'gold', { line: 2.2 })],
      { rotate: 180 - side * 20 },
    ),
  ),
];

/**
 * From two splinters to a heart on a stand. What holds the stones is drawn after them where they
 * should sink in: the golden bowl of the fifth drawing covers the lower edges of its four gems. On
 * the cushions it is the other way round, because there the rubies lie on top.
 */
const rubies = [
  unit(
    shadow(0, 2, 32, 14),
    at(-2, 0, k.crystal(46, 22, 'red'), { rotate: 20 }),
    at(14, 4, k.crystal(20, 12, 'red'), { rotate: -34 }),
  ),
  unit(shadow(0, 2, 36, 15), ruby(27, 0, -23)),
  unit(shadow(0, 3, 52, 22), cushion(86), ruby(38, 0, -49), at(-28, -72, k.sparkle(15, 'rose'))),
  unit(
    shadow(0, 3, 62, 26),
    ruby(24, -20, -50, -10),
    ruby(23, 25, -46, 16),
    ruby(26, -38, -16, -20),
    ruby(26, 38, -14, 20),
    ruby(29, 0, -14, 4),
  ),
  unit(
    shadow(0, 3, 64, 28),
    ruby(23, -28, -66, -18),
    ruby(23, 29, -66, 18),
    ruby(25, 0, -84),
    ruby(20, 0, -58),
    k.body(k.path('M-22 2L-12 -14L12 -14L22 2C8 10 -8 10 -22 2Z'), 'gold'),
    k.body(k.path('M-56 -60C-54 -24 -30 -10 0 -10C30 -10 54 -24 56 -60C30 -48 -30 -48 -56 -60Z'), 'gold', {
      gloss: true,
    }),
    at(0, -32, k.cabochon(7, 7, 'red', false)),
    at(-28, -38, k.cabochon(5, 5, 'red', false)),
    at(28, -38, k.cabochon(5, 5, 'red', false)),
  ),
  unit(
    shadow(0, 4, 78, 36),
    k.coffer(
      { w: 0.7, d: 0.48, h: 40 },
      {
        paint: 'cream',
        // Gets the measures of the face it decorates, so the hearts are placed by proportion. On a
        // face 80 wide and 40 high they sit at x -20 and 20, 17.6 above the lower edge. The paint
        // that comes first is not needed here.
        surface: (_, width, height) =>
          [-0.25, 0.25].map((x) => at(x * width, -height * 0.44, k.flat(k.heart(0, 0, 8), 'red'))),
        lid: 'open',
        rise: 46,
        straps: [],
        lining: 'berry',
        lock: k.lock(22, 'gold', 'red'),
        filling: [ruby(21, -32, -12, -14), ruby(21, 34, -10, 16), ruby(25, 2, -32), ruby(19, 0, 0)],
      },
    ),
    ruby(13, 62, 12, 30),
  ),
  unit(
    at(0, -74, k.aura(86, 'rose')),
    shadow(0, 4, 78, 34),
    cushion(138),
    at(0, 18, k.hats.crown(66, 'gold', 'red')),
    ruby(19, 0, -44),
    ruby(12, -34, -46, -8),
    ruby(12, 34, -46, 8),
    at(0, -74, k.sparkles(72, 44, 4, 'rose', 13)),
  ),
  unit(
    at(0, -108, k.aura(120, 'rose')),
    shadow(0, 4, 84, 38),
    k.lit(
      'rose',
      k.cylinder(48, 14, 'gold'),
      at(0, -14, k.cylinder(34, 12, 'honey')),
      [-1, 1].map((side) =>
        k.tube(
          [
            [side * 10, -28],
            [side * 46, -46],
            [side * 64, -86],
            [side * 46, -104],
          ],
          'gold',
          9,
        ),
      ),
      at(0, -100, rubyHeart(66)),
      at(0, -118, k.hats.crown(24, 'gold', 'water')),
      ruby(12, -34, -10, -10),
      ruby(12, 34, -10, 10),
      at(0, -108, k.sparkles(92, 72, 6, 'rose', 16)),
    ),
  ),
];

/**
 * The first three grow out of plain kit crystals; the fourth floats a cut stone 42 above a bed of
 * pink ones. Its facets share the inner corners (-10, -62) and (14, -62) and have to be moved
 * together; the upper right one is left out and shows the violet of the body. The lemon arc is
 * just the front half of a ring, and its hand-written box, 108 by 15, has to match the path.
 */
const crystal = [
  unit(shadow(0, 2, 34, 15), k.lit('lilac', at(0, 0, k.crystal(48, 20, 'violet'), { rotate: 14 }))),
  unit(shadow(0, 2, 42, 19), k.lit('lilac', k.crystal(82, 38, 'violet'))),
  unit(shadow(0, 3, 62, 28), k.lit('lilac', k.crystals(104, 'violet', 6))),
  unit(
    at(0, -88, k.aura(96, 'lilac')),
    shadow(0, 3, 66, 30),
    k.lit(
      'lilac',
      k.crystals(42, 'pink', 5),
      at(0, -42, [
        k.body(
          k.poly(
            [
              [0, -112],
              [36, -66],
              [0, 0],
              [-36, -66],
            ],
            3,
          ),
          'violet',
          {
            depth: 2,
            on: [
              k.flat(
                k.poly([
                  [0, -112],
                  [-36, -66],
                  [-10, -62],
                ]),
                'violet',
                'light',
              ),
              k.flat(
                k.poly([
                  [0, -112],
                  [-10, -62],
                  [14, -62],
                ]),
                'violet',
                'shine',
                0.9,
              ),
              k.flat(
                k.poly([
                  [-36, -66],
                  [-10, -62],
                  [0, 0],
                ]),
                'pink',
                'base',
                0.7,
              ),
              k.flat(
                k.poly([
                  [-10, -62],
                  [14, -62],
                  [0, 0],
                ]),
                'lilac',
                'light',
                0.6,
              ),
              k.flat(
                k.poly([
                  [14, -62],
                  [36, -66],
                  [0, 0],
                ]),
                'violet',
                'dark',
              ),
            ],
          },
        ),
        k.stroke(
          { d: 'M-54 -58A54 15 0 0 0 54 -58', x: -54, y: -58, w: 108, h: 15 },
          'lemon',
          4,
          'light',
          0.95,
        ),
        at(-54, -60, k.goldStar(12)),
        at(54, -60, k.goldStar(12)),
        at(4, -44, k.goldStar(9)),
      ]),
      at(0, -92, k.sparkles(66, 60, 5, 'lilac', 14)),
    ),
  ),
];

/** The worker with his hammer. */
export const workman: k.Limbs = {
  shadow: { art: shadow(4, 3, 72, 22) },
  hammer: { on: 'rightArm', at: [60, -74], art: at(2, 20, k.hammer(78, 'iron', 'red'), { rotate: 14 }) },
  body: {
    art: [
      [-1, 1].map((side) =>
        k.tube(
          [
            [side * 13, -32],
            [side * 15, -11],
          ],
          'sea',
          20,
        ),
      ),
      k.feet(17, 15, 'timber'),
      k.gown([-82, 25], [-22, 34], 'sea', k.flat(k.rect(-50, -100, 100, 57), 'cream')),
      [-1, 1].map((side) =>
        k.tube(
          [
            [side * 21, -80],
            [side * 15, -56],
          ],
          'sea',
          7,
          2.6,
        ),
      ),
      k.body(k.rect(-21, -68, 42, 28, 6), 'sea', {
        line: 3,
        on: k.stroke(k.path('M-10 -58L-10 -49L10 -49L10 -58'), 'sea', 2.6, 'light'),
      }),
      [-15, 15].map((x) => k.body(k.circle(x, -63, 4.6), 'gold', { line: 2.2 })),
      k.body(k.path('M-34 -45C-12 -38 12 -38 34 -45L35 -36C12 -29 -12 -29 -35 -36Z'), 'timber', {
        line: 2.8,
      }),
      k.body(k.rect(-8, -45, 16, 14, 4), 'gold', { line: 2.6 }),
    ],
  },
  leftArm: {
    on: 'body',
    at: [-26, -72],
    art: k.arm(
      [
        [0, 0],
        [-20, 15],
        [-12, 31],
      ],
      'cream',
      'skin',
      { width: 17, cuff: 'milk' },
    ),
  },
  rightArm: {
    on: 'body',
    at: [26, -72],
    art: k.arm(
      [
        [0, 0],
        [20, 14],
        [30, 4],
      ],
      'cream',
      'skin',
      { width: 17, cuff: 'milk' },
    ),
  },
  head: {
    on: 'body',
    at: [0, -82],
    art: at(0, -37, [
      k.body(k.ellipse(0, -4, 46, 42), 'timber'),
      k.skull(43),
      [-1, 1].map((side) =>
        k.body(
          k.path(`M${side * 44} -26Q${side * 30} -14 ${side * 38} 8Q${side * 50} -4 ${side * 44} -26Z`),
          'timber',
          { line: 2.6 },
        ),
      ),
      at(0, 20, k.smile(15, true)),
      at(0, 9, k.nose(8)),
      k.brows(43, 'timber', -0.1),
      at(0, 46, k.body(k.path('M-25 -7Q0 5 25 -7L22 8L0 17L-22 8Z'), 'red', { line: 3 })),
    ]),
  },
  eyes: { on: 'head', at: [0, -119], art: k.eyes(43, 'leaf') },
  helmet: { on: 'head', at: [0, -125], art: at(0, -6, k.hats.straw(43, 'straw', 'red'), { rotate: -4 }) },
};

/**
 * Tools first, then the man who uses them. In the box the tools are drawn before the coffer, whose
 * front hides their lower ends, and the handle comes last. The workbench is painted from back to
 * front: three legs, the crossbar, the nearest leg, then the top at z 46, exactly the height of
 * the legs. The top is 13 thick, so the things on it stand at about 60. In workman the places are
 * counted from the figure's ground point, even for a limb that hangs on another: the eyes at -119
 * match the head at -82 with its art 37 higher.
 */
const worker = [
  unit(shadow(0, 2, 40, 16), at(-18, 0, k.hammer(76, 'iron', 'red'), { rotate: 28 })),
  unit(
    shadow(0, 2, 56, 20),
    at(-42, -8, k.saw(104, 'silver', 'red'), { rotate: -46 }),
    at(34, 0, k.hammer(92, 'iron', 'red'), { rotate: -42 }),
  ),
  unit(
    shadow(0, 3, 72, 34),
    at(...iso(-0.18, 0, 34), k.hammer(62, 'iron', 'wood'), { rotate: -14 }),
    at(...iso(0.02, 0, 34), k.spade(58, 'silver', 'wood'), { rotate: 4 }),
    at(...iso(0.2, 0, 34), k.axe(56, 'silver', 'wood'), { rotate: 14 }),
    k.coffer(
      { w: 0.74, d: 0.38, h: 40 },
      {
        paint: 'red',
        surface: () => '',
        metal: 'silver',
        lid: 'none',
        straps: [],
        lock: k.lock(18, 'silver', 'lemon'),
      },
    ),
    k.tube([iso(-0.36, 0.2, 40), iso(-0.34, 0.2, 74), iso(0.34, 0.2, 74), iso(0.36, 0.2, 40)], 'silver', 7),
  ),
  unit(
    shadow(0, 3, 94, 46),
    [
      [-0.4, -0.2],
      [0.4, -0.2],
      [-0.4, 0.2],
    ].map(([u, v]) => k.box({ u: u!, v: v!, w: 0.1, d: 0.1, h: 46 }, 'timber')),
    k.box({ w: 0.9, d: 0.08, h: 8, z: 12, v: 0.02 }, 'timber'),
    k.box({ u: 0.4, v: 0.2, w: 0.1, d: 0.1, h: 46 }, 'timber'),
    k.box({ w: 1, d: 0.56, h: 13, z: 46 }, 'clay', { left: k.planks('clay', 110, 13, 7), right: '' }),
    at(...iso(-0.3, -0.08, 60), [
      k.cylinder(12, 20, 'teal'),
      at(-4, -16, k.hammer(42, 'iron', 'red'), { rotate: -12 }),
      at(5, -16, k.spade(38), { rotate: 16 }),
    ]),
    at(...iso(0, 0.06, 60), k.log(46, 7, 'straw')),
    at(...iso(0.16, -0.02, 64), k.saw(58, 'silver', 'red'), { rotate: -34 }),
    at(...iso(0.38, 0.2, 60), [
      k.box({ w: 0.14, d: 0.18, h: 20 }, 'iron'),
      k.tube(
        [
          [0, -4],
          [20, 6],
        ],
        'silver',
        4,
      ),
    ]),
    at(-30, 34, k.crate(0.2, 20)),
  ),
  unit(k.posed(workman)),
];

/**
 * Small bolt on a circle of radius r around (0, 0). The bolt is rotated by the same turn, so it
 * keeps its position towards the centre wherever it sits on the circle.
 */
const spark = (turn: number, r: number, size: number) => {
  // Turn is in degrees, as rotate takes it, while Math.sin and Math.cos want radians.
  const angle = (turn / 180) * Math.PI;
  // Sine for x and negative cosine for y make 0 point straight up and positive turns go to the
  // right. A turn of 74 with r 50 lands at about (48.1, -13.8), and -74 is its mirror image.
  return at(Math.sin(angle) * r, -Math.cos(angle) * r, k.bolt(size, 'lemon'), { rotate: turn });
};
/**
 * A bolt, a battery and a jar with a storm inside. The large bolt of the jar is drawn after the
 * glass and not as filling, so the outline cannot cut it. The bow at -112 lies on the lid, which
 * starts at about -102. The battery is laid out at full size and shrunk as a whole by 0.88, so its
 * hoops and cap have to be measured against the unscaled cylinder of 33 by 88.
 */
const energy = [
  unit(k.glow(0, -34, 44, 'sky', 0.9), shadow(0, 3, 34, 15), at(0, -34, k.bolt(35, 'lemon'))),
  // A battery.
  k.scaled(
    0.88,
    unit(
      k.glow(0, -62, 78, 'sky', 0.9),
      shadow(0, 3, 48, 24),
      k.cylinder(33, 88, 'blue', { on: k.flat(k.rect(-40, -40, 80, 70), 'sky', 'base', 0.9) }),
      k.hoops(33, [8, 84], 'gold', 8),
      at(0, -90, k.cylinder(14, 14, 'gold')),
      at(0, -34, k.bolt(34, 'lemon')),
      [-1, 1].map((side) => spark(side * 74, 50, 15)),
    ),
  ),
  unit(
    at(0, -60, k.aura(78, 'sky')),
    shadow(0, 3, 62, 27),
    jar(
      116,
      [k.flat(k.rect(-80, -130, 160, 170), 'blue', 'base', 0.55), k.glow(0, -48, 60, 'lemon', 0.9)],
      'gold',
    ),
    at(0, -48, k.bolt(41, 'lemon')),
    [-1, 1].map((side) => at(side * 62, -62, k.bolt(15, 'lemon'), { rotate: side * 30 })),
    at(0, -112, k.bow(34, 'red')),
  ),
];

/** Cup of wood, silver or gold; the precious ones stand on a step. */
const cups = (content: k.Art, heap: k.Art, sign: k.Art, light: k.Paint, pool: k.Paint) => [
  unit(
    k.glow(0, -62, 50, light, 0.7),
    shadow(-4, 2, 46, 16),
    k.cylinder(25, 56, 'wood', { top: 31, lid: pool }),
    k.hoops(27, [12], 'copper', 6),
    at(0, -56, content),
    k.hoops(31, [54], 'copper', 7),
    k.tube(
      [
        [-31, -48],
        [-52, -44],
        [-50, -18],
        [-28, -14],
      ],
      'wood',
      8,
    ),
    at(0, -14, sign),
  ),
  unit(
    k.glow(0, -96, 58, light, 0.7),
    shadow(0, 4, 76, 42),
    k.cylinder(48, 12, 'slate'),
    at(0, -10, [k.goblet(92, 'silver', [heap, content], false), at(0, -58, sign)]),
  ),
  unit(
    at(0, -98, k.aura(78, light)),
    shadow(0, 4, 92, 52),
    k.cylinder(62, 12, 'plum'),
    at(0, -12, k.cylinder(44, 11, 'gold')),
    at(0, -22, [
      k.goblet(106, 'gold', [heap, at(0, -4, content, { scale: 1.2 })]),
      at(0, -66, sign, { scale: 1.3 }),
      at(-25, -78, k.cabochon(5, 6, 'teal', false)),
      at(25, -78, k.cabochon(5, 6, 'teal', false)),
    ]),
  ),
];
/**
 * Bundle that sticks out of a cup, with the longest bolt last so that it lies in front. (0, 0) is
 * meant for the mouth of the vessel. The three energy cups share this one bundle, the cauldron at
 * a scale of 1.35.
 */
const bolts = [
  at(-19, -12, k.bolt(23, 'lemon'), { rotate: -20 }),
  at(20, -12, k.bolt(23, 'lemon'), { rotate: 18 }),
  at(0, -22, k.bolt(31, 'lemon')),
];
/**
 * Takes the wooden cup from cups() and drops the two others in favour of its own vessels. The
 * wooden one uses content and sign but not the heap. In the glass and the cauldron the bolts are
 * drawn before the vessel, so the front wall covers their lower ends and they seem to stand
 * inside. The rim of the cauldron comes later still: a stroke of 15 with one of 9 over it leaves
 * an edge of 3 on both sides. The order has to fit cupAnchors.
 */
const energycup = [
  cups(bolts, '', k.bolt(13, 'lemon'), 'sky', 'water')[0]!,
  // A storm in a glass.
  unit(
    k.glow(0, -80, 74, 'sky', 0.8),
    shadow(0, 4, 58, 30),
    k.cylinder(40, 10, 'blue'),
    at(0, -128, bolts),
    at(
      0,
      -8,
      k.body(k.path('M-44 -124L-30 -6C-20 8 20 8 30 -6L44 -124C26 -114 -26 -114 -44 -124Z'), 'ice', {
        on: [
          k.flat(k.path('M-50 -84C-26 -98 -8 -72 14 -84C28 -92 40 -86 50 -80L40 20L-40 20Z'), 'water'),
          k.flat(
            k.path('M-50 -52C-22 -64 -4 -40 20 -52C32 -58 40 -54 50 -48L40 20L-40 20Z'),
            'sea',
            'base',
            0.7,
          ),
        ],
      }),
    ),
    at(0, -52, k.bolt(25, 'lemon')),
    k.highlight(
      [
        [-31, -112],
        [-24, -50],
      ],
      6,
    ),
  ),
  // The cauldron that it is brewed in.
  unit(
    at(0, -84, k.aura(96, 'sky')),
    shadow(0, 4, 88, 44),
    [
      [-42, 0],
      [42, 0],
      [0, 14],
    ].map(([x, y]) => at(x!, y!, k.cylinder(8, 20, 'iron'))),
    at(0, -104, at(0, 0, bolts, { scale: 1.35 })),
    [-1, 1].map((side) =>
      k.tube(
        [
          [side * 66, -86],
          [side * 92, -80],
          [side * 88, -52],
          [side * 68, -48],
        ],
        'gold',
        10,
      ),
    ),
    k.body(k.path('M-72 -96C-86 -40 -56 2 0 4C56 2 86 -40 72 -96C40 -78 -40 -78 -72 -96Z'), 'night', {
      on: k.glow(0, -40, 52, 'sky', 0.5),
    }),
    k.stroke(k.path('M-73 -95C-40 -76 40 -76 73 -95'), 'gold', 15),
    k.stroke(k.path('M-73 -95C-40 -76 40 -76 73 -95'), 'gold', 9, 'base'),
    at(0, -42, k.bolt(30, 'lemon')),
  ),
];
/**
 * Uses the three cups as they come. The heap fills the silver and the gold one, with these coins
 * drawn over it; the wooden cup shows the coins without a heap, above a honey-coloured lid. The
 * golden cup enlarges the coins by 1.2 and the sign by 1.3.
 */
const coinscup = cups(
  [at(-15, -4, k.coin(14), { rotate: -10 }), at(16, -4, k.coin(14)), at(0, -16, k.coin(18))],
  at(0, 4, k.coinHeap(60)),
  k.coin(11),
  'lemon',
  'honey',
);
/**
 * One pair for each drawing of a set of cups, matched by position, so a new order of the cups
 * needs the same new order here.
 */
const cupAnchors = [
  [0.55, 0.13],
  [0.53, 0.3],
  [0.51, 0.3],
] as const;
/**
 * Sends the first drawing through k.anchored and the later ones through k.spaced, each with its
 * pair from cupAnchors. The list may hold three drawings at most: for a fourth there is no pair,
 * and the exclamation mark merely quiets the type checker, so reading [0] would throw while the
 * module loads.
 */
const anchoredCups = (drawings: ReturnType<typeof cups>) =>
  drawings.map((drawing, index) =>
    (index === 0 ? k.anchored : k.spaced)(cupAnchors[index]![0], cupAnchors[index]![1], drawing),
  );

/**
 * Two ribbon tails that hang down from y = 0, mirrored by side. The lower edge goes from 46 up to
 * 38 and down to 48, which gives the notched end.
 */
const medal = (paint: k.Paint) => [
  [-1, 1].map((side) =>
    k.body(
      k.poly(
        [
          [side * 6, 0],
          [side * 30, 0],
          [side * 36, 46],
          [side * 22, 38],
          [side * 10, 48],
        ],
        2,
      ),
      paint,
    ),
  ),
];
/**
 * Badge around (0, -60) on top of its ribbon. The tails start at -48 and are 48 long at most, so
 * they just reach the ground, and the rim drawn later covers their upper ends. The rim is passed
 * as a bare shape because it is painted gold here; the heart is finished art with the middle of
 * the disc as its (0, 0). A crystal of 54 that stands at y 26 therefore reaches up to -28 and
 * looks centred.
 */
const pass = (paint: k.Paint, ribbon: k.Paint, rim: k.Shape, heart: k.Art) =>
  unit(
    k.glow(0, -56, 56, paint, 0.7),
    shadow(0, 3, 46, 19),
    at(0, -48, medal(ribbon)),
    at(0, -60, [k.body(rim, 'gold'), k.body(k.circle(0, 0, 30), paint), heart]),
  );

/**
 * The names are the keys of the families, and the position in a list tells the drawings of a
 * family apart, so inserting one in the middle shifts those after it. Energycup alone goes through
 * anchoredCups; coinscup is passed on as cups() returns it. The two kinds of points have a single
 * drawing each.
 */
export const sets = [
  k.family('coins', coins),
  k.family('rubies', rubies),
  k.family('wands', wands),
  k.family('crystal', crystal),
  k.family('worker', worker),
  k.family('energy', energy),
  k.family('energycup', anchoredCups(energycup)),
  k.family('coinscup', coinscup),
  k.family('bppointscrystal', [
    pass('night', 'teal', k.poly(k.around(6, 0, 0, 49), 6), at(0, 26, k.crystal(54, 28, 'violet'))),
  ]),
  k.family('bppointsstar', [pass('violet', 'pink', k.star(0, 0, 56, 8, 0.72), k.goldStar(24))]),
];
