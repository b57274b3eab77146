/*
 * Pins how numbers, texts and flags are converted from stored values, and when the callback
 * reports a field: unusable content does so, absent content or empty text does not.
 */
import { expect, it, vi } from 'vitest';
import { RecordFields } from './RecordFields.ts';

it.each([
  // kind, stored, read; without a third value the record's text is worth keeping
  ['number', 15, 15],
  ['number', '15', 15],
  ['number', '-2.5', -2.5],
  ['number', '15 gold'],
  ['number', ''],
  ['number', [15]],
  ['text', 'a', 'a'],
  ['text', 5, '5'],
  ['text', { id: 5 }],
  ['flag', false, false],
  ['flag', 0, false],
  ['flag', 'off'],
] as const)('reads a %s from %j', (kind, stored, ...expected) => {
  const onUnusable = vi.fn();
  expect(new RecordFields({ field: stored }, onUnusable)[kind]('field')).toBe(expected[0]);
  // A row without a third value leaves `expected` empty, so the result must be undefined and the
  // callback must run exactly once.
  expect(onUnusable).toHaveBeenCalledTimes(expected.length === 0 ? 1 : 0);
});

it('takes what is missing or empty for no value', () => {
  const onUnusable = vi.fn();
  // Null counts as missing before any conversion; the empty text converts well and is dropped only
  // afterwards.
  const fields = new RecordFields({ empty: '', none: null }, onUnusable);
  expect([fields.text('empty'), fields.number('none'), fields.flag('missing')]).toEqual([
    undefined,
    undefined,
    undefined,
  ]);
  expect(onUnusable).not.toHaveBeenCalled();
});
