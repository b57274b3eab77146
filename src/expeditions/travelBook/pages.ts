import type { MissionRecord } from '../../features/missions/MissionRecord.ts';
import { TABS, type Tab } from '../../features/shop/shopTabs.ts';
import type { Availability } from '../../framework/core/Availables.ts';
import { type MissionType, missionTypes, semaphores } from '../../framework/core/missionTypes.ts';
import { EXPEDITION_SLOT1, EXPEDITION_SLOT2, SLOT_MAIN } from '../../levels/slots.ts';
import type { PageId } from '../../units/families/Family.ts';
import { towerLevels } from './towerLevels.ts';

/**
 * A world of the travel book: the mission as which it runs, wherever the player is. What is played there stands in
 * `src/expeditions/boards/`.
 */
export interface PageRow {
  id: PageId;
  /** The main page has none. */
  missionType?: number;
  name?: string;
  episode: string;
  level: number;
  slot: string;
  semaphore?: number;
  duration?: string;
  /** The board plays with energy. */
  lives?: true;
  /** Comes once for each player. */
  oneShot?: true;
  /** Replaces the rule that holds for all expeditions. */
  available?: Availability;
  /** Runs only with such an event of the calendar. */
  feature?: string;
  /** Its pass and its feast. */
  childMissions?: readonly MissionType[];
  /** What its pass has of its own. */
  pass?: PagePass;
  /** The shop that stands there: it forgets its goods when the journey is over. */
  stall?: Tab;
}

export interface PagePass
  extends Pick<MissionRecord, 'levels' | 'ticketPrice' | 'guide' | 'person' | 'isShownInCollection'> {
  /** It does not begin at a tree, but with this block. */
  fog?: string;
}

const {
  TYPE_EXPEDITION_PASS: PASS,
  TYPE_EXPEDITION_FEAST: FEAST,
  TYPE_SNAIL_FEAST: SNAIL_FEAST,
} = missionTypes;
const SECOND_SLOT = {
  slot: EXPEDITION_SLOT2,
  semaphore: semaphores.SEMAPHORE_CUSTOM_EXPEDITION_SLOT2,
  level: 0,
} as const;
const FIRST_SLOT = {
  slot: EXPEDITION_SLOT1,
  semaphore: semaphores.SEMAPHORE_CUSTOM_EXPEDITION_SLOT1,
  level: 0,
} as const;

/** A tower has no tree, and little time: its pass is short. */
const TOWER_PASS: PagePass = {
  fog: 'fog1',
  levels: towerLevels,
  ticketPrice: 499,
  guide: undefined,
  isShownInCollection: true,
};

/** The main page first. */
export const PAGES: readonly PageRow[] = [
  { id: 'main', episode: '0', level: 0, slot: SLOT_MAIN },
  {
    ...SECOND_SLOT,
    id: 'dragonia',
    missionType: missionTypes.TYPE_DRAGONIA_EXPEDITION,
    name: 'DragoniaExpedition',
    episode: 'dragonia',
    duration: '20 days',
    oneShot: true,
    childMissions: [PASS, FEAST],
    stall: TABS.UNITS_EXPEDITION_DRAGONIA,
  },
  {
    ...SECOND_SLOT,
    id: 'rapunzel',
    missionType: missionTypes.TYPE_RAPUNZEL_EXPEDITION,
    name: 'RapunzelExpedition',
    episode: 'rapunzel',
    duration: '5 days',
    lives: true,
    oneShot: true,
    childMissions: [PASS],
    pass: TOWER_PASS,
    stall: TABS.UNITS_EXPEDITION_RAPUNZEL,
  },
  {
    ...SECOND_SLOT,
    id: 'undersea',
    missionType: missionTypes.TYPE_UNDERSEA_EXPEDITION,
    name: 'UnderseaExpedition',
    episode: 'undersea',
    duration: '20 days',
    oneShot: true,
    childMissions: [PASS, FEAST],
    stall: TABS.UNITS_EXPEDITION_UNDERSEA,
  },
  {
    ...SECOND_SLOT,
    id: 'dragonia2',
    missionType: missionTypes.TYPE_DRAGONIA2_EXPEDITION,
    name: 'Dragonia2Expedition',
    episode: 'dragonia2',
    duration: '20 days',
    lives: true,
    oneShot: true,
    available: { level: 7, debugMode: true },
    childMissions: [PASS, SNAIL_FEAST],
    stall: TABS.UNITS_EXPEDITION_DRAGONIA,
  },
  {
    ...SECOND_SLOT,
    id: 'rapunzel2',
    missionType: missionTypes.TYPE_RAPUNZEL2_EXPEDITION,
    name: 'Rapunzel2Expedition',
    episode: 'rapunzel',
    level: 1,
    duration: '7 days',
    lives: true,
    oneShot: true,
    childMissions: [PASS],
    pass: TOWER_PASS,
    stall: TABS.UNITS_EXPEDITION_RAPUNZEL,
  },
  {
    ...SECOND_SLOT,
    id: 'undersea2',
    missionType: missionTypes.TYPE_UNDERSEA2_EXPEDITION,
    name: 'Undersea2Expedition',
    episode: 'undersea2',
    duration: '20 days',
    oneShot: true,
    childMissions: [PASS, SNAIL_FEAST],
    pass: { person: 'capitannemo' },
    stall: TABS.UNITS_EXPEDITION_UNDERSEA,
  },
  {
    ...FIRST_SLOT,
    id: 'xmas',
    missionType: missionTypes.TYPE_XMAS_EXPEDITION,
    name: 'XmasExpedition',
    episode: 'xmas',
    available: { level: 7, projectName: ['drovane', 'zelvora', 'fennick'] },
    feature: 'xmas_expedition',
    childMissions: [PASS, FEAST],
    stall: TABS.UNITS_EXPEDITION_XMAS,
  },
  {
    ...FIRST_SLOT,
    id: 'halloween',
    missionType: missionTypes.TYPE_HALLOWEEN_EXPEDITION,
    name: 'HalloweenExpedition',
    episode: 'halloween',
    feature: 'halloween',
    childMissions: [PASS, FEAST],
    stall: TABS.UNITS_EXPEDITION_HALLOWEEN,
  },
  {
    ...FIRST_SLOT,
    id: 'farm',
    missionType: missionTypes.TYPE_FARM_EXPEDITION,
    name: 'FarmExpedition',
    episode: 'farm',
    duration: '14 days',
    oneShot: true,
    available: { disabled: true },
  },
];
