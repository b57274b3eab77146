/*
 * Holds hand-written quests by id, each with the event and unit that fulfil it and, where needed,
 * a trigger, a tutorial and dynamic callbacks. The callbacks read progress, families and opened
 * units when they are called, not when the table is built, so their answers follow the game. The
 * ids are also stored in saves: readQuests turns old ids into woodsource_1_0, woodsource_1_1 and
 * wheat_4, so renaming those keys breaks that link.
 */
import { frame } from '../../boot/resources/links.ts';
import { Messages } from '../../framework/core/Messages.ts';
import { missionTypes } from '../../framework/core/missionTypes.ts';
import { mirvane } from '../../mirvane.ts';
import { shopTabs } from '../../units/families/names.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import { BUILD, BUY_FREE_UNIT, HARVEST, MERGE, MINE, OPENDRAGON, OPENFOG, SPAWN } from '../game/events.ts';
import type { QuestTable } from './QuestEntry.ts';

const unit = (code: string, stage: number): UnitReference => ({ code, stage });
/**
 * The level itself is excluded: a limit of 4 lets levels 1 to 3 through and stops at 4.
 */
const isBelowLevel = (level: number) => mirvane.progress.gameLevel() < level;
/**
 * Both generator quests share the message key of the first; only the unit name put into it
 * differs, so a change to that text shows in both.
 */
const generatorTitle = (stage: number) =>
  Messages.get('Quest.woodgenerator_1.title', {
    name: mirvane.unitsLibrary.getUnitName(unit('woodgenerator', stage)),
  });

/** The quests of the main island that are more than "make the next one". */
export const islandQuests: QuestTable = {
  wheat_3: {
    trigger: { unit: unit('dwarf', 1) },
    tutorial: 'wheat_3',
    dynamic: {
      filter: () => isBelowLevel(4),
      // Looks at what has been opened so far, so it can hold without a new SPAWN event if the
      // player already had this wheat.
      finished: () => mirvane.unitsLibrary.isOpened(unit('wheat', 3)),
    },
    quest: { type: SPAWN, unit: unit('wheat', 3), silent: true },
  },
  dishes_0: {
    trigger: { unit: unit('wheat', 3) },
    tutorial: 'dishes_0',
    finishTutorial: 'openfog2',
    dynamic: { filter: () => isBelowLevel(5) },
    quest: { type: SPAWN, unit: unit('wands', 0), controls: [] },
  },
  woodsource_1_0: { quest: { type: OPENFOG } },
  openfog_3: { trigger: { unit: unit('woodchest', 0) }, quest: { type: OPENFOG } },
  woodsource_1_1: { quest: { type: MINE, unit: unit('woodsource', 1) } },
  wood_1: {
    trigger: { unit: unit('wood', 0) },
    tutorial: 'wood_1',
    quest: { type: SPAWN, unit: unit('wood', 1) },
  },
  wood_2: {
    trigger: { unit: unit('wood', 1) },
    tutorial: 'wood_2',
    quest: { type: BUILD, unit: unit('wood', 2) },
  },
  candies_4: {
    trigger: { unit: unit('candies', 4) },
    quest: { type: HARVEST, unit: unit('candies', 4) },
  },
  wheat_4: { trigger: { unit: unit('wood', 8) }, quest: { type: HARVEST, unit: unit('wheat', 4) } },
  dragonisland_1: {
    trigger: { unit: unit('king', 3) },
    dynamic: {
      // The family is checked first, so the library is asked about the dragon mine only where that
      // family exists. Once its stage 0 has been opened the filter turns false.
      filter: () =>
        mirvane.families.get('dragonmine') !== undefined &&
        !mirvane.unitsLibrary.isOpened(unit('dragonmine', 0)),
      // The quest below names no unit from which a picture could be taken, so the icon is given
      // here.
      getIcon: () => unit('dragonmine', 0),
    },
    quest: { type: OPENDRAGON },
  },
  kraken_0: {
    dynamic: {
      // There is no trigger here; the filter ties the quest to the time the mission is running.
      filter: () => mirvane.progress.isMissionRunning(missionTypes.TYPE_KRAKENFEAST),
      getTitle: () => Messages.get('Quest.kraken_0.title'),
      // The quest's unit has a code but no stage, while a picture needs a definite one, hence
      // stage 0.
      getIcon: () => unit('kraken', 0),
    },
    quest: { type: MINE, unit: { code: 'kraken' }, monster: 'kraken' },
  },
  woodgenerator_1: {
    trigger: { unit: unit('woodgenerator', 0) },
    tutorial: 'woodgenerator_1',
    dynamic: { getTitle: () => generatorTitle(1) },
    quest: { type: SPAWN, unit: unit('woodgenerator', 1) },
  },
  woodgenerator_2: {
    trigger: { unit: unit('woodgenerator', 1) },
    dynamic: { getTitle: () => generatorTitle(2) },
    quest: { type: SPAWN, unit: unit('woodgenerator', 2) },
  },
  fruitshop_0: {
    quest: { type: BUY_FREE_UNIT, unit: unit('fruitshop', 0), tab: shopTabs.UNITS_FRUIT },
  },
  resourceshop_0: {
    quest: { type: BUY_FREE_UNIT, unit: unit('resourceshop', 0), tab: shopTabs.UNITS_RESOURCE },
  },
  discountshop_0: {
    quest: { type: BUY_FREE_UNIT, unit: unit('discountshop', 0), tab: shopTabs.UNITS_DISCOUNT },
  },
  crystal_use: {
    trigger: { fog: 'fog5' },
    tutorial: 'crystal_use',
    dialogueTargets: unit('crystal', 2),
    dynamic: {
      getTitle: () => Messages.get('Quest.crystal_use.title'),
      // An icon may be a picture frame as well as a unit reference. Here it shows the use of a
      // crystal, not the stage 3 crystal that the merge has to yield.
      getIcon: () => frame('quests', 'use_crystal'),
    },
    quest: { type: MERGE, unit: unit('crystal', 3) },
  },
};
