import { frame } from '../../../boot/resources/links.ts';
import { TravelBook } from '../../../expeditions/travelBook/TravelBook.ts';
import { currentMerge } from '../../../merge/game/Merge.ts';
import { mirvane } from '../../../mirvane.ts';
import { FORCES, type ForceConfig } from '../forces/forcesTable.ts';
import type { WindowLink } from '../windowLink.ts';
import type { ToolbarType } from './Toolbar.ts';

/** A button of the toolbar. It stays away until its window is there. */
export interface ToolbarEntry extends WindowLink {
  type: ToolbarType;
  icon: string;
  /** The kind of reward that flies here. */
  targets?: string;
  /** Points the button out, once. */
  force?(): ForceConfig | undefined;
  /** Whether the player has come far enough. */
  isVisible(): boolean;
}

const hasLevel = (level: number) => (currentMerge()?.gameLevel.getLevel() ?? 0) >= level;
const isOnPage = (...pages: string[]) => pages.includes(mirvane.travelBook.getCurrentPage().id);

/** From left to right. */
export const listToolbarItems = (): ToolbarEntry[] => [
  {
    type: 'orders',
    icon: frame('toolbar', 'toolbar_orders_icon_png'),
    targets: 'fruit',
    window: 'OrdersWindow',
    focus: 'OrdersIconClicked',
    isVisible: () => hasLevel(2) && isOnPage('main', 'farm'),
  },
  {
    type: 'unitslibrary',
    icon: frame('toolbar', 'toolbar_units_library_icon_png'),
    targets: 'unitsLibrary',
    window: 'UnitsLibraryWindow',
    focus: 'UnitsLibraryIconClicked',
    controls: 'MenuBarCoinsItem',
    isVisible: () => hasLevel(3),
  },
  {
    type: 'unitshop',
    icon: frame('toolbar', 'toolbar_unit_shop_icon_png'),
    window: 'UnitsShopWindow',
    focus: 'displayUnitsShop',
    controls: ['MenuBarGoldItem', 'MenuBarCoinsItem'],
    // One shop is found at its building; the button is news when there are several.
    force: () => (mirvane.unitsShop.getAvailableShops().length > 1 ? FORCES.UNITS_SHOP_ICON : undefined),
    isVisible: () => true,
  },
  {
    type: 'travelbook',
    icon: frame('toolbar', 'toolbar_travel_book_icon_png'),
    window: 'TravelBookWindow',
    focus: 'TravelBook',
    force: () => (mirvane.travelBook.chosenForForce ? FORCES.TRAVEL_BOOK : undefined),
    isVisible: () => mirvane.user.checkAvailable(TravelBook.AVAILABLE),
  },
  {
    type: 'customers',
    icon: frame('toolbar', 'toolbar_customers_icon_png'),
    window: 'CustomersWindow',
    focus: 'CustomerOrders',
    isVisible: () => isOnPage('rapunzel'),
  },
];
