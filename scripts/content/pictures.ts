import { mkdirSync, readdirSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { promisify } from 'node:util';
import { deflateRaw, inflateRaw, type ZlibOptions } from 'node:zlib';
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
// Both get room for all they write: in small pieces they take twice as long.
const press = promisify<Buffer, ZlibOptions, Buffer>(deflateRaw);
const unfold = promisify<Buffer, ZlibOptions, Buffer>(inflateRaw);

// Many pictures are drawn at the same time, each by one thread.
sharp.concurrency(1);

export function svgOf({ width, height, svg }: Drawing): string {
  const [w, h] = [Math.round(width), Math.round(height)];
  return `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" width="${w}" height="${h}" viewBox="0 0 ${width} ${height}">${svg}</svg>`;
}

/** A third of the size of a PNG; enlarged, the two look the same. */
export const toWebp = (image: Sharp): Promise<Buffer> =>
  image.webp({ quality: 90, alphaQuality: 100 }).toBuffer();

/** Bundles and pictures ask for the same ones several times. */
const hashes = new WeakMap<Drawing, string>();

export function drawingHash(drawing: Drawing): string {
  const known = hashes.get(drawing) ?? hash(svgOf(drawing)).slice(0, 32);
  hashes.set(drawing, known);
  return known;
}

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

async function draw(drawing: Drawing): Promise<Pixels> {
  const image = sharp(Buffer.from(svgOf(drawing)))
    .ensureAlpha()
    .raw();
  const { data, info } = await image.toBuffer({ resolveWithObject: true });
  return { data, width: info.width, height: info.height };
}

function cut({ data, width: whole }: Pixels, { left, top, width, height }: ReturnType<typeof visiblePart>) {
  const part = Buffer.allocUnsafeSlow(width * height * 4);
  for (let y = 0; y < height; y++) {
    const start = ((top + y) * whole + left) * 4;
    data.copy(part, y * width * 4, start, start + width * 4);
  }
  return part;
}

/** A file's name tells all that is known of the picture, so a folder of files is the whole cache. */
const nameOf = (p: Omit<Picture, 'file'>) =>
  `${p.hash}_${p.x}_${p.y}_${p.width}_${p.height}_${p.sourceWidth}_${p.sourceHeight}.raw`;

function fromName(name: string): Picture | undefined {
  const [key, x, y, width, height, sourceWidth, sourceHeight] = name.replace(/\.raw$/, '').split('_');
  if (!key || !sourceHeight || !name.endsWith('.raw')) return undefined;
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
  /** Pixels of new pictures, for whoever wants them first: that is soon, and most are wanted once. */
  private readonly fresh = new Map<Picture, Buffer>();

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
    const { width, height, file } = picture;
    const fresh = this.fresh.get(picture);
    this.fresh.delete(picture);
    const data = fresh ?? (await unfold(await readFile(file), { chunkSize: width * height * 4 + 64 }));
    return { data, width, height };
  }

  /** The whole picture as a file of its own. */
  async file(drawing: Drawing): Promise<Buffer> {
    this.rendered++;
    return toWebp(sharp(Buffer.from(svgOf(drawing))));
  }

  /** The picture in a form that everybody can read, with its border: networks refuse what is smaller than agreed. */
  async png(drawing: Drawing): Promise<Buffer> {
    const picture = await this.get(drawing);
    const { x: left, y: top, width, height, sourceWidth, sourceHeight } = picture;
    const { data } = await this.pixels(picture);
    const border = { left, top, right: sourceWidth - left - width, bottom: sourceHeight - top - height };
    return sharp(data, { raw: { width, height, channels: 4 } })
      .extend({ ...border, background: 'transparent' })
      .png({ compressionLevel: 4 })
      .toBuffer();
  }

  private async render(key: string, drawing: Drawing): Promise<Picture> {
    this.rendered++;
    const whole = await draw(drawing);
    const part = visiblePart(whole);
    const pixels = cut(whole, part);
    const known = {
      hash: key,
      x: part.left,
      y: part.top,
      width: part.width,
      height: part.height,
      sourceWidth: whole.width,
      sourceHeight: whole.height,
    };
    const picture = { ...known, file: join(folder, nameOf(known)) };
    write(picture.file, await press(pixels, { level: 1, chunkSize: Math.max(1024, pixels.length >> 1) }));
    this.fresh.set(picture, pixels);
    return picture;
  }
}
