import { SHAPE_SIDE } from '../../src/engine/frames.ts';
import type { Pixels } from './pictures.ts';

/** What covers less of a field, such as its shadow, does not belong to the picture. */
const LEAST_COVER = 0.35;

/** Where a picture is opaque, as `SpriteFrame` reads it. */
export function findShape({ data, width, height }: Pixels): string {
  const covers = new Float64Array(SHAPE_SIDE * SHAPE_SIDE);
  const fieldOf = (at: number, side: number) => Math.floor((SHAPE_SIDE * (at + 0.5)) / side);
  for (let y = 0; y < height; y++) {
    const row = SHAPE_SIDE * fieldOf(height - 1 - y, height);
    for (let x = 0; x < width; x++) covers[row + fieldOf(x, width)]! += data[(y * width + x) * 4 + 3]! / 255;
  }
  const full = (width * height) / covers.length;
  return Array.from({ length: SHAPE_SIDE }, (_, row) => {
    const fields = covers.subarray(row * SHAPE_SIDE, (row + 1) * SHAPE_SIDE);
    return Array.from(fields, (cover) => (cover < LEAST_COVER * full ? '.' : '#')).join('');
  }).join(' ');
}
