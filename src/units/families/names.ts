/** Names of later features that the tables mention. They are plain values, so that the tables stand alone. */

export const shopTabs = {
  UNITS_FRUIT: 3,
  UNITS_RESOURCE: 4,
  UNITS_DISCOUNT: 5,
  UNITS_EXPEDITION_HALLOWEEN: 6,
  UNITS_EXPEDITION_XMAS: 8,
  UNITS_TOYFACTORY_XMAS: 9,
  UNITS_EXPEDITION_DRAGONIA: 10,
  UNITS_TOYFACTORY_DRAGONIA: 11,
  UNITS_EXPEDITION_UNDERSEA: 12,
  UNITS_TOYFACTORY_UNDERSEA: 13,
  UNITS_ADS: 14,
  UNITS_ADS_VIP: 15,
  UNITS_EXPEDITION_FARM: 16,
  UNITS_ADS_UNDECIDED: 19,
  UNITS_EXPEDITION_RAPUNZEL: 22,
} as const;

/**
 * Works out to the union of the numbers themselves (3, 4, 5 and so on), because `as const` keeps
 * them from widening to `number`. A number that the table lacks, such as 7, is a compile error.
 */
export type ShopTab = (typeof shopTabs)[keyof typeof shopTabs];

/**
 * Only the name is required; three of the four guides below leave title and description undefined.
 */
export interface GuideOptions {
  name: string;
  title?: string;
  description?: string;
}

export const CrystalGuideOptions: GuideOptions = { name: 'CrystalGuideWindow' };
export const InstantWorkerGuideOptions: GuideOptions = { name: 'InstantWorkerGuideWindow' };
export const ImproverGuideOptions: GuideOptions = { name: 'ImproverGuideWindow' };
export const RudolfGuideOptions: GuideOptions = {
  name: 'RudolfGuideWindow',
  title: 'RudolfGuideWindow.title',
  description: 'RudolfGuideWindow.description',
};
