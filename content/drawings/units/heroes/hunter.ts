/*
 * Draws the hunter set while the module loads: his gear as single units, and the hunter carrying
 * some of it. Plume, hat, pack and crossbow are builders that take a size, so the same shape
 * appears alone at one scale and on the figure at another. Two mixed paints for metal and cloth
 * tie the pieces together. The figure is a record of parts joined by key, posed at the end and
 * listed after the objects. A builder must stand above the first constant that calls it, because
 * these calls run during loading.
 */
import * as k from '../../kit.ts';

/**
 * Builders put (0, 0) where a thing is held, stands or grows, and `at` then turns it about that
 * point. Moving a builder's origin would shift its uses, on the figure as well as in the single
 * units.
 */
const { at, shadow, unit } = k;

/**
 * Shared by the fittings of the compass, spyglass, horn and crossbow, so one change here recolours
 * the metal on the gear and on the figure.
 */
const brass = k.mix('gold', 'clay', 0.35);
/**
 * Cloth of the hat, pack and flask, and of the hunter's shoulder straps. The pack's flap and
 * pocket are shades of it, so they follow when it changes.
 */
const felt = k.mix('pine', 'moss', 0.35);

/** Long banded tail feather that grows from (0, 0) upwards. */
const plume = (length: number) => {
  // Drawn for a length of 100. The factor is worked into the path numbers, which leaves the
  // quill's width of 2.6 the same on a feather of 62 as on one of 104.
  const s = length / 100;
  // The five bands are V shapes 14 apart, with points at y -18 down the list to -74 before scaling
  // and arms 6 higher. They run wider than the feather and are held in by its outline. The quill
  // is painted outside that outline, since it starts 10 below the origin and has to show there.
  return [
    k.body(
      k.path(
        `M0 0C${-14 * s} ${-20 * s} ${-15 * s} ${-66 * s} ${6 * s} ${-100 * s}C${17 * s} ${-68 * s} ${14 * s} ${-22 * s} 0 0Z`,
      ),
      'copper',
      {
        on: [
          k.flat(k.rect(-20 * s, -16 * s, 40 * s, 20 * s), 'teal'),
          k.times(5, (index) =>
            k.stroke(
              k.path(
                `M${-18 * s} ${(-24 - index * 14) * s}L0 ${(-18 - index * 14) * s}L${18 * s} ${(-24 - index * 14) * s}`,
              ),
              'timber',
              4.6 * s,
              'base',
            ),
          ),
        ],
      },
    ),
    k.stroke(k.path(`M0 ${10 * s}C0 ${-30 * s} 0 ${-60 * s} ${5 * s} ${-92 * s}`), 'cream', 2.6, 'base'),
  ];
};

/**
 * Lying at 58 degrees, the tip of the 104 long feather comes to about (54, -52), while its root
 * stays at (-38, -2).
 */
const feather = unit(shadow(2, 2, 52, 18), at(-38, -2, plume(104), { rotate: 58 }));

/**
 * The cord is painted first, so its starting point (34, -34) disappears behind the whistle's red
 * ring. The ring's middle, after the tilt of -14 degrees, lies near (33, -26); a different tilt
 * would pull the ring away and leave the cord's end bare.
 */
const whistle = unit(
  shadow(0, 3, 54, 22),
  k.tube(
    [
      [34, -34],
      [52, -52],
      [36, -70],
      [8, -60],
      [-20, -64],
      [-42, -46],
      [-34, -22],
    ],
    'red',
    4,
    2.4,
  ),
  at(
    0,
    -18,
    [
      k.body(k.path('M-42 -11L30 -11C44 -13 46 13 30 11L-42 11C-46 4 -46 -4 -42 -11Z'), 'cream'),
      k.flat(k.path('M-26 -12L-12 -12L-20 -2Z'), 'ink', 'line'),
      [4, 18].map((x) => k.flat(k.ellipse(x, -4, 3.6, 3), 'ink', 'line')),
      k.body(k.rect(30, -13, 9, 26, 4), 'red', { line: 2.6 }),
      k.stroke(k.path('M-34 5L24 5'), 'sand', 3, 'dark'),
    ],
    { rotate: -14 },
  ),
);

/**
 * Eight marks go round the dial, and `index % 2` makes them large and small by turns, 2.8 and 1.6.
 * Their ring of 28 by 14 stays inside the face of 33 by 18. The needle's halves mirror each other
 * through the middle (0, -18): the red point (20, -30) answers the silver one (-20, -6). Change
 * one half and the other must follow; the gold pin covers the place where they cross.
 */
const compass = unit(
  shadow(0, 3, 54, 25),
  // The lid stands open behind the dial.
  k.body(k.ellipse(0, -60, 36, 31), brass, { on: k.flat(k.ellipse(2, -58, 29, 24), brass, 'dark', 0.6) }),
  at(0, -60, k.body(k.star(0, 0, 17, 4, 0.34, 1), 'lemon', { line: 2.4 })),
  k.body(k.circle(0, -95, 6), brass, { line: 2.6 }),
  k.body(k.path('M-42 -18L-42 -6C-40 20 40 20 42 -6L42 -18Z'), brass),
  k.body(k.ellipse(0, -18, 42, 24), brass),
  k.body(k.ellipse(0, -18, 33, 18), 'cream', {
    line: 2.6,
    on: k
      .around(8, 0, -18, 28, 14)
      .map(([x, y], index) => k.flat(k.circle(x, y, index % 2 ? 1.6 : 2.8), 'ink')),
  }),
  k.body(k.path('M-4 -22L20 -30L4 -14Z'), 'red', { line: 2 }),
  k.body(k.path('M4 -14L-20 -6L-4 -22Z'), 'silver', { line: 2 }),
  k.flat(k.circle(0, -18, 3), 'gold', 'dark'),
);

/**
 * Strap, neck and stopper come before the round body, which has its middle at (0, -40) and a
 * radius of 41. It therefore hides the strap's ends at x -38 and 38 and the lower part of the
 * neck, as the body's top is at y -81 and the neck goes down to -72.
 */
const flask = unit(
  shadow(0, 3, 56, 24),
  k.tube(
    [
      [-38, -36],
      [-54, -70],
      [-30, -104],
      [18, -104],
      [44, -76],
      [38, -36],
    ],
    'timber',
    6.5,
  ),
  k.body(k.rect(-10, -92, 20, 20, 4), 'silver', { line: 3 }),
  k.body(k.rect(-12, -102, 24, 14, 5), 'clay', { line: 3 }),
  k.body(k.circle(0, -40, 41), felt, {
    on: [k.stroke(k.circle(0, -40, 34), 'cream', 2.4, 'base', 0.8)],
  }),
  k.body(k.circle(0, -40, 24), 'silver', { gloss: true }),
  at(0, -38, k.waterDrop(9)),
);

/**
 * Coils are painted from the bottom up, so a higher one lies over the one below.
 */
const rope = unit(
  shadow(0, 4, 66, 32),
  [0, 1, 2, 3].map((row) => {
    // A row rises by 12 and narrows by 1.5: the lowest has y 4 and half width 47, the top one -32
    // and 42.5.
    const [y, rx] = [4 - row * 12, 47 - row * 1.5];
    // Half as high as it is wide, which gives the view from above. The twist marks use the same
    // middle and radii and must change along with this ring.
    const ring = k.ellipse(0, y - 8, rx, rx * 0.5);
    // The same ring is stroked twice, 21 wide and then 14, leaving an edge of 3.5 on both sides.
    // Since 21 is more than the step of 12 between rows, no gap opens between coils.
    return [
      k.stroke(ring, 'straw', 21),
      k.stroke(ring, 'straw', 14, 'base'),
      k.times(20, (index) => {
        // Picks this mark's place among 20 points on the ring. The count here must match the one
        // in `k.times`; with fewer points the `!` would let undefined through and unpacking it
        // would fail.
        const [x, yy] = k.around(20, 0, y - 8, rx, rx * 0.5)[index]!;
        // A short slanted stroke, 6 across and 12 down, that suggests twisted strands.
        return k.stroke(k.line([x - 3, yy - 6], [x + 3, yy + 6]), 'straw', 2.2, 'dark');
      }),
    ];
  }),
  k.tube(
    [
      [34, -30],
      [58, -14],
      [62, 8],
      [52, 20],
    ],
    'straw',
    10,
  ),
  // A grapple hangs over the coil.
  at(-20, -52, [
    k.tube(
      [
        [6, 14],
        [0, -16],
      ],
      'iron',
      8,
    ),
    [-1, 0, 1].map((side) =>
      k.tube(
        [
          [0, -14],
          [side * 18, -26 - (side ? 0 : 8)],
          [side * 24, -12 - (side ? 0 : 20)],
        ],
        'iron',
        6.5,
      ),
    ),
  ]),
);

/**
 * Laid out level, narrow end at the left, and tilted as one piece. The two collars share a line of
 * code: `x < 30` gives the one at 26 a height of 32, and the one at 60 gets 40 to fit the wider
 * tube. After the turn of -32 degrees the glass sits near (45, -63), so the sparkle at (52, -82)
 * hangs beside it.
 */
const spyglass = unit(
  shadow(2, 3, 70, 24),
  at(
    -46,
    -6,
    [
      k.body(k.rect(-2, -11, 34, 22, 4), brass, { gloss: true }),
      k.body(k.rect(28, -14.5, 36, 29, 4), 'timber'),
      k.body(k.rect(60, -19, 46, 38, 5), brass, { gloss: true }),
      [26, 60].map((x) =>
        k.body(k.rect(x, x < 30 ? -16 : -20, 8, x < 30 ? 32 : 40, 3), 'lemon', { line: 2.6 }),
      ),
      k.body(k.ellipse(106, 0, 9, 21), 'lemon', { line: 3 }),
      k.body(k.ellipse(107, 0, 5.5, 15), 'sky', { line: 2.4 }),
      k.body(k.rect(-8, -13, 9, 26, 4), 'lemon', { line: 2.6 }),
    ],
    { rotate: -32 },
  ),
  at(52, -82, k.sparkle(14, 'ice')),
);

/**
 * The horn thickens from 14 to 46 along its points, and the bands grow with it: 28, 36 and 44
 * long, centred by starting at minus half the length. A band's turn has to suit the curve where it
 * sits. Mouthpiece and bell are separate pieces near the first and last points, (-54, -58) and
 * (40, -76), painted last to close the open ends.
 */
const horn = unit(
  shadow(2, 3, 66, 28),
  k.tube(
    [
      [-44, -40],
      [-34, -112],
      [26, -118],
      [44, -66],
    ],
    'red',
    7,
  ),
  // It widens from the mouthpiece to the bell.
  k.taper(
    [
      [-54, -58],
      [-44, -30],
      [-16, -12],
      [16, -20],
      [34, -46],
      [40, -76],
    ],
    14,
    46,
    'sand',
  ),
  [
    [-47, -34, 28, 40],
    [-2, -15, 36, -8],
    [32, -44, 44, -58],
  ].map(([x, y, length, turn]) =>
    at(x!, y!, k.body(k.rect(-5, -length! / 2, 10, length!, 4), brass, { line: 2.8 }), { rotate: turn! }),
  ),
  at(-56, -64, k.body(k.ellipse(0, 0, 10, 7), brass, { line: 2.8 }), { rotate: -14 }),
  at(41, -82, [k.body(k.ellipse(0, 0, 30, 14), 'lemon'), k.flat(k.ellipse(0, 0, 21, 8.5), 'ink', 'line')], {
    rotate: 8,
  }),
);

/** Felt hat with its brim turned up, the feather behind the band; sits on a head of radius `r`. */
const hat = (r: number) => {
  // The numbers fit a head of radius 44, where the factor is 1; for 56 it is about 1.27.
  const s = r / 44;
  // The lift of half a radius stands outside the scaled group, so it uses `r` itself: 22 for a
  // head of 44, 28 for 56. Feather and crown come before the band, and the brim follows to cover
  // the band's lower edge.
  return at(
    0,
    -r * 0.5,
    [
      at(26, -22, plume(62), { rotate: 38 }),
      k.body(k.path('M-34 0C-34 -30 -24 -46 -8 -42C2 -50 26 -48 34 0Z'), felt, {
        on: k.stroke(k.path('M-8 -42C-2 -34 0 -26 0 -18'), felt, 3.4, 'dark'),
      }),
      k.body(k.path('M-36 -14C-14 -4 14 -4 36 -14L37 -2C14 8 -14 8 -37 -2Z'), 'brick', { line: 2.8 }),
      k.body(
        k.path(
          'M-62 -6C-52 -16 -42 -8 -34 -4C-12 6 12 6 34 -4C44 -10 54 -18 62 -8C58 10 30 17 0 17C-30 17 -58 12 -62 -6Z',
        ),
        felt,
      ),
      at(25, -8, k.body(k.circle(0, 0, 6), 'gold', { line: 2.4 })),
    ],
    { scale: s },
  );
};

/**
 * With no head to sit on, the hat is pushed down by 18. Its own lift is 28, so its origin ends at
 * y -10 and the brim rests about the shadow.
 */
const feathered = unit(shadow(0, 3, 70, 28), at(0, 18, hat(56)));

/**
 * Stands on its origin, the middle of its lower edge, and rises upwards.
 */
const pack = (w: number) => {
  // `w` is the width of the bag itself, 100 as drawn. The bedroll with its round ends reaches 67
  // to a side, so a pack of 106 really takes up about 71 left and right.
  const s = w / 100;
  // Bedroll, flap, straps and pocket are layered over the bag in that order. The round ends sit at
  // y -136, the middle of a roll that starts at -152 and is 32 high, so they move with it.
  return at(
    0,
    0,
    [
      k.body(k.path('M-50 -30C-56 -96 -36 -128 0 -128C36 -128 56 -96 50 -30C48 4 -48 4 -50 -30Z'), felt),
      // Bedroll, flap, pockets.
      k.body(k.rect(-58, -152, 116, 32, 16), 'brick', {
        on: [-34, 34].map((x) => k.flat(k.rect(x - 5, -160, 10, 50), 'timber')),
      }),
      [-1, 1].map((side) =>
        at(side * 58, -136, [
          k.body(k.ellipse(0, 0, 9, 16), 'coral', { line: 3 }),
          k.stroke(k.ellipse(0, 0, 3, 7), 'brick', 2.6),
        ]),
      ),
      k.body(
        k.path('M-48 -112C-20 -122 20 -122 48 -112L46 -62C20 -50 -20 -50 -46 -62Z'),
        k.shade(felt, 0.12),
      ),
      [-24, 24].map((x) => [
        k.body(k.rect(x - 6, -84, 12, 44, 4), 'timber', { line: 2.6 }),
        k.body(k.rect(x - 8, -62, 16, 12, 3), 'gold', { line: 2.4 }),
      ]),
      k.body(k.rect(-32, -40, 64, 36, 9), k.shade(felt, 0.12)),
      k.stroke(k.path('M-30 -28C-10 -20 10 -20 30 -28'), felt, 3),
      k.body(k.circle(0, -24, 4.6), 'gold', { line: 2.2 }),
    ],
    { scale: s },
  );
};

/**
 * Pan and lamp hang beyond the bag's half width of 53 and are painted after it, so they rest
 * against its sides instead of vanishing behind.
 */
const backpack = unit(
  shadow(2, 4, 76, 32),
  pack(106),
  // A pan on one side, a lamp on the other.
  at(58, -72, [
    k.tube(
      [
        [0, -14],
        [2, 14],
      ],
      'iron',
      5,
    ),
    k.body(k.circle(3, 30, 18), 'iron'),
    k.flat(k.circle(3, 30, 12), 'iron', 'dark'),
  ]),
  at(-62, -54, [k.stroke(k.path('M2 -30L0 -16'), 'timber', 4), k.lantern(31, 'lemon', 'copper')]),
);

/** Crossbow seen from above, its butt at (0, 0), aiming upwards. */
const crossbow = (length: number) => {
  // Based on 150, the length from butt to front end. The bolt's tip goes on to 170, so a crossbow
  // of 166 reaches about 188.
  const s = length / 150;
  // The string comes before the iron bow, which covers its ends near x -62 and 62, and before the
  // bolt, whose end rests at the string's drawn point by y -72. Moving that point means moving the
  // bolt and its feathers too.
  return at(
    0,
    0,
    [
      k.body(
        k.path('M-9 0C-16 -10 -12 -34 -8 -46L-7 -146L7 -146L8 -46C12 -34 16 -10 9 0C4 5 -4 5 -9 0Z'),
        'wood',
        {
          on: k.flat(k.rect(-2.6, -148, 5.2, 104), 'timber'),
        },
      ),
      k.stroke(k.line([-62, -104], [0, -72], [62, -104]), 'cream', 5.4, 'line'),
      k.stroke(k.line([-62, -104], [0, -72], [62, -104]), 'cream', 2.6, 'light'),
      k.body(
        k.path(
          'M-66 -102C-50 -134 -20 -142 0 -142C20 -142 50 -134 66 -102C46 -120 20 -126 0 -126C-20 -126 -46 -120 -66 -102Z',
        ),
        'iron',
      ),
      k.stroke(k.line([0, -70], [0, -150]), 'straw', 6),
      k.stroke(k.line([0, -70], [0, -150]), 'straw', 2.6, 'light'),
      [-1, 1].map((side) =>
        k.body(k.path(`M0 -72L${side * 8} -66L${side * 8} -80L0 -88Z`), 'red', { line: 2.2 }),
      ),
      k.body(k.path('M-7 -148L0 -170L7 -148Z'), 'silver', { line: 2.6 }),
      k.body(k.rect(-11, -142, 22, 14, 4), brass, { line: 2.8 }),
      k.body(k.rect(-10, -62, 20, 12, 4), brass, { line: 2.6 }),
    ],
    { scale: s },
  );
};

/**
 * Discs go from largest to smallest, because a bigger one painted later would hide those inside
 * it. For a radius of 46 they measure 46, 37.7, 27.6, 17.5 and 7.8.
 */
const target = (r: number) => [
  k.body(k.circle(0, 0, r), 'straw'),
  k.flat(k.circle(0, 0, r * 0.82), 'cream'),
  k.flat(k.circle(0, 0, r * 0.6), 'red'),
  k.flat(k.circle(0, 0, r * 0.38), 'cream'),
  k.flat(k.circle(0, 0, r * 0.17), 'red'),
];
/**
 * The legs stand behind the target, and the crossbow leans across in front. The arrow is placed 8
 * left and 8 above the target's middle, about 11 away, so in the cream ring between 7.8 and 17.5.
 */
const crossbowUnit = unit(
  shadow(0, 5, 80, 34),
  k.tube(
    [
      [18, -96],
      [-4, 4],
    ],
    'wood',
    8,
  ),
  k.tube(
    [
      [46, -96],
      [70, 2],
    ],
    'wood',
    8,
  ),
  at(32, -84, target(46)),
  at(24, -92, k.arrow(40, 'lemon'), { rotate: 250 }),
  at(-44, 8, crossbow(166), { rotate: 22 }),
  at(58, 10, k.grass(26)),
);

/**
 * Used for face, nose and both hands, so they stay one colour. The plain name 'tan' in quotes is
 * also a paint, and passing that by mistake would give the unmixed colour.
 */
const tan = k.mix('umber', 'tan', 0.35);

/** The hunter with his pack on his back and his crossbow at his side. */
export const hunter: k.Limbs = {
  shadow: { art: shadow(0, 3, 68, 20) },
  pack: { on: 'body', at: [0, -50], art: at(0, 40, pack(84)) },
  body: {
    art: [
      [-1, 1].map((side) =>
        k.tube(
          [
            [side * 12, -34],
            [side * 14, -10],
          ],
          'timber',
          17,
        ),
      ),
      k.feet(16, 14, 'bark'),
      k.gown([-82, 24], [-26, 36], 'brick', [
        k.flat(k.path('M-9 -90L9 -90L12 0L-12 0Z'), 'cream'),
        k.stroke(k.path('M-10 -90L-13 0M10 -90L13 0'), 'brick', 3),
        k.stroke(k.path('M-40 -30C-14 -20 14 -20 40 -30'), 'cream', 4, 'base'),
      ]),
      k.body(k.path('M-32 -52C-10 -45 10 -45 32 -52L33 -42C10 -35 -10 -35 -33 -42Z'), 'timber', {
        line: 2.6,
      }),
      k.body(k.rect(-9, -53, 18, 14, 4), 'gold', { line: 2.6 }),
      [-1, 1].map((side) =>
        k.tube(
          [
            [side * 22, -80],
            [side * 20, -52],
          ],
          felt,
          7,
          2.6,
        ),
      ),
    ],
  },
  crossbow: { on: 'leftArm', at: [-54, -56], art: at(-1, 54, crossbow(104), { rotate: -4 }) },
  leftArm: {
    on: 'body',
    at: [-25, -72],
    art: k.arm(
      [
        [0, 0],
        [-18, 12],
        [-25, 14],
      ],
      'brick',
      tan,
      { width: 17, cuff: 'cream' },
    ),
  },
  horn: { on: 'rightArm', at: [66, -96], art: at(11, -2, k.horn(50, 'sand', brass), { rotate: -14 }) },
  rightArm: {
    on: 'body',
    at: [25, -72],
    art: k.arm(
      [
        [0, 0],
        [24, 8],
        [34, -12],
      ],
      'brick',
      tan,
      { width: 17, cuff: 'cream' },
    ),
  },
  head: {
    on: 'body',
    at: [0, -82],
    art: at(0, -38, [
      k.skull(43, tan, 'coral'),
      k.body(
        k.path('M-42 2C-36 16 -28 18 -18 16L18 16C28 18 36 16 42 2C46 30 28 52 0 53C-28 52 -46 30 -42 2Z'),
        'bark',
      ),
      at(0, 27, k.smile(18, true)),
      k.body(
        k.path('M0 18C10 14 22 18 28 28C18 30 8 28 0 24C-8 28 -18 30 -28 28C-22 18 -10 14 0 18Z'),
        'bark',
        { line: 2.6 },
      ),
      at(0, 13, k.nose(8.5, tan)),
      k.brows(43, 'bark'),
    ]),
  },
  eyes: { on: 'head', at: [0, -120], art: k.eyes(43, 'honey') },
  hat: { on: 'head', at: [0, -126], art: hat(44) },
};

/**
 * The figure reuses the gear at its own sizes: a pack of 84, a crossbow of 104 and a hat for a
 * head of 44, next to a skull drawn at 43. The crossbow belongs to the left arm, but its art is
 * moved 54 down from the joint at y -56, so the butt rests near the ground at -2. The small horn
 * hangs on the right arm in the same way, and both arms hang on the body.
 */
export const sets = [
  k.family('hunter', [
    feather,
    whistle,
    compass,
    flask,
    rope,
    spyglass,
    horn,
    feathered,
    backpack,
    crossbowUnit,
    k.anchored(0.48, 0.1, unit(k.posed(hunter))),
  ]),
];
