/*
 * Brings the buildings and machines under the sea to life. The drawings are joined into one list,
 * from which placesOf() makes two builders: living() takes lists of moves for things that are
 * simply in motion, machine() takes finished movements under their names. Smoke shared by two
 * buildings is a function of the duration, so it fits whatever length it is given: over 6 seconds
 * its keys lie at 0, 1.2, 4.8 and 6. It is invisible at both ends, which hides the jump from the
 * top back to the chimney.
 */
import { sets as nurseries } from '../../drawings/units/undersea/nurseries.ts';
import { sets as places } from '../../drawings/units/undersea/places.ts';
import { sets as deepNurseries } from '../../drawings/units/undersea2/nurseries.ts';
import { sets as races } from '../../drawings/units/undersea2/snails.ts';
import { breathe, float, hop, poses, pulse, spin, sway, swing } from '../moves.ts';
import { placesOf } from '../parts/places.ts';
import { burning, smoking, striking, waving } from '../parts/things.ts';
import { type Moves, movement, softly } from '../rig.ts';

/**
 * Both builders look only among the drawings handed over here, so a new file of drawings has to be
 * added to this list before its units can be named below.
 */
const { living, machine } = placesOf([...nurseries, ...places, ...deepNurseries, ...races]);

/** Air leaves by the chimney. */
const airing: Moves = (duration) =>
  poses(
    'smoke',
    [0, { y: 14, scale: 0.5, opacity: 0 }, 'linear'],
    [duration * 0.2, { y: 4, opacity: 1 }, 'linear'],
    [duration * 0.8, { y: -22, opacity: 1 }, 'linear'],
    [duration, { y: -30, scale: 1.1, opacity: 0 }],
  );

/**
 * The portal's movements meet at one number: close shrinks the light to 0.16, animation lets it
 * swell from 0.16 to 0.24 and back, and open starts from 0.16. Change one and the light jumps
 * between them. The movements swap and swap2 bring list and hook back to rest by their end, and
 * the two hops in swap2 touch, the first landing at 0.7. Among the nurseries, paired parts get
 * opposite signs or a delay, so that claws mirror each other and fish don't swim in step. The
 * turtle's child is away from 2.4 to 3.6 and back at 5.6.
 */
export const sets = [
  living('seacrabgenerator', [
    airing,
    sway('claw', { turn: 5 }, { times: 2 }),
    sway('claw2', { turn: -5 }, { times: 2 }),
    sway('stalk', { turn: 3 }, { times: 3 }),
    sway('stalk2', { turn: 3 }, { times: 3, late: 0.2 }),
  ]),
  living('seafishesgenerator', [
    sway('fish', { x: 14, y: 3 }, { times: 2 }),
    sway('fish2', { x: -12, y: 4 }, { times: 2, late: 0.3 }),
    sway('fish3', { x: 10, y: -3 }, { times: 1, late: 0.5 }),
  ]),
  living('seasharkgenerator', [
    sway('fin', { x: 22, y: 5 }, { times: 1 }),
    sway('fin2', { x: -20, y: -4 }, { times: 1, late: 0.4 }),
  ]),
  living('seaoctopusgenerator', [
    waving(0, 'flag'),
    float('head', 5, { times: 2 }),
    sway('head', { turn: 2.4 }, { times: 1 }),
  ]),
  living('seahorsegenerator', [
    hop('foal', { at: 1.2, height: 14, length: 0.5 }),
    hop('foal', { at: 1.8, height: 20, length: 0.55 }),
  ]),
  living('sealochnessgenerator', [sway('head', { turn: 3, y: 4 }, { times: 2 })]),
  living('seaturtlegenerator', [
    breathe('guest', 0.02, { times: 2 }),
    poses('child', [0.5, {}], [2.4, { x: 20, y: 8 }], [3.6, { x: 20, y: 8 }], [5.6, {}]),
  ]),
  living('seashrimpsgenerator', [waving(0, 'flag'), sway('farmer', { turn: 4 }, { times: 3 })]),
  living('seahouse', [airing], [airing], [waving(0, 'flag', 'flag2', 'flag3')]),
  living('seashop', [
    swing('awning', { scaleX: 0.98, scaleY: 1.02 }, { scaleX: 1.02, scaleY: 0.97 }, { times: 3 }),
  ]),
  living('seatournament', [waving(0, 'flag')]),
  machine('seafactory', {
    idle: softly(6, smoking, pulse('fire', 0.06, { times: 5 })),
    work: softly(
      2.4,
      smoking,
      spin('wheel', 1),
      pulse('fire', 0.2, { times: 4 }),
      sway('anchor', { turn: 6 }, { times: 3 }),
      sway('hook', { turn: 8 }, { times: 4 }),
      hop('spyglass', { at: 0.6, height: 12, length: 0.5 }),
      hop('spyglass', { at: 1.6, height: 12, length: 0.5 }),
    ),
  }),
  machine('searudolf', {
    idle: softly(
      6,
      breathe('head', 0.016, { times: 3 }),
      sway('head', { turn: 3 }),
      sway('hook', { turn: 5 }, { times: 2 }),
    ),
    // He reckons on more arms than others have fingers.
    run2: softly(
      2,
      sway('head', { turn: 6, x: 3 }, { times: 2 }),
      sway('list', { y: 4, turn: 6 }, { times: 4 }),
      swing('hook', { turn: -16 }, { turn: 20 }, { times: 2, late: 0.2 }),
    ),
    swap: movement(
      1.1,
      hop('head', { height: 14, length: 0.7 }),
      poses('list', [0, {}], [0.3, { y: -14, turn: -18 }], [0.7, { y: -14, turn: 10 }], [1.1, {}]),
      poses('hook', [0.1, {}, 'out'], [0.4, { turn: -40, y: -6 }, 'in'], [0.6, { turn: 30 }, 'out'], [1, {}]),
    ),
    swap2: movement(
      1.4,
      hop('head', { at: 0.1, height: 20, length: 0.6 }),
      hop('head', { at: 0.7, height: 11, length: 0.5 }),
      poses('list', [0, {}, 'out'], [0.3, { y: -20, turn: -26 }], [1, { y: -20, turn: -18 }], [1.4, {}]),
      poses('hook', [0, {}, 'out'], [0.3, { y: -16, turn: -12 }], [1, { y: -16, turn: 6 }], [1.4, {}]),
    ),
  }),
  machine('seaportal', {
    idle: softly(6, pulse('light', 0.05, { times: 3 }), spin('whirl', -2)),
    // The water rests until somebody can go through again.
    animation: softly(4, swing('light', { scale: 0.16 }, { scale: 0.24 }, { times: 2 })),
    close: movement(
      0.9,
      spin('whirl', -2),
      poses('light', [0, {}], [0.25, { scale: 1.12 }, 'in'], [0.9, { scale: 0.16 }]),
    ),
    open: movement(0.9, poses('light', [0, { scale: 0.16 }, 'in'], [0.5, { scale: 1.14 }], [0.9, {}])),
  }),
  machine('seagiftgenerator', {
    idle: softly(6, smoking, burning()),
    animation: softly(
      2.4,
      smoking,
      swing('fire', { scale: 1.15 }, { scale: 1.35 }, { times: 5 }),
      striking('hammer', { turn: 40, y: -10 }),
    ),
  }),
];
