import type { BoardGame } from '../map2d/BoardGame.ts';

/** Through this the parts of a game reach the one that is running; there is none between scenes. */
export const Game: { currentGame?: BoardGame } = {};
