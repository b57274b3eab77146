/*
 * Lays the farm's record over the draft, so whatever it doesn't name comes from there, the draft
 * mark included. Its lesson is a plain list of steps, and each one gets the same speaker and the
 * same control as the board is built.
 */
import { ACTION_HARVEST, ACTION_PLANT } from '../../merge/components/UnitInfo.ts';
import { FIELD_HARVEST, FIELD_PLANT, HARVEST, SPAWN } from '../../merge/game/events.ts';
import type { TutorialStep } from '../../merge/lessons/MergeTutorials.ts';
import type { Board } from './Board.ts';
import { draft } from './draft.ts';
import { firstOf } from './prizes.ts';

const targets = (code: string, stages: readonly number[]) => stages.map((stage) => ({ code, stage }));
/**
 * Reaping and sowing point at the same unit, so these two steps differ only in event, action and
 * text.
 */
const field = { targets: targets('fmfield', [0]), allMoves: true };

/** Reap, sow, bake, and feed the king. */
const steps: readonly TutorialStep[] = [
  { type: FIELD_HARVEST, ...field, action: { type: ACTION_HARVEST }, text: 'Tutorial.farm.step1' },
  { type: FIELD_PLANT, ...field, action: { type: ACTION_PLANT }, text: 'Tutorial.farm.step2' },
  {
    type: SPAWN,
    targets: targets('fmbakery', [0, 1, 2]),
    prizes: { code: 'fmbread', stage: 0 },
    text: 'Tutorial.farm.step3',
  },
  { type: HARVEST, targets: targets('fmbread', [0]), text: 'Tutorial.farm.step4' },
  {
    type: SPAWN,
    targets: targets('fmking', [0]),
    prizes: { code: 'wands', stage: 0 },
    text: 'Tutorial.farm.step5',
  },
];

/**
 * The draft has to be spread first: its undefined lesson would otherwise wipe out the one given
 * here.
 */
export const board: Board = {
  ...draft,
  hasWarehouse: true,
  creatures: {
    fog: 'fog1',
    prize: firstOf('fmwood', 'fmwheat', 'fmiron', 'fmcoal', 'fmcorn', 'fmcarrot'),
  },
  growings: { fog: 'fog1', most: 10, units: [0, 1, 2].map((stage) => ({ code: 'fmwoodsource', stage })) },
  lesson: { steps: steps.map((step) => ({ ...step, person: 'dwarf', controls: 'WarehouseIcon' })) },
  collection: [['fmhero'], ['fmresource'], ['fmbuilding'], ['fmsource'], [], [], []],
};
