import { host } from '../../engine/host.ts';

/** Measures how long a game has been played. */
export class GameTimer {
  readonly start = host.now();

  getTime(): number {
    return Math.max(0, host.now() - this.start);
  }
}
