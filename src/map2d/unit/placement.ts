import type { Point } from '../../engine/geometry.ts';
import { throwAsync } from '../../engine/util/throwAsync.ts';
import { mirvane } from '../../mirvane.ts';
import { LAYER_UNITS } from '../layers.ts';
import type { Unit } from '../Unit.ts';
import { abandonDrag } from './drag.ts';

/** Puts a lifted unit on the board. Whoever shows it tells its view. */
export function setPosition(unit: Unit, x: number, y: number): void {
  if (mirvane.config.debugMode && !unit.isLifted())
    throw new Error('setPosition for already positioned unit');
  const { map } = unit.game;
  const bodies = unit.findComponent('MultiCell')?.bodyUnits;
  for (const [index, offset] of unit.getShape().entries()) {
    const part = bodies?.[index] ?? unit;
    part.x = x + offset.x;
    part.y = y + offset.y;
    const other = map.getUnitWithHead(part.x, part.y);
    if (other) putAway(other, { x: part.x, y: part.y });
    map.add(LAYER_UNITS, part.x, part.y, part);
  }
  unit.save();
}

/** Takes the unit's cells off the board and keeps the unit. */
export function lift(unit: Unit): void {
  const { debugMode } = mirvane.config;
  if (unit.isLifted()) {
    if (debugMode) throw new Error('Lift twice!');
    return;
  }
  const { map, unitSaver } = unit.game;
  const { code, stage } = unit;
  const x = unit.x!;
  const y = unit.y!;
  // Of a unit that was removed, the cell and its record may be another one's by now.
  if (map.getUnit(x, y) === unit) unitSaver.remove(x, y);
  for (const offset of unit.getShape()) {
    const part = map.getUnit(x + offset.x, y + offset.y);
    if (!part) {
      const place = { code, stage, x, y, partX: offset.x, partY: offset.y };
      const message = `Unit undefined - ${JSON.stringify(place)}`;
      if (offset.x === 0 && offset.y === 0) throw new Error(message);
      throwAsync(message);
      continue;
    }
    if (part !== unit && part.head !== unit) {
      if (debugMode) throw new Error('Error while liftUnitFromMap!');
      continue;
    }
    part.x = undefined;
    part.y = undefined;
    map.remove(LAYER_UNITS, x + offset.x, y + offset.y);
  }
}

export function remove(unit: Unit, silent?: boolean): void {
  const { map, unitSaver, customers, workers } = unit.game;
  abandonDrag(unit);
  workers.clearAssignment(unit);
  unit.unhighlight();
  if (!unit.isLifted()) {
    const x = unit.x!;
    const y = unit.y!;
    if (map.getUnit(x, y) === unit) {
      map.remove(LAYER_UNITS, x, y);
      unitSaver.remove(x, y);
    } else if (mirvane.config.debugMode) {
      throw new Error('Cant be! ');
    }
  }
  for (const component of unit.components) component.handleRemove?.();
  unit.removeAdditionalViews();
  if (!silent) unit.onRemove();
  customers.onUnitRemoved(unit);
  unit.destructor();
}

/** There is no room on the board: the unit waits over the cell, with the work that was done on it. */
export function putAway(unit: Unit, cell: Point): void {
  const { pocket, workers } = unit.game;
  workers.findAssigned(unit)?.completeAssignment();
  unit.remove();
  pocket?.addUnits([unit], cell);
}

/** What stands in the way goes to the nearest free place, or into the pocket. */
export function move(unit: Unit, x: number, y: number): void {
  const { map, workers } = unit.game;
  const displaced = new Set<Unit>();
  for (const offset of unit.getShape()) {
    const other = map.getUnitWithHead(x + offset.x, y + offset.y);
    if (other && other !== unit) displaced.add(other);
  }
  if (!unit.isLifted()) unit.liftUnitFromMap();
  for (const other of displaced) other.liftUnitFromMap();
  unit.setPosition(x, y);
  unit.unhighlight();
  unit.onMove();
  for (const other of displaced) {
    const { preferredEarthType } = other.getData();
    const slot = map.findEmptySlot(x, y, other, { preferredEarthType, skipCheckResource: true });
    if (slot) {
      other.setPosition(slot.x, slot.y);
      other.onMove();
    } else putAway(other, { x, y });
  }
  const moved = [unit, ...displaced];
  // While the game loads, nothing is saved yet.
  for (const each of moved) each.wantsSave = true;
  if (moved.some((each) => workers.findAssigned(each))) workers.save();
}

/** Single units that can be moved do not block: they make way. */
export function isBlockedCell(unit: Unit, x: number, y: number): boolean {
  const { map } = unit.game;
  if (!map.isGround(x, y) || map.getFog(x, y)) return true;
  if (map.getEarthType(x, y) !== unit.getData().preferredEarthType) return true;
  const other = map.getUnit(x, y);
  if (!other || other === unit || other.head === unit) return other !== undefined && !other.isMovable();
  return other.isMultiCellBody() || other.isMultiCell() || !other.isMovable();
}

export function canMoveTo(unit: Unit, x: number, y: number): boolean {
  return unit.getShape().every((offset) => !unit.isBlockedCell(x + offset.x, y + offset.y));
}
