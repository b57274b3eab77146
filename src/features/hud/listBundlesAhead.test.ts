/*
 * Compares a forecast with what really happens: the bundles that `listBundlesAhead` names must
 * include those that windows ask for when the buttons of the menu bar, toolbar and side bar are
 * pressed. Loading is replaced by a recorder, so a press reveals its needs without fetching
 * anything. At the end the same generator is shown to stop once the board is gone.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { startMissions } from '../../../test/missions.ts';
import { TestPlayer } from '../../../test/TestPlayer.ts';
import { showWindows } from '../../../test/windows.ts';
import { Environment } from '../../boot/Environment.ts';
import { fetchLateScripts } from '../../boot/resources/lateScripts.ts';
import { Metha } from '../../framework/core/Metha.ts';
import { BaseWindow } from '../../framework/ui/windows/BaseWindow.ts';
import { installPlacementWindows } from '../../installPlacementWindows.ts';
import { mirvane } from '../../mirvane.ts';
import { MissionIcon } from '../missions/icons/MissionIcon.ts';
import { Mission } from '../missions/Mission.ts';
import { feasts } from '../missions/types/feasts.ts';
import { times } from '../missions/types/times.ts';
import { listBundlesAhead } from './listBundlesAhead.ts';
import { MenuBar } from './menuBar/MenuBar.ts';
import { SideBar } from './sideBar/SideBar.ts';
import { Toolbar } from './toolbar/Toolbar.ts';

installPlacementWindows();
afterEach(() => void vi.restoreAllMocks());

/** The bundles that windows ask for when the button is pressed. */
function press(button: () => void, { clock }: TestPlayer): string[] {
  // Each press gets a fresh `Metha` without focus, so that a window left from the press before
  // cannot hold this one back.
  mirvane.meta = new Metha();
  mirvane.meta.focus = false;
  const asked: string[] = [];
  vi.spyOn(BaseWindow.prototype, 'load').mockImplementation(function (this: BaseWindow) {
    asked.push(...this.bundles);
  });
  button();
  // Gives an opening that waits for a timer the time to reach `load`.
  clock.advance(1000);
  mirvane.windows.reset();
  return asked;
}

it('names all that the buttons around the board need to open what they lead to', async () => {
  const player = new TestPlayer({ rows: ['f....', '.....'], legend: { f: 'fruitshop_0' } });
  startMissions();
  showWindows({ main: ['wait_json'] });
  await fetchLateScripts();
  mirvane.environment.scene = Environment.SCENE_MAIN;
  // Here no bundle has files.
  vi.spyOn(BaseWindow.prototype, 'calcBundles').mockImplementation(function (this: BaseWindow) {
    return [...this.listBundles()];
  });
  mirvane.allInitialized = true;
  Object.assign(mirvane, { menuBar: new MenuBar(), toolbar: new Toolbar(), sideBar: new SideBar() });
  mirvane.user.level = 13;
  // Starts the counters of this scene. The forecast passes over items that are stopped, so without
  // this it would miss the windows behind them.
  mirvane.menuBar.getSceneItems();
  mirvane.toolbar.updateItems();
  for (const row of [...times, ...feasts.slice(0, 1)])
    mirvane.sideBar.addTemporaryIcon(new MissionIcon(new Mission(row)));
  mirvane.sideBar.refreshAllIcons();

  // Taken before the first press, since pressing may change what can be opened.
  const ahead = new Set([...listBundlesAhead()].flat());
  const { menuBar, sideBar, toolbar } = mirvane;
  const buttons = [
    ...menuBar.items.filter((item) => item.canOpen()).map((item) => () => item.action()),
    ...toolbar.visible.map((item) => () => item.onClick()),
    ...sideBar.icons.map((icon) => () => icon.onPressed()),
  ];
  const needed = buttons.map((button) => press(button, player));
  // Guards against an empty success: at least nine buttons must have asked for something.
  expect(needed.filter((bundles) => bundles.length > 0).length).toBeGreaterThan(8);
  expect(needed.flat().filter((name) => !ahead.has(name))).toEqual([]);

  // The generator looks for the current board before each step, so after the first answer,
  // stopping the game ends it although openers are left.
  const look = listBundlesAhead()[Symbol.iterator]();
  expect(look.next().done).toBe(false);
  // He travels.
  player.game.stop();
  expect(look.next().done).toBe(true);
});
