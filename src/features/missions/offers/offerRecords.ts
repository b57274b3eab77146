/*
 * Lists the offers that go with missions: what triggers each one, what it costs and brings, and
 * what holds it back. Records that resemble each other start from a shared part, which is spread
 * first so that the fields written after it win. An offer has either a price in gold or a store
 * product. The list is a function, so the rewards and the debug setting are read when it is
 * called, not when the module loads.
 */
import { compoundMissionType, type MissionType, missionTypes } from '../../../framework/core/missionTypes.ts';
import { RewardsConfig } from '../../../framework/rewards/RewardsConfig.ts';
import type { RewardMap } from '../../../framework/rewards/RewardsList.ts';
import { mirvane } from '../../../mirvane.ts';
import type { UnitReference } from '../../../units/families/StageRecord.ts';
import { FORCES } from '../../hud/forces/forcesTable.ts';

/** The numbers of offers are permanent: they stand in stored games. */
export interface OfferRecord {
  /**
   * Also the key of the layout in `offerLayouts`, and what a purchase notes as its content, so it
   * must be unique.
   */
  type: number;
  /**
   * The mission beside which the offer stands. No two records share one, so an offer can be looked
   * up by its mission.
   */
  mission: MissionType;
  reward: RewardMap;
  /** In gold. */
  price?: number;
  /** What is bought for money, in place of a price. */
  product?: 'expeditionPack';
  /** It turns gold into coins, which some channels sell for money alone. */
  sellsCoins?: true;
  /** Whoever has this unit needs no offer any more. */
  hero?: UnitReference;
  /** Waits until this part of the board is open. */
  fog?: string;
  /** How long it stays away after a purchase. */
  cooldown?: string;
  /** Only developers get it. */
  debugMode?: true;
  /** The force that points at its icon. */
  force?: number;
  /**
   * Not a key: both snail offers are called `SnailPack`. Tell records apart by `type`.
   */
  name: string;
  /**
   * Offers with the same picture may share a bundle, as types 7 and 8 do.
   */
  bundle: string;
  /**
   * Often equal to the bundle but not derived from it: type 1 has `lives_offer` there and
   * `lives_feast_offer` here.
   */
  sideBarJson: string;
}

const {
  TYPE_SNAIL_FEAST: SNAILS,
  TYPE_UNDERSEA2_EXPEDITION: UNDERSEA2,
  TYPE_DRAGONIA2_EXPEDITION: DRAGONIA2,
} = missionTypes;

/**
 * `as const` keeps the product a literal, as the record type demands. All packs are sold as this
 * one product, so the product alone does not tell which pack was bought.
 */
const PACK = { product: 'expeditionPack', force: FORCES.OFFER_ICON_SLOT2.id } as const;
/**
 * For packs built around a unit: the offer ends once the player has that unit at stage 0, and it
 * waits for `fog4`. Types 10 and 13 override the force after the spread, because their icon is in
 * the other slot.
 */
const heroPack = (code: string) => ({ ...PACK, hero: { code, stage: 0 }, fog: 'fog4' });
/**
 * Costs gold, so it has no product, and it names no hero or fog. Types 9 and 11 add their own
 * type, mission and reward; each mission type is compounded from the snail feast and one
 * expedition.
 */
const snailPack = {
  price: 49,
  force: FORCES.OFFER_ICON_SLOT2.id,
  name: 'SnailPack',
  bundle: 'snailhouse_offer',
  sideBarJson: 'snailhouse_offer',
};
/**
 * A function because the cooldown depends on `mirvane.config`, which is read when the list is
 * made. No hero ends this offer; after a purchase it stays away for 12 hours, or 2 minutes in
 * debug mode, and then can return. Types 12 and 14 differ in type, mission and name.
 */
const rapunzelPack = () => ({
  ...PACK,
  fog: 'fog2',
  cooldown: mirvane.config.debugMode ? '2 minutes' : '12 hours',
  reward: RewardsConfig.RapunzelPack,
  bundle: 'rapunzel_offer',
  sideBarJson: 'rapunzel_offer',
});

/** What can be bought beside which mission. */
export const listOffers = (): OfferRecord[] => [
  {
    type: 1,
    mission: missionTypes.TYPE_LIVESFEAST,
    price: 250,
    reward: RewardsConfig.LivesFeast.offer,
    name: 'LivesFeastOffer',
    bundle: 'lives_offer',
    sideBarJson: 'lives_feast_offer',
  },
  {
    type: 2,
    mission: missionTypes.TYPE_SOFTFEAST,
    price: 250,
    reward: RewardsConfig.SoftFeast.offer,
    sellsCoins: true,
    name: 'SoftFeastOffer',
    bundle: 'soft_offer',
    sideBarJson: 'soft_feast_offer',
  },
  {
    type: 3,
    mission: missionTypes.TYPE_KRAKENFEAST,
    price: 299,
    reward: RewardsConfig.KrakenFeast.offer,
    name: 'KrakenFeastOffer',
    bundle: 'kraken_offer',
    sideBarJson: 'kraken_offer',
  },
  {
    type: 4,
    mission: missionTypes.TYPE_BUILDPASS,
    price: 299,
    reward: RewardsConfig.BuildPass.offer,
    name: 'BuildPassOffer',
    bundle: 'buildpass_offer',
    sideBarJson: 'buildpass_offer',
  },
  {
    type: 5,
    mission: missionTypes.TYPE_SALEPASS,
    price: 299,
    reward: RewardsConfig.SalePass.offer,
    name: 'SalePassOffer',
    bundle: 'salepass_offer',
    sideBarJson: 'salepass_offer',
  },
  {
    ...heroPack('dragonpack'),
    type: 6,
    mission: missionTypes.TYPE_DRAGONIA_EXPEDITION,
    reward: RewardsConfig.DragoniaPack,
    name: 'DragoniaPack',
    bundle: 'dragonia_offer',
    sideBarJson: 'dragonia_offer',
  },
  {
    ...heroPack('underseapack'),
    type: 7,
    mission: missionTypes.TYPE_UNDERSEA_EXPEDITION,
    reward: RewardsConfig.UnderseaPack,
    name: 'UnderseaPack',
    bundle: 'undersea_offer',
    sideBarJson: 'undersea_offer',
  },
  {
    ...heroPack('sea2pack'),
    type: 8,
    mission: UNDERSEA2,
    reward: RewardsConfig.Undersea2Pack,
    name: 'Undersea2Pack',
    bundle: 'undersea_offer',
    sideBarJson: 'undersea_offer',
  },
  {
    ...snailPack,
    type: 9,
    mission: compoundMissionType(SNAILS, UNDERSEA2),
    reward: RewardsConfig.SnailPack,
  },
  {
    ...heroPack('hlpack'),
    type: 10,
    mission: missionTypes.TYPE_HALLOWEEN_EXPEDITION,
    reward: RewardsConfig.HalloweenPack,
    force: FORCES.OFFER_ICON_SLOT1.id,
    name: 'HalloweenPack',
    bundle: 'halloween_offer',
    sideBarJson: 'halloween_offer',
  },
  {
    ...snailPack,
    type: 11,
    mission: compoundMissionType(SNAILS, DRAGONIA2),
    reward: RewardsConfig.SnailHouseDragoniaPack,
  },
  {
    ...rapunzelPack(),
    type: 12,
    mission: missionTypes.TYPE_RAPUNZEL_EXPEDITION,
    name: 'RapunzelPack',
  },
  {
    ...heroPack('xmpack'),
    type: 13,
    mission: missionTypes.TYPE_XMAS_EXPEDITION,
    reward: RewardsConfig.XmasPack,
    force: FORCES.OFFER_ICON_SLOT1.id,
    name: 'XmasPack',
    bundle: 'xmas_offer',
    sideBarJson: 'xmas_offer',
  },
  {
    ...rapunzelPack(),
    type: 14,
    mission: missionTypes.TYPE_RAPUNZEL2_EXPEDITION,
    name: 'Rapunzel2Pack',
  },
  {
    type: 15,
    mission: missionTypes.TYPE_PERIODIC_PACK,
    product: 'expeditionPack',
    reward: RewardsConfig.PeriodicPack,
    force: FORCES.PERIODIC_PACK.id,
    name: 'periodicOffer',
    bundle: 'periodic_pack',
    sideBarJson: 'periodic_pack_json',
  },
];
