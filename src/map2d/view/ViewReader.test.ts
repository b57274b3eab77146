import { beforeEach, expect, it } from 'vitest';
import { makeBoard } from '../../../test/board.ts';
import { bundles, useManifest } from '../../boot/resources/bundles.ts';
import type { PackedManifest } from '../../boot/resources/formats.ts';
import { TILE_GROW } from '../layers.ts';
import { TERRAIN_FRAMES } from './frameNames.ts';
import { calcBorderType, calcGrowFrame, TopYAnchorElement } from './ViewReader.ts';

beforeEach(() => {
  const tiles = (terrain: string) => ({
    urls: {},
    virtual: true,
    injectTo: ['tiles'],
    frameIds: TERRAIN_FRAMES.map((name) => `${name}_${terrain}`),
  });
  const manifest: PackedManifest = { tiles_green: tiles('green'), tiles_sand: tiles('sand') };
  useManifest(manifest, { resolutions: {} } as never);
});

const short = (names: readonly { res: string }[]) => names.map(({ res }) => res.split('#').at(-1));

// Each drawing shows the cells around the one in the middle; on screen the upper left of the text points to the left.
it.each<[drawing: string, frames: string[]]>([
  ['000 000 000', []],
  ['011 001 000', ['level1_up_both_green']],
  // Land at the upper left, the lower right and the right.
  ['010 000 011', ['level1_up_left_only_last_green', 'level1_down_right_only_green']],
  ['001 000 000', ['level1_up_corner_green']],
  ['002 000 000', ['level2_up_corner_green']],
  ['000 000 100', ['level1_down_corner_green']],
  ['000 000 001', ['level1_right_corner_green']],
  ['100 000 000', ['level1_left_corner_green']],
  // Along the whole left side, with and without an end above.
  ['110 100 000', ['level1_left_inner_last_green', 'level1_down_left_only_green']],
  ['111 100 000', ['level1_left_inner_green', 'level1_down_left_only_green']],
  // The wall behind the land below shows where land stands beside it.
  ['000 100 000', []],
  ['100 100 000', ['level1_down_left_only_green']],
  ['100 100 010', ['level1_down_both_green']],
  // The two sides differ before a slope.
  ['01a 000 000', ['level1_up_left_only_last_green']],
  ['00a 001 000', ['level1_up_right_only_green']],
])('frames the water in the middle of %s', (drawing, frames) => {
  const rows = drawing
    .split(' ')
    .map((row) => [...row].map((tile) => (tile === 'a' ? TILE_GROW : Number(tile))));
  const { map } = makeBoard(['000', '000', '000']);
  for (const [y, row] of rows.entries())
    for (const [x, tile] of row.entries()) {
      map.layers[0][y]![x] = tile === 0 ? 0 : undefined;
      map.layers[2][y]![x] = tile === 0 ? undefined : tile;
    }
  map.setPointer(1, 1);
  expect(short(calcBorderType(map))).toEqual(frames);
});

it('takes a picture from the terrain that it shows', () => {
  const { map } = makeBoard(['011', '001', '000'], { terrains: ['.g.', '..s', '...'] });
  map.setPointer(1, 1);
  const frames = calcBorderType(map);
  expect(short(frames)).toEqual(['level1_up_both_sand']);

  // It hangs from a point above the top corner of its cell.
  expect(bundles.tiles_sand!.frames.level1_up_both_sand).toBe(frames[0]!.res);
  const { image } = new TopYAnchorElement(frames[0]!);
  expect([image.x, image.y, image.anchorY]).toEqual([87, 101, 1]);
});

it.each([
  ['122', '112', 'both'],
  ['121', '211', 'left'],
  ['112', '112', 'right'],
  ['112', '111', 'corner'],
])('slopes from %s over %s', (above, row, part) => {
  const { map } = makeBoard([above, row, '111']);
  map.setPointer(1, 1);
  expect(short([calcGrowFrame(map)!])).toEqual([`grow12_${part}_green`]);
});
