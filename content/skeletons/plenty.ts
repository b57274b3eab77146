/*
 * Builds two scenes, a pack and two sidebar icons around a chest full of energy and a clock that
 * is fed with coins. The tables BOLTS and COINS drive their scenes twice: once they make the
 * hidden parts, and once the moves of these parts, tied together by the index in the name. Times
 * are seconds from the start of the loop, and places within a move are offsets from where the part
 * rests. The light turns by one ray in each loop, 1/14 for 14 rays and 1/12 for 12, so the end
 * looks like the beginning.
 */
import { signs } from '../drawings/buttons.ts';
import * as k from '../drawings/kit.ts';
import { royalChest } from '../drawings/units/chests.ts';
import { breathe, fadeOut, hop, poses, pulse, rise, show, spin, visit } from './moves.ts';
import { type Moves, movement, type Part, type Rig, type SkeletonSet, softly } from './rig.ts';

// Days of plenty: chests that hold energy, and time that is sold for coins.

const star = (r: number) => [
  k.glow(0, 0, r * 1.5, 'lemon', 0.7),
  k.body(k.star(0, 0, r, 5, 0.56), 'sky', { line: r * 0.1, gloss: true }),
  k.at(0, r * 0.06, signs.energy!(r * 0.46)),
];

/** Where the energy flies, and when. */
const BOLTS = [
  [-250, -40, 1.5],
  [235, -70, 1.62],
  [-130, -230, 1.74],
  [130, -245, 1.86],
  [0, -300, 1.98],
] as const;

/** A chest with a star is opened, and energy flies out of it. */
const energyChest: Rig = {
  size: [900, 760],
  parts: {
    light: {
      at: [0, 40],
      art: [k.glow(0, 0, 300, 'lemon', 0.7), k.rays(300, 14, 'lemon', 0.35)],
    },
    chest: {
      at: [0, 250],
      art: {
        closed: k.at(0, 0, [k.shadow(0, 3, 88), royalChest()], { scale: 3.4 }),
        open: k.at(
          0,
          0,
          [
            k.shadow(0, 3, 88),
            royalChest({
              lid: 'open',
              filling: [
                k.at(0, 8, k.glow(0, -10, 54, 'lemon', 0.9)),
                [-34, 32, 0].map((x, index) => k.at(x, index === 2 ? -20 : -6, signs.energy!(25))),
              ],
            }),
          ],
          { scale: 3.4 },
        ),
      },
    },
    star: { at: [120, 10], art: star(70) },
    ...Object.fromEntries(
      BOLTS.map((_, index): [string, Part] => [
        `bolt${index}`,
        { at: [0, 20], art: signs.energy!(62), hidden: true },
      ]),
    ),
  },
  animations: {
    animation: softly(
      5,
      spin('light', 1 / 14),
      show('chest', [0, 'closed'], [1.4, 'open'], [4.6, 'closed']),
      poses(
        'chest',
        [0.9, {}],
        [1.25, { squash: 0.14 }, 'out'],
        [1.5, { squash: -0.1 }],
        [1.75, { squash: 0.04 }],
        [2, {}],
        [4.45, {}],
        [4.62, { squash: 0.08 }],
        [4.85, {}],
      ),
      visit('star', 0, 1.4),
      poses(
        'star',
        [0, { scale: 0.2 }, 'out'],
        [0.25, { scale: 1.15 }],
        [0.45, {}],
        [1.1, {}],
        [1.4, { scale: 1.3 }],
      ),
      BOLTS.map(([x, y, at], index): Moves => {
        // This must be the same name that the parts were given above, or the moves would address a
        // part that does not exist.
        const bolt = `bolt${index}`;
        // The first bolt appears at 1.5, just after the chest has opened at 1.4, and reaches its
        // place at 2. All leave together from 4.1 and are gone at 4.5, before the lid closes at
        // 4.6. The keys have to stay in order: the last bolt starts at 1.98 and has its fourth key
        // at 3.88, and a start later than 2.2 would push that key past 4.1.
        return [
          visit(bolt, at, 4.5),
          poses(
            bolt,
            [at, { scale: 0.3 }, 'out'],
            [at + 0.5, { x, y }],
            [at + 1.2, { x, y: y - 14 }],
            [at + 1.9, { x, y }],
            [4.1, { x, y: y - 10 }, 'in'],
            [4.5, { x, y: y - 60 }],
          ),
          fadeOut(bolt, { at: 4.15, length: 0.35 }),
        ];
      }),
    ),
  },
};

/** Three of them, for the pack. */
const energyPack: Rig = {
  size: [340, 330],
  parts: {
    light: {
      at: [0, -20],
      art: [k.glow(0, 0, 150, 'lemon', 0.7), k.rays(150, 12, 'lemon', 0.4)],
    },
    back: { at: [-62, 6], art: k.at(0, 0, royalChest(), { scale: 1.15 }) },
    back2: { at: [70, 12], art: k.at(0, 0, royalChest(), { scale: 1.15 }) },
    front: {
      at: [0, 54],
      art: k.at(0, 0, royalChest({ lid: 'open', filling: k.at(0, 12, k.coinHeap(112)) }), { scale: 1.3 }),
    },
    glint: { at: [70, -60], art: k.sparkle(24, 'cream'), hidden: true },
  },
  animations: {
    animation: softly(
      4,
      spin('light', 1 / 12),
      breathe('front', 0.03, { times: 2 }),
      rise('glint', { at: 0.5, length: 1, height: 30, turn: 50 }),
    ),
  },
};

/**
 * Nearly all measures are shares of the radius, so the same face serves the scene with 220 and the
 * icon with 54; the outlines keep their width. The two gold circles come first, so that the red
 * disc covers their lower edge. Every third mark is longer: at 220 it measures 33 and the others
 * 17.6. The marks begin 154 from the middle, inside the cream disc, which ends at 171.6.
 */
const face = (r: number): k.Art => [
  [-0.52, 0.52].map((x) =>
    k.at(x * r, -r * 0.98, k.body(k.circle(0, 0, r * 0.24), 'gold', { line: 5, gloss: true })),
  ),
  k.body(k.circle(0, 0, r), 'red', { line: 7, gloss: true }),
  k.body(k.circle(0, 0, r * 0.78), 'cream', { line: 5, depth: 6 }),
  k.times(12, (hour) =>
    k.at(0, 0, k.flat(k.rect(-r * 0.025, -r * 0.7, r * 0.05, r * (hour % 3 ? 0.08 : 0.15), 3), 'timber'), {
      rotate: hour * 30,
    }),
  ),
];
/**
 * The hand points upwards from the origin and reaches one width beyond it: a length of 96 and a
 * width of 24 run from -96 to 24. The origin has to be the pivot, because the hands are placed on
 * the middle of the clock and spun there.
 */
const hand = (length: number, width: number): k.Art =>
  k.body(k.rect(-width / 2, -length, width, length + width, width / 2), 'violet', { line: width * 0.2 });

/**
 * When each coin sets off. They start 0.55 apart and fly for 0.8, so the next is in the air before
 * the last has landed. The fourth lands at 2.65, well within the 3.6 seconds; a start after 2.8
 * would not finish in the loop.
 */
const COINS = [0.2, 0.75, 1.3, 1.85] as const;

/** Coins fly into a clock, whose hands run all the faster. */
const boostClock: Rig = {
  size: [1100, 760],
  parts: {
    light: {
      at: [110, 0],
      art: [k.glow(0, 0, 330, 'lemon', 0.7), k.rays(330, 14, 'lemon', 0.35)],
    },
    heap: {
      at: [-330, 210],
      art: [k.shadow(0, 10, 150, 26), k.coinHeap(280)],
    },
    clock: { at: [110, 10], art: face(220) },
    hours: { on: 'clock', at: [110, 10], art: hand(96, 24) },
    minutes: { on: 'clock', at: [110, 10], art: hand(148, 17) },
    pin: { on: 'clock', at: [110, 10], art: k.body(k.circle(0, 0, 19), 'gold', { line: 5 }) },
    hurry: { at: [425, 20], art: signs.speedup!(84) },
    ...Object.fromEntries(
      COINS.map((_, index): [string, Part] => [
        `coin${index}`,
        { at: [-330, 90], art: k.coin(46), hidden: true },
      ]),
    ),
  },
  animations: {
    animation: softly(
      3.6,
      spin('light', 1 / 14),
      spin('minutes', 6),
      spin('hours', 1),
      poses(
        'hurry',
        [0, {}],
        [0.4, { x: 26 }],
        [0.8, {}],
        [1.2, { x: 26 }],
        [1.6, {}],
        [2, { x: 26 }],
        [2.4, {}],
      ),
      pulse('clock', 0.03, { times: 4 }),
      COINS.map((at, index): Moves => {
        const coin = `coin${index}`;
        // A coin rests at -330, 90 on the heap. The offsets carry it over -110, -140 to 90, 10,
        // close to the middle of the clock at 110, 10. The visit ends with the last key, so the
        // coin vanishes as it arrives.
        return [
          visit(coin, at, at + 0.8),
          poses(
            coin,
            [at, { scale: 0.7 }, 'out'],
            [at + 0.4, { x: 220, y: -230, turn: 120 }, 'in'],
            [at + 0.8, { x: 420, y: -80, turn: 260, scale: 0.6 }],
          ),
        ];
      }),
    ),
  },
};

/** Jumps open for a moment. */
const chestIcon: Rig = {
  size: [150, 150],
  parts: {
    chest: { at: [0, 56], art: royalChest() },
    star: { at: [32, -22], art: k.at(0, 0, star(32)) },
  },
  animations: {
    animation: movement(
      1.6,
      poses('chest', [0, {}], [0.18, { squash: 0.1 }], [0.4, { squash: -0.07 }], [0.6, {}]),
      hop('star', { at: 0.25, height: 22, length: 0.6 }),
    ),
  },
};

/**
 * Clock and hands share one place, as in the large scene, so that the hands turn about the middle
 * of the face. The hour hand is set 60 degrees aside and has no move of its own, or else both
 * hands would lie on each other at rest. The minute hand makes two whole turns and ends where it
 * began.
 */
const clockIcon: Rig = {
  size: [150, 150],
  parts: {
    clock: { at: [-6, -2], art: face(54) },
    hours: { on: 'clock', at: [-6, -2], art: hand(23, 7), turn: -60 },
    minutes: { on: 'clock', at: [-6, -2], art: hand(36, 5) },
    coin: { at: [42, 40], art: k.coin(26) },
  },
  animations: {
    animation: movement(1.6, spin('minutes', 2), hop('coin', { at: 0.3, height: 20, length: 0.6 })),
  },
};

/**
 * Both icons keep the square of 150 and the 1.6 seconds of the pass icons, which go into the same
 * sidebar bundle.
 */
export const sets: SkeletonSet[] = [
  { bundle: 'chesttime', skeletons: { energy_animation: energyChest, energy_pack: energyPack } },
  { bundle: 'boosttime', skeletons: { boost_time_json: boostClock } },
  { bundle: 'sidebar', skeletons: { chesttime_icon_json: chestIcon, boosttime_icon_json: clockIcon } },
];
