/*
 * Draws two plants in all their stages, the pumpkin from seeds to a house and the moon flower from
 * a seed to a tree. Small builders for leaves, petals and flowers draw upwards from (0, 0), and
 * the stages turn and place them around a stem. Within a stage the order goes from back to front,
 * so stems and leaves come before the heads that hide their ends. Most of the moon flower's parts
 * lie inside `lit`, while its soil and shadows stay outside. At the end the stages are listed in
 * order of growth.
 */
import * as k from '../../kit.ts';
import { amber, pair, spook } from './parts.ts';

const { at, body, lit, path, shadow, stroke, tube, unit } = k;

// Pumpkins that grin as soon as they can.

const vine = k.mix('moss', 'lime', 0.35);
const soil = k.mix('earth', 'clay', 0.3);
/**
 * Used for the grinning pumpkin, the small one beside it and the giant, so the fruit keeps its
 * colour while it grows.
 */
const rind = k.mix('flame', 'gold', 0.25);

/**
 * Stands with its tip on (0, 0) and is `size` high. Without a mood the last entry is undefined and
 * there is no face, as with the two outer seeds. With a mood the face sits about a third up: at
 * -19.7 for a size of 58.
 */
const seed = (size: number, mood?: k.Mood) => [
  body(
    path(
      `M0 ${-size}C${size * 0.5} ${-size * 0.6} ${size * 0.56} 0 0 0C${-size * 0.56} 0 ${-size * 0.5} ${-size * 0.6} 0 ${-size}Z`,
    ),
    'cream',
    { line: 3 },
  ),
  mood && at(0, -size * 0.34, k.face(size * 0.36, mood)),
];
const seeds = unit(
  shadow(2, 3, 46, 18),
  at(-20, 4, seed(46), { rotate: -58 }),
  at(22, 4, seed(46), { rotate: 56 }),
  at(0, 2, seed(58, 'sleeping'), { rotate: 4 }),
);

/**
 * Grows straight up from (0, 0), so callers give the tilt with `rotate`. The side veins end lower
 * than the middle one to stay within the lobes: for a size of 50 they reach (-20, -30) and (20,
 * -30), the middle one (0, -40).
 */
const lobed = (size: number) =>
  body(
    path(
      `M0 0C${-size * 0.5} ${size * 0.14} ${-size * 0.7} ${-size * 0.2} ${-size * 0.44} ${-size * 0.46}C${-size * 0.5} ${-size * 0.8} ${-size * 0.16} ${-size * 0.8} 0 ${-size}C${size * 0.16} ${-size * 0.8} ${size * 0.5} ${-size * 0.8} ${size * 0.44} ${-size * 0.46}C${size * 0.7} ${-size * 0.2} ${size * 0.5} ${size * 0.14} 0 0Z`,
    ),
    vine,
    {
      on: [0, -0.5, 0.5].map((x) =>
        stroke(k.line([0, 0], [x * size * 0.8, -size * (0.8 - Math.abs(x) * 0.4)]), vine, 3, 'dark'),
      ),
    },
  );
/**
 * `side` is multiplied into x and leaves y alone, so -1 gives the mirror image. The path turns
 * back on itself at the end, which makes the small hook.
 */
const curl = (side: 1 | -1) =>
  tube(
    path(
      `M0 0Q${side * 16} -22 ${side * 30} -10Q${side * 36} 4 ${side * 24} 4Q${side * 16} 0 ${side * 24} -6`,
    ),
    vine,
    5,
    2.4,
  );

/**
 * The leaves come before the seed, so the seed hides where they meet the stem. It sits at (4,
 * -52), right on the stem's end at (2, -54).
 */
const sprout = unit(
  shadow(2, 4, 56, 24),
  k.mound(100, 26, soil),
  at(0, -10, [
    tube(path('M0 0Q-8 -30 2 -54'), vine, 12),
    at(2, -46, lobed(56), { rotate: -66 }),
    at(2, -46, lobed(56), { rotate: 64 }),
    at(4, -52, seed(40, 'happy'), { rotate: 10 }),
    at(-4, -20, curl(-1)),
  ]),
);

/**
 * (0, 0) is the middle of the face, not the foot. The pumpkin is therefore put 0.78 r lower: with
 * r = 47 its foot lies 36.7 below the face and it measures 103.4, so the face lands on its belly.
 */
const grin = (r: number) => [
  at(0, r * 0.78, k.pumpkin(r * 2.2, rind)),
  k.hollowFace(r * 0.9, 'lemon', { teeth: 2 }).open,
];
const ripe = unit(
  shadow(2, 4, 76, 32),
  k.mound(140, 24, soil),
  at(-44, -14, lobed(52), { rotate: -70 }),
  at(46, -14, lobed(48), { rotate: 72 }),
  tube(path('M-48 0Q-60 -60 -20 -104Q0 -118 8 -98'), vine, 9),
  at(2, -44, grin(47)),
  at(-52, -58, curl(-1)),
  at(48, 4, [at(0, 8, k.pumpkin(34, rind))]),
);

/** So large that somebody has moved in. */
const giant = unit(
  shadow(2, 8, 96, 44),
  k.glow(0, -70, 120, 'flame', 0.4),
  at(-70, -6, lobed(66), { rotate: -58 }),
  at(74, -8, lobed(60), { rotate: 62 }),
  at(0, 14, k.pumpkin(172, rind, false, false)),
  tube(path('M0 -104Q-6 -132 14 -146Q34 -152 36 -136'), vine, 17),
  at(16, -126, lobed(50), { rotate: 84 }),
  at(-34, 12, k.door(34, 52, 'pine', 'timber')),
  at(34, -62, k.litWindow(32, 34)),
  at(-32, -76, k.litWindow(26, 26)),
  at(50, 22, k.ladder(68, -14, 20, 'straw')),
  k.lights([-78, -70], [78, -74], ['lime', 'lilac', 'lemon'], 9),
);

// The moon flower opens when nobody looks.

const stalk = k.mix('teal', 'mint', 0.35);
const moonlight = k.mix('lemon', 'milk', 0.5);
const sky = k.mix('sky', 'lilac', 0.4);

/** Leaf like a waning moon, from (0, 0) upwards; it bends to the right. */
const sickle = (length: number, paint: k.Paint = stalk) =>
  body(
    path(
      `M0 0C${-length * 0.42} ${-length * 0.3} ${-length * 0.34} ${-length * 0.86} ${length * 0.24} ${-length}C${-length * 0.02} ${-length * 0.7} ${length * 0.04} ${-length * 0.3} 0 0Z`,
    ),
    paint,
  );
/**
 * The further a leaf leans, the shorter it gets: at 46 with a turn of -62 the length is 46 * (1 -
 * 62 / 400), about 38.9. A single sickle bends to the right, so positive turns are flipped and the
 * two sides mirror each other.
 */
const sickles = (size: number, turns: readonly number[]) =>
  turns.map((turn) => at(0, 0, sickle(size * (1 - Math.abs(turn) / 400)), { rotate: turn, flip: turn > 0 }));

const moonSeed = unit(
  shadow(0, 4, 38, 15, 0.34),
  lit('lemon', at(4, -28, k.moon(29, moonlight), { rotate: -24 })),
  at(-6, -28, spook(14, 'sleepy')),
);
const moonSprout = unit(
  shadow(2, 4, 46, 20),
  k.mound(76, 20, soil),
  lit('lemon', [
    tube(path('M0 -10Q-4 -34 2 -52'), stalk, 9),
    at(0, -22, sickles(46, [-62, 58])),
    at(4, -62, k.moon(16, moonlight), { rotate: -20 }),
  ]),
);
const moonLeaves = unit(
  shadow(2, 4, 56, 24),
  k.mound(90, 22, soil),
  lit('lemon', [
    tube(path('M0 -10Q-6 -50 0 -82'), stalk, 10),
    at(-2, -18, sickles(68, [-72, 70])),
    at(-2, -46, sickles(58, [-42, 40])),
    at(0, -76, sickles(34, [-16, 18])),
  ]),
);
/**
 * Opens a fan of petals to `open` degrees on either side. `count` has to be at least 2, because
 * the turn is divided by `count - 1`.
 */
const petals = (r: number, open: number, count = 7) =>
  k.times(count, (index) => {
    // Spreads the petals evenly from -open to open: five petals with 58 give -58, -29, 0, 29 and
    // 58.
    const turn = (index / (count - 1) - 0.5) * 2 * open;
    return at(0, 0, body(k.petal(r, r * 0.5, 0.6), index % 2 ? sky : k.shade(sky, 0.3)), { rotate: turn });
  });
/**
 * Common build of bud, opening flower and full flower. The head's (0, 0) is put on the end of the
 * stem at -height, and the upper leaves follow at 0.45 of the height with 0.8 of the size: for 84
 * and 62 that is -37.8 and 49.6.
 */
const stemmed = (height: number, head: k.Art, leaf = 62) => [
  k.mound(96, 24, soil),
  lit('lemon', [
    tube(path(`M0 -8Q-10 ${-height * 0.5} 0 ${-height}`), stalk, 12),
    at(-3, -18, sickles(leaf, [-74, 72])),
    at(-4, -height * 0.45, sickles(leaf * 0.8, [-48, 46])),
    at(0, -height, head),
  ]),
];
/**
 * Three petals turned by -14, 0 and 14 still look closed, and the two sickles drawn over them
 * cover their base.
 */
const moonBud = unit(
  shadow(2, 4, 58, 26),
  stemmed(84, [petals(54, 14, 3), at(0, 4, sickles(34, [-24, 22]))]),
);
const moonOpening = unit(
  shadow(2, 4, 60, 26),
  stemmed(
    92,
    [petals(58, 58, 5), at(0, -26, k.moon(17, moonlight), { rotate: -20 }), at(0, 6, petals(30, 40, 3))],
    66,
  ),
);
/**
 * Nine petals, 40 degrees apart, close the full circle. The disc comes after them and hides where
 * they meet. `face` can be switched off, which the tree does for its two smaller side flowers.
 */
const bloom = (r: number, face = true) => [
  k.times(9, (index) =>
    at(0, 0, body(k.petal(r, r * 0.46, 0.6), index % 2 ? sky : k.shade(sky, 0.3)), { rotate: index * 40 }),
  ),
  body(k.circle(0, 0, r * 0.46), moonlight, { gloss: true }),
  face && at(0, -r * 0.02, spook(r * 0.36, 'merry')),
];
const moonFlower = unit(k.glow(0, -118, 92, 'lemon', 0.5), shadow(2, 4, 62, 28), stemmed(116, bloom(54), 72));
/**
 * The branches begin inside the trunk, which is drawn after them and hides their lower ends. Their
 * tips at (-66, -140), (70, -126) and (4, -180) lie beneath the three flowers, so a moved branch
 * needs its flower moved too. The casts are needed because the list mixes strings and numbers.
 */
const moonTree = unit(
  k.glow(0, -140, 130, 'lemon', 0.5),
  shadow(2, 6, 78, 34),
  k.mound(126, 28, soil),
  lit('lemon', [
    [
      ['M0 -90Q-40 -110 -66 -140', 13],
      ['M0 -80Q44 -104 70 -126', 13],
      ['M-2 -100Q-2 -150 4 -180', 15],
    ].map(([way, width]) => tube(path(way as string), stalk, width as number)),
    body(path('M-44 6C-20 0 -20 -40 -16 -104L16 -104C20 -40 20 0 46 6C20 18 -20 18 -44 6Z'), stalk, {
      on: pair((side) =>
        stroke(path(`M${side * 10} 8Q${side * 6} -40 ${side * 8} -100`), stalk, 3.6, 'dark'),
      ),
    }),
    at(0, -98, sickles(46, [-112, -60, 58, 110])),
    at(-70, -148, bloom(38, false)),
    at(74, -134, bloom(36, false)),
    at(4, -196, bloom(52)),
  ]),
  at(-44, -62, [stroke(k.line([0, -46], [0, 0]), 'milk', 2.4, 'base'), at(0, 10, k.moon(13, amber))]),
  at(48, -52, [stroke(k.line([0, -46], [0, 0]), 'milk', 2.4, 'base'), at(0, 10, k.goldStar(13, 'lemon'))]),
);

/**
 * Keep the order: the four pumpkins and the seven moon flowers each run from the seed to the
 * largest stage.
 */
export const sets = [
  k.family('hlgrowing', [seeds, sprout, ripe, giant]),
  k.family('hlmagicplant', [moonSeed, moonSprout, moonLeaves, moonBud, moonOpening, moonFlower, moonTree]),
];
