/*
 * Builds a firework of three bursts, each with a rocket, a flash and 24 rays, and plays it in
 * three colourings. The parts are drawn in white at the centre of their burst; explode tints them
 * and moves them by offsets from there. Both sides get names and angles from rays and wayOf, so a
 * ray flies the way it points.
 */
import * as k from '../drawings/kit.ts';
import { fadeOut, poses, tint } from './moves.ts';
import { type Moves, movement, type Part, type Rig } from './rig.ts';

export const bundle = 'fireworks';

/** The three bursts of one firework: where they open, how wide, and when. */
const bursts = [
  { name: 'first', x: -20, y: -150, reach: 300, at: 0.45 },
  { name: 'second', x: -210, y: 90, reach: 210, at: 0.85 },
  { name: 'third', x: 220, y: 30, reach: 230, at: 1.15 },
] as const;
type Burst = (typeof bursts)[number];

/**
 * A ray every 15 degrees. A multiple of three lets the pattern of WAYS close without a seam.
 */
const RAYS = 24;
/** Neighbouring rays fly unlike far, so that a burst fills its round. */
const WAYS = [1, 0.5, 0.78];
/**
 * Points right, along x, so turning it by an angle aims it that way; the rocket's -90 aims it up.
 */
const comet = k.path('M-34 0 C-10 -3 4 -8 14 -8 C26 -8 26 8 14 8 C4 8 -10 3 -34 0 Z');
const streak = [k.glow(12, 0, 30, 'white', 0.5), k.flat(comet, 'white', 'base', 0.95)];

const rays = ({ name }: Burst) => Array.from({ length: RAYS }, (_, index) => `${name}${index}`);
/**
 * Ray 0 gets 7 degrees and the full reach, ray 1 gets 22 degrees and half of it.
 */
const wayOf = (index: number) => ({ angle: (index / RAYS) * 360 + 7, far: WAYS[index % 3]! });

const partsOf = (burst: Burst): Record<string, Part> => {
  const at = [burst.x, burst.y] as const;
  return {
    [`${burst.name}Rocket`]: { at, art: k.at(0, 0, streak, { rotate: -90 }) },
    ...Object.fromEntries(
      rays(burst).map((ray, index): [string, Part] => [ray, { at, turn: wayOf(index).angle, art: streak }]),
    ),
    [`${burst.name}Flash`]: { at, art: k.glow(0, 0, 200, 'white', 0.9), light: true },
  };
};

/**
 * A burst's at must be 0.45 or more, as its rocket sets off that much earlier.
 */
function explode(burst: Burst, outer: k.ColorName, inner: k.ColorName): Moves {
  const { name, at, reach, y } = burst;
  // Every rocket starts at y 700, whatever the height of its burst: for the first, -150 + 850.
  const rise = 700 - y;
  return [
    tint(`${name}Rocket`, outer),
    poses(
      `${name}Rocket`,
      [at - 0.45, { y: rise, opacity: 1 }, 'out'],
      [at, { y: 0, opacity: 1, scale: 0.6 }, 'hold'],
      [at + 0.01, { opacity: 0 }, 'hold'],
    ),
    tint(`${name}Flash`, outer),
    poses(
      `${name}Flash`,
      [0, { opacity: 0, scale: 0.2 }, 'hold'],
      [at, { opacity: 0.8, scale: 0.2 }, 'out'],
      [at + 0.14, { opacity: 0.5, scale: reach / 230 }],
      [at + 0.6, { opacity: 0, scale: reach / 150 }],
    ),
    rays(burst).map((ray, index) => {
      const { angle, far } = wayOf(index);
      const x = Math.cos((angle * Math.PI) / 180) * reach * far;
      // y grows downwards, so the 14 and 80 added below make the rays sag as they fade.
      const down = Math.sin((angle * Math.PI) / 180) * reach * far;
      // Every third ray, the kind that flies farthest, takes the outer colour.
      return [
        tint(ray, index % 3 ? inner : outer),
        poses(
          ray,
          [0, { opacity: 0 }, 'hold'],
          [at, { opacity: 1, scaleX: 0.5, scale: 1 }, 'out'],
          [at + 0.5, { x: x * 0.9, y: down * 0.9, scaleX: 1.5, scale: 1 }, 'linear'],
          [at + 0.8, { x: x * 0.98, y: down * 0.98 + 14, scale: 0.8 }, 'in'],
          [at + 1.35, { x, y: down + 80, opacity: 0, scale: 0.25 }],
        ),
      ];
    }),
  ];
}

/**
 * Needs a colour pair for each burst; with fewer, spreading the undefined entry throws.
 */
const show = (...colors: [outer: k.ColorName, inner: k.ColorName][]) =>
  movement(
    2.6,
    bursts.map((burst, index) => explode(burst, ...colors[index]!)),
    bursts.map(({ name }) => fadeOut(`${name}Flash`, { at: 2.4, length: 0.1 })),
  );

/**
 * The burst's name starts each key, so merging the three records loses no part.
 */
const fireworks: Rig = {
  size: [900, 1000],
  parts: Object.assign({}, ...bursts.map(partsOf)),
  animations: {
    animation: show(['gold', 'lemon'], ['pink', 'rose'], ['water', 'ice']),
    animation2: show(['pink', 'gold'], ['lime', 'lemon'], ['lilac', 'white']),
    animation3: show(['water', 'white'], ['honey', 'lemon'], ['coral', 'gold']),
  },
};

export const skeletons = { fireworks_json: fireworks };
