/*
 * Checks which way out Boatswain.decideNext picks after a victory. A table sets the kind of game,
 * the level and what surrounds it, then compares the answer with the expected one.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { findLevel, playLevels } from '../../../test/levels.ts';
import type { MainObjects } from '../../framework/core/mainObject.ts';
import { Episode } from '../../levels/Episode.ts';
import { mirvane } from '../../mirvane.ts';
import { levelPlot } from '../way/levelPlot.ts';
import { Boatswain } from './Boatswain.ts';

afterEach(() => vi.unstubAllGlobals());

it('leads home from a cup’s level that was won', () => {
  playLevels();
  const level = new Episode(1, 3, { type: Episode.Types.DAILYCUP }).getLevel(3)!;
  expect(new Boatswain(level).decideNext()).toBe('exit');
});

/**
 * A piece of furniture costs 3 and the level brought 2 stars. With 4 stars the player had 2
 * before, too few, so he goes home; with 6 he already had 4, and with 2 he still cannot pay, so
 * both lead to the next level.
 */
const homeWith = (stars: number) => ({
  isCompleted: () => false,
  ...{ stars, amountLevelStars: () => 2 },
  getFurnitureToUpgrade: () => ({ getInfo: () => ({ cost: 3 }) }),
});

it.each([
  ['on the way', 'hose', 8, {}, 'next'],
  ['at the end of an episode', 'hose', 14, {}, 'exit'],
  ['with a full chest of stars', 'hose', 8, { hose: { isStarChestFull: () => true } }, 'exit'],
  ['before somebody talks', 'hose', 8, { talks: { finishLevel23: { dialogue: [] } } }, 'exit'],
  ['with enough stars at last', 'homefix', 8, { home: homeWith(4) }, 'exit'],
  ['with enough stars as before', 'homefix', 8, { home: homeWith(6) }, 'next'],
  ['without enough stars', 'homefix', 8, { home: homeWith(2) }, 'next'],
  ['on a level that was passed before', 'hose', 3, { playedAgain: true }, 'replay'],
] as const)('knows what follows a victory %s', (_where, meta, level, around, expected) => {
  playLevels({ meta }, level);
  const played = findLevel();
  const { forces, user } = mirvane;
  // Forces would answer "exit" before the reasons to stay are asked, so they are silenced here.
  forces.checkMainForces = () => false;
  levelPlot.talks = 'talks' in around ? around.talks : {};
  // With the player at level 8, level 3 is no longer his current one, and "replay" is decided
  // before any reason to stay is looked at.
  if ('playedAgain' in around) user.level = 8;
  else mirvane.mainObjects = around as unknown as MainObjects;
  expect(new Boatswain(played).decideNext()).toBe(expected);
});
