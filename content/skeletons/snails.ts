/*
 * Builds the race of the snails: the sea floor with its tracks, a single racing snail, and an
 * icon. The tracks, frame and water are one still picture, while the weeds, star, fish and bubbles
 * are parts of their own because they move. The racers are not in the course; the snail is a
 * separate skeleton whose skins change just the shell. The lane constants place the beds, the
 * ripples and the finishing line together, so changing one shifts several drawings.
 */
import { downwards } from '../drawings/interface.ts';
import * as k from '../drawings/kit.ts';
import { hop, poses, rise, sway, swing } from './moves.ts';
import { type Moves, movement, type Part, type Rig, type SkeletonSet } from './rig.ts';

/**
 * The lanes are centred on y = 62, the first at 62 - 2.5 * 166 = -353 and the last at 477.
 */
const LANES = 6;
/**
 * Distance from lane to lane. A bed is 118 high, which leaves 48 between neighbours; the dark
 * shape under it shows 10 of that at the lower edge.
 */
const STEP = 166;
const START = -330;
/**
 * Middle of the finishing line, which is 28 wide and so runs from 482 to 510.
 */
const FINISH = 496;

/** A bed of sand between stones, with the line at its end. */
const track = (y: number, index: number): k.Art => {
  // The bed starts at -346 and is 496 + 330 + 74 = 900 wide, so it ends at 554, some way behind
  // the finishing line.
  const [left, width] = [START - 16, FINISH - START + 74];
  // The order matters, as later shapes cover earlier ones: the last ripple reaches 486, and the
  // strip of the finishing line hides its tip from 482 on. The dots look scattered but come out
  // the same on each build. Multiplying and taking the remainder spreads them, and `index` shifts
  // them sideways per lane: mark 9 in lane 1 lies (873 + 61) % 800 = 134 right of the first dot's
  // base. Their heights stay between y - 44 and y + 43. The dark squares alternate between the two
  // halves of the strip, which makes the chequers.
  return [
    k.flat(k.rect(left + 6, y - 50, width, 120, 44), 'sea', 'dark', 0.35),
    k.body(k.rect(left, y - 58, width, 118, 42), index % 2 ? 'sand' : 'straw', {
      line: 4.5,
      depth: 7,
      on: [
        k.times(8, (mark) =>
          k.stroke(
            k.path(`M${START + mark * 104} ${y + 26 - (mark % 3) * 26}q22 -12 44 0t44 0`),
            'clay',
            5,
            'light',
            0.5,
          ),
        ),
        k.times(12, (mark) =>
          k.flat(
            k.circle(START + 20 + ((mark * 97 + index * 61) % 800), y - 44 + ((mark * 37) % 88), 3.4),
            'clay',
            'base',
            0.45,
          ),
        ),
        k.flat(k.rect(FINISH - 14, y - 60, 28, 124), 'milk'),
        k.times(9, (mark) =>
          k.flat(k.rect(mark % 2 ? FINISH : FINISH - 14, y - 60 + mark * 14, 14, 14), 'ink'),
        ),
      ],
    }),
  ];
};

/**
 * The bubbles start left and right of the beds, which span -346 to 554. Each rises for 1.9
 * seconds, so the last ends at 5.9, just before the movement of 6 seconds does; a later start
 * would be cut off.
 */
const BUBBLES = [
  { x: -560, y: 480, at: 0.2 },
  { x: 556, y: 420, at: 1.6 },
  { x: -588, y: 120, at: 2.9 },
  { x: 570, y: 40, at: 4 },
];

/** The bottom of the sea, with a track for each snail. */
const course: Rig = {
  size: [1420, 1240],
  parts: {
    sea: {
      art: [
        k.body(k.rect(-632, -588, 1244, 1200, 66), 'wood', { line: 7, depth: 12 }),
        k.body(k.rect(-606, -562, 1192, 1148, 46), 'gold', { line: 5, depth: 5 }),
        k.clip(k.rect(-596, -552, 1172, 1128, 38), [
          downwards(
            k.rect(-596, -552, 1172, 1128),
            ['water', 'light', 0],
            ['water', 'base', 0.25],
            ['sea', 'base', 1],
          ),
          // Light falls in from above.
          [-420, -120, 210].map((x, index) =>
            k.flat(
              k.poly([
                [x, -560],
                [x + 90 + index * 20, -560],
                [x + 330, 580],
                [x + 110, 580],
              ]),
              'milk',
              'shine',
              0.13,
            ),
          ),
          k.flat(k.path('M-600 520C-420 470 -300 540 -100 520C120 500 260 560 580 500V600H-600Z'), 'sand'),
        ]),
        k.stroke(k.rect(-596, -552, 1172, 1128, 38), 'sea', 5),
        k.times(LANES, (lane) => track(62 + (lane - (LANES - 1) / 2) * STEP, lane)),
      ],
    },
    ribbon: {
      art: [
        ([-1, 1] as const).map((side) =>
          k.body(
            k.poly(
              [
                [20 + side * 310, -582],
                [20 + side * 424, -582],
                [20 + side * 396, -532],
                [20 + side * 424, -482],
                [20 + side * 310, -482],
              ],
              6,
            ),
            k.shade('coral', -0.2),
            { line: 5 },
          ),
        ),
        k.body(k.rect(-330, -612, 700, 122, 24), 'coral', { line: 6, depth: 8 }),
        k.stroke(k.line([-322, -594], [362, -594]), 'gold', 6, 'base'),
        k.stroke(k.line([-322, -509], [362, -509]), 'gold', 6, 'base'),
      ],
    },
    // Beside the last racer's name.
    coral: { at: [-660, 606], art: [k.at(26, 0, k.coral(48, 'berry')), k.coral(96, 'pink')] },
    coral2: { at: [600, 608], art: [k.at(-40, 0, k.coral(84, 'honey')), k.coral(118, 'violet')] },
    weed: { at: [-396, 616], art: k.leaves(5, 66, 80, 'teal') },
    weed2: { at: [486, 616], art: k.leaves(5, 66, 80, 'pine') },
    star: { at: [-634, 66], art: k.starfish(58, 'flame'), turn: -16 },
    fish: { at: [530, -470], art: k.at(0, 0, k.reefFish(96, 'flame'), { flip: true }) },
    ...Object.fromEntries(
      BUBBLES.map(({ x, y }, index): [string, Part] => [
        `bubble${index}`,
        { at: [x, y], art: k.airBubble(12 + (index % 3) * 4), hidden: true },
      ]),
    ),
  },
  animations: {
    animation: movement(
      6,
      sway('weed', { turn: 6 }, { times: 2 }),
      sway('weed2', { turn: -6 }, { times: 2, late: 0.2 }),
      sway('star', { turn: 5 }, { times: 2 }),
      swing('fish', { x: 0, y: 0 }, { x: -34, y: 12 }, { times: 1 }),
      sway('fish', { turn: 3 }, { times: 4 }),
      BUBBLES.map(({ at }, index): Moves => rise(`bubble${index}`, { at, length: 1.9, height: 190, x: 10 })),
    ),
  },
};

/**
 * Drawn around (0, 0), so that the same shell fits the moving snail, where the part's joint places
 * it, and the icon, which shifts it by hand.
 */
const shell = (paint: k.Paint, band: k.Paint): k.Art => k.at(0, 0, k.snailShell(40, paint, band));

/** Stretches, and pulls itself along. */
const snail: Rig = {
  size: [150, 110],
  parts: {
    body: { at: [0, 44], art: k.snailBody('lime') },
    shell: { on: 'body', at: [-12, 0], art: shell('red', 'rose') },
  },
  skins: { blue: { shell: shell('blue', 'sky') }, red: { shell: shell('red', 'rose') } },
  animations: {
    animation: movement(
      1.2,
      poses('body', [0, {}], [0.6, { squash: 0.14, x: 5 }], [1.2, {}]),
      sway('shell', { turn: 5 }),
    ),
  },
};

/**
 * Nothing moves by itself here, so body and shell are one picture. The shift of (-12, -44) repeats
 * the snail's own joints: the shell at [-12, 0] less the body at [0, 44]. Move one and the other
 * has to follow.
 */
const icon: Rig = {
  size: [150, 150],
  parts: {
    snail: {
      at: [0, 52],
      art: [k.snailBody('lime'), k.at(-12, -44, shell('blue', 'sky'))],
    },
  },
  animations: { animation: movement(2, hop('snail', { height: 12, length: 0.6 })) },
};

export const sets: SkeletonSet[] = [
  { bundle: 'snail_feast', skeletons: { snail_window: course, snail_animation: snail } },
  { bundle: 'sidebar', skeletons: { snail_feast_icon_json: icon } },
];
