import type { Drawing } from '../Drawing.ts';
import * as k from '../kit.ts';
import * as c from './coast.ts';

export interface Sea {
  /** The open sea, shallow water along the shores, and what breaks on them. */
  deep: k.Paint;
  shallow: k.Paint;
  foam: k.Paint;
  /** The land lies above clouds: wisps drift past instead of waves. */
  isAir?: true;
  /** The land lies at the bottom: nothing breaks on its shores, and bubbles drift past. */
  isBelow?: true;
}

const { flat, stroke } = k;

/** Water lies on every cell up to the horizon, so nothing on it may be remembered. */
const water = ({ deep }: Sea): Drawing =>
  k.picture(
    178,
    104,
    flat(
      k.poly([
        [0.6, 52],
        [89, 1.2],
        [177.4, 52],
        [89, 102.8],
      ]),
      deep,
    ),
  );

/** Many of them lie over one another along a shore. */
const shoal = ({ shallow }: Sea) => k.icon(380, 220, k.glow(0, 0, 188, shallow, 0.34, 108));

/** The part of a line between two places, exactly. */
function part(points: k.Point[], from: number, to: number): k.Point[] {
  const heightAt = (x: number) => {
    const next = points.findIndex((point) => point[0] >= x);
    const [[x0, y0], [x1, y1]] = [points[Math.max(0, next - 1)]!, points[next]!];
    return x1 === x0 ? y1 : y0 + ((y1 - y0) * (x - x0)) / (x1 - x0);
  };
  const [first, last] = [points[0]![0], points.at(-1)![0]];
  const [start, end] = [Math.max(from, first), Math.min(to, last)];
  return [
    [start, heightAt(start)],
    ...points.filter(([x]) => x > start + 0.5 && x < end - 0.5),
    [end, heightAt(end)],
  ];
}

/** How the land goes on from the lower and from the upper end of an edge, and where the surf ends there. */
const ends = {
  low: {
    on: { land: [c.LEFT], from: 0 },
    cape: { land: [], from: 0 },
    // Other land comes up before the cliff, further before a high one.
    cut1: { land: [c.LEFT], from: 37 },
    cut2: { land: [c.LEFT], from: 62 },
  },
  high: {
    on: { land: [c.ABOVE], to: 87 },
    cape: { land: [], to: 110 },
    bay: { land: [c.ABOVE, c.UP_RIGHT, c.RIGHT], to: 87 },
  },
};

/** Surf before the cliff on the upper left side of a cell, from whose middle it counts. */
function surf({ foam }: Sea, low: keyof typeof ends.low, high: keyof typeof ends.high): Drawing {
  const { land, from } = ends.low[low];
  const { land: other, to } = ends.high[high];
  const points = part(c.lowered(c.coast([c.UP_LEFT, ...land, ...other], 'lower'), c.SHORE), from, to);
  const [first, last] = [points[0]![0], points.at(-1)![0]];
  const strength = (x: number) =>
    Math.min(1, from ? (x - first) / 18 : 1, high === 'cape' ? (last - x) / 18 : 1) ** 0.6;
  const ridge = (x: number) => Math.abs(Math.sin((Math.PI * 3 * x) / 87));
  const shape = (thick: number) =>
    k.poly([
      ...points.map(([x, y]): k.Point => [x, y - thick * 0.3 * strength(x)]),
      ...points.map(([x, y]): k.Point => [x, y + thick * (0.35 + 0.5 * ridge(x)) * strength(x)]).reverse(),
    ]);
  return k.icon(
    240,
    240,
    k.at(-87, -50, [flat(shape(11), foam, 'base', 0.4), flat(shape(5.5), foam, 'light', 0.95)]),
  );
}

const allSurf = (colors: Sea) =>
  Object.fromEntries(
    (Object.keys(ends.low) as (keyof typeof ends.low)[]).flatMap((low) =>
      (Object.keys(ends.high) as (keyof typeof ends.high)[]).map((high) => [
        `surf_${low}_${high}`,
        surf(colors, low, high),
      ]),
    ),
  );

const wisp = (foam: k.Paint, x: number, y: number, width: number) =>
  k.at(
    x,
    y,
    [
      flat(k.ellipse(0, 3, width * 0.56, 6), foam, 'light'),
      flat(k.ellipse(width * 0.1, -2, width * 0.4, 7), foam, 'light'),
    ],
    { opacity: 0.5 },
  );

const wave = ({ foam, deep, isAir, isBelow }: Sea, ...crests: [x: number, y: number, width: number][]) =>
  k.icon(
    120,
    40,
    crests.map(([x, y, width]) =>
      isBelow
        ? [k.at(x, y, k.airBubble(width * 0.12)), k.at(x + width * 0.26, y + 4, k.airBubble(width * 0.07))]
        : isAir
          ? wisp(foam, x, y, width)
          : [
              stroke(
                k.curve([
                  [x - width / 2, y + 3],
                  [x - width / 5, y - 3],
                  [x + width / 5, y - 2],
                  [x + width / 2, y + 4],
                ]),
                foam,
                4.2,
                'light',
                0.9,
              ),
              stroke(
                k.curve([
                  [x - width / 3, y + 9],
                  [x, y + 5],
                  [x + width / 3, y + 9],
                ]),
                deep,
                4,
                'dark',
                0.6,
              ),
            ],
    ),
  );

/** The water of a board, with what moves on it. */
export const sea = (colors: Sea): Record<string, Drawing> => ({
  water: water(colors),
  shoal: shoal(colors),
  ...(!colors.isBelow && allSurf(colors)),
  wave1: wave(colors, [-14, -4, 70], [30, 8, 38]),
  wave2: wave(colors, [10, 2, 54]),
});
