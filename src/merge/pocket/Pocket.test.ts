/*
 * Pushes four units with different kinds of extra state into the pocket, reopens the game and puts
 * them back on the board. Their records must match those taken beforehand, which covers both the
 * way through storage and the way through the bubbles.
 */
import { afterEach, expect, it } from 'vitest';
import { TestPlayer } from '../../../test/TestPlayer.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import type { Unit } from '../../map2d/Unit.ts';

const WORK = 10_000;

afterEach(() => DataLoader.flushAll());

it('gives units back as they were pushed off the board, with gifts, crops and work', () => {
  const player = new TestPlayer({
    rows: ['awpb.d...', '.........'],
    legend: {
      a: 'sacks_0',
      b: { code: 'wood', stage: 3, unbuilt: true },
      d: 'dwarf_1',
      p: 'rubiesplant_0',
      w: { code: 'worker', stage: 1, limit: 5000 },
    },
  });
  const { game } = player;
  const isPushed = ({ code }: Unit) => ['sacks', 'rubiesplant', 'worker', 'wood'].includes(code);
  const describe = () => player.game.map.listAvailableUnits(isPushed).map((unit) => unit.toRecord());
  player.unitAt(0, 0).findComponent('Chest')!.setExtraPrizes({ code: 'rubies', stage: 1 });
  const site = player.unitAt(3, 0).findComponent('Buildable')!;
  const work = site.getFullTime();
  site.startBuilding();
  player.clock.advance(WORK);
  // The wood is expected with what is left of its building time, the full time less the ten
  // seconds worked.
  const before = describe().map((record) =>
    record.code === 'wood' ? { ...record, time: work - WORK } : record,
  );
  // Stones land on the four occupied cells and push their units out.
  for (const x of [0, 1, 2, 3]) game.put({ code: 'stone', stage: 0 }, { x, y: 0 });
  expect(describe()).toEqual([]);
  player.reopen();
  // Walks over a copy, since `remove` takes the bubble out of the very list it came from.
  for (const bubble of [...player.game.pocket!.bubbles]) {
    player.game.spawn([bubble.getUnit()], { x: 0, y: 0 });
    bubble.remove();
  }
  expect(describe()).toEqual(expect.arrayContaining(before));
});
