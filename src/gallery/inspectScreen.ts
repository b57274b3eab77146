/*
 * Walks the running scene and gathers complaints about what a player on a phone couldn't read or
 * hit. The walk passes down whether a clipping node lies above, and sizes are turned from scene
 * units into points of the page before they are compared with the limits. The separate check for
 * deaf listeners goes to the console instead of the list.
 */
import { ClippingNode } from '../engine/ClippingNode.ts';
import { director } from '../engine/Director.ts';
import { inputDispatcher } from '../engine/input/dispatcher.ts';
import { Label } from '../engine/Label.ts';
import { getPressRect } from '../engine/listeners.ts';
import { Node } from '../engine/Node.ts';
import { ImageFont } from '../framework/ui/text/ImageFont.ts';
import { Map2dView } from '../map2d/view/Map2dView.ts';

/** What can be read and hit on a phone, in points of the page. */
const READABLE = 11;
const FINGERTIP = 40;
const ROUNDING = 0.5;
const TOLERANCE = 4;
/** Lines of other scripts may end anywhere. */
const WORDS = /[\p{Script=Latin}\p{Script=Cyrillic}\p{Script=Arabic}]+/gu;

interface Complaint {
  text: string;
  what: string;
}

/** What is in sight and too small to be read or hit, cut off by the screen, or broken within a word. */
export function inspectScreen(): Complaint[] {
  const canvas = document.querySelector('canvas')!;
  // A canvas 900 points high for a scene of 1800 gives 0.5 points to a unit.
  const points = canvas.clientHeight / director.size.height;
  const complaints: Complaint[] = [];
  const visit = (node: Node, isClipped: boolean) => {
    // Returning here leaves out the whole branch, not just this node.
    if (!node.visible || node.opacity === 0) return;
    if (isText(node) && node.getString().trim() && isInSight(node))
      for (const what of inspectText(node, points, isClipped))
        complaints.push({ text: node.getString(), what });
    if (inputDispatcher.isTouchable(node) && isInSight(node))
      for (const what of inspectTap(node, points)) complaints.push({ text: describe(node), what });
    // The clipping node itself isn't excused, only what lies below it.
    for (const child of node.children) visit(child, isClipped || node instanceof ClippingNode);
  };
  visit(director.runningScene!, false);
  return complaints;
}

/**
 * Of two that take the touches of one node, the younger one never hears of a tap. Only the board lets some touches
 * through.
 */
export function reportDeaf(): void {
  director.runningScene!.performRecursive((node) => {
    if (!(node instanceof Map2dView) && inputDispatcher.countDeaf(node) > 0)
      console.error(`Two take the touches of ${describe(node)}`);
  });
}

const isText = (node: Node): node is Label | ImageFont =>
  (node instanceof Label && node.layout !== undefined) || node instanceof ImageFont;

function isInSight(node: Node): boolean {
  const { x, y, width, height } = node.getBoundingBoxToWorld();
  const { width: sceneWidth, height: sceneHeight } = director.size;
  // A box that merely touches the edge is out: x -50 with width 50 ends at 0.
  return width > 0 && x < sceneWidth && x + width > 0 && y < sceneHeight && y + height > 0;
}

function inspectText(label: Label | ImageFont, points: number, isClipped: boolean): string[] {
  const { x, width, height } = label.getBoundingBoxToWorld();
  // World height over own height is the scale: font size 24 at half scale with 0.8 points to a
  // unit makes 9.6.
  const size = label.getFontSize() * (height / label.height) * points;
  const found: string[] = [];
  // The limit is 10.95: a size of 10.96, which would read 11.0, passes.
  if (size < READABLE - ROUNDING / 10) found.push(`text of ${size.toFixed(1)}`);
  const isBeyond = x < -TOLERANCE || x + width > director.size.width + TOLERANCE;
  if (isBeyond && !isClipped) found.push('cut off by the screen');
  const lines = label instanceof Label ? label.layout!.lines : [];
  const words = new Set(label.getString().match(WORDS));
  // A laid-out line holding Lev from Level yields a word the full text lacks. With a global
  // pattern match starts from the beginning each time, so WORDS can be shared.
  const isBroken = lines.some((line) => line.match(WORDS)?.some((word) => !words.has(word)));
  if (isBroken) found.push('broken within a word');
  return found;
}

function inspectTap(node: Node, points: number): string[] {
  const rect = getPressRect(node);
  const scale = Node.GetHierarchyScale(node);
  const width = rect.width * Math.abs(scale.x) * points;
  const height = rect.height * Math.abs(scale.y) * points;
  // From 39.5 upwards a side rounds to 40 and passes, so the smaller side in a complaint reads 39
  // at most.
  const isHit = Math.min(width, height) >= FINGERTIP - ROUNDING;
  return isHit ? [] : [`to tap, ${width.toFixed(0)} × ${height.toFixed(0)}`];
}

function describe(node: Node): string {
  const texts: string[] = [];
  node.performRecursive((child) => {
    if (child instanceof Label) texts.push(child.getString());
  });
  return `${node.constructor.name} ${texts.join(' ')}`.trim().slice(0, 60);
}
