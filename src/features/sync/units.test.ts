/*
 * Checks how the units of the main board turn into short texts, one for each family, and back into
 * units, also when a text is damaged, foreign or in another form. play opens a small board and
 * starts a syncer; after that send gathers the texts from the extractors, and receive hands such
 * texts to the importer. Some tests only call UnitPacker and pass its text straight back to it.
 * The extractors and mirvane are shared by all tests, so play has to run before send or receive,
 * and each test clears its extractors away.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { listUnits } from '../../../test/mergeGame.ts';
import { TestPlayer } from '../../../test/TestPlayer.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../framework/core/storage/DataLoaderTypes.ts';
import type { UnitRecord } from '../../map2d/UnitRecord.ts';
import { Fogs } from '../../merge/fogs/Fogs.ts';
import { Pocket } from '../../merge/pocket/Pocket.ts';
import { mirvane } from '../../mirvane.ts';
import { Recipes } from '../../units/prizes/Recipes.ts';
import { CustomSyncers } from './CustomSyncers.ts';
import { type PlacedRecord, UnitPacker } from './UnitPacker.ts';
import { UnitSyncer } from './UnitSyncer.ts';

const TIME = Date.UTC(2026, 0, 5, 10, 30);

// The extractors sit in an object that outlasts a test. If they stayed, the next send would still
// ask those of an earlier board, as it takes every key that begins with units_.
afterEach(() => {
  DataLoader.flushAll();
  for (const key of Object.keys(CustomSyncers.extractors))
    if (key.startsWith('units_')) delete CustomSyncers.extractors[key];
});

/**
 * Each character of rows is a cell: a dot is empty, others are looked up in legend. The TestPlayer
 * comes first, because the saver of the main board is read from mirvane after it.
 */
function play(rows: readonly string[], legend: Record<string, string | UnitRecord>): TestPlayer {
  const player = new TestPlayer({ rows, legend });
  mirvane.user.level = 2;
  mirvane.user.save();
  new UnitSyncer(mirvane.unitSavers['']!).start();
  return player;
}

/** All texts of the main board, as the server gathers them. */
const send = () =>
  Object.fromEntries(
    Object.entries(CustomSyncers.extractors)
      .filter(([key]) => key.startsWith('units_'))
      .map(([key, extract]) => [key.slice('units_'.length), extract() as string]),
  );
/**
 * There is one extractor for each family but a single importer, which takes all texts as one
 * object, keyed by code without the prefix.
 */
const receive = (texts: object) => CustomSyncers.importerData.units!(texts as never);

it('writes what units have in common once, and everything else in letters', () => {
  play(['..'], {});
  const units = [
    { x: 4, y: 1, stage: 0, code: 'coins', prizesCount: 2, lh: 2750 },
    { x: 2, y: 5, stage: 3, code: 'coins', prizesCount: 2, time: 90_000 },
    { x: 10, y: 12, stage: 1, code: 'coins' },
    { x: 7, y: 5, stage: 3, code: 'coins', prizesCount: 2 },
  ];
  // Three letters give x, y and stage, counted from A = 0, so CFD is x 2, y 5, stage 3. Three of
  // the units share P2, which is written once in front, and {A} points to that first entry. KMB
  // has no further fields and so no braces, while lh keeps its name and its plain number.
  const text = '[P2]CFD{A,tBK}HFD{A}KMBEBA{A,lh:2750}';
  expect(UnitPacker.compactUnits(units, 'coins')).toBe(text);
  const read = UnitPacker.expandUnits(text, 'coins').map(({ _compact, ...unit }) => unit);
  // The text has an order of its own: the unit at 4, 1 is first in the list and last in the text.
  // So the units are compared without regard to order.
  expect(read).toEqual(expect.arrayContaining(units));
  // The rest of a damaged text is no unit.
  expect(UnitPacker.expandUnits('CFD{P2,tBKHFD', 'coins')).toMatchObject([{ x: 2, y: 5, prizesCount: 2 }]);
  expect(UnitPacker.expandUnits('', 'coins')).toEqual([]);
});

it('reads a cell that was stored as the text in which units travel', () => {
  play(['..'], {});
  const saver = mirvane.unitSavers['']!;
  // CAD says x 2, y 0, yet the unit is expected at 1, 0: the key of the cell decides where it
  // stands, and only stage 3 is taken from the letters. Ccoins names the family, which the key
  // does not tell.
  DataLoader.save(saver.getStoreKey(1, 0), 'CAD{Ccoins,P2}', { raw: true });
  expect(saver.loadMap()).toMatchObject([{ x: 1, y: 0, data: { code: 'coins', stage: 3, prizesCount: 2 } }]);
  // Without a code nobody can tell the family, so the cell is passed over instead of failing the
  // whole map.
  DataLoader.save(saver.getStoreKey(1, 0), 'CAD', { raw: true });
  vi.spyOn(console, 'error').mockImplementation(() => {});
  expect(saver.loadMap()).toEqual([]);
});

it('an overfull pocket takes its heroes to other devices', () => {
  play(['..'], {});
  const pocket = mirvane.pockets['']!;
  const coins = { code: 'coins', stage: 1, amount: 300 };
  // That makes 301 units, more than the 196 that arrive. The dwarf is added last, so a cut that
  // simply dropped the end of the list would lose it.
  pocket.addUnits([coins, { code: 'dwarf', stage: 2 }]);
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const sent = CustomSyncers.extractors.pocket!();
  CustomSyncers.importerData.pocket!(sent as never);
  expect(pocket.listUnits()).toHaveLength(196);
  expect(pocket.listUnits()).toContainEqual({ code: 'dwarf', stage: 2 });
});

it('forgets boards, fogs and pockets when it is asked to', () => {
  play(['wc'], { w: 'wood_1', c: 'coins_2' });
  const [saver, pocket] = [mirvane.unitSavers['']!, mirvane.pockets['']!];
  pocket.addUnits([{ code: 'coins', stage: 0 }]);
  DataLoader.save(DataLoaderTypes.FOGS, 3);
  // The extractors remain after a reset but give empty texts, so only texts with something in them
  // are counted.
  const look = () => [
    Object.values(send()).filter(Boolean).length,
    saver.loadMap().length,
    pocket.listUnits().length,
    DataLoader.load(DataLoaderTypes.FOGS),
  ];
  const before = look();
  saver.reset();
  Pocket.reset();
  Fogs.reset();
  expect([before, look()]).toEqual([
    [2, 2, 1, 3],
    [0, 0, 0, []],
  ]);
});

it('keeps everything that a unit of any family remembers', () => {
  play(['..'], {});
  const fields = {
    ...{ prizesCount: 3, sinceLastHarvest: TIME, timeToReady: TIME, lockTime: 0, amount: 5, state: 2 },
    ...{ time: 5000, pc: 'coins', ps: 2, harvested: 812, level: 4, pointsValue: 100 },
    prizes: [
      { code: 'worker', stage: 0 },
      { code: 'woodchest', stage: 2, lock: true },
    ],
  };
  for (const code of mirvane.families.codes) {
    const { type } = mirvane.families.get(code)!;
    // A recipe is a code, a string of digits or a number, depending on the type. The comparison is
    // strict about '4' and 4, so each has to come back as what it was.
    const recipe = type === 'hero' ? Recipes.hero[3]!.code : type === 'fmhero' ? '4' : 7;
    const unit = { x: 79, y: 0, stage: 0, code, ...fields, recipe };
    const read = UnitPacker.expandUnit(UnitPacker.compactUnit(unit), code);
    expect(read).toMatchObject(unit);
  }
  // On a device whose clock is behind, a chest that is being opened is no closed one.
  const chest = { x: 0, y: 0, stage: 1, code: 'woodchest', lockTime: Date.UTC(2019, 5, 1) };
  // Only the sign is checked, not the exact moment. What matters is that an early time does not
  // shrink to 0.
  expect(UnitPacker.expandUnit(UnitPacker.compactUnit(chest), chest.code).lockTime).toBeGreaterThan(0);
});

it('brings a board to another device, where the more important of two units keeps its cell', () => {
  const player = play(['hh.', 't..'], { h: 'coins_1', t: 'king_2' });
  // The coin goes from 1, 0 to 2, 1, the cell that the wood text CBA claims below.
  player.drag(player.unitAt(1, 0), 2, 1);
  const texts = send();
  const board = listUnits(player.game);
  player.game.stop();
  // Both texts claim the cell, and this version knows nothing of the last two.
  const strange = { unheard: 'BBA{P2}', coins: `${texts.coins}CAz{P3,zz:1}` };
  receive({ ...texts, ...strange, wood: 'CBA' });
  // The coin keeps the cell. The wood is not lost either, but waits among the kicked out units
  // with the place it had claimed.
  expect(mirvane.unitSavers['']!.loadKickOuts()).toMatchObject([{ x: 2, y: 1, data: { code: 'wood' } }]);
  DataLoader.flushAll();
  player.reopen();
  expect(listUnits(player.game)).toEqual(expect.arrayContaining(board));
  new UnitSyncer(mirvane.unitSavers['']!).start();
  // A stage and a field that nobody here understands must go out again as they came, or passing
  // through this device would destroy them for a newer one.
  expect(send().coins).toContain('CAz{P3,zz:1}');
});

it('reads boards in every form that a server may have', () => {
  const player = play(['hh.', 't..'], { h: 'coins_1', t: 'king_2' });
  const board = listUnits(player.game);
  player.game.stop();
  // The first cell has no x and y, so its place has to come from the key 0_0. The second also
  // carries its own text, BAB, for x 1, y 0, stage 1.
  const cells = { '0_0': { stage: 1, prizesCount: 2 }, '1_0': { x: 1, y: 0, stage: 1, _compact: 'BAB' } };
  receive({ king: send().king, coins: JSON.stringify(cells) });
  // Entries that are no units are skipped one by one, and the two good cells beside them still
  // count.
  receive({ king: send().king, coins: { ...cells, broken: 7, '2_0': 'broken' } });
  expect(send().coins).toBe('AAB{P2}BAB');
  // A text of which nothing can be read is refused as a whole. The board that is compared at the
  // end shows that this import has changed nothing.
  expect(() => receive({ coins: '~~~' })).toThrow();
  DataLoader.flushAll();
  player.reopen();
  expect(listUnits(player.game)).toEqual(board);
});

it('loses no more of a damaged board than what nobody can read', () => {
  play(['.'], {});
  // Every third unit has no extra fields, so texts with and without braces stand side by side.
  // Unit 4, for example, is at 4, 4 with stage 0, prizesCount 1 and time 4000.
  const units = Array.from({ length: 12 }, (_, i) => ({
    ...{ x: i, y: i % 5, stage: i % 4, code: 'coins' },
    ...(i % 3 > 0 && { prizesCount: i % 3, time: 1000 * i }),
  }));
  const text = UnitPacker.compactUnits(units, 'coins');
  // A unit read from a damaged text must stand where a real one stands. Its stage may differ only
  // if it is marked as unknown.
  const isOfBoard = ({ x, y, stage, _unknown }: PlacedRecord) =>
    units.some((unit) => unit.x === x && unit.y === y && (_unknown || unit.stage === stage));
  // For each position there are seven texts: one that is cut off there and six in which another
  // sign replaces the one at that place.
  const texts = [...text].flatMap((_, at) => [
    text.slice(0, at),
    ...['~', ',', '{', '}', '[', ']'].map((sign) => text.slice(0, at) + sign + text.slice(at + 1)),
  ]);
  for (const damaged of texts) {
    const read = UnitPacker.expandUnits(damaged, 'coins').filter(({ x, y }) => x >= 0 && y >= 0);
    // The damaged text is on both sides so that a failure shows which one it was.
    expect([damaged, read.filter((unit) => !isOfBoard(unit))]).toEqual([damaged, []]);
    // One unreadable sign may cost two units at most, so 10 of the 12 remain. For cuts and
    // brackets no such minimum is asked.
    if (damaged.includes('~')) expect(read.length).toBeGreaterThanOrEqual(units.length - 2);
  }
});

it('has the texts of all units ready whenever they are asked for', () => {
  const player = play(['h..'], { h: 'coins_1' });
  const addUpdateTask = vi.fn();
  mirvane.synchronizer = { addUpdateTask } as unknown as typeof mirvane.synchronizer;
  player.drag(player.unitAt(0, 0), 2, 0);
  expect(send().coins).toBe('CAB');
  expect(addUpdateTask).toHaveBeenCalledWith('units_coins');
  player.unitAt(2, 0).remove();
  // The family keeps its key with an empty text, which tells others that the last coin is gone.
  expect(send().coins).toBe('');
  // mirvane is shared, so the mock must not be left for a later test.
  delete mirvane.synchronizer;
});
