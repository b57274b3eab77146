import { mirvane } from '../../mirvane.ts';

const LONG_WORD = 7;

/** For games with words: the player has found one. */
export function processDiscoverWord(word: string): void {
  const { dailyTasks } = mirvane;
  const letters = [...word.toLowerCase()];
  for (const letter of new Set(letters)) dailyTasks.addProgress('GUESS_WORDS_WITH_LETTER', 1, { letter });
  if (letters.length >= LONG_WORD) dailyTasks.addProgress('GUESS_LONG_WORDS');
}

/** For games with cards: the player has opened one. */
export function processOpenCard({ rank, suit }: { rank: string; suit: string }): void {
  const { config, dailyTasks } = mirvane;
  if (config.type !== 'solitaire') return;
  dailyTasks.addProgress('COLLECT_CARDS_BY_VALUE', 1, { cardValue: rank });
  dailyTasks.addProgress('COLLECT_CARDS_BY_SUIT', 1, { cardSuit: suit });
}
