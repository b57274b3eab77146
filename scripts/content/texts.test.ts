/*
 * Pins down the complaints about a translation held against its English text, and then which
 * English keys count as untranslated.
 */
import { expect, it } from 'vitest';
import { compareTexts, listUntranslated } from './sources/texts.ts';

// Whole lists are compared, so order counts: a blank text is first empty, then short of its
// placeholder. The letters allowed depend on the language: を passes in ja and fails in de.
it.each([
  ['fr', 'Ouvrir %{name}\u00a0?', []],
  ['fr', '  ', ['is empty', 'has the placeholders "", the English one "%{name}"']],
  ['fr', 'Ouvrir %{nom} ?', ['has the placeholders "%{nom}", the English one "%{name}"']],
  ['de', '%{name} -- öffnen?', ['has "--", which is shown as a picture']],
  ['fr', 'Ouvrir %{name}\u202f?', ['has letters that no typeface has: "\u202f" (U+202F)']],
  ['ja', '%{name}を開けますか？', []],
  [
    'de',
    '%{name}を開けますか？',
    [expect.stringContaining('has letters that no typeface has: "を" (U+3092)')],
  ],
])('looks at a text in %s beside the English one: %s', (language, text, complaints) => {
  expect(compareTexts(language, text, 'Open %{name}?')).toEqual(complaints);
});

it('misses a text that players read, and no other', () => {
  const text = (more = {}) => ({ text: 'Open', from: 'en', ...more });
  // Open is translated, Level belongs to level_game and Farm is onlyEnglish, which leaves Close.
  const english = new Map([
    ['Open', text()],
    ['Close', text()],
    ['Level', text({ bundle: 'level_game' })],
    ['Farm', text({ onlyEnglish: true })],
  ]);
  expect(listUntranslated(new Map([['Open', 'Öffnen']]), english)).toEqual(['Close']);
});
