/*
 * Runs both splitters one after the other and joins the blocks of each line with bars, so that one
 * string shows every cut.
 */
import { expect, it } from 'vitest';
import { splitLineToBlocks, splitTextToLines } from './splitShout.ts';

it.each([
  ['Wow!', ['W|o|w|!']],
  ['Keep it up!', ['K|e|e|p it |u|p|!']],
  ['What a wonderful move!', ['W|h|a|t| |a', 'w|o|n|derful mo|v|e|!']],
  ['Donnerwetternochmal, gut!', ['D|o|n|nerwetternochm|a|l|,', 'g|u|t|!']],
  ['', []],
])('breaks "%s" into what moves by itself', (text, expected) => {
  const lines = splitTextToLines(text);
  expect(lines.map((line) => splitLineToBlocks(line).join('|'))).toEqual(expected);
});
