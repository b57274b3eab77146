import { existsSync, mkdirSync, readdirSync } from 'node:fs';
import { join } from 'node:path';
import sharp, { type Sharp } from 'sharp';
import type { Drawing } from '../../content/drawings/Drawing.ts';
import { cacheFolder, hash, write } from './files.ts';

/** A rendered drawing without its transparent border. */
export interface Picture {
  hash: string;
  file: string;
  /** The place of the trimmed picture in the whole one, from the upper left. */
  x: number;
  y: number;
  width: number;
  height: number;
  sourceWidth: number;
  sourceHeight: number;
}

export interface Pixels {
  data: Buffer;
  width: number;
  height: number;
}

const folder = join(cacheFolder, 'pictures');

export function svgOf({ width, height, svg }: Drawing): string {
  const [w, h] = [Math.round(width), Math.round(height)];
  return `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" width="${w}" height="${h}" viewBox="0 0 ${width} ${height}">${svg}</svg>`;
}

/** A third of the size of a PNG; enlarged, the two look the same. */
export const toWebp = (image: Sharp): Promise<Buffer> =>
  image.webp({ quality: 90, alphaQuality: 100 }).toBuffer();

export const drawingHash = (drawing: Drawing) => hash(svgOf(drawing)).slice(0, 32);

/** The smallest rectangle that holds everything visible; one pixel for an empty picture. */
function visiblePart({ data, width, height }: Pixels) {
  let [left, top, right, bottom] = [width, height, -1, -1];
  for (let y = 0; y < height; y++) {
    for (let x = 0; x < width; x++) {
      if (data[(y * width + x) * 4 + 3] === 0) continue;
      if (x < left) left = x;
      if (x > right) right = x;
      if (y < top) top = y;
      bottom = y;
    }
  }
  if (right < 0) return { left: 0, top: 0, width: 1, height: 1 };
  return { left, top, width: right - left + 1, height: bottom - top + 1 };
}

async function pixelsOf(image: Sharp): Promise<Pixels> {
  const { data, info } = await image.ensureAlpha().raw().toBuffer({ resolveWithObject: true });
  return { data, width: info.width, height: info.height };
}

/** A file's name tells all that is known of the picture, so a folder of files is the whole cache. */
const nameOf = (p: Omit<Picture, 'file'>) =>
  `${p.hash}_${p.x}_${p.y}_${p.width}_${p.height}_${p.sourceWidth}_${p.sourceHeight}.png`;

function fromName(name: string): Picture | undefined {
  const [key, x, y, width, height, sourceWidth, sourceHeight] = name.replace(/\.png$/, '').split('_');
  if (!key || !sourceHeight || !name.endsWith('.png')) return undefined;
  return {
    hash: key,
    file: join(folder, name),
    x: Number(x),
    y: Number(y),
    width: Number(width),
    height: Number(height),
    sourceWidth: Number(sourceWidth),
    sourceHeight: Number(sourceHeight),
  };
}

/** Renders drawings, each only once for the same vector text. */
export class Pictures {
  rendered = 0;
  private readonly known = new Map<string, Promise<Picture>>();

  constructor() {
    mkdirSync(folder, { recursive: true });
    for (const name of readdirSync(folder)) {
      const picture = fromName(name);
      if (picture) this.known.set(picture.hash, Promise.resolve(picture));
    }
  }

  get(drawing: Drawing): Promise<Picture> {
    const key = drawingHash(drawing);
    let picture = this.known.get(key);
    if (!picture) {
      picture = this.render(key, drawing);
      this.known.set(key, picture);
    }
    return picture;
  }

  async pixels(picture: Picture): Promise<Pixels> {
    return pixelsOf(sharp(picture.file));
  }

  /** The whole picture as a file of its own. */
  async file(drawing: Drawing): Promise<Buffer> {
    this.rendered++;
    return toWebp(sharp(Buffer.from(svgOf(drawing))));
  }

  private async render(key: string, drawing: Drawing): Promise<Picture> {
    this.rendered++;
    const whole = await pixelsOf(sharp(Buffer.from(svgOf(drawing))));
    const part = visiblePart(whole);
    const trimmed = await sharp(whole.data, {
      raw: { width: whole.width, height: whole.height, channels: 4 },
    })
      .extract(part)
      .png({ compressionLevel: 4 })
      .toBuffer();
    const known = {
      hash: key,
      x: part.left,
      y: part.top,
      width: part.width,
      height: part.height,
      sourceWidth: whole.width,
      sourceHeight: whole.height,
    };
    const file = join(folder, nameOf(known));
    if (!existsSync(file)) write(file, trimmed);
    return { ...known, file };
  }
}
