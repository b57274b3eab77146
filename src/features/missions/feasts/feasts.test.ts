/*
 * Checks feasts from the outside: how table rows move to new places, how snails keep their lanes,
 * how a feast ends in an open window, how points are counted, and how a pack leads to its offer.
 * Each test gets a fresh player, stage and managers from the shared setup, and time passes only
 * through the frames and the clock that the tests drive. The small helpers turn a string of
 * letters into rows and rows back into strings, so that an order can be compared at a glance.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { startMissions } from '../../../../test/missions.ts';
import { makeStage, type Stage } from '../../../../test/stage.ts';
import { TestPlayer } from '../../../../test/TestPlayer.ts';
import { touches } from '../../../../test/touches.ts';
import { showWindows } from '../../../../test/windows.ts';
import { fetchLateScripts } from '../../../boot/resources/lateScripts.ts';
import { Node } from '../../../engine/Node.ts';
import { ONE_DAY } from '../../../engine/util/intervals.ts';
import { missionTypes } from '../../../framework/core/missionTypes.ts';
import { DataLoader } from '../../../framework/core/storage/DataLoader.ts';
import { RewardWindow } from '../../../framework/rewards/RewardWindow.ts';
import { TooltipManager } from '../../../framework/ui/views/TooltipManager.ts';
import type { Window } from '../../../framework/ui/windows/Window.ts';
import { showFeastPoints } from '../../../merge/energy/showFeastPoints.ts';
import { mirvane } from '../../../mirvane.ts';
import { createTableView } from '../../hud/tables/createTableView.ts';
import { Row, type RowRecord } from '../../hud/tables/Row.ts';
import { Table } from '../../hud/tables/Table.ts';
import type { TableView } from '../../hud/tables/TableView.ts';
import { MissionOfferWindow } from '../offers/MissionOfferWindow.ts';
import { OfferManager } from '../offers/OfferManager.ts';
import { PackOfferComponent } from '../offers/PackOfferComponent.ts';
import { feasts } from '../types/feasts.ts';
import { SoftFeastMissionWindow } from './feastWindows.ts';
import { orderLanes } from './SnailFeastWindow.ts';

// Awaited at the top level, so that no test starts before the late scripts are there.
await fetchLateScripts();

let player: TestPlayer;
let stage: Stage;
beforeEach(() => {
  vi.spyOn(console, 'log').mockReturnValue();
  player = new TestPlayer({ rows: ['d...'], legend: { d: 'dwarf_1' } });
  stage = showWindows({
    softfeast_window: ['feast_mission_board', 'pack', 'pack_tap'],
    soft_offer: ['offer_json'],
    main: ['reward_shine_json'],
  });
  mirvane.tooltipManager = new TooltipManager();
  mirvane.offerManager = new OfferManager();
});
afterEach(() => {
  makeStage();
  DataLoader.flushAll();
});

/**
 * Each letter becomes one row, best first, and 'Y' is the player. So 'abY' gives a 100 points at
 * place 1, b 99 at place 2, and Y 98 at place 3.
 */
const list = (ids: string): RowRecord[] =>
  [...ids].map((id, index) => ({
    id,
    player: id === 'Y' || undefined,
    amount: 100 - index,
    place: index + 1,
  }));
const open = (table: Table, ids: string) =>
  stage.scene.addChild(
    createTableView(table, 'feast', list(ids), {
      height: 300,
      bg: false,
      createRow: (record, clickableArea) => Row.create(record, { clickableArea }),
    }),
  );
/**
 * Rows are read from the top down, the greatest y first, whatever their order among the children.
 * A view showing a above Y reads as '1a', '2Y'.
 */
const read = (view: TableView) =>
  [...view.listRows()].sort((a, b) => b.y - a.y).map(({ place, id }) => `${place}${id}`);
const expected = (ids: string) => [...ids].map((id, index) => `${index + 1}${id}`);

it.each([
  ['the player climbs in sight', 'abcdY', 'aYbcd'],
  ['the last becomes the first', 'abcdefghijklmnopqrstuvwxY', 'Yabcdefghijklmnopqrstuvwx'],
  ['somebody has taken the place of another', 'abcYdefg', 'abxYdefg'],
  ['two are new, and all others turn around', 'abcYdefg', 'xgfeYdyb'],
])('moves rows until all are right: %s', (_case, before, after) => {
  // Both views share one table, which is how the second can know the ranks that the first one
  // showed.
  const table = new Table();
  open(table, before).removeFromParent();
  const view = open(table, after);
  // After this short run the old order must still stand, though the view was made with the new
  // one.
  stage.frame(0.1, 5);
  // Whoever is new waits below the last one.
  expect(read(view).slice(0, before.length)).toEqual(expected(before));
  // Long enough for the rows to settle, even when the last climbs over all the others.
  stage.frame(0.1, 300);
  expect(read(view)).toEqual(expected(after));
});

it('keeps each snail in its lane, the player first, even if two bear the same name', () => {
  // Only c is called Ann; a, b and Y are all Bo, so names alone cannot settle the order of the
  // lanes.
  const lanes = (ids: string) =>
    orderLanes(list(ids).map((row) => ({ ...row, text: row.id === 'c' ? 'Ann' : 'Bo' }))).map(({ id }) => id);
  // The same four snails arrive in reverse, with other places and amounts, and must still get the
  // same lanes.
  expect(lanes('abYc')).toEqual(lanes('cbaY'));
  expect(lanes('abYc')[0]).toBe('Y');
});

it('shows the end of a feast in its open window, and then the prize', () => {
  const { TYPE_SOFTFEAST } = missionTypes;
  const feast = feasts.find(({ type }) => type === TYPE_SOFTFEAST)!;
  const prize = [{ gold: 5 }];
  const manager = startMissions([{ ...feast, sideBarJson: false, logic: undefined, prize }]);
  const mission = manager.add(TYPE_SOFTFEAST);
  // Far more points than the single prize needs, so that it is won before time runs out.
  mission.update(1e7);
  const { meta } = mirvane;
  const open = () => new SoftFeastMissionWindow(mission).open();
  meta.displayIfFree({ focus: 'feast', action: (done) => meta.openWindow(done, open) });
  stage.frame(0.1, 20);
  const first = mirvane.windows.currentWindow();
  // The clock stops 2000 short of three days, and the next step of 4000 carries it 2000 past them,
  // so the feast ends while its window is open.
  player.clock.sleep(3 * ONE_DAY - 2000);
  player.clock.advance(4000);
  stage.frame(0.1, 20);
  const last = mirvane.windows.currentWindow();
  // The class is the same but the object is not: a new window has taken the place of the one
  // opened at first.
  expect([last instanceof SoftFeastMissionWindow, last === first]).toEqual([true, false]);
  expect([mission.isRunning(), mission.getPrize()]).toEqual([false, prize[0]]);
  // The feast window has to go first, or the reward window could not become the current one.
  last!.close();
  stage.frame(0.1, 20);
  player.clock.advance(1000);
  meta.displayIfFree({ focus: 'end', action: (done) => mission.displayCompleted(done) });
  stage.frame(0.1, 20);
  expect(mirvane.windows.currentWindow()).toBeInstanceOf(RewardWindow);
});

it('counts coins and energy once, though they are seen flying to their feasts', () => {
  const own = { sideBarJson: false as const };
  const { TYPE_SOFTFEAST, TYPE_LIVESFEAST } = missionTypes;
  // The two types added below must be among the first two records, so this test depends on the
  // order of that list.
  const manager = startMissions(feasts.slice(0, 2).map((feast) => ({ ...feast, ...own })));
  const types = [TYPE_SOFTFEAST, TYPE_LIVESFEAST];
  const missions = types.map((type) => manager.add(type));
  // Both feasts need a target on the stage for the points to fly to.
  for (const type of types) mirvane.aims.registerTarget(`mission${type}`, stage.scene.addChild(new Node()));
  const source = stage.scene.addChild(new Node());
  mirvane.user.soft = 50;
  mirvane.user.spendSoft('unit', 30, { source });
  expect(showFeastPoints(mirvane.lives.spend(7), source)).toBe(true);
  // Spending 30 of 50 coins and 7 lives counts at once, before a single frame has passed.
  expect(missions.map(({ result }) => result)).toEqual([30, 7]);
  stage.frame(0.1, 50);
  // The same numbers after the flight show that arriving adds nothing a second time.
  expect(missions.map(({ result }) => result)).toEqual([30, 7]);
});

it('leads from the pack beside a feast to its offer alone; where the pack finds no room, a button does', () => {
  const { TYPE_SOFTFEAST } = missionTypes;
  const feast = feasts.find(({ type }) => type === TYPE_SOFTFEAST)!;
  const manager = startMissions([{ ...feast, sideBarJson: false }]);
  mirvane.offerManager.initialize();
  const mission = manager.add(TYPE_SOFTFEAST);
  new SoftFeastMissionWindow(mission).open();
  stage.frame(0.1, 20);
  const window = mirvane.windows.currentWindow() as Window;
  const offer = window.children.find((child) => child instanceof PackOfferComponent)!;
  // The order of the children matters here: the pack comes first, the button second.
  const [pack, button] = offer.children as [Node, Node];
  const seen = () => [pack.visible, button.visible];
  expect(seen()).toEqual([true, false]);
  // Pushed 600 to the side, the window leaves the pack no room. The position is updated by hand,
  // since moving the window is not expected to do it.
  window.window!.x += 600;
  offer.updatePosition();
  expect(seen()).toEqual([false, true]);
  window.window!.x -= 600;
  offer.updatePosition();
  touches(stage).tap(pack);
  stage.frame(0.1, 20);
  // The whole list is compared, so the feast's own window must be gone as well.
  expect(mirvane.windows.list.map((each) => each.constructor)).toEqual([MissionOfferWindow]);
});
