import {
  Container,
  Matrix,
  Texture as PixiTexture,
  Rectangle,
  RenderTexture,
  Sprite,
  type TextureSource,
} from 'pixi.js';
import type { BakedNode } from '../BakedNode.ts';
import { getCenter, type Rect, rectOverlaps } from '../geometry.ts';
import { stage } from '../stage.ts';
import type { Drawing } from './drawings.ts';
import { screen } from './screen.ts';

/** Pixels along each side of what is drawn at once. */
const PART = 512;

interface Part {
  source: TextureSource;
  frame: Rectangle;
  /** In the space of the content. */
  area: Rectangle;
}

/** What has not been drawn yet. */
const waiting = new Map<BakedNode, Part[]>();

/** One sprite for each texture's worth of the area. */
export const bakedDrawing: Drawing<BakedNode, Container<Sprite>> = {
  standsApart: true,
  create: () => new Container(),
  update(node, picture) {
    clear(picture);
    const { area, density } = node;
    const side = Math.floor(screen.largestTexture / density);
    const parts: Part[] = [];
    for (let x = 0; x < area.width; x += side)
      for (let y = 0; y < area.height; y += side) {
        const width = Math.min(side, area.width - x);
        const height = Math.min(side, area.height - y);
        const texture = RenderTexture.create({
          width,
          height,
          resolution: density,
          textureOptions: { rotate: 8 },
        });
        parts.push(...divide(texture, { x: area.x + x, y: area.y + y, width, height }, PART / density));
        const sprite = new Sprite(texture);
        sprite.position.set(x, y);
        picture.addChild(sprite);
      }
    waiting.set(node, parts);
  },
  shade(_node, picture, alpha, tint) {
    picture.alpha = alpha;
    picture.tint = tint;
  },
  redraw(node, picture) {
    this.update(node, picture);
  },
  release(node, picture) {
    stop(node);
    clear(picture);
    stage.painter!.release(node.content);
  },
};

function clear(picture: Container<Sprite>): void {
  for (const sprite of picture.removeChildren()) sprite.destroy({ texture: true, textureSource: true });
}

/** The texture's first line is the uppermost one, as everywhere else. */
function divide({ source }: PixiTexture, { x, y, width, height }: Rect, side: number): Part[] {
  const parts: Part[] = [];
  for (let left = 0; left < width; left += side)
    for (let top = 0; top < height; top += side) {
      const frame = new Rectangle(left, top, Math.min(side, width - left), Math.min(side, height - top));
      const area = new Rectangle(x + left, y + height - top - frame.height, frame.width, frame.height);
      parts.push({ source, frame, area });
    }
  return parts;
}

/** Draws all that is in sight, and then the rest part by part. Answers whether there was any. */
export function drawWaitingParts(): boolean {
  const [entry] = waiting;
  if (!entry) return false;
  const [node, parts] = entry;
  const sight = findSight(node);
  const center = getCenter([sight, { x: sight.x + sight.width, y: sight.y + sight.height }])!;
  const distance = ({ area }: Part) =>
    Math.hypot(area.x + area.width / 2 - center.x, area.y + area.height / 2 - center.y);
  parts.sort((a, b) => distance(a) - distance(b));
  const seen = parts.filter(({ area }) => rectOverlaps(area, sight));
  const next = seen.length > 0 ? seen : parts.slice(0, 1);
  for (const part of next) parts.splice(parts.indexOf(part), 1);
  for (const part of join(next)) drawPart(node, part);
  if (parts.length === 0) stop(node);
  return true;
}

function stop(node: BakedNode): void {
  if (waiting.delete(node)) stage.painter!.finishDrawing(node.content);
}

/**
 * Each time that something is drawn goes through all of the content, so what fills a rectangle of one texture is drawn
 * in one go. Nothing may be drawn twice: shadows would darken.
 */
function join(parts: readonly Part[]): readonly Part[] {
  const [first] = parts;
  const frame = first!.frame.clone();
  const area = first!.area.clone();
  let size = 0;
  for (const part of parts) {
    if (part.source !== first!.source) return parts;
    frame.enlarge(part.frame);
    area.enlarge(part.area);
    size += part.frame.width * part.frame.height;
  }
  return size > frame.width * frame.height - 1 ? [{ source: first!.source, frame, area }] : parts;
}

/** The part of the node's content that the window shows. */
function findSight(node: BakedNode): Rect {
  const { width, height } = stage.size;
  const lower = node.convertToNodeSpace({ x: 0, y: 0 });
  const upper = node.convertToNodeSpace({ x: width, y: height });
  const { x, y } = node.area;
  return { x: x + lower.x, y: y + lower.y, width: upper.x - lower.x, height: upper.y - lower.y };
}

function drawPart(node: BakedNode, { source, frame, area }: Part): void {
  node.onDrawPart(area);
  const texture = new PixiTexture({ source, frame });
  stage.painter!.drawInto(texture, node.content, new Matrix(1, 0, 0, -1, -area.x, area.y + area.height));
  // Its source is that of the whole picture.
  texture.destroy(false);
}
