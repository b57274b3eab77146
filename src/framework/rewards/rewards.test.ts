/*
 * Checks rewards against a running merge game on a tiny board, with a test clock in place of real
 * time. The cases follow a reward from the map through giving to the end of its animation, and
 * hold apart what the player owns at once from what counters and board show later. Each test gets
 * a newly opened game, so changes to user, wands or pocket are measured from there.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { type TestClock, useTestClock } from '../../../test/clock.ts';
import { listUnits, type MergeBoard, openMergeGame } from '../../../test/mergeGame.ts';
import { usePageStorage } from '../../../test/pageStorage.ts';
import type { Merge } from '../../merge/game/Merge.ts';
import { mirvane } from '../../mirvane.ts';
import { Reward } from './Reward.ts';
import { type RewardMap, RewardsList } from './RewardsList.ts';
import type { RewardTypeName } from './RewardTypes.ts';

/**
 * The dot at 1_1 is the only free cell, which decides how many units fit on the board.
 */
const board: MergeBoard = { rows: ['ss', 's.'], legend: { s: 'stone_2' } };
let clock: TestClock;
let game: Merge;

// Clock and storage are set up first, so that the game opens on top of them.
beforeEach(() => {
  clock = useTestClock();
  usePageStorage();
  game = openMergeGame(board);
  clock.advance(1000);
});

afterEach(() => vi.unstubAllGlobals());

/** Runs something that reports errors, and answers what they say. */
function listen(action: () => void): string[] {
  const errors: string[] = [];
  action();
  // Each advance can throw one waiting error, so it goes on until one passes quietly. The action
  // itself runs outside the `try`: what it throws directly fails the test.
  for (;;)
    try {
      clock.advance(0);
      return errors;
    } catch (error) {
      errors.push((error as Error).message.replace(/ "Error.*/, ''));
    }
}

const treasure = { code: 'treasure', stage: 2, amount: 1 };
// Boosters of 0 are dropped while gold of 0 stays as a reward, and a mission of type 20 makes none
// at all.
it.each<[RewardMap, string[]]>([
  [{ unit: treasure }, ['units x1']],
  [{ units: [treasure, { code: 'wood', stage: 0, amount: 3 }] }, ['units x1', 'units x3']],
  [{ boosters: { 5: 1, 6: 0, 7: 2 } }, ['boosters x1', 'boosters x2']],
  [{ coins: '20', gold: 0 }, ['coins x20', 'gold x0']],
  [{ worker: '3 day', mission: { missionType: 20, amount: 5 } }, ['worker daysString']],
  [{}, []],
])('makes rewards of the map %o', (map, texts) => {
  const rewards = new RewardsList(map).listRewards();
  expect(rewards.map((reward) => `${reward.type} ${reward.getText('x')}`)).toEqual(texts);
});

// Each row has type, value and number of pictures. The number grows more slowly than the amount:
// 60 gold are 5 pictures, 120 are 8. A period such as `1 day` is a single one.
it.each<[RewardTypeName, unknown, number]>([
  ['gold', 120, 8],
  ['gold', 60, 5],
  ['coins', 7, 3],
  ['gold', 2, 2],
  ['gold', 0, 0],
  ['wands', 4, 3],
  ['wands', 200, 5],
  ['energy', 12, 3],
  ['unlimitedLives', '1 day', 1],
  ['mission', { missionType: 22, amount: 150 }, 3],
])('lets of %s %o fly %i', (type, value, icons) => {
  expect(new Reward(type, value).getFlyingAmount()).toBe(icons);
});

it('gives at once, changes the counters at the end, and is finished once', () => {
  const { user, lives } = mirvane;
  const before = { gold: user.gold, soft: user.soft, amount: lives.amount };
  // Keeps the order of the calls, which the last expectation depends on.
  const told: string[] = [];
  user.onChangeGold = () => told.push('gold');
  user.on('changeSoft', () => void told.push('coins'));
  const list = new RewardsList({ gold: 30, coins: 5, energy: 7 }, { onFinish: () => told.push('finish') });
  list.receiveRewards();
  list.doubleRewards();
  list.doubleRewards();
  // Gold is 30 + 30 and energy 7 + 7, while coins are not doubled. The second doubling adds
  // nothing, or gold would be 90.
  expect([user.gold - before.gold, user.soft - before.soft, lives.amount - before.amount]).toEqual([
    60, 5, 14,
  ]);
  expect(list.listRewards().map((reward) => reward.getAmount())).toEqual([60, 5, 14]);
  expect(told).toEqual([]);
  list.onAnimationFinished();
  // `finish` comes once for the whole list, right after the first reward has told its counter and
  // not after the last.
  expect(told).toEqual(['gold', 'finish', 'coins']);
});

// One bad entry must not stop the others: each is reported in the order of the map, and the 20
// coins still arrive. `constructor` is there because plain objects inherit that name, so a
// careless lookup would find it.
it('takes what comes from outside for what it is, and reports the rest', () => {
  const { gold, soft } = mirvane.user;
  const errors = listen(() =>
    new RewardsList({
      ...{ coins: '20', gold: '3 day', exp: [7], wands: { amount: 3 } },
      ...{ constructor: 5, units: [{ code: 'flyingwhale', stage: 1 }, null], worker: 'soon' },
    }).receiveRewards(),
  );
  expect(errors).toEqual([
    'RewardTypes.gold - 3 day',
    'RewardTypes.exp - 7',
    'RewardTypes.wands - [object Object]',
    "unknown reward type 'constructor'",
    'RewardTypes.units - flyingwhale 1',
    'RewardTypes.units - undefined undefined',
    'RewardTypes.worker - NaN',
  ]);
  expect([mirvane.user.gold, mirvane.user.soft, game.wands]).toEqual([gold, soft + 20, 0]);
});

// Each reward takes 500 ms plus 250 for each picture: 500 + 5 * 250 = 1750, then 500 + 8 * 250 =
// 2500. The times hold without a source, and an empty list answers just its delay.
it('lets the rewards of a list set off one after another', () => {
  const list = new RewardsList({ gold: 50, coins: 100 });
  // The gold is 5 pictures, the coins are 8.
  expect(list.collectRewardsAnimation(undefined)).toBe(1750 + 2500);
  expect(new RewardsList({}).collectRewardsAnimation(undefined, { delay: 700 })).toBe(700);
});

it('puts units on free cells and the others into the pocket, and shows them once', () => {
  const shown: string[] = [];
  // Records what the map is told to show, which happens later than the unit's arrival in the game.
  game.map.onAdd = (_layer, _x, _y, item) => void shown.push((item as { code: string }).code);
  const list = new RewardsList({ unit: { code: 'wood', stage: 0, amount: 3 } });
  list.receiveRewards();
  expect(listUnits(game)).toContain('1_1: wood_0');
  expect(game.pocket!.listUnits()).toHaveLength(2);
  expect(shown).toEqual([]);
  list.onAnimationFinished();
  list.onAnimationFinished();
  // Only the unit on the board is shown; the two in the pocket are not, and the second call adds
  // nothing.
  expect(shown).toEqual(['wood']);
});

it('keeps for the main board what arrives where none is played', () => {
  mirvane.user.level = 2;
  mirvane.user.save();
  // With no game running, the rewards have to be kept until the next one opens.
  game.stop();
  new RewardsList({ wands: 12, unit: { code: 'wood', stage: 1 } }).receiveRewards();
  game = openMergeGame(board);
  expect(game.wands).toBe(12);
  // A unit without an amount counts as one, and it waits in the pocket.
  expect(game.pocket!.listUnits()).toEqual([{ code: 'wood', stage: 1 }]);
});
