import { frame } from '../../../boot/resources/links.ts';
import { TravelBook } from '../../../expeditions/travelBook/TravelBook.ts';
import type { TimeSource } from '../../../framework/ui/views/CountDownView.ts';
import { currentMerge } from '../../../merge/game/Merge.ts';
import { mirvane } from '../../../mirvane.ts';
import { FORCES, type ForceConfig } from '../forces/forcesTable.ts';
import { levelBars } from '../levelBars.ts';
import type { WindowLink } from '../windowLink.ts';
import type { ToolbarType } from './Toolbar.ts';

export interface ToolbarEntry {
  type: ToolbarType;
  /** A button without a picture bears its name. */
  icon: string | undefined;
  /** The picture comes with this bundle, once the button is seen. */
  bundle?: string;
  /** Without its window a button stays away. */
  link?: WindowLink;
  /** In place of opening a window. */
  press?(): void;
  /** Grey until its time has come. */
  isLocked?(): boolean;
  /** Tells how long something stays or is away. */
  getTimer?(): TimeSource | undefined;
  /** The kind of reward that flies here. */
  targets?: string;
  /** Points the button out, once. */
  force?(): ForceConfig | undefined;
  /** Whether the player has come far enough. */
  isVisible(): boolean;
}

/** As the player reads it, from 1; an `Availability` counts from 0. */
const hasLevel = (level: number) => (currentMerge()?.gameLevel.getLevel() ?? 0) >= level;

/** From left to right. */
const listMergeItems = (): ToolbarEntry[] => [
  {
    type: 'orders',
    icon: frame('toolbar', 'toolbar_orders_icon_png'),
    targets: 'fruit',
    link: { window: 'OrdersWindow', focus: 'OrdersIconClicked' },
    isVisible: () => hasLevel(2) && mirvane.travelBook.getCurrentPage().board.hasOrders,
  },
  {
    type: 'unitslibrary',
    icon: frame('toolbar', 'toolbar_units_library_icon_png'),
    targets: 'unitsLibrary',
    link: { window: 'UnitsLibraryWindow', focus: 'UnitsLibraryIconClicked', controls: 'MenuBarCoinsItem' },
    isVisible: () => hasLevel(3),
  },
  {
    type: 'unitshop',
    icon: frame('toolbar', 'toolbar_unit_shop_icon_png'),
    link: {
      window: 'UnitsShopWindow',
      focus: 'displayUnitsShop',
      controls: ['MenuBarGoldItem', 'MenuBarCoinsItem'],
    },
    // One shop is found at its building; the button is news when there are several.
    force: () => (mirvane.unitsShop.getAvailableShops().length > 1 ? FORCES.UNITS_SHOP_ICON : undefined),
    isVisible: () => true,
  },
  {
    type: 'travelbook',
    icon: frame('toolbar', 'toolbar_travel_book_icon_png'),
    link: { window: 'TravelBookWindow', focus: 'TravelBook' },
    force: () => {
      const page = mirvane.travelBook.chooseForce();
      return page && { ...FORCES.TRAVEL_BOOK, text: page.forceText };
    },
    isVisible: () => mirvane.user.checkAvailable(TravelBook.AVAILABLE),
  },
  {
    type: 'clans',
    icon: frame('clans_icon', 'toolbar_clans_icon_png'),
    bundle: 'clans_icon',
    link: {
      window: 'ClansWindow',
      focus: 'ClansIconClicked',
      controls: ['MenuBarLivesItem', 'MenuBarGoldItem', 'MenuBarCoinsItem'],
    },
    force: () => FORCES.CLANS_ICON,
    isVisible: () => mirvane.travelBook.getCurrentPage().isMain() && mirvane.clans?.isAvailable() === true,
  },
  {
    type: 'customers',
    icon: frame('toolbar', 'toolbar_customers_icon_png'),
    link: { window: 'CustomersWindow', focus: 'CustomerOrders' },
    isVisible: () => mirvane.travelBook.getCurrentPage().board.guests?.hasButton === true,
  },
];

export function listToolbarItems(): ToolbarEntry[] {
  return mirvane.config.type === 'merge' ? listMergeItems() : levelBars.listItems();
}
