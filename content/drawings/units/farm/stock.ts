import * as k from '../../kit.ts';
import { goods } from './goods.ts';

const { at, body, flat, path, shadow, stroke, tube, unit } = k;

/** How large a thing may be that is packed with others. */
const PACKED = { width: 76, height: 84 };

/** Things behind an edge at y 0 that reaches so far: tall ones stand deeper in it, flat ones lie on top. */
function packed(one: string, reach: number, places: readonly k.Point[]) {
  const { width, height } = unit(one);
  const scale = Math.min(1.2, PACKED.width / width, PACKED.height / height);
  const depth = Math.min(13, Math.max(-3, (height * scale - 44) * 0.5));
  const most = Math.max(10, reach - (width * scale) / 2);
  return places.map(([x, y]) => at(Math.max(-most, Math.min(most, x)), depth + y, one, { scale }));
}

/** So low that what lies in it is seen before the basket; (0, 0) is the ground below its middle. */
const lowBasket = (load: k.Art) => [
  flat(k.ellipse(0, -25, 48, 12), 'straw', 'line'),
  at(0, -22, load),
  body(path('M-54 -28C-30 -14 30 -14 54 -28L43 2C26 14 -26 14 -43 2Z'), 'straw', {
    on: at(0, 14, k.weave('straw', 120, 50, 9)),
  }),
  tube(path('M-54 -28C-30 -14 30 -14 54 -28'), 'honey', 7, 3),
];

/** Boards on two wheels. */
const handcart = (load: k.Art) => [
  at(36, -14, k.wheel(17, 'timber', 6, 0.86)),
  tube(k.line([-58, -28], [-86, -8]), 'timber', 7),
  // Nothing hangs out below the boards.
  k.clip(k.rect(-90, -260, 180, 240), at(0, -26, load)),
  body(
    k.poly(
      [
        [-66, -36],
        [66, -36],
        [58, -14],
        [-58, -14],
      ],
      5,
    ),
    'wood',
    {
      on: stroke(k.line([-70, -25], [70, -25]), 'wood', 2.6, 'dark'),
    },
  ),
  tube(k.line([-66, -36], [66, -36]), k.shade('wood', 0.12), 6),
  at(-24, -10, k.wheel(20, 'timber', 6, 0.94)),
];

/** By the piece, by the basket and by the cart. */
const amounts = (one: string) => [
  unit(shadow(0, 2, 36, 17), one),
  unit(
    shadow(0, 4, 58, 24),
    lowBasket(
      packed(one, 54, [
        [0, -20],
        [-24, -2],
        [24, -2],
      ]),
    ),
  ),
  unit(
    shadow(0, 6, 74, 26),
    handcart(
      packed(one, 68, [
        [0, -44],
        [-24, -24],
        [24, -24],
        [-44, -4],
        [0, -4],
        [44, -4],
      ]),
    ),
  ),
];

export const sets = Object.entries(goods).map(([code, one]) => k.family(code, amounts(one)));
