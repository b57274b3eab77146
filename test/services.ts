/*
 * Fills the shared `mirvane` object with enough services for game code to run in a test without a
 * server or a user interface. Importing the module loads the platforms and completes the record
 * keys once; after that each call of useServices empties `mirvane` and fills it anew. Many
 * services are the game's real classes, while the bars, shops, missions and offers are small
 * objects whose methods do nothing. Since `mirvane` is one object for all importers, a second call
 * takes the services of the first away from everybody who reads them there.
 */
import './styles.ts';
import { vi } from 'vitest';
import { deriveConfig } from '../src/boot/config/Config.ts';
import { pageConfig } from '../src/boot/config/page.ts';
import { Environment } from '../src/boot/Environment.ts';
import { detectSystem } from '../src/boot/native/system.ts';
import { Flags } from '../src/boot/platform/Flags.ts';
import { PlatformManager } from '../src/boot/platform/PlatformManager.ts';
import { LateBundles } from '../src/boot/resources/LateBundles.ts';
import { channel } from '../src/channels/appAdverts.ts';
import { EventEmitter } from '../src/engine/EventEmitter.ts';
import { SkinManager } from '../src/expeditions/SkinManager.ts';
import { TravelBook } from '../src/expeditions/travelBook/TravelBook.ts';
import { TravelBookHint } from '../src/expeditions/travelBook/TravelBookHint.ts';
import { Forces } from '../src/features/hud/forces/Forces.ts';
import type { MenuBar } from '../src/features/hud/menuBar/MenuBar.ts';
import type { SideBar } from '../src/features/hud/sideBar/SideBar.ts';
import type { Toolbar } from '../src/features/hud/toolbar/Toolbar.ts';
import { TreasureBag } from '../src/features/hud/treasureBag/TreasureBag.ts';
import { DailyTasks } from '../src/features/missions/dailyTasks/DailyTasks.ts';
import type { MissionManager } from '../src/features/missions/MissionManager.ts';
import type { Missions } from '../src/features/missions/Missions.ts';
import type { OfferManager } from '../src/features/missions/offers/OfferManager.ts';
import { AdsLimits } from '../src/features/monetisation/ads/AdsLimits.ts';
import { RewardedAdsManager } from '../src/features/monetisation/ads/RewardedAdsManager.ts';
import { NoPayments } from '../src/features/monetisation/payments/NoPayments.ts';
import { PaymentsHistory } from '../src/features/monetisation/payments/PaymentsHistory.ts';
import { PackManager } from '../src/features/shop/packs/PackManager.ts';
import { Subscription } from '../src/features/shop/subscription/Subscription.ts';
import type { UnitsShop } from '../src/features/shop/units/UnitsShop.ts';
import { NoSocial } from '../src/features/social/NoSocial.ts';
import { LocalPushes } from '../src/features/social/pushes/LocalPushes.ts';
import { ABTest } from '../src/framework/core/analytics/ABTest.ts';
import { Information } from '../src/framework/core/analytics/Information.ts';
import { PlaySession } from '../src/framework/core/analytics/PlaySession.ts';
import { EventManager } from '../src/framework/core/calendar/EventManager.ts';
import { Messages } from '../src/framework/core/Messages.ts';
import { DataLoader } from '../src/framework/core/storage/DataLoader.ts';
import { completeKeys } from '../src/framework/core/storage/DataLoaderTypes.ts';
import { VersionChecker } from '../src/framework/core/VersionChecker.ts';
import { UnlimitedLives } from '../src/merge/energy/UnlimitedLives.ts';
import { type Mirvane, mirvane } from '../src/mirvane.ts';
import { UserDelete } from '../src/start/UserDelete.ts';

// Awaited while the module loads, so useServices can call PlatformManager.create() without being
// asynchronous itself.
await PlatformManager.load();
// Most tests have no storage, and their records need keys all the same.
completeKeys('');

/** Nothing runs, and nothing begins. */
const noMissions = {
  // An empty body gives undefined, so the finders below report that there is nothing. The cast
  // hides that the rest of MissionManager is absent: calling a method that is not listed here
  // throws a TypeError. Code that comes to need another one needs it added here.
  run() {},
  manualStart() {},
  removeSilents() {},
  findByType() {},
  isTaken: () => false,
  findRunningMission() {},
  findLocalPass() {},
  getRemovalTime() {},
  pendingStartWindow() {},
  wantsToShowCompleted() {},
  // A list and not undefined, as callers may loop over it.
  getPlayableMissions: () => [],
  canCreateType: () => false,
  hasBoostTime: () => false,
} as unknown as MissionManager;

/**
 * As with the missions, only the listed methods exist, and the cast keeps the type checker quiet
 * about the others.
 */
const noOffers = {
  refreshAll() {},
  refreshByHero() {},
  refreshByFog() {},
  refreshByMission() {},
  clearForceByMission() {},
} as unknown as OfferManager;

/** Every shop is closed. */
const closedShop = {
  fresh: false,
  // Gives undefined, so there is no free product. The handle that `on` returns has a `clear`,
  // which lets views unsubscribe as usual although nothing was ever registered.
  getFreeProduct() {},
  isCrystalsAvailable: () => false,
  on: () => ({ clear() {} }),
};

/** The services that nearly everything asks, as on the given channel. All others are absent. */
export function useServices(source = 'ravave', own: Partial<Mirvane> = {}): Mirvane {
  vi.spyOn(console, 'log').mockImplementation(() => {});
  // The keys are deleted one by one because other modules hold this very object; a new one would
  // not reach them. What an earlier test passed as `own` goes as well.
  for (const name of Object.keys(mirvane)) delete mirvane[name as keyof Mirvane];
  const address = { search: '', hash: '' };
  // The config comes first, since detectSystem takes it as an argument on the next line.
  mirvane.config = deriveConfig(pageConfig('zelvora', source), address);
  detectSystem(mirvane.config, address, {});
  mirvane.channel = channel;
  mirvane.environment = new Environment();
  mirvane.eventBus = new EventEmitter();
  mirvane.platform = PlatformManager.create();
  mirvane.flags = new Flags().start();
  // Requests lead nowhere: no callback is called and no promise is returned. A test that needs an
  // answer passes its own restClient.
  mirvane.restClient = { getBase: () => '', get() {}, post() {}, sendRaw() {} };
  mirvane.social = new NoSocial();
  // The imported DataLoader itself and not a new instance, so this call does not renew what it may
  // hold.
  mirvane.dataLoader = DataLoader;
  mirvane.payments = new NoPayments();
  mirvane.paymentsHistory = new PaymentsHistory();
  mirvane.virtualProducts = {};
  mirvane.packManager = new PackManager();
  mirvane.subscription = new Subscription();
  mirvane.rewardedAdsManager = new RewardedAdsManager();
  mirvane.adsLimits = new AdsLimits();
  mirvane.restoreLogics = {};
  mirvane.skins = new SkinManager();
  mirvane.travelBook = new TravelBook();
  mirvane.travelBookHint = new TravelBookHint();
  // The calendar begins without a single event.
  mirvane.eventManager = new EventManager([]);
  mirvane.playSession = new PlaySession();
  mirvane.info = new Information();
  mirvane.abTest = new ABTest();
  // Every text stands for itself.
  Messages.dictionary = new Map();
  // Both bars share these two methods, which only have to be callable.
  const bar = { freezeUpdates() {}, unfreezeUpdates() {} };
  mirvane.toolbar = {
    ...bar,
    anyItemWithForce: () => undefined,
    resetByType() {},
  } as unknown as Toolbar;
  mirvane.sideBar = {
    ...bar,
    findIconWithForce: () => undefined,
    clearListeners() {},
    resetByClassName() {},
  } as unknown as SideBar;
  // The same closed shop answers for every tab.
  mirvane.unitsShop = { getTab: () => closedShop } as unknown as UnitsShop;
  mirvane.treasureBag = new TreasureBag();
  mirvane.menuBar = { stopItems() {} } as MenuBar;
  mirvane.missions = { get: () => undefined } as unknown as Missions;
  mirvane.missionManager = noMissions;
  mirvane.localPushes = new LocalPushes();
  mirvane.dailyTasks = new DailyTasks();
  mirvane.forces = new Forces();
  mirvane.unlimitedLives = new UnlimitedLives();
  mirvane.offerManager = noOffers;
  mirvane.lateBundles = new LateBundles();
  mirvane.userDelete = new UserDelete();
  mirvane.versionChecker = new VersionChecker();
  // Runs the callback at once, before the caller's next statement, because here no start-up is
  // left to wait for.
  mirvane.whenAllInitialized = (callback) => callback();
  // Laid over last, so a service in `own` wins over the one made above. The services above were
  // constructed before it was there, though, so a constructor that looks into `mirvane` still
  // meets the default. The result is `mirvane` itself, not a copy.
  return Object.assign(mirvane, own);
}
