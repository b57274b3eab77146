/*
 * Brings the undersea characters to life: `character` joins each drawing with a table of
 * movements, and the finished rigs are filed under a unit code and a number at the end. The
 * resting movement is one long scene in which moves on different parts share a clock, so times
 * that belong together must be shifted together. Some tables add the ready-made `carried`; the
 * granny, the scout and the pack write their own `fly` and `fall`. Moves reach parts by name, and
 * props such as air bubbles join the drawing through `more`.
 */
import * as k from '../../drawings/kit.ts';
import { crew } from '../../drawings/units/undersea/crew.ts';
import { cutter } from '../../drawings/units/undersea/cutter.ts';
import { fisherman } from '../../drawings/units/undersea/fisherman.ts';
import { submariner } from '../../drawings/units/undersea/granny.ts';
import { diver } from '../../drawings/units/undersea/lisa.ts';
import { mermaid } from '../../drawings/units/undersea/mermaid.ts';
import { scout } from '../../drawings/units/undersea/scout.ts';
import { walrus } from '../../drawings/units/undersea/walrus.ts';
import { captain } from '../../drawings/units/undersea2/nemo.ts';
import {
  blink,
  breathe,
  float,
  glance,
  hop,
  poses,
  pulse,
  rise,
  show,
  sway,
  swing,
  visit,
} from '../moves.ts';
import { carried, hold, resting, standing } from '../parts/hero.ts';
import { character, unitSkeletons } from '../parts/unit.ts';
import { type Moves, type Part, softly } from '../rig.ts';

/**
 * Turns the kit's bubble into art for a part; `breath` asks for the sizes 6, 8 and 5, so that the
 * three do not look alike.
 */
const bubble = (r: number) => k.art(k.airBubble(r));
/** Air that leaves in a row; `at` is where it comes from. */
const breath = (x: number, y: number): Record<string, Part> => ({
  breath: { at: [x, y], art: bubble(6), hidden: true },
  breath2: { at: [x + 5, y - 4], art: bubble(8), hidden: true },
  breath3: { at: [x - 3, y], art: bubble(5), hidden: true },
});
/**
 * Names the three parts that `breath` makes, so a character that exhales must also spread `breath`
 * into its `more`. The third bubble starts 0.6 after `at` and takes 1.5, which means the scene
 * needs 2.1 after `at`: `exhaling(6.6)` is over at 8.7, just inside a scene of 9.
 */
const exhaling = (at: number): Moves => [
  rise('breath', { at, x: 7, height: 60, length: 1.6 }),
  rise('breath2', { at: at + 0.3, x: -6, height: 74, length: 1.7 }),
  rise('breath3', { at: at + 0.6, x: 6, height: 54, length: 1.5 }),
];

/**
 * The picture is taken on one clock: the left arm is up from 2.4 to 4.4, `visit` and `poses` share
 * the window from 3.4 to 3.7 for the flash, and the blink at 3.45 falls into it. Shift one and the
 * others have to follow. Later the hold on the right arm gives the lift for the wave, while the
 * quick sway on the same part gives the shaking.
 */
const lisa = character(
  diver,
  {
    ...resting(
      softly(
        9,
        standing(1.5, 3),
        sway('ponytail', { turn: 6 }, { times: 3, late: 0.2 }),
        float('air', 6, { times: 3 }),
        // Says cheese, and means everybody else.
        hold('leftArm', 2.4, 4.4, { turn: 36, y: -4 }, 0.3),
        hold('head', 2.5, 4.3, { turn: -6 }, 0.3),
        visit('flash', 3.4, 3.7),
        poses(
          'flash',
          [3.4, { scale: 0.2 }, 'out'],
          [3.5, { scale: 1.2 }],
          [3.7, { scale: 0.3, opacity: 0 }],
        ),
        hold('rightArm', 5.8, 7.6, { turn: -16 }, 0.3),
        sway('rightArm', { turn: 8 }, { times: 14 }),
        exhaling(6.6),
        blink('eyes', 1.1, 3.45, 5, 7.8),
      ),
    ),
    ...carried(30, 20),
  },
  {
    more: {
      flash: { at: [-66, -92], art: [k.glow(0, 0, 64, 'milk', 1), k.sparkle(28, 'milk')], hidden: true },
      ...breath(48, -196),
    },
  },
);

/**
 * The two arms take turns: the right one is held from 3 to 4.8, the left one only from 5.6. The
 * breath starts at 6 and its last bubble is done at 8.1, well before 9.4.
 */
const lumberjack = character(
  cutter,
  {
    ...resting(
      softly(
        9.4,
        standing(1.2, 3),
        sway('kelp', { turn: 2.5 }, { times: 3, late: 0.2 }),
        // The axe is heavy; he only wanted to see whether it is sharp.
        hold('rightArm', 3, 4.8, { turn: -20, y: -4 }, 0.4),
        glance('eyes', 3.3, 3, -1, 1.3),
        hold('leftArm', 5.6, 7.6, { turn: 26 }, 0.3),
        exhaling(6),
        blink('eyes', 1.3, 3.1, 5.2, 7.7),
      ),
    ),
    ...carried(24, 14),
  },
  { more: breath(30, -160) },
);

/**
 * Has no `more`, so the `air` that floats here has to be part of the drawing itself, and
 * `exhaling` would find no bubbles to move. The hop at 5.8 starts together with the hold of the
 * right arm, after the left arm has come down at 5.4; the blink at 5.5 fills the gap.
 */
const girl = character(mermaid, {
  ...resting(
    softly(
      8.6,
      breathe('body', 0.014, { times: 3 }),
      sway('head', { turn: 2.4 }, { times: 3, late: 0.1 }),
      sway('fin', { turn: 9 }, { times: 4 }),
      float('air', 6, { times: 3 }),
      // There is a storm, but the captain is brave.
      hold('leftArm', 2.2, 5.4, { turn: 14, y: -4 }, 0.3),
      sway('boat', { turn: 12, y: 3 }, { times: 9 }),
      glance('eyes', 2.4, -3, 1, 2.6),
      hop('body', { at: 5.8, height: 9, length: 0.45 }),
      hold('rightArm', 5.8, 7, { turn: -18 }, 0.2),
      blink('eyes', 1, 5.5, 7.4),
    ),
  ),
  ...carried(34, 26),
});

/**
 * The periscope turns by going from its normal width to `scaleX: -1`, which passes through zero
 * and so looks like a turn about its own axis; the repeated key keeps it there from 2.8 to 4.4.
 * The eyes need `show` because they close for two different lengths: 0.15 for a blink at 1.2, and
 * 1.5 for a nap from 7.6 to 9.1. In flight the propeller runs faster: 3 swings in 0.6 against 12
 * in 10.
 */
const granny = character(
  submariner,
  {
    ...resting(
      softly(
        10,
        float('body', 3, { times: 3 }),
        sway('head', { turn: 2 }, { times: 4 }),
        swing('propeller', { scaleY: 1 }, { scaleY: 0.2 }, { times: 12 }),
        float('air', 9, { times: 3 }),
        // What the neighbours are doing, she sees only by chance.
        poses('periscope', [2.4, {}], [2.8, { scaleX: -1 }], [4.4, { scaleX: -1 }], [4.8, {}]),
        glance('eyes', 2.6, 2.4, -1.6, 2),
        hold('glasses', 5.6, 7, { y: 5 }, 0.25),
        show('eyes', [0, 'open'], [1.2, 'closed'], [1.35, 'open'], [7.6, 'closed'], [9.1, 'open']),
      ),
    ),
    fly: softly(
      0.6,
      sway('body', { turn: 3 }),
      swing('propeller', { scaleY: 1 }, { scaleY: 0.1 }, { times: 3 }),
      swing('eyes', { scale: 1.1 }, { scale: 1.14 }),
    ),
    fall: softly(
      0.55,
      poses(
        'body',
        [0, { y: -12 }, 'in'],
        [0.12, { squash: 0.09 }, 'out'],
        [0.3, { squash: -0.03 }],
        [0.55, {}],
      ),
      blink('eyes', 0.14),
    ),
  },
  { scale: 0.92 },
);

/**
 * The bite starts from `{}` at 4 and returns to `{}` at 5.4, so the rod leaves its rest pose and
 * finds it again without a jump; head, eyes and left arm answer within 0.2. In `animation2` the
 * rod trails the arm: the arm whips from 30 to -24 between 1.1 and 1.32, the rod from 10 to -14
 * between 1.15 and 1.4, and then the rod swings past its rest to 6 and -3 before it settles at
 * 2.2.
 */
const angler = character(
  fisherman,
  {
    ...resting(
      softly(
        10,
        standing(1.4, 3),
        sway('rod', { turn: 1.6 }, { times: 4, late: 0.2 }),
        // A bite! It was a boat.
        poses(
          'rod',
          [4, {}],
          [4.15, { turn: 14 }],
          [4.3, { turn: 6 }],
          [4.45, { turn: 16 }],
          [4.9, { turn: 10 }],
          [5.4, {}],
        ),
        hold('head', 4.1, 6, { turn: 7, y: -3 }, 0.2),
        glance('eyes', 4.1, 3, -3, 1.8),
        hold('leftArm', 4.2, 5.8, { turn: 34 }, 0.2),
        sway('pipe', { turn: 3 }, { times: 4 }),
        exhaling(7),
        blink('eyes', 1.4, 3.9, 6.1, 8.6),
      ),
    ),
    // The boat was not worth it: he casts anew.
    animation2: softly(
      3.4,
      breathe('body', 0.018, { times: 2 }),
      poses(
        'rightArm',
        [0.2, {}],
        [0.8, { turn: 26 }],
        [1.1, { turn: 30 }, 'in'],
        [1.32, { turn: -24 }, 'out'],
        [1.7, { turn: -16 }],
        [2.6, {}],
      ),
      poses(
        'rod',
        [0.3, {}],
        [0.9, { turn: 8 }],
        [1.15, { turn: 10 }, 'in'],
        [1.4, { turn: -14 }, 'out'],
        [1.65, { turn: 6 }],
        [1.9, { turn: -3 }],
        [2.2, {}],
      ),
      hold('head', 0.9, 2.9, { turn: 6, y: -2 }, 0.35),
      glance('eyes', 1.2, 3, -3, 1.5),
      blink('eyes', 0.6, 2.8),
    ),
    ...carried(26, 10),
  },
  { more: breath(-36, -128) },
);

/**
 * Before the spurt the body draws back to x 8 by 3.3, then shoots to -16 by 3.7 and drifts home
 * until 5.4; the eyes look the same way, towards negative x. The floating goes on under it, as
 * both work on `body`. The last key of `fall` is `{}` at 0.55, its full length, so he ends at
 * rest.
 */
const seaScout = character(scout, {
  ...resting(
    softly(
      7.2,
      float('body', 6, { times: 2 }),
      pulse('light', 0.1, { times: 3 }),
      sway('legs', { turn: 7 }, { times: 9 }),
      sway('scarf', { turn: 3 }, { times: 5, late: 0.2 }),
      sway('head', { turn: 2.4 }, { times: 2, late: 0.1 }),
      float('air', 8, { times: 2 }),
      // Full speed ahead, for once.
      poses(
        'body',
        [3, {}],
        [3.3, { x: 8, turn: 2 }, 'in'],
        [3.7, { x: -16, turn: -4 }],
        [4.6, { x: -14, turn: -3 }],
        [5.4, {}],
      ),
      glance('eyes', 3, -3, 0, 2),
      blink('eyes', 1, 2.9, 5.6),
    ),
  ),
  fly: softly(
    0.5,
    sway('body', { turn: 3 }),
    sway('legs', { turn: 14 }, { times: 2 }),
    swing('eyes', { scale: 1.1 }, { scale: 1.14 }),
  ),
  fall: softly(
    0.55,
    poses('body', [0, { y: -12 }, 'in'], [0.14, { y: 7 }, 'out'], [0.34, { y: -3 }], [0.55, {}]),
    blink('eyes', 0.14),
  ),
});

/**
 * The arms mirror each other, meet at 0.14 and are back at rest after 0.3, so two claps must start
 * at least 0.3 apart. It is handed straight to `map`, which also passes an index: a second
 * parameter added here would silently receive it.
 */
const clap = (at: number): Moves => [
  poses('leftArm', [at, {}], [at + 0.14, { turn: -34, x: 16 }], [at + 0.3, {}]),
  poses('rightArm', [at, {}], [at + 0.14, { turn: 34, x: -16 }], [at + 0.3, {}]),
];
/**
 * Four claps start 0.36 apart and take 0.3 each, which leaves a rest of 0.06 between them. The
 * last one ends at 4.38, while the head is still held up until 4.6.
 */
const rubyWalrus = character(walrus, {
  ...resting(
    softly(
      9.6,
      breathe('body', 0.01, { times: 3 }),
      sway('head', { turn: 1.6 }, { times: 3, late: 0.12 }),
      sway('tail', { turn: 3 }, { times: 3 }),
      pulse('light', 0.08, { times: 3 }),
      // Applauds, mostly himself.
      [3, 3.36, 3.72, 4.08].map(clap),
      hold('head', 2.9, 4.6, { turn: 5, y: -4 }, 0.25),
      pulse('glints', 0.1, { times: 4 }),
      blink('eyes', 1.3, 2.8, 5.4, 7.7),
    ),
  ),
  ...carried(-14, -14),
});

/**
 * Part names in the drawing of the crew. Their order counts, since the index sets the delay of
 * each head: the fisherman leads and the mermaid comes last.
 */
const heads = ['fisherman', 'scout', 'diver', 'mermaid'];
/**
 * The heads sway 2, 3, 4 and 2 times, and with growing delays, so that they do not nod as one. In
 * `fall` they touch down at 0.14, 0.17, 0.2 and 0.23, all before the shared key at 0.36; a ninth
 * name would land at 0.38 and put the keys out of order. The scout hops at 4.5, before the diver's
 * hop from 4.2 is over at 4.65.
 */
const bell = character(
  crew,
  {
    ...resting(
      softly(
        8,
        heads.map((name, index) => [
          sway(name, { turn: 2.6 }, { times: 2 + (index % 3), late: index * 0.2 }),
          float(name, 3, { times: 3, late: index * 0.3 }),
        ]),
        float('air', 8, { times: 2 }),
        // Somebody has stepped on somebody's foot.
        hop('diver', { at: 4.2, height: 11, length: 0.45 }),
        hop('scout', { at: 4.5, height: 8, length: 0.4 }),
      ),
    ),
    fly: softly(
      0.6,
      heads.map((name, index) => float(name, 7, { late: index * 0.22 })),
    ),
    fall: softly(
      0.6,
      heads.map((name, index) =>
        poses(
          name,
          [0, { y: -9 }, 'in'],
          [0.14 + index * 0.03, { y: 6 }, 'out'],
          [0.36, { y: -3 }],
          [0.6, {}],
        ),
      ),
    ),
  },
  { scale: 0.94 },
);

/**
 * The squid floats 4 times but sways 3 times in the same scene, so the two motions drift apart
 * instead of repeating one small path. Left arm and head go up together and are down by 5; the
 * right arm follows at 6, and the breath leaves at 6.4 while it is raised.
 */
const nemo = character(
  captain,
  {
    ...resting(
      softly(
        10,
        standing(1.2, 3),
        float('squid', 6, { times: 4 }),
        sway('squid', { turn: 5 }, { times: 3 }),
        // Looks for land, out of habit.
        hold('leftArm', 2.6, 5, { turn: 26, y: -6 }, 0.4),
        hold('head', 2.8, 5, { turn: -5 }, 0.3),
        hold('rightArm', 6, 7.4, { turn: -30 }, 0.3),
        exhaling(6.4),
        blink('eyes', 1.2, 2.6, 5.2, 8),
      ),
    ),
    ...carried(22, 22),
  },
  { more: breath(-20, -150) },
);

/**
 * Each code gets a single rig here. The number is a key within its own code, so `sealumberjack`
 * and `walrusruby` can both use 4.
 */
export const sets = [
  unitSkeletons('sealisa', { 2: lisa }),
  unitSkeletons('sealumberjack', { 4: lumberjack }),
  unitSkeletons('sealittlegirl', { 6: girl }),
  unitSkeletons('seagranny', { 7: granny }),
  unitSkeletons('seafisherman', { 8: angler }),
  unitSkeletons('seascout', { 11: seaScout }),
  unitSkeletons('walrusruby', { 4: rubyWalrus }),
  unitSkeletons('underseapack', { 1: bell }),
  unitSkeletons('sea2capitannemo', { 13: nemo }),
];
