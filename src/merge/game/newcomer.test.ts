import { expect, it } from 'vitest';
import { boards } from '../../../content/boards/main.ts';
import { compileBoard } from '../../../scripts/content/boards.ts';
import { useTestClock } from '../../../test/clock.ts';
import { openMergeGame } from '../../../test/mergeGame.ts';
import { usePageStorage } from '../../../test/pageStorage.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import type { Unit } from '../../map2d/Unit.ts';
import { mirvane } from '../../mirvane.ts';
import { Families } from '../../units/families/Families.ts';
import { CANOPEN } from '../fogs/FogBlock.ts';
import { runFirstAction } from '../ui/runFirstAction.ts';
import type { Merge } from './Merge.ts';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const SIDES = [
  [1, 0],
  [0, 1],
  [-1, 0],
  [0, -1],
] as const;

function drop(unit: Unit, x: number, y: number): void {
  unit.handleDragStart();
  unit.handleDragMove(x, y);
  unit.handleDragEnd();
}

/** Brings three equal units together; answers whether there was anything to merge. */
function merge({ map }: Merge): boolean {
  const units = map.listAvailableUnits((unit) => unit.isMovable());
  const groups = units.map((unit) => units.filter((other) => unit.isMergeable(other)));
  const group = groups.find(({ length }) => length > 2);
  if (!group) return false;
  const [first, second, third] = group as [Unit, Unit, Unit];
  const isNext = first.distanceTo({ x: second.x!, y: second.y! }) === 1;
  const free = SIDES.map(([x, y]) => ({ x: first.x! + x, y: first.y! + y })).find(
    ({ x, y }) => map.isGround(x, y) && !map.getFog(x, y) && !map.getUnit(x, y),
  );
  if (isNext || !free) drop(third, first.x!, first.y!);
  else drop(second, free.x, free.y);
  return true;
}

/** Taps what holds something for the player. */
function pick({ map }: Merge): boolean {
  const units = map.listAvailableUnits();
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
  const clock = useTestClock();
  usePageStorage();
  const families = new Families();
  families.initialize();
  const island = compileBoard(boards[0]!, families, []);
  const board = { rows: island.map, content: { ...island } };
  let game = openMergeGame(board);
  const leave = (pause: number) => {
    game.stop();
    DataLoader.flushAll();
    clock.sleep(pause);
    game = openMergeGame(board);
  };
  for (let move = 1; move < 200 && !game.fogs.isOpened('fog2'); move++) {
    clock.advance(3000);
    const fog = game.fogs.getBlockById('fog2')!;
    const withered = game.map.listAvailableUnits({ code: 'wheat', stage: 5 })[0];
    const hasMoved = merge(game) || pick(game);
    if (!hasMoved && fog.state === CANOPEN) fog.open();
    else if (!hasMoved && withered) runFirstAction(withered);
    else if (!hasMoved) {
      leave(HOUR);
      clock.advance(MINUTE);
    } else if (move % 5 === 0) leave(0);
  }
  expect([game.fogs.isOpened('fog2'), mirvane.user.level, game.wands]).toEqual([true, 1, 0]);
});
