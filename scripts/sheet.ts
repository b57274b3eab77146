import { mkdirSync } from 'node:fs';
import { resolve } from 'node:path';
import { pathToFileURL } from 'node:url';
import sharp, { type OverlayOptions } from 'sharp';
import type { Drawing } from '../content/drawings/Drawing.ts';
import { palette } from '../content/drawings/palette.ts';

/**
 * npm run sheet SET [FILTER]: every picture of a drawing set in rows, at full size and at 60 px, on grass
 * (objects with a foot point) or parchment. Frames of one family ("tree_1", "tree_2") share a row.
 */
const [set, filter = ''] = process.argv.slice(2);
if (!set) throw new Error('Which set? npm run sheet SET [FILTER]');

const module = (await import(pathToFileURL(resolve('content/drawings', `${set}.ts`)).href)) as Record<
  string,
  unknown
>;
const isDrawing = (value: unknown): value is Drawing =>
  typeof value === 'object' && value !== null && 'svg' in value && 'width' in value;
const frames = new Map<string, Drawing>();
/** Drawings stand in records, records in sets, sets in lists. */
function collect(value: unknown): void {
  if (typeof value !== 'object' || value === null) return;
  for (const [name, inner] of Object.entries(value)) {
    if (!isDrawing(inner)) collect(inner);
    else if (name.includes(filter)) frames.set(name, inner);
  }
}
collect(module);
if (frames.size === 0) throw new Error(`No drawing of ${set} has "${filter}" in its name`);

const svg = (drawing: Drawing): Buffer =>
  Buffer.from(
    `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" width="${drawing.width}" height="${drawing.height}">${drawing.svg}</svg>`,
  );

const rows = new Map<string, [string, Drawing][]>();
for (const entry of frames) {
  const family = entry[0]
    .replace(/[\d_]+(\.png)?$/, '')
    .replace(/[_/-]?(normal|selected|disabled|on|off)$/, '');
  rows.set(family, [...(rows.get(family) ?? []), entry]);
}

const WIDTH = 1800;
const gap = 14;
const layers: OverlayOptions[] = [];
const labels: string[] = [];
let [x, y, rowHeight] = [gap, gap, 0];
const cut: string[] = [];
for (const entries of rows.values()) {
  const together = entries.length > 1;
  if (together && x > gap) [x, y, rowHeight] = [gap, y + rowHeight + gap, 0];
  for (const [name, drawing] of entries) {
    const image = await sharp(svg(drawing)).png().toBuffer();
    const { data, info } = await sharp(image).ensureAlpha().raw().toBuffer({ resolveWithObject: true });
    const solid = (px: number, py: number) => data[(py * info.width + px) * 4 + 3]! > 60;
    const touches =
      Array.from({ length: info.width }, (_, px) => solid(px, 0) || solid(px, info.height - 1)).some(
        Boolean,
      ) ||
      Array.from({ length: info.height }, (_, py) => solid(0, py) || solid(info.width - 1, py)).some(Boolean);
    if (touches && drawing.foot) cut.push(name);
    const shown =
      drawing.width > WIDTH - 120
        ? await sharp(image)
            .resize(WIDTH - 120)
            .png()
            .toBuffer()
        : image;
    const size = await sharp(shown).metadata();
    const small = await sharp(image).resize(60, 60, { fit: 'inside' }).png().toBuffer();
    const width = Math.max(size.width + 4 + 60, 120);
    if (x + width > WIDTH) [x, y, rowHeight] = [gap, y + rowHeight + gap, 0];
    layers.push(
      { input: shown, left: x, top: y },
      { input: small, left: x + size.width + 4, top: y + Math.max(0, size.height - 60) },
    );
    labels.push(
      `<text x="${x}" y="${y + Math.max(size.height, 60) + 13}" font-family="sans-serif" font-size="11" fill="${palette.ink.line}">${name} ${drawing.width}×${drawing.height}</text>`,
    );
    x += width + gap;
    rowHeight = Math.max(rowHeight, size.height + 16, 76);
  }
  if (together) [x, y, rowHeight] = [gap, y + rowHeight + gap, 0];
}
const height = y + rowHeight + gap;
const grass = [...frames.values()].some((drawing) => drawing.foot);
mkdirSync('.cache/sheets', { recursive: true });
const file = `.cache/sheets/${set.replaceAll('/', '-')}${filter && `-${filter.replaceAll('/', '-')}`}.png`;
await sharp({
  create: {
    width: WIDTH,
    height,
    channels: 3,
    background: grass ? palette.grass.base : palette.parchment.base,
  },
})
  .composite([
    ...layers,
    {
      input: Buffer.from(
        `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH}" height="${height}">${labels.join('')}</svg>`,
      ),
    },
  ])
  .png()
  .toFile(file);
console.log(`${file}: ${frames.size} pictures`);
if (cut.length > 0) console.log(`cut off at the edge: ${cut.join(', ')}`);
