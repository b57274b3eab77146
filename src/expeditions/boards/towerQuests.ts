/*
 * Defines the quests and lessons of both tower boards. Small builders make the entries that follow
 * a pattern, and the rest spread such an entry and add a tutorial or their own rule for the end. A
 * quest names its lesson by key, so the names under tutorial and finishTutorial must match keys in
 * the lesson tables further down. Units are given throughout as a family code and a stage.
 */
import {
  BUILD,
  CLICK_UNIT,
  EXCHANGE,
  MERGE,
  MINE,
  OPEN_UNIT,
  SPAWN,
  START_MINING,
} from '../../merge/game/events.ts';
import type { Merge } from '../../merge/game/Merge.ts';
import type { MergeLesson } from '../../merge/lessons/MergeTutorials.ts';
import type { QuestEntry, QuestTable } from '../../merge/quests/QuestEntry.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';

const unit = (code: string, stage: number): UnitReference => ({ code, stage });

/**
 * The trigger is the unit that brings the quest up, the goal the one that the event of the given
 * type has to concern.
 */
const quest = (trigger: UnitReference, type: string, goal: UnitReference): QuestEntry => ({
  trigger: { unit: trigger },
  quest: { type, unit: goal },
});

/** Whether one stands on the board, or comes from under the fog. */
const hasAny = ({ map, fogs }: Merge, wanted: UnitReference): boolean =>
  map.listAvailableUnits(wanted).length > 0 ||
  fogs.listFakeUnits(wanted).some(({ x, y }) => map.getFog(x, y));

/** Begins with the first piece of the family, and ends with its best. */
const best = (...codes: string[]): QuestTable =>
  Object.fromEntries(codes.map((code) => [`${code}_3`, quest(unit(code, 0), BUILD, unit(code, 3))]));

/** From one stage of the heroine or the hero to the next; the way to the last one begins early. */
const rise = (hero: string, early: UnitReference): QuestTable => ({
  [`${hero}_1`]: quest(unit(hero, 0), SPAWN, unit(hero, 1)),
  ...Object.fromEntries(
    [2, 3, 4, 5, 6].map((stage) => [
      `${hero}_${stage}`,
      quest(unit(hero, stage - 1), BUILD, unit(hero, stage)),
    ]),
  ),
  [`${hero}_7`]: quest(early, BUILD, unit(hero, 7)),
});

/**
 * The doll has an entry of its own instead of a place in best, since it starts with the prince and
 * carries two lessons. For the other families best makes keys such as rpcandle_3, from stage 0 to
 * stage 3. The last quest of rprapunzel, to stage 7, already starts with the first doll.
 */
export const gardenQuests: QuestTable = {
  rpdoll_3: {
    ...quest(unit('rpprince', 0), SPAWN, unit('rpdoll', 3)),
    tutorial: 'rapunzel_dollsource',
    finishTutorial: 'rapunzel_customer',
  },
  ...best('rpperfume', 'rpcandle', 'rpjewelry', 'rpcomb', 'rpchameleon', 'rpdress', 'rpanimals'),
  ...rise('rprapunzel', unit('rpdoll', 0)),
};

/**
 * The chopping quest ends by the state of the board, not by a count: as long as hasAny finds a
 * source, even one still under fog, it stays open. For rpprincehero the early unit is his own
 * stage 0, so the quests for stage 1 and for stage 7 begin together.
 */
export const towerQuests: QuestTable = {
  rprapunzel_7_2: {
    ...quest(unit('rprapuncust', 0), SPAWN, unit('rprapuncust', 1)),
    tutorial: 'rapunzel2_doll',
  },
  rapunzel2_chop: {
    ...quest(unit('rprapuncust', 1), MINE, unit('rpdollsource', 0)),
    // Nothing makes new ones.
    dynamic: { finished: (game) => !hasAny(game, unit('rpdollsource', 0)) },
  },
  rptelescope_open: quest(unit('rprapuncust', 1), OPEN_UNIT, unit('rptelescope', 0)),
  rpcentaur_0_2: {
    ...quest(unit('rpcentaur', 0), OPEN_UNIT, unit('rptrolley', 0)),
    dynamic: { getIcon: () => unit('rptrolley', 0) },
  },
  ...rise('rpprincehero', unit('rpprincehero', 0)),
};

/**
 * Shared by the mining steps of both boards. The steps that wait for the result name the same unit
 * without mined.
 */
const source = { ...unit('rpdollsource', 0), mined: 0 };

/**
 * Each key is a name used by the rpdoll_3 quest above; renaming one here means renaming it there.
 */
export const gardenLessons: Readonly<Record<string, MergeLesson>> = {
  rapunzel_dollsource: {
    steps: [
      { type: START_MINING, targets: source, text: 'Tutorial.rapunzel.step1' },
      { type: SPAWN, targets: unit('rpdollsource', 0), wait: '10 seconds', text: 'Tutorial.rapunzel.step2' },
    ],
  },
  rapunzel_customer: {
    steps: [
      { type: CLICK_UNIT, targets: unit('rpprince', 0), text: 'Tutorial.rapunzel.step3' },
      { type: EXCHANGE, targets: unit('rpprince', 0) },
    ],
  },
};

/** The trunks behind which somebody sleeps. */
const voices = [
  { x: 9, y: 34 },
  { x: 11, y: 38 },
];

/**
 * Mining and waiting come twice, as there are two trunks, and both times the same two cells are
 * allowed. The cells are places on the map of this board and have to move with the trunks. At the
 * end two of rprapuncust at stage 0 are merged, while the quest that carries this lesson waits for
 * stage 1.
 */
export const towerLessons: Readonly<Record<string, MergeLesson>> = {
  rapunzel2_doll: {
    steps: [
      { type: START_MINING, targets: source, cells: voices, text: 'Tutorial.rapunzel2.step1' },
      { type: SPAWN, targets: unit('rpdollsource', 0), wait: '10 seconds', text: 'Tutorial.rapunzel2.step2' },
      { type: START_MINING, targets: source, cells: voices, text: 'Tutorial.rapunzel2.step3' },
      { type: SPAWN, targets: unit('rpdollsource', 0), wait: '10 seconds', text: 'Tutorial.rapunzel2.step4' },
      {
        ...{ type: MERGE, targets: unit('rprapuncust', 0), person: 'dwarf', wait: '6 seconds' },
        text: 'Tutorial.rapunzel2.step5',
      },
    ],
  },
};
