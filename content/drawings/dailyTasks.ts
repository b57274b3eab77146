/*
 * Draws the list of daily tasks, with one icon for each type of task. Strip, hollow and headBoard
 * are backgrounds that share one method: a gradient, an inner rim clipped to the shape, and an
 * outline on top. The icons table maps a task type to its art, and the sets at the end turn each
 * entry into a frame.
 */
import { signs } from './buttons.ts';
import type { Drawing, DrawingSet } from './Drawing.ts';
import { downwards, tick } from './interface.ts';
import * as k from './kit.ts';

const { at } = k;
/**
 * The exclamation mark only quiets the compiler: a name that signs lacks throws here, and as the
 * icons are built on import, the whole module then fails to load.
 */
const sign = (name: string, r: number) => signs[name]!(r);

/** A strip of the list, as wide as needed. */
const strip = (paint: k.Paint): Drawing => {
  // The clip keeps the inner half of the light stroke, 5 of 10, and the outline covers 2 of that,
  // so a bright line of 3 remains inside the edge.
  const shape = k.rect(3, 3, 94, 94, 22);
  return k.picture(100, 100, [
    downwards(shape, [paint, 'light', 0], [paint, 'base', 0.3], [paint, 'base', 1]),
    k.clip(shape, k.stroke(shape, 'milk', 10, 'light', 0.5)),
    k.stroke(shape, 'clay', 4),
  ]);
};

/** What stands for the task lies in a hollow of coloured cloth. */
const hollow = (): Drawing => {
  // Dark at the top and lighter below, the reverse of the strip, which makes it look sunken
  // instead of raised.
  const shape = k.rect(9, 9, 82, 82, 20);
  return k.picture(100, 100, [
    downwards(shape, ['teal', 'dark', 0], ['teal', 'base', 0.3], ['mint', 'base', 1]),
    k.clip(shape, k.stroke(shape, 'pine', 9, 'base', 0.4)),
    k.stroke(shape, 'timber', 4),
  ]);
};

/** A board for the largest of the tasks. */
const headBoard = (): Drawing => {
  // The copy beneath lies 4 lower and gives the board its thickness. Of the gold stroke, 6 survive
  // the clip and 3.75 stay visible beside the outline.
  const board = k.rect(4, 4, 112, 108, 34);
  return k.picture(120, 120, [
    k.flat(k.rect(4, 8, 112, 108, 34), 'plum', 'line'),
    downwards(board, ['violet', 'base', 0], ['plum', 'base', 0.33], ['plum', 'base', 1]),
    k.clip(board, k.stroke(board, 'gold', 12, 'base')),
    k.stroke(board, 'plum', 4.5),
  ]);
};

/**
 * The keys end up in the frame names, so 7 becomes daily_task_icon_7_png; renumbering an entry
 * renames its frame. Number keys are listed in ascending order whatever their order here, so
 * entries can be grouped by theme.
 */
const icons: Record<number, k.Art> = {
  // Adverts, gold and coins.
  7: [sign('ad', 50), at(40, 34, sign('coin', 22))],
  13: [at(-22, 10, sign('gold', 32)), at(26, -10, sign('gold', 38)), at(30, -44, k.sparkle(13))],
  39: [at(-24, 46, k.coinStack(4, 26)), at(26, 46, k.coinStack(7, 26)), at(34, -50, k.sparkle(13))],
  // Work.
  28: [at(-16, 48, k.stump(32, 38)), at(-2, 36, k.axe(84), { rotate: 26 })],
  33: [at(30, 50, k.hammer(94), { rotate: -36 }), at(-30, 50, k.spade(94), { rotate: 36 })],
  43: at(0, 34, k.house({ w: 0.56, d: 0.56, h: 40 }, { roof: 'red', rise: 36, left: k.door() })),
  55: [at(-22, 50, k.hammer(98, 'gold', 'violet'), { rotate: 24 }), k.sparkles(50, 44, 6)],
  // What grows, and what is made of it.
  32: at(
    0,
    50,
    k.basket(92, 'straw', [
      at(-24, 0, k.fruit(18, 'red')),
      at(22, 0, k.fruit(18, 'flame')),
      at(0, -10, k.fruit(19, 'lime')),
    ]),
  ),
  44: [at(0, 48, k.mound(104)), at(0, 26, k.leaves(5, 62, 130))],
  29: [at(0, 48, k.pot(92, 62)), at(0, -16, k.steam(40))],
  40: [at(-38, 50, k.tree(52)), at(30, 52, k.tree(100))],
  // Merging.
  30: [k.rays(62, 12, 'lilac', 0.8), k.gem(44, 'violet'), k.sparkles(52, 46, 5)],
  36: [
    [
      [-34, 26],
      [34, 26],
      [0, 38],
      [-17, 2],
      [17, 2],
    ].map(([x, y]) => at(x!, y!, k.gem(21, 'water'))),
    at(0, -34, k.gem(33, 'gold')),
  ],
  // Finds.
  34: at(-2, 32, k.chest(92)),
  35: [at(-8, 8, k.butterfly(86, 'flame')), at(40, -34, k.butterfly(40, 'violet'))],
  37: at(0, 52, k.stall(104)),
  // For newcomers.
  52: [k.wheel(54, 'gold', 8), k.bolt(38)],
  53: [at(24, -22, k.goldStar(34)), k.body(k.cloud(-4, 18, 50, 30), 'milk', { line: 4, depth: 7 })],
  54: [k.scroll(86, 100), at(0, -4, k.goldStar(32))],
  41: [k.goldStar(60), at(0, 4, tick(28))],
};

/**
 * The swap icon is one curved arrow drawn twice, the second time turned by 180 degrees, which
 * closes the circle.
 */
export const sets: DrawingSet[] = [
  {
    bundle: 'dailytasks',
    frames: {
      daily_task_bg_png: strip('cream'),
      daily_task_icon_bg_png: hollow(),
      complete_all_bg_png: headBoard(),
      daily_task_mark_png: k.icon(90, 84, at(0, -1, tick(36))),
      swap_task_icon: k.icon(64, 64, [
        [0, 180].map((rotate) =>
          at(
            0,
            0,
            [
              k.stroke(k.path('M-20 -4A20 20 0 0 1 16 -13'), 'milk', 7, 'light'),
              k.flat(
                k.poly(
                  [
                    [25, -4],
                    [23, -25],
                    [6, -11],
                  ],
                  2,
                ),
                'milk',
                'light',
              ),
            ],
            { rotate },
          ),
        ),
      ]),
      ...Object.fromEntries(
        Object.entries(icons).map(([type, art]) => [`daily_task_icon_${type}_png`, k.icon(140, 140, art)]),
      ),
    },
  },
  {
    bundle: 'notification',
    frames: {
      icon: k.icon(110, 116, [k.scroll(84, 98), at(0, -3, tick(30))]),
    },
  },
];
