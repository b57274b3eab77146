/*
 * Turns the type of an event into a fresh logic that can find the move leading to it. The fixed
 * table is asked first, and the logics of journeys only for types that it lacks, so journeys can
 * add types but not replace one. Several events share a class, which is given the game and the
 * options but not the event itself.
 */
import {
  BUY_FREE_UNIT,
  CLICK_UNIT,
  ENTER_UNITS_SHOP,
  EXCHANGE,
  HARVEST,
  MERGE,
  MISSION_TREE_CLOSED,
  OPENCHEST,
  OPENFOG,
  SPAWN,
  SPEED_UP,
  START_BUILDING,
  START_MINING,
} from '../game/events.ts';
import type { Merge } from '../game/Merge.ts';
import { ofJourneys } from '../game/ofJourneys.ts';
import type { AdviceOptions } from './AdviceMove.ts';
import type { MergeAdviceBaseLogic } from './logics/MergeAdviceBaseLogic.ts';
import { MergeAdviceBuildLogic } from './logics/MergeAdviceBuildLogic.ts';
import { MergeAdviceClickLogic } from './logics/MergeAdviceClickLogic.ts';
import { MergeAdviceHarvestLogic } from './logics/MergeAdviceHarvestLogic.ts';
import { MergeAdviceMergeLogic } from './logics/MergeAdviceMergeLogic.ts';
import { MergeAdviceMineLogic } from './logics/MergeAdviceMineLogic.ts';
import { MergeAdviceOpenFogLogic } from './logics/MergeAdviceOpenFogLogic.ts';
import { MergeAdviceSpawnLogic } from './logics/MergeAdviceSpawnLogic.ts';
import { MergeAdviceSpeedupLogic } from './logics/MergeAdviceSpeedupLogic.ts';

/**
 * Each logic has to keep to this constructor, since makeLogic builds them all in the same way.
 */
export type LogicClass = new (game: Merge, options?: AdviceOptions) => MergeAdviceBaseLogic;

/** Who finds the move that leads to an event of the game. */
const LOGICS: Readonly<Record<string, LogicClass>> = {
  [MERGE]: MergeAdviceMergeLogic,
  [SPAWN]: MergeAdviceSpawnLogic,
  [BUY_FREE_UNIT]: MergeAdviceSpawnLogic,
  [EXCHANGE]: MergeAdviceSpawnLogic,
  [HARVEST]: MergeAdviceHarvestLogic,
  [OPENFOG]: MergeAdviceOpenFogLogic,
  [START_MINING]: MergeAdviceMineLogic,
  [SPEED_UP]: MergeAdviceSpeedupLogic,
  [START_BUILDING]: MergeAdviceBuildLogic,
  [CLICK_UNIT]: MergeAdviceClickLogic,
  [OPENCHEST]: MergeAdviceClickLogic,
  [ENTER_UNITS_SHOP]: MergeAdviceClickLogic,
  [MISSION_TREE_CLOSED]: MergeAdviceClickLogic,
};

export function makeLogic(
  game: Merge,
  type: string,
  options?: AdviceOptions,
): MergeAdviceBaseLogic | undefined {
  const Logic = LOGICS[type] ?? ofJourneys.logics?.[type];
  // A type that neither table knows gives undefined instead of throwing, so the caller has to
  // check the answer.
  return Logic && new Logic(game, options);
}
