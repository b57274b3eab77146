/*
 * Checks that for each terrain name the drawn sets hold both green pictures and every land frame,
 * under ids such as "green_ground_1_" plus the name; the result lists what is absent.
 */
import { expect, test } from 'vitest';
import { TERRAINS } from '../../src/map2d/terrains.ts';
import { LAND_FRAMES } from '../../src/map2d/view/frameNames.ts';
import { sets as tiles } from '../drawings/terrain/boards.ts';

test('every kind of ground has every picture of which land is made', () => {
  const drawn = new Set(tiles.flatMap(({ frames }) => Object.keys(frames ?? {})));
  const wanted = ['green_ground_1', 'green_ground_2', ...LAND_FRAMES];
  const needed = Object.values(TERRAINS).flatMap((name) => wanted.map((frame) => `${frame}_${name}`));
  expect(needed.filter((frame) => !drawn.has(frame))).toEqual([]);
});
