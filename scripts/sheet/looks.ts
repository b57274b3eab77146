import sharp from 'sharp';
import { boundsOf } from '../../content/drawings/bounds.ts';
import type { Drawing } from '../../content/drawings/Drawing.ts';
import { withoutSoftness } from '../../content/drawings/paint.ts';
import { toLch, tone } from '../../content/drawings/palette.ts';
import type { Ground } from '../../content/drawings/terrain/Ground.ts';
import { sized } from './outline.ts';

/** How far art may reach over the edge of its picture: the outermost part of a soft line is not missed. */
const OVER = 2;
export const isCut = ({ svg, width, height }: Drawing): boolean => {
  const { left, top, right, bottom } = boundsOf(svg);
  return left < -OVER || top < -OVER || right > width + OVER || bottom > height + OVER;
};

/** What the eye has of a picture when it is small. */
export interface Look {
  /** How much room its solid part takes, in pixels of the design. */
  area: number;
  /** Its colours on a few pixels. */
  thumbnail: Buffer;
  /** The solid pixels one after the other, as red, green and blue. */
  colors: [red: number, green: number, blue: number][];
}

const SMALL = 60;
const TINY = 24;
const SOLID = 200;

export async function lookOf(drawing: Drawing): Promise<Look> {
  const image = sharp(sized({ ...drawing, svg: withoutSoftness(drawing.svg) }, SMALL)).ensureAlpha();
  const { data, info } = await image.raw().toBuffer({ resolveWithObject: true });
  const colors: Look['colors'] = [];
  let [left, top, right, bottom] = [info.width, info.height, 0, 0];
  for (let index = 0; index < data.length; index += 4) {
    if (data[index + 3]! < SOLID) continue;
    colors.push([data[index]!, data[index + 1]!, data[index + 2]!]);
    const [x, y] = [(index / 4) % info.width, Math.floor(index / 4 / info.width)];
    [left, right, top, bottom] = [
      Math.min(left, x),
      Math.max(right, x),
      Math.min(top, y),
      Math.max(bottom, y),
    ];
  }
  const scale = Math.max(drawing.width, drawing.height) / SMALL;
  const solid = { left, top, width: Math.max(1, right - left + 1), height: Math.max(1, bottom - top + 1) };
  const thumbnail = await sharp(data, { raw: { width: info.width, height: info.height, channels: 4 } })
    .extract(colors.length > 0 ? solid : { left: 0, top: 0, width: 1, height: 1 })
    .resize(TINY, TINY, { fit: 'contain', background: '#0000' })
    .raw()
    .toBuffer();
  return { area: solid.width * solid.height * scale * scale, thumbnail, colors };
}

/** A slimmer stage is no smaller one. */
const SHRINKS = 0.92;
export const isSmaller = (stage: Look, before: Look): boolean => stage.area < SHRINKS * before.area;

/** Mean difference of a channel below which two pictures are taken for the same. */
const TWINS = 9;
export const isTwin = (a: Look, b: Look): boolean =>
  a.thumbnail.reduce((sum, value, index) => sum + Math.abs(value - b.thumbnail[index]!), 0) <
  TWINS * a.thumbnail.length;

const lab = (hex: string) => {
  const [lightness, chroma, hue] = toLch(hex);
  const turn = (hue * Math.PI) / 180;
  return [lightness, chroma * Math.cos(turn), chroma * Math.sin(turn)] as const;
};
/** The distance of two colours below which one hardly sees where the first ends. */
const CLOSE = 0.07;

/** The part of a picture that has the colours of its ground. */
export function partLikeGround({ colors }: Look, ground: Ground): number {
  const { base, light } = tone(ground.tone);
  const tones = [lab(base), lab(light)];
  const like = colors.filter((channels) => {
    const own = lab(`#${channels.map((value) => value.toString(16).padStart(2, '0')).join('')}`);
    return tones.some((color) => Math.hypot(...color.map((value, index) => value - own[index]!)) < CLOSE);
  });
  return like.length / Math.max(1, colors.length);
}
