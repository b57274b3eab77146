import type { Drawing, DrawingSet } from './Drawing.ts';
import * as k from './kit.ts';
import { emblems } from './tables.ts';

// Those who race the player in a level, and what he collects there. This game shows them in its gallery only.

const mark = (paint: k.Paint): Drawing =>
  k.icon(56, 52, k.body(k.rect(-25, -22, 50, 44, 16), paint, { line: 4, gloss: true }));

/** As it stands in the tables. */
const collected = (emblem: k.Art): Drawing => k.icon(96, 96, k.at(0, 0, emblem, { scale: 1.4 }));

export const sets: DrawingSet[] = [
  {
    bundle: 'tournament',
    frames: {
      tournament_name_bg_png: k.icon(
        104,
        40,
        k.body(k.rect(-50, -17, 100, 34, 14), 'parchment', { line: 4 }),
      ),
      tournament_bg_png: k.picture(80, 80, [
        k.flat(k.rect(2, 2, 76, 76, 24), 'ink', 'dark', 0.5),
        k.stroke(k.rect(4, 4, 72, 72, 22), 'gold', 4, 'base', 0.6),
      ]),
      avatar_frame_red_png: k.icon(170, 170, k.flat(k.rect(-78, -78, 156, 156, 38), 'red', 'base', 0.85)),
      tournament_mark_1_png: mark('gold'),
      tournament_mark_0_png: mark('silver'),
    },
  },
  {
    bundle: 'tournament_icon',
    frames: {
      fly_clover_png: collected(emblems.combo),
      fly_rose_png: collected(emblems.collect_mark),
      fly_tulip_png: collected(emblems.burn_nearby),
    },
  },
];
