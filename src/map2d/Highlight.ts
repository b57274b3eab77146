import { host, type TimerId } from '../engine/host.ts';
import type { Shape } from '../units/families/StageRecord.ts';
import type { Unit } from './Unit.ts';

export interface HighlightOptions {
  /** Red: equal units that cannot merge. */
  isErrorLight?: boolean;
  unit: Unit;
}

/** The light under a unit. Below a dragged one it goes along and tells whether the unit may stand there. */
export class Highlight {
  static readonly ONE_PULSE = 1500;

  readonly isErrorLight: boolean;
  readonly unit: Unit;
  /** The unit cannot stand where the light is. */
  error = false;
  private timeout: TimerId | undefined;

  constructor(
    readonly x: number,
    readonly y: number,
    { isErrorLight = false, unit }: HighlightOptions,
  ) {
    this.isErrorLight = isErrorLight;
    this.unit = unit;
  }

  // What its view takes over.
  onMove(_x: number, _y: number, _instant?: boolean): void {}
  onRemove(): void {}
  show(): void {}
  hide(): void {}
  up(): void {}

  getShape(): Shape {
    return this.unit.getShape();
  }

  move(x: number, y: number, instant?: boolean): void {
    this.error = !this.unit.canMoveTo(x, y);
    this.onMove(x, y, instant);
  }

  /** Takes the place of what was scheduled before. */
  schedule(callback: () => void, milliseconds: number): void {
    host.clearTimeout(this.timeout);
    this.timeout = host.setTimeout(callback, milliseconds);
  }

  remove(): void {
    this.destructor();
    this.onRemove();
  }

  destructor(): void {
    if (this.timeout !== undefined) host.clearTimeout(this.timeout);
    this.timeout = undefined;
  }
}
