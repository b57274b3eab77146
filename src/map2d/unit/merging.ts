import type { Point } from '../../engine/geometry.ts';
import { mirvane } from '../../mirvane.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import type { Unit } from '../Unit.ts';
import { isSpent } from './goods.ts';
import { CalcCupStars } from './sale.ts';

/** How long a merged unit is admired before its rewards fly off. */
export const REWARDS_DELAY = 700;

/** Whether dropping the unit on the other one merges them; with magic, a crystal merges with any kind. */
export function isMergeable(unit: Unit, other: Unit, magic?: boolean): boolean {
  const isSame = unit.code === other.code && unit.stage === other.stage;
  if (!isSame && !(magic && other.code !== 'crystal' && unit.isMagicCrystal())) return false;
  const data = other.getData();
  return (
    !other.isDragged() &&
    !unit.getData().unmergeable &&
    !data.unmergeable &&
    (data.mergeUnit !== undefined || !other.isLast()) &&
    isReady(unit) &&
    isReady(other) &&
    areCupsFull(unit, other)
  );
}

function isReady(unit: Unit): boolean {
  return !unit.isLockedUnit() && unit.isBuilt() && !isSpent(unit);
}

function areCupsFull(unit: Unit, other: Unit): boolean {
  const cup = unit.findComponent('CupComponent');
  const otherCup = other.findComponent('CupComponent');
  return !cup || !otherCup || (cup.isFull() && otherCup.isFull());
}

/** What a merge of such units gives; nothing after the last stage. */
export function getMergeUnit({ code, stage }: UnitReference): UnitReference | undefined {
  const { units } = mirvane.families.get(code)!;
  if (units[stage]?.mergeUnit) return units[stage].mergeUnit;
  const next = units.findIndex(({ deleted }, index) => index > stage && !deleted);
  return next < 0 ? undefined : { code, stage: next };
}

/** The units at the cell with which a drop there would merge. */
export function listMergeAtPoint(unit: Unit, x: number, y: number): Point[] | undefined {
  const { map } = unit.game;
  const target = map.getUnit(x, y);
  if (!target || !map.isGround(x, y) || map.getFog(x, y) || !unit.isMergeable(target, true)) return undefined;
  // In a lesson any of the three may be dragged onto any other, even the one between them.
  const isLesson = Boolean(unit.game.tutorial.isActive());
  const isOrigin = (cellX: number, cellY: number) => isLesson && cellX === unit.x && cellY === unit.y;
  const cells = map.bfs(
    x,
    y,
    (cellX, cellY) => isOrigin(cellX, cellY) || map.compareMergeable(target, cellX, cellY),
  );
  return asGroup(cells.filter((cell) => !isOrigin(cell.x, cell.y)));
}

/** Units equal to this one, whether they can merge or not. */
export function listSameItemsGroup(unit: Unit, x: number, y: number): Point[] | undefined {
  const { map } = unit.game;
  if (!map.compareEqual(unit, x, y)) return undefined;
  return asGroup(map.bfs(x, y, (cellX, cellY) => map.compareEqual(unit, cellX, cellY)));
}

function asGroup(cells: Point[]): Point[] | undefined {
  return cells.length > 1 ? cells : undefined;
}

/** A result of a merge arrives. */
export function didMerged(unit: Unit, first: Unit, index: number): void {
  const { game } = unit;
  if (unit.equals(first)) {
    const rewards: Record<string, unknown> = unit.isBuilt() ? { ...unit.getCreatePrize() } : {};
    const type = game.findClanCup();
    const amount = CalcCupStars(unit);
    if (type && amount > 0) rewards.cup = { type, amount };
    if (Object.keys(rewards).length > 0) game.addRewards(rewards, unit, REWARDS_DELAY);
  }
  unit.onDidMerged(first, index);
}
