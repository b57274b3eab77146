/*
 * Draws the pictures for orders and their window once, when the module loads, and files them under
 * the bundle and frame names in `sets`. Pins are icons, so their art counts from the centre; the
 * other pictures count from their upper left corner.
 */
import type { DrawingSet } from './Drawing.ts';
import { downwards, parchment, tick, woodFrame } from './interface.ts';
import * as k from './kit.ts';

/** A head of brass or glass on a needle, seen from the front. */
const pin = (paint: k.Paint, sign?: k.Art) =>
  k.icon(62, 70, [
    k.flat(k.ellipse(6, 22, 17, 7), 'umber', 'dark', 0.35),
    k.body(k.circle(0, 0, 25), paint, { line: 4, gloss: true, depth: 5 }),
    sign,
  ]);

/**
 * Reaches from y -14 to 15.6, so it sits about the centre where `pin` puts its sign.
 */
const exclamation: k.Art = [
  k.flat(k.rect(-4, -14, 8, 18, 4), 'milk', 'light'),
  k.flat(k.circle(0, 11, 4.6), 'milk', 'light'),
];

/** A sheet of the book, a little worn. */
const sheet = k.picture(110, 110, [
  k.flat(k.rect(6, 10, 100, 98, 14), 'umber', 'dark', 0.35),
  parchment(k.rect(4, 4, 100, 98, 14), 4),
  k.stroke(k.rect(4, 4, 100, 98, 14), 'clay', 3),
]);

/**
 * Three lines on one outline, widest first: 20 at opacity 0.3, 14 at 0.55, 8 at 0.8. The light
 * therefore fades away from the outline, and its outer edge stays 4 inside the picture.
 */
const light = k.picture(
  140,
  140,
  [20, 14, 8].map((width, index) =>
    k.stroke(k.rect(14, 14, 112, 112, 24), 'lemon', width, 'light', 0.3 + 0.25 * index),
  ),
);

/**
 * Shared by background and foreground, so that the two still match when the size changes.
 */
const SLOT = 100;
const hollow = k.rect(4, 4, SLOT - 8, SLOT - 8, 24);

/**
 * Clipping keeps the inner half of each line: 11 of the faint one and 5 of the strong one, which
 * makes a shadow along the inside.
 */
const background = k.picture(SLOT, SLOT, [
  k.flat(hollow, 'umber', 'base'),
  k.clip(hollow, k.stroke(hollow, 'timber', 22, 'dark', 0.5), k.stroke(hollow, 'timber', 10, 'dark')),
]);

const foreground = k.picture(SLOT, SLOT, [
  woodFrame(k.rect(1, 1, SLOT - 2, SLOT - 2, 27), k.rect(12, 12, SLOT - 24, SLOT - 24, 18)),
]);

/** A counter: its board on top, a front of planks below. */
const table = k.picture(160, 240, [
  k.flat(k.rect(12, 40, 136, 196, 12), 'timber', 'line'),
  downwards(k.rect(16, 44, 128, 188, 10), ['wood', 'dark', 0], ['wood', 'base', 0.2], ['wood', 'base', 1]),
  k.flat(k.rect(16, 60, 128, 14), 'timber', 'dark', 0.4),
  downwards(k.rect(3, 4, 154, 58, 16), ['tan', 'light', 0], ['tan', 'base', 0.4], ['wood', 'base', 1]),
  k.stroke(k.rect(3, 4, 154, 58, 16), 'timber', 5, 'line'),
]);

/**
 * The thin line comes last, over the gold, and its outer side ends exactly at the picture's edge.
 */
const timerPlate = k.picture(110, 90, [
  downwards(k.rect(4, 4, 102, 82, 26), ['umber', 'dark', 0], ['umber', 'base', 0.5], ['umber', 'base', 1]),
  k.stroke(k.rect(4, 4, 102, 82, 26), 'gold', 7, 'base'),
  k.stroke(k.rect(1.5, 1.5, 107, 87, 28), 'timber', 3, 'line'),
]);

/** What lies in a chest, or in the collection, stands on paper. */
const tile = k.picture(90, 90, [
  k.flat(k.rect(6, 9, 80, 78, 16), 'umber', 'dark', 0.3),
  downwards(k.rect(4, 4, 82, 80, 16), ['cream', 'light', 0], ['cream', 'base', 0.4], ['cream', 'base', 1]),
  k.stroke(k.rect(4, 4, 82, 80, 16), 'tan', 4, 'base'),
]);

/**
 * `tile` is one drawing in two bundles, so a change to it shows in both.
 */
export const sets: DrawingSet[] = [
  { bundle: 'merge', frames: { icon_background_light: tile } },
  { bundle: 'landmarks', frames: { icon_background_light: tile } },
  {
    bundle: 'ordericon',
    frames: {
      order_sheet: sheet,
      order_light: light,
      order_pin: pin('leaf', exclamation),
      order_pin_off: pin('stone', exclamation),
      order_pin_on: pin('gold', tick(15, 'leaf')),
    },
  },
  {
    bundle: 'orderswindow',
    frames: {
      orders_background: background,
      orders_foreground: foreground,
      details_table: table,
      details_timer: timerPlate,
    },
  },
];
