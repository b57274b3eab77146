/*
 * Draws the visitors and what they are busy with: a deer with its sleigh, a gnome, a lumberjack, a
 * plane under repair, the parts for it and a bridge being built. Figures are tables of limbs,
 * which are either posed by the kit or flattened by still(). Plane and bridge are told in stages:
 * plane() leaves parts out by its flags, and the bridge adds piles, beams, deck and rails to the
 * same banks. All drawings are made while the module loads, so shared pieces have to exist before
 * the stages that use them.
 */
import * as k from '../../kit.ts';
import { reindeer } from './deer.ts';
import { jingle, lacquer, mustard, pair, pineWood, snowed, spruce, wool } from './parts.ts';
import { sleigh } from './sleds.ts';

const { at, body, flat, iso, moving, path, shadow, stroke, tube, unit } = k;

// They want gifts, and trade with each other until a bridge stands.

const plush = k.mix('berry', 'red', 0.4);
/**
 * Turns a table of limbs into one fixed picture. Limbs are painted in the order of their keys,
 * each at its own position or at (0, 0). The parent named by a limb isn't looked at, so positions
 * count from the figure's origin. Where the art is a plain object and not a list, its first value
 * is taken. The shadow is dropped, because rudolfWith lays a single one under deer and sleigh.
 */
const still = (limbs: k.Limbs) =>
  k.art(
    Object.entries(limbs)
      .filter(([name]) => name !== 'shadow')
      .map(([, { at: [x, y] = [0, 0], art: own }]) =>
        at(x, y, typeof own === 'object' && !Array.isArray(own) ? Object.values(own)[0] : own),
      ),
  );
const redNosed = reindeer('red', {
  collar: [tube(path('M-38 -14Q-14 8 14 -18'), spruce, 11), at(-14, 6, jingle(12))],
});
/**
 * The strap comes before deer and sleigh, so they cover its ends. Each moving part is given its
 * position twice, once for placing it and once as the point passed to moving; change both
 * together. The load is handed on to the sleigh and uses its coordinates.
 */
const rudolfWith = (load: k.Art) =>
  unit(
    shadow(4, 10, 150, 50),
    k.glow(-148, -116, 40, 'red', 0.6),
    tube(path('M-60 -66Q-10 -44 34 -62'), lacquer, 7),
    moving('deer', at(-72, 10, still(redNosed), { scale: 1 }), [-72, 10]),
    moving('sleigh', at(84, 26, sleigh(112, plush, load)), [84, 26]),
  );
const emptySleigh = rudolfWith([
  body(path('M-30 -58C-10 -66 20 -70 44 -70L44 -50L-30 -50Z'), mustard),
  at(
    10,
    -62,
    k.scroll(
      40,
      34,
      [-8, 0, 8].map((y) => stroke(k.line([-12, y], [12, y]), 'umber', 2.6, 'base')),
    ),
    { rotate: -10 },
  ),
]);
/**
 * The two loose gifts follow the sack and thus lie in front of it.
 */
const fullSleigh = rudolfWith([
  at(
    26,
    -70,
    k.sack(96, mustard, {
      filling: [
        at(-18, 4, k.gift(0.24, 'sky', 'cream')),
        at(16, 2, k.gift(0.24, lacquer, 'gold')),
        at(0, -14, k.critter(40, 'tan', { ears: 'round', tail: false })),
      ],
    }),
  ),
  at(-26, -54, k.gift(0.26, spruce, 'gold')),
  at(-2, -48, k.gift(0.22, 'violet', 'lemon')),
]);

/** Mends planes, and whatever else has a screw. */
export const gnome: k.Limbs = {
  shadow: { art: shadow(4, 4, 62, 24) },
  box: {
    art: at(54, 8, [
      k.box({ w: 0.34, d: 0.24, h: 20 }, mustard),
      tube(path('M-14 -24L-12 -38L14 -38L16 -24'), 'timber', 5, 2.4),
      at(4, -22, k.hammer(26, 'silver'), { rotate: 50 }),
    ]),
  },
  body: {
    art: [
      k.feet(16, 17, 'timber'),
      body(
        path(
          'M-28 -76C-10 -84 10 -84 28 -76C42 -52 46 -28 42 -10C20 2 -20 2 -42 -10C-46 -28 -42 -52 -28 -76Z',
        ),
        k.mix('sea', 'slate', 0.3),
        {
          on: [
            flat(path('M-60 -90L60 -90L60 -58L-60 -58Z'), wool),
            stroke(path('M-20 -90L-14 -52M20 -90L14 -52'), 'sea', 8, 'dark'),
            body(k.rect(-12, -40, 24, 20, 3), 'sea', { line: 2.6 }),
          ],
        },
      ),
    ],
  },
  leftArm: {
    on: 'body',
    at: [-30, -68],
    art: k.arm(
      [
        [0, 0],
        [-18, 16],
        [-22, 30],
      ],
      wool,
      'skin',
      { width: 15, fist: 10 },
    ),
  },
  rightArm: {
    on: 'body',
    at: [30, -68],
    art: [
      at(
        36,
        -26,
        [
          tube(k.line([0, 20], [0, -28]), 'silver', 9),
          body(
            path('M-15 -50C-20 -38 -12 -28 0 -26C12 -28 20 -38 15 -50L7 -44L6 -38L-6 -38L-7 -44Z'),
            'silver',
          ),
        ],
        { rotate: 14 },
      ),
      k.arm(
        [
          [0, 0],
          [24, 6],
          [34, -12],
        ],
        wool,
        'skin',
        { width: 15, fist: 10 },
      ),
    ],
  },
  head: {
    on: 'body',
    at: [0, -78],
    art: at(0, -22, [
      k.skull(32, 'skin', 'coral'),
      body(path('M-34 2C-20 16 20 16 34 2C42 34 24 66 0 74C-24 66 -42 34 -34 2Z'), 'cream', {
        on: [-14, 0, 14].map((x) =>
          stroke(path(`M${x} 24Q${x * 0.8} 42 ${x * 0.5} 58`), 'cream', 3.4, 'dark'),
        ),
      }),
      at(0, 10, k.nose(12)),
      at(0, 26, k.smile(14, true)),
    ]),
  },
  eyes: { on: 'head', at: [0, -102], art: k.eyes(32, 'umber') },
  hat: {
    on: 'head',
    at: [0, -116],
    art: [
      body(
        path(
          'M-38 6C-34 -30 -14 -62 4 -84C20 -100 34 -88 34 -74C26 -78 24 -66 26 -52C30 -32 36 -12 38 6C14 -4 -14 -4 -38 6Z',
        ),
        lacquer,
      ),
      stroke(path('M-39 0Q0 -16 39 0'), 'timber', 11),
      pair((side) => [
        body(k.circle(side * 14, -6, 12), 'gold', { line: 2.8 }),
        body(k.circle(side * 14, -6, 7.4), 'sky', { line: 2.2, gloss: true }),
      ]),
    ],
  },
};

/**
 * Shared with the wing, engine and fuel drawn further down, so that the loose parts match the
 * plane.
 */
const mailRed = k.mix('red', 'flame', 0.2);
/** Double-decker that looks to the left. What is missing has not been mended yet. */
const plane = ({
  wings = true,
  engine = true,
  propeller = true,
  mended = true,
  on,
}: {
  /**
   * Stands for the lower wing, the upper wing and the struts between them.
   */
  wings?: boolean;
  /**
   * Without it a dark opening is drawn at the nose instead of the silver cowling.
   */
  engine?: boolean;
  propeller?: boolean;
  /**
   * While false, two wooden patches remain on the hull.
   */
  mended?: boolean;
  /**
   * Painted last, over everything else, in the plane's own coordinates.
   */
  on?: k.Art;
}) => {
  // A slanted slab whose far edge is the near one moved by (reach, -22). For reach 20 the near
  // edge runs from x -62 to 54 and the far one from -42 to 74. The minus before 62 - reach is
  // written into the path text, so reach must not exceed 62, or two minus signs would meet.
  const wingOf = (y: number, reach: number) =>
    body(path(`M-62 ${y}L54 ${y + 26}L${54 + reach} ${y + 4}L-${62 - reach} ${y - 22}Z`), mustard, {
      on: [
        flat(path(`M-34 ${y - 20}L-18 ${y - 16}L-20 ${y + 30}L-40 ${y + 26}Z`), mailRed),
        flat(path(`M38 ${y - 4}L54 ${y}L44 ${y + 40}L24 ${y + 36}Z`), mailRed),
      ],
    });
  // From back to front. The hull hides the middle of the lower wing, and the upper wing comes
  // after the struts to cover their tops. The propeller is a moving part of its own, with the
  // point (-98, -58) at the middle of its blade; the hub is 2 to the left of that.
  return [
    wings && [wingOf(-40, 20)],
    body(path('M120 -74L146 -114L160 -108L150 -70Z'), mustard, { on: flat(k.circle(146, -88, 9), mailRed) }),
    body(
      path(
        'M-86 -60C-88 -86 -60 -92 -30 -90C40 -88 100 -82 150 -76C156 -70 154 -62 146 -60C90 -42 20 -26 -50 -28C-76 -30 -86 -42 -86 -60Z',
      ),
      mailRed,
      {
        on: [
          stroke(path('M-100 -56Q40 -50 170 -72'), 'cream', 8, 'base'),
          !mended &&
            [
              [10, -58],
              [74, -64],
            ].map(([x, y]) => body(k.rect(x! - 12, y! - 10, 24, 20, 2), pineWood, { line: 2.6 })),
          at(34, -62, [
            body(k.rect(-15, -10, 30, 20, 3), 'cream', { line: 2.6 }),
            stroke(k.line([-15, -10], [0, 2], [15, -10]), 'umber', 2.6),
          ]),
        ],
      },
    ),
    flat(k.ellipse(-4, -86, 24, 9), 'ink', 'line'),
    body(path('M-34 -88L-24 -106L-10 -88Z'), 'sky', { line: 3 }),
    engine
      ? [
          body(k.ellipse(-82, -58, 16, 30), 'silver', { gloss: true }),
          [-74, -58, -42].map((y) => flat(k.circle(-80, y, 4), 'iron')),
        ]
      : body(k.ellipse(-82, -58, 11, 24), 'ink', { line: 3 }),
    propeller &&
      moving(
        'propeller',
        [
          tube(k.line([-98, -104], [-98, -12]), pineWood, 12),
          body(k.circle(-100, -58, 10), 'gold', { gloss: true }),
        ],
        [-98, -58],
      ),
    wings &&
      [
        [
          [-30, -34],
          [-30, -118],
        ],
        [
          [34, -22],
          [34, -104],
        ],
      ].map((way) => tube(k.line(...(way as k.Point[])), pineWood, 5, 2.2)),
    wings && wingOf(-114, 20),
    [
      [-44, 2],
      [18, 8],
    ].map(([x, y]) => [
      tube(k.line([x!, -30], [x!, y! - 6]), 'iron', 6),
      body(k.circle(x!, y! - 2, 15), 'ink', { line: 3 }),
      flat(k.circle(x!, y! - 2, 6), 'silver'),
    ]),
    on,
  ];
};
/**
 * The five stages share this shift, scale and spacing, so the plane keeps its place when one stage
 * replaces another.
 */
const stand = (content: k.Art, foot = 128) =>
  k.spaced(0.5, 0.44, k.scaled(0.94, unit(shadow(6, 12, foot, 50), at(-26, 26, content))));
/**
 * All four flags are off here, and the following stages drop one flag each. The drifts are painted
 * after the plane in order to bury its wheels.
 */
const snowedIn = stand([
  plane({ wings: false, engine: false, propeller: false, mended: false }),
  at(-20, 16, k.drift(170, 56)),
  at(110, -4, k.drift(80, 40)),
  at(30, -86, snowed(70, 16)),
  at(130, -110, snowed(30, 8)),
  at(-96, 12, k.spade(60, 'silver', pineWood), { rotate: 190 }),
]);
/**
 * The hoist stands behind the plane and is painted first; drift and ladder are in front.
 */
const withPropeller = stand([
  at(70, 8, k.hoist(170, 66, pineWood)),
  plane({ wings: false, engine: false, mended: false }),
  at(60, 22, k.drift(150, 40)),
  at(84, 8, k.ladder(96, -26, 22)),
]);
const withWings = stand([
  at(70, 8, k.hoist(170, 66, pineWood)),
  plane({ engine: false, mended: false }),
  at(80, 20, [k.crate(0.3), at(0, -26, k.hammer(34), { rotate: 60 })]),
]);
/**
 * Everything is fitted, but the patches still show, since mended is the one flag left off.
 */
const withEngine = stand([
  plane({ mended: false }),
  at(90, 18, [k.barrel(38, lacquer), at(24, 6, k.gear(13, 'copper'))]),
]);
/**
 * With no flags given, each part takes its default and the plane is complete. The pilot is added
 * after it at (-6, -92), close to the cockpit opening at (-4, -86), and is therefore not hidden by
 * the upper wing.
 */
export const mailPlane = stand([
  k.glow(20, -70, 150, 'lemon', 0.35),
  plane({}),
  at(-6, -92, [
    k.critter(54, 'tan', { ears: 'round', tail: false }),
    at(0, -34, [
      body(path('M-18 2C-20 -22 20 -22 18 2Z'), 'timber', { line: 3 }),
      pair((side) => body(k.circle(side * 7, -4, 6), 'sky', { line: 2.4 })),
    ]),
  ]),
  at(96, 18, [k.sack(40, 'cloth', { band: lacquer }), at(22, 6, k.gift(0.2, spruce, 'gold'))]),
  k.lights([-56, -124], [70, -92], ['lemon', 'leaf', 'sky'], 8),
]);

const flannel = k.mix('red', 'berry', 0.25);
/**
 * The upright half of the checks, with bars 8 wide at steps of 18. The shirt adds the level bars
 * itself. They are much longer than the body, so that they cross it from top to bottom.
 */
const squares = [-48, -30, -12, 6, 24, 42].map((x) => flat(k.rect(x, -200, 8, 260), 'ink', 'base', 0.4));
/** Gives wood and wants toys: for his children, he says. */
export const lumberjack: k.Limbs = {
  shadow: { art: shadow(4, 4, 68, 26) },
  stump: { art: at(58, 8, [k.stump(22, 24, pineWood), at(0, -24, snowed(34, 7))]) },
  body: {
    art: [
      k.feet(22, 20, 'timber'),
      tube(k.line([-20, -40], [-22, -14]), 'sea', 26),
      tube(k.line([20, -40], [22, -14]), 'sea', 26),
      body(
        path(
          'M-44 -122C-16 -132 16 -132 44 -122C54 -90 52 -58 46 -36C20 -26 -20 -26 -46 -36C-52 -58 -54 -90 -44 -122Z',
        ),
        flannel,
        {
          on: [
            squares,
            [-112, -92, -72, -52].map((y) => flat(k.rect(-80, y, 160, 8), 'ink', 'base', 0.4)),
            stroke(path('M-26 -140L-22 -20M26 -140L22 -20'), 'timber', 8, 'base'),
          ],
        },
      ),
    ],
  },
  leftArm: {
    on: 'body',
    at: [-44, -110],
    art: k.arm(
      [
        [0, 0],
        [-22, 24],
        [-16, 46],
      ],
      flannel,
      'skin',
      { width: 24, cuff: 'cream', fist: 14 },
    ),
  },
  rightArm: {
    on: 'body',
    at: [44, -110],
    art: [
      at(34, 22, k.axe(92, 'silver', pineWood), { rotate: 10 }),
      k.arm(
        [
          [0, 0],
          [26, 18],
          [34, -4],
        ],
        flannel,
        'skin',
        { width: 24, cuff: 'cream', fist: 14 },
      ),
    ],
  },
  head: {
    on: 'body',
    at: [0, -122],
    art: at(0, -32, [
      k.skull(38, 'skin', 'coral'),
      body(path('M-40 -4C-26 14 26 14 40 -4C50 32 34 62 0 66C-34 62 -50 32 -40 -4Z'), 'copper', {
        on: [-18, 0, 18].map((x) =>
          stroke(path(`M${x} 28Q${x * 0.8} 42 ${x * 0.6} 54`), 'copper', 3.6, 'dark'),
        ),
      }),
      at(0, 8, k.nose(10)),
      at(0, 24, k.smile(20, true)),
    ]),
  },
  eyes: { on: 'head', at: [0, -156], art: k.eyes(37, 'leaf') },
  hat: { on: 'head', at: [0, -168], art: at(0, 10, k.woollyHat(37, mustard, spruce)) },
};

// What is missing for the planes.

const planksUnit = unit(
  shadow({ w: 0.7, d: 0.4 }),
  [0, 1, 2].map((row) =>
    k.box({ v: (row % 2) * 0.05, w: 0.72, d: 0.32, h: 10, z: row * 11 }, k.shade(pineWood, row * 0.06), {
      left: k.planks(pineWood, 74, 10, 6),
    }),
  ),
  k.band(k.line(iso(0.1, 0.2, 0), iso(0.1, 0.2, 33), iso(0.1, -0.16, 33)), lacquer, 10),
);
/**
 * The point is at (x, y) and the head 31 above it. The nail turns around its point, so a tilted
 * one still sticks in the same spot.
 */
const nail = (turn: number, x: number, y: number) =>
  at(
    x,
    y,
    [
      stroke(k.line([0, 0], [0, -30]), 'silver', 7),
      stroke(k.line([0, 0], [0, -30]), 'silver', 3.6, 'base'),
      body(k.ellipse(0, -31, 8, 4), 'silver', { line: 2.4 }),
    ],
    { rotate: turn },
  );
/**
 * The four upright nails come before the box, whose front then hides their points. The fifth is
 * turned by 70 degrees and lies on the ground, so it follows the box.
 */
const nails = unit(
  shadow({ w: 0.52, d: 0.4 }),
  [
    [-24, -22, -30],
    [8, -10, -34],
    [30, 10, -32],
    [-6, 0, -40],
  ].map(([turn, x, y]) => nail(turn!, x!, y!)),
  k.box({ w: 0.52, d: 0.4, h: 34 }, mustard, {
    left: [k.planks(mustard, 60, 34, 11), at(0, -17, stroke(k.line([0, -9], [0, 9]), 'ink', 4))],
    right: k.planks(mustard, 44, 34, 11),
    roofless: true,
  }),
  at(44, 12, nail(70, 0, 0)),
);
/**
 * The ribs slant by 6 and are longer than the wing is deep, so each one crosses it completely. The
 * round badge is painted over them.
 */
const wingPart = unit(
  shadow(4, 4, 78, 24),
  at(0, -30, [
    body(
      path('M-82 14C-86 -6 -70 -20 -50 -22L70 -40C86 -38 88 -8 74 -2L-50 26C-66 30 -80 26 -82 14Z'),
      mustard,
      { on: [-36, -4, 28, 58].map((x) => stroke(k.line([x, -60], [x + 6, 40]), mustard, 3.4, 'dark')) },
    ),
    at(44, -18, [body(k.circle(0, 0, 14), mailRed, { line: 3 }), flat(k.star(0, 0, 8), 'cream')]),
  ]),
);
/**
 * Three blades, 120 degrees apart. The hub comes last, because it has to cover the roots where
 * they meet.
 */
const bladesPart = unit(
  shadow(2, 4, 62, 22),
  at(0, -62, [
    [20, 140, 260].map((turn) =>
      at(
        0,
        0,
        body(path('M-6 0C-18 -24 -16 -56 -4 -72C10 -70 16 -34 8 0Z'), pineWood, {
          on: flat(k.rect(-30, -80, 60, 18), lacquer),
        }),
        { rotate: turn },
      ),
    ),
    body(k.circle(0, 0, 18), 'gold', { gloss: true }),
  ]),
);
/**
 * Seven cylinders around the centre. 7 * 51.4 is 359.8, so the last gap is 0.2 degrees wider,
 * which can't be seen. Their inner ends are 24 from the centre, and the copper disc of radius 31
 * covers them.
 */
const enginePart = unit(
  shadow(2, 4, 70, 30),
  at(0, -62, [
    k.times(7, (index) =>
      at(
        0,
        0,
        [
          body(k.rect(-13, -64, 26, 40, 6), 'silver', {
            on: [-56, -48, -40, -32].map((y) => stroke(k.line([-20, y], [20, y]), 'iron', 3, 'base')),
          }),
          body(k.rect(-9, -72, 18, 11, 4), mailRed, { line: 2.6 }),
        ],
        { rotate: index * 51.4 },
      ),
    ),
    body(k.circle(0, 0, 31), 'copper', { gloss: true }),
    body(k.circle(0, 0, 13), 'gold', { line: 3 }),
  ]),
  [-44, 44].map((x) => body(k.rect(x - 10, -12, 20, 16, 3), pineWood)),
);
/**
 * The hoops are 1 wider than the drum, to lie around it and not in it. The upper one is at 110,
 * just under the height of 112.
 */
const fuel = unit(
  shadow(2, 6, 66, 30),
  k.cylinder(46, 112, mailRed, {
    lid: mailRed,
    on: [flat(path('M-60 -78Q0 -50 60 -78L60 -36Q0 -8 -60 -36Z'), 'cream'), at(-4, -28, k.flame(36))],
  }),
  k.hoops(47, [4, 58 + 52], 'iron', 8),
  body(k.ellipse(18, -122, 11, 6), 'gold', { line: 2.8 }),
  tube(path('M-22 -116Q-40 -150 -66 -130Q-76 -110 -64 -88'), 'ink', 9),
  body(path('M-72 -90L-54 -92L-54 -66L-70 -66Z'), 'gold', { line: 3 }),
);

// It leads on to where nobody has been.

const beam = k.mix('wood', 'copper', 0.3);
/**
 * The snow starts at 26, the height of the stones, and is slightly wider so that it hangs over.
 * Its top is 26 + 8 = 34, and the beams rest on that height.
 */
const bank = (u: number, v: number) =>
  at(...iso(u, v), [
    k.box({ w: 0.5, d: 0.9, h: 26 }, k.mix('slate', 'stone', 0.4), {
      left: k.cobbles('stone', 60, 26, 14),
      right: k.cobbles('stone', 90, 26, 14),
    }),
    k.box({ w: 0.52, d: 0.92, h: 8, z: 26 }, k.snow),
  ]);
/**
 * The corners are given on the ground plane, but the ripples are in plain picture coordinates;
 * when the stream is resized they don't move along.
 */
const stream = body(
  k.poly([iso(-0.4, -0.9), iso(0.4, -0.9), iso(0.4, 0.9), iso(-0.4, 0.9)], 10),
  k.mix('sea', 'water', 0.4),
  {
    on: [
      [-20, -20],
      [16, 14],
      [-6, 40],
    ].map(([x, y]) => stroke(path(`M${x! - 20} ${y}Q${x} ${y! - 8} ${x! + 20} ${y}`), 'ice', 4, 'light')),
  },
);
const piles = [-0.26, 0.26].map((u) =>
  [-0.36, 0.36].map((v) => at(...iso(u, v), tube(k.line([0, 8], [0, -58]), beam, 15))),
);
/**
 * From 34, the top of the banks, to 46, where the deck begins. Changing the height here means
 * changing the deck and the rails too.
 */
const beams = [-0.32, 0.32].map((v) => k.box({ v, w: 1.3, d: 0.11, h: 12, z: 34 }, beam));
/**
 * Planks from the first number up to, but not including, the second: deck(0, 3) lays three,
 * deck(0, 12) all of them. Counting starts at 0 in either case, so a plank keeps its place and
 * shade however many are laid. They are 0.113 apart and 0.1 wide, which leaves a narrow gap.
 */
const deck = (from: number, to: number) =>
  k.times(
    12,
    (index) =>
      index >= from &&
      index < to &&
      k.box(
        { u: -0.62 + index * 0.113, w: 0.1, d: 0.86, h: 8, z: 46 },
        k.shade(pineWood, (index % 3) * 0.07),
        { line: 2.8 },
      ),
  );
/**
 * The posts stand at 54, the top of the deck: 46 + 8. The two bars follow at 74 and 92, in front
 * of the posts.
 */
const rail = (v: number) => [
  [-0.6, -0.2, 0.2, 0.6].map((u) =>
    at(...iso(u, v, 54), [tube(k.line([0, 0], [0, -44]), lacquer, 9), at(0, -44, snowed(17, 6))]),
  ),
  [20, 38].map((z) => tube(k.line(iso(-0.6, v, 54 + z), iso(0.6, v, 54 + z)), lacquer, 6, 2.6)),
];
/**
 * The work is painted between the banks: over the left one, while the right one covers its far
 * end.
 */
const bridge = (...content: k.Art[]) =>
  unit(shadow(0, 10, 150, 76, 0.3), stream, bank(-0.68, 0), content, bank(0.68, 0));
/**
 * Uses post(), which is declared below. That works because function declarations are available
 * from the start of the module.
 */
const broken = bridge(
  [-0.26, 0.24].map((u) => at(...iso(u, 0.36), tube(path('M0 8Q-4 -10 4 -30'), beam, 15))),
  deck(0, 3),
  at(...iso(0.06, 0.1), k.log(60, 11, beam), { rotate: 18 }),
  at(...iso(0.5, 0.6, 30), [post(46), at(0, -40, body(k.rect(-30, -16, 60, 26, 4), lacquer))]),
);
/**
 * Has to remain a function declaration. As a const it would not be set yet when broken is drawn
 * above, and loading the module would fail.
 */
function post(height: number) {
  return tube(k.line([0, 0], [0, -height]), pineWood, 8);
}
/**
 * The next stages keep the piles and add to them, so work already done doesn't vanish.
 */
const onPiles = bridge(piles, at(...iso(0.6, 0.5, 34), k.hoist(96, 60, pineWood, k.log(34, 7, beam))));
const onBeams = bridge(piles, beams, at(...iso(0.66, 0.4, 34), k.logPile(2, 50, 9, pineWood)));
const withoutRails = bridge(
  piles,
  beams,
  deck(0, 12),
  at(...iso(0, 0.1, 56), [k.crate(0.26, 20, mustard), at(0, -20, k.hammer(32), { rotate: 50 })]),
);
/**
 * Doesn't go through bridge(), because rails and lights must lie over the right bank and bridge()
 * paints that last. The rail at -0.4 and its lights come first, then the one at 0.4, which is
 * nearer and may cover them. The lanterns hang at 116, above the lights at 104.
 */
const finished = unit(
  k.glow(0, -60, 170, 'lemon', 0.35),
  shadow(0, 10, 150, 76, 0.3),
  stream,
  bank(-0.68, 0),
  piles,
  beams,
  deck(0, 12),
  bank(0.68, 0),
  rail(-0.4),
  k.lights(iso(-0.6, -0.4, 104), iso(0.6, -0.4, 104), ['red', 'lemon', 'leaf', 'sky'], 9),
  rail(0.4),
  k.lights(iso(-0.6, 0.4, 104), iso(0.6, 0.4, 104), ['red', 'lemon', 'leaf', 'sky'], 9),
  [-0.6, 0.6].map((u) => at(...iso(u, 0.4, 116), k.lantern(30, 'lemon', 'gold'))),
);

export const gnomeStill = k.spaced(0.52, 0.16, unit(k.posed(gnome)));
/**
 * The gnome's five entries are the same drawing. Plane and bridge are listed in the order of the
 * work, from the first stage to the finished one.
 */
export const sets = [
  k.family('xmrudolf', [emptySleigh, fullSleigh]),
  k.family(
    'xmgnome',
    Array.from({ length: 5 }, () => gnomeStill),
  ),
  k.family('xmplane', [snowedIn, withPropeller, withWings, withEngine, mailPlane]),
  k.family('xmlamberjack', [unit(k.posed(lumberjack))]),
  k.family('xmorder', [planksUnit, nails, wingPart, bladesPart, enginePart, fuel]),
  k.family('xmbridge', [broken, onPiles, onBeams, withoutRails, finished]),
];
