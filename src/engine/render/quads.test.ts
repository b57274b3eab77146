/*
 * Checks the meshes of stretched and tiled frames by the distinct edges of their quads along one
 * axis, using a trimmed frame so that the missing margins count too.
 */
import { expect, it } from 'vitest';
import { SpriteFrame } from '../frames.ts';
import { Texture } from '../textures.ts';
import { nineSliceQuads, tiledQuads } from './quads.ts';

/** 30 × 30 untrimmed; 2 empty columns on the left and 4 empty rows at the bottom are cut off. */
const frame = new SpriteFrame(
  'panel',
  new Texture('atlas', null, 64, 64),
  { x: 0, y: 0, width: 28, height: 26 },
  { originalSize: { width: 30, height: 30 }, offset: { x: 1, y: 2 } },
);

function edges(positions: Float32Array, axis: 0 | 1): number[] {
  const values = [...positions].filter((_, i) => i % 2 === axis);
  return [...new Set(values)].sort((a, b) => a - b);
}

it('stretches only the middle of a nine-slice, also of a trimmed one', () => {
  const center = { x: 10, y: 14, width: 10, height: 2 };
  const { positions } = nineSliceQuads(frame, center, { width: 100, height: 60 });
  expect(edges(positions, 0)).toEqual([2, 10, 90, 100]);
  expect(edges(positions, 1)).toEqual([4, 14, 46, 60]);
});

it('shrinks borders that have no room', () => {
  const center = { x: 14, y: 14, width: 2, height: 2 };
  const { positions } = nineSliceQuads(frame, center, { width: 14, height: 60 });
  // The borders need 28 but have 14, so they shrink by half: the trimmed edge 2 goes to 1, and
  // both centre cuts fall on 7.
  expect(edges(positions, 0)).toEqual([1, 7, 14]);
});

it('tiles from the upper left and cuts the last tiles off', () => {
  const { positions } = tiledQuads(frame, { width: 40, height: 40 });
  expect(edges(positions, 0)).toEqual([2, 30, 32, 40]);
  // Rows start at the top: the first spans 14 to 40 above its 4 empty rows, the second keeps only
  // its upper 10.
  expect(edges(positions, 1)).toEqual([0, 10, 14, 40]);
});
