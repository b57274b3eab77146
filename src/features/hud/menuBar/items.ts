/*
 * Describes the counters of the bar as a table: where each appears, what it shows, what it listens
 * to and what a press opens. Nearly everything that depends on the game is a function, so it is
 * worked out when asked and follows the current page, cup and merge game. Small helpers above the
 * table answer with a list of scenes, and an empty list keeps a counter off them. An `updater`
 * connects a source of changes to the item's `changeText`.
 */
import { Environment, type SceneName } from '../../../boot/Environment.ts';
import { frame, url } from '../../../boot/resources/links.ts';
import { currentMerge } from '../../../merge/game/Merge.ts';
import { mirvane } from '../../../mirvane.ts';
import { FORCES } from '../forces/forcesTable.ts';
import { GameLevelMenuBarItem } from './GameLevelMenuBarItem.ts';
import { LivesMenuBarItem } from './LivesMenuBarItem.ts';
import type { MenuBarEntry } from './MenuBarItem.ts';
import { WorkersMenuBarItem } from './WorkersMenuBarItem.ts';

const { SCENE_MAIN, SCENE_GAME, SCENE_BONUS_WORLD, SCENE_DAILY_CUP, SCENE_HEROES, SCENE_SLOT_MACHINE } =
  Environment;
const onMain = (): readonly SceneName[] => [SCENE_MAIN];

/**
 * Wands and workers share this rule: they depend on the board of the current page, not on the
 * scene alone.
 */
const withHelpers = () => (mirvane.travelBook.getCurrentPage().board.hasHelpers ? onMain() : []);
/** Where the cup of the day costs energy. */
const onPaidCup = (): readonly SceneName[] => (mirvane.dailyCup?.withLives() ? [SCENE_DAILY_CUP] : []);
const withLives = () => mirvane.travelBook.getCurrentPage().withLives();

/** Whether the growth fund or the subscription has something for the player. They pay at home alone. */
function hasGiftInShop(): boolean {
  const { growthFund, subscription, travelBook } = mirvane;
  // The fund may be absent, and its reward is asked for only once it is bought.
  const hasGold = growthFund?.isBought() && growthFund.isRewardReady();
  // During an expedition the answer is false, whatever is ready.
  return !travelBook.isExpedition() && (hasGold || subscription.isRewardReady());
}

/** The counters from left to right. Each scene shows those that belong to it. */
export const listMenuBarItems = (): MenuBarEntry[] => [
  {
    name: 'GameLevelItem',
    modelClass: GameLevelMenuBarItem,
    targets: ['default', 'exp'],
    availableOnScenes: onMain,
  },
  {
    name: 'GoldItem',
    targets: 'hard',
    availableOnScenes: () => [
      SCENE_MAIN,
      SCENE_HEROES,
      SCENE_DAILY_CUP,
      SCENE_BONUS_WORLD,
      SCENE_SLOT_MACHINE,
      SCENE_GAME,
    ],
    value: () => mirvane.user.gold,
    // Gold itself arrives through a single slot, where a later assignment replaces the earlier
    // one. The two subscriptions touch the mark alone, because `attention` below also depends on
    // the fund and the subscription.
    updater: (changeText, item) => {
      const { growthFund, subscription, user } = mirvane;
      user.onChangeGold = changeText;
      subscription.on('update', () => item.updateAttention(), item);
      growthFund?.on('updateState', () => item.updateAttention(), item);
    },
    plusButton: true,
    lottery: true,
    icon: frame('menubar', 'coin_png'),
    onClickWindow: 'HardCurrencyShopWindow',
    // True while rewarded adverts are switched off.
    needPayments: () => !mirvane.rewardedAdsManager.isEnabled(),
    // Either reason is enough: an advert that is ready or a gift that waits in the shop.
    attention: () => mirvane.adsLimits.state('GOLD') === 'ready' || hasGiftInShop(),
    deltaSound: url('main', 'coins_effect'),
  },
  {
    name: 'LivesItem',
    modelClass: LivesMenuBarItem,
    targets: 'lives',
    // On a page with lives and without a paid cup this gives the bonus world and the main scene;
    // on a page without lives but with a paid cup, the bonus world and the cup.
    availableOnScenes: () => [SCENE_BONUS_WORLD, ...(withLives() ? onMain() : []), ...onPaidCup()],
    value: () => mirvane.lives.amount,
    plusButton: true,
    lottery: true,
    lowerLine: true,
    icon: frame('menubar', 'life_png'),
    onClickWindow: 'LivesShopWindow',
    force: FORCES.BUY_ENERGY_ICON,
    keepOpenWithWindow: 'MenuBarCoinsItem',
    // Before there is a merge game or a lottery in it, the counter has no mark.
    attention: () => currentMerge()?.energyLottery?.isReady() ?? false,
    deltaSound: url('main', 'energy_fly_finish_effect'),
  },
  {
    name: 'CoinsItem',
    targets: 'soft',
    availableOnScenes: onMain,
    value: () => mirvane.user.soft,
    updater: (changeText, item) => mirvane.user.on('changeSoft', changeText, item),
    plusButton: true,
    icon: frame('menubar', 'merge_coin_png'),
    onClickWindow: 'SoftCurrencyShopWindow',
    keepOpenWithWindow: 'MenuBarGoldItem',
    // The flag comes first, so with it off the state of the adverts is not even asked.
    attention: () => mirvane.flags.videoAdsMainMonetization && mirvane.adsLimits.state('COINS') === 'ready',
    deltaSound: url('main', 'coins_fly_finish_effect'),
  },
  {
    name: 'WandsItem',
    targets: 'wands',
    availableOnScenes: withHelpers,
    value: () => currentMerge()?.wands ?? 0,
    // The listener belongs to the game that is current at this moment; without one nothing is
    // hooked and `value` gives 0.
    updater: (changeText) => {
      const game = currentMerge();
      if (game) game.onChangeWandsListener = changeText;
    },
    lowerLine: true,
    icon: frame('menubar', 'merge_wand_png'),
    onClickWindow: 'WandsGuideWindow',
    deltaSound: url('main', 'wand_fly_finish_effect'),
  },
  {
    name: 'WorkersItem',
    modelClass: WorkersMenuBarItem,
    targets: 'worker',
    availableOnScenes: withHelpers,
    // The free workers alone; the total beside them comes from `getTotal` of the model class.
    value: () => currentMerge()?.workers.countRegularFree() ?? 0,
    plusButton: true,
    lowerLine: true,
    icon: frame('menubar', 'merge_worker_png'),
    onClickWindow: 'BonusWorkerWindow',
    keepOpenWithWindow: 'MenuBarGoldItem',
    // All three must hold: adverts allowed by the flag, one ready for a worker, and a worker that
    // can be had that way.
    attention: () =>
      mirvane.flags.videoAdsMainMonetization &&
      mirvane.adsLimits.state('WORKER') === 'ready' &&
      (currentMerge()?.workers.isAdsWorkerAvailable() ?? false),
    deltaSound: url('main', 'workers_fly_finish_effect'),
    withoutSparks: true,
  },
];
