/*
 * Draws five pictures about weather, from a single raindrop up to a man who makes rain, and
 * exports them as one family. Lightning, small clouds, rain and the staff are helper functions
 * that return art around (0, 0), and the larger scenes combine them at different sizes. The man is
 * a table of limbs, each of which may name the limb it hangs on; he borrows shadow, head and eyes
 * from the warlock and is turned into a picture only at the end.
 */
import * as k from '../../kit.ts';
import { warlock } from '../heroes/warlock.ts';
import { glassJar } from './parts.ts';

const { at, body, flat, lit, path, shadow, stroke, tube, unit } = k;

/**
 * Colours only the cloud over the storm staff; the other clouds keep the milk default of cloudlet
 * or ask for it.
 */
const thunder = k.mix('slate', 'violet', 0.25);
const olive = k.mix('skin', 'clay', 0.5);
/**
 * The mixed colour of the man's gown, sleeves and hat. It is not the same as the kit's own 'sky'
 * in quotes, which the raindrop's light uses.
 */
const sky = k.mix('sky', 'water', 0.4);

/** Lightning from (0, 0) downwards. */
const bolt = (length: number) => {
  // The points below are drawn for a bolt 50 long, so the argument is its real length. bolt(46)
  // gives s 0.92 and a tip at (-5.52, 46). Rounding and outline are not scaled, so short bolts
  // look a little heavier.
  const s = length / 50;
  return body(
    k.poly(
      [
        [-4, 0],
        [12, 0],
        [5, 17],
        [15, 17],
        [-6, 50],
        [0, 26],
        [-11, 26],
      ].map(([x, y]): k.Point => [x! * s, y! * s]),
      1.5,
    ),
    'lemon',
    { line: 2.8 },
  );
};
/** Cloud with a flat foot; (0, 0) is its middle. */
const cloudlet = (w: number, paint: k.Paint = 'milk') => {
  // Drawn for a width of 80: cloudlet(88) gives s 1.1 and a foot at 19.8 below the middle. Callers
  // need that foot to know where rain or lightning should begin.
  const s = w / 80;
  const puff = (x: number, y: number, r: number) => k.circle(x * s, y * s, r * s);
  // The bar reaches down to 18, while the puffs end at 15, 15 and 11, and that is what keeps the
  // foot flat. Giving a puff a larger radius or a lower centre can break the straight edge.
  return k.bodies(
    [k.rect(-38 * s, 0, 76 * s, 18 * s, 9 * s), puff(-20, -2, 17), puff(20, 0, 15), puff(1, -11, 22)],
    paint,
    {
      line: 2,
    },
  );
};
/**
 * Places are counted from the group the rain is put in, not from a cloud, and the drops have one
 * fixed size. A cloud that is resized or moved on its own therefore needs its rain placed anew.
 */
const rain = (places: readonly (readonly [x: number, y: number])[]) =>
  places.map(([x, y]) => body(k.drop(x, y, 4.6, 2.2), 'water', { line: 2.2 }));

const raindrop = unit(
  shadow(0, 4, 46, 20),
  body(k.ellipse(0, 2, 42, 17), 'water', { line: 3 }),
  stroke(k.ellipse(0, 1, 28, 9), 'water', 3.4, 'light'),
  lit('sky', at(0, -26, body(k.drop(0, 0, 24, 2), 'water', { gloss: true }))),
  [-1, 1].map((side) => body(k.drop(side * 34, -22, 5.5, 2), 'water', { line: 2.4 })),
);

/** The rooster knows where the wind comes from. */
const rooster = [
  body(path('M14 -16C26 -40 46 -44 48 -26C54 -16 42 2 22 2Z'), 'teal', {
    on: [stroke(path('M22 -6C30 -24 38 -30 46 -28'), 'teal', 3, 'dark')],
  }),
  body(path('M-24 -34C-28 -8 -10 8 8 8C28 6 32 -10 24 -20C8 -14 -4 -20 -8 -40Z'), 'copper', {
    on: stroke(path('M-2 -6C8 2 18 -2 20 -10'), 'copper', 3.4, 'dark'),
  }),
  [-24, -16, -8].map((x, index) =>
    body(k.circle(x, -54 + (index === 1 ? -4 : 0), 5.4), 'red', { line: 2.4 }),
  ),
  body(k.circle(-16, -40, 13), 'copper'),
  body(path('M-27 -42L-42 -36L-27 -32Z'), 'gold', { line: 2.6 }),
  body(k.ellipse(-22, -25, 4, 6.5), 'red', { line: 2.4 }),
  flat(k.circle(-19, -42, 2.8), 'ink', 'line'),
];
/**
 * The scaling wraps the finished unit, so the shadow shrinks with the rest and all numbers inside
 * are at full size. The rooster's lowest point is 8 below his origin, which puts it at -76, just
 * over the arrow at -74; the two must be moved together.
 */
const vane = k.scaled(
  0.78,
  unit(
    shadow(0, 4, 44, 22),
    k.cylinder(30, 12, 'stone'),
    at(0, -12, k.cylinder(19, 10, 'stone')),
    tube(k.line([0, -22], [0, -70]), 'iron', 7),
    tube(k.line([-32, -52], [32, -52]), 'iron', 4.6, 2.6),
    [-34, 34].map((x) => body(k.circle(x, -52, 6), 'gold', { line: 2.6 })),
    tube(k.line([-42, -74], [40, -74]), 'iron', 5, 2.6),
    body(path('M-62 -74L-40 -86L-40 -62Z'), 'gold', { line: 2.8 }),
    body(path('M34 -74L44 -86L56 -86L48 -74L56 -62L44 -62Z'), 'gold', { line: 2.8 }),
    at(0, -84, rooster),
  ),
);

/**
 * The bolt starts at -46 and the cloud's foot is at -58 + 18 * 0.925 = -41.35, so the cloud,
 * listed later, hides the blunt upper end. Putting the bolt after the cloud would show it lying on
 * top. The clay cover and its gold cord go to glassJar as a separate list, apart from the weather
 * inside.
 */
const jar = unit(
  k.glow(0, -50, 76, 'lilac', 0.7),
  shadow(0, 4, 56, 25),
  glassJar(
    88,
    94,
    [
      flat(k.rect(-50, -110, 100, 130), 'night', 'light', 0.5),
      k.glow(0, -30, 40, 'lemon', 0.8),
      at(2, -46, bolt(46)),
      at(0, -58, cloudlet(74, 'milk')),
      rain([
        [-22, -26],
        [24, -24],
        [-12, -8],
        [22, -4],
      ]),
    ],
    [
      body(path('M-29 2L-25 -24C-10 -30 10 -30 25 -24L29 2C10 10 -10 10 -29 2Z'), 'clay', {
        on: [
          [-10, -12],
          [8, -8],
          [0, -20],
        ].map(([x, y]) => flat(k.circle(x!, y!, 2.4), 'clay', 'dark')),
      }),
      tube(path('M-34 4C-12 12 12 12 34 4'), 'gold', 5, 2.6),
    ],
  ),
);

/** Dark wood with rings of gold; its head holds a piece of the sky. */
const staff = (length: number) => {
  // The radius of the orb, from which the gold claws take all their measures. A staff of 128 gets
  // 14.08 and one of 136 gets 14.96.
  const r = length * 0.11;
  // The shaft ends at 0.76 of the length and the orb's lower edge is at 0.88 - 0.11 = 0.77, so
  // they barely miss each other. The claws begin 1.2 radii below the orb's centre, at about 0.748,
  // and so cover the joint. The rings sit at fractions of the length but keep a size of 13 by 8,
  // so a much longer staff would grow thicker than its rings.
  return [
    tube(k.line([0, 0], [0, -length * 0.76]), 'night', length * 0.06),
    [0.12, 0.42, 0.7].map((part) => body(k.rect(-6.5, -length * part - 4, 13, 8, 3), 'gold', { line: 2.4 })),
    at(0, -length * 0.88, [
      tube(
        path(`M0 ${r * 1.2}C${-r * 1.9} ${r * 0.9} ${-r * 1.7} ${-r} ${-r * 0.7} ${-r * 1.5}`),
        'gold',
        r * 0.42,
        2.6,
      ),
      tube(
        path(`M0 ${r * 1.2}C${r * 1.9} ${r * 0.9} ${r * 1.7} ${-r} ${r * 0.7} ${-r * 1.5}`),
        'gold',
        r * 0.42,
        2.6,
      ),
      body(k.circle(0, 0, r), 'water', { line: 2.6, gloss: true }),
    ]),
  ];
};
/**
 * The two stones follow the staff in the list and hide its foot, so that it seems wedged between
 * them. The cloud's foot lies at -152 + 19.8 = -132.2 and the bolts start at -136, a little inside
 * it, so no gap opens between cloud and lightning.
 */
const stormStaff = unit(
  k.glow(0, -130, 74, 'lilac', 0.7),
  shadow(0, 4, 46, 22),
  at(0, 0, staff(128)),
  at(-16, 8, k.stone(42, 26, 'slate')),
  at(18, 9, k.stone(38, 22, 'slate')),
  lit('lilac', at(0, -152, cloudlet(88, thunder))),
  at(-28, -136, bolt(46)),
  at(28, -136, bolt(46)),
);

/** He orders rain for Tuesday, and mostly it comes. */
export const weatherman: k.Limbs = {
  shadow: warlock.shadow!,
  staff: {
    on: 'leftArm',
    at: [-61, -62],
    art: at(-8, 60, staff(136), { rotate: -5 }),
  },
  body: {
    art: [
      k.feet(17, 15, 'lemon', 'honey'),
      k.gown([-82, 24], [-12, 48], sky, [
        k.times(3, (index) => at(-34 + index * 34, -18 - (index % 2) * 4, cloudlet(24))),
        [-26, -8, 12, 30].map((x, index) => flat(k.drop(x, -38 - (index % 2) * 8, 3, 2), 'sea')),
        stroke(path('M-52 -14C-20 -4 20 -4 52 -14'), 'milk', 6, 'base'),
      ]),
      body(path('M-30 -50C-10 -42 10 -42 30 -50L32 -41C10 -33 -10 -33 -32 -41Z'), 'lemon', { line: 2.8 }),
    ],
  },
  leftArm: {
    on: 'body',
    at: [-24, -72],
    art: k.arm(
      [
        [0, 0],
        [-16, 16],
        [-25, 10],
      ],
      sky,
      olive,
      { width: 17, cuff: 'milk' },
    ),
  },
  rightArm: {
    on: 'body',
    at: [24, -72],
    art: k.arm(
      [
        [0, 0],
        [18, 14],
        [35, 4],
      ],
      sky,
      olive,
      { width: 17, cuff: 'milk' },
    ),
  },
  head: warlock.head!,
  eyes: warlock.eyes!,
  cloud: {
    on: 'rightArm',
    at: [76, -106],
    art: [
      cloudlet(56),
      rain([
        [-14, 26],
        [4, 30],
        [18, 24],
      ]),
    ],
  },
  hat: {
    on: 'head',
    at: [0, -149],
    art: [
      body(path('M-40 2C-34 -34 -16 -64 10 -86C16 -70 34 -40 40 2C20 14 -20 14 -40 2Z'), sky, {
        on: [
          stroke(path('M-40 -20Q0 -4 44 -22M-26 -44Q0 -32 32 -46'), 'milk', 6, 'base'),
          flat(k.drop(0, -30, 4, 2), 'sea'),
        ],
      }),
      at(6, -104, bolt(42)),
      // His brim is a cloud.
      k.bodies(
        [-50, -26, 0, 26, 50].map((x, index) => k.circle(x, Math.abs(x) * -0.06, index % 2 ? 19 : 16)),
        'milk',
        {
          line: 2,
        },
      ),
    ],
  },
};

/**
 * The order of the array is the order of the family, with the man last. His limbs are exported on
 * their own as well, so they are joined by posed only here and then wrapped in a unit like the
 * other four.
 */
export const sets = [k.family('fmwarlock', [raindrop, vane, jar, stormStaff, unit(k.posed(weatherman))])];
