import { expect, it } from 'vitest';
import { useServices } from '../../../../test/services.ts';
import type { Settings } from '../../core/Settings.ts';
import { localizePercent } from './formatPercent.ts';

it.each([
  ['en', '-75%', '-75%'],
  ['tr', '-75%', '-%75'],
  ['tr', '+50%', '+%50'],
  ['de', '200%', '200\u00a0%'],
  // The marks keep the plus before the number in a line that is read from the right.
  ['ar', '+50%', '\u200e+50\u200e%\u200e'],
  ['ar', '+250', '+250'],
])('writes in %s "%s" as "%s"', (language, text, written) => {
  useServices('zelvora', { settings: { language } as Settings });
  expect(localizePercent(text)).toBe(written);
});
