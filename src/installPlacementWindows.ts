import { findLast } from './engine/util/collections.ts';
import { LocalStorageDisabledWindow } from './features/hud/windows/LocalStorageDisabledWindow.ts';
import { RateWindow } from './features/hud/windows/RateWindow.ts';
import { DailyTasksWindow } from './features/missions/dailyTasks/DailyTasksWindow.ts';
import { findChestTimeWindow } from './features/missions/times/findChestTimeWindow.ts';
import { CurrencyShopWindow } from './features/shop/CurrencyShopWindow.ts';
import { LivesShopWindow } from './features/shop/LivesShopWindow.ts';
import { Product } from './features/shop/Product.ts';
import { TABS } from './features/shop/shopTabs.ts';
import { placementWindows } from './levels/placements/placementWindows.ts';
import { boardViews } from './map2d/view/boardViews.ts';
import { ExtendUnlimitedLivesWindow } from './merge/energy/ExtendUnlimitedLivesWindow.ts';
import { WarehouseWindow } from './merge/farm/WarehouseWindow.ts';
import { currentMerge } from './merge/game/Merge.ts';
import { UnitsLibraryWindow } from './merge/library/UnitsLibraryWindow.ts';
import { OrdersWindow } from './merge/orders/OrdersWindow.ts';
import { QuestsWindow } from './merge/quests/QuestsWindow.ts';
import { GuideWindow } from './merge/ui/guides/GuideWindow.ts';
import { WandsGuideOptions } from './merge/ui/guides/unitGuides.ts';
import { BonusWorkerWindow } from './merge/workers/BonusWorkerWindow.ts';
import { mirvane } from './mirvane.ts';

/** Enters the windows that open by themselves, and the one to which the stars on chests lead. */
export function installPlacementWindows(): void {
  boardViews.findChestTimeWindow = findChestTimeWindow;
  Object.assign(placementWindows, {
    BonusWorkerWindow: {
      open: () => new BonusWorkerWindow(currentMerge()!.workers).open(),
      isWanted: () => currentMerge() !== undefined,
    },
    DailyTasksWindow: {
      open: () => new DailyTasksWindow().open(),
      hasNews: () => !mirvane.dailyTasks.isRunning() || mirvane.dailyTasks.getNotCollectedTasks().length > 0,
    },
    ExtendUnlimitedLivesWindow: {
      open: () => new ExtendUnlimitedLivesWindow(Product.Create('unlimitedLives')!).open(),
      isWanted: () =>
        !mirvane.flags.videoAdsMainMonetization && Product.Create('unlimitedLives') !== undefined,
    },
    HardCurrencyShopWindow: {
      open: () => new CurrencyShopWindow({ tab: TABS.HARD_CURRENCY }).open(),
      isWanted: () => !mirvane.flags.videoAdsMainMonetization || mirvane.rewardedAdsManager.isEnabled(),
    },
    LivesShopWindow: { open: () => new LivesShopWindow().open() },
    LocalStorageDisabledWindow: { open: () => new LocalStorageDisabledWindow().open() },
    OrdersWindow: {
      open: () => new OrdersWindow(currentMerge()!).open(),
      isWanted: () => currentMerge() !== undefined,
      hasNews: () => {
        const orders = currentMerge()?.orders;
        return (orders?.findCanCook() ?? orders?.findReady()) !== undefined;
      },
    },
    QuestsWindow: { open: () => new QuestsWindow(currentMerge()!).open() },
    RateWindow: { open: () => new RateWindow().open(), isWanted: RateWindow.CanRate },
    SoftCurrencyShopWindow: { open: () => new CurrencyShopWindow({ tab: TABS.SOFT_CURRENCY }).open() },
    SpecialEnergyOfferWindow: {
      open: () => currentMerge()!.windows.openSpecialEnergyOffer(),
      isWanted: () => currentMerge() !== undefined,
    },
    UnitsLibraryWindow: {
      open: () => new UnitsLibraryWindow().open(),
      hasNews: () => {
        const { travelBook, unitsLibrary } = mirvane;
        return unitsLibrary.hasAnyFresh(unitsLibrary.listTabCodes(travelBook.getCurrentPage()));
      },
    },
    WarehouseWindow: {
      open: () => new WarehouseWindow(currentMerge()!.harvested).open(),
      isWanted: () => currentMerge() !== undefined,
    },
    WandsGuideWindow: { open: () => new GuideWindow(WandsGuideOptions).open() },
    UnitsShopWindow: {
      open: () => {
        const { unitsShop } = mirvane;
        const shops = unitsShop.getAvailableShops();
        const gift = findLast(shops, ({ tab }) => unitsShop.getTab(tab).getFreeProduct() !== undefined);
        unitsShop.openWindow(gift ?? shops.at(-1)!);
      },
      // The bars ask while the services are still being made.
      isWanted: () => mirvane.allInitialized && mirvane.unitsShop.getAvailableShops().length > 0,
      hasNews: () => {
        const { unitsShop } = mirvane;
        return unitsShop.getAvailableShops().some(({ tab }) => unitsShop.getTab(tab).getFreeProduct());
      },
    },
  } satisfies typeof placementWindows);
}
