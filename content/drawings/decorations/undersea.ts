/*
 * Draws the decorations of the sea floor for two pages, the sunlit 'undersea' and the dark
 * 'undersea2'. Builders and mixed paints at the top are shared by the drawings below, which are
 * composed back to front and wrapped by `ornament` or `deep`, so that each finished svg passes
 * through `atItsHour` for its page. The still drawings leave through `sets`, grouped by page,
 * while those with moving parts are exported separately as `living` and `deepLiving`. All of it is
 * computed once at load.
 */
import { atItsHour } from '../hours.ts';
import * as k from '../kit.ts';
import {
  anemone,
  bubbles,
  eye,
  jellyfish,
  kelp,
  pearl,
  seaFan,
  sponge,
  trident,
} from '../units/undersea/parts.ts';
import { ornament as anyOrnament, ornamentSets } from './ornament.ts';

const { at, body, flat, path, shadow, stroke, tube } = k;

/**
 * Takes the page first and gives back a function that is called just like the plain ornament
 * builder. The page is a union of two names, so a misspelt one fails to compile.
 */
const inLight =
  (page: 'undersea' | 'undersea2') =>
  (...content: k.Art[]) => {
    // The drawing has to be complete first, since the light is applied to its svg and not to the
    // separate pieces.
    const drawing = anyOrnament(...content);
    // The copy keeps all other fields of the drawing. `svg` must stand after the spread; the other
    // way round, the unlit svg would overwrite the lit one.
    return { ...drawing, svg: atItsHour(drawing.svg, page) };
  };
/**
 * Takes over the plain name, which is why the import is renamed to `anyOrnament`. Calling that one
 * directly would leave a drawing without the light of its page.
 */
const ornament = inLight('undersea');
/**
 * For drawings that end up on 'undersea2'. The compiler does not notice when the wrong one of the
 * two is used, as both return the same type.
 */
const deep = inLight('undersea2');

// Paler than who lives between them.
const calm = (paint: k.Paint, part = 0.62) => k.shade(k.calm(paint, part), 0.1);
/**
 * Used on both pages: for columns, statue and ribs above, and for the skull and the worm tubes in
 * the deep. A change here shows in all of them.
 */
const marble = k.mix('cloth', 'sky', 0.26);
/**
 * Stone of the first page. The deep has its own, `dark`, further down.
 */
const rock = k.mix('slate', 'teal', 0.3);
/**
 * Mixed first and calmed afterwards, so the whole mixture is softened. `calm` also shades its
 * result by a fixed 0.1, whatever `part` is given.
 */
const weed = calm(k.mix('pine', 'teal', 0.4));
/**
 * Partner of `weed`: `grove` gives `weed` to leaves with an even index and this to the odd ones,
 * so that neighbours stay apart to the eye.
 */
const pale = calm(k.mix('leaf', 'teal', 0.3));
const rosy = calm('coral');
/**
 * Not the kit's paint of that name, but its 'violet' made calm. Drawings below use both, so the
 * quotes matter: 'lilac' in quotes is the stronger one.
 */
const lilac = calm('violet');
/**
 * Here too the bare name is the mixture and the quoted one the kit's own paint.
 */
const sand = k.mix('sand', 'sky', 0.24);

/** Leaves of kelp beside one another, each as x, height and lean. */
const grove = (...leaves: [x: number, y: number, height: number, turn: number][]) =>
  leaves.map(([x, y, height, turn], index) =>
    at(x, y, kelp(height, index % 2 ? pale : weed, { sway: index % 2 ? 0.1 : -0.1 }), { rotate: turn }),
  );

/** Drum of a column, standing or fallen. */
const column = (r: number, h: number, paint: k.Paint = marble) =>
  k.cylinder(r, h, paint, {
    on: [-0.6, -0.2, 0.2, 0.6].map((x) => stroke(k.line([x * r, -h - 20], [x * r, r]), paint, 3, 'dark')),
  });
/**
 * The origin lies near the lower edge of the slab, so the caller lifts it to the top of the shaft.
 * With r 17 and a shaft of 116 it is placed at -122: the slab spans about -130.5 to -120.3, and
 * the two scrolls reach down to about -115.5, where they meet the shaft. Slab and scrolls scale
 * with r, so pass the same r as for the column.
 */
const capital = (r: number, paint: k.Paint = marble) => [
  body(k.rect(-r * 1.3, -r * 0.5, r * 2.6, r * 0.6, 4), paint, { line: 3 }),
  [-1, 1].map((side) => body(k.circle(side * r * 1.1, r * 0.12, r * 0.26), paint, { line: 2.6 })),
];

/**
 * Rows given to `grove` are x, foot, height and turn, and their order also decides colour and
 * sway, so inserting a leaf flips all those after it. Tall leaves come first and short ones with a
 * larger y last, which puts them in front. On the table coral each light patch repeats the x and y
 * of its tier, because the tiers are drawn at absolute positions: a tier of 74 by 24 gets a patch
 * of 44.4 by 9.6, shifted 8 up and to the left. The stones come last and hide the feet.
 */
const groves = {
  uskelp: ornament(
    shadow(6, 14, 60, 24),
    grove(
      [-34, 6, 150, -5],
      [0, 0, 186, 2],
      [36, 8, 160, 6],
      [-56, 14, 96, -16],
      [58, 16, 92, 15],
      [-14, 18, 104, -4],
      [20, 20, 88, 6],
    ),
    at(-20, 24, k.stone(46, 24, rock)),
  ),
  ustable: ornament(
    shadow(6, 10, 54, 22),
    tube(
      [
        [0, 12],
        [-4, -30],
        [2, -74],
      ],
      rosy,
      24,
    ),
    [
      [0, -76, 74, 24],
      [-40, -48, 40, 14],
      [44, -44, 42, 14],
    ].map(([x, y, rx, ry]) =>
      body(k.cloud(x!, y!, rx!, ry!, 11, 0.3), rosy, {
        on: flat(k.ellipse(x! - 8, y! - 8, rx! * 0.6, ry! * 0.4), rosy, 'light', 0.6),
      }),
    ),
    at(0, 16, k.stone(54, 24, rock)),
  ),
  usfan: ornament(
    shadow(6, 12, 50, 20),
    at(-22, 10, seaFan(108, lilac), { rotate: -8 }),
    at(28, 12, seaFan(86, rosy), { rotate: 10 }),
    at(0, 18, k.stone(64, 28, rock)),
  ),
};

/**
 * The ribs are drawn in three passes, far side, spine and near side, so the spine runs between
 * them. Both rib lists must keep the same x values to stay in pairs; `index` makes them thinner
 * and lower towards the right, from 12 wide down to 9. The statue is built around an origin 24
 * above the ground, on its plinth, so a new plinth height means a new offset. Grooves on a column
 * run past both ends of the drum, from -h - 20 to r, so that none stops short of the rim.
 */
const ruins = {
  uscolumns: ornament(
    shadow(8, 14, 72, 28),
    at(-34, 2, [column(17, 116), at(0, -122, capital(17))]),
    at(30, 10, column(17, 58)),
    at(16, 34, at(0, 0, column(13, 46), { rotate: 74 })),
    at(-48, 16, kelp(52, weed)),
  ),
  /** He has lost his trident, and looks for it. */
  usstatue: ornament(
    shadow(8, 14, 58, 24),
    k.box({ w: 0.56, d: 0.5, h: 26 }, rock, {
      left: k.bricks(rock, 60, 26, 12),
      right: k.bricks(rock, 60, 26, 12),
    }),
    at(0, -24, [
      k.gown(
        [-62, 20],
        [4, 28],
        marble,
        [-14, 2, 16].map((x) => stroke(k.line([x * 0.6, -50], [x * 1.3, 8]), marble, 3, 'dark')),
      ),
      k.arm(
        [
          [-18, -56],
          [-36, -66],
          [-40, -92],
        ],
        marble,
        marble,
        { width: 12 },
      ),
      k.arm(
        [
          [18, -56],
          [34, -44],
          [24, -28],
        ],
        marble,
        marble,
        { width: 12 },
      ),
      at(0, -82, [
        k.skull(23, marble, false),
        body(path('M-22 2C-14 10 14 10 22 2C26 24 14 42 0 50C-14 42 -26 24 -22 2Z'), marble),
        k.brows(23, k.shade(marble, -0.4), 0.4),
        [-1, 1].map((side) => flat(k.ellipse(side * 8, -1, 3, 3.6), marble, 'line')),
        at(0, 3, k.hats.crown(21, marble, marble)),
      ]),
    ]),
    at(-34, 20, kelp(46, weed)),
  ),
  usribs: ornament(
    shadow(6, 16, 84, 26),
    [-60, -24, 14, 52].map((x, index) => [
      tube(
        [
          [x - 14, -4],
          [x - 22, -56 + index * 5],
          [x + 4, -86 + index * 7],
          [x + 12, -84 + index * 7],
        ],
        marble,
        12 - index,
      ),
    ]),
    tube(
      [
        [-78, 18],
        [-20, 6],
        [40, 12],
        [90, 4],
      ],
      marble,
      13,
    ),
    [-60, -24, 14, 52].map((x, index) =>
      tube(
        [
          [x + 4, 16],
          [x - 8, -30 + index * 4],
          [x + 14, -66 + index * 6],
          [x + 26, -62 + index * 6],
        ],
        marble,
        12 - index,
      ),
    ),
  ),
  usarch: ornament(
    shadow(8, 16, 76, 28),
    body(
      path(
        'M-82 20C-88 -40 -66 -112 -2 -118C62 -116 92 -50 84 20L44 24C50 -30 34 -66 0 -68C-34 -66 -44 -30 -38 24Z',
      ),
      rock,
      { depth: 14, on: [flat(k.cloud(-10, -110, 44, 14, 9), pale), flat(k.cloud(64, -56, 20, 10, 7), pale)] },
    ),
    at(-58, 26, k.stone(36, 22, rock)),
    at(62, 28, anemone(34, rosy, lilac)),
  ),
};

/**
 * The paint of a shell is picked by its turn: 20 % 4 is 0 and gives `rosy`, 14 % 4 is 2 and gives
 * `sand`. Turning a shell can therefore recolour it. `Math.abs` is needed because -6 % 4 is -2 in
 * JavaScript, which finds nothing in the list, and for the same reason turns must stay whole
 * numbers. Each shell's shadow lies outside the turned group and stays level, while the small
 * shadows of the grass turn with their blades.
 */
const beds = {
  usgrass: ornament(
    [
      [-48, 4, 46, -10],
      [-28, -6, 54, 4],
      [-6, 6, 48, -4],
      [16, -4, 56, 8],
      [38, 6, 46, 12],
      [-38, 22, 34, -14],
      [2, 26, 34, 2],
      [30, 24, 32, 12],
    ].map(([x, y, h, turn]) =>
      at(x!, y!, k.art(flat(k.ellipse(2, 2, 9, 4), 'dusk', 'base', 0.2), kelp(h!, pale, { width: 8 })), {
        rotate: turn!,
      }),
    ),
  ),
  usanemones: ornament(
    shadow(4, 18, 50, 18),
    at(-28, 12, anemone(56, rosy, lilac)),
    at(22, 8, anemone(64, lilac, rosy)),
    at(-2, 26, anemone(42, calm('lemon'), rosy)),
  ),
  usshells: ornament(
    [
      [-38, 6, 14, -20],
      [8, -8, 11, 14],
      [36, 14, 15, 24],
      [-10, 24, 12, -6],
    ].map(([x, y, r, turn]) => [
      shadow(x!, y! + 8, r! * 1.1, r! * 0.5),
      at(x!, y!, k.scallop(r!, [rosy, lilac, sand, calm('honey')][Math.abs(turn!) % 4]!, false), {
        rotate: turn!,
        scale: [1, 0.8],
      }),
    ]),
    at(-24, -10, k.starfish(12, calm('flame')), { rotate: 12, scale: [1, 0.76] }),
  ),
  usdune: ornament(
    shadow(6, 16, 70, 20),
    at(-14, 14, k.dune(124, 46, sand)),
    at(40, 24, k.dune(72, 26, sand)),
    at(-44, 20, k.starfish(11, rosy)),
  ),
};

/**
 * These swim clear of the ground, so there is no shadow. `index % 3` deals out the three paints in
 * turn: honey for the first, fourth and seventh fish. The flip has its own inner `at`, so a fish
 * is mirrored about its own middle and its x still counts as written.
 */
const afloat = {
  usschool: ornament(
    [
      [-50, -14, 26],
      [-18, -34, 22],
      [-8, 2, 28],
      [26, -18, 24],
      [30, 16, 22],
      [58, -4, 24],
      [-34, 20, 20],
    ].map(([x, y, size], index) =>
      at(
        x!,
        y!,
        at(0, 0, k.reefFish(size!, [calm('honey'), rosy, calm('sky')][index % 3]!), { flip: true }),
        { opacity: 0.9 },
      ),
    ),
  ),
};

/** Ship that found a quiet place. Whoever leaves his light on there is not known. */
const galleon = [
  shadow(10, 40, 196, 62),
  at(
    0,
    30,
    k.wreck(360, {
      paint: calm(k.mix('timber', 'slate', 0.3), 0.8),
      moss: weed,
      sail: k.mix('cloth', 'teal', 0.2),
    }),
  ),
  k.moving('light', [k.glow(-112, -56, 60, 'lemon', 0.9), k.glow(-46, -26, 44, 'lemon', 0.8)], [-80, -40]),
  at(-150, 44, grove([0, 0, 96, -8], [22, 6, 72, 6])),
  at(142, 48, [k.coral(72, rosy), at(-30, 8, anemone(38, lilac, rosy))]),
  at(96, 56, k.chest(58, calm('wood'))),
  k.moving('bubbles', bubbles([70, -150, 9], [84, -176, 7], [66, -198, 5]), [70, -150]),
];

/**
 * Parts that move are wrapped in `k.moving` with a name and a point, and that point has to follow
 * when the drawing shifts: the clam's lid sits at 0, -14 and names the same spot. The clam is
 * layered as lid, dark mouth, pearl, then lower shell, so the pearl lies inside and not on top. In
 * the vent, the cone rises 44 from y 14, which puts its tip at -30, the point given for the
 * bubbles; they start above it at -42.
 */
export const living = {
  usgalleon: ornament(k.shut(galleon)),
  /** Air comes out of the sand here, and always has. */
  usvent: ornament(
    shadow(4, 16, 44, 18),
    at(0, 14, k.cone(40, 44, rock)),
    flat(k.ellipse(0, -26, 11, 5), rock, 'line'),
    k.moving('bubbles', bubbles([-4, -42, 9], [8, -64, 12], [-8, -92, 8], [6, -112, 6]), [0, -30]),
    at(-34, 22, k.stone(30, 18, rock)),
  ),
  usclam: ornament(
    shadow(4, 16, 58, 22),
    k.moving(
      'lid',
      at(0, -14, [
        body(
          path(
            'M-56 0C-62 -44 -30 -74 0 -74C30 -74 62 -44 56 0C40 -10 26 4 14 -6C6 4 -6 4 -14 -6C-26 4 -40 -10 -56 0Z',
          ),
          lilac,
          {
            on: [-30, -10, 10, 30].map((x) => stroke(k.line([x * 0.4, -78], [x * 1.2, 4]), lilac, 4, 'dark')),
          },
        ),
      ]),
      [0, -14],
    ),
    flat(k.ellipse(0, -6, 50, 16), 'berry', 'line', 0.8),
    k.moving('pearl', [k.glow(0, -16, 32, 'milk', 0.8), at(0, -14, pearl(15))], [0, -14]),
    body(
      path(
        'M-56 -4C-40 -12 -26 4 -14 -6C-6 4 6 4 14 -6C26 4 40 -12 56 -4C54 22 30 30 0 30C-30 30 -54 22 -56 -4Z',
      ),
      lilac,
      { on: [-30, -10, 10, 30].map((x) => stroke(k.line([x * 1.2, -8], [x * 0.5, 34]), lilac, 4, 'dark')) },
    ),
  ),
  usjelly: ornament(
    k.moving(
      'jelly',
      [at(-18, -6, jellyfish(32, calm('pink', 0.8))), at(34, 20, jellyfish(20, calm('violet', 0.8)))],
      [0, 0],
    ),
  ),
};

// The deep has no sun. What glows there wants something.

const dark = k.mix('slate', 'night', 0.5);
/**
 * The pale shine of the deep, for lamp bulbs, the large jellyfish and the trident. It passes 0.8
 * to `calm` instead of the usual 0.62.
 */
const ghost = calm(k.mix('mint', 'sky', 0.4), 0.8);
/**
 * The halo is 3.4 times as wide as the dot and comes first, so the dot stays clear on top: r 5
 * gives a halo of 17. Paints go in as they are, without `calm`.
 */
const glimmer = (x: number, y: number, r: number, paint: k.Paint = 'mint') => [
  k.glow(x, y, r * 3.4, paint, 0.7),
  flat(k.circle(x, y, r), paint, 'light'),
];

/**
 * Each worm is built upwards from its foot, and its petals sit 2 above the end of the tube, at -76
 * for a height of 74. A lamp's bulb shares the turned group with its stalk, so it stays on the tip
 * at any lean. Every row must be complete, since the `!` marks hide a missing number from the
 * compiler.
 */
const deepGroves = {
  usworms: deep(
    shadow(6, 14, 58, 22),
    [
      [-40, 4, 74],
      [-18, -6, 108],
      [6, 0, 92],
      [28, -8, 122],
      [46, 8, 70],
      [-4, 16, 58],
      [22, 18, 50],
    ].map(([x, y, h]) =>
      at(x!, y!, [
        tube(
          [
            [0, 4],
            [3, -h! * 0.5],
            [-2, -h!],
          ],
          marble,
          10,
        ),
        [-40, -14, 14, 40].map((turn) =>
          at(-2, -h! - 2, body(k.petal(24, 11, 0.5), rosy, { line: 2.6 }), { rotate: turn }),
        ),
      ]),
    ),
  ),
  uslamps: deep(
    shadow(6, 12, 50, 20),
    k.glow(0, -60, 90, 'mint', 0.5),
    [
      [-34, 2, 92, -8],
      [2, -4, 128, 2],
      [36, 6, 84, 10],
    ].map(([x, y, h, turn]) =>
      at(
        x!,
        y!,
        [
          tube(
            [
              [0, 4],
              [h! * 0.05, -h! * 0.5],
              [0, -h!],
            ],
            k.mix('teal', 'night', 0.4),
            8,
          ),
          at(0, -h!, [body(k.circle(0, 0, 15), ghost, { gloss: true })]),
        ],
        { rotate: turn! },
      ),
    ),
    at(0, 16, k.stone(64, 28, dark)),
  ),
};

/**
 * Lights come after the stone they shine on, or it would cover them. In the skull, the glimmer of
 * r 5 has a halo of 17, which matches the height of the eye socket around it. Teeth are 10 wide
 * and set 15 apart, leaving gaps of 5. The dune is drawn after the anchor, so the anchor looks
 * half buried.
 */
const deepRocks = {
  uscrystals: deep(
    shadow(6, 14, 62, 24),
    k.glow(0, -40, 86, 'lilac', 0.6),
    at(0, 12, k.crystals(104, k.mix('lilac', 'sky', 0.4), 6)),
    at(-44, 20, k.stone(34, 20, dark)),
    at(44, 22, k.stone(30, 18, dark)),
  ),
  usspires: deep(
    shadow(8, 14, 66, 26),
    at(-24, 8, k.crag(76, 132, dark, -0.1)),
    at(30, 14, k.crag(64, 88, dark, 0.12)),
    at(2, 24, k.crag(50, 46, dark)),
    glimmer(-20, -60, 3),
    glimmer(34, -34, 3, 'lemon'),
    glimmer(6, 2, 2.6),
  ),
  usskull: deep(
    shadow(8, 18, 78, 28),
    body(
      path('M-86 16C-84 -18 -40 -38 -14 -50C8 -78 60 -76 74 -36C82 -10 74 16 58 24C20 30 -50 34 -86 16Z'),
      marble,
      {
        on: [
          flat(k.ellipse(30, -30, 20, 17), marble, 'line'),
          flat(k.ellipse(-52, -2, 8, 5), marble, 'line'),
          stroke(path('M-86 10C-50 2 0 6 30 8'), marble, 4),
        ],
      },
    ),
    k.times(7, (index) =>
      body(
        k.poly(
          [
            [-74 + index * 15, 6],
            [-64 + index * 15, 6],
            [-69 + index * 15, 22],
          ],
          1.4,
        ),
        'cream',
        { line: 2.4 },
      ),
    ),
    glimmer(30, -28, 5),
    at(72, 26, k.coral(34, lilac)),
  ),
  usanchorage: deep(
    shadow(8, 16, 60, 24),
    at(6, -96, k.anchor(122, dark, false), { rotate: 18 }),
    at(-24, 18, k.dune(84, 30, k.mix('lilac', 'slate', 0.4))),
    at(44, 20, sponge(14, 34, lilac)),
  ),
};

/**
 * The dot on a blade is placed by its own sum, not taken from `kelp`: `Math.sin(4.6)` is about
 * -0.99, so a blade of 44 gets its dot roughly 5.2 to the left at a height of 44. If the shape of
 * the kelp changes, this must be matched by hand. Urchin spines all start in the middle and reach
 * 1.7 times r, 34 for r 20; the body follows and leaves just their outer ends in view.
 */
const deepBeds = {
  usglowgrass: deep(
    k.glow(0, 4, 66, 'mint', 0.4),
    [
      [-42, 6, 44],
      [-20, -6, 52],
      [4, 8, 46],
      [26, -4, 54],
      [46, 8, 42],
      [-8, 24, 34],
    ].map(([x, y, h]) =>
      at(x!, y!, [
        kelp(h!, k.mix('teal', 'mint', 0.5), { width: 7 }),
        flat(k.circle(Math.sin(4.6) * h! * 0.12, -h!, 3), 'mint', 'light'),
      ]),
    ),
  ),
  usurchins: deep(
    [
      [-28, 8, 16],
      [20, 0, 20],
      [2, 24, 13],
    ].map(([x, y, r]) => [
      shadow(x!, y! + r! * 0.7, r! * 1.5, r! * 0.6),
      at(x!, y!, [
        k.around(14, 0, 0, r! * 1.7).map(([a, b]) =>
          tube(
            [
              [0, 0],
              [a, b],
            ],
            lilac,
            3.4,
            2.2,
          ),
        ),
        body(k.circle(0, 0, r!), calm('plum'), { gloss: true }),
      ]),
    ]),
  ),
};

/** Tower of stone out of which the earth breathes. */
const smoker = [
  shadow(12, 44, 180, 62),
  at(-70, 18, k.crag(150, 190, dark, -0.12)),
  at(84, 26, k.crag(130, 138, dark, 0.14)),
  body(path('M-74 46C-62 -30 -44 -120 -30 -206L32 -206C44 -120 66 -30 84 46C40 72 -34 72 -74 46Z'), dark, {
    depth: 16,
    on: [
      stroke(path('M-12 -206C-6 -140 -30 -90 -16 -30C-8 4 -24 30 -18 70'), 'flame', 13, 'dark'),
      stroke(path('M-12 -206C-6 -140 -30 -90 -16 -30C-8 4 -24 30 -18 70'), 'honey', 5, 'light'),
      stroke(path('M20 -200C28 -130 16 -80 34 -20'), 'flame', 8, 'dark'),
    ],
  }),
  k.moving('light', k.glow(0, -210, 96, 'flame', 0.9), [0, -210]),
  flat(k.ellipse(1, -206, 31, 11), 'flame', 'light'),
  k.smoking(
    [
      [0, 0, 27],
      [16, -34, 34],
      [-10, -70, 30],
      [12, -104, 22],
    ].map(([x, y, r]) =>
      flat(k.cloud(x!, -228 + y!, r!, r! * 0.8, 9, 0.4), k.mix('slate', 'plum', 0.4), 'light', 0.6),
    ),
    [0, -214],
  ),
  at(
    -104,
    52,
    [
      [0, 62],
      [20, 80],
      [40, 56],
    ].map(([x, h]) =>
      at(x!, 0, [
        tube(
          [
            [0, 4],
            [0, -h!],
          ],
          marble,
          9,
        ),
        [-30, 0, 30].map((turn) =>
          at(0, -h! - 2, body(k.petal(20, 10, 0.5), rosy, { line: 2.4 }), { rotate: turn }),
        ),
      ]),
    ),
  ),
  at(96, 58, k.crystals(54, 'mint', 4)),
];

/**
 * The lure is a moving part inside the moving fish, so it is carried along and also moves by
 * itself. Its point -6, -52 is the first point of the stalk and must stay equal to it, or the
 * stalk would come away from the brow. The glowing ball covers the other end. Teeth follow the
 * dark mouth so that they show against it. In the smoker, the clouds climb from -228 to -332,
 * beginning above the opening at -206.
 */
export const deepLiving = {
  ussmoker: deep(smoker),
  /** She only wants to show the way. */
  usangler: deep(
    shadow(6, 30, 70, 18),
    k.moving(
      'fish',
      [
        k.moving(
          'lure',
          [
            tube(
              [
                [-6, -52],
                [-30, -86],
                [-66, -78],
                [-74, -60],
              ],
              dark,
              5,
            ),
            k.glow(-74, -54, 46, 'lemon', 0.9),
            body(k.circle(-74, -54, 9), 'lemon', { gloss: true }),
          ],
          [-6, -52],
        ),
        at(56, -16, k.fin(36, dark, { wide: 48 })),
        body(
          path('M-66 -6C-58 -44 -18 -62 18 -48C44 -38 58 -24 62 -16C56 4 36 22 4 24C-30 26 -60 16 -66 -6Z'),
          k.mix('night', 'plum', 0.4),
          { gloss: true },
        ),
        body(path('M-66 -8C-50 -16 -30 -12 -16 -2C-26 14 -50 18 -62 8Z'), 'ink', { line: 3 }),
        [
          [-56, -11, 9],
          [-44, -11, 11],
          [-31, -8, 9],
        ].map(([x, y, s]) =>
          body(
            k.poly(
              [
                [x! - 3, y!],
                [x! + 3, y!],
                [x!, y! + s!],
              ],
              1,
            ),
            'milk',
            { line: 1.8 },
          ),
        ),
        at(-22, -28, eye(9, 'lemon', -0.3)),
      ],
      [0, -10],
    ),
  ),
  usdeepjelly: deep(
    k.moving(
      'jelly',
      [
        k.glow(0, 0, 84, 'sky', 0.6),
        at(-14, -8, jellyfish(38, ghost)),
        at(40, 24, jellyfish(20, calm('lilac', 0.9))),
      ],
      [0, 0],
    ),
  ),
  /** Whoever reads its inscription knows where the treasure was. */
  ustrident: deep(
    shadow(6, 14, 44, 18),
    k.glow(0, -110, 80, 'mint', 0.5),
    at(0, 10, trident(176, ghost, dark)),
    at(
      0,
      18,
      k.stone(74, 38, dark, stroke(path('M-20 -10L-10 -18L0 -10L10 -18L20 -10'), 'mint', 4, 'light')),
    ),
  ),
};

/**
 * The page named here must match the wrapper used above: `ornament` for the first call, `deep` for
 * the second. Keys must differ within a call, because in a spread the later of two equal keys
 * silently replaces the earlier. A new group has to be spread in here to be included.
 */
export const sets = [
  ...ornamentSets({ ...groves, ...ruins, ...beds, ...afloat }, 'undersea'),
  ...ornamentSets({ ...deepGroves, ...deepRocks, ...deepBeds }, 'undersea2'),
];
