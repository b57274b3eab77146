/*
 * Draws what is seen around and during a level: boosters, their tiles before the start, prizes,
 * hearts, message bands and backgrounds. Short makers fix the size and outline of a kind of
 * picture and leave the paint or the mark to the caller, so states of one thing differ in colour
 * alone. The list of boosters is turned into frames by position, which makes its order part of the
 * frame names. All art is built once, when the module loads.
 */
import type { Drawing, DrawingSet } from './Drawing.ts';
import { downwards } from './interface.ts';
import * as k from './kit.ts';

// For games of the family that are played in levels. This one shows it in its gallery only.

const { at } = k;

/**
 * One size for the whole list of boosters, so entries there are drawn around 0, 0 without a frame
 * of their own.
 */
const booster = (art: k.Art): Drawing => k.fitted(90, 90, art);

/**
 * The coloured field keeps a margin of 7 inside the card on all sides. The mark comes last to lie
 * on top and shares the card's coordinates, so a caller can shift, turn and shrink the whole with
 * a single placement, as the booster with two cards does.
 */
const card = (paint: k.Paint, mark: k.Art): k.Art => [
  k.body(k.rect(-26, -36, 52, 72, 9), 'milk', { line: 4 }),
  k.flat(k.rect(-19, -29, 38, 58, 5), paint, 'light', 0.5),
  mark,
];
/**
 * It spans -17 to 17 around its middle. The booster of four tiles sets the middles at -19 and 19,
 * which leaves 4 between neighbours for their outlines.
 */
const tile = (paint: k.Paint): k.Art =>
  k.body(k.rect(-17, -17, 34, 34, 8), paint, { line: 3.5, gloss: true });
/**
 * Six of these make the face of the die, in two columns at -14 and 14. Within a column the middles
 * are 14 apart, so with a radius of 6 there is a gap of 2 between pips.
 */
const pip = (x: number, y: number): k.Art => k.flat(k.circle(x, y, 6), 'berry');
/** An arrow that turns back. */
const back = (paint: k.Paint): k.Art =>
  k.body(k.path('M-38 -6L-4 -36L-4 -18C28 -18 38 6 30 34C24 16 12 10 -4 12L-4 28Z'), paint, {
    line: 4,
    gloss: true,
  });

/**
 * Read by position for the booster of four tiles: red top left, sky top right, gold bottom left,
 * leaf bottom right. That booster asks for four entries and asserts that each is there, so a
 * shorter list would slip past the type check.
 */
const TILES: readonly k.Paint[] = ['red', 'sky', 'gold', 'leaf'];

/** By their ids. */
const boosters: readonly k.Art[] = [
  at(0, 4, k.hammer(74), { rotate: 30 }),
  k.orb(32, 'violet'),
  k.times(4, (index) => at(index % 2 ? 19 : -19, index < 2 ? -19 : 19, tile(TILES[index]!))),
  at(-4, 30, k.lantern(34)),
  card('violet', k.goldStar(17)),
  at(0, 4, k.arrow(76), { rotate: 40 }),
  k.goldStar(36),
  at(0, 34, k.flame(74)),
  at(0, 30, k.pot(60, 46, 'red')),
  [k.body(k.circle(-7, -7, 26), 'ice', { line: 6 }), k.stroke(k.line([13, 13], [34, 34]), 'timber', 13)],
  k.body(k.path('M-34 -30L-12 -30L-12 4A12 12 0 0 0 12 4L12 -30L34 -30L34 6A34 34 0 0 1 -34 6Z'), 'red', {
    line: 4,
    gloss: true,
    on: k.flat(k.rect(-40, -32, 80, 16), 'silver'),
  }),
  at(
    0,
    0,
    [
      k.body(k.rect(-30, -30, 60, 60, 14), 'milk', { line: 4, gloss: true }),
      [-14, 14].flatMap((x) => [-14, 0, 14].map((y) => pip(x, y))),
    ],
    { rotate: 12 },
  ),
  [-1, 1].map((side) => at(side * 15, 2, card('rose', k.goldStar(14)), { rotate: side * 14, scale: 0.84 })),
  [k.rays(40, 10), k.letters('A', 42, 'flame')],
  [
    k.body(k.path('M-40 0C-22 -30 22 -30 40 0C22 30 -22 30 -40 0Z'), 'milk', { line: 4 }),
    k.body(k.circle(0, 0, 17), 'teal', { line: 3 }),
    k.flat(k.circle(0, 0, 8), 'ink'),
  ],
  [k.letters('?', 58, 'sky'), k.sparkles(30, 34, 4)],
  [at(-14, -10, tile('sky')), at(14, 12, tile('gold')), at(20, -20, back('lime'), { scale: 0.4 })],
  [at(-16, 12, tile('leaf')), at(14, -12, tile('red')), at(-20, -20, back('lime'), { scale: 0.4 })],
  back('sky'),
  [at(0, 16, tile('violet')), at(0, -12, back('honey'), { scale: 0.6 })],
];

/** A band over the whole screen: only the middle columns stretch. */
const ribbon = (paint: k.Paint): Drawing => {
  // The cloth runs from -20 to 120 in a picture 100 wide, so its ends are cut off and every column
  // looks the same. That is what allows stretching sideways without a visible seam. The shadow
  // lies 8 lower and ends at 166, still inside the height of 170.
  const cloth = k.rect(-20, 12, 140, 146);
  return k.picture(100, 170, [
    k.flat(k.rect(-20, 20, 140, 146), 'ink', 'base', 0.2),
    downwards(cloth, [paint, 'light', 0], [paint, 'base', 0.4], [paint, 'dark', 1]),
    [20, 150].map((y) => k.flat(k.rect(-20, y - 3, 140, 6), 'gold')),
  ]);
};

/**
 * The options take their type from the kit's own function, so they follow it when it changes. The
 * scenery is asked for 60 wider and 60 higher than the picture, which gives it room to run past
 * the edges. An empty object leaves each choice to the kit, while the hard level names its own
 * sky, glow and ground.
 */
const scene = (options: Parameters<typeof k.scenery>[2]): Drawing =>
  k.picture(1000, 750, at(500, 375, k.scenery(1060, 810, options)));

/** Of the window before a level: the same tile in the colour of its state. */
const booth = (paint: k.Paint, rim: k.Paint): Drawing => {
  // The inset of 4 leaves room for the rim: half of its 6 lies outside the shape, which still
  // keeps 1 free at the edge of the picture.
  const shape = k.rect(4, 4, 92, 92, 22);
  // The rim is drawn after the fill, otherwise the fill would hide its inner half.
  return k.picture(100, 100, [
    downwards(shape, [paint, 'light', 0], [paint, 'base', 0.33], [paint, 'base', 1]),
    k.stroke(shape, rim, 6),
  ]);
};
/**
 * Used both for the round buttons before a level and for the count on a booster during it, so a
 * change here shows in two bundles.
 */
const badge = (paint: k.Paint): Drawing =>
  k.icon(84, 84, k.body(k.circle(0, 0, 36), paint, { line: 4, gloss: true }));
/**
 * Full and empty hearts come from the same shape and size and differ in paint only, so one can
 * take the place of the other without a jump.
 */
const heart = (paint: k.Paint): Drawing =>
  k.icon(84, 80, k.body(k.heart(0, 0, 34), paint, { line: 4, gloss: true }));

/**
 * Two groups of names here are computed. A booster is named after its place in the list, the
 * hammer being booster_0 and the last entry booster_19, so new ones belong at the end, as
 * inserting one would shift the names of all that follow. Prizes start at 4: teal gives prize_4 at
 * a scale of 0.22 and slate gives prize_5 at 0.19.
 */
export const sets: DrawingSet[] = [
  {
    bundle: 'boosters_before',
    frames: {
      booster_before_bg_png: booth('parchment', 'wood'),
      booster_before_bg_on_png: booth('lime', 'pine'),
      booster_before_bg_off_png: booth('silver', 'slate'),
      booster_before_lock_png: k.icon(110, 110, k.lock(54)),
      booster_before_purple_button_png: badge('violet'),
      booster_before_green_button_png: badge('leaf'),
      booster_before_plus_icon_png: k.icon(44, 44, [
        k.stroke(k.line([-15, 0], [15, 0]), 'milk', 9, 'light'),
        k.stroke(k.line([0, -15], [0, 15]), 'milk', 9, 'light'),
      ]),
      booster_before_check_icon_png: k.icon(
        48,
        44,
        k.stroke(k.line([-16, 0], [-4, 12], [17, -12]), 'milk', 9, 'light'),
      ),
      booster_before_lantern_icon_png: k.icon(52, 60, k.lantern(44)),
      booster_before_level_bg: k.picture(100, 60, k.flat(k.rect(2, 2, 96, 56, 16), 'slate', 'dark', 0.9)),
      booster_before_price_bg_png: k.icon(
        130,
        56,
        k.body(k.rect(-60, -23, 120, 46, 16), 'berry', { line: 4 }),
      ),
    },
  },
  {
    bundle: 'level_start_window',
    frames: {
      signpost_png: k.fitted(420, 250, [
        k.shadow(0, 100, 90, 14),
        at(-96, 100, k.bush(110, 74)),
        at(0, 100, k.sign(150, 'wood', k.goldStar(26))),
        at(110, 100, k.flower(70, k.blossom(17, 'rose'))),
      ]),
    },
  },
  {
    bundle: 'victorywindow',
    frames: {
      home_icon_png: k.icon(70, 66, [
        k.flat(
          k.poly(
            [
              [-30, 2],
              [0, -28],
              [30, 2],
            ],
            5,
          ),
          'milk',
          'light',
        ),
        k.flat(k.rect(-20, -2, 40, 30, 5), 'milk', 'light'),
        k.flat(k.rect(-7, 8, 14, 20, 4), 'brick'),
      ]),
    },
  },
  {
    bundle: 'prolongation_window',
    frames: {
      label_moves_png: k.icon(190, 200, [
        k.rays(92, 12, 'lemon', 0.6),
        k.body(k.circle(0, 0, 66), 'sky', { line: 6, gloss: true }),
      ]),
    },
  },
  { bundle: 'lose_window', frames: { heart_png: heart('red'), heart_empty_png: heart('silver') } },
  {
    bundle: 'boosters',
    frames: Object.fromEntries(boosters.map((art, id) => [`booster_${id}`, booster(art)])),
  },
  {
    bundle: 'level_game',
    frames: {
      booster_amount_bg_png: badge('violet'),
      rocket_png: k.fitted(70, 130, [
        at(0, 78, k.flame(44), { rotate: 180 }),
        k.body(
          k.poly(
            [
              [-34, 44],
              [0, 6],
              [34, 44],
            ],
            6,
          ),
          'red',
          { line: 4 },
        ),
        k.body(k.path('M0 -62C26 -30 24 12 16 44L-16 44C-24 12 -26 -30 0 -62Z'), 'milk', {
          line: 4,
          gloss: true,
        }),
        k.body(k.circle(0, -14, 10), 'sky', { line: 4 }),
      ]),
      stars_png: k.icon(130, 130, k.goldStar(56)),
      ...Object.fromEntries(
        (['teal', 'slate'] as const).map((paint, index) => [
          `prize_${index + 4}`,
          k.fitted(86, 74, at(0, 23, k.gift(0.22 - 0.03 * index, paint, 'red'))),
        ]),
      ),
      moves_png: k.fitted(130, 130, at(0, 4, k.arrow(110), { rotate: 40 })),
      random_boosters_png: k.icon(130, 130, [
        k.body(k.rect(-46, -46, 92, 92, 18), 'violet', { line: 5, gloss: true }),
        k.letters('?', 64, 'cream'),
      ]),
      slot_machine_ticket: k.icon(
        130,
        130,
        at(0, 0, k.body(k.rect(-54, -32, 108, 64, 12), 'honey', { line: 5, on: k.goldStar(24) }), {
          rotate: -14,
        }),
      ),
      cards_png: k.icon(
        130,
        130,
        [-12, 10].map((rotate, index) =>
          at(
            index ? 22 : -22,
            index ? 6 : 0,
            [
              k.body(k.rect(-32, -44, 64, 88, 11), 'milk', { line: 5 }),
              k.goldStar(20, index ? 'sky' : 'gold'),
            ],
            { rotate },
          ),
        ),
      ),
      lantern_streak_icon: k.icon(60, 66, k.lantern(50)),
      collected_gold_png: k.icon(60, 56, k.gem(24, 'red')),
    },
  },
  {
    bundle: 'gamemessage',
    frames: {
      gamemessage_bg_png: ribbon('violet'),
      gamemessage_bg_hard_png: ribbon('brick'),
      title_bg_png: k.icon(260, 64, k.body(k.rect(-124, -26, 248, 52, 18), 'gold', { line: 4 })),
    },
  },
  { bundle: 'game_background', frames: { background: scene({}) } },
  {
    bundle: 'game_background_hard',
    frames: { background: scene({ sky: 'plum', glow: 'coral', ground: k.mix('moss', 'umber') }) },
  },
];
