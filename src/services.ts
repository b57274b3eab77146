/*
 * Lists, as plain data, how the game's global objects come into being. A row with a name gives its
 * object through create, and some rows go on to wire it up in onCreated; a row with call only runs
 * a step on objects that are there already. Later rows find earlier results on mirvane under the
 * row's name, as the lives row does with mirvane.livesBySlots, so moving a row up can leave it
 * reading something that is not made yet. Windows and other code needed later are fetched through
 * late(), and what depends on them waits for them in a callback. The list leaves here as services,
 * which the start of the game works through.
 */
import { Environment } from './boot/Environment.ts';
import { Flags } from './boot/platform/Flags.ts';
import { GameModes } from './boot/platform/GameModes.ts';
import { PlatformManager } from './boot/platform/PlatformManager.ts';
import { BundleLoader } from './boot/resources/BundleLoader.ts';
import { LateBundles } from './boot/resources/LateBundles.ts';
import { fetchLateScripts, late } from './boot/resources/lateScripts.ts';
import { loadingHooks } from './boot/resources/loadingHooks.ts';
import { EventEmitter } from './engine/EventEmitter.ts';
import { SkinManager } from './expeditions/SkinManager.ts';
import { TravelBook } from './expeditions/travelBook/TravelBook.ts';
import { TravelBookHint } from './expeditions/travelBook/TravelBookHint.ts';
import { Aims } from './features/hud/Aims.ts';
import { Forces } from './features/hud/forces/Forces.ts';
import { MenuBar } from './features/hud/menuBar/MenuBar.ts';
import { Promotion } from './features/hud/Promotion.ts';
import { SideBar } from './features/hud/sideBar/SideBar.ts';
import { Toolbar } from './features/hud/toolbar/Toolbar.ts';
import { TreasureBag } from './features/hud/treasureBag/TreasureBag.ts';
import { CompetitionPlayers } from './features/missions/competition/CompetitionPlayers.ts';
import { CompetitionStatistics } from './features/missions/competition/CompetitionStatistics.ts';
import { DailyTasks } from './features/missions/dailyTasks/DailyTasks.ts';
import { MissionManager } from './features/missions/MissionManager.ts';
import { Missions } from './features/missions/Missions.ts';
import { Offer } from './features/missions/offers/Offer.ts';
import { OfferManager } from './features/missions/offers/OfferManager.ts';
import { AdsLimits } from './features/monetisation/ads/AdsLimits.ts';
import { RewardedAdsManager } from './features/monetisation/ads/RewardedAdsManager.ts';
import { PaymentsHistory } from './features/monetisation/payments/PaymentsHistory.ts';
import { PaymentsManager } from './features/monetisation/payments/PaymentsManager.ts';
import { watchLowEnergy } from './features/shop/energyLesson.ts';
import { GrowthFund } from './features/shop/fund/GrowthFund.ts';
import { PackManager } from './features/shop/packs/PackManager.ts';
import { shopCurrency } from './features/shop/shopCurrency.ts';
import { Subscription } from './features/shop/subscription/Subscription.ts';
import { UnitsShop } from './features/shop/units/UnitsShop.ts';
import { createVirtualProducts } from './features/shop/virtualProducts.ts';
import { LocalPushes } from './features/social/pushes/LocalPushes.ts';
import { SocialManager } from './features/social/SocialManager.ts';
import { Audio } from './framework/core/Audio.ts';
import { ABTest } from './framework/core/analytics/ABTest.ts';
import { Adjust } from './framework/core/analytics/Adjust.ts';
import { FbPixel } from './framework/core/analytics/FbPixel.ts';
import { FirebaseManager } from './framework/core/analytics/firebase.ts';
import { Information } from './framework/core/analytics/Information.ts';
import { NativeFbEventsLogger } from './framework/core/analytics/NativeFbEventsLogger.ts';
import { PlaySession } from './framework/core/analytics/PlaySession.ts';
import { EventManager } from './framework/core/calendar/EventManager.ts';
import { Metha } from './framework/core/Metha.ts';
import { RestClient, serverLog } from './framework/core/RestClient.ts';
import { ConsoleStream } from './framework/core/reports/ConsoleStream.ts';
import { Scenes } from './framework/core/Scenes.ts';
import { Settings } from './framework/core/Settings.ts';
import { DataLoader } from './framework/core/storage/DataLoader.ts';
import { VersionChecker } from './framework/core/VersionChecker.ts';
import { PersonsLibrary } from './framework/ui/persons/PersonsLibrary.ts';
import { Timeouts } from './framework/ui/time/Timeouts.ts';
import { Notification } from './framework/ui/views/Notification.ts';
import { TooltipManager } from './framework/ui/views/TooltipManager.ts';
import { WideMode } from './framework/ui/WideMode.ts';
import { KeyboardController } from './framework/ui/windows/KeyboardController.ts';
import { Windows } from './framework/ui/windows/Windows.ts';
import { Episodes } from './levels/Episodes.ts';
import { EventsLogger } from './levels/EventsLogger.ts';
import { ServerFlags } from './levels/ServerFlags.ts';
import { listSlots, SLOT_MAIN } from './levels/slots.ts';
import { User } from './levels/User.ts';
import { ComponentsFactory } from './merge/components/ComponentsFactory.ts';
import { Lives } from './merge/energy/Lives.ts';
import { UnlimitedLives } from './merge/energy/UnlimitedLives.ts';
import { BoardRewards } from './merge/game/BoardRewards.ts';
import { playerProgress } from './merge/game/playerProgress.ts';
import { UnitsLibrary } from './merge/library/UnitsLibrary.ts';
import { checkFamilyIds } from './merge/pocket/compactUnits.ts';
import { Pocket } from './merge/pocket/Pocket.ts';
import { UnitSaver } from './merge/save/UnitSaver.ts';
import { mirvane } from './mirvane.ts';
import type { Complete, ServiceRow } from './start/createGlobalObjects.ts';
import { UserDelete } from './start/UserDelete.ts';
import { Families } from './units/families/Families.ts';
import { loadUnknownUnitTest } from './units/families/unknownUnitTest.ts';

/**
 * The import stands inside an arrow function, so loading this module does not load that one. A
 * static import of the same file would undo this and bring its code along before the game starts.
 */
const travelBookHints = late(() => import('./expeditions/travelBook/bindTravelBookHint.ts'));
const windowsAhead = late(() => import('./features/hud/listBundlesAhead.ts'));
/**
 * These wrappers are used in two ways: called with a callback, as here, when a window is to open,
 * or through whenThere, when something is merely to be wired up once the module has come.
 */
const otherGames = late(() => import('./features/hud/windows/PromotionWindow.ts'));
const unitsShop = late(() => import('./features/shop/units/UnitsShopWindow.ts'));
const speedUp = late(() => import('./merge/ui/speedUp/ConfirmSpeedUpWindow.ts'));

/**
 * The services in the order in which they are made. Each has read its records before the next one begins, and may
 * ask those above it only; a row without a name lets earlier ones go on. The game starts without an optional one that
 * fails.
 */
const rows = [
  {
    name: 'bundleLoader',
    // The object is made when the row is called, not when this module is imported. So a
    // constructor may read what the rows above have set up.
    create: () => new BundleLoader(),
    // Once all has come, nothing more is asked for that could tell.
    onCreated: (loader) =>
      globalThis.addEventListener?.('online', () => {
        // The browser's event only clears the mark; nothing in this row sets it. The optional call
        // above lets the row pass where the global object has no addEventListener.
        loader.isCutOff = false;
      }),
  },
  {
    name: 'lateBundles',
    // The row yields what start() returns, not the result of new, so start() has to hand back the
    // object that onCreated then works with. The same goes for the rows that end in load().
    create: () => new LateBundles().start(),
    onCreated: (bundles) => {
      // The late scripts wait until the bundles report that they are open, so they do not compete
      // with the first files from the outset. The void drops the result: nobody here waits for
      // those scripts.
      bundles.whenOpen(() => void fetchLateScripts());
      // listAhead stays as the class has set it until the module is there, because the function
      // that fills it lives in that module. Code that reads listAhead must cope with the time
      // before.
      windowsAhead.whenThere(({ listBundlesAhead }) => {
        bundles.listAhead = listBundlesAhead;
      });
    },
  },
  { name: 'platform', create: () => PlatformManager.create() },
  { name: 'flags', create: () => new Flags().start() },
  { name: 'restClient', create: () => new RestClient() },
  { name: 'serverLog', create: () => serverLog, optional: true },
  { name: 'gameModes', create: () => new GameModes() },
  { name: 'social', create: () => SocialManager.create() },
  { name: 'eventBus', create: () => new EventEmitter() },
  { name: 'notification', create: () => new Notification() },
  { name: 'aims', create: () => new Aims() },
  { name: 'dataLoader', create: () => DataLoader, onCreated: (records) => records.init() },
  { name: 'userDelete', create: () => new UserDelete().load() },
  {
    name: 'families',
    // Made without arguments and filled in the next step, since the settings it needs are put
    // together there.
    create: () => new Families(),
    // The config may leave debugMode out, and Boolean turns a missing value into false.
    // loadUnknownUnitTest() runs at this moment and not at import, which places it after the
    // dataLoader row has called init().
    onCreated: (families) =>
      families.initialize({
        debugMode: Boolean(mirvane.config.debugMode),
        unknownUnitTest: loadUnknownUnitTest(),
      }),
  },
  { name: 'componentsFactory', create: () => ComponentsFactory },
  {
    name: 'pockets',
    // Gives one object with a loaded pocket for each slot, keyed by the slot. With the slots a and
    // b it is { a: Pocket, b: Pocket }.
    create: () => {
      // Comes before the first pocket is made: if the check throws, no pocket has been loaded yet.
      checkFamilyIds();
      return Object.fromEntries(listSlots().map((slot) => [slot, new Pocket(slot).load()]));
    },
  },
  { name: 'boardRewards', create: () => new BoardRewards() },
  { name: 'missions', create: () => new Missions() },
  { name: 'virtualProducts', create: () => createVirtualProducts() },
  { name: 'shopCurrency', create: () => shopCurrency },
  { name: 'synchronizer', create: () => mirvane.channel.synchronizer?.() },
  { name: 'eventLogger', create: () => new EventsLogger(), optional: true },
  { name: 'meta', create: () => new Metha().start() },
  { name: 'personsLibrary', create: () => PersonsLibrary, onCreated: (library) => library.initialize() },
  { name: 'playSession', create: () => new PlaySession().load() },
  { name: 'info', create: () => new Information().load() },
  { name: 'episodes', create: () => new Episodes() },
  { name: 'user', create: () => new User(!DataLoader.haveSavedData()).start() },
  { name: 'restoreProgress', create: () => mirvane.channel.friendship?.createRestoreProgress() },
  { name: 'consoleStream', create: () => new ConsoleStream().start(), optional: true },
  { name: 'abTest', create: () => new ABTest(), onCreated: (tests) => void tests.updateGroups() },
  { name: 'scenes', create: () => new Scenes() },
  { name: 'environment', create: () => new Environment().start() },
  { name: 'skins', create: () => new SkinManager() },
  { name: 'windows', create: () => new Windows() },
  {
    name: 'openConfirmSpeedUpWindow',
    // The service is itself a function, hence the two arrows. The outer one runs once, when the
    // row is created; the inner one runs at each call, keeps the options until the window's module
    // is there, and makes a new window with them.
    create: () => (options) =>
      speedUp(({ ConfirmSpeedUpWindow }) => new ConfirmSpeedUpWindow(options).open()),
  },
  { name: 'settings', create: () => new Settings().load() },
  { name: 'timeouts', create: () => new Timeouts().start() },
  { name: 'audio', create: () => Audio.create() },
  {
    name: 'versionChecker',
    create: () => new VersionChecker().load(),
    // The hooks are plain properties on a shared object, so code that knows loadingHooks can ask
    // the checker without importing it. They get their functions only here, so whoever calls them
    // earlier meets whatever they held before.
    onCreated: (checker) => {
      // Wrapped in an arrow function so that the method keeps checker as its this. Assigning
      // checker.loadClientVersion itself would lose it.
      loadingHooks.loadClientVersion = (done) => checker.loadClientVersion(done);
      loadingHooks.isClientVersionActual = () => checker.isClientVersionActual();
    },
  },
  { call: () => mirvane.info.reportDevice() },
  {
    name: 'firebase',
    create: () => FirebaseManager.run(),
    optional: true,
  },
  {
    name: 'promotion',
    create: () => new Promotion().load(),
    // The promotion learns here how to open its window, and so needs no import of the window's
    // class. Each call makes a new window for the game it was given.
    onCreated: (promotion) => {
      promotion.openWindow = (game) => otherGames(({ PromotionWindow }) => new PromotionWindow(game).open());
    },
  },
  { name: 'adjust', create: () => Adjust.create(), optional: true },
  { name: 'fbPixel', create: () => FbPixel.create(), optional: true },
  { name: 'nativeFbEventsLogger', create: () => new NativeFbEventsLogger(), optional: true },
  { name: 'friends', create: () => mirvane.channel.friendship?.createFriends(false) },
  { name: 'invitalbleFriends', create: () => mirvane.channel.friendship?.createFriends(true) },
  { name: 'share', create: () => mirvane.channel.friendship?.share },
  { name: 'createLoginOrInvite', create: () => mirvane.channel.friendship?.createLoginOrInvite },
  { name: 'openSignInWindow', create: () => mirvane.channel.friendship?.openSignInWindow },
  { name: 'selectFriends', create: () => mirvane.channel.friendship?.selectFriends },
  { name: 'restoreLogics', create: () => ({ GrowthFund, Offer, PackManager }) },
  { name: 'payments', create: () => PaymentsManager.init(), onCreated: (payments) => payments.initialize() },
  { name: 'paymentsHistory', create: () => new PaymentsHistory().load() },
  { name: 'localPushes', create: () => new LocalPushes().load() },
  { name: 'serverFlags', create: () => new ServerFlags().load() },
  { name: 'unlimitedLives', create: () => new UnlimitedLives().load() },
  {
    name: 'livesBySlots',
    // Reads mirvane.user, so it has to stay below the user row. The lives row that follows makes
    // nothing new: it takes the entry for SLOT_MAIN out of this object, so both names lead to the
    // same Lives, and a change through one is seen through the other. The exclamation mark there
    // rests on listSlots() containing SLOT_MAIN; the compiler would not notice if it did not.
    create: () =>
      Object.fromEntries(listSlots().map((slot) => [slot, Lives.create(mirvane.user.isNewUser, slot)])),
  },
  { name: 'lives', create: () => mirvane.livesBySlots[SLOT_MAIN]! },
  { name: 'dailyTasks', create: () => new DailyTasks().start(mirvane.user.isNewUser) },
  { name: 'forces', create: () => new Forces().load() },
  { name: 'packManager', create: () => new PackManager().load() },
  { name: 'subscription', create: () => new Subscription().load() },
  {
    name: 'growthFund',
    // The service is undefined where the fund is not sold, so its users have to allow for that.
    // The rows that ask the channel for friendship, clans or chat give undefined in the same way
    // when the channel has no such part.
    create: () => (GrowthFund.isSold() ? new GrowthFund().start() : undefined),
  },
  { name: 'friendSorter', create: () => mirvane.channel.friendship?.createFriendSorter() },
  { name: 'friendRequests', create: () => mirvane.channel.friendship?.createFriendRequests() },
  { name: 'eventManager', create: () => new EventManager().setCurrentFeatures() },
  { name: 'competitionPlayers', create: () => new CompetitionPlayers().load().start() },
  { name: 'competitionStatistics', create: () => new CompetitionStatistics().load() },
  { name: 'clanCup', create: () => mirvane.channel.clans?.createCup?.() },
  { call: () => mirvane.user.calcIdfa() },
  { name: 'rewardedAdsManager', create: () => new RewardedAdsManager().load() },
  { name: 'travelBook', create: () => new TravelBook().watchLives() },
  { name: 'adsLimits', create: () => new AdsLimits().start() },
  { name: 'toolbar', create: () => new Toolbar().start() },
  { name: 'sideBar', create: () => new SideBar().start() },
  { name: 'menuBar', create: () => new MenuBar() },
  { call: () => watchLowEnergy() },
  { name: 'treasureBag', create: () => new TreasureBag() },
  { name: 'offerManager', create: () => new OfferManager() },
  {
    name: 'travelBookHint',
    create: () => new TravelBookHint().load(),
    // Needs two things, the loaded hint and the module that binds it. The hint is there by now,
    // and whenThere supplies the module, whenever it arrives.
    onCreated: (hint) => travelBookHints.whenThere(({ bindTravelBookHint }) => bindTravelBookHint(hint)),
  },
  {
    name: 'missionManager',
    create: () => new MissionManager(),
    // Kept apart from the constructor, so the manager exists before init() begins. The row below
    // then calls init() on the travel book, which was created many rows earlier but is started
    // only after the mission manager has been made.
    onCreated: (manager) => manager.init(),
  },
  { call: () => mirvane.travelBook.init() },
  {
    name: 'unitSavers',
    // Keyed by slot like pockets and livesBySlots. All three take their keys from listSlots(), so
    // the same slot finds its pocket, its lives and its saver, as long as that list does not
    // change between the rows.
    create: () => Object.fromEntries(listSlots().map((slot) => [slot, UnitSaver.create(slot)])),
    // A channel may come without a synchronizer, and then nothing is watched. It gets the savers
    // of all slots in one object, so this has to wait until the last of them is made.
    onCreated: (savers) => mirvane.synchronizer?.watchUnits(savers),
  },
  {
    name: 'unitsShop',
    create: () => new UnitsShop().load(),
    onCreated: (shop) => {
      // Works like the promotion's window: the visit is held until the module has come, and then
      // goes to the constructor of a fresh window.
      shop.openWindow = (visit) => unitsShop(({ UnitsShopWindow }) => new UnitsShopWindow(visit).open());
    },
  },
  { name: 'unitsLibrary', create: () => UnitsLibrary.create() },
  { name: 'progress', create: () => playerProgress },
  { name: 'userClan', create: () => mirvane.channel.clans?.createUserClan() },
  { name: 'clans', create: () => mirvane.channel.clans?.createClans() },
  { name: 'clanMessages', create: () => mirvane.channel.clans?.createMessages() },
  { name: 'tooltipManager', create: () => new TooltipManager().start() },
  { name: 'chat', create: () => mirvane.channel.chat?.() },
  { name: 'keyboardController', create: () => new KeyboardController().start(), optional: true },
  { name: 'wideMode', create: () => new WideMode() },
  { call: () => mirvane.offerManager.initialize() },
] satisfies readonly ServiceRow[];

/**
 * Both uses of satisfies are checked by the compiler only and change nothing at run time. The
 * first, on the list, tests each row while keeping its exact type; this one tests the list as a
 * whole, which needs those exact types. The annotation then widens the export, so importers see
 * ordinary rows.
 */
export const services: readonly ServiceRow[] = rows satisfies Complete<typeof rows>;
