/*
 * Gives the heroes their movements and, for some, extra parts that their drawings lack. Some have
 * a short idle with separate animations, others one long resting movement in which the gestures
 * are spread out, and a few can also fly and fall. In a gesture several parts have their own
 * tracks on one common clock, so a change of time in one track usually needs the same change in
 * the others. Tracks mostly end in an empty pose, which brings the part back to where it was
 * drawn. The finished rigs are exported under a code and a number.
 */
import * as k from '../../drawings/kit.ts';
import { bear } from '../../drawings/units/heroes/bear.ts';
import { centaur } from '../../drawings/units/heroes/centaur.ts';
import { dwarf } from '../../drawings/units/heroes/dwarf.ts';
import { elf, note } from '../../drawings/units/heroes/elf.ts';
import { gnomes } from '../../drawings/units/heroes/gnomes.ts';
import { hunter } from '../../drawings/units/heroes/hunter.ts';
import { king } from '../../drawings/units/heroes/king.ts';
import { knight } from '../../drawings/units/heroes/knight.ts';
import { shark } from '../../drawings/units/heroes/shark.ts';
import { troll } from '../../drawings/units/heroes/troll.ts';
import { warlock } from '../../drawings/units/heroes/warlock.ts';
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
import { type Moves, softly } from '../rig.ts';

/**
 * The throw is one clock for four parts: arm and body dip until 0.42, when the pickaxe leaves; it
 * is highest at 0.86, and hand and body give way at about 1.35, just after it is back at 1.3. It
 * ends on turn 360, which looks like 0, so the next movement starts without a jump. With the lamp,
 * the arm turns by 58 and the lamp by -58, so that it stays upright on the raised arm; change both
 * together.
 */
const dwarfRig = character(dwarf, {
  idle: softly(
    3.4,
    standing(),
    sway('lamp', { turn: 5 }, { late: 0.35 }),
    sway('cap', { turn: 0.8 }, { late: 0.3 }),
    blink('eyes', 1.1, 2.8),
  ),
  // Throws the pickaxe up and catches it.
  animation: softly(
    1.9,
    poses(
      'pickaxe',
      [0.3, {}],
      [0.42, { y: 8, turn: 12 }, 'out'],
      [0.86, { x: 46, y: -84, turn: 190 }, 'in'],
      [1.3, { y: 4, turn: 360 }],
      [1.45, { turn: 360 }],
    ),
    poses(
      'rightArm',
      [0.2, {}],
      [0.42, { turn: 18 }, 'out'],
      [0.58, { turn: -46 }],
      [1.12, { turn: -40 }],
      [1.34, { turn: 12 }],
      [1.6, {}],
    ),
    poses(
      'body',
      [0.2, {}],
      [0.42, { squash: 0.05 }],
      [0.6, { squash: -0.04 }],
      [1.2, {}],
      [1.36, { squash: 0.05 }],
      [1.6, {}],
    ),
    poses(
      'head',
      [0.45, {}],
      [0.75, { turn: -5, y: -1 }],
      [1.1, { turn: -3 }],
      [1.35, { turn: 3 }],
      [1.7, {}],
    ),
    glance('eyes', 0.45, 2.5, -3, 0.85),
    sway('lamp', { turn: 8 }, { times: 2, late: 0.3 }),
    blink('eyes', 1.5),
  ),
  // Holds up the lamp and looks what moves in the dark.
  animation2: softly(
    2.8,
    breathe('body'),
    hold('leftArm', 0.1, 2.6, { turn: 58 }, 0.4),
    hold('lamp', 0.16, 2.7, { turn: -58 }, 0.4),
    sway('lamp', { turn: 7 }, { times: 2 }),
    hold('head', 0.4, 2.5, { turn: -7, x: -2 }, 0.3),
    glance('eyes', 0.5, -3.5, 0, 0.9),
    glance('eyes', 1.5, -3.5, -2.5, 0.8),
    blink('eyes', 1.42),
  ),
  ...carried(50, 60),
});

/**
 * The crown drops to 30 by 0.45 and stays near 29 while the head shakes. It may not rise before
 * the hand is there: the arm reaches -72 at 1.6, where the crown begins its way up, and -96 at
 * 1.8, just before the crown is highest at 1.85. The blink at 2.1 comes when the eyes are free
 * again. In the greeting one move holds the arm up from 0.1 to 2.2, and a second waves it three
 * times by 20, done at 1.9 before the arm goes down.
 */
const kingRig = character(king, {
  idle: softly(3.6, standing(1), sway('crown', { turn: 0.7 }, { late: 0.3 }), blink('eyes', 1.4, 3)),
  // The crown slips over his eyes, and he pushes it up again.
  animation: softly(
    2.6,
    breathe('body'),
    poses(
      'crown',
      [0.2, {}, 'in'],
      [0.45, { y: 30, turn: -5 }, 'out'],
      [0.55, { y: 26, turn: -4 }],
      [0.9, { y: 29, turn: 3 }],
      [1.2, { y: 29, turn: -3 }],
      [1.6, { y: 29, turn: 2 }, 'out'],
      [1.85, { y: -16, turn: 4 }, 'in'],
      [2.05, { y: 2 }],
      [2.25, {}],
    ),
    poses(
      'head',
      [0.5, {}],
      [0.85, { turn: -6 }],
      [1.25, { turn: 6 }],
      [1.55, {}],
      [1.8, { turn: -3, y: -2 }],
      [2.2, {}],
    ),
    poses('rightArm', [1.1, {}], [1.6, { turn: -72 }], [1.8, { turn: -96 }], [2, { turn: -84 }], [2.4, {}]),
    blink('eyes', 2.1),
  ),
  // Greets his people.
  animation2: softly(
    2.4,
    breathe('body'),
    hold('rightArm', 0.1, 2.2, { turn: -46 }, 0.35),
    poses(
      'rightArm',
      [0.5, {}],
      [0.7, { turn: 20 }],
      [0.95, {}],
      [1.2, { turn: 20 }],
      [1.45, {}],
      [1.7, { turn: 20 }],
      [1.9, {}],
    ),
    hold('head', 0.2, 2.2, { turn: 5 }, 0.4),
    poses('leftArm', [0.2, {}], [0.6, { y: -5, turn: 4 }], [1.8, { y: -5, turn: 4 }], [2.2, {}]),
    blink('eyes', 0.9, 1.9),
  ),
  ...carried(14, 60),
});

/** The bee goes its ways beside him. */
const bee = (times: number): Moves => [
  float('bee', 7, { times: times * 2 }),
  sway('bee', { x: 5, turn: 5 }, { times }),
];

/**
 * The eyes follow the bee by sharing its times: it is farthest out at 1.2 with x -172, and there
 * the eyes are at -3.5. From 1.9 to 2.2 it hovers in front of him and the eyes look down. This
 * animation leaves out the usual bee moves, since the bee has its own route and is home at 2.8,
 * the very end. While he laughs, body and jar shake five times each, in step. The hearts are extra
 * parts hung on the body; they are hidden, so they stay out of sight in the other movements, and
 * their names must match those in the rise moves.
 */
const bearRig = character(
  bear,
  {
    idle: softly(
      3.6,
      standing(1.2),
      sway('jar', { turn: 1.5 }, { late: 0.3 }),
      bee(1),
      blink('eyes', 1.2, 2.5, 2.75),
    ),
    // The bee flies around his head, and he follows it with his eyes.
    animation: softly(
      2.8,
      breathe('body'),
      poses(
        'bee',
        [0, {}],
        [0.4, { x: -40, y: -62, turn: -14 }],
        [0.8, { x: -110, y: -64, turn: -8 }],
        [1.2, { x: -172, y: -12, turn: -24 }],
        [1.5, { x: -146, y: 34, turn: 10 }],
        [1.9, { x: -84, y: -8 }],
        [2.2, { x: -84, y: -4 }, 'in'],
        [2.4, { x: -40, y: -36, turn: 16 }],
        [2.8, {}],
      ),
      poses(
        'eyes',
        [0.1, {}],
        [0.4, { x: 2, y: -3 }],
        [0.8, { x: -2, y: -3 }],
        [1.2, { x: -3.5 }],
        [1.6, { x: -2, y: 2 }],
        [1.9, { y: 2.5 }],
        [2.25, { y: 2.5 }],
        [2.5, { x: 3 }],
        [2.75, {}],
      ),
      poses(
        'head',
        [0.2, {}],
        [0.7, { turn: 3, y: -2 }],
        [1.3, { turn: -6 }],
        [1.9, { y: 2 }],
        [2.25, { y: 3 }],
        [2.5, { turn: 4 }],
        [2.8, {}],
      ),
      blink('eyes', 2.05),
    ),
    // So much honey: he laughs until his belly shakes.
    animation2: softly(
      2.4,
      breathe('body', 0.035, { times: 5 }),
      sway('jar', { turn: 3, y: 1 }, { times: 5 }),
      hold('head', 0.1, 2.2, { turn: -4, y: -2 }, 0.3),
      hold('leftArm', 0.1, 2.2, { turn: 14, y: -4 }, 0.3),
      show('eyes', [0, 'open'], [0.25, 'closed'], [2.05, 'open']),
      rise('heart', { at: 0.4, x: 9, height: 44 }),
      rise('heart2', { at: 0.95, x: -8, height: 50 }),
      bee(1),
    ),
    ...carried(16, 20),
  },
  {
    more: {
      heart: { on: 'body', at: [44, -168], art: k.loveHeart(12), hidden: true },
      heart2: { on: 'body', at: [-40, -176], art: k.loveHeart(10, 'pink'), hidden: true },
    },
  },
);

/**
 * The turn is made with width alone: scaleX goes from 0.1 at 0.55 to -1 at 0.68, which shows her
 * mirrored, then to -0.1 at 0.82 and back to full width at 0.95. The narrow poses hide the change
 * of side, and she is in the air meanwhile, from the dip at 0.32 to the landing at 1.1. The leaf
 * has a negative height, -46, so it sinks where the notes rise. The notes start at 0.3, 0.9 and
 * 1.7; the last is gone at 2.9, shortly after the eyes open at 2.7.
 */
const elfRig = character(
  elf,
  {
    idle: softly(3.2, standing(1.8), sway('hair', { turn: 1.4 }, { late: 0.35 }), blink('eyes', 0.9, 2.6)),
    // Hums a song.
    animation: softly(
      3.2,
      breathe('body', 0.02, { times: 2 }),
      sway('body', { turn: 1.6 }, { times: 2 }),
      sway('head', { turn: 5 }, { times: 2, late: 0.1 }),
      sway('hair', { turn: 3 }, { times: 2, late: 0.35 }),
      sway('rightArm', { turn: 7 }, { times: 4 }),
      show('eyes', [0, 'open'], [0.3, 'closed'], [2.7, 'open']),
      rise('note', { at: 0.3, x: 8, turn: 10, length: 1.3 }),
      rise('note2', { at: 0.9, x: -8, turn: 10, length: 1.3, height: 60 }),
      rise('note3', { at: 1.7, x: 10, turn: 12, length: 1.2, height: 62 }),
    ),
    // Turns round on her toes.
    animation2: softly(
      1.7,
      poses(
        'body',
        [0.1, {}, 'out'],
        [0.32, { squash: 0.08 }, 'out'],
        [0.55, { y: -16, scaleX: 0.1 }, 'linear'],
        [0.68, { y: -20, scaleX: -1 }],
        [0.82, { y: -16, scaleX: -0.1 }, 'linear'],
        [0.95, { y: -10 }, 'in'],
        [1.1, { squash: 0.09 }, 'out'],
        [1.35, { squash: -0.03 }],
        [1.6, {}],
      ),
      poses('hair', [0.3, {}], [0.6, { turn: 7 }], [0.95, { turn: -9 }], [1.3, { turn: 4 }], [1.6, {}]),
      rise('leaf', { at: 0.55, x: 12, turn: 70, height: -46, length: 1.1 }),
      blink('eyes', 1.12),
    ),
    ...carried(16, 50),
  },
  {
    more: {
      note: { at: [62, -138], art: note(30), hidden: true },
      note2: { at: [-64, -140], art: note(26, 'mint'), hidden: true },
      note3: { at: [58, -134], art: note(26, 'lime'), hidden: true },
      leaf: { at: [44, -70], art: k.leaf(24, 13, 'lime'), hidden: true },
    },
  },
);

/**
 * The spell is a chain of causes: the arm is up at 0.5, the flash comes at 0.6, the stars at 0.62,
 * and the hat leaves at 0.7. It lands at 1.4, and the head gives way under it at 1.45. Flash and
 * stars are visible exactly as long as their poses last and end at opacity 0, so they do not
 * vanish suddenly. Both hang on the left arm at the same point and go along with it. In the second
 * animation the raven's hops meet at 0.65 and end at 1.1, before it leans over three times from
 * 1.15.
 */
const warlockRig = character(
  warlock,
  {
    idle: softly(
      3.6,
      standing(1.3),
      sway('hat', { turn: 1 }, { late: 0.3 }),
      poses('raven', [1.9, {}], [2, { y: -5 }], [2.1, {}], [2.2, { y: -5 }], [2.3, {}]),
      blink('eyes', 1, 3),
    ),
    // The spell is a little stronger than he thought: his hat flies up.
    animation: softly(
      2.3,
      breathe('body'),
      poses(
        'leftArm',
        [0.1, {}],
        [0.5, { y: -12, turn: 7 }],
        [0.72, { y: 4 }, 'hold'],
        [0.74, { y: 4 }],
        [1.1, {}],
      ),
      visit('flash', 0.6, 1.5),
      poses(
        'flash',
        [0.6, { scale: 0.2 }, 'out'],
        [0.85, { scale: 1.15 }],
        [1.5, { scale: 1.3, opacity: 0 }],
      ),
      visit('stars', 0.62, 1.6),
      poses(
        'stars',
        [0.62, { scale: 0.2 }, 'out'],
        [1.05, { scale: 1, turn: 30 }],
        [1.6, { scale: 1.2, turn: 60, opacity: 0 }],
      ),
      poses(
        'hat',
        [0.7, {}, 'out'],
        [1.02, { y: -42, turn: 14 }, 'in'],
        [1.4, { y: 4, turn: -3 }],
        [1.55, { y: -2 }],
        [1.7, {}],
      ),
      poses('head', [0.6, {}], [0.78, { y: 4, turn: 4 }], [1.35, { turn: 2 }], [1.45, { y: 4 }], [1.75, {}]),
      poses('raven', [0.7, {}, 'out'], [0.95, { y: -24, turn: 8 }, 'in'], [1.25, {}]),
      glance('eyes', 0.85, 0, -3, 0.6),
      blink('eyes', 0.68, 1.5),
    ),
    // The raven tells him something.
    animation2: softly(
      2.6,
      breathe('body'),
      hop('raven', { at: 0.2, height: 20, length: 0.45 }),
      hop('raven', { at: 0.65, height: 20, length: 0.45 }),
      poses(
        'raven',
        [1.15, {}],
        [1.25, { turn: -12 }],
        [1.4, {}],
        [1.5, { turn: -12 }],
        [1.65, {}],
        [1.75, { turn: -12 }],
        [1.95, {}],
      ),
      hold('head', 0.4, 2.4, { turn: 6, x: 2 }, 0.3),
      hold('hat', 0.45, 2.45, { turn: 2 }, 0.3),
      glance('eyes', 0.4, 3.5, 0, 1.9),
      blink('eyes', 1.3, 1.9),
    ),
    ...carried(12, 20),
  },
  {
    more: {
      flash: {
        on: 'leftArm',
        at: [-62, -152],
        art: k.glow(0, 0, 62, 'mint', 0.9),
        light: true,
        hidden: true,
      },
      stars: {
        on: 'leftArm',
        at: [-62, -152],
        art: k.sparkles(42, 42, 6, 'mint', 13),
        hidden: true,
      },
    },
  },
);

/**
 * Everything in the first animation hangs on the blow at 0.66: the club is at its farthest, the
 * eyes shut, the brows start up, and the head is knocked aside at 0.72. The stars appear at 0.75
 * and have scale 0 at both ends of their visit, so they grow and shrink instead of popping. The
 * jump lasts from 0.2 to 1; the shadow is smallest at 0.6, in the middle, and the dust starts at
 * 0.78, when it is widest. The dust is drawn once for each side, at 74 and 94 left and right of
 * the middle.
 */
const trollRig = character(
  troll,
  {
    idle: softly(
      3.8,
      standing(1.2),
      sway('necklace', { turn: 1.5 }, { late: 0.3 }),
      sway('brows', { y: 1 }, { late: 0.4 }),
      blink('eyes', 1.5, 3.2),
    ),
    // Scratches his head with the club, and sees stars.
    animation: softly(
      3.2,
      breathe('body'),
      poses(
        'club',
        [0.1, {}],
        [0.5, { turn: 12 }, 'in'],
        [0.66, { turn: -38, y: -8 }, 'out'],
        [0.9, { turn: -20 }],
        [1.5, {}],
      ),
      poses('rightArm', [0.1, {}], [0.5, { turn: 6 }], [0.66, { turn: -14 }], [1.2, {}]),
      poses(
        'head',
        [0.62, {}, 'out'],
        [0.72, { turn: -10, y: 6 }],
        [1.1, { turn: 5 }],
        [1.6, { turn: -5 }],
        [2.1, { turn: 4 }],
        [2.8, {}],
      ),
      poses('brows', [0.66, {}], [0.76, { y: -6 }], [2.5, { y: -5 }], [2.8, {}]),
      show('eyes', [0, 'open'], [0.66, 'closed'], [1.2, 'open'], [1.75, 'closed'], [1.9, 'open']),
      visit('stars', 0.75, 2.6),
      poses(
        'stars',
        [0.75, { scale: 0 }, 'backOut'],
        [1.05, { scale: 1 }],
        [2.3, { scale: 1 }],
        [2.6, { scale: 0 }],
      ),
      sway('stars', { x: 15, turn: 6 }, { times: 3 }),
    ),
    // Jumps, and the ground shakes.
    animation2: softly(
      1.8,
      hop('body', { at: 0.2, height: 26, length: 0.8 }),
      poses(
        'leftArm',
        [0.2, {}],
        [0.36, { turn: -12 }],
        [0.6, { turn: 34 }],
        [0.85, { turn: -8 }],
        [1.2, {}],
      ),
      poses('rightArm', [0.2, {}], [0.36, { turn: 8 }], [0.6, { turn: -16 }], [0.85, { turn: 6 }], [1.2, {}]),
      poses('necklace', [0.4, {}], [0.62, { y: -8 }], [0.82, { y: 3 }], [1.1, {}]),
      poses('brows', [0.3, {}], [0.5, { y: -5 }], [1.2, {}]),
      poses('shadow', [0.36, {}], [0.6, { scale: 0.86 }], [0.8, { scale: 1.06 }], [1.1, {}]),
      visit('dust', 0.78, 1.5),
      poses('dust', [0.78, { scale: 0.6 }, 'out'], [1.5, { scale: 1.1, opacity: 0 }]),
      blink('eyes', 0.84),
    ),
    ...carried(40, 14),
  },
  {
    more: {
      stars: {
        on: 'head',
        at: [0, -176],
        art: [
          [-40, 4, 10],
          [0, -12, 12],
          [40, 4, 10],
        ].map(([x, y, r]) => k.at(x!, y!, k.goldStar(r!))),
        hidden: true,
      },
      dust: {
        at: [0, 0],
        art: [-1, 1].map((side) => [
          k.body(k.cloud(side * 74, -6, 17, 12, 7), 'cream', { line: 2.4 }),
          k.body(k.cloud(side * 94, -2, 10, 7, 6), 'cream', { line: 2.4 }),
        ]),
        hidden: true,
      },
    },
  },
);

/**
 * The visor has two pictures, and the swap has to fall together with a jump in its position. At
 * 0.41 it is held at y 4, and at 0.42 the shut picture comes in at -10 and bounces down; at 2.11
 * it is held at -12, and at 2.12 the open one comes in at 8. If a time in the show move changes
 * without its partner in the poses, a picture is seen in the wrong place. The head dips at 0.52
 * from the impact, and the blink at 2.3 waits until the visor is open.
 */
const knightRig = character(knight, {
  idle: softly(3.4, standing(1.2), sway('plume', { turn: 3 }, { late: 0.35 }), blink('eyes', 1.2, 2.9)),
  // His visor falls shut, and a knock on it is no help.
  animation: softly(
    3,
    breathe('body'),
    show('visor', [0, 'open'], [0.42, 'shut'], [2.12, 'open']),
    poses(
      'visor',
      [0.3, {}],
      [0.41, { y: 4 }, 'hold'],
      [0.42, { y: -10 }, 'bounce'],
      [0.75, { y: 2 }],
      [1.9, { y: 2 }, 'out'],
      [2.11, { y: -12 }, 'hold'],
      [2.12, { y: 8 }, 'out'],
      [2.28, { y: -4 }],
      [2.45, {}],
    ),
    poses(
      'head',
      [0.4, {}],
      [0.52, { y: 4 }],
      [0.75, {}],
      [1, { turn: -8 }],
      [1.3, { turn: 8 }],
      [1.6, { turn: -6 }],
      [1.9, { y: 2 }],
      [2.14, { y: -4 }],
      [2.5, {}],
    ),
    poses(
      'plume',
      [0.4, {}],
      [0.6, { turn: 10 }],
      [1, { turn: -8 }],
      [1.3, { turn: 8 }],
      [1.7, { turn: -6 }],
      [2.2, { turn: -12 }],
      [2.7, {}],
    ),
    poses('rightArm', [0.8, {}], [1.6, { turn: -14 }], [2.1, { turn: -30 }], [2.6, {}]),
    blink('eyes', 2.3),
  ),
  ...carried(12, 20),
});

/**
 * His gestures are spread over one resting movement of 10.2 instead of separate animations, so
 * they must not overlap. Hat and head move from 2.6 to 3.95. For the horn the arm is up from 6.8
 * to 8.2, and both swellings, at 6.95 and 7.5, lie within that; the notes leave at 6.95 and 7.6 to
 * go with them. The glances at 5 and 9 fill the pauses, with a blink shortly before and after
 * each. Both notes are hidden extra parts, placed near the horn by hand.
 */
const hunterRig = character(
  hunter,
  {
    ...resting(
      softly(
        10.2,
        standing(1.3, 3),
        // Lifts his hat.
        poses(
          'hat',
          [2.6, {}, 'out'],
          [2.95, { y: -20, turn: -10 }],
          [3.5, { y: -20, turn: -10 }, 'in'],
          [3.8, { y: 2 }],
          [3.95, {}],
        ),
        poses('head', [2.6, {}], [3, { turn: 5, y: 2 }], [3.5, { turn: 5, y: 2 }], [3.9, {}]),
        // Blows the horn: so far the echo is his only answer.
        poses('rightArm', [6.4, {}], [6.8, { turn: -14, y: -3 }], [8.2, { turn: -14, y: -3 }], [8.6, {}]),
        poses(
          'horn',
          [6.8, {}],
          [6.95, { scale: 1.12 }],
          [7.3, { scale: 1.02 }],
          [7.5, { scale: 1.12 }],
          [8, { scale: 1 }],
        ),
        rise('note', { at: 6.95, x: 10, turn: 10 }),
        rise('note2', { at: 7.6, x: 8, turn: 12, height: 62 }),
        glance('eyes', 5, -3, 0, 0.7),
        glance('eyes', 9, 3, 0, 0.7),
        blink('eyes', 1.2, 3.2, 4.9, 5.75, 8.9, 9.75),
      ),
    ),
    ...carried(12, 30),
  },
  {
    more: {
      note: { at: [98, -128], art: note(28, 'honey'), hidden: true },
      note2: { at: [92, -126], art: note(24, 'lemon'), hidden: true },
    },
  },
);

/**
 * He crouches until 3.2, is highest at 3.55, stays up to 4 and lands at 4.3, where he also blinks.
 * The arm waves between -44 and -20 while he is up, from 3.5 to 4, and the tail swings the other
 * way from the body, -22 against 9, as if to balance him. Later the glance at 6.8 starts together
 * with the turn of the head, right after a blink at 6.7.
 */
const centaurRig = character(centaur, {
  ...resting(
    softly(
      9.6,
      standing(1.4, 3),
      sway('tail', { turn: 7 }, { times: 4, late: 0.2 }),
      // Rears up and greets.
      poses(
        'body',
        [3, {}, 'out'],
        [3.2, { squash: 0.04 }, 'out'],
        [3.55, { turn: 9, x: 6, y: -9 }],
        [4, { turn: 7, x: 5, y: -7 }, 'in'],
        [4.3, { squash: 0.05 }, 'out'],
        [4.6, {}],
      ),
      poses(
        'rightArm',
        [3.1, {}],
        [3.5, { turn: -44 }],
        [3.75, { turn: -20 }],
        [4, { turn: -44 }],
        [4.5, {}],
      ),
      poses('tail', [3, {}], [3.5, { turn: -22 }], [4.3, { turn: 12 }], [4.8, {}]),
      glance('eyes', 6.8, 3, 0, 1),
      poses('head', [6.8, {}], [7.05, { turn: 6 }], [7.7, { turn: 6 }], [8, {}]),
      blink('eyes', 1.1, 4.3, 6.7, 7.75),
    ),
  ),
  ...carried(10, 40),
});

/**
 * Body, head and eyes are found by name: father leads to fatherHead and fatherEyes. The head
 * follows its body by 0.15, so for the child, with 0.45, it starts at 0.6. The times to blink are
 * given for each gnome, so that the three do not blink at once.
 */
const gnome = (name: string, late: number, ...blinks: number[]): Moves => [
  breathe(name, 0.02, { times: 3, late }),
  sway(`${name}Head`, { turn: 2 }, { times: 3, late: late + 0.15 }),
  blink(`${name}Eyes`, ...blinks),
];
/**
 * These are names of parts and the beginnings of others, such as motherHead. The order counts too:
 * it decides who nods first and who lags behind in flight and in the fall.
 */
const GNOMES = ['father', 'mother', 'child'];
/**
 * The child's jumps are 0.6 apart and 0.58 long, so it just touches the ground between them. The
 * parents look on from about 2.5 to 4.4, which covers all three. The nods start at 6.6, 6.9 and
 * 7.2, each lasting 0.6. In the fall the gnomes land at 0.12, 0.2 and 0.28, and the child is at
 * rest at 0.71, just within the length of 0.75. In flight the eyes never go back to normal size
 * but stay between 1.12 and 1.16.
 */
const gnomesRig = character(gnomes, {
  ...resting(
    softly(
      9.6,
      gnome('father', 0, 1.4, 5.2, 8.1),
      gnome('mother', 0.2, 0.8, 4.4, 7),
      gnome('child', 0.45, 2, 6, 8.6),
      // The child jumps for joy, and the parents look on.
      [2.4, 3, 3.6].map((at) => hop('child', { at, height: 20, length: 0.58 })),
      glance('fatherEyes', 2.5, 2.5, 2, 1.8),
      glance('motherEyes', 2.6, -2.5, 2, 1.7),
      hold('fatherHead', 2.5, 4.4, { turn: 4 }, 0.3),
      hold('motherHead', 2.6, 4.4, { turn: -4 }, 0.3),
      // Then one after the other nods.
      GNOMES.map((name, index) =>
        poses(
          `${name}Head`,
          [6.6 + index * 0.3, {}],
          [6.8 + index * 0.3, { y: 4 }],
          [7 + index * 0.3, { y: -2 }],
          [7.2 + index * 0.3, {}],
        ),
      ),
    ),
  ),
  fly: softly(
    0.6,
    GNOMES.map((name, index) => [
      sway(name, { turn: 5 }, { late: index * 0.3 }),
      float(name, 8, { late: index * 0.3 }),
      swing(`${name}Eyes`, { scale: 1.12 }, { scale: 1.16 }),
    ]),
  ),
  fall: softly(
    0.75,
    GNOMES.map((name, index) =>
      poses(
        name,
        [0, { y: -12 }, 'in'],
        [0.12 + index * 0.08, { squash: 0.14 }, 'out'],
        [0.3 + index * 0.08, { squash: -0.04 }],
        [0.55 + index * 0.08, {}],
      ),
    ),
  ),
});

/**
 * Resting, most parts sway three times with growing delays, so the wave seems to run from the
 * water through the board into the body; the body leans against the board, -2.6 to 2.2. The
 * glasses are down from 3.25 to 5.6, and no blink is set in that time: the next comes at 6.1, once
 * they are up again. The fin greets at 3.5, when they sit. In the fall the shock travels as well:
 * the wave is squashed at 0.14, the body at 0.22, and the foam spreads at 0.24.
 */
const sharkRig = character(
  shark,
  {
    ...resting(
      softly(
        8.4,
        sway('wave', { y: 2.5, turn: 1.2 }, { times: 3 }),
        sway('foam', { x: 4 }, { times: 3, late: 0.25 }),
        sway('board', { turn: 2.2 }, { times: 3, late: 0.12 }),
        sway('body', { turn: -2.6 }, { times: 3, late: 0.2 }),
        breathe('body', 0.02, { times: 3 }),
        sway('leftFin', { turn: 9 }, { times: 3, late: 0.15 }),
        sway('rightFin', { turn: 9 }, { times: 3, late: 0.3 }),
        sway('tail', { turn: 4 }, { times: 3, late: 0.35 }),
        // Now he is cool.
        poses(
          'glasses',
          [3, {}, 'in'],
          [3.25, { y: 27 }, 'out'],
          [3.35, { y: 24 }],
          [3.45, { y: 26 }],
          [5.6, { y: 26 }, 'out'],
          [5.85, { y: -5 }],
          [6, {}],
        ),
        poses('rightFin', [3.5, {}], [3.8, { turn: -16 }], [4, { turn: 6 }], [4.2, { turn: -16 }], [4.6, {}]),
        blink('eyes', 1.3, 6.1, 7.4),
      ),
    ),
    fly: softly(
      0.6,
      sway('body', { turn: -4 }),
      sway('board', { turn: 3 }, { late: 0.2 }),
      swing('leftFin', { turn: 20 }, { turn: 44 }),
      swing('rightFin', { turn: -10 }, { turn: 14 }),
      pulse('eyes', 0.1),
    ),
    fall: softly(
      0.7,
      poses(
        'wave',
        [0, { y: -10 }, 'in'],
        [0.14, { squash: 0.1 }, 'out'],
        [0.36, { squash: -0.04 }],
        [0.7, {}],
      ),
      poses('body', [0.1, {}], [0.22, { squash: 0.1 }], [0.45, { squash: -0.03 }], [0.7, {}]),
      poses('foam', [0.1, {}], [0.24, { scale: 1.08 }], [0.7, {}]),
    ),
  },
  { scale: 0.9 },
);

/**
 * The number is the key under which a rig is handed over, in a separate call for each hero, so
 * several can share 11 without getting in each other's way.
 */
export const sets = [
  unitSkeletons('dwarf', { 2: dwarfRig }),
  unitSkeletons('king', { 4: kingRig }),
  unitSkeletons('bear', { 7: bearRig }),
  unitSkeletons('elf', { 7: elfRig }),
  unitSkeletons('warlock', { 8: warlockRig }),
  unitSkeletons('troll', { 9: trollRig }),
  unitSkeletons('knight', { 11: knightRig }),
  unitSkeletons('hunter', { 11: hunterRig }),
  unitSkeletons('centaur', { 10: centaurRig }),
  unitSkeletons('gnomes', { 11: gnomesRig }),
  unitSkeletons('shark', { 11: sharkRig }),
];
