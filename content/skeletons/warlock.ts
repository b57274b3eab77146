/*
 * Describes a warlock as a look of colours and drawn pieces, has person turn it into a rig, and
 * exports that rig scaled down. The numbers in the look depend on each other: the gold lines on
 * the chest run along the edges of the dark panel, from 22 at the top to 34 at the bottom on
 * either side, so they have to move with it. The hat is sized from HEAD and follows the head if
 * that changes.
 */
import * as k from '../drawings/kit.ts';
import { HEAD, type Look } from './parts/person.ts';
import { person } from './persons.ts';
import { mounted, type SkeletonSet } from './rig.ts';

/**
 * Halfway between the two palette colours; the look uses it for the skin.
 */
const olive = k.mix('skin', 'clay', 0.5);

/** Knows what everything is worth, and sells it for less. */
const look: Look = {
  build: { shoulders: 66, waist: 74, hips: 92, lean: -12 },
  akimbo: true,
  skin: olive,
  cloth: 'violet',
  hair: 'ink',
  eyes: 'violet',
  chest: [
    k.flat(
      k.poly([
        [-22, -190],
        [22, -190],
        [34, 90],
        [-34, 90],
      ]),
      'night',
    ),
    k.stroke(k.line([-22, -190], [-34, 90]), 'gold', 6, 'base'),
    k.stroke(k.line([22, -190], [34, 90]), 'gold', 6, 'base'),
    [
      [-62, -60, 12],
      [60, -84, 10],
      [66, -36, 7],
      [-52, -112, 7],
    ].map(([x, y, r]) => k.at(x!, y!, k.flat(k.star(0, 0, r!), 'lemon'))),
    k.body(k.rect(-120, -30, 240, 22, 6), 'plum', { line: 3 }),
    k.at(0, -20, k.moon(15)),
  ],
  collar: k.body(
    k.poly(
      [
        [-58, -22],
        [-20, 8],
        [0, 26],
        [20, 8],
        [58, -22],
        [66, 26],
        [0, 52],
        [-66, 26],
      ],
      9,
    ),
    'plum',
  ),
  fringe: k.at(
    0,
    -10,
    k.body(
      k.blob(
        [
          [-88, 10],
          [-84, -50],
          [-30, -84],
          [40, -84],
          [84, -48],
          [88, 10],
          [76, -12],
          [60, -34],
          [0, -44],
          [-60, -34],
          [-76, -12],
        ],
        0.8,
      ),
      'ink',
    ),
  ),
  hat: k.at(0, -26, k.hats.wizard(0.86 * HEAD, 'violet', 'gold'), { rotate: -14 }),
  back: k.body(
    k.blob(
      [
        [-88, -20],
        [0, -84],
        [88, -20],
        [98, 54],
        [60, 84],
        [-60, 84],
        [-98, 54],
      ],
      0.9,
    ),
    'ink',
  ),
  beard: k.body(
    k.path(
      'M-78 16C-60 44 -42 38 -26 42L26 42C42 38 60 44 78 16C78 66 52 86 32 96C28 124 38 138 54 134C40 158 -4 150 -12 110C-46 94 -78 66 -78 16Z',
    ),
    'ink',
  ),
  holds: [
    k.glow(0, -74, 56, 'mint', 0.8),
    k.tube(
      [
        [2, 130],
        [-3, 40],
        [3, -10],
        [0, -40],
      ],
      'timber',
      12,
    ),
    k.tube(
      [
        [0, -38],
        [-22, -56],
        [-17, -82],
      ],
      'timber',
      9,
    ),
    k.tube(
      [
        [0, -38],
        [22, -56],
        [17, -82],
      ],
      'timber',
      9,
    ),
    k.at(0, -46, k.crystal(58, 28, 'mint')),
  ],
};

/**
 * The small version puts a part named all, scaled to 0.84, above the others and mounts the whole
 * figure on it at its origin, so nothing has to be redrawn: 100 units come out as 84. The spread
 * leaves rig itself unchanged.
 */
const rig = person(look);
/** He is small, so that his hat has room, too. */
const small = { ...rig, parts: { all: { scale: 0.84 }, ...mounted('all', [0, 0], rig.parts) } };

export const sets: SkeletonSet[] = [{ bundle: 'person_warlock', skeletons: { warlock_json: small } }];
