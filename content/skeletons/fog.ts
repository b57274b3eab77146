import * as k from '../drawings/kit.ts';
import { type Frame, hop, poses, sway } from './moves.ts';
import { movement, type Part, type Rig, softly } from './rig.ts';

export const bundle = 'fog';

const { at } = k;

const wisps = Array.from({ length: 9 }, (_, index) => `wisp${index}`);

/** Wind that takes the fog away, round and up. */
const whirlwind: Rig = {
  size: [260, 260],
  parts: {
    ...Object.fromEntries(
      wisps.map((part, index): [string, Part] => [
        part,
        {
          at: [0, 60 - index * 16],
          art: [
            k.flat(k.cloud(0, 0, 34 + index * 3, 13, 8, 0.35), 'milk', 'light', 0.85),
            k.stroke(
              k.curve([
                [-30 - index * 3, 2],
                [0, 9],
                [30 + index * 3, 0],
              ]),
              'milk',
              4,
              'shine',
            ),
          ],
          opacity: 1,
        },
      ]),
    ),
  },
  animations: {
    animation: movement(
      1.1,
      wisps.map((part, index) => {
        const start = index * 0.035;
        const side = index % 2 ? 1 : -1;
        return poses(
          part,
          ...((start > 0 ? [[0, { opacity: 0 }, 'hold']] : []) as Frame[]),
          [start, { opacity: 0, scale: 0.4, x: side * 40 }],
          [start + 0.2, { opacity: 0.95, scale: 0.9, x: side * -34, y: -8 }],
          [start + 0.4, { opacity: 0.95, scale: 1.05, x: side * 34, y: -24 }],
          [start + 0.6, { opacity: 0.7, scale: 1.15, x: side * -30, y: -44 }],
          [start + 0.8, { opacity: 0, scale: 1.3, x: side * 20, y: -70 }],
        );
      }),
    ),
  },
};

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

export const skeletons = {
  whirlwind,
  fog_blocker_json: lock,
  buy_fog_tile_json: forSale,
};
