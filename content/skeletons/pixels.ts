/*
 * Draws a small flying creature whose skins exchange its fluff, tuft and cargo, with one movement
 * for hovering and one for its departure. Places are measured from the middle of the box even for
 * a part that hangs on another, so HEIGHT returns in each of them and is not added up. Wings, tuft
 * and face follow the body, and body and cargo follow all. Glitter and heart hang on nothing: when
 * the creature has shrunk away at 0.62 seconds they stay behind and play on to about 0.9.
 */
import * as k from '../drawings/kit.ts';
import { blink, breathe, fadeOut, float, popOut, poses, rise, show, sway, swing } from './moves.ts';
import { movement, type Rig, type SkeletonSet } from './rig.ts';

/** The creature hovers so much above the middle of its box. */
const HEIGHT = -44;

/**
 * Side turns both petals outwards, by 58 and 104 degrees, to the left for -1. The flapping has to
 * be mirrored in the same way, and so the movement gives the two wings opposite turns.
 */
const wing = (side: 1 | -1) =>
  k.at(0, 0, [
    k.at(0, 0, k.body(k.petal(46, 28), 'ice', { line: 2.8, gloss: true }), { rotate: side * 58 }),
    k.at(0, 4, k.body(k.petal(30, 20), 'sky', { line: 2.8 }), { rotate: side * 104 }),
  ]);

const fluff = (paint: k.Paint) => [
  k.body(k.cloud(0, 0, 33, 31, 11, 0.3), paint, { gloss: true }),
  k.flat(k.ellipse(0, 13, 20, 14), 'milk', 'base', 0.75),
];

const tuft = (paint: k.Paint) => [
  k.at(-2, 2, k.leaf(20, 10, paint), { rotate: -34 }),
  k.at(2, 2, k.leaf(24, 11, paint), { rotate: 12 }),
];

/**
 * The two faces differ in eyes and mouth alone. The cheeks are the same in both, so nothing else
 * jumps when a blink changes the picture.
 */
const face = (isOpen: boolean) => [
  k.eyes(34, 'umber', { wide: 0.36, size: 0.95 })[isOpen ? 'open' : 'closed'],
  k.at(0, 9, k.smile(12, isOpen)),
  [-1, 1].map((side) => k.glow(side * 21, 8, 9, 'coral', 0.7)),
];

/** What it carries hangs on a thread from its feet. */
const thread = k.stroke(k.line([0, -4], [0, 12]), 'umber', 3);
/**
 * The thread ends at 12 and the cargo has its origin at 26, so its art must reach up by about 14
 * to meet it. The leaves of the seed sprout at -14, which is 26 - 14 = 12, just at the end of the
 * thread.
 */
const hanging = (...art: k.Art[]) => [thread, k.at(0, 26, art)];

/**
 * This is the cargo of the rig itself. The skin standart names neither cargo nor tuft and so keeps
 * the seed and the lime tuft.
 */
const seed = hanging(
  k.body(k.drop(0, 2, 11, 1.7), 'clay', { line: 2.8, gloss: true }),
  k.at(0, -14, [k.at(-1, 0, k.leaf(15, 8), { rotate: -52 }), k.at(1, 0, k.leaf(17, 9), { rotate: 48 })]),
);
/**
 * The screen ends at 8 and the case at 17, and the knob sits at 12.5, in the middle of what is
 * left.
 */
const telly = hanging(
  k.stroke(k.line([-9, -20], [0, -10], [9, -20]), 'iron', 3),
  k.body(k.rect(-17, -12, 34, 26, 6), 'timber', { line: 2.8 }),
  k.body(k.rect(-12, -7, 20, 16, 4), 'sky', { line: 2.2, gloss: true }),
  k.flat(k.circle(12.5, -2, 2.2), 'gold'),
);

/** A ball of fluff with wings that brings something for the player. */
const creature: Rig = {
  size: [150, 200],
  parts: {
    all: { at: [0, HEIGHT] },
    left: { on: 'body', at: [-20, HEIGHT - 8], art: wing(-1) },
    right: { on: 'body', at: [20, HEIGHT - 8], art: wing(1) },
    cargo: { on: 'all', at: [0, HEIGHT + 26], art: seed },
    body: { on: 'all', at: [0, HEIGHT], art: fluff('lemon') },
    tuft: { on: 'body', at: [0, HEIGHT - 29], art: tuft('lime') },
    face: { on: 'body', at: [0, HEIGHT - 3], art: { open: face(true), closed: face(false) } },
    glitter: { at: [0, HEIGHT], art: k.sparkles(46, 44, 9, 'lemon', 14), hidden: true },
    love: { at: [0, HEIGHT - 20], art: k.body(k.heart(0, 0, 12), 'pink', { line: 2.8 }), hidden: true },
  },
  skins: {
    standart: { body: fluff('lemon') },
    energy: { body: fluff('sky'), tuft: tuft('gold'), cargo: hanging(k.bolt(17)) },
    coin: { body: fluff('rose'), tuft: tuft('berry'), cargo: hanging(k.coin(15)) },
    telly: { body: fluff('lilac'), tuft: tuft('violet'), cargo: telly },
  },
  animations: {
    animation: movement(
      2.4,
      float('all', 9, { times: 2 }),
      sway('all', { turn: 5 }, { late: 0.2 }),
      breathe('body', 0.05, { times: 2 }),
      swing('left', { turn: 12 }, { turn: -26, scaleX: 0.86 }, { times: 12 }),
      swing('right', { turn: -12 }, { turn: 26, scaleX: 0.86 }, { times: 12 }),
      sway('cargo', { turn: 11 }, { times: 2, late: 0.12 }),
      sway('tuft', { turn: 9 }, { times: 2, late: 0.2 }),
      blink('face', 0.9, 2),
    ),
    // It lets go, turns once for joy and is off.
    animation2: movement(
      0.9,
      show('face', [0, 'closed']),
      poses('cargo', [0, {}, 'in'], [0.16, { y: 18, scale: 0 }]),
      poses(
        'all',
        [0, {}, 'out'],
        [0.12, { squash: 0.2 }, 'out'],
        [0.42, { y: -34, turn: 360, squash: -0.1 }, 'in'],
        [0.62, { y: -58, turn: 360, scale: 0 }],
      ),
      popOut('left', { at: 0.45, length: 0.17 }),
      popOut('right', { at: 0.45, length: 0.17 }),
      show('glitter', [0, null], [0.2, 'rest']),
      poses('glitter', [0.2, { scale: 0.4 }, 'out'], [0.7, { scale: 1.25 }]),
      fadeOut('glitter', { at: 0.5, length: 0.38 }),
      rise('love', { at: 0.3, length: 0.6, height: 46, x: 8 }),
    ),
  },
};

export const sets: SkeletonSet[] = [{ bundle: 'pixels', skeletons: { pixels_json: creature } }];
