/*
 * Runs Forces together with the real Force window on a small stage that has one bar with one
 * button. The tests follow a force from its opening through the ways it can end, and look at where
 * the button is afterwards, whether the waiting step went on, and what is remembered as seen.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { useTestClock } from '../../../../test/clock.ts';
import { usePageStorage } from '../../../../test/pageStorage.ts';
import { useServices } from '../../../../test/services.ts';
import { makeStage, type Stage } from '../../../../test/stage.ts';
import { Environment } from '../../../boot/Environment.ts';
import { GameModes } from '../../../boot/platform/GameModes.ts';
import { BundleLoader } from '../../../boot/resources/BundleLoader.ts';
import { fetchLateScripts } from '../../../boot/resources/lateScripts.ts';
import { Node } from '../../../engine/Node.ts';
import { Metha } from '../../../framework/core/Metha.ts';
import { DataLoader } from '../../../framework/core/storage/DataLoader.ts';
import { WideMode } from '../../../framework/ui/WideMode.ts';
import { FixedWidthScene } from '../../../framework/ui/windows/FixedWidthScene.ts';
import { Windows } from '../../../framework/ui/windows/Windows.ts';
import { type Mirvane, mirvane } from '../../../mirvane.ts';
import { Forces } from './Forces.ts';
import { NO_ELEMENT } from './forcesTable.ts';

// The force window comes with the late scripts. Without them create gives nothing, and show would
// call done at once.
await fetchLateScripts();

let stage: Stage;
let bar: Node;
let button: Node;
let forces: Forces;
const addUpdateTask = vi.fn();

beforeEach(() => {
  useTestClock();
  usePageStorage();
  useServices('ravave', {
    bundleLoader: new BundleLoader(),
    gameModes: new GameModes(),
    environment: new Environment(),
    meta: new Metha(),
    windows: new Windows(),
    wideMode: new WideMode(),
    audio: { playSound() {} } as unknown as Mirvane['audio'],
    synchronizer: { addUpdateTask } as unknown as Mirvane['synchronizer'],
  });
  // Comes before Forces.load below, which reads the stored list through it.
  DataLoader.init();
  stage = makeStage();
  bar = stage.scene.addChild(new Node());
  button = bar.addChild(new Node());
  button.setContentSize(80, 80);
  button.setPosition(300, 40);
  forces = new Forces().load();
  // The window reports its end to mirvane.forces, so that must be the very object under test.
  mirvane.forces = forces;
});

afterEach(() => {
  makeStage();
  vi.unstubAllGlobals();
});

it('lifts a button out once, and no other one meanwhile', () => {
  const done = vi.fn();
  forces.show(button, { id: 37 }, done);
  expect([button.parent === bar, button.convertToWorldSpace(), forces.isRunningForce({ id: 37 })]).toEqual([
    false,
    { x: 300, y: 40 },
    true,
  ]);
  // While the first force runs, show goes straight on with the second flow: refused is called,
  // done still waits.
  const refused = vi.fn();
  forces.show(NO_ELEMENT, { id: 10 }, refused);
  expect([refused.mock.calls.length, done.mock.calls.length]).toEqual([1, 0]);

  // The bar slides away while the button is lifted out. The button must return to 300, 40 within
  // the bar, not to its old point on the screen.
  bar.setPosition(-400, 0);
  forces.closeRunningForce();
  expect([button.parent, done.mock.calls.length, mirvane.windows.list]).toEqual([bar, 1, []]);
  expect(button.getPosition()).toEqual({ x: 300, y: 40 });
  // Closing counts as seen: 37 is refused now, and a fresh Forces finds it in the storage.
  expect([forces.create(button, { id: 37 }), new Forces().load().isShown(37)]).toEqual([undefined, true]);
  forces.clearForce(37);
  expect(forces.create(button, { id: 37 })).toBeDefined();
});

it('ends when somebody else has taken what it points at', () => {
  const done = vi.fn();
  forces.show(button, {}, done);
  button.replaceParent(stage.scene.addChild(new Node()));
  // Long enough for the check that the window makes every five seconds.
  stage.frame(1, 6);
  expect([done.mock.calls.length, mirvane.windows.list]).toEqual([1, []]);
});

it('goes without a trace when the device is turned, and the bars are made anew before the next one', () => {
  const addToolbar = vi.fn();
  const done = vi.fn();
  Object.assign(stage.scene, { scene: new Node(), addToolbar });
  FixedWidthScene.changedSize = true;
  forces.show(button, { id: 37 }, done);
  // With its bar off the stage the button has no home to return to, so it ends without a parent.
  // The force is dropped, not closed, so 37 may come again.
  bar.removeFromParent();
  mirvane.eventBus.trigger('changeSceneSize');
  expect([button.parent, done.mock.calls.length, forces.isShown(37)]).toEqual([null, 1, false]);
  expect(addToolbar).toHaveBeenCalledOnce();
});

it('tells the server what the player has seen, and not what comes from there', () => {
  addUpdateTask.mockClear();
  // The second 36 and the undefined id are passed over, so two of four calls make an update task.
  for (const id of [36, 10, 36, undefined]) forces.saveForce(id);
  expect([addUpdateTask.mock.calls.length, forces.getInfo()]).toEqual([2, { forces: 2 ** 36 + 2 ** 10 }]);
  // The server's number replaces the list and is not merged into it: 10 is forgotten, 37 is known,
  // and no new task is made.
  forces.updateInfo({ forces: 2 ** 37 });
  expect([forces.isShown(10), forces.isShown(37), addUpdateTask.mock.calls.length]).toEqual([false, true, 2]);
});

it('leaves room for the next one when the player goes to another scene', () => {
  forces.show(button, { id: 37 }, vi.fn());
  // The window goes without closeRunningForce. One that is no longer in the list of windows does
  // not count as running, so the next force can be created.
  mirvane.windows.reset();
  expect([forces.isRunningForce(), forces.create(NO_ELEMENT, { id: 10 })]).toEqual([
    false,
    expect.anything(),
  ]);
});
