/*
 * Puts a menu bar over a merge board and taps it through the test's touch helper, to check two
 * things: the clock of the lives counter is drawn later than the skin's ornament, and taps on the
 * bar do not reach a listener that fills the scene behind it. Clock, storage, game and scene bars
 * are set up anew before the test, and what it leaves in shared tables and globals is cleared
 * afterwards.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { useTestClock } from '../../../test/clock.ts';
import { openMergeGame } from '../../../test/mergeGame.ts';
import { usePageStorage } from '../../../test/pageStorage.ts';
import { touches } from '../../../test/touches.ts';
import { showWindows } from '../../../test/windows.ts';
import { Environment } from '../../boot/Environment.ts';
import { drawingOrder } from '../../engine/input/drawingOrder.ts';
import { onClick } from '../../engine/listeners.ts';
import { Node } from '../../engine/Node.ts';
import { Sprite } from '../../engine/Sprite.ts';
import { CountDownView } from '../../framework/ui/views/CountDownView.ts';
import { sceneBars } from '../../framework/ui/windows/sceneBars.ts';
import { placementWindows } from '../../levels/placements/placementWindows.ts';
import { mirvane } from '../../mirvane.ts';
import { installSceneBars } from './installSceneBars.ts';
import { MenuBar } from './menuBar/MenuBar.ts';
import { MenuBarItemView } from './menuBar/MenuBarItemView.ts';

beforeEach(() => {
  useTestClock();
  usePageStorage();
  openMergeGame({ rows: ['..'] });
  installSceneBars();
});

afterEach(() => {
  delete placementWindows.LivesShopWindow;
  vi.unstubAllGlobals();
});

/**
 * Collects the matches below `root` and gives the first that was met; with no match the result is
 * undefined, whatever the type says.
 */
function find<T extends Node>(root: Node, kind: new (...options: never[]) => T, isMeant = (_: T) => true): T {
  const found: T[] = [];
  root.performRecursive((node) => void (node instanceof kind && isMeant(node) && found.push(node)));
  return found[0]!;
}

it('shows the clock of a counter before its ornaments, and keeps touches of either from the board', () => {
  const stage = showWindows({ menubar: ['crown_json', 'sparks_json'] });
  mirvane.environment.setScene(Environment.SCENE_MAIN);
  mirvane.menuBar = new MenuBar();
  // This table outlives the test, which is why `afterEach` deletes the entry again.
  placementWindows.LivesShopWindow = { open: () => {} };
  mirvane.skins.active = [{ slots: { menuBarItem: () => ({ image: 'ornament', scale: 0.5 }) } }];
  mirvane.lives.setAmount(1);
  const { scene } = stage;
  const board = vi.fn();
  // Fills the whole scene, so a tap that the bar lets through is recorded by `board` wherever it
  // lands.
  const ground = scene.addChild(new Node());
  ground.setContentSize(scene.getContentSize());
  onClick(ground, board);
  // Reads `bar`, which is declared further down: it must not be called before that line has run.
  const view = (name: string): MenuBarItemView =>
    find(bar, MenuBarItemView, ({ item }: MenuBarItemView) => item.config.name === name);
  const bar = sceneBars.addMenuBar!(scene, scene.width)!;
  const energy = view('LivesItem');
  const open = vi.spyOn(energy.item, 'action').mockImplementation(() => {});
  const clock = find(energy, CountDownView);
  // The scale of 0.5 set in the skin above is what tells the ornament from the counter's other
  // sprites.
  const ornament = find(energy, Sprite, ({ scaleX }) => scaleX === 0.5);
  const order = drawingOrder(scene, [clock, ornament]);
  expect(order.get(clock)).toBeGreaterThan(order.get(ornament)!);
  const finger = touches(stage);
  finger.tap(clock);
  expect(open).toHaveBeenCalledOnce();
  // Nothing is sold there.
  finger.tap(view('GoldItem'));
  expect(board).not.toHaveBeenCalled();
});
