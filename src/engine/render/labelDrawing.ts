import { Rectangle, Sprite, Texture } from 'pixi.js';
import type { Color } from '../Color.ts';
import type { Label } from '../Label.ts';
import { isRightToLeft } from '../text/direction.ts';
import { fontString } from '../text/measure.ts';
import type { Drawing } from './drawings.ts';
import { screen } from './screen.ts';
import { freeSlot, type PageSlot, type TextPage, takeSlot } from './textPages.ts';

const waiting = new Set<Label>();
/** A frame that brings many texts, as a window does, leaves those to the next one that nobody sees yet. */
const postponed = new WeakSet<Label>();
const slots = new WeakMap<Sprite, PageSlot>();
/** The colours a text was drawn in: they may change in place. */
const colors = new WeakMap<Sprite, string>();
/** Labels that are dropped without a clean-up give their place back all the same. */
const dropped = new FinalizationRegistry<PageSlot>(freeSlot);

/** In parts of the font's size. */
const REACH = 0.05;
const ARABIC_REACH = 0.35;

/** Texts wait for the frame, so that a label whose setters are called one by one is drawn once. */
export const labelDrawing: Drawing<Label, Sprite> = {
  create: () => new Sprite(),
  update(node) {
    waiting.add(node);
  },
  shade(node, picture, alpha, tint) {
    picture.alpha = alpha;
    picture.tint = tint;
    const drawn = colors.get(picture);
    if (drawn !== undefined && drawn !== colorsOf(node)) waiting.add(node);
  },
  redraw(node, picture) {
    clear(picture);
    waiting.add(node);
  },
  release(node, picture) {
    waiting.delete(node);
    clear(picture);
    picture.destroy();
  },
};

const isSeen = (label: Label) => label.getShownOpacity() > 0 && label.isDisplayed();

/** Answers whether there were any. */
export function drawWaitingLabels({ all = false } = {}): boolean {
  if (waiting.size === 0) return false;
  const touched = new Set<TextPage>();
  for (const label of waiting) {
    if (!all && !postponed.has(label) && !isSeen(label)) {
      postponed.add(label);
      continue;
    }
    postponed.delete(label);
    waiting.delete(label);
    const picture = label.picture as Sprite | null;
    if (!picture) continue;
    const page = draw(label, picture);
    if (page) touched.add(page);
  }
  for (const page of touched) page.source.update();
  return true;
}

function clear(picture: Sprite): void {
  const slot = slots.get(picture);
  if (!slot) return;
  slots.delete(picture);
  dropped.unregister(picture);
  freeSlot(slot);
  const { texture } = picture;
  picture.texture = Texture.EMPTY;
  texture.destroy();
}

function nearnessOf(label: Label): number {
  for (let node = label.parent; node; node = node.parent) if (node.nearness) return node.nearness;
  return 1;
}

function draw(label: Label, picture: Sprite): TextPage | undefined {
  const { layout, format } = label;
  colors.set(picture, colorsOf(label));
  if (!layout || !label.getString().trim() || label.width <= 0) {
    clear(picture);
    return undefined;
  }
  const { width, height } = label;
  // Letters may reach beyond their line, and a blurred shadow beyond the room kept for it.
  const reach = isRightToLeft(label.getString()) ? ARABIC_REACH : REACH;
  const margin = Math.ceil(2 + format.size * reach + (format.shadow?.blur ?? 0));
  const [fullWidth, fullHeight] = [width + 2 * margin, height + 2 * margin];
  const density = Math.min(
    screen.density * nearnessOf(label),
    screen.largestTexture / Math.max(fullWidth, fullHeight),
  );
  const slot = fitSlot(picture, Math.ceil(fullWidth * density), Math.ceil(fullHeight * density));
  const { context } = slot.page;
  context.setTransform(1, 0, 0, 1, 0, 0);
  // One pixel more: a scaled picture blends with what is left of older texts beside it. Neighbours are empty there.
  context.clearRect(slot.x - 1, slot.y - 1, slot.width + 2, slot.height + 2);
  context.setTransform(density, 0, 0, density, slot.x + margin * density, slot.y + margin * density);
  drawText(context, label, density);
  const old = picture.texture;
  const drawnWidth = Math.ceil(fullWidth * density);
  const drawnHeight = Math.ceil(fullHeight * density);
  picture.texture = new Texture({
    source: slot.page.source,
    frame: new Rectangle(slot.x, slot.y, drawnWidth, drawnHeight),
    orig: new Rectangle(0, 0, width, height),
    trim: new Rectangle(
      -margin,
      height + margin - drawnHeight / density,
      drawnWidth / density,
      drawnHeight / density,
    ),
    rotate: 8,
  });
  if (old !== Texture.EMPTY) old.destroy();
  return slot.page;
}

/** A text that changes, such as a countdown, keeps its place as long as it is large enough. */
function fitSlot(picture: Sprite, width: number, height: number): PageSlot {
  const old = slots.get(picture);
  if (old && old.width >= width && old.height >= height) return old;
  if (old) {
    dropped.unregister(picture);
    freeSlot(old);
  }
  const slot = takeSlot(width, height);
  slots.set(picture, slot);
  dropped.register(picture, slot, picture);
  return slot;
}

function colorsOf({ format }: Label): string {
  const { color, stroke, shadow } = format;
  return css(color) + (stroke ? css(stroke.color) : '') + (shadow ? css(shadow.color) : '');
}

function css({ r, g, b, a }: Color): string {
  return `rgba(${r},${g},${b},${a / 255})`;
}

function drawText(context: CanvasRenderingContext2D, label: Label, density: number): void {
  const { format, width } = label;
  const { lines, room, baselines } = label.layout!;
  const { stroke, shadow, horizontalAlignment } = format;
  const toLeft = isRightToLeft(lines.join(' '));
  const align = toLeft && horizontalAlignment === 'left' ? 'right' : horizontalAlignment;
  const x = { left: room.width / 2, center: width / 2, right: width - room.width / 2 }[align];
  context.font = fontString(format.family, format.size);
  context.textAlign = align;
  context.direction = toLeft ? 'rtl' : 'ltr';

  const write = (method: 'strokeText' | 'fillText') =>
    lines.forEach((line, index) => {
      if (!line) return;
      context[method](line, x, Math.round(baselines[index]! * density) / density);
    });

  if (shadow) {
    context.shadowColor = css(shadow.color);
    // Shadows are measured in pixels, whatever the context's scale.
    context.shadowOffsetX = shadow.direction.width * density;
    context.shadowOffsetY = -shadow.direction.height * density;
    context.shadowBlur = shadow.blur * density;
  }
  if (stroke && stroke.size > 0) {
    context.strokeStyle = css(stroke.color);
    context.lineWidth = 2 * stroke.size;
    context.lineJoin = 'round';
    write('strokeText');
  }
  context.fillStyle = css({ ...format.color, a: 255 } as Color);
  write('fillText');
  context.shadowColor = 'transparent';
}
