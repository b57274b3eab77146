/*
 * Draws small signs: letter plates for networks, sign-in buttons, symbols for the settings and
 * pictures for window tabs. Each group is a table from name to artwork, and the exported sets turn
 * the tables into frames by wrapping every entry in an icon of one size. The settings symbols
 * share two helpers that put a dark rim under white, which keeps them readable on buttons of
 * different colours. Their switched-off forms reuse the same artwork with a red bar on top.
 */
import type { Drawing, DrawingSet } from './Drawing.ts';
import { badge, cross } from './interface.ts';
import * as k from './kit.ts';

const { at, body, flat, icon, stroke } = k;

/**
 * Networks are named by a letter on a plate of a colour of their own; their real marks are not ours to draw.
 * Those that are currencies too, "ok" and "yandex", come with the buttons.
 */
const networks: Record<string, [letters: string, paint: k.Paint]> = {
  xsolla: ['X', 'teal'],
  fb: ['F', 'blue'],
  vk: ['VK', k.mix('blue', 'water', 0.5)],
  mobage: ['M', 'copper'],
  draugiem: ['D', 'coral'],
  mm: ['MM', 'sea'],
  fs: ['FS', 'berry'],
  google: ['G', 'leaf'],
  apple: ['A', 'iron'],
  plinga: ['P', 'pink'],
  kongregate: ['K', 'plum'],
};
/**
 * The spread hands the letters and the paint of the table entry to the badge as separate
 * arguments. A name that is not in the table throws here, as undefined cannot be spread. The
 * radius is 0.44 of the size, so 60 gives 26.4 and leaves a margin of 3.6 on each side.
 */
const mark = (name: string, size: number): Drawing =>
  icon(size, size, badge(size * 0.44, ...networks[name]!));

/** Figure with a plus: someone to invite. */
const invite = icon(60, 60, [
  at(-7, 0, [
    body(
      k.blob(
        [
          [-20, 26],
          [-17, 8],
          [0, 0],
          [17, 8],
          [20, 26],
        ],
        0.9,
      ),
      'milk',
      { line: 3 },
    ),
    body(k.circle(0, -12, 12), 'milk', { line: 3 }),
  ]),
  at(17, 10, [body(k.circle(0, 0, 12), 'leaf', { line: 2.8 }), at(0, 0, cross(6), { rotate: 45 })]),
]);

/** Plate, arrow, door: coming in with a network's account. */
const signIn = (name: string): Drawing =>
  k.picture(220, 80, [
    at(44, 40, badge(32, ...networks[name]!)),
    at(
      112,
      40,
      body(
        k.poly(
          [
            [-22, -7],
            [4, -7],
            [4, -18],
            [26, 0],
            [4, 18],
            [4, 7],
            [-22, 7],
          ],
          4,
        ),
        'gold',
        { line: 3.5 },
      ),
    ),
    at(178, 70, k.door(36, 56, 'wood', 'sand')),
  ]);

/** White signs on the buttons of the settings; switched off, they are crossed out. */
const white = (way: k.Shape, width = 6): string =>
  k.art(stroke(way, 'ink', width + 4, 'line', 0.4), stroke(way, 'milk', width, 'light'));
/**
 * The filled counterpart of white. The dark stroke is centred on the edge and the fill then covers
 * its inner half, so 2.5 of the 5 points remain as a rim.
 */
const solid = (shape: k.Shape): string =>
  k.art(stroke(shape, 'ink', 5, 'line', 0.4), flat(shape, 'milk', 'light'));
/**
 * Both lines run along the same diagonal, 11 and 7 wide, which leaves a dark border of 2 on either
 * side of the red. It has to come last in a sign, or the symbol would hide it.
 */
const off = k.art(
  stroke(k.line([-22, 22], [22, -22]), 'ink', 11, 'line', 0.5),
  stroke(k.line([-22, 22], [22, -22]), 'red', 7, 'base'),
);
/**
 * A speaker with two sound waves, the outer one taller than the inner. It is kept apart from the
 * table because the on and off signs both use it.
 */
const loud = [
  solid(
    k.poly(
      [
        [-24, -9],
        [-13, -9],
        [0, -21],
        [0, 21],
        [-13, 9],
        [-24, 9],
      ],
      3,
    ),
  ),
  white(
    k.curve([
      [8, -9],
      [12, 0],
      [8, 9],
    ]),
  ),
  white(
    k.curve([
      [15, -17],
      [22, 0],
      [15, 17],
    ]),
  ),
];
/**
 * One unbroken line makes both stems and the beam between them. The note heads follow and overlap
 * the feet of the stems: the left one reaches from -23 to -7, across the stem at -9.
 */
const tune = [
  white(k.line([-9, 14], [-9, -17], [17, -22], [17, 9]), 6),
  solid(k.ellipse(-15, 15, 8, 6.5)),
  solid(k.ellipse(11, 10, 8, 6.5)),
];
/**
 * Only the phone is tilted, by 14 degrees; the marks at its sides stay upright and mirror each
 * other.
 */
const shaking = [
  at(0, 0, solid(k.rect(-10, -20, 20, 40, 5)), { rotate: 14 }),
  white(k.line([-23, -10], [-19, 0], [-23, 10]), 5),
  white(k.line([23, -10], [19, 0], [23, 10]), 5),
];
/**
 * Keys are the final frame names and go into the set unchanged. Artwork is drawn around (0, 0) for
 * a box of 60, so strokes, including half their width and the dark rim, must stay within 30 of the
 * centre.
 */
const signs: Record<string, k.Art> = {
  sound_on_png: loud,
  sound_off_png: [loud, off],
  music_on_png: tune,
  music_off_png: [tune, off],
  vibro_on_png: shaking,
  vibro_off_png: [shaking, off],
  community_icon: [
    solid(
      k.poly(
        [
          [-24, -18],
          [24, -18],
          [24, 12],
          [0, 12],
          [-12, 24],
          [-12, 12],
          [-24, 12],
        ],
        7,
      ),
    ),
    k.letters('?', 20, 'ink', { line: 0 }),
  ],
  support_icon: [
    white(
      k.curve([
        [-19, 4],
        [-17, -14],
        [0, -21],
        [17, -14],
        [19, 4],
      ]),
    ),
    solid(k.rect(-25, -1, 11, 18, 4)),
    solid(k.rect(14, -1, 11, 18, 4)),
    white(
      k.curve([
        [19, 17],
        [14, 23],
        [3, 23],
      ]),
      4,
    ),
  ],
  copyid_icon: [white(k.rect(-20, -22, 26, 32, 5), 5), solid(k.rect(-8, -10, 28, 33, 5))],
  delete_icon: [
    solid(
      k.poly(
        [
          [-16, -9],
          [16, -9],
          [13, 23],
          [-13, 23],
        ],
        4,
      ),
    ),
    white(k.line([-21, -16], [21, -16]), 6),
    white(k.line([-6, -22], [6, -22]), 5),
  ],
  language_icon: [
    white(k.circle(0, 0, 21), 5),
    white(k.ellipse(0, 0, 9, 21), 4),
    white(k.line([-20, 0], [20, 0]), 4),
  ],
  exit_icon: [
    white(k.line([2, -20], [-19, -20], [-19, 20], [2, 20]), 6),
    white(k.line([-6, 0], [20, 0]), 6),
    white(k.line([11, -10], [21, 0], [11, 10]), 6),
  ],
  giveup_icon: [
    white(k.line([-14, 23], [-14, -22]), 5),
    solid(
      k.poly(
        [
          [-12, -22],
          [22, -18],
          [12, -8],
          [22, 4],
          [-12, 2],
        ],
        2,
      ),
    ),
  ],
};

/** Pictures on the tabs of windows. */
const tabs: Record<string, k.Art> = {
  tab_icon_orders: [
    k.scroll(
      48,
      56,
      [-10, 2, 14].map((y) => stroke(k.line([-14, y], [14, y]), 'clay', 4.5, 'base')),
    ),
  ],
  tab_icon_ingredients: at(
    0,
    30,
    k.basket(62, 'straw', [
      at(-13, -4, k.fruit(12)),
      at(13, -4, k.fruit(12, 'lime')),
      at(0, -9, k.fruit(12, 'honey')),
    ]),
  ),
  tab_icon_heroes: at(0, 8, [k.head(24, { hair: 'honey' }), k.hats.crown(22)]),
  tab_icon_resource: at(2, 16, [at(4, -18, k.log(52)), at(0, 4, k.log(56))]),
  tab_icon_source: at(0, 32, k.trunk(34, 12, 'wood', false) + at(0, -40, k.foliage(28, 24))),
  tab_icon_fruit: at(0, 5, k.fruit(26)),
  tab_icon_valuable: k.gem(31, 'water'),
  tab_icon_chest: at(0, 18, k.chest(62)),
  tab_icon_landmark: at(0, 24, k.tower(13, 22, { roof: 'berry' })),
};

/**
 * A new entry in networks, signs or tabs appears here by itself. Sign-in plates are the exception:
 * they are listed by name, and the one for fb is added separately because its frame is called
 * sign_in_facebook, not sign_in_fb. The white apple plate is also written out by hand, since the
 * table holds just one paint for each network. Tab pictures get a box of 80, so they have more
 * room than the 60 of the settings symbols.
 */
export const sets: DrawingSet[] = [
  {
    bundle: 'main',
    frames: {
      ...Object.fromEntries(Object.keys(networks).map((name) => [`${name}_icon_png`, mark(name, 60)])),
      apple_icon_white_png: icon(60, 60, badge(26, 'A', 'milk', 'iron')),
      native_invite_icon_png: invite,
    },
  },
  {
    bundle: 'social_buttons',
    frames: Object.fromEntries(
      ['xsolla', 'google', 'apple']
        .map((name) => [`sign_in_${name}`, signIn(name)])
        .concat([['sign_in_facebook', signIn('fb')]]),
    ),
  },
  {
    bundle: 'buttons_main',
    frames: Object.fromEntries(Object.entries(signs).map(([name, sign]) => [name, icon(60, 60, sign)])),
  },
  {
    bundle: 'windows',
    frames: Object.fromEntries(Object.entries(tabs).map(([name, sign]) => [name, icon(80, 80, sign)])),
  },
];
