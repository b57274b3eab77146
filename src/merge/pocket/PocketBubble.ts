import type { Point } from '../../engine/geometry.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import type { Pocket } from './Pocket.ts';

/** A unit that waits over the board for a free cell. */
export class PocketBubble {
  readonly code: string;
  readonly stage: number;
  /** Its place over the board; unset until it was first shown. */
  x?: number;
  y?: number;
  /** Its unit stands on the board. */
  spawned = false;
  onRemoved: () => void = () => {};

  constructor(
    private readonly pocket: Pocket,
    { code, stage, x, y }: UnitReference & Partial<Point>,
    /** Where it comes from. */
    readonly cell?: Point,
  ) {
    this.code = code;
    this.stage = stage;
    this.x = x;
    this.y = y;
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
