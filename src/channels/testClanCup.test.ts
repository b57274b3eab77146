/*
 * Checks that a cup of clans and its inner cup score merges and purchases while the server
 * answers, and that the cup is gone once the server fails. The fake REST client calls back
 * synchronously, so each expectation can follow its step without waiting.
 */
import { afterEach, expect, it } from 'vitest';
import { TestPlayer } from '../../test/TestPlayer.ts';
import { Environment } from '../boot/Environment.ts';
import { ONE_HOUR } from '../engine/util/intervals.ts';
import { TABS } from '../features/shop/shopTabs.ts';
import { UnitsShopTileModel } from '../features/shop/units/UnitsShopTileModel.ts';
import type { RestClient } from '../framework/core/RestClient.ts';
import { DataLoader } from '../framework/core/storage/DataLoader.ts';
import { stopCups } from '../levelgames/cups/createCups.ts';
import { mirvane } from '../mirvane.ts';
import { createTestCup } from './testClanCup.ts';

afterEach(() => {
  stopCups();
  DataLoader.flushAll();
});

it('counts what is merged and bought as long as clans compete', () => {
  const player = new TestPlayer({
    rows: ['f...aa.a', '........', '........'],
    legend: { f: 'fruitshop_0', a: 'wood_3' },
  });
  let isThere = true;
  // Reads isThere at each call, so the test can take the server away later without replacing the
  // client.
  const post: RestClient['post'] = (_path, _data, onSuccess, onFailure) => {
    if (isThere) onSuccess?.({ start: 1, participantId: '7', time: ONE_HOUR, stars: 0, participants: [] });
    else onFailure?.({ status: 0, statusText: '', responseText: '' });
  };
  mirvane.restClient = { getBase: () => '', sendRaw() {}, get: post, post };
  mirvane.user.checkAvailable = () => true;
  mirvane.user.setSoft(1000);
  mirvane.unitsLibrary.openUnit({ code: 'wheat', stage: 0 });
  mirvane.environment.hasScene = (scenes) => scenes.includes(Environment.SCENE_MAIN);
  const buy = () => {
    const shop = mirvane.unitsShop.getTab(TABS.UNITS_FRUIT).init();
    const wheat = shop.generateProducts().find(({ itemId }) => itemId === 'wheat_4_5')!;
    new UnitsShopTileModel(wheat, shop).buy(() => {});
  };
  // Bought before the cup exists, so both scores still start at 0.
  buy();
  mirvane.unitsShop.cart.processCartUnits();
  const cup = createTestCup();
  const scores = () => [cup.stars, cup.innerCup!.stars];
  expect([cup.isRunning(), ...scores()]).toEqual([true, 0, 0]);
  // The wood at column 7 joins the two at columns 4 and 5, which brings 20 points.
  player.drag(player.unitAt(7, 0), 5, 0);
  expect(scores()).toEqual([20, 20]);
  // The same purchase now adds 100 to the 20.
  buy();
  expect(scores()).toEqual([120, 120]);
  isThere = false;
  cup.reload(true);
  expect(player.game.findClanCup()).toBeUndefined();
});
