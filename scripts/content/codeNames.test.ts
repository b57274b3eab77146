/*
 * Runs keysIn and linksIn on small pieces of code and compares the names they find, order
 * included.
 */
import { expect, it } from 'vitest';
import { keysIn, linksIn } from './codeNames.ts';

// In the second case the dotted key comes first, though it stands last in the code, because keysIn
// goes pattern by pattern.
it.each([
  ["title: 'ReloadWindow.Title'", ['ReloadWindow.Title']],
  ["['%% SignIn', '@@ 1200', 'UnitsShop.reset$$']", ['UnitsShop.reset', 'SignIn']],
  ["text: textKey('Claim'), name: 'Claim'", ['Claim']],
  ["Messages.get<string[]>('done')", ['done']],
  ["import './Node.ts'; meta.displayIfFree({ focus: 'Plot.start', file: 'a.Png' })", []],
])('finds the keys of texts in %s', (code, expected) => {
  expect(keysIn(code).map(({ key }) => key)).toEqual(expected);
});

it.each([
  ["frame('buttons', 'button_png')", ['button_png']],
  ["json('merge', isSale ? 'sale' : 'build')", ['sale', 'build']],
  ["frame(\n  'merge',\n  kind === 'a' ? 'b' : isNew ? 'c' : 'd',\n)", ['b', 'c', 'd']],
  ["frame('merge', name); frame('sidebar', isNew ? 'new' : 'old')", ['new', 'old']],
  ["url('merge', nameOf(size)), on ? 'x' : 'y'", []],
])('finds the assets in %s', (code, expected) => {
  // Keeps only the last word of a link, which is the asset's id here.
  expect(linksIn(code).map(({ link }) => link.replace(/^.*\W(\w+)$/, '$1'))).toEqual(expected);
});
