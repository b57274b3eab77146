import type { Point } from '../engine/geometry.ts';
import type { Touch } from '../engine/input/Touch.ts';
import type { SpawnViewOptions } from './BoardGame.ts';
import type { Unit } from './Unit.ts';
import type { UnitView } from './view/UnitView.ts';

/**
 * What a unit tells the view that shows it. Each call does nothing, or simply goes on, until a view (or a component)
 * puts its own function in its place.
 */
export class UnitHooks {
  checkTouchInside(_touch: Touch): boolean {
    return false;
  }
  onClickEvent(_touch: Touch): void {}
  onDragStart(): boolean {
    return false;
  }
  onDragMove(_event: { touch: Touch }): void {}
  onDragMoveThrottled(_event: { touch: Touch }): void {}
  onDragEnd(): void {}
  /** Something interrupts the drag: the unit goes back. */
  onDragCancel(): void {}

  /** It appears on the board. */
  onAdd(): void {}
  /** Its view goes at once. */
  onRemove(): void {}
  /** It bursts; the view may stay, and another unit may have fired at it. */
  onDestruction(_keep?: boolean, _origin?: Unit): void {}
  /** It opens and is gone. */
  onBurst(): void {}
  /** It stands on another cell, or goes back to its own. */
  onMove(): void {}

  /** It flies to the cell where its group merges. */
  onMerge(_target: Point): void {}
  onStartAnimateMerge(_target: Point): void {}
  onStopAnimateMerge(_dragged: Unit): void {}
  onStartDidMerged(): void {}
  onDidMerged(_first: Unit, _index: number): void {}

  onShowUp(done?: () => void): void {
    done?.();
  }
  onSqueeze(): void {}
  onSpawned(_source: unknown, _index: number, _options?: SpawnViewOptions): void {}
  onFogOpen(): void {}
  onShowFresh(): void {}

  onMarkError(): void {}
  onMarkDragging(): void {}
  onMarkNormal(): void {}

  onInfoOpened(): void {}
  /** With a flag when an action follows. */
  onInfoClosed(_hasAction?: boolean): void {}

  /** With a flag when some of the prizes found no place. */
  onPrizeChanged(_hasFailed?: boolean): void {}
  onPrizeHarvested(): void {}
  onPrizeNotHarvested(): void {}

  onGetView(): UnitView | undefined {
    return undefined;
  }
  onShowPoints(): void {}
  onHidePoints(): void {}
  onClaimPoints(_amount: number, done: () => void): void {
    done();
  }
  /** Another unit has taken it in. */
  onGetDnDAccepted(_acceptor: Unit): void {}
  onCustomDie(): void {}
  /** After so many seconds. */
  onCustomSpawn(_delay?: number): void {}
  onUpdateCustomerMark(): void {}
  /** Takes away what floats above the unit. */
  removeAdditionalViews(): void {}
}
