/*
 * Joins drawings of winter figures and buildings to timed moves and exports the result as one list
 * of unit skeletons. Figures get a rig of their own first, which the list then files under a unit
 * name; generators, shop, house and factory are made inside the list from a name and their moves.
 * Moves find their part by its string name, so renaming a part in a drawing means renaming it
 * here. Times count from the start of a loop or movement, whose length comes first in softly and
 * movement. Tracks that end on an empty pose bring the part back to rest before the repeat.
 */
import { deer } from '../../drawings/units/xmas/deer.ts';
import { elf } from '../../drawings/units/xmas/elf.ts';
import {
  gnome,
  gnomeStill,
  lumberjack,
  mailPlane,
  sets as visitors,
} from '../../drawings/units/xmas/guests.ts';
import { hunter } from '../../drawings/units/xmas/hunter.ts';
import { cookie, santa, singers } from '../../drawings/units/xmas/santa.ts';
import { snowman } from '../../drawings/units/xmas/snowman.ts';
import { sets as works } from '../../drawings/units/xmas/works.ts';
import { penguin, yeti } from '../../drawings/units/xmas/yeti.ts';
import { blink, breathe, glance, hop, popIn, poses, sway, swing } from '../moves.ts';
import { carried, guest, hold, resting, standing } from '../parts/hero.ts';
import { placesOf } from '../parts/places.ts';
import { smoking, striking } from '../parts/things.ts';
import { alive, character, unitSkeletons } from '../parts/unit.ts';
import { type Moves, movement, type Rig, softly } from '../rig.ts';

/**
 * Both drawing files export their list as sets, hence the two aliases. The lists are joined before
 * the call because living and machine are later given just a name and moves, without a drawing.
 */
const { living, machine } = placesOf([...works, ...visitors]);

/**
 * Shared by the gnome and the lumberjack. The first hop runs from 0.15 to 0.7 and the second from
 * 0.8 to 1.25, lower and shorter, so the feet are down for a moment in between. Both guests blink
 * at 0.7, right in that pause.
 */
const jump: Moves = [
  hop('body', { at: 0.15, height: 24, length: 0.55 }),
  hop('body', { at: 0.8, height: 14, length: 0.45 }),
];

/**
 * The hop runs from 3.6 to 4.1, between the blinks at 3.4 and 5.2 and well inside the loop of 6.
 */
const cookieRig = character(cookie, {
  ...resting(
    softly(
      6,
      standing(2, 3),
      sway('leftArm', { turn: 12 }, { times: 4 }),
      hop('body', { at: 3.6, height: 16, length: 0.5 }),
      blink('eyes', 1.2, 3.4, 5.2),
    ),
  ),
  ...carried(-20, 50),
});
/**
 * Each of the four start times gives two poses 0.15 apart, so the body shakes at 2.2, 2.35, 2.5,
 * 2.65 and so on up to 3.25. Starts lie 0.3 apart, which keeps the times rising; a pair longer
 * than that would run into the next one. The head is held from 2 to 3.6, exactly as long as the
 * laugh. The const assertions keep the pairs typed as tuples, not as loose arrays.
 */
const santaRig = character(santa, {
  ...resting(
    softly(
      7,
      standing(1.6, 3),
      // He has to laugh.
      poses(
        'body',
        [2, {}],
        ...[2.2, 2.5, 2.8, 3.1].flatMap((at) => [
          [at, { squash: -0.03, y: -2 }] as const,
          [at + 0.15, { squash: 0.02 }] as const,
        ]),
        [3.6, {}],
      ),
      hold('head', 2, 3.6, { turn: -6, y: -3 }, 0.3),
      sway('sack', { turn: 1.4 }, { times: 3, late: 0.2 }),
      blink('eyes', 1, 2.4, 5.4),
    ),
  ),
  ...carried(-14, -8),
});
/**
 * Here fly and fall are written out where most figures spread carried, because body, head and hat
 * move apart from each other. In the fall the body is squashed at 0.12, while the head comes down
 * from higher up and sinks to 5 only at 0.24, so it seems to land on the body. At rest the hat has
 * two moves: a steady sway, and a lift between 4 and 5.
 */
const snowmanRig = character(snowman, {
  ...resting(
    softly(
      7,
      breathe('body', 0.014, { times: 3 }),
      sway('head', { turn: 3 }, { times: 2, late: 0.1 }),
      sway('leftArm', { turn: 9 }, { times: 3 }),
      sway('hat', { turn: 2 }, { times: 2, late: 0.3 }),
      poses('hat', [4, {}], [4.3, { y: -18, turn: -8 }], [4.7, { y: -16, turn: 6 }], [5, {}]),
      blink('eyes', 1.2, 3.6, 6),
    ),
  ),
  fly: softly(
    0.6,
    sway('body', { turn: 4 }),
    sway('head', { turn: 7 }, { late: 0.3 }),
    sway('hat', { turn: 7 }, { late: 0.2 }),
  ),
  fall: softly(
    0.6,
    poses(
      'body',
      [0, { y: -12 }, 'in'],
      [0.12, { squash: 0.14 }, 'out'],
      [0.3, { squash: -0.04 }],
      [0.6, {}],
    ),
    poses('head', [0, { y: -16 }, 'in'], [0.24, { y: 5 }, 'out'], [0.44, {}]),
  ),
});
/**
 * The neck goes down between 2.4 and 3, stays low with a slight turn from -24 to -20 until 4, and
 * is up again at 4.6. In the fall the blink at 0.14 meets the strongest squash of the body, so the
 * two times belong together.
 */
const deerRig = character(deer, {
  ...resting(
    softly(
      7,
      breathe('body', 0.012, { times: 3 }),
      sway('neck', { turn: 2.4 }, { times: 3, late: 0.1 }),
      // Is there anything under the snow?
      poses('neck', [2.4, {}], [3, { turn: -24, y: 8 }], [4, { turn: -20, y: 8 }], [4.6, {}]),
      blink('eyes', 1.2, 3.4, 5.6),
    ),
  ),
  fly: softly(0.7, sway('body', { turn: 4 }), sway('neck', { turn: 5 }, { late: 0.2 })),
  fall: softly(
    0.55,
    poses(
      'body',
      [0, { y: -12 }, 'in'],
      [0.14, { squash: 0.08 }, 'out'],
      [0.3, { squash: -0.03 }],
      [0.55, {}],
    ),
    blink('eyes', 0.14),
  ),
});
/**
 * Arm and head are held over the same span, 2.2 to 4, so that they read as one gesture. The blink
 * at 4.4 waits until it is over.
 */
const yetiRig = character(yeti, {
  ...resting(
    softly(
      7,
      standing(1.6, 3),
      sway('scarf', { turn: 1.6 }, { times: 3, late: 0.3 }),
      hold('rightArm', 2.2, 4, { turn: -30, y: -4 }, 0.35),
      hold('head', 2.2, 4, { turn: 6 }, 0.4),
      blink('eyes', 1.2, 4.4, 6),
    ),
  ),
  ...carried(40, 40),
});
/**
 * The arm swings to and fro three times: from 1.8, 2.4 and 3 come the poses at 2 and 2.2, 2.6 and
 * 2.8, 3.2 and 3.4. It is back at rest at 3.8, just before the eyes glance at 4.
 */
const elfRig = character(elf, {
  ...resting(
    softly(
      6,
      standing(2, 3),
      sway('cap', { turn: 2 }, { times: 3, late: 0.3 }),
      poses(
        'rightArm',
        [1.6, {}],
        ...[1.8, 2.4, 3].flatMap((at) => [
          [at + 0.2, { turn: -24 }] as const,
          [at + 0.4, { turn: 16 }] as const,
        ]),
        [3.8, {}],
      ),
      glance('eyes', 4, -4, 2, 1),
      blink('eyes', 1.2, 3.6, 5.4),
    ),
  ),
  ...carried(-20, -20),
});
/**
 * Arm and head share the span from 1.4 to 3.2. The fox hops at 4, after the arm has come down, so
 * the two gestures follow one another.
 */
const hunterRig = character(hunter, {
  ...resting(
    softly(
      7,
      standing(2, 3),
      sway('hat', { turn: 1 }, { times: 3, late: 0.3 }),
      hold('leftArm', 1.4, 3.2, { turn: 54, y: -4 }, 0.35),
      hold('head', 1.4, 3.2, { turn: -6 }, 0.4),
      hop('fox', { at: 4, height: 18, length: 0.5 }),
      blink('eyes', 1, 3.4, 5.6),
    ),
  ),
  ...carried(-20, 20),
});
/**
 * He waddles, so there is no standing here: body and head turn against each other, 3 against -2,
 * which keeps the head nearly upright. The arms mirror each other and swing six times to the
 * body's three.
 */
const penguinRig = character(penguin, {
  ...resting(
    softly(
      6,
      sway('body', { turn: 3 }, { times: 3 }),
      sway('head', { turn: -2 }, { times: 3 }),
      sway('leftArm', { turn: 10 }, { times: 6 }),
      sway('rightArm', { turn: -10 }, { times: 6 }),
      sway('mantle', { turn: 1.4 }, { times: 3, late: 0.3 }),
      blink('eyes', 1.2, 3.4, 5.2),
    ),
  ),
  ...carried(50, 50),
});
/**
 * The index delays each singer's sway by 0, 0.1 and 0.2, so they rock one after the other, while
 * they breathe together. The names in the array are parts of the drawing.
 */
const singersRig = character(singers, {
  ...resting(
    softly(
      4,
      ['bear', 'rabbit', 'fox'].map(
        (part, index): Moves => [
          sway(part, { turn: 3 }, { times: 2, late: index * 0.1 }),
          breathe(part, 0.02, { times: 4 }),
        ],
      ),
      sway('star', { turn: 4 }, { times: 2 }),
    ),
  ),
});

/**
 * Size and origin come after the spread, so they replace those of the character with the ones from
 * the still drawing. That drawing must have a foot: without it, loading this module would throw.
 * In showup the hop starts at 0.4 and lasts 0.5, which fills the movement of 0.9 exactly.
 */
const gnomeRig: Rig = {
  ...character(gnome, {
    ...guest(
      softly(
        6,
        standing(2, 3),
        sway('hat', { turn: 1.6 }, { times: 3, late: 0.3 }),
        poses(
          'rightArm',
          [2, {}],
          [2.3, { turn: -20 }],
          [2.6, { turn: 12 }],
          [2.9, { turn: -20 }],
          [3.2, {}],
        ),
        blink('eyes', 1.2, 3.6, 5.2),
      ),
      [
        breathe('body', 0.02),
        swing('eyes', { scale: 1.06 }, { scale: 1.14 }, { times: 2 }),
        hold('head', 0.2, 2.2, { turn: 5, y: -2 }, 0.3),
      ],
      [jump, hold('rightArm', 0.1, 1.6, { turn: -30, y: -6 }, 0.25), blink('eyes', 0.7, 1.3)],
    ),
    showup: movement(0.9, popIn('body'), hop('body', { at: 0.4, height: 20, length: 0.5 })),
    ...carried(40, -20),
  }),
  size: [gnomeStill.width, gnomeStill.height],
  origin: [gnomeStill.foot!.x, gnomeStill.foot!.y],
};
/**
 * The right arm takes 0.5 to rise and 0.2 to come down, which gives the blow its weight; the body
 * leans from 2.5 to 3.7 around it. The left arm belongs to the other two lists, where it turns by
 * 40 and by 110.
 */
const lumberjackRig = character(lumberjack, {
  ...guest(
    softly(
      7,
      standing(1.6, 3),
      sway('hat', { turn: 1 }, { times: 3, late: 0.3 }),
      poses('rightArm', [2.4, {}], [2.9, { turn: -30, y: -6 }, 'in'], [3.1, { turn: 26 }, 'out'], [3.7, {}]),
      hold('body', 2.5, 3.7, { turn: 3 }, 0.25),
      blink('eyes', 1.2, 4.2, 6),
    ),
    [
      breathe('body', 0.02),
      swing('eyes', { scale: 1.06 }, { scale: 1.14 }, { times: 2 }),
      hold('leftArm', 0.1, 2.3, { turn: 40, y: -4 }, 0.3),
    ],
    [jump, hold('leftArm', 0.1, 1.6, { turn: 110 }, 0.25), blink('eyes', 0.7, 1.3)],
  ),
  ...carried(40, -20),
});

/** Blocks come along on the belt, one after the other. */
const belt = (part: string): Moves =>
  poses(
    part,
    [0, {}, 'linear'],
    [2.6, { x: 34, y: 20 }, 'hold'],
    [2.62, { x: -8, y: -5, opacity: 0 }, 'linear'],
    [3.2, { opacity: 1 }],
    [6, {}],
  );

/**
 * Number keys are stages; the gnome has one rig object for stages 1 to 5, so a change to it shows
 * in all five. Wheels turn linearly by whole rounds, 360 or 1080 in 6, to meet their own start
 * when the loop repeats. The plane's idle_fog has the same three swings in 12 as idle has in 6, so
 * it runs at half the pace. In the factory one gift hops from 0.2 to 0.7, the other from 1.2 to
 * 1.7, by turns within the working loop of 2.4.
 */
export const sets = [
  unitSkeletons('xmcookie', { 2: cookieRig }),
  unitSkeletons('xmsanta', { 4: santaRig }),
  unitSkeletons('xmsnowman', { 6: snowmanRig }),
  unitSkeletons('xmdeer', { 7: deerRig }),
  unitSkeletons('xmyeti', { 8: yetiRig }),
  unitSkeletons('xmelf', { 11: elfRig }),
  unitSkeletons('xmhunter', { 12: hunterRig }),
  unitSkeletons('xmpenguin', { 4: penguinRig }),
  unitSkeletons('xmpack', { 1: singersRig }),
  unitSkeletons('xmgnome', Object.fromEntries([1, 2, 3, 4, 5].map((stage) => [stage, gnomeRig]))),
  unitSkeletons('xmlamberjack', { 1: lumberjackRig }),
  unitSkeletons('xmplane', {
    5: alive(mailPlane, {
      idle: softly(6, swing('propeller', {}, { scaleY: 0.94 }, { times: 3 })),
      idle_fog: softly(12, swing('propeller', {}, { scaleY: 0.94 }, { times: 3 })),
      // The engine starts.
      showup: movement(2, swing('propeller', {}, { scaleY: 0.1 }, { times: 9 })),
    }),
  }),
  living(
    'xmrudolf',
    [breathe('deer', 0.012, { times: 3 }), hop('deer', { at: 3, height: 8, length: 0.4 })],
    [
      breathe('deer', 0.012, { times: 3 }),
      hop('deer', { at: 3, height: 8, length: 0.4 }),
      sway('sleigh', { turn: 0.6 }, { times: 2 }),
    ],
  ),
  living('xmtoygenerator', [sway('horse', { turn: 9 }, { times: 4 })]),
  living('xmsocksgenerator', [poses('wheel', [0, {}, 'linear'], [6, { turn: 360 }])]),
  living('xmcandygenerator', [smoking, sway('spoon', { turn: 14 }, { times: 4 })]),
  living('xmsledgenerator', [
    striking('hammer', { turn: -34, y: -8 }),
    sway('sleigh', { turn: 0.8 }, { times: 4 }),
  ]),
  living('xmcastlegenerator', [
    sway('barrel', { turn: 3 }, { times: 2 }),
    poses(
      'snow',
      [0, { scale: 0.4, x: -34, y: 14, opacity: 0 }, 'out'],
      [0.5, { opacity: 1 }],
      [2.4, { x: 22, y: 4, scale: 1.1, opacity: 0 }, 'hold'],
      [6, { opacity: 0 }],
    ),
  ]),
  living('xmbreadgenerator', [smoking, hop('bread', { at: 2, height: 8, length: 0.4 })]),
  living('xmigloogenerator', [poses('wheel', [0, {}, 'linear'], [6, { turn: 1080 }]), belt('block')]),
  living('xmshop', [sway('awning', { turn: 0.4 }, { times: 2 })]),
  living('xmhouse', [smoking], [smoking], [smoking]),
  machine('xmfactory', {
    idle: softly(6, smoking, poses('wheel', [0, {}, 'linear'], [6, { turn: 90 }])),
    work: softly(
      2.4,
      smoking,
      poses('wheel', [0, {}, 'linear'], [2.4, { turn: 360 }]),
      poses('wheel2', [0, {}, 'linear'], [2.4, { turn: -540 }]),
      hop('gift', { at: 0.2, height: 14, length: 0.5 }),
      hop('gift2', { at: 1.2, height: 14, length: 0.5 }),
    ),
  }),
];
