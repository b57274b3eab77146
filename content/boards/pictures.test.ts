import { expect, test } from 'vitest';
import { TERRAINS } from '../../src/map2d/terrains.ts';
import { TERRAIN_FRAMES } from '../../src/map2d/view/frameNames.ts';
import { sets as tiles } from '../drawings/terrain/boards.ts';

test('every kind of ground has every picture that a coast can need', () => {
  const drawn = new Set(tiles.flatMap(({ frames }) => Object.keys(frames ?? {})));
  const needed = Object.values(TERRAINS).flatMap((name) => TERRAIN_FRAMES.map((frame) => `${frame}_${name}`));
  expect(needed.filter((frame) => !drawn.has(frame))).toEqual([]);
});
