import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { playLevels, startLevels, TestLevel } from '../../../test/levels.ts';
import { type PageStorage, usePageStorage } from '../../../test/pageStorage.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { mirvane } from '../../mirvane.ts';
import { boosterTypes } from '../boosters/boosterTypes.ts';
import { Lantern } from '../lantern/Lantern.ts';

let storage: PageStorage;

beforeEach(() => {
  storage = playLevels();
});

afterEach(() => vi.unstubAllGlobals());

const look = () => {
  const { boosters, lives, user } = mirvane;
  return {
    ...{ level: user.level, lives: lives.amount, gold: user.gold },
    ...{ lantern: Lantern.Get()!.getCurrentStreak(), boosters: boosters!.getAmount(boosterTypes.CELL) },
  };
};

it.each([
  ['was won', 'win', { level: 9, lives: 5, gold: 415, lantern: 2, boosters: 3 }],
  ['was lost', 'lose', { level: 8, lives: 4, gold: 400, lantern: 0, boosters: 2 }],
  ['was left before it counted', 'giveUp', { level: 8, lives: 5, gold: 400, lantern: 1, boosters: 2 }],
  ['had no end', undefined, { level: 8, lives: 4, gold: 400, lantern: 0, boosters: 2 }],
] as const)(
  'keeps what a level brings and costs when the page closes right after it %s',
  async (_how, end, expected) => {
    DataLoader.flushAll();
    const game = new TestLevel().begin();
    game.addGoldReward(5);
    game.rewards.boosters = { [boosterTypes.CELL]: 1 };
    if (end) game[end]();
    else DataLoader.flushAll();
    // The first end holds.
    if (end) game.lose();
    await Promise.resolve();
    const kept = { ...storage } as unknown as Record<string, string>;
    DataLoader.flushAll();
    usePageStorage(kept);
    startLevels();
    expect(look()).toEqual(expected);
  },
);
