/** When scheduled features have their turn. An entry names all moments that suit it. */
export const STARTUP = 1;
/** The player comes back to the game. */
export const ONSHOW = 2;
export const INTERMEDIATE = 4;
export const AFTER_GAME_FINISH = 16;
/** Nothing else runs: on the main board, on a level, or anywhere else. */
export const FREE_FOCUS_MAIN = 32;
export const FREE_FOCUS_GAME = 64;
export const FREE_FOCUS_OTHER = 128;

export const ONSHOW_OR_STARTUP = STARTUP | ONSHOW;
export const INTERMEDIATE_OR_AFTER_FINISH = INTERMEDIATE | AFTER_GAME_FINISH;
export const FREE_FOCUS = FREE_FOCUS_MAIN | FREE_FOCUS_GAME | FREE_FOCUS_OTHER;
