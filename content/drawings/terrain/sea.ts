import type { Drawing } from '../Drawing.ts';
import * as k from '../kit.ts';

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

/** From deep water to the shore. */
const shallows = ({ shallow }: Sea) => {
  const { base, light } = k.tone(shallow);
  return k.picture(
    64,
    4,
    k.gradient(
      k.rect(-1, -1, 66, 6),
      [
        { at: 0, color: base, opacity: 0 },
        { at: 0.3, color: base, opacity: 0.13 },
        { at: 0.62, color: base, opacity: 0.4 },
        { at: 0.85, color: light, opacity: 0.58 },
        { at: 1, color: light, opacity: 0.66 },
      ],
      0,
    ),
  );
};

/** A little foam, which comes and goes at the foot of the land. */
const foam = (paint: k.Paint) =>
  k.icon(88, 20, [
    k.glow(0, -1, 42, paint, 0.5, 9),
    stroke(
      k.curve([
        [-30, -1],
        [-20, 2],
        [-9, -1],
        [2, 2],
        [13, -1],
        [25, 1],
      ]),
      paint,
      3.4,
      'shine',
      0.9,
    ),
  ]);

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
  shallows: shallows(colors),
  ...(!colors.isBelow && { foam: foam(colors.foam) }),
  wave1: wave(colors, [-14, -4, 70], [30, 8, 38]),
  wave2: wave(colors, [10, 2, 54]),
});
