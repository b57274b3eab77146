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

type Tabs = readonly (readonly string[])[];

/** The types of units behind each tab, for pages without tabs of their own. */
const MAIN: Tabs = [
  ['hero'],
  ['resource'],
  ['fruit'],
  ['source'],
  ['chest', 'coinscup', 'energycup', 'caravanbox'],
  ['valuables', 'custom', 'magicplant', 'energytree', 'coinstree'],
  ['landmark'],
];
const HALLOWEEN: Tabs = [
  ['hlhero'],
  ['hlresource'],
  [],
  ['hlgrowing', 'hlsource'],
  ['hlchest'],
  ['hlmagicplant'],
  [],
];
const XMAS: Tabs = [
  ['xmhero'],
  ['xmresource'],
  [],
  ['xmgrowing', 'xmsource'],
  ['xmchest'],
  ['xmmagicplant', 'xmgift'],
  [],
];
const DRAGONIA: Tabs = [
  ['drhero', 'drrubyhero'],
  ['drresource'],
  [],
  ['drgrowing', 'drsource'],
  ['drchest'],
  ['drmagicplant'],
  [],
];
const FARM: Tabs = [['fmhero'], ['fmresource'], ['fmbuilding'], ['fmsource'], [], [], []];
const UNDERSEA: Tabs = [
  ['seahero', 'searubyhero'],
  ['searesource'],
  ['seafruit'],
  ['seagrowing', 'seasource'],
  ['seachest'],
  ['seamagicplant', 'snailfeast', 'snailhouse'],
  [],
];
const RAPUNZEL: Tabs = [['rphero'], ['rpresource', 'rporder'], [], ['rpsource'], ['rpchest'], [], []];

export const MAIN_PAGE = 'main';

export const TABS: Readonly<Record<string, Tabs>> = {
  [MAIN_PAGE]: MAIN,
  halloween: HALLOWEEN,
  xmas: XMAS,
  dragonia: DRAGONIA,
  dragonia2: DRAGONIA,
  farm: FARM,
  undersea: UNDERSEA,
  undersea2: UNDERSEA,
  rapunzel: RAPUNZEL,
  rapunzel2: RAPUNZEL,
};

/** Types that join a tab only when it is shown, by page. */
export const LATE_TYPES: Readonly<Record<string, { tab: number; type: string }>> = {
  xmas: { tab: 0, type: 'xmrubyhero' },
  dragonia: { tab: ADVERT_TAB, type: 'drgift' },
  dragonia2: { tab: ADVERT_TAB, type: 'drgift' },
  undersea: { tab: ADVERT_TAB, type: 'seagift' },
  undersea2: { tab: ADVERT_TAB, type: 'seagift' },
};

/** The type of the heroes that a page collects. */
export const HERO_TYPES: Readonly<Record<string, string>> = {
  xmas: 'xmhero',
  halloween: 'hlhero',
  dragonia: 'drhero',
  dragonia2: 'drhero',
  undersea: 'seahero',
  undersea2: 'seahero',
  rapunzel: 'rphero',
  rapunzel2: 'rphero',
  farm: 'fmhero',
};

/** A stage as the collection shows it. */
export interface LibraryUnit extends UnitReference {
  /** Too far ahead to be shown. */
  unknown?: true;
}
