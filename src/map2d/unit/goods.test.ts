/*
 * Checks on a test board that what a unit holds for the player survives merging, moving and
 * reopening the game, and is paid out when it is due. Most cases share one row with two neighbours
 * and a third unit beyond a gap, so that a single drag brings the three together.
 */
import { afterEach, expect, it } from 'vitest';
import { listUnits } from '../../../test/mergeGame.ts';
import { TestPlayer } from '../../../test/TestPlayer.ts';
import { ONE_DAY } from '../../engine/util/intervals.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import type { BoardGame, LocalPass } from '../BoardGame.ts';
import { ParseKey } from '../unitKeys.ts';

afterEach(() => DataLoader.flushAll());

const ROWS = ['aa.a.....', '.........', '.........'];

/** Drops the third one beside the others. */
function merge(player: TestPlayer): string[] {
  // The units stand at x 0, 1 and 3. Dropping the last on x 1 finds two connected cells, the
  // fewest that count as a group.
  player.drag(player.unitAt(3, 0), 1, 0);
  player.pass(3);
  // Cuts each entry up to its last colon and space, so that places on the board do not matter.
  return listUnits(player.game).map((unit) => unit.replace(/.*: /, ''));
}

// Three units each pay one prize and become one unit of the next stage, which makes four entries.
it.each([
  ['gifts of adverts', 'sacks_0', ['rubies_1', 'rubies_1', 'rubies_1', 'sacks_1']],
  ['ripe crops', 'rubiesplant_0', ['rubies_0', 'rubies_0', 'rubies_0', 'rubiesplant_1']],
])('pays out with a merge: %s', (_name, unit, expected) => {
  const player = new TestPlayer({ rows: ROWS, legend: { a: unit } });
  for (const x of [0, 1, 3])
    player.unitAt(x, 0).findComponent('Chest')?.setExtraPrizes({ code: 'rubies', stage: 1 });
  expect(merge(player).sort()).toEqual(expected);
});

it('leaves out of a merge whoever is used up when he has given what he holds', () => {
  const player = new TestPlayer({
    page: 'undersea',
    rows: ROWS,
    legend: { a: { code: 'seagrowing', stage: 2, state: 1 } },
  });
  // Still three: a unit whose goods are marked as last is not ready to merge. The taps then bring
  // nine wands in all and empty the board.
  expect(merge(player)).toHaveLength(3);
  const { wands } = player.game;
  for (const unit of player.game.map.listAvailableUnits({ code: 'seagrowing' })) unit.handleClick();
  player.pass(3);
  expect([player.game.wands - wands, listUnits(player.game)]).toEqual([9, []]);
});

it('gives the pass the points of a building that was finished in the hand of the player', () => {
  const player = new TestPlayer({ rows: ROWS, legend: { a: 'wood_2' } });
  const claimed: number[] = [];
  const pass = { claimPoints: (points: number) => void claimed.push(points) } as unknown as LocalPass;
  (player.game as BoardGame).findLocalPass = () => pass;
  const unit = player.unitAt(3, 0);
  // The handlers are called one by one because the points have to arrive between the start and the
  // end of the drag.
  unit.handleDragStart();
  unit.setPoints(40);
  unit.handleDragMove(1, 0);
  unit.handleDragEnd();
  // Comparing the whole list also shows that the points are claimed just once.
  expect(claimed).toEqual([40]);
});

it.each(['wood_9', 'woodgenerator_1', 'wheat_3'])(
  'shows the prizes of %s until they are taken, wherever it is moved',
  (name) => {
    const record = { ...(ParseKey(name) as UnitReference), state: 1 };
    const player = new TestPlayer({
      rows: ['d.a......', '.........', '.........', '.........', '.........'],
      legend: { d: 'dwarf_1', a: record },
    });
    const { code, stage } = record;
    const find = () => player.game.map.listAvailableUnits({ code, stage })[0]!;
    const seen = find().prizes as UnitReference[];
    for (const x of [4, 6, 7, 5]) {
      player.drag(find(), x, 3);
      expect(find().y).toBeGreaterThan(1);
      player.reopen(ONE_DAY);
      expect(find().prizes).toEqual(seen);
    }
    // Only the last of them finds a place no more.
    const { map } = player.game;
    // Stones leave one free slot fewer than there are prizes: with three prizes, two slots, so the
    // tap places two and keeps the last.
    while (map.countEmptySlots() > seen.length - 1)
      player.game.spawn([{ code: 'stone', stage: 0 }], { x: 0, y: 0 });
    find().handleClick();
    player.reopen(ONE_DAY);
    expect(find().prizes).toEqual(seen.slice(-1));
  },
);
