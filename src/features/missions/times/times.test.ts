/*
 * Checks the calendar of the two timed missions and the sale of chests on a nearly full board. The
 * first test reopens the game day by day and notes which bonus is on. The second drives the real
 * window and its button, and compares gold and chests before and after room is made.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { startMissions } from '../../../../test/missions.ts';
import { TestPlayer } from '../../../../test/TestPlayer.ts';
import { showWindows } from '../../../../test/windows.ts';
import { ONE_DAY } from '../../../engine/util/intervals.ts';
import { missionTypes } from '../../../framework/core/missionTypes.ts';
import { DataLoader } from '../../../framework/core/storage/DataLoader.ts';
import { UseGoldButton } from '../../../framework/ui/buttons/UseGoldButton.ts';
import { mirvane } from '../../../mirvane.ts';
import { times } from '../types/times.ts';
import { ChestTimeMissionWindow } from './ChestTimeMissionWindow.ts';

const { TYPE_CHESTTIME, TYPE_BOOSTTIME } = missionTypes;
/**
 * The tests start just these two types, so other missions have no part in the results.
 */
const plenty = times.filter(({ type }) => type === TYPE_CHESTTIME || type === TYPE_BOOSTTIME);

let player: TestPlayer;
// The board has 12 slots and one chest in its corner, so the count of chests starts at 1.
beforeEach(() => {
  player = new TestPlayer({ rows: ['t.....', '......'], legend: { t: 'treasure_2' } });
});
afterEach(() => DataLoader.flushAll());

/** What is better than usual today. */
function lookAtDay(): string {
  vi.spyOn(mirvane.user, 'getFloatLevel').mockReturnValue(9.5);
  const manager = startMissions(plenty);
  manager.run();
  manager.removeSilents();
  const chest = player.game.map.listAvailableUnits({ code: 'treasure' })[0]!.findComponent('Chest')!;
  // If both bonuses ran on one day, this would give "chestsboost", which matches none of the
  // expected days. A day without either gives an empty string.
  return (chest.isEnergyAvailable() ? 'chests' : '') + (manager.hasBoostTime() ? 'boost' : '');
}

it('lets chests with energy and time for coins take turns of three days, over restarts', () => {
  const days = Array.from({ length: 12 }, (_, day) => {
    // The first day uses the player from beforeEach; each later one restarts the game a day on.
    if (day > 0) player.reopen(ONE_DAY);
    return lookAtDay();
  });
  // Three days on and one day of rest make a turn of four, so three turns cover the 12 days.
  const turn = (name: string) => [name, name, name, ''];
  expect(days).toEqual([...turn('boost'), ...turn('chests'), ...turn('boost')]);
});

it('sells three chests only where there is room for them', () => {
  const mission = startMissions(plenty).add(TYPE_CHESTTIME);
  const stage = showWindows({ chesttime: ['energy_animation', 'energy_pack'] });
  const { game } = player;
  mirvane.user.earnHard('test', 500);
  // Noted after the 500 have been earned, so it covers the price of 225.
  const { gold } = mirvane.user;
  const hint = vi.spyOn(game.centerHint, 'create').mockImplementation(() => {});
  const stone = { code: 'stone', stage: 0 };
  // Stones fill the board until two slots are empty, one too few for the three chests.
  while (game.map.countEmptySlots() > 2) game.put(stone, game.map.findEmptySlot(0, 0, stone)!);
  const buy = () => {
    mirvane.meta.displayIfFree({
      focus: 'pack',
      action: () => void new ChestTimeMissionWindow(mission).open(),
    });
    stage.frame(1);
    mirvane.windows.currentWindow()!.performRecursive((node) => {
      if (node instanceof UseGoldButton) node.action();
    });
    // The focus is given back so that the second purchase can take it.
    mirvane.meta.freeFocus('pack');
    return [mirvane.user.gold, game.map.listAvailableUnits({ code: 'treasure' }).length];
  };
  // The elements are evaluated in order, so the purchase is tried before the hints are read. It
  // must leave gold and chests as they were and show one hint.
  expect([buy(), hint.mock.calls]).toEqual([[gold, 1], [[{ text: 'Spawn.nospace', left: 1 }]]]);
  // One stone less makes three empty slots: the chest on the board and the three bought ones make
  // 4.
  game.map.listAvailableUnits(stone)[0]!.remove(true);
  expect(buy()).toEqual([gold - 225, 4]);
});
