/*
 * Builds nine drawings of places in the sea and groups them by threes: slimy springs, bearded
 * stones and sponges with eyes in their holes. Small helpers return art around a given point, and
 * each unit stacks their results from back to front, starting with the shadow or a glow. Height is
 * negative y, so the ground lies near y 0 and tall things reach far below zero. Everything is
 * built once while the module loads, so colours and helpers must stand above the units that use
 * them.
 */
import * as k from '../../kit.ts';
import { bubbles, eye, kelp, sponge, traced, weed } from '../undersea/parts.ts';
import { hide } from './monsters.ts';

/**
 * Taken out of the kit as soon as the module loads, so the kit has to be ready by then.
 */
const { at, body, flat, path, shadow, stroke, tube, unit } = k;

// Water that is thicker than water; something breathes in it.

const mire = k.mix('pine', 'teal', 0.5);
/**
 * Sheen, bubbles and jet all use this paint, so a change here recolours the three springs
 * together.
 */
const slime = k.mix('lime', 'mint', 0.3);
const rim = k.mix('umber', 'slate', 0.35);
/**
 * Every measure is multiplied by s, so neck, head and eye keep their proportions: at s 0.86 the
 * lowest circle has radius 14.62 and the eye sits 44.72 above (x, y). The head comes after the
 * neck and the eye after the head, or they would be covered. The spring calls this during loading,
 * so hide must already have its value.
 */
const neck = (x: number, y: number, s: number) =>
  at(x, y, [
    k.flesh(
      [
        [0, 0, 17 * s],
        [4 * s, -24 * s, 14 * s],
        [-2 * s, -44 * s, 13 * s],
      ],
      hide,
    ),
    body(traced('M12 -48C12 -60 -4 -64 -14 -58C-26 -56 -32 -50 -31 -44C-28 -36 10 -34 12 -48Z', s), hide),
    at(-6 * s, -52 * s, eye(5.6 * s, 'honey', -0.4)),
  ]);
/**
 * The muddy edge is larger than the water, so a ring of it stays in sight: with rx 48 the edge
 * takes 54.72 and the water 43.2. The sheen is set up and to the left by fractions of rx and ry,
 * so it follows a pool of any size.
 */
const pool = (rx: number, ry: number, on?: k.Art) => [
  body(k.cloud(0, 0, rx * 1.14, ry * 1.2, 11, 0.4), rim),
  body(k.ellipse(0, -2, rx * 0.9, ry * 0.84), mire, {
    on: [flat(k.ellipse(-rx * 0.2, -ry * 0.3, rx * 0.5, ry * 0.3), slime, 'base', 0.5), on],
    line: 3,
  }),
];
const fume = (x: number, y: number, r: number) => [
  body(k.circle(x, y, r), slime, { gloss: true, line: 2.8 }),
];
const puddle = unit(
  shadow(2, 4, 54, 22),
  pool(48, 22),
  fume(-14, -8, 8),
  fume(10, -12, 11),
  at(36, 6, k.grass(20, 'moss')),
);
/**
 * The slime ellipse comes after the neck and shares its x of 8. At half-width 17 it is wider than
 * the neck's foot, about 14.6, so the neck seems to rise out of the water. Move the two together.
 */
const spring = unit(
  shadow(2, 5, 68, 28),
  at(-50, -6, kelp(64, 'moss'), { rotate: -8 }),
  pool(62, 29),
  neck(8, -2, 0.86),
  flat(k.ellipse(8, 0, 17, 6), slime, 'base', 0.8),
  fume(-28, -12, 11),
  fume(-12, -30, 7),
  at(46, 10, k.stone(36, 25, rim)),
  at(-34, 18, k.stone(30, 20, rim)),
);
/**
 * The jet begins at y -56, and the mouth ellipse drawn after it reaches from -70 to -48, which
 * hides the cut end of the water. The three bubbles are in the same list as the water, so they
 * belong to the moving part as well.
 */
const geyser = unit(
  k.glow(0, -90, 82, 'lime', 0.45),
  shadow(2, 6, 76, 32),
  body(path('M-72 6C-58 -12 -40 -46 -26 -60L28 -60C42 -46 58 -12 74 6C44 26 -42 26 -72 6Z'), rim, {
    on: [
      stroke(path('M-14 -60C-20 -30 -34 -10 -32 24'), slime, 12, 'base'),
      stroke(path('M18 -60C28 -34 24 -8 38 20'), slime, 9, 'base'),
    ],
  }),
  k.moving(
    'jet',
    [
      body(
        path(
          'M-15 -56C-12 -92 -22 -110 -38 -128C-30 -144 -10 -146 0 -156C12 -146 30 -144 38 -128C22 -110 14 -92 17 -56Z',
        ),
        slime,
        { gloss: true },
      ),
      fume(-46, -112, 9),
      fume(48, -108, 11),
      fume(4, -172, 8),
    ],
    [0, -58],
  ),
  body(k.ellipse(1, -59, 28, 11), mire, { on: flat(k.ellipse(1, -58, 18, 6), slime) }),
  neck(-46, 4, 0.8),
  at(52, 12, k.grass(26, 'moss')),
);

// Stones so old that they have grown a beard.

const grey = k.mix('stone', 'sand', 0.35);
/**
 * Not the same as the paint named 'moss' in quotes, which the grass uses; this mix colours the
 * beards, the egg spots and the strands in the cave.
 */
const moss = k.mix('lime', 'leaf', 0.4);
/**
 * w is half the width, and three lobes hang from the lower edge. The top bulges about 0.525 * w
 * above y, which tells where to put it: on the small stone y -32 with w 27 gives about -46, just
 * the top of that stone.
 */
const beard = (x: number, y: number, w: number) =>
  body(
    path(
      `M${x - w} ${y}C${x - w} ${y - w * 0.7} ${x + w} ${y - w * 0.7} ${x + w} ${y}C${x + w * 0.8} ${y + w * 0.5} ${x + w * 0.5} ${y + w * 0.3} ${x + w * 0.3} ${y + w * 0.16}C${x + w * 0.2} ${y + w * 0.6} ${x - w * 0.16} ${y + w * 0.6} ${x - w * 0.2} ${y + w * 0.2}C${x - w * 0.4} ${y + w * 0.5} ${x - w * 0.8} ${y + w * 0.5} ${x - w} ${y}Z`,
    ),
    moss,
    { line: 3 },
  );
const mossyStone = unit(
  shadow(2, 3, 50, 20),
  body(path('M-44 0C-46 -22 -28 -44 0 -46C28 -44 46 -22 44 0C24 12 -24 12 -44 0Z'), grey),
  beard(-6, -32, 27),
  at(34, 6, k.stone(24, 16, grey)),
  at(-4, -46, k.grass(18, 'leaf')),
);
/**
 * The big beard's longest lobe ends near y -46, so it stays clear of the eyes at -32. A larger w
 * or a lower beard would soon hang over them, as the eyes are drawn later but not moved.
 */
const mossyBoulder = unit(
  shadow(2, 4, 66, 27),
  body(path('M-62 2C-68 -34 -42 -82 -2 -86C40 -84 70 -40 62 2C34 18 -34 18 -62 2Z'), grey, {
    on: [stroke(path('M12 -86C4 -60 26 -40 18 10'), grey, 4, 'dark')],
  }),
  beard(-10, -66, 40),
  beard(34, -36, 18),
  // Two eyes and a nose: or is it only the light?
  [-1, 1].map((side) => at(-8 + side * 15, -32, eye(7.6, 'umber', 0))),
  at(-44, 10, k.mushroom(26, 'coral')),
  at(46, 12, k.grass(24, 'moss')),
  at(6, -92, k.flower(30, k.blossom(9, 'lilac'))),
);
/**
 * Opening, eggs and strands must keep this order, so that the eggs lie in the glow and the moss
 * hangs in front. Each egg's ellipse is centred 16 up with a radius of 16, so it stands on the
 * point it is placed at. The strands all start at y -60 and get shorter to the right, ending at
 * -34, -38 and -42.
 */
const seaCave = unit(
  shadow(2, 5, 78, 34),
  body(path('M-76 6C-84 -46 -56 -112 -6 -122C52 -120 84 -56 76 6C44 24 -44 24 -76 6Z'), grey, {
    on: [
      stroke(path('M34 -112C24 -84 46 -60 44 20'), grey, 4, 'dark'),
      stroke(path('M-50 -84C-44 -60 -60 -40 -56 16'), grey, 4, 'dark'),
    ],
  }),
  body(path('M-40 16C-46 -30 -26 -62 -2 -62C26 -62 42 -30 38 16C14 24 -16 24 -40 16Z'), 'ink', {
    on: k.glow(0, 10, 46, 'lemon', 0.6),
  }),
  at(-14, 10, [
    body(k.ellipse(0, -16, 13, 16), 'milk', {
      gloss: true,
      on: [
        [-4, -12],
        [5, -20],
      ].map(([x, y]) => flat(k.circle(x!, y!, 3), moss)),
    }),
  ]),
  at(14, 14, [
    body(k.ellipse(0, -16, 13, 16), 'milk', {
      gloss: true,
      on: [
        [-4, -12],
        [5, -20],
      ].map(([x, y]) => flat(k.circle(x!, y!, 3), moss)),
    }),
  ]),
  beard(-12, -100, 46),
  beard(46, -64, 20),
  [-22, 2, 22].map((x, index) =>
    tube(
      [
        [x, -60],
        [x + 3, -46],
        [x - 2, -34 - index * 4],
      ],
      moss,
      5,
      2.6,
    ),
  ),
  at(-60, 14, k.mushroom(34, 'coral')),
  at(60, 14, kelp(60, weed), { rotate: 10 }),
);

// Sponges with somebody in every hole.

const gold = k.mix('honey', 'lemon', 0.4);
/**
 * Hole and eyes grow together with s, so the eyes keep their place in it: at 1.1 the hole is 8.8
 * by 7.7 and the eyes sit 3.74 to either side.
 */
const peeping = (x: number, y: number, s = 1) => [
  flat(k.ellipse(x, y, 8 * s, 7 * s), 'umber', 'line'),
  [-1, 1].map((side) => at(x + side * 3.4 * s, y, eye(3.4 * s, 'ink', 0))),
];
/**
 * The four empty dents leave a gap around (-4, -26), and that is where the inhabited hole goes.
 */
const littleSponge = unit(
  shadow(2, 3, 42, 17),
  body(k.cloud(0, -24, 38, 28, 9, 0.5), gold, {
    on: [
      [-18, -32, 5],
      [8, -38, 6],
      [20, -20, 5],
      [-6, -10, 4],
    ].map(([x, y, r]) => flat(k.ellipse(x!, y!, r!, r! * 0.8), gold, 'line', 0.8)),
  }),
  peeping(-4, -26),
);
/**
 * The dweller's body starts at y -70 and its head is centred at -96. Its eyes, at -104, are close
 * to the top edge of the head at -106, so they stick out above it.
 */
const barrelSponge = unit(
  shadow(2, 4, 54, 22),
  sponge(44, 76, k.mix('coral', 'honey', 0.4)),
  peeping(-16, -30, 1.1),
  peeping(18, -48),
  at(4, -80, [
    tube(
      [
        [0, 10],
        [-4, -12],
      ],
      'coral',
      9,
    ),
    body(k.ellipse(-8, -16, 14, 10), 'coral', { gloss: true }),
    [-1, 1].map((side) => at(-8 + side * 6, -24, eye(5, 'ink', -0.3))),
  ]),
  at(-44, 8, k.stone(28, 18, grey)),
);
/**
 * Tall sponges stand furthest back, with their feet highest at -8 to -18; the short ones follow
 * with feet at 8 to 12. The eyes use the unit's coordinates, not those of a sponge, so moving a
 * sponge means moving its eyes too. The last pair must come after the pink sponge it looks out of.
 */
const colony = unit(
  shadow(2, 5, 76, 32),
  at(-38, -12, sponge(22, 108, 'violet')),
  at(10, -18, sponge(27, 142, gold)),
  at(50, -8, sponge(20, 92, 'coral')),
  peeping(4, -90),
  peeping(-42, -70, 0.9),
  at(-12, 8, sponge(24, 62, k.mix('pink', 'rose', 0.4))),
  at(32, 10, sponge(18, 44, 'mint')),
  peeping(-16, -20, 1.1),
  at(-56, 12, sponge(13, 26, gold)),
  at(62, 12, k.stone(28, 18, grey)),
  bubbles([14, -184, 7], [24, -202, 5]),
);

export const sets = [
  k.family('sealochnesssource', [puddle, spring, geyser]),
  k.family('seaturtlesource', [mossyStone, mossyBoulder, seaCave]),
  k.family('seashrimpssource', [littleSponge, barrelSponge, colony]),
];
