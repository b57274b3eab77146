import type { Rect } from './geometry.ts';
import { Node } from './Node.ts';

/**
 * Shows a large still branch as ready pictures, drawn once: a map's ground costs no more than a few sprites. What is in
 * sight is drawn with the next frame, and the rest part by part with those that follow.
 * The content stands outside the tree, so that it neither moves nor takes input.
 */
export class BakedNode extends Node {
  /** This part of the content is about to be drawn: whoever knows what lies elsewhere hides it meanwhile. */
  onDrawPart: (part: Rect) => void = () => {};

  override get pictureKind() {
    return 'baked' as const;
  }

  constructor(
    readonly content: Node,
    /** The part of the content's parent space that is drawn; it becomes the node's own rectangle. */
    readonly area: Rect = { x: 0, y: 0, ...content.getContentSize() },
    /** Pixels for each point. */
    readonly density = 1,
  ) {
    super();
    this.initContentSize(area.width, area.height);
  }

  /** Draws the content again after it has changed. */
  refresh(): void {
    this.updatePicture();
  }
}
