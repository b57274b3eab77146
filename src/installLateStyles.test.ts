/*
 * Checks the split of styles into early and late tables. One test installs everything at two
 * scales and compares each number, the other searches the start files for names of tables that
 * come late.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, it, vi } from 'vitest';
import { src, startFiles } from '../test/startFiles.ts';
import { needUpdateSizes } from './boot/base/scaling.ts';
import { styles } from './boot/base/styles.ts';
import { installLateStyles } from './installLateStyles.ts';
import { installStyles } from './installStyles.ts';

/** All numbers by their places. */
function listLengths(table: object, place = '', seen = new Set<object>()): [string, number][] {
  // A table reachable by two ways is listed once, under the first place found, which also ends
  // cycles.
  if (seen.has(table)) return [];
  seen.add(table);
  return Object.entries(table).flatMap(([key, value]): [string, number][] => {
    if (typeof value === 'number') return [[`${place}.${key}`, value]];
    const isOpen =
      typeof value === 'object' && value !== null && !('r' in value) && needUpdateSizes(key, value);
    return isOpen ? listLengths(value, `${place}.${key}`, seen) : [];
  });
}

it('scales each length once, whether it comes with the start or late', async () => {
  const read = async (factor: number) => {
    // Styles and the flag in `installLateStyles` live in modules, so each factor needs fresh
    // copies; hence the imports inside.
    vi.resetModules();
    const { mirvane } = await import('./mirvane.ts');
    mirvane.config = { name: 'brastow' } as typeof mirvane.config;
    const { styles } = await import('./boot/base/styles.ts');
    (await import('./installStyles.ts')).installStyles('horizontal');
    const { updateSizes } = await import('./boot/base/scaling.ts');
    // Scaling comes between the early tables and the late ones, which must then arrive already
    // scaled.
    updateSizes(factor, styles, []);
    (await import('./installLateStyles.ts')).installLateStyles();
    (await import('./features/clans/windows/styles.ts')).installClanStyles();
    (await import('./levelgames/styles.ts')).installLevelGameStyles();
    return new Map(listLengths(styles));
  };
  const [plain, double] = [await read(1), await read(2)];
  const wrong = [...plain].filter(([place, length]) => {
    const key = place.split('.').at(-1)!;
    // Under a numeric key, as in a list, a number must stay the same at both factors.
    const isLength = needUpdateSizes(key, length) && !/^\d+$/.test(key);
    return double.get(place) !== (isLength ? 2 : 1) * length;
  });
  expect(wrong).toEqual([]);
  // Guards against passing because hardly anything was listed.
  expect(plain.size).toBeGreaterThan(1000);
});

it('leaves no table for later that the start reads', () => {
  installStyles();
  // Taken before the late install, since late tables are told by the difference.
  const early = new Set(Object.keys(styles));
  installLateStyles();
  const late = Object.keys(styles).filter((name) => !early.has(name));
  const wrong = startFiles.flatMap((file) => {
    const text = readFileSync(join(src, file), 'utf8');
    return late
      .filter((name) => new RegExp(`styles\\.${name}\\b`).test(text))
      .map((name) => `${file}: ${name}`);
  });
  expect(wrong).toEqual([]);
});
