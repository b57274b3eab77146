import { typefaces } from './typefaces.ts';

const RIGHT_TO_LEFT = /[\u0590-\u08ff\ufb1d-\ufdff\ufe70-\ufeff]/;
const OTHER_LETTERS = /(?![\u0590-\u08ff\ufb1d-\ufdff\ufe70-\ufeff])\p{L}/u;
const LANGUAGE = /^ar/;

/**
 * Whether a text is read from the right. In such a language each text that has one of its letters is, whatever names
 * it begins with; elsewhere it takes a text of nothing else, such as a player's name.
 */
export function isRightToLeft(text: string): boolean {
  return RIGHT_TO_LEFT.test(text) && (LANGUAGE.test(typefaces.language) || !OTHER_LETTERS.test(text));
}

/** What stands beside the words of a row, in the order in which it is read. */
export const inReadingOrder = <T>(parts: readonly T[], words: string): T[] =>
  isRightToLeft(words) ? [...parts].reverse() : [...parts];
