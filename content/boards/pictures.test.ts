import { expect, test } from 'vitest';
import { TERRAINS } from '../../src/map2d/terrains.ts';
import { TERRAIN_FRAMES } from '../../src/map2d/view/frameNames.ts';
import { sets as land } from '../drawings/decorations/land.ts';
import { sets as sea } from '../drawings/decorations/sea.ts';
import { sets as tiles } from '../drawings/terrain/tiles.ts';
import { sets as moving } from '../skeletons/decorations.ts';
import { boards } from './main.ts';

test('every kind of ground has every picture that a coast can need', () => {
  const drawn = new Set(tiles.flatMap(({ frames }) => Object.keys(frames ?? {})));
  const needed = Object.values(TERRAINS).flatMap((name) => TERRAIN_FRAMES.map((frame) => `${frame}_${name}`));
  expect(needed.filter((frame) => !drawn.has(frame))).toEqual([]);
});

test('every ornament on the boards is drawn', () => {
  const drawn = new Set([...land, ...sea, ...moving].map(({ bundle }) => bundle));
  const placed = new Set(
    boards.flatMap(({ decorations }) => decorations.map(({ code }) => `decorator_${code}`)),
  );
  expect([...placed].filter((code) => !drawn.has(code))).toEqual([]);
});
