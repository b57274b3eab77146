import type { Unit } from '../../../map2d/Unit.ts';
import { Equals } from '../../../map2d/unitKeys.ts';
import type { AdviceMove } from '../AdviceMove.ts';
import { cellOf, MergeAdviceBaseLogic } from './MergeAdviceBaseLogic.ts';

/** In cells; who takes something in stands no farther from it. */
const MAX_DISTANCE = Math.sqrt(21);

/** A unit for another one that takes it in. */
export class MergeAdviceDragLogic extends MergeAdviceBaseLogic {
  override findMove(): AdviceMove | undefined {
    const { map, tutorial } = this.game;
    const units = map.listAvailableUnits();
    const isPiece = (unit: Unit) =>
      Boolean(unit.getData().draggable) && this.targets?.some((target) => Equals(unit, target));
    const pieces = units.filter(isPiece);
    // A lesson brings the player back to whom it speaks of.
    const isNear = ({ x, y }: Unit) => Boolean(tutorial.isActive()) || map.isScreenCell(x!, y!);
    const acceptors = units.filter((unit) => isNear(unit) && !isPiece(unit) && this.accepts(unit, pieces));
    let nearest = MAX_DISTANCE;
    let pair: Unit[] | undefined;
    for (const acceptor of acceptors)
      for (const piece of pieces) {
        const distance = Math.hypot(acceptor.x! - piece.x!, acceptor.y! - piece.y!);
        if (distance >= nearest) continue;
        nearest = distance;
        pair = [piece, acceptor];
      }
    const cells = pair?.map(cellOf);
    return cells && { highlight: cells, cells };
  }

  /** Only the first component that takes in anything is asked. */
  private accepts(unit: Unit, pieces: readonly Unit[]): boolean {
    const acceptor = unit.components.find((component) => component.canAcceptDraggable);
    return acceptor !== undefined && pieces.some((piece) => acceptor.canAcceptDraggable!(piece));
  }
}
