/*
 * Draws the warehouse window, with its frame, shelves, awning and the goods lying about, and the
 * tool for a field that is ready. Small builders make the repeated parts, and the table at the end
 * gives each drawing the name of its frame.
 */
import type { DrawingSet } from './Drawing.ts';
import { downwards, woodFrame } from './interface.ts';
import * as k from './kit.ts';
import { warehouse } from './units/farm/buildings.ts';

const SIZE = 240;
const outer = k.rect(4, 4, SIZE - 8, SIZE - 10, 46);
/**
 * Lies 23 inside `outer` on the left, right and top but 27 at the bottom, so the frame is a little
 * heavier below.
 */
const inner = k.rect(27, 27, SIZE - 54, SIZE - 60, 26);

const AWNING = 394;
const STRIPES = 8;

/** Cloth in two colours with a scalloped edge. */
const awning = k.picture(AWNING, 96, [
  k.times(STRIPES, (index) => {
    const width = AWNING / STRIPES;
    const x = index * width;
    // With eight stripes each is 49.25 wide. The hem's control point lies at 108, but the curve
    // only reaches halfway there, to 85, and so stays within the height of 96.
    return k.body(
      k.path(`M${x} 2H${x + width}V62Q${x + width / 2} 108 ${x} 62Z`),
      index % 2 ? 'cream' : 'red',
      { line: 3.5 },
    );
  }),
]);

/**
 * The inset of 2 leaves room for the outer half of the 4 wide outline, which would be cut off at
 * the picture's edge.
 */
const plank = (width: number, height: number, paint: k.Paint) =>
  k.picture(width, height, [
    downwards(
      k.rect(2, 2, width - 4, height - 4, 8),
      [paint, 'light', 0],
      [paint, 'base', 0.3],
      [paint, 'dark', 1],
    ),
    k.stroke(k.rect(2, 2, width - 4, height - 4, 8), 'timber', 4, 'line'),
  ]);

/** What else lies about: in the shade of the shelves, so that nobody takes it for his harvest. */
const lumber = (...content: k.Art[]) => k.icon(300, 150, k.at(0, 73, content, { opacity: 0.72 }));
/**
 * The position in this list becomes the frame's number, so inserting a group in the middle renames
 * those after it. The cat is built the same way but stays outside, as it has a name of its own.
 */
const lumbers = [
  lumber(
    k.at(-78, 0, k.sack(92, 'tan', { band: 'red' })),
    k.at(-6, 0, k.sack(76, 'cloth')),
    k.at(78, 0, k.crate(0.5, 46, 'wood')),
  ),
  lumber(
    k.at(-70, 0, k.barrel(92)),
    k.at(8, 0, k.basket(74, 'straw', [k.at(-14, -6, k.fruit(13)), k.at(14, -6, k.fruit(13, 'honey'))])),
    k.at(88, 0, k.pumpkin(52)),
  ),
  lumber(
    k.at(-86, 0, k.crate(0.56, 54, 'umber')),
    k.at(16, 0, k.bottle(84, 'berry', { round: false })),
    k.at(54, 0, k.bottle(72, 'leaf', { round: false })),
    k.at(98, 0, k.bottle(80, 'honey', { round: false })),
  ),
  lumber(
    k.at(-60, 0, k.basket(96, 'clay', k.at(0, -8, k.pumpkin(44)))),
    k.at(50, 0, k.sack(98, k.shade('cloth', -0.06), { band: 'teal' })),
    k.at(112, 0, k.mushroom(44, 'copper')),
  ),
];

/** Keeps the mice away. */
const cat = lumber(
  k.at(-40, 0, k.crate(0.62, 44, 'umber')),
  k.at(-38, -54, k.critter(84, 'honey', { mood: 'laughing' })),
  k.at(66, 0, k.sack(84, 'tan', { band: 'teal' })),
);

export const sets: DrawingSet[] = [
  {
    bundle: 'merge',
    frames: {
      harvest_field: k.icon(110, 110, [
        k.tube(
          [
            [18, 46],
            [10, 10],
          ],
          'wood',
          13,
          3,
        ),
        k.body(k.path('M8 14C-46 24 -52 -44 4 -46C-22 -30 -22 -4 14 -4Z'), 'silver', {
          gloss: true,
          line: 3.5,
        }),
      ]),
    },
  },
  {
    bundle: 'warehousewindow',
    frames: {
      window_background: k.picture(SIZE, SIZE, [
        k.flat(outer, 'wood'),
        k.flat(inner, 'tan', 'base'),
        woodFrame(outer, inner),
      ]),
      line: k.picture(40, 8, k.flat(k.rect(0, 2, 40, 4), 'clay', 'base', 0.4)),
      shelf: plank(60, 34, 'wood'),
      roof: plank(80, 64, 'umber'),
      awning,
      ...Object.fromEntries(lumbers.map((drawing, index) => [`lumber${index + 1}`, drawing])),
      cat,
      warehouse,
    },
  },
];
