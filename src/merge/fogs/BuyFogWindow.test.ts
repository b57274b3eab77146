/*
 * Opens the sale window for an island of two cells on a screen 660 wide and checks that a long
 * title crosses neither side. The title text is replaced by a known one, which is then looked up
 * among the nodes of the window to measure its box on the screen.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { useTestClock } from '../../../test/clock.ts';
import { openMergeGame } from '../../../test/mergeGame.ts';
import { usePageStorage } from '../../../test/pageStorage.ts';
import { showWindows, turnDevice } from '../../../test/windows.ts';
import type { Rect } from '../../engine/geometry.ts';
import { engineHooks } from '../../engine/hooks.ts';
import { LabelTTF } from '../../framework/ui/text/LabelTTF.ts';
import { mirvane } from '../../mirvane.ts';
import { BuyFogWindow } from './BuyFogWindow.ts';

afterEach(() => {
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
});

it('says within the screen of a phone what is for sale', () => {
  const clock = useTestClock();
  usePageStorage();
  const head = { x: 0, y: 0 };
  const game = openMergeGame({
    rows: ['..'],
    content: { regions: { moneyFog1: { positions: [head, { x: 1, y: 0 }], head } } },
  });
  showWindows({
    buyfogwindow: ['island_shine_json'],
    main: ['reward_shine_json'],
    merge: ['fog_balloon_json'],
  });
  turnDevice(660);
  const words = 'Quadradinhos de terra nova: 31. Neles há:';
  // Other keys come back unchanged, so no other text turns into these words.
  vi.spyOn(engineHooks, 'localize').mockImplementation((key) => (key === 'BuyFogWindow.tiles' ? words : key));
  const block = game.fogs.blocks.get('moneyFog1')!;
  mirvane.meta.displayIfFree({
    focus: 'sale',
    action: (done) => mirvane.meta.openWindow(done, () => new BuyFogWindow(block).open()),
  });
  clock.advance(100);
  const places: Rect[] = [];
  mirvane.windows.currentWindow()!.performRecursive((node) => {
    if (node instanceof LabelTTF && node.getString() === words) places.push(node.getGlobalBoundingBox());
  });
  // Exactly one match makes sure that the box measured below is that of the title.
  expect(places).toHaveLength(1);
  const { x, width } = places[0]!;
  expect([x >= 0, x + width <= 660]).toEqual([true, true]);
});
