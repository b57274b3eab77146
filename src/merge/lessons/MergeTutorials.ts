import { missionTypes } from '../../framework/core/missionTypes.ts';
import { mirvane } from '../../mirvane.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import type { AdviceOptions } from '../advice/AdviceMove.ts';
import type { UnitInfo } from '../components/UnitInfo.ts';
import {
  BUY_FREE_UNIT,
  ENTER_UNITS_SHOP,
  HARVEST,
  MERGE,
  OPENFOG,
  SPAWN,
  SPEED_UP,
  START_BUILDING,
  START_MINING,
} from '../game/events.ts';
import type { Merge } from '../game/Merge.ts';

/** One thing that the player is asked to do, and what is looked for to show him how. */
export interface TutorialStep extends AdviceOptions {
  /** The event of the game that ends it. */
  type: string;
  /** Who says the text. */
  person?: string;
  /** Whoever says it stands there, on the board: nobody else does beside the bubble. */
  saidByUnit?: boolean;
  /** Texts and pictures of units stand side by side. */
  text?: string | readonly (string | UnitReference)[];
  /** What of the interface is there meanwhile. */
  controls?: string | readonly string[];
  /** It ends only when nothing of its kind is left to do. */
  allMoves?: boolean;
  /** How long there may be nothing to show before the lesson is given up. */
  wait?: string;
  /** The board stays where it is. */
  noScroll?: boolean;
  /** How full a tank is that the player gets or fills meanwhile. */
  tankAmount?: 'beginner' | 'refill';
}

export interface MergeLesson {
  steps: readonly TutorialStep[];
  /** Begins anew with every start of the game until its quest is done. */
  replayOnReload?: boolean;
  /** Asked by whoever would begin it. */
  filter?(game: Merge): boolean;
}

const unit = (code: string, stage: number): UnitReference => ({ code, stage });
/** The same for all steps. */
const all = (common: Partial<TutorialStep>, steps: readonly TutorialStep[]): readonly TutorialStep[] =>
  steps.map((step) => ({ ...common, ...step }));

const wandsCounter = 'MenuBarWandsItem';
const shopLesson = (code: string, text: string): MergeLesson => ({
  steps: [{ type: BUY_FREE_UNIT, targets: unit(code, 0), person: 'dwarf', text }],
});

/** A free worker, and the energy for his first task. */
function canMine({ workers }: Merge, { code, stage }: UnitReference): boolean {
  const energy = mirvane.families.getStage(code, stage)?.mineable?.[0]?.energy ?? 0;
  return workers.findFree() !== undefined && mirvane.lives.amount >= energy;
}

/** The lessons of the main island. */
export const MergeTutorials: Readonly<Record<string, MergeLesson>> = {
  dwarf: {
    steps: [{ type: MERGE, targets: unit('dwarf', 0), person: 'dwarf', text: 'Tutorial.dwarf.step1' }],
  },
  wheat_3: {
    replayOnReload: true,
    steps: all({ type: MERGE, person: 'dwarf', controls: ['MenuBarGameLevelItem', 'MenuBarCoinsItem'] }, [
      { type: MERGE, targets: unit('wheat', 0), text: 'Tutorial.wheat_3_tutorial.step1' },
      { type: MERGE, targets: unit('wheat', 1), text: 'Tutorial.wheat_3_tutorial.step2' },
      { type: MERGE, targets: unit('wheat', 2), text: 'Tutorial.wheat_3_tutorial.step3' },
    ]),
  },
  dishes_0: {
    replayOnReload: true,
    steps: all({ person: 'dwarf', controls: 'toolbar' }, [
      { type: SPAWN, targets: unit('wheat', 3), text: 'Tutorial.dishes_0.step1' },
      { type: HARVEST, targets: unit('wheat', 4), allMoves: true, text: 'Tutorial.dishes_0.step2' },
      {
        type: SPAWN,
        targets: unit('dwarf', 1),
        prizes: unit('wands', 0),
        saidByUnit: true,
        text: 'Tutorial.dishes_0.step3',
      },
    ]),
  },
  openfog2: {
    steps: all({ person: 'dwarf', controls: wandsCounter }, [
      {
        type: HARVEST,
        targets: unit('wands', 0),
        allMoves: true,
        saidByUnit: true,
        text: 'Tutorial.dishes_0.step5',
      },
      { type: OPENFOG, targets: 'fog2', noScroll: true, wait: '10 seconds', text: 'Tutorial.dishes_0.step6' },
    ]),
  },
  wood_1: {
    steps: all({ person: 'worker' }, [
      { type: START_MINING, targets: unit('woodsource', 1), text: 'Tutorial.wood_1.step1' },
      {
        type: SPAWN,
        targets: unit('woodsource', 1),
        prizes: unit('wood', 0),
        wait: '15 seconds',
        text: 'Tutorial.wood_1.step2',
      },
      { type: MERGE, targets: unit('wood', 0), text: 'Tutorial.wood_1.step3' },
    ]),
  },
  wood_2: {
    steps: all({ person: 'worker' }, [
      { type: START_MINING, targets: unit('woodsource', 1), text: 'Tutorial.wood_2.step1' },
      { type: SPEED_UP, targets: unit('woodsource', 1), text: 'Tutorial.wood_2.step2' },
      {
        type: SPAWN,
        targets: unit('woodsource', 1),
        prizes: unit('woodchest', 0),
        text: 'Tutorial.wood_2.step3',
      },
      { type: SPAWN, targets: unit('woodchest', 0), text: 'Tutorial.wood_2.step4' },
    ]),
  },
  story_fog_fog4_0: {
    steps: [
      {
        type: MERGE,
        targets: unit('wood', 0),
        minUnits: 5,
        region: 'fog4_0',
        person: 'dwarf',
        text: ['Tutorial.merge5.step1.1', unit('wood', 0), 'Tutorial.merge5.step1.2', unit('wood', 1)],
      },
    ],
  },
  build_wood_2: {
    steps: all({ targets: unit('wood', 2), person: 'worker' }, [
      { type: START_BUILDING, text: 'Tutorial.build_wood_2.step1' },
      { type: SPEED_UP, text: 'Tutorial.build_wood_2.step2' },
    ]),
  },
  woodgenerator_1: {
    filter: (game) => canMine(game, unit('woodgenerator', 0)),
    steps: all({ targets: unit('woodgenerator', 0), person: 'narrator' }, [
      { type: START_MINING, text: 'Tutorial.woodgenerator_1.step1' },
      { type: SPAWN, wait: '15 seconds', text: 'Tutorial.woodgenerator_1.step2' },
    ]),
  },
  story_kraken_0: {
    filter: ({ map, wands }) =>
      map
        .listAvailableUnitsInRegion('monsters')
        .some((monster) => monster.getData().monster === 'kraken' && priceOf(monster.getInfo()) <= wands),
    steps: all({ monster: 'kraken', controls: [wandsCounter, 'KrakenFeastMissionIcon'] }, [
      {
        type: START_MINING,
        targets: unit('kraken', 0),
        person: 'dwarf',
        text: 'Tutorial.kraken_0.step1',
      },
      { type: SPAWN, targets: unit('kraken', 0), prizes: unit('coins', 0), wait: '15 seconds' },
    ]),
  },
  crystal_use: {
    steps: all({ type: MERGE, person: 'dwarf' }, [
      {
        type: MERGE,
        targets: unit('crystal', 2),
        text: [
          'Tutorial.crystal.step1.1',
          unit('crystal', 2),
          'Tutorial.crystal.step1.2',
          unit('crystal', 3),
        ],
      },
      {
        type: MERGE,
        targets: [unit('crystal', 3), unit('woodchest', 1)],
        text: [
          'Tutorial.crystal.step2.1',
          unit('crystal', 3),
          'Tutorial.crystal.step2.2',
          unit('woodchest', 1),
          'Tutorial.crystal.step2.3',
          unit('woodchest', 2),
        ],
      },
    ]),
  },
  story_fruitshop_0: shopLesson('fruitshop', 'Tutorial.story_fruitshop_0.step1'),
  story_resourceshop_0: shopLesson('resourceshop', 'Tutorial.story_resourceshop_0.step1'),
  story_discountshop_0: shopLesson('discountshop', 'Tutorial.story_discountshop_0.step1'),
  salepass: {
    filter: () => mirvane.progress.isMissionRunning(missionTypes.TYPE_SALEPASS),
    steps: [
      {
        type: ENTER_UNITS_SHOP,
        targets: unit('fruitshop', 0),
        person: 'dwarf',
        text: 'Tutorial.salepass.step1',
      },
    ],
  },
};

function priceOf(info: UnitInfo | undefined): number {
  return info?.buttons?.wands?.wands ?? 0;
}
