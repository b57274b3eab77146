/*
 * Sets the buildings and machines of this land in motion, using drawings gathered from five lists.
 * Places that just live get bare lists of moves through `living`; those with several states get a
 * table of named movements through `machine`, each with its own length. Common motions such as
 * flags, smoke and fire are shared helpers, and only what is peculiar to a place is spelled out
 * with its own keys.
 */
import { sets as castles } from '../../drawings/units/dragonia/castle.ts';
import { sets as places } from '../../drawings/units/dragonia/places.ts';
import { sets as runes } from '../../drawings/units/dragonia/runes.ts';
import { sets as sapphires } from '../../drawings/units/dragonia/sapphires.ts';
import { sets as sleds } from '../../drawings/units/dragonia/sleds.ts';
import { breathe, hop, poses, pulse, sway, swing } from '../moves.ts';
import { placesOf } from '../parts/places.ts';
import { burning, smoking, striking, twinkling, waving } from '../parts/things.ts';
import { type Moves, movement, softly } from '../rig.ts';

/**
 * The calls below pass a code such as `drhouse` and no drawing, so a place from a new drawing file
 * needs its list added here first.
 */
const { living, machine } = placesOf([...castles, ...places, ...runes, ...sapphires, ...sleds]);

/** There and back again, with a rest at both ends. */
const rolling = (part: string): Moves =>
  poses(part, [0.3, {}], [1.8, { x: 15, y: 8 }], [2.6, { x: 15, y: 8 }], [4.4, {}]);

/**
 * The states of the portal fit end to end: `close` leaves the light at 0.16, `animation` swings it
 * from 0.16 to 0.24, and `open` starts at 0.16 and ends at full size, so that value has to change
 * in all of them at once. In the factory the helmet hops at 0.2 and 1.4, half of 2.4 apart, which
 * keeps the beat even when the work repeats. In `swap2` the first hop ends at 0.7, exactly where
 * the second begins.
 */
export const sets = [
  living('drstonegenerator', [
    waving(0, 'flag'),
    sway('load', { turn: 4 }, { times: 2 }),
    pulse('light', 0.14, { times: 2 }),
  ]),
  living('drsapphiregenerator', [waving(0, 'flag'), rolling('cart'), twinkling('glint', 4.6)]),
  living('drsledgenerator', [
    waving(0, 'flag'),
    rolling('sled'),
    striking('hammer', { turn: -36, y: -8 }),
    sway('head', { turn: 3 }, { times: 2 }),
  ]),
  living('drcastlegenerator', [smoking, burning()]),
  living('drhouse', [smoking], [smoking], [smoking, burning(), burning('fire2', 0.3)]),
  living('drshop', [sway('awning', { turn: 0.8 }, { times: 2 })]),
  machine('drfactory', {
    idle: softly(6, waving(0, 'flag'), burning()),
    work: softly(
      2.4,
      waving(0, 'flag'),
      swing('fire', { scaleY: 1.1 }, { scaleY: 1.4 }, { times: 6 }),
      hop('helmet', { at: 0.2, height: 12, length: 0.5 }),
      hop('helmet', { at: 1.4, height: 12, length: 0.5 }),
      sway('axe', { turn: 9 }, { times: 6 }),
      sway('spear', { turn: 5 }, { times: 6, late: 0.3 }),
    ),
  }),
  machine('drrudolf', {
    idle: softly(
      6,
      breathe('head', 0.015, { times: 3 }),
      sway('head', { turn: 3 }),
      hop('head', { at: 4.4, height: 4, length: 0.4 }),
    ),
    // He goes through his list, and tries every blade.
    run2: softly(
      2,
      sway('head', { turn: 7, x: 3 }, { times: 2 }),
      sway('list', { y: 4, turn: 6 }, { times: 4 }),
      swing('sword', { turn: -14 }, { turn: 26 }, { times: 2, late: 0.2 }),
    ),
    swap: movement(
      1.1,
      hop('head', { height: 16, length: 0.7 }),
      poses('list', [0, {}], [0.3, { y: -16, turn: -20 }], [0.7, { y: -16, turn: 10 }], [1.1, {}]),
      poses(
        'sword',
        [0.1, {}, 'out'],
        [0.4, { turn: -50, y: -8 }, 'in'],
        [0.6, { turn: 40 }, 'out'],
        [1, {}],
      ),
    ),
    swap2: movement(
      1.4,
      hop('head', { at: 0.1, height: 22, length: 0.6 }),
      hop('head', { at: 0.7, height: 12, length: 0.5 }),
      poses('list', [0, {}, 'out'], [0.3, { y: -22, turn: -30 }], [1, { y: -22, turn: -20 }], [1.4, {}]),
      poses('sword', [0, {}, 'out'], [0.3, { y: -20, turn: -12 }], [1, { y: -20, turn: 6 }], [1.4, {}]),
    ),
  }),
  machine('drportal', {
    idle: softly(6, pulse('light', 0.05, { times: 3 })),
    // Only a spark is left of the light until somebody can go through again.
    animation: softly(4, swing('light', { scale: 0.16 }, { scale: 0.24 }, { times: 2 })),
    close: movement(0.9, poses('light', [0, {}], [0.25, { scale: 1.12 }, 'in'], [0.9, { scale: 0.16 }])),
    open: movement(0.9, poses('light', [0, { scale: 0.16 }, 'in'], [0.5, { scale: 1.14 }], [0.9, {}])),
  }),
  machine('drgiftgenerator', {
    idle: softly(6, smoking, burning()),
    animation: softly(
      2.4,
      smoking,
      swing('fire', { scale: 1.15 }, { scale: 1.35 }, { times: 5 }),
      striking('hammer', { turn: 40, y: -10 }),
    ),
  }),
];
