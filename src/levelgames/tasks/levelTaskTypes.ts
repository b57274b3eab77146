/** The daily tasks of games that are played in levels, by their permanent numbers. */
export const levelTaskTypes = {
  PASS_LEVEL: 4,
  USE_MULTI_COLOR_CELL: 8,
  USE_BOOSTER: 9,
  COLLECT_COLOR_CELLS: 10,
  GUESS_WORDS_WITH_LETTER: 16,
  COLLECT_HERO_CELLS: 24,
  COLLECT_CARDS_BY_VALUE: 25,
  COLLECT_CARDS_BY_SUIT: 26,
  PASS_DAILY_CUP_LEVEL: 45,
  PASS_LEVEL_HARD: 46,
  GUESS_LONG_WORDS: 47,
  GET_FULL_COMBO: 48,
  USE_BOOSTER_BEFORE: 49,
  PASS_KNOCKOUT: 50,
  PLAY_MINI_GAME: 51,
} as const;

export type LevelTaskTypes = typeof levelTaskTypes;
