import type { BoardGame } from '../map2d/BoardGame.ts';

/**
 * The running game, for scenes and for services that outlive a game; there is none between scenes. What belongs to a game
 * (its units, their components and views) holds that game itself.
 */
export const Game: { currentGame?: BoardGame } = {};
