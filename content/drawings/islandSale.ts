import type { DrawingSet } from './Drawing.ts';
import * as k from './kit.ts';

// Islands for sale, and the ribbons that praise what is sold.

const { at, flat } = k;

/** A round seal with a notched rim, for a short text. */
const seal = (paint: k.Paint) => {
  const rim = k.path(
    `M${Array.from({ length: 32 }, (_, index) => {
      const angle = (index / 32) * 2 * Math.PI;
      const r = index % 2 ? 62 : 70;
      return `${(Math.cos(angle) * r).toFixed(1)} ${(Math.sin(angle) * r).toFixed(1)}`;
    }).join('L')}Z`,
  );
  return k.icon(150, 150, [
    k.body(rim, paint, { gloss: false }),
    k.body(k.circle(0, 0, 54), paint, { line: 3 }),
    flat(k.ellipse(-14, -30, 26, 12), 'milk', 'shine', 0.35),
  ]);
};

/** Sells what lies behind the fog: a stall on the shore with a map of the island. */
const seller = k.fitted(170, 180, [
  k.shadow(0, 74, 66, 18),
  at(0, 74, k.stall(124, { goods: at(0, -10, k.scroll(50, 32, flat(k.ellipse(0, 0, 13, 7), 'leaf'))) })),
]);

export const sets: DrawingSet[] = [
  { bundle: 'merge', frames: { seller_icon: seller } },
  {
    bundle: 'badge',
    injectTo: ['windows'],
    frames: {
      badge_png: seal('red'),
      badge_off_png: seal('slate'),
      clan_gift_png: k.fitted(80, 80, k.gift(0.5)),
    },
  },
];
