/*
 * Checks that a window announces each late bundle it turns out to want. A small board with two
 * quests is played, a window is created on it, and whatever is requested from `lateBundles` is
 * collected while the window opens and goes through its tabs. The collected names are then
 * compared with what `listLatePictures` had named before the opening.
 */
import { expect, it } from 'vitest';
import { startMissions } from '../../../test/missions.ts';
import { TestPlayer } from '../../../test/TestPlayer.ts';
import { passTime, showWindows } from '../../../test/windows.ts';
import { missionTypes } from '../../framework/core/missionTypes.ts';
import type { Window } from '../../framework/ui/windows/Window.ts';
import { findMissingBundle } from '../../map2d/view/unitPictures.ts';
import type { Merge } from '../../merge/game/Merge.ts';
import { UnitsLibraryWindow } from '../../merge/library/UnitsLibraryWindow.ts';
import { OrdersWindow } from '../../merge/orders/OrdersWindow.ts';
import { Quest } from '../../merge/quests/Quest.ts';
import { QuestsWindow } from '../../merge/quests/QuestsWindow.ts';
import { mirvane } from '../../mirvane.ts';
import { CaravanMissionWindow } from '../missions/caravan/CaravanMissionWindow.ts';
import { createVirtualProducts } from '../shop/virtualProducts.ts';

const SKELETONS = { ordericon: ['order_timer_icon'], orderswindow: ['ow_rewards_highlight_json'] };

/** The player opens wooden chests, merges stones, and a hero has asked him for something. */
function play(): { player: TestPlayer; game: Merge } {
  const player = new TestPlayer({
    rows: ['d....', '.w.c.'],
    legend: { d: 'dwarf_1', w: 'wheat_0', c: 'candies_0' },
  });
  mirvane.user.level = 9;
  player.clock.advance(31_000);
  const { game } = player;
  const about = (type: string, code: string, stage: number) =>
    new Quest(game, { quest: { type } }, { id: `${type}_${code}`, unit: { code, stage } });
  game.quests.quests = [about('prizeharvested', 'woodchest', 0), about('build', 'stone', 2)];
  game.quests.select(game.quests.quests[1]!);
  mirvane.virtualProducts = createVirtualProducts();
  return { player, game };
}

it.each<[string, (game: Merge) => Window]>([
  ['quests', (game) => new QuestsWindow(game)],
  ['orders', (game) => new OrdersWindow(game)],
  ['units', () => new UnitsLibraryWindow()],
  ['caravan', () => new CaravanMissionWindow(startMissions().add(missionTypes.TYPE_CARAVAN))],
])('the window of %s names every picture for which it does not wait', (_, create) => {
  const { player, game } = play();
  const stage = showWindows(SKELETONS);
  const wanted = new Set<string>();
  Object.assign(mirvane, { lateBundles: { want: (bundle: string) => void wanted.add(bundle) } });
  const window = create(game);
  // Only what the window itself lists counts as loaded, so it can open, while each other bundle
  // still looks missing and has to be asked for.
  mirvane.bundleLoader.isLoaded = (names) =>
    [names].flat().every((name) => window.listBundles().includes(name));
  const named = window
    .listLatePictures()
    .map((each) => (typeof each === 'string' ? each : findMissingBundle(each)));
  mirvane.meta.displayIfFree({
    focus: 'test',
    action: (done) => mirvane.meta.openWindow(done, () => window.open()),
  });
  passTime(player.clock, stage, 1);
  expect(window.isBundlesLoaded).toBe(true);
  // A tab may ask for its pictures only once it is shown. A window without tabs skips this.
  for (const id of window.tabs?.buttons.keys() ?? []) window.tabs!.activateTab(id);
  // Without a single request the comparison below would pass and prove nothing.
  expect(wanted.size).toBeGreaterThan(0);
  // The check goes one way: a bundle that was named but not wanted is no failure.
  expect([...wanted].filter((bundle) => !named.includes(bundle))).toEqual([]);
});
