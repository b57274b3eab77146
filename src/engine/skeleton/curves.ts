import { backIn, backOut, type Easing } from '../actions/easing.ts';

const bounceOut: Easing = (t) => {
  if (t < 4 / 11) return (121 * t * t) / 16;
  if (t < 8 / 11) return 7.5625 * (t - 6 / 11) ** 2 + 0.75;
  if (t < 10 / 11) return 7.5625 * (t - 9 / 11) ** 2 + 0.9375;
  return 7.5625 * (t - 21 / 22) ** 2 + 0.984375;
};

/** How a value passes from one key to the next; files name a curve by its place in this list. */
export const CURVES = [
  ['linear', (t: number) => t],
  /** Holds still until the next key. */
  ['hold', () => 0],
  /** Half a swing. */
  ['swing', (t: number) => 0.5 - Math.cos(t * Math.PI) / 2],
  ['in', (t: number) => t * t],
  ['out', (t: number) => t * (2 - t)],
  ['backIn', backIn],
  ['backOut', backOut],
  ['bounce', bounceOut],
] as const satisfies [string, Easing][];

export type Curve = (typeof CURVES)[number][0];
