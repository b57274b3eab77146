import type { LevelGame } from './LevelGame.ts';

/** The level that is played, for whoever outlives it. What belongs to a game holds that game itself. */
export const runningLevel: { game?: LevelGame } = {};
