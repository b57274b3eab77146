/*
 * Shows a frame at the frame's own original size and can mirror it along either axis. Changing a
 * flip asks for the picture to be updated at once.
 */
import { FramedNode } from './FramedNode.ts';

/** A picture at the size of its frame. */
export class Sprite extends FramedNode {
  override get pictureKind() {
    return 'sprite' as const;
  }

  private isFlippedX = false;
  private isFlippedY = false;

  protected override showFrame(): void {
    const { width, height } = this.frame!.originalSize;
    // Done before the base shows the frame, so that it works with the new size; an unchanged size
    // is not set again.
    if (width !== this.width || height !== this.height) this.setContentSize(width, height);
    super.showFrame();
  }

  /** Mirrors the picture, not the children. */
  get flippedX(): boolean {
    return this.isFlippedX;
  }

  set flippedX(value: boolean) {
    this.isFlippedX = value;
    this.updatePicture();
  }

  get flippedY(): boolean {
    return this.isFlippedY;
  }

  set flippedY(value: boolean) {
    this.isFlippedY = value;
    this.updatePicture();
  }
}
