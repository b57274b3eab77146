/*
 * Builds the skeletons of two visitors from the water, the kraken in three stages and the caravan
 * ship in one. Drawings are looked up by code and stage, then joined with named movements. The
 * kraken's stages share one function and differ in drawing and number of arms, while the ship's
 * sails use the same moves at anchor and on arrival.
 */
import type { Drawing } from '../../drawings/Drawing.ts';
import { sets as krakens } from '../../drawings/units/heroes/kraken.ts';
import { sets as visitors } from '../../drawings/units/visitors.ts';
import { breathe, fadeOut, float, poses, rise, sway, swing, visit } from '../moves.ts';
import { alive, unitSkeletons } from '../parts/unit.ts';
import { type Moves, movement, softly } from '../rig.ts';

/**
 * For kraken and 2 this finds the bundle unit_kraken and in it the frame unit_kraken2. An unknown
 * code throws; an unknown stage comes back as undefined despite the return type.
 */
const drawingOf = (sets: typeof krakens, code: string, stage: number): Drawing =>
  sets.find(({ bundle }) => bundle === `unit_${code}`)!.frames![`unit_${code}${stage}`]!;

/**
 * The first arm has no number: a count of 3 gives arm, arm2, arm3, and 0 gives an empty list.
 */
const armsOf = (count: number) =>
  Array.from({ length: count }, (_, index) => (index === 0 ? 'arm' : `arm${index + 1}`));

/** Rises out of its piece of sea, lashes about itself, and sinks back into it. */
function kraken(stage: number, count: number) {
  // The count comes from the caller and is not read from the drawing, so the two have to agree.
  const arms = armsOf(count);
  // Neighbours swing to opposite sides, and each starts 0.13 later than the one before: with 5,
  // arm takes -5 and arm2 takes 5.
  const lash = (turn: number, times: number): Moves =>
    arms.map((arm, index) => sway(arm, { turn: index % 2 ? turn : -turn }, { times, late: index * 0.13 }));
  // The splash is timed by the caller to fit the beast: 0.3 on arrival, just as it breaks the
  // surface.
  const spray = (at: number): Moves => rise('splash', { at, length: 0.7, height: 50 });
  // The order of the sea and the beast matters. On arrival the beast is held at scale 0 until 0.3,
  // while the water spreads; in the end it is gone at 1, and then sea and foam fade until 1.5.
  return alive(drawingOf(krakens, 'kraken', stage), {
    idle: softly(3.6, breathe('beast', 0.03), sway('beast', { turn: 1.2 }), lash(5, 1)),
    spawn: movement(
      1.4,
      poses('sea', [0, { scale: 0 }, 'out'], [0.35, {}]),
      poses('foam', [0, { scale: 0 }, 'out'], [0.35, {}]),
      poses(
        'beast',
        [0, { scale: 0 }, 'hold'],
        [0.3, { scaleX: 0.7, scaleY: 0 }, 'out'],
        [0.65, { scaleX: 0.92, scaleY: 1.14 }],
        [0.9, { scaleX: 1.05, scaleY: 0.94 }],
        [1.2, {}],
      ),
      lash(10, 2),
      spray(0.3),
    ),
    battle: softly(
      2,
      visit('magic', 0.1, 1.3),
      poses(
        'magic',
        [0.1, { scale: 0.3 }, 'out'],
        [0.7, { scale: 1.1, turn: 40 }],
        [1.3, { scale: 1.3, opacity: 0 }],
      ),
      poses(
        'beast',
        [0.2, {}, 'out'],
        [0.35, { squash: 0.16, turn: -5 }],
        [0.6, { squash: -0.08, turn: 6 }],
        [0.85, { squash: 0.14, turn: -5 }],
        [1.15, { squash: -0.05, turn: 3 }],
        [1.7, {}],
      ),
      lash(17, 4),
      spray(0.35),
      swing('foam', { scale: 1 }, { scale: 1.08 }, { times: 3 }),
    ),
    die: movement(
      1.5,
      poses(
        'beast',
        [0, {}, 'out'],
        [0.25, { scaleX: 0.95, scaleY: 1.1, turn: 6 }, 'in'],
        [0.95, { scaleX: 0.8, scaleY: 0, turn: -8 }],
        [1, { scale: 0, turn: -8 }],
      ),
      lash(14, 3),
      spray(0.6),
      fadeOut('sea', { at: 1, length: 0.5 }),
      fadeOut('foam', { at: 1, length: 0.5 }),
    ),
  });
}

const SAILS = ['sail', 'sail2', 'sail3'];
/**
 * The delays are 0, 0.2 and 0.4, so the sails fill one after the other.
 */
const filled: Moves = SAILS.map((sail, index) =>
  swing(sail, { scaleX: 1 }, { scaleX: 0.95, scaleY: 1.02 }, { late: index * 0.2 }),
);

/** Comes in from the open sea, and rocks at anchor. */
const ship = alive(drawingOf(visitors, 'caravanship', 1), {
  idle: softly(
    4,
    float('ship', 4),
    sway('ship', { turn: 1.4 }, { late: 0.2 }),
    filled,
    swing('foam', {}, { scale: 1.03 }),
  ),
  spawn: movement(
    3,
    ['ship', 'foam', 'wake'].map((part) =>
      poses(part, [0, { x: -330, y: -95, opacity: 0 }, 'out'], [0.6, { x: -240, y: -69 }, 'out'], [2.7, {}]),
    ),
    sway('ship', { turn: 2.2 }, { times: 2 }),
    filled,
  ),
});

/**
 * The second number is the count of arms: 2, 4 and 8.
 */
export const sets = [
  unitSkeletons('kraken', { 1: kraken(1, 2), 2: kraken(2, 4), 3: kraken(3, 8) }),
  unitSkeletons('caravanship', { 1: ship }),
];
