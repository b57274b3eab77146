/*
 * Three rigs for clouds and locked ground are built here, then grouped by bundle at the end. The
 * cloud rig comes from a function, so three bundles share one set of movements and differ in
 * paints and in the two things the wind carries. Lists of names and points feed both the parts and
 * the moves: a part and its poses find each other by name, and the offsets of a move are worked
 * out from the same point that placed the part. Entries in those lists must therefore stay in step
 * with the timings, which are staggered by index.
 */
import * as k from '../drawings/kit.ts';
import { hop, poses, sway } from './moves.ts';
import { gust } from './parts/wind.ts';
import { type Moves, movement, type Part, type Rig, type SkeletonSet, softly } from './rig.ts';

const { at } = k;

/** What a cloud comes apart into, and where each piece sets out. */
const shreds = [
  [-52, 18, 40],
  [46, 12, 44],
  [0, -8, 50],
  [-30, -26, 34],
  [34, -30, 32],
  [4, 24, 30],
].map(([x, y, r], index) => ({ part: `shred${index}`, x: x!, y: y!, r: r! }));
/**
 * Set down around the same centre as the shreds, since the rig shifts both lists by -20 and 20.
 * The index picks the size: glint0 and glint2 take the first drawing of the pair carried, glint1
 * and glint3 the second.
 */
const twinkling = [
  [-44, -10],
  [18, 6],
  [50, -34],
  [-8, -48],
].map(([x, y], index) => ({ part: `glint${index}`, x: x!, y: y! }));

/**
 * What one bundle may change about the whirlwind; sizes, places and timings are fixed in the rig.
 */
interface Wind {
  /**
   * Paints both swirls, the wide one of 92 and the narrow one of 64 turned by 160. The rig renames
   * it to air, because gust is also the imported function that draws them.
   */
  gust: k.Paint;
  /**
   * Used twice on each shred: for the main lump, and in a brighter tone for a smaller one up and
   * to the left.
   */
  cloud: k.Paint;
  /**
   * Goes on a slightly taller lump beneath the main one, moved by 2 and 5, so that an edge of it
   * shows at the lower right.
   */
  shaded: k.Paint;
  /** What it has picked up, in two sizes. */
  carries: readonly [k.Art, k.Art];
}

/** Wind takes the cloud of a cell away, round and up, and sunlight falls on the ground. */
const whirlwind = ({ gust: air, cloud, shaded, carries }: Wind): Rig => ({
  size: [260, 260],
  parts: {
    sun: { at: [-35, 25], art: k.glow(0, 0, 104, 'lemon', 0.75, 60) },
    ...Object.fromEntries(
      shreds.map(({ part, x, y, r }): [string, Part] => [
        part,
        {
          at: [x - 20, y + 20],
          art: [
            k.flat(k.cloud(2, 5, r, r * 0.6, 8, 0.4), shaded, 'light', 0.8),
            k.flat(k.cloud(0, 0, r, r * 0.56, 8, 0.4), cloud, 'light'),
            k.flat(k.cloud(-r * 0.2, -r * 0.16, r * 0.55, r * 0.26, 7, 0.4), cloud, 'shine'),
          ],
          opacity: 1,
        },
      ]),
    ),
    plane: { at: [-20, 10], scale: [1, 0.5] },
    wide: { on: 'plane', at: [-20, 10], art: gust(92, air) },
    narrow: { on: 'plane', at: [-20, 10], art: at(0, 0, gust(64, air), { rotate: 160 }) },
    ...Object.fromEntries(
      twinkling.map(({ part, x, y }, index): [string, Part] => [
        part,
        {
          at: [x - 20, y + 20],
          art: carries[index % 2]!,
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
        [1.6, { scale: 1, opacity: 0 }],
      ),
      shreds.map(({ part, x, y }, index) => {
        // Each shred trails the one before by 0.045. The last, with index 5, is 0.225 late and
        // ends at 1.525, still inside the 1.6 of the movement; more shreds or a longer delay need
        // a longer movement.
        const late = index * 0.045;
        // Offsets count from the shred's own place. Moving by -1.5 times x puts it on the other
        // side of the centre at half the distance: with x -52 it goes 78 to the right and ends up
        // 26 right of the centre. The next key brings it back to its first side, which makes the
        // circling, and the last ones carry it off to the upper right while it shrinks and fades.
        return poses(
          part,
          [0, { scale: 0.6, opacity: 0 }],
          [0.12 + late, { scale: 1, opacity: 0.95 }],
          [0.45 + late, { x: -x * 1.5, y: -26 - y * 0.6, scale: 0.95, opacity: 0.95 }],
          [0.8 + late, { x: x * 0.3 + 34, y: -70 - index * 7, scale: 0.8, opacity: 0.85 }],
          [1.3 + late, { x: 120 + index * 8, y: -120 - index * 12, scale: 0.45, opacity: 0 }],
        );
      }),
      (['wide', 'narrow'] as const).map(
        (part, index): Moves => [
          poses(
            part,
            [0, { scale: 0.7, opacity: 0 }],
            [0.25 + index * 0.1, { scale: 1, opacity: 0.9 }],
            [0.7 + index * 0.1, { scale: 0.85, opacity: 0.8 }],
            [1.1 + index * 0.1, { scale: 0.4, opacity: 0 }],
          ),
          {
            part,
            channel: 'rotation',
            keys: [
              [0, 0],
              [1.2, 720],
            ],
          },
        ],
      ),
      poses('plane', [0, {}], [1.2, { x: 46, y: -64 }]),
      twinkling.map(({ part }, index) => {
        // The last glint starts at 0.97 and is gone at 1.52, just before the movement ends at 1.6.
        const start = 0.55 + index * 0.14;
        return poses(
          part,
          [0, { scale: 0, opacity: 0 }, 'hold'],
          [start, { scale: 0, opacity: 0 }, 'out'],
          [start + 0.22, { scale: 1, opacity: 1, turn: 25 }, 'in'],
          [start + 0.55, { scale: 0, opacity: 0, turn: 70, y: -8 }],
        );
      }),
    ),
  },
});

/**
 * The bow's part sits at x 20 while its drawing is moved back by 20, so its origin lies on the
 * right leg and opening swings it about that leg, not about its middle. Its legs reach 8 below the
 * top of the case, and the lift of 12 draws them clear before the turn. Bow and case fade one by
 * one, as the part they hang on has no drawing of its own.
 */
const lock: Rig = {
  size: [100, 100],
  parts: {
    lock: { at: [0, 6] },
    bow: {
      on: 'lock',
      at: [20, -10],
      art: k.at(-20, 0, [
        k.tube(
          [
            [-20, 4],
            [-20, -14],
            [-12, -30],
            [12, -30],
            [20, -14],
            [20, 4],
          ],
          'silver',
          10,
        ),
      ]),
    },
    case: {
      on: 'lock',
      at: [0, 6],
      art: k.body(k.rect(-36, -20, 72, 58, 16), 'honey', {
        on: k.stroke(k.rect(-29, -13, 58, 44, 11), 'honey', 3, 'dark', 0.5),
      }),
    },
  },
  animations: {
    idle: softly(3, sway('lock', { turn: 2.5 })),
    open: movement(
      0.7,
      poses('bow', [0, {}, 'out'], [0.15, { y: -12 }], [0.4, { y: -14, turn: 38 }]),
      hop('lock', { height: 12, length: 0.5 }),
      ['bow', 'case'].map((part) =>
        poses(part, [0, { opacity: 1 }, 'hold'], [0.45, { opacity: 1 }], [0.7, { opacity: 0 }]),
      ),
    ),
  },
};

/**
 * These names tie the parts to their poses. The remainders scatter the points without chance, so
 * the picture is the same each time: index 2 gives 106 - 55 = 51 across and 14 - 22 = -8 down.
 */
const twinkles = Array.from({ length: 6 }, (_, index) => `twinkle${index}`);
/** Ground that coins can buy. */
const forSale: Rig = {
  size: [174, 100],
  parts: Object.fromEntries(
    twinkles.map((part, index): [string, Part] => [
      part,
      {
        at: [((index * 53) % 110) - 55, ((index * 29) % 44) - 22],
        art: at(0, 0, index % 2 ? k.sparkle(15, 'lemon') : k.sparkle(11, 'milk')),
      },
    ]),
  ),
  animations: {
    animation: movement(
      3,
      twinkles.map((part, index) => {
        // A twinkle lives 0.95 but the next starts after 0.4, so up to three overlap. The last
        // runs from 2 to 2.95, within the 3 of the movement.
        const start = index * 0.4;
        return poses(
          part,
          [0, { scale: 0, opacity: 0 }, 'hold'],
          [start, { scale: 0, opacity: 0 }, 'out'],
          [start + 0.4, { scale: 1, opacity: 1, turn: 20 }],
          [start + 0.95, { scale: 0, opacity: 0, turn: 60, y: -10 }],
        );
      }),
    ),
  },
};

const flake = (r: number) => k.snowflake(r, 'milk');
const rosePetal = (size: number) => k.body(k.petal(size, size * 0.8, 0.3), 'pink', { line: 2.4 });

/**
 * Each bundle names its cloud rig whirlwind; the pair in carries goes larger first.
 */
export const sets: SkeletonSet[] = [
  {
    bundle: 'fog',
    skeletons: {
      whirlwind: whirlwind({
        gust: 'ice',
        cloud: 'milk',
        shaded: k.mix('sky', 'lilac'),
        carries: [k.sparkle(18, 'milk'), k.sparkle(13, 'lemon')],
      }),
      fog_blocker_json: lock,
      buy_fog_tile_json: forSale,
    },
  },
  {
    bundle: 'game_rapunzel',
    skeletons: {
      whirlwind: whirlwind({
        gust: 'rose',
        cloud: k.mix('milk', 'rose', 0.2),
        shaded: k.mix('rose', 'lilac'),
        carries: [rosePetal(22), rosePetal(17)],
      }),
    },
  },
  {
    bundle: 'game_xmas',
    skeletons: {
      whirlwind: whirlwind({
        gust: 'ice',
        cloud: k.mix('milk', 'rose', 0.2),
        shaded: k.mix('sky', 'lilac'),
        carries: [flake(15), flake(11)],
      }),
    },
  },
];
