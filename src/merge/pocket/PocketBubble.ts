import type { Point } from '../../engine/geometry.ts';
import type { Node } from '../../engine/Node.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import type { Pocket } from './Pocket.ts';

/** What a bubble holds: a new unit, or one with all that it had on the board. */
export interface PocketUnit extends UnitReference {
  pointsValue?: unknown;
  prizes?: unknown;
  extraPrizes?: unknown;
  grounded?: unknown;
}

/** A unit that waits over the board for a free cell. */
export class PocketBubble {
  readonly code: string;
  readonly stage: number;
  private readonly unit: PocketUnit;
  /** Its place over the board; unset until it was first shown. */
  x?: number;
  y?: number;
  /** Its unit stands on the board. */
  spawned = false;
  onRemoved: () => void = () => {};
  onGetView: () => Node | undefined = () => undefined;

  constructor(
    private readonly pocket: Pocket,
    { x, y, ...unit }: PocketUnit & Partial<Point>,
    /** Where it comes from. */
    readonly cell?: Point,
  ) {
    this.code = unit.code;
    this.stage = unit.stage;
    this.unit = unit;
    this.x = x;
    this.y = y;
  }

  getUnit(): PocketUnit {
    return { ...this.unit };
  }

  remove(): void {
    this.pocket.removeBubble(this);
    this.onRemoved();
  }

  setPosition(x: number, y: number): void {
    this.x = Math.round(x);
    this.y = Math.round(y);
    this.pocket.save();
  }
}
