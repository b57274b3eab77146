/*
 * Plays both small games through real missions and checks what they spend, count and pay. Currency
 * comes in through the mission logic's processEvent, the game spends it, and the outcome is read
 * from the mission.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { useTestClock } from '../../../test/clock.ts';
import { useServices } from '../../../test/services.ts';
import { Mission } from '../../features/missions/Mission.ts';
import type { MissionRecord } from '../../features/missions/MissionRecord.ts';
import { missionTypes } from '../../framework/core/missionTypes.ts';
import { Timeouts } from '../../framework/ui/time/Timeouts.ts';
import { mirvane } from '../../mirvane.ts';
import { StickersCollection, StickersCollectionLogic } from './StickersCollection.ts';
import { TreasureSearch, TreasureSearchMissionLogic } from './TreasureSearch.ts';

/**
 * Each move costs 1, which makes the expected currency easy to follow: what came in less the moves
 * made.
 */
const common = { duration: '3 days', minigame: { price: 1 }, prize: [{ gold: 100 }] };
const treasure: MissionRecord = {
  ...{ ...common, type: missionTypes.TYPE_TREASURE_SEARCH, name: 'TreasureSearch' },
  logic: TreasureSearchMissionLogic,
};
const stickers: MissionRecord = {
  ...{ ...common, type: missionTypes.TYPE_STICKERS_COLLECTION, name: 'StickersCollection' },
  ...{ startCurrency: 0, logic: StickersCollectionLogic },
};

// The clock, the services and the timeouts are set anew for each test, and save does nothing, so
// no test leaves state behind in storage.
beforeEach(() => {
  useTestClock();
  useServices('ravave', { timeouts: new Timeouts() });
  Object.assign(mirvane.missionManager, { save() {} });
});

/**
 * Opens the first cell, row by row, whose element is wanted. The field is read from the mission's
 * details on each call, so cells changed by an earlier dig are seen. Some cell must match:
 * otherwise findIndex gives -1 and the lookup of the row throws.
 */
const dig = (game: TreasureSearch, isWanted: (element: string) => boolean) => {
  const { field } = game.mission.details as { field: string[][] };
  const row = field.findIndex((line) => line.some(isWanted));
  game.open(field[row]!.findIndex(isWanted), row);
};

it('finds four treasures for a shovel each, also after a restart', () => {
  const mission = new Mission(treasure).start(true);
  const game = new TreasureSearch(mission);
  const refused = vi.fn();
  game.on('noCurrency', refused);
  dig(game, (element) => element === 'e');
  dig(game, (element) => element === 'o');
  expect([mission.currency, refused.mock.calls.length]).toEqual([0, 0]);
  dig(game, (element) => element === 'g');
  // The two digs before used up the starting currency, so this one is refused: the event fires
  // once and no treasure is counted.
  expect([mission.result, refused.mock.calls.length]).toEqual([0, 1]);

  mission.logic!.processEvent!({ amount: 9 });
  for (let i = 0; i < 3; i++) dig(game, (element) => element === 'g');
  // The save is cloned so that the restarted mission shares no objects with the first. The sums
  // run on across the restart: 9 came in and 3 + 1 digs were paid, which leaves 5, and 4 treasures
  // are found.
  const again = new Mission(treasure, structuredClone(mission.save())).start(false);
  const later = new TreasureSearch(again);
  dig(later, (element) => element === 'g');
  expect([again.result, again.currency, again.isCompleted(), again.getPrize()]).toEqual([
    ...[4, 5, true],
    { gold: 100 },
  ]);
});

it('glues all stickers in hand into the album, until it is full', () => {
  const mission = new Mission(stickers).start(true);
  // Readiness must be asked before the album opens, because opening it spends the currency in
  // hand.
  const glue = (amount: number) => {
    mission.logic!.processEvent!({ amount });
    const isReady = mission.logic!.isMinigameReadyToFinish!();
    new StickersCollection(mission).open();
    return [isReady, mission.currency, mission.result, mission.isCompleted()];
  };
  expect(glue(0)).toEqual([false, 0, 0, false]);
  expect(glue(20)).toEqual([false, 0, 20, false]);
  // 20 stickers are glued already, so 7 more bring the album to 27 and complete it.
  expect(glue(7)).toEqual([true, 0, 27, true]);
});
