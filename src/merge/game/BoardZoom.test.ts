/*
 * Checks that a board keeps the player's zoom when the screen is turned and when the board is
 * closed and opened again. Each case chooses a zoom on one screen and then shows the board
 * upright, across and upright once more, with a real `ScrollView` and `BoardZoom`. The plain
 * object `map` carries the remembered zoom from one opening to the next.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { useServices } from '../../../test/services.ts';
import { makeStage } from '../../../test/stage.ts';
import { director } from '../../engine/Director.ts';
import { engineHooks } from '../../engine/hooks.ts';
import { Node } from '../../engine/Node.ts';
import { ScrollView } from '../../framework/ui/scroll/ScrollView.ts';
import { WideMode } from '../../framework/ui/WideMode.ts';
import { mirvane } from '../../mirvane.ts';
import { BoardZoom } from './BoardZoom.ts';

const UPRIGHT = 660;
const ACROSS = 2890;

afterEach(() => {
  vi.unstubAllGlobals();
});

function turn(width: number): void {
  director.setDesignSize(width, 1334);
  mirvane.wideMode.refresh();
}

/** A phone whose player leaves the board at one zoom and looks at it in other ways. */
it.each([
  // chosen zoom, held upright or across; then upright, across, upright again
  [UPRIGHT, 1, [1, 1.85, 1]],
  [UPRIGHT, 1.5, [1.5, 2, 1.5]],
  [ACROSS, 1.85, [1, 1.85, 1]],
  [ACROSS, 1.2, [0.8, 1.2, 0.8]],
  [ACROSS, 0.8, [0.8, 0.8, 0.8]],
])('shows as much as before: %i wide at %d', (width, chosen, expected) => {
  vi.stubGlobal('matchMedia', () => ({ matches: true }));
  makeStage();
  useServices();
  mirvane.wideMode = new WideMode();
  // The width is set before the board opens, because `BoardZoom` reads the screen's zoom as soon
  // as it is made.
  turn(width);
  const map: { zoom?: number } = {};
  const open = () => {
    const scroll = ScrollView.create(new Node(), { zoom: true });
    const zoom = new BoardZoom(map as never, scroll);
    const show = () => {
      zoom.followScreen();
      scroll.zoomHandler!.setZoom(zoom.getBasic(), true);
      map.zoom = zoom.read();
      return scroll.zoom;
    };
    return { scroll, zoom, show };
  };
  let board = open();
  board.show();
  board.scroll.zoomHandler!.setZoom(chosen);
  map.zoom = board.zoom.read();
  // First the same board is turned, then a new one is opened after each turn. A zoom that was cut
  // to the allowed range must not be remembered: 1.2 chosen across is kept as 1.2 / 1.85, about
  // 0.65, which shows as 0.8 upright and still comes back as 1.2.
  for (const isClosed of [false, true]) {
    const shown = [UPRIGHT, ACROSS, UPRIGHT].map((side) => {
      turn(side);
      if (isClosed) board = open();
      return board.show();
    });
    expect(shown).toEqual(expected);
  }
});

it('does not remember how closely a story has looked', () => {
  makeStage();
  useServices();
  mirvane.wideMode = new WideMode();
  const scroll = ScrollView.create(new Node(), { zoom: true });
  const zoom = new BoardZoom({ zoom: 1.2 }, scroll);
  const mayTakeInput = vi.spyOn(engineHooks, 'mayTakeInput').mockReturnValue(false);
  scroll.zoomHandler!.setZoom(1.7);
  expect(zoom.read()).toBe(1.2);
  mayTakeInput.mockReturnValue(true);
  expect(zoom.read()).toBe(1.7);
  mayTakeInput.mockRestore();
});
