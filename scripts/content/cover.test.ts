import { expect, it } from 'vitest';
import { spreadCover } from './cover.ts';

/** g and s are level ground, G raised, "/" a slope, "." water and "*" grass with an ornament. */
function cover(drawing: string) {
  const rows = drawing.trim().split(/\s+/);
  const at = (x: number, y: number) => rows[y]?.[x] ?? '.';
  const grounds: Record<string, string> = { g: 'g1', s: 's1', G: 'g2', '*': 'g1' };
  const land = {
    width: rows[0]!.length,
    height: rows.length,
    groundAt: (x: number, y: number) => grounds[at(x, y)],
    isLand: (x: number, y: number) => at(x, y) !== '.',
    isTaken: (x: number, y: number) => at(x, y) === '*',
  };
  return spreadCover(land, 'tiles').map(({ code, x, y }) => `${code.split('#')[1]} ${x} ${y}`);
}

it.each([
  ['a patch hangs in the lowest of its cells', 'gggg gggg gggg gggg', /patch2_green/, 1],
  ['nothing lies over water, ornaments or other ground', 'gg. g*g sgg', /patch/, 0],
  ['raised land stands out over what lies behind it', 'gg GG //', /crest_green [01] 1/, 2],
  ['a wall ends in a knoll', 'GG. //g', /knoll_green 1 1/, 1],
])('%s', (_, drawing, picture, count) => {
  const found = cover(drawing);
  expect(
    found.filter((name) => picture.test(name)),
    found.join(', '),
  ).toHaveLength(count);
});

it('grounds reach over their border, but never take from a path', () => {
  const found = cover('gggggggggggg gggggggggggg ssssssssssss gggggggggggg gggggggggggg');
  const spills = found.filter((name) => name.startsWith('spill'));
  expect(spills.length).toBeGreaterThan(3);
  expect(spills.filter((name) => !name.includes('sand'))).toEqual([]);
});
