/*
 * Builds the entries of the bottom toolbar for games with levels. Their callbacks read the state
 * of mirvane when they are called, so the list can be made once and still follow the player's
 * progress. The advert entry is the one with a state of its own: the time from which it may be
 * seen again, which its reward moves on and its visibility check reads.
 */
import { EVENTS } from '../../boot/base/events.ts';
import { frame } from '../../boot/resources/links.ts';
import { host } from '../../engine/host.ts';
import { ONE_MINUTE } from '../../engine/util/intervals.ts';
import { humanReadableNumber } from '../../engine/util/numbers.ts';
import { FORCES } from '../../features/hud/forces/forcesTable.ts';
import type { ToolbarEntry } from '../../features/hud/toolbar/toolbarItems.ts';
import { Availables } from '../../framework/core/Availables.ts';
import { openRewards } from '../../framework/rewards/openRewards.ts';
import { CountDown } from '../../framework/ui/time/CountDown.ts';
import { mirvane } from '../../mirvane.ts';

/** Gold for an advert, by how many the player has watched lately, this one included. */
const GOLD = [
  { below: 4, gold: 20 },
  { below: 11, gold: 10 },
  { below: 21, gold: 5 },
];
/**
 * From the 21st advert on, when no row of GOLD fits.
 */
const LEAST_GOLD = 2;
const BUNDLE = 'level_toolbar';

/** Until the tasks of today make room for new ones. */
function createTasksTimer(): CountDown | undefined {
  const { dailyTasks, toolbar } = mirvane;
  // The countdown belongs to one set of tasks, so when it ends the entry has to be reset.
  const onFinish = () => toolbar.resetByType('tasks');
  return dailyTasks.isRunning() ? new CountDown(dailyTasks.getTimeLeft(), { onFinish }) : undefined;
}

/** Adverts for gold, one a minute. */
function advertItem(): ToolbarEntry {
  // Lives in this closure, shared by reward and isVisible. A newly made list starts again from 0,
  // with no minute to wait.
  let next = 0;
  const reward = () => {
    const { adsLimits, toolbar } = mirvane;
    // Set before updateItems, so that isVisible already answers false when the toolbar looks at
    // its entries again.
    next = host.now() + ONE_MINUTE;
    adsLimits.watch('TOOLBAR');
    toolbar.updateItems();
    // Read after watch, so that this advert counts. The rows are tried from the top: a count of 3
    // gives 20 gold, 4 gives 10, 20 gives 5 and 21 gives 2.
    const watched = adsLimits.getWatchCount('TOOLBAR');
    const gold = GOLD.find(({ below }) => watched < below)?.gold ?? LEAST_GOLD;
    mirvane.meta.openAnytime('RewardedAdToolbarReward', () => openRewards({ gold }));
  };
  return {
    type: 'advert',
    icon: frame(BUNDLE, 'toolbar_rewarded_video_icon_png'),
    bundle: BUNDLE,
    press: () => mirvane.rewardedAdsManager.loadAndPlay(EVENTS.ADS.TOOLBAR, reward),
    isVisible: () => host.now() >= next && mirvane.adsLimits.state('TOOLBAR') === 'ready',
  };
}

/** What games with levels have along the bottom. */
export const listLevelItems = (): ToolbarEntry[] => [
  {
    type: 'requests',
    icon: frame('request_center', 'toolbar_requests_icon_png'),
    bundle: 'request_center',
    link: {
      window: 'FriendRequestsWindow',
      focus: 'FriendRequestsWindow',
      controls: ['MenuBarGoldItem', 'MenuBarLivesItem'],
    },
    isVisible: () => true,
  },
  {
    type: 'bonus',
    icon: frame(BUNDLE, 'toolbar_dailybonus_icon_png'),
    bundle: BUNDLE,
    press() {
      // The bonus is there by now, since isVisible is true only when periodicBonus exists and is
      // reached.
      const action = (done: () => void) => mirvane.periodicBonus!.openWindow(done);
      mirvane.meta.displayIfFree({ focus: 'MiniGameWindowFromToolbar', action });
    },
    isLocked: () => mirvane.periodicBonus?.locked === true,
    getTimer: () => mirvane.periodicBonus?.getTimer(),
    force: () => (mirvane.periodicBonus?.isAvailable() ? FORCES.PERIODIC_BONUS : undefined),
    isVisible: () => mirvane.periodicBonus?.isReached() === true,
  },
  {
    type: 'leaders',
    icon: frame(BUNDLE, 'toolbar_leader_board_icon_png'),
    bundle: BUNDLE,
    link: { window: 'LeadersWindow', focus: 'LeadersWindow' },
    // A getter, so that it is undefined where social has no board of its own, which leaves the
    // entry with its link. The episode and level are taken when press is read, not when the
    // returned function runs.
    get press() {
      const { social, user } = mirvane;
      const userResult = humanReadableNumber(user.episode, user.level);
      return social.showLeaderBoardBox && (() => social.showLeaderBoardBox!({ userResult }));
    },
    isVisible: () => !mirvane.flags.norest && mirvane.user.checkAvailable(Availables.LEADER_BOARD),
  },
  {
    type: 'tasks',
    icon: frame(BUNDLE, 'toolbar_daily_tasks_icon_png'),
    bundle: BUNDLE,
    link: { window: 'DailyTasksWindow', focus: 'DailyTasksWindow' },
    getTimer: createTasksTimer,
    force: () => FORCES.DAILY_TASKS,
    isVisible: () => mirvane.user.checkAvailable(Availables.DAILY_TASKS),
  },
  advertItem(),
];
