/*
 * Draws the tiles, goods, tabs and cart of the shop and exports them as sets, one entry for a
 * bundle and its frames. The goods are functions from a size `r` to art, so `heap`, `film` and
 * `energyForCoins` can arrange coins, signs or the energy of an island alike. Everything is built
 * while the module loads, which means a constant must stand above the code that calls it. In each
 * list later art covers earlier art.
 */
import { signs, workerWith } from './buttons.ts';
import type { Drawing, DrawingSet } from './Drawing.ts';
import { downwards, parchment, screen } from './interface.ts';
import * as k from './kit.ts';
import { dragonEgg } from './parts/dragons.ts';
import { shield } from './parts/tools.ts';
import { pumpkinCap } from './units/halloween/worker.ts';
import { bellRoof, braid } from './units/rapunzel/parts.ts';
import { jellyfish } from './units/undersea/parts.ts';

// The tiles of the shop, what lies on them, and the cart of the stalls on the island.

const { at, body, flat, stroke, times } = k;
/**
 * Gives a sign the same form as `k.coin`, a function of `r`. The name is looked up only when that
 * function is called, and the `!` hides a missing one from the type check, so a name must exist in
 * `signs` or building the drawing throws.
 */
const sign = (name: string) => (r: number) => signs[name]!(r);

/** A card of parchment on a board of wood; the middle two columns and rows stretch. */
const card = (width: number, height: number): Drawing => {
  // Taking 8 from each side length leaves a margin of 4 all round, so a card of 140 has its board
  // from 4 to 136.
  const board = k.rect(4, 4, width - 8, height - 8, 38);
  // The two equal stops make an even band across the middle, so stretching there does not smear
  // the gradient. On a card of 140 it runs from about 65 to 75, around the middle at 70. The
  // parchment and its rim repeat the same rectangle and have to change together.
  return k.picture(width, height, [
    downwards(
      board,
      ['wood', 'light', 0],
      ['wood', 'base', 0.46],
      ['wood', 'base', 0.54],
      ['wood', 'dark', 1],
    ),
    stroke(board, 'timber', 6),
    parchment(k.rect(19, 19, width - 38, height - 38, 26), 6),
    stroke(k.rect(19, 19, width - 38, height - 38, 26), 'timber', 3, 'base', 0.7),
  ]);
};

/** Bears a name or an amount; its middle stretches. */
const plate = (paint: k.Paint, width = 150, height = 92): Drawing => {
  // Ends 6 above the lower edge, while the darker copy drawn beneath ends 3 above it. With a
  // height of 92 that is 86 against 89, which leaves a lip of 3 showing as thickness.
  const shape = k.rect(4, 4, width - 8, height - 10, 30);
  const inner = k.rect(13, 12, width - 26, height - 27, 22);
  // The darker copy must come first, or it would cover the face. Between 0.35 and 0.66 the colour
  // stays the same, which keeps the stretched middle even.
  return k.picture(width, height, [
    flat(k.rect(4, 9, width - 8, height - 12, 30), k.shade(paint, -0.35)),
    downwards(shape, [paint, 'light', 0], [paint, 'base', 0.35], [paint, 'base', 0.66], [paint, 'dark', 1]),
    stroke(shape, paint, 5),
    stroke(inner, 'gold', 3, 'light', 0.55),
  ]);
};

/** What is sold in packs lies in a heap, which grows with each row. */
const heap = (rows: number, one: (r: number) => k.Art): Drawing => {
  // Six rows need closer steps to stay on the canvas, which reaches 125 up from the middle. Steps
  // of 31 put the top piece at 78 - 5 * 31 = -77, and with its radius of 33 it ends at -110; steps
  // of 37 would take it to -140.
  const [r, wide, high] = [33, 47, rows > 5 ? 31 : 37];
  return k.icon(330, 250, [
    k.shadow(0, 106, 29 * Math.min(rows, 5), 16),
    times(rows, (row) =>
      times(row + 1, (index) => {
        // Half the row number shifts each row to the middle: row 2 holds three pieces at -47, 0
        // and 47.
        const x = (index - row / 2) * wide;
        // Tilts come from the index and not from chance, so the picture is the same on each build.
        // They stay between -18 and 18 degrees in steps of 9: index 0 gives -18, 1 gives 0, 2
        // gives 18.
        const turn = ((row * 5 + index * 7) % 5) * 9 - 18;
        // Row 0 is the single piece on top and the last row always rests at 78; three rows lie at
        // 4, 41 and 78. Lower rows are drawn later and so overlap those above.
        return at(x, 78 - (rows - 1 - row) * high, one(r), { rotate: turn });
      }),
    ),
    at(-rows * 17, 60 - rows * 24, k.sparkle(17)),
    at(rows * 22, 78 - rows * 14, k.sparkle(12)),
  ]);
};

/** A film is watched for it. */
const film = (one: (r: number) => k.Art): Drawing =>
  k.icon(300, 240, [
    k.shadow(0, 104, 104, 17),
    at(0, -10, screen(92)),
    [-1, 1].map((side) => body(k.rect(side * 52 - 9, 64, 18, 40, 7), 'violet', { line: 4 })),
    at(78, 58, one(46), { rotate: 10 }),
    at(-84, 74, one(31), { rotate: -14 }),
    at(-108, -78, k.sparkle(15)),
  ]);

/**
 * The coins come last to lie in front of the energy. Their index turns them by -18, -5, 8 and 21
 * degrees, so that no two look alike.
 */
const energyForCoins = (one: (r: number) => k.Art): Drawing =>
  k.icon(300, 240, [
    k.shadow(0, 102, 104, 17),
    k.glow(0, -10, 106, 'lemon', 0.5),
    at(0, -14, one(96)),
    [
      [-84, 74],
      [-44, 88],
      [48, 86],
      [88, 70],
    ].map(([x, y], index) => at(x!, y!, k.coin(28), { rotate: index * 13 - 18 })),
  ]);

/** At the tower energy comes in flasks, and a plait keeps their corks in place. */
const flask = (r: number) => [
  body(
    k.blob([
      [-r * 0.2, -r * 0.66],
      [-r * 0.24, -r * 0.36],
      [-r * 0.78, r * 0.26],
      [-r * 0.5, r * 0.86],
      [r * 0.5, r * 0.86],
      [r * 0.78, r * 0.26],
      [r * 0.24, -r * 0.36],
      [r * 0.2, -r * 0.66],
    ]),
    'ice',
    {
      on: [
        k.flat(k.rect(-r, -r * 0.06, r * 2, r * 1.2), 'water'),
        k.flat(k.ellipse(0, -r * 0.06, r * 0.7, r * 0.08), 'sky', 'light'),
      ],
    },
  ),
  at(0, r * 0.36, k.bolt(r * 0.46, 'lemon')),
  k.highlight(
    [
      [-r * 0.54, r * 0.1],
      [-r * 0.58, r * 0.4],
    ],
    r * 0.09,
  ),
  body(k.rect(-r * 0.24, -r * 0.96, r * 0.48, r * 0.34, r * 0.06), 'clay'),
  braid(
    [
      [-r * 0.3, -r * 0.42],
      [0, -r * 0.34],
      [r * 0.34, -r * 0.44],
      [r * 0.5, -r * 0.1],
    ],
    r * 0.24,
    { ribbon: 'pink' },
  ),
];

/** Under the sea energy swims, and nobody holds it with bare hands. */
const stinging = (r: number) => [
  k.glow(0, -r * 0.2, r, 'lemon', 0.5),
  at(0, -r * 0.08, [jellyfish(r * 0.74, 'sky'), at(0, -r * 0.34, k.bolt(r * 0.42, 'lemon'))]),
];

/** The fields of the wheel, with energy for the lucky. */
const wheelOfEnergy = k.icon(300, 240, [
  k.shadow(0, 104, 92, 17),
  body(
    k.poly(
      [
        [-34, 106],
        [0, 20],
        [34, 106],
      ],
      8,
    ),
    'timber',
    { line: 4 },
  ),
  body(k.circle(0, -4, 92), 'gold', { line: 5, gloss: true }),
  times(8, (index) => {
    // `turn` is a part of one field: 0 is its first edge, 1 its last, which is also the first edge
    // of the next field, so neighbours meet without a gap.
    const point = (turn: number): [number, number] => {
      // Eight fields share the full circle, 45 degrees each. Field 0 starts at the right, and
      // since y grows downwards the count runs clockwise.
      const angle = ((index + turn) / 8) * 2 * Math.PI;
      // The fields turn around y = -8, but the gold disc around -4 with radius 92. The gold rim is
      // therefore 6 wide at the top and 14 at the bottom.
      return [Math.cos(angle) * 82, -8 + Math.sin(angle) * 82];
    };
    // The extra corner at 0.5 brings the straight outer edge closer to a circle: it falls short by
    // at most about 1.6 instead of 6.2. With an even number of fields the two colours also
    // alternate where the last meets the first.
    return flat(k.poly([[0, -8], point(0), point(0.5), point(1)], 0), index % 2 ? 'cream' : 'coral');
  }),
  body(k.circle(0, -8, 36), 'violet', { line: 4 }),
  at(0, -8, sign('energy')(30)),
  at(
    0,
    -94,
    body(
      k.poly(
        [
          [-15, -14],
          [15, -14],
          [0, 18],
        ],
        4,
      ),
      'red',
      { line: 4 },
    ),
  ),
]);

/**
 * The shackle is drawn before the body because its ends reach down to y = 0, while the body starts
 * at -14 and hides them.
 */
const lock = k.icon(190, 210, [
  k.shadow(0, 88, 74, 12),
  k.tube(k.path('M-42 0V-38C-42 -94 42 -94 42 -38V0'), 'silver', 22),
  body(k.rect(-68, -14, 136, 102, 24), 'gold', { line: 5, gloss: true }),
  body(k.circle(0, 28, 15), 'timber', { line: 0 }),
  flat(k.rect(-6, 30, 12, 32, 5), 'timber'),
]);

/** Behind what is said below the goods; its middle stretches. */
const strip: Drawing = k.picture(60, 90, [
  downwards(k.rect(0, 0, 60, 90), ['timber', 'base', 0], ['timber', 'base', 0.5], ['timber', 'dark', 1]),
  flat(k.rect(0, 0, 60, 6), 'wood', 'light'),
  flat(k.rect(0, 84, 60, 6), 'timber', 'line'),
]);

/**
 * A single bent line again serves as both hands; the longer one measures 15 and stays within the
 * inner dial of 24.
 */
const clock = k.icon(76, 76, [
  body(k.circle(0, 0, 33), 'gold', { line: 4 }),
  body(k.circle(0, 0, 24), 'milk', { line: 3 }),
  stroke(k.line([0, -15], [0, 0], [11, 6]), 'timber', 5),
]);

// The cart is seen from the side: what is bought lies between its back and its front.
const wheels = [-46, 46].map((x) => at(x, 52, k.wheel(19)));
/**
 * Shares the canvas size and origin of `cartTop`, so the two fit when laid over each other without
 * an offset. The back edge at -26 stands 22 above the front edge at -4, and the goods show in that
 * gap. The ground shadow belongs here, behind everything else.
 */
const cartBottom = k.icon(200, 150, [
  k.shadow(0, 70, 82, 9),
  body(
    k.poly(
      [
        [-84, -26],
        [84, -26],
        [68, 12],
        [-68, 12],
      ],
      8,
    ),
    'timber',
    { line: 4 },
  ),
]);
/**
 * The handle starts at (74, 20), just inside the body, and is drawn first so that the wood covers
 * its foot. The wheels come last, in front of the planks.
 */
const cartTop = k.icon(200, 150, [
  stroke(k.line([74, 20], [96, -22]), 'timber', 10, 'base'),
  body(
    k.poly(
      [
        [-84, -4],
        [84, -4],
        [68, 44],
        [-68, 44],
      ],
      9,
    ),
    'wood',
    {
      line: 4,
      on: [14, 30].map((y) => stroke(k.line([-90, y], [90, y]), 'timber', 3, 'base', 0.6)),
    },
  ),
  wheels,
]);

/** In the haunted village energy is brewed, and poured into whatever has a face. */
const brewed = (r: number) => [
  k.glow(0, 0, r * 1.1, 'lime', 0.5),
  at(0, r * 0.84, k.pumpkin(r * 1.9, 'flame')),
  at(0, r * 0.08, k.bolt(r * 0.56, 'lemon')),
];

/**
 * Keeps all tabs at one size; the offsets in the calls below place art whose own origin is not its
 * middle.
 */
const tab = (art: k.Art): Drawing => k.fitted(84, 84, art);

/**
 * The last three entries use the same four frame names, each with its own energy. `as const` keeps
 * the pairs as tuples, so `energy` is typed as a function and not as a string or a function.
 * `game_halloween` occurs twice with different frames, so code that gathers sets by bundle has to
 * join them and not let one replace the other.
 */
export const sets: DrawingSet[] = [
  {
    bundle: 'tile_shop',
    frames: {
      shop_tile_bg_png: card(140, 140),
      shop_tile_bg_small_png: card(120, 120),
      shop_title: plate('berry'),
      shop_title_off: plate('slate'),
      description_bg: plate('teal', 150, 110),
      description_bg_off: plate('slate', 150, 110),
      rewards_block_bg_png: plate('sand', 110, 76),
      gold500_png: heap(2, sign('gold')),
      gold1800_png: heap(3, sign('gold')),
      gold3800_png: heap(4, sign('gold')),
      gold6000_png: heap(5, sign('gold')),
      gold25000_png: heap(6, sign('gold')),
      gold_for_video_png: film(sign('gold')),
      soft_currency_very_small_png: heap(2, k.coin),
      soft_currency_small_png: heap(3, k.coin),
      soft_currency_medium_png: heap(4, k.coin),
      soft_currency_large_png: heap(5, k.coin),
      coins_for_video_png: film(k.coin),
      energy_for_coins_png: energyForCoins(sign('energy')),
      lives_for_video_png: film(sign('energy')),
      energy_lottery_png: wheelOfEnergy,
      lock_png: lock,
      line_png: strip,
      units_shop_timer: clock,
      cart_bottom_png: cartBottom,
      cart_top_png: cartTop,
      cart_amount_bg: k.icon(66, 66, body(k.circle(0, 0, 29), 'red', { line: 4, gloss: true })),
      tab_fruitshop: tab(at(0, 2, k.fruit(30, 'red'))),
      tab_resourceshop: tab(at(0, 24, k.crate(0.36))),
      tab_discountshop: tab(at(0, 30, k.gift(0.42))),
      tab_drshop: tab(at(0, 36, dragonEgg(74, 'teal'))),
      tab_drfactory: tab(shield()),
      tab_seashop: tab(at(0, 4, k.scallop(32, 'coral'))),
      tab_seafactory: tab(at(0, -26, k.anchor(58, 'iron'))),
      tab_xmshop: tab(at(0, 34, k.gift(0.44, 'red', 'gold'))),
      tab_xmfactory: tab([k.gear(33, 'gold', 9), at(0, 9, k.gift(0.2, 'leaf', 'cream'))]),
      tab_hlshop: tab(at(0, 34, k.pumpkin(74, 'flame', true))),
      tab_rpshop: tab(at(0, 36, bellRoof(34, 74))),
    },
  },
  { bundle: 'game_halloween', frames: { worker_icon_png: k.icon(50, 50, workerWith(24, pumpkinCap(20))) } },
  ...(
    [
      ['game_rapunzel', flask],
      ['game_halloween', brewed],
      ['undersea', stinging],
    ] as const
  ).map(([bundle, energy]) => ({
    bundle,
    frames: {
      energy_for_coins_png: energyForCoins(energy),
      lives_for_video_png: film(energy),
      shop_energy_png: k.fitted(64, 64, energy(30)),
      energy_icon: k.fitted(110, 120, energy(54)),
    },
  })),
];
