/*
 * Builds two side icons: a chest from which a star rises, and a helmet that breathes before a
 * swaying shield. The bundle name and the skeleton map are exported separately, so an importer has
 * to join them into a set.
 */
import * as k from '../drawings/kit.ts';
import { breathe, hop, rise, sway } from './moves.ts';
import { movement, type Rig, softly } from './rig.ts';

// At the sides of games with levels. This one shows them in its gallery only.

export const bundle = 'level_icons';

/**
 * Here w and d are fractions, while h is 44.
 */
const block = { w: 0.66, d: 0.46, h: 44 };
/**
 * The star starts at 0.3, before the chest's hop ends at 0.5.
 */
const starChest: Rig = {
  size: [150, 150],
  parts: {
    chest: {
      at: [0, 46],
      art: k.coffer(block, {
        paint: 'blue',
        metal: 'gold',
        lid: 'open',
        filling: [k.at(-16, -8, k.goldStar(15)), k.at(18, -6, k.goldStar(14)), k.at(2, -20, k.goldStar(18))],
      }),
    },
    star: { at: [2, -22], art: k.goldStar(13), hidden: true },
  },
  animations: {
    animation: movement(
      1.5,
      hop('chest', { height: 9, length: 0.5 }),
      rise('star', { at: 0.3, length: 0.9, height: 34, turn: 70 }),
    ),
  },
};

/**
 * The late value keeps the two parts from moving in step.
 */
const heroes: Rig = {
  size: [150, 150],
  parts: {
    shield: { at: [22, 12], art: k.shield(76, 'blue', 'gold', k.goldStar(15)) },
    helmet: { at: [-12, 48], art: k.helmet(76) },
  },
  animations: {
    animation: softly(2.6, breathe('helmet', 0.04), sway('shield', { turn: 4 }, { late: 0.2 })),
  },
};

/**
 * These keys are not wrapped in a SkeletonSet here.
 */
export const skeletons = { star_chest_icon_json: starChest, heroes_icon_json: heroes };
