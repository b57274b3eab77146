import sharp from 'sharp';
import type { Drawing } from '../../content/drawings/Drawing.ts';
import { withoutSoftness } from '../../content/drawings/paint.ts';
import { svgOf } from '../content/pictures.ts';

/** What is solid of a picture, without shadows and light, as bits of a square in which it stands on the lower edge. */
export type Outline = Uint8Array;

const SIDE = 40;
/** The longer side of the picture from which the outline is taken. */
const RENDERED = 120;
const SOLID = 128;

/** The picture at another size: vector text needs no second scaling. */
export function sized(drawing: Drawing, longest: number): Buffer {
  const { width, height } = drawing;
  const scale = longest / Math.max(width, height);
  const size = `width="${Math.ceil(width * scale)}" height="${Math.ceil(height * scale)}"`;
  return Buffer.from(svgOf(drawing).replace(/width="\d+" height="\d+"/, size));
}

export async function outlineOf(drawing: Drawing): Promise<Outline> {
  const text = sized({ ...drawing, svg: withoutSoftness(drawing.svg) }, RENDERED);
  const alpha = sharp(text).ensureAlpha().extractChannel(3).threshold(SOLID);
  const trimmed = await alpha.trim({ background: '#000', threshold: 1 }).png().toBuffer();
  const small = sharp(trimmed).resize(SIDE, SIDE, { fit: 'contain', position: 'bottom', background: '#000' });
  const pixels = await small.extractChannel(0).raw().toBuffer();
  const bits = new Uint8Array((SIDE * SIDE) / 8);
  for (const [index, value] of pixels.entries()) if (value >= SOLID) bits[index >> 3]! |= 1 << (index & 7);
  return bits;
}

const ones = Array.from({ length: 256 }, (_, byte) => byte.toString(2).replaceAll('0', '').length);

/** How much of both outlines together lies in each of them, from 0 to 1. */
export function likeness(a: Outline, b: Outline): number {
  let [shared, all] = [0, 0];
  for (let index = 0; index < a.length; index++) {
    shared += ones[a[index]! & b[index]!]!;
    all += ones[a[index]! | b[index]!]!;
  }
  return shared / all;
}
