import type { DrawingSet } from './Drawing.ts';
import * as k from './kit.ts';
import { dragonia } from './terrain/dragonia.ts';

// What lies behind whole boards. Several of them stand side by side, so what leaves one at an edge enters the next.

const { flat } = k;

const SIDE = 900;

const around = (x: number, reach: number, draw: (x: number) => k.Art): k.Art => [
  draw(x),
  x - reach < 0 && draw(x + SIDE),
  x + reach > SIDE && draw(x - SIDE),
];

/** The sea in the evening: still, deep, and here and there gold from the sky. */
const eveningSea = () => {
  const { deep, shallow } = dragonia.sea;
  const swell = (x: number, y: number, rx: number, paint: k.Paint, opacity: number) =>
    around(x, rx, (place) => k.glow(place, y, rx, paint, opacity, rx * 0.42));
  const glitter = (x: number, y: number, width: number) =>
    around(x, width, (place) => k.glow(place, y, width * 1.5, 'honey', 0.5, width * 0.16));
  return k.picture(SIDE, SIDE, [
    flat(k.rect(0, 0, SIDE, SIDE), deep),
    Array.from({ length: 16 }, (_, index) =>
      swell(
        (index * 367) % SIDE,
        (index * 211) % SIDE,
        150 + ((index * 37) % 90),
        index % 2 ? 'night' : shallow,
        index % 2 ? 0.3 : 0.16,
      ),
    ),
    Array.from({ length: 34 }, (_, index) =>
      glitter((index * 283 + 40) % SIDE, (index * 149 + 20) % SIDE, 16 + ((index * 11) % 26)),
    ),
  ]);
};

export const sets: DrawingSet[] = [{ bundle: 'game_dragonia', frames: { bg: eveningSea() } }];
