import type { PageId } from '../../src/units/families/Family.ts';
import { type ColorName, palette, shaded, toHex, toLch } from './palette.ts';

/**
 * The colour of all shade on a board: each has an hour of its own. The build gives it to everything that lives there,
 * so drawings need not know it. The island's shade has no colour of its own.
 */
export const shadeOnBoard: Readonly<Partial<Record<PageId, ColorName>>> = {
  dragonia: 'berry',
  dragonia2: 'violet',
  undersea: 'sea',
  undersea2: 'night',
  rapunzel: 'lilac',
  rapunzel2: 'plum',
  halloween: 'night',
  xmas: 'blue',
};

/** How much of that colour lies on a shaded plane. */
const TINT = 0.28;
/** How much of it lies in a shadow on the ground, which stays cool. */
const ON_GROUND = 0.4;

const axes = (hex: string): [lightness: number, a: number, b: number] => {
  const [lightness, chroma, hue] = toLch(hex);
  const turn = (hue * Math.PI) / 180;
  return [lightness, chroma * Math.cos(turn), chroma * Math.sin(turn)];
};
const hexOf = (lightness: number, a: number, b: number) =>
  toHex([lightness, Math.hypot(a, b), (Math.atan2(b, a) * 180) / Math.PI]);

const known = new Map<string, string>();

/** Vector text as it looks on that board. */
export function atItsHour(svg: string, page: PageId): string {
  const shade = shadeOnBoard[page];
  if (!shade) return svg;
  const [, tintA, tintB] = axes(palette[shade].base);
  const tinted = (hex: string, part: number, depth: number) => {
    const [lightness, a, b] = axes(hex);
    return hexOf(lightness * depth, a + (tintA - a) * part, b + (tintB - b) * part);
  };
  const anew = (hex: string): string => {
    if (hex === palette.dusk.base) return tinted(hex, ON_GROUND, 1);
    const lit = shaded.get(hex);
    return lit ? tinted(lit, TINT, 0.84) : hex;
  };
  return svg.replace(/#[\da-f]{6}/g, (hex) => {
    const key = shade + hex;
    const color = known.get(key) ?? anew(hex);
    known.set(key, color);
    return color;
  });
}
