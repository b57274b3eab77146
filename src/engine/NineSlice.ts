import { FramedNode, type Picture } from './FramedNode.ts';
import type { Rect } from './geometry.ts';

/** A picture whose middle stretches while its borders keep their size. */
export class NineSlice extends FramedNode {
  override get pictureKind() {
    return 'nineSlice' as const;
  }

  private center?: Rect;

  /** `center` is what stretches, in pixels of the untrimmed frame; its middle third when not given. */
  constructor(...args: [picture?: Picture | null, center?: Rect]) {
    super(...(args.slice(0, 1) as [Picture?]));
    this.center = args[1];
  }

  protected override showFrame(): void {
    if (this.width === 0 && this.height === 0) this.setContentSize(this.frame!.originalSize);
    super.showFrame();
  }

  /** Counted from the upper left. */
  get capRect(): Rect {
    if (this.center) return this.center;
    const { width, height } = this.frame?.originalSize ?? { width: 0, height: 0 };
    return { x: width / 3, y: height / 3, width: width / 3, height: height / 3 };
  }

  set capRect(center: Rect) {
    this.center = center;
    this.updatePicture();
  }
}
