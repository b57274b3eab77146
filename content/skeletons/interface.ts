/*
 * Three small rigs for the general interface: an hourglass, the light behind a prize, and three
 * finds that hop during a wait. All belong to one bundle and are exported by skeleton name at the
 * end. The loops are laid out to close on themselves, by half turns, whole turns or moves that
 * finish before the end, so changing a duration means checking the keys inside it.
 */
import * as k from '../drawings/kit.ts';
import { fadeOut, hop, popIn, popOut, poses, pulse, spin } from './moves.ts';
import { movement, type Rig, softly } from './rig.ts';

export const bundle = 'main';

/**
 * Wide at the foot near 0 and narrowest at -54, the neck. Glass and sand share this outline, so
 * the sand keeps the shape of the bulb.
 */
const bulb = k.blob(
  [
    [-30, -4],
    [-33, -30],
    [-12, -48],
    [0, -54],
    [12, -48],
    [33, -30],
    [30, -4],
  ],
  0.8,
);
/**
 * Moves the neck to 0, the point the glass turns about.
 */
const lowerBulb = (art: k.Art) => k.at(0, 54, art);
/**
 * Mirrored, with its neck at 0 too, so the glass looks the same after half a turn. By 1.9 the sand
 * is all below; the turn to 180 brings the full bulb to the top, which is how the loop begins
 * again.
 */
const upperBulb = (art: k.Art) => k.at(0, -54, art, { scale: [1, -1] });

/** An hourglass that runs and is turned over. */
const wait: Rig = {
  size: [150, 150],
  parts: {
    glass: {
      art: [upperBulb(k.body(bulb, 'ice', { line: 3.5 })), lowerBulb(k.body(bulb, 'ice', { line: 3.5 }))],
    },
    stream: { on: 'glass', art: k.flat(k.rect(-2.5, -2, 5, 48, 2), 'honey') },
    upperSand: {
      on: 'glass',
      art: k.at(0, -54, k.at(0, 4, k.body(bulb, 'honey', { line: 0 }), { scale: 0.84 }), { scale: [1, -1] }),
    },
    lowerSand: { on: 'glass', at: [0, 50], art: k.body(bulb, 'honey', { line: 0 }), scale: 0.84 },
    shine: {
      on: 'glass',
      art: [
        k.highlight(
          [
            [-22, 40],
            [-20, 26],
            [-12, 16],
          ],
          5,
        ),
        k.highlight(
          [
            [-20, -42],
            [-22, -28],
            [-14, -16],
          ],
          5,
        ),
      ],
    },
    caps: {
      on: 'glass',
      art: [-1, 1].map((side) => [
        k.body(k.rect(-44, side * 58 - 9, 88, 18, 8), 'wood'),
        k.body(k.circle(-44, side * 58, 9), 'gold', { line: 3 }),
        k.body(k.circle(44, side * 58, 9), 'gold', { line: 3 }),
      ]),
    },
  },
  animations: {
    idle: movement(
      2.6,
      poses(
        'glass',
        [0, { squash: 0.06 }, 'out'],
        [0.25, {}, 'hold'],
        [1.95, {}, 'swing'],
        [2.15, { turn: -14, squash: 0 }, 'swing'],
        [2.5, { turn: 186 }, 'swing'],
        [2.6, { turn: 180, squash: 0.06 }],
      ),
      poses('upperSand', [0, { scale: 1 }, 'linear'], [1.9, { scale: 0 }]),
      poses('lowerSand', [0, { scaleY: 0 }, 'out'], [1.9, { scaleY: 1 }]),
      poses(
        'stream',
        [0, { scaleY: 0 }, 'out'],
        [0.15, { scaleY: 1 }, 'hold'],
        [1.8, { scaleY: 1 }, 'linear'],
        [1.9, { scaleY: 0 }],
      ),
    ),
  },
};

/**
 * A fan of wedges around the centre, evenly turned: with a count of 8 they stand 45 degrees apart.
 * Each goes from clear to 0.85 along its length. Wide is half the width at the outer end.
 */
const rays = (count: number, length: number, wide: number, paint: k.Paint): k.Art =>
  k.times(count, (index) =>
    k.at(
      0,
      0,
      k.gradient(
        k.poly([
          [0, 0],
          [-wide, -length],
          [wide, -length],
        ]),
        [
          { at: 0, color: k.tone(paint).light, opacity: 0 },
          { at: 1, color: k.tone(paint).light, opacity: 0.85 },
        ],
        90,
      ),
      { rotate: (index / count) * 360 },
    ),
  );

/** Light behind what the player has won. */
const rewardShine: Rig = {
  size: [400, 400],
  parts: {
    light: {},
    glow: { on: 'light', art: k.glow(0, 0, 180, 'lemon', 0.95) },
    wide: { on: 'light', art: rays(8, 196, 34, 'lemon'), opacity: 0.75, light: true },
    thin: { on: 'light', art: rays(12, 168, 13, 'cream'), opacity: 0.8, light: true },
    ...Object.fromEntries(
      [
        [-120, -80],
        [110, -110],
        [135, 60],
        [-100, 105],
        [10, -150],
      ].map(([x, y], index) => [
        `spark${index}`,
        { on: 'light', at: [x!, y!] as const, art: k.sparkle(20 + (index % 3) * 6, 'cream') },
      ]),
    ),
  },
  animations: {
    open: movement(
      0.5,
      popIn('light', { length: 0.5 }),
      poses('wide', [0, { turn: -60 }, 'out'], [0.5, {}]),
      poses('thin', [0, { turn: 60 }, 'out'], [0.5, {}]),
      [0, 1, 2, 3, 4].map((index) => poses(`spark${index}`, [0, { scale: 0 }])),
    ),
    idle: movement(
      12,
      spin('wide', 1),
      spin('thin', -1),
      pulse('glow', 0.08, { times: 6 }),
      [0, 1, 2, 3, 4].map((index) => {
        // Four flashes for each spark in the 12 of the loop, one every 3.
        const frames = [0, 3, 6, 9].flatMap((start): Parameters<typeof poses>[1][] => {
          // Sparks follow each other by 0.5. The last flash of the last one starts at 9 + 2 = 11
          // and is over at 11.9, just inside the loop.
          const at = start + index * 0.5;
          // The hold keeps the spark at scale 0 until its next flash, so the turn jumps back from
          // 80 to 0 unseen.
          return [
            [at, { scale: 0, turn: 0 }],
            [at + 0.4, { scale: 1, turn: 40 }],
            [at + 0.9, { scale: 0, turn: 80 }, 'hold'],
          ];
        });
        // Opening leaves the sparks at scale 0, the same size at which these flashes start.
        return poses(`spark${index}`, ...frames);
      }),
    ),
    close: movement(
      0.3,
      popOut('light'),
      ['glow', 'wide', 'thin'].map((part) => fadeOut(part)),
    ),
  },
};

/**
 * The keys name the parts, and with Shadow added their shadows; the order sets both the place and
 * the turn to hop.
 */
const jumpers = { apple: k.fruit(24, 'red'), star: k.goldStar(30), gem: k.gem(27, 'water') };
/**
 * Delay from one find to the next. The third hops from 0.49 to 1.11, within the loop of 1.3.
 */
const JUMP = 0.22;

/** Three finds hop one after another while a scene is made ready. */
const waitTransition: Rig = {
  size: [260, 130],
  parts: Object.fromEntries(
    Object.entries(jumpers).flatMap(([name, art], index) => {
      // Puts the three at -84, 0 and 84, with the second in the middle.
      const at = [(index - 1) * 84, 30] as const;
      // The shadow is a part of its own, so it stays on the ground. It is smallest at 0.36 for the
      // first find, halfway through a hop that lasts from 0.05 to 0.67. The find is drawn 27
      // higher, which puts the part's origin near its foot.
      return [
        [`${name}Shadow`, { at: [at[0], 34] as const, art: k.shadow(0, 0, 32, 10, 0.6) }],
        [name, { at, art: k.at(0, -27, art) }],
      ];
    }),
  ),
  animations: {
    idle: softly(
      1.3,
      Object.keys(jumpers).map((name, index) => [
        hop(name, { at: 0.05 + index * JUMP, height: 48, length: 0.62 }),
        poses(
          `${name}Shadow`,
          [0.15 + index * JUMP, {}],
          [0.36 + index * JUMP, { scale: 0.6, opacity: 0.6 }],
          [0.52 + index * JUMP, {}],
        ),
      ]),
    ),
  },
};

export const skeletons = {
  wait_json: wait,
  reward_shine_json: rewardShine,
  wait_transition_json: waitTransition,
};
