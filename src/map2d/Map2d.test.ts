/*
 * Tests the board map: how rows of characters become layers, which part is visible, what is stored
 * of the player's view, and how free cells and paths are found. In a board the character index is
 * x and the row index is y. Tests that depend on stored records or on the random generator set
 * these up themselves.
 */
import { beforeEach, expect, it } from 'vitest';
import { makeBoard } from '../../test/board.ts';
import { useTestClock } from '../../test/clock.ts';
import { Random } from '../framework/core/Random.ts';
import { DataLoader } from '../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../framework/core/storage/DataLoaderTypes.ts';
import type { UnitReference } from '../units/families/StageRecord.ts';
import { ISO_NEIGHBORS, Iso, isoRectContainsPoint, isoRectGetCenter, isoRectIterate } from './iso.ts';
import { LAYER_BORDERS, LAYER_GROUND, LAYER_WATER } from './layers.ts';
import { Map2d } from './Map2d.ts';
import { ParseKey } from './unitKeys.ts';

// void makes the hook return nothing, as Vitest would run a returned function as cleanup.
beforeEach(() => void useTestClock());

it('reads tiles into layers, and makes slopes below raised ground', () => {
  const { map } = makeBoard(['0129', '1111', '1211', '1111'], { terrains: ['..s'] });
  const row = (layer: typeof LAYER_WATER | typeof LAYER_GROUND | typeof LAYER_BORDERS, y: number) =>
    [0, 1, 2, 3].map((x) => map.getValue(layer, x, y));
  expect(row(LAYER_WATER, 0)).toEqual([0, undefined, undefined, 9]);
  expect(row(LAYER_BORDERS, 0)).toEqual([11, undefined, undefined, 11]);
  // The raised 2 at 2,0 turns the ground at 1,0, 1,1 and 2,1 into slopes, value 10; the one at 1,2
  // does the same to 0,2, 0,3 and 1,3.
  expect(row(LAYER_GROUND, 0)).toEqual([undefined, 10, 2, undefined]);
  expect(row(LAYER_GROUND, 1)).toEqual([1, 10, 10, 1]);
  expect(row(LAYER_GROUND, 2)).toEqual([10, 2, 1, 1]);
  expect(row(LAYER_GROUND, 3)).toEqual([10, 10, 1, 1]);
  expect(map.isEmpty(1, 0)).toBe(false);
  expect([map.getTerrainCode(1, 0), map.getTerrainCode(2, 0), map.getTerrainCode(3, 0)]).toEqual([
    'g',
    's',
    '.',
  ]);
  expect(map.getTerrainCode(9, 9)).toBe('g');
  map.setPointer(2, 1);
  expect([map.isGround(Iso.UP_LEFT), map.isGround(Iso.DOWN_LEFT), map.isWater(Iso.UP_ABOVE)]).toEqual([
    true,
    false,
    true,
  ]);
});

it('cuts corners away, and lets the sea go on up to them', () => {
  const { map } = makeBoard(Array(20).fill('1'.repeat(20)), { visibleBox: { width: 0.5, height: 0.5 } });
  const hidden: string[] = [];
  for (let y = 0; y < 20; y++)
    for (let x = 0; x < 20; x++) if (map.isHiddenCorner(x, y)) hidden.push(`${x},${y}`);
  expect(hidden).toEqual(['0,0', '19,0', '0,19']);
  expect(map.getValue(LAYER_GROUND, 0, 0)).toBeUndefined();
  // Outside the board the sea goes on beside the middle of the edge, but not near the cut corner.
  expect(map.getValue(LAYER_WATER, -2, 10)).toBe(0);
  expect(map.getValue(LAYER_WATER, -2, 1)).toBeUndefined();
  expect(map.getUnit(-2, 10)).toBeUndefined();
});

it('shows the last box that the player qualifies for', () => {
  const boxes = [
    { width: 0.6, height: 0.5 },
    { width: 0.8, height: 0.5, cutTop: 0.1, available: { level: 3 } },
    { width: 1, height: 1, available: { level: 9 } },
  ];
  const user = { id: '', checkAvailable: ({ level }: { level: number }) => level === 3 };
  const services = { user: user as never };
  const { map } = makeBoard(['1'], { visibleBox: boxes, services });
  // The second box is chosen, as level 3 is met and 9 is not. Its width of 0.8 leaves 0.2, split
  // evenly, so 0.1 is cut at the right.
  expect(map.visibleBox).toMatchObject({ cutRight: expect.closeTo(0.1), cutTop: 0.1, cutBottom: 0 });
  expect(makeBoard(['1'], { visibleBox: boxes.slice(0, 1) }).map.visibleBox.cutLeft).toBeCloseTo(0.2);
});

it('keeps where the player looked, and reads the older record', () => {
  // The cell is dropped because its y is not a number, while the zoom beside it is kept.
  DataLoader.save(DataLoaderTypes.SCROLL, { zoom: 0.7, scrollCell: { x: 3, y: 'far' } });
  DataLoader.remove(DataLoaderTypes.MAP2D);
  const { map } = makeBoard(['1111']);
  expect([map.zoom, map.scrollCell]).toEqual([0.7, undefined]);
  map.setZoom(0.7);
  expect(DataLoader.load(DataLoaderTypes.MAP2D)).toBeUndefined();
  map.setScreenRect({ x: 0, y: 0, width: 4, height: 2 });
  map.getScrollZoom = () => 0.9;
  map.onUpdateScroll();
  expect(DataLoader.load(DataLoaderTypes.MAP2D)).toEqual({ zoom: 0.9, scrollCell: { x: 3, y: 1 } });
  // After stop an update is no longer stored, so the new map below still reads 0.9.
  map.stop();
  map.getScrollZoom = () => 1;
  map.onUpdateScroll();
  expect(new Map2d(['1111'])).toMatchObject({ zoom: 0.9, scrollCell: { x: 3, y: 1 } });
});

it('knows the rectangle of cells on screen', () => {
  const rect = { x: 0, y: 0, width: 2, height: 1 };
  const cells: string[] = [];
  isoRectIterate(rect, (x, y) => cells.push(`${x},${y}`));
  // A step of width adds 1,1 and a step of height 1,-1. Another line lies half a step between,
  // here from 0,-1, so width 2 and height 1 give three lines of three cells.
  expect(cells).toEqual(['0,0', '1,1', '2,2', '0,-1', '1,0', '2,1', '1,-1', '2,0', '3,1']);
  isoRectIterate(rect, () => expect.unreachable(), { skipRect: rect });
  expect(isoRectGetCenter({ x: 0, y: 0, width: 4, height: 2 })).toEqual({ x: 3, y: 1 });
  expect([isoRectContainsPoint(rect, 0, -1), isoRectContainsPoint(rect, 0, 1)]).toEqual([false, false]);
});

/** Puts the directions of the slot search into the given order. */
function seedDirections(order: string): void {
  // Tries seeds until one gives the order; an order that is no permutation of the indexes would
  // loop forever. The trial shuffle uses up draws, so the seed that fits is set again.
  for (let seed = 0; ; seed++) {
    Random.seed(seed);
    if (
      Random.shuffle(ISO_NEIGHBORS)
        .map((step) => ISO_NEIGHBORS.indexOf(step))
        .join('') === order
    ) {
      Random.seed(seed);
      return;
    }
  }
}

const wide = { x: -5, y: 5, width: 20, height: 20 };

// Each row holds a title, the board, the options and the expected cell. In the fourth the screen
// is a single line of 1,0, 2,1, 3,2 and 4,3; the first three are taken, so 4,3 wins over nearer
// cells off screen.
it.each([
  ['the nearest ring first, from the middles of its sides', ['.....', '.ww..', '.ww..', '.....'], {}, '2,3'],
  ['beside an equal unit within the radius', ['w....', '.....', '.....'], { x: 3, screen: wide }, '1,0'],
  ['not beyond the radius', ['w....', '.....', '.....'], { x: 4, screen: wide, radius: 1 }, '4,2'],
  [
    'on screen rather than nearer',
    ['.s...', '..s..', '...s.', '.....'],
    { y: 1, screen: { x: 1, y: 0, width: 3, height: 0 } },
    '4,3',
  ],
  ['all cells of a large unit', ['.....', '.w...', '...w.', '.....'], { unit: 'woodgenerator_0' }, '1,2'],
  ['ground of its kind', ['..', '..'], { x: 0, y: 0, preferredEarthType: 'match3' }, '1,1'],
  ['nothing on a full board', ['ww', 'ww'], {}, undefined],
] as const)('finds a place: %s', (_, rows, case_, expected) => {
  const { x = 2, y = 2, unit = 'wood_0', screen, ...options } = case_ as Record<string, never>;
  const { map } = makeBoard(rows, {
    legend: { w: 'wood_0', s: 'stone_0' },
    regions: { match3a: { positions: 'preferredEarthType' in options ? [{ x: 1, y: 1 }] : [] } },
  });
  if (screen) map.setScreenRect(screen);
  seedDirections('0123');
  const slot = map.findEmptySlot(x, y, ParseKey(unit) as UnitReference, options);
  expect(slot && `${slot.x},${slot.y}`).toBe(expected);
  // This must equal the fifth number after the seed: the search uses up four draws in each case,
  // even on a full board, so its outcome does not shift later random numbers.
  const next = Random.nextInt();
  seedDirections('0123');
  for (let draw = 0; draw < 4; draw++) Random.nextInt();
  expect(next).toBe(Random.nextInt());
});

it('finds the straightest of the shortest paths', () => {
  const { map } = makeBoard(['...', '.w.', '#..'], { legend: { w: 'wood_0' } });
  // The unit at 1,1 leaves two ways of five cells with one turn each; the search takes the one
  // through 0,2.
  const path = map.findPath({ x: 0, y: 0 }, { x: 2, y: 2 });
  expect(path?.map(({ x, y }) => `${x},${y}`).join(' ')).toBe('0,0 0,1 0,2 1,2 2,2');
  // An occupied goal has no path, but a path from a cell to itself is that one cell, even though
  // it is occupied.
  expect(map.findPath({ x: 0, y: 0 }, { x: 1, y: 1 })).toBeUndefined();
  expect(map.findPath({ x: 1, y: 1 }, { x: 1, y: 1 })).toHaveLength(1);
});
