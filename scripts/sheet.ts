import { mkdirSync } from 'node:fs';
import { resolve } from 'node:path';
import { pathToFileURL } from 'node:url';
import sharp, { type OverlayOptions } from 'sharp';
import { boundsOf } from '../content/drawings/bounds.ts';
import type { Drawing } from '../content/drawings/Drawing.ts';
import { palette } from '../content/drawings/palette.ts';

/**
 * npm run sheet SET [FILTER]: every picture of a drawing set in rows, at full size and at 60 px, on grass
 * (objects with a foot point) or parchment. Frames of one family ("tree_1", "tree_2") share a row. Pictures that are
 * cut off, stages that are smaller than the one before and twins are named.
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

/** How far art may reach over the edge of its picture: the outermost part of a soft line is not missed. */
const OVER = 2;
const isCut = ({ svg, width, height }: Drawing) => {
  const { left, top, right, bottom } = boundsOf(svg);
  return left < -OVER || top < -OVER || right > width + OVER || bottom > height + OVER;
};

/** What is solid of a picture: how much room it takes, and what it looks like from far away. */
async function look(image: Buffer) {
  const solid = await sharp(image)
    .ensureAlpha()
    .trim({ threshold: 60 })
    .toBuffer({ resolveWithObject: true });
  const small = sharp(solid.data).resize(TINY, TINY, { fit: 'contain', background: '#0000' });
  const pixels = await small.ensureAlpha().raw().toBuffer();
  return { size: solid.info.width * solid.info.height, pixels };
}
type Look = Awaited<ReturnType<typeof look>>;
const TINY = 24;
/** A slimmer stage is no smaller one. */
const SHRINKS = 0.92;
/** Mean difference of a channel below which two pictures are taken for the same. */
const TWINS = 9;
const difference = (a: Look, b: Look) =>
  a.pixels.reduce((sum, value, index) => sum + Math.abs(value - b.pixels[index]!), 0) / a.pixels.length;

const WIDTH = 1800;
const gap = 14;
const layers: OverlayOptions[] = [];
const labels: string[] = [];
let [x, y, rowHeight] = [gap, gap, 0];
const cut: string[] = [];
const smaller: string[] = [];
const twins: string[] = [];
const looks: (Look & { name: string; row: unknown })[] = [];
for (const entries of rows.values()) {
  const together = entries.length > 1;
  if (together && x > gap) [x, y, rowHeight] = [gap, y + rowHeight + gap, 0];
  for (const [name, drawing] of entries) {
    const image = await sharp(svg(drawing)).png().toBuffer();
    if (isCut(drawing)) cut.push(name);
    const seen = await look(image);
    const before = looks.at(-1);
    if (together && drawing.foot && before?.row === entries && seen.size < SHRINKS * before.size)
      smaller.push(name);
    if (drawing.foot) {
      for (const other of looks) if (difference(seen, other) < TWINS) twins.push(`${other.name} and ${name}`);
      looks.push({ ...seen, name, row: entries });
    }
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
for (const [problem, names] of Object.entries({
  'cut off at the edge': cut,
  'smaller than the stage before': smaller,
  'nearly the same': twins,
}))
  if (names.length > 0) console.log(`${problem}: ${names.join(', ')}`);
