/*
 * Builds the moving signs that go with adverts: a speech bubble, a small sign for the bank, a ruby
 * and a crown. Each rig names its parts and their places, and its animations address the parts by
 * those same names, so a renamed part must be renamed in both. The signs come from the buttons'
 * drawings and are made while the module loads.
 */
import { signs } from '../drawings/buttons.ts';
import * as k from '../drawings/kit.ts';
import { breathe, float, popIn, popOut, sway } from './moves.ts';
import { movement, type Rig, type SkeletonSet, softly } from './rig.ts';

/**
 * The tail runs down to its tip at -26, 66.
 */
const shape = k.path(
  'M-62 -8C-62 -46 -36 -62 0 -62S62 -46 62 -8S36 44 6 44L-26 66L-22 42C-48 36 -62 20 -62 -8Z',
);
/**
 * Drawn around the middle. The rig sets the part at -26, 62 and shifts the picture back by the
 * same amount, so the bubble stays in place but grows and sways from near the tip of its tail.
 */
const balloon = k.body(shape, 'milk', { line: 5, depth: 6 });

/** Hangs beside what can be had for an advert. */
const bubble: Rig = {
  size: [150, 150],
  parts: {
    balloon: { at: [-26, 62], art: k.at(26, -62, balloon) },
    sign: { on: 'balloon', at: [0, -10], art: signs.ad!(40) },
  },
  skins: {
    regular: {},
    x2: { sign: [k.at(-27, 0, signs.ad!(23)), k.at(25, 2, k.letters('x2', 36, 'berry', { line: 0 }))] },
  },
  animations: {
    showup: movement(0.4, popIn('balloon')),
    idle: softly(2.4, sway('balloon', { turn: 3 }), breathe('sign', 0.05, { late: 0.1 })),
    hide: movement(0.3, popOut('balloon')),
  },
};

/** At the bank, which has a coin for an advert. */
const bankSign: Rig = {
  size: [72, 72],
  parts: { sign: { art: signs.ad!(26) } },
  animations: {
    animation: movement(0.4, popIn('sign')),
    idle: softly(2, breathe('sign', 0.06), sway('sign', { turn: 4 })),
  },
};

/** A ruby that an advert brings. */
const freeRubies: Rig = {
  size: [150, 150],
  parts: {
    light: { art: k.glow(0, 0, 66, 'cream', 0.8) },
    ruby: { at: [-8, -8], art: signs.gold!(46) },
    sign: { at: [34, 32], art: signs.ad!(27) },
  },
  animations: {
    animation: movement(1.2, sway('ruby', { turn: 6 }), breathe('sign', 0.12, { times: 2 })),
  },
};

/**
 * Three points, at -66, 0 and 66. The balls are placed by hand a little above them, so they have
 * to be moved along with the path.
 */
const crown = k.path('M-58 34L-66 -30L-32 0L0 -48L32 0L66 -30L58 34Z');

/** For whoever need not watch anything. */
const vip: Rig = {
  size: [200, 170],
  parts: {
    light: { art: k.glow(0, 0, 90, 'gold', 0.5), light: true },
    crown: {
      at: [0, 40],
      art: k.at(0, -40, [
        k.body(crown, 'gold', { line: 5, depth: 8 }),
        k.body(k.rect(-60, 30, 120, 22, 8), 'berry', { line: 4 }),
        [-66, 0, 66].map((x) => k.at(x, x ? -34 : -54, k.body(k.circle(0, 0, 10), 'gold', { line: 4 }))),
        k.at(0, 8, signs.gold!(17)),
      ]),
    },
    sparkle: { on: 'crown', at: [48, -66], art: k.sparkle(18) },
  },
  animations: {
    animation: softly(3, float('crown', 8), sway('crown', { turn: 3 }), sway('sparkle', { turn: 25 })),
  },
};

/**
 * In the bubble, the skin x2 swaps the sign for a smaller one with letters, while regular changes
 * nothing.
 */
export const sets: SkeletonSet[] = [
  // No window lists it: it comes with the pictures of the shop.
  { bundle: 'ads_bubble', injectTo: ['tile_shop', 'level_game'], skeletons: { ads_bubble_json: bubble } },
  { bundle: 'bank', skeletons: { bank_ads_icon: bankSign } },
  { bundle: 'free_rubies_icon', skeletons: { free_rubies_json: freeRubies } },
  { bundle: 'vip_window', skeletons: { vip_icon_json: vip } },
];
