import type { Board } from './Board.ts';
import { board as dragonia } from './dragonia.ts';

export const board: Board = { ...dragonia };
