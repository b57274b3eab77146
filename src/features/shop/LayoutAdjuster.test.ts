import { expect, it } from 'vitest';
import { LayoutAdjuster } from './LayoutAdjuster.ts';
import { type Sold, TileModel } from './models/TileModel.ts';
import type { TilePattern } from './tilePatterns.ts';

class Model extends TileModel<Sold> {
  override isSmall = () => this.product.itemId.startsWith('s');
  override getCurrentPrice = () => '';
  override buy() {}
}

const MORE = 's…';
const model = (itemId: string) => new Model({ itemId });
const read = (texts: string) => texts.split(',').map((rows): TilePattern => rows.trim().split(' '));

it.each([
  // The first pattern that has room for exactly that.
  ['L1 L2 s1 s2', 'LL, LLx, LL xx', '', 'LLx: L1 L2 s1 s2'],
  ['L1 s1 s2 s3 s4', 'Lx xx, Lxx', '', 'Lx xx: L1 s1 s2 s3 s4'],
  // Small ones go first, without a word.
  ['L1 s1 s2 s3', 'Lx', 's9 s2 s1', 'Lx: L1 s1 s3'],
  // Large ones are missed: the last tile leads to them.
  ['L1 L2 L3 s1 s2', 'Lx', 's1 L2 s2 L1', 'Lx: L3 s2 s…'],
  // Where there is no room for that tile, and nothing else may go.
  ['L1 L2 s1 s2', 'Lx', 'L1', 'Lx: L2 s1 s2'],
  ['L1 L2 L3', 'LL', 'L1', 'LL: L2 L3'],
])('finds room for %s in %s', (all, patterns, optional, expected) => {
  const models = all.split(' ').map(model);
  const chosen = LayoutAdjuster.ChooseLayout(models, read(patterns), optional.split(' '), model(MORE));
  const shown = chosen?.models.map(({ product }) => product.itemId).join(' ');
  expect(`${chosen?.pattern.join(' ')}: ${shown}`).toBe(expected);
});
