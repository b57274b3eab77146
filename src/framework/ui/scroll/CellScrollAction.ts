import type { Point } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/Node.ts';
import { ScrollAction, type ScrollActionOptions } from './ScrollAction.ts';

/** The running game's board answers here, for as long as there is one. */
export const boardCells = {
  /** The view of whatever stands on the cell. */
  getView: (_x: number, _y: number): Node | null | undefined => undefined,
};

/** Scrolls the board to one of its cells: to anything that has the place of one, such as a unit. */
export class CellScrollAction extends ScrollAction {
  private readonly cell: Point;

  constructor({ x, y }: Point, options: ScrollActionOptions = {}) {
    super(boardCells.getView(x, y), options);
    this.cell = { x, y };
  }

  override clone(): CellScrollAction {
    return new CellScrollAction(this.cell, this.options).easedLike(this);
  }
}
