import * as k from '../drawings/kit.ts';
import { type Frame, popIn, poses } from './moves.ts';
import { personParts } from './parts/person.ts';
import { workerLook } from './persons.ts';
import { mounted, movement, type Part, type Rig } from './rig.ts';

export const bundle = 'transition';
export const injectTo = ['main'];

const FOLDS = 7;
/** Between folds that hang, and between those that are drawn aside beyond the widest scene. */
const HANGING = 118;
const GATHERED = 34;
const ASIDE = 830;
const HEIGHT = 1840;
const FOLD = 420;

const stripe = (x: number, width: number, plane: k.Plane, opacity: number) =>
  k.gradient(
    k.rect(x - width / 2, -FOLD / 2, width, FOLD),
    [
      { at: 0, color: k.tone('red')[plane], opacity: 0 },
      { at: 0.5, color: k.tone('red')[plane], opacity },
      { at: 1, color: k.tone('red')[plane], opacity: 0 },
    ],
    0,
  );

const fold = [
  k.flat(k.rect(-76, -FOLD / 2, 152, FOLD), k.mix('red', 'berry', 0.35)),
  stripe(-26, 90, 'light', 0.7),
  stripe(-34, 26, 'shine', 0.35),
  stripe(44, 90, 'line', 0.55),
  stripe(-80, 36, 'line', 0.6),
  stripe(76, 30, 'line', 0.7),
];
/** The edge where the halves meet: a golden border. */
const border = [
  k.flat(k.rect(-17, -FOLD / 2, 34, FOLD), 'gold', 'line'),
  k.flat(k.rect(-13, -FOLD / 2, 26, FOLD), 'gold', 'base'),
  k.flat(k.rect(-10, -FOLD / 2, 7, FOLD), 'gold', 'light'),
  k.flat(k.rect(6, -FOLD / 2, 7, FOLD), 'gold', 'dark'),
];

const sides = [
  { side: -1, name: 'left' },
  { side: 1, name: 'right' },
] as const;
const folds = sides.flatMap(({ side, name }) =>
  // The outer folds lie behind the inner ones.
  Array.from({ length: FOLDS }, (_, index) => ({ side, index, name: `${name}${index}` })).reverse(),
);
const placeOf = (index: number) => 56 + index * HANGING;

/** The scalloped cloth above, with fringes. */
const valance = k.times(7, (index) => {
  const x = (index - 3) * 220;
  return k.at(x, 0, [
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
  ]);
});

const curtains: Rig = {
  size: [1500, 1334],
  parts: {
    ...Object.fromEntries(
      folds.map(({ side, index, name }): [string, Part] => [
        name,
        {
          at: [side * placeOf(index), 0],
          scale: [side, HEIGHT / FOLD],
          art: index === 0 ? [fold, k.at(-62, 0, border)] : fold,
          reach: FOLD / 2,
        },
      ]),
    ),
    valance: { at: [0, -600], art: valance, reach: 800 },
  },
  animations: {
    close: movement(
      0.55,
      folds.map(({ side, index, name }) => {
        const aside = side * (ASIDE + index * GATHERED - placeOf(index));
        return poses(
          name,
          [0, { x: aside, scaleX: 0.5 }, 'out'],
          [0.4, { x: side * -4, scaleX: 1.04 }],
          [0.55, { x: 0, scaleX: 1 }],
        );
      }),
      poses('valance', [0, { y: -420 }, 'out'], [0.36, { y: 14 }], [0.55, {}]),
    ),
    open: movement(
      0.58,
      folds.map(({ side, index, name }) => {
        const aside = side * (ASIDE + index * GATHERED - placeOf(index));
        return poses(
          name,
          [0, {}, 'swing'],
          [0.1, { x: side * -5, scaleX: 1.05 }, 'in'],
          [0.58, { x: aside, scaleX: 0.5 }],
        );
      }),
      poses('valance', [0, {}], [0.14, { y: 16 }, 'in'], [0.52, { y: -420 }]),
    ),
  },
};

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
    ...mounted('crest', [0, 150], personParts(workerLook)),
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
          [0, { y: 62 }, 'hold'],
          [0.26, { y: 62 }, 'out'],
          [0.48, { y: -16, squash: -0.04 }],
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
