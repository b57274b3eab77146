import type { SpriteFrame } from './frames.ts';
import type { Point } from './geometry.ts';
import { Node } from './Node.ts';
import { throughInverse } from './transform.ts';

/** One picture among the many of a node: where and how it is drawn, in the node's own space. */
export class Piece {
  /** Nothing is drawn without a frame. */
  frame: SpriteFrame | null = null;
  /** Brightens what lies behind it. */
  additive = false;
  // The way from the frame's own space (its lower left corner, y upwards) into the node's.
  a = 1;
  b = 0;
  c = 0;
  d = 1;
  x = 0;
  y = 0;
  // Colour and opacity, 0 to 1.
  red = 1;
  green = 1;
  blue = 1;
  alpha = 1;
}

/** A node that draws many moving pictures at the price of one: a skeleton's parts, a cloud of particles. */
export abstract class PiecesNode extends Node {
  /** From back to front. Pieces come and go by their frames: a list of constant length is drawn much cheaper. */
  readonly pieces: Piece[] = [];

  override get pictureKind() {
    return 'pieces' as const;
  }

  protected override isOpaqueAt(point: Point): boolean {
    const place = this.convertToNodeSpace(point);
    return this.pieces.some((piece) => {
      const inFrame = throughInverse(piece, place);
      return inFrame && piece.frame?.isOpaqueAt(inFrame);
    });
  }
}
