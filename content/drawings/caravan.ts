import { type Look, personParts } from '../skeletons/parts/person.ts';
import type { Part } from '../skeletons/rig.ts';
import type { Drawing, DrawingSet } from './Drawing.ts';
import { downwards, key, parchment } from './interface.ts';
import * as k from './kit.ts';
import { caravanbox } from './units/visitors.ts';

// What hangs and stands in the tents of the caravan.

const { at, body, flat, stroke } = k;

/** A carpet with a gold hem; its middle stretches. */
const tile = (): Drawing => {
  const outer = k.rect(5, 5, 190, 190, 44);
  const inner = k.rect(22, 22, 156, 156, 30);
  return k.picture(200, 204, [
    flat(k.rect(5, 10, 190, 190, 44), 'berry', 'line'),
    downwards(outer, ['gold', 'light', 0], ['gold', 'base', 0.4], ['gold', 'base', 0.6], ['gold', 'dark', 1]),
    stroke(outer, 'timber', 5),
    downwards(inner, ['teal', 'base', 0], ['teal', 'base', 0.5], ['teal', 'dark', 1]),
    stroke(inner, 'timber', 4),
  ]);
};

const plate = (): Drawing => {
  const shape = k.rect(4, 4, 92, 92, 24);
  return k.picture(100, 100, [parchment(shape, 4), stroke(shape, 'timber', 4, 'base')]);
};

/** A sash with fringes at both ends; its middle stretches. */
const sash = (): Drawing => {
  const end = (side: 1 | -1) =>
    at(150 + side * 118, 70, [
      body(
        k.poly(
          [
            [-side * 26, -34],
            [side * 28, -34],
            [side * 28, 40],
            [-side * 26, 40],
          ],
          4,
        ),
        k.shade('berry', -0.14),
      ),
      [-22, -4, 14, 32].map((y) => stroke(k.line([side * 20, y], [side * 31, y]), 'gold', 5, 'base')),
    ]);
  const band = k.rect(28, 14, 244, 86, 16);
  return k.picture(300, 126, [
    end(-1),
    end(1),
    downwards(
      band,
      ['berry', 'light', 0],
      ['berry', 'base', 0.3],
      ['berry', 'base', 0.7],
      ['berry', 'dark', 1],
    ),
    stroke(k.line([32, 25], [268, 25]), 'gold', 4, 'base'),
    stroke(k.line([32, 89], [268, 89]), 'gold', 4, 'base'),
    stroke(band, 'berry', 5),
  ]);
};

const back = (state: 'up' | 'down'): Drawing =>
  k.picture(
    80,
    84,
    key(80, 84, 'flame', state, 38, [
      stroke(k.path('M13 10C22 -12 4 -20 -12 -12'), 'milk', 8, 'light'),
      flat(
        k.poly(
          [
            [-24, -10],
            [-7, -25],
            [-7, 4],
          ],
          3,
        ),
        'milk',
        'light',
      ),
    ]),
  );

/** Cloth that is wound around the head, with a jewel and a feather. */
const turban = (cloth: k.Paint, jewel: k.Paint, plume?: k.Paint): k.Art =>
  at(0, -46, [
    plume && at(12, -52, k.feather(76, plume), { rotate: 14 }),
    body(
      k.blob([
        [-94, 14],
        [-90, -36],
        [-44, -72],
        [0, -80],
        [44, -72],
        [90, -36],
        [94, 14],
        [0, -4],
      ]),
      cloth,
      {
        depth: 10,
        on: [
          [-96, 6, -10, -74],
          [-62, 10, 30, -78],
          [96, 6, 10, -74],
        ].map(([x1, y1, x2, y2]) =>
          stroke(
            k.curve([
              [x1!, y1!],
              [(x1! + x2!) / 2 - 12, (y1! + y2!) / 2 - 14],
              [x2!, y2!],
            ]),
            cloth,
            4,
            'dark',
          ),
        ),
      },
    ),
    at(0, -24, [
      body(k.circle(0, 0, 19), 'gold', { line: 3 }),
      body(k.circle(0, 0, 12), jewel, { line: 2.6, gloss: true }),
    ]),
  ]);

const vest = (paint: k.Paint): k.Art =>
  [-1, 1].map((side) => [
    body(
      k.poly(
        [
          [side * 34, -190],
          [side * 130, -190],
          [side * 130, 90],
          [side * 44, 90],
        ],
        8,
      ),
      paint,
    ),
    stroke(k.line([side * 34, -180], [side * 44, 90]), 'gold', 6, 'base'),
  ]);
const belt = (paint: k.Paint): k.Art => body(k.rect(-130, -34, 260, 34, 8), paint, { line: 3 });
const brow = (hair: k.Paint): k.Art =>
  body(
    k.blob([
      [-84, -2],
      [-78, -50],
      [0, -70],
      [78, -50],
      [84, -2],
      [56, -32],
      [0, -42],
      [-56, -32],
    ]),
    hair,
  );

const olive = k.mix('skin', 'clay', 0.45);
/** Each sells a larger box than the one before, and is better dressed. */
const merchants: readonly Look[] = [
  {
    build: { shoulders: 68, waist: 60, hips: 72, lean: 8 },
    akimbo: true,
    skin: olive,
    cloth: 'cream',
    hair: 'umber',
    eyes: 'umber',
    freckles: true,
    chest: [vest('flame'), belt('teal')],
    fringe: brow('umber'),
    hat: turban('lime', 'red'),
  },
  {
    build: { shoulders: 74, waist: 62, hips: 92, lean: -8 },
    skin: olive,
    cloth: 'rose',
    hair: 'ink',
    eyes: 'teal',
    lashes: true,
    chest: [vest('violet'), belt('gold')],
    fringe: brow('ink'),
    hat: turban('lilac', 'teal', 'pink'),
    back: body(
      k.blob([
        [-84, -30],
        [0, -90],
        [84, -30],
        [104, 84],
        [60, 122],
        [-60, 122],
        [-104, 84],
      ]),
      'lilac',
    ),
  },
  {
    build: { shoulders: 96, waist: 104, hips: 118, lean: 4 },
    akimbo: true,
    skin: olive,
    cloth: 'milk',
    hair: 'slate',
    eyes: 'sea',
    chest: [vest('red'), belt('violet')],
    fringe: brow('slate'),
    hat: turban('milk', 'red', 'sky'),
    beard: body(
      k.path(
        'M-78 18C-56 44 -40 40 -26 43L26 43C40 40 56 44 78 18C80 76 44 118 0 134C-44 118 -80 76 -78 18Z',
      ),
      'silver',
    ),
  },
];

/** A figure of parts as it stands at rest. */
const still = (parts: Record<string, Part>): k.Art =>
  Object.values(parts).map(({ at: [x, y] = [0, 0], art }) => {
    const first = typeof art === 'object' && !Array.isArray(art) ? Object.values(art)[0] : art;
    return at(x, y, first);
  });

const merchant = (look: Look): Drawing =>
  k.picture(470, 440, [
    k.glow(235, 210, 220, 'lemon', 0.55),
    k.clip(k.rect(0, 0, 470, 440), at(235, 424, still(personParts(look)), { scale: 1.02 })),
  ]);

const chest = (unit: Drawing): Drawing => {
  const scale = Math.min(190 / unit.width, 200 / unit.height);
  const [x, y] = [(200 - unit.width * scale) / 2, (220 - unit.height * scale) / 2];
  return k.picture(200, 220, at(x, y, unit.svg, { scale }));
};

const byOrder = (name: string, drawings: readonly Drawing[]) =>
  Object.fromEntries(drawings.map((drawing, order) => [`caravan_${name}_${order}`, drawing]));

export const sets: DrawingSet[] = [
  {
    bundle: 'caravan',
    frames: {
      tile_bg_png: tile(),
      inner_bg_png: plate(),
      title_bg_png: sash(),
      return_button_png: back('up'),
      return_button_on_png: back('down'),
      plus_png: k.icon(56, 56, [
        stroke(k.line([-17, 0], [17, 0]), 'leaf', 19),
        stroke(k.line([0, -17], [0, 17]), 'leaf', 19),
        stroke(k.line([-17, 0], [17, 0]), 'leaf', 11, 'base'),
        stroke(k.line([0, -17], [0, 17]), 'leaf', 11, 'base'),
      ]),
      ...byOrder('chest', caravanbox.map(chest)),
      ...byOrder('person', merchants.map(merchant)),
    },
  },
];
