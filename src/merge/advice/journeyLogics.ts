import { DRAG, FEED_HERO, FIELD_HARVEST, FIELD_PLANT, REFILL } from '../game/events.ts';
import { MergeAdviceDragLogic } from './logics/MergeAdviceDragLogic.ts';
import { MergeAdviceFieldLogic } from './logics/MergeAdviceFieldLogic.ts';
import { MergeAdviceRefillLogic } from './logics/MergeAdviceRefillLogic.ts';
import type { LogicClass } from './makeLogic.ts';

/** Who finds the moves that lead to events of journeys. */
export const journeyLogics: Readonly<Record<string, LogicClass>> = {
  [FEED_HERO]: MergeAdviceDragLogic,
  [DRAG]: MergeAdviceDragLogic,
  [FIELD_PLANT]: MergeAdviceFieldLogic,
  [FIELD_HARVEST]: MergeAdviceFieldLogic,
  [REFILL]: MergeAdviceRefillLogic,
};
