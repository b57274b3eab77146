import type { Point } from '../../engine/geometry.ts';
import type { Node } from '../../engine/Node.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import type { Pocket } from './Pocket.ts';

/** What a bubble holds; a star that was paid for is worth its own points. */
export type PocketUnit = UnitReference & { pointsValue?: number };

/** A unit that waits over the board for a free cell. */
export class PocketBubble {
  readonly code: string;
  readonly stage: number;
  private readonly pointsValue: number | undefined;
  /** Its place over the board; unset until it was first shown. */
  x?: number;
  y?: number;
  /** Its unit stands on the board. */
  spawned = false;
  onRemoved: () => void = () => {};
  onGetView: () => Node | undefined = () => undefined;

  constructor(
    private readonly pocket: Pocket,
    { code, stage, pointsValue, x, y }: PocketUnit & Partial<Point>,
    /** Where it comes from. */
    readonly cell?: Point,
  ) {
    this.code = code;
    this.stage = stage;
    this.pointsValue = pointsValue;
    this.x = x;
    this.y = y;
  }

  getUnit(): PocketUnit {
    const { code, stage, pointsValue } = this;
    return { code, stage, ...(pointsValue && { pointsValue }) };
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
