/*
 * Checks the collection against real family data: what gets stored, how older records are read,
 * and which family or hero counts as current. Each test starts with a fresh clock, storage and
 * library, and reads the results back through the stored record or the library's own queries.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { useTestClock } from '../../../test/clock.ts';
import { usePageStorage } from '../../../test/pageStorage.ts';
import { useServices } from '../../../test/services.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../framework/core/storage/DataLoaderTypes.ts';
import { mirvane } from '../../mirvane.ts';
import { Families } from '../../units/families/Families.ts';
import { UnitsLibrary } from './UnitsLibrary.ts';

beforeEach(() => {
  useTestClock();
  usePageStorage();
  useServices();
  DataLoader.init();
  // The families have to be ready before the library is created, because creating it sorts them by
  // type and loads a set of stages for each.
  mirvane.families = new Families();
  mirvane.families.initialize();
  mirvane.unitsLibrary = UnitsLibrary.create();
});

afterEach(() => {
  vi.unstubAllGlobals();
});

const stored = () => DataLoader.load(DataLoaderTypes.UNITS_LIBRARY);

it('keeps opened stages and those that still owe their coins', () => {
  const { unitsLibrary } = mirvane;
  expect(stored()).toBeUndefined();
  unitsLibrary.openTogether(() => {
    for (const stage of [0, 1, 2, 6]) unitsLibrary.openUnit({ code: 'wood', stage });
    unitsLibrary.openUnit({ code: 'woodgenerator', stage: 0 });
    unitsLibrary.openUnit({ code: 'placeholder', stage: 0 });
  });
  // Each stage is one bit: 0, 1, 2 and 6 give 1 + 2 + 4 + 64 = 71. The generator is opened but
  // owes no coins, and the placeholder is not recorded at all.
  expect(stored()).toEqual({ opened: { wood: 71, woodgenerator: 1 }, fresh: { wood: 71 } });
  unitsLibrary.removeFresh({ code: 'wood', stage: 6 }, undefined as never);
  // A second library reads the stored record, which shows that the collected reward was written
  // and not just removed from memory.
  const again = UnitsLibrary.create();
  expect([again.isOpened({ code: 'wood', stage: 6 }), again.isFresh({ code: 'wood', stage: 6 })]).toEqual([
    true,
    false,
  ]);
});

it('reads records of old, and passes over what it does not know', () => {
  mirvane.unitsLibrary.load({
    opened: { wood: { 0: true, 3: true }, gone: 7, sea2crab: 1, stone: 'x' },
    fresh: { wood: 1, gone: 1 },
  });
  // Stages 0 and 3 give 1 + 8 = 9. The crab moves to its current code, the family that does not
  // exist is dropped, and a string counts as no stages.
  expect(mirvane.unitsLibrary.getInfo()).toEqual({ opened: { wood: 9, seacrab: 1 }, fresh: { wood: 1 } });
});

it('knows what the player is busy with', () => {
  const { unitsLibrary } = mirvane;
  // Nothing is opened yet, so the first family of the type is the answer.
  expect(unitsLibrary.getCurrentResource()).toBe('wood');
  unitsLibrary.openUnit({ code: 'stone', stage: 2 });
  expect([unitsLibrary.getCurrentOfType('chest'), unitsLibrary.getCurrentHero()]).toEqual([
    'stonechest',
    'dwarf',
  ]);
  unitsLibrary.addHero({ code: 'dwarf', stage: 1 } as never);
  expect(unitsLibrary.getCurrentHero()).not.toBe('dwarf');
  // With stage 2 as the last opened one, stages 0 to 3 are known: those up to it and one more.
  expect(UnitsLibrary.ListOpenedPlusOneWithUnknown('stone').filter(({ unknown }) => !unknown)).toHaveLength(
    4,
  );
  // The sums before rounding are 3, about 8.57 and about 153.56.
  expect([0, 4, 15].map((stage) => unitsLibrary.calcRewardCoins({ stage }))).toEqual([3, 9, 154]);
});
