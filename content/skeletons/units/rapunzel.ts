/*
 * Turns drawings into rigs that can move: each drawing goes through character() or alive() with
 * named movements, and unitSkeletons() files the rig under a unit code and stage number.
 * Characters are built one by one as constants, while things with steady motion go through
 * living(), which finds its frame by code and stage. Moves are plain values, so lists such as jump
 * and torches are shared between rigs. Everything is built while the module loads, and only the
 * sets list leaves it.
 */
import type { DrawingSet } from '../../drawings/Drawing.ts';
import * as k from '../../drawings/kit.ts';
import { sets as court } from '../../drawings/units/rapunzel/court.ts';
import { heroine } from '../../drawings/units/rapunzel/heroine.ts';
import { sets as machines } from '../../drawings/units/rapunzel/machines.ts';
import { FOOT_SCALE, mounted, onFoot, RIDER_SCALE, suitor } from '../../drawings/units/rapunzel/prince.ts';
import { alvin, sets as workshop } from '../../drawings/units/rapunzel/workshop.ts';
import { blink, breathe, float, glance, hop, poses, pulse, rise, spin, sway, swing } from '../moves.ts';
import { carried, guest, hold, resting, standing } from '../parts/hero.ts';
import { burning, smoking, waving } from '../parts/things.ts';
import { alive, character, unitSkeletons } from '../parts/unit.ts';
import { type Moves, type Rig, softly } from '../rig.ts';

const heart = (r: number) => k.loveHeart(r, 'pink');

/**
 * Two hops with a short landing between them: the first lasts from 0.15 to 0.7, the second from
 * 0.8 to 1.25. A drawing that uses this needs a part called body.
 */
const jump: Moves = [
  hop('body', { at: 0.15, height: 26, length: 0.55 }),
  hop('body', { at: 0.8, height: 16, length: 0.45 }),
];

/**
 * The brush makes three strokes, each built from a start time: 2.1 gives a key at 2.1 above and
 * one at 2.65 below, then come 2.9 and 3.45, 3.7 and 4.25. Starts lie 0.8 apart, so the 0.55 of a
 * stroke keeps the keys in ascending order. All of it falls inside the raised arm's time from 1.6
 * to 5, so change these together.
 */
const heroineRig = character(heroine, {
  ...resting(
    softly(
      8.4,
      standing(2, 3),
      sway('heap', { turn: 1.2 }, { times: 3, late: 0.3 }),
      sway('wreath', { turn: 1.4 }, { times: 3, late: 0.3 }),
      // Such hair is never done.
      hold('leftArm', 1.6, 5, { turn: 44, y: -4 }, 0.35),
      poses(
        'brush',
        [1.9, {}],
        ...[2.1, 2.9, 3.7].flatMap((at) => [
          [at, { turn: 16, y: -12 }] as const,
          [at + 0.55, { turn: -12, y: 16 }] as const,
        ]),
        [4.9, {}],
      ),
      hold('head', 1.7, 4.9, { turn: -5 }, 0.4),
      // And there is so much to be seen.
      glance('eyes', 5.6, 4, -4, 1.2),
      hold('head', 5.5, 7.2, { turn: 6, y: -2 }, 0.4),
      blink('eyes', 1.1, 3.2, 5.3, 7.6),
    ),
  ),
  ...carried(40, 60),
});

/**
 * The hearts are added here through the more option, hidden at rest, and the two rise moves in the
 * last list refer to them by name. In the first movement the head is held twice, from 1.2 to 3.4
 * and from 4.2 to 6; the gap keeps the two turns from running into each other.
 */
const suitorRig = character(
  suitor,
  {
    ...guest(
      softly(
        8,
        standing(1.6, 3),
        sway('cloak', { turn: 2 }, { times: 3, late: 0.25 }),
        sway('hat', { turn: 1 }, { times: 3, late: 0.3 }),
        // He looks up to the window, and at his flowers again.
        hold('head', 1.2, 3.4, { turn: -9, y: -3 }, 0.4),
        glance('eyes', 1.5, -3, -5, 1.6),
        hold('leftArm', 4, 6, { turn: 12, y: -4 }, 0.4),
        hold('head', 4.2, 6, { turn: -6, y: 3 }, 0.4),
        blink('eyes', 1, 3.6, 5, 7),
      ),
      [
        breathe('body', 0.02),
        hold('leftArm', 0.1, 2.3, { turn: 24, y: -6 }, 0.3),
        sway('leftArm', { turn: 5 }, { times: 4 }),
        hold('head', 0.2, 2.2, { turn: 5, y: -2 }, 0.3),
        swing('eyes', { scale: 1.06 }, { scale: 1.14 }, { times: 2 }),
      ],
      [
        jump,
        // Off with the hat.
        poses('hat', [0.1, {}], [0.4, { y: -34, turn: 16 }], [1.2, { y: -30, turn: 10 }], [1.6, {}]),
        hold('rightArm', 0.1, 1.6, { turn: -110 }, 0.25),
        blink('eyes', 0.7, 1.3),
        rise('heart', { at: 0.3, x: -10, height: 60 }),
        rise('heart2', { at: 0.6, x: 12, height: 76 }),
      ],
    ),
    ...carried(30, 60),
  },
  {
    more: {
      heart: { at: [-40, -170], art: heart(12), hidden: true },
      heart2: { at: [34, -176], art: heart(9), hidden: true },
    },
  },
);

/**
 * The lunges are quick and the returns slow: the arm swings 68 degrees from 2.3 to 2.5, then takes
 * 0.4 to draw back. The body leans from 2.2 to 3.6, around both lunges.
 */
const swordsman = character(
  onFoot,
  {
    ...resting(
      softly(
        6.4,
        standing(1.6, 2),
        sway('cloak', { turn: 2.4 }, { times: 3, late: 0.25 }),
        // Nobody is there, but one can practise.
        poses(
          'leftArm',
          [2, {}],
          [2.3, { turn: 30 }, 'in'],
          [2.5, { turn: -38 }, 'out'],
          [2.9, { turn: 26 }, 'in'],
          [3.1, { turn: -30 }, 'out'],
          [3.7, {}],
        ),
        hold('body', 2.2, 3.6, { turn: -4 }, 0.2),
        blink('eyes', 1.2, 4.4, 5.6),
      ),
    ),
    ...carried(30, 60),
  },
  { scale: FOOT_SCALE },
);

/**
 * Horse and man are one rig, so fly and fall are spelled out here with moves for neck, tail and
 * rider. On landing the body is squashed most at 0.13 and the rider sinks lowest at 0.2; that
 * delay makes him look seated and not glued on. In the idle movement the nod ends at 3.8, before
 * the head turns at 4.3 and the patting begins.
 */
const riderRig = character(
  mounted,
  {
    ...resting(
      softly(
        9,
        breathe('body', 0.014, { times: 3 }),
        sway('neck', { turn: 2.4 }, { times: 3, late: 0.15 }),
        sway('tail', { turn: 7 }, { times: 5, late: 0.2 }),
        float('rider', 1.4, { times: 3 }),
        sway('head', { turn: 2 }, { times: 3, late: 0.2 }),
        sway('hat', { turn: 1.2 }, { times: 3, late: 0.3 }),
        // The horse nods, and he pats it.
        poses('neck', [2, {}], [2.4, { turn: -9 }], [2.8, { turn: 5 }], [3.2, { turn: -7 }], [3.8, {}]),
        poses(
          'leftArm',
          [4.4, {}],
          [4.7, { turn: 14 }],
          [4.95, { turn: -6 }],
          [5.2, { turn: 14 }],
          [5.45, { turn: -6 }],
          [5.9, {}],
        ),
        hold('head', 4.3, 6, { turn: -7 }, 0.35),
        blink('eyes', 1.2, 4.2, 6.4, 8),
        blink('horseEye', 2.2, 5, 7.4),
      ),
    ),
    fly: softly(
      0.6,
      sway('body', { turn: 3 }),
      sway('neck', { turn: 4 }, { late: 0.2 }),
      sway('tail', { turn: 16 }, { late: 0.3 }),
      float('rider', 5, { late: 0.2 }),
      swing('eyes', { scale: 1.1 }, { scale: 1.14 }),
    ),
    fall: softly(
      0.6,
      poses(
        'body',
        [0, { y: -12, squash: -0.04 }, 'in'],
        [0.13, { squash: 0.08 }, 'out'],
        [0.32, { squash: -0.03 }],
        [0.6, {}],
      ),
      poses('rider', [0.1, {}], [0.2, { y: 6 }], [0.4, { y: -4 }], [0.6, {}]),
    ),
  },
  { scale: RIDER_SCALE },
);

/**
 * The thrown wrench reaches its top at 0.7 with half a turn and is back at 1.2 with a full one.
 * Since 360 degrees looks like none, it can end there without turning back. The arm stays up from
 * 0.1 to 1.6, longer than the flight.
 */
const alvinRig = character(alvin, {
  ...guest(
    softly(
      8.8,
      standing(1.6, 3),
      sway('tail', { turn: 8 }, { times: 6, late: 0.2 }),
      // He thinks about it, and tightens something that nobody sees.
      hold('rightArm', 1.4, 3.2, { turn: -96 }, 0.35),
      hold('head', 1.5, 3.2, { turn: 7 }, 0.35),
      glance('eyes', 1.7, 3, -4, 1.2),
      poses(
        'wrench',
        [4.4, {}],
        [4.8, { turn: -40 }],
        [5.2, { turn: 12 }],
        [5.6, { turn: -40 }],
        [6, { turn: 12 }],
        [6.4, {}],
      ),
      hold('leftArm', 4.3, 6.4, { turn: -14 }, 0.3),
      blink('eyes', 1.1, 3.5, 5, 7.4),
    ),
    [
      hold('leftArm', 0.1, 2.3, { turn: 26 }, 0.3),
      sway('tail', { turn: 16 }, { times: 5 }),
      hold('head', 0.2, 2.2, { turn: -5, y: -2 }, 0.3),
      swing('eyes', { scale: 1.06 }, { scale: 1.14 }, { times: 2 }),
    ],
    [
      jump,
      hold('rightArm', 0.1, 1.6, { turn: -120 }, 0.25),
      // Wrenches can be thrown and caught.
      poses('wrench', [0.2, {}, 'out'], [0.7, { y: -84, turn: 180 }, 'in'], [1.2, { turn: 360 }]),
      blink('eyes', 0.5, 1.4),
    ],
  ),
  ...carried(30, 60),
});

/**
 * Joined so that a lookup needs only the unit code. Should two sets have the same bundle, the
 * earlier one is found.
 */
const drawn: readonly DrawingSet[] = [...court, ...machines, ...workshop];
/**
 * The code goes in without its prefix: rpthrone looks for the bundle unit_rpthrone. A code with no
 * set throws as soon as the module loads, because the lookups run while sets is built.
 */
const framesOf = (code: string) => drawn.find(({ bundle }) => bundle === `unit_${code}`)!.frames!;

/** What a thing does all the time, by its stages; some of them rest. */
const living = (code: string, stages: Record<number, Moves[]>) => {
  // Only the listed stages get a rig; for rpcrane these are the frames unit_rpcrane2 and
  // unit_rpcrane3. Both movements use the same moves, over 6 seconds or 12. Keys given in seconds
  // don't stretch with that: they must end within 6, and in the longer movement the part rests
  // afterwards.
  const frames = framesOf(code);
  return unitSkeletons(
    code,
    Object.fromEntries(
      Object.entries(stages).map(([stage, moves]): [string, Rig] => [
        stage,
        alive(frames[`unit_${code}${stage}`]!, { idle: softly(6, moves), idle_fog: softly(12, moves) }),
      ]),
    ),
  );
};

/** She sleeps; and later she looks out of her window. */
const atHome = () => {
  // Stage 1 is the bed and stage 2 the tower. Each of the three snores floats and swells with the
  // same delay, 0, 0.15 or 0.3, so that its two moves stay together while the snores follow one
  // another.
  const { unit_rprapuncust1: bed, unit_rprapuncust2: tower } = framesOf('rprapuncust');
  const asleep = softly(
    5,
    swing('blanket', { scaleY: 0.97 }, { scaleY: 1.05 }, { times: 1 }),
    ['snore', 'snore2', 'snore3'].map((part, index) => [
      float(part, 5, { times: 1, late: index * 0.15 }),
      pulse(part, 0.12, { times: 1, late: index * 0.15 }),
    ]),
  );
  // She leans to one side from 1.6 to 2.8, crosses over by 3.6 and is back at 5, which leaves two
  // quiet seconds before the end.
  const looksOut = softly(
    7,
    sway('plait', { turn: 1.6 }, { times: 2 }),
    poses(
      'maid',
      [1, {}],
      [1.6, { x: -4, turn: -6 }],
      [2.8, { x: -4, turn: -6 }],
      [3.6, { x: 4, turn: 6 }],
      [5, {}],
    ),
  );
  // The sleeper has one and the same movement for idle and idle_fog, so fog does not slow her
  // breath as it slows the things made by living(). The tower has someone to react, and therefore
  // takes guest() with its two further lists.
  return unitSkeletons('rprapuncust', {
    1: alive(bed!, { idle: asleep, idle_fog: asleep }),
    2: alive(
      tower!,
      guest(
        looksOut,
        [sway('maid', { turn: 6 }, { times: 3 }), sway('plait', { turn: 2.4 }, { times: 3 })],
        [
          hop('maid', { at: 0.1, height: 7, length: 0.4 }),
          hop('maid', { at: 0.6, height: 5, length: 0.4 }),
          sway('plait', { turn: 5 }, { times: 3 }),
          rise('heart', { at: 0.2, x: -12, height: 50 }),
          rise('heart2', { at: 0.5, x: 12, height: 62 }),
        ],
      ),
    ),
  });
};

/**
 * The second flame starts 0.3 later than the first, so they don't flicker as one. The throne adds
 * a third at 0.6 to continue the row.
 */
const torches: Moves = [burning(), burning('fire2', 0.3)];

/**
 * The number before a rig is its stage. The centaur's seven stages, 1 to 7, share a single rig
 * object, so a change to it shows on all of them. The last press builds its strokes from the
 * starts 0, 2 and 4: the stamp is up at 1.3, down at 1.5 and at rest at 1.9, then again two
 * seconds later. A stroke must stay shorter than those two seconds, or its keys would overlap the
 * next.
 */
export const sets = [
  unitSkeletons('rprapunzel', { 8: heroineRig }),
  unitSkeletons('rpprince', { 1: suitorRig }),
  unitSkeletons('rpprincehero', { 7: swordsman, 8: riderRig }),
  // He is the same on all his stages.
  unitSkeletons(
    'rpcentaur',
    Object.fromEntries(Array.from({ length: 7 }, (_, index) => [index + 1, alvinRig])),
  ),
  atHome(),
  living('rpthrone', { 1: [torches, burning('fire3', 0.6), pulse('light', 0.1, { times: 3 })] }),
  living('rpshop', { 1: [sway('load', { turn: 5 }, { times: 2 })] }),
  living('rptrolley', { 5: [smoking] }),
  living('rpcrane', {
    2: [spin('wheel')],
    3: [spin('wheel'), sway('load', { turn: 4 }, { times: 2 }), waving(0, 'flag')],
  }),
  living('rppress', {
    2: [poses('stamp', [1, {}], [2.4, { y: 12 }], [3.4, { y: 12 }], [5, {}])],
    3: [
      // Up slowly, and down at once.
      poses(
        'stamp',
        [0, {}],
        ...[0, 2, 4].flatMap((at) => [
          [at + 1.3, { y: -22 }, 'in'] as const,
          [at + 1.5, { y: 2 }, 'out'] as const,
          [at + 1.9, {}] as const,
        ]),
      ),
      pulse('light', 0.16, { times: 3 }),
    ],
  }),
  living('rpdoorway', { 4: [torches], 5: [torches, waving(0, 'flag')] }),
];
