/*
 * Draws a pig and a winged parcel and turns them into a large window rig, a side icon and a flying
 * offer. The pig's pieces are shared: piggy places them as separate parts so that they can move,
 * while pig stacks them into one drawing for the icon. In both rigs the belly is squashed just as
 * the drop arrives, at 0.7 in the window and 0.6 in the icon, so these times must change together.
 * The window's drop falls at x 50, the middle of the slot that spans 14 to 86 on the belly.
 */
import { signs } from '../drawings/buttons.ts';
import * as k from '../drawings/kit.ts';
import { blink, breathe, float, popIn, popOut, poses, pulse, rise, spin, sway } from './moves.ts';
import { movement, type Rig, type SkeletonSet, softly } from './rig.ts';

// What games with levels offer beside them. This one shows it in its gallery only.

const skin = k.mix('rose', 'pink', 0.25);
/** Far legs lie in the shade of the belly. */
const trotter = (paint: k.Paint): k.Art => [
  k.body(k.path('M-24 -34C-26 -8 -19 14 -21 34L21 34C19 14 26 -8 24 -34Z'), paint, { line: 4.5 }),
  k.body(k.path('M-23 24L23 24L24 42C10 48 -10 48 -24 42Z'), 'berry', { line: 4 }),
  k.stroke(k.line([0, 28], [0, 45]), 'berry', 3.5),
];
/**
 * The ear's foot lies near the origin and its tip at y -66, so turning it swings the tip and
 * leaves the foot on the head. The callers pass -30 for the left ear and 24 for the right; the
 * pink inside turns along because it is part of the same body.
 */
const ear = (turn: number): k.Art =>
  k.at(
    0,
    0,
    k.body(k.path('M-28 6C-40 -26 -22 -58 4 -66C26 -48 34 -18 24 8Z'), skin, {
      line: 4.5,
      on: k.flat(k.path('M-14 4C-22 -20 -10 -42 4 -50C16 -36 20 -14 14 6Z'), 'pink', 'dark', 0.7),
    }),
    { rotate: turn },
  );
/**
 * Both eyes carry their highlights on the same side instead of mirrored, as if lit by one lamp.
 * The white circles come after the ink, or they would be covered.
 */
const eyes = [-36, 36].map((x) =>
  k.at(x, 0, [
    k.body(k.ellipse(0, 0, 11, 14), 'ink', { line: 0 }),
    k.flat(k.circle(-3.6, -5, 4.4), 'white'),
    k.flat(k.circle(4, 5, 2), 'white'),
  ]),
);
/**
 * Uses the same centres as the open eyes, -36 and 36, so the face does not shift when the eyes
 * part changes between its open and closed pictures.
 */
const shut = [-36, 36].map((x) =>
  k.stroke(
    k.curve([
      [x - 12, 0],
      [x, 7],
      [x + 12, 0],
    ]),
    'ink',
    5.5,
  ),
);
/**
 * The mouth's curve starts at y 26 and is pulled towards 50, but reaches only 38 in its middle.
 * That is still 12 below the lower edge of the snout, so it stays visible although the snout is
 * drawn over it.
 */
const snout = [
  k.stroke(k.path('M-30 26Q0 50 30 26'), 'berry', 5),
  k.body(k.ellipse(0, 0, 36, 26), 'pink', { line: 4.5, gloss: true }),
  [-13, 13].map((x) => k.flat(k.ellipse(x, 1, 5.5, 9), 'berry', 'dark')),
];
/** It looks to the left; its head is the larger half of it. */
const belly = [
  k.body(
    k.path(
      'M-66 -74C-28 -112 60 -116 108 -78C150 -42 156 26 122 66C92 98 -14 104 -62 84C-96 66 -96 -44 -66 -74Z',
    ),
    skin,
    { line: 5, depth: 16 },
  ),
  k.body(k.rect(14, -104, 72, 15, 7), 'berry', { line: 3.5 }),
];
/**
 * Face pieces are placed twice. In piggy the head sits at [-74, -8] on a belly at y 20; in pig it
 * sits at [-74, -28] on a belly at 0, which is the same spot. The eyes agree as well: -8 - 18
 * gives the -26 used in piggy. Move a piece in one place and the other needs the same change.
 */
const head = k.body(
  k.path('M-74 -4C-76 -56 -40 -78 0 -78C40 -78 76 -56 74 -4C74 46 40 66 0 66C-40 66 -74 46 -74 -4Z'),
  skin,
  {
    ...{ line: 5, gloss: true, depth: 10 },
    on: [-58, 58].map((x) => k.flat(k.ellipse(x, 22, 17, 11), 'coral', 'base', 0.6)),
  },
);
/**
 * Adding 48 puts them at x -10, 28, 70 and 108, with heights alternating between -100 and -112 and
 * turns of -30, -7, 16 and 39. The belly's back peaks near y -104, and the full part shares the
 * belly's position, so they sit on its outline. The part is hidden until piggy_full picks the
 * picture called rubies.
 */
const rubies = [-58, -20, 22, 60].map((x, index) =>
  k.at(x + 48, index % 2 ? -112 : -100, signs.gold!(24), { rotate: index * 23 - 30 }),
);

/** Rubies fall into it; when it is full, they look out. */
const piggy: Rig = {
  size: [600, 450],
  parts: {
    light: { at: [0, 0], art: k.rays(225, 16, 'lemon', 0.5) },
    shade: { at: [16, 158], art: k.shadow(0, 0, 165, 24) },
    tail: {
      at: [138, 2],
      art: k.tube(
        k.curve([
          [0, 0],
          [24, -14],
          [38, 4],
          [22, 16],
          [16, -6],
          [42, -26],
        ]),
        skin,
        10,
      ),
    },
    full: { at: [0, 20], art: { rubies }, hidden: true },
    farLegs: {
      at: [0, 104],
      art: [-30, 104].map((x) => k.at(x, 0, trotter(k.shade(skin, -0.18)))),
    },
    legs: { at: [0, 114], art: [-62, 70].map((x) => k.at(x, 0, trotter(skin))) },
    drop: { at: [50, -104], art: signs.gold!(24) },
    belly: { at: [0, 20], art: belly },
    head: { on: 'belly', at: [-74, -8], art: head },
    left: { on: 'head', at: [-126, -64], art: ear(-30) },
    right: { on: 'head', at: [-24, -68], art: ear(24) },
    eyes: { on: 'head', at: [-84, -26], art: { open: eyes, closed: shut } },
    snout: { on: 'head', at: [-88, 12], art: snout },
  },
  animations: {
    piggy_bank: softly(
      3,
      spin('light', 1 / 16),
      poses(
        'drop',
        [0, { y: -130, opacity: 0 }],
        [0.2, { y: -130 }, 'in'],
        [0.7, { y: 40 }],
        [0.72, { y: 40, opacity: 0 }],
        [3, { y: -130, opacity: 0 }],
      ),
      poses(
        'belly',
        [0, {}],
        [0.7, {}],
        [0.82, { squash: 0.05 }],
        [1, { squash: -0.03 }],
        [1.2, {}],
        [3, {}],
      ),
      sway('head', { turn: 1.5 }, { times: 2, late: 0.1 }),
      sway('tail', { turn: 9 }, { times: 3 }),
      blink('eyes', 1.9),
    ),
    piggy_full: softly(
      2.4,
      spin('light', 1 / 16),
      pulse('light', 0.05, { times: 2 }),
      poses('drop', [0, { opacity: 0 }], [2.4, { opacity: 0 }]),
      { part: 'full', pictures: [[0, 'rubies']] },
      breathe('belly', 0.03, { times: 2 }),
      sway('left', { turn: 7 }, { times: 4 }),
      sway('right', { turn: 7 }, { times: 4 }),
      sway('tail', { turn: 16 }, { times: 6 }),
      blink('eyes', 1.2),
    ),
  },
};

/** All of it in one piece. */
export const pig: k.Art = [
  [-46, 84].map((x) => k.at(x, 84, trotter(skin))),
  belly,
  k.at(-74, -28, [
    k.at(-52, -56, ear(-30)),
    k.at(50, -60, ear(24)),
    head,
    k.at(-10, -18, eyes),
    k.at(-14, 20, snout),
  ]),
];

/** At the side of the screen. */
const icon: Rig = {
  size: [150, 150],
  parts: {
    drop: { at: [0, -44], art: signs.gold!(15) },
    belly: {
      at: [0, 12],
      art: k.at(0, 0, pig, { scale: 0.42 }),
    },
  },
  animations: {
    animation: movement(
      2,
      poses('drop', [0, { y: -24, opacity: 0 }], [0.2, { y: -20 }, 'in'], [0.6, { y: 30 }], [2, { y: 30 }]),
      poses('belly', [0, {}], [0.6, {}], [0.72, { squash: 0.08 }], [0.9, { squash: -0.05 }], [1.1, {}]),
    ),
  },
};

/**
 * Three feathers, each shorter than the one before, 10 lower and turned 20 degrees further: 64, 84
 * and 104 for side 1. With side -1 the angles change sign, which gives the mirrored wing.
 */
const wing = (side: 1 | -1): k.Art =>
  [62, 50, 36].map((length, index) =>
    k.at(0, index * 10, k.body(k.petal(length, 24, 0.7), 'milk', { line: 3.5 }), {
      rotate: side * (64 + index * 20),
    }),
  );

/** What it brings, in the round window of its parcel. */
const goods: Record<string, k.Art> = {
  hint: k.body(k.drop(0, -4, 19, 1.7), 'lemon', { line: 4, gloss: true }),
  star: k.body(k.star(0, 0, 28, 5, 0.56), 'gold', { line: 4, gloss: true }),
  ticket: k.at(
    0,
    0,
    k.body(k.rect(-28, -17, 56, 34, 7), 'honey', { line: 4, on: k.letters('1', 24, 'berry') }),
    {
      rotate: -14,
    },
  ),
  combo: signs.energy!(27),
  coin: signs.gold!(25),
  moves: signs.speedup!(25),
};
/**
 * The glow comes first so that it lies behind the drawing.
 */
const withLight = (art: k.Art): k.Art => [k.glow(0, 0, 42, 'white', 0.9), art];

/**
 * Every entry of goods yields two skins, such as hint_normal and hint_hover, so six goods make
 * twelve, and a new entry gets both without further work. A skin replaces only the goods part;
 * hint is what shows without one. Goods and sign hang on the parcel, which is why the entrance and
 * the exit name just the wings and the parcel.
 */
const flyer: Rig = {
  size: [200, 200],
  parts: {
    left: { at: [-44, -8], art: wing(-1) },
    right: { at: [44, -8], art: wing(1) },
    parcel: {
      at: [0, 4],
      art: [
        k.body(k.circle(0, 0, 54), 'violet', { line: 5, gloss: true }),
        k.body(k.circle(0, 0, 38), 'parchment', { line: 4 }),
      ],
    },
    goods: { on: 'parcel', art: goods.hint! },
    sign: { on: 'parcel', at: [34, 38], art: signs.ad!(21) },
    glint: { at: [-30, -34], art: k.sparkle(16, 'cream'), hidden: true },
  },
  skins: Object.fromEntries(
    Object.entries(goods).flatMap(([name, art]) => [
      [`${name}_normal`, { goods: art }],
      [`${name}_hover`, { goods: withLight(art) }],
    ]),
  ),
  animations: {
    appearance: movement(
      0.5,
      ['left', 'right', 'parcel'].map((part) => popIn(part)),
    ),
    idle: softly(
      1,
      sway('left', { turn: 24 }, { times: 3 }),
      sway('right', { turn: -24 }, { times: 3 }),
      float('parcel', 5),
      rise('glint', { at: 0.1, length: 0.8, height: 24, turn: 40 }),
    ),
    application: movement(
      0.5,
      ['left', 'right', 'parcel'].map((part) => popOut(part)),
    ),
  },
};

/**
 * The window's key is spelled piggy_bank and the icon's piggybank, so one cannot be formed from
 * the other.
 */
export const sets: SkeletonSet[] = [
  { bundle: 'piggy_bank_window', skeletons: { piggy_bank_json: piggy } },
  { bundle: 'piggy_bank_icon', skeletons: { piggybank_icon_json: icon } },
  { bundle: 'flying_ad', skeletons: { flying_ad_json: flyer } },
];
