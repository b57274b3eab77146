/*
 * Gives the dragons, their brood, the yeti and the rider their movements, and files the rigs under
 * unit codes at the end. Each resting scene tells a small story on one clock, so the times of its
 * parts belong together. `beat` moves a single wing, and `airborne` pairs two of them into a `fly`
 * that is written after `carried` is spread, so that it wins over any `fly` from there. The yeti
 * does without wings and the brood has its own `fly` and `fall`. Bubbles, flames and sparkles are
 * extra parts that stay hidden until a move brings them out.
 */
import * as k from '../../drawings/kit.ts';
import { blueDragon } from '../../drawings/units/dragonia/blue.ts';
import { brood } from '../../drawings/units/dragonia/brood.ts';
import { greenDragon } from '../../drawings/units/dragonia/green.ts';
import { RED_SCALE, redDragon } from '../../drawings/units/dragonia/red.ts';
import { rider } from '../../drawings/units/dragonia/rider.ts';
import { rubyDragon } from '../../drawings/units/dragonia/ruby.ts';
import { yellowDragon } from '../../drawings/units/dragonia/yellow.ts';
import { yeti } from '../../drawings/units/dragonia/yeti.ts';
import {
  blink,
  breathe,
  float,
  glance,
  hop,
  poses,
  pulse,
  type Rhythm,
  rise,
  show,
  sway,
  swing,
  visit,
} from '../moves.ts';
import { carried, hold, resting, standing } from '../parts/hero.ts';
import { character, unitSkeletons } from '../parts/unit.ts';
import { type Movement, type Moves, softly } from '../rig.ts';

/** A wing that reaches to that side beats up and down; `late` lets one follow the other. */
const beat = (wing: string, side: 'left' | 'right', turn: number, rhythm?: Rhythm): Moves => {
  // The sign mirrors the two sides: with a turn of 24 a left wing goes from -24 to 19.2, a right
  // wing from 24 to -19.2.
  const way = side === 'left' ? 1 : -1;
  // The factor 0.8 makes the second end of the beat smaller than the first. `airborne` gives no
  // rhythm, so `undefined` is passed on from there.
  return swing(wing, { turn: -way * turn }, { turn: way * turn * 0.8 }, rhythm);
};

/** Lifted up, a dragon does what he can do best. */
const airborne = (left: string, right: string, turn = 24): Record<string, Movement> => ({
  ...carried(0, 0),
  fly: softly(
    0.5,
    float('body', 7),
    sway('body', { turn: 2 }, { late: 0.2 }),
    beat(left, 'left', turn),
    beat(right, 'right', turn),
    sway('head', { turn: 3 }, { late: 0.3 }),
    swing('eyes', { scale: 1.06 }, { scale: 1.1 }),
  ),
});

/**
 * Called once for each of the blue dragon's bubbles, with the sizes 9, 12 and 7.
 */
const bubble = (r: number) => k.art(k.airBubble(r));
/**
 * The bubbles leave at 3.3, 3.7 and 4.05, all while the head is held from 3 to 4.6, and the eyes
 * go after them at 4. They drift by 8, -7 and 9, so they do not climb in one line. For the wave,
 * the hold lifts the arm by 74 from 7 to 8.6; the sway of 6 shakes it and runs through the whole
 * scene.
 */
const blue = character(
  blueDragon,
  {
    ...resting(
      softly(
        9.6,
        standing(2.4, 3),
        sway('tail', { turn: 4 }, { times: 4, late: 0.2 }),
        beat('leftWing', 'left', 4, { times: 4 }),
        beat('rightWing', 'right', 4, { times: 4, late: 0.08 }),
        // Blows bubbles, and looks after them.
        hold('head', 3, 4.6, { turn: 7, y: -3 }, 0.35),
        rise('bubble', { at: 3.3, x: 8, height: 66, length: 1.6 }),
        rise('bubble2', { at: 3.7, x: -7, height: 78, length: 1.7 }),
        rise('bubble3', { at: 4.05, x: 9, height: 58, length: 1.5 }),
        glance('eyes', 4, -3, -3, 1.3),
        // Waves.
        hold('leftArm', 7, 8.6, { turn: 74 }, 0.3),
        sway('leftArm', { turn: 6 }, { times: 15 }),
        blink('eyes', 1.2, 2.9, 5.4, 7, 8.7),
      ),
    ),
    ...airborne('leftWing', 'rightWing'),
  },
  {
    more: {
      bubble: { at: [-66, -150], art: bubble(9), hidden: true },
      bubble2: { at: [-70, -146], art: bubble(12), hidden: true },
      bubble3: { at: [-64, -148], art: bubble(7), hidden: true },
    },
  },
);

/**
 * The four points go along the top, down the diagonal and along the bottom, which makes a Z. It is
 * stroked twice, dark and broad, then light and narrow: for size 6 the widths are 5.4 and 3, which
 * leaves a dark rim of 1.2 on either side.
 */
const dream = (size: number) =>
  k.art(
    k.stroke(k.line([-size, -size], [size, -size], [-size, size], [size, size]), 'night', size * 0.9),
    k.stroke(k.line([-size, -size], [size, -size], [-size, size], [size, size]), 'milk', size * 0.5, 'base'),
  );
/**
 * Falling asleep and waking hang together: the head sinks from 2.4, the eyes close at 3.2, the
 * dreams rise at 4.4 and 5.5, and at 7 the wings jerk and the head snaps up, with the eyes open at
 * 7.1. `show` spells out both the long sleep and the short blinks of 0.15 at 1.2 and 9. The wing
 * keys are mirrored, 22 against -22, and must stay so for a symmetrical flap.
 */
const green = character(
  greenDragon,
  {
    ...resting(
      softly(
        10.4,
        breathe('body', 0.022, { times: 3 }),
        sway('tail', { turn: 3 }, { times: 3, late: 0.2 }),
        beat('leftWing', 'left', 3, { times: 3 }),
        beat('rightWing', 'right', 3, { times: 3 }),
        // Nods off, until his wings wake him.
        poses('head', [2.4, {}], [4.4, { y: 9 }], [7, { y: 10 }, 'in'], [7.15, { y: -5 }], [7.5, {}]),
        show(
          'eyes',
          [0, 'open'],
          [1.2, 'closed'],
          [1.35, 'open'],
          [3.2, 'closed'],
          [7.1, 'open'],
          [9, 'closed'],
          [9.15, 'open'],
        ),
        rise('dream', { at: 4.4, x: 8, turn: 12, height: 46 }),
        rise('dream2', { at: 5.5, x: 8, turn: -10, height: 54 }),
        poses(
          'leftWing',
          [7, {}],
          [7.1, { turn: 22 }],
          [7.25, { turn: -14 }],
          [7.4, { turn: 22 }],
          [7.6, {}],
        ),
        poses(
          'rightWing',
          [7, {}],
          [7.1, { turn: -22 }],
          [7.25, { turn: 14 }],
          [7.4, { turn: -22 }],
          [7.6, {}],
        ),
        pulse('eyes', 0.04, { times: 1 }),
      ),
    ),
    ...airborne('leftWing', 'rightWing', 40),
  },
  {
    more: {
      dream: { at: [54, -142], art: dream(6), hidden: true },
      dream2: { at: [62, -150], art: dream(8), hidden: true },
    },
  },
);

/**
 * Here `rightWing` is the one that reaches to the left: it is given to `beat` as 'left' and stands
 * first in `airborne`, and swapping the names would make both wings beat the wrong way. A jerk of
 * the head takes about 0.12, and the same pose repeated at the next key keeps it still until the
 * next jerk; the blinks at 0.9, 2.05, 3.2 and 6.7 fall into those jerks. The wing keys from 4.2 to
 * 5.5 span both hops, the second of which ends at 5.35.
 */
const yellow = character(yellowDragon, {
  ...resting(
    softly(
      8.8,
      breathe('body', 0.016, { times: 4 }),
      // Looks about in jerks, as birds do.
      poses(
        'head',
        [0.8, {}],
        [0.92, { turn: -9 }],
        [2, { turn: -9 }],
        [2.12, { turn: 6, x: 2 }],
        [3.1, { turn: 6, x: 2 }],
        [3.24, {}],
        [6.6, {}],
        [6.72, { turn: 12, y: 4 }],
        [6.9, { turn: 2 }],
        [7.05, { turn: 12, y: 4 }],
        [7.3, {}],
      ),
      beat('rightWing', 'left', 3, { times: 4 }),
      // Would like to be off already.
      hop('body', { at: 4.2, height: 22, length: 0.5 }),
      hop('body', { at: 4.8, height: 30, length: 0.55 }),
      poses(
        'rightWing',
        [4.2, {}],
        [4.4, { turn: -26 }],
        [4.6, { turn: 16 }],
        [4.9, { turn: -28 }],
        [5.1, { turn: 18 }],
        [5.5, {}],
      ),
      poses(
        'leftWing',
        [4.2, {}],
        [4.4, { turn: 26 }],
        [4.6, { turn: -16 }],
        [4.9, { turn: 28 }],
        [5.1, { turn: -18 }],
        [5.5, {}],
      ),
      blink('eyes', 0.9, 2.05, 3.2, 5.4, 6.7, 8),
    ),
  ),
  ...airborne('rightWing', 'leftWing', 28),
});

/**
 * Two flames, the smaller one set 44 further along, are turned together by -100, so the fire
 * already points sideways before a move touches it.
 */
const breath = k.at(0, 0, [k.flame(66), k.at(0, -44, k.flame(40, 'honey'))], { rotate: -100 });
/**
 * One drawing serves both puffs, which differ only in their place and in how they rise.
 */
const smoke = k.body(k.cloud(0, 0, 12, 10, 7), 'slate', { line: 2.4 });
/**
 * Head and wings draw back until 3.6, and the fire comes at 3.76 as the head thrusts forward. The
 * flame is at scale 0 when `visit` shows it and again at 4.88, just before it is hidden at 4.9, so
 * it never pops in or out at full size. It hangs on the head and goes along with the thrust; the
 * smoke has no such tie and rises only at 5.1, when the fire is out.
 */
const red = character(
  redDragon,
  {
    ...resting(
      softly(
        9.2,
        breathe('body', 0.016, { times: 3 }),
        sway('head', { turn: 1.4 }, { times: 3, late: 0.12 }),
        sway('tail', { turn: 6 }, { times: 3, late: 0.2 }),
        beat('leftWing', 'left', 4, { times: 3 }),
        beat('rightWing', 'right', 4, { times: 3 }),
        // Draws breath, spits fire, and smokes a little afterwards.
        poses(
          'head',
          [3, {}],
          [3.6, { turn: 12, y: -6 }, 'in'],
          [3.8, { turn: -6, x: -5 }],
          [4.9, { turn: -5, x: -5 }],
          [5.3, {}],
        ),
        poses('leftWing', [3, {}], [3.6, { turn: 12 }], [3.9, { turn: -10 }], [5.2, {}]),
        poses('rightWing', [3, {}], [3.6, { turn: -12 }], [3.9, { turn: 10 }], [5.2, {}]),
        visit('breath', 3.76, 4.9),
        poses(
          'breath',
          [3.76, { scale: 0 }, 'out'],
          [3.95, { scale: 1.1 }],
          [4.15, { scale: 0.94 }],
          [4.35, { scale: 1.12 }],
          [4.55, { scale: 0.96 }, 'in'],
          [4.88, { scale: 0 }],
        ),
        rise('smoke', { at: 5.1, x: -8, height: 44, length: 1.3 }),
        rise('smoke2', { at: 5.5, x: 7, height: 50, length: 1.3 }),
        glance('eyes', 6.9, -3, 0, 0.9),
        blink('eyes', 1.3, 3.1, 5.6, 6.8, 7.75),
      ),
    ),
    ...airborne('leftWing', 'rightWing', 22),
  },
  {
    scale: RED_SCALE,
    more: {
      breath: { on: 'head', at: [-76, -152], art: breath, hidden: true },
      smoke: { at: [-66, -176], art: smoke, hidden: true },
      smoke2: { at: [-56, -178], art: smoke, hidden: true },
    },
  },
);

/**
 * The sparkles start 0.45 apart, at 3.3, 3.75 and 4.2, and the last is gone at 5, while the wings
 * are still spread until 5.2. Each grows from scale 0 and is back at 0 a little before `visit`
 * hides it, so the change cannot be seen. The eyes stay closed from 3.6 to 4.9, through most of
 * the glitter.
 */
const ruby = character(
  rubyDragon,
  {
    ...resting(
      softly(
        9,
        breathe('body', 0.01, { times: 3 }),
        sway('head', { turn: 1.2 }, { times: 3, late: 0.12 }),
        sway('tail', { turn: 3.5 }, { times: 3, late: 0.2 }),
        // Spreads her wings so that the light falls on them, and enjoys it.
        hold('nearWing', 2.8, 5.2, { turn: -12, scale: 1.05 }, 0.5),
        hold('farWing', 2.8, 5.2, { turn: 10, scale: 1.05 }, 0.5),
        hold('head', 2.9, 5.2, { turn: 7, y: -3 }, 0.4),
        ...['glint', 'glint2', 'glint3'].map((glint, index) => [
          visit(glint, 3.3 + index * 0.45, 4.1 + index * 0.45),
          poses(
            glint,
            [3.3 + index * 0.45, { scale: 0 }, 'out'],
            [3.6 + index * 0.45, { scale: 1, turn: 30 }, 'in'],
            [4.08 + index * 0.45, { scale: 0, turn: 60 }],
          ),
        ]),
        show(
          'eyes',
          [0, 'open'],
          [1.1, 'closed'],
          [1.24, 'open'],
          [3.6, 'closed'],
          [4.9, 'open'],
          [7.4, 'closed'],
          [7.54, 'open'],
        ),
        glance('eyes', 6, -2.6, 0, 1),
      ),
    ),
    ...airborne('farWing', 'nearWing', 16),
  },
  {
    more: {
      glint: { at: [74, -150], art: k.sparkle(19), hidden: true },
      glint2: { at: [106, -116], art: k.sparkle(16), hidden: true },
      glint3: { at: [30, -60], art: k.sparkle(15), hidden: true },
    },
  },
);

/** Heads that come and go; who listens looks up. */
const nestling = (name: string, times: number, late: number, ...blinks: number[]): Moves => [
  sway(name, { turn: 4 }, { times, late }),
  float(name, 5, { times, late: late + 0.2 }),
  blink(`${name}Eyes`, ...blinks),
];
/**
 * Each name stands for two parts, the head and its eyes, as in `redEyes`. The order sets the
 * delays in `fly` and `fall`, so red is first and green last.
 */
const nestlings = ['red', 'yellow', 'blue', 'green'];
/**
 * At rest the four have their own counts, delays and blinks, and only the glance at 4.3 is common
 * to all, which makes it look like an answer to a sound. In `fall` the heads land at 0.14, 0.17,
 * 0.2 and 0.23; these times must stay below 0.36, where the next key is the same for all.
 */
const broodRig = character(brood, {
  ...resting(
    softly(
      8,
      nestling('red', 3, 0.1, 1.4, 5.2),
      nestling('yellow', 4, 0.35, 0.8, 3.7, 6.4),
      nestling('blue', 3, 0.6, 2.2, 6),
      nestling('green', 2, 0.8, 3, 7.1),
      // Something rustles: all look there.
      ...nestlings.map((name) => glance(`${name}Eyes`, 4.3, 2.6, -1.5, 0.9)),
    ),
  ),
  fly: softly(
    0.6,
    ...nestlings.map((name, index) => [
      float(name, 9, { late: index * 0.22 }),
      sway(name, { turn: 6 }, { late: index * 0.22 }),
    ]),
  ),
  fall: softly(
    0.6,
    ...nestlings.map((name, index) => [
      poses(
        name,
        [0, { y: -10 }, 'in'],
        [0.14 + index * 0.03, { y: 9 }, 'out'],
        [0.36, { y: -4 }],
        [0.6, {}],
      ),
      blink(`${name}Eyes`, 0.15),
    ]),
  ),
});

/**
 * Every blow is felt by the body: the squashes at 3.12, 3.4 and 3.7 meet the arm at its furthest
 * turns, and in between both ease off. The cap starts to slip at 6.4, when the first nod is at its
 * lowest, and stays down until 7.3, after the head has come to rest at 7.1; then it is pushed up
 * past its place and settles at 7.75.
 */
const yetiRig = character(yeti, {
  ...resting(
    softly(
      9.4,
      breathe('body', 0.02, { times: 3 }),
      sway('head', { turn: 1.6 }, { times: 3, late: 0.12 }),
      sway('leftArm', { turn: 2 }, { times: 3, late: 0.2 }),
      // Beats on his chest: it sounds like his drum.
      poses(
        'leftArm',
        [2.8, {}],
        [3.1, { turn: -34, y: -16 }],
        [3.25, { turn: -24, y: -14 }],
        [3.4, { turn: -36, y: -16 }],
        [3.55, { turn: -24, y: -14 }],
        [3.7, { turn: -36, y: -16 }],
        [4.1, {}],
      ),
      poses(
        'body',
        [3, {}],
        [3.12, { squash: 0.03 }],
        [3.25, {}],
        [3.4, { squash: 0.03 }],
        [3.55, {}],
        [3.7, { squash: 0.03 }],
        [4, {}],
      ),
      // The cap slips when he nods.
      poses('head', [6.2, {}], [6.4, { y: 5 }], [6.6, { y: -2 }], [6.8, { y: 5 }], [7.1, {}]),
      poses('cap', [6.4, {}], [6.62, { y: 7 }], [7.3, { y: 7 }], [7.6, { y: -3 }], [7.75, {}]),
      blink('eyes', 1.2, 3, 5, 7.35, 8.6),
    ),
  ),
  ...carried(20, 12),
});

/**
 * There are two pairs of eyes: `look` glances at 3.1 as the arm points, `eyes` at 5.2 as the mount
 * lifts its head. The far wing counts as the left one both at rest and in `airborne`, so the two
 * must be changed together. In flight `airborne` also moves `body`, `head` and `eyes`, which the
 * drawing therefore has to offer.
 */
const riderRig = character(rider, {
  ...resting(
    softly(
      9.2,
      breathe('body', 0.014, { times: 3 }),
      sway('mount', { turn: 3 }, { times: 3, late: 0.1 }),
      sway('head', { turn: 2 }, { times: 3, late: 0.2 }),
      beat('nearWing', 'right', 4, { times: 3 }),
      beat('farWing', 'left', 4, { times: 3 }),
      sway('cloak', { turn: 2 }, { times: 3, late: 0.3 }),
      // Points the way; the dragon has seen it long ago.
      hold('leftArm', 3, 4.6, { turn: 34 }, 0.3),
      hold('head', 3, 4.6, { turn: -5 }, 0.3),
      glance('look', 3.1, -3, 0, 1.4),
      hold('mount', 5, 6.6, { turn: 12, y: -3 }, 0.4),
      glance('eyes', 5.2, 2, -2, 1.2),
      blink('look', 1.1, 3, 4.7, 7.4),
      blink('eyes', 2, 5.1, 6.5, 8.2),
    ),
  ),
  ...airborne('farWing', 'nearWing', 26),
});

/**
 * What is filed for the brood, the yeti and the rider are the finished rigs; the shorter names
 * `brood`, `yeti` and `rider` are the bare drawings from the imports.
 */
export const sets = [
  unitSkeletons('dragonblue', { 2: blue }),
  unitSkeletons('dragongreen', { 4: green }),
  unitSkeletons('dragonyellow', { 6: yellow }),
  unitSkeletons('dragonred', { 7: red }),
  unitSkeletons('dryeti', { 8: yetiRig }),
  unitSkeletons('drelf', { 11: riderRig }),
  unitSkeletons('dragonpack', { 1: broodRig }),
  unitSkeletons('dragonruby', { 4: ruby }),
];
