/*
 * Plays the deletion of an account through real windows, with the clock, the page storage and the
 * stage replaced. Before each test the game is started once with nothing planned. A further
 * start() builds a new user, UserDelete and Metha from the saved records, as reopening the game
 * would, and answers whether checkDeletion let the game go on. The clock has to be moved by hand,
 * so each step that opens or changes a window is followed by passTime or settle.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { type TestClock, useTestClock } from '../../test/clock.ts';
import { type PageStorage, usePageStorage } from '../../test/pageStorage.ts';
import { useServices } from '../../test/services.ts';
import type { Stage } from '../../test/stage.ts';
import { passTime, pressButton, showWindows } from '../../test/windows.ts';
import { GameModes } from '../boot/platform/GameModes.ts';
import { ONE_DAY } from '../engine/util/intervals.ts';
import { DeleteAccountWindow } from '../features/hud/account/DeleteAccountWindow.ts';
import { Plot } from '../features/hud/Plot.ts';
import { Metha } from '../framework/core/Metha.ts';
import { Settings } from '../framework/core/Settings.ts';
import { DataLoader } from '../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../framework/core/storage/DataLoaderTypes.ts';
import { User } from '../levels/User.ts';
import { mirvane } from '../mirvane.ts';
import { Families } from '../units/families/Families.ts';
import { LoaderScene } from './LoaderScene.ts';
import { UserDelete } from './UserDelete.ts';

let clock: TestClock;
let storage: PageStorage;
let stage: Stage;
const addUpdateTask = vi.fn();

/** Start-up, as far as it asks whether the account is to be deleted. */
async function start(): Promise<boolean> {
  // The records have to be set up first: the user is made new or known by haveSavedData, and
  // UserDelete.load reads its planned time from them.
  DataLoader.init();
  mirvane.user = new User(!DataLoader.haveSavedData()).start();
  mirvane.userDelete = new UserDelete().load();
  let isStarted = false;
  mirvane.meta = new Metha().start();
  mirvane.meta.distract({
    focus: 'start',
    // checkDeletion calls back only where no deletion is planned or over. Otherwise it opens a
    // window, isStarted stays false and the distraction stays open.
    action: (done) =>
      mirvane.userDelete.checkDeletion(() => {
        isStarted = true;
        done();
      }),
  });
  await settle();
  return isStarted;
}

/** Lets the scripts of windows come. */
async function settle(): Promise<void> {
  // UserDelete imports its windows on demand, so the import has to finish before the clock and the
  // stage are moved on to show them.
  await vi.dynamicImportSettled();
  passTime(clock, stage, 2);
}

const shown = () => mirvane.windows.currentWindow()?.name;

beforeEach(async () => {
  clock = useTestClock();
  storage = usePageStorage();
  vi.stubGlobal('location', { host: 'game.test' });
  useServices('android', { synchronizer: { addUpdateTask, reset() {} } as never });
  mirvane.families = new Families();
  mirvane.families.initialize();
  mirvane.audio = { playSound: () => undefined, stopSound() {} } as unknown as typeof mirvane.audio;
  mirvane.notification = { create() {} } as unknown as typeof mirvane.notification;
  mirvane.gameModes = new GameModes();
  stage = showWindows({ main: ['wait_json'] });
  // The mock belongs to the whole module and would still hold the calls of the test before.
  addUpdateTask.mockClear();
  mirvane.settings = new Settings();
  // startDeletion sets the planned time only in its second action, which waits for this callback,
  // so the scene change has to report its end at once.
  mirvane.scenes.replaceScene = (_scene, done) => done!();
  vi.spyOn(LoaderScene, 'showCanvas').mockImplementation(() => {});
  vi.spyOn(Plot, 'onStartup').mockImplementation((done) => done());
  expect(await start()).toBe(true);
  passTime(clock, stage, 2);
});
afterEach(() => {
  stage.scene.removeAllChildren();
  DataLoader.flushAll();
  vi.unstubAllGlobals();
});

async function askForDeletion(): Promise<void> {
  mirvane.meta.openAnytime('settings', () => new DeleteAccountWindow().open());
  passTime(clock, stage, 1);
  pressButton(stage, 'Continue');
  passTime(clock, stage, 1);
  pressButton(stage, 'Delete');
  await settle();
}

it('counts the days in place of the game, and lets the player think better of it', async () => {
  await askForDeletion();
  // The full time is 90 days and only moments have passed since, so more than 89 days must be
  // left.
  expect([shown(), mirvane.userDelete.getTimeLeft() > 89 * ONE_DAY]).toEqual([
    'DeleteAccountInformationWindow',
    true,
  ]);
  // markChanged raises the player's progress before it adds its own task, hence this order.
  expect(addUpdateTask.mock.calls.slice(-2)).toEqual([['users'], ['userdelete']]);
  // Clears the window of the first round, so that the name read below can only come from the new
  // start.
  mirvane.windows.reset();
  expect([await start(), shown()]).toEqual([false, 'DeleteAccountInformationWindow']);
  // Without a synchronizer cancelDeletion goes on at once. The stub has no syncWhenReady and could
  // not answer the wait.
  mirvane.synchronizer = undefined;
  pressButton(stage, 'Cancel');
  await settle();
  expect([Plot.onStartup, mirvane.userDelete.isPlanned()]).toEqual([expect.any(Function), false]);
  expect(Plot.onStartup).toHaveBeenCalled();
  // The cancellation has saved a record without a planned time, so the next start finds nothing to
  // hold it up.
  expect(await start()).toBe(true);
});

it('leaves nothing when the time is up, whatever still runs', async () => {
  await askForDeletion();
  // One day past the 90, so planned <= now holds and isDeleted wins over isPlanned.
  clock.sleep(91 * ONE_DAY);
  mirvane.windows.reset();
  expect([await start(), shown()]).toEqual([false, 'DeleteAccountRestartWindow']);
  // The user object outlives the cleaning of the records; a late save from it must not write them
  // again.
  mirvane.user.save();
  passTime(clock, stage, 2);
  const left = Object.keys(storage).filter((key) => key.startsWith('zelvora'));
  expect(
    left.filter((key) => key !== DataLoaderTypes.CLIENT_SESSION && key !== DataLoaderTypes.CHECKSUM),
  ).toEqual([]);
});

it('believes the server only about accounts that were deleted after the player came', () => {
  const { userDelete, user } = mirvane;
  // With the deletion one before the registration, deleted > registered is false: that was an
  // earlier account with the same id. One after it, below, counts.
  userDelete.updateDeleted({ deleted: user.registered - 1 });
  expect(userDelete.isDeleted()).toBe(false);
  userDelete.updateDeleted({ deleted: user.registered + 1 });
  expect(userDelete.isDeleted()).toBe(true);
  // An answer that is no record clears the earlier one. With nothing planned the time left is held
  // at 0 instead of going negative.
  userDelete.updateDeleted(undefined);
  expect([userDelete.isDeleted(), userDelete.getTimeLeft()]).toEqual([false, 0]);
});
