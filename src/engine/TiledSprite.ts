import { FramedNode } from './FramedNode.ts';

/** A picture repeated over the node's size, from the upper left. */
export class TiledSprite extends FramedNode {
  override get pictureKind() {
    return 'tiled' as const;
  }
}
