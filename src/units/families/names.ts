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

export type ShopTab = (typeof shopTabs)[keyof typeof shopTabs];

export interface LocalPushType {
  code: number;
  title: string;
  message: string;
}

function localPush(code: number, name: string): LocalPushType {
  return { code, title: `LocalPushes.${name}.Title`, message: `LocalPushes.${name}` };
}

export const localPushes = {
  FREE_CHEST: localPush(6, 'FREE_CHEST'),
  FRUIT_RIPE: localPush(8, 'FRUIT_RIPE'),
  CASTLE_PRIZE: localPush(9, 'CASTLE_PRIZE'),
  ORDER_READY: localPush(10, 'ORDER_READY'),
  TREE_CHOPPED: localPush(11, 'TREE_CHOPPED'),
  BUILDING_BUILT: localPush(12, 'BUILDING_BUILT'),
  MAGIC_PLANT_READY: localPush(13, 'MAGIC_PLANT_READY'),
  MINI_GAME_PRIZE: localPush(14, 'MINI_GAME_PRIZE'),
  PUMPKIN_RIPE: localPush(17, 'PUMPKIN_RIPE'),
  EXPEDITION: localPush(19, 'EXPEDITION'),
  EXPEDITION_TREE_CHOPPED: localPush(20, 'EXPEDITION_TREE_CHOPPED'),
  EXPEDITION_PERIODIC: localPush(21, 'EXPEDITION_PERIODIC'),
};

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
