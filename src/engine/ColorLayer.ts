import { type Color, WHITE } from './Color.ts';
import { Node } from './Node.ts';

/** A rectangle of one colour, placed by its lower left corner. */
export class ColorLayer extends Node {
  override get pictureKind() {
    return 'color' as const;
  }

  constructor(color: Color = WHITE, opacity = 255, width = 0, height = 0) {
    super();
    this.color = color;
    this.opacity = opacity;
    this.initContentSize(width, height);
  }
}
