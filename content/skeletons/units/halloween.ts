/*
 * Puts together the Halloween characters and places. The characters get hand-written movements: a
 * long resting one, and for some also flying and falling. The places go through two helpers made
 * from their drawings, one taking lists of moves and one taking named movements. The key beside
 * each character is a number passed on to its skeletons, not a position in the list.
 */
import { franky, maskers } from '../../drawings/units/halloween/franky.ts';
import { sets as places } from '../../drawings/units/halloween/places.ts';
import { scarecrow } from '../../drawings/units/halloween/scarecrow.ts';
import { skeleton } from '../../drawings/units/halloween/skeleton.ts';
import { flying, WITCH_SCALE, witch } from '../../drawings/units/halloween/witch.ts';
import { blink, breathe, float, glance, hop, poses, pulse, sway, swing } from '../moves.ts';
import { carried, hold, resting, standing } from '../parts/hero.ts';
import { placesOf } from '../parts/places.ts';
import { smoking, striking } from '../parts/things.ts';
import { character, unitSkeletons } from '../parts/unit.ts';
import { type Moves, movement, type Rig, softly } from '../rig.ts';

/**
 * The arm with the flower is out from 1.4 to 3.6, and the glance from 1.5 goes with it. The head
 * tilts from 4.2, after the arm is back, so the two gestures stay apart.
 */
const frankyRig = character(
  franky,
  {
    ...resting(
      softly(
        7,
        standing(2, 3),
        // Whoever comes by gets a flower.
        hold('rightArm', 1.4, 3.6, { turn: -14, y: -6 }, 0.35),
        glance('eyes', 1.5, 4, 1, 1.6),
        hold('head', 4.2, 6, { turn: 9, y: -2 }, 0.4),
        blink('eyes', 1.2, 3.7, 5.6),
      ),
    ),
    ...carried(60, -16),
  },
  { scale: 1.05 },
);

/**
 * Size and origin come after the spread, so they replace those made by character and fit the
 * flying drawing; its foot must be set, or this throws. Flight begins and ends with the broom at
 * turn -9 and y -8, so it can repeat without a jerk.
 */
const witchRig: Rig = {
  ...character(
    witch,
    {
      ...resting(
        softly(
          6,
          float('broom', 7, { times: 2 }),
          sway('broom', { turn: 2 }, { times: 2, late: 0.2 }),
          swing('shadow', { scale: 0.94 }, { scale: 1.06 }, { times: 2 }),
          sway('catHead', { turn: 4 }, { times: 2, late: 0.3 }),
          sway('hat', { turn: 1.6 }, { times: 3, late: 0.3 }),
          hold('head', 2.4, 4.2, { turn: 7 }, 0.4),
          blink('eyes', 1, 3.1, 5),
          blink('catEyes', 2.2, 4.8),
        ),
      ),
      fly: softly(
        0.7,
        poses('broom', [0, { turn: -9, y: -8 }], [0.35, { turn: -5, y: -12 }], [0.7, { turn: -9, y: -8 }]),
        sway('hat', { turn: 4 }, { late: 0.3 }),
        sway('catHead', { turn: 5 }, { late: 0.2 }),
      ),
      fall: softly(
        0.55,
        poses('broom', [0, { y: -14 }, 'in'], [0.18, { y: 9 }, 'out'], [0.36, { y: -4 }], [0.55, {}]),
        blink('eyes', 0.14),
      ),
    },
    { scale: WITCH_SCALE },
  ),
  size: [flying.width, flying.height],
  origin: [flying.foot!.x, flying.foot!.y],
};

/**
 * The hat is off from 4.2 to 5.2 and back on well before 6.4. In the fall the body lands at 0.12
 * and the head at 0.26; that gap makes the head seem to lag, so keep it when changing either.
 */
const skeletonRig = character(skeleton, {
  ...resting(
    softly(
      6.4,
      breathe('body', 0.012, { times: 4 }),
      sway('head', { turn: 5 }, { times: 4, late: 0.1 }),
      sway('guitar', { turn: 2 }, { times: 4 }),
      sway('leftArm', { turn: 7 }, { times: 8 }),
      sway('rightArm', { turn: 3 }, { times: 2, late: 0.2 }),
      // Off with the hat for the applause.
      poses('hat', [4.2, {}], [4.5, { y: -26, turn: 12 }], [4.9, { y: -24, turn: -8 }], [5.2, {}]),
    ),
  ),
  fly: softly(
    0.5,
    sway('body', { turn: 4 }),
    sway('head', { turn: 9 }, { late: 0.3 }),
    swing('rightArm', { turn: -30 }, { turn: -8 }),
    sway('hat', { turn: 6 }, { late: 0.2 }),
  ),
  fall: softly(
    0.6,
    poses('body', [0, { y: -12 }, 'in'], [0.12, { squash: 0.1 }, 'out'], [0.3, { squash: -0.03 }], [0.6, {}]),
    // For a moment the head stays behind.
    poses('head', [0, { y: -26 }, 'in'], [0.26, { y: 4 }, 'out'], [0.42, {}]),
  ),
});

/**
 * The crow's hops follow each other, 2.2 to 2.7 and 2.8 to 3.2. In the fall the pole is down at
 * 0.14, but the crow comes from higher up, -20 against -12, and settles at 0.5.
 */
const scarecrowRig = character(scarecrow, {
  ...resting(
    softly(
      7,
      sway('pole', { turn: 1.2 }, { times: 2 }),
      sway('head', { turn: 4 }, { times: 2, late: 0.2 }),
      sway('leftHand', { turn: 8 }, { times: 5 }),
      sway('rightHand', { turn: 8 }, { times: 5, late: 0.3 }),
      sway('scarf', { turn: 2 }, { times: 3 }),
      hop('crow', { at: 2.2, height: 14, length: 0.5 }),
      hop('crow', { at: 2.8, height: 9, length: 0.4 }),
      blink('eyes', 1.3, 3.3, 5.8),
    ),
  ),
  fly: softly(
    0.56,
    sway('pole', { turn: 4 }),
    sway('head', { turn: 6 }, { late: 0.2 }),
    sway('leftHand', { turn: 20 }),
    sway('rightHand', { turn: 20 }, { late: 0.3 }),
    poses('crow', [0, { y: -10 }], [0.28, { y: -18 }], [0.56, { y: -10 }]),
  ),
  fall: softly(
    0.6,
    poses('pole', [0, { y: -12 }, 'in'], [0.14, { turn: 4 }, 'out'], [0.32, { turn: -3 }], [0.6, {}]),
    poses('crow', [0, { y: -20 }], [0.5, {}]),
  ),
});

/**
 * The four take turns hopping, 1.3 apart: at 0.6, 1.9, 3.2 and 4.5. The last is done at 5, within
 * the length of 6; a fifth would start at 5.8 and run past it.
 */
const maskersRig = character(maskers, {
  ...resting(
    softly(
      6,
      ['mummy', 'cat', 'pumpkin', 'ghost'].map(
        (part, index): Moves => [
          breathe(part, 0.014, { times: 3, late: index * 0.2 }),
          hop(part, { at: 0.6 + index * 1.3, height: 12, length: 0.5 }),
        ],
      ),
    ),
  ),
});

/**
 * Both helpers are tied to the drawings of the places, so the codes below are looked for there.
 */
const { living, machine } = placesOf(places);

/**
 * A place can have several lists of moves, as the house has three. The portal's movements join at
 * scale 0.2: closing ends there, waiting swings between 0.2 and 0.26, and opening starts there and
 * ends at the plain pose. Change that number in all of them, or the moon jumps.
 */
export const sets = [
  unitSkeletons('hlfranky', { 2: frankyRig }),
  unitSkeletons('hlwitch', { 5: witchRig }),
  unitSkeletons('hlskeleton', { 8: skeletonRig }),
  unitSkeletons('hlscarecrow', { 10: scarecrowRig }),
  unitSkeletons('hlpack', { 1: maskersRig }),
  living('hlgravegenerator', [
    smoking,
    sway('raven', { turn: 3 }, { times: 3 }),
    hop('raven', { at: 2, height: 9, length: 0.4 }),
  ]),
  living('hlcaldrongenerator', [smoking, striking('hammer', { turn: -34, y: -8 })]),
  living('hlghostgenerator', [
    float('ghost', 10, { times: 2 }),
    sway('ghost', { turn: 3 }, { times: 1 }),
    float('ghost2', 7, { times: 3, late: 0.3 }),
  ]),
  living('hlbatgenerator', [
    sway('bat', { turn: 8 }, { times: 3 }),
    sway('bat2', { turn: 7 }, { times: 2, late: 0.3 }),
  ]),
  living('hlshop', [sway('awning', { turn: 0.8 }, { times: 2 })]),
  living(
    'hlhouse',
    [hop('lantern', { at: 2, height: 10, length: 0.5 })],
    [smoking],
    [float('ghost', 8, { times: 2 })],
  ),
  machine('hlportal', {
    idle: softly(6, sway('moon', { turn: 4 }), pulse('moon', 0.03, { times: 2 })),
    // A new moon until somebody can go through again.
    animation: softly(4, swing('moon', { scale: 0.2 }, { scale: 0.26 }, { times: 2 })),
    close: movement(0.9, poses('moon', [0, {}], [0.25, { scale: 1.12 }, 'in'], [0.9, { scale: 0.2 }])),
    open: movement(0.9, poses('moon', [0, { scale: 0.2 }, 'in'], [0.5, { scale: 1.14 }], [0.9, {}])),
  }),
];
