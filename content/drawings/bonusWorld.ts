import type { DrawingSet } from './Drawing.ts';
import * as k from './kit.ts';

// A map of its own beside the levels. This game shows it in its gallery only.

const { at } = k;

const shore = 'M-10 -10L-10 250C120 330 190 200 330 250S560 330 640 210S760 150 820 190L820 -10Z';

export const sets: DrawingSet[] = [
  {
    bundle: 'bonus_world_summer_background',
    frames: {
      background: k.picture(800, 1070, [
        k.flat(k.rect(-2, -2, 804, 1074), 'sand'),
        [
          [180, 520, 190],
          [620, 690, 210],
          [260, 930, 230],
        ].map(([x, y, r]) => k.flat(k.ellipse(x!, y!, r!, r! * 0.42), 'sand', 'light', 0.7)),
        at(0, 26, k.flat(k.path(shore), 'sand', 'dark')),
        k.flat(k.path(shore), 'water'),
        k.stroke(k.path(shore), 'milk', 12, 'light', 0.9),
        [
          [150, 90],
          [420, 150],
          [640, 70],
        ].map(([x, y]) =>
          k.stroke(
            k.path(`M${x! - 50} ${y}Q${x! - 25} ${y! - 14} ${x} ${y}T${x! + 50} ${y}`),
            'sky',
            7,
            'light',
          ),
        ),
        // The last chest stands on an island.
        k.flat(k.ellipse(416, 240, 104, 44), 'sand', 'dark'),
        k.flat(k.ellipse(416, 234, 104, 42), 'sand'),
        k.stroke(k.ellipse(416, 236, 110, 48), 'milk', 7, 'light', 0.9),
        at(92, 470, k.parasol(150, 84, 'red', 'cream')),
        at(712, 420, k.parasol(140, 76, 'sky', 'milk')),
        at(716, 900, k.starfish(34, 'coral')),
        at(84, 760, k.scallop(30, 'rose')),
        at(640, 560, k.scallop(24, 'lilac')),
        at(110, 1010, k.bush(130, 80)),
        at(730, 1040, k.bush(150, 90)),
      ]),
    },
  },
];
