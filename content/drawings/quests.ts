import type { DrawingSet } from './Drawing.ts';
import { chevrons, downwards, woodFrame } from './interface.ts';
import * as k from './kit.ts';
import { sets as valuables } from './units/valuables.ts';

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

const plate = (rim: k.Paint, paper: k.Paint) =>
  k.picture(110, 90, [
    downwards(k.rect(4, 4, 102, 82, 30), [rim, 'light', 0], [rim, 'base', 0.4], [rim, 'dark', 1]),
    k.stroke(k.rect(4, 4, 102, 82, 30), 'timber', 5),
    downwards(k.rect(14, 13, 82, 62, 22), [paper, 'base', 0], [paper, 'light', 0.4], [paper, 'light', 1]),
    k.stroke(k.rect(14, 13, 82, 62, 22), 'timber', 3),
  ]);

const slot = (rim: k.Paint, width: number) =>
  k.picture(100, 100, [
    k.flat(k.rect(6, 9, 90, 88, 22), 'umber', 'dark', 0.3),
    downwards(k.rect(4, 4, 92, 90, 22), ['cream', 'light', 0], ['cream', 'base', 1]),
    k.stroke(k.rect(4 + width / 2, 4 + width / 2, 92 - width, 90 - width, 20), rim, width, 'base'),
  ]);

const hollow = k.rect(4, 4, 112, 112, 30);
const details = k.picture(120, 120, [
  k.flat(hollow, 'umber', 'base'),
  k.clip(hollow, [k.stroke(hollow, 'timber', 22, 'dark', 0.5), k.stroke(hollow, 'timber', 10, 'dark')]),
]);

const magicCrystal = valuables.find(({ bundle }) => bundle === 'unit_crystal')!.frames!.unit_crystal4!;

export const sets: DrawingSet[] = [
  {
    bundle: 'questswindow',
    frames: {
      quest_icon_bg: sheet('sky', false),
      quest_icon_bg_selected: sheet('lemon', true),
      icon_title: plate('wood', 'parchment'),
      icon_title_selected: plate('gold', 'cream'),
      details_bg: details,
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
