/*
 * Shows a beam of light with a glowing pool and rising dust, in a narrow and a wide form.
 * Everything hangs on `all`, and both forms share the same art: just the horizontal scale of `all`
 * differs. `opening` widens the beam and `shining` goes on from that width, so the two must be
 * given the same number.
 */
import * as k from '../drawings/kit.ts';
import { poses, pulse } from './moves.ts';
import { type Moves, movement, type Rig, softly } from './rig.ts';

export const bundle = 'dialogues';

const HEIGHT = 460;
/**
 * Half the width of the beam at the ground; at the top it is 0.3 of that, 27.6 to each side.
 */
const WIDTH = 92;
/** For a unit on 2 × 2 cells. */
const WIDE = 1.7;
const DUST = [
  [-58, -90, 12],
  [46, -150, 9],
  [-28, -225, 8],
  [60, -55, 10],
] as const;

/** A beam from above that widens towards the ground. */
const beam = (): k.Art => {
  const { light } = k.tone('lemon');
  return k.gradient(
    k.path(
      `M${-WIDTH * 0.3} ${-HEIGHT}L${WIDTH * 0.3} ${-HEIGHT}L${WIDTH} 0C${WIDTH * 0.6} 34 ${-WIDTH * 0.6} 34 ${-WIDTH} 0Z`,
    ),
    [
      { at: 0, color: light, opacity: 0 },
      { at: 0.6, color: light, opacity: 0.3 },
      { at: 1, color: light, opacity: 0.12 },
    ],
    90,
  );
};

/**
 * The starts are 0.2, 0.8, 1.4 and 2.0, and each grain is gone 0.9 seconds later, the last at 2.9.
 * A fifth would last until 3.5, beyond the closing key at 3.2.
 */
const dust = DUST.map(([x, y, r], index) => ({
  name: `dust${index}`,
  part: { on: 'all', at: [x, y] as const, art: k.sparkle(r, 'cream') },
  start: 0.2 + index * 0.6,
}));

/**
 * The dust is held at scale 0, since its parts are not hidden and would otherwise stand still in
 * the opening beam.
 */
const opening = (width: number): Moves => [
  poses('all', [0, { scaleX: width * 0.2 }, 'out'], [0.45, { scaleX: width }]),
  poses('beam', [0, { opacity: 0 }], [0.35, {}]),
  poses('pool', [0, { scale: 0.2, opacity: 0 }, 'out'], [0.5, {}]),
  dust.map(({ name }) => poses(name, [0, { scale: 0 }])),
];
/**
 * The width is set again because the parts rest at a scale of 1, which would fit just the narrow
 * form.
 */
const shining = (width: number): Moves => [
  poses('all', [0, { scaleX: width }]),
  pulse('pool', 0.05),
  dust.map(({ name, start }) =>
    poses(
      name,
      [0, { scale: 0 }],
      [start, { scale: 0 }],
      [start + 0.4, { scale: 1, y: -14, turn: 40 }],
      [start + 0.9, { scale: 0, y: -30, turn: 80 }],
      [3.2, { scale: 0 }],
    ),
  ),
];

/** Stands on the unit of which somebody speaks. */
const spotlight: Rig = {
  size: [340, 480],
  parts: {
    all: {},
    pool: { on: 'all', art: k.at(0, 8, k.glow(0, 0, WIDTH * 1.1, 'lemon', 0.55, WIDTH * 0.55)), light: true },
    beam: { on: 'all', art: beam(), light: true },
    ...Object.fromEntries(dust.map(({ name, part }) => [name, part])),
  },
  animations: {
    open: movement(0.5, opening(1)),
    idle: softly(3.2, shining(1)),
    open2x2: movement(0.5, opening(WIDE)),
    idle2x2: softly(3.2, shining(WIDE)),
  },
};

export const skeletons = { unit_highlighter_json: spotlight };
