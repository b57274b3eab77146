import type { Drawing, DrawingSet } from './Drawing.ts';
import { downwards } from './interface.ts';
import * as k from './kit.ts';

/** A band behind a row of rewards; it stretches to both sides. */
const band = (paint: k.Paint, rim: k.Paint): Drawing => {
  const shape = k.rect(2, 2, 116, 116, 20);
  return k.picture(120, 120, [
    downwards(shape, [paint, 'dark', 0], [paint, 'base', 0.4], [paint, 'light', 1]),
    k.clip(shape, k.stroke(shape, 'milk', 9, 'light', 0.35)),
    k.stroke(shape, rim, 4),
  ]);
};

const point = (paint: k.Paint, rim: k.Paint): Drawing =>
  k.icon(96, 96, [
    k.body(k.circle(0, 0, 43), rim, { line: 4, depth: 5 }),
    k.body(k.circle(0, -1, 32), paint, { line: 3, gloss: true }),
  ]);

const star = k.icon(76, 76, k.goldStar(33));

/** The sea above the ladder, from wave to wave. */
const sea = (): Drawing => {
  const shape = k.rect(2, 2, 156, 156, 26);
  return k.picture(160, 160, [
    downwards(shape, ['water', 'base', 0], ['sea', 'base', 0.45], ['sea', 'dark', 1]),
    k.clip(shape, k.stroke(shape, 'sky', 10, 'base', 0.5)),
    k.stroke(shape, 'night', 4),
  ]);
};

/** The price of what is sold beside a pass stands on it; a ruby is seen well on green. */
const priceTag = k.icon(164, 84, k.body(k.rect(-77, -37, 154, 70, 30), 'leaf', { line: 5, depth: 5 }));

/** A reward lies on it. */
const plate = k.picture(90, 90, [
  k.flat(k.rect(4, 7, 82, 80, 18), 'umber', 'dark', 0.35),
  downwards(k.rect(4, 4, 82, 80, 18), ['honey', 'light', 0], ['lemon', 'light', 0.4], ['lemon', 'light', 1]),
  k.stroke(k.rect(4, 4, 82, 80, 18), 'umber', 4),
]);

/** Goes around the corner of a plate, with a word on it. */
const cornerBand = k.picture(120, 120, [
  k.body(
    k.poly(
      [
        [4, 66],
        [66, 4],
        [114, 4],
        [4, 114],
      ],
      5,
    ),
    'plum',
    { line: 4, depth: 4 },
  ),
]);

export const sets: DrawingSet[] = [
  { bundle: 'passheader', frames: { details_background: sea(), badge_png: priceTag } },
  {
    bundle: 'passprogress',
    frames: {
      prize_bg_orange: band('honey', 'umber'),
      prize_bg_blue: band('sky', 'night'),
      task_point: point('cream', 'stone'),
      task_point_completed: point('lemon', 'leaf'),
      progress_star: star,
      progress_crystal: k.icon(76, 76, k.at(0, 32, k.crystal(62, 34, 'violet'))),
    },
  },
  ...['passbuyticket_window', 'passlastchance_window'].map((bundle) => ({
    bundle,
    frames: { icon_background: plate },
  })),
  { bundle: 'passlastchance_window', frames: { icon_ribbon: cornerBand } },
];
