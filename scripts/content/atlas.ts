import sharp from 'sharp';
import { shortHash } from './files.ts';
import { type Picture, type Pictures, toWebp } from './pictures.ts';
import { findShape } from './shapes.ts';

// The package's main entry is no module that Node can read; the one beside it is.
const packer = 'maxrects-packer/dist/maxrects-packer.mjs';
const { MaxRectsPacker } = (await import(packer)) as typeof import('maxrects-packer');

/** Some phones' browsers take no larger textures. */
export const LARGEST_ATLAS = 2048;
const GAP = 2;

/** A picture under the names by which it is found. */
export interface AtlasFrame {
  /** In the frame list; a skeleton's part has none. */
  name?: string;
  /** In the atlas text. */
  region: string;
  picture: Picture;
  /** It is touched where it is opaque. */
  isTouched?: boolean;
}

export interface Atlas {
  /** File name without extension; the picture, the frame list and the atlas text share it. */
  name: string;
  image: Buffer;
  plist?: string;
  text: string;
}

interface Place {
  x: number;
  y: number;
}

interface Page {
  width: number;
  height: number;
  frames: { frame: AtlasFrame; place: Place }[];
}

/** Places the pictures on as few pages as possible; equal pictures share a place. */
function pack(frames: AtlasFrame[]): Page[] {
  const byPicture = new Map<string, AtlasFrame[]>();
  for (const frame of frames) {
    const same = byPicture.get(frame.picture.hash);
    if (same) same.push(frame);
    else byPicture.set(frame.picture.hash, [frame]);
  }
  const room = new MaxRectsPacker(LARGEST_ATLAS, LARGEST_ATLAS, GAP, {
    smart: true,
    pot: false,
    square: false,
    border: GAP,
  });
  // The largest first: the small ones fill what these leave.
  const longer = ([{ picture }]: [AtlasFrame, ...AtlasFrame[]]) => Math.max(picture.width, picture.height);
  const sizes = [...byPicture.values()] as [AtlasFrame, ...AtlasFrame[]][];
  for (const same of sizes.sort((a, b) => longer(b) - longer(a))) {
    const { width, height } = same[0].picture;
    room.add(width, height, same);
  }
  return room.bins.map((bin) => ({
    width: bin.width,
    height: bin.height,
    frames: bin.rects.flatMap((rect) =>
      (rect.data as AtlasFrame[]).map((frame) => ({ frame, place: { x: rect.x, y: rect.y } })),
    ),
  }));
}

/** Also finds the shapes of what is touched. */
async function draw(page: Page, pictures: Pictures, shapes: Map<Picture, string>): Promise<Buffer> {
  const { width, height } = page;
  const canvas = Buffer.alloc(width * height * 4);
  const places = new Map(page.frames.map(({ frame, place }) => [frame.picture, place]));
  const touched = new Set(page.frames.flatMap(({ frame }) => (frame.isTouched ? frame.picture : [])));
  await Promise.all(
    [...places].map(async ([picture, place]) => {
      const pixels = await pictures.pixels(picture);
      if (touched.has(picture)) shapes.set(picture, findShape(pixels));
      const row = (from: number, to: number) =>
        pixels.data.copy(
          canvas,
          ((place.y + to) * width + place.x) * 4,
          from * pixels.width * 4,
          (from + 1) * pixels.width * 4,
        );
      for (let y = 0; y < pixels.height; y++) row(y, y);
      // What fills its picture up to the edge goes on beyond it, or its edge would fade when it is scaled.
      const { x, y, sourceWidth, sourceHeight } = picture;
      if (y === 0) row(0, -1);
      if (y + pixels.height === sourceHeight) row(pixels.height - 1, pixels.height);
      const column = (from: number, to: number) => {
        for (let line = -1; line <= pixels.height; line++) {
          const start = ((place.y + line) * width + place.x) * 4;
          canvas.copyWithin(start + to * 4, start + from * 4, start + from * 4 + 4);
        }
      };
      if (x === 0) column(0, -1);
      if (x + pixels.width === sourceWidth) column(pixels.width - 1, pixels.width);
    }),
  );
  return toWebp(sharp(canvas, { raw: { width, height, channels: 4 } }));
}

const escaped = (text: string) => text.replaceAll('&', '&amp;').replaceAll('<', '&lt;');

function frameList(page: Page, file: string, shapes: Map<Picture, string>): string | undefined {
  const named = page.frames.filter(({ frame }) => frame.name);
  if (named.length === 0) return undefined;
  const entries = named.map(({ frame: { name, picture: p }, place }) => {
    const offsetX = p.x + p.width / 2 - p.sourceWidth / 2;
    const offsetY = p.sourceHeight / 2 - (p.y + p.height / 2);
    const shape = shapes.get(p);
    return (
      `<key>${escaped(name!)}</key><dict><key>aliases</key><array/>` +
      `<key>spriteOffset</key><string>{${offsetX},${offsetY}}</string>` +
      `<key>spriteSize</key><string>{${p.width},${p.height}}</string>` +
      `<key>spriteSourceSize</key><string>{${p.sourceWidth},${p.sourceHeight}}</string>` +
      (shape ? `<key>shape</key><string>${shape}</string>` : '') +
      `<key>textureRect</key><string>{{${place.x},${place.y}},{${p.width},${p.height}}}</string>` +
      '<key>textureRotated</key><false/></dict>'
    );
  });
  return (
    '<?xml version="1.0" encoding="UTF-8"?>' +
    '<!DOCTYPE plist PUBLIC "-//Apple//DTD PLIST 1.0//EN" "http://www.apple.com/DTDs/PropertyList-1.0.dtd">' +
    `<plist version="1.0"><dict><key>frames</key><dict>${entries.join('')}</dict>` +
    `<key>metadata</key><dict><key>format</key><integer>3</integer><key>size</key><string>{${page.width},${page.height}}</string>` +
    `<key>textureFileName</key><string>${file}</string></dict></dict></plist>`
  );
}

function atlasText(page: Page, file: string, shapes: Map<Picture, string>): string {
  const regions = page.frames.map(({ frame: { region, name, picture: p }, place }) =>
    [
      region,
      '  rotate: false',
      `  xy: ${place.x}, ${place.y}`,
      `  size: ${p.width}, ${p.height}`,
      `  orig: ${p.sourceWidth}, ${p.sourceHeight}`,
      `  offset: ${p.x}, ${p.sourceHeight - p.y - p.height}`,
      '  index: -1',
      // Skeletons are made of those without a name.
      ...(name || !shapes.has(p) ? [] : [`  shape: ${shapes.get(p)}`]),
    ].join('\n'),
  );
  const head = [
    '',
    file,
    `size: ${page.width},${page.height}`,
    'format: RGBA8888',
    'filter: Linear,Linear',
    'repeat: none',
  ];
  return `${[...head, ...regions].join('\n')}\n`;
}

/** Thrown when a bundle's pictures do not fit; tells which ones take the most room. */
export class AtlasOverflow extends Error {
  constructor(pages: number, allowed: number, frames: AtlasFrame[]) {
    const largest = [...frames].sort((a, b) => areaOf(b) - areaOf(a)).slice(0, 8);
    const list = largest.map((f) => `${f.region} (${f.picture.width} × ${f.picture.height})`).join(', ');
    const room = `${allowed} atlas page${allowed === 1 ? '' : 's'} of ${LARGEST_ATLAS} × ${LARGEST_ATLAS}`;
    super(`needs ${pages} atlas pages and has ${room}. The largest pictures: ${list}`);
  }
}

const areaOf = ({ picture }: AtlasFrame) => picture.width * picture.height;

export async function makeAtlases(
  bundle: string,
  frames: AtlasFrame[],
  allowed: number,
  pictures: Pictures,
): Promise<Atlas[]> {
  const pages = pack(frames);
  const tooLarge = pages.some((page) => page.width > LARGEST_ATLAS || page.height > LARGEST_ATLAS);
  if (pages.length > allowed || tooLarge) throw new AtlasOverflow(pages.length, allowed, frames);
  const atlases: Atlas[] = [];
  for (const [index, page] of pages.entries()) {
    const base = index === 0 ? bundle : `${bundle}_${index + 1}`;
    const layout = page.frames.map(({ frame, place }) => [
      frame.name,
      frame.region,
      frame.picture.hash,
      place,
    ]);
    const name = `${base}-${shortHash(JSON.stringify(layout))}`;
    const shapes = new Map<Picture, string>();
    atlases.push({
      name,
      image: await draw(page, pictures, shapes),
      plist: frameList(page, `${name}.webp`, shapes),
      text: atlasText(page, `${name}.webp`, shapes),
    });
  }
  return atlases;
}
