/*
 * Checks reading direction and font fallbacks under the language set on the shared `typefaces`
 * object, which keeps its state from test to test until the hook resets the language.
 */
import { afterEach, expect, it } from 'vitest';
import { isRightToLeft } from './direction.ts';
import { typefaces } from './typefaces.ts';

afterEach(() => typefaces.setLanguage('en'));

it.each([
  ['ar', 'Zelvora مرحبا', true],
  ['ar', '$$ 50 مرحبا', true],
  ['ar', 'Zelvora', false],
  ['ar', '0 / 30', false],
  ['en', 'محمد 5', true],
  ['en', 'محمد sends you a gift', false],
])('reads in %s "%s" from the right: %s', (language, text, isToLeft) => {
  typefaces.setLanguage(language);
  expect(isRightToLeft(text)).toBe(isToLeft);
});

it('writes each language with its own letters, there and back again', () => {
  for (const family of ['round', 'letters_ja', 'letters_zh']) typefaces.add(family);
  // The second 'ja' would get the list remembered for 'zh' if a change of language did not clear
  // it.
  const lists = ['ja', 'zh', 'ja', 'en'].map((language) => {
    typefaces.setLanguage(language);
    return typefaces.withOthers('round');
  });
  expect(lists).toEqual([
    "'round', 'letters_ja', sans-serif",
    "'round', 'letters_zh', sans-serif",
    "'round', 'letters_ja', sans-serif",
    "'round', sans-serif",
  ]);
});
