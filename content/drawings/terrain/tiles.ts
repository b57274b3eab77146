import { boardSkins } from '../../../src/expeditions/boardSkins.ts';
import { TERRAINS } from '../../../src/map2d/terrains.ts';
import type { TerrainFrame } from '../../../src/map2d/view/frameNames.ts';
import { type FrameOptions, standard } from '../../../src/map2d/view/terrainFrames.ts';
import type { Drawing, DrawingSet } from '../Drawing.ts';
import * as k from '../kit.ts';
import * as c from './coast.ts';
import { cover } from './cover.ts';
import type { Ground } from './Ground.ts';
import { hungOtherwise } from './hanging.ts';
import { type Sea, sea as seaFrames } from './sea.ts';

const { art, at, flat, stroke } = k;

/** The heights of the cliffs: land over the sea, raised land over the sea, raised land over land. */
const SHORE = c.SHORE;
const HIGH_SHORE = 62;
const BANK = 62;

/** The cell's diamond; what covers all below it reaches a little over the edge, or seams show. */
const diamond = (over = 0): k.Shape =>
  k.poly([
    [-over * 1.74, 50],
    [87, -over],
    [174 + over * 1.74, 50],
    [87, 100 + over],
  ]);

/** The area between a line and the same line further down. */
function band(points: k.Point[], from: number, to: number | ((x: number) => number)): k.Shape {
  const depth = typeof to === 'number' ? () => to : to;
  return k.poly([
    ...c.lowered(points, from),
    ...points.map(([x, y]): k.Point => [x, y + depth(x)]).reverse(),
  ]);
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
  const tone = k.tone(ground.cliff);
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
    flat(band(points, -90, 0), ground.tone),
    flat(band(points, -3, rim), ground.rim, 'dark'),
    flat(
      band(points, -3, (x) => rim(x) - 3.2),
      ground.rim,
      'base',
    ),
    // Not where the land goes on.
    stroke(k.line(...c.lowered(points.slice(8, -8), -1)), ground.rim, 2.4, 'light', 0.75),
  );
}

/** Shallow water around a foot line, fading outwards. */
const shallows = (points: k.Point[], { shallow }: Sea): string =>
  points.length > 2
    ? art(k.times(12, (index) => stroke(k.line(...points), shallow, 54 * (1 - index / 13), 'light', 0.045)))
    : '';

/** Where a cliff meets the water. Behind land the water lies too low to be seen. */
const surf = (foot: k.Point[], { foam, isBelow }: Sea): string => {
  if (foot.length < 3 || isBelow) return '';
  const wet = foot.map(([x, y]): k.Point => [x, y + 2 + scallops(2.6, 4)(x + 9)]);
  return art(stroke(k.line(...wet), foam, 7, 'light', 0.5), stroke(k.line(...wet), foam, 3, 'shine', 0.8));
};

interface Look {
  ground: Ground;
  sea: Sea;
}

interface Coast {
  /** Land above the water, whose cliff is seen. */
  above?: readonly c.Cell[];
  /** Land below, seen from behind. */
  below?: readonly c.Cell[];
  height?: number;
}

function coast({ ground, sea }: Look, { above = [], below = [], height = SHORE }: Coast): string {
  const foot = c.lowered(c.coast(above, 'lower'), height);
  const back = c.coast(below, 'upper');
  return art(
    k.clip(diamond(), shallows(foot, sea)),
    k.clip(
      diamond(0.8),
      surf(foot, sea),
      cliff(c.lowered(foot, -height), height, ground, true),
      behind(back, ground),
    ),
  );
}

/** The far edge of land, of which only the rim is seen. */
const behind = (edge: k.Point[], { rim, tone }: Ground) =>
  edge.length > 2 && [flat(band(edge, 0, 60), rim, 'dark'), flat(band(edge, 2.4, 60), tone)];

/** Above the cell's upper corner, as the view hangs these pictures. */
const hanging = (content: k.Art) => k.picture(178, 104, at(2, 1, content));
const centred = (content: k.Art) => k.picture(178, 104, at(2, 2, content));
const standing = (content: k.Art) => k.picture(178, 102, at(2, 2, content));

const { LEFT, RIGHT, ABOVE, BELOW, UP_LEFT, UP_RIGHT, DOWN_LEFT, DOWN_RIGHT } = c;

/** The level ground of a cell. Its upper edges reach over the cells behind it, which are drawn before. */
function level({ tone, fringe, details }: Ground, index: 0 | 1): Drawing {
  // Blades and flakes reach over in tufts, so that two kinds of ground do not meet in a straight line.
  const tufts = (part: number) =>
    2 + Math.max(fringe, 2.5) * 1.1 * Math.abs(Math.sin(Math.PI * 4 * part)) ** 0.6;
  const wave = (part: number) => 1.2 + Math.min(1, 5 * Math.sin(Math.PI * part) ** 2) * tufts(part);
  const steps = Array.from({ length: 40 }, (_, step) => step / 40);
  const shape = k.poly([
    ...steps.map((part): k.Point => [part * 87, 50 - part * 50 - wave(part)]),
    ...steps.map((part): k.Point => [87 + part * 87, part * 50 - wave(1 - part)]),
    [175.5, 50],
    [87, 100.8],
    [-1.5, 50],
  ]);
  return centred([flat(shape, tone), k.clip(shape, details[index])]);
}

/** The bank below raised land. */
function bank(ground: Ground, above: readonly c.Cell[]): Drawing {
  const floor = ground.tone;
  const edge = c.coast(above, 'lower');
  const foot = c.lowered(edge, BANK);
  const shape = diamond(0.8);
  return hanging([
    k.clip(
      shape,
      flat(shape, floor),
      // It stands in its own shade.
      stroke(k.line(...c.lowered(foot, 4)), 'dusk', 26, 'base', 0.13),
      stroke(k.line(...c.lowered(foot, 2)), 'dusk', 13, 'base', 0.24),
      cliff(edge, BANK, ground, false),
      // Grass grows up at the foot.
      tufts(foot, ground),
    ),
  ]);
}

function tufts(foot: k.Point[], { tone, fringe }: Ground): string {
  if (!fringe) return '';
  return art(
    foot
      .filter((_, index) => index % 9 === 3)
      .map(([x, y]) =>
        at(
          x,
          y + 3,
          [-26, 4, 28].map((turn) =>
            at(0, 0, flat(k.petal(8 + Math.abs(Math.round(x) % 4), 4), tone, turn > 20 ? 'dark' : 'base'), {
              rotate: turn,
            }),
          ),
        ),
      ),
  );
}

/** Land that touches the cell's lower corner only: one picture for the tip and for both of its upper edges. */
function tip(ground: Ground): Drawing {
  // Goes straight on at both ends, where other cells round the land off or continue it.
  const back = c.coast([BELOW, [-2, 1], [-1, 2]], 'upper');
  // Ends a little before the cells on either side begin, where another tip may follow.
  const area = k.poly([
    [0, 150],
    [-50, 121.3],
    [-50, 60],
    [224, 60],
    [224, 118.3],
    [174, 147],
  ]);
  return k.picture(242, 160, at(34, -76, k.clip(area, behind(back, ground))));
}

function frames(look: Look): Record<string, Drawing> {
  const { ground } = look;
  const sides = (height: number, name: string) =>
    Object.fromEntries(
      (
        [
          ['left', UP_LEFT, LEFT],
          ['right', UP_RIGHT, RIGHT],
        ] as const
      ).flatMap(([side, beside, next]) => {
        const run = coast(look, { above: [beside, ABOVE, next], height });
        const last = coast(look, { above: [beside, next], height });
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
    [`${name}_up_corner`]: hanging(coast(look, { above: [ABOVE], height })),
    [`${name}_up_both`]: hanging(coast(look, { above: [UP_LEFT, UP_RIGHT, ABOVE, LEFT, RIGHT], height })),
  });
  // The surf goes on around the corner.
  const curl = k.curve([
    [3, 83],
    [10, 79],
    [13, 72],
    [12, 65],
  ]);
  const around = !look.sea.isBelow && [
    stroke(curl, look.sea.foam, 6, 'light', 0.45),
    stroke(curl, look.sea.foam, 2.6, 'shine', 0.8),
  ];
  const leftCorner = k.picture(87, 104, at(0, 2, [coast(look, { above: [LEFT] }), around]));
  const rightCorner = k.picture(87, 104, [
    at(-87, 2, coast(look, { above: [RIGHT] })),
    at(87, 2, around, { flip: true }),
  ]);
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
    level1_down_both: standing(coast(look, { below: [DOWN_LEFT, DOWN_RIGHT, BELOW, LEFT, RIGHT] })),
    level1_down_corner: tip(ground),
    level1_down_left_only: standing(coast(look, { below: [DOWN_LEFT, BELOW, LEFT] })),
    level1_down_right_only: standing(coast(look, { below: [DOWN_RIGHT, BELOW, RIGHT] })),
    ...cover(ground),
  };
}

/** The water and the grounds of a board, by the names of `TERRAINS`. */
export interface Terrain {
  sea: Sea;
  grounds: Readonly<Record<string, Ground>>;
}

/** All pictures of them, in the bundles in which a board looks for them, and as its cells hang them. */
export function terrainSets({ sea, grounds }: Terrain, page: string): DrawingSet[] {
  const bundle = page === 'main' ? 'tiles' : `tiles_${page}`;
  const configs = boardSkins[`${page}_expedition`]?.slots.terrain?.()?.configs;
  return [
    { bundle, frames: seaFrames(sea) },
    ...Object.entries(grounds).map(([name, ground]) => {
      const letter = Object.keys(TERRAINS).find((each) => TERRAINS[each] === name);
      const hanging: Partial<Record<string, FrameOptions>> =
        configs?.[letter ?? '']?.frames ?? standard.frames;
      return {
        bundle: `${bundle}_${name}`,
        injectTo: [bundle],
        frames: Object.fromEntries(
          Object.entries(frames({ ground, sea })).map(([frame, drawing]) => {
            const usual: FrameOptions = standard.frames[frame as TerrainFrame] ?? {};
            const own = hanging[frame] ?? {};
            return [`${frame}_${name}`, hungAs(drawing, usual, own)];
          }),
        ),
      };
    }),
  ];
}

const hungAs = (drawing: Drawing, usual: FrameOptions, own: FrameOptions) =>
  JSON.stringify(usual) === JSON.stringify(own) ? drawing : hungOtherwise(drawing, usual, own);
