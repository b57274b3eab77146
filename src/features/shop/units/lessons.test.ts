/*
 * Plays a shop building's first lesson from start to end on a small board, once for each of three
 * buildings. The story is queued with a marker action behind it, so the marker runs once the
 * lesson hands control on. In between, the test follows the advice: tap the building, take the
 * free offer, close the shop, and find the unit on the board.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { TestPlayer } from '../../../../test/TestPlayer.ts';
import { passTime, showWindows } from '../../../../test/windows.ts';
import { DataLoader } from '../../../framework/core/storage/DataLoader.ts';
import { MergeTutorials } from '../../../merge/lessons/MergeTutorials.ts';
import { mirvane } from '../../../mirvane.ts';
import type { UnitsShopTile } from './UnitsShopTile.ts';
import { UnitsShopWindow } from './UnitsShopWindow.ts';

let player: TestPlayer;

afterEach(() => {
  player.game.stop();
  DataLoader.flushAll();
});

it.each(['fruitshop', 'resourceshop', 'discountshop'])(
  'leads into the %s, to its gift, and out again',
  (code) => {
    player = new TestPlayer({ rows: ['f......', '.......'], legend: { f: `${code}_0` } });
    const { windows } = mirvane;
    const stage = showWindows();
    // The game has its ear there already; and nothing leaves a trail.
    mirvane.windows = windows;
    mirvane.bundleLoader.isLoaded = (names) => names !== 'particle';
    mirvane.gameModes.skipQuests = true;
    mirvane.unitsShop.openWindow = (visit) => void new UnitsShopWindow(visit).open();
    const wait = (seconds: number) => passTime(player.clock, stage, seconds);
    const { game } = player;
    const ended = vi.fn((done: () => void) => done());
    const lesson = MergeTutorials[`story_${code}_0`]!;
    // The actions run one after the other through the callback each receives, so `ended` is
    // reached when the tutorial calls `next`.
    mirvane.meta.displayIfFree({
      focus: 'lesson',
      actions: [(next) => game.tutorial.showTutorial(lesson, next), ended],
    });
    wait(5);
    expect(game.advice.findMove()).toEqual({ cells: [{ x: 0, y: 0 }] });
    player.tap(0, 0);
    wait(4);
    const shop = windows.currentWindow() as unknown as { tiles: readonly UnitsShopTile[]; close(): void };
    const { tileModel: gift } = shop.tiles.find(({ tileModel }) => tileModel.isFree())!;
    const { unit, videoBonus } = gift.product;
    // The catalogue gives these free offers `videoBonus: true`, yet during the lesson the product
    // has to say false.
    expect([game.advice.findMove()?.window, videoBonus]).toEqual(['spawn', false]);
    gift.buy(() => {});
    wait(3);
    // Buying alone does not finish the lesson; the shop has to be closed first.
    expect(ended).not.toHaveBeenCalled();
    shop.close();
    wait(5);
    expect(ended).toHaveBeenCalledOnce();
    expect(game.map.listAvailableUnits(unit)).toHaveLength(1);
  },
);
