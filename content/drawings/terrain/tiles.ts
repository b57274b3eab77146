import type { Drawing, DrawingSet } from '../Drawing.ts';
import * as k from '../kit.ts';
import * as c from './coast.ts';
import { type Ground, grounds } from './grounds.ts';

const { art, at, flat, stroke } = k;

/** The heights of the cliffs: land over the sea, raised land over the sea, raised land over land. */
const SHORE = 30;
const HIGH_SHORE = 62;
const BANK = 47;

/** The cell's diamond; what covers all below it reaches a little over the edge, or seams show. */
const diamond = (over = 0): k.Shape =>
  k.poly([
    [-over * 1.74, 50],
    [87, -over],
    [174 + over * 1.74, 50],
    [87, 100 + over],
  ]);

const lowered = (points: k.Point[], by: number): k.Point[] => points.map(([x, y]) => [x, y + by]);

/** The area between a line and the same line further down. */
function band(points: k.Point[], from: number, to: number | ((x: number) => number)): k.Shape {
  const depth = typeof to === 'number' ? () => to : to;
  return k.poly([...lowered(points, from), ...points.map(([x, y]): k.Point => [x, y + depth(x)]).reverse()]);
}

/** Scallops that repeat along every edge of a cell. */
const scallops =
  (size: number, count = 6) =>
  (x: number) =>
    size * Math.abs(Math.sin((Math.PI * count * x) / 87));

/** Faces that look to the left are lit. */
function faceLight(points: k.Point[], { light, base, dark }: k.Tone): k.Stop[] {
  const [first, last] = [points[0]![0], points.at(-1)![0]];
  const stops: k.Stop[] = [];
  for (let index = 3; index < points.length - 3; index += 2) {
    const slope = (points[index + 3]![1] - points[index - 3]![1]) / 12;
    const color = slope > 0.3 ? light : slope > -0.2 ? base : dark;
    if (stops.at(-1)?.color !== color)
      stops.push({ at: Number(((points[index]![0] - first) / (last - first)).toFixed(3)), color });
  }
  return stops;
}

/** Stones that sit in the cliff at the same places along every edge. */
const bedded: [x: number, depth: number, r: number][] = [
  [14, 0.62, 6],
  [27, 0.44, 4],
  [49, 0.68, 7],
  [64, 0.42, 4.5],
  [77, 0.72, 5],
];

function cliff(points: k.Point[], height: number, ground: Ground, sea: boolean): string {
  if (points.length < 6) return '';
  const face = band(points, -2, height);
  const tone = ground.cliff;
  const edgeAt = (x: number) => points.find(([px]) => Math.abs(px - x) <= 1)?.[1];
  const rim = (x: number) => 5 + scallops(ground.fringe)(x);
  return art(
    k.gradient(face, faceLight(points, tone), 0),
    // Deeper towards the foot.
    flat(band(points, height * 0.62, height), tone, 'dark', 0.45),
    !sea && flat(band(points, height * 0.82, height), tone, 'line', 0.4),
    k.clip(
      face,
      [-87, 0, 87, 174].map((start) =>
        bedded.map(([x, depth, r]) => {
          const y = edgeAt(start + x);
          return (
            y !== undefined &&
            at(start + x, y + height * depth, [
              flat(k.ellipse(0.8, 1.4, r * 1.12, r * 0.82), tone, 'line', 0.3),
              flat(k.ellipse(0, 0, r, r * 0.7), ground.stones, 'base'),
              flat(k.ellipse(-r * 0.2, -r * 0.2, r * 0.6, r * 0.34), ground.stones, 'light', 0.8),
            ])
          );
        }),
      ),
      // The corners where the cliff turns away.
      [points[0]!, points.at(-1)!].map(([x, y]) =>
        stroke(k.line([x, y], [x, y + height]), tone, 5, 'line', 0.4),
      ),
    ),
    sea && flat(band(points, height - 5, height), tone, 'line', 0.4),
    // The rim throws a shadow on the cliff.
    flat(
      band(points, 0, (x) => rim(x) + 5),
      tone,
      'line',
      0.34,
    ),
    flat(band(points, -90, rim), ground.rim, 'dark'),
    flat(
      band(points, -90, (x) => rim(x) - 3.2),
      ground.rim,
      'base',
    ),
    // Not where the land goes on.
    stroke(k.line(...lowered(points.slice(8, -8), -1)), ground.rim, 2.4, 'light', 0.75),
  );
}

/** Shallow water around a foot line, fading outwards. */
const shallows = (points: k.Point[], reach: number, strength = 1): string =>
  points.length > 2
    ? art(
        k.times(12, (index) =>
          stroke(k.line(...points), 'mint', reach * 2 * (1 - index / 13), 'light', 0.045 * strength),
        ),
      )
    : '';

const foam = (points: k.Point[], side: 1 | -1): string => {
  // Where a far edge meets the side corners of its cell, a cliff may come down, and would be dry.
  const edge = side === 1 ? points : points.filter(([x]) => x > SHELTERED && x < 174 - SHELTERED);
  if (edge.length < 3) return '';
  const wet = edge.map(([x, y]): k.Point => [x, y + side * (2 + scallops(2.6, 4)(x + 9))]);
  return art(
    stroke(k.line(...wet), 'ice', 7, 'light', 0.5),
    stroke(k.line(...wet), 'milk', 3, 'shine', 0.75),
  );
};
/** Pixels from a side corner of the cell. */
const SHELTERED = 17;

interface Coast {
  /** Land above the water, whose cliff is seen. */
  above?: readonly c.Cell[];
  /** Land below, seen from behind. */
  below?: readonly c.Cell[];
  height?: number;
}

function coast(ground: Ground, { above = [], below = [], height = SHORE }: Coast): string {
  const foot = lowered(c.coast(above, 'lower'), height);
  const back = c.coast(below, 'upper');
  return art(
    k.clip(diamond(), shallows(foot, 44), shallows(back, 20, 0.7)),
    k.clip(
      diamond(0.8),
      // A cliff that comes down beside it covers it.
      foam(back, -1),
      foam(foot, 1),
      cliff(lowered(foot, -height), height, ground, true),
      behind(back, ground),
    ),
  );
}

/** The far edge of land, of which only the rim is seen. */
const behind = (edge: k.Point[], { rim }: Ground) =>
  edge.length > 2 && [flat(band(edge, 0, 60), rim, 'dark'), flat(band(edge, 2.4, 60), rim, 'base')];

/** Above the cell's upper corner, as the view hangs these pictures. */
const hanging = (content: k.Art) => k.picture(178, 104, at(2, 1, content));
const centred = (content: k.Art) => k.picture(178, 104, at(2, 2, content));
const standing = (content: k.Art) => k.picture(178, 102, at(2, 2, content));

const { LEFT, RIGHT, ABOVE, BELOW, UP_LEFT, UP_RIGHT, DOWN_LEFT, DOWN_RIGHT } = c;

/** The level ground of a cell. Its upper edges reach over the cells behind it, which are drawn before. */
function level(ground: Ground, index: 0 | 1): Drawing {
  const tone = ground.tones[index];
  // Blades and flakes reach over in tufts, so that two kinds of ground do not meet in a straight line.
  const tufts = (part: number) =>
    2 + Math.max(ground.fringe, 2.5) * 1.1 * Math.abs(Math.sin(Math.PI * 4 * part)) ** 0.6;
  const wave = (part: number) => 1.2 + Math.min(1, 5 * Math.sin(Math.PI * part) ** 2) * tufts(part);
  const steps = Array.from({ length: 40 }, (_, step) => step / 40);
  const shape = k.poly([
    ...steps.map((part): k.Point => [part * 87, 50 - part * 50 - wave(part)]),
    ...steps.map((part): k.Point => [87 + part * 87, part * 50 - wave(1 - part)]),
    [175.5, 50],
    [87, 100.8],
    [-1.5, 50],
  ]);
  return centred([
    flat(shape, tone),
    k.clip(shape, [
      flat(k.ellipse(60, 30, 62, 30), tone, 'light', 0.07),
      flat(k.ellipse(64, 34, 40, 18), tone, 'light', 0.07),
      ground.details[index],
    ]),
  ]);
}

/** The bank below raised land. */
function bank(ground: Ground, above: readonly c.Cell[]): Drawing {
  const floor = ground.tones[0];
  const edge = c.coast(above, 'lower');
  const foot = lowered(edge, BANK);
  const shape = diamond(0.8);
  return hanging([
    k.clip(
      shape,
      flat(shape, floor),
      patch(floor),
      // It stands in its own shade.
      stroke(k.line(...lowered(foot, 4)), 'dusk', 26, 'base', 0.13),
      stroke(k.line(...lowered(foot, 2)), 'dusk', 13, 'base', 0.24),
      cliff(edge, BANK, ground, false),
      // Grass grows up at the foot.
      tufts(foot, ground),
    ),
    // The next cell may be level ground, where the bank just ends.
    above.includes(LEFT) && at(104, 20, mound(ground)),
    above.includes(RIGHT) && at(70, 20, mound(ground), { flip: true }),
  ]);
}

/** Grown over, or covered by sand or snow. */
const mound = ({ tones: [tone] }: Ground) => [
  flat(k.cloud(2, 0, 19, 12, 7), tone, 'dark', 0.5),
  flat(k.cloud(1, -2, 18, 11.5, 7), tone),
  flat(k.cloud(-3, -5, 10, 5, 6), tone, 'light', 0.5),
];

const patch = (tone: k.Tone) => flat(k.cloud(88, 66, 42, 16, 8), tone, 'light', 0.22);

function tufts(foot: k.Point[], { tones, fringe }: Ground): string {
  if (!fringe) return '';
  return art(
    foot
      .filter((_, index) => index % 9 === 3)
      .map(([x, y]) =>
        at(
          x,
          y + 3,
          [-26, 4, 28].map((turn) =>
            at(
              0,
              0,
              flat(k.petal(8 + Math.abs(Math.round(x) % 4), 4), tones[0], turn > 20 ? 'dark' : 'base'),
              {
                rotate: turn,
              },
            ),
          ),
        ),
      ),
  );
}

/** Land that touches the cell's lower corner only: one picture for the tip and for both of its upper edges. */
function tip(ground: Ground): Drawing {
  // Goes straight on at both ends, where other cells round the land off or continue it.
  const back = c.coast([BELOW, [-2, 1], [-1, 2]], 'upper');
  // Ends where the cells on either side begin, a little earlier where another tip may follow.
  const area = (end: number) =>
    k.poly([
      [0, 150],
      [-50, 121.3],
      [-50, 60],
      [224, 60],
      [224, 121.3 - end],
      [174, 150 - end],
    ]);
  return k.picture(
    242,
    160,
    at(34, -76, [
      k.clip(area(0), shallows(back, 20, 0.7)),
      k.clip(area(3), foam(back, -1), behind(back, ground)),
    ]),
  );
}

function frames(ground: Ground): Record<string, Drawing> {
  const sides = (height: number, name: string) =>
    Object.fromEntries(
      (
        [
          ['left', UP_LEFT, LEFT],
          ['right', UP_RIGHT, RIGHT],
        ] as const
      ).flatMap(([side, beside, next]) => {
        const run = coast(ground, { above: [beside, ABOVE, next], height });
        const last = coast(ground, { above: [beside, next], height });
        // Where land goes on below, the picture of the lower sides draws it.
        return [
          [`${name}_${side}_inner`, centred(run)],
          [`${name}_${side}_inner_last`, centred(last)],
          [`${name}_up_${side}_only`, hanging(run)],
          [`${name}_up_${side}_only_last`, hanging(last)],
        ];
      }),
    );
  const up = (height: number, name: string): Record<string, Drawing> => ({
    [`${name}_up_corner`]: hanging(coast(ground, { above: [ABOVE], height })),
    [`${name}_up_both`]: hanging(coast(ground, { above: [UP_LEFT, UP_RIGHT, ABOVE, LEFT, RIGHT], height })),
  });
  const leftCorner = k.picture(87, 104, at(0, 2, coast(ground, { above: [LEFT] })));
  const rightCorner = k.picture(87, 104, at(-87, 2, coast(ground, { above: [RIGHT] })));
  return {
    green_ground_1: level(ground, 0),
    green_ground_2: level(ground, 1),
    grow12_corner: bank(ground, [ABOVE]),
    grow12_both: bank(ground, [UP_LEFT, UP_RIGHT, ABOVE]),
    grow12_left: bank(ground, [UP_LEFT, ABOVE, LEFT]),
    grow12_right: bank(ground, [UP_RIGHT, ABOVE, RIGHT]),
    ...up(SHORE, 'level1'),
    ...up(HIGH_SHORE, 'level2'),
    ...sides(SHORE, 'level1'),
    ...sides(HIGH_SHORE, 'level2'),
    level1_left_corner: leftCorner,
    level1_right_corner: rightCorner,
    level1_down_both: standing(coast(ground, { below: [DOWN_LEFT, DOWN_RIGHT, BELOW, LEFT, RIGHT] })),
    level1_down_corner: tip(ground),
    level1_down_left_only: standing(coast(ground, { below: [DOWN_LEFT, BELOW, LEFT] })),
    level1_down_right_only: standing(coast(ground, { below: [DOWN_RIGHT, BELOW, RIGHT] })),
  };
}

/** Water lies on every cell up to the horizon, so nothing on it may be remembered. */
const water = centred(flat(diamond(0.8), k.mix('water', 'sea', 0.56)));

/** Shallow water; many of them lie over one another along a shore. */
const shoal = k.icon(380, 220, k.glow(0, 0, 188, k.mix('water', 'mint', 0.42), 0.34, 108));

/** A line of foam along an edge that falls to the right, thin at its ends. */
const surge = (thick: number, bumps: number) => {
  const line = Array.from({ length: 25 }, (_, index) => index / 24);
  const along = (part: number, side: number): k.Point => [
    (part - 0.5) * 92 + side * 0.5,
    (part - 0.5) * 53 - side,
  ];
  return k.poly([
    ...line.map((part) => along(part, Math.sin(Math.PI * part) ** 0.7 * thick * 0.45)),
    ...line
      .map((part) =>
        along(
          part,
          -(Math.sin(Math.PI * part) ** 0.7) *
            thick *
            (0.45 + 0.4 * Math.abs(Math.sin(Math.PI * bumps * part))),
        ),
      )
      .reverse(),
  ]);
};
const foamLine = k.icon(112, 76, [
  flat(surge(10, 3), 'ice', 'light', 0.5),
  flat(surge(5, 3), 'milk', 'shine', 0.95),
]);

const wave = (...crests: [x: number, y: number, width: number][]) =>
  k.icon(
    120,
    40,
    crests.map(([x, y, width]) => [
      stroke(
        k.curve([
          [x - width / 2, y + 3],
          [x - width / 5, y - 3],
          [x + width / 5, y - 2],
          [x + width / 2, y + 4],
        ]),
        'ice',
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
        'sea',
        4,
        'dark',
        0.35,
      ),
    ]),
  );

export const sets: DrawingSet[] = [
  {
    bundle: 'tiles',
    frames: {
      water,
      shoal,
      foam: foamLine,
      wave1: wave([-14, -4, 70], [30, 8, 38]),
      wave2: wave([10, 2, 54]),
    },
  },
  ...Object.entries(grounds).map(([name, ground]) => ({
    bundle: `tiles_${name}`,
    injectTo: ['tiles'],
    frames: Object.fromEntries(
      Object.entries(frames(ground)).map(([frame, drawing]) => [`${frame}_${name}`, drawing]),
    ),
  })),
];
