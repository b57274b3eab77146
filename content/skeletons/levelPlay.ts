import * as k from '../drawings/kit.ts';
import { fadeOut, hop, poses, pulse, spin, sway } from './moves.ts';
import { type Movement, movement, type Rig, type SkeletonSet, softly } from './rig.ts';

// For games of the family that are played in levels. This one shows it in its gallery only.

const STARS = 7;

/** A light behind a shout, and stars that fly out of it. */
const burst = (turn: number, reach: number): Movement =>
  movement(
    1.4,
    poses('light', [0, { scale: 0.2, opacity: 0 }, 'out'], [0.25, { scale: 1.1 }], [1, { scale: 1 }]),
    fadeOut('light', { at: 0.9, length: 0.4 }),
    spin('light', turn),
    Array.from({ length: STARS }, (_, index) => {
      const angle = (2 * Math.PI * index) / STARS;
      const [x, y] = [Math.cos(angle) * reach, Math.sin(angle) * reach * 0.4];
      return [
        poses(`star${index}`, [0, { scale: 0.2, opacity: 0 }, 'out'], [0.1, {}], [1.1, { x, y, turn: 200 }]),
        fadeOut(`star${index}`, { at: 0.7, length: 0.4 }),
      ];
    }),
  );

const shouts: Record<string, [turn: number, reach: number]> = {
  keep_going_letsgo: [0.1, 260],
  '5_moves_left': [-0.1, 200],
  you_win: [0.2, 360],
  animation: [0.1, 280],
  lets_go: [0.1, 260],
  shuffle: [0.5, 220],
  ...{ wow: [0.3, 380], super: [0.2, 340], yay: [0.15, 300] },
  ...{ yeah: [-0.15, 300], ohyeah: [-0.2, 340], oh: [-0.1, 260] },
};

const exclamations: Rig = {
  size: [900, 400],
  parts: {
    light: { art: k.rays(120, 14, 'lemon', 0.6), scale: 2, light: true },
    ...Object.fromEntries(
      Array.from({ length: STARS }, (_, index) => [
        `star${index}`,
        { art: k.goldStar(26, index % 2 ? 'lemon' : 'gold'), reach: 40 },
      ]),
    ),
  },
  animations: {
    ...Object.fromEntries(Object.entries(shouts).map(([name, [turn, reach]]) => [name, burst(turn, reach)])),
    rays: burst(0.3, 420),
  },
};

/** A cup, and whoever has won it cannot stand still. */
const victory: Rig = {
  size: [260, 260],
  parts: {
    light: { art: k.rays(116, 12, 'lemon', 0.6) },
    cup: {
      at: [0, 84],
      art: [
        [-1, 1].map((side) => k.stroke(k.circle(side * 52, -104, 24, 28), 'gold', 11, 'dark')),
        k.body(
          k.path(
            'M-56 -150L56 -150C54 -84 34 -62 12 -54L12 -24L34 0L-34 0L-12 -24L-12 -54C-34 -62 -54 -84 -56 -150Z',
          ),
          'gold',
          { line: 5, gloss: true },
        ),
        k.at(0, -108, k.goldStar(24, 'milk')),
      ],
      reach: 170,
    },
  },
  animations: {
    idle: softly(
      2,
      spin('light', 0.1),
      pulse('light', 0.06, { times: 2 }),
      hop('cup', { at: 0.3, height: 30 }),
      hop('cup', { at: 1.1, height: 20 }),
      sway('cup', { turn: 5 }, { times: 2 }),
    ),
  },
};

export const sets: SkeletonSet[] = [
  { bundle: 'exclamations', skeletons: { exclamations_json: exclamations } },
  { bundle: 'gamemessage', skeletons: { game_message_victory_json: victory } },
];
