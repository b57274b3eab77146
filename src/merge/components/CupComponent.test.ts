/*
 * Taps cups and boxes on small test boards and checks what they give, what a charge costs and
 * which unit is drawn. Seeds or a fixed random number make each draw repeatable.
 */
import { expect, it, vi } from 'vitest';
import { TestPlayer } from '../../../test/TestPlayer.ts';
import { Random } from '../../framework/core/Random.ts';

const openCups = (rows: string[]) =>
  new TestPlayer({ rows, legend: { d: 'dwarf_1', b: 'caravanbox_0', c: 'coinscup_0', w: 'wood_0' } });

it('gives something for each charge, and in the end what a box holds for certain', () => {
  const player = openCups(['d.....', '..b...', '......']);
  const { map } = player.game;
  const find = (codes: string[]) => map.listAvailableUnits(({ code }) => codes.includes(code));
  for (let seed = 0; seed < 40; seed++) {
    Random.seed(seed);
    const box = player.game.put({ code: 'caravanbox', stage: 0 }, { x: 2, y: 1 });
    for (let charge = 0; charge < 8; charge++) {
      expect(map.getUnit(2, 1)).toBe(box);
      box.handleClick();
    }
    // Of 18 cells the dwarf takes one and the 8 units given take 8, which leaves 9; the emptied
    // box has freed its own.
    expect([map.getUnit(2, 1), map.countEmptySlots()]).toEqual([undefined, 9]);
    expect(find(['energycup', 'coinscup']).length).toBeGreaterThan(0);
    for (const unit of map.listAvailableUnits(({ code }) => code !== 'dwarf')) unit.remove();
  }
});

it('keeps a charge that finds no room, and merges full cups only', () => {
  const player = openCups(['dcc', 'ww.']);
  const cup = () => player.unitAt(1, 0);
  expect(cup().isMergeable(player.unitAt(2, 0))).toBe(true);
  player.tap(1, 0);
  // The first tap has filled the only free cell, so this one must cost nothing, and 2 charges are
  // left after reopening.
  player.tap(1, 0);
  player.reopen();
  expect(cup().findComponent('CupComponent')!.amount).toBe(2);
  expect(cup().isMergeable(player.unitAt(2, 0))).toBe(false);
});

it('gives each unit of the largest cup as often as its weight says', () => {
  const { game } = openCups(['d..', '...', '...']);
  const cup = game.put({ code: 'coinscup', stage: 2 }, { x: 1, y: 1 });
  // The three numbers fall into the shares of different stages: 0.54 gives stage 0, 0.88 stage 1
  // and 0.95 stage 2.
  const drawn = [0.54, 0.88, 0.95].map((draw) => {
    vi.spyOn(Random, 'nextDouble').mockReturnValue(draw);
    cup.handleClick();
    vi.restoreAllMocks();
    const [coin] = game.map.listAvailableUnits({ code: 'coins' });
    // Removed, so the next round finds only its own coin.
    coin!.remove();
    return coin!.stage;
  });
  expect(drawn).toEqual([0, 1, 2]);
});
