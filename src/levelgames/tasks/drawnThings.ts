import { Random } from '../../framework/core/Random.ts';
import { mirvane } from '../../mirvane.ts';

interface Subject {
  /** Where the task keeps it. */
  what: 'color' | 'cardValue' | 'cardSuit';
  choice: readonly string[];
  /** Its place in the title. */
  name: string;
}

const CELL_COLORS = ['a', 'b', 'd'];

/** What tasks can be about, by their types. */
export const subjects = {
  10: { what: 'color', choice: CELL_COLORS, name: 'color' },
  24: { what: 'color', choice: CELL_COLORS, name: 'heroes' },
  25: { what: 'cardValue', choice: ['j', 'q', 'k', 'a'], name: 'cards' },
  26: { what: 'cardSuit', choice: ['hearts', 'diamonds', 'clubs', 'spades'], name: 'cards' },
} satisfies Record<number, Subject>;

interface Letters {
  /** They are in many words. */
  easy: readonly string[];
  hard: readonly string[];
}

const LATIN: Letters = { easy: ['e', 'o', 'a'], hard: ['p', 'c', 't'] };
const LETTERS: Partial<Record<string, Letters>> = {
  ru: { easy: ['е', 'о', 'а'], hard: ['п', 'с', 'т'] },
  ja: { easy: ['あ', 'か', 'ち'], hard: ['は', 'ラ', 'わ'] },
};

export const drawLetter = (kind: keyof Letters): string =>
  Random.choose((LETTERS[mirvane.settings.language] ?? LATIN)[kind])!;
