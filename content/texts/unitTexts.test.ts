/*
 * Holds the English unit names against the families themselves: the expected keys are built from
 * each family and its stages, counted from 1, then compared with the keys of three text tables.
 */
import { expect, test } from 'vitest';
import { Families } from '../../src/units/families/Families.ts';
import { texts as boardTexts } from './en/units-boards.ts';
import { texts as mainTexts } from './en/units-main.ts';
import { texts as unseenTexts } from './en/units-unseen.ts';

test('every stage of every family has a name, and no name is left over', () => {
  const families = new Families();
  families.initialize({ debugMode: true });
  const wanted = families.codes.flatMap((code) => [
    `Units.${code}.name`,
    ...families.get(code)!.units.map((_, stage) => `Units.${code}.stage${stage + 1}.name`),
  ]);
  // Merging first means that a key found in two tables counts once.
  const names = Object.keys({ ...mainTexts, ...boardTexts, ...unseenTexts });
  expect(names.filter((name) => name.startsWith('Units.')).sort()).toEqual(wanted.sort());
});
