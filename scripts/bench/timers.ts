/*
 * Measures one tick of CountDownManager while 500 timeouts of an hour exist, long enough that none
 * runs out meanwhile. They are made before the measuring, and finish removes them again
 * afterwards.
 */
import { CountDownManager } from '../../src/framework/ui/time/CountDownManager.ts';
import { LongTimeout } from '../../src/framework/ui/time/LongTimeout.ts';
import type { BenchEntry } from './entries.ts';

const TIMERS = 500;
const HOUR = 3_600_000;

export const timerEntries: BenchEntry[] = [
  {
    name: `a second of ${TIMERS} growing plants`,
    budget: { milliseconds: 1 },
    prepare() {
      const timers = Array.from({ length: TIMERS }, () => new LongTimeout(() => {}, HOUR));
      return {
        frame: () => CountDownManager.onTick(),
        finish() {
          for (const timer of timers) timer.remove();
        },
      };
    },
  },
];
