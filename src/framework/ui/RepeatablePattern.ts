import { Node } from '../../engine/Node.ts';
import { Sprite } from '../../engine/Sprite.ts';
import { HORIZONTAL } from './kit/constants.ts';
import { Layout } from './Layout.ts';

/** One picture side by side, as often as the width needs it, squeezed to exactly that width. */
export class RepeatablePattern extends Node {
  constructor(
    private readonly patternWidth: number,
    private readonly image: string,
  ) {
    super();
  }

  override build(): void {
    const { image, patternWidth } = this;
    const count = Math.ceil(patternWidth / new Sprite(image).width);
    const pictures = Array.from({ length: count }, () => new Sprite(image));
    const row = Layout.create(pictures, { direction: HORIZONTAL, y: 0 });
    row.setScale(patternWidth / row.width, 1);
    this.setContentSize(patternWidth, row.height);
    this.setAnchorPoint(0.5, 1);
    this.addChild(row).setPosition(patternWidth / 2, row.height / 2);
  }
}
