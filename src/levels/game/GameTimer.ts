import { host } from '../../engine/host.ts';

/** Measures how long a game has been played. */
export class GameTimer {
  /** May be moved, for time that does not count. */
  start = host.now();

  getTime(): number {
    return Math.max(0, host.now() - this.start);
  }
}
