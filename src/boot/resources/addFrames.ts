/*
 * Turns the frame list of a texture atlas into sprite frames under their names and aliases. The
 * texture must be loaded before, otherwise addFrames() throws before it has added a frame.
 */
import { SpriteFrame, spriteFrames } from '../../engine/frames.ts';
import { textures } from '../../engine/textures.ts';
import type { PlistFrame } from './formats.ts';
import type { PlistValue } from './plist.ts';

/**
 * Reads the numbers from a text such as "{{2,3},{40,50}}", which gives 2, 3, 40, 50. Without a
 * number the list is empty, and the callers' defaults of 0 apply.
 */
function numbers(text: string): number[] {
  return (text.match(/-?[\d.]+/g) ?? []).map(Number);
}

/** Makes the frames of a list known, which lie in the given texture. */
export function addFrames(url: string, list: PlistValue): void {
  const texture = textures.get(url);
  if (!texture) throw new Error(`No texture ${url}`);
  const { frames } = list as unknown as { frames: Record<string, PlistFrame> };
  for (const [name, frame] of Object.entries(frames)) {
    const [x = 0, y = 0, width = 0, height = 0] = numbers(frame.textureRect);
    const [offsetX = 0, offsetY = 0] = numbers(frame.spriteOffset);
    const [originalWidth = 0, originalHeight = 0] = numbers(frame.spriteSourceSize);
    const options = {
      offset: { x: offsetX, y: offsetY },
      originalSize: { width: originalWidth, height: originalHeight },
      rotated: frame.textureRotated,
      shape: frame.shape,
    };
    for (const known of [name, ...frame.aliases])
      spriteFrames.add(new SpriteFrame(known, texture, { x, y, width, height }, options));
  }
}
