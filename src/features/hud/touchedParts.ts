import { FramedNode } from '../../engine/FramedNode.ts';
import { type Point, rectContains, rectUnion } from '../../engine/geometry.ts';
import { engineHooks } from '../../engine/hooks.ts';
import { listenTouch } from '../../engine/input/dispatcher.ts';
import type { Touch } from '../../engine/input/Touch.ts';
import type { Node } from '../../engine/Node.ts';

/** The button is pressed where these parts of it are drawn: its own box may be larger, or smaller. */
export function pressOnParts(button: Node, ...parts: readonly Node[]): void {
  button.clickRect = parts.map((part) => part.getBoundingBox()).reduce(rectUnion);
}

/** Whoever touches what is drawn of a bar means nothing that lies behind it on the board. */
export function keepTouches<Bar extends Node>(bar: Bar): Bar {
  const covers = ({ location }: Touch) =>
    bar.isDisplayed() && engineHooks.mayTakeInput(bar) && isDrawnAt(bar, location);
  listenTouch(bar, { swallow: true, covers, onBegan: covers });
  return bar;
}

function isDrawnAt(node: Node, location: Point): boolean {
  if (!node.visible || node.opacity === 0) return false;
  const isHit = node instanceof FramedNode && rectContains(node.getGlobalBoundingBox(), location);
  return isHit || node.children.some((child) => isDrawnAt(child, location));
}
