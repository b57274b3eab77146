/*
 * Makes the cell of a mine, the hammer's blow, the heap of treasure, the drifting dust and the
 * miner. The cell holds all its states as parts in one place: cover, bomb, debris and blast, the
 * last three hidden at rest, and its animations show or hide them at set times. The miner comes
 * from `person` with a changed dwarf's look, and then gets more moods made from those he already
 * has.
 */
import * as k from '../drawings/kit.ts';
import { breathe, hop, popIn, poses, pulse, show, spin, sway } from './moves.ts';
import type { Look } from './parts/person.ts';
import { dwarfLook, person } from './persons.ts';
import { type Movement, movement, type Rig, type SkeletonSet, softly } from './rig.ts';

// A mine with its field. The island has none: the gallery shows it.

const SIDE = 50;
/**
 * These numbers name the pieces in the parts and again in `boom`, and their count also sets the
 * angle between them. One more number is enough for a sixth piece.
 */
const DEBRIS = [0, 1, 2, 3, 4];

/**
 * Drawn around the middle, from -50 to 50 both ways, so it fills the cell's size exactly.
 */
const cover = (paint: k.Paint): k.Art => [
  k.body(k.rect(-SIDE, -SIDE, SIDE * 2, SIDE * 2, 13), paint, { line: 4, depth: 8 }),
  k.flat(k.circle(-20, -16, 7), paint, 'light', 0.7),
  k.flat(k.circle(16, 12, 10), paint, 'dark', 0.4),
];

/** One cell: what covers it flies away, and a bomb may lie below. */
const cell: Rig = {
  size: [SIDE * 2, SIDE * 2],
  parts: {
    ground: { art: k.flat(k.rect(-SIDE, -SIDE, SIDE * 2, SIDE * 2, 10), 'umber', 'dark', 0.55) },
    bomb: {
      hidden: true,
      art: [
        k.body(k.circle(0, 6, 32), 'ink', { line: 4, gloss: true }),
        k.stroke(
          k.curve([
            [10, -24],
            [20, -40],
            [32, -36],
          ]),
          'sand',
          6,
        ),
        k.at(34, -38, k.sparkle(16, 'lemon')),
      ],
    },
    cover: { art: cover('stone') },
    ...Object.fromEntries(
      DEBRIS.map((index) => [
        `piece${index}`,
        {
          hidden: true,
          art: k.body(
            k.blob(
              [
                [-9, 6],
                [-6, -8],
                [8, -7],
                [10, 7],
              ],
              0.5,
            ),
            'slate',
            { line: 3 },
          ),
        },
      ]),
    ),
    blast: { hidden: true, art: k.rays(90, 12, 'flame', 0.9) },
  },
  skins: { '1': { cover: cover('stone') }, '2': { cover: cover('clay') } },
  animations: {
    idle: movement(1, breathe('ground', 0)),
    boom: movement(
      0.6,
      poses('cover', [0, {}, 'out'], [0.08, { scale: 1.12 }, 'in'], [0.22, { scale: 0 }]),
      DEBRIS.map((index) => {
        // The pieces share out a full circle, 72 degrees each. Piece 1 ends at x = cos 72° * 80,
        // about 25, and y = sin 72° * 60 - 20, about 37. The -20 lifts the whole ring, since y
        // grows downwards.
        const angle = (2 * Math.PI * index) / DEBRIS.length;
        const name = `piece${index}`;
        // A piece appears at 0.08, the moment the cover is at its largest, and is taken away at
        // 0.6, when its opacity has reached 0.
        return [
          show(name, [0, null], [0.08, 'rest'], [0.6, null]),
          poses(
            name,
            [0.08, {}, 'out'],
            [0.6, { x: Math.cos(angle) * 80, y: Math.sin(angle) * 60 - 20, turn: 160, opacity: 0 }],
          ),
        ];
      }),
    ),
    bomb_idle: movement(0.5, show('cover', [0, null]), show('bomb', [0, 'rest']), popIn('bomb')),
    bomb: movement(
      1.2,
      show('bomb', [0, 'rest'], [0.9, null]),
      pulse('bomb', 0.25, { times: 4 }),
      show('blast', [0, null], [0.85, 'rest']),
      poses('blast', [0.85, { scale: 0.2 }, 'out'], [1.1, { scale: 2.2 }], [1.2, { scale: 2.4, opacity: 0 }]),
    ),
  },
};

/**
 * The place and the art's shift cancel out, so change them together. From 30 the hammer draws back
 * to 66, swings through its rest to -16 and settles in the last 0.05.
 */
const strike: Rig = {
  size: [100, 100],
  parts: { hammer: { at: [46, 30], art: k.at(-46, -30, k.pickaxe(120), { rotate: -20 }) } },
  animations: {
    animation: movement(
      0.35,
      poses('hammer', [0, { turn: 30 }, 'out'], [0.14, { turn: 66 }, 'in'], [0.3, { turn: -16 }], [0.35, {}]),
    ),
  },
};

/**
 * Nine stars run from x -170 to 166 in three heights, and their colours alternate. Star 4 lies at
 * (-2, -38) in honey.
 */
const treasure: Rig = {
  size: [600, 420],
  parts: {
    light: { art: k.rays(210, 16, 'lemon', 0.6), light: true },
    heap: {
      at: [0, 150],
      art: [
        k.times(9, (i) => k.at(-170 + i * 42, -14 - (i % 3) * 24, k.goldStar(30, i % 2 ? 'gold' : 'honey'))),
        k.at(-70, -66, k.gem(42, 'red')),
        k.at(74, -60, k.gem(38, 'sky')),
      ],
    },
  },
  animations: {
    emergence: movement(0.8, popIn('light', { length: 0.5 }), popIn('heap', { at: 0.15, length: 0.6 })),
    idle: softly(4, spin('light', 0.2), breathe('heap', 0.02, { times: 2 })),
  },
};

const DUST = [-420, -180, 60, 260, 440];
/**
 * The remainder scatters the heights between 60 and 319, the same on each load: 60, 197, 74, 211,
 * 88. Each mote is 0.2 later than the one before. `swing` starts one whole swing early, so a
 * lateness above 1, from index 6 on, would leave a mote without a key at the start.
 */
const air: Rig = {
  size: [1200, 900],
  parts: Object.fromEntries(
    DUST.map((x, index) => [
      `dust${index}`,
      {
        at: [x, 60 + ((index * 137) % 260)] as const,
        art: k.glow(0, 0, 16, 'honey', 0.7),
        light: true,
      },
    ]),
  ),
  animations: {
    animation: movement(
      6,
      DUST.map((_, index) => sway(`dust${index}`, { x: 40, y: 26 }, { late: index * 0.2 })),
    ),
  },
};

/** The dwarf's cousin, who spends his days below. */
const minerLook: Look = {
  ...dwarfLook,
  build: { shoulders: 84, waist: 92, hips: 100, lean: 8 },
  cloth: 'honey',
  hair: 'timber',
  hat: [
    k.body(k.path('M-92 -26C-92 -116 92 -116 92 -26Z'), 'gold', { line: 5, gloss: true }),
    k.body(k.rect(-104, -34, 208, 20, 9), 'gold', { line: 4 }),
    k.body(k.circle(0, -66, 20), 'milk', { line: 5 }),
  ],
  holds: k.at(0, -6, k.pickaxe(110)),
};
const rig = person(minerLook);
/**
 * The cast only tells the compiler that these moods exist. Without `happy` or `sad`, `briefly`
 * would throw on reading the duration while the module loads.
 */
const { idle, happy, sad } = rig.animations as Record<'idle' | 'happy' | 'sad', Movement>;
/** A moment, after which another mood takes over. */
const briefly = (mood: Movement, ...moves: Movement['moves']): Movement => ({
  ...mood,
  duration: Math.min(mood.duration, 1),
  moves: [...mood.moves, ...moves],
});
/**
 * The short moods last 1 at most and are new objects, so the moods they are made from stay as they
 * were. `fear` keeps the full length of `sad` and adds twelve small sways to it.
 */
const miner: Rig = {
  ...rig,
  animations: {
    ...rig.animations,
    smile: briefly(happy),
    sad1: briefly(sad, hop('body', { height: 8 })),
    fear1: briefly(sad, hop('body', { height: 30, length: 0.3 })),
    fear: { ...sad, moves: [...sad.moves, sway('body', { x: 3 }, { times: 12 })] },
    idle,
  },
};

export const sets: SkeletonSet[] = [
  {
    bundle: 'minesweeper',
    skeletons: { minesweeper: cell, custom_cursor_json: strike, victory_animation: treasure, bg_json: air },
  },
  { bundle: 'person_miner', skeletons: { miner_json: miner } },
];
