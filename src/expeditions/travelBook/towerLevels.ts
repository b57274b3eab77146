/*
 * Lists the pass levels that both tower pages in `pages.ts` share, so a change here reaches both.
 * The first number rises from row to row, from 15 to 2100.
 */
import { level } from '../../features/missions/passes/passLevels.ts';

/**
 * The same last argument for all ten levels.
 */
const ENERGY = 20;

/** The passes of the short journeys. */
export const towerLevels = [
  level(15, ['worker', 0], ['worker', 1], ENERGY),
  level(45, ['sacks', 0], ['sacks', 1], ENERGY),
  level(100, ['wands', 0], ['wands', 2], ENERGY),
  level(210, ['coins', 2], ['rubies', 4], ENERGY),
  level(430, ['crystal', 0], ['crystal', 1, 2], ENERGY),
  level(900, ['treasure', 0], ['treasure', 2], ENERGY),
  level(1100, ['sacks', 1], ['sacks', 2], ENERGY),
  level(1300, ['herochest', 0], ['herochest', 1], ENERGY),
  level(1500, ['crystal', 1], ['crystal', 3], ENERGY),
  level(2100, ['herochest', 1], ['herochest', 2], ENERGY),
];
