/*
 * Runs the reach check on a tiny made-up level in which each block of fog holds a single unit.
 */
import { expect, it } from 'vitest';
import type { FogTable } from '../../src/merge/fogs/FogTable.ts';
import { Families } from '../../src/units/families/Families.ts';
import type { Level } from './boards.ts';
import { checkReach } from './reach.ts';

const families = new Families();
families.initialize();
const fog: FogTable = {
  fog0: { id: 0, price: 0 },
  fog1: { id: 1, price: 5, parentFogId: 'fog0', conditions: { family: 'seacrab' } },
  fog2: { id: 2, price: 5, parentFogId: 'fog1', conditions: { family: 'seafishes' } },
  moneyFog1: { id: 3, price: 99, money: true, parentFogId: 'fog0' },
};

/** One unit in each block. */
const land = (...codes: string[]) => {
  // The place of a code is the place of its block in `fog`: the first lies in fog0, the fourth in
  // moneyFog1.
  const cells = codes.map((_, x) => ({ x, y: 0 }));
  const regions = Object.fromEntries(
    Object.keys(fog).map((key, index) => [key, { positions: [cells[index]], head: cells[index] }]),
  );
  return { regions, field: codes.map((code, x) => ({ code, stage: 0, x, y: 0 })) } as unknown as Level;
};

// In the second case the seacrab stands in fog1 itself, so fog1 stays closed; fog2 is not
// reported, as its parent is closed too. In the third, moneyFog1 is left out of the way.
it.each([
  ['a piece and a source that lie before', ['seacrab', 'seafishessource', 'coins', 'coins'], []],
  [
    'what lies behind',
    ['coins', 'seacrab', 'seafishes', 'coins'],
    ['no seacrab is within reach before fog1'],
  ],
  [
    'what is for sale',
    ['seacrab', 'coins', 'coins', 'seafishes'],
    ['no seafishes is within reach before fog2'],
  ],
])('judges the way by %s', (_, codes, expected) => {
  expect(checkReach(fog, land(...codes), families)).toEqual(expected);
});
