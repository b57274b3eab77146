/*
 * Makes the moving decorations, backgrounds and effects of the undersea scenes and gathers them in
 * `sets`. Small makers such as `rising` and `drifting` return moves for a named part, and
 * `movement` joins them into an animation of fixed length; some of them get that length passed in
 * and scale their times by it. `water` and `weeds` build whole backgrounds from paints and
 * passers, so both games share the motion and differ in colour and company. Part names are built
 * from an index both in `parts` and in `animations`, and the two have to agree.
 */
import { deepLiving, living } from '../drawings/decorations/undersea.ts';
import * as k from '../drawings/kit.ts';
import { bubbles, jellyfish, kelp } from '../drawings/units/undersea/parts.ts';
import { float, poses, pulse, sway, swing, visit } from './moves.ts';
import { alive } from './parts/unit.ts';
import { type Moves, movement, type Part, type Rig, type SkeletonSet } from './rig.ts';

// What moves under the sea: air rises, weeds sway, and everybody looks as if he had somewhere to go.

const rising =
  (part: string, height = 46): Moves =>
  (duration) =>
    poses(
      part,
      [0, { y: 12, scale: 0.5, opacity: 0 }, 'linear'],
      [duration * 0.2, { y: 2, scale: 0.9, opacity: 1 }, 'linear'],
      [duration * 0.8, { y: -height * 0.8, x: 6, opacity: 1 }, 'linear'],
      [duration, { y: -height, x: 2, scale: 1.1, opacity: 0 }],
    );
/**
 * Width shrinks while height grows and the other way round, so the body seems to keep its volume:
 * 0.97 * 1.03 and 1.04 * 0.96 are both nearly 1.
 */
const drifting = (part: string): Moves => [
  float(part, 12, { times: 2 }),
  swing(part, { scaleX: 0.97, scaleY: 1.03 }, { scaleX: 1.04, scaleY: 0.96 }, { times: 4 }),
];

/**
 * The keys end up in bundle and skeleton names, so renaming one renames what is published. In the
 * clam the order of times matters: the lid starts to open at 3 and the pearl is full at 3.7, then
 * the pearl starts to shrink at 6.5, before the lid starts to fall at 6.6, and is small at 7,
 * before the lid is down at 7.2.
 */
const shallow = {
  usgalleon: alive(living.usgalleon, {
    animation: movement(6, pulse('light', 0.12, { times: 3 }), rising('bubbles')),
  }),
  usvent: alive(living.usvent, { animation: movement(3, rising('bubbles', 60)) }),
  usclam: alive(living.usclam, {
    animation: movement(
      8,
      poses(
        'lid',
        [0, { scaleY: 0.5 }],
        [3, { scaleY: 0.5 }, 'out'],
        [3.6, { scaleY: 1.04 }],
        [6.6, {}],
        [7.2, { scaleY: 0.5 }],
        [8, { scaleY: 0.5 }],
      ),
      poses(
        'pearl',
        [0, { scale: 0.2, y: 8 }],
        [3, { scale: 0.2, y: 8 }, 'out'],
        [3.7, { scale: 1.06 }],
        [6.5, {}],
        [7, { scale: 0.2, y: 8 }],
        [8, { scale: 0.2, y: 8 }],
      ),
    ),
  }),
  usjelly: alive(living.usjelly, { animation: movement(7, drifting('jelly')) }),
};
const deep = {
  ussmoker: alive(deepLiving.ussmoker, {
    animation: movement(8, pulse('light', 0.16, { times: 3 }), visit('puff', 0, 8), (duration) => {
      // Two puffs take turns, half a loop apart, so the smoke never stops. With a duration of 8,
      // `smoke` fades out at 4, jumps down at 4.01 and is back at rest at 8, while `puff` is at
      // rest at 4 and gone at 8. Both `low` and `high` have opacity 0, which keeps the jump
      // between them out of sight.
      const low = { y: 34, scale: 0.4, opacity: 0 };
      const high = { y: -50, x: 14, scale: 1.3, opacity: 0 };
      const half = duration / 2;
      return [
        poses('smoke', [0, {}, 'linear'], [half, high, 'hold'], [half + 0.01, low, 'linear'], [duration, {}]),
        poses('puff', [0, low, 'linear'], [half, {}, 'linear'], [duration, high]),
      ];
    }),
  }),
  usangler: alive(deepLiving.usangler, {
    animation: movement(7, float('fish', 7, { times: 2 }), sway('lure', { turn: 6 }, { times: 3 })),
  }),
  usdeepjelly: alive(deepLiving.usdeepjelly, { animation: movement(7, drifting('jelly')) }),
  ustrident: alive(deepLiving.ustrident, { animation: movement(6) }),
};

const SIDE = 900;
interface Water {
  ray: k.Paint;
  /**
   * Opacity of the bubble columns, not their number.
   */
  air: number;
  /** Who passes by in the distance, and how many seconds he takes. */
  passers: readonly { art: k.Art; y: number; seconds: number; opacity: number }[];
}

/**
 * Length of the background loop; the columns and passers below are timed against it.
 */
const SECONDS = 60;
/**
 * Each pair is the x of a column and the share of its way it has already risen when the loop
 * starts. The share has to lie between 0 and 1, both excluded, or the jump back down falls outside
 * the loop.
 */
const columns = [
  [-330, 0.1],
  [-160, 0.55],
  [40, 0.3],
  [210, 0.8],
  [360, 0.45],
] as const;
/** Light from above, air from below, and somebody far away. */
const water = ({ ray, air, passers }: Water): Rig => ({
  size: [SIDE, SIDE],
  parts: {
    ...Object.fromEntries(
      [-260, -60, 170].map((x, index): [string, Part] => [
        `ray${index}`,
        {
          at: [x, -460],
          art: k.art(k.at(60, 380, k.glow(0, 0, 74 + index * 16, ray, 0.5, 460), { rotate: -9 })),
          opacity: 0.6,
        },
      ]),
    ),
    ...Object.fromEntries(
      passers.map(({ art, y, opacity }, index): [string, Part] => [
        `passer${index}`,
        { at: [0, y], art, opacity },
      ]),
    ),
    ...Object.fromEntries(
      columns.map(([x], index): [string, Part] => [
        `air${index}`,
        {
          at: [x, 0],
          art: k.art(bubbles([0, 0, 8], [12, -22, 5], [-6, -40, 6], [6, -64, 4])),
          opacity: air,
        },
      ]),
    ),
  },
  animations: {
    animation: movement(
      SECONDS,
      [0, 1, 2].map((index) => [
        sway(`ray${index}`, { turn: 4 }, { times: 3 + index }),
        swing(`ray${index}`, { opacity: 0.3 }, { opacity: 0.75 }, { times: 4 + index }),
      ]),
      columns.map(([, from], index): Moves => {
        // Both ends lie outside the square, which reaches from -450 to 450, so the jump from top
        // to bottom is not seen. The speed stays the same before and after it: with a share of 0.1
        // a column starts at 448, climbs 1008 in 54 seconds, and then 112 more in the last 6,
        // about 18.7 a second each time. It ends where it started, so the loop closes.
        const [top, bottom] = [-560, 560];
        const turn = SECONDS * (1 - from);
        const start = bottom + (top - bottom) * from;
        return poses(
          `air${index}`,
          [0, { y: start }, 'linear'],
          [turn, { y: top }, 'hold'],
          [turn + 0.01, { y: bottom }, 'linear'],
          [SECONDS, { y: start }],
        );
      }),
      passers.map(({ seconds }, index): Moves => {
        // The starts are 4, 21 and 38. A passer has to arrive before 60: the third of the first
        // game needs 18 seconds and is across at 56. A fourth would start at 55 and have only 5
        // seconds left.
        const begin = 4 + index * 17;
        return poses(
          `passer${index}`,
          [0, { x: -760 }, 'hold'],
          [begin, { x: -760 }, 'linear'],
          [begin + seconds, { x: 760 }, 'hold'],
          [SECONDS, { x: 760 }],
        );
      }),
    ),
  },
});

const far = k.mix('sea', 'teal', 0.3);
/**
 * Drawn with its head to the left, while passers travel to the right; that is why the callers flip
 * it.
 */
const whale = (paint: k.Paint): k.Art =>
  k.art(
    k.flat(
      k.path(
        'M-150 0C-130 -56 20 -66 110 -20C130 -14 150 -34 176 -40C170 -18 160 -6 150 0C166 10 172 22 172 36C146 30 130 16 112 10C40 50 -120 56 -150 0Z',
      ),
      paint,
    ),
    k.flat(k.path('M-30 24C-10 50 20 70 44 72C40 50 24 30 8 20Z'), paint, 'dark'),
  );
/**
 * The x values are negated, so the fish at 0 leads and the others trail to its left. Tails lie
 * left of the bodies, so a school already faces its way and needs no flip.
 */
const school = (paint: k.Paint): k.Art =>
  k.art(
    [
      [0, 0],
      [34, -16],
      [38, 18],
      [72, -4],
      [76, 30],
      [104, 14],
    ].map(([x, y]) => [
      k.flat(k.ellipse(-x!, y!, 15, 7), paint),
      k.flat(k.path(`M${-x! - 12} ${y}L${-x! - 26} ${y! - 8}L${-x! - 26} ${y! + 8}Z`), paint),
    ]),
  );

/** Weeds at the edge of the screen, between the player and the board. */
const weeds = (paint: k.Paint, other: k.Paint): Rig => {
  // The gap between -270 and 280 leaves the middle of the board free. Heights vary with the index,
  // from 132 to 210, and so does the delay, so neighbours do not sway in step.
  const places = [-1160, -980, -700, -330, -270, 280, 344, 700, 980, 1170];
  return {
    size: [2400, 360],
    origin: [1200, 350],
    parts: Object.fromEntries(
      places.map((x, index): [string, Part] => [
        `weed${index}`,
        {
          at: [x, 20],
          art: at(index % 3 === 1 ? 150 : 210 - (index % 4) * 26, index % 2 ? paint : other),
          opacity: 0.72,
        },
      ]),
    ),
    animations: {
      animation: movement(
        8,
        places.map((_, index) => sway(`weed${index}`, { turn: 5 }, { times: 2, late: (index * 0.17) % 0.9 })),
      ),
    },
  };
};
function at(height: number, paint: k.Paint): k.Art {
  return k.art(
    kelp(height, paint, { sway: 0.08 }),
    k.at(22, 0, kelp(height * 0.7, paint, { sway: -0.08 }), { rotate: 8 }),
  );
}

/**
 * Each row is x, y and radius. The index becomes part of the name and also sets the delay, so the
 * order of the rows is the order in which the balls rise.
 */
const foam = [
  [-52, 16, 26],
  [46, 14, 30],
  [0, -8, 34],
  [-30, -26, 22],
  [34, -30, 20],
  [4, 28, 18],
  [-62, -8, 14],
  [66, -12, 15],
].map(([x, y, r], index) => ({ part: `ball${index}`, x: x!, y: y!, r: r! }));
/** All the air that lay on a cell goes up at once. */
const upwards: Rig = {
  size: [260, 260],
  parts: {
    sun: { at: [-35, 25], art: k.glow(0, 0, 104, 'lemon', 0.75, 60) },
    ...Object.fromEntries(
      foam.map(({ part, x, y, r }): [string, Part] => [
        part,
        {
          at: [x - 20, y + 20],
          art: k.art(
            k.flat(k.circle(0, 0, r), 'ice', 'light', 0.75),
            k.stroke(k.circle(0, 0, r), 'milk', 3, 'base'),
            k.flat(k.ellipse(-r * 0.34, -r * 0.4, r * 0.26, r * 0.18), 'milk', 'shine'),
          ),
        },
      ]),
    ),
  },
  animations: {
    animation: movement(
      1.6,
      poses(
        'sun',
        [0, { scale: 0.5, opacity: 0 }, 'hold'],
        [0.3, { scale: 0.5, opacity: 0 }, 'out'],
        [0.8, { scale: 1.05, opacity: 1 }],
        [1.6, { opacity: 0 }],
      ),
      foam.map(({ part, x }, index): Moves => {
        // The eighth ball is 0.42 late and bursts at 1.52, inside the 1.6 of the movement. A tenth
        // would end at 1.64, too late.
        const late = index * 0.06;
        return poses(
          part,
          [0, { scale: 0.7, opacity: 0 }],
          [0.1 + late, { scale: 1, opacity: 1 }, 'in'],
          [0.6 + late, { x: x * 0.12, y: -50, scale: 0.94 }],
          [0.95 + late, { x: x * 0.3, y: -110 - index * 5, scale: 1.06 }],
          [1.1 + late, { x: x * 0.32, y: -120 - index * 6, scale: 1.5, opacity: 0 }],
        );
      }),
    ),
  },
};

/**
 * The x also steers the drift: the puff at -44 moves another 35.2 outwards by the end, while the
 * one at 0 goes straight up.
 */
const PUFFS = [
  [-44, 8, 20],
  [42, 10, 22],
  [-22, 16, 25],
  [22, 18, 26],
  [0, 20, 22],
];
/** Sand that whirls up where something is put down. */
const landing: Rig = {
  size: [220, 180],
  origin: [110, 60],
  parts: Object.fromEntries([
    ...PUFFS.map(([x, y, r], index): [string, Part] => [
      `puff${index}`,
      {
        at: [x!, 70 + y!],
        art: k.art(k.flat(k.cloud(0, 0, r!, r! * 0.76, 8, 0.4), k.mix('sand', 'sky', 0.2), 'light', 0.85)),
      },
    ]),
    ...[0, 1, 2].map((index): [string, Part] => [
      `air${index}`,
      { at: [index * 30 - 30, 44], art: k.art(k.airBubble(6 + index * 2)) },
    ]),
  ]),
  animations: {
    animation: movement(
      0.7,
      PUFFS.map(([x, ,], index) =>
        poses(
          `puff${index}`,
          [0, { scale: 0.4, opacity: 0.9 }, 'out'],
          [0.3, { x: x! * 0.5, y: -10, scale: 1, opacity: 0.8 }],
          [0.7, { x: x! * 0.8, y: -20, scale: 1.3, opacity: 0 }],
        ),
      ),
      [0, 1, 2].map((index) =>
        poses(
          `air${index}`,
          [0, { scale: 0.2, opacity: 0 }],
          [0.2, { opacity: 1 }],
          [0.7, { y: -64 - index * 12, opacity: 0 }],
        ),
      ),
    ),
  },
};

/**
 * One bundle per rig: `usvent` becomes bundle and skeleton `decorator_usvent`, injected into the
 * given tiles.
 */
const ornaments = (rigs: Record<string, Rig>, tiles: string): SkeletonSet[] =>
  Object.entries(rigs).map(([code, rig]) => ({
    bundle: `decorator_${code}`,
    injectTo: [tiles],
    skeletons: { [`decorator_${code}`]: rig },
  }));

const dim = k.mix('night', 'dusk', 0.4);
export const sets: SkeletonSet[] = [
  ...ornaments(shallow, 'tiles_undersea'),
  ...ornaments(deep, 'tiles_undersea2'),
  { bundle: 'undersea', skeletons: { whirlwind: upwards, move_animation: landing } },
  {
    bundle: 'game_undersea',
    skeletons: {
      bg_animation: water({
        ray: 'milk',
        air: 0.9,
        passers: [
          { art: k.at(0, 0, whale(far), { flip: true }), y: 40, seconds: 26, opacity: 0.45 },
          { art: school(k.mix('water', 'milk', 0.4)), y: -180, seconds: 14, opacity: 0.7 },
          { art: school(k.mix('honey', 'sky', 0.5)), y: 220, seconds: 18, opacity: 0.6 },
        ],
      }),
      bg_animation_top: weeds(k.mix('pine', 'sea', 0.4), k.mix('teal', 'sea', 0.4)),
    },
  },
  {
    bundle: 'game_undersea2',
    skeletons: {
      whirlwind: upwards,
      bg_animation: water({
        ray: 'lilac',
        air: 0.5,
        passers: [
          {
            art: k.at(0, 0, whale(dim), { flip: true, scale: 1.3 }),
            y: 90,
            seconds: 34,
            opacity: 0.7,
          },
          {
            art: k.at(0, 0, jellyfish(40, k.mix('sky', 'lilac', 0.5))),
            y: -140,
            seconds: 30,
            opacity: 0.6,
          },
          { art: school(k.mix('mint', 'sky', 0.4)), y: 240, seconds: 16, opacity: 0.5 },
        ],
      }),
      bg_animation_top: weeds(k.mix('night', 'plum', 0.4), k.mix('night', 'teal', 0.4)),
    },
  },
];
