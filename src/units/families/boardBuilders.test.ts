import { expect, test } from 'vitest';
import { FactoriesPrizes, FactoriesRecipes } from '../prizes/Factories.ts';
import {
  ExpeditionGiftFamily,
  ExpeditionHeroFamily,
  ExpeditionResourceFamily,
  ExpeditionSourceFamily,
  SnailHouseFamily,
} from './boardBuilders.ts';

test.each([
  [{ total: 5 }, '10 minutes', 2, 5],
  [{ total: 8 }, '5 minutes', 1, 10],
  [{ total: 4, tank: 'ruby' }, '4 minutes', 1, 10],
  [{ total: 1, tank: 'pack' }, '8 minutes', 2, 5],
] as const)('the last stage of a hero carries the tank of %o', (options, growTime, amount, maxGrow) => {
  const { units } = ExpeditionHeroFamily({ type: 'xmhero', ...options });
  expect(units.map((stage) => stage.tank?.growTime)).toEqual([
    ...units.slice(1).map(() => undefined),
    growTime,
  ]);
  expect(units.at(-1)!.tank).toMatchObject({ prize: { resource: 'wands', amount }, maxGrow });
});

test('pieces earn rising pass points, and longer families bear larger crops', () => {
  const resource = (total: number) =>
    ExpeditionResourceFamily({ total, type: 'hlresource', prize: 'hlmagicplant', startBpPoints: 15 });
  const { units } = resource(12);
  expect(units.map((stage) => stage.bpPoints)).toEqual([
    15, 60, 150, 300, 525, 840, 1260, 1800, 2475, 3300, 4290, 5460,
  ]);
  const crops = [12, 9, 7, 5].map((total) => resource(total).units.at(-1)!.fruit!);
  expect(crops.map((fruit) => fruit.prize[0]!.amount)).toEqual([
    [4, 6],
    [3, 5],
    [2, 4],
    [1, 2],
  ]);
  expect(resource(12).units.at(-1)!.fruit!.duration).toBe(crops[0]!.duration);
});

test('sources take their times from the list of their board', () => {
  const times = (type: string, skipTime?: number) =>
    ExpeditionSourceFamily({ type, resource: 'drwood', mined: [5], skipTime }).units[0]!.mineable!.map(
      (task) => task.time,
    );
  expect(times('drsource', 3)).toEqual(['0 seconds', '0 seconds', '2 minutes', '4 minutes', '6 minutes']);
  expect(times('hlsource')).toEqual(['0 seconds', '0 seconds', '35 seconds', '45 seconds', '1 minute']);
});

test('gifts with a producer merge only at first', () => {
  const merging = (producer?: string) =>
    ExpeditionGiftFamily({ total: 4, type: 'drgift', price: [], producer }).units.map(
      (stage) => !stage.unmergeable,
    );
  expect(merging()).toEqual([true, true, true, true]);
  expect(merging('drgiftgenerator')).toEqual([true, true, false, false]);
});

test('a snail house gives a snail at every draw, small ones most often', () => {
  const { cup } = SnailHouseFamily({ amount: 5, maxStage: 10, prize: { code: 'seasnail' }, missionType: 46 })
    .units[0]!;
  expect(cup!.probabilities[0]).toBeCloseTo(10 / 55);
  expect(cup!.probabilities.reduce((sum, chance) => sum + chance, 0)).toBeCloseTo(1);
  expect(cup!.mission).toBe('47_46');
});

test('saved farm buildings find their recipe by its place', () => {
  expect(FactoriesRecipes.fmsmithy!.map(({ prize, stage }) => [prize.code, stage])).toEqual([
    ['fmnails', 1],
    ['fmhammer', 1],
    ['fmneedle', 2],
    ['fmcogwheel', 3],
  ]);
  expect(FactoriesPrizes.get('fmyogurt')).toMatchObject({ code: 'fmdairy', stage: 3 });
});
