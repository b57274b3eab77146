import { Node } from './Node.ts';

/** Shows of its children only what lies inside its own rectangle. */
export class ClippingNode extends Node {
  override get pictureKind() {
    return 'clipping' as const;
  }

  private clips = true;

  get clippingEnabled(): boolean {
    return this.clips;
  }

  set clippingEnabled(value: boolean) {
    if (value === this.clips) return;
    this.clips = value;
    this.updatePicture();
  }
}
