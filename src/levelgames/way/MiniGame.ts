/*
 * Offers a game of boxes that opens once per interval and decides what the player wins. The lock,
 * the time of the next opening and the countdown come from DailyChest; this class adds the
 * condition on progress, the push message and the choice of reward. openWindow draws the reward
 * when it builds the window, so the prize is settled before a box is touched.
 */
import { host } from '../../engine/host.ts';
import { parseInterval } from '../../engine/util/intervals.ts';
import type { Availability } from '../../framework/core/Availables.ts';
import { localPushTypes } from '../../framework/core/localPushTypes.ts';
import { Random } from '../../framework/core/Random.ts';
import type { RewardMap } from '../../framework/rewards/RewardsList.ts';
import type { CountDown } from '../../framework/ui/time/CountDown.ts';
import { mirvane } from '../../mirvane.ts';
import { DailyChest } from './DailyChest.ts';
import { MiniGameWindow } from './MiniGameWindow.ts';
import { prepareRewardByRich } from './prepareRewardByRich.ts';

/** What the boxes may hold, by how far the player is. Each game has its own. */
export interface MiniGameRewards {
  /**
   * Needed in every game, and not empty: the other two lists fall back on it.
   */
  MiniGame: readonly RewardMap[];
  MiniGameBeginner?: readonly RewardMap[];
  MiniGameNovice?: readonly RewardMap[];
}

/** Once a day three boxes are shuffled, and one of them is the player's. */
export class MiniGame extends DailyChest {
  static readonly AVAILABLE: Availability = { level: 1.07, registered: '1 hour' };
  private readonly closedText = 'MiniGame.ClosedText';

  constructor(
    isNewUser: boolean,
    private readonly rewards: MiniGameRewards,
  ) {
    // Two seconds in debug mode let the lock be tried out without waiting a day.
    const interval = parseInterval(mirvane.config.debugMode ? '2 seconds' : '1 day');
    super({ isNewUser, interval, serverTaskName: 'bonuses' });
  }

  protected override initializeForNewUser(): void {
    this.locked = false;
    // A new player does not wait: the game is open from this moment.
    this.when = host.now();
  }

  protected override resetUnlockCountdown(): void {
    super.resetUnlockCountdown();
    // The push is due after the time left until the next opening, so when is read after the
    // parent's reset has run.
    mirvane.localPushes?.sendPush(localPushTypes.MINI_GAME, this.when - host.now());
  }

  /** A network has told who the player is. */
  refreshItems(): void {}

  /** The player has come far enough. */
  isReached(): boolean {
    return mirvane.user.checkAvailable(MiniGame.AVAILABLE);
  }

  isAvailable(): boolean {
    return this.isReached() && !this.locked;
  }

  /** While it is locked. */
  getTimer(): CountDown | undefined {
    return this.locked ? this.countdown : undefined;
  }

  getReward(): RewardMap {
    const { MiniGame: regular, MiniGameBeginner: beginner, MiniGameNovice: novice } = this.rewards;
    const { episode } = mirvane.user;
    // Episodes up to 1 use the beginner list, 2 and 3 the novice one, later ones the regular. A
    // list that is missing or empty gives way to the regular one too.
    const own = episode <= 1 ? beginner : episode <= 3 ? novice : undefined;
    const list = own?.length ? own : regular;
    return prepareRewardByRich(Random.mathChoose(list)!);
  }

  openWindow(done: () => void): void {
    if (this.locked) {
      mirvane.notification.create(this.closedText);
      // The caller's chain must go on even though no window opens.
      done();
      return;
    }
    // The daily task counts the opening of the window, not the taking of a box.
    mirvane.dailyTasks.addProgress('PLAY_MINI_GAME');
    mirvane.meta.openWindow(done, () => new MiniGameWindow(this, this.getReward()).open());
  }
}
