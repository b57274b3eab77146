/*
 * Proves that looking ahead has no side effects. Spies write down timers, events, logs, input
 * listeners, loads and server calls, while the forecast is made again and again on each board in
 * three states: new, fully grown, and thirty days later. The answers must stay equal, nothing may
 * be written down, and neither the stored records nor the random sequence may move. The three
 * states build on each other in one game, so their order matters.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { TestClock } from '../../../test/clock.ts';
import { closePage, openBoard, openPage } from '../../../test/wholePage.ts';
import { Environment } from '../../boot/Environment.ts';
import { fetchLateScripts } from '../../boot/resources/lateScripts.ts';
import { EventEmitter } from '../../engine/EventEmitter.ts';
import { host } from '../../engine/host.ts';
import { InputDispatcher } from '../../engine/input/dispatcher.ts';
import { Loader } from '../../engine/Loader.ts';
import { ONE_DAY } from '../../engine/util/intervals.ts';
import { PAGES } from '../../expeditions/travelBook/pages.ts';
import { Random } from '../../framework/core/Random.ts';
import { RestClient } from '../../framework/core/RestClient.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { Timeouts } from '../../framework/ui/time/Timeouts.ts';
import { EventsLogger } from '../../levels/EventsLogger.ts';
import { placementWindows } from '../../levels/placements/placementWindows.ts';
import type { Merge } from '../../merge/game/Merge.ts';
import { bindWindows } from '../../merge/ui/bindWindows.ts';
import { RuinsWindow } from '../../merge/ui/RuinsWindow.ts';
import { mirvane } from '../../mirvane.ts';
import type { PageId } from '../../units/families/Family.ts';
import { listBundlesAhead } from './listBundlesAhead.ts';

/** What players can reach. */
const JOURNEYS = PAGES.map(({ id }) => id).filter((id) => id !== 'dragonia2' && id !== 'farm');

afterEach(async () => {
  // The page closes while the spies are still in place; only then do the real methods return.
  await closePage();
  vi.restoreAllMocks();
});

/** The player knows all units, has the first and the last of each on his board, and whatever can run there runs. */
function grow(game: Merge, id: PageId): void {
  const { families, missionManager, missions, unitsLibrary, user } = mirvane;
  user.level = 40;
  user.trigger('incLevel');
  // Adds each mission that is not there yet, but leaves out expeditions that belong to another
  // page.
  for (const { type, kind, id: page } of missions.listExisting())
    if ((kind !== 'expedition' || page === id) && !missionManager.findByType(type)) missionManager.add(type);
  unitsLibrary.openTogether(() => {
    for (const code of families.codes)
      for (const stage of families.get(code)!.units.keys()) unitsLibrary.openUnit({ code, stage });
  });
  const { height, width } = game.map;
  const anywhere = { skipCheckScreen: true, skipCheckResource: true };
  // The set drops a duplicate: a family of five units gives stages 0 and 4, a family of one gives
  // stage 0 once.
  for (const code of families.codes)
    for (const stage of new Set([0, families.get(code)!.units.length - 1])) {
      const unit = { code, stage };
      // The search starts from the middle of the map: a width of 9 gives column 4. If no slot is
      // found, the unit is left out.
      const cell = game.map.findEmptySlot(width >> 1, height >> 1, unit, anywhere);
      const ruins = cell && game.put(unit, cell).findComponent('Ruins');
      // Its view does this.
      if (ruins) ruins.openWindow = () => new RuinsWindow(ruins).open();
    }
}

/** Writes down whatever others would notice from now on. */
function watchEffects(): string[] {
  // The caller keeps this very array and empties it in place, so it must not be replaced by a new
  // one.
  const effects: string[] = [];
  const watch = <Name extends string>(owner: Record<Name, unknown>, ...names: Name[]) => {
    for (const name of names) {
      const act = owner[name] as (...args: unknown[]) => unknown;
      // An ordinary function and not an arrow, because the original must run on the object it was
      // called on. The call is noted and still takes effect, so the game goes on as usual.
      const note = function (this: unknown, ...args: unknown[]) {
        effects.push(`${name} ${args[0]}`);
        return act.apply(this, args);
      };
      vi.spyOn(owner as Record<string, typeof act>, name).mockImplementation(note);
    }
  };
  watch(TestClock.prototype, 'setTimeout');
  watch(Timeouts.prototype, 'setTimeout');
  watch(EventEmitter.prototype, 'on', 'trigger');
  watch(EventsLogger.prototype, 'logEvent');
  watch(InputDispatcher.prototype, 'listenTouch', 'listenMouse', 'listenKeys');
  watch(Loader.prototype, 'load', 'keep');
  // Unlike the methods above, these are cut off: the path is noted and no request goes out.
  for (const kind of ['get', 'post'] as const)
    vi.spyOn(RestClient.prototype, kind).mockImplementation((path) => void effects.push(path));
  return effects;
}

/** The names of the windows behind what the player could press, and of all that open by themselves. */
function look(): string[] {
  const bundles = [...listBundlesAhead()].flat();
  // A window without `isWanted` counts as wanted; only a plain false leaves it out. Those that
  // need the server are left out as well.
  const windows = Object.values(placementWindows)
    .filter(({ needsServer, isWanted }) => !needsServer && isWanted?.() !== false)
    .flatMap(({ open }) => mirvane.windows.foresee(open));
  return [...bundles, ...windows.map((window) => window.constructor.name)];
}

it.each(JOURNEYS)('nobody notices who asks what would open on board %s', async (id) => {
  const effects = watchEffects();
  await openPage({});
  await fetchLateScripts();
  mirvane.environment.scene = Environment.SCENE_MAIN;
  const game = openBoard(id);
  bindWindows(game);
  const { menuBar, sideBar, toolbar } = mirvane;
  // Whatever has an end is over by then, and nobody has been told.
  for (const prepare of [() => {}, () => grow(game, id), () => (host as TestClock).sleep(30 * ONE_DAY)]) {
    prepare();
    // The forecast reads the items of these bars, so they have to catch up with the new state
    // before it is asked.
    menuBar.getSceneItems();
    toolbar.updateItems();
    sideBar.refreshAllIcons();
    // Writes that are still pending would otherwise reach the storage later and look like an
    // effect of the forecast.
    DataLoader.flushAll();
    const records = { ...localStorage };
    // This number serves as a seed further down. Seeding with it must lead to the same next number
    // as simply going on, unless something drew from the sequence in between.
    const state = Random.nextInt();
    // Forgets what the preparation itself caused.
    effects.length = 0;
    const windows = look();
    expect(windows.length).toBeGreaterThan(15);
    for (let time = 0; time < 10; time++) expect(look()).toEqual(windows);
    expect(effects).toEqual([]);
    const next = Random.nextInt();
    Random.seed(state);
    // Brings out any write the forecast may have left pending, so that the comparison of the
    // storage sees it.
    DataLoader.flushAll();
    expect([next, { ...localStorage }]).toEqual([Random.nextInt(), records]);
  }
});
