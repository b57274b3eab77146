/*
 * Decorates windows with fir, baubles, a bow, presents and a candy cane, in one rig for the title
 * and one for the corners. Everything hangs on the empty part `all`, so mirroring that single part
 * turns a left ornament into a right one. `side` adds the mirroring to a movement, and `corner`
 * builds on it by also bringing the parts of one corner into view.
 */
import * as k from '../drawings/kit.ts';
import { type Pose, poses, pulse, show, sway } from './moves.ts';
import { type Movement, movement, type Part, type Rig, type SkeletonSet } from './rig.ts';

/** Ornaments of the windows in the Christmas skin: one rig for all corners, mirrored for the other side. */
const bauble = (r: number, paint: k.Paint, thread: number): k.Art => [
  k.stroke(k.line([0, 0], [0, thread]), 'gold', 3),
  k.at(0, thread + r, [
    k.body(k.rect(-r * 0.26, -r * 1.22, r * 0.52, r * 0.34, 2), 'gold', { line: 2.4 }),
    k.body(k.circle(0, 0, r), paint, {
      gloss: true,
      on: k.flat(k.rect(-r, -r * 0.14, r * 2, r * 0.32), 'milk', 'light', 0.7),
    }),
  ]),
];

/**
 * Each twig points straight up before it is turned by its angle. Lengths alternate so the bunch
 * looks uneven: with 66, the first is about 55, the second 66.
 */
const twigs = (angles: number[], length: number): k.Art =>
  angles.map((turn, index) =>
    k.at(0, 0, k.firGarland(k.hang([0, 0], [0, -length * (index % 2 ? 1 : 0.84)], 0), length * 0.3), {
      rotate: turn,
    }),
  );

/**
 * All measures are shares of `size`, so the cane keeps its shape. With 84 the stem rises to 58.8,
 * the hook peaks near 81 and the tube is about 13 thick.
 */
const cane = (size: number): k.Art => {
  const way: k.Point[] = [
    [0, 0],
    [0, -size * 0.7],
    [size * 0.16, -size * 0.96],
    [size * 0.4, -size * 0.88],
    [size * 0.42, -size * 0.66],
  ];
  // The stem's stripes reach 0.07 to either side, within the tube's half width of 0.08. The
  // highest ends at 0.7, where the bend starts; the hook's two stripes are placed by hand and must
  // follow if `way` changes.
  return [
    k.tube(way, 'milk', size * 0.16),
    [0.12, 0.36, 0.6].map((part) =>
      k.stroke(
        k.line([-size * 0.07, -size * part], [size * 0.07, -size * (part + 0.1)]),
        'red',
        size * 0.09,
        'base',
      ),
    ),
    k.stroke(k.line([size * 0.06, -size * 0.84], [size * 0.16, -size * 0.98]), 'red', size * 0.09, 'base'),
    k.stroke(k.line([size * 0.34, -size * 0.96], [size * 0.42, -size * 0.8]), 'red', size * 0.09, 'base'),
  ];
};

/** The whole lies at the left; `right` shows it mirrored. */
const side = (mirrored: boolean, duration: number, ...moves: Parameters<typeof movement>[1][]): Movement => {
  // Mirrors about x = 0, so a part at -62 appears at 62. The same pose stands at start and end,
  // which holds it for the whole movement.
  const pose: Pose = { scaleX: mirrored ? -1 : 1 };
  return movement(duration, poses('all', [0, pose], [duration, pose]), ...moves);
};

const title: Rig = {
  size: [170, 130],
  parts: {
    all: {},
    twigs: {
      on: 'all',
      at: [14, -8],
      art: [twigs([-128, -96, -64, -30, 4], 66), k.at(-2, -2, k.cap(72, 'milk', 12))],
    },
    red: { on: 'all', at: [-14, 2], art: bauble(15, 'red', 12) },
    gold: { on: 'all', at: [22, 6], art: bauble(12, 'gold', 10) },
    bow: { on: 'all', at: [8, -8], art: k.bow(44, 'red') },
  },
  animations: Object.fromEntries(
    (['left', 'right'] as const).map((name) => [
      name,
      side(
        name === 'right',
        3,
        sway('twigs', { turn: 1.6 }),
        sway('red', { turn: 7 }, { late: 0.1 }),
        sway('gold', { turn: 9 }, { late: 0.2 }),
        pulse('bow', 0.05),
      ),
    ]),
  ),
};

/** Above hang fir twigs and baubles, below stand presents and a candy cane. */
const above: Record<string, Part> = {
  branch: {
    on: 'all',
    at: [-62, -62],
    hidden: true,
    art: { branch: [twigs([70, 96, 122, 150, 178, 204], 88), k.at(18, 2, k.cap(84, 'milk', 15))] },
  },
  first: { on: 'all', at: [-30, -46], hidden: true, art: { first: bauble(15, 'red', 18) } },
  second: { on: 'all', at: [-54, -28], hidden: true, art: { second: bauble(13, 'water', 16) } },
};
/**
 * Each art key repeats its part's name because `corner` uses one name for both. Parts start
 * hidden, so the lower corners never show the fir, nor the upper ones the presents.
 */
const below: Record<string, Part> = {
  candy: { on: 'all', at: [-66, 50], hidden: true, art: { candy: k.at(0, 0, cane(84), { rotate: -6 }) } },
  presents: {
    on: 'all',
    at: [-52, 62],
    hidden: true,
    art: { presents: [k.gift(0.38, 'leaf', 'gold'), k.at(34, 12, k.gift(0.24, 'red', 'milk'))] },
  },
};
/**
 * For the part 'candy' this adds show('candy', [0, 'candy']), so it is visible from the first
 * moment.
 */
const corner = (mirrored: boolean, parts: string[], ...moves: Parameters<typeof movement>[1][]): Movement =>
  side(
    mirrored,
    3.4,
    parts.map((part) => show(part, [0, part])),
    ...moves,
  );
/**
 * One list serves both upper corners, as the mirroring happens on `all`. The baubles follow the
 * branch with growing delay.
 */
const hanging = [
  sway('branch', { turn: 1.4 }),
  sway('first', { turn: 7 }, { late: 0.1 }),
  sway('second', { turn: 9 }, { late: 0.22 }),
];
const standing = [sway('candy', { turn: 2.5 }), pulse('presents', 0.03)];

/**
 * Names must differ between `above` and `below`, or the later spread would replace the earlier
 * part.
 */
const frame: Rig = {
  size: [200, 200],
  parts: { all: {}, ...above, ...below },
  animations: {
    up_left: corner(false, Object.keys(above), ...hanging),
    up_right: corner(true, Object.keys(above), ...hanging),
    down_left: corner(false, Object.keys(below), ...standing),
    down_right: corner(true, Object.keys(below), ...standing),
  },
};

export const sets: SkeletonSet[] = [
  { bundle: 'windows', skeletons: { xmas_window_title: title, xmas_window: frame } },
];
