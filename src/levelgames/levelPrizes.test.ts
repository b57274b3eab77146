/*
 * Plays games of several types and projects one after another and checks that the prize tables in
 * the rewards configuration then hold what the running game gives. The tables are module-wide and
 * changed by each game that is played, so a case starts from what the one before it has left.
 * Prizes are also turned into rewards, which shows that they have an amount or a time and that
 * their boosters belong to the game.
 */
import { expect, it } from 'vitest';
import { playLevels } from '../../test/levels.ts';
import { missionTypes } from '../framework/core/missionTypes.ts';
import { RewardsConfig } from '../framework/rewards/RewardsConfig.ts';
import { type RewardMap, RewardsList } from '../framework/rewards/RewardsList.ts';
import type { Mirvane } from '../mirvane.ts';
import { mirvane } from '../mirvane.ts';
import { listBoosterBeforeIds, listBoosterIds } from './boosters/boosterTable.ts';
import { CupsConfig } from './cups/CupsConfig.ts';
import { prepareRewardByRich } from './way/prepareRewardByRich.ts';

/**
 * Taken once, when the module loads. The arrays among them are refilled in place and therefore
 * show the prizes of the latest game, while Packs and Subscription are replaced as whole values:
 * these two names keep what was there before, and the current ones have to be read from
 * RewardsConfig.
 */
const { Packs, Subscription, Tournament, DailyCup, WeeklyCup, ...others } = RewardsConfig;
const { MiniGame, MiniGameBeginner, MiniGameNovice, DailyTask, TreasureSearch, StickersCollection } = others;
const lists = { MiniGame, MiniGameBeginner, MiniGameNovice, TreasureSearch, StickersCollection };

type Game = Partial<Mirvane['config']>;

it.each<[Game, best: RewardMap]>([
  [{ type: 'board', name: 'quendal' }, { gold: 400 }],
  [
    { type: 'match3', name: 'brastow' },
    { boosters: { 5: 5, 6: 5, 7: 5 }, unlimitedLives: '1 day' },
  ],
  [
    { type: 'solitaire', name: 'sornel' },
    { boosters: { 10: 5, 11: 5, 12: 5 }, unlimitedLives: '1 day' },
  ],
  [
    { type: 'differences', name: 'lumiset' },
    { boosters: { 8: 5, 9: 5 }, unlimitedLives: '1 day' },
  ],
  [{ type: 'board', name: 'varnoth' }, { gold: 400 }],
  [
    { type: 'board', name: 'kepsile', subtype: 'stacks' },
    { boosters: { 13: 5, 14: 5, 15: 5 }, unlimitedLives: '1 day' },
  ],
  [{ type: 'tile3', name: 'orbelin' }, { gold: 400 }],
])('%o gives on every occasion what its player can use', (game, best) => {
  playLevels(game);
  expect(DailyCup[0]).toEqual(best);
  const places = [Tournament.places, DailyCup, RewardsConfig.Packs, ...DailyTask];
  // One level of nesting is removed, which turns the lists into single prizes; an empty list adds
  // nothing. Subscription is one map and no list, so the loop adds it apart.
  const maps = [...places, ...Object.values(lists), WeeklyCup].flat();
  const usable = [...listBoosterIds(), ...listBoosterBeforeIds()].map(String);
  for (const map of [...maps, RewardsConfig.Subscription]) {
    const rewards = new RewardsList(prepareRewardByRich(map)).listRewards();
    expect(rewards.length).toBeGreaterThan(0);
    for (const { type, value } of rewards) {
      expect(value.amount ?? value.time, `${type} of ${JSON.stringify(map)}`).toBeGreaterThan(0);
      if (type === 'boosters') expect(usable).toContain(value.id);
    }
  }
  expect([Tournament.places, DailyTask, DailyCup].map(({ length }) => length)).toEqual([5, 6, 10]);
  // Compares with the packs from before any game was played: their prizes change but their number
  // must not.
  expect(RewardsConfig.Packs).toHaveLength(Packs.length);
  expect(RewardsConfig.Subscription).not.toEqual(Subscription);
});

it('cups, tournaments and small games have the prizes of the game that is played', () => {
  // This game fits two rows, that of its type and that of its name. The expected 300 gold with an
  // hour of lives comes from the later row, that of the name.
  playLevels({ type: 'match3', name: 'varnoth' });
  expect(CupsConfig.TYPES.weekly.rewards[0]).toEqual({ gold: 3000 });
  const prizeOf = (type: number) => mirvane.missions.get(type)!.prize![0];
  expect([missionTypes.TYPE_COMBO, missionTypes.TYPE_TREASURE_SEARCH].map(prizeOf)).toEqual([
    { gold: 300, unlimitedLives: '1 hour' },
    { unlimitedLives: '12 hours' },
  ]);
});
