import { Color } from '../Color.ts';
import { ColorLayer } from '../ColorLayer.ts';
import type { Size } from '../geometry.ts';
import { Node } from '../Node.ts';

export type Placement = readonly [a: number, b: number, c: number, d: number, x: number, y: number];

const DEGREES = 180 / Math.PI;
const JOINT: Size = { width: 30, height: 5 };

/** Shows a developer where a skeleton's pictures and bones lie. */
export class SkeletonOutlines extends Node {
  private readonly paint: Color;

  constructor(color: [number, number, number]) {
    super();
    this.paint = new Color(...color);
  }

  /** Boxes of these sizes, their lower left corners placed; no size marks a joint and where it points. */
  show(boxes: readonly { placement: Placement; size?: Size }[]): void {
    while (this.children.length > boxes.length) this.removeChild(this.children.at(-1)!);
    while (this.children.length < boxes.length) this.addChild(new ColorLayer(this.paint, 70));
    boxes.forEach(({ placement: [a, b, c, d, x, y], size = JOINT }, index) => {
      const box = this.children[index]!;
      box.setContentSize(size.width, size.height);
      box.setPosition(x, y);
      box.setScale(Math.hypot(a, b), Math.hypot(c, d));
      box.rotationY = -Math.atan2(b, a) * DEGREES;
      box.rotationX = -Math.atan2(-c, d) * DEGREES;
    });
  }
}
