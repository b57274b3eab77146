/*
 * Holds checkRecord to its exact messages: a table of records is checked against one small map
 * whose fog names two blocks, and the whole list has to match, order included.
 */
import { expect, it } from 'vitest';
import type { BoardSource } from '../../content/boards/BoardSource.ts';
import type { Board } from '../../src/expeditions/boards/Board.ts';
import { draft } from '../../src/expeditions/boards/draft.ts';
import { main } from '../../src/expeditions/boards/main.ts';
import { checkRecord } from './boardRecords.ts';

/**
 * checkRecord reads only the page and the legend of the fog, so the cast spares the rest of a
 * source.
 */
const map = { page: 'xmas', fog: { legend: { a: 'fog0', b: 'fog1' }, text: '' } } as unknown as BoardSource;
const block = (id: number) => ({ id, price: 0 });
/**
 * The keys themselves have to be gone: a field that is present but undefined would not count as
 * missing.
 */
const { ruins: _ruins, tanks: _tanks, ...incomplete } = main;

it.each<[string, Partial<Board>, string[]]>([
  ['nothing in a whole record', main, []],
  ['the fields that are missing', incomplete, ['the record of xmas has no ruins, tanks of its own']],
  [
    'a draft with its own fog',
    { ...draft, fog: { fog0: block(0) } },
    [expect.stringMatching(/^the record of xmas has no (?!.*fog).*telly.* of its own$/)],
  ],
  [
    'fog that the record does not know',
    { ...main, fog: { fog0: block(0) } },
    ['the record of xmas has no block fog1, which would lie open'],
  ],
  [
    'numbers that the stored record cannot keep apart',
    { ...main, fog: { fog0: block(3), fog1: block(3), fog2: block(104) } },
    ['fog0 and fog1 have the same id', 'the id of fog2 is 104; there is room up to 103'],
  ],
])('names %s', (_, record, expected) => {
  expect(checkRecord(map, record as Board)).toEqual(expected);
});
