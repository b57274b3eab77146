import { expect, it } from 'vitest';
import { Newcomer } from '../../../test/Newcomer.ts';
import { ONE_DAY, ONE_MINUTE } from '../../engine/util/intervals.ts';

/**
 * `DAYS=400 npx vitest run ground` plays the island for so long, for ten minutes at a time, and tells on which day each
 * block of fog opens. SEED and VISITS, a day, are his own.
 */
const { DAYS, SEED = 1, VISITS = 5 } = process.env;
const VISIT = 10 * ONE_MINUTE;
/** Whoever has nothing to do looks again after a while. */
const PAUSE = ONE_MINUTE / 2;
/** The most days from one block to another. */
const STRETCHES = [
  { from: 'fog21_2', to: 'fog22_1', most: 30 },
  { from: 'fog22_1', to: 'fog25', most: 45 },
  { from: 'fog25', to: 'fog28', most: 45 },
];

it('keeps newcomers busy for most of their first hour', () => {
  const idle = (DAYS ? [1, 2, 3, 4, 5] : [1, 2]).map((seed) => {
    const newcomer = new Newcomer(seed);
    let minutes = 0;
    while (newcomer.minutes < 60) {
      const before = newcomer.minutes;
      newcomer.play();
      if (newcomer.wait > 0) minutes += newcomer.minutes - before;
    }
    newcomer.leave();
    return minutes;
  });
  expect(idle.filter((minutes) => minutes >= 25)).toEqual([]);
});

/** The day on which each block has opened. */
function explore(days: number): Record<string, number> {
  const newcomer = new Newcomer(Number(SEED));
  const opened: Record<string, number> = {};
  const now = () => newcomer.minutes * ONE_MINUTE;
  for (let visit = 0; visit < days * ONE_DAY; visit += ONE_DAY / Number(VISITS)) {
    if (visit > 0) newcomer.reopen(visit - now());
    while (now() < visit + VISIT) {
      newcomer.play();
      if (newcomer.wait > 0) newcomer.rest(PAUSE);
    }
    const { fogs, page } = newcomer.game;
    for (const key of Object.keys(page.board.fog)) if (fogs.isExplored(key)) opened[key] ??= now() / ONE_DAY;
  }
  newcomer.leave();
  return opened;
}

it.runIf(DAYS)(
  'shows new land every few weeks',
  () => {
    const opened = explore(Number(DAYS));
    const table = Object.entries(opened).map(([key, day]) => `${key}\t${day.toFixed(1)}\n`);
    process.stdout.write(table.join(''));
    const isSlow = ({ from, to, most }: (typeof STRETCHES)[number]) =>
      (opened[to] ?? Number(DAYS)) - opened[from]! >= most;
    expect(STRETCHES.filter(isSlow)).toEqual([]);
  },
  120 * ONE_MINUTE,
);
