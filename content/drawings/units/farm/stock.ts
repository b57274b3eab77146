import * as k from '../../kit.ts';
import { goods } from './goods.ts';

const { at, shadow, unit } = k;

/** How wide a thing may be that is packed with others. */
const PACKED = 62;

/** Things side by side behind an edge at y 0: tall ones stand deeper in it, flat ones lie on top. */
function packed(one: string, places: readonly k.Point[]) {
  const { width, height } = unit(one);
  const scale = Math.min(1, PACKED / width);
  const depth = Math.min(18, Math.max(-2, (height * scale - 36) * 0.6));
  return places.map(([x, y]) => at(x, depth + y, one, { scale }));
}

/** By the piece, by the basket and by the cart. */
const amounts = (one: string) => [
  unit(shadow(0, 2, 36, 17), one),
  unit(
    shadow(0, 4, 58, 26),
    k.basket(
      106,
      'straw',
      packed(one, [
        [0, -12],
        [-22, 0],
        [22, 0],
      ]),
      false,
    ),
  ),
  unit(
    shadow(0, 4, 76, 30),
    k.cart(
      136,
      'wood',
      packed(one, [
        [-18, -20],
        [20, -20],
        [-38, -4],
        [38, -4],
        [0, 0],
      ]),
    ),
  ),
];

export const sets = Object.entries(goods).map(([code, one]) => k.family(code, amounts(one)));
