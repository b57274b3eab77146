import { expect, it } from 'vitest';
import { keysIn } from './codeNames.ts';

it.each([
  ["title: 'ReloadWindow.Title'", ['ReloadWindow.Title']],
  ["['%% SignIn', '@@ 1200', 'UnitsShop.reset$$']", ['UnitsShop.reset', 'SignIn']],
  ["text: textKey('Claim'), name: 'Claim'", ['Claim']],
  ["Messages.get<string[]>('done')", ['done']],
  ["import './Node.ts'; meta.displayIfFree({ focus: 'Plot.start', file: 'a.Png' })", []],
])('finds the keys of texts in %s', (code, expected) => {
  expect(keysIn(code).map(({ key }) => key)).toEqual(expected);
});
