/*
 * Draws the frames of the quest windows: sheets, plates, slots, two evening landscapes and a few
 * icons. Small helpers take the paints and sizes, so that a chosen or wanted variant differs from
 * the plain one in its arguments alone. The landscapes are computed from their width and height
 * and use no random numbers, so each run gives the same picture. The crystal is borrowed from the
 * units.
 */
import type { Drawing, DrawingSet } from './Drawing.ts';
import { chevrons, downwards, woodFrame } from './interface.ts';
import * as k from './kit.ts';
import { sets as valuables } from './units/valuables.ts';

/**
 * Side of the square sheet; its shadow, frame and paper are all inset from this number.
 */
const ICON = 300;

/** A sheet pinned to a board; the chosen one lies in the light. */
const sheet = (paper: k.Paint, isChosen: boolean) =>
  k.picture(ICON, ICON, [
    k.flat(k.rect(8, 14, ICON - 16, ICON - 18, 54), 'umber', 'dark', 0.4),
    woodFrame(k.rect(6, 6, ICON - 12, ICON - 14, 54), k.rect(30, 30, ICON - 60, ICON - 62, 36)),
    downwards(k.rect(30, 30, ICON - 60, ICON - 62, 36), [paper, 'light', 0], [paper, 'base', 1]),
    isChosen && [
      k.stroke(k.rect(30, 30, ICON - 60, ICON - 62, 36), 'gold', 12, 'base'),
      k.stroke(k.rect(27, 27, ICON - 54, ICON - 56, 39), 'lemon', 4, 'light'),
    ],
  ]);

/**
 * The rim darkens downwards while the paper grows lighter, which makes the middle look sunk in.
 */
const plate = (rim: k.Paint, paper: k.Paint) =>
  k.picture(110, 90, [
    downwards(k.rect(4, 4, 102, 82, 30), [rim, 'light', 0], [rim, 'base', 0.4], [rim, 'dark', 1]),
    k.stroke(k.rect(4, 4, 102, 82, 30), 'timber', 5),
    downwards(k.rect(14, 13, 82, 62, 22), [paper, 'base', 0], [paper, 'light', 0.4], [paper, 'light', 1]),
    k.stroke(k.rect(14, 13, 82, 62, 22), 'timber', 3),
  ]);

/**
 * The line is inset by half its width, so its outer edge stays at 4 whatever the width: 5 and 11
 * give slots of equal size, and a thicker rim grows inwards.
 */
const slot = (rim: k.Paint, width: number) =>
  k.picture(100, 100, [
    k.flat(k.rect(6, 9, 90, 88, 22), 'umber', 'dark', 0.3),
    downwards(k.rect(4, 4, 92, 90, 22), ['cream', 'light', 0], ['cream', 'base', 1]),
    k.stroke(k.rect(4 + width / 2, 4 + width / 2, 92 - width, 90 - width, 20), rim, width, 'base'),
  ]);

/** A wood in the evening: the quest's sheet hangs in the light, and white texts can be read before it. */
function evening(width: number, height: number, light: k.Point): Drawing {
  // Serves both as the clip for the landscape and as the line drawn around it.
  const frame = k.rect(3, 3, width - 6, height - 6, 17);
  const dusk = k.mix('plum', 'umber', 0.55);
  // The far firs stand here, at 180 in a picture 250 high; nearer ground is placed below it.
  const ground = height * 0.72;
  // A hill from a wavy upper edge down to the bottom of the picture. It starts at top on the left
  // and ends higher by wave on the right.
  const ridge = (top: number, wave: number, paint: k.Paint) =>
    k.flat(
      k.path(
        `M0 ${height}L0 ${top}C${width * 0.2} ${top - wave} ${width * 0.35} ${top + wave} ${width * 0.55} ${top}C${width * 0.75} ${top - wave} ${width * 0.85} ${top + wave} ${width} ${top - wave}L${width} ${height}Z`,
      ),
      paint,
    );
  // The tallest a fir's measure can be: 95 in a picture 250 high.
  const size = height * 0.38;
  /** At these parts of the width. */
  const firs = (places: readonly number[], foot: number, paint: k.Paint) =>
    places.map((place, index) => {
      // Between 0.8 and 1 of the size. The sine of the index varies the heights, and the number of
      // places makes another row vary differently.
      const tall = size * (0.8 + 0.2 * Math.abs(Math.sin(index * 2.3 + places.length)));
      return k.at(
        place * width,
        foot + (index % 3) * 5,
        [0, 0.3, 0.58].map((from) => {
          // Each of the three tiers is narrower than the one below: 0.3, then about 0.23 and 0.17
          // of the height to either side.
          const half = tall * 0.3 * (1 - from * 0.75);
          return k.flat(
            k.poly(
              [
                [-half, -tall * from],
                [0, -tall * (from + 0.5)],
                [half, -tall * from],
              ],
              3,
            ),
            paint,
          );
        }),
      );
    });
  // One fir for every 0.17 of the size: 57 across a width of 925. Each is at least 0.48 of the
  // size wide at its foot, so they close into one wood.
  const far = Math.round(width / (size * 0.17));
  const flies = k.times(16, (index) => {
    // Keeping the fraction of a steady step scatters the points without chance. Number 1 lands at
    // about (698, 143) in the wide picture; heights stay between 0.16 and 0.88.
    const [x, y] = [((index * 0.7549) % 1) * width, height * (0.16 + 0.72 * ((index * 0.5698) % 1))];
    return [k.glow(x, y, 7, 'lemon', 0.7), k.flat(k.circle(x, y, 1.5), 'lemon', 'shine')];
  });
  // Painted from back to front, each layer darker than the one behind it. The glow comes after the
  // firs so as to light them too. Inside the clip only the inner half of the line of 12 is seen;
  // the last line lies outside the clip and stays whole.
  return k.picture(width, height, [
    k.clip(frame, [
      downwards(frame, [k.shade(dusk, -0.3), 'base', 0], [dusk, 'base', 0.62], ['copper', 'dark', 1]),
      // Closer than they are wide: what shows between firs that stand apart looks like others, upside down.
      firs(
        Array.from({ length: far }, (_, index) => (index + 0.5) / far),
        ground,
        k.shade(dusk, -0.16),
      ),
      ridge(ground, height * 0.04, k.shade(dusk, -0.2)),
      firs([0.02, 0.17, 0.8, 0.96], ground + height * 0.17, k.shade(dusk, -0.34)),
      ridge(ground + height * 0.15, height * 0.05, k.shade(dusk, -0.38)),
      k.glow(light[0], light[1], Math.min(width, height) * 0.62, 'honey', 0.55),
      flies,
      k.stroke(frame, 'timber', 12, 'line', 0.4),
    ]),
    k.stroke(frame, 'timber', 4, 'line'),
  ]);
}

/**
 * Looked up while the module loads: renaming the bundle in the units stops the import with an
 * error.
 */
const magicCrystal = valuables.find(({ bundle }) => bundle === 'unit_crystal')!.frames!.unit_crystal4!;

/**
 * The crystal's drawing counts from its top left corner. Moving it by 0.35 of its size, half of
 * the scale 0.7, centres it: one 100 wide would reach from -35 to 35.
 */
export const sets: DrawingSet[] = [
  {
    bundle: 'questswindow',
    frames: {
      quest_icon_bg: sheet('sky', false),
      quest_icon_bg_selected: sheet('lemon', true),
      icon_title: plate('wood', 'parchment'),
      icon_title_selected: plate('gold', 'cream'),
      // At half their size: they are soft.
      details_wide: evening(925, 250, [108, 118]),
      details_upright: evening(525, 475, [100, 112]),
      item_icon_bg: slot('sand', 5),
      item_icon_bg_goal: slot('gold', 11),
      items_separator: k.icon(28, 40, k.stroke(k.line([-7, -13], [7, 0], [-7, 13]), 'clay', 8, 'base')),
    },
  },
  {
    bundle: 'quests',
    frames: {
      use_crystal: k.icon(
        150,
        150,
        k.at(-magicCrystal.width * 0.35, -magicCrystal.height * 0.35, magicCrystal.svg, { scale: 0.7 }),
      ),
      bonus_merge: k.icon(150, 150, [
        k.ring(5, 46, () => k.body(k.circle(0, 0, 17), 'gold', { line: 3.5, gloss: true })),
        chevrons(26),
      ]),
      build_object: k.icon(150, 150, [
        k.at(-36, 58, k.hammer(112), { rotate: 36 }),
        k.at(36, 58, k.hammer(112), { rotate: -36 }),
      ]),
    },
  },
  {
    bundle: 'startquest',
    frames: {
      quest_sideline: k.icon(150, 26, [
        k.stroke(k.line([-68, 0], [40, 0]), 'gold', 7, 'base'),
        k.at(58, 0, k.goldStar(12)),
      ]),
    },
  },
];
