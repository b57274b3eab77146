/*
 * Draws the tables, fields, tabs and small icons of the clan windows. Plate, icon, tab and plus
 * are shared shapes that the two sets at the end fill with paints and sizes. The heads in people
 * are made once and appear in several frames, so a change to them shows in each of those.
 */
import type { Drawing, DrawingSet } from '../Drawing.ts';
import { downwards } from '../interface.ts';
import * as k from '../kit.ts';

const { at } = k;

/** Only its middle stretches. */
const plate = (width: number, height: number, paint: k.Paint, rim: k.Paint): Drawing => {
  // The corner radius grows with the height: about 32 for a row 118 high and about 22 for a plate
  // of 80. The inset of 3 leaves room for the outer half of the rim, which is 2.5.
  const shape = k.rect(3, 3, width - 6, height - 6, height * 0.27);
  return k.picture(width, height, [
    downwards(shape, [paint, 'light', 0], [paint, 'base', 0.5], [paint, 'dark', 1]),
    k.stroke(shape, rim, 5),
  ]);
};

/**
 * The order gives the prize numbers: gold is clan_prize_1, copper is clan_prize_3.
 */
const METALS: readonly k.Paint[] = ['gold', 'silver', 'copper'];

const icon = (...art: k.Art[]): Drawing => k.fitted(64, 64, art);
const tab = (...art: k.Art[]): Drawing => k.icon(80, 80, art);
/**
 * The second head stands 5 lower and is painted later, so it appears in front of the first.
 */
const people = [-15, 15].map((x, index) =>
  at(x, index * 5 - 2, k.head(17, { hair: index ? 'copper' : 'timber' })),
);
/**
 * Two crossing bars, each as long as 2r and 0.6r thick: with r at 22 they measure 44 by 13.2.
 */
const plus = (r: number, paint: k.Paint) => [
  k.flat(k.rect(-r, -r * 0.3, r * 2, r * 0.6, r * 0.2), paint),
  k.flat(k.rect(-r * 0.3, -r, r * 0.6, r * 2, r * 0.2), paint),
];
/**
 * Exported because the clan chat uses the same bubble for its own icon.
 */
export const bubble = (paint: k.Paint) =>
  k.body(
    k.poly(
      [
        [-30, -24],
        [30, -24],
        [30, 14],
        [0, 14],
        [-14, 28],
        [-14, 14],
        [-30, 14],
      ],
      10,
    ),
    paint,
  );

/** A hollow in the parchment: its frame lies over what scrolls in it. */
const hollow = k.rect(4, 4, 112, 112, 26);

/**
 * Both table pictures use the same hollow and size, so the frame fits exactly over the ground. The
 * shadow in the frame is a stroke of 12 moved down by 3 and clipped to the hollow: it reaches 9
 * inwards at the top and 3 at the bottom. The timber rim covers 3 of either, so a shadow of 6
 * remains at the top and none below.
 */
export const sets: DrawingSet[] = [
  {
    bundle: 'clan',
    frames: {
      table_bg: k.picture(120, 120, k.flat(hollow, k.mix('sand', 'clay', 0.35))),
      table_fg: k.picture(120, 120, [
        k.clip(hollow, `<g transform="translate(0 3)">${k.stroke(hollow, 'clay', 12, 'dark', 0.55)}</g>`),
        k.stroke(hollow, 'timber', 6, 'base'),
      ]),
      text_field: k.picture(120, 96, [
        k.flat(k.rect(4, 4, 112, 88, 26), 'cream', 'light'),
        k.stroke(k.rect(4, 4, 112, 88, 26), 'clay', 5),
      ]),
      selector_arrow: k.icon(
        84,
        92,
        k.body(
          k.poly(
            [
              [-26, -36],
              [32, 0],
              [-26, 36],
            ],
            10,
          ),
          'leaf',
          { line: 5, gloss: true, depth: 6 },
        ),
      ),
      search_icon: k.icon(64, 64, [
        k.stroke(k.line([8, 8], [24, 24]), 'milk', 12),
        k.stroke(k.line([8, 8], [24, 24]), 'milk', 8, 'light'),
        k.stroke(k.circle(-6, -6, 17), 'milk', 9, 'light'),
      ]),
      plus_icon: k.icon(56, 56, plus(22, 'milk')),
      team_icon: icon(people),
      tab_icon_my_team: tab(at(-8, 32, k.flag(58, 'teal'))),
      tab_icon_join_team: tab(
        at(-8, 6, k.head(20)),
        at(18, -14, [k.body(k.circle(0, 0, 12), 'leaf', { line: 2.8 }), plus(6, 'milk')]),
      ),
      tab_icon_top_team: tab(at(0, 37, k.hats.crown(36))),
      tab_icon_chat_team: tab(
        bubble('cream'),
        [-13, 0, 13].map((x) => k.flat(k.circle(x, -5, 4), 'clay')),
      ),
    },
  },
  {
    bundle: 'clan_table',
    injectTo: ['clan'],
    frames: {
      table_row_you_png: plate(120, 118, 'lime', 'leaf'),
      table_row_png: plate(120, 118, 'parchment', 'wood'),
      clan_amount_bg_you_png: plate(80, 80, 'pine', 'pine'),
      clan_amount_bg_png: plate(80, 80, 'umber', 'umber'),
      red_flag: k.fitted(40, 56, at(-10, 26, k.flag(46, 'red'))),
      players_icon: icon(people),
      level_background: k.icon(100, 100, k.body(k.star(0, 0, 48), 'violet', { line: 5, gloss: true })),
      clancup: icon(at(0, 27, k.goblet(54, 'gold'))),
      alliances_people: icon(people),
      alliances_crown_gold: icon(k.hats.crown(54)),
      ...Object.fromEntries(
        METALS.map((metal, index) => [
          `clan_prize_${index + 1}`,
          k.icon(200, 96, [
            k.body(k.rect(-96, -36, 192, 72, 30), metal, { line: 5, depth: 8, gloss: true }),
            k.stroke(k.rect(-84, -25, 168, 50, 20), metal, 3, 'dark'),
          ]),
        ]),
      ),
    },
  },
];
