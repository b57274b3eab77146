/*
 * Draws the gnome set while the module loads: garden tools, toadstool furniture, a toadstool house
 * and a family of three. Shared builders supply the shoe, the white spots, the toadstool seat and
 * the pointed hat, which the single drawings place at their own sizes. The family comes from one
 * function that turns a short description into three linked parts, body, head and eyes, with the
 * keys made from the gnome's name. Those records are spread into one figure with a common shadow,
 * then posed and listed after the objects.
 */
import * as k from '../../kit.ts';

/**
 * `at` is also the name of a field in `Look`. The gnome builder unpacks that field straight into x
 * and y, so this function stays reachable there; binding the field to a local `at` would hide it
 * and break the placing of art.
 */
const { at, shadow, unit } = k;

/**
 * The scales are small V shapes, 14 wide and set 15 apart, and odd rows shift by 7 so they sit
 * between those above. Row 1, index 0 runs from (-35, -20) down to (-28, -13) and up to (-21,
 * -20). The pattern reaches past both sides of the shell and relies on `on` holding it inside the
 * outline. Rim and water come afterwards and cover the shell's straight upper edge.
 */
const acorn = unit(
  shadow(0, 2, 42, 19),
  k.tube(
    [
      [20, -4],
      [34, 2],
      [40, -2],
    ],
    'timber',
    6,
    2.6,
  ),
  k.body(k.path('M-32 -36C-34 -12 -20 4 0 4C20 4 34 -12 32 -36Z'), 'umber', {
    on: k.times(4, (row) =>
      k.times(6, (index) =>
        k.stroke(
          k.path(
            `M${-42 + index * 15 + (row % 2) * 7} ${-30 + row * 10}L${-35 + index * 15 + (row % 2) * 7} ${-23 + row * 10}L${-28 + index * 15 + (row % 2) * 7} ${-30 + row * 10}`,
          ),
          'umber',
          2.6,
          'dark',
        ),
      ),
    ),
  }),
  k.body(k.ellipse(0, -37, 33, 13), 'wood'),
  k.flat(k.ellipse(0, -36, 25, 8), 'water'),
  k.flat(k.ellipse(-6, -38, 10, 3), 'sky', 'light'),
  at(2, -62, k.waterDrop(8)),
);

/**
 * The shoe points right and stands near y 0, so a caller's y is roughly its ground line. The sole
 * is a band from x -30 to 60, longer than the shoe, and is cut to shape by the outline it is drawn
 * on. The ball belongs to the curled toe at about (40, -41) and must move with it.
 */
const shoe = () =>
  at(0, 0, [
    k.body(
      k.path(
        'M-18 -40L8 -40C10 -26 18 -22 30 -20C42 -18 46 -34 38 -40C54 -40 58 -14 42 -4C36 0 30 1 22 1L-16 1C-20 -10 -20 -26 -18 -40Z',
      ),
      'red',
      {
        on: k.flat(k.rect(-30, -6, 90, 10), 'timber'),
      },
    ),
    k.body(k.cloud(-5, -42, 18, 9, 8), 'cream', { line: 2.8 }),
    k.body(k.circle(40, -41, 7), 'lemon', { line: 2.6 }),
  ]);

/**
 * The smaller shoe is painted first, higher and to the left, and the larger one overlaps it, which
 * reads as near and far. Swapping the two lines would put the far shoe in front.
 */
const boots = unit(
  shadow(0, 3, 60, 24),
  at(-22, -16, shoe(), { scale: 0.86 }),
  at(-2, 8, shoe(), { scale: 0.92 }),
);

/**
 * The spade is turned a little over half a circle about (14, -104), so it hangs down from that
 * point into the mound. The patch of earth is painted after it and covers the place where it goes
 * in; painted earlier, the spade would seem to lie on top.
 */
const spade = unit(
  shadow(0, 4, 54, 26),
  at(0, 8, k.mound(92, 30)),
  at(14, -104, k.spade(108, 'silver', 'red'), { rotate: 186 }),
  k.body(k.path('M-12 -4C-4 -18 22 -18 30 -4C34 8 -16 8 -12 -4Z'), 'earth'),
  at(-26, -10, k.leaves(2, 25, 80, 'lime')),
);

/**
 * The light hangs by numbers that must agree. The pole ends at (20, -96), the cord runs from there
 * to y -82, and the hat's top lies about 29 above the group's middle at -52, so at -81, just where
 * the cord stops. Move the group and the cord has to follow. Inside the group the glow comes
 * first, behind the glass, and the hat last, over the upper edge of the lamp.
 */
const lantern = unit(
  shadow(0, 4, 52, 24),
  k.tube(
    [
      [-32, 4],
      [-34, -50],
      [-26, -96],
      [4, -110],
      [20, -96],
    ],
    'timber',
    9,
  ),
  at(-34, -50, k.leaf(24, 13, 'lime'), { rotate: -50 }),
  at(-20, -102, k.leaf(22, 12, 'lime'), { rotate: 10 }),
  k.stroke(k.line([20, -96], [20, -82]), 'timber', 4),
  at(20, -52, [
    k.glow(0, 0, 44, 'lemon', 0.9),
    // A toadstool's hat keeps the rain off the light.
    k.body(k.rect(-16, -12, 32, 36, 9), 'lemon', { on: k.glow(0, 6, 20, 'milk', 1) }),
    k.stroke(k.path('M-5 -12L-5 24M7 -12L7 24'), 'timber', 3),
    k.body(k.rect(-19, 20, 38, 9, 4), 'timber', { line: 2.8 }),
    k.body(k.path('M-28 -8C-26 -36 26 -36 28 -8C14 -3 -14 -3 -28 -8Z'), 'red', {
      on: [
        k.flat(k.circle(-12, -18, 5), 'milk'),
        k.flat(k.circle(8, -23, 5.5), 'milk'),
        k.flat(k.circle(19, -12, 4), 'milk'),
      ],
    }),
  ]),
  at(-20, 8, k.grass(22)),
);

/**
 * Handle and spout are painted before the can, whose side, 35 to the left and right, covers their
 * inner ends at x 32 and -24. The water lies at y -66 because the cylinder is 66 high, so the two
 * change together. The sprinkler head sits by the spout's last point, (-62, -82), and the drops
 * fall below it. Their rows need two numbers, as the `!` marks switch off the check for a missing
 * one.
 */
const can = unit(
  shadow(0, 4, 64, 28),
  k.tube(
    [
      [26, -74],
      [62, -84],
      [62, -32],
      [32, -18],
    ],
    'sky',
    9,
  ),
  k.tube(
    [
      [-24, -20],
      [-50, -46],
      [-62, -82],
    ],
    'sky',
    13,
  ),
  at(
    -66,
    -88,
    k.body(k.ellipse(0, 0, 18, 8), 'sky', {
      on: [-8, 0, 8].map((x) => k.flat(k.circle(x, 0, 2), 'sky', 'line')),
    }),
    { rotate: -28 },
  ),
  at(0, 0, k.cylinder(35, 66, 'sky')),
  k.hoops(35, [8, 58], 'lemon', 6),
  at(0, -66, k.flat(k.ellipse(0, 0, 26, 14), 'sea')),
  at(0, -18, k.blossom(16, 'milk', { petals: 8, wide: 0.5 })),
  [
    [-84, -68],
    [-78, -50],
    [-92, -48],
  ].map(([x, y]) => at(x!, y!, k.waterDrop(6))),
);

/**
 * Rows hold the stem's x, height, paint and turn in that order. Mixing numbers and names gives
 * them a loose type, so the casts only quiet the compiler: a swapped pair would get through
 * unnoticed. The x is halved, turning -24 and 24 into -12 and 12, which keeps the stems close
 * together while the turn spreads the blossoms. The tallest flower comes last and stands in front,
 * and the pot and its rim then hide the stem ends at y -56.
 */
const pot = unit(
  shadow(0, 4, 60, 30),
  [
    [-24, 64, 'pink', -16],
    [24, 60, 'lemon', 16],
    [0, 84, 'milk', 0],
  ].map(([x, height, paint, turn]) =>
    at(
      (x as number) * 0.5,
      -56,
      k.flower(height as number, k.blossom(21, paint as k.ColorName, { petals: 8, wide: 0.5 })),
      { rotate: turn as number },
    ),
  ),
  at(0, -58, k.leaves(4, 38, 140)),
  k.body(k.path('M-34 -50L34 -50L25 2C10 9 -10 9 -25 2Z'), 'copper', {
    on: [
      at(0, -22, k.flat(k.heart(0, 0, 10), 'cream')),
      [-24, 24].map((x) => k.flat(k.circle(x, -20, 3.6), 'cream')),
    ],
  }),
  k.body(k.path('M-40 -62C-14 -55 14 -55 40 -62L38 -44C14 -36 -14 -36 -38 -44Z'), 'copper'),
);

/**
 * The load is painted before the tray, so the red side hides whatever hangs below its edge at y
 * -66. Carrots are drawn with the narrow end down and then turned 150 and 180 degrees, which sends
 * that end up out of the barrow: the second one's tip is at -74 - 26 = -100. The wheel is painted
 * last, in front of the tray.
 */
const barrow = unit(
  shadow(2, 5, 84, 32),
  k.tube(
    [
      [30, -28],
      [42, 4],
    ],
    'timber',
    8,
  ),
  k.tube(
    [
      [-40, -24],
      [20, -40],
      [84, -62],
    ],
    'timber',
    8,
  ),
  // What the garden gives: lettuce, carrots, flowers.
  at(-22, -68, k.foliage(23, 19, 'lime')),
  at(8, -62, k.leaves(3, 40, 70), { rotate: 10 }),
  [8, 20].map((x, index) =>
    at(x, -74, k.body(k.path('M-7 0C-6 -14 6 -14 7 0L1 26L-1 26Z'), 'flame', { line: 2.8 }), {
      rotate: 150 + index * 30,
    }),
  ),
  at(36, -60, [
    k.flower(34, k.blossom(14, 'pink')),
    at(12, 4, k.flower(26, k.blossom(12, 'milk')), { rotate: 24 }),
  ]),
  k.body(k.path('M-56 -66L58 -66L40 -24C20 -20 -12 -20 -28 -24Z'), 'red', {
    on: [
      [-28, 0, 28].map((x) => at(x, -44, k.flat(k.circle(0, 0, 7), 'milk'))),
      k.stroke(k.path('M-60 -58L60 -58'), 'cream', 5, 'base'),
    ],
  }),
  k.tube(
    [
      [-58, -66],
      [60, -66],
    ],
    'timber',
    7,
  ),
  at(-40, -18, k.wheel(25, 'honey')),
);

/**
 * Rows are x, y and half the width; the height is 0.72 of that, so 18 gives a spot 18 by about 13,
 * flattened as on a curved hat. The type accepts rows of any length, and a row without its third
 * number would give a size of NaN.
 */
const spots = (places: number[][]) =>
  places.map(([x, y, r]) => k.flat(k.ellipse(x!, y!, r!, r! * 0.72), 'milk'));

/** Toadstool with a flat hat, good to sit on or to eat from. */
const seat = (w: number, h: number, paint: k.Paint = 'red') => [
  k.body(
    k.path(
      `M${-w * 0.2} ${-h}C${-w * 0.16} ${-h * 0.5} ${-w * 0.22} ${-h * 0.2} ${-w * 0.28} 0C${-w * 0.1} ${w * 0.1} ${w * 0.1} ${w * 0.1} ${w * 0.28} 0C${w * 0.22} ${-h * 0.2} ${w * 0.16} ${-h * 0.5} ${w * 0.2} ${-h}Z`,
    ),
    'cream',
  ),
  k.body(
    k.path(
      `M${-w * 0.5} ${-h + w * 0.02}C${-w * 0.4} ${-h + w * 0.26} ${w * 0.4} ${-h + w * 0.26} ${w * 0.5} ${-h + w * 0.02}Z`,
    ),
    k.shade('cream', -0.1),
  ),
  k.body(
    k.path(
      `M${-w * 0.52} ${-h + w * 0.04}C${-w * 0.56} ${-h - w * 0.36} ${w * 0.56} ${-h - w * 0.36} ${w * 0.52} ${-h + w * 0.04}C${w * 0.3} ${-h + w * 0.17} ${-w * 0.3} ${-h + w * 0.17} ${-w * 0.52} ${-h + w * 0.04}Z`,
    ),
    paint,
    {
      on: at(
        0,
        -h,
        spots([
          [-w * 0.36, w * 0.0, w * 0.07],
          [-w * 0.2, -w * 0.13, w * 0.06],
          [w * 0.34, -w * 0.06, w * 0.075],
          [w * 0.05, w * 0.06, w * 0.07],
          [w * 0.12, -w * 0.18, w * 0.05],
        ]),
      ),
    },
  ),
];

/** Pointed hat that bends a little at its tip. It counts from the middle of a gnome's head. */
const pointedHat = (paint: k.Paint) => [
  k.body(
    k.path('M-33 -8C-26 -40 -12 -70 8 -92C14 -96 20 -92 18 -84C16 -60 26 -32 33 -8C14 -18 -14 -18 -33 -8Z'),
    paint,
    { on: k.stroke(k.path('M4 -62C8 -56 14 -56 20 -60'), paint, 3, 'dark') },
  ),
  k.body(k.path('M-35 -10C-14 -22 14 -22 35 -10L34 -1C14 -12 -14 -12 -34 -1Z'), 'cream', { line: 2.6 }),
];

/**
 * The seat is 132 wide and 56 high, but that height is measured to the hat's edge: the crown rises
 * about 0.26 of the width more, to y -90. The cushion at -82 therefore covers the crown instead of
 * floating over it. The pointed hat counts from the middle of a head that is not here, so its brim
 * lies slightly above the point given.
 */
const stool = unit(
  shadow(0, 4, 70, 34),
  seat(132, 56),
  at(0, -82, [
    k.body(k.path('M-44 0C-46 -17 46 -17 44 0C48 14 -48 14 -44 0Z'), 'teal', {
      on: [-28, 28].map((x) => k.flat(k.circle(x, 2, 4.5), 'lemon')),
    }),
    [-1, 1].map((side) => k.body(k.circle(side * 44, 2, 6), 'lemon', { line: 2.6 })),
  ]),
  // Somebody has left a hat on the cushion.
  at(2, -80, pointedHat('lemon'), { scale: 0.62, rotate: 6 }),
  at(-52, 14, k.grass(26)),
  at(54, 10, k.mushroom(34, 'honey')),
);

/**
 * One seat is painted before the table and sits higher, so it looks farther away; the other comes
 * after the table, lower down, and looks nearer. Cloth and tea things share one group at y -84, on
 * a crown that reaches about -98, and move together if the table's size changes.
 */
const table = unit(
  shadow(0, 5, 92, 44),
  at(-62, -6, seat(52, 26, 'honey')),
  at(0, -2, seat(140, 62)),
  // Tea is ready.
  at(0, -84, [
    k.body(k.path('M-46 2L0 -16L46 2L0 22Z'), 'cream', {
      line: 2.8,
      on: k.stroke(k.path('M-36 2L0 -12L36 2L0 17Z'), 'teal', 3, 'base'),
    }),
    at(-6, 2, k.teapot(42, 'sky')),
    at(26, 4, k.mug(17, 'sky')),
    at(-32, 8, k.mug(16, 'lemon')),
  ]),
  at(58, 16, seat(52, 24, 'honey')),
  at(-30, 24, k.flower(26, k.blossom(9, 'pink'))),
);

/**
 * `k.scaled` shrinks the finished unit, so the numbers inside are before scaling: the hat's edge
 * at 88 ends up near 81. Chimney, stalk and gills come before the hat, which covers the chimney's
 * foot and the gills' upper ends. The nine gills run from x -64 to 64 and draw in to 0.6 of that
 * below, so the outer ones end at about 38 and the middle one stays upright. Door and windows must
 * follow the hat, since the upper window sits on it.
 */
const house = k.scaled(
  0.92,
  unit(
    shadow(0, 6, 92, 46),
    at(40, -150, k.chimney(44, 'brick', false)),
    k.body(k.path('M-46 -86C-40 -50 -52 -24 -60 0C-30 22 30 22 60 0C52 -24 40 -50 46 -86Z'), 'cream', {
      on: k.stroke(
        k.path('M-34 -70C-30 -50 -38 -30 -42 -14M44 -60C40 -40 46 -24 50 -12'),
        'cream',
        3,
        'dark',
      ),
    }),
    k.body(k.path('M-84 -88C-60 -58 60 -58 84 -88Z'), k.shade('cream', -0.12), {
      on: k.times(9, (index) =>
        k.stroke(k.line([-64 + index * 16, -92], [(-64 + index * 16) * 0.6, -60]), 'cream', 2.6, 'dark'),
      ),
    }),
    k.body(
      k.path('M-88 -84C-96 -140 -50 -186 4 -186C58 -186 98 -140 88 -84C60 -66 -60 -66 -88 -84Z'),
      'red',
      {
        on: spots([
          [-62, -100, 15],
          [-30, -148, 18],
          [18, -112, 17],
          [34, -164, 13],
          [66, -122, 15],
          [-14, -82, 10],
          [-70, -142, 9],
          [50, -84, 9],
        ]),
      },
    ),
    // Door, windows, a lamp for guests.
    at(-8, 12, [
      k.body(k.path('M-20 0L-20 -34C-20 -58 20 -58 20 -34L20 0C8 4 -8 4 -20 0Z'), 'teal', {
        on: [-7, 7].map((x) => k.stroke(k.line([x, 4], [x, -60]), 'teal', 2.6, 'dark')),
      }),
      k.flat(k.circle(12, -22, 3.6), 'gold'),
      k.body(k.path('M-28 2C-14 10 14 10 28 2L26 10C14 18 -14 18 -26 10Z'), 'stone', { line: 2.8 }),
    ]),
    at(33, -34, [
      k.body(k.circle(0, 0, 13), 'lemon', { line: 3.4 }),
      k.stroke(k.path('M-12 0L12 0M0 -12L0 12'), 'timber', 3),
    ]),
    at(8, -124, [
      k.body(k.path('M-17 10L-17 -8C-17 -26 17 -26 17 -8L17 10Z'), 'lemon', { line: 3.4 }),
      k.stroke(k.path('M0 -22L0 10M-17 -6L17 -6'), 'timber', 3),
      k.body(k.rect(-21, 8, 42, 8, 3), 'wood', { line: 2.8 }),
      [-12, 0, 12].map((x, index) => at(x, 7, k.blossom(7, index % 2 ? 'milk' : 'pink'))),
    ]),
    at(-46, -32, k.lantern(22, 'lemon', 'timber')),
    at(-66, 14, k.mushroom(34, 'honey')),
    at(62, 16, k.flower(34, k.blossom(11, 'lemon'))),
  ),
);

/**
 * What makes one gnome differ from another; the shapes themselves are fixed in the builder.
 */
interface Look {
  /**
   * The point at the gnome's feet, in the space of the whole family. Head and eye joints are
   * worked out from it, so moving a gnome means changing this alone.
   */
  at: k.Point;
  /**
   * Scales the art and also the heights of the joints; 1 is the size the shapes are drawn in.
   */
  size: number;
  hat: k.Paint;
  coat: k.Paint;
  /**
   * Colours the beard if there is one, and otherwise the fringe; the plaits use it too.
   */
  hair: k.Paint;
  /**
   * Swaps the fringe for a beard, with a narrower smile and a larger nose. Left out, the gnome
   * gets the fringe.
   */
  beard?: boolean;
  /**
   * Adds the two plaits behind the head and also asks for lashes on the eyes.
   */
  plaits?: boolean;
  iris: k.Paint;
  /** In the hand on the outer side. */
  holds?: k.Art;
  /**
   * 1 puts the held thing and its arm on the right, -1 on the left; the other arm is mirrored to
   * match. Left out, it is 1.
   */
  side?: 1 | -1;
}

/** A gnome of the family: body, head and eyes. */
function gnome(
  name: string,
  { at: [x, y], size, hat, coat, hair, beard, plaits, iris, holds, side = 1 }: Look,
): k.Limbs {
  // Scales a part about its own joint, not about the family's origin, so joint positions are not
  // scaled here and need `size` worked in by hand.
  const whole = (art: k.Art) => at(0, 0, art, { scale: size });
  // Keys are built from the name, and the results are spread into one record, so two gnomes with
  // the same name would overwrite each other. Father, at y -4 and size 1.12, has his head joint at
  // -4 - 56 = -60 and his eyes at -4 - 78.4 = -82.4, near his skull's middle. The held thing comes
  // before the arms so the hand closes over it. Eyes arrive as a record of several drawings, so
  // each is scaled on its own and keeps its key.
  return {
    [name]: {
      at: [x, y],
      art: whole([
        k.feet(11, 10, 'timber'),
        holds && at(side * 33, -24, holds),
        k.gown(
          [-50, 16],
          [-10, 29],
          coat,
          k.stroke(k.path('M-34 -13C-12 -4 12 -4 34 -13'), 'cream', 4.6, 'base'),
        ),
        k.body(k.path('M-22 -30C-8 -25 8 -25 22 -30L24 -22C8 -16 -8 -16 -24 -22Z'), 'timber', { line: 2.6 }),
        k.body(k.rect(-6, -30, 12, 11, 3), 'gold', { line: 2.4 }),
        k.arm(
          [
            [side * 16, -44],
            [side * 26, -34],
            [side * 29, -28],
          ],
          coat,
          'skin',
          { width: 12 },
        ),
        k.arm(
          [
            [-side * 16, -44],
            [-side * 26, -32],
            [-side * 24, -24],
          ],
          coat,
          'skin',
          { width: 12 },
        ),
      ]),
    },
    [`${name}Head`]: {
      on: name,
      at: [x, y - 50 * size],
      art: whole(
        at(0, -21, [
          plaits && [-1, 1].map((each) => at(each * 25, 8, k.plait(38, hair, 'lemon', each * 5))),
          k.skull(28, 'skin', 'coral'),
          beard
            ? [
                k.body(
                  k.path(
                    'M-28 0C-24 12 -18 13 -12 11L12 11C18 13 24 12 28 0C34 22 20 44 0 56C-20 44 -34 22 -28 0Z',
                  ),
                  hair,
                  {
                    on: k.stroke(
                      k.path('M-12 24C-10 34 -6 40 0 46M12 24C10 32 8 36 4 40'),
                      hair,
                      2.6,
                      'dark',
                    ),
                  },
                ),
                at(0, 18, k.smile(11)),
              ]
            : [
                k.body(
                  k.path(
                    'M-30 6C-32 -20 -14 -30 0 -30C14 -30 32 -20 30 6C26 -6 16 -14 0 -16C-16 -14 -26 -6 -30 6Z',
                  ),
                  hair,
                  { line: 3 },
                ),
                at(0, 15, k.smile(13, true)),
              ],
          at(0, 7, k.nose(beard ? 8 : 5.5)),
          pointedHat(hat),
        ]),
      ),
    },
    [`${name}Eyes`]: {
      on: `${name}Head`,
      at: [x, y - 70 * size],
      art: Object.fromEntries(
        Object.entries(k.eyes(28, iris, { size: 1.1, lashes: plaits })).map(([open, art]) => [
          open,
          whole(art),
        ]),
      ),
    },
  };
}

/** Father, mother and child. */
export const gnomes: k.Limbs = {
  shadow: { art: [shadow(-4, 2, 92, 22)] },
  ...gnome('father', {
    at: [-42, -4],
    size: 1.12,
    hat: 'red',
    coat: 'blue',
    hair: 'milk',
    beard: true,
    iris: 'sea',
    side: -1,
    holds: at(0, 22, k.spade(78, 'silver', 'wood'), { rotate: -5 }),
  }),
  ...gnome('mother', {
    at: [38, -4],
    size: 1,
    hat: 'violet',
    coat: 'berry',
    hair: 'flame',
    plaits: true,
    iris: 'leaf',
    holds: at(4, 14, k.basket(32, 'straw', [at(-7, -2, k.fruit(6)), at(7, -2, k.fruit(6))])),
  }),
  ...gnome('child', {
    at: [0, 8],
    size: 0.74,
    hat: 'lemon',
    coat: 'teal',
    hair: 'honey',
    iris: 'umber',
    holds: at(0, 6, k.flower(34, k.blossom(11, 'pink'))),
  }),
};

/**
 * Ten single drawings, then the family as one unit. The gnomes share a single shadow entry, so a
 * fourth one standing outside the three would need that shadow widened.
 */
export const sets = [
  k.family('gnomes', [
    acorn,
    boots,
    spade,
    lantern,
    can,
    pot,
    barrow,
    stool,
    table,
    house,
    k.anchored(0.54, 0.1, unit(k.posed(gnomes))),
  ]),
];
