/*
 * Builds the rigs of a map that stands beside the levels: numbered stones, a ball as marker, a
 * chest, a sea backdrop and an icon. Each rig pairs parts with animations, and the two meet only
 * through quoted names, so a part or picture renamed in one place must be renamed in the moves and
 * skins too. Skins swap the art of a part while its movements stay the same. The ball drawing is
 * shared by marker and icon, and everything leaves through the list of sets at the end.
 */
import * as k from '../drawings/kit.ts';
import { chestOpens, chestParts, chestWaits, coffer } from './levelChest.ts';
import { breathe, float, hop, popIn, poses, pulse, rise, show, sway } from './moves.ts';
import { movement, type Part, type Rig, type SkeletonSet, softly } from './rig.ts';

// A map of its own beside the levels. This game shows it in its gallery only.

const LEVELS = 15;

/**
 * The three states of a stone differ in paint alone, so a change of state swaps the colour without
 * shifting the outline.
 */
const stone = (paint: k.Paint): k.Art => [
  k.shadow(0, 34, 34, 9),
  k.body(k.ellipse(0, 12, 35, 29), paint, { line: 4.5, depth: 9, gloss: true }),
];

/**
 * Skin keys count from 0 but the numbers shown count from 1: skin '0' reads 1 and skin '14' reads
 * 15. In 'np-c' the stone changes colour at 0.5, inside the hop that runs from 0.4 to 0.8. In
 * 'c-p' the change and the pop of the number share the moment 0.4.
 */
const level: Rig = {
  size: [75, 105],
  parts: {
    stone: { art: { not_passed: stone('silver'), current: stone('leaf'), passed: stone('gold') } },
    number: { on: 'stone', at: [0, 8], art: k.letters('1', 30) },
  },
  skins: Object.fromEntries([
    ...Array.from({ length: LEVELS }, (_, number) => [
      String(number),
      { number: k.letters(String(number + 1), 30) },
    ]),
    // Below numbers that are written on them.
    ...(['rose', 'lemon', 'sky'] as const).map((paint, index) => [
      `skin_${index}`,
      { number: k.flat(k.circle(0, 0, 17), paint) },
    ]),
  ]),
  animations: {
    passed: softly(2, show('stone', [0, 'passed'])),
    current: softly(2.4, show('stone', [0, 'current']), breathe('stone', 0.05)),
    not_passed: softly(2, show('stone', [0, 'not_passed'])),
    'np-c': movement(
      0.9,
      show('stone', [0, 'not_passed'], [0.5, 'current']),
      hop('stone', { at: 0.4, height: 14, length: 0.4 }),
    ),
    'c-p': movement(
      0.9,
      show('stone', [0, 'current'], [0.4, 'passed']),
      popIn('number', { at: 0.4, length: 0.3 }),
    ),
  },
};

/**
 * Three equal wedges stand 120 degrees apart, so the ball looks the same after each third of a
 * turn. Their flat outer edge lies at 40, beyond the radius of 25.
 */
const ball: k.Art = k.body(k.circle(0, 0, 25), 'milk', {
  ...{ line: 4, gloss: true },
  on: [0, 120, 240].map((rotate) => k.at(0, 0, k.flat(k.path('M0 0L-16 -40L16 -40Z'), 'red'), { rotate })),
});
/**
 * `way` is 1 or -1 and flips only the direction. The last key is a full 360, which looks like the
 * start, so a repeat shows no jump.
 */
const turn = (way: number) =>
  movement(
    1,
    poses('ball', [0, {}], [0.2, { squash: 0.15 }], [0.4, { turn: way * 120 }], [1, { turn: way * 360 }]),
  );

/** A ball shows where the player is. */
const marker: Rig = {
  size: [75, 105],
  parts: { ball: { at: [0, -36], art: ball } },
  animations: {
    idle: softly(1.6, float('ball', 10)),
    idle_invert: softly(1.6, float('ball', 10)),
    idle_static: softly(1.6, breathe('ball', 0.03)),
    animation: turn(1),
    animation_invert: turn(-1),
  },
};

/**
 * The order gives the skin names: wood is skin_0, blue skin_1, violet skin_2. A new paint belongs
 * at the end, or the later skins change their colour.
 */
const paints: readonly k.Paint[] = ['wood', 'blue', 'violet'];

/**
 * Each skin replaces both `closed` and `open`, since a chest would otherwise change its paint on
 * opening.
 */
const chest: Rig = {
  size: [150, 150],
  parts: chestParts('wood'),
  skins: Object.fromEntries(
    paints.map((paint, index) => [
      `skin_${index}`,
      { closed: coffer(paint, 'vault'), open: coffer(paint, 'open') },
    ]),
  ),
  animations: {
    idle: chestWaits,
    open: chestOpens,
    idle_open: softly(2.6, show('closed', [0, null]), show('open', [0, 'rest'])),
  },
};

/** A sail far out, and what glitters around it; (0, 0) is the middle of the map. */
const sea: Rig = {
  size: [800, 1070],
  parts: {
    boat: {
      at: [-200, -350],
      art: [
        k.body(k.path('M-4 -6L-4 -84L-48 -16Z'), 'milk', { line: 4 }),
        k.body(k.path('M6 -6L6 -70L40 -16Z'), 'red', { line: 4 }),
        k.body(k.path('M-58 0L58 0L38 26L-38 26Z'), 'timber', { line: 4.5, depth: 6 }),
      ],
    },
    ...Object.fromEntries(
      [
        [-330, -480],
        [-60, -440],
        [230, -430],
        [330, -350],
      ].map(([x, y], index): [string, Part] => [
        `glint${index}`,
        { at: [x!, y!], art: k.sparkle(15, 'milk') },
      ]),
    ),
  },
  animations: {
    animation: movement(
      8,
      sway('boat', { x: 26 }),
      float('boat', 6, { times: 3 }),
      sway('boat', { turn: 4 }, { times: 3, late: 0.1 }),
      [0, 1, 2, 3].map((index) =>
        rise(`glint${index}`, { at: index * 1.9, length: 1.6, height: 0, turn: 40 }),
      ),
    ),
  },
};

/** The ball hops over the sand to a chest. */
const icon: Rig = {
  size: [150, 150],
  parts: {
    beach: {
      art: k.at(0, 34, [
        k.body(k.ellipse(0, 0, 68, 28), 'sand', { line: 5, depth: 9 }),
        k.at(30, 8, coffer('wood', 'vault'), { scale: 0.62 }),
      ]),
    },
    ball: { at: [-30, 6], art: ball },
  },
  animations: {
    animation: movement(1.6, hop('ball', { at: 0.3, height: 34, length: 0.7 }), pulse('beach', 0.03)),
  },
};

/**
 * The constants can be renamed freely, but the quoted keys are what the export carries. The sea
 * has a bundle of its own, apart from the four smaller rigs.
 */
export const sets: SkeletonSet[] = [
  {
    bundle: 'bonus_world_summer',
    skeletons: {
      ...{ level_json: level, level_indicator: marker, chest_json: chest },
      bonus_world_summer_icon_json: icon,
    },
  },
  { bundle: 'bonus_world_summer_background', skeletons: { background_spine: sea } },
];
