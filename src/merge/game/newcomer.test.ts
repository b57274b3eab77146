import { expect, it } from 'vitest';
import { boards } from '../../../content/boards/main.ts';
import { compileBoard } from '../../../scripts/content/boards.ts';
import { TestPlayer } from '../../../test/TestPlayer.ts';
import { ONE_HOUR, ONE_MINUTE } from '../../engine/util/intervals.ts';
import type { Unit } from '../../map2d/Unit.ts';
import { mirvane } from '../../mirvane.ts';
import { Families } from '../../units/families/Families.ts';
import { CANOPEN } from '../fogs/FogBlock.ts';

const SIDES = [
  [1, 0],
  [0, 1],
  [-1, 0],
  [0, -1],
] as const;

/** Brings three equal units together; answers whether there was anything to merge. */
function merge(player: TestPlayer): boolean {
  const { map } = player.game;
  const units = map.listAvailableUnits((unit) => unit.isMovable());
  const groups = units.map((unit) => units.filter((other) => unit.isMergeable(other)));
  const group = groups.find(({ length }) => length > 2);
  if (!group) return false;
  const [first, second, third] = group as [Unit, Unit, Unit];
  const isNext = first.distanceTo({ x: second.x!, y: second.y! }) === 1;
  const free = SIDES.map(([x, y]) => ({ x: first.x! + x, y: first.y! + y })).find(
    ({ x, y }) => map.isGround(x, y) && !map.getFog(x, y) && !map.getUnit(x, y),
  );
  if (isNext || !free) player.drag(third, first.x!, first.y!);
  else player.drag(second, free.x, free.y);
  return true;
}

/** Taps what holds something for the player. */
function pick({ game }: TestPlayer): boolean {
  const units = game.map.listAvailableUnits();
  const unit = units.find(
    (other) =>
      Array.isArray(other.prizes) || other.code === 'wands' || other.findComponent('MakesOrder')?.canCook(),
  );
  if (unit) unit.handleClick();
  const fruit = units.find((other) => other.code === 'wheat' && other.stage === 4);
  fruit?.onTouchBeginEvent();
  return !!unit || !!fruit;
}

it('lets a newcomer earn the first block of fog that costs wands, however often he closes the page', () => {
  const families = new Families();
  families.initialize();
  const island = compileBoard(boards[0]!, families, []);
  const player = new TestPlayer({ rows: island.map, content: { ...island } });
  for (let move = 1; move < 200 && !player.game.fogs.isOpened('fog2'); move++) {
    player.clock.advance(3000);
    const { fogs, map } = player.game;
    const fog = fogs.getBlockById('fog2')!;
    const withered = map.listAvailableUnits({ code: 'wheat', stage: 5 })[0];
    const hasMoved = merge(player) || pick(player);
    if (!hasMoved && fog.state === CANOPEN) fog.open();
    else if (!hasMoved && withered) player.tap(withered.x!, withered.y!);
    else if (!hasMoved) {
      player.reopen(ONE_HOUR);
      player.clock.advance(ONE_MINUTE);
    } else if (move % 5 === 0) player.reopen();
  }
  const { fogs, wands } = player.game;
  expect([fogs.isOpened('fog2'), mirvane.user.level, wands]).toEqual([true, 1, 0]);
});
