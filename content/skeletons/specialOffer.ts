/*
 * Plays the arrival of a parcel: it falls on a parachute, squashes on landing, bursts, and scraps
 * of paper fly off. Parachute and parcel hang on `load`, an empty part that does the falling and
 * swaying, while the shade stays outside it and grows on the ground. `LANDING`, `OPENING` and
 * `END` tie the separate moves together, so they must keep this order.
 */
import * as k from '../drawings/kit.ts';
import { closed } from '../drawings/units/specialoffer.ts';
import { fadeOut, poses, sway, visit } from './moves.ts';
import { type Moves, movement, type Part, type Rig, type SkeletonSet } from './rig.ts';

/**
 * How far above the ground the load starts; y points downwards, hence the minus where it is used.
 * After 0.22 seconds it is at -260, and it falls the rest evenly in 0.73 seconds.
 */
const HEIGHT = 310;
/** Seconds until the parcel touches the ground, and until it bursts open. */
const LANDING = 0.95;
/**
 * The scraps are called in 0.04 seconds earlier and the parcel is kept 0.02 longer, so the two
 * overlap from 1.16 to 1.22 and no empty moment shows.
 */
const OPENING = 1.2;
/**
 * Both the length of the movement and the last key of the scraps, which have faded to nothing just
 * as it stops.
 */
const END = 1.9;

/** Its strings are tied at (0, 0). */
const parachute = [
  [-62, -30, 30, 62].map((x) => k.stroke(k.line([0, 0], [x, -74]), 'ink', 2.4, 'base', 0.8)),
  k.body(
    k.path(
      'M-74 -70C-78 -128 -40 -152 0 -152C40 -152 78 -128 74 -70C56 -84 38 -84 25 -70C12 -82 -12 -82 -25 -70C-38 -84 -56 -84 -74 -70Z',
    ),
    'cream',
    {
      on: [
        k.flat(k.path('M-25 -66C-36 -120 -14 -152 0 -154C14 -152 36 -120 25 -66Z'), 'red'),
        k.flat(k.path('M-90 -60C-84 -130 -50 -150 -30 -154L-60 -160L-100 -120Z'), 'red'),
        k.flat(k.path('M90 -60C84 -130 50 -150 30 -154L60 -160L100 -120Z'), 'red'),
      ],
    },
  ),
];

/** Where the scraps of paper fly, and their colours. */
const scraps: readonly (readonly [x: number, y: number, paint: k.Paint])[] = [
  [-96, -120, 'red'],
  [-58, -166, 'cream'],
  [-12, -186, 'gold'],
  [40, -172, 'red'],
  [88, -130, 'cream'],
  [-112, -64, 'gold'],
  [108, -70, 'gold'],
];

/**
 * `x` and `y` are shifts from the scrap's joint, not places in the picture. Scrap 0 is at (-96,
 * -120) after the burst and sinks to (-115.2, -30). `late` delays nothing: it adds 30 degrees to
 * the first turn, from 200 for scrap 0 to 380 for scrap 6. From index 8 on that would pass the
 * final 420, and the scrap would turn back.
 */
const fly = (name: string, x: number, y: number, late: number): Moves => [
  visit(name, OPENING - 0.04, END),
  poses(
    name,
    [OPENING - 0.04, { scale: 0.5 }, 'out'],
    [OPENING + 0.26, { x, y, turn: 200 + late * 30 }, 'in'],
    [END, { x: x * 1.2, y: y + 90, turn: 420, opacity: 0 }],
  ),
];

/** A parcel floats down from the plane and bursts open; what is in it takes its place. */
const gift: Rig = {
  size: [260, 260],
  parts: {
    shade: { art: k.shadow(0, 3, 62) },
    load: {},
    chute: { on: 'load', at: [0, -78], art: parachute },
    parcel: { on: 'load', art: closed[0] },
    ...Object.fromEntries(
      scraps.map(([, , paint], index): [string, Part] => [
        `scrap${index}`,
        { at: [0, -44], hidden: true, art: k.body(k.rect(-9, -6, 18, 12, 3), paint, { line: 2 }) },
      ]),
    ),
  },
  skins: { gold: { parcel: closed[1]! } },
  animations: {
    gift: movement(
      END,
      poses(
        'shade',
        [0, { scale: 0.3, opacity: 0 }],
        [LANDING, {}],
        [OPENING, {}],
        [OPENING + 0.1, { opacity: 0 }],
      ),
      poses(
        'load',
        [0, { y: -HEIGHT, scale: 0.4 }, 'in'],
        [0.22, { y: -HEIGHT + 50 }, 'linear'],
        [LANDING, {}],
      ),
      sway('load', { turn: 5 }, { times: 2 }),
      poses(
        'chute',
        [0, { scale: 0 }],
        [0.14, { scale: 0.1 }, 'out'],
        [0.36, { scale: 1.08 }],
        [0.5, {}],
        [LANDING, {}, 'in'],
        [LANDING + 0.3, { x: 56, y: 40, turn: 70, scaleY: 0.3 }],
      ),
      fadeOut('chute', { at: LANDING + 0.1, length: 0.2 }),
      poses(
        'parcel',
        [LANDING, {}, 'out'],
        [LANDING + 0.08, { squash: 0.2 }],
        [LANDING + 0.18, { squash: -0.08 }],
        [OPENING, { squash: 0.14 }],
      ),
      visit('parcel', 0, OPENING + 0.02),
      scraps.map(([x, y], index) => fly(`scrap${index}`, x, y, index)),
    ),
  },
};

export const sets: SkeletonSet[] = [{ bundle: 'specialoffer', skeletons: { specialoffer_json: gift } }];
