/*
 * Builds the looks of five kinds of ground from a few small helpers that draw tufts, patches, dots
 * and waves. Each ground pairs two tones with two lists of details in the same order: details[0]
 * is painted to suit tones[0], details[1] to suit tones[1]. Three grounds get their lists from
 * `meadow`, sand and ice write them out. The places are fixed numbers, with centres from 50 to 130
 * across and from 26 to 82 down.
 */
import * as k from '../kit.ts';

/** What a kind of ground looks like, from above and where it breaks off. */
export interface Ground {
  /** The two tones in which neighbouring cells take turns. */
  tones: [k.Tone, k.Tone];
  /** The rim that hangs over the edge. */
  rim: k.Tone;
  /** Scallops of the rim, in pixels; 0 for a smooth one. */
  fringe: number;
  cliff: k.Tone;
  /** Stones in the cliff. */
  stones: k.Tone;
  /** What grows or lies on the ground: nothing that asks for attention. */
  details: [k.Art, k.Art];
}

/**
 * Three petals fan out from one point, turned by -34, 0 and 34 degrees. The middle one has the
 * full size and the outer two 0.78 of it: with size 9 they are 9 and about 7 long. The opacity is
 * set on the whole tuft, not on each petal.
 */
const tuft = (x: number, y: number, paint: k.Paint, size = 9, plane: k.Plane = 'dark', opacity = 0.75) =>
  k.at(
    x,
    y,
    [-34, 0, 34].map((turn, index) =>
      k.at(0, 0, k.flat(k.petal(size * (index === 1 ? 1 : 0.78), size * 0.34), paint, plane), {
        rotate: turn,
      }),
    ),
    { opacity },
  );
/** A soft patch that lies flat. */
const patch = (x: number, y: number, r: number, paint: k.Paint, plane: k.Plane, opacity: number) =>
  k.flat(k.cloud(x, y, r, r * 0.42, 7), paint, plane, opacity);
/**
 * Each dot is only 0.66 as high as it is wide, so that it seems to lie on ground seen at a slant.
 */
const dots = (places: k.Point[], r: number, paint: k.Paint, plane: k.Plane = 'light', opacity = 0.8) =>
  places.map(([x, y]) => k.flat(k.ellipse(x, y, r, r * 0.66), paint, plane, opacity));
/**
 * Five points spread evenly over the width, with x in the middle, and none more than 2 above or
 * below y. At x 108, y 38 and width 40 the line runs from (88, 40) to (128, 36).
 */
const wave = (x: number, y: number, width: number, paint: k.Paint, plane: k.Plane, opacity: number) =>
  k.stroke(
    k.curve([
      [x - width / 2, y + 2],
      [x - width / 4, y - 2],
      [x, y],
      [x + width / 4, y + 2],
      [x + width / 2, y - 2],
    ]),
    paint,
    3,
    plane,
    opacity,
  );

/**
 * The order of the arguments is the order of the result: the first list uses only `first`, the
 * second `second` and the blossoms. Swapping the tones here but not in `tones` would put each list
 * on the wrong cells.
 */
const meadow = (first: k.Tone, second: k.Tone, bloom: k.Paint): [k.Art, k.Art] => [
  [
    patch(60, 42, 26, first, 'light', 0.28),
    patch(112, 62, 22, first, 'dark', 0.16),
    tuft(52, 60, first),
    tuft(118, 44, first, 8),
    tuft(92, 82, first, 7, 'light'),
  ],
  [
    patch(108, 36, 24, second, 'light', 0.25),
    patch(66, 64, 24, second, 'dark', 0.14),
    tuft(78, 34, second, 8),
    tuft(124, 62, second, 9),
    dots(
      [
        [50, 50],
        [56, 54],
        [98, 78],
      ],
      2.4,
      bloom,
      'light',
      0.85,
    ),
  ],
];

/**
 * The tones come in pairs that differ by a small step, here 0.16 against 0.26 of leaf, as they lie
 * side by side on the board.
 */
const grass = k.calm(k.mix('grass', 'leaf', 0.16), 0.96);
const grassDeep = k.calm(k.shade(k.mix('grass', 'leaf', 0.26), -0.02), 0.94);
/**
 * The rim of the sand is shaded from this tone as well, so a change here moves both.
 */
const beach = k.shade(k.mix('sand', 'straw', 0.12), 0.08);
const beachDeep = k.mix('sand', 'straw', 0.34);
const snow = k.mix('ice', 'milk', 0.66);
const snowDeep = k.mix('ice', 'milk', 0.42);
const heather = k.mix('lilac', 'milk', 0.2);
const heatherDeep = k.mix('lilac', 'milk', 0.08);
const moss = k.mix('mint', 'teal', 0.34);
const mossDeep = k.mix('mint', 'teal', 0.5);

/**
 * The key type names all five grounds, so one left out or added without its name there does not
 * compile.
 */
export const grounds: Record<'green' | 'sand' | 'ice' | 'purple' | 'blue', Ground> = {
  green: {
    tones: [grass, grassDeep],
    rim: k.mix('grass', 'leaf', 0.12),
    fringe: 5,
    cliff: k.mix('earth', 'clay', 0.4),
    stones: k.mix('earth', 'stone', 0.55),
    details: meadow(grass, grassDeep, 'cream'),
  },
  sand: {
    tones: [beach, beachDeep],
    rim: k.shade(beach, 0.2),
    fringe: 0,
    cliff: k.mix('straw', 'clay', 0.4),
    stones: k.mix('straw', 'clay', 0.1),
    details: [
      [
        patch(62, 40, 26, beach, 'light', 0.5),
        wave(108, 38, 40, beach, 'dark', 0.3),
        wave(70, 66, 46, beach, 'dark', 0.3),
        dots(
          [
            [122, 58],
            [50, 52],
          ],
          2.6,
          'clay',
          'base',
          0.45,
        ),
      ],
      [
        patch(110, 62, 24, beachDeep, 'light', 0.4),
        wave(66, 46, 42, beachDeep, 'dark', 0.28),
        wave(108, 74, 34, beachDeep, 'dark', 0.28),
        dots(
          [
            [98, 28],
            [84, 80],
          ],
          2.4,
          'milk',
          'light',
          0.8,
        ),
      ],
    ],
  },
  ice: {
    tones: [snow, snowDeep],
    rim: k.mix('milk', 'ice', 0.2),
    fringe: 4,
    cliff: k.mix('ice', 'water', 0.5),
    stones: k.mix('ice', 'sky', 0.4),
    details: [
      [
        patch(66, 40, 28, 'milk', 'light', 0.6),
        patch(112, 66, 24, snow, 'dark', 0.18),
        dots(
          [
            [50, 56],
            [122, 42],
            [92, 80],
          ],
          2,
          'milk',
          'shine',
          0.95,
        ),
      ],
      [
        patch(108, 38, 26, 'milk', 'light', 0.5),
        patch(62, 62, 22, snowDeep, 'dark', 0.16),
        dots(
          [
            [78, 26],
            [130, 56],
          ],
          2,
          'milk',
          'shine',
          0.95,
        ),
      ],
    ],
  },
  purple: {
    tones: [heather, heatherDeep],
    rim: k.mix('lilac', 'violet', 0.1),
    fringe: 5,
    cliff: k.mix('plum', 'slate', 0.4),
    stones: k.mix('plum', 'lilac', 0.45),
    details: meadow(heather, heatherDeep, 'lemon'),
  },
  blue: {
    tones: [moss, mossDeep],
    rim: k.mix('mint', 'teal', 0.24),
    fringe: 5,
    cliff: k.mix('slate', 'teal', 0.3),
    stones: k.mix('slate', 'ice', 0.4),
    details: meadow(moss, mossDeep, 'milk'),
  },
};
