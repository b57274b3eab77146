import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../framework/core/storage/DataLoaderTypes.ts';
import { runningLevel } from '../game/runningLevel.ts';

/** Hints that the player has used on his current level. */
export const gameHints = {
  getUsed(): number {
    return Number(DataLoader.load(DataLoaderTypes.LEVEL_HINTS)) || 0;
  },

  addHint(): void {
    this.save(this.getUsed() + 1);
  },

  reset(): void {
    this.save(0);
  },

  /** Those on other levels do not count. */
  save(amount: number): void {
    if (runningLevel.game?.level.isCurrentLevel()) DataLoader.save(DataLoaderTypes.LEVEL_HINTS, amount);
  },
};
