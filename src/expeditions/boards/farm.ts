import type { Board } from './Board.ts';
import { draft } from './draft.ts';
import { firstOf } from './prizes.ts';

export const board: Board = {
  ...draft,
  creatures: {
    fog: 'fog1',
    prize: firstOf('fmwood', 'fmwheat', 'fmiron', 'fmcoal', 'fmcorn', 'fmcarrot'),
  },
  growings: { fog: 'fog1', most: 10, units: [0, 1, 2].map((stage) => ({ code: 'fmwoodsource', stage })) },
  collection: [['fmhero'], ['fmresource'], ['fmbuilding'], ['fmsource'], [], [], []],
};
