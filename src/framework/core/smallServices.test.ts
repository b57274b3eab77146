/*
 * Checks five small services by what they give back: number packing, alarm priorities, tutorial
 * steps, feature levels and version order. The services are set up afresh before each test, and
 * two tests then change them to see another platform or game type.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { useServices } from '../../../test/services.ts';
import { mirvane } from '../../mirvane.ts';
import { Alarm } from './Alarm.ts';
import { Availables } from './Availables.ts';
import { Base80 } from './Base80.ts';
import { Tutorial } from './Tutorial.ts';
import { Versions } from './Versions.ts';

beforeEach(() => {
  useServices();
});

it('writes numbers with 80 digits', () => {
  // Each row holds a number, a least length and its text. "A" is the digit 0 and fills up short
  // texts, but a longer number is not cut: 6400 with length 2 gives "BAA". 99999 is 15 * 6400 + 49
  // * 80 + 79, hence "Px|". The last row takes its text from compactNumber, so it checks only the
  // way there and back.
  const table: [number, number | undefined, string][] = [
    [0, undefined, 'A'],
    [0, 2, 'AA'],
    [5, 3, 'AAF'],
    [79, undefined, '|'],
    [80, undefined, 'BA'],
    [6400, 2, 'BAA'],
    [99999, undefined, 'Px|'],
    [2 ** 53 - 1, 12, Base80.compactNumber(2 ** 53 - 1, 12)],
  ];
  for (const [number, length, text] of table) {
    expect(Base80.compactNumber(number, length)).toBe(text);
    expect(Base80.expandNumber(text)).toBe(number);
  }
  expect([Base80.expandNumber(''), Base80.expandNumber('A A')]).toEqual([0, Number.NaN]);
});

it('reports the highest alarm when it changes', () => {
  const alarm = new Alarm();
  const heard: number[] = [];
  alarm.onChangeListeners.set('test', (priority) => heard.push(priority));
  alarm.start('hint');
  alarm.start('arrow', 2);
  // A priority below 0 never shows: while "arrow" is on, 2 stays the highest, and once "quiet" is
  // alone, 0 is reported and the alarm counts as off.
  alarm.start('quiet', -1);
  alarm.stop('hint');
  alarm.stop('arrow');
  expect([heard, alarm.isOn()]).toEqual([[1, 2, 0], false]);
});

it('leads through the steps of a tutorial', () => {
  const logEvent = vi.fn();
  useServices('ravave', { eventLogger: { logEvent } });
  const done: string[] = [];
  const tutorial = new Tutorial<string>({
    setGame: () => {},
    listSteps: (next) =>
      ['drag', 'merge'].map((step) => (game) => {
        done.push(game + step);
        // Each step calls for the next one itself, so both are through before start() returns.
        next();
      }),
  });
  tutorial.setGame('board ');
  tutorial.start();
  expect([done, tutorial.isRunning()]).toEqual([['board drag', 'board merge'], false]);
  expect(logEvent.mock.calls.map(([name]) => name)).toEqual([
    'tutorial_step_1',
    'tutorial_begin',
    'tutorial_step_2',
    'tutorial_complete',
  ]);
});

it('opens common features by the type of the game', () => {
  // A function, as the levels have to be read again after the type has changed.
  const levels = () => [
    Availables.DAILY_TASKS?.level,
    Availables.PIXELS?.level,
    Availables.LEADER_BOARD?.level,
  ];
  expect(levels()).toEqual([6, 4.5, 1.2]);
  mirvane.config.type = 'match3';
  expect(levels()).toEqual([2.87, undefined, 1.2]);
});

it('orders versions', () => {
  // Parts are compared as numbers, so 9 comes before 10. A missing version is the lowest, and an
  // additional part makes a version higher.
  const signs = [
    ['1.237.0', '1.237.0'],
    ['1.300.0', '1.237.0'],
    ['1.9.0', '1.10.0'],
    [undefined, '1.0.0'],
    ['1.0.0.1', '1.0.0'],
  ].map(([a, b]) => Math.sign(Versions.compare(a, b)));
  expect(signs).toEqual([0, 1, -1, -1, 1]);
});
