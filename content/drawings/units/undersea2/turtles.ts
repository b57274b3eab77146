/*
 * Draws eleven pictures of sea turtles, from the egg to an old one with a temple on its back. One
 * function builds the walking turtle from back to front, and most pictures only give it other
 * paints and things to carry; egg, hatchling and swimmer are drawn by hand. What is passed in
 * lands in one of four places: behind the body, on the shell, on top of it or on the head, each
 * with its own origin. The oldest turtle is kept as named parts and is put together only when the
 * family is made.
 */
import * as k from '../../kit.ts';
import { anemone, bubbles, eye, seaFan, sponge } from '../undersea/parts.ts';

const { at, band, body, flat, path, shadow, stroke, tube, unit } = k;

/**
 * Also paints the spots on the eggs, so egg and hatchling match the grown animal.
 */
const skin = k.mix('lime', 'leaf', 0.3);
/**
 * The shell colour when none is given; the swimmer, which does not use the common function, takes
 * it as well.
 */
const horn = k.mix('umber', 'honey', 0.36);

/**
 * Everything may be left out, and s scales all of it. The far legs are drawn before the shell and
 * the near legs after it, so the shell rests between them. Then comes the head, and last of all
 * the load on top, which therefore covers whatever it meets.
 */
interface TurtleOptions {
  /**
   * Two other defaults depend on this: without on, the plates are painted in this colour, and
   * without rim, the edge is a shade of it. Giving only a shell is enough for a turtle that
   * matches.
   */
  shell?: k.Paint;
  /** On the shell, which is 116 wide and 62 high at size 1; (0, 0) is the middle of its foot. */
  on?: k.Art;
  /** Stands on its top. */
  top?: k.Art;
  /**
   * Drawn before everything else, so legs, neck and shell cover it. It is measured from the feet
   * at (0, 0) and not from the shell, which is why the ladybird's wings start at about y -62.
   */
  behind?: k.Art;
  /**
   * The band, 12 thick, that runs along the lower edge of the shell and hides where shell and legs
   * meet.
   */
  rim?: k.Paint;
  /**
   * A factor for the head alone, on top of s. Neck and body stay as they are, and the head grows
   * around its own origin at (-80, -56).
   */
  head?: number;
  /**
   * Drawn last within the head and measured from the middle of it, so it is scaled by head too.
   * The skull ends at about y -27, so hats placed between -14 and -18 sit down over the brow.
   */
  hat?: k.Art;
}

/**
 * Seven hexagons, each row giving centre and radius. A smaller light one lies on the dark one,
 * moved 1 left and 1.4 up, so the dark edge is broader at the lower right, as if lit from the
 * upper left. For r 15 the dark one measures 15 by 12.9 and the light one 10.8 by 9.
 */
const plates = (paint: k.Paint): k.Art =>
  [
    [0, -44, 15],
    [-31, -37, 13],
    [31, -37, 13],
    [-17, -17, 14],
    [17, -17, 14],
    [-46, -14, 11],
    [46, -14, 11],
  ].map(([x, y, r]) => [
    flat(k.poly(k.around(6, x!, y!, r!, r! * 0.86), 3), paint, 'dark', 0.9),
    flat(k.poly(k.around(6, x! - 1, y! - 1.4, r! * 0.72, r! * 0.6), 3), paint, 'light'),
  ]);

/** Walks to the left, its feet on (0, 0). */
export const turtle = (
  s: number,
  {
    shell = horn,
    on = plates(shell),
    top,
    behind,
    rim = k.shade(shell, 0.3),
    head = 1,
    hat,
  }: TurtleOptions = {},
) =>
  at(
    0,
    0,
    [
      behind,
      at(56, -12, body(path('M-8 -4C6 -6 16 2 22 10C10 12 0 10 -8 6Z'), skin, { line: 3 })),
      [38, -22].map((x) =>
        body(
          path(
            `M${x - 10} -16L${x + 16} -16C${x + 18} -4 ${x + 14} 2 ${x + 12} 4L${x - 12} 4C${x - 14} -2 ${x - 12} -10 ${x - 10} -16Z`,
          ),
          k.shade(skin, -0.16),
        ),
      ),
      k.flesh(
        [
          [-40, -20, 24],
          [-62, -32, 22],
          [-74, -46, 20],
        ],
        skin,
      ),
      body(path('M-60 -14C-62 -52 -34 -76 0 -76C34 -76 62 -52 60 -14C34 -2 -34 -2 -60 -14Z'), shell, {
        on: at(0, -10, on),
        depth: 10,
      }),
      band(path('M-62 -15C-36 -2 36 -2 62 -15'), rim, 12),
      [
        [20, 0],
        [-44, 1],
      ].map(([x]) =>
        body(
          path(
            `M${x! - 8} -12L${x! + 20} -12C${x! + 22} 0 ${x! + 18} 6 ${x! + 16} 9L${x! - 12} 9C${x! - 15} 2 ${x! - 12} -6 ${x! - 8} -12Z`,
          ),
          skin,
          { on: [-4, 3, 10].map((dx) => flat(k.ellipse(x! + dx, 7, 3, 2.4), 'cream', 'light')) },
        ),
      ),
      at(
        -80,
        -56,
        [
          body(
            path('M22 2C24 -18 10 -28 -6 -27C-24 -26 -34 -14 -33 2C-31 14 -18 19 -2 18C14 18 21 12 22 2Z'),
            skin,
            { gloss: true },
          ),
          flat(k.ellipse(-12, 8, 6, 4), 'coral', 'base', 0.55),
          stroke(path('M-31 6C-24 12 -16 12 -9 8'), 'ink', 3.2),
          at(-9, -7, eye(9.6, 'umber', -0.4)),
          hat,
        ],
        { scale: head },
      ),
      top && at(0, -72, top),
    ],
    { scale: s },
  );

/**
 * The egg lies between two heaps of sand. Its lowest point is at y -5 and the front heap rises to
 * -6, so the egg looks half buried; this only works while the front heap is drawn last.
 */
const egg = unit(
  shadow(3, 3, 48, 20),
  body(
    path('M-46 0C-38 -16 -14 -20 2 -18C20 -20 40 -14 48 0C30 12 -30 12 -46 0Z'),
    k.mix('sand', 'honey', 0.24),
  ),
  at(0, -10, [
    body(k.circle(0, -18, 23), 'milk', {
      gloss: true,
      on: [
        [-9, -26],
        [8, -14],
        [10, -30],
      ].map(([x, y]) => flat(k.poly(k.around(6, x!, y!, 6), 2), skin, 'base', 0.8)),
    }),
  ]),
  body(path('M-32 0C-20 -8 20 -8 34 0C20 10 -20 10 -32 0Z'), k.mix('sand', 'honey', 0.24), { line: 2.8 }),
);
/**
 * The broken lower shell comes after the body and hides it up to the jagged edge, so the little
 * one sits inside. The flippers follow the shell, because they hold on to its rim. The cap belongs
 * to the head's group and moves along with it.
 */
const hatching = unit(
  shadow(3, 3, 50, 20),
  at(0, -4, [
    k.flesh(
      [
        [4, -20, 26],
        [2, -40, 24],
      ],
      skin,
    ),
    at(0, -50, [
      body(k.ellipse(0, 0, 25, 22), skin, { gloss: true }),
      [-1, 1].map((side) => at(side * 10 - 2, -4, eye(8.6, 'umber', -side * 0.2))),
      at(-2, 9, k.smile(13, true)),
      at(2, -16, k.eggCap(34, 'milk'), { rotate: 10 }),
    ]),
    body(
      path('M-32 -22L-22 -33L-11 -24L0 -34L12 -24L23 -33L32 -22C32 -2 16 8 0 8C-16 8 -32 -2 -32 -22Z'),
      'milk',
      {
        on: [
          [-16, -10],
          [4, -4],
          [18, -12],
        ].map(([x, y]) => flat(k.poly(k.around(6, x!, y!, 6), 2), skin, 'base', 0.8)),
      },
    ),
    [-1, 1].map((side) =>
      at(side * 26, -26, body(k.ellipse(0, 0, 10, 7), skin, { line: 2.8 }), { rotate: side * -30 }),
    ),
  ]),
);
/**
 * The head's factor works against the small body: 0.66 * 1.5 is 0.99, so the baby has nearly the
 * head of a full-size turtle, and that makes it look young.
 */
const baby = unit(shadow(-4, 3, 58, 20), turtle(0.66, { head: 1.5, shell: k.mix('honey', 'flame', 0.2) }));
/**
 * Made for the head's coordinates, with the glass at (-9, -7), where a walking turtle has its eye.
 * The glass would cover an eye drawn earlier, so the mask brings its own, placed after the glass.
 * The frame is 14 by 13 and the glass 9.4 by 8.6, which leaves a coral ring.
 */
const mask = [
  stroke(k.line([-24, -8], [22, -12]), 'ink', 5),
  body(k.ellipse(-9, -7, 14, 13), 'coral', { line: 2.8 }),
  flat(k.ellipse(-9, -7, 9.4, 8.6), 'ice', 'light'),
  at(-9, -7, eye(7, 'umber', -0.4)),
  tube(
    [
      [16, -4],
      [22, -18],
      [20, -40],
    ],
    'lemon',
    6,
    2.6,
  ),
];
/**
 * The common turtle stands on legs, so this one has its own body. Only the inner group is tilted
 * and lifted to y -54; the shadow stays flat on the ground, and the gap between them makes it
 * float. One flipper is drawn before the shell and one after it, for the far and the near side.
 * The usual plates are pressed to 0.72 of their height to fit the flatter shell.
 */
const swimming = k.scaled(
  0.9,
  unit(
    shadow(2, 4, 72, 18),
    at(
      4,
      -54,
      [
        at(44, 6, body(path('M-8 -8C12 -8 32 4 40 20C20 20 2 14 -10 6Z'), skin)),
        body(path('M-62 0C-52 -30 -24 -42 4 -40C36 -38 56 -22 60 -2C38 12 -30 14 -62 0Z'), horn, {
          on: at(-2, 6, plates(horn), { scale: [1, 0.72] }),
        }),
        band(path('M-62 0C-30 14 38 12 60 -2'), k.shade(horn, 0.3), 10),
        at(-14, 6, body(path('M-6 -8C14 2 24 26 20 48C0 42 -18 24 -22 4Z'), skin)),
        at(-74, -10, [
          body(
            path('M26 4C26 -16 10 -26 -6 -25C-24 -24 -34 -12 -33 4C-31 16 -18 20 -2 19C14 19 25 14 26 4Z'),
            skin,
            { gloss: true },
          ),
          stroke(path('M-31 8C-24 14 -16 14 -9 10'), 'ink', 3.2),
          mask,
        ]),
      ],
      { rotate: 7 },
    ),
    bubbles([-78, -112, 6], [-68, -128, 4]),
  ),
);
/** Was told as a child that it could become anything. */
const ladybird = unit(
  shadow(-4, 4, 74, 24),
  turtle(1, {
    shell: 'ink',
    rim: 'ink',
    on: [flat(k.ellipse(0, -30, 70, 50), 'plum', 'dark', 0.6)],
    behind: [
      at(14, -62, flat(k.petal(104, 46, 0.7), 'ice', 'light', 0.8), { rotate: 52 }),
      at(14, -62, stroke(k.petal(104, 46, 0.7), 'milk', 3.4), { rotate: 52 }),
      at(6, -66, flat(k.petal(92, 42, 0.7), 'ice', 'light', 0.8), { rotate: 14 }),
      at(6, -66, stroke(k.petal(92, 42, 0.7), 'milk', 3.4), { rotate: 14 }),
    ],
    top: [
      [42, 16],
      [-18, 2],
    ].map(([turn, x]) =>
      at(
        x!,
        16,
        body(path('M-8 4C-34 -10 -40 -50 -16 -78C-2 -84 14 -76 20 -60C26 -36 18 -8 -8 4Z'), 'red', {
          gloss: true,
          on: [
            [-16, -28, 9],
            [6, -52, 10],
            [8, -20, 7],
            [-14, -62, 7],
          ].map(([dx, dy, r]) => flat(k.circle(dx!, dy!, r!), 'ink')),
        }),
        { rotate: turn! },
      ),
    ),
    hat: [-1, 1].map((side) => [
      stroke(path(`M${side * 8} -24Q${side * 10 - 4} -40 ${side * 14 - 6} -46`), 'ink', 4),
      body(k.circle(side * 14 - 6, -48, 6), 'red', { line: 2.6 }),
    ]),
  }),
);
/**
 * The patches of moss take the place of the plates, as on replaces the default completely. Things
 * on top are measured from y -72, but the shell falls away to the sides: the mushroom at (34, 12)
 * stands at -60, a little inside the outline there, so it seems rooted.
 */
const mossy = unit(
  shadow(-4, 4, 76, 25),
  turtle(1.02, {
    shell: 'slate',
    rim: 'moss',
    on: [
      flat(k.cloud(-14, -52, 44, 20, 9), 'moss'),
      flat(k.cloud(30, -40, 26, 14, 8), 'moss', 'light'),
      flat(k.cloud(-44, -22, 18, 9, 7), 'moss'),
    ],
    top: [
      at(-22, 6, k.grass(34, 'leaf')),
      at(14, 4, k.flower(40, k.blossom(12, 'lilac'))),
      at(34, 12, k.mushroom(26, 'coral')),
      at(-4, 2, k.grass(24, 'moss')),
    ],
  }),
);
/**
 * No on is given, so the plates appear in the coral mix. The corals all stand 8 to 12 below the
 * top's origin, which sinks their feet into the shell.
 */
const coralTurtle = unit(
  shadow(-4, 4, 78, 26),
  turtle(1.02, {
    shell: k.mix('coral', 'rose', 0.3),
    rim: 'cream',
    top: [
      at(-28, 10, seaFan(62, 'violet'), { rotate: -12 }),
      at(24, 8, k.coral(66, 'red')),
      at(0, 8, sponge(11, 34, 'honey')),
      at(-6, 12, anemone(34, 'lemon', 'flame')),
    ],
  }),
);
/**
 * The gems replace the plates and lie in much the same pattern. The rows mix numbers and names, so
 * the casts are needed; they also mean that a misspelt paint would not be noticed by the compiler.
 * Glow and glints are outside the turtle and do not grow with its 1.08.
 */
const jewelled = unit(
  k.glow(0, -50, 92, 'lemon', 0.5),
  shadow(-4, 4, 80, 26),
  turtle(1.08, {
    shell: 'gold',
    rim: 'teal',
    on: [
      [0, -42, 13, 'red'],
      [-32, -32, 11, 'blue'],
      [32, -32, 11, 'teal'],
      [-16, -12, 10, 'violet'],
      [17, -12, 10, 'pink'],
      [-48, -8, 8, 'lemon'],
      [48, -8, 8, 'red'],
    ].map(([x, y, r, paint]) => at(x as number, y as number, k.gem(r as number, paint as k.ColorName))),
    top: [at(0, -2, k.hats.crown(20, 'gold', 'red'))],
    hat: at(-2, -18, k.hats.crown(11, 'gold', 'blue')),
  }),
  at(0, -64, k.glints(96, 70, 4, 'milk', 12)),
);
/**
 * Plates and rim both follow from the shell's mix. Lantern and log stand 8 lower than the tent
 * because the shell slopes down on both sides.
 */
const tented = unit(
  shadow(-4, 5, 84, 27),
  turtle(1.08, {
    shell: k.mix('moss', 'umber', 0.4),
    top: [at(0, 14, k.tent(40, 66, 'coral', 'cream')), at(-48, 22, k.lantern(22)), at(44, 22, k.log(30))],
    hat: at(-4, -16, k.hats.straw(14, 'straw', 'red')),
  }),
);
/**
 * The chimney comes before the house so that the roof hides its foot, and the bushes come after it
 * to cover the corners. All of it is carried as the turtle's top, so it grows with the 1.12.
 */
const cottage = unit(
  shadow(-4, 5, 86, 28),
  turtle(1.12, {
    shell: 'leaf',
    rim: 'wood',
    on: [
      flat(k.cloud(0, -46, 56, 22, 10), 'lime', 'light', 0.8),
      at(-30, -18, k.blossom(7, 'pink')),
      at(34, -20, k.blossom(7, 'lemon')),
      at(2, -12, k.blossom(7, 'milk')),
    ],
    top: [
      at(20, -44, k.chimney(30, 'brick')),
      at(
        0,
        4,
        k.house(
          { w: 0.42, d: 0.4, h: 34 },
          {
            walls: 'cream',
            surface: 'beams',
            roof: 'red',
            rise: 38,
            left: k.door(16, 25),
            right: at(0, -12, k.window(13, 15, { flowers: 'pink' })),
          },
        ),
      ),
      at(-44, 22, k.bush(24, 20)),
      at(42, 20, k.bush(22, 18, 'pine')),
    ],
    hat: at(-4, -14, k.hats.cap(13, 'red', 'milk')),
  }),
);

/**
 * Floor, pillars and roof ring of the elder's temple share this paint. The temple is a part of its
 * own and does not scale with the turtle: at 1.2 the shell's top is at y -91.2, and the temple
 * stands at -92, so a new size needs a new height. Of the pillars, the outer two come first and
 * stand further back, at -8 instead of 14.
 */
const marble = k.mix('milk', 'lilac', 0.24);
/** Very old, very slow, and never late: they always wait for it. */
export const elder: k.Limbs = {
  light: { art: k.glow(0, -120, 124, 'sky', 0.6) },
  shadow: { art: shadow(-4, 6, 98, 31) },
  turtle: {
    art: turtle(1.2, {
      shell: k.mix('teal', 'sea', 0.4),
      rim: 'gold',
      hat: [
        body(path('M-28 12C-20 18 -10 18 0 14C4 30 -6 44 -16 50C-24 42 -32 28 -28 12Z'), 'milk', {
          line: 2.8,
        }),
        at(-14, -20, k.brows(20, 'milk', 0.1)),
      ],
    }),
  },
  temple: {
    at: [0, -92],
    art: [
      k.cylinder(56, 9, marble, { lid: marble }),
      [-40, 40, -14, 14].map((x, index) =>
        at(x, index < 2 ? -8 : 14, [
          k.cylinder(6, 50, marble, { on: stroke(k.line([2, -60], [2, 10]), marble, 2.4, 'dark') }),
          body(k.rect(-9, -56, 18, 8, 2), 'gold', { line: 2.6 }),
        ]),
      ),
      at(0, -6, [k.glow(0, -20, 30, 'water', 1), k.orb(12, 'water')]),
      at(0, -46, [
        k.cylinder(54, 8, marble, { lid: false }),
        at(0, -6, k.dome(50, 40, k.mix('violet', 'sea', 0.4))),
        at(0, -48, k.goldStar(12)),
      ]),
    ],
  },
  glints: { art: at(0, -96, k.glints(104, 128, 5, 'milk', 12)) },
};

/**
 * The ladybird is reduced here, wings and all, rather than in its own drawing. The elder is a
 * record of parts and not yet a picture, so it must be posed before it can become a unit like the
 * others.
 */
export const sets = [
  k.family('seaturtle', [
    egg,
    hatching,
    baby,
    swimming,
    k.scaled(0.9, ladybird),
    mossy,
    coralTurtle,
    jewelled,
    tented,
    cottage,
    unit(k.posed(elder)),
  ]),
];
