/*
 * Checks what chests give, which rules apply to which player, and whether the odds told agree with
 * the draws. Chests are opened with a fixed seed, so a result can be repeated. The player and
 * families on mirvane are renewed before each test, which lets a test swap the player halfway.
 */
import { beforeEach, expect, test } from 'vitest';
import { Random } from '../../../framework/core/Random.ts';
import { mirvane } from '../../../mirvane.ts';
import { Families } from '../../families/Families.ts';
import { advancedPlayer, newPlayer } from '../../samplePlayers.ts';
import { installJourneyPrizes } from '../journeyPrizes.ts';
import { ChestListPrize } from './ChestListPrize.ts';
import { ListPrizeProb, ListPrizes, listPrize } from './chestPrizes.ts';

installJourneyPrizes();

beforeEach(() => {
  mirvane.families = new Families();
  mirvane.families.initialize();
  Object.assign(mirvane, advancedPlayer(mirvane.families));
});

/**
 * Seeds on each call, so two calls with equal arguments must give equal lists.
 */
const open = (code: string, stage: number, seed = 1) => {
  Random.seed(seed);
  return listPrize({ code, stage });
};

test('a chest holds what is certain and the same surprises for the same seed', () => {
  expect(open('treasure', 2)).toEqual(open('treasure', 2));
  for (let seed = 0; seed < 50; seed++) {
    const prizes = open('woodchest', 0, seed);
    // The certain units of a rule come before its bonus draws, so the three wood units lead the
    // list whatever the seed.
    expect(prizes.slice(0, 3)).toEqual(Array(3).fill({ code: 'wood', stage: 0 }));
    expect(prizes.length).toBeLessThanOrEqual(7);
    // Stages marked -1 take no part, not even in the surprises.
    expect(open('sacks', 1, seed).every(({ stage }) => stage === 0 || stage === 4)).toBe(true);
  }
});

test('each stage of a chest holds something', () => {
  const { families } = mirvane;
  const chests = families.codes.filter((code) => families.get(code)!.units[0]?.chest);
  // One set of rules for each stage of the chest's family; a missing chest fails here too, under
  // its code.
  for (const code of chests)
    expect(ChestListPrize.get(code), code).toHaveLength(families.get(code)!.units.length);
});

test('rules follow the player', () => {
  // The keys come in the order in which the rules are drawn, so these comparisons check the order
  // as well.
  const keys = (code: string, stage: number) => Object.keys(ListPrizes({ code, stage }));
  expect(keys('coinsplantchest', 2)).toEqual(['coinstree', 'rubies', 'coins', 'crystal']);
  expect(keys('seasonchest', 0)).toEqual(['season5']);
  expect(keys('freechest', 0)).toEqual(['fruit', 'coins', 'worker', 'heroitem', 'cinema']);
  // All heroes of the board are there: coins in place of their belongings.
  expect(ListPrizes({ code: 'hlgravechest', stage: 0 })).toMatchObject({
    hlgrave: { basic: [1] },
    coins: { basic: [2] },
  });

  Object.assign(mirvane, newPlayer(mirvane.families));
  expect(keys('freechest', 0)).toEqual(['fruit', 'coins', 'worker', 'heroitem']);
  expect(keys('seasonchest', 0)).toEqual(['wood']);
  expect(keys('hlgravechest', 0)).toEqual(['heroitem', 'hlgrave']);
  // The rule for hero items is listed, yet a draw from it may still give nothing.
  expect(open('hlgravechest', 0).every(({ code }) => code === 'hlgrave')).toBe(true);

  mirvane.progress.boardHasEnergy = () => false;
  expect(keys('seasack', 0)).toEqual(['seafruit']);
});

test('the odds shown are those of the draws', () => {
  const chest = { code: 'treasure', stage: 2 };
  const odds = ListPrizeProb(chest);
  expect([odds.minAmount, odds.maxAmount]).toEqual([11, 14]);
  expect(odds.types.reduce((sum, { prob }) => sum + prob, 0)).toBeCloseTo(100, 1);
  // Opens 2000 chests, each under its own seed, and pools their units.
  const drawn = Array.from({ length: 2000 }, (_, seed) => open('treasure', 2, seed * 7919)).flat();
  for (const { code, stage, prob } of odds.types) {
    const share = drawn.filter((prize) => prize.code === code && prize.stage === stage).length / drawn.length;
    // A precision of -1 allows a difference of less than 5 percentage points.
    expect(share * 100, `${code} ${stage}`).toBeCloseTo(prob, -1);
  }
});
