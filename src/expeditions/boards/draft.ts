import type { Board } from './Board.ts';
import { main } from './main.ts';

/** Stands in for what nobody has written yet. Without it, the types name what a record lacks. */
export const draft: Board = {
  ...main,
  isDraft: true,
  telly: [],
  shops: [],
  sale: [],
  lesson: undefined,
  lessons: {},
  quests: undefined,
};
