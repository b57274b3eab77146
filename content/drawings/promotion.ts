/*
 * Draws a seal and a landscape for promotions. The landscape is painted from the sky forward and
 * clipped to a rounded rectangle; its wooden border comes after the clip, which would otherwise
 * cut off the outer half of the line. The grass rises to 210 and so covers the sea, which starts
 * at 180.
 */
import type { DrawingSet } from './Drawing.ts';
import * as k from './kit.ts';

/** A round seal with room for a few signs. */
const badge = k.icon(116, 116, [
  k.body(k.star(0, 0, 53, 14, 0.86, 5), 'blue', { depth: 8 }),
  k.stroke(k.circle(0, 0, 40), 'gold', 3, 'base'),
]);

/**
 * Made around (0, 0), so that the tree can hang it where it likes.
 */
const fruit = (paint: k.Paint) => k.body(k.circle(0, 0, 9), paint, { line: 3 });

/** Another island of the family: an orchard above the sea. */
const orchard = k.picture(640, 340, [
  k.clip(k.rect(6, 6, 628, 328, 28), [
    k.flat(k.rect(0, 0, 640, 340), 'sky'),
    k.at(470, 90, k.rays(240, 14, 'lemon', 0.35)),
    k.flat(k.circle(470, 90, 44), 'lemon'),
    k.flat(k.cloud(150, 70, 74, 32, 8), 'milk'),
    k.flat(k.rect(0, 180, 640, 160), 'sea'),
    k.body(k.ellipse(320, 330, 330, 120), 'grass'),
    k.at(150, 270, k.tree(190, 150, { fruit: fruit('red') })),
    k.at(490, 282, k.tree(170, 136, { fruit: fruit('honey') })),
    k.at(
      320,
      300,
      k.house({ w: 0.9, d: 0.8, h: 70 }, { surface: 'planks', walls: 'cream', roof: 'red', left: k.door() }),
    ),
    k.at(228, 312, k.barrel(34)),
  ]),
  k.stroke(k.rect(6, 6, 628, 328, 28), 'wood', 10),
]);

/**
 * The seal is a frame within its bundle, but the orchard goes under files, as an image of its own.
 */
export const sets: DrawingSet[] = [
  { bundle: 'promotion_window', injectTo: ['windows'], frames: { badge } },
  { bundle: 'promotion_orchard_en', files: { image: orchard } },
];
