/*
 * Checks the wardrobe logic through a real mission: how points become costumes, when a costume is
 * announced, how gifts are paid out and how the rest of a costume is bought. The helpers start the
 * missions and, for a reload, write the storage out and start again from it.
 */
import { beforeEach, expect, it } from 'vitest';
import { useTestClock } from '../../../test/clock.ts';
import { playLevels, startLevels } from '../../../test/levels.ts';
import { startMissions } from '../../../test/missions.ts';
import type { MissionTypeRow } from '../../features/missions/MissionRecord.ts';
import { missionTypes } from '../../framework/core/missionTypes.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { mirvane } from '../../mirvane.ts';
import { prices } from './costumes.ts';
import { WardRobeMissionLogic } from './WardRobeMissionLogic.ts';

const row: MissionTypeRow = {
  ...{ type: missionTypes.TYPE_WARDROBE, name: 'Wardrobe', duration: '5 days', sideBarJson: false },
  logic: WardRobeMissionLogic,
};

function dress(points = 0): WardRobeMissionLogic {
  const manager = startMissions([row]);
  // After a restart the mission may have been loaded already; adding it only when it is absent
  // keeps its saved state.
  const mission = manager.findByType(row.type) ?? manager.add(row.type);
  if (points) mission.update(points);
  return mission.logic as WardRobeMissionLogic;
}

function restart(): WardRobeMissionLogic {
  DataLoader.flushAll();
  startLevels();
  return dress();
}

beforeEach(() => {
  playLevels();
  useTestClock();
});

// The twelve costumes take 1 + 2 + 3 + 4 + 8 * 5 = 50 points. So 49 leaves the last one at 4 of 5,
// and points above 50 change nothing.
it.each([
  [0, { stage: 0, progress: 0 }],
  [7, { stage: 3, progress: 1 }],
  [49, { stage: 11, progress: 4 }],
  [50, { stage: 12, finished: true }],
  [70, { stage: 12, finished: true }],
])('%i points make this costume', (points, expected) => {
  expect(dress(points).getCurrentStage()).toEqual(expected);
});

// One point finishes the first costume beforehand, and that alone is not announced. The second
// needs 2 points, so the first event shows nothing and the next one shows costume 2.
it('shows a costume only when it is finished, and then keeps the player from the next level', () => {
  const logic = dress(1);
  const after = () => {
    logic.processEvent();
    return [logic.stageToShow, mirvane.missionManager.skipNext()];
  };
  expect([after(), after()]).toEqual([
    [undefined, false],
    [2, true],
  ]);
});

it('gives each gift once, though the page is closed before it or costumes are skipped', () => {
  let logic = dress(9);
  logic.processEvent();
  expect(logic.stageToShow).toBe(4);
  logic = restart();
  expect([logic.stageToShow, logic.receiveReward()]).toEqual([4, { gold: 100 }]);
  logic = restart();
  expect([logic.stageToShow, logic.receiveReward()]).toEqual([undefined, undefined]);
  // The gift at 4 was taken before, so the jump to 12 owes only those at 8 and 12: 300 + 500 =
  // 800.
  logic.reachStage(12);
  expect([logic.stageToShow, logic.receiveReward(), logic.receiveReward()]).toEqual([
    12,
    { gold: 800 },
    undefined,
  ]);
});

it('sells the rest of a costume to whoever can pay, for as long as its event runs', () => {
  const logic = dress(7);
  // Enough for exactly two purchases, so the second one fails because the event is over and not
  // for want of gold.
  mirvane.user.gold = prices[3]! + prices[4]!;
  expect(logic.buyRest(prices[3]!)).toBe(true);
  const bought = { stage: 4, progress: 0 };
  expect([logic.getCurrentStage(), logic.stageToShow, mirvane.user.gold]).toEqual([bought, 4, prices[4]]);
  logic.mission.complete();
  expect([logic.buyRest(prices[4]!), logic.getCurrentStage(), mirvane.user.gold]).toEqual([
    ...[false, bought, prices[4]],
  ]);
});
