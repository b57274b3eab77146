import type { Availability } from '../../framework/core/Availables.ts';
import type { RewardMap } from '../../framework/rewards/RewardsList.ts';
import type { AdvertAim } from '../monetisation/ads/advertAims.ts';
import type { ViewClassName } from './CurrencyShopWindow.ts';
import type { TileModelClass } from './ShopProductSource.ts';

/** The stores and networks that know a product by an id of their own. */
export type StoreIds = Partial<
  Record<'android' | 'ios' | 'instant' | 'yandex' | 'ok' | 'facebook', string> &
    Record<'mymailru' | 'mbga', number>
>;

/** Who says what a purchase brings that was paid for and comes late. */
export type RestoreLogicName = 'Offer' | 'PackManager' | 'GrowthFund' | 'PiggyBank';

/** A row of what the game sells. Features are named, and looked up when they are asked for. */
export interface ProductRecord {
  key?: string;
  title?: string;
  description?: string;
  /** US dollars in the stores; elsewhere gold or coins. */
  price?: number;
  reward?: RewardMap | number;
  icon?: string;
  /** Its picture in notices, below the address of the deployment. */
  image?: string;
  boughtMessage?: string;
  boughtMessageParams?: Readonly<Record<string, string>>;
  /** What a purchase brings that comes late, in place of `reward`. */
  restoreReward?: RewardMap;
  restoreLogic?: RestoreLogicName;
  id?: StoreIds;
  type?: 'subscription';
  /** How long a subscription is free at first, and when it is paid again. */
  trial?: string;
  period?: string;
  projects?: readonly string[];
  /** The player's clan gets something, too. */
  clanGift?: boolean;
  /** Sold and delivered only at home. */
  mainSceneOnly?: boolean;
  available?: Availability;
  /** The place among the packs for beginners, or among the troops. */
  stage?: number;
  value?: string;
  badge?: string;
  moves?: number;
  bonus?: number;
  animation?: string;
  TileModelClass?: TileModelClass;
  ViewClassName?: ViewClassName;

  // What the store has said.
  loadedId?: string;
  loadedPrice?: string;
  loadedPriceAmount?: number;
  loadedCurrencyCode?: string;

  // What only products have that no store sells.
  attention?: boolean;
  /** In place of `reward` where adverts are the main income. */
  mainMonetizationReward?: RewardMap;
  rewardsIcon?: string;
  discount?: string;
  /** Milliseconds until it can be bought again. */
  timeout?: number;
  /** The cheaper ones that go first. */
  disableProductIds?: readonly string[];
  /** The product of the store that takes its place where coins are sold for money. */
  realProductId?: string;
  adsLimit?(): AdvertAim;
  /** What else costs an advert comes without one. */
  free?: boolean;
  /** The name under which its advert is reported. */
  event?: string;
  order?: number;
  person?: string;
  probabilities?: readonly number[];
  points?: number;
}

export type ProductTable = Readonly<Record<string, ProductRecord>>;
