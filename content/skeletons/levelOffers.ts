import { signs } from '../drawings/buttons.ts';
import * as k from '../drawings/kit.ts';
import { blink, breathe, float, popIn, popOut, poses, pulse, rise, spin, sway } from './moves.ts';
import { movement, type Rig, type SkeletonSet, softly } from './rig.ts';

// What games with levels offer beside them. This one shows it in its gallery only.

const trotter = k.body(k.rect(-17, -6, 34, 44, 12), 'rose', { line: 4 });
const ear = (turn: number): k.Art =>
  k.at(
    0,
    0,
    k.body(k.petal(62, 50, 0.4), 'coral', { line: 4, on: k.flat(k.petal(40, 26, 0.4), 'rose', 'dark') }),
    {
      rotate: turn,
    },
  );
const eyes = [-34, 34].map((x) =>
  k.at(x, 0, [k.body(k.ellipse(0, 0, 9, 12), 'ink', { line: 0 }), k.flat(k.circle(-3, -4, 3.4), 'white')]),
);
const shut = [-34, 34].map((x) =>
  k.stroke(
    k.curve([
      [x - 10, 0],
      [x, 6],
      [x + 10, 0],
    ]),
    'ink',
    5,
  ),
);
const snout = [
  k.body(k.ellipse(0, 0, 34, 25), 'coral', { line: 4, gloss: true }),
  [-12, 12].map((x) => k.flat(k.ellipse(x, 1, 5, 8), 'brick', 'dark')),
];
const belly = [
  k.body(k.ellipse(0, 0, 132, 112), 'rose', { line: 5, gloss: true }),
  k.body(k.rect(-34, -110, 68, 13, 6), 'berry', { line: 3 }),
];
const rubies = [-58, -20, 22, 60].map((x, index) =>
  k.at(x, index % 2 ? -122 : -108, signs.gold!(24), { rotate: index * 23 - 30 }),
);

/** Rubies fall into it; when it is full, they look out. */
const piggy: Rig = {
  size: [600, 450],
  parts: {
    light: { at: [0, 0], art: k.rays(225, 16, 'lemon', 0.5) },
    shade: { at: [0, 158], art: k.shadow(0, 0, 150, 22) },
    tail: {
      at: [126, 6],
      art: k.tube(
        k.curve([
          [0, 0],
          [26, -18],
          [40, 2],
          [22, 12],
          [34, -26],
        ]),
        'rose',
        9,
      ),
    },
    full: { at: [0, 20], art: { rubies }, hidden: true },
    legs: { at: [0, 116], art: [-84, -30, 30, 84].map((x) => k.at(x, 0, trotter)) },
    drop: { at: [0, -104], art: signs.gold!(24) },
    belly: { at: [0, 20], art: belly },
    left: { on: 'belly', at: [-78, -70], art: ear(-34) },
    right: { on: 'belly', at: [64, -76], art: ear(30) },
    eyes: { on: 'belly', at: [-12, -24], art: { open: eyes, closed: shut } },
    snout: { on: 'belly', at: [-12, 16], art: snout },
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

/** At the side of the screen. */
const icon: Rig = {
  size: [150, 150],
  parts: {
    drop: { at: [0, -44], art: signs.gold!(15) },
    belly: {
      at: [0, 12],
      art: k.at(0, 0, [belly, k.at(-12, -24, eyes), k.at(-12, 16, snout)], { scale: 0.46 }),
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
const withLight = (art: k.Art): k.Art => [k.glow(0, 0, 42, 'white', 0.9), art];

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

export const sets: SkeletonSet[] = [
  { bundle: 'piggy_bank_window', skeletons: { piggy_bank_json: piggy } },
  { bundle: 'piggy_bank_icon', skeletons: { piggybank_icon_json: icon } },
  { bundle: 'flying_ad', skeletons: { flying_ad_json: flyer } },
];
