/*
 * Checks which buttons the toolbar offers at each level, when it reports a change, and how the bar
 * scales to its scene. Each test starts with stubbed windows and a fresh Toolbar. The stubs read
 * the news variable at call time, so a test can switch it midway.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { useTestClock } from '../../../../test/clock.ts';
import { openMergeGame } from '../../../../test/mergeGame.ts';
import { usePageStorage } from '../../../../test/pageStorage.ts';
import { makeStage } from '../../../../test/stage.ts';
import { Node } from '../../../engine/Node.ts';
import { WideMode } from '../../../framework/ui/WideMode.ts';
import { type PlacementWindow, placementWindows } from '../../../levels/placements/placementWindows.ts';
import { mirvane } from '../../../mirvane.ts';
import { Toolbar } from './Toolbar.ts';
import { ToolbarItemView } from './ToolbarItemView.ts';
import { ToolbarView } from './ToolbarView.ts';

const windows: PlacementWindow[] = ['OrdersWindow', 'UnitsLibraryWindow', 'TravelBookWindow'];
let news = false;

beforeEach(() => {
  useTestClock();
  usePageStorage();
  news = false;
  openMergeGame({ rows: ['..'] });
  for (const name of windows) placementWindows[name] = { open: () => {}, hasNews: () => news };
  // Started after the windows are stubbed, because a button whose window has no entry is not
  // visible.
  mirvane.toolbar = new Toolbar().start();
  mirvane.toolbar.updateItems();
});

afterEach(() => {
  // placementWindows is shared by the whole module, so the stubs would otherwise stay for later
  // tests.
  for (const name of windows) delete placementWindows[name];
  vi.unstubAllGlobals();
});

/**
 * Goes through the event, because Toolbar refreshes its buttons on incLevel and not on a bare
 * change of level.
 */
function reachLevel(level: number): void {
  mirvane.user.level = level - 1;
  mirvane.user.trigger('incLevel');
}

const listTypes = () => mirvane.toolbar.visible.map(({ config }) => config.type);

it('has the buttons that the player has reached, and tells only when one comes or goes', () => {
  const { toolbar } = mirvane;
  const told = vi.fn();
  toolbar.onUpdateItems = told;
  const seen: Record<number, string[]> = { 1: listTypes() };
  for (let level = 2; level <= 7; level++) {
    reachLevel(level);
    // This runs updateItems too, but with the same buttons, so it adds nothing to the count of
    // calls.
    toolbar.resetByType('orders');
    seen[level] = listTypes();
  }
  expect(seen[1]).toEqual([]);
  expect(seen[2]).toEqual(['orders']);
  expect(seen[6]).toEqual(['orders', 'unitslibrary']);
  expect(seen[7]).toEqual(['orders', 'unitslibrary', 'travelbook']);
  expect(told).toHaveBeenCalledTimes(3);

  news = true;
  // Every stub has news now, yet only this item is reset, so the other marks stay off.
  toolbar.resetByType('orders');
  expect(toolbar.items.filter(({ marked }) => marked).map(({ config }) => config.type)).toEqual(['orders']);
  delete placementWindows.OrdersWindow;
  toolbar.updateItems();
  expect(listTypes()).toEqual(['unitslibrary', 'travelbook']);
});

it('makes room for a new button, and shrinks in a window that is narrower than its plate', () => {
  mirvane.wideMode = new WideMode();
  const { scene } = makeStage();
  const inner = new Node();
  inner.setContentSize(20, 1334);
  scene.addChild(inner);
  reachLevel(3);
  const bar = ToolbarView.create().show(inner);
  const shown = () => bar.children.filter((view) => view instanceof ToolbarItemView && view.visible);
  expect(shown()).toHaveLength(2);
  // Without pictures each button is a point: 30 between them and 30 at either side.
  expect(bar.scaleX).toBeCloseTo(20 / 90);
  // A longer row of buttons fits the plate at once, so the scale can be checked without letting
  // the clock run.
  reachLevel(7);
  expect(shown()).toHaveLength(3);
  expect(bar.scaleX).toBeCloseTo(20 / 120);
});
