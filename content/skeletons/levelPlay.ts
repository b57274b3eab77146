/*
 * Builds the rigs that accompany playing a level: shouts, a cup, a lantern for streaks, prizes,
 * losing scenes and helpers such as the arrow and the eye. Several rigs are generated: burst makes
 * one movement per shout, the lantern makes an idle and an exit for each streak, and prize wraps
 * any drawing in the same three animations. Generated parts and moves meet only through names like
 * star0 or flame0, so both sides must count alike. STARS serves two rigs, the exclamations and the
 * boosters' stars.
 */
import * as k from '../drawings/kit.ts';
import { fadeOut, float, hop, popIn, poses, pulse, spin, sway } from './moves.ts';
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
      // Seven stars share the full circle, about 51 degrees apart, beginning at the right.
      const angle = (2 * Math.PI * index) / STARS;
      // Height is flattened to 0.4 of the width because the rig is 900 by 400. The widest reach,
      // 420, then stays within 168 above or below the middle, where a true circle would leave the
      // picture.
      const [x, y] = [Math.cos(angle) * reach, Math.sin(angle) * reach * 0.4];
      // The fade starts at 0.7 and ends at 1.1, exactly when the star reaches its far point, so it
      // vanishes while still flying.
      return [
        poses(`star${index}`, [0, { scale: 0.2, opacity: 0 }, 'out'], [0.1, {}], [1.1, { x, y, turn: 200 }]),
        fadeOut(`star${index}`, { at: 0.7, length: 0.4 }),
      ];
    }),
  );

/**
 * Keys become animation names. A negative turn spins the light the other way, and reach is the
 * horizontal distance of the stars: 200 for 5_moves_left sends them at most 80 up or down. The
 * spread groups merge into the same flat record.
 */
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

/**
 * All shouts share one light and the same seven stars, and differ just in turn and reach. No words
 * are drawn here. Odd stars are lemon and even ones gold, which gives three and four.
 */
const exclamations: Rig = {
  size: [900, 400],
  parts: {
    light: { art: k.rays(120, 14, 'lemon', 0.6), scale: 2, light: true },
    ...Object.fromEntries(
      Array.from({ length: STARS }, (_, index) => [
        `star${index}`,
        { art: k.goldStar(26, index % 2 ? 'lemon' : 'gold') },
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

/**
 * Horizontal places of the flames inside the glass, which spans -52 to 52. The streaks 0 to 3 and
 * the exit's (index - 1) * 120 count on there being three; another flame needs changes in both.
 */
const FLAMES = [-26, 0, 26];
/**
 * Parts and animations both take their names from here, so they cannot drift apart.
 */
const names = FLAMES.map((_, index) => `flame${index}`);

/** A flame for each level in a row. They fly out to the boosters that they pay for. */
const lantern: Rig = {
  size: [220, 280],
  parts: {
    light: { art: k.glow(0, 0, 100, 'lemon', 0.7), light: true },
    body: {
      art: [
        k.stroke(k.circle(0, -84, 26, 30), 'iron', 9),
        k.body(k.rect(-60, -66, 120, 24, 10), 'copper', { line: 5 }),
        k.body(k.rect(-52, -44, 104, 108, 16), 'ice', { line: 5, gloss: true }),
        k.body(k.rect(-66, 60, 132, 26, 11), 'copper', { line: 5 }),
      ],
    },
    ...Object.fromEntries(names.map((name, index) => [name, { at: [FLAMES[index]!, 48], art: k.flame(62) }])),
  },
  animations: Object.fromEntries(
    [0, 1, 2, 3].flatMap((streak) => {
      // Flames light up from the left: a streak of 2 lights flame0 and flame1 and leaves flame2
      // dark.
      const lit = names.slice(0, streak);
      // Two equal poses hold the flame invisible. Without them an unlit flame would simply be
      // drawn, since the parts are not hidden.
      const dark = names.slice(streak).map((name) => poses(name, [0, { opacity: 0 }], [1.6, { opacity: 0 }]));
      // Streak 0 has nothing burning, so the glow is held at zero opacity instead of pulsing.
      const light = streak
        ? pulse('light', 0.06)
        : poses('light', [0, { opacity: 0 }], [1.6, { opacity: 0 }]);
      // Two name and movement pairs come back per streak; flatMap removes one level, so
      // fromEntries receives eight pairs from idle_0 to out_3. On the way out the lit flames head
      // for x offsets -120, 0 and 120 and drop by 190, fading from 0.55 until the end at 0.8.
      return [
        [
          `idle_${streak}`,
          softly(
            1.6,
            light,
            dark,
            lit.map((name) => pulse(name, 0.08, { times: 2 })),
          ),
        ],
        [
          `out_${streak}`,
          movement(
            0.8,
            dark,
            lit.map((name, index) => [
              poses(name, [0, {}, 'in'], [0.8, { x: (index - 1) * 120, y: 190, scale: 0.6 }]),
              fadeOut(name, { at: 0.55, length: 0.25 }),
            ]),
          ),
        ],
      ];
    }),
  ),
};

/**
 * The part has no position of its own, so a drawing that is not centred must bring its own shift,
 * as the spade does with 46.
 */
const prize = (art: k.Art): Rig => ({
  size: [130, 130],
  parts: { thing: { art } },
  animations: {
    open: movement(0.5, popIn('thing')),
    idle: softly(2, float('thing', 5)),
    animation: movement(1.4, hop('thing', { height: 20 })),
  },
});

/**
 * Its entrance is named showUp where prize says open, so the two rigs cannot be played by the same
 * name.
 */
const gift: Rig = {
  size: [120, 120],
  parts: { gift: { at: [0, 44], art: k.gift(0.5, 'violet') } },
  animations: { showUp: movement(0.5, popIn('gift')), idle: softly(2, hop('gift', { at: 1, height: 12 })) },
};

/** A cloud that rains on a flower, until it smiles again. */
const lost: Rig = {
  size: [420, 260],
  parts: {
    flower: { at: [0, 112], art: k.flower(120, k.blossom(34, 'rose')) },
    ...Object.fromEntries(
      [-70, -24, 24, 70].map((x, index) => [`drop${index}`, { at: [x, -20], art: k.waterDrop(10) }]),
    ),
    cloud: { at: [0, -60], art: k.body(k.cloud(0, 0, 120, 46), 'silver', { line: 5 }) },
  },
  animations: {
    open: movement(0.6, popIn('cloud'), popIn('flower', { at: 0.2 })),
    idle: softly(
      2,
      sway('cloud', { x: 8 }),
      sway('flower', { turn: 7 }),
      [0, 1, 2, 3].map((index) =>
        poses(
          `drop${index}`,
          [0, { opacity: 0 }],
          [0.2 + 0.3 * index, {}, 'in'],
          [0.9 + 0.3 * index, { y: 110 }],
          [1 + 0.3 * index, { y: 110, opacity: 0 }],
          [2, { opacity: 0 }],
        ),
      ),
    ),
  },
};

/**
 * Clips one and the same heart at x 0, so the halves fit without a gap while they lie together.
 */
const half = (side: 1 | -1): k.Art =>
  k.clip(k.rect(side < 0 ? -50 : 0, -50, 50, 100), k.body(k.heart(0, 0, 34), 'red', { line: 4 }));

/**
 * Both halves swell alike until 0.25 and still look whole; only then do they part, tipping
 * outwards by 50 degrees. The fade ends with the movement at 0.9.
 */
const brokenHeart: Rig = {
  size: [100, 100],
  parts: { left: { art: half(-1) }, right: { art: half(1) } },
  animations: {
    animation: movement(
      0.9,
      poses('left', [0, {}], [0.25, { scale: 1.2 }, 'in'], [0.9, { x: -34, y: 60, turn: -50 }]),
      poses('right', [0, {}], [0.25, { scale: 1.2 }, 'in'], [0.9, { x: 34, y: 60, turn: 50 }]),
      ['left', 'right'].map((part) => fadeOut(part, { at: 0.6, length: 0.3 })),
    ),
  },
};

/**
 * Unlike burst, these fly in a true circle: a reach of 120 fits the square of 300, which has 150
 * on each side of its middle.
 */
const stars: Rig = {
  size: [300, 300],
  parts: Object.fromEntries(
    Array.from({ length: STARS }, (_, index) => [`star${index}`, { art: k.sparkle(22) }]),
  ),
  animations: {
    animation: movement(
      1.2,
      Array.from({ length: STARS }, (_, index) => {
        // Index 1 gives about 51 degrees and a target near [75, 94].
        const angle = (2 * Math.PI * index) / STARS;
        // Fading begins at 0.6, before the star arrives at 1, and is over at 1.1, inside the 1.2
        // of the movement.
        return [
          poses(
            `star${index}`,
            [0, { scale: 0.2 }, 'out'],
            [1, { x: 120 * Math.cos(angle), y: 120 * Math.sin(angle) }],
          ),
          fadeOut(`star${index}`, { at: 0.6, length: 0.5 }),
        ];
      }),
    ),
  },
};

/**
 * The tip is the point at y 42, so the arrow points down; its head is 68 wide and its shaft 28.
 */
const arrow: Rig = {
  size: [90, 110],
  parts: {
    arrow: {
      art: k.body(
        k.poly(
          [
            [-34, -6],
            [-14, -6],
            [-14, -46],
            [14, -46],
            [14, -6],
            [34, -6],
            [0, 42],
          ],
          6,
        ),
        'lime',
        { line: 5, gloss: true },
      ),
    },
  },
  animations: { animation: movement(0.8, float('arrow', 12)) },
};

/** It opens, looks to and fro, and closes. */
const eye: Rig = {
  size: [600, 300],
  parts: {
    light: { art: k.glow(0, 0, 160, 'lemon', 0.7), light: true },
    white: {
      art: k.body(k.path('M-150 0C-80 -110 80 -110 150 0C80 110 -80 110 -150 0Z'), 'milk', { line: 7 }),
    },
    iris: {
      art: [
        k.body(k.circle(0, 0, 56), 'teal', { line: 5 }),
        k.flat(k.circle(0, 0, 26), 'ink'),
        k.flat(k.circle(-18, -18, 10), 'white'),
      ],
    },
  },
  animations: {
    show: movement(0.5, popIn('white'), popIn('iris', { at: 0.15 }), popIn('light')),
    activate: movement(
      3.2,
      poses('iris', [0, {}], [0.2, { x: -80 }], [1.5, { x: 80 }], [2.9, { x: -80 }], [3.2, {}]),
      ['white', 'iris', 'light'].map((part) => fadeOut(part, { at: 2.8, length: 0.4 })),
    ),
  },
};

/**
 * The rectangle is centred on the origin, so it tilts about its own middle and suits prize, which
 * adds no shift.
 */
const ticket = k.at(0, 0, k.body(k.rect(-46, -28, 92, 56, 10), 'honey', { line: 4, on: k.goldStar(20) }), {
  rotate: -14,
});

/**
 * Each prize call builds a separate rig around its drawing, with identical animation names, so a
 * caller can treat these prizes alike.
 */
export const sets: SkeletonSet[] = [
  { bundle: 'level_game', skeletons: { hint_button_arrow_json: arrow, eye_booster_json: eye } },
  { bundle: 'boosters_before', skeletons: { boosters_before_json: stars } },
  {
    bundle: 'lantern',
    skeletons: { lantern_json: lantern, lantern_icon_json: prize(k.at(0, 8, k.lantern(84))) },
  },
  {
    bundle: 'extra_prizes',
    skeletons: {
      star_json: prize(k.goldStar(46)),
      shovel_json: prize(k.at(0, 46, k.spade(96), { rotate: 20 })),
      slot_machine_ticket_json: prize(ticket),
      sticker_json: prize([
        k.body(k.rect(-40, -40, 80, 80, 14), 'milk', { line: 4 }),
        k.blossom(28, 'violet'),
      ]),
    },
  },
  { bundle: 'prolongation_window', skeletons: { bonus_json: gift } },
  { bundle: 'lose_window', skeletons: { lose_json: lost, heart_broken_json: brokenHeart } },
  { bundle: 'exclamations', skeletons: { exclamations_json: exclamations } },
  { bundle: 'gamemessage', skeletons: { game_message_victory_json: victory } },
];
