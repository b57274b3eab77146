/*
 * Plants a board save that still holds the harvest, the fogs and the units library, and checks
 * that a reopened game has them, on the first visit and on the next.
 */
import { expect, it } from 'vitest';
import { TestPlayer } from '../../../test/TestPlayer.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../framework/core/storage/DataLoaderTypes.ts';
import { GameBase } from '../../levels/game/GameBase.ts';
import { mirvane } from '../../mirvane.ts';

it('finds what the oldest saves had in the record of the board, and keeps it', () => {
  const cell = (x: number) => ({ positions: [{ x, y: 0 }], head: { x, y: 0 } });
  const regions = { fog0: cell(0), fog2: cell(1), fog3: cell(2) };
  const player = new TestPlayer({ rows: ['d...'], legend: { d: 'dwarf_1' }, content: { regions } });
  const look = () => {
    const { fogs, harvested } = player.game;
    const { unitsLibrary } = mirvane;
    const opened = ['fog2', 'fog3'].filter((key) => fogs.isOpened(key));
    return [opened, harvested.get('wheat'), unitsLibrary.isOpened({ code: 'stone', stage: 2 })];
  };
  mirvane.user.level = 4;
  mirvane.user.save();
  expect(look()).toEqual([[], 0, false]);
  player.game.stop();
  // takeOldField leaves a record that exists as it is, so these three must be gone before the game
  // is opened again.
  for (const key of [DataLoaderTypes.HARVESTED, DataLoaderTypes.FOGS, DataLoaderTypes.UNITS_LIBRARY])
    DataLoader.remove(key);
  DataLoader.save(GameBase.storeKeyOf(0, 0), {
    harvested: { wheat: 7 },
    fogs: ['fog0', 'fog2'],
    unitsLibrary: { opened: { stone: { 2: true } }, fresh: {} },
  });
  // The second round starts from what storeSave wrote in the first, so it shows that nothing hangs
  // on the planted fields any more.
  for (let visit = 0; visit < 2; visit++) {
    player.reopen();
    expect(look()).toEqual([['fog2'], 7, true]);
    player.game.storeSave();
  }
});
