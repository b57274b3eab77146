/*
 * Tests the bar's items against a real merge game, with time under the test's control. Most cases
 * replace an item's callback with one that records its calls, then change the player's goods and
 * compare the record. The main themes are which counters a scene shows, when a reward is counted,
 * and how clocks and marks follow the state. One case draws a counter and reads the floating text.
 * `mirvane` is shared, so the set-up gives it a fresh environment and bar each time.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { type TestClock, useTestClock } from '../../../../test/clock.ts';
import { openMergeGame } from '../../../../test/mergeGame.ts';
import { usePageStorage } from '../../../../test/pageStorage.ts';
import { showWindows } from '../../../../test/windows.ts';
import { Environment } from '../../../boot/Environment.ts';
import { Node } from '../../../engine/Node.ts';
import { ExpeditionPage } from '../../../expeditions/travelBook/ExpeditionPage.ts';
import { PAGES } from '../../../expeditions/travelBook/pages.ts';
import { COLLECT_ANIMATION } from '../../../framework/rewards/animationKinds.ts';
import { Reward } from '../../../framework/rewards/Reward.ts';
import { RewardsList } from '../../../framework/rewards/RewardsList.ts';
import { LabelTTF } from '../../../framework/ui/text/LabelTTF.ts';
import { placementWindows } from '../../../levels/placements/placementWindows.ts';
import { currentMerge } from '../../../merge/game/Merge.ts';
import { mirvane } from '../../../mirvane.ts';
import { LimitedMenuBarItem } from './LimitedMenuBarItem.ts';
import type { LivesMenuBarItem } from './LivesMenuBarItem.ts';
import { MenuBar } from './MenuBar.ts';
import { MenuBarItemView } from './MenuBarItemView.ts';

let clock: TestClock;

// The bar comes last, since its items look at the game and the scene that are set before it.
beforeEach(() => {
  clock = useTestClock();
  usePageStorage();
  openMergeGame({ rows: ['..'] });
  mirvane.environment = new Environment();
  mirvane.environment.setScene(Environment.SCENE_MAIN);
  mirvane.menuBar = new MenuBar();
});

afterEach(() => {
  // The table of windows is shared by the whole module; a window left in it would make `canOpen`
  // true in a test that expects false at first.
  delete placementWindows.LivesShopWindow;
  vi.unstubAllGlobals();
});

const listNames = () => mirvane.menuBar.getSceneItems().map(({ config }) => config.name);

it('shows on each scene and board the counters that matter there', () => {
  expect(listNames()).toEqual([
    ...['GameLevelItem', 'GoldItem', 'LivesItem', 'CoinsItem', 'WandsItem', 'WorkersItem'],
  ]);
  // An expedition drops energy, wands and workers from the main scene, while level, gold and coins
  // stay.
  mirvane.travelBook.setCurrentPage(new ExpeditionPage(PAGES.find(({ id }) => id === 'rapunzel')!));
  expect(listNames()).toEqual(['GameLevelItem', 'GoldItem', 'CoinsItem']);
  mirvane.environment.setScene(Environment.SCENE_GAME);
  expect(listNames()).toEqual(['GoldItem']);
  mirvane.environment.setScene(Environment.SCENE_DAILY_CUP);
  const cupWith = (isPaid: boolean) => {
    // A stub with the one method that the table of counters asks for.
    mirvane.dailyCup = { withLives: () => isPaid } as typeof mirvane.dailyCup;
    return listNames();
  };
  // The same scene is asked twice, first with a free cup and then with one that costs energy.
  expect([false, true].map(cupWith)).toEqual([['GoldItem'], ['GoldItem', 'LivesItem']]);
  mirvane.dailyCup = undefined;
});

it('tells of each change once, also after its bar was built anew, and of none after the game', () => {
  const { menuBar, user, lives } = mirvane;
  menuBar.getSceneItems();
  // A second call must not leave two subscriptions, which would show below as doubled entries.
  menuBar.getSceneItems();
  const told: string[] = [];
  for (const item of menuBar.items) item.onChangeText = (delta) => told.push(`${item.config.name} ${delta}`);
  user.setSoft(user.soft + 20);
  user.earnHard('test', 3);
  lives.setAmount(lives.amount - 2);
  expect(told).toEqual(['CoinsItem 20', 'GoldItem 3', 'LivesItem -2']);
  // From here on the changes must go unheard, so the record stays at its three entries.
  menuBar.stopItems();
  user.setSoft(0);
  lives.setAmount(0);
  expect(told).toHaveLength(3);
});

it('tells of a worker who comes as a reward, also when a job has begun meanwhile', () => {
  const { menuBar } = mirvane;
  const { workers } = currentMerge()!;
  const item = menuBar.getSceneItems().find(({ config }) => config.name === 'WorkersItem')!;
  const told: number[] = [];
  item.onChangeText = (delta) => told.push(delta);
  const free = workers.countRegularFree();
  const reward = new Reward('worker', '1 day');
  reward.receiveReward();
  // Holds the number of free workers at its old value, as if the newcomer had been matched by one
  // who went to work.
  vi.spyOn(workers, 'countRegularFree').mockReturnValue(free);
  workers.onChangeStatusListener();
  reward.handler!();
  // The change of status brings 0, and the landing of the reward still brings its 1, although the
  // number of free workers is the same as before.
  expect(told).toEqual([0, 1]);
});

it('shows a reward when it lands, also when the bar was built anew meanwhile', () => {
  const { menuBar, unlimitedLives, user } = mirvane;
  // Starts from zero experience, so the 3 that come later are not mixed with earlier ones.
  user.setExp(0);
  const show = () =>
    menuBar.getSceneItems().map((item) => {
      const { currentValue, timer } = item;
      const { total, totalIcon } = item instanceof LimitedMenuBarItem ? item.limits : {};
      return [currentValue, total, totalIcon !== undefined, timer !== undefined];
    });
  const before = show();
  const rewards = new RewardsList({
    ...{ exp: 3, gold: 20, energy: 5, coins: 7, wands: 2 },
    ...{ worker: '1 day', unlimitedLives: '1 hour' },
  });
  rewards.receiveRewards();
  expect(unlimitedLives.checkBuyed()).toBe(true);
  // The goods are already the player's, as the check above shows for endless energy, but the
  // counters keep their old values until the animation has ended.
  expect(show()).toEqual(before);
  const gains: string[] = [];
  for (const item of menuBar.items) item.onChangeText = (gain) => gains.push(`${item.config.name} ${gain}`);
  rewards.onAnimationFinished();
  // The level counter tells no change here, though its value does rise by 3, as the next check
  // shows.
  expect(gains).toEqual(['GoldItem 20', 'LivesItem 5', 'CoinsItem 7', 'WandsItem 2', 'WorkersItem 1']);
  const after = show();
  expect(after.map(([value], index) => Number(value) - Number(before[index]![0]))).toEqual([
    3, 20, 5, 7, 2, 1,
  ]);
  // Energy now has an icon in place of its maximum, and a clock. The workers' total is one higher,
  // still written as a number, with a clock for the hired one.
  expect([after[2]!.slice(2), after[5]!.slice(1)]).toEqual([
    [true, true],
    [Number(before[5]![1]) + 1, false, true],
  ]);
  // Whatever was on its way to the bar of another scene is in the next one.
  new RewardsList({ gold: 4 }).receiveRewards();
  // Stopped before the 4 gold have landed; the items made next must start from the player's full
  // amount.
  menuBar.stopItems();
  expect(show()[1]![0]).toBe(user.gold);
  unlimitedLives.reset();
});

it('marks gold while there is some for an advert', () => {
  const { adsLimits, menuBar } = mirvane;
  const state = vi.spyOn(adsLimits, 'state').mockReturnValue('limited');
  const gold = menuBar.getSceneItems().find(({ config }) => config.name === 'GoldItem')!;
  const marks: boolean[] = [];
  gold.onAttention = (isOn) => marks.push(isOn);
  // The mark is off at first. The first `ready` turns it on, the second is no change and is not
  // told, and `noads` turns it off: two calls for three updates.
  for (const answer of ['ready', 'ready', 'noads'] as const) {
    state.mockReturnValue(answer);
    adsLimits.trigger('update');
  }
  expect(marks).toEqual([true, false]);
});

it('runs a clock exactly while energy comes back', () => {
  const { menuBar, lives } = mirvane;
  menuBar.getSceneItems();
  const item = menuBar.items.find(({ config }) => config.name === 'LivesItem')!;
  expect(item.timer).toBeUndefined();
  // One below the maximum starts the clock at three minutes. After 181 seconds that one is back,
  // energy is full and the clock is gone.
  lives.setAmount(lives.getMaxLives() - 1);
  expect(item.timer?.getTimeLeft()).toBe(180_000);
  clock.advance(181_000);
  expect(lives.isFull()).toBe(true);
  expect(item.timer).toBeUndefined();
});

it('tells for how long energy is endless, and then how much there is', () => {
  const { menuBar, lives } = mirvane;
  placementWindows.LivesShopWindow = { open: () => {} };
  menuBar.getSceneItems();
  const item = menuBar.items.find(({ config }) => config.name === 'LivesItem') as LivesMenuBarItem;
  const show = () => [item.getTotalIcon() !== undefined, item.hasPlusButton(), item.timer?.getTimeLeft()];
  lives.setAmount(3);
  expect(show()).toEqual([false, true, 180_000]);
  // Endless energy takes over the clock with its own minute, shows its icon and hides the plus
  // button.
  currentMerge()!.addReward('unlimitedLives', '1 minute');
  expect(show()).toEqual([true, false, 60_000]);
  lives.amount = 5;
  clock.advance(61_000);
  // The recovery clock has run on underneath: 180 seconds less 61 leave 119. The amount set in the
  // meantime appears as soon as the endless time is over.
  expect([...show(), item.currentValue]).toEqual([false, true, 119_000, 5]);
});

it('opens a window once there is one, unless a flow runs', () => {
  const { menuBar, meta } = mirvane;
  const item = menuBar.items.find(({ config }) => config.name === 'LivesItem')!;
  expect(item.canOpen()).toBe(false);
  placementWindows.LivesShopWindow = { open: () => {} };
  expect(item.canOpen()).toBe(true);
  // False stands for no running flow, and a name for one that blocks the action.
  meta.focus = false;
  expect(item.canActionNow()).toBe(true);
  meta.focus = 'Education';
  expect(item.canActionNow()).toBe(false);
});

it('shows all that has arrived, however close together', () => {
  const stage = showWindows({ menubar: ['sparks_json'] });
  mirvane.environment.setScene(Environment.SCENE_MAIN);
  const gold = mirvane.menuBar.getSceneItems().find(({ config }) => config.name === 'GoldItem')!;
  const view = stage.scene.addChild(MenuBarItemView.create(gold));
  mirvane.user.earnHard('test', 3);
  // Half of the 0.2 seconds that the text needs to grow, so the first gain has not floated when
  // the next arrives.
  stage.frame(0.1);
  // A flight that lands later finds it counted.
  gold.changeText();
  mirvane.user.earnHard('test', 4);
  // One second in all, enough for the restarted growth to end and the sum to float.
  for (let step = 0; step < 10; step++) stage.frame(0.1);
  const gains: string[] = [];
  view.performRecursive((node) => {
    if (node instanceof LabelTTF && node.getString().startsWith('+')) gains.push(node.getString());
  });
  // One label with the sum, not a separate one for each of 3 and 4.
  expect(gains).toEqual(['+7']);
});

it('counts what a flight brings that is cut off', () => {
  const { scene } = showWindows();
  mirvane.environment.setScene(Environment.SCENE_MAIN);
  const gold = mirvane.menuBar.getSceneItems().find(({ config }) => config.name === 'GoldItem')!;
  mirvane.aims.registerTarget('hard', scene.addChild(new Node()), { controls: gold.getControlName() });
  const source = scene.addChild(new Node());
  const before = gold.currentValue;
  const reward = new RewardsList({ gold: 3 });
  reward.receiveRewards();
  reward.collectRewardsAnimation(source, { flyingAnimation: COLLECT_ANIMATION });
  // Cuts the flight off by removing the node it starts from. The gold is not counted at once, but
  // has been after the clock moves on by 100 milliseconds.
  source.removeFromParent();
  expect(gold.currentValue).toBe(before);
  clock.advance(100);
  expect(gold.currentValue).toBe(before + 3);
});
