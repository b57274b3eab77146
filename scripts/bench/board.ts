/*
 * Times dragging, slot searching and ground blocking on a square board whose side is
 * Map2d.MAXSIZE, without building a scene. Each prepare fills a board through fillBoard, which
 * asks a function for the unit code of every cell, and returns a frame that repeats one operation
 * on that same board. Other benches can borrow fillBoard, since it sets the few fields of mirvane
 * it relies on.
 */
import { main } from '../../src/expeditions/boards/main.ts';
import { Map2d } from '../../src/map2d/Map2d.ts';
import { ComponentsFactory } from '../../src/merge/components/ComponentsFactory.ts';
import { FogBlockedGround } from '../../src/merge/fogs/FogBlockedGround.ts';
import type { Merge } from '../../src/merge/game/Merge.ts';
import { type Mirvane, mirvane } from '../../src/mirvane.ts';
import { Families } from '../../src/units/families/Families.ts';
import { makeTestGame, type TestGame } from '../../test/TestGame.ts';
import type { BenchEntry } from './entries.ts';

const SIDE = Map2d.MAXSIZE;
const KINDS = ['wood', 'stone', 'wheat', 'coins', 'wands'];

/** A board of the greatest size with a unit on every cell but those left free. */
export function fillBoard(codeAt: (x: number, y: number) => string | undefined): TestGame {
  // Families, config and loader that an earlier entry has set are kept; the components factory is
  // written on every call.
  if (!mirvane.families) {
    mirvane.families = new Families();
    mirvane.families.initialize();
  }
  mirvane.componentsFactory = ComponentsFactory;
  mirvane.config ??= { name: 'zelvora' } as Mirvane['config'];
  mirvane.dataLoader ??= { load: () => undefined, save() {} } as unknown as Mirvane['dataLoader'];
  const game = makeTestGame(
    new Map2d(Array(SIDE).fill('1'.repeat(SIDE)), { visibleBox: { width: 1, height: 1 } }),
  );
  for (let y = 0; y < SIDE; y++)
    for (let x = 0; x < SIDE; x++) {
      const code = codeAt(x, y);
      if (code) game.put({ code, stage: 0 }, x, y);
    }
  return game;
}

/** Each frame the finger reaches the next cell of a row, near a corner, so that three cells are tried. */
function drag(codeAt: (x: number, y: number) => string) {
  const { map } = fillBoard(codeAt);
  const unit = map.getUnit(0, 0)!;
  unit.handleDragStart();
  let step = 0;
  // The column runs 1.4, 2.4 and so on up to SIDE - 2.6, then starts again at 1.4, while the row
  // stays at 40.4.
  return { frame: () => unit.handleDragMove(1.4 + (step++ % (SIDE - 3)), 40.4) };
}

function search(codeAt: (x: number, y: number) => string | undefined, code: string) {
  const { map } = fillBoard(codeAt);
  return { frame: () => void map.findEmptySlot(0, 0, { code, stage: 0 }) };
}

/** Every unit lies free, so the whole board is filled from each of them. */
function findBlockedGround() {
  const game = Object.assign(
    fillBoard(() => 'wood'),
    { page: { board: main } },
  );
  const ground = new FogBlockedGround(game as unknown as Merge);
  return { frame: () => ground.updateBlockedGrounds() };
}

export const boardEntries: BenchEntry[] = [
  {
    name: 'what lies behind sources on a full board',
    budget: { milliseconds: 1 },
    prepare: findBlockedGround,
  },
  {
    name: 'drag over a full board',
    budget: { milliseconds: 0.2 },
    // Mixes the five codes in a fixed pattern: cell 1, 0 gives 7 % 5 = 2, wheat, and cell 1, 1
    // gives 11 % 5 = 1, stone.
    prepare: () => drag((x, y) => KINDS[(x * 7 + y * 3 + ((x * y) % 4)) % KINDS.length]!),
  },
  {
    name: 'drag over a board of one group',
    budget: { milliseconds: 2 },
    prepare: () => drag(() => 'wood'),
  },
  {
    name: 'search that finds only the farthest cell',
    budget: { milliseconds: 1 },
    prepare: () => search((x, y) => (x === SIDE - 1 && y === SIDE - 1 ? undefined : 'wood'), 'wood'),
  },
  {
    name: 'search without a place for a large unit',
    budget: { milliseconds: 1 },
    // Wood stands where x + y is odd, so free cells touch only at their corners, and a unit that
    // needs two cells side by side never fits.
    prepare: () => search((x, y) => ((x + y) % 2 ? 'wood' : undefined), 'woodgenerator'),
  },
];
