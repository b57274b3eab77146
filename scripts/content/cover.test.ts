/*
 * Lets spreadCover lay patches on small maps drawn as text and counts the pictures that match a
 * pattern.
 */
import { expect, it } from 'vitest';
import { spreadCover } from './cover.ts';

/** g and s are level ground, "." water and "*" grass with an ornament. */
function cover(drawing: string) {
  const rows = drawing.trim().split(/\s+/);
  // Beyond the drawing all is water, so no patch can reach over the edge.
  const at = (x: number, y: number) => rows[y]?.[x] ?? '.';
  const grounds: Record<string, string> = { g: 'g1', s: 's1', '*': 'g1' };
  const land = {
    width: rows[0]!.length,
    height: rows.length,
    groundAt: (x: number, y: number) => grounds[at(x, y)],
    isTaken: (x: number, y: number) => at(x, y) === '*',
  };
  // "tiles_green#patch2_green" at 0, 2 becomes "patch2_green 0 2".
  return spreadCover(land, 'tiles').map(({ code, x, y }) => `${code.split('#')[1]} ${x} ${y}`);
}

// On 3 by 3 cells a large patch fits only when it hangs in 0 2.
it.each([
  ['a patch hangs in the lowest of its cells', 'ggg ggg ggg', /patch2_green 0 2/, 1],
  ['where there is room, another one lies half on it', 'gggg gggg gggg gggg', /patch2_green/, 2],
  ['nothing lies over water, ornaments or other ground', 'gg. g*g sgg', /patch/, 0],
])('%s', (_, drawing, picture, count) => {
  const found = cover(drawing);
  expect(
    found.filter((name) => picture.test(name)),
    found.join(', '),
  ).toHaveLength(count);
});
