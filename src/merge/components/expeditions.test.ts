import { beforeEach, expect, it } from 'vitest';
import { type TestClock, useTestClock } from '../../../test/clock.ts';
import { listUnits, type MergeBoard, openMergeGame } from '../../../test/mergeGame.ts';
import { usePageStorage } from '../../../test/pageStorage.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { mirvane } from '../../mirvane.ts';
import type { Merge } from '../game/Merge.ts';

const MINUTE = 60_000;
let clock: TestClock;
let game: Merge;

beforeEach(() => {
  clock = useTestClock();
  usePageStorage();
});

function open(board: MergeBoard): void {
  game = openMergeGame(board);
  clock.advance(3000);
}

function restart(board: MergeBoard, pause = 0): void {
  game.stop();
  DataLoader.flushAll();
  clock.sleep(pause);
  open(board);
}

function drag(code: string, x: number, y: number): void {
  const [unit] = game.map.listAvailableUnits((other) => other.code === code);
  unit!.handleDragStart();
  unit!.handleDragMove(x, y);
  unit!.handleDragEnd();
  clock.advance(1000);
}

it('improves gifts, and sends crystals home once a day', () => {
  const shore: MergeBoard = {
    page: 'dragonia',
    rows: ['i....p...', '.........', '...g...g.', '.c...c...'],
    legend: { i: 'drgiftgenerator_0', p: 'drportal_0', c: 'crystal_1', g: 'drgiftaxe_2' },
  };
  const improver = () => game.map.listAvailableUnits({ code: 'drgiftgenerator', stage: 0 })[0]!;
  open(shore);
  drag('drgiftaxe', 0, 0);
  drag('crystal', 5, 0);
  restart(shore, 29 * MINUTE);
  drag('drgiftaxe', 0, 0);
  drag('crystal', 5, 0);
  const count = (code: string) => game.map.listAvailableUnits((unit) => unit.code === code).length;
  expect([count('drgiftaxe'), count('crystal')]).toEqual([1, 1]);
  expect(mirvane.pockets['']!.listUnits()).toEqual([{ code: 'crystal', stage: 1 }]);
  restart(shore, MINUTE);
  expect(improver().prizes).toEqual([{ code: 'drgiftaxe', stage: 3 }]);
  improver().handleClick();
  restart(shore, 24 * 60 * MINUTE);
  expect(improver().prizes).toBeUndefined();
  drag('crystal', 5, 0);
  expect(listUnits(game).filter((unit) => unit.includes('crystal'))).toEqual([]);
});

it('asks for fruit when there is some, the hungriest first', () => {
  open({
    page: 'undersea2',
    rows: ['l...j...', '........', '.f....f.', '........'],
    legend: { l: 'sea2lisa_1', j: 'sea2lumberjack_3', f: 'seastrawberry_4' },
  });
  const hungry = () =>
    mirvane.unitsLibrary
      .listAvailableHeroes()
      .filter((hero) => hero.findComponent('Feedable')!.wantsFood)
      .map(({ code }) => code)
      .sort();
  expect(hungry()).toEqual(['sea2lisa', 'sea2lumberjack']);
  // The nearest one gets what is tapped.
  game.map.getUnit(1, 2)!.handleClick();
  expect([hungry(), game.wands]).toEqual([['sea2lumberjack'], 5]);
  clock.advance(20_000);
  expect(hungry()).toEqual(['sea2lumberjack']);
  game.map.getUnit(6, 2)!.handleClick();
  clock.advance(20_000);
  expect([hungry(), game.wands]).toEqual([[], 10]);
});

it('blows ruins up for coins, and the find is safe before it is seen', () => {
  const site: MergeBoard = {
    rows: ['d.......', '...r....', '........'],
    legend: { d: 'dwarf_1', r: 'ruins_0' },
  };
  open(site);
  const ruins = () => game.map.getUnit(3, 1)!.findComponent('Ruins')!;
  restart(site, 50 * MINUTE);
  mirvane.notification = { create() {} } as unknown as typeof mirvane.notification;
  mirvane.user.setSoft(50);
  expect([ruins().buy('cheap'), game.map.countEmptySlots()]).toEqual([true, 22]);
  mirvane.user.setSoft(100);
  mirvane.meta.focus = 'ruinsWindow';
  ruins().buy('cheap');
  restart(site);
  expect(
    listUnits(game)
      .map((unit) => unit.slice(5))
      .sort(),
  ).toEqual(['dwarf_1', 'herochest_0', 'sacks_0', 'worker_0']);
  expect(mirvane.user.soft).toBe(41);
  usePageStorage();
  open(site);
  restart(site, 60 * MINUTE);
  expect(listUnits(game)).toEqual(['0_0: dwarf_1']);
});
