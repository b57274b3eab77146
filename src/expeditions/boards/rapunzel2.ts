import type { Board } from './Board.ts';
import { board as rapunzel } from './rapunzel.ts';

export const board: Board = { ...rapunzel };
