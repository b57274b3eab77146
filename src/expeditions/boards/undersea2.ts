import type { Board } from './Board.ts';
import { board as undersea } from './undersea.ts';

export const board: Board = { ...undersea };
