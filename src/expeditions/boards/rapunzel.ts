import type { Board } from './Board.ts';
import { draft } from './draft.ts';

export const board: Board = { ...draft };
