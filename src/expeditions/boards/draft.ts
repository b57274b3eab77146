import type { Board } from './Board.ts';
import { main } from './main.ts';

/** Stands in for what nobody has written yet. Without it, the types name what a record lacks. */
export const draft: Board = {
  isDraft: true,
  fog: main.fog,
  telly: [],
  ruins: main.ruins,
};
