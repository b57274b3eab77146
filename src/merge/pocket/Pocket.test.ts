import { afterEach, expect, it } from 'vitest';
import { TestPlayer } from '../../../test/TestPlayer.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import type { Unit } from '../../map2d/Unit.ts';

afterEach(() => DataLoader.flushAll());

it('gives a unit back as it was pushed off the board, with its gifts, its crop and its progress', () => {
  const player = new TestPlayer({
    rows: ['awp.d....', '.........'],
    legend: { a: 'sacks_0', p: 'rubiesplant_0', d: 'dwarf_1', w: { code: 'worker', stage: 1, limit: 5000 } },
  });
  const { game } = player;
  const list = ({ code }: Unit) => ['sacks', 'rubiesplant', 'worker'].includes(code);
  const describe = () => player.game.map.listAvailableUnits(list).map((unit) => unit.toRecord());
  game.map.getUnit(0, 0)!.findComponent('Chest')!.setExtraPrizes({ code: 'rubies', stage: 1 });
  const before = describe();
  for (const unit of game.map.listAvailableUnits(list)) {
    unit.remove();
    game.pocket!.addUnits([unit], { x: 0, y: 0 });
  }
  player.reopen();
  for (const bubble of [...player.game.pocket!.bubbles]) {
    player.game.spawn([bubble.getUnit()], { x: 0, y: 0 });
    bubble.remove();
  }
  expect(before).toHaveLength(3);
  expect(describe()).toEqual(expect.arrayContaining(before));
});
