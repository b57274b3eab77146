/*
 * Draws the frames of the caravan bundle: cloths, buttons, chests and the people who sell them.
 * Small functions and constants give single pieces of clothing, and the merchants table combines
 * these into looks. From there a look passes through personParts, which yields named parts,
 * through still, which lays them out, and through merchant, which frames the result. The boxes
 * arrive as finished drawings and are fitted into a frame of their own. All of it is computed
 * while the module loads, so a constant has to stand above the table that uses it.
 */
import { type Look, personParts } from '../skeletons/parts/person.ts';
import type { Part } from '../skeletons/rig.ts';
import type { Drawing, DrawingSet } from './Drawing.ts';
import { downwards, key, parchment } from './interface.ts';
import * as k from './kit.ts';
import { caravanbox } from './units/visitors.ts';

// What hangs and stands in the tents of the caravan.

const { at, band, body, flat, stroke } = k;

/** A carpet with a gold hem; its middle stretches. */
const tile = (): Drawing => {
  // The dark copy painted first lies 5 lower than this shape and ends at 200 instead of 195, which
  // leaves a thin lower edge in sight.
  const outer = k.rect(5, 5, 190, 190, 44);
  // Begins 17 further in than the outer shape; the ring left between the two is the gold hem.
  const inner = k.rect(22, 22, 156, 156, 30);
  // The gold is the same at 0.4 and at 0.6, so the part in between is plain and can stretch
  // without a visible break.
  return k.picture(200, 204, [
    flat(k.rect(5, 10, 190, 190, 44), 'berry', 'line'),
    downwards(outer, ['gold', 'light', 0], ['gold', 'base', 0.4], ['gold', 'base', 0.6], ['gold', 'dark', 1]),
    stroke(outer, 'timber', 5),
    downwards(inner, ['teal', 'base', 0], ['teal', 'base', 0.5], ['teal', 'dark', 1]),
    stroke(inner, 'timber', 4),
  ]);
};

const plate = (): Drawing => {
  const shape = k.rect(4, 4, 92, 92, 24);
  return k.picture(100, 100, [parchment(shape, 4), stroke(shape, 'timber', 4, 'base')]);
};

/** A sash with fringes at both ends; its middle stretches. */
const sash = (): Drawing => {
  // The sign of side mirrors the piece, with its centre at x 32 or 268. Its inner edge, at 58 or
  // 242, lies beneath the band that spans 28 to 272, so both ends must be painted before the band.
  const end = (side: 1 | -1) =>
    at(150 + side * 118, 70, [
      body(
        k.poly(
          [
            [-side * 26, -34],
            [side * 28, -34],
            [side * 28, 40],
            [-side * 26, 40],
          ],
          4,
        ),
        k.shade('berry', -0.14),
      ),
      [-22, -4, 14, 32].map((y) => stroke(k.line([side * 20, y], [side * 31, y]), 'gold', 5, 'base')),
    ]);
  const band = k.rect(28, 14, 244, 86, 16);
  return k.picture(300, 126, [
    end(-1),
    end(1),
    downwards(
      band,
      ['berry', 'light', 0],
      ['berry', 'base', 0.3],
      ['berry', 'base', 0.7],
      ['berry', 'dark', 1],
    ),
    stroke(k.line([32, 25], [268, 25]), 'gold', 4, 'base'),
    stroke(k.line([32, 89], [268, 89]), 'gold', 4, 'base'),
    stroke(band, 'berry', 5),
  ]);
};

const back = (state: 'up' | 'down'): Drawing =>
  k.picture(
    80,
    84,
    key(80, 84, 'flame', state, 38, [
      stroke(k.path('M13 10C22 -12 4 -20 -12 -12'), 'milk', 8, 'light'),
      flat(
        k.poly(
          [
            [-24, -10],
            [-7, -25],
            [-7, 4],
          ],
          3,
        ),
        'milk',
        'light',
      ),
    ]),
  );

/** Cloth that is wound around the head, with a jewel and a feather. */
const turban = (cloth: k.Paint, jewel: k.Paint, plume?: k.Paint): k.Art =>
  at(0, -46, [
    plume && at(12, -52, k.feather(76, plume), { rotate: 14 }),
    body(
      k.blob([
        [-94, 14],
        [-90, -36],
        [-44, -72],
        [0, -80],
        [44, -72],
        [90, -36],
        [94, 14],
        [0, -4],
      ]),
      cloth,
      {
        depth: 10,
        on: [
          [-96, 6, -10, -74],
          [-62, 10, 30, -78],
          [96, 6, 10, -74],
        ].map(([x1, y1, x2, y2]) =>
          stroke(
            k.curve([
              [x1!, y1!],
              [(x1! + x2!) / 2 - 12, (y1! + y2!) / 2 - 14],
              [x2!, y2!],
            ]),
            cloth,
            4,
            'dark',
          ),
        ),
      },
    ),
    at(0, -24, [
      body(k.circle(0, 0, 19), 'gold', { line: 3 }),
      body(k.circle(0, 0, 12), jewel, { line: 2.6, gloss: true }),
    ]),
  ]);

const vest = (paint: k.Paint): k.Art =>
  [-1, 1].map((side) => [
    body(
      k.poly(
        [
          [side * 34, -190],
          [side * 130, -190],
          [side * 130, 90],
          [side * 44, 90],
        ],
        8,
      ),
      paint,
    ),
    stroke(k.line([side * 34, -180], [side * 44, 90]), 'gold', 6, 'base'),
  ]);
const belt = (paint: k.Paint): k.Art => body(k.rect(-130, -34, 260, 34, 8), paint, { line: 3 });
const brow = (hair: k.Paint): k.Art =>
  body(
    k.blob([
      [-84, -2],
      [-78, -50],
      [0, -70],
      [78, -50],
      [84, -2],
      [56, -32],
      [0, -42],
      [-56, -32],
    ]),
    hair,
  );

/**
 * The cord ends at (66, -34) and the tassel hangs from (66, -30); move one and the other has to
 * follow.
 */
const fez = at(6, -56, [
  body(
    k.poly(
      [
        [-50, 0],
        [-42, -74],
        [42, -74],
        [50, 0],
        [0, 12],
      ],
      8,
    ),
    'red',
    { depth: 8 },
  ),
  band(
    k.curve([
      [0, -74],
      [40, -66],
      [66, -34],
    ]),
    'gold',
    7,
  ),
  at(66, -30, body(k.drop(0, 18, 9, 1.9), 'gold', { line: 3 })),
]);
/** What he has to carry, rolled up on his back. */
const bedroll = at(0, 92, [
  body(k.rect(-122, -26, 244, 62, 30), 'teal', {
    on: [-84, 84].map((x) => flat(k.rect(x - 9, -40, 18, 90), 'timber')),
  }),
  [-1, 1].map((side) =>
    body(k.ellipse(side * 108, 5, 17, 30), 'teal', {
      on: stroke(k.ellipse(side * 108, 5, 7, 14), 'teal', 4),
    }),
  ),
]);
const curls = (hair: k.Paint) =>
  k.bodies(
    [
      [-70, -34, 24],
      [-44, -58, 26],
      [-10, -56, 24],
      [26, -60, 26],
      [58, -48, 24],
      [76, -22, 18],
    ].map(([x, y, r]) => k.circle(x!, y!, r!)),
    hair,
  );

/**
 * Each half begins 4 beyond the middle, on the other half's side, so the two overlap by 8 and no
 * gap opens at the parting.
 */
const parted = (hair: k.Paint) =>
  [-1, 1].map((side) =>
    body(
      k.path(
        `M${side * -4} -90C${side * 60} -96 ${side * 102} -40 ${side * 92} 40C${side * 84} 10 ${side * 70} -30 ${side * -4} -60Z`,
      ),
      hair,
    ),
  );
const veil = body(
  k.blob([
    [-90, -20],
    [-70, -88],
    [0, -118],
    [70, -88],
    [90, -20],
    [112, 80],
    [132, 190],
    [0, 214],
    [-132, 190],
    [-112, 80],
  ]),
  'lilac',
  { depth: 14 },
);
const diadem = [
  band(
    k.curve([
      [-88, -34],
      [-46, -62],
      [0, -70],
      [46, -62],
      [88, -34],
    ]),
    'gold',
    13,
  ),
  at(0, -58, body(k.drop(0, 8, 11, 1.9), 'teal', { line: 3, gloss: true })),
  [-1, 1].map((side) => at(side * 88, 38, band(k.circle(0, 8, 13), 'gold', 8))),
];
/**
 * The coins hang in a V: their y runs 10, 18, 26, 18, 10, lowest at index 2.
 */
const necklace = [-44, -24, 0, 24, 44].map((x, index) => at(x, 26 - Math.abs(index - 2) * 8, k.coin(11)));

const whiskers = body(
  k.path(
    'M0 34C-20 18 -54 22 -92 52C-64 50 -70 92 -40 118C-18 136 18 136 40 118C70 92 64 50 92 52C54 22 20 18 0 34Z',
  ),
  'silver',
  { depth: 8 },
);

interface Merchant {
  look: Look;
  /** How broad and how long the face is. */
  face: [wide: number, long: number];
  /**
   * Applies to the whole figure, whereas face stretches the head and what hangs on it.
   */
  scale: number;
}
/** Each sells a larger box than the one before, and is better dressed: the boy, his aunt, and the master. */
const merchants: readonly Merchant[] = [
  {
    face: [1.02, 0.94],
    scale: 0.9,
    look: {
      build: { shoulders: 60, waist: 52, hips: 58, lean: 10 },
      akimbo: true,
      skin: k.mix('skin', 'clay', 0.3),
      cloth: 'cream',
      hair: 'copper',
      eyes: 'leaf',
      freckles: true,
      chest: [vest('flame'), belt('teal')],
      fringe: curls('copper'),
      hat: fez,
      back: bedroll,
      holds: at(10, -30, k.scroll(92, 60), { rotate: -14 }),
    },
  },
  {
    face: [0.88, 1.02],
    scale: 0.98,
    look: {
      build: { shoulders: 78, waist: 54, hips: 104, lean: -10 },
      skin: k.mix('umber', 'skin', 0.3),
      cloth: 'pink',
      sleeves: 'lilac',
      hair: 'ink',
      eyes: 'honey',
      lashes: true,
      chest: [-60, -20, 20, 60].map((x) => stroke(k.line([x, -150], [x * 1.5, 90]), 'gold', 5, 'base')),
      collar: necklace,
      fringe: parted('ink'),
      hat: diadem,
      back: veil,
      holds: at(6, -8, k.teapot(92, 'gold')),
    },
  },
  {
    face: [1.12, 0.94],
    scale: 0.94,
    look: {
      build: { shoulders: 120, waist: 136, hips: 142, lean: 2 },
      akimbo: true,
      skin: k.mix('skin', 'coral', 0.14),
      cloth: 'milk',
      sleeves: 'teal',
      hair: 'silver',
      eyes: 'sea',
      chest: [vest('red'), belt('violet')],
      fringe: brow('silver'),
      hat: at(0, 4, turban('milk', 'red', 'sky'), { scale: [1.12, 1.1] }),
      beard: whiskers,
      holds: at(4, 4, k.sack(92, 'berry', { band: 'gold', on: k.coin(15) })),
    },
  },
];

/** Where a head sits on its neck. */
const CHIN = -178;

/** A figure of parts as it stands at rest. */
const still = (parts: Record<string, Part>, [wide, long]: Merchant['face']): k.Art =>
  Object.entries(parts).map(([name, { on, at: [x, y] = [0, 0], art }]) => {
    // A part may hold several variants of its art in a record; at rest the first one counts, so
    // the order of the keys matters. Plain art and arrays are taken as they are.
    const first = typeof art === 'object' && !Array.isArray(art) ? Object.values(art)[0] : art;
    // Hair, hat or beard must stretch along with the face, or they would no longer fit it.
    const isHead = name === 'head' || on === 'head';
    // Stretches around the chin, not around the origin of the figure, so the head stays on its
    // neck. With long at 0.94, a part at y -200 is 22 above the chin, shrinks to 20.68 above it
    // and lands at -198.68, while a part at -178 does not move.
    return isHead ? at(0, CHIN, at(x, y - CHIN, first), { scale: [wide, long] }) : at(x, y, first);
  });

/**
 * The origin of the figure sits at y 424 of 440, so the clip cuts off whatever reaches more than
 * 16 below it, and also what is too wide for the frame.
 */
const merchant = ({ look, face, scale }: Merchant): Drawing =>
  k.picture(470, 440, [
    k.glow(235, 210, 220, 'lemon', 0.55),
    k.clip(k.rect(0, 0, 470, 440), at(235, 424, still(personParts(look), face), { scale })),
  ]);

const chest = (unit: Drawing): Drawing => {
  // The smaller ratio wins, so the unit keeps its proportions and leaves at least 5 free at the
  // sides and 10 above and below. A unit of 380 by 300 gets 0.5, becomes 190 by 150 and is placed
  // at (5, 35).
  const scale = Math.min(190 / unit.width, 200 / unit.height);
  const [x, y] = [(200 - unit.width * scale) / 2, (220 - unit.height * scale) / 2];
  return k.picture(200, 220, at(x, y, unit.svg, { scale }));
};

/**
 * The position in the list, counted from 0, becomes part of the frame name, as in
 * caravan_person_0. Reordering merchants or caravanbox therefore changes which picture a name
 * shows.
 */
const byOrder = (name: string, drawings: readonly Drawing[]) =>
  Object.fromEntries(drawings.map((drawing, order) => [`caravan_${name}_${order}`, drawing]));

/**
 * In the plus sign both wide strokes come before both narrow ones; otherwise the dark rim of the
 * second bar would cut across the first.
 */
export const sets: DrawingSet[] = [
  {
    bundle: 'caravan',
    frames: {
      tile_bg_png: tile(),
      inner_bg_png: plate(),
      title_bg_png: sash(),
      return_button_png: back('up'),
      return_button_on_png: back('down'),
      plus_png: k.icon(56, 56, [
        stroke(k.line([-17, 0], [17, 0]), 'leaf', 19),
        stroke(k.line([0, -17], [0, 17]), 'leaf', 19),
        stroke(k.line([-17, 0], [17, 0]), 'leaf', 11, 'base'),
        stroke(k.line([0, -17], [0, 17]), 'leaf', 11, 'base'),
      ]),
      ...byOrder('chest', caravanbox.map(chest)),
      ...byOrder('person', merchants.map(merchant)),
    },
  },
];
