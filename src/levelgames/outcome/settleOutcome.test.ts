/*
 * Wins a word level with a competition and compares the order of what was recorded: once as a
 * plain race, once in a knockout where the duel's victory alone must not count yet.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { playLevels, TestLevel } from '../../../test/levels.ts';
import type { Competition } from '../../features/missions/competition/Competition.ts';
import type { MainObjects } from '../../framework/core/mainObject.ts';
import { mirvane } from '../../mirvane.ts';

afterEach(() => vi.unstubAllGlobals());

it.each([
  ['a race', undefined, ['multiplied', 'next level', 'tournament_level_place_2']],
  ['a duel that others follow', 'knockout', []],
])('counts %s that was won with words', (_what, regime, expected) => {
  playLevels({ type: 'board', meta: 'shortmeta', regime });
  const log: string[] = [];
  const shortmeta = {
    gamePlayed() {},
    multiplyRewards: () => log.push('multiplied'),
    incLevel: () => log.push('next level'),
  };
  mirvane.mainObjects = { shortmeta } as unknown as MainObjects;
  mirvane.eventLogger = { logEvent: (name: string) => log.push(name) } as typeof mirvane.eventLogger;
  mirvane.competitionPlayers.listPlayers = () => [];
  const game = new TestLevel().begin();
  // calcPlace counts from zero, so 1 is logged as place 2.
  game.competition = { calcPlace: () => 1, results: [], stop() {} } as unknown as Competition;
  // Drops what beginning the level has logged, so that only the victory is compared.
  log.length = 0;
  game.win();
  expect(log.filter((entry) => /^multi|^next|place/.test(entry))).toEqual(expected);
});
