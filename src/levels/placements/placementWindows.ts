/** The windows that open by themselves when their turn has come, or from a button of the bars. */
export type PlacementWindow =
  | 'BonusWorkerWindow'
  | 'ClanCupGuideWindow'
  | 'ClansCupWindow'
  | 'GrowthFundWindow'
  | 'HardCurrencyShopWindow'
  | 'LivesShopWindow'
  | 'LocalStorageDisabledWindow'
  | 'NewVersionWindow'
  | 'PackWindow'
  | 'RateWindow'
  | 'SoftCurrencyShopWindow'
  | 'SubscriptionOfferInShop'
  | 'SubscriptionWindow'
  | 'WandsGuideWindow';

interface Opener {
  open(): void;
  /** Asked before its flow begins. */
  isWanted?(): boolean;
}

/** What opens them. They lie above this room, so whoever starts the game enters them; a flow without its
 * window waits, and a button without one stays away. */
export const placementWindows: Partial<Record<PlacementWindow, Opener>> = {};
