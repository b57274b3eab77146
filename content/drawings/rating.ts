/*
 * Draws the two pictures of the window that asks for a rating: five stars on a twig, and a group
 * of heroes in a landscape. The stars go from the outer pair to the middle one, so the largest
 * lies on top. The heroes are taken from their unit families, and those whose feet are lower in
 * the picture come later, in front of the others.
 */
import type { DrawingSet } from './Drawing.ts';
import { at, body, fitted, flat, glow, icon, leaf, type Paint, scenery, star } from './kit.ts';
import { sets as bears } from './units/heroes/bear.ts';
import { sets as dwarfs } from './units/heroes/dwarf.ts';
import { sets as elves } from './units/heroes/elf.ts';
import { sets as kings } from './units/heroes/king.ts';
import { sets as knights } from './units/heroes/knight.ts';

/**
 * Everything but the depth follows r, so the three sizes look alike.
 */
const golden = (r: number, paint: Paint = 'gold') => [
  glow(0, 0, r * 1.4, 'lemon', 0.5),
  body(star(0, 0, r), paint, {
    gloss: true,
    depth: 8,
    on: flat(star(-r * 0.12, -r * 0.12, r * 0.55), paint, 'light', 0.7),
  }),
];

/** Five stars in an arc, the middle one the largest, on a twig of leaves. */
const stars = fitted(560, 220, [
  [-1, 1].map((side) =>
    [0, 1, 2].map((index) =>
      at(side * (60 + index * 78), 44 + index * 12, leaf(70, 34, index % 2 ? 'leaf' : 'grass'), {
        rotate: side * (70 + index * 14),
      }),
    ),
  ),
  [-1, 1].map((side) => at(side * 204, 46, golden(46), { rotate: side * 16 })),
  [-1, 1].map((side) => at(side * 112, 10, golden(58), { rotate: side * 8 })),
  at(0, -12, golden(74)),
]);

/** The hero of a family, so tall, with the feet at (x, y). */
function hero(family: DrawingSet[], x: number, y: number, height: number): string {
  // Takes the last frame of the family's first set, so the order of frames there decides who
  // appears. That drawing must have a foot point.
  const { svg, foot, height: own } = Object.values(family[0]!.frames!).at(-1)!;
  const scale = height / own;
  // Brings the scaled foot to (x, y): with a foot at (50, 190) and scale 0.5, a hero for (0, 80)
  // is placed at (-25, -15).
  return at(x - foot!.x * scale, y - foot!.y * scale, svg, { scale });
}

/** Whom the player has met by now. */
const friends = icon(
  860,
  400,
  scenery(860, 400, {
    glow: 'lemon',
    on: [
      hero(elves, -150, 84, 186),
      hero(knights, 160, 86, 196),
      hero(bears, -268, 122, 206),
      hero(kings, 276, 124, 196),
      hero(dwarfs, 4, 134, 216),
    ],
  }),
);

export const sets: DrawingSet[] = [
  { bundle: 'rate_window', frames: { stars_png: stars, friends_png: friends } },
];
