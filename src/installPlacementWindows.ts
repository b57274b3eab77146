/*
 * Fills the shared table `placementWindows`, through which bars and placements reach windows by
 * name. In each entry `open` shows the window, while the optional `isWanted` and `hasNews` tell
 * whether it has a use now and whether something waits in it. Most windows are imported only when
 * opened, through the `late` loaders. The entries read `mirvane` and `currentMerge()` when they
 * are called, so the table can be filled before a game is running.
 */
import { late } from './boot/resources/lateScripts.ts';
import { findLast } from './engine/util/collections.ts';
import { canRate } from './features/hud/windows/canRate.ts';
import { openNoStorage } from './features/hud/windows/installSessionWindows.ts';
import { findChestTimeWindow } from './features/missions/times/findChestTimeWindow.ts';
import { Product } from './features/shop/Product.ts';
import type { ShopOptions } from './features/shop/ShopWindow.ts';
import { TABS, type Tab } from './features/shop/shopTabs.ts';
import { placementWindows } from './levels/placements/placementWindows.ts';
import { boardViews } from './map2d/view/boardViews.ts';
import { LandmarkDonor } from './merge/components/LandmarkDonor.ts';
import { currentMerge } from './merge/game/Merge.ts';
import { openGuide } from './merge/ui/guides/openGuide.ts';
import { mirvane } from './mirvane.ts';

/** Nothing is sold for money where players pay with adverts. */
const canPay = () => !mirvane.flags.videoAdsMainMonetization;

/** Only a server asks for a newer game. */
const hasServer = () => !mirvane.flags.norest;

/**
 * Each loader takes a callback that receives the imported module, so a window's class is named
 * only inside `open`. The imports must stay dynamic, or these scripts would load with the start.
 */
const currencyShop = late(() => import('./features/shop/CurrencyShopWindow.ts'));
const dailyTasks = late(() => import('./features/missions/dailyTasks/DailyTasksWindow.ts'));
/**
 * The second argument is a condition, given as a function so that flags are read when it is called
 * and not while this module loads.
 */
const growthFund = late(() => import('./features/shop/fund/GrowthFundWindow.ts'), canPay);
const livesShop = late(() => import('./features/shop/LivesShopWindow.ts'));
const newVersion = late(() => import('./features/hud/account/NewVersionWindow.ts'), hasServer);
const pack = late(() => import('./features/shop/packs/PackWindow.ts'), canPay);
const rating = late(() => import('./features/hud/windows/RateWindow.ts'));
const subscription = late(() => import('./features/shop/subscription/SubscriptionWindow.ts'), canPay);
const unlimitedLives = late(() => import('./merge/energy/ExtendUnlimitedLivesWindow.ts'));
const travelBook = late(() => import('./expeditions/travelBook/TravelBookWindow.ts'));
const warehouse = late(() => import('./merge/farm/WarehouseWindow.ts'));
const library = late(() => import('./merge/library/UnitsLibraryWindow.ts'));
const quests = late(() => import('./merge/quests/QuestsWindow.ts'));
const orders = late(() => import('./merge/orders/OrdersWindow.ts'));
const donors = late(() => import('./merge/landmarks/LandMarkDonorWindow.ts'));
const bonusWorker = late(() => import('./merge/workers/BonusWorkerWindow.ts'));

/**
 * Options are spread after `tab`, so a `tab` among them would win.
 */
const openCurrencyShop = (tab: Tab, options?: Partial<ShopOptions>) =>
  currencyShop(({ CurrencyShopWindow }) => new CurrencyShopWindow({ tab, ...options }).open());

/** Enters the windows that open by themselves, and the one to which the stars on chests lead. */
export function installPlacementWindows(): void {
  boardViews.findChestTimeWindow = findChestTimeWindow;
  // Entries are added to the existing object, since other modules hold a reference to it; a new
  // object would not reach them.
  Object.assign(placementWindows, {
    BonusWorkerWindow: {
      open: () =>
        bonusWorker(({ BonusWorkerWindow }) => new BonusWorkerWindow(currentMerge()!.workers).open()),
      // `open` takes the current game for granted, so this has to be asked first. The same goes
      // for the other entries with this check.
      isWanted: () => currentMerge() !== undefined,
    },
    ClansWindow: {
      open: () => mirvane.clans!.visit(),
      needsServer: true,
      isWanted: () => mirvane.clans !== undefined,
      // The bars ask while the services are still being made.
      hasNews: () => mirvane.clanMessages?.needsAttention() === true,
    },
    CustomersWindow: {
      open: () => currentMerge()!.windows.openCustomers(),
      // Without a game the count falls back to 0, and the window is not wanted.
      isWanted: () => (currentMerge()?.customers.listActive().length ?? 0) > 0,
      hasNews: () => (currentMerge()?.customers.listReady().length ?? 0) > 0,
    },
    DailyTasksWindow: {
      open: () => dailyTasks(({ DailyTasksWindow }) => new DailyTasksWindow().open()),
      // News also means that no tasks are running. While they run, only finished tasks not yet
      // collected count.
      hasNews: () => !mirvane.dailyTasks.isRunning() || mirvane.dailyTasks.getNotCollectedTasks().length > 0,
    },
    ExtendUnlimitedLivesWindow: {
      open: () =>
        unlimitedLives(({ ExtendUnlimitedLivesWindow }) =>
          new ExtendUnlimitedLivesWindow(Product.Create('unlimitedLives')!).open(),
        ),
      // The second half also keeps the `!` in `open` true, as the product may be undefined.
      isWanted: () =>
        !mirvane.flags.videoAdsMainMonetization && Product.Create('unlimitedLives') !== undefined,
    },
    GrowthFundWindow: {
      open: () => growthFund(({ GrowthFundWindow }) => new GrowthFundWindow().open()),
      isWanted: () => mirvane.growthFund !== undefined,
    },
    HardCurrencyShopWindow: {
      open: () => openCurrencyShop(TABS.HARD_CURRENCY),
      // Where adverts replace payment, the shop is of use only while rewarded adverts are enabled;
      // otherwise it is always wanted.
      isWanted: () => !mirvane.flags.videoAdsMainMonetization || mirvane.rewardedAdsManager.isEnabled(),
    },
    LandMarkDonorWindow: {
      open: () => donors(({ LandMarkDonorWindow }) => new LandMarkDonorWindow().open()),
      // Read from the class itself, so it can be asked without a game.
      hasNews: () => LandmarkDonor.pendingStages.size > 0,
    },
    LivesShopWindow: { open: () => livesShop(({ LivesShopWindow }) => new LivesShopWindow().open()) },
    LocalStorageDisabledWindow: { open: openNoStorage },
    NewVersionWindow: { open: () => newVersion(({ NewVersionWindow }) => new NewVersionWindow().open()) },
    OrdersWindow: {
      open: () => orders(({ OrdersWindow }) => new OrdersWindow(currentMerge()!).open()),
      isWanted: () => currentMerge() !== undefined,
      hasNews: () => {
        const orders = currentMerge()?.orders;
        // An order that can be cooked is enough; ready ones are searched only if there is none.
        // Without a game both are undefined, which gives false.
        return (orders?.findCanCook() ?? orders?.findReady()) !== undefined;
      },
    },
    PackWindow: { open: () => pack(({ PackWindow }) => new PackWindow().open()) },
    QuestsWindow: { open: () => quests(({ QuestsWindow }) => new QuestsWindow(currentMerge()!).open()) },
    RateWindow: { open: () => rating(({ RateWindow }) => new RateWindow().open()), isWanted: canRate },
    SoftCurrencyShopWindow: { open: () => openCurrencyShop(TABS.SOFT_CURRENCY) },
    SpecialEnergyOfferWindow: {
      open: () => currentMerge()!.windows.openSpecialEnergyOffer(),
      isWanted: () => currentMerge() !== undefined,
    },
    TravelBookWindow: {
      open: () => travelBook(({ TravelBookWindow }) => new TravelBookWindow().open()),
      // A book about home alone is not worth opening.
      isWanted: () => mirvane.travelBook.pages.some((page) => !page.isMain() && page.state !== 'skip'),
      hasNews: () => mirvane.travelBook.needsAttention(),
    },
    SubscriptionOfferInShop: {
      // Opens the same shop as `HardCurrencyShopWindow`, but with options that put the
      // subscription tile forward.
      open: () => openCurrencyShop(TABS.HARD_CURRENCY, { finger: true, priorityType: 'SubscriptionTile' }),
    },
    SubscriptionWindow: {
      open: () => subscription(({ SubscriptionWindow }) => new SubscriptionWindow().open()),
    },
    UnitsLibraryWindow: {
      open: () => library(({ UnitsLibraryWindow }) => new UnitsLibraryWindow().open()),
      hasNews: () => {
        const { travelBook, unitsLibrary } = mirvane;
        // Only units on the tabs of the current page count, so fresh ones of other pages raise no
        // news here.
        return unitsLibrary.hasAnyFresh(unitsLibrary.listTabCodes(travelBook.getCurrentPage()));
      },
    },
    WarehouseWindow: {
      open: () => warehouse(({ WarehouseWindow }) => new WarehouseWindow(currentMerge()!.harvested).open()),
      isWanted: () => currentMerge() !== undefined,
    },
    WandsGuideWindow: {
      // Chosen at each opening, as the player may have moved between home and an expedition.
      open: () =>
        openGuide(mirvane.travelBook.isExpedition() ? 'ExpeditionWandsGuideWindow' : 'WandsGuideWindow'),
    },
    UnitsShopWindow: {
      open: () => {
        const { unitsShop } = mirvane;
        const shops = unitsShop.getAvailableShops();
        // Prefers the last shop with a gift. With shops A, B and C and gifts in A and B it opens
        // B; with no gifts, the last shop, C.
        const gift = findLast(shops, ({ tab }) => unitsShop.getTab(tab).findGift() !== undefined);
        // The `!` relies on `isWanted`, which is false for an empty list.
        return unitsShop.openWindow(gift ?? shops.at(-1)!);
      },
      // The bars ask while the services are still being made.
      isWanted: () => mirvane.allInitialized && mirvane.unitsShop.getAvailableShops().length > 0,
      // One free product in any available shop is enough.
      hasNews: () => {
        const { unitsShop } = mirvane;
        return unitsShop.getAvailableShops().some(({ tab }) => unitsShop.getTab(tab).getFreeProduct());
      },
    },
  } satisfies typeof placementWindows);
}
