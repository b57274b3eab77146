import type { DrawingSet } from '../../drawings/Drawing.ts';
import { sets as castles } from '../../drawings/units/dragonia/castle.ts';
import { sets as places } from '../../drawings/units/dragonia/places.ts';
import { sets as runes } from '../../drawings/units/dragonia/runes.ts';
import { sets as sapphires } from '../../drawings/units/dragonia/sapphires.ts';
import { sets as sleds } from '../../drawings/units/dragonia/sleds.ts';
import { breathe, hop, poses, pulse, sway } from '../moves.ts';
import { burning, smoking, striking, twinkling, waving } from '../parts/things.ts';
import { alive, unitSkeletons } from '../parts/unit.ts';
import { type Moves, softly } from '../rig.ts';

const drawn: readonly DrawingSet[] = [...castles, ...places, ...runes, ...sapphires, ...sleds];

/** What a thing of the dragons' land does all the time, by its stages. */
const living = (code: string, ...stages: Moves[][]) => {
  const { frames = {} } = drawn.find(({ bundle }) => bundle === `unit_${code}`)!;
  const stage = (moves: Moves[], index: number) => [
    index + 1,
    alive(frames[`unit_${code}${index + 1}`]!, { idle: softly(6, moves), idle_fog: softly(12, moves) }),
  ];
  return unitSkeletons(code, Object.fromEntries(stages.map(stage)));
};

/** There and back again, with a rest at both ends. */
const rolling = (part: string): Moves =>
  poses(part, [0.3, {}], [1.8, { x: 15, y: 8 }], [2.6, { x: 15, y: 8 }], [4.4, {}]);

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
  living('drfactory', [waving(0, 'flag'), burning()]),
  living('drrudolf', [
    breathe('head', 0.015, { times: 3 }),
    sway('head', { turn: 3 }),
    hop('head', { at: 4.4, height: 4, length: 0.4 }),
  ]),
  living('drportal', [pulse('light', 0.05, { times: 3 })]),
  living('drgiftgenerator', [smoking, burning(), striking('hammer', { turn: 34, y: -6 })]),
];
