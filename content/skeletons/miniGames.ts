/*
 * Makes the rigs for two small games, a search for treasure and an album of stickers, with an icon
 * and a guide for each. Progress is not counted here: each amount has an animation of its own,
 * such as `idle_3` or `stickers_3`, and whoever plays the rig picks one by name. The pictures for
 * the amounts are hidden at rest, so an animation has to show what belongs to it. `sticker`,
 * `icon` and `guide` are shared builders, called with different art.
 */
import * as k from '../drawings/kit.ts';
import { chestOpens, chestParts, chestWaits } from './levelChest.ts';
import { breathe, fadeOut, hop, popIn, poses, pulse, show, spin, sway } from './moves.ts';
import { movement, type Rig, type SkeletonSet, softly } from './rig.ts';

// Small games of missions beside levels. The island has none: the gallery shows them.

const bloom = () => k.flower(58, k.blossom(20, 'violet'));

/** A glass on a foot, empty or with a flower. */
const holder: Rig = {
  size: [100, 150],
  parts: {
    foot: {
      art: [
        k.body(k.ellipse(0, 58, 40, 12), 'wood', { line: 4 }),
        k.body(k.ellipse(0, 50, 34, 9), 'gold', { line: 3 }),
      ],
    },
    flower: { at: [0, 46], art: bloom() },
    glass: {
      art: [
        k.flat(k.path('M-34 48L-34 -10C-34 -58 34 -58 34 -10L34 48Z'), 'ice', 'light', 0.32),
        k.stroke(k.path('M-34 48L-34 -10C-34 -58 34 -58 34 -10L34 48Z'), 'ice', 4, 'light'),
        k.stroke(k.line([-22, 20], [-22, -14]), 'milk', 6, 'shine', 0.8),
      ],
    },
  },
  animations: {
    glass_idle: softly(3, show('flower', [0, 'rest']), sway('flower', { turn: 4 })),
    glass_empty: movement(2, show('flower', [0, null]), breathe('glass', 0)),
  },
};

/** Waits beside the garden until all is found. */
const prize: Rig = {
  size: [150, 150],
  parts: chestParts('red'),
  animations: {
    red_idle_closed: chestWaits,
    red_open: chestOpens,
  },
};

/**
 * Zero counts as an amount, so there are five chests for up to four flowers. A further amount also
 * needs a further place in the list of x below, or its chest would look like the one before.
 */
const FOUND = [0, 1, 2, 3, 4];
/** In place of the glasses: it stands open, and fills up. */
const treasure: Rig = {
  size: [260, 170],
  parts: Object.fromEntries(
    FOUND.map((amount) => {
      // The first two flowers lie at the sides, the next two 16 higher between them. For 3 this
      // gives x -42 and 42 at height -10, and -14 at -26.
      const filling = [-42, 42, -14, 16]
        .slice(0, amount)
        .map((x, index) => k.at(x, index < 2 ? -10 : -26, k.blossom(20, 'violet')));
      const chest = k.coffer({ w: 1, d: 0.62, h: 56 }, { paint: 'red', lid: 'open', filling });
      // All chests stand on the same spot, so no more than one may be shown at a time. `as const`
      // keeps the place a pair; otherwise its type would widen to a list of numbers.
      return [`chest${amount}`, { at: [0, 56] as const, hidden: true, art: chest }];
    }),
  ),
  animations: Object.fromEntries(
    FOUND.flatMap((amount) => {
      const chest = `chest${amount}`;
      // Two pairs of name and movement for each amount. `flatMap` takes away just the outer list,
      // so `Object.fromEntries` still gets pairs.
      return [
        [`idle_${amount}`, softly(2.6, show(chest, [0, 'rest']), breathe(chest, 0.02))],
        [
          `animation_${amount}`,
          movement(0.8, show(chest, [0, 'rest']), hop(chest, { height: 20, length: 0.6 })),
        ],
      ];
    }),
  ),
};

const puffs = [-40, 0, 40];
/**
 * The middle puff sits 16 higher than its neighbours. Each drifts outwards by 0.8 of its own x:
 * the left one goes from -40 to -72, while the middle one rises straight. Growing, drifting and
 * fading use different channels, so they may overlap in time.
 */
const clouds: Rig = {
  size: [160, 120],
  parts: Object.fromEntries(
    puffs.map((x, index) => [
      `puff${index}`,
      {
        at: [x, 10 - (index % 2) * 16] as const,
        art: k.body(k.cloud(0, 0, 46, 30, 7), 'sand', { line: 3 }),
      },
    ]),
  ),
  animations: {
    animation: movement(
      0.8,
      puffs.map((x, index) => [
        popIn(`puff${index}`, { length: 0.25 }),
        poses(`puff${index}`, [0.2, {}], [0.8, { x: x * 0.8, y: -30 }]),
        fadeOut(`puff${index}`, { at: 0.45, length: 0.35 }),
      ]),
    ),
  },
};

/**
 * The turn applies to card and picture together, around the card's middle.
 */
const sticker = (x: number, y: number, art: k.Art, turn: number) =>
  k.at(x, y, [k.body(k.rect(-34, -34, 68, 68, 12), 'milk', { line: 3 }), k.at(0, 4, art, { scale: 0.8 })], {
    rotate: turn,
  });

/** Of the album: it fills up from the first page on. */
const stickers = [
  sticker(-190, -70, k.blossom(24, 'pink'), -6),
  sticker(-90, -64, k.goldStar(24), 5),
  sticker(-186, 40, k.gem(22, 'sky'), 4),
  sticker(-88, 46, k.at(0, 22, k.mushroom(44)), -5),
  sticker(70, -66, k.at(0, 20, k.tulip(40, 'red')), 4),
  sticker(176, -60, k.body(k.heart(0, 0, 20), 'red', { line: 3 }), -4),
  sticker(72, 44, k.moon(24), -3),
  sticker(178, 48, k.at(0, 22, k.bush(50)), 6),
];
/**
 * Parts and animations both take their names from here, so they cannot drift apart.
 */
const partOf = (index: number) => `sticker${index}`;

/**
 * The frames are centred at x -190 and -84 on the left page, 70 and 176 on the right, and at y -63
 * and 47. The stickers have their own coordinates close to these, so move both together.
 */
const page = (side: number): k.Art => [
  k.body(k.rect(side < 0 ? -262 : 2, -150, 260, 300, 18), 'berry', { line: 6, depth: 10 }),
  k.flat(k.rect(side < 0 ? -248 : 8, -136, 240, 272, 10), 'parchment', 'light'),
  [-1, 1].map((row) =>
    [70, 176].map((x) =>
      k.stroke(k.rect((side < 0 ? x - 260 : x) - 32, row * 55 - 40, 64, 64, 12), 'sand', 4, 'base'),
    ),
  ),
];

/**
 * There is one more `stickers_` animation than there are stickers, because `stickers_0` is the
 * empty album. `stickers_3` shows the first three in the order of the list, so reordering the list
 * changes which ones come first.
 */
const book: Rig = {
  size: [600, 400],
  parts: {
    left: { art: page(-1) },
    right: { art: page(1) },
    ...Object.fromEntries(stickers.map((art, index) => [partOf(index), { art, hidden: true }])),
  },
  animations: {
    animation: movement(
      1.2,
      stickers.map((_sticker, index) => popIn(partOf(index), { at: 0.1 * index })),
    ),
    idle: softly(3, pulse(partOf(0), 0.04)),
    ...Object.fromEntries(
      Array.from({ length: stickers.length + 1 }, (_, amount) => [
        `stickers_${amount}`,
        movement(
          1,
          stickers.slice(0, amount).map((_sticker, index) => show(partOf(index), [0, 'rest'])),
        ),
      ]),
    ),
  },
};

const light: Rig = {
  size: [600, 400],
  parts: { rays: { art: k.rays(230, 18, 'lemon', 0.5), light: true } },
  animations: { animation: movement(1, popIn('rays')), idle: softly(6, spin('rays', 0.1)) },
};

/** A level is won, something is done with what it brings, and a prize follows. */
const guide = (tool: k.Art, place: k.Art): Rig => {
  // The order matters: the first two pages get the tool, while the third is the prize and hops
  // instead. The moves check for these indexes, so a page put in between would need them changed.
  const pages = [
    [
      k.body(k.rect(-110, -70, 220, 140, 30), 'leaf', { line: 6, depth: 10 }),
      k.letters('1', 84, 'milk', { line: 6 }),
    ],
    place,
    k.at(0, 60, k.gift(0.9, 'sky')),
  ];
  // Pages count from 0 and stages from 1, so `stage2` shows `page1`. The tool stays hidden until
  // 0.6, then grows while it rises from 40 below. By 1 it stands at 50 times the index: in its
  // place in the first stage, 50 to the right in the second. An empty list stands for no moves.
  return {
    size: [400, 400],
    parts: {
      ...Object.fromEntries(pages.map((art, index) => [`page${index}`, { hidden: true, art }])),
      tool: { at: [0, -10], hidden: true, art: tool },
    },
    animations: Object.fromEntries(
      pages.map((_, index) => [
        `stage${index + 1}`,
        movement(
          2.4,
          show(`page${index}`, [0, 'rest']),
          index === 2 ? hop('page2', { at: 0.4, height: 24 }) : [],
          index < 2
            ? [
                show('tool', [0, null], [0.6, 'rest']),
                poses(
                  'tool',
                  [0.6, { scale: 0, y: 40 }, 'out'],
                  [1, { x: 50 * index }],
                  [2.4, { x: 50 * index }],
                ),
              ]
            : [],
        ),
      ]),
    ),
  };
};

/** At the side of the screen. */
const icon = (art: k.Art): Rig => ({
  size: [150, 150],
  parts: { tool: { art } },
  animations: { animation: movement(1.4, hop('tool', { at: 0.2, height: 20, length: 0.7 })) },
});

/**
 * In the spread objects the constants' names become the skeletons' names, so renaming `holder` or
 * `book` also renames what the bundle offers. Both guides use the key `guide_stages`, which is no
 * clash, as they are in different bundles.
 */
export const sets: SkeletonSet[] = [
  {
    bundle: 'treasuresearch',
    skeletons: {
      ...{ holder, clouds, prize, treasure_json: treasure },
      treasure_icon_json: icon(k.at(-16, 34, k.spade(86), { rotate: 20 })),
    },
  },
  {
    bundle: 'stickers_collection',
    skeletons: {
      ...{ book, light },
      stickers_icon_json: icon(k.at(0, 0, sticker(0, 0, k.goldStar(26), -6), { scale: 1.3 })),
    },
  },
  {
    bundle: 'treasuresearchguidewindow',
    skeletons: {
      guide_stages: guide(k.at(70, -40, k.spade(120), { rotate: 20 }), [
        k.body(k.rect(-120, -80, 240, 160, 20), 'umber', { line: 5, depth: 8 }),
        k.at(0, 40, bloom(), { scale: 1.5 }),
      ]),
    },
  },
  {
    bundle: 'stickerscollectionguidewindow',
    skeletons: {
      guide_stages: guide(sticker(70, -50, k.goldStar(26), 8), [
        k.body(k.rect(-120, -90, 240, 180, 16), 'berry', { line: 5, depth: 8 }),
        k.flat(k.rect(-106, -76, 212, 152, 8), 'parchment', 'light'),
      ]),
    },
  },
];
