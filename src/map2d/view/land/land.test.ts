/*
 * Draws small boards as text, turns them into reliefs and checks on which side of the shore the
 * cells' middles fall, how many outlines are traced and how straight a diagonal shore runs.
 */
import { expect, it } from 'vitest';
import { Relief } from './Relief.ts';
import { traceEdges } from './tracing.ts';

const reliefOf = (drawing: string) => {
  const rows = drawing.trim().split(/\s+/);
  // Beyond the drawing this finds undefined, which counts as sea.
  const isLand = (x: number, y: number) => rows[y]?.[x] === '#';
  const [width, height] = [rows[0]!.length, rows.length];
  return { width, height, isLand, relief: Relief.of(width, height, isLand, 0.45) };
};

it.each([
  ['an island with a pond and a bay', '...... .####. .#.##. .####. .##.#. ......', 2],
  [
    'a tongue, an islet, and land that meets at a corner',
    '....... .####.. ......# .##.... ...##.. .......',
    3,
  ],
])('keeps the middle of every cell on its side: %s', (_, drawing, edges) => {
  const { width, height, isLand, relief } = reliefOf(drawing);
  const wrong: string[] = [];
  for (let y = 0; y < height; y++)
    for (let x = 0; x < width; x++)
      if (relief.heightAt(x + 0.5, y + 0.5) > 0 !== isLand(x, y)) wrong.push(`${x} ${y}`);
  expect(wrong).toEqual([]);
  // A pond has an outline of its own, while a bay belongs to the outer one; pieces that meet at a
  // corner share one.
  expect(traceEdges(relief)).toHaveLength(edges);
});

it('makes one line of a row of corners', () => {
  const side = 24;
  // Each row is a cell shorter than the last: row 10 ends at x = 14.
  const rows = Array.from({ length: side }, (_, y) => '#'.repeat(side - y).padEnd(side, '.'));
  const { relief } = reliefOf(rows.join(' '));
  const [edge] = traceEdges(relief);
  // How far the line lies from the way through the corners, in cells; they alone would reach from -1 to 0.
  const along = edge!.filter(({ x, y }) => x > 4 && y > 4).map(({ x, y }) => x + y - side - 1);
  // With no points left, the spread below would be -Infinity and pass.
  expect(along.length).toBeGreaterThan(30);
  expect(Math.max(...along) - Math.min(...along)).toBeLessThan(0.5);
});
