/*
 * Draws the menu bar: its stretchable plates, the plus button, and the signs for money, lives and
 * helpers that stand beside the numbers. The signs come from the shared `signs` table and are only
 * scaled here, so a change there shows in the bar too.
 */
import { signs } from '../buttons.ts';
import type { DrawingSet } from '../Drawing.ts';
import { downwards, key, type Pressed, parchment } from '../interface.ts';
import * as k from '../kit.ts';
import { infinity } from '../rewards.ts';
import { clock } from '../widgets.ts';

const go = k.mix('leaf', 'lime', 0.32);

/** A strip of parchment in carved wood. Its middle stretches to any width. */
const plate = (height: number, rim: number): k.Art => {
  // Height 84 gives width 96, and 59 gives 71: the picture sizes in `sets` repeat these results
  // and must follow them.
  const width = height + 12;
  // This leaves 14 units of straight edge between the round ends, whatever the height.
  const round = height / 2 - 4;
  // The extra 3 make the wood thicker below the parchment than above it.
  const inner = k.rect(rim, rim, width - 2 * rim, height - 2 * rim - 3, round - rim / 2);
  const outer = k.rect(3, 3, width - 6, height - 6, round);
  return [
    downwards(outer, ['wood', 'light', 0], ['wood', 'base', 0.35], ['wood', 'dark', 1]),
    k.stroke(outer, 'timber', 5),
    parchment(inner, 3),
    k.stroke(inner, 'timber', 3.5),
  ];
};

const plus = (state: Pressed) =>
  k.picture(
    50,
    52,
    key(50, 52, go, state, 19, [
      [k.rect(-12, -4, 24, 8, 3), k.rect(-4, -12, 8, 24, 3)].map((bar) => k.flat(bar, 'milk', 'shine')),
    ]),
  );

/**
 * 37 leaves a margin of 2 in an icon 78 wide. A name that `signs` lacks throws while the module
 * loads.
 */
const coin = (name: string) => k.icon(78, 78, signs[name]!(37));

export const sets: DrawingSet[] = [
  {
    bundle: 'menubar',
    frames: {
      menubar_bg_png: k.picture(96, 84, plate(84, 12)),
      bar_timer_png: k.picture(71, 59, plate(59, 8)),
      timer_png: k.icon(44, 50, k.at(0, 3, clock(19))),
      menubar_round_bg_png: k.icon(104, 104, [
        k.body(k.circle(0, 2, 48), 'wood', { line: 4.5, depth: 5 }),
        k.body(k.circle(0, 1, 38), 'berry', { line: 3.5, depth: 4 }),
        k.stroke(k.circle(0, 1, 41), 'gold', 4, 'base'),
      ]),
      plus_button_png: plus('up'),
      plus_button_on_png: plus('down'),
      coin_png: coin('gold'),
      merge_coin_png: coin('coin'),
      unlim_png: k.icon(116, 60, infinity(45)),
      life_png: coin('energy'),
      merge_wand_png: coin('wand'),
      merge_worker_png: coin('worker'),
    },
  },
];
