import { expect, it } from 'vitest';
import { provideData } from '../../../test/bundleData.ts';
import { TestPlayer } from '../../../test/TestPlayer.ts';
import { replaceAtOnce } from '../game/spawning.ts';
import { listStrip } from '../quests/stageStrip.ts';

it('makes the next stage of a guest a quest, as long as he is there', () => {
  const quests = { xmbridge_0: { goal: 1, prize: { gold: 3 } }, xmbridge_4: { goal: 1, prize: { gold: 9 } } };
  provideData({ bundle: 'quests_data', jsons: { quests_data_json: { quests } } });
  const player = new TestPlayer({
    page: 'xmas',
    rows: ['b......', '.......', '.......'],
    legend: { b: 'xmbridge_0' },
  });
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
    const [bridge] = player.game.map.listAvailableUnits(({ code }) => code === 'xmbridge');
    replaceAtOnce(player.game, bridge!, { code: 'xmbridge', stage });
  }
  expect(Object.keys({ ...config }).filter((id) => id.startsWith('xmbridge'))).toEqual([]);
});
