/*
 * Watches the player's experience, tells when it is enough for the next level, and moves the
 * player there on request. After `start`, each change of experience calls `onChangeExp` and is
 * then compared with the threshold. Reaching it changes nothing yet: `onLevelUp` only announces
 * it, and the level rises in `moveToNextLevel`, which `advanceUnseen` calls too. Level and
 * experience are kept in `mirvane.user`, not here.
 */
import { EVENTS } from '../../boot/base/events.ts';
import { logEvent } from '../../boot/logEvent.ts';
import type { Subscription } from '../../engine/EventEmitter.ts';
import { RewardsList } from '../../framework/rewards/RewardsList.ts';
import { getLevelThreshold, LEVEL_THRESHOLDS } from '../../levels/levelThresholds.ts';
import { mirvane } from '../../mirvane.ts';

/**
 * Highest first, since the first row whose `from` is not above the level wins: level 4 gets the
 * row from 3. Without the row from 1 a new player's level would find none.
 */
const PRIZES: readonly { from: number; prize: Readonly<Record<string, number>> }[] = [
  { from: 9, prize: { coins: 150, rubies: 10, energy: 100 } },
  { from: 6, prize: { coins: 100, rubies: 5, energy: 50 } },
  { from: 3, prize: { coins: 50, rubies: 10, energy: 30 } },
  { from: 2, prize: { coins: 50, rubies: 5, energy: 25 } },
  { from: 1, prize: { coins: 150, rubies: 5 } },
];

const { GENERAL, STATS, TARGET_FOR_BUYING } = EVENTS;
/** Players who get so far within so many days. */
const CONVERSIONS = [
  { level: 6, days: 2 },
  { level: 7, days: 7 },
];

/** Turns the player's experience into levels. The game counts them from 1, the player's record from 0. */
export class GameLevel {
  static readonly THRESHOLD = LEVEL_THRESHOLDS;
  onChangeValue: () => void = () => {};
  onChangeExp: () => void = () => {};
  /** The next level is due. */
  onLevelUp: () => void = () => {};

  private subscription: Subscription | undefined;

  start(): this {
    this.subscription = mirvane.user.on('changeExp', () => this.handleExp());
    return this;
  }

  destructor(): void {
    this.subscription?.clear();
  }

  private handleExp(): void {
    this.onChangeExp();
    this.checkLevelUp();
  }

  getLevel(): number {
    return mirvane.user.level + 1;
  }

  getNextLevel(): number {
    return this.getLevel() + 1;
  }

  static nextLevelThreshold(): number {
    return getLevelThreshold(mirvane.user.level);
  }

  checkLevelUp(): void {
    const { travelBook, user } = mirvane;
    // Exactly the threshold is enough. Away from the main page nothing is announced, and the
    // experience stays as it is for a later check.
    if (user.exp >= GameLevel.nextLevelThreshold() && travelBook.getCurrentPage().isMain()) this.onLevelUp();
  }

  /** The level that the player has earned begins; experience beyond it stays. */
  moveToNextLevel(hash?: string): void {
    const { user } = mirvane;
    // Worked out before `level` rises, because the threshold depends on it: 130 points at a
    // threshold of 100 leave 30.
    const exp = user.exp - GameLevel.nextLevelThreshold();
    user.level++;
    user.setExp(exp, true);
    this.onChangeValue();
    user.onChangeExp();
    user.trigger('incLevel');
    reportLevel(user.level, hash);
  }

  /** Without its window the next level begins all the same, and its prize is given. */
  advanceUnseen(hash?: string): void {
    // The prize is that of the level that ends, so it is taken before the move. From level 2 it
    // holds 5 rubies; asked for afterwards, it would come from the row of level 3 with 10.
    const prize = new RewardsList(this.levelUpPrize());
    this.moveToNextLevel(hash);
    prize.receiveUnseen();
  }

  levelUpPrize(): Readonly<Record<string, number>> {
    return PRIZES.find(({ from }) => this.getLevel() >= from)!.prize;
  }
}

/**
 * Here `level` is the record after it has risen, which equals the number of levels finished: 1
 * means that the first has just ended.
 */
function reportLevel(level: number, hash: string | undefined): void {
  const { user } = mirvane;
  const day = user.getDaysSinceRegistration();
  if (level === 1 && day === 0) user.reportRetention();
  logEvent(STATS.LEVEL_FINISH, { hash });
  logEvent(STATS.UNIQUE_FINISH, { hash });
  const goal = CONVERSIONS.find((conversion) => conversion.level === level && day <= conversion.days);
  if (goal) logEvent(`${STATS.GAME_LEVEL_CONVERSION_DAYS}${goal.days}`);
  if (level === 3) logEvent(GENERAL.TUTORIAL_COMPLETE);
  const reached = (TARGET_FOR_BUYING as Record<string, string>)[`BASE_REACH_${level}`];
  if (reached) logEvent(reached);
  if (level >= 5) logEvent(TARGET_FOR_BUYING.BASE_PLAY_WATCH);
  if (level >= 6) logEvent(GENERAL.LEVEL_UP, { level });
}
