import { SpriteFrame } from '../frames.ts';
import { textures } from '../textures.ts';

export type Regions = ReadonlyMap<string, SpriteFrame>;

/**
 * The pictures of an atlas text by their names. `folder` is where the atlas's texture files lie, with its final
 * slash; regions of textures that are not loaded are left out.
 */
export function parseRegions(text: string, folder: string): Regions {
  const regions = new Map<string, SpriteFrame>();
  for (const page of text.split(/\n\s*\n/)) {
    const lines = page.split('\n').filter((line) => line.trim() !== '');
    const texture = lines[0] && textures.get(folder + lines[0].trim());
    if (!texture) continue;
    let name = '';
    let values: Record<string, string> = {};
    const add = () => {
      if (!name) return;
      const pair = (key: string) => (values[key] ?? '0, 0').split(',').map(Number) as [number, number];
      const [x, y] = pair('xy');
      const [width, height] = pair('size');
      const [originalWidth, originalHeight] = pair('orig');
      const [left, bottom] = pair('offset');
      const frame = new SpriteFrame(
        name,
        texture,
        { x, y, width, height },
        {
          originalSize: { width: originalWidth, height: originalHeight },
          offset: {
            x: left + width / 2 - originalWidth / 2,
            y: bottom + height / 2 - originalHeight / 2,
          },
          rotated: values.rotate === 'true',
        },
      );
      regions.set(name, frame);
    };
    for (const line of lines.slice(1)) {
      const value = /^\s+(\w+): *(.*)$/.exec(line);
      if (value) values[value[1]!] = value[2]!;
      else if (!/^\w+: *\S/.test(line)) {
        add();
        name = line.trim();
        values = {};
      }
    }
    add();
  }
  return regions;
}
