/*
 * Builds four rigs and files each under a bundle. A rig joins named parts to animations, and the
 * moves reach a part by its name, so a string such as `spark2` must be the same in both places. In
 * the burst each spark starts 0.06 after the one before: the last pops in from 0.18 to 0.43, just
 * before the common fade from 0.45 to 0.7, where the movement ends. The story keeps one set of
 * parts for three animations, and `show` chooses between night and day, because day is hidden at
 * rest.
 */
import * as k from '../drawings/kit.ts';
import { breathe, fadeOut, float, popIn, poses, pulse, show, spin, sway } from './moves.ts';
import { movement, type Rig, type SkeletonSet, softly } from './rig.ts';

// The way from level to level, in games that have one. This one shows it in its gallery only.

const burst: Rig = {
  size: [340, 160],
  parts: {
    rays: { art: k.rays(80, 14, 'gold', 0.6), light: true },
    ...Object.fromEntries(
      [-110, -40, 40, 110].map((x, index) => [
        `spark${index}`,
        { at: [x, index % 2 ? -30 : 24] as const, art: k.sparkle(22) },
      ]),
    ),
  },
  animations: {
    animation: movement(
      0.7,
      popIn('rays', { length: 0.3 }),
      fadeOut('rays', { at: 0.4, length: 0.3 }),
      [0, 1, 2, 3].map((index) => [
        popIn(`spark${index}`, { at: index * 0.06, length: 0.25 }),
        fadeOut(`spark${index}`, { at: 0.45, length: 0.25 }),
      ]),
    ),
  },
};

/**
 * The rig sets the part 60 down and shifts the art 60 back up, so the two cancel out. A skin
 * replaces the art but not the place, so it needs the same shift, or the box would jump when its
 * colour changes.
 */
const box = (paint: k.Paint): k.Art => k.at(0, 56, k.gift(1.1, paint));

/** One box in three colours. */
const boxes: Rig = {
  size: [150, 150],
  parts: { box: { at: [0, 60], art: k.at(0, -60, box('leaf')) } },
  skins: {
    green: { box: k.at(0, -60, box('leaf')) },
    blue: { box: k.at(0, -60, box('sky')) },
    pink: { box: k.at(0, -60, box('pink')) },
  },
  animations: { animation: softly(2.4, breathe('box', 0.05), sway('box', { turn: 2 })) },
};

/** How the lantern was found, in two pictures. */
const story: Rig = {
  size: [1000, 750],
  parts: {
    night: { art: k.scenery(980, 730, { sky: 'violet', glow: 'sky', ground: 'pine' }) },
    day: { hidden: true, art: k.scenery(980, 730) },
    lantern: { at: [0, 120], art: k.lantern(130) },
    light: { at: [0, 60], art: k.glow(0, 0, 170, 'gold', 0.6), light: true },
  },
  animations: {
    find: movement(
      1.2,
      show('night', [0, 'rest']),
      popIn('lantern', { at: 0.3, length: 0.5 }),
      popIn('light', { at: 0.8, length: 0.4 }),
    ),
    glow: softly(3, show('night', [0, 'rest']), breathe('light', 0.12), sway('lantern', { turn: 4 })),
    morning: softly(
      4,
      show('night', [0, null]),
      show('day', [0, 'rest']),
      float('lantern', 16),
      pulse('light', 0.2),
    ),
  },
};

/**
 * A pose that leaves out a channel puts it at rest: at 1.4 the text is turned by -4 and its scale
 * is 1 again. The first and last poses are both empty, so a repeat of the text's moves joins
 * without a jump.
 */
const moves: Rig = {
  size: [300, 300],
  parts: {
    rays: { art: k.rays(120, 16, 'lemon', 0.5), light: true },
    plus: { art: k.letters('+3', 120, 'leaf') },
  },
  animations: {
    addmoves: softly(
      3,
      spin('rays', 0.12),
      poses(
        'plus',
        [0, {}],
        [0.3, { scale: 1.16 }],
        [0.6, {}],
        [1.4, { turn: -4 }],
        [2.2, { turn: 4 }],
        [3, {}],
      ),
    ),
  },
};

/**
 * The keys here are the names the rigs go by outside, since the constants themselves are not
 * exported.
 */
export const sets: SkeletonSet[] = [
  { bundle: 'level_way', skeletons: { play_button_transition_json: burst } },
  { bundle: 'minigame', skeletons: { minigame_json: boxes } },
  { bundle: 'comicses', skeletons: { lantern_json: story } },
  { bundle: 'tactical_extend_window', skeletons: { tactical_extend: moves } },
];
