import { afterEach, expect, it, vi } from 'vitest';
import { type TestClock, useTestClock } from '../../../../test/clock.ts';
import { openMergeGame } from '../../../../test/mergeGame.ts';
import { usePageStorage } from '../../../../test/pageStorage.ts';
import { makeStage } from '../../../../test/stage.ts';
import { passTime, showWindows, turnDevice } from '../../../../test/windows.ts';
import { openUnitStory } from '../../../merge/stories/openUnitStory.ts';
import { mirvane } from '../../../mirvane.ts';
import type { Dialogue } from './Dialogue.ts';

let clock: TestClock;

afterEach(() => {
  makeStage();
  vi.unstubAllGlobals();
});

it.each([0, 0.1, 0.4])('ends when the screen changes its size %s s after the last tap', (seconds) => {
  clock = useTestClock();
  usePageStorage();
  const game = openMergeGame({ rows: ['d'], legend: { d: 'dwarf_1' } });
  const stage = showWindows();
  const { meta, windows } = mirvane;
  meta.displayIfFree({
    focus: 'story',
    action: (done) => meta.openWindow(done, () => openUnitStory([{ text: 'Yes' }], [])),
  });
  passTime(clock, stage, 2);
  (windows.currentWindow() as unknown as { model: Dialogue }).model.screenClicked();
  passTime(clock, stage, seconds);
  turnDevice(1000);
  passTime(clock, stage, 1);
  expect([meta.focus, windows.list]).toEqual([false, []]);
  game.stop();
});
