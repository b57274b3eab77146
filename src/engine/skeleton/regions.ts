import { SpriteFrame } from '../frames.ts';
import { type Texture, textures } from '../textures.ts';

/** The pictures of an atlas text by their names. */
export interface Regions {
  get(name: string): SpriteFrame | undefined;
}

/** A name, and below it the lines that belong to it. */
const REGION = /^(\S.*)\n((?:[ \t]+\S.*\n?)+)/gm;

/**
 * `folder` is where the atlas's texture files lie, with its final slash; regions of textures that are not loaded are left
 * out. A skeleton needs few of the many, so each is read when it is asked for.
 */
export function parseRegions(text: string, folder: string): Regions {
  const unread = new Map<string, { texture: Texture; values: string }>();
  const regions = new Map<string, SpriteFrame>();
  for (const page of text.split(/\n\s*\n/)) {
    const file = /\S.*/.exec(page)?.[0].trim();
    const texture = file && textures.get(folder + file);
    if (!texture) continue;
    for (const [, name, values] of page.matchAll(REGION))
      unread.set(name!.trim(), { texture, values: values! });
  }
  return {
    get(name) {
      const region = regions.has(name) ? undefined : unread.get(name);
      if (region) regions.set(name, readRegion(name, region.texture, region.values));
      return regions.get(name);
    },
  };
}

function readRegion(name: string, texture: Texture, text: string): SpriteFrame {
  const values = Object.fromEntries(
    [...text.matchAll(/(\w+): *(.*)/g)].map(([, key, value]) => [key, value]),
  );
  const pair = (key: string) => (values[key] ?? '0, 0').split(',').map(Number) as [number, number];
  const [x, y] = pair('xy');
  const [width, height] = pair('size');
  const [originalWidth, originalHeight] = pair('orig');
  const [left, bottom] = pair('offset');
  const options = {
    originalSize: { width: originalWidth, height: originalHeight },
    offset: {
      x: left + width / 2 - originalWidth / 2,
      y: bottom + height / 2 - originalHeight / 2,
    },
    rotated: values.rotate === 'true',
    shape: values.shape,
  };
  return new SpriteFrame(name, texture, { x, y, width, height }, options);
}
