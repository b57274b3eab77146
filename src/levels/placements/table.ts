/*
 * Lists the scheduled features as plain data: when each may run, how often, how urgently, on what
 * condition, and what it does. The record has the shape that the constructor of Placements takes;
 * run() there goes through it by falling priority, asks the filter, then calls the action. The two
 * follow each other within one turn, which is why many actions assert with ! what their filter has
 * just checked. Conditions are read afresh at each turn, while types, priorities and intervals are
 * settled when the table is built. An entry with a free-focus type ends the round if it takes the
 * focus, so priority and place in the table decide who waits.
 */
import { getRunningScene } from '../../boot/base/runningScene.ts';
import { system } from '../../boot/native/system.ts';
import { Availables } from '../../framework/core/Availables.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { runPendingChangeSize } from '../../framework/ui/windows/runPendingChangeSize.ts';
import { mirvane } from '../../mirvane.ts';
import { Game } from '../Game.ts';
import {
  FREE_FOCUS,
  FREE_FOCUS_GAME,
  FREE_FOCUS_MAIN,
  FREE_FOCUS_OTHER,
  INTERMEDIATE_OR_AFTER_FINISH,
  ONSHOW,
  ONSHOW_OR_STARTUP,
  STARTUP,
} from './moments.ts';
import { display, of, type Placement, toCome } from './Placement.ts';

/**
 * A function and not a constant, so that it can stand as a filter by itself and reads the config
 * when asked.
 */
const isMerge = () => mirvane.config.type === 'merge';
/**
 * Wider than the moment FREE_FOCUS_MAIN, which getFreeFocusMoment() gives only while no expedition
 * is on. An entry with FREE_FOCUS and this filter therefore also has its turn on the main scene
 * during an expedition.
 */
const isMainScene = () => mirvane.environment.isMainScene();
/** What nobody has asked for waits until its pictures can come. */
const hasNetwork = () => !mirvane.bundleLoader.isCutOff;
/** Until then nothing could be seen of it. */
const canPointOut = () => hasNetwork() && mirvane.forces.areReady();

/** All scheduled features. Among those of one priority the order of the table decides. */
export function listPlacements(): Record<string, Placement> {
  // The traits and debugMode are read once, here, because an interval is a plain value in the
  // entry. A later change of either leaves a table already built as it was.
  const { config } = mirvane;
  const { traits } = mirvane.platform;
  const { debugMode } = config;
  // Placements saves the last starts under these keys. An entry that gets a new name has no start
  // on record, so its interval counts as passed and it may run at once.
  return {
    recalculateFlags: of('flags', {
      type: ONSHOW_OR_STARTUP | INTERMEDIATE_OR_AFTER_FINISH,
      // The type is 1 | 2 | 4 | 16 = 23 and shares no bit with FREE_FOCUS, 224. So this is no
      // flow: it runs even while something holds the focus, and the round goes on after it.
      action: (flags) => flags.update(),
    }),
    versionCheck: of('versionChecker', {
      type: ONSHOW_OR_STARTUP,
      interval: '1 hour',
      // The hour also counts across restarts, since the start times are stored.
      action: (checker) => checker.check(),
    }),
    versionCheckAlert: of('versionChecker', {
      type: FREE_FOCUS,
      priority: 10,
      filter: (checker) => checker.needUpdate(),
      flow: { focus: 'VersionChecker.Alert', windows: ['NewVersionWindow'] },
    }),
    // After all others: until then the board does not count as shown.
    displaySceneIntro: {
      type: FREE_FOCUS,
      priority: -1000,
      filter: () => Boolean(getRunningScene()?.needDisplayIntro),
      // The filter looks at needDisplayIntro only, so a scene that sets it must also have
      // displayIntro. Otherwise the call throws, and the entry rests for a minute.
      action: () => getRunningScene()!.displayIntro!(),
    },
    packManager: of('packManager', {
      type: FREE_FOCUS_MAIN,
      priority: 3,
      filter: (packs) => packs.isAvailable() && packs.needDisplayWindow(),
      flow: { focus: 'showPackWindow', windows: ['PackWindow'] },
    }),
    interstitialMerge: of('rewardedAdsManager', {
      type: FREE_FOCUS,
      interval: traits.isForPassersBy ? '5 minutes' : '30 minutes',
      filter: isMerge,
      // The interval begins as soon as this returns without an error, whether or not an advert
      // came up.
      action: (adverts) => adverts.showInterstitial(),
    }),
    subscribeBot: of('social', {
      type: STARTUP,
      filter: (social) => !!social.createBot,
      action: (social) => social.createBot!(),
    }),
    createShortcut: of('platform', {
      type: FREE_FOCUS_MAIN,
      interval: '10 minutes',
      // A filter that says no does not start the interval: the entry is asked again in the next
      // round that suits it. The ten minutes run from the last time the action was called.
      filter: (channel) =>
        channel.canCreateShortcut() && mirvane.user.checkAvailable(Availables.CREATE_SHORTCUT),
      action: (channel) => channel.createShortcut(),
    }),
    joinGroup: of('platform', {
      type: FREE_FOCUS_MAIN,
      interval: '1 hour',
      filter: (channel) => !!channel.joinGroup && mirvane.user.checkAvailable(Availables.JOIN_GROUP),
      action: (channel) => channel.joinGroup!(),
    }),
    canUpgradeHeroes: toCome(FREE_FOCUS_MAIN, -1, '10 minutes'), // Match-3 games with heroes.
    piggyBankFull: of('levelFeatures', {
      type: FREE_FOCUS_MAIN,
      interval: '1 hour',
      // Both piggyBank and its hasNews may be missing; the comparison makes false of the undefined
      // that results.
      filter: ({ piggyBank }) => piggyBank?.hasNews?.() === true,
      action: ({ piggyBank }) => piggyBank!.open(),
    }),
    showRestore: of('payments', { type: FREE_FOCUS, action: (payments) => payments.showRestore() }),
    subscriptionOffer: of('subscription', {
      type: FREE_FOCUS_MAIN,
      interval: traits.subscriptionOffers,
      filter: (subscription) => subscription.isAvailable() && !subscription.isActive(),
      flow: { focus: 'SubscriptionWindow', windows: ['SubscriptionWindow'] },
    }),
    promotion: of('promotion', {
      type: FREE_FOCUS_MAIN,
      priority: -1,
      interval: '3 days',
      // Priority -1 is the one that Placements holds back until a minute has passed since the last
      // flow took the focus. It is compared for equality, so entries at -2 come later in the round
      // but do not wait for that minute.
      filter: (promotion) => promotion.isReady(),
      action: (promotion) => display('PromotionWindow', [() => promotion.showFirstAvailable()]),
    }),
    starChest: toCome(FREE_FOCUS_MAIN), // Games with star chests.
    unlimitedLivesStart: toCome(ONSHOW_OR_STARTUP), // Games with levels put their own in its place.
    unlimitedLivesWindow: of('unlimitedLives', {
      type: FREE_FOCUS,
      filter: () => isMainScene() || mirvane.environment.isDailyCupScene(),
      action: (lives) => lives.displayPromotionOnFinish(),
    }),
    minigameNudge: of('missionManager', {
      type: FREE_FOCUS_MAIN,
      priority: 4,
      interval: '10 minutes',
      filter: (missions) => missions.getPlayableMissions().length > 0,
      action: (missions) => {
        // The filter asked only whether any mission is playable. Here the first one with a nudge
        // window is sought, and a needShowStartWindow that is undefined counts as consent; only
        // false rules a mission out.
        const mission = missions
          .getPlayableMissions()
          .find(({ record, needShowStartWindow }) => record.nudgeWindow && needShowStartWindow !== false);
        // Without such a mission nothing opens and the focus stays free, so the round goes on. The
        // turn still counts, and the next try comes after ten minutes.
        if (mission) display('NudgeWindow', [() => mission.record.nudgeWindow!(mission)]);
      },
    }),
    localstorageDisabled: of('dataLoader', {
      type: FREE_FOCUS_MAIN,
      priority: 7,
      filter: () => !DataLoader.isKeeping() && !DataLoader.alerted,
      flow: { focus: 'LocalStorageDisabledWindow', windows: ['LocalStorageDisabledWindow'] },
    }),
    sideBarIcons: of('sideBar', {
      type: FREE_FOCUS,
      // With neither filter nor interval, both icons are reset in each free-focus round that gets
      // as far as this entry.
      action: (sideBar) => {
        sideBar.resetByClassName('ClansCupIcon');
        sideBar.resetByClassName('LandmarkDonorIcon');
      },
    }),
    sideBarForce: of('sideBar', {
      type: FREE_FOCUS,
      filter: (sideBar) => isMainScene() && canPointOut() && sideBar.findIconWithForce() !== undefined,
      action: (sideBar) => sideBar.showAnyForce(),
    }),
    cryptexForce: toCome(FREE_FOCUS_GAME, -1001), // Word games.
    // A level may end while something else is open.
    playChangeOutcome: {
      type: FREE_FOCUS_GAME,
      filter: () => getRunningScene()?.wantsOutcome === true,
      action: () => getRunningScene()!.playChangeOutcome!(),
    },
    heroesUnlockTutorial: toCome(FREE_FOCUS_OTHER), // Match-3 games with heroes.
    heroesUpgradeTutorial: toCome(FREE_FOCUS_OTHER), // Match-3 games with heroes.
    homefixNewTask: toCome(FREE_FOCUS_MAIN), // Games around a home.
    toolbarForce: of('toolbar', {
      type: FREE_FOCUS_MAIN,
      filter: (toolbar) => canPointOut() && toolbar.anyItemWithForce() !== undefined,
      action: (toolbar) => toolbar.showAnyForce(),
    }),
    keypadForce: toCome(FREE_FOCUS_GAME, -1001), // Word games.
    keypadTrickyForce: toCome(FREE_FOCUS_GAME, -1001), // Word games.
    knockoutTutorial: toCome(FREE_FOCUS, -1001), // Knockout games.
    missionFinished: of('missionManager', {
      type: FREE_FOCUS,
      priority: 5,
      filter: (missions) => {
        // This filter changes something: the removal happens whenever it is asked, even off the
        // main scene or when the focus turns out to be taken, because Placements looks at the
        // focus only after the filter.
        missions.removeSilents();
        return isMainScene() && missions.wantsToShowCompleted() !== undefined;
      },
      action: (missions) => displayCompleted(missions.wantsToShowCompleted()!),
    }),
    missionManagerProcess: of('missionManager', {
      type: FREE_FOCUS,
      priority: 5,
      filter: isMainScene,
      action: (missions) => {
        missions.run();
        // missionStartWindow, at priority 6, has already been asked in this round. A window that
        // becomes pending during run() is therefore shown here instead of waiting for a later
        // round.
        if (hasNetwork() && missions.pendingStartWindow()) missions.showStartWindow();
      },
    }),
    missionStartWindow: of('missionManager', {
      type: FREE_FOCUS,
      priority: 6,
      filter: (missions) => isMainScene() && hasNetwork() && missions.pendingStartWindow() !== undefined,
      action: (missions) => missions.showStartWindow(),
    }),
    displayPassWindow: of('missionManager', {
      type: FREE_FOCUS_MAIN,
      filter: (missions) => Boolean(missions.findLocalPass()?.logic?.needDisplayWindow?.()),
      action: (missions) => missions.findLocalPass()?.logic?.displayWindow?.(),
    }),
    sceneChangeSize: { type: FREE_FOCUS, action: runPendingChangeSize },
    friendsCache: of('friends', {
      type: ONSHOW_OR_STARTUP,
      filter: () => system.isNative,
      action: (friends) => {
        friends.reload();
        mirvane.invitalbleFriends?.reload();
      },
    }),
    localPushes: { type: ONSHOW_OR_STARTUP, action: () => mirvane.localPushes.onShow() },
    syncReloadWindow: of('synchronizer', {
      type: FREE_FOCUS,
      priority: 10_001,
      // At 10_001 this is asked before all others. If its window takes the focus, the expired
      // session at 10_000 waits for another round.
      filter: (synchronizer) => synchronizer.needShowReloadWindow(),
      action: (synchronizer) => synchronizer.showReloadWindow(),
    }),
    syncClientSessionExpiredWindow: {
      type: FREE_FOCUS,
      priority: 10_000,
      filter: () => DataLoader.expired,
      action: () => DataLoader.onExpired(),
    },
    syncSocialConnectWindow: of('synchronizer', {
      type: FREE_FOCUS,
      priority: 10,
      filter: (synchronizer) => synchronizer.wantsSocialConnectWindow(),
      action: (synchronizer) => synchronizer.displaySocialConnectWindow(),
    }),
    sync: of('synchronizer', {
      type: ONSHOW,
      interval: '30 seconds',
      // Left out at startup: it runs when the player comes back, at the earliest thirty seconds
      // after the last time. As it is no flow, an open window does not hold it up.
      action: (synchronizer) => synchronizer.syncWhenReady(),
    }),
    checkConnection: of('openSignInWindow', {
      type: FREE_FOCUS,
      interval: '7 days',
      filter: () =>
        !mirvane.flags.nologin &&
        !mirvane.social.isLoggedIn() &&
        mirvane.user.checkAvailable({ level: isMerge() ? 5 : 1.13 }),
      action: () =>
        mirvane.meta.displayIfFree({
          focus: 'checkConnection',
          // The same done goes into both callbacks, so the flow ends alike whichever of them is
          // called.
          action: (done) => mirvane.social.checkConnection(done, done, { withWindow: true }),
        }),
    }),
    mergeRateWindow: of('platform', {
      type: FREE_FOCUS,
      filter: isMerge,
      flow: { focus: 'nativePlacementRate', windows: ['RateWindow'] },
    }),
    subscriptionReload: of('subscription', {
      type: ONSHOW_OR_STARTUP,
      action: (subscription) => subscription.reload(),
    }),
    wardrobeItemReceived: toCome(FREE_FOCUS_MAIN, 8), // Games with levels put their own in its place.
    appleRestore: of('subscription', {
      type: FREE_FOCUS_MAIN,
      interval: '1 month',
      // The last condition covers both assertions in the action: payments exists and has a
      // restore.
      filter: (subscription) =>
        system.isNative && system.os === 'iOS' && !subscription.isActive() && !!mirvane.payments?.restore,
      action: () => mirvane.payments!.restore!(),
    }),
    animatePassLevel: of('playButton', {
      type: FREE_FOCUS_MAIN,
      priority: -2,
      filter: (button) => button.passedLevel,
      action: (button) => button.animatePassLevel(),
    }),
    simpleForce: toCome(FREE_FOCUS_MAIN, 9), // Games with no more than a chain of levels.
    simpleUpdateProgress: toCome(FREE_FOCUS_MAIN, -2), // Games with no more than a chain of levels.
    simpleMoveNext: toCome(FREE_FOCUS_MAIN, 9), // Games with no more than a chain of levels.
    bonusWorldFinished: toCome(FREE_FOCUS), // Games with levels put their own in its place.
    bonusWorldReward: toCome(FREE_FOCUS, 2), // Games with levels put their own in its place.
    bonusWorldProgress: toCome(FREE_FOCUS, 1), // Games with levels put their own in its place.
    runCounterStages: {
      type: FREE_FOCUS,
      priority: 1,
      hasMany: true,
      filter: isMerge,
      // hasMany matters when a window does not come. One miss does not put the entry to rest; only
      // a second miss in a row with the same focus does, so a single stage without its window does
      // not hold up the next.
      action: () => {
        const game = Game.currentGame;
        // The filter checks only the type of game, so a missing game, an unfinished showing or a
        // counter already active must be caught here. Nothing happens then, and the round goes on.
        if (game?.showUpFinished && !game.counter.isActive()) game.counter.trigger();
      },
    },
    repeatedQuests: {
      type: FREE_FOCUS_MAIN,
      priority: 1,
      interval: debugMode ? '10 seconds' : '1 hour',
      filter: () => isMerge() && isMainScene() && !!Game.currentGame?.quests?.isRepeatedQuestsAvailable(),
      action: () => Game.currentGame!.quests!.runRepeatedQuests(),
    },
    slotMachineForce: toCome(FREE_FOCUS_OTHER), // Games with a slot machine.
    slotMachineHelpForce: toCome(FREE_FOCUS_OTHER, -10), // Games with a slot machine.
    runSpecialEnergyOffer: {
      type: FREE_FOCUS,
      filter: () => isMerge() && isMainScene() && !!Game.currentGame?.specialEnergyOffer?.showPlacement,
      action: () => {
        const offer = Game.currentGame!.specialEnergyOffer!;
        // Cleared before the window is asked for, so the entry does not come round again even if
        // displayWindow() throws.
        offer.showPlacement = false;
        offer.displayWindow();
      },
    },
    showChatPresents: of('chat', {
      type: FREE_FOCUS,
      priority: 1,
      filter: ({ presents }) => presents.areWaiting() && isMainScene(),
      action: ({ presents }) => presents.give(),
    }),
    growthFund: of('growthFund', {
      type: FREE_FOCUS_MAIN,
      priority: -2,
      filter: (fund) => fund.wantsAttention,
      flow: {
        focus: 'GrowthFundNudge',
        windows: ['GrowthFundWindow'],
        onOpen: (fund) => {
          // Cleared here and not in the filter, because a turn can still be refused after the
          // filter has agreed. The wish then stands until a later round.
          fund.wantsAttention = false;
        },
      },
    }),
    flyingAd: of('flyingAd', {
      type: FREE_FOCUS_MAIN,
      filter: (ad) => ad.needUpdate(),
      action: (ad) => ad.update(),
    }),
    subscriptionReward: of('subscription', {
      type: FREE_FOCUS_MAIN,
      interval: debugMode ? '5 minutes' : '1 day',
      filter: (subscription) => subscription.isRewardReady() && subscription.isAvailable(),
      flow: { focus: 'SubscriptionReward', windows: ['SubscriptionOfferInShop'] },
    }),
    updateMissionTreeUnit: {
      type: FREE_FOCUS,
      filter: () => !!Game.currentGame?.missionTrees?.canGrow(),
      action: () => Game.currentGame!.missionTrees!.grow(),
    },
    seasonWindow: {
      type: FREE_FOCUS_MAIN,
      filter: () => !!Game.currentGame?.season?.hasFresh(),
      action: () => Game.currentGame!.season!.processFresh(),
    },
    VKPromo: of('social', {
      type: ONSHOW_OR_STARTUP,
      filter: ({ promotion }) => !!promotion?.isAvailable(),
      action: ({ promotion }) => promotion!.process(),
    }),
    dailyCupReward: ofCup('dailyCup', FREE_FOCUS),
    weeklyCupReward: ofCup('weeklyCup', FREE_FOCUS_MAIN),
    clanCupReward: ofCup('clanCup', FREE_FOCUS_MAIN),
    clanCupWindow: of('clanCup', {
      type: FREE_FOCUS_MAIN,
      filter: (cup) => cup.wantsToShow,
      flow: { focus: 'ClansCupIcon', windows: ['ClanCupGuideWindow', 'ClansCupWindow'] },
    }),
    playSnapshot: toCome(FREE_FOCUS, 10_000), // The developers’ snapshots.
    travelBook: of('travelBook', {
      type: FREE_FOCUS,
      priority: 5,
      filter: () => isMerge() && isMainScene(),
      action: (book) => book.updatePages(),
    }),
    travelBookHint: of('travelBookHint', {
      type: FREE_FOCUS_MAIN,
      filter: isMerge,
      action: (hint) => hint.check(),
    }),
  };
}

/**
 * The name is part of the focus, so that Placements can tell the flows of differently named
 * missions apart when it compares a missed focus with the one before.
 */
function displayCompleted(mission: { name: string; displayCompleted(done: () => void): void }): void {
  mirvane.meta.displayIfFree({
    focus: `missionCompleted${mission.name}`,
    action: (done) => mission.displayCompleted(done),
  });
}

/**
 * Makes the entry that hands out the reward of one cup. The name both picks the cup and begins the
 * focus: 'dailyCup' gives 'dailyCupReward'. There is no interval, so it is asked in each suitable
 * round for as long as getReward() gives something other than undefined.
 */
function ofCup(name: 'dailyCup' | 'weeklyCup' | 'clanCup', type: number): Placement {
  return of(name, {
    type,
    filter: (cup) => cup.getReward() !== undefined,
    action: (cup) =>
      mirvane.meta.displayIfFree({ focus: `${name}Reward`, action: (done) => cup.receiveReward(done) }),
  });
}
