/*
 * Plays the clock over a building site through a shown board: time is passed, the button is read
 * from the node tree and its action is called. The helpers look the timer up afresh each time,
 * since the view can come, change and go during a test.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { ShownBoard } from '../../../../test/boardView.ts';
import type { Node } from '../../../engine/Node.ts';
import { ONE_MINUTE } from '../../../engine/util/intervals.ts';
import { Button } from '../../../framework/ui/Button.ts';
import { TextWithIcon } from '../../../framework/ui/TextWithIcon.ts';
import { CountDownView } from '../../../framework/ui/views/CountDownView.ts';
import { mirvane } from '../../../mirvane.ts';

afterEach(() => {
  vi.unstubAllGlobals();
});

let board: ShownBoard;

/** A house that takes a quarter of an hour, and somebody who builds it. */
beforeEach(() => {
  board = new ShownBoard({ rows: ['h....'], legend: { h: { code: 'wood', stage: 7, unbuilt: true } } });
  board.game.workers.findFree()!.assign(board.unitAt(0, 0));
});

const getTimer = () => board.viewAt(0, 0).getAdditionalView('timer');

/**
 * The last match in the walk wins. Disabled buttons are passed over because a hidden one stays in
 * the tree until it has shrunk.
 */
function find<T extends Node>(Class: new (...args: never[]) => T): T | undefined {
  let found: T | undefined;
  getTimer()?.performRecursive((node) => {
    if (node instanceof Class && !(node instanceof Button && node.disabled)) found = node;
  });
  return found;
}

/**
 * The label sits either in a text with an icon or in the button's plain text.
 */
function readButton(): string | undefined {
  const button = find(Button);
  return button?.content instanceof TextWithIcon ? button.content.getString() : button?.text?.getString();
}

const readTime = () => find(CountDownView)?.countDown.getTimeLeft();

it('gives away the last half minute of a job', () => {
  board.pass(60);
  expect([readTime()! <= 14 * ONE_MINUTE, readButton()]).toEqual([true, undefined]);
  const worker = board.game.workers.findAssigned(board.unitAt(0, 0))!;
  // Leaves 31 seconds: after 0.1 more there is still a price, after 2 more there is none.
  board.clock.advance(worker.getTimeLeft() - 31_000);
  board.pass(0.1);
  expect(readButton()).toBeUndefined();
  board.pass(2);
  expect(readButton()).toBe('FREE');
  find(Button)!.action();
  board.pass(1);
  expect([board.unitAt(0, 0).isBuilt(), getTimer()]).toEqual([true, undefined]);
});

it('offers an advert for as long as it helps, and lets the time that it gives run down', () => {
  const unit = board.unitAt(0, 0);
  const worker = board.game.workers.findAssigned(unit)!;
  const site = unit.findComponent('Buildable')!;
  mirvane.rewardedAdsManager = {
    loadAndPlay: (_event: string, done: () => void) => done(),
  } as unknown as typeof mirvane.rewardedAdsManager;
  // A unit that already has a worker is refused by assign, so he must be freed first. The new time
  // is set before he returns, because assign reads the work then.
  worker.completeAssignment();
  site.time = 40 * ONE_MINUTE;
  worker.assign(unit);
  worker.setSpeedUpBonus();
  board.pass(1.5);
  expect(readButton()).toBe('##ComponentTimer.boost');
  find(Button)!.action();
  expect(Math.round(worker.getTimeLeft() / ONE_MINUTE)).toBe(25);
  board.pass(0.5);
  // The worker's own time drops from 40 to 25 minutes at once, while the clock is still running
  // down to it.
  const halfway = readTime()!;
  board.pass(3);
  expect(halfway / ONE_MINUTE).toBeGreaterThan(27);
  expect(Math.ceil(readTime()! / ONE_MINUTE)).toBe(25);

  // Shortening the job cleared the bonus, so it has to be set again.
  worker.setSpeedUpBonus();
  // Exactly 15 minutes are left, which one advert covers, so the label changes and the click
  // finishes the building.
  board.clock.advance(worker.getTimeLeft() - 15 * ONE_MINUTE);
  board.pass(1.5);
  expect(readButton()).toBe('##ComponentTimer.complete');
  find(Button)!.action();
  board.pass(3);
  expect(unit.isBuilt()).toBe(true);
});
