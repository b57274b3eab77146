/*
 * Checks what a level costs and brings: lives, gold, boosters and the lantern's streak, over every
 * way in which it can end. Many tests close the page by copying the storage and starting the
 * client anew from the copy, so that just what was really written survives. Others pass saves
 * between devices through `CustomSyncers`, or move the clock to let lives grow back. A level
 * counts as played once `storeSave` was called; until then leaving it is free.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { type TestClock, useTestClock } from '../../../test/clock.ts';
import { findLevel, playLevels, startLevels, TestLevel } from '../../../test/levels.ts';
import { type PageStorage, usePageStorage } from '../../../test/pageStorage.ts';
import { Environment } from '../../boot/Environment.ts';
import { ONE_MINUTE } from '../../engine/util/intervals.ts';
import { CustomSyncers } from '../../features/sync/CustomSyncers.ts';
import { SyncIn } from '../../features/sync/SyncIn.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { Episode } from '../../levels/Episode.ts';
import { GameBase } from '../../levels/game/GameBase.ts';
import { GameSaver } from '../../levels/game/GameSaver.ts';
import { mirvane } from '../../mirvane.ts';
import type { BaseBoosterBefore } from '../boosters/before/BaseBoosterBefore.ts';
import { boosterTypes } from '../boosters/boosterTypes.ts';
import { Lantern } from '../lantern/Lantern.ts';
import type { WordGame } from './LevelGameParts.ts';
import { lacksLife } from './levelLives.ts';
import { runningLevel } from './runningLevel.ts';

let storage: PageStorage;

beforeEach(() => {
  storage = playLevels();
});

// The running game outlives a test because it belongs to the module, so it is cleared by hand.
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

// The player starts with 400 gold. A win brings the 5 added below and 10 for the level itself,
// hence 415. The streak of 1 is at stake from the beginning: a win makes it 2, leaving in time
// gives it back, and a page closed in the middle loses it.
it.each([
  ['was won', 'win', { level: 9, lives: 5, gold: 415, lantern: 2, boosters: 3 }],
  ['was lost', 'lose', { level: 8, lives: 4, gold: 400, lantern: 0, boosters: 2 }],
  ['was left before it counted', 'giveUp', { level: 8, lives: 5, gold: 400, lantern: 1, boosters: 2 }],
  ['had begun', undefined, { level: 8, lives: 5, gold: 400, lantern: 0, boosters: 2 }],
  ['was played, and had no end', 'storeSave', { level: 8, lives: 4, gold: 400, lantern: 0, boosters: 2 }],
] as const)(
  'keeps what a level brings and costs when the page closes right after it %s',
  async (_how, end, expected) => {
    DataLoader.flushAll();
    const game = new TestLevel().begin();
    game.addGoldReward(5);
    game.rewards.boosters = { [boosterTypes.CELL]: 1 };
    if (end) game[end]();
    // The first end holds.
    if (end && end !== 'storeSave') game.lose();
    else DataLoader.flushAll();
    await Promise.resolve();
    // The copy is the storage as the closing page leaves it. The flush after it sends late writes
    // to the old storage, so they cannot leak into the copy that the new client reads.
    const kept = { ...storage } as unknown as Record<string, string>;
    DataLoader.flushAll();
    usePageStorage(kept);
    startLevels();
    expect(look()).toEqual(expected);
  },
);

/** The page is closed and opened again. */
function reopen(): void {
  DataLoader.flushAll();
  usePageStorage({ ...storage } as unknown as Record<string, string>);
  startLevels();
}

it('keeps a level of the cup apart from the same one on the player’s way', () => {
  const { DAILYCUP } = Episode.Types;
  const game = new TestLevel().begin();
  game.storeSave();
  const { episodeNo, levelNo } = game.level;
  const cups = new Episode(episodeNo, levelNo, { type: DAILYCUP }).getLevel(levelNo)!;
  // Episode and number are the same and just the type differs, so the store key has to contain the
  // type, or the cup would resume the other level's save.
  expect([findLevel(), cups].map((level) => GameSaver.load(GameBase.getStoreKey(level)))).toEqual([
    expect.anything(),
    undefined,
  ]);
});

const ENDS = ['win', 'lose', 'giveUp'] as const;

// The numbers stand in the order of `ENDS`: won, lost, left. With 5 lives and 3 given meanwhile,
// the beginning takes one (4), the gift makes 7, and a win or leaving returns the one: 8, 7, 8. A
// life that grew back during the level must not add to the one returned, so a win still ends at 5,
// and a loss still costs one.
it.each([
  ['as usual', 5, () => {}, [5, 4, 5]],
  ['with more lives than come back by themselves', 7, () => {}, [7, 6, 7]],
  ['without any', 0, () => {}, [0, 0, 0]],
  ['and is given some meanwhile', 5, () => mirvane.lives.give(3), [8, 7, 8]],
  ['and has his life back by himself', 5, (clock) => clock.advance(31 * ONE_MINUTE), [5, 4, 5]],
  ['and buys as many as come back by themselves', 1, () => mirvane.lives.give(5), [6, 5, 6]],
  [
    ...(['and buys some when his life has come back', 5] as const),
    (clock) => {
      clock.advance(31 * ONE_MINUTE);
      mirvane.lives.give(3);
    },
    [8, 7, 8],
  ],
  ['before unlimited lives', 5, () => mirvane.unlimitedLives.buy('1 hour'), [5, 5, 5]],
] as [string, number, (clock: TestClock) => void, number[]][])(
  'has the right lives after a level that he begins %s',
  (_how, lives, meanwhile, expected) => {
    const after = ENDS.map((end) => {
      // Each end needs its own fresh player, or the lives of one would carry over to the next.
      playLevels();
      const clock = useTestClock();
      mirvane.lives.setAmount(lives);
      const game = new TestLevel().begin();
      meanwhile(clock);
      game[end]();
      return mirvane.lives.amount;
    });
    expect(after).toEqual(expected);
  },
);

it('a level that was begun under unlimited lives costs none', () => {
  const clock = useTestClock();
  const { lives, unlimitedLives } = mirvane;
  const after = ENDS.map((end) => {
    unlimitedLives.buy('1 minute');
    lives.setAmount(3);
    const game = new TestLevel().begin();
    // The unlimited minute is over before the end. What counts is the beginning: no life was taken
    // then, so a loss takes none now and a win returns none.
    clock.advance(2 * ONE_MINUTE);
    game[end]();
    return lives.amount;
  });
  expect(after).toEqual([3, 3, 3]);
});

it('goes on with a level that was paid for, until it is left', () => {
  mirvane.lives.setAmount(1);
  new TestLevel().begin().storeSave();
  reopen();
  const { lives } = mirvane;
  // The last life is already in the saved level, so the player may go on with 0 lives.
  expect([lives.amount, lacksLife(findLevel())]).toEqual([0, false]);
  lives.give(5);
  const game = new TestLevel().begin();
  game.giveUp();
  game.stop();
  // Five were given and the resumed level took none; leaving returns its life, which makes 6.
  // `stop` after `giveUp` must not return it a second time. The next level is a new one and takes
  // its own.
  expect(lives.amount).toBe(6);
  new TestLevel().begin();
  expect(lives.amount).toBe(5);
});

it('gives back no more lives than were taken, when several levels wait for their end', () => {
  const clock = useTestClock();
  const { lives } = mirvane;
  const { episodeNo, levelNo } = findLevel();
  const cup = new Episode(episodeNo, levelNo, { type: Episode.Types.DAILYCUP }).getLevel(levelNo)!;
  for (const level of [findLevel(), cup]) new TestLevel({}, {}, level).begin().storeSave();
  expect(lives.amount).toBe(3);
  clock.advance(31 * ONE_MINUTE);
  const after = [findLevel(), cup].map((level) => {
    new TestLevel({}, {}, level).begin().win();
    return lives.amount;
  });
  // Both levels took a life, 5 to 3, and time has passed for some to grow back. The two wins
  // together must not lift the player above the 5 he had.
  expect(after).toEqual([5, 5]);
});

it('finds the life in a level that was stored before lives knew of it', () => {
  new TestLevel().begin().storeSave();
  const { lives } = mirvane;
  lives.updateInfo({ a: 2 });
  new TestLevel().begin().win();
  // The count is overwritten with 2 after the level was saved. The win still returns the life that
  // the saved level holds, and makes it 3.
  expect(lives.amount).toBe(3);
});

it('gives back boosters and gold to whoever leaves before he has played', () => {
  const own = () => [mirvane.boosters!.getAmount(boosterTypes.MOVES), mirvane.user.gold];
  const begin = () => {
    const booster = mirvane.boosters!.getBoosterById(boosterTypes.MOVES) as BaseBoosterBefore;
    const game = new TestLevel({}, { boostersBefore: [booster] }).begin();
    mirvane.boosters!.onGameStarted(game);
    booster.execute();
    mirvane.user.spendHard('tactical_extend', 50);
    // Spending alone does not tell the game what to give back; the gold has to be entered in its
    // stake as well.
    game.stake.addGold(50);
    return game;
  };
  const before = own();
  begin();
  expect(own()).toEqual([1, 350]);
  // The game was not saved as played, so a closed page gives back the booster and the 50 gold,
  // just as `giveUp` does below.
  reopen();
  expect(own()).toEqual(before);
  const game = begin();
  expect(game.stillNoPenalty()).toBe(true);
  game.giveUp();
  expect(own()).toEqual(before);
  const played = begin();
  played.storeSave();
  played.giveUp();
  // After `storeSave` the stake is lost, even if the player leaves at once.
  expect(own()).toEqual([1, 350]);
});

it('sends the save of the level that the player has come to, and takes it back', () => {
  const { games } = CustomSyncers.extractors;
  const game = new TestLevel().begin();
  game.addGoldReward(7);
  game.storeSave();
  const sent = games!();
  // 7 were added and 10 belong to the level.
  expect(sent).toMatchObject({ episode: 1, level: 8, rewards: { gold: 17 } });
  GameSaver.reset();
  expect(games!()).toEqual({});
  CustomSyncers.importerData.games!(sent as never);
  const resumed = new TestLevel().begin();
  expect(resumed.rewards.gold).toBe(17);
  resumed.lose();
  const over = games!();
  // The old save arrives once more, followed by the word that the level is over. The later one
  // must win, or a lost level could be resumed with its 17 gold.
  CustomSyncers.importerData.games!(sent as never);
  CustomSyncers.importerData.games!(over as never);
  expect(new TestLevel().begin().rewards.gold).not.toBe(17);
});

it('forgets how far it was in a level when another device has won it', () => {
  const game = new TestLevel().begin();
  game.addGoldReward(7);
  game.storeSave();
  DataLoader.flushAll();
  // This is the device that stays behind: its storage is copied before the win, so it still has
  // the level half played.
  const left = { ...storage } as unknown as Record<string, string>;
  game.win();
  const { users, games } = CustomSyncers.extractors;
  const won = { users: users!(), games: games!() };
  DataLoader.flushAll();
  usePageStorage(left);
  startLevels();
  new SyncIn().process(won, () => {});
  expect(look()).toMatchObject({ level: 9, gold: 417 });
  const played = new TestLevel({}, {}, new Episode(1).getLevel(8)).begin();
  played.win();
  // Level 8 was won already, and its gold came with the sync: 400 and 17. Playing it again must
  // not pay from the old save.
  expect(mirvane.user.gold).toBe(417);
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
  // The entries run in order and share one count. During a level a save is held back until the
  // minute is over (2), and the next one is held back again (2). The end sends what waits (3), and
  // afterwards each save is sent at once (4).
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
  // 50 seconds for two words make 25 for each. A level without an end teaches nothing and leaves
  // 15; the won one moves it a tenth of the way towards 25, to 16.
  expect([play(false), play(true)]).toEqual([15, 16]);
});
