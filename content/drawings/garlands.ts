import type { Drawing, DrawingSet } from './Drawing.ts';
import * as k from './kit.ts';
import { holly } from './units/xmas/parts.ts';

const { at, body, firGarland, flat, hang } = k;

const bauble = (x: number, y: number, r: number, paint: k.Paint): string =>
  at(x, y, [
    flat(k.circle(0, -r, r * 0.4), 'gold', 'dark'),
    body(k.circle(0, 0, r), paint, { gloss: true, line: 2.6 }),
  ]);

/** On the upper edge of a counter's plate, above its number. */
const onCounter: Drawing = k.picture(210, 62, [
  firGarland(hang([10, 25], [105, 28], 7), 15),
  firGarland(hang([105, 28], [200, 25], 7), 15),
  [34, 153].map((x) => bauble(x, 38, 5.4, 'red')),
  [58, 130].map((x) => bauble(x, 38, 5.4, 'gold')),
  [81, 176].map((x) => bauble(x, 38, 5.4, 'water')),
  at(105, 30, k.bow(25, 'red')),
]);

/** On the upper edge of a round button. */
const onButton: Drawing = k.picture(110, 54, [
  firGarland(hang([12, 17], [98, 17], 7), 15),
  bauble(36, 29, 5.6, 'gold'),
  bauble(74, 29, 5.6, 'red'),
  at(55, 20, holly(24)),
]);

/** Below the picture of an icon at the side. */
const belowIcon: Drawing = k.picture(150, 62, [
  firGarland(hang([8, 26], [75, 38], 6), 18),
  firGarland(hang([75, 38], [142, 26], 6), 18),
  bauble(30, 44, 7, 'gold'),
  bauble(52, 49, 6.4, 'water'),
  bauble(98, 49, 6.4, 'gold'),
  bauble(120, 44, 7, 'water'),
  at(75, 36, k.bow(42, 'red')),
]);

/** Grows from behind the plate of the level. */
const atLevel: Drawing = k.picture(84, 84, [
  firGarland(hang([18, 30], [66, 70], -5), 17),
  at(50, 46, holly(26), { rotate: 40 }),
]);

/** Round the left corner of the bar below; mirrored, round the right one. */
const roundCorner: Drawing = k.picture(110, 110, [
  firGarland(
    Array.from({ length: 15 }, (_, index): k.Point => {
      const angle = (index / 14) * (Math.PI / 2);
      return [98 - 66 * Math.cos(angle), 102 - 66 * Math.sin(angle)];
    }),
    20,
  ),
  bauble(32, 88, 7, 'gold'),
  bauble(70, 46, 7, 'water'),
  bauble(88, 42, 7, 'red'),
  at(46, 54, k.bow(40, 'red'), { rotate: -42 }),
]);

/** What hangs on the bars of the game at Christmas. */
export const sets: DrawingSet[] = [
  { bundle: 'menubar', frames: { xmas_menubar: onCounter, xmas_menubar_level: atLevel } },
  { bundle: 'controlbuttons', frames: { xmas_control_buttons: onButton } },
  { bundle: 'sidebar', frames: { xmas_sidebar: belowIcon } },
  { bundle: 'toolbar', frames: { xmas_toolbar: roundCorner } },
];
