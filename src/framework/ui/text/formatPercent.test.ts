import { expect, it } from 'vitest';
import { useServices } from '../../../../test/services.ts';
import type { Settings } from '../../core/Settings.ts';
import { localizePercent } from './formatPercent.ts';

const MARKS = /\u200e/g;

it.each([
  ['en', '-75%', '-75%'],
  ['tr', '-75%', '-%75'],
  ['tr', '+50%', '+%50'],
  ['de', '200%', '200\u00a0%'],
  ['ar', '+50%', '+50%'],
  ['ar', '+250', '+250'],
])('writes in %s "%s" as "%s"', (language, text, written) => {
  useServices('zelvora', { settings: { language } as Settings });
  expect(localizePercent(text).replace(MARKS, '')).toBe(written);
});
