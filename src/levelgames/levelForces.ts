import type { ForceConfig } from '../features/hud/forces/forcesTable.ts';

/** What is pointed out to players of levels. The numbers are of one row with those of the other forces. */
export const LEVEL_FORCES = {
  FREE_WILDCARD: { id: 1, text: 'WildCardTutorialMessage' },
  FREE_UNDO: { id: 2, text: 'UndoTutorialMessage' },
  FREE_HINT: { id: 3, text: 'hintTutorialMessage' },
  FIRST_BOOSTERS_BEFORE: { id: 4, text: 'FirstBoostersBefore.force', position: 'bottom' },
  SECOND_BOOSTERS_BEFORE: { id: 5, text: 'SecondBoostersBefore.force', position: 'bottom' },
  THIRD_BOOSTERS_BEFORE: { id: 6, text: 'ThirdBoostersBefore.force', position: 'bottom' },
  FREE_ADD_MOVES: { id: 7, text: 'AddMovesTutorialMessage', finger: { y: 50 } },
  FREE_PAINT: { id: 8, text: 'Paint.force' },
  DAILY_CUP: { id: 18, text: 'Cups.daily.force' },
  LANTERN: { id: 20, text: 'LanternWindow.force' },
  FREE_SHUFFLE: { id: 29, text: 'ShuffleBooster.force' },
  FREE_RETURN: { id: 50, text: 'ReturnBooster.force' },
  FREE_PROLONGATION: { id: 51, text: 'Prolongation.force', finger: { useForceTarget: true } },
} as const satisfies Record<string, ForceConfig>;
