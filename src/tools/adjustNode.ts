import type { Point } from '../engine/geometry.ts';
import { Label } from '../engine/Label.ts';
import type { Node } from '../engine/Node.ts';
import { mirvane } from '../mirvane.ts';

/** What a node may do itself when it is adjusted. */
interface Adjustable {
  /** Answers whether it took the key. */
  onArrowPressed?(key: string): boolean;
  onChangeScale?(dx: number, dy: number): void;
  onDeletePressed?(): void;
  /** The picture whose anchor counts. */
  sprite?: Node;
}

const ARROWS: Record<string, Point> = {
  ArrowLeft: { x: -1, y: 0 },
  ArrowRight: { x: 1, y: 0 },
  ArrowUp: { x: 0, y: 1 },
  ArrowDown: { x: 0, y: -1 },
};

const FAR = 10;
const SCALE_STEP = 0.05;
const ANCHOR_STEP = 0.01;

/** The switch on the page that lets the arrows move anchors. */
const page = globalThis as { keyboardAnchorsMode?: boolean };

/** By the letter that is held: what the arrows change instead of the place. */
const changes: Record<string, (node: Node & Adjustable, arrow: Point) => void> = {
  r(node, { x, y }) {
    node.rotation += x + y;
  },
  s(node, { x, y }) {
    const step = (x + y) * SCALE_STEP;
    rescale(node, step * Math.sign(node.scaleX || 1), step * Math.sign(node.scaleY || 1));
  },
  m(node, { x }) {
    if (x) rescale(node, -2 * node.scaleX, 0);
    else rescale(node, 0, -2 * node.scaleY);
  },
  w: (node, { y }) => node.setContentSize(node.width + y, node.height),
  h: (node, { y }) => node.setContentSize(node.width, node.height + y),
  f(node, { y }) {
    if (node instanceof Label) node.setFontSize(node.getFontSize() + y);
  },
  d(node, { x, y }) {
    if (!(node instanceof Label)) return;
    const { width, height } = node.format.dimensions;
    node.setDimensions((width || node.width) + x, (height || node.height) + y);
  },
};

function rescale(node: Node & Adjustable, dx: number, dy: number): void {
  const round = (value: number) => Math.round(value * 100) / 100;
  node.setScale(round(node.scaleX + dx), round(node.scaleY + dy));
  node.onChangeScale?.(dx, dy);
}

/** Answers whether the key was an arrow. `moved` counts how far the arrows have moved the node. */
export function adjustNode(node: Node & Adjustable, key: string, moved: Point): boolean {
  if (key === 'Delete') node.onDeletePressed?.();
  const arrow = ARROWS[key];
  if (!arrow) return false;
  if (node.onArrowPressed?.(key)) return true;
  const isHeld = (name: string) => mirvane.keyboardController?.isPressed(name);
  if (page.keyboardAnchorsMode) {
    // The anchor goes one way, so the picture goes the other.
    const anchored = node.sprite ?? node;
    const [dx, dy] = [-arrow.x * ANCHOR_STEP, -arrow.y * ANCHOR_STEP];
    anchored.setAnchorPoint(anchored.anchorX + dx, anchored.anchorY + dy);
    moved.x += dx;
    moved.y += dy;
    const cut = ({ x, y }: Point) => `${x.toFixed(2)} x ${y.toFixed(2)}`;
    console.log(`anchors: ${cut(anchored.getAnchorPoint())}\toffsets: ${cut(moved)}`);
    return true;
  }
  const held = Object.keys(changes).find(isHeld);
  if (held) changes[held]!(node, arrow);
  else {
    const step = isHeld('Shift') ? FAR : 1;
    node.setPosition(node.x + arrow.x * step, node.y + arrow.y * step);
    moved.x += arrow.x * step;
    moved.y += arrow.y * step;
  }
  return true;
}
