import { expect, it } from 'vitest';
import { SpriteFrame } from '../../src/engine/frames.ts';
import { Texture } from '../../src/engine/textures.ts';
import { findShape } from './shapes.ts';

it('tells the game where a picture is opaque', () => {
  const [width, height] = [100, 60];
  const data = Buffer.alloc(width * height * 4);
  // A hill that rises to the right, with a shadow over the whole picture.
  for (let y = 0; y < height; y++)
    for (let x = 0; x < width; x++)
      data[(y * width + x) * 4 + 3] = (height - y) / height < x / width ? 255 : 40;
  const shape = findShape({ data, width, height });
  const rect = { x: 7, y: 9, width, height };
  // It stands in the upper right of a larger one.
  const options = { shape, originalSize: { width: 200, height: 100 }, offset: { x: 50, y: 20 } };
  const frame = new SpriteFrame('hill', new Texture('', null, 512, 512), rect, options);
  const isOpaque = (x: number, y: number) => frame.isOpaqueAt({ x: 100 + x, y: 40 + y });
  expect([isOpaque(95, 5), isOpaque(95, 45), isOpaque(50, 5)]).toEqual([true, true, true]);
  expect([isOpaque(5, 55), isOpaque(50, 50), isOpaque(-5, 5), isOpaque(105, 5), isOpaque(95, -5)]).toEqual(
    Array(5).fill(false),
  );
});
