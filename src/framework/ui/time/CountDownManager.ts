import { type Host, host } from '../../../engine/host.ts';
import { throwAsync } from '../../../engine/util/throwAsync.ts';
import type { CountDown } from './CountDown.ts';

/** The period of the one tick that all countdowns share. */
export const INTERVAL = 1000;

const listeners = new Map<number, CountDown>();
let uid = 0;
let ticking: Host | undefined;

function arm(): void {
  host.setTimeout(() => {
    arm();
    CountDownManager.onTick();
  }, INTERVAL);
}

/** Drives every countdown of the game from one page timer. */
export const CountDownManager = {
  paused: false,
  muted: false,

  addListener(countDown: CountDown): number {
    if (ticking !== host) {
      // The timers of a host that was replaced are gone, and with them the countdowns that ran on it.
      ticking = host;
      listeners.clear();
      arm();
    }
    listeners.set(uid, countDown);
    return uid++;
  },

  removeListener(id: number): void {
    listeners.delete(id);
  },

  onTick(): void {
    const now = host.now();
    const blocked = CountDownManager.paused || CountDownManager.muted;
    // What is registered during the tick waits for the next one.
    for (const [id, countDown] of [...listeners]) {
      if (!listeners.has(id) || (blocked && !countDown.ignorePaused)) continue;
      // One that fails holds up none of the others.
      try {
        countDown.nextSecond(now);
      } catch (error) {
        throwAsync(error);
      }
    }
  },

  pause(): void {
    CountDownManager.paused = true;
  },

  resume(): void {
    CountDownManager.paused = false;
  },

  /** Around adverts: countdowns keep their end but stay silent. */
  mute(): void {
    CountDownManager.muted = true;
  },

  unmute(): void {
    CountDownManager.muted = false;
  },
};
