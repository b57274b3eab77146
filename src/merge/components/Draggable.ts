import type { Unit } from '../../map2d/Unit.ts';
import type { Component } from './Component.ts';

/** Dropped on a unit that takes it in, the unit goes there instead of moving or merging. */
export class Draggable implements Component {
  readonly kind = 'Draggable';
  onDragStart: () => void = () => {};
  onDragEnd: (accepted: boolean) => void = () => {};
  onHighlight: (unit: Unit) => void = () => {};
  onUnhighlight: (unit: Unit) => void = () => {};
  onPointToTarget: (unit: Unit) => void = () => {};
  onCanBeAccepted: (accepted: boolean) => void = () => {};
  /** Lit for as long as the unit is dragged. */
  private acceptors: Unit[] = [];

  constructor(private readonly unit: Unit) {}

  /** Only the first component that could take a unit in is ever asked. */
  static findAcceptorComponent(unit: Unit): Component | undefined {
    return unit.components.find((component) => component.canAcceptDraggable);
  }

  private findAcceptor(unit: Unit | undefined): Component | undefined {
    const component = unit && Draggable.findAcceptorComponent(unit);
    return component?.canAcceptDraggable?.(this.unit) ? component : undefined;
  }

  /**
   * The one in front, of those that take the unit in wherever the finger is on their picture: whoever eats it, as food is
   * good for nothing else, and whatever is so large that most of the picture stands above its cells. Behind a small building
   * the ground may be meant.
   */
  findAcceptorUnder(isHit: (unit: Unit) => boolean): Unit | undefined {
    const hit = this.acceptors.filter(
      (unit) =>
        (unit.isMultiCell() || unit.findComponent('Feedable')) && this.findAcceptor(unit) && isHit(unit),
    );
    return hit.sort((a, b) => a.x! - a.y! - (b.x! - b.y!))[0];
  }

  handleDragStart(): void {
    this.acceptors = this.unit.game.map.listAvailableUnits((unit) => this.findAcceptor(unit) !== undefined);
    for (const unit of this.acceptors) {
      unit.highlight();
      this.onHighlight(unit);
    }
    this.onDragStart();
  }

  handleDragMove(x: number, y: number): boolean {
    const { unit } = this;
    const isAccepted = this.findAcceptor(unit.game.map.getUnitWithHead(x, y)) !== undefined;
    if (isAccepted) {
      unit.light?.hide();
      unit.onMarkNormal();
    }
    this.onCanBeAccepted(isAccepted);
    return isAccepted;
  }

  handleDragEnd(x: number, y: number): boolean {
    this.unhighlightAcceptors();
    const acceptor = this.findAcceptor(this.unit.game.map.getUnitWithHead(x, y));
    this.onDragEnd(acceptor !== undefined);
    acceptor?.acceptDraggable?.(this.unit);
    return acceptor !== undefined;
  }

  handleDragCancel(): void {
    this.unhighlightAcceptors();
    this.onDragEnd(false);
  }

  private unhighlightAcceptors(): void {
    for (const unit of this.acceptors) {
      unit.unhighlight();
      this.onUnhighlight(unit);
    }
    this.acceptors = [];
  }
}
