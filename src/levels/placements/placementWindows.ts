/** The windows that open by themselves when their turn has come, or from a button of the bars. */
export const PLACEMENT_WINDOWS = [
  'BonusWorkerWindow',
  'ClanCupGuideWindow',
  'ClansCupWindow',
  'ClansWindow',
  'CustomersWindow',
  'DailyTasksWindow',
  'ExtendUnlimitedLivesWindow',
  'FriendRequestsWindow',
  'GrowthFundWindow',
  'HardCurrencyShopWindow',
  'LandMarkDonorWindow',
  'LeadersWindow',
  'LivesShopWindow',
  'LocalStorageDisabledWindow',
  'NewVersionWindow',
  'OrdersWindow',
  'PackWindow',
  'QuestsWindow',
  'RateWindow',
  'SoftCurrencyShopWindow',
  'SpecialEnergyOfferWindow',
  'SubscriptionOfferInShop',
  'SubscriptionWindow',
  'TravelBookWindow',
  'UnitsLibraryWindow',
  'UnitsShopWindow',
  'WandsGuideWindow',
  'WarehouseWindow',
] as const;
export type PlacementWindow = (typeof PLACEMENT_WINDOWS)[number];

interface Opener {
  open(): unknown;
  /** Asked before its flow begins, and before its button is shown. */
  isWanted?(): boolean;
  /** Its button carries a mark. */
  hasNews?(): boolean;
  /** Whoever opens it asks the server first. */
  needsServer?: true;
}

/**
 * What opens them. They lie above this room, so whoever starts the game enters them; a flow without its window waits,
 * and a button without one stays away.
 */
export const placementWindows: Partial<Record<PlacementWindow, Opener>> = {};
