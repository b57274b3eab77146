import type { Point, Rect, Size } from './geometry.ts';
import { engineHooks } from './hooks.ts';
import type { Texture } from './textures.ts';

/** Fields of a shape in a row, and rows. */
export const SHAPE_SIDE = 8;

export interface FrameOptions {
  /** How far the trimmed picture's centre lies from the untrimmed one's, y upwards. */
  offset?: Point;
  /** The untrimmed picture; as large as the trimmed one when not given. */
  originalSize?: Size;
  /** Turned by 90 degrees clockwise in the texture. */
  rotated?: boolean;
  /** Which fields of the trimmed picture are opaque ("#"), row by row from the lower one up: "..####.. .######. …". */
  shape?: string;
}

/** One picture of an atlas. Callers see only its untrimmed size. */
export class SpriteFrame {
  readonly offset: Point;
  readonly originalSize: Size;
  readonly rotated: boolean;
  private readonly shape: string | undefined;
  /** The link this frame was last looked up by; empty for a plain name. */
  virtualFrameName = '';

  constructor(
    readonly name: string,
    readonly texture: Texture,
    /** Its place in the texture from the upper left; width and height are those before turning. */
    readonly rect: Rect,
    options: FrameOptions = {},
  ) {
    this.offset = options.offset ?? { x: 0, y: 0 };
    this.originalSize = options.originalSize ?? { width: rect.width, height: rect.height };
    this.rotated = options.rotated ?? false;
    this.shape = options.shape;
  }

  /** The lower left corner of the trimmed picture within the untrimmed one. */
  get trimmedCorner(): Point {
    return {
      x: (this.originalSize.width - this.rect.width) / 2 + this.offset.x,
      y: (this.originalSize.height - this.rect.height) / 2 + this.offset.y,
    };
  }

  /** Whether it is opaque at a point of the untrimmed picture; never when its shape is not known. */
  isOpaqueAt(point: Point): boolean {
    const { rect, trimmedCorner: corner } = this;
    const column = Math.floor(((point.x - corner.x) / rect.width) * SHAPE_SIDE);
    const row = Math.floor(((point.y - corner.y) / rect.height) * SHAPE_SIDE);
    return this.shape?.split(' ')[row]?.[column] === '#';
  }
}

/** The frames of all loaded atlases by their names, which count everywhere. */
class SpriteFrames {
  private readonly frames = new Map<string, SpriteFrame>();

  add(frame: SpriteFrame): void {
    this.frames.set(frame.name, frame);
  }

  /** A frame by its name, with or without "#", or by a link. */
  get(reference: string, preferredBundles?: readonly string[]): SpriteFrame | undefined {
    const name = engineHooks.resolveImage(reference, preferredBundles);
    const frame = name === undefined ? undefined : this.frames.get(plainName(name));
    if (frame) frame.virtualFrameName = name === reference ? '' : reference;
    return frame;
  }

  remove(name: string): void {
    this.frames.delete(plainName(name));
  }

  removeOfTexture(texture: Texture): void {
    for (const [name, frame] of this.frames) if (frame.texture === texture) this.frames.delete(name);
  }
}

function plainName(name: string): string {
  return name.startsWith('#') ? name.slice(1) : name;
}

export const spriteFrames = new SpriteFrames();

const wholeFrames = new WeakMap<Texture, SpriteFrame>();

/** The frame that shows a whole texture. */
export function wholeFrame(texture: Texture): SpriteFrame {
  let frame = wholeFrames.get(texture);
  if (!frame) {
    frame = new SpriteFrame(texture.url, texture, {
      x: 0,
      y: 0,
      width: texture.width,
      height: texture.height,
    });
    wholeFrames.set(texture, frame);
  }
  frame.virtualFrameName = texture.virtualFrameName;
  return frame;
}
