import type { SpriteFrame } from './frames.ts';
import { Node } from './Node.ts';

/** Shapes that all show parts of one frame. */
export class MeshPart {
  /** x and y of each corner in the node's own space. */
  readonly positions: number[] = [];
  /** Its place in the untrimmed frame, in points from the lower left. */
  readonly places: number[] = [];
  /** Three corners for each triangle. */
  readonly indices: number[] = [];
  private first = 0;

  constructor(readonly frame: SpriteFrame) {}

  /** The corners that follow belong to a new shape, which has no dents. */
  begin(): this {
    this.first = this.positions.length / 2;
    return this;
  }

  /** A corner, and what lies there in the frame. */
  corner(x: number, y: number, frameX: number, frameY: number): void {
    const { first } = this;
    const own = this.positions.length / 2;
    this.positions.push(x, y);
    this.places.push(frameX, frameY);
    if (own > first + 1) this.indices.push(first, own - 1, own);
  }
}

/** Draws pictures bent into any shape. Their frames lie in one texture. */
export class MeshNode extends Node {
  override get pictureKind() {
    return 'mesh' as const;
  }

  /** From back to front. */
  constructor(readonly parts: readonly MeshPart[]) {
    super();
  }
}
