/*
 * Shows a notice of a new task: a board with a sheet of parchment, the light behind it and a tick.
 * Board and light are separate rigs, but they have the same size and equal lengths, 1.2 seconds to
 * open and 0.4 to close, so they fit together when played at once. The light waits until 0.3, when
 * the board is already well on its way.
 */
import { parchment, tick } from '../drawings/interface.ts';
import * as k from '../drawings/kit.ts';
import { fadeOut, float, popIn, popOut, poses, rise, spin } from './moves.ts';
import { movement, type Rig, type SkeletonSet, softly } from './rig.ts';

/**
 * Parchment and outline use this one shape, so their edges agree. The shadow repeats its size by
 * hand, moved by 6 and 10, and has to be changed along with it.
 */
const SHEET = k.rect(-450, -176, 900, 352, 46);
/**
 * Each nail sits 36 inside the sheet's edges: -450 + 36 = -414 and -176 + 36 = -140.
 */
const nails = [
  [-414, -140],
  [414, -140],
  [-414, 140],
  [414, 140],
] as const;

/** Behind a notice, and behind those beside it. */
const light: Rig = {
  size: [1300, 900],
  parts: {
    glow: { art: k.glow(0, 0, 170, 'lemon', 0.8), scale: [3.6, 2] },
    rays: { art: k.rays(230, 14, 'cream', 0.5), light: true, scale: 2.2 },
  },
  animations: {
    open: movement(
      1.2,
      popIn('glow', { at: 0.3, length: 0.5 }),
      popIn('rays', { at: 0.3, length: 0.6 }),
      poses('rays', [0, {}], [1.2, { turn: 18 }]),
    ),
    close: movement(0.4, fadeOut('glow'), fadeOut('rays')),
  },
};

/** A notice on a board, with room for a picture on the left and the task beside it. */
const notice: Rig = {
  size: [1300, 900],
  parts: {
    board: {
      art: [
        k.body(k.rect(-486, -210, 972, 420, 64), 'wood', { line: 7, depth: 14 }),
        k.stroke(k.rect(-466, -190, 932, 380, 52), 'timber', 5, 'base'),
      ],
    },
    sheet: {
      art: [
        k.flat(k.rect(-444, -166, 900, 352, 46), 'umber', 'dark', 0.35),
        parchment(SHEET, 9),
        k.stroke(SHEET, 'clay', 4),
        nails.map(([x, y]) => k.at(x, y, k.body(k.circle(0, 0, 13), 'gold', { line: 3.5, gloss: true }))),
      ],
    },
    ...Object.fromEntries(
      [-420, -180, 160, 430].map((x, index) => [
        `spark${index}`,
        { at: [x, index % 2 ? 190 : -190], art: k.sparkle(34, 'cream'), hidden: true } as const,
      ]),
    ),
  },
  animations: {
    open: movement(
      1.2,
      popIn('board', { length: 0.45 }),
      popIn('sheet', { at: 0.15, length: 0.45 }),
      [0, 1, 2, 3].map((index) =>
        rise(`spark${index}`, { at: 0.45 + index * 0.08, length: 0.6, height: 46 }),
      ),
    ),
    close: movement(0.4, popOut('board', { length: 0.4 }), popOut('sheet', { length: 0.34 })),
  },
};

/**
 * The tick drops in large and clear, is pressed to 0.85 at 0.25 seconds and settles at 0.45. Glow
 * and rays start at 0.2, so they burst out as it lands. Opening ends in the rest pose, from which
 * idle can take over.
 */
const checkmark: Rig = {
  size: [200, 200],
  parts: {
    glow: { art: k.glow(0, 0, 100, 'lemon', 0.9) },
    rays: { art: k.rays(96, 9, 'lemon', 0.6), light: true },
    tick: { art: tick(66, 'lime') },
  },
  animations: {
    open: movement(
      0.7,
      poses('tick', [0, { scale: 2.4, opacity: 0 }, 'in'], [0.25, { scale: 0.85 }], [0.45, {}]),
      popIn('glow', { at: 0.2, length: 0.4 }),
      popIn('rays', { at: 0.2, length: 0.4 }),
    ),
    idle: softly(6, spin('rays'), float('tick', 5, { times: 3 })),
  },
};

export const sets: SkeletonSet[] = [
  {
    bundle: 'startquest',
    skeletons: { quest_light_json: light, quest_tile_json: notice, quest_checkmark: checkmark },
  },
];
