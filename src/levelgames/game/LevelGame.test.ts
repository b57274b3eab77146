import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { useTestClock } from '../../../test/clock.ts';
import { playLevels, startLevels, TestLevel } from '../../../test/levels.ts';
import { type PageStorage, usePageStorage } from '../../../test/pageStorage.ts';
import { Environment } from '../../boot/Environment.ts';
import { ONE_MINUTE } from '../../engine/util/intervals.ts';
import { CustomSyncers } from '../../features/sync/CustomSyncers.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { GameSaver } from '../../levels/game/GameSaver.ts';
import { mirvane } from '../../mirvane.ts';
import { boosterTypes } from '../boosters/boosterTypes.ts';
import { Lantern } from '../lantern/Lantern.ts';
import type { WordGame } from './LevelGameParts.ts';
import { runningLevel } from './runningLevel.ts';

let storage: PageStorage;

beforeEach(() => {
  storage = playLevels();
});

afterEach(() => {
  runningLevel.game = undefined;
  vi.unstubAllGlobals();
});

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

it('sends the save of the level that the player has come to, and takes it back', () => {
  const { games } = CustomSyncers.extractors;
  const game = new TestLevel().begin();
  game.addGoldReward(7);
  game.storeSave();
  const sent = games!();
  expect(sent).toMatchObject({ episode: 1, level: 8, rewards: { gold: 17 } });
  GameSaver.reset();
  expect(games!()).toEqual({});
  CustomSyncers.importerData.games!(sent as never);
  expect(new TestLevel().begin().rewards.gold).toBe(17);
});

it('sends missions once a minute while a level is played, and when it ends', () => {
  const clock = useTestClock();
  const addUpdateTask = vi.fn();
  Object.assign(mirvane, { synchronizer: { addUpdateTask }, environment: new Environment() });
  const count = () => addUpdateTask.mock.calls.filter(([key]) => key === 'missions').length;
  const after = (act: () => void) => {
    act();
    return count();
  };
  const save = () => mirvane.missionManager.save();
  expect(after(save)).toBe(1);
  const game = new TestLevel().begin();
  expect(after(save)).toBe(1);
  expect([
    after(() => clock.advance(ONE_MINUTE)),
    after(save),
    after(() => game.stop()),
    after(save),
  ]).toEqual([2, 2, 3, 4]);
});

it('learns from a level of words how fast the player is', () => {
  const clock = useTestClock();
  const words = { base: 'PLATE', words: ['PLATE', 'PLEA'] } as unknown as WordGame;
  const statistics = mirvane.competitionStatistics;
  const play = (isEnded: boolean) => {
    const game = new TestLevel({ words }).begin();
    clock.advance(50_000);
    if (isEnded) game.win();
    game.stop();
    return statistics.getBoardGameWordOpenByKeypadLengthTime(5);
  };
  expect([play(false), play(true)]).toEqual([15, 16]);
});
