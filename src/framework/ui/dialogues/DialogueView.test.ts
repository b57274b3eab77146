/*
 * Plays stories in a window over a merge board to check what depends on the view: the end on a
 * change of screen, the handling of hasty taps, and the side from which a text grows. A helper
 * opens the board, hands the story to the flow and gives access to the current window. Time moves
 * only through passTime, so each test lets some pass before it touches the window, and stops the
 * game at its end.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { type TestClock, useTestClock } from '../../../../test/clock.ts';
import { openMergeGame } from '../../../../test/mergeGame.ts';
import { usePageStorage } from '../../../../test/pageStorage.ts';
import { makeStage } from '../../../../test/stage.ts';
import { touches } from '../../../../test/touches.ts';
import { passTime, showWindows, turnDevice } from '../../../../test/windows.ts';
import { system } from '../../../boot/native/system.ts';
import { openUnitStory } from '../../../merge/stories/openUnitStory.ts';
import { mirvane } from '../../../mirvane.ts';
import type { LabelTTF } from '../text/LabelTTF.ts';
import type { Dialogue } from './Dialogue.ts';

let clock: TestClock;

/** A story over a board, and its window. */
function tellStory(...texts: string[]) {
  clock = useTestClock();
  usePageStorage();
  const game = openMergeGame({ rows: ['d'], legend: { d: 'dwarf_1' } });
  const stage = showWindows();
  const { meta, windows } = mirvane;
  meta.displayIfFree({
    focus: 'story',
    action: (done) =>
      meta.openWindow(done, () =>
        openUnitStory(
          texts.map((text) => ({ text })),
          [],
        ),
      ),
  });
  return {
    game,
    stage,
    // Looked up anew at each call; the cast opens the view's private model and label to the tests.
    view: () => windows.currentWindow() as unknown as { model: Dialogue; label: LabelTTF },
  };
}

afterEach(() => {
  makeStage();
  vi.unstubAllGlobals();
});

// Whenever the turn comes after the last tap, the focus must be given back and no window may
// remain.
it.each([0, 0.1, 0.4])('ends when the screen changes its size %s s after the last tap', (seconds) => {
  const { game, stage, view } = tellStory('Yes');
  passTime(clock, stage, 2);
  view().model.screenClicked();
  passTime(clock, stage, seconds);
  turnDevice(1000);
  passTime(clock, stage, 1);
  expect([mirvane.meta.focus, mirvane.windows.list]).toEqual([false, []]);
  game.stop();
});

it.each([
  ['in an app, where they are typed', true],
  ['in a browser', false],
])('shows every text to whoever taps in haste, and leads on at a steady pace: %s', (_where, isNative) => {
  const { game, stage, view } = tellStory('One', 'Two', 'Three');
  Object.assign(system, { isMobile: true, isNative });
  const finger = touches(stage);
  const tap = (times: number, pause: number) => {
    for (let count = 0; count < times; count++) {
      finger.tap({ x: 300, y: 100 });
      passTime(clock, stage, pause);
    }
  };
  passTime(clock, stage, 2);
  // One tap leads to the second text. The others come within 300 ms of each other, so at most they
  // complete it.
  tap(4, 0.13);
  expect(view().model.stage).toBe(1);
  passTime(clock, stage, 1);
  // Pauses of 0.4 s are long enough for each tap to count; where texts are typed, one more is
  // needed to complete the third.
  tap(isNative ? 3 : 2, 0.4);
  passTime(clock, stage, 1);
  expect(mirvane.windows.list).toEqual([]);
  game.stop();
});

it('types a text that is read from the right from there', () => {
  system.isMobile = false;
  const { game, stage, view } = tellStory('ثلاث قبعات ورأس واحد');
  passTime(clock, stage, 2);
  const { label, model } = view();
  // The right edge as drawn: with the anchor at 1 it is x itself, with 0 it is x plus the scaled
  // width.
  const getEnd = () => label.x + (1 - label.getAnchorPoint().x) * label.width * label.getScale();
  // Starts the typing again, so that a quarter of a second later only part of the text is there.
  label.byLetterAnimation();
  passTime(clock, stage, 0.25);
  const [width, end] = [label.width, getEnd()];
  model.screenClicked();
  // Wider than before with the same right edge: the text has grown to the left.
  expect(label.width).toBeGreaterThan(width);
  expect(getEnd()).toBeCloseTo(end);
  game.stop();
});
