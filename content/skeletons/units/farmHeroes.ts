/*
 * Gives the heroes of the farm their resting scenes, each 7 long, and files them by unit code.
 * Every scene pairs `standing` and a few blinks with one small act, mostly done with the hero's
 * own tool, that starts and ends in the rest pose. How they behave when lifted comes from
 * `carried`, with two numbers of their own.
 */
import { gardener } from '../../drawings/units/farm/gardener.ts';
import { harvester } from '../../drawings/units/farm/harvester.ts';
import { beekeeper, farmerKing } from '../../drawings/units/farm/keepers.ts';
import { ploughman } from '../../drawings/units/farm/ploughman.ts';
import { weatherman } from '../../drawings/units/farm/weather.ts';
import { blink, float, hop, poses, sway } from '../moves.ts';
import { carried, hold, resting, standing } from '../parts/hero.ts';
import { character, unitSkeletons } from '../parts/unit.ts';
import { softly } from '../rig.ts';

/**
 * The crown stays 16 up from 3 to 3.6 and only tilts a little, from -7 to -5; the blink at 3.2
 * falls into that pause.
 */
const king = character(farmerKing, {
  ...resting(
    softly(
      7,
      standing(1.2, 2),
      sway('basket', { turn: 5 }, { times: 3, late: 0.3 }),
      // Lifts his hat to the harvest.
      poses('crown', [2.6, {}], [3, { y: -16, turn: -7 }], [3.6, { y: -16, turn: -5 }], [4, {}]),
      blink('eyes', 1.2, 3.2, 5.6),
    ),
  ),
  ...carried(14, 40),
});

/**
 * The bee keeps floating while the keys lead it on a round trip, out to x -190 at 3.2 and home at
 * 5.2.
 */
const bear = character(beekeeper, {
  ...resting(
    softly(
      7,
      standing(1.2, 2),
      float('bee', 8, { times: 5 }),
      poses(
        'bee',
        [1.4, {}],
        [2.2, { x: -70, y: -76, turn: -12 }],
        [3.2, { x: -190, y: -30, turn: -24 }],
        [4.2, { x: -120, y: -84, turn: 8 }],
        [5.2, {}],
      ),
      sway('smoker', { turn: 3 }, { times: 3 }),
      blink('eyes', 1.1, 3.4, 5.7),
    ),
  ),
  ...carried(20, 24),
});

/**
 * The same turn at 2.9 and 4.1 keeps the can tilted for 1.2, long enough to pour.
 */
const elf = character(gardener, {
  ...resting(
    softly(
      7,
      standing(1.6, 2),
      sway('hat', { turn: 1.4 }, { times: 2, late: 0.3 }),
      sway('flower', { turn: 5 }, { times: 3, late: 0.2 }),
      poses('can', [2.4, {}], [2.9, { turn: -26 }], [4.1, { turn: -26 }], [4.6, {}]),
      blink('eyes', 1.3, 3.5, 5.8),
    ),
  ),
  ...carried(24, 40),
});

/**
 * The raised arm from 2.4 to 4 is the only act with a set time here; cloud and hat move
 * throughout.
 */
const warlock = character(weatherman, {
  ...resting(
    softly(
      7,
      standing(1.4, 2),
      float('cloud', 7, { times: 3 }),
      sway('hat', { turn: 1.2 }, { times: 2, late: 0.3 }),
      hold('leftArm', 2.4, 4, { y: -8, turn: 5 }, 0.3),
      blink('eyes', 1.2, 3.2, 5.5),
    ),
  ),
  ...carried(16, 34),
});

/**
 * Two pushes of 1.2 each, with a return to rest at 3.6 between them; the hat hops at 5, once the
 * plough has stopped at 4.8.
 */
const troll = character(ploughman, {
  ...resting(
    softly(
      7,
      standing(1.2, 2),
      poses('plough', [2.4, {}], [3, { x: 9, y: 2 }], [3.6, {}], [4.2, { x: 9, y: 2 }], [4.8, {}]),
      hop('hat', { at: 5, height: 9, length: 0.4 }),
      blink('eyes', 1.2, 3.4, 5.6),
    ),
  ),
  ...carried(26, 12),
});

/**
 * The scythe swings 9, -7 and 9 about its rest pose, and has come back to it by 4.5.
 */
const knight = character(harvester, {
  ...resting(
    softly(
      7,
      standing(1.4, 2),
      sway('plume', { turn: 3 }, { times: 4, late: 0.3 }),
      poses('scythe', [2.6, {}], [3.1, { turn: 9 }], [3.5, { turn: -7 }], [3.9, { turn: 9 }], [4.5, {}]),
      blink('eyes', 1.2, 3.3, 5.6),
    ),
  ),
  ...carried(20, 14),
});

/**
 * The keys are numbers within each code, one for each hero, and do not follow from the order of
 * this list: after 1 comes 3.
 */
export const sets = [
  unitSkeletons('fmking', { 1: king }),
  unitSkeletons('fmbear', { 3: bear }),
  unitSkeletons('fmelf', { 4: elf }),
  unitSkeletons('fmwarlock', { 5: warlock }),
  unitSkeletons('fmtroll', { 6: troll }),
  unitSkeletons('fmknight', { 7: knight }),
];
