import { host } from '../../engine/host.ts';
import { runningLevel } from '../game/runningLevel.ts';

export type MessageSkin = 'hard' | 'tricky' | 'bonus_round';

export interface GameMessageOptions {
  /** Seconds that it stays. */
  delay?: number;
  /** Runs when it has gone. */
  callback?(): void;
  /** A key, or a text. */
  title?: string;
  /** Behind it, in games that have them. */
  rays?: boolean;
  /** The hero who comes along, when it is not the usual one. */
  json?: string;
  /** It goes back to where it came from. */
  isReturning?: boolean;
}

export interface ShownMessage extends GameMessageOptions {
  delay: number;
  skin: MessageSkin | undefined;
}

const DELAY = 1.2;
/** Milliseconds: before it comes, and for its way in and out. */
const WAY = { start: 200, both: 1200 };

/** Says something in large letters across a level. The scene shows it. */
export class GameMessage {
  onShowMessage: (message: string, options: ShownMessage) => void = () => {};

  showMessage(message: string, options: GameMessageOptions = {}): void {
    const { callback } = options;
    const delay = options.delay || DELAY;
    const shown = { ...options, delay, skin: this.getSkin() };
    host.setTimeout(() => this.onShowMessage(message, shown), WAY.start);
    if (callback) host.setTimeout(callback, WAY.both + 1000 * delay);
  }

  getSkin(): MessageSkin | undefined {
    const { level, isLastRound } = runningLevel.game ?? {};
    if (isLastRound || level?.isHard()) return 'hard';
    if (level?.isTricky()) return 'tricky';
    return level?.episode.isBonusRound() ? 'bonus_round' : undefined;
  }
}
