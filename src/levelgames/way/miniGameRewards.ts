import type { MiniGameRewards } from './MiniGame.ts';

/** Beginners learn what lives are worth before they need them. */
export const miniGameRewards: MiniGameRewards = {
  MiniGame: [{ gold: 20 }, { gold: 30 }, { gold: 10, unlimitedLives: '10 minutes' }],
  MiniGameBeginner: [{ gold: 20 }, { unlimitedLives: '15 minutes' }],
};
