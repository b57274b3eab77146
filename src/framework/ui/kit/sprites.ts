import type { Picture } from '../../../engine/FramedNode.ts';
import { type SpriteFrame, spriteFrames } from '../../../engine/frames.ts';
import type { Rect, Size } from '../../../engine/geometry.ts';
import { engineHooks } from '../../../engine/hooks.ts';
import { NineSlice } from '../../../engine/NineSlice.ts';
import { Sprite } from '../../../engine/Sprite.ts';
import { stage } from '../../../engine/stage.ts';
import { TiledSprite } from '../../../engine/TiledSprite.ts';
import { mirvane } from '../../../mirvane.ts';

/** What of a nine-slice picture stretches. Across it is always the two pixels in the middle. */
export const Scale9Rect = {
  /** Upwards the middle third. */
  Default: 0,
  TwoPixelX: 1,
  /** Upwards the two pixels in the middle as well. */
  TwoPixelY: 2,
  TwoPixelXY: 3,
} as const;
export type Scale9Kind = (typeof Scale9Rect)[keyof typeof Scale9Rect];

export interface SpriteSpec {
  image: Picture;
  /** Makes a nine-slice sprite. */
  scale9?: Scale9Kind | false;
  width?: number;
  height?: number;
  /** By wide mode. */
  sizes?: readonly Size[];
  rotation?: number;
  rotations?: readonly number[];
  /** Plain sprites only. */
  scale?: number;
}

function findFrame(picture: Picture): SpriteFrame | undefined {
  return typeof picture === 'string' ? spriteFrames.get(picture) : picture;
}

/** The centre that stretches, in pixels of the untrimmed frame. */
export function getScale9Rect(picture: Picture, kind: Scale9Kind = Scale9Rect.Default): Rect {
  const { width, height } = findFrame(picture)?.originalSize ?? { width: 0, height: 0 };
  const x = Math.round(width / 2 - 1);
  const third = Math.round(height / 3);
  return kind === Scale9Rect.TwoPixelY || kind === Scale9Rect.TwoPixelXY
    ? { x, y: Math.round(height / 2 - 1), width: 2, height: 2 }
    : { x, y: third, width: 2, height: third };
}

/** An empty one when the picture is missing. */
export function createScale9Sprite(picture: Picture, kind: Scale9Kind = Scale9Rect.Default): NineSlice {
  if (!findFrame(picture)) {
    const name = typeof picture === 'string' ? picture : picture.name;
    if (mirvane.config?.debugMode) throw new Error(`No scale9 sprite: ${name}`);
    return new NineSlice();
  }
  return new NineSlice(picture, getScale9Rect(picture, kind));
}

function isSpec(value: SpriteSpec | Picture): value is SpriteSpec {
  return typeof value === 'object' && 'image' in value;
}

export function createSprite(): Sprite;
export function createSprite(spec: SpriteSpec | Picture | undefined): Sprite | NineSlice;
export function createSprite(spec?: SpriteSpec | Picture): Sprite | NineSlice {
  if (!spec) return new Sprite();
  if (!isSpec(spec)) return new Sprite(spec);
  const { image, scale9 } = spec;
  if (scale9 === undefined || scale9 === false) {
    const sprite = new Sprite(image);
    sprite.setScale(spec.scale ?? 1);
    return sprite;
  }
  const sprite = createScale9Sprite(image, scale9);
  const mode = engineHooks.wideMode();
  const { width = sprite.width, height = sprite.height } = spec.sizes?.[mode] ?? spec;
  const rotation = spec.rotations?.[mode] ?? spec.rotation ?? 0;
  if (rotation) {
    sprite.rotation = rotation;
    sprite.setContentSize2(height, width);
  } else sprite.setContentSize2(width, height);
  return sprite;
}

/** Repeats a picture over a size, the window's when not given. A side may follow the picture. */
export function createPatternSprite(
  picture: Picture,
  size: { width: number | 'auto'; height: number | 'auto' } = { ...stage.size },
): TiledSprite {
  const sprite = new TiledSprite(picture);
  const original = sprite.getSpriteFrame()?.originalSize ?? { width: 0, height: 0 };
  // One pixel at either edge is left out, where atlases blend into their neighbours.
  const width = size.width === 'auto' ? original.width - 2 : size.width;
  const height = size.height === 'auto' ? original.height - 2 : size.height;
  sprite.setContentSize(width, height);
  sprite.setPosition(width / 2, height / 2);
  return sprite;
}
