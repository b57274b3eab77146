/*
 * Runs a level scene against a simulated clock and checks what follows once a level ends or is
 * closed. A scene subclass and a few replaced callbacks write short words into a shared list, so
 * the order of the steps can be compared as plain text. Each test starts with an empty list and
 * newly built services on the shared `mirvane` object, which has to be ready before a level is
 * opened.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { type TestClock, useTestClock } from '../../../test/clock.ts';
import { playLevels, TestLevel } from '../../../test/levels.ts';
import { Environment } from '../../boot/Environment.ts';
import { director } from '../../engine/Director.ts';
import { Scenes } from '../../framework/core/Scenes.ts';
import { WideMode } from '../../framework/ui/WideMode.ts';
import { FixedWidthScene } from '../../framework/ui/windows/FixedWidthScene.ts';
import { Placements } from '../../levels/placements/Placements.ts';
import { listPlacements } from '../../levels/placements/table.ts';
import { mirvane } from '../../mirvane.ts';
import type { Outcome } from './LevelGame.ts';
import { LevelScene } from './LevelScene.ts';

let clock: TestClock;
let trace: string[];

/** Tells what the player would see. */
class TracedScene extends LevelScene<TestLevel> {
  protected override openGame(): TestLevel {
    return new TestLevel().begin();
  }

  override getBackgroundStyles(): undefined {}

  override zoom(done: () => void): void {
    trace.push('goes back');
    done();
  }

  /**
   * Notes that the real scene would offer a window but hands back none, so nothing waits for a
   * player to close it.
   */
  override findOutcomeWindow(): undefined {
    if (super.findOutcomeWindow()) trace.push('window');
  }
}

function openLevel(): TracedScene {
  const scene = new TracedScene({ level: new TestLevel().level });
  director.runSceneNow(scene);
  // Has to come before the replacements below: loading creates `boatswain` and sets
  // `onShowMessage` itself.
  scene.onSceneLoaded();
  scene.game.on('stop', () => trace.push('stops'));
  mirvane.gameMessage!.onShowMessage = (message) => void trace.push(message);
  // Never calls its `done`, so the flow keeps the focus and `leadOn` doesn't leave a second time.
  scene.boatswain.playIntent = () => trace.push('leaves');
  return scene;
}

beforeEach(() => {
  trace = [];
  playLevels();
  clock = useTestClock();
  const { playChangeOutcome } = listPlacements();
  Object.assign(mirvane, {
    ...{ environment: new Environment(), scenes: new Scenes(), wideMode: new WideMode() },
    placements: new Placements({ playChangeOutcome: playChangeOutcome! }).start(),
    ...{ flyingAd: undefined, mainScenes: {} },
  });
});

afterEach(() => vi.unstubAllGlobals());

it.each<[Outcome, string[]]>([
  ['victory', ['VICTORY', 'stops', 'goes back', 'window', 'leaves']],
  ['lost', ['stops', 'goes back', 'window', 'leaves']],
  ['gaveUp', ['stops', 'goes back', 'leaves']],
])('shows an end (%s) step by step, once nothing else holds the player', (outcome, expected) => {
  const { game } = openLevel();
  // Taken before the outcome is set, so `whenFreeFocus` has to wait; five seconds pass with an
  // empty trace.
  mirvane.meta.grabFocus('something else');
  game.setOutcome(outcome);
  clock.advance(5000);
  expect(trace).toEqual([]);
  mirvane.meta.freeFocus('something else');
  clock.advance(5000);
  expect(trace).toEqual(expected);
});

it('leads back to the tool in which the level was begun, without a question', () => {
  const scene = openLevel();
  const { mainScenes, scenes, config } = mirvane;
  mainScenes.AdministratorScene = class extends FixedWidthScene {};
  config.adminMode = true;
  vi.stubGlobal('location', { hash: '#playLevel=7&player=1', search: '' });
  // Calls `done` at once, which ends the closing flow and lets the focus be free again below.
  const replaceScene = vi.spyOn(scenes, 'replaceScene').mockImplementation((_, done) => done?.());
  scene.closeAction();
  expect(replaceScene).toHaveBeenCalledWith(expect.any(mainScenes.AdministratorScene), expect.anything());
  // Only `playLevel=7` goes from the hash; `player=1` stays. The undefined outcome shows that the
  // level was neither given up nor lost.
  expect([location.hash, scene.game.outcome, mirvane.meta.focus]).toEqual(['player=1', undefined, false]);
});
