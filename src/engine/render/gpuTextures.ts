import { groupD8, ImageSource, Texture as PixiTexture, Rectangle, type TextureSource } from 'pixi.js';
import type { SpriteFrame } from '../frames.ts';
import { host } from '../host.ts';
import type { Texture } from '../textures.ts';
import { FileSource } from './FileSource.ts';

const sources = new WeakMap<Texture, TextureSource>();
/** For each frame the texture that shows it plain, mirrored in x, in y and in both. */
const frameTextures = new WeakMap<SpriteFrame, PixiTexture[]>();

/** Milliseconds in which what shows a released picture has left the screen. */
const WAY_OUT = 1000;

function makeSource(texture: Texture): TextureSource {
  if (texture.file) return new FileSource(texture);
  if (!texture.image) return PixiTexture.EMPTY.source;
  return new ImageSource({
    resource: texture.image as HTMLImageElement,
    alphaMode: 'premultiply-alpha-on-upload',
  });
}

export function sourceOf(texture: Texture): TextureSource {
  let source = sources.get(texture);
  if (!source) {
    source = makeSource(texture);
    // Bundles say when a texture goes: an atlas that comes back after a pause would hold up the game.
    source.autoGarbageCollect = false;
    sources.set(texture, source);
  }
  return source;
}

/**
 * The texture that shows a frame upright in a space whose y points up. Mirroring lies in the texture's
 * coordinates, so that the node and its picture are one object.
 */
export function frameTexture(frame: SpriteFrame | null, flippedX = false, flippedY = false): PixiTexture {
  if (!frame) return PixiTexture.EMPTY;
  let textures = frameTextures.get(frame);
  if (!textures) {
    textures = [];
    frameTextures.set(frame, textures);
  }
  const index = (flippedX ? 1 : 0) + (flippedY ? 2 : 0);
  textures[index] ??= makeTexture(frame, flippedX, flippedY);
  return textures[index];
}

const wholeTextures = new WeakMap<Texture, PixiTexture>();

/** The whole texture in which a frame lies. */
export function wholeTexture({ texture }: SpriteFrame): PixiTexture {
  const whole = wholeTextures.get(texture) ?? new PixiTexture({ source: sourceOf(texture) });
  wholeTextures.set(texture, whole);
  return whole;
}

function makeTexture(frame: SpriteFrame, flippedX: boolean, flippedY: boolean): PixiTexture {
  const { rect, originalSize, rotated } = frame;
  const corner = frame.trimmedCorner;
  const x = flippedX ? originalSize.width - rect.width - corner.x : corner.x;
  const y = flippedY ? originalSize.height - rect.height - corner.y : corner.y;
  let turn = rotated ? groupD8.S : groupD8.E;
  if (!flippedY) turn = groupD8.add(turn, groupD8.MIRROR_VERTICAL);
  if (flippedX) turn = groupD8.add(turn, groupD8.MIRROR_HORIZONTAL);
  const source = sourceOf(frame.texture);
  const place = new Rectangle(
    rect.x,
    rect.y,
    rotated ? rect.height : rect.width,
    rotated ? rect.width : rect.height,
  );
  if (source instanceof FileSource) source.want(place);
  return new PixiTexture({
    source,
    frame: place,
    orig: new Rectangle(0, 0, originalSize.width, originalSize.height),
    trim: new Rectangle(x, y, rect.width, rect.height),
    rotate: turn,
  });
}

/**
 * Frees the graphics card's memory, once what is on its way out has gone. Should anything still show the texture, it
 * is uploaded once more, and freed when it has not been seen for a while.
 */
export function releaseTexture(texture: Texture): void {
  const source = sources.get(texture);
  if (!source || source === PixiTexture.EMPTY.source) return;
  if (source instanceof FileSource) source.finish();
  source.autoGarbageCollect = true;
  host.setTimeout(() => source.unload(), WAY_OUT);
}
