/*
 * Builds a raft with five balloons in four sets of colours, and a light for the edge of an island.
 * One list of places gives the balloons their number, names, height and delay, and parts, skins
 * and animations are all derived from it. So a balloon added there turns up everywhere, but the
 * times in the animations have to leave room for it.
 */
import * as k from '../drawings/kit.ts';
import { type Frame, float, poses, sway } from './moves.ts';
import { movement, type Part, type Rig, type SkeletonSet, softly } from './rig.ts';

/** Where the strings are tied, and how high and how far aside each balloon stands. */
const KNOT = [0, 84] as const;
/**
 * Height first, then the shift to the side.
 */
const places = [
  [170, -34],
  [176, 36],
  [206, 0],
  [138, -10],
  [144, 22],
] as const;
/**
 * The shared keys that tie art, skins and movements together.
 */
const names = places.map((_, index) => `balloon${index}`);

/**
 * Colours start over when they run out: with red, gold and sky the fourth balloon is red and the
 * fifth gold. The list must not be empty.
 */
const bunch = (paints: readonly k.Paint[]): Record<string, k.Art> =>
  Object.fromEntries(
    places.map(([height, aside], index) => [
      names[index]!,
      k.balloon(height, paints[index % paints.length], aside),
    ]),
  );

/**
 * The position in this list becomes the name of the skin, from 0 to 3, so changing the order gives
 * islands other colours. The first set is also what the parts wear without a skin.
 */
const COLORS: readonly (readonly k.Paint[])[] = [
  ['red', 'gold', 'sky'],
  ['violet', 'pink', 'lemon'],
  ['teal', 'flame', 'cream'],
  ['blue', 'coral', 'lime'],
];

/**
 * The delay runs from 0 to 0.24. In open the last key divides it by three and so falls at 0.78,
 * within the 0.8 of the movement; in close it falls at 0.99 of 1.
 */
const eachBalloon = (make: (name: string, late: number) => Frame[]) =>
  names.map((name, index) => poses(name, ...make(name, index * 0.06)));

/** Balloons on a little raft beside an island that is for sale. Each island has its own colours. */
const balloons: Rig = {
  size: [150, 270],
  parts: {
    raft: {
      at: [0, 98],
      art: [
        k.surf(0, 6, 44, 15),
        k.body(k.rect(-38, -10, 76, 17, 7), 'wood'),
        k.at(0, -8, k.crate(0.36, 26, 'straw')),
        k.lap(0, 6, 42, 14),
      ],
    },
    ...Object.fromEntries(
      Object.entries(bunch(COLORS[0]!)).map(([name, art]): [string, Part] => [name, { at: KNOT, art }]),
    ),
  },
  skins: Object.fromEntries(COLORS.map((paints, index) => [String(index), bunch(paints)])),
  animations: {
    idle: softly(
      4,
      float('raft', 2),
      names.map((name, index) => sway(name, { turn: 2.5 + (index % 3) }, { late: index * 0.13 })),
    ),
    open: movement(
      0.8,
      poses('raft', [0, { scale: 0 }, 'out'], [0.3, {}]),
      eachBalloon((_, late) => [
        [0, { scale: 0 }, 'hold'],
        [0.15 + late, { scale: 0 }, 'out'],
        [0.5 + late, { scale: 1.08 }],
        [0.7 + late / 3, {}],
      ]),
    ),
    close: movement(
      1,
      poses('raft', [0, {}], [0.5, {}, 'in'], [0.9, { opacity: 0 }]),
      eachBalloon((_, late) => [
        [0, {}, 'in'],
        [0.1 + late, {}, 'in'],
        [0.7 + late, { y: -170, opacity: 1 }],
        [0.75 + late, { y: -190, opacity: 0 }],
      ]),
    ),
  },
};

/** The edge of an island in a window, of the light that its block has. */
const rim = (paint: k.Paint): k.Art =>
  k.art(
    k.glow(0, 0, 96, paint, 0.32, 55),
    [-60, 0, 58].map((x, index) => k.at(x, index % 2 ? 24 : -8, k.sparkle(9, 'milk'))),
  );

/**
 * Starts and ends at the same opacity, so it can repeat without a jump. The skins replace the part
 * by its name, light.
 */
const shine: Rig = {
  size: [174, 100],
  parts: { light: { art: rim('lemon'), light: true } },
  skins: {
    base: { light: rim('lemon') },
    green: { light: rim('lime') },
    yellow: { light: rim('gold') },
    blue: { light: rim('sky') },
  },
  animations: {
    animation: movement(
      2,
      poses('light', [0, { opacity: 0.55 }], [1, { opacity: 1 }], [2, { opacity: 0.55 }]),
    ),
  },
};

export const sets: SkeletonSet[] = [
  { bundle: 'merge', skeletons: { fog_balloon_json: balloons } },
  { bundle: 'buyfogwindow', injectTo: ['windows'], skeletons: { island_shine_json: shine } },
];
