import type { Point } from '../../../engine/geometry.ts';
import { listenTouch } from '../../../engine/input/dispatcher.ts';
import type { TouchListener } from '../../../engine/input/TouchListener.ts';
import type { Node } from '../../../engine/Node.ts';

/** Fingers that move less do not mean to zoom. */
const MIN_CHANGE = 3;
const ZOOM = 0.00085;

const distance = (a: Point, b: Point) => Math.abs(a.x - b.x) + Math.abs(a.y - b.y);

/**
 * Tells by how much two fingers change the zoom of a node. Listeners made later do not see their moves: what is
 * between two fingers does not scroll.
 */
export function listenPinch(
  node: Node,
  mayStart: () => boolean,
  onZoom: (change: number) => void,
): TouchListener {
  let base = 0;
  const startAgain = () => {
    const [first, second] = listener.touches;
    if (first && second) base = distance(first.location, second.location);
  };
  const listener = listenTouch(node, {
    onBegan(touch) {
      if (!mayStart()) return false;
      const [first, second = touch] = listener.touches;
      if (first) base = distance(first.location, second.location);
      return true;
    },
    onMoved(_touch, event) {
      const [first, second] = listener.touches;
      if (!first || !second) return;
      const change = distance(first.location, second.location) - base;
      if (Math.abs(change) > MIN_CHANGE) {
        base += change;
        onZoom(ZOOM * change);
      }
      event.stopPropagation();
    },
    // Of three fingers another two may be left.
    onEnded: startAgain,
    onCancelled: startAgain,
  });
  return listener;
}
