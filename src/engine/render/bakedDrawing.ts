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
import { getDistance, type Rect, rectGetCenter, rectOverlaps } from '../geometry.ts';
import { stage } from '../stage.ts';
import type { Drawing } from './drawings.ts';
import { screen } from './screen.ts';

/** Pixels along each side of what is drawn at once while nobody waits for it. */
const PART = 512;
/** Milliseconds of a frame that go into these. */
const SPARE_TIME = 4;

interface Part {
  source: TextureSource;
  frame: Rectangle;
  /** In the space of the content. */
  area: Rectangle;
}

/** What has not been drawn yet. The first frame tells what is in sight, and only then it is divided. */
const waiting = new Map<BakedNode, { whole: readonly Part[]; parts?: Part[] }>();

/** One sprite for each texture's worth of the area. */
export const bakedDrawing: Drawing<BakedNode, Container<Sprite>> = {
  standsApart: true,
  create: () => new Container(),
  update(node, picture) {
    clear(picture);
    const { area, density } = node;
    const side = Math.floor(screen.largestTexture / density);
    const whole: Part[] = [];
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
        whole.push({
          source: texture.source,
          frame: new Rectangle(0, 0, width, height),
          area: new Rectangle(area.x + x, area.y + y, width, height),
        });
        const sprite = new Sprite(texture);
        sprite.position.set(x, y);
        picture.addChild(sprite);
      }
    waiting.set(node, { whole });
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

/** What is in sight of a texture is one part, and around it lie small ones. The first line is the uppermost one. */
function divide({ source, area }: Part, sight: Rect, density: number): Part[] {
  const top = area.y + area.height;
  const columns = findBorders(area.width, sight.x - area.x, sight.width, density);
  const rows = findBorders(area.height, top - sight.y - sight.height, sight.height, density);
  const parts: Part[] = [];
  for (let column = 0; column < 3; column++)
    for (let row = 0; row < 3; row++) {
      const [left, right] = [columns[column]!, columns[column + 1]!];
      const [upper, lower] = [rows[row]!, rows[row + 1]!];
      const side = column === 1 && row === 1 ? Number.POSITIVE_INFINITY : PART;
      for (let x = left; x < right; x += side)
        for (let y = upper; y < lower; y += side) {
          const [width, height] = [Math.min(side, right - x), Math.min(side, lower - y)];
          const frame = new Rectangle(x / density, y / density, width / density, height / density);
          const place = new Rectangle(area.x + frame.x, top - frame.bottom, frame.width, frame.height);
          parts.push({ source, frame, area: place });
        }
    }
  return parts;
}

/** The pixels between which a length is in sight, and those at its ends. */
function findBorders(length: number, start: number, seen: number, density: number): number[] {
  const last = length * density;
  const clamp = (pixel: number) => Math.min(Math.max(pixel, 0), last);
  return [0, clamp(Math.floor(start * density)), clamp(Math.ceil((start + seen) * density)), last];
}

/** Draws all that is in sight, and the rest with frames that have time. Answers whether there was any. */
export function drawWaitingParts(hasTime: boolean): boolean {
  const [entry] = waiting;
  if (!entry) return false;
  const end = performance.now() + SPARE_TIME;
  const [node, waits] = entry;
  const sight = findSight(node);
  waits.parts ??= waits.whole.flatMap((part) => divide(part, sight, node.density));
  const { parts } = waits;
  const center = rectGetCenter(sight);
  const distance = ({ area }: Part) => getDistance(rectGetCenter(area), center);
  // The next one comes last.
  parts.sort((a, b) => distance(b) - distance(a));
  const seen = parts.filter(({ area }) => rectOverlaps(area, sight));
  for (const part of seen) {
    parts.splice(parts.indexOf(part), 1);
    drawPart(node, part);
  }
  while (hasTime && parts.length > 0 && performance.now() < end) drawPart(node, parts.pop()!);
  if (parts.length === 0) stop(node);
  return true;
}

function stop(node: BakedNode): void {
  if (waiting.delete(node)) stage.painter!.finishDrawing(node.content);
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
