/**
 * The game's colours. A drawing names a colour and takes its planes: `light` looks to the upper left,
 * `dark` to the lower right, `line` is the outline, `shine` a highlight.
 */
export interface Tone {
  light: string;
  base: string;
  dark: string;
  line: string;
  shine: string;
}

const bases = {
  grass: '#9bc466',
  leaf: '#5cab3c',
  pine: '#2e8062',
  moss: '#9aa648',
  lime: '#c8e04c',
  mint: '#86dfb4',
  teal: '#27ac9c',
  sea: '#2a86cc',
  water: '#48b9e8',
  sky: '#92d4f8',
  ice: '#bfeaf6',
  blue: '#3d78e2',
  night: '#41448c',
  violet: '#9a62e0',
  plum: '#74408f',
  lilac: '#cfaaf2',
  berry: '#b8326c',
  pink: '#f25f9c',
  rose: '#f7a0b8',
  coral: '#ff7c62',
  red: '#e23f3c',
  brick: '#c45a3e',
  flame: '#ff8a28',
  honey: '#f5a225',
  gold: '#fbc02f',
  lemon: '#ffe05c',
  straw: '#ecc765',
  sand: '#f2d79c',
  parchment: '#f8e6be',
  cream: '#fff1d4',
  milk: '#fdf7ea',
  cloth: '#ecdcc8',
  skin: '#f9c9a0',
  tan: '#d99c6a',
  umber: '#96603f',
  clay: '#d3905c',
  wood: '#bd7d45',
  timber: '#8b5433',
  earth: '#a26d45',
  bark: '#7a5540',
  copper: '#da7c4c',
  stone: '#bdb3a8',
  slate: '#8590a8',
  silver: '#ccd6e2',
  iron: '#727b8e',
  ink: '#54383f',
  /** What lies in the shade: cool, so that it stays clean on every ground. */
  dusk: '#1f2f5e',
  /** For pictures that the game colours; drawings use `milk`. */
  white: '#ffffff',
};

export type ColorName = keyof typeof bases;
export type Paint = ColorName | Tone;

type Lch = [lightness: number, chroma: number, hue: number];

export function toLch(hex: string): Lch {
  const [r, g, b] = [1, 3, 5].map((at) => {
    const value = Number.parseInt(hex.slice(at, at + 2), 16) / 255;
    return value <= 0.04045 ? value / 12.92 : ((value + 0.055) / 1.055) ** 2.4;
  }) as [number, number, number];
  const l = Math.cbrt(0.4122214708 * r + 0.5363325363 * g + 0.0514459929 * b);
  const m = Math.cbrt(0.2119034982 * r + 0.6806995451 * g + 0.1073969566 * b);
  const s = Math.cbrt(0.0883024619 * r + 0.2817188376 * g + 0.6299787005 * b);
  const a = 1.9779984951 * l - 2.428592205 * m + 0.4505937099 * s;
  const b2 = 0.0259040371 * l + 0.7827717662 * m - 0.808675766 * s;
  return [
    0.2104542553 * l + 0.793617785 * m - 0.0040720468 * s,
    Math.hypot(a, b2),
    (Math.atan2(b2, a) * 180) / Math.PI,
  ];
}

export function toHex([lightness, chroma, hue]: Lch): string {
  const a = chroma * Math.cos((hue * Math.PI) / 180);
  const b = chroma * Math.sin((hue * Math.PI) / 180);
  const l = (lightness + 0.3963377774 * a + 0.2158037573 * b) ** 3;
  const m = (lightness - 0.1055613458 * a - 0.0638541728 * b) ** 3;
  const s = (lightness - 0.0894841775 * a - 1.291485548 * b) ** 3;
  const rgb = [
    4.0767416621 * l - 3.3077115913 * m + 0.2309699292 * s,
    -1.2684380046 * l + 2.6097574011 * m - 0.3413193965 * s,
    -0.0041960863 * l - 0.7034186147 * m + 1.707614701 * s,
  ];
  if (chroma > 0.005 && rgb.some((value) => value < -0.002 || value > 1.002)) {
    return toHex([lightness, chroma * 0.95, hue]);
  }
  return `#${rgb
    .map((value) => {
      const clamped = Math.min(1, Math.max(0, value));
      const gamma = clamped <= 0.0031308 ? clamped * 12.92 : 1.055 * clamped ** (1 / 2.4) - 0.055;
      return Math.round(gamma * 255)
        .toString(16)
        .padStart(2, '0');
    })
    .join('')}`;
}

/** Turns a hue towards another by at most `most` degrees, the short way. */
function towards(hue: number, target: number, most: number): number {
  const way = ((target - hue + 540) % 360) - 180;
  return hue + Math.max(-most, Math.min(most, way));
}

/** Greens deepen towards blue, yellows and browns towards red, the rest towards violet. */
const shadowHue = (hue: number): number => (hue > 105 && hue < 200 ? 190 : hue > 45 && hue <= 105 ? 35 : 330);

/** Every shaded plane with the colour that it belongs to. */
export const shaded: Map<string, string> = new Map();

/** Lit planes lean to the yellow of the sun, shaded ones to violet, outlines to warm brown. */
function planes(hex: string): Tone {
  const [l, c, h] = toLch(hex);
  const dark = toHex([l * 0.855, c * 1.02 + 0.006, towards(h, shadowHue(h), 12)]);
  shaded.set(dark, hex);
  return {
    shine: toHex([l + (0.985 - l) * 0.8, c * 0.35, towards(h, 95, 14)]),
    light: toHex([l + (0.97 - l) * 0.42, c * 0.92, towards(h, 100, 10)]),
    base: hex,
    dark,
    line: toHex([
      Math.max(0.29, l * 0.54),
      Math.min(0.115, c * 0.74 + 0.022),
      towards(h, 35, h > 100 && h < 260 ? 10 : 24),
    ]),
  };
}

export const palette = Object.fromEntries(
  Object.entries(bases).map(([name, hex]) => [name, planes(hex)]),
) as Record<ColorName, Tone>;

export const tone = (paint: Paint): Tone => (typeof paint === 'string' ? palette[paint] : paint);

/** A colour between two named ones; `part` 0 is the first, 1 the second. */
export function mix(first: ColorName, second: ColorName, part = 0.5): Tone {
  const channels = (hex: string) => [1, 3, 5].map((at) => Number.parseInt(hex.slice(at, at + 2), 16));
  const to = channels(bases[second]);
  const mixed = channels(bases[first]).map((from, index) => Math.round(from + (to[index]! - from) * part));
  return planes(`#${mixed.map((value) => value.toString(16).padStart(2, '0')).join('')}`);
}

/** The same colour in another light: below 0 deeper, above 0 paler (-1 to 1). */
export function shade(paint: Paint, amount: number): Tone {
  const [l, c, h] = toLch(tone(paint).base);
  const lightness = amount < 0 ? l * (1 + amount * 0.6) : l + (0.97 - l) * amount;
  return planes(toHex([lightness, c * (1 - Math.abs(amount) * 0.25), h]));
}

/** With so much of its colour: the ground is calmer than what stands on it. */
export function calm(paint: Paint, part: number): Tone {
  const [l, c, h] = toLch(tone(paint).base);
  return planes(toHex([l, c * part, h]));
}
