/*
 * Buys the player unlimited lives at startup or when the game is shown, provided the game has
 * lives, he is still in episode 0 and no entry of lives.getInfo() holds a grant yet.
 */
import { ONSHOW_OR_STARTUP } from '../../levels/placements/moments.ts';
import { of, type Placement } from '../../levels/placements/Placement.ts';
import { mirvane } from '../../mirvane.ts';

/** Whoever begins plays for three hours without counting lives. */
export const newcomerPlacement: Record<string, Placement> = {
  unlimitedLivesStart: of('unlimitedLives', {
    type: ONSHOW_OR_STARTUP,
    filter: (lives) =>
      Boolean(mirvane.config.lives) &&
      mirvane.user.episode === 0 &&
      Object.values(lives.getInfo()).every((grant) => grant === undefined),
    action(lives) {
      lives.buy('3 hours');
      mirvane.lives.onBuyUnlimitedLivesListener();
    },
  }),
};
