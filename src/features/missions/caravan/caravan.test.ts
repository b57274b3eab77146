/*
 * Checks the caravan mission with a test player on a map of eight by six fields and a clock that
 * the tests move. One test looks once a day whether the ship lies on the map. The other buys a box
 * in the mission's window after the mission's time has run out, and follows the gold and the box.
 */
import { afterEach, beforeEach, expect, it } from 'vitest';
import { startMissions } from '../../../../test/missions.ts';
import { TestPlayer } from '../../../../test/TestPlayer.ts';
import { showWindows } from '../../../../test/windows.ts';
import { ONE_DAY } from '../../../engine/util/intervals.ts';
import { missionTypes } from '../../../framework/core/missionTypes.ts';
import { DataLoader } from '../../../framework/core/storage/DataLoader.ts';
import { UseGoldButton } from '../../../framework/ui/buttons/UseGoldButton.ts';
import { mirvane } from '../../../mirvane.ts';
import { createVirtualProducts } from '../../shop/virtualProducts.ts';
import { times } from '../types/times.ts';
import { CaravanMissionWindow } from './CaravanMissionWindow.ts';

const caravan = times.filter(({ type }) => type === missionTypes.TYPE_CARAVAN);
const rows = ['d.......', ...Array(5).fill('........')];
const positions = rows.flatMap((row, y) => [...row].map((_, x) => ({ x, y })));
const regions = { fog0: { positions, head: positions[0] }, ships: { positions: [{ x: 2, y: 4 }] } };

let player: TestPlayer;
beforeEach(() => {
  player = new TestPlayer({ rows, legend: { d: 'dwarf_1' }, content: { regions } });
  mirvane.user.level = 9;
  mirvane.virtualProducts = createVirtualProducts();
});
afterEach(() => DataLoader.flushAll());

const list = (code: string) => player.game.map.listAvailableUnits({ code });

it('moors for three days, and comes again a week later', () => {
  const unseen = { startWindow: undefined, finishWindow: undefined };
  const manager = startMissions(caravan.map((row) => ({ ...row, ...unseen })));
  // Each turn runs the manager first, then counts the ships, and only then lets the day go by, so
  // the first entry belongs to the day of the start.
  const days = Array.from({ length: 14 }, () => {
    manager.run();
    const mission = manager.findByType(missionTypes.TYPE_CARAVAN);
    if (mission?.isCompleted())
      mirvane.meta.displayIfFree({ focus: 'end', action: (done) => mission.displayCompleted(done) });
    const today = list('caravanship').length;
    player.clock.sleep(ONE_DAY);
    player.clock.advance(2000);
    return today;
  });
  // Three days with the ship, seven without, three with it again, and the first day of the next
  // pause.
  expect(days.join('')).toBe('11100000001110');
});

it('sells a box after its last hour, too, which goes into the pocket where there is no room', () => {
  const mission = startMissions(caravan).add(missionTypes.TYPE_CARAVAN);
  const stage = showWindows();
  const { game } = player;
  mirvane.user.earnHard('test', 800);
  const { gold } = mirvane.user;
  const stone = { code: 'stone', stage: 0 };
  // With a stone in each empty slot the box finds no room on the map and has to go into the
  // pocket.
  while (game.map.countEmptySlots() > 0) game.put(stone, game.map.findEmptySlot(0, 0, stone)!);
  mirvane.meta.displayIfFree({ focus: 'box', action: () => void new CaravanMissionWindow(mission).open() });
  stage.frame(1);
  // Four days are longer than the three of the visit, while the window stays open.
  player.clock.sleep(4 * ONE_DAY);
  const buttons: UseGoldButton[] = [];
  mirvane.windows.currentWindow()!.performRecursive((node) => {
    if (node instanceof UseGoldButton) buttons.push(node);
  });
  buttons.find(({ price }) => price === 699)!.action();
  expect([mirvane.user.gold, game.pocket!.listUnits()]).toEqual([
    gold - 699,
    [expect.objectContaining({ code: 'caravanbox', stage: 1 })],
  ]);
});
