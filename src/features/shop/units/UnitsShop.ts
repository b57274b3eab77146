import { PAGES } from '../../../expeditions/travelBook/pages.ts';
import { DataLoader } from '../../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../../framework/core/storage/DataLoaderTypes.ts';
import { isRecord } from '../../../framework/core/storage/RecordFields.ts';
import { mirvane } from '../../../mirvane.ts';
import { FORCES } from '../../hud/forces/forcesTable.ts';
import type { Tab } from '../shopTabs.ts';
import { ShoppingCart } from './ShoppingCart.ts';
import { UnitsShopTab } from './UnitsShopTab.ts';
import { UNITS_SHOP_PRODUCTS } from './unitsShopProducts.ts';

export interface ShopBuilding {
  tab: Tab;
  /** The building's code. */
  unit: string;
}

export interface UnitsShopVisit {
  tab: Tab;
  /** The strip glides to it. */
  priorityUnit?: { code: string; stage?: number };
}

/** The shops that sell units: those of the island, the cinema, and the stalls of expeditions. */
export class UnitsShop {
  readonly cart = new ShoppingCart();
  private readonly tabs = new Map(
    Object.keys(UNITS_SHOP_PRODUCTS).map((key) => {
      const tab = Number(key) as Tab;
      return [tab, new UnitsShopTab(tab, this)];
    }),
  );
  /** Opens one of them. */
  openWindow: (visit: UnitsShopVisit) => unknown = () => {};

  getTab(tab: Tab): UnitsShopTab {
    return this.tabs.get(tab)!;
  }

  /** Those that stand on the board of the page. */
  getAvailableShops(): ShopBuilding[] {
    const { travelBook, unitsLibrary } = mirvane;
    const { shops } = travelBook.getCurrentPage().board;
    return shops.filter(({ unit }) => unitsLibrary.isOpened({ code: unit, stage: 0 }));
  }

  /** The button around the board has just become of use, and is about to be pointed out. */
  isButtonNews(): boolean {
    return this.getAvailableShops().length === 2 && !mirvane.forces.isShown(FORCES.UNITS_SHOP_ICON.id);
  }

  /** The stall of a journey keeps its goods as long as that. */
  private isActiveTab(tab: Tab): boolean {
    const journeys = PAGES.filter(({ stall }) => stall === tab);
    return (
      !journeys.length || journeys.some(({ missionType }) => mirvane.missionManager.findByType(missionType!))
    );
  }

  // ---- the record

  load(data: unknown = DataLoader.load(DataLoaderTypes.UNITS_SHOP)): this {
    const stored = isRecord(data) ? data : {};
    const isGone = (tab: Tab) => stored[tab] !== undefined && !this.isActiveTab(tab);
    for (const [tab, shop] of this.tabs) {
      const record = stored[tab];
      shop.load(isRecord(record) && !isGone(tab) ? record : undefined);
    }
    if ([...this.tabs.keys()].some(isGone)) this.save();
    return this;
  }

  getInfo(): Record<string, unknown> {
    const entries = [...this.tabs].map(([tab, shop]) => [tab, shop.getInfo()]);
    return Object.fromEntries(entries.filter(([, record]) => record !== undefined));
  }

  save(fromServer = false): void {
    DataLoader.save(DataLoaderTypes.UNITS_SHOP, this.getInfo());
    if (!fromServer) mirvane.synchronizer?.addUpdateTask('unitsshop');
  }

  /** As the server has it. */
  updateInfo(data: unknown): void {
    this.load(data ?? {}).save(true);
  }

  reset(): void {
    this.load({}).save();
  }
}
