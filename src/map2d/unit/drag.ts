/*
 * Carries one unit through a drag: the start lights it, each move picks the cell that is meant and
 * previews a merge there, and the end merges, moves or sends the unit back. The chosen cell is
 * kept in the unit's dragX and dragY, and the end reads it from there instead of taking
 * coordinates. The map's dragging field separately tells which unit is held. Moves and ends do
 * nothing unless isDragged agrees, so a start has to come first.
 */
import type { Point } from '../../engine/geometry.ts';
import { mirvane } from '../../mirvane.ts';
import { round } from '../iso.ts';
import type { Map2d } from '../Map2d.ts';
import type { Unit } from '../Unit.ts';

/** A finger this far from the middle of a cell also reaches for the next one. */
const REACH = 0.35;

export function dragStart(unit: Unit): boolean {
  if (!unit.isMovable()) return false;
  const { map, userStatus } = unit.game;
  userStatus.reportUserAction();
  map.setDragging(unit);
  unit.highlight({ drag: true });
  unit.onMarkDragging();
  unit.findComponent('Draggable')?.handleDragStart();
  unit.dragX = unit.x;
  unit.dragY = unit.y;
  return true;
}

export function dragMove(unit: Unit, fx: number, fy: number): void {
  if (!unit.isDragged()) return;
  const candidates = listCandidates(unit, fx, fy);
  let cell = candidates[0]!;
  // A real merge at any candidate goes before a group of equal units that cannot merge, even if
  // that group lies at a likelier cell.
  let group = findGroup(candidates, ({ x, y }) => unit.listMergeAtPoint(x, y));
  const wrongMerged = !group;
  group ??= findGroup(candidates, ({ x, y }) => unit.listSameItemsGroup(x, y));
  if (group) cell = group[0]!;
  const { x, y } = cell;
  // The finger often moves within one cell; lights and hints are rebuilt only when the chosen cell
  // changes.
  if (x === unit.dragX && y === unit.dragY) return;
  unit.dragX = x;
  unit.dragY = y;

  const { light } = unit;
  // The old preview has to go first: highlightMerge overwrites unit.clusters, and the lights of
  // the former cells could then no longer be found.
  unit.unhighlightMerge();
  light?.show();
  if (group) {
    light?.hide();
    unit.highlightMerge([group], { wrongMerged });
  } else if (mirvane.gameModes?.lightUpOnHoveredUnit) lightUp(unit, cell);
  light?.move(x, y);
  if (unit.findComponent('Draggable')?.handleDragMove(x, y)) return;
  if (!light || light.error) unit.onMarkError();
  else unit.onMarkDragging();
}

/** What lies below it. */
function lightUp(unit: Unit, cell: Point): void {
  const other = unit.game.map.getUnit(cell.x, cell.y);
  if (!other || other === unit) return;
  // Kept as a cluster although nothing merges, so that the next unhighlightMerge puts out this
  // light too.
  unit.clusters = [[cell]];
  other.highlight();
}

/** The cells that the finger may mean, the likeliest first. A large unit is held at its middle. */
function listCandidates(unit: Unit, fx: number, fy: number): Point[] {
  const size = unit.findComponent('MultiCell')?.getSize();
  if (size) return [{ x: round(fx - size.width / 2), y: round(fy - size.height / 2) }];
  const x = round(fx);
  const y = round(fy);
  const cells = [{ x, y }];
  // With fx 3.4 and fy 2.1 the list is (3, 2), then (4, 2); with fx 3.6 it is (4, 2), then (3, 2).
  // The diagonal neighbour is not offered.
  if (Math.abs(fx - x) > REACH) cells.push({ x: x + Math.sign(fx - x), y });
  if (Math.abs(fy - y) > REACH) cells.push({ x, y: y + Math.sign(fy - y) });
  return cells;
}

function findGroup(cells: readonly Point[], list: (cell: Point) => Point[] | undefined): Point[] | undefined {
  for (const cell of cells) {
    const group = list(cell);
    if (group) return group;
  }
  return undefined;
}

export function dragEnd(unit: Unit): void {
  if (!unit.isDragged()) return;
  const { game } = unit;
  // Has to be read before putOut, which takes the light away. A missing light counts as a refusal
  // too.
  const isRefused = !unit.light || unit.light.error;
  const x = unit.dragX!;
  const y = unit.dragY!;
  putOut(unit);
  game.userStatus.reportUserAction();
  if (unit.findComponent('Draggable')?.handleDragEnd(x, y)) {
    forgetDrag(unit);
    return;
  }
  if (isRefused) {
    goBack(unit);
    return;
  }
  // Asked anew, since putOut has cleared the preview and the board may have changed since the last
  // move.
  const group = unit.listMergeAtPoint(x, y);
  if (!group) {
    // Something may have come to rest there meanwhile.
    if (!unit.canMoveTo(x, y)) {
      goBack(unit);
      return;
    }
    // Looked up before the move, which pushes the other unit off this cell. Two equal units are
    // too few for a group, so they only bring up a hint.
    const other = game.map.getUnit(x, y);
    const isPair = other !== undefined && unit.isMergeable(other);
    unit.move(x, y);
    unit.afterDragEnd();
    if (isPair) game.centerHint.create({ amount: 2, unit });
    return;
  }
  // A group is found only when a unit stands at this very cell, so there is a target.
  const target = game.map.getUnit(x, y)!;
  const merge = () => {
    game.merge(group, unit, target);
    unit.afterDragEnd();
  };
  if (!unit.isMagicCrystal() || game.tutorial.isActive()) {
    merge();
    return;
  }
  const members = listMembers(game.map, group);
  // The group leaves out the dragged unit: two cells and the one in hand make 3.
  const bonus = game.mergeBonus(target, group.length + 1);
  game.confirmMerge(unit, target, bonus, (confirmed) => {
    // The player took time to answer: the game may have ended the drag or changed the group meanwhile.
    if (!unit.isDragged()) return;
    // Units are compared by identity and order, so another unit of the same kind on one of the
    // cells also calls the merge off.
    const now = listMembers(game.map, unit.listMergeAtPoint(x, y) ?? []);
    const isUnchanged =
      now.length === members.length && now.every((other, index) => other === members[index]);
    if (confirmed && isUnchanged) merge();
    else goBack(unit);
  });
}

function listMembers(map: Map2d, cells: readonly Point[]): (Unit | undefined)[] {
  return cells.map(({ x, y }) => map.getUnit(x, y));
}

/** Something else interrupts the drag: nothing moves and nothing merges. */
export function cancelDrag(unit: Unit): void {
  if (!unit.isDragged()) return;
  abandonDrag(unit);
  unit.onMove();
}

/** A unit that leaves the board is not dragged any more either. */
export function abandonDrag(unit: Unit): void {
  // After putOut the map no longer holds the unit, so a drag abandoned while the player is being
  // asked tells the component nothing.
  if (unit.game.map.dragging === unit) {
    putOut(unit);
    unit.findComponent('Draggable')?.handleDragCancel();
  }
  forgetDrag(unit);
}

export function afterDragEnd(unit: Unit): void {
  forgetDrag(unit);
  unit.game.tutorial.processFresh();
}

function putOut(unit: Unit): void {
  const { map, centerHint } = unit.game;
  unit.unhighlightMerge();
  unit.unhighlight();
  if (map.dragging === unit) map.setDragging();
  centerHint.finishCenterHint();
}

/**
 * The drag has not touched unit.x and unit.y, so the unit still has its old cell.
 */
function goBack(unit: Unit): void {
  forgetDrag(unit);
  unit.onMove();
}

function forgetDrag(unit: Unit): void {
  unit.dragX = undefined;
  unit.dragY = undefined;
}
