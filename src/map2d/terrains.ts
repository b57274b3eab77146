export const TERRAIN_EMPTY = '.';
export const TERRAIN_GREEN = 'g';

/** The letters by which levels name the ground of a cell. */
export const TERRAINS: Readonly<Record<string, string>> = {
  g: 'green',
  i: 'ice',
  p: 'purple',
  s: 'sand',
  b: 'blue',
};
