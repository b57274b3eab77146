/*
 * Draws jars of experience for a shop window, one alone and one group of two. The jar maker works
 * out its stars, lid and band from the width and height it is given, so one function serves every
 * size.
 */
import { signs } from './buttons.ts';
import type { DrawingSet } from './Drawing.ts';
import * as k from './kit.ts';

// What games with levels sell. This one shows it in its gallery only.

const crown = (r: number): k.Art => k.body(k.star(0, 0, r, 5, 0.56), 'gold', { line: 4, gloss: true });

/** A jar of experience: stars in glass, under a lid of cork. */
const jar = (width: number, height: number, stars: number): k.Art => {
  // Star radius and the spacing of the grid both hang on this. For a width of 112 it is 22.4,
  // which puts three columns at -33.6, 0 and 33.6 and the rows 30.24 apart.
  const r = width * 0.2;
  // The jar stands on 0 and rises to -height, so callers place it by the middle of its foot.
  const glass = k.rect(-width / 2, -height, width, height, width * 0.24);
  // Painted from back to front. The lid reaches 10 below the top of the glass and so has to come
  // after it.
  return [
    k.shadow(0, 2, width * 0.6, 11),
    k.body(glass, 'ice', {
      line: 4,
      on: k.times(stars, (index) =>
        k.at((index % 3) * r * 1.5 - r * 1.5, -r * 0.9 - Math.floor(index / 3) * r * 1.35, crown(r), {
          rotate: (index * 37) % 50,
        }),
      ),
    }),
    k.highlight(
      [
        [-width * 0.36, -height * 0.76],
        [-width * 0.38, -height * 0.3],
      ],
      8,
      0.85,
    ),
    k.body(k.rect(-width * 0.4, -height - 22, width * 0.8, 32, 10), 'clay', { line: 4 }),
    k.at(0, -height * 0.02, k.body(k.rect(-width * 0.34, -12, width * 0.68, 16, 7), 'berry', { line: 3 })),
  ];
};

/**
 * In the group the small jar ends at -23 and the large one begins at -30, so the large one, listed
 * later, overlaps it slightly.
 */
export const sets: DrawingSet[] = [
  {
    bundle: 'exp_window',
    frames: {
      small_exp_box: k.icon(240, 230, [k.at(0, 96, jar(112, 130, 6)), k.sparkles(80, 3)]),
      exp_box: k.icon(240, 230, [
        k.glow(0, 0, 108, 'lemon', 0.7),
        k.at(-62, 92, jar(78, 92, 6)),
        k.at(30, 100, jar(120, 160, 9)),
        k.at(-20, 96, signs.gold!(13)),
      ]),
    },
  },
];
