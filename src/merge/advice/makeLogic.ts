import {
  BUY_FREE_UNIT,
  CLICK_UNIT,
  DRAG,
  ENTER_UNITS_SHOP,
  EXCHANGE,
  FEED_HERO,
  FIELD_HARVEST,
  FIELD_PLANT,
  HARVEST,
  MERGE,
  MISSION_TREE_CLOSED,
  OPENCHEST,
  OPENFOG,
  REFILL,
  SPAWN,
  SPEED_UP,
  START_BUILDING,
  START_MINING,
} from '../game/events.ts';
import type { Merge } from '../game/Merge.ts';
import type { AdviceOptions } from './AdviceMove.ts';
import type { MergeAdviceBaseLogic } from './logics/MergeAdviceBaseLogic.ts';
import { MergeAdviceBuildLogic } from './logics/MergeAdviceBuildLogic.ts';
import { MergeAdviceClickLogic } from './logics/MergeAdviceClickLogic.ts';
import { MergeAdviceDragLogic } from './logics/MergeAdviceDragLogic.ts';
import { MergeAdviceFieldLogic } from './logics/MergeAdviceFieldLogic.ts';
import { MergeAdviceHarvestLogic } from './logics/MergeAdviceHarvestLogic.ts';
import { MergeAdviceMergeLogic } from './logics/MergeAdviceMergeLogic.ts';
import { MergeAdviceMineLogic } from './logics/MergeAdviceMineLogic.ts';
import { MergeAdviceOpenFogLogic } from './logics/MergeAdviceOpenFogLogic.ts';
import { MergeAdviceRefillLogic } from './logics/MergeAdviceRefillLogic.ts';
import { MergeAdviceSpawnLogic } from './logics/MergeAdviceSpawnLogic.ts';
import { MergeAdviceSpeedupLogic } from './logics/MergeAdviceSpeedupLogic.ts';

type LogicClass = new (game: Merge, options?: AdviceOptions) => MergeAdviceBaseLogic;

/** Who finds the move that leads to an event of the game. */
const LOGICS: Readonly<Record<string, LogicClass>> = {
  [MERGE]: MergeAdviceMergeLogic,
  [SPAWN]: MergeAdviceSpawnLogic,
  [BUY_FREE_UNIT]: MergeAdviceSpawnLogic,
  [EXCHANGE]: MergeAdviceSpawnLogic,
  [REFILL]: MergeAdviceRefillLogic,
  [HARVEST]: MergeAdviceHarvestLogic,
  [OPENFOG]: MergeAdviceOpenFogLogic,
  [START_MINING]: MergeAdviceMineLogic,
  [SPEED_UP]: MergeAdviceSpeedupLogic,
  [START_BUILDING]: MergeAdviceBuildLogic,
  [CLICK_UNIT]: MergeAdviceClickLogic,
  [OPENCHEST]: MergeAdviceClickLogic,
  [ENTER_UNITS_SHOP]: MergeAdviceClickLogic,
  [MISSION_TREE_CLOSED]: MergeAdviceClickLogic,
  [FEED_HERO]: MergeAdviceDragLogic,
  [DRAG]: MergeAdviceDragLogic,
  [FIELD_PLANT]: MergeAdviceFieldLogic,
  [FIELD_HARVEST]: MergeAdviceFieldLogic,
};

export function makeLogic(
  game: Merge,
  type: string,
  options?: AdviceOptions,
): MergeAdviceBaseLogic | undefined {
  const Logic = LOGICS[type];
  return Logic && new Logic(game, options);
}
