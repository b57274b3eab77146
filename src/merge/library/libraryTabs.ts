import type { UnitReference } from '../../units/families/StageRecord.ts';

/** Never in the collection: they are no things to collect. */
export const HIDDEN_CODES: readonly string[] = [
  'dishes',
  'multiCellBody',
  'placeholder',
  'specialoffer',
  'decorator',
];
export const HIDDEN_TYPES: readonly string[] = ['battlepasspoints', 'seasonitem'];
/** They count as seen, but bring no reward and have no place of their own. */
export const HIDDEN_FRESH_CODES: readonly string[] = ['dragonmine', 'rubiesplantchest', 'landmarkspot'];
export const HIDDEN_FRESH_TYPES: readonly string[] = ['generator', 'unitsshop', 'monster', 'ruins'];

/** The tab to which units that only adverts bring are added once one of them was seen. */
export const ADVERT_TAB = 5;
export const ADVERT_TYPES = ['telly', 'cinema'];

type Types = readonly string[];

/** The types of units behind each tab. */
export type CollectionTabs = readonly [
  /** First the board's own. */
  heroes: readonly [string, ...Types],
  materials: Types,
  fruit: Types,
  sources: Types,
  chests: Types,
  valuables: Types,
  landmarks: Types,
];

/** A stage as the collection shows it. */
export interface LibraryUnit extends UnitReference {
  /** Too far ahead to be shown. */
  unknown?: true;
}
