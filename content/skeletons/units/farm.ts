/*
 * Makes the farm's buildings rest and work. Every entry names a building, the first drawing that
 * makes something, and two movements; `working` finds the drawings and gives that same pair to
 * each stage from there on. The resting movement serves for `idle_fog` as well, so a change to it
 * shows in both states.
 */
import { sets as buildings } from '../../drawings/units/farm/buildings.ts';
import { sets as workshops } from '../../drawings/units/farm/workshops.ts';
import { hop, poses, pulse, spin, sway, swing } from '../moves.ts';
import { burning, smoking } from '../parts/things.ts';
import { alive, unitSkeletons } from '../parts/unit.ts';
import { type Movement, type Moves, softly } from '../rig.ts';

/** How a building rests and works, from the first of its stages that makes something. */
function working(code: string, first: number, idle: Movement, work: Movement) {
  // Buildings are searched before workshops and the first match wins; a code without a bundle
  // throws here, while the module loads.
  const { frames } = [...buildings, ...workshops].find(({ bundle }) => bundle === `unit_${code}`)!;
  // The index counts from 0, the stage from 1: with `first` 1 and three drawings, the first is
  // left out and the keys are 2 and 3. Dropping entries inside `flatMap` keeps this numbering;
  // filtering beforehand would shift it. It relies on the frames being listed in the order of
  // their stages.
  const stages = Object.values(frames!).flatMap((drawing, index) =>
    index < first ? [] : [[index + 1, alive(drawing, { idle, working: work, idle_fog: idle })] as const],
  );
  // If `first` reaches the number of drawings, the table handed on is empty.
  return unitSkeletons(code, Object.fromEntries(stages));
}

/** To and fro. */
const slide = (part: string, x: number, times: number): Moves => swing(part, { x: -x }, { x }, { times });

/** Out into the light, and back for more. */
const rolling: Moves = poses('cart', [0, {}], [1.1, { x: 13, y: 8 }], [1.6, { x: 13, y: 8 }], [2.8, {}]);

/**
 * The moves of an entry go to all its stages from `first` on, so the parts they name, such as
 * `sails` or `sack`, are needed in each of those drawings.
 */
export const sets = [
  working(
    'fmbakery',
    0,
    softly(6, burning()),
    softly(
      3,
      smoking,
      swing('fire', { scale: 1.15 }, { scale: 1.4 }, { times: 7 }),
      poses('shovel', [0, {}], [0.8, { x: 12, y: -7 }], [1.6, { x: 12, y: -7 }], [2.4, {}]),
    ),
  ),
  working(
    'fmfeedmill',
    1,
    softly(6, sway('sails', { turn: 2 })),
    softly(
      5,
      spin('sails'),
      hop('sack', { at: 1, height: 9, length: 0.5 }),
      hop('sack', { at: 3.4, height: 9, length: 0.5 }),
    ),
  ),
  working(
    'fmmine',
    1,
    softly(6, sway('light', { turn: 3 })),
    softly(3, rolling, sway('pickaxe', { turn: 16 }, { times: 4 })),
  ),
  working(
    'fmanimalfarm',
    1,
    softly(6, pulse('product', 0.02)),
    softly(
      3,
      hop('product', { at: 0.4, height: 14, length: 0.5 }),
      hop('product', { at: 1.6, height: 9, length: 0.4 }),
    ),
  ),
  working(
    'fmsmithy',
    1,
    softly(6, burning()),
    softly(
      3,
      smoking,
      swing('fire', { scale: 1.1 }, { scale: 1.35 }, { times: 7 }),
      sway('hammer', { turn: 24 }, { times: 5 }),
    ),
  ),
  working(
    'fmsawmill',
    1,
    softly(8, sway('wheel', { turn: 3 })),
    softly(5, spin('wheel'), slide('saw', 12, 6)),
  ),
  working('fmdairy', 1, softly(6, pulse('churn', 0.02)), softly(3, sway('churn', { turn: 7 }, { times: 5 }))),
  working(
    'fmtextilefactory',
    1,
    softly(6, sway('line', { turn: 2 })),
    softly(3, sway('line', { turn: 5 }, { times: 3 })),
  ),
  working(
    'fmrestaurant',
    1,
    softly(6, pulse('dish', 0.02)),
    softly(3, smoking, hop('dish', { at: 0.6, height: 16, length: 0.6 })),
  ),
  working(
    'fmcafe',
    1,
    softly(6, sway('cup', { turn: 3 })),
    softly(3, hop('cup', { at: 0.5, height: 10, length: 0.5 })),
  ),
];
