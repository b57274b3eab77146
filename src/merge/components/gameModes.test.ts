/*
 * Tests each switch in two fresh games, first off and then on, with the same unit put at (3, 3). A
 * case plays on that unit where needed and answers whether the switched behaviour shows. It must
 * be absent with the switch off and present with it on, so a behaviour found in both games fails.
 */
import { expect, it } from 'vitest';
import { TestPlayer } from '../../../test/TestPlayer.ts';
import type { GameModes } from '../../boot/platform/GameModes.ts';
import type { Unit } from '../../map2d/Unit.ts';
import type { UnitRecord } from '../../map2d/UnitRecord.ts';
import { mirvane } from '../../mirvane.ts';

/** What becomes of a unit that comes onto the board, usually and with a switch. */
const cases: Partial<Record<keyof GameModes, [UnitRecord, (unit: Unit, player: TestPlayer) => unknown]>> = {
  initFruitWithoutPrizes: [{ code: 'wheat', stage: 3 }, ({ prizes }) => prizes === undefined],
  initMineableWithPrizes: [{ code: 'woodsource', stage: 1 }, ({ prizes }) => prizes !== undefined],
  upgradeInTwoTurns: [
    { code: 'wood', stage: 8 },
    (unit) => {
      const { progress, stages } = unit.findComponent('Upgradable')!;
      return stages - progress === 2;
    },
  ],
  skipOpenChestWindow: [
    { code: 'sacks', stage: 0 },
    (unit, player) => unit.handleClick() && player.unitAt(3, 3) !== unit,
  ],
  easyChop: [
    { code: 'woodsource', stage: 1 },
    (unit, player) => {
      unit.findComponent('Mineable')!.endWork(Number.POSITIVE_INFINITY);
      player.clock.advance(2000);
      return player.unitAt(3, 3) !== unit;
    },
  ],
  axemerge: [
    { code: 'woodsource', stage: 1 },
    (tree, player) => {
      // The first wood lies apart at (6, 4). Dragged onto the occupied (2, 4), it joins the pair
      // at (2, 4) and (3, 4), right beside the tree at (3, 3).
      const [wood] = [6, 2, 3].map((x) => player.game.put({ code: 'wood', stage: 0 }, { x, y: 4 }));
      player.drag(wood!, 2, 4);
      player.clock.advance(3000);
      return player.unitAt(3, 3) !== tree;
    },
  ],
  lightUpOnHoveredUnit: [
    { code: 'sacks', stage: 0 },
    (unit, player) => {
      const dwarf = player.unitAt(0, 0);
      dwarf.handleDragStart();
      dwarf.handleDragMove(unit.x!, unit.y!);
      const isLit = unit.light !== undefined;
      dwarf.handleDragMove(0, 0);
      // Back on its own cell the dwarf must have put out the unit's light and kept its own, with
      // the switch off as well.
      expect([unit.light, dwarf.light === undefined]).toEqual([undefined, false]);
      return isLit;
    },
  ],
};

it.each(Object.entries(cases))('%s changes what it says', (name, [record, isChanged]) => {
  const results = [false, true].map((isOn) => {
    const player = new TestPlayer({
      rows: ['d......', '.......', '.......', '.......', '.......', '.......'],
      legend: { d: 'dwarf_1' },
    });
    // Set before the unit is put, so that the unit already meets the switch when it comes onto the
    // board.
    mirvane.gameModes[name as keyof GameModes] = isOn;
    const unit = player.game.put(record, { x: 3, y: 3 });
    player.clock.advance(1000);
    return isChanged(unit, player);
  });
  expect(results).toEqual([false, true]);
});
