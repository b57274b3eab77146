import type { Drawing } from '../Drawing.ts';
import * as k from '../kit.ts';
import type { Ground } from './Ground.ts';
import type { Sea } from './sea.ts';

// Strips that the board bends along the edges of its land. Their left end goes on at their right one.

const { flat } = k;

/** As long as the board's steps along an edge. */
const LENGTH = 192;

/** What reaches over an end comes in again at the other. */
const around = (content: k.Art) => [-LENGTH, 0, LENGTH].map((x) => k.at(x, 0, content));

const strip = (height: number, ...content: k.Art[]): Drawing => k.picture(LENGTH, height, content);

/** From a straight line down to one that swings so many times. */
function hanging(depth: number, swing: number, count: number, top = -8): k.Shape {
  const points: k.Point[] = [];
  for (let x = -8; x <= LENGTH + 8; x += 2) {
    const part = Math.abs(Math.sin((Math.PI * count * x) / LENGTH));
    const uneven = 0.75 + 0.25 * Math.sin((Math.PI * 2 * 3 * x) / LENGTH + 1);
    points.push([x, depth + swing * part * uneven]);
  }
  return k.poly([[-8, top], ...points, [LENGTH + 8, top]]);
}

const stones: [x: number, depth: number, r: number][] = [
  [12, 0.62, 6],
  [31, 0.8, 4],
  [52, 0.5, 7],
  [75, 0.76, 5],
  [96, 0.58, 4],
  [117, 0.74, 7.5],
  [139, 0.48, 4.5],
  [160, 0.7, 6],
  [181, 0.52, 4],
];

/** The side of land fades so far above its lower end, or its foot would have steps. Nothing is drawn below. */
const SOFT = { from: 4, to: 1 };

/** The side of land, in the shade of its rim and darker towards the foot. */
function cliff(ground: Ground, height: number, isBank: boolean): Drawing {
  const tone = k.tone(ground.cliff);
  const face = k.rect(-8, 0, LENGTH + 16, height - SOFT.to);
  const foot = (height - SOFT.from) / (height - SOFT.to);
  const grow = isBank ? 1.25 : 0.9;
  const layer = (part: number, opacity: number) => {
    const points: k.Point[] = [];
    for (let x = -8; x <= LENGTH + 8; x += 8)
      points.push([x, height * part + 2.4 * Math.sin((Math.PI * 4 * x) / LENGTH + part * 9)]);
    return k.stroke(k.curve(points), tone, 2, 'dark', opacity);
  };
  return strip(
    height,
    k.gradient(
      face,
      [
        { at: 0, color: tone.base },
        { at: 0.55, color: tone.base },
        { at: foot, color: tone.dark },
        { at: 1, color: tone.dark, opacity: 0 },
      ],
      90,
    ),
    layer(0.42, 0.5),
    isBank && layer(0.66, 0.5),
    around(
      stones.map(([x, depth, r]) =>
        k.at(x, height * depth, [
          flat(k.ellipse(0.8, 1.6, r * grow * 1.1, r * grow * 0.8), tone, 'line', 0.3),
          flat(k.ellipse(0, 0, r * grow, r * grow * 0.7), ground.stones),
          flat(k.ellipse(-r * 0.2, -r * 0.24, r * grow * 0.6, r * grow * 0.32), ground.stones, 'light', 0.8),
        ]),
      ),
    ),
    flat(hanging(12, 5, 12), tone, 'line', 0.3),
    k.gradient(
      k.rect(-8, height - 5, LENGTH + 16, 5 - SOFT.to),
      [
        { at: 0, color: tone.line, opacity: 0.32 },
        { at: (5 - SOFT.from) / (5 - SOFT.to), color: tone.line, opacity: 0.32 },
        { at: 1, color: tone.line, opacity: 0 },
      ],
      90,
    ),
  );
}

/** What hangs over the edge: grass, snow or sand. Its upper end goes over into the ground. */
function rim({ tone, rim: paint, fringe }: Ground): Drawing {
  const color = k.tone(tone).base;
  return strip(
    24,
    k.gradient(
      k.rect(-8, 0, LENGTH + 16, 12),
      [
        { at: 0, color, opacity: 0 },
        { at: 0.7, color, opacity: 1 },
        { at: 1, color, opacity: 1 },
      ],
      90,
    ),
    k.at(0, 10, [
      flat(hanging(8.5, fringe * 0.95, 12), paint, 'dark'),
      flat(hanging(6, fringe * 0.95, 12), paint),
      flat(k.rect(-8, -8, LENGTH + 16, 9.5), tone),
      flat(k.rect(-8, 0.2, LENGTH + 16, 2.6), paint, 'light', 0.8),
    ]),
  );
}

/** Where one kind of ground lies over another. */
function fringe({ tone, rim: paint, fringe: depth }: Ground): Drawing {
  const color = k.tone(tone).base;
  return strip(
    16,
    flat(hanging(8.6, Math.max(depth, 2), 16, 7), paint, 'dark', 0.5),
    k.gradient(
      hanging(7.5, Math.max(depth, 2), 16),
      [
        { at: 0, color, opacity: 0 },
        { at: 0.55, color, opacity: 1 },
        { at: 1, color, opacity: 1 },
      ],
      90,
    ),
  );
}

export const edges = (ground: Ground): Record<string, Drawing> => ({
  cliff: cliff(ground, 30, false),
  wall: cliff(ground, 62, true),
  rim: rim(ground),
  fringe: fringe(ground),
});

/** Fades from the middle to the upper and to the lower edge. */
const band = (height: number, paint: k.Paint, opacity: number, plane: k.Plane = 'light') => {
  const color = k.tone(paint)[plane];
  return k.gradient(
    k.rect(-8, 0, LENGTH + 16, height),
    [
      { at: 0, color, opacity: 0 },
      { at: 0.5, color, opacity },
      { at: 0.62, color, opacity: opacity * 0.8 },
      { at: 1, color, opacity: 0 },
    ],
    90,
  );
};

/** What all land of a board has in common: foam at its foot, light and shade. */
export const commonEdges = ({ foam, isBelow, isAir }: Sea, light: k.Paint): Record<string, Drawing> => ({
  ...(!isBelow && {
    surf: strip(
      32,
      band(32, foam, isAir ? 0.7 : 0.5),
      !isAir && flat(hanging(19, 3.4, 8), foam, 'shine', 0.9),
    ),
  }),
  /** From the side that looks to the left, into the light, to the one that looks away from it. */
  facing: k.picture(
    64,
    4,
    k.gradient(
      k.rect(-1, -1, 66, 6),
      [
        { at: 0, color: k.tone('cream').base, opacity: 0.3 },
        { at: 0.3, color: k.tone('cream').base, opacity: 0.2 },
        { at: 0.5, color: k.tone('dusk').base, opacity: 0.02 },
        { at: 0.72, color: k.tone('dusk').base, opacity: 0.2 },
        { at: 1, color: k.tone('dusk').base, opacity: 0.32 },
      ],
      0,
    ),
  ),
  shade: strip(
    28,
    k.gradient(
      k.rect(-8, 0, LENGTH + 16, 28),
      [
        { at: 0, color: k.tone('dusk').base, opacity: 0.34 },
        { at: 0.4, color: k.tone('dusk').base, opacity: 0.2 },
        { at: 1, color: k.tone('dusk').base, opacity: 0 },
      ],
      90,
    ),
  ),
  /** On raised ground. */
  sunlight: k.picture(8, 8, flat(k.rect(-1, -1, 10, 10), light, 'light', 0.22)),
});
