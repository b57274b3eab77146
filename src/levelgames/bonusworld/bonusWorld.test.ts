/*
 * Checks the bonus world through real missions: how levels count, when chests are given, that the
 * mission has an intent and how it comes and goes with its event. Closing the page is played by
 * storing a mission and making a new one from the result. The clock, levels and mission manager
 * are set up afresh before each test.
 */
import { beforeEach, expect, it } from 'vitest';
import { useTestClock } from '../../../test/clock.ts';
import { playLevels } from '../../../test/levels.ts';
import { startMissions } from '../../../test/missions.ts';
import { host } from '../../engine/host.ts';
import { ONE_DAY } from '../../engine/util/intervals.ts';
import { Mission } from '../../features/missions/Mission.ts';
import type { MissionTypeRow } from '../../features/missions/MissionRecord.ts';
import { missionTypes } from '../../framework/core/missionTypes.ts';
import { mirvane } from '../../mirvane.ts';
import type { BonusWorld } from './BonusWorld.ts';
import { BonusWorldLevel } from './BonusWorldLevel.ts';
import { BonusWorldMissionLogic } from './BonusWorldMissionLogic.ts';
import { bonusWorldMission } from './bonusWorldMission.ts';

const row: MissionTypeRow = {
  ...{ type: missionTypes.TYPE_BONUS_WORLD, name: 'BonusWorld', duration: '5 days', sideBarJson: false },
  logic: BonusWorldMissionLogic,
};

/** As it is read from what was stored. */
function enter(before?: BonusWorld): BonusWorld {
  // Cloned, so that the new mission shares no objects with the old one, just as if its data had
  // been read from storage.
  const stored = before && structuredClone(before.mission.save());
  // Without stored data the mission starts as a new one.
  const mission = new Mission(row, stored).start(!stored);
  return (mission.logic as BonusWorldMissionLogic).bonusWorld;
}

beforeEach(() => {
  playLevels();
  useTestClock();
  startMissions([row]);
});

it('a level counts when its turn has come, and stays the current one until the step is seen', () => {
  const world = enter();
  const types = () => [0, 1, 2].map((levelNo) => new BonusWorldLevel(world, levelNo).calcType());
  const { TYPE_PASSED, TYPE_CURRENT, TYPE_NOT_PASSED } = BonusWorldLevel;
  // Level 1 is refused because progress is 0, the first 0 counts, and the second is refused
  // because progress is then 1.
  for (const levelNo of [1, 0, 0]) world.onLevelPassed({ levelNo });
  // Progress is 1 by now, but the unseen step holds the map back by one.
  expect(types()).toEqual([TYPE_CURRENT, TYPE_NOT_PASSED, TYPE_NOT_PASSED]);
  world.animateChangeProgress();
  expect(types()).toEqual([TYPE_PASSED, TYPE_CURRENT, TYPE_NOT_PASSED]);
});

it('gives each chest once, whenever the page is closed', () => {
  let world = enter();
  const given: number[] = [];
  for (let levelNo = 0; levelNo < 15; levelNo++) {
    world.onLevelPassed({ levelNo });
    // Entered anew between winning and opening, so the chest has to be found from the stored
    // progress alone.
    world = enter(world);
    const step = world.getAvailableReward();
    if (!step) continue;
    given.push(step.level);
    world.markReceived(step);
    world = enter(world);
    // Entered anew once more: the mark must have been stored as well, or the same chest would be
    // given twice.
    expect(world.getAvailableReward()).toBeUndefined();
  }
  // A step's level is the number of levels passed, so the chest of 3 comes after levelNo 2, and
  // that of 15 after levelNo 14, the last.
  expect([given, world.isFinished()]).toEqual([[3, 8, 15], true]);
});

it('leads back to its map after a level of its own', () => {
  const manager = startMissions([row]);
  const mission = manager.add(row.type);
  expect(mirvane.missionManager.getMissionWithIntent()).toBe(mission);
});

it('comes once with its event, and goes on after the page was closed', () => {
  const day = (distance: number) => new Date(host.now() + distance * ONE_DAY).toISOString();
  // Began two days ago and has five to go, so the event runs throughout the test.
  const events = [{ features: ['bonusworld'], start: day(-2), finish: day(5) }];
  const begin = () => {
    const manager = startMissions([bonusWorldMission], events);
    manager.run();
    return manager;
  };
  Object.assign(mirvane.config, { name: 'brastow' });
  // The event alone does not bring the mission; it comes once the player's episode is raised
  // below.
  expect(begin().missions).toEqual([]);
  mirvane.user.episode = 6;
  begin().missions[0]!.update(2);
  const manager = begin();
  expect(manager.missions.map(({ result }) => result)).toEqual([2]);
  // Removed while its event still runs, and the same event must not bring it a second time.
  manager.remove(manager.missions[0]!);
  expect(begin().missions).toEqual([]);
});
