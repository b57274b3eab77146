/*
 * Builds one rig, a jar of bolts with two animations: in open the cork flies off and three bolts
 * burst out behind it, and idle keeps the result gently moving. Bolts are named by their index in
 * a list, and the animations walk the same lists to rebuild those names, so list and moves stay in
 * step. Idle takes up where open ends, which is why it holds the cork at scale 0.
 */
import { signs } from '../drawings/buttons.ts';
import * as k from '../drawings/kit.ts';
import { breathe, float, hop, popIn, poses, pulse, rise, spin } from './moves.ts';
import { movement, type Part, type Rig, type SkeletonSet, softly } from './rig.ts';

/**
 * Outline around the jar's own origin, mirrored left to right, with the base near y 0 and the neck
 * at -470. The part jar fills it and the part front strokes it again, with the inner bolts listed
 * between the two, so both must stand at the same place.
 */
const glass = k.blob(
  [
    [-120, -470],
    [120, -470],
    [128, -420],
    [210, -340],
    [224, -180],
    [196, -30],
    [110, 6],
    [-110, 6],
    [-196, -30],
    [-224, -180],
    [-210, -340],
    [-128, -420],
  ],
  0.7,
);

/**
 * x, y and radius of the bolts that stay inside. Without "as const" these would widen to
 * number[][] and no longer fit the triples that bolts() takes.
 */
const BOLTS = [
  [-96, 150, 74],
  [92, 170, 80],
  [0, 70, 92],
  [-70, -20, 64],
  [84, 10, 66],
] as const;
/**
 * Resting places above the neck. In open each bolt starts at the offset (-x, -160 - y), which
 * cancels its own place: for the first, -150 + 150 = 0 and -250 + 90 = -160, exactly where the
 * cork sits.
 */
const FREE = [
  [-150, -250, 60],
  [140, -280, 66],
  [10, -350, 74],
] as const;

/**
 * Keys are the name plus the index, as in bolt0 or free2, so two lists need different names or the
 * later spread replaces the earlier parts.
 */
const bolts = (name: string, places: readonly (readonly [number, number, number])[]): Record<string, Part> =>
  Object.fromEntries(
    places.map(([x, y, r], index) => [`${name}${index}`, { at: [x, y] as const, art: signs.energy!(r) }]),
  );

/** A jar whose cork flies off, because there is so much in it. */
const jar: Rig = {
  size: [1200, 850],
  parts: {
    light: {
      at: [0, 60],
      art: [k.glow(0, 0, 360, 'lemon', 0.75), k.rays(370, 16, 'lemon', 0.4)],
    },
    jar: {
      at: [0, 330],
      art: [k.shadow(0, 0, 250, 40), k.flat(glass, 'ice', 'base', 0.42), k.glow(0, -180, 210, 'lemon', 0.8)],
    },
    ...bolts('bolt', BOLTS),
    front: {
      on: 'jar',
      at: [0, 330],
      art: [
        k.stroke(glass, 'sea', 9, 'base'),
        k.stroke(glass, 'ice', 4, 'light'),
        k.highlight(
          [
            [-176, -300],
            [-192, -190],
            [-172, -90],
          ],
          20,
          0.75,
        ),
        k.highlight(
          [
            [-146, -52],
            [-128, -32],
          ],
          16,
          0.7,
        ),
        k.body(k.rect(-140, -492, 280, 52, 24), 'ice', { line: 6, gloss: true }),
        k.tube(
          [
            [-126, -424],
            [0, -402],
            [126, -424],
          ],
          'red',
          17,
          4,
        ),
        k.at(0, -400, k.bow(76, 'red')),
      ],
    },
    cork: {
      at: [0, -160],
      art: k.body(
        k.poly(
          [
            [-96, -66],
            [96, -66],
            [82, 22],
            [-82, 22],
          ],
          12,
        ),
        'tan',
        { line: 6 },
      ),
    },
    ...bolts('free', FREE),
    glint: { at: [180, -60], art: k.sparkle(40, 'cream'), hidden: true },
  },
  animations: {
    open: movement(
      1.3,
      popIn('light', { at: 0.3, length: 0.5 }),
      hop('jar', { height: 40, length: 0.4 }),
      poses(
        'cork',
        [0, {}],
        [0.3, {}, 'out'],
        [0.7, { x: 260, y: -190, turn: 130 }],
        [1.3, { x: 330, y: -60, turn: 200, scale: 0 }],
      ),
      BOLTS.map((_, index) => popIn(`bolt${index}`, { at: 0.05 * index, length: 0.3 })),
      FREE.map(([x, y], index) =>
        poses(
          `free${index}`,
          [0, { x: -x, y: -160 - y, scale: 0 }],
          [0.32 + index * 0.08, { x: -x, y: -160 - y, scale: 0 }, 'out'],
          [0.8 + index * 0.08, { scale: 1.1 }],
          [1.1 + index * 0.08, {}],
        ),
      ),
    ),
    idle: softly(
      4,
      spin('light', 1 / 16),
      pulse('light', 0.04, { times: 2 }),
      breathe('jar', 0.012, { times: 2 }),
      poses('cork', [0, { x: 330, y: -60, scale: 0 }]),
      BOLTS.map((_, index) => float(`bolt${index}`, 14, { times: 2, late: index * 0.17 })),
      FREE.map((_, index) => float(`free${index}`, 20, { times: 2, late: 0.1 + index * 0.23 })),
      rise('glint', { at: 1, length: 1, height: 40, turn: 50 }),
    ),
  },
};

export const sets: SkeletonSet[] = [
  { bundle: 'specialenergyofferwindow', skeletons: { energy_offer_json: jar } },
];
