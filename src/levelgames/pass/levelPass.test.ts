/*
 * Plays three levels to victory, restarts the game from its saved data and checks that the level
 * pass kept its progress and pays out its boosters.
 */
import { expect, it } from 'vitest';
import { playLevels, startLevels, TestLevel } from '../../../test/levels.ts';
import type { PassMissionLogic } from '../../features/missions/passes/PassMissionLogic.ts';
import { missionTypes } from '../../framework/core/missionTypes.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { RewardsList } from '../../framework/rewards/RewardsList.ts';
import { mirvane } from '../../mirvane.ts';
import { boosterTypes } from '../boosters/boosterTypes.ts';

const findPass = () => mirvane.missionManager.findByType(missionTypes.TYPE_LEVELPASS)!;

it('leads up with the stars of won levels, to boosters that the player keeps', () => {
  playLevels();
  mirvane.missionManager.add(missionTypes.TYPE_LEVELPASS);
  for (let level = 0; level < 3; level++) {
    new TestLevel().begin().win();
    mirvane.user.incLevel();
  }
  // Victory comes first.
  expect(mirvane.meta.isFocused()).toBe(false);
  // Everything is written and the game started anew, so the pass is looked up again afterwards
  // instead of being held from before.
  DataLoader.flushAll();
  startLevels();
  const pass = findPass().logic as PassMissionLogic;
  expect([pass.progress, pass.countAvailableRewards()]).toEqual([{ level: 2, progress: 1 }, 2]);
  const combos = mirvane.boosters!.getAmount(boosterTypes.COMBO);
  // Index 1 is the second row of the ladder, whose free reward is one COMBO. The premium reward of
  // the same row stays undefined, as no ticket was bought.
  new RewardsList(pass.takeLevelReward(1, false)!).receiveRewards();
  expect([mirvane.boosters!.getAmount(boosterTypes.COMBO) - combos, pass.takeLevelReward(1, true)]).toEqual([
    ...[1, undefined],
  ]);
});
