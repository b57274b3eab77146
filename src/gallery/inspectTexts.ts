/*
 * Walks the running scene and lists labels that are too small, run over the side of the screen or
 * have a word split between lines. One walker carries the clipping flag down the tree, and inspect
 * measures the labels it is handed in pixels of the page.
 */
import { ClippingNode } from '../engine/ClippingNode.ts';
import { director } from '../engine/Director.ts';
import { Label } from '../engine/Label.ts';
import type { Node } from '../engine/Node.ts';

/** Below this many pixels of the page nobody reads a text. */
const READABLE = 9;
const TOLERANCE = 4;
const BLANKS = /\s+/;
/** Lines of other scripts may end anywhere. */
const ALPHABETIC = /^[\p{Script=Latin}\p{Script=Cyrillic}\p{Script=Arabic}]+$/u;

interface Complaint {
  text: string;
  what: string;
}

/** The texts in sight that are too small to be read, cut off by the screen, or broken within a word. */
export function inspectTexts(): Complaint[] {
  const complaints: Complaint[] = [];
  const canvas = document.querySelector('canvas')!;
  const pixels = canvas.clientHeight / director.size.height;
  const visit = (node: Node, isClipped: boolean) => {
    if (!node.visible || node.opacity === 0) return;
    if (node instanceof Label && node.getString().trim() && node.layout)
      for (const what of inspect(node, pixels, isClipped)) complaints.push({ text: node.getString(), what });
    for (const child of node.children) visit(child, isClipped || node instanceof ClippingNode);
  };
  visit(director.runningScene!, false);
  return complaints;
}

function inspect(label: Label, pixels: number, isClipped: boolean): string[] {
  const { x, y, width, height } = label.getBoundingBoxToWorld();
  const { width: sceneWidth, height: sceneHeight } = director.size;
  const isInSight = x < sceneWidth && x + width > 0 && y < sceneHeight && y + height > 0;
  // A width of 0 can still pass the test for sight, so it is ruled out here by itself.
  if (!isInSight || width === 0) return [];
  const size = label.getFontSize() * (height / label.height) * pixels;
  const found: string[] = [];
  if (size < READABLE) found.push(`${size.toFixed(1)} px`);
  // A label starting at x -3 passes, one at -5 doesn't.
  const isBeyond = x < -TOLERANCE || x + width > sceneWidth + TOLERANCE;
  if (isBeyond && !isClipped) found.push('cut off by the screen');
  const { lines } = label.layout!;
  const words = new Set(label.getString().split(BLANKS));
  // Words are cut at blanks, so a piece with digits or punctuation such as 20% fails ALPHABETIC
  // and is passed over; Lev from Level is not.
  const isBroken = lines.some((line) =>
    line.split(BLANKS).some((word) => ALPHABETIC.test(word) && !words.has(word)),
  );
  if (isBroken) found.push('broken within a word');
  return found;
}
