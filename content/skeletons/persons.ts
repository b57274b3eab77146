/*
 * Turns the look of a person, which is a build, some paints and the art of the clothes, into a rig
 * that stands on its foot. The looks are plain data: personParts makes the parts from them, and
 * personMovements is told just the names of what hangs loose. Two looks are enough for four
 * bundles, because the worker also serves as hero and narrator. Within a list of art the later
 * pieces lie over the earlier ones, so the order matters: the worker's straps are first stroked 25
 * wide in the line tone and then 18 wide in the base tone, which leaves an outline of 3.5 on
 * either side.
 */
import * as k from '../drawings/kit.ts';
import { halfHelmet } from '../drawings/units/undersea/worker.ts';
import { HEAD, type Look, personMovements, personParts } from './parts/person.ts';
import type { Rig, SkeletonSet } from './rig.ts';

/**
 * Whatever a look hangs on the body has to be moved as well, so the keys of hanging go to the
 * movements: the dwarf passes leftBraid and rightBraid. The worker has no hanging, and the
 * fallback gives him an empty list instead of an error.
 */
export const person = (look: Look): Rig => ({
  size: [300, 400],
  origin: 'foot',
  parts: personParts(look),
  animations: personMovements(Object.keys(look.hanging ?? {})),
});

/**
 * The handle runs from 40 below the origin to 44 above it, so the origin lies within the grip. The
 * iron head reaches from -66 to -40 and covers the top 4 of the handle, which is why it comes
 * after it. The slate piece comes last, and stands out 6 beyond the head on the left.
 */
const hammer = [
  k.tube(
    [
      [0, 40],
      [0, -44],
    ],
    'wood',
    11,
    3,
  ),
  k.body(k.rect(-30, -66, 56, 26, 6), 'iron', { gloss: true }),
  k.body(k.rect(-36, -69, 14, 32, 5), 'slate', { line: 3 }),
];

/** The island's builder and the teller of its story. */
export const workerLook: Look = {
  build: { shoulders: 96, waist: 70, hips: 76, lean: 10 },
  akimbo: true,
  cloth: 'cream',
  hair: 'timber',
  eyes: 'leaf',
  chest: [
    // A shirt, and dungarees with their straps and a pocket.
    [-1, 1].map((side) => k.stroke(k.line([side * 56, -185], [side * 40, -96]), 'sea', 25, 'line')),
    [-1, 1].map((side) => k.stroke(k.line([side * 56, -185], [side * 40, -96]), 'sea', 18, 'base')),
    k.body(
      k.poly(
        [
          [-54, -108],
          [54, -108],
          [66, -40],
          [110, -26],
          [110, 90],
          [-110, 90],
          [-110, -26],
          [-66, -40],
        ],
        12,
      ),
      'sea',
    ),
    k.stroke(k.line([-46, -98], [46, -98]), 'sea', 2.5, 'light'),
    k.body(
      k.poly(
        [
          [-30, -76],
          [30, -76],
          [27, -38],
          [0, -28],
          [-27, -38],
        ],
        7,
      ),
      'sea',
      { line: 3 },
    ),
    [-1, 1].map((side) => k.body(k.circle(side * 42, -96, 8), 'gold', { line: 2.6 })),
  ],
  collar: [
    k.body(
      k.blob(
        [
          [-46, -8],
          [0, 8],
          [46, -8],
          [44, 14],
          [0, 34],
          [-44, 14],
        ],
        0.9,
      ),
      'red',
    ),
    k.body(
      k.poly(
        [
          [-8, 22],
          [14, 20],
          [26, 54],
          [4, 50],
          [-10, 60],
        ],
        5,
      ),
      'red',
      { line: 3 },
    ),
    k.body(k.ellipse(2, 25, 13, 10), 'red', { line: 3 }),
  ],
  fringe: k.at(
    0,
    -13,
    k.body(
      k.blob(
        [
          [-87, 4],
          [-84, -50],
          [-30, -84],
          [40, -84],
          [84, -48],
          [87, 4],
          [72, -22],
          [46, -40],
          [22, -30],
          [-4, -42],
          [-34, -28],
          [-66, -30],
        ],
        0.8,
      ),
      'timber',
    ),
  ),
  hat: k.at(0, -26, k.hats.straw(HEAD, 'straw', 'red'), { rotate: -5 }),
  holds: hammer,
};

/**
 * Side mirrors the braid: the pieces drift outwards by 3 each, to the left for -1. Their centres
 * lie 25 apart, at 12, 37, 62 and 87, but each is 36 high, so neighbours overlap by 11 and no gap
 * shows. The gold band comes last, since from 96 to 107 it has to cover the seam between the
 * lowest piece and the tip.
 */
const braid = (side: 1 | -1): k.Art => [
  k.times(4, (index) =>
    k.body(k.ellipse(side * index * 3, 12 + index * 25, 20 - index * 1.5, 18), 'flame', { line: 3.5 }),
  ),
  k.body(k.drop(side * 12, 118, 12, 1.9), 'flame', { line: 3.5 }),
  k.body(k.rect(side * 11 - 13, 96, 26, 11, 5), 'gold', { line: 3 }),
];

/** The dwarf who cooks, digs and knows every stone. */
export const dwarfLook: Look = {
  build: { shoulders: 72, waist: 88, hips: 106, lean: -6 },
  cloth: 'moss',
  hair: 'flame',
  eyes: 'sea',
  freckles: true,
  lashes: true,
  chest: [
    k.body(
      k.poly(
        [
          [-46, -190],
          [46, -190],
          [60, -60],
          [70, 90],
          [-70, 90],
          [-60, -60],
        ],
        10,
      ),
      'brick',
    ),
    k.stroke(k.line([-60, -190], [-66, 90]), 'gold', 6, 'base'),
    k.stroke(k.line([60, -190], [66, 90]), 'gold', 6, 'base'),
    k.times(3, (index) =>
      k.stroke(k.line([-16, -112 + index * 26], [16, -100 + index * 26]), 'cream', 5, 'base'),
    ),
    k.times(3, (index) =>
      k.stroke(k.line([16, -112 + index * 26], [-16, -100 + index * 26]), 'cream', 5, 'base'),
    ),
    k.body(k.rect(-110, -30, 220, 28, 4), 'timber'),
    k.body(k.rect(-24, -36, 48, 40, 9), 'gold', { gloss: true }),
    k.flat(k.rect(-11, -24, 22, 16, 4), 'timber', 'dark'),
  ],
  collar: k.body(
    k.blob(
      [
        [-58, -8],
        [-30, 6],
        [0, 10],
        [30, 6],
        [58, -8],
        [62, 14],
        [30, 34],
        [0, 38],
        [-30, 34],
        [-62, 14],
      ],
      0.9,
    ),
    'cream',
  ),
  fringe: k.body(
    k.blob(
      [
        [-88, 14],
        [-84, -50],
        [-30, -86],
        [40, -84],
        [84, -48],
        [88, 14],
        [70, -14],
        [50, -36],
        [12, -50],
        [-24, -30],
        [-58, -22],
        [-74, -4],
      ],
      0.8,
    ),
    'flame',
  ),
  back: k.body(
    k.blob(
      [
        [-90, -30],
        [0, -92],
        [90, -30],
        [92, 40],
        [50, 70],
        [-50, 70],
        [-92, 40],
      ],
      0.9,
    ),
    'flame',
  ),
  hat: [
    k.dwarfCap(HEAD),
    k.at(-46, -66, k.leaves(3, 30, 90, 'leaf'), { rotate: -20 }),
    k.at(-46, -62, k.body(k.circle(0, 0, 9), 'red', { line: 3 })),
  ],
  hanging: {
    leftBraid: { on: 'head', at: [-74, -226], art: braid(-1) },
    rightBraid: { on: 'head', at: [74, -226], art: braid(1) },
  },
  holds: [
    k.tube(
      [
        [0, 34],
        [0, -30],
      ],
      'wood',
      10,
      3,
    ),
    k.body(
      k.blob([
        [-17, -40],
        [0, -66],
        [17, -40],
        [0, -22],
      ]),
      'wood',
    ),
    k.flat(k.ellipse(0, -44, 9, 13), 'wood', 'dark', 0.7),
  ],
};

/**
 * The hero uses this rig as it is, and the traveller is a shallow copy with skins added. Both
 * share the same parts and movements, so a change to one of those shows in all three bundles of
 * the worker.
 */
const worker = person(workerLook);
/** On a journey below the sea he keeps his head dry. */
const traveller: Rig = { ...worker, skins: { regular: {}, undersea: { hat: halfHelmet(HEAD) } } };
const dwarf = person(dwarfLook);
/**
 * One array is shared by all four entries, so it should not be changed in place for one of them.
 */
const injectTo = ['windows'];

/**
 * Worker and narrator can put on the skin undersea, which exchanges the hat and leaves the rest
 * alone. The hero has the plain rig without skins, and so has the dwarf.
 */
export const sets: SkeletonSet[] = [
  { bundle: 'person_worker', injectTo, skeletons: { worker_json: traveller } },
  { bundle: 'person_hero', injectTo, skeletons: { hero_json: worker } },
  { bundle: 'person_narrator', injectTo, skeletons: { narrator_json: traveller } },
  { bundle: 'person_dwarf', injectTo, skeletons: { dwarf_json: dwarf } },
];
