import { logEvent } from '../../boot/logEvent.ts';
import type { Point, Size } from '../../engine/geometry.ts';
import { LAYER_UNITS } from '../../map2d/layers.ts';
import { getShapeCenter } from '../../map2d/shapes.ts';
import { Unit } from '../../map2d/Unit.ts';
import { putAway } from '../../map2d/unit/placement.ts';
import type { Shape } from '../../units/families/StageRecord.ts';
import type { Component } from './Component.ts';

/** The unit covers several cells. On each but its own stands a body that answers for it. */
export class MultiCell implements Component {
  readonly kind = 'MultiCell';
  readonly shape: Shape;
  /** In the order of the shape, the unit itself among them. */
  readonly bodyUnits: readonly Unit[];

  constructor(private readonly unit: Unit) {
    this.shape = unit.getShape();
    this.bodyUnits = this.shape.map(({ x, y }) => {
      if (x === 0 && y === 0) return unit;
      const body = new Unit({ code: 'multiCellBody', stage: 0 }, unit.game);
      body.head = unit;
      return body;
    });
  }

  /** From the middle of the unit's own cell to that of the whole shape, in the units of the board's view. */
  getCenter(): Point {
    return getShapeCenter(this.shape);
  }

  /** How far the shape reaches from its own cell. */
  getSize(): Size {
    return {
      width: Math.max(...this.shape.map(({ x }) => x)),
      height: Math.max(...this.shape.map(({ y }) => y)),
    };
  }

  /** Claims the cells of bodies that are missing after loading; whatever stands there moves aside. */
  restore(): void {
    const { map } = this.unit.game;
    for (const [index, offset] of this.shape.entries()) {
      const body = this.bodyUnits[index]!;
      const x = this.unit.x! + offset.x;
      const y = this.unit.y! + offset.y;
      const other = map.getUnitWithHead(x, y);
      if (body === this.unit || map.getUnit(x, y) === body) continue;
      if (other) {
        const slot = map.findEmptySlot(x, y, other);
        if (slot) {
          other.move(slot.x, slot.y);
        } else putAway(other, { x, y });
      }
      body.x = x;
      body.y = y;
      map.add(LAYER_UNITS, x, y, body);
      logEvent('restore_multicellbody');
    }
  }

  handleRemove(): void {
    for (const body of this.bodyUnits) if (body !== this.unit) body.remove();
  }
}
