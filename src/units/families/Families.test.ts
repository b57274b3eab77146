/*
 * Checks the registry of families against the real tables: boards and their order, permanent
 * numbers, temporary overrides, renamed codes, debug builds and the repair of deleted stages. Most
 * tests take a fresh registry from one helper, so overrides made in one cannot reach another. Many
 * expected values are copied from the tables and have to change along with them.
 */
import { expect, test } from 'vitest';
import { usePageStorage } from '../../../test/pageStorage.ts';
import { completeKeys } from '../../framework/core/storage/DataLoaderTypes.ts';
import { Recipes } from '../prizes/Recipes.ts';
import { Families } from './Families.ts';
import { FamiliesIds } from './FamiliesIds.ts';
import { FamiliesMigrator } from './FamiliesMigrator.ts';
import type { FamilyDefinitions } from './Family.ts';
import { ResourceFamily } from './mainBuilders.ts';
import { initializeBase } from './tables/base.ts';
import { loadUnknownUnitTest } from './unknownUnitTest.ts';

/**
 * Without options, tables marked debugOnly are left out and the codes are not checked.
 */
function release(): Families {
  const families = new Families();
  families.initialize();
  return families;
}

test('every board has its families, in the order of the table', () => {
  const families = release();
  const boards = families.get('coins')!.expeditions;
  expect(boards.join()).toBe(
    'main,farm,xmas,dragonia2,undersea2,rapunzel,halloween,dragonia,undersea,rapunzel2',
  );
  const samples = [
    ['main', 'wood'],
    ['xmas', 'xmsanta'],
    ['dragonia', 'dragonpack'],
    ['rapunzel2', 'rptelescope'],
  ] as const;
  for (const [board, code] of samples)
    expect([...families.listExpeditionCodes(board)], board).toContain(code);
  expect(families.codes.slice(0, 3)).toEqual(['wood', 'stone', 'wagon']);
  const heroes = families.codes.filter((code) => families.get(code)!.type === 'hero');
  expect(heroes.join()).toBe('dwarf,king,bear,elf,warlock,troll,knight,hunter,centaur,gnomes,shark');
  // Besides codes absent from these tables, this tries names that a lookup on a plain object or on
  // the registry itself would find; a Map knows only its own keys.
  for (const code of ['dishes', 'dragonmine', 'initialize', 'constructor', '__proto__', 'codes']) {
    expect(families.get(code)).toBeUndefined();
  }
});

test('every family has a permanent number, and numbers of lost families still name them', () => {
  const families = release();
  const ids = families.codes.map((code) => families.get(code)!.id);
  expect(ids).not.toContain(undefined);
  // Equal sizes mean that no number is used twice. A shared number would make the reverse lookup
  // lose one of its codes.
  expect(new Set(Object.values(FamiliesIds)).size).toBe(Object.keys(FamiliesIds).length);
  // This is the old code, which the migrator turns into "seahorse"; a lookup by number does not
  // migrate.
  expect(families.getCodeById(333)).toBe('sea2jellyfish');
  expect(families.getCodeById(69)).toBeUndefined();
  expect(families.getIdByCode('undersea2pack')).toBe(377);
  expect(families.getIdByCode('constructor')).toBeUndefined();
});

test('other families can take the place of some for a while', () => {
  const families = release();
  const before = families.codes;
  const codes = () => ['wood', 'dishes'].map((code) => families.get(code)?.units.length);
  const [stages] = codes();
  // The two calls stack. The first remembers the wood of the table and that dishes was absent, the
  // second remembers the wood with one stage. Undoing runs from the newest back, so wood passes
  // through one stage to its original list, and dishes is deleted.
  families.overrideFamilies({ wood: { units: [{}] }, dishes: { units: [{}] } });
  families.overrideFamilies({ wood: { units: [{}, {}] } });
  expect(codes()).toEqual([2, 1]);
  families.unoverrideFamilies();
  expect([codes(), families.codes]).toEqual([[stages, undefined], before]);
  // What this installs is also taken back by unoverrideFamilies, as the last check of the test
  // shows.
  initializeBase(families);
  expect(codes()).toEqual([9, Recipes.hero.length]);
  expect(families.getStage('dragonmine', 0)?.minigame).toBe('minesweeper');
  families.unoverrideFamilies();
  expect(families.codes).toEqual(before);
});

test('renamed families are found under their old codes, both ways', () => {
  const { migrateCode, migrateUndersea2CodeBack } = FamiliesMigrator;
  const families = release();
  // The old codes are those with a number of their own that migration changes.
  const old = Object.keys(FamiliesIds).filter((code) => migrateCode(code) !== code);
  expect(old.length).toBeGreaterThan(20);
  for (const code of old) {
    expect(families.get(migrateCode(code))).toBeDefined();
    expect(migrateUndersea2CodeBack(migrateCode(code))).toBe(code);
  }
  expect(migrateCode('dr2wood')).toBe('dr2wood');
  expect(migrateUndersea2CodeBack('wood')).toBe('wood');
});

test('a build for developers checks codes and can do without a family or a stage', () => {
  const families = new Families();
  completeKeys('');
  usePageStorage({ _unknown_unit_test: '{"code":"wood","stage":3}' });
  families.initialize({ debugMode: true, unknownUnitTest: loadUnknownUnitTest() });
  // The stage is deleted as a hole, so the length stays 10 and later stages keep their indexes;
  // only index 3 answers undefined.
  expect(families.get('wood')!.units).toHaveLength(10);
  expect(families.getStage('wood', 3)).toBeUndefined();
  // Initializing again clears the definitions first, so nothing counts as defined twice. Without a
  // stage, the whole family is left out.
  families.initialize({ debugMode: true, unknownUnitTest: { code: 'wood' } });
  expect(families.codes).not.toContain('wood');
  expect(families.get('wood')).toBeUndefined();
  expect(() => families.define({ bear: { units: [] } } as FamilyDefinitions)).toThrow(
    '"bear" is defined twice',
  );
  // Defining accepts a malformed code; the check comes with afterInitialize, and only in debug
  // mode.
  families.define({ 'not-a-code': { units: [] } } as FamilyDefinitions);
  expect(() => families.afterInitialize({ debugMode: true })).toThrow('Invalid family code: not-a-code');
});

test('a deleted stage keeps its place, and its neighbours keep their build times', () => {
  const { units } = release().get('wood')!;
  expect(units.map(({ buildable, createPrize }) => [buildable, createPrize?.exp ?? 0])).toEqual([
    ['0 seconds', 0],
    ['0 seconds', 1],
    ['15 seconds', 2],
    ['40 seconds', 3],
    ['1 minute', 5],
    ['5 minute', 10],
    ['5 minute', 15],
    ['15 minute', 25],
    [undefined, 0],
    ['24 hour', 250],
  ]);
  expect(units.findIndex(({ deleted }) => deleted)).toBe(5);
  expect(units.findIndex(({ resourceCollectible }) => resourceCollectible)).toBe(7);

  // With deletedStage 6, stages 5 and 6 are both collectible, while the last stage counts
  // deliveries of stage 5.
  const lastDeleted = ResourceFamily(8, 'wood', { deletedStage: 6 }).units;
  expect(lastDeleted.flatMap((stage, index) => (stage.resourceCollectible ? [index] : []))).toEqual([5, 6]);
  expect(lastDeleted.at(-1)!.upgradable!.collectedStage).toBe(5);
});

// For wood, index 5 is deleted. Stage 5 lands on it and moves on to 6; stage 6 has one deleted
// stage before it and becomes 7; stage 99 becomes 100 and is capped at the last index, 9.
test.each([
  ['wood', 4, 4],
  ['wood', 5, 6],
  ['wood', 6, 7],
  ['wood', 99, 9],
  ['knight', 0, 0],
  ['knight', 1, 2],
  ['bear', 4, 5],
])('%s at stage %i, counted without deleted stages, is at %i', (code, stage, repaired) => {
  expect(release().RepairDeletedStages(code, stage)).toBe(repaired);
});
