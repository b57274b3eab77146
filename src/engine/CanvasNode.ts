import { Node } from './Node.ts';

export type Paint = (context: CanvasRenderingContext2D) => void;

/**
 * A picture drawn by hand on a 2-D surface of the node's size. There y counts downwards from the top. It is
 * drawn again whenever the graphics card has lost it or the page shows more pixels.
 */
export class CanvasNode extends Node {
  override get pictureKind() {
    return 'canvas' as const;
  }

  paint: Paint | null = null;

  constructor(width = 0, height = 0) {
    super();
    this.setAnchorPoint(0.5, 0.5);
    this.initContentSize(width, height);
  }

  draw(paint: Paint): void {
    this.paint = paint;
    this.updatePicture();
  }
}
