/*
 * Checks that leaving a story gives the board the zoom that suits the screen as it is then, even
 * if the phone was turned meanwhile. Each case moves in on a unit, goes through the listed widths
 * at a constant height, leaves, and compares the zoom of the scroll with the expected one.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { ShownBoard } from '../../../test/boardView.ts';
import { lessonBoard } from '../../../test/lessons.ts';
import { director } from '../../engine/Director.ts';
import { ScrollView } from '../../framework/ui/scroll/ScrollView.ts';
import { WideMode } from '../../framework/ui/WideMode.ts';
import { mirvane } from '../../mirvane.ts';
import { BoardZoom } from '../game/BoardZoom.ts';
import { UnitStoryView } from './UnitStoryView.ts';

const UPRIGHT = 660;
const ACROSS = 2890;

afterEach(() => {
  vi.unstubAllGlobals();
});

it.each([
  ['upright', UPRIGHT, [UPRIGHT], 1],
  ['upright, then across', UPRIGHT, [ACROSS], 1.85],
  ['across, then upright', ACROSS, [UPRIGHT], 1],
  ['across, turned there and back', ACROSS, [UPRIGHT, ACROSS], 1.85],
])('leaves the board as large as suits the phone: held %s', (_name, width, turns, expected) => {
  const board = new ShownBoard(lessonBoard('wood_1', 8), {}, { width, height: 1334 });
  vi.stubGlobal('matchMedia', () => ({ matches: true }));
  mirvane.wideMode = new WideMode();
  const { game, view, stage } = board;
  // The view moves from the stage into a scroll, because approaching and leaving both work on the
  // scroll of the board.
  view.removeFromParent(false);
  const scroll = ScrollView.create(view, { scrollBarEnabled: false, zoom: true });
  view.setScroll(scroll);
  scroll.setContentSize(width, 1334);
  stage.scene.addChild(scroll);
  const boardZoom = new BoardZoom({ zoom: undefined }, scroll);
  const showBasic = () => scroll.zoomHandler!.setZoom(boardZoom.getBasic(), true);
  showBasic();
  const before = scroll.zoom;
  new UnitStoryView(game.unitStories, view).start();
  const [unit] = game.map.listAvailableUnits();
  game.unitStories.onApproach(unit!, () => {});
  board.pass(3);
  expect(scroll.zoom).toBeGreaterThan(before);
  // These turns fall between approach and leave, while the board is still zoomed in.
  for (const side of turns) {
    director.setDesignSize(side, 1334);
    mirvane.wideMode.refresh();
    if (boardZoom.followScreen()) showBasic();
  }
  game.unitStories.onLeave(() => {});
  board.pass(2);
  expect(scroll.zoom).toBeCloseTo(expected);
  game.stop();
});
