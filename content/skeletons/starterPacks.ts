/*
 * Builds a small icon for each starter pack and one large skeleton for the window, where the packs
 * are skins. Closed and open pack are two parts with the same joint, and showing one while hiding
 * the other makes the lid come off. In the window, `open` makes that change at 0.62 seconds, and
 * `idle` begins with the pack already open. The light behind the pack comes from `shine`, whose
 * parts and moves are merged into both movements.
 */
import * as k from '../drawings/kit.ts';
import { type StarterPack, starterPacks } from '../drawings/starterPacks.ts';
import { breathe, hop, poses, rise, show } from './moves.ts';
import { type Moves, movement, type Rig, type SkeletonSet, softly } from './rig.ts';
import { shine } from './shine.ts';

/** The lid is off from this moment on. */
const openFrom = (time: number): Moves => [
  show('closed', [0, time > 0 ? 'rest' : null], [time, null]),
  show('open', [0, time > 0 ? null : 'rest'], [time, 'rest']),
];

/** At the side of the screen: the lid flies up, and one sees what is in it. */
const icon = ({ closed, open, mouth }: StarterPack): Rig => {
  // Fits packs of different size into the same icon: the mouth plus 36 always comes to 78 wide. A
  // mouth of 120 gives 78 / 156 = 0.5.
  const scale = 78 / (mouth + 36);
  // The closed pack goes at 0.42 and returns at 1.8, and the open one does the reverse at the same
  // times; change them together, or both or neither will show. Each has its times in one `show`,
  // because `compile` keeps just the last list of pictures for a part instead of adding them up.
  return {
    size: [150, 150],
    parts: {
      light: { at: [0, -8], art: k.glow(0, 0, 66, 'lemon', 0.8), hidden: true },
      closed: { at: [0, 60], art: k.at(0, 0, closed, { scale }) },
      open: { at: [0, 60], art: k.at(0, 0, open, { scale }), hidden: true },
      glint: { at: [26, -30], art: k.sparkle(17, 'cream'), hidden: true },
      glint2: { at: [-24, -16], art: k.sparkle(13, 'cream'), hidden: true },
    },
    animations: {
      animation: movement(
        2,
        poses('closed', [0, {}], [0.16, { squash: 0.12 }], [0.3, { squash: -0.08 }], [0.42, {}]),
        show('closed', [0, 'rest'], [0.42, null], [1.8, 'rest']),
        show('open', [0, null], [0.42, 'rest'], [1.8, null]),
        show('light', [0, null], [0.42, 'rest'], [1.8, null]),
        hop('open', { at: 0.42, height: 10, length: 0.4 }),
        poses('closed', [1.8, { squash: 0.1 }], [2, {}]),
        rise('glint', { at: 0.5, length: 1, height: 26, turn: 50 }),
        rise('glint2', { at: 0.8, length: 0.9, height: 22, turn: -50 }),
      ),
    },
  };
};

/** By stages. */
const SCALES = [2.35, 2.3, 2.05];
/**
 * The parts of this scene are put first in the pack, and so are drawn behind it. At size 1.5 the
 * pool on the ground lies at 40 + 62 * 1.5 = 133.
 */
const light = shine(0, 40, 1.5);
/**
 * `stage` is the pack's index in `starterPacks` and picks its entry in `SCALES`. A fourth pack
 * needs a fourth entry there, as nothing checks for it.
 */
const inWindow = (art: k.Art, stage: number) => k.at(0, 0, art, { scale: SCALES[stage] });
/**
 * The first pack is the default look and the others become skins. Taking it off the list moves the
 * rest down by one, which is why `index + 1` is used for both the skin's name and the stage. With
 * an empty list, building the pack would throw.
 */
const [first, ...others] = starterPacks;

/** In its window the pack opens, and stays so. */
const pack: Rig = {
  size: [520, 460],
  parts: {
    ...light.parts,
    shade: { at: [0, 206], art: k.shadow(0, 0, 210, 28) },
    closed: { at: [0, 200], art: inWindow(first!.closed, 0) },
    open: { at: [0, 200], art: inWindow(first!.open, 0), hidden: true },
    glint: { at: [170, -80], art: k.sparkle(30, 'cream'), hidden: true },
    glint2: { at: [-166, -20], art: k.sparkle(24, 'cream'), hidden: true },
  },
  skins: Object.fromEntries(
    others.map(({ closed, open }, index) => [
      `${index + 1}`,
      { closed: inWindow(closed, index + 1), open: inWindow(open, index + 1) },
    ]),
  ),
  animations: {
    open: movement(
      1.2,
      openFrom(0.62),
      ...light.open,
      poses(
        'closed',
        [0, { y: -260, opacity: 0 }, 'in'],
        [0.26, { squash: 0.14 }],
        [0.4, { squash: -0.08 }],
        [0.5, { squash: 0.12 }],
        [0.62, { squash: -0.06 }],
      ),
      hop('open', { at: 0.62, height: 26, length: 0.45 }),
      rise('glint', { at: 0.66, length: 0.5, height: 50, turn: 50 }),
      rise('glint2', { at: 0.7, length: 0.5, height: 44, turn: -50 }),
    ),
    idle: softly(
      4,
      openFrom(0),
      ...light.idle,
      breathe('open', 0.012, { times: 2 }),
      rise('glint', { at: 0.5, length: 1.1, height: 50, turn: 50 }),
      rise('glint2', { at: 2.3, length: 1.1, height: 44, turn: -50 }),
    ),
  },
};

/**
 * The first icon carries no number: stage 0 gives `pack_icon_json`, stage 1 `pack1_icon_json`. The
 * numbers thus match the names of the skins in the window.
 */
export const sets: SkeletonSet[] = [
  {
    bundle: 'pack_icons',
    skeletons: Object.fromEntries(
      starterPacks.map((each, stage) => [`pack${stage || ''}_icon_json`, icon(each)]),
    ),
  },
  { bundle: 'starter_pack', skeletons: { pack_json: pack } },
];
