import type { Subscription } from '../../engine/EventEmitter.ts';
import { getLevelThreshold, LEVEL_THRESHOLDS } from '../../levels/levelThresholds.ts';
import { mirvane } from '../../mirvane.ts';

const PRIZES: readonly { from: number; prize: Readonly<Record<string, number>> }[] = [
  { from: 9, prize: { coins: 150, rubies: 10, energy: 100 } },
  { from: 6, prize: { coins: 100, rubies: 5, energy: 50 } },
  { from: 3, prize: { coins: 50, rubies: 10, energy: 30 } },
  { from: 2, prize: { coins: 50, rubies: 5, energy: 25 } },
  { from: 1, prize: { coins: 150, rubies: 5 } },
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
    if (user.exp >= GameLevel.nextLevelThreshold() && travelBook.getCurrentPage().isMain()) this.onLevelUp();
  }

  levelUpPrize(): Readonly<Record<string, number>> {
    return PRIZES.find(({ from }) => this.getLevel() >= from)!.prize;
  }
}
