import { afterEach, expect, it, vi } from 'vitest';
import { listUnits } from '../../../test/mergeGame.ts';
import { TestPlayer } from '../../../test/TestPlayer.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import type { UnitRecord } from '../../map2d/UnitRecord.ts';
import { mirvane } from '../../mirvane.ts';
import { Recipes } from '../../units/prizes/Recipes.ts';
import { CustomSyncers } from './CustomSyncers.ts';
import { UnitPacker } from './UnitPacker.ts';
import { UnitSyncer } from './UnitSyncer.ts';

const TIME = Date.UTC(2026, 0, 5, 10, 30);

afterEach(() => {
  DataLoader.flushAll();
  for (const key of Object.keys(CustomSyncers.extractors))
    if (key.startsWith('units_')) delete CustomSyncers.extractors[key];
});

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
const receive = (texts: object) => CustomSyncers.importerData.units!(texts as never);

it('writes what units have in common once, and everything else in letters', () => {
  play(['..'], {});
  const units = [
    { x: 4, y: 1, stage: 0, code: 'coins', prizesCount: 2, lh: 2750 },
    { x: 2, y: 5, stage: 3, code: 'coins', prizesCount: 2, time: 90_000 },
    { x: 10, y: 12, stage: 1, code: 'coins' },
    { x: 7, y: 5, stage: 3, code: 'coins', prizesCount: 2 },
  ];
  const text = '[P2]CFD{A,tBK}HFD{A}KMBEBA{A,lh:2750}';
  expect(UnitPacker.compactUnits(units, 'coins')).toBe(text);
  const read = UnitPacker.expandUnits(text, 'coins').map(({ _compact, ...unit }) => unit);
  expect(read).toEqual(expect.arrayContaining(units));
  // The rest of a damaged text is no unit.
  expect(UnitPacker.expandUnits('CFD{P2,tBKHFD', 'coins')).toEqual([]);
  expect(UnitPacker.expandUnits('', 'coins')).toEqual([]);
});

it('keeps everything that a unit of any family remembers', () => {
  play(['..'], {});
  const fields = {
    ...{ prizesCount: 3, sinceLastHarvest: TIME, timeToReady: TIME, lockTime: 0, amount: 5, state: 2 },
    ...{ time: 5000, pc: 'coins', ps: 2, harvested: 812, level: 4, pointsValue: 100 },
    prizes: [
      { code: 'worker', stage: 0 },
      { code: 'coins', stage: 2 },
    ],
  };
  for (const code of mirvane.families.codes) {
    const { type } = mirvane.families.get(code)!;
    const recipe = type === 'hero' ? Recipes.hero[3]!.code : type === 'fmhero' ? '4' : 7;
    const unit = { x: 79, y: 0, stage: 0, code, ...fields, recipe };
    const read = UnitPacker.expandUnit(UnitPacker.compactUnit(unit), code);
    expect(read).toMatchObject(unit);
  }
});

it('brings a board to another device, where the more important of two units keeps its cell', () => {
  const player = play(['hh.', 't..'], { h: 'coins_1', t: 'king_2' });
  player.drag(player.unitAt(1, 0), 2, 1);
  const texts = send();
  const board = listUnits(player.game);
  player.game.stop();
  // Both texts claim the cell, and this version knows nothing of the last two.
  const strange = { unheard: 'BBA{P2}', coins: `${texts.coins}CAz{P3,zz:1}` };
  receive({ ...texts, ...strange, wood: 'CBA' });
  expect(mirvane.unitSavers['']!.loadKickOuts()).toMatchObject([{ x: 2, y: 1, data: { code: 'wood' } }]);
  DataLoader.flushAll();
  player.reopen();
  expect(listUnits(player.game)).toEqual(expect.arrayContaining(board));
  new UnitSyncer(mirvane.unitSavers['']!).start();
  expect(send().coins).toContain('CAz{P3,zz:1}');
});

it('has the texts of all units ready whenever they are asked for', () => {
  const player = play(['h..'], { h: 'coins_1' });
  const addUpdateTask = vi.fn();
  mirvane.synchronizer = { addUpdateTask } as unknown as typeof mirvane.synchronizer;
  player.drag(player.unitAt(0, 0), 2, 0);
  expect(send().coins).toBe('CAB');
  expect(addUpdateTask).toHaveBeenCalledWith('units_coins');
  player.unitAt(2, 0).remove();
  expect(send().coins).toBe('');
  delete mirvane.synchronizer;
});
