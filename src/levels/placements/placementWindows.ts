/** The windows that open by themselves when their turn has come. */
export type PlacementWindow =
  | 'ClanCupGuideWindow'
  | 'ClansCupWindow'
  | 'GrowthFundWindow'
  | 'LocalStorageDisabledWindow'
  | 'NewVersionWindow'
  | 'PackWindow'
  | 'RateWindow'
  | 'SubscriptionOfferInShop'
  | 'SubscriptionWindow';

interface Opener {
  open(): void;
  /** Asked before its flow begins. */
  isWanted?(): boolean;
}

/** What opens them. They lie above this room, so whoever starts the game enters them; a flow without its window waits. */
export const placementWindows: Partial<Record<PlacementWindow, Opener>> = {};
