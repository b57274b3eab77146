/*
 * Draws flowers that carry a coin, a gem or a bolt at their heart. The kind selects the colours,
 * the form of the petals and the sign; one flower is stacked from a glow, two rings of petals, a
 * dark disc and that sign. Groups repeat the same flower around an ellipse.
 */
import { type Art, art, at, body, flat, glow, times } from '../paint.ts';
import type { Paint } from '../palette.ts';
import { around, circle, petal } from '../shapes.ts';
import { gem } from './ground.ts';
import { bolt } from './magic.ts';
import { coin } from './things.ts';

export type Treasure = 'coins' | 'rubies' | 'energy';

/** Colours of the plants that bear coins, rubies or lightning. */
export const treasurePaints: Record<Treasure, { petals: Paint; inner: Paint; leaves: Paint }> = {
  coins: { petals: 'honey', inner: 'lemon', leaves: 'leaf' },
  rubies: { petals: 'rose', inner: 'pink', leaves: 'pine' },
  energy: { petals: 'water', inner: 'sky', leaves: 'teal' },
};

export const treasureSign = (kind: Treasure, r: number): string =>
  ({ coins: coin(r), rubies: gem(r * 1.12, 'red'), energy: bolt(r * 1.16, 'lemon') })[kind];

/** Flower with a coin, a ruby or a flash for its heart; (0, 0) is its centre. */
export const treasureFlower = (kind: Treasure, r: number): string => {
  const { petals, inner } = treasurePaints[kind];
  // More petals means narrower ones, as the width below divides by the count: rubies at length 20
  // get six petals 14.7 wide.
  const [count, tip] = { coins: [8, 0], rubies: [6, 0.5], energy: [7, 1] }[kind] as [number, number];
  const ring = (length: number, paint: Paint, turn: number): Art =>
    times(count, (index) =>
      at(0, 0, body(petal(length, (length * 4.4) / count, tip), paint, { line: r < 18 ? 2 : 2.8 }), {
        rotate: (index * 360) / count + turn,
      }),
    );
  // The outer ring is turned by half a petal's step, so its petals show between those of the inner
  // ring painted over it.
  return art(
    glow(0, 0, r * 1.3, inner, 0.5),
    ring(r, petals, 180 / count),
    ring(r * 0.78, inner, 0),
    flat(circle(0, 0, r * 0.44), inner, 'dark', 0.6),
    treasureSign(kind, r * 0.42),
  );
};

/** Several of them spread around (0, 0). */
export const treasureFlowers = (kind: Treasure, r: number, count: number, rx: number, ry = rx): string =>
  art(around(count, 0, 0, rx, ry).map(([x, y]) => at(x, y, treasureFlower(kind, r))));
