/*
 * Draws two rigs: a curtain of folds under a scalloped valance that drops over the scene and lifts
 * away, and a person in a ring who pops up and shrinks again. The folds and scallops come from
 * `row`, whose names tie each part to its poses and whose `far` delays the side folds. The poses
 * of `close` end at rest and those of `open` start there, so one can follow the other without a
 * jump.
 */
import * as k from '../drawings/kit.ts';
import { type Frame, popIn, poses } from './moves.ts';
import { personParts } from './parts/person.ts';
import { workerLook } from './persons.ts';
import { mounted, movement, type Part, type Rig } from './rig.ts';

export const bundle = 'transition';
export const injectTo = ['main'];

/** The widest scene is 3900, the highest about 1800. */
const FOLDS = 31;
/**
 * A fold is 152 wide, so neighbours overlap by 24 and leave no gap. The row spans 30 * 128 + 152 =
 * 3992, just more than the widest scene; a smaller step or fewer folds would bare the sides.
 */
const STEP = 128;
/**
 * Also the way a fold travels: cloth that hangs from -930 to 930 has its lower end at -930 once
 * raised by this much.
 */
const HEIGHT = 1860;
/** The cloth looks alike all the way down: a strip of it is drawn, and stretched. */
const FOLD = 60;

/**
 * `x` is the middle of the stripe, not its left edge. Opacity falls to 0 at both sides, so no hard
 * edge shows: a stripe of 90 at -26 fades out at -71 and 19.
 */
const stripe = (x: number, width: number, plane: k.Plane, opacity: number, height = FOLD) =>
  k.gradient(
    k.rect(x - width / 2, -height / 2, width, height),
    [
      { at: 0, color: k.tone('red')[plane], opacity: 0 },
      { at: 0.5, color: k.tone('red')[plane], opacity },
      { at: 1, color: k.tone('red')[plane], opacity: 0 },
    ],
    0,
  );

/**
 * The cloth takes a strip of 60 and the hem an unstretched piece of 160. Both use the same widths
 * and colours, so the stripes run on from one into the other.
 */
const fold = (height: number) => [
  k.flat(k.rect(-76, -height / 2, 152, height), k.mix('red', 'berry', 0.35)),
  stripe(-26, 90, 'light', 0.7, height),
  stripe(-34, 26, 'shine', 0.35, height),
  stripe(44, 90, 'line', 0.55, height),
  stripe(-80, 36, 'line', 0.6, height),
  stripe(76, 30, 'line', 0.7, height),
];

const hemLine = (y: number): k.Shape =>
  k.curve([
    [-78, y - 8],
    [-30, y + 6],
    [30, y + 4],
    [78, y - 8],
  ]);
/**
 * Starts at -60, and the hem is placed at 926, so it covers the cloth from 866 on and hides its
 * straight end at 930.
 */
const hemShape = k.path('M-76 -60 L76 -60 L76 30 C40 46 -40 48 -76 30 Z');
/** The lower end of a fold: a golden band and fringes. */
const hem = [
  k.times(13, (index) =>
    k.tube(
      [
        [-72 + index * 12, 26],
        [-72 + index * 12, 66 - Math.abs(index - 6) * 1.6],
      ],
      'gold',
      6,
      2,
    ),
  ),
  k.clip(hemShape, fold(160)),
  k.stroke(hemLine(26), 'gold', 26, 'line'),
  k.stroke(hemLine(26), 'gold', 19, 'base'),
  k.stroke(hemLine(21), 'gold', 5, 'light'),
];

/** From left to right; `far` is 0 in the middle and 1 at the sides. */
const row = (count: number, name: string) =>
  Array.from({ length: count }, (_, index) => {
    // For 31 folds this runs from -15 to 15; index 20 gives 5 and a `far` of 5 / 15, about 0.33.
    // Only an odd count puts a part exactly in the middle, and a count of 1 would divide 0 by 0
    // and make `far` NaN.
    const from = index - (count - 1) / 2;
    return { name: `${name}${index}`, from, far: Math.abs(from) / ((count - 1) / 2) };
  });
const folds = row(FOLDS, 'fold');

/** One scallop of the cloth above, with its tassel. */
const scallop = [
  k.body(
    k.poly(
      [
        [-114, -320],
        [114, -320],
        [114, 0],
        [70, 52],
        [0, 74],
        [-70, 52],
        [-114, 0],
      ],
      [0, 0, 20, 50, 60, 50, 20],
    ),
    'red',
    {
      depth: 12,
      on: [
        k.stroke(
          k.curve([
            [-116, -22],
            [-66, 26],
            [0, 46],
            [66, 26],
            [116, -22],
          ]),
          'gold',
          20,
          'line',
        ),
        k.stroke(
          k.curve([
            [-116, -22],
            [-66, 26],
            [0, 46],
            [66, 26],
            [116, -22],
          ]),
          'gold',
          13,
          'base',
        ),
      ],
    },
  ),
  k.at(110, 2, [
    k.tube(
      [
        [0, -10],
        [0, 34],
      ],
      'gold',
      9,
    ),
    k.body(k.drop(0, 62, 15, 1.9), 'gold', { gloss: true }),
  ]),
];
const scallops = row(19, 'scallop');

/**
 * The delay of the sides has to fit into the length of the movement. In `close` the outermost fold
 * waits until 0.1, overshoots by 16 at 0.46 and settles at 0.56; in `open` it is fully up at 0.58,
 * the very end, so a longer delay there needs a longer movement.
 */
const curtains: Rig = {
  size: [1500, 1334],
  parts: {
    ...Object.fromEntries(
      folds.flatMap(({ name, from }): [string, Part][] => {
        // Cloth and hem hang on the fold and still repeat its x, because `at` counts from the
        // middle of the rig and not from the parent.
        const x = from * STEP;
        return [
          [name, { at: [x, 0] }],
          [`${name}Cloth`, { on: name, at: [x, 0], scale: [1, HEIGHT / FOLD], art: fold(FOLD) }],
          [`${name}Hem`, { on: name, at: [x, HEIGHT / 2 - 4], art: hem }],
        ];
      }),
    ),
    valance: { at: [0, -600] },
    ...Object.fromEntries(
      scallops.map(({ name, from }): [string, Part] => [
        name,
        { on: 'valance', at: [from * 220, -600], art: scallop },
      ]),
    ),
  },
  animations: {
    // The middle leads and the sides follow, on every screen alike.
    close: movement(
      0.56,
      folds.map(({ name, far }) =>
        poses(
          name,
          [0, { y: -HEIGHT }, 'hold'],
          [far * 0.1, { y: -HEIGHT }, 'out'],
          [0.36 + far * 0.1, { y: 16 }],
          [0.56, { y: 0 }],
        ),
      ),
      poses('valance', [0, { y: -420 }, 'out'], [0.22, { y: 14 }], [0.4, {}]),
    ),
    open: movement(
      0.58,
      folds.map(({ name, far }) =>
        poses(name, [0, {}], [0.08 + far * 0.08, { y: 14 }, 'in'], [0.48 + far * 0.1, { y: -HEIGHT }]),
      ),
      poses('valance', [0, {}], [0.3, { y: 16 }, 'in'], [0.58, { y: -420 }]),
    ),
  },
};

/**
 * `side` mirrors place and rotation alike, so one formula serves both halves. The leaves climb
 * outwards: the first lies at 70, 168 turned by 118, the seventh at 190, 6 turned by 40.
 */
const leaves = (side: 1 | -1) =>
  k.times(7, (index) =>
    k.at(side * (70 + index * 20), 168 - index * 27, k.leaf(52, 25, index % 2 ? 'leaf' : 'grass'), {
      rotate: side * (118 - index * 13),
    }),
  );

const flowers: [x: number, y: number, r: number, paint: k.ColorName][] = [
  [-150, 152, 25, 'pink'],
  [-112, 176, 18, 'lemon'],
  [150, 150, 25, 'lemon'],
  [114, 177, 18, 'pink'],
];

/** The island's builder looks out of a wooden ring with flowers. */
const person: Rig = {
  size: [420, 480],
  parts: {
    crest: {
      art: [
        k.body(k.circle(0, 20, 184), 'wood', { depth: 10 }),
        k.stroke(k.circle(0, 20, 169), 'gold', 8, 'base'),
        k.body(k.circle(0, 20, 158), 'sky', {
          on: [
            k.at(0, 40, k.rays(230, 14, 'milk', 0.45)),
            k.flat(k.ellipse(0, 190, 200, 70), 'grass'),
            k.flat(k.ellipse(-70, 190, 130, 56), 'leaf', 'light'),
          ],
        }),
      ],
    },
    ...mounted('crest', [0, 130], personParts(workerLook)),
    board: {
      on: 'crest',
      at: [0, 0],
      art: [
        leaves(-1),
        leaves(1),
        k.body(
          k.blob(
            [
              [-176, 140],
              [0, 152],
              [176, 140],
              [184, 182],
              [150, 214],
              [0, 236],
              [-150, 214],
              [-184, 182],
            ],
            0.8,
          ),
          'wood',
          {
            on: [
              k.stroke(
                k.curve([
                  [-170, 176],
                  [0, 190],
                  [170, 176],
                ]),
                'wood',
                4,
                'dark',
              ),
              k.stroke(
                k.curve([
                  [-120, 200],
                  [0, 212],
                  [130, 198],
                ]),
                'wood',
                3,
                'dark',
              ),
            ],
          },
        ),
        flowers.map(([x, y, r, paint]) => k.at(x, y, k.blossom(r, paint))),
      ],
    },
  },
  animations: {
    close: movement(
      0.58,
      popIn('crest', { at: 0.16, length: 0.4 }),
      poses(
        'body',
        ...([
          [0, { squash: 0.3 }, 'hold'],
          [0.26, { squash: 0.3 }, 'out'],
          [0.48, { squash: -0.05 }],
          [0.58, {}],
        ] as Frame[]),
      ),
      poses('rightArm', [0.3, { turn: -20 }], [0.58, {}]),
    ),
    open: movement(
      0.5,
      poses('crest', [0, {}], [0.12, { scale: 1.08 }, 'in'], [0.4, { scale: 0, turn: 12 }]),
      poses('rightArm', [0, {}], [0.15, { turn: -24 }]),
    ),
  },
};

export const skeletons = { transition_curtains_json: curtains, transition_person_json: person };
