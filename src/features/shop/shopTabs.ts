/*
 * Numbers the sections of the shop and picks the text key for a section's title. Further unit
 * sections are spread in from the table of unit families, so an entry added here must not reuse a
 * number from there.
 */
import { mirvane } from '../../mirvane.ts';
import { shopTabs } from '../../units/families/names.ts';

/** What the player can shop for. The numbers stand in reports and in stored games. */
export const TABS = {
  HARD_CURRENCY: 0,
  LIVES: 1,
  SOFT_CURRENCY: 2,
  ...shopTabs,
  /** Kept free: nothing is sold there yet. */
  UNITS_TOYFACTORY_UNDERSEA2: 18,
  UNITS_EXPEDITION_DRAGONIA2: 21,
  TROOPS: 23,
} as const;

export type Tab = (typeof TABS)[keyof typeof TABS];

const TITLES: Partial<Record<Tab, string>> = {
  [TABS.HARD_CURRENCY]: 'ShopWindow.title.ruby',
  [TABS.LIVES]: 'ShopWindow.title.energy',
  [TABS.SOFT_CURRENCY]: 'ShopWindow.title.coins',
  [TABS.UNITS_FRUIT]: 'ShopWindow.title.fruit',
  [TABS.UNITS_RESOURCE]: 'ShopWindow.title.resource',
  [TABS.UNITS_DISCOUNT]: 'ShopWindow.title.discount',
  [TABS.UNITS_EXPEDITION_HALLOWEEN]: 'ShopWindow.title.expedition.halloween',
  [TABS.UNITS_EXPEDITION_XMAS]: 'ShopWindow.title.expedition.xmas',
  [TABS.UNITS_TOYFACTORY_XMAS]: 'ShopWindow.title.toyfactory.xmas',
  [TABS.UNITS_EXPEDITION_DRAGONIA]: 'ShopWindow.title.expedition.dragonia',
  [TABS.UNITS_TOYFACTORY_DRAGONIA]: 'ShopWindow.title.toyfactory.dragonia',
  [TABS.UNITS_EXPEDITION_UNDERSEA]: 'ShopWindow.title.expedition.undersea',
  [TABS.UNITS_TOYFACTORY_UNDERSEA]: 'ShopWindow.title.toyfactory.undersea',
  [TABS.UNITS_TOYFACTORY_UNDERSEA2]: 'ShopWindow.title.toyfactory.undersea2',
  [TABS.UNITS_ADS]: 'ShopWindow.title.ads',
  [TABS.UNITS_ADS_UNDECIDED]: 'ShopWindow.title.ads',
  [TABS.UNITS_ADS_VIP]: 'ShopWindow.title.ads_vip',
  [TABS.UNITS_EXPEDITION_RAPUNZEL]: 'ShopWindow.title.expedition.rapunzel',
};

export function getShopTitle(tab: Tab): string {
  // Asked before the type of game, so troops keep their own title in every game.
  if (tab === TABS.TROOPS) return 'ShopWindow.title.troops';
  // For LIVES this gives 'ShopWindow.title.energy' in a merge game and 'ShopWindow.title' in
  // another. A tab without an entry in TITLES falls back to the plain title too.
  return (mirvane.config.type === 'merge' && TITLES[tab]) || 'ShopWindow.title';
}
