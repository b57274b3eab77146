/*
 * Plays a board with a single bridge to check that its next stage is offered as a quest, and that
 * growing pays just once even when the page crashes soon after. Quest data is provided before each
 * test and the loader is flushed after it.
 */
import { afterEach, beforeEach, expect, it } from 'vitest';
import { provideData } from '../../../test/bundleData.ts';
import { TestPlayer } from '../../../test/TestPlayer.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { mirvane } from '../../mirvane.ts';
import { replaceAtOnce } from '../game/spawning.ts';
import { listStrip } from '../quests/stageStrip.ts';

beforeEach(() => {
  const quests = { xmbridge_0: { goal: 1, prize: { gold: 3 } }, xmbridge_4: { goal: 1, prize: { gold: 9 } } };
  provideData({ bundle: 'quests_data', jsons: { quests_data_json: { quests } } });
});
afterEach(() => DataLoader.flushAll());
const board = { page: 'xmas', rows: ['b......', '.......', '.......'], legend: { b: 'xmbridge_0' } };
const findBridge = ({ game }: TestPlayer) =>
  game.map.listAvailableUnits(({ code }) => code === 'xmbridge')[0]!;

it('makes the next stage of a guest a quest, as long as he is there', () => {
  const player = new TestPlayer(board);
  const { config } = player.game.quests;
  expect(config).toMatchObject({
    xmbridge_0: {
      campaign: true,
      quest: { type: 'spawn', unit: { code: 'xmbridge', stage: 1 }, goal: 1, prize: { gold: 3 } },
    },
  });
  const strip = listStrip({ code: 'xmbridge', stage: 1 }, config!.xmbridge_0);
  expect(strip).toEqual([1, 2, 3, 4].map((stage) => ({ code: 'xmbridge', stage, isGoal: stage === 1 })));
  for (const stage of [1, 2, 3, 4]) {
    replaceAtOnce(player.game, findBridge(player), { code: 'xmbridge', stage });
  }
  // The quest data has an entry for stage 4 too, but a last stage has no next one to grow to, so
  // no quest is left.
  expect(Object.keys({ ...config }).filter((id) => id.startsWith('xmbridge'))).toEqual([]);
});

it.each([0, 0.5, 1, 1.5, 2, 5])(
  'pays for a guest who has grown once, when the page dies after %f seconds',
  (seconds) => {
    const player = new TestPlayer(board);
    player.pass(5);
    const { gold } = mirvane.user;
    expect(player.game.quests.isRunning('xmbridge_0')).toBe(true);
    replaceAtOnce(player.game, findBridge(player), { code: 'xmbridge', stage: 1 });
    player.pass(seconds);
    // The second crash and return shows that a prize already paid is not paid again.
    for (let visit = 0; visit < 2; visit++) {
      player.crash();
      player.pass(5);
      const hasGrown = findBridge(player).stage === 1;
      // At 0 and 0.5 seconds the growth is lost with the page: stage 0, no gold, the quest still
      // running. From 1 second on it is kept, with 3 gold paid and the quest over.
      expect(hasGrown).toBe(seconds >= 1);
      expect([mirvane.user.gold - gold, player.game.quests.isRunning('xmbridge_0')]).toEqual(
        hasGrown ? [3, false] : [0, true],
      );
    }
  },
);
