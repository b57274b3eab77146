/*
 * Gives checkGoals one board with three layouts of its units and compares the complaints word for
 * word. The board stays the same, so a different outcome comes from what stands in the blocks.
 */
import { expect, it } from 'vitest';
import { MINE, OPEN_UNIT, START_MINING } from '../../src/merge/game/events.ts';
import { Families } from '../../src/units/families/Families.ts';
import type { Level } from './boards.ts';
import { checkGoals } from './goals.ts';

const families = new Families();
families.initialize();
const unit = (code: string) => ({ code, stage: 0 });
const trunk = unit('rpdollsource');
const trigger = { unit: unit('rpcentaur') };

/**
 * fog1 opens after fog0, where the trigger stands. The lesson and the quest chop take one trunk
 * each, and the recipe takes one unit of the type campaignorder.
 */
const board = {
  fog: {
    fog0: { id: 0, price: 0 },
    fog1: { id: 1, price: 5, parentFogId: 'fog0' },
    moneyFog1: { id: 2, price: 99, money: true, parentFogId: 'fog0' },
  },
  lessons: { chop: { steps: [{ type: START_MINING, targets: trunk }] } },
  quests: {
    chop: { trigger, tutorial: 'chop', quest: { type: MINE, unit: trunk } },
    find: { trigger, quest: { type: OPEN_UNIT, unit: unit('rptrolley') } },
  },
  guests: {
    type: 'rpcustomer',
    recipes: { rptrolley_0: [{ ingredients: [{ type: 'campaignorder', stage: 0, amount: 1 }], order: [] }] },
  },
};

/** What stands in each block, one unit beside the other. */
const land = (blocks: Record<string, string[]>) => {
  // Each block is a row of its own: its place in the list is y, and a unit's place in the block is
  // x.
  const rows = Object.entries(blocks).map(([key, codes], y) => ({
    key,
    cells: codes.map((code, x) => ({ ...unit(code), x, y })),
  }));
  const regions = Object.fromEntries(
    rows.map(({ key, cells }) => [key, { positions: cells, head: cells[0] }]),
  );
  return { regions, field: rows.flatMap(({ cells }) => cells) } as unknown as Level;
};

// In the second case the lesson takes the only trunk, which leaves 0, and the quest brings the
// count to -1.
it.each([
  ['enough for everybody', ['rpdollsource', 'rpdollsource', 'rpcampaign'], ['rptrolley'], []],
  [
    'a trunk that the lesson fells',
    ['rpdollsource', 'rpcampaign'],
    ['rptrolley'],
    ['too few rpdollsource_0 are left for the quest chop'],
  ],
  [
    'no part for the machine, which stands in the open',
    ['rpdollsource', 'rpdollsource', 'rptrolley'],
    ['coins'],
    [
      'too few rpcampaign_0 are left for rptrolley_0',
      'rptrolley_0 may be found before the quest find begins',
    ],
  ],
])('finds quests without an end: %s', (_, near, far, expected) => {
  // The paid block holds a spare part and a spare trunk. If it were counted, the second and third
  // cases would show no shortage.
  const level = land({ fog0: ['rpcentaur', ...near], fog1: far, moneyFog1: ['rpcampaign', 'rpdollsource'] });
  expect(checkGoals(board, level, families, 'rapunzel2')).toEqual(expected);
});
