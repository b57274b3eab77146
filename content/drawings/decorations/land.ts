/*
 * Draws the ornaments of the main page, from trees and buildings to small plants for slopes, and
 * exports them as drawing sets. Each is composed from kit shapes by the shared `ornament`, which
 * measures the art and frames it around the cell's middle; no further pass changes the result.
 * Arguments are painted in order, so what is meant to stand behind must be listed earlier, like
 * the chimney before the house. The colours mixed between the groups are plain constants and have
 * to be defined before the groups that use them, since all drawings are made at load.
 */
import * as k from '../kit.ts';
import { ornament, ornamentSets } from './ornament.ts';

const { at } = k;

/**
 * The usual colour of grass tufts here, except under the palms. In `ivy` it takes turns with plain
 * `leaf` by `(step + index) % 2`, so a leaf differs both from the next one on its strand and from
 * the one at the same height on the neighbouring strand.
 */
const leafy = k.mix('leaf', 'grass', 0.25);
/**
 * In `bush`, `ferns` and `ivy` this goes to foliage listed before the `leafy` kind and so partly
 * covered by it. With one colour for both, the two layers would run together. It also fills the
 * crown of `oldoak`.
 */
const deep = k.shade('leaf', -0.08);

/** Trees stand at the back of their cell, so that a unit has room before them. */
const trees = {
  fir: ornament(
    k.shadow(6, 2, 44),
    at(-30, 4, k.grass(20, leafy)),
    k.fir(168, 96),
    at(30, 8, k.bush(34, 24)),
  ),
  birch: ornament(
    k.shadow(8, 2, 46),
    k.tree(158, 112, { crown: k.mix('lime', 'leaf', 0.45), bark: 'cloth' }),
    [-18, -34, -52].map((y, index) =>
      k.stroke(k.line([index % 2 ? -7 : 1, y], [index % 2 ? -2 : 7, y]), 'ink', 3.4, 'base', 0.7),
    ),
    at(26, 6, k.grass(18, leafy)),
  ),
  oldoak: ornament(
    k.shadow(8, 4, 62),
    at(-42, 6, k.mushroom(24, 'copper')),
    k.tree(186, 168, { crown: deep, bark: 'bark' }),
    k.flat(k.ellipse(2, -38, 7, 10), 'ink'),
    k.stroke(k.ellipse(2, -38, 8, 11), 'bark', 3, 'light', 0.7),
    at(38, 8, k.grass(22, leafy)),
  ),
  palm: ornament(k.shadow(10, 2, 44), k.palm(168), at(-14, 6, k.grass(20, 'moss')), at(20, 8, k.stone(20))),
  palms: ornament(
    k.shadow(4, 4, 66),
    at(-26, -2, k.palm(150), { flip: true }),
    at(18, 4, k.palm(182)),
    at(-2, 10, k.grass(22, 'moss')),
    at(44, 10, k.stone(24, 16, 'tan')),
  ),
  snowfir: ornament(
    k.shadow(6, 2, 46),
    k.fir(172, 102, 'teal', true),
    at(-26, 8, k.body(k.cloud(0, -6, 20, 9, 7), 'milk', { line: 2.6 })),
    at(28, 8, k.body(k.cloud(0, -5, 16, 7, 6), 'milk', { line: 2.6 })),
  ),
  violetcrystals: ornament(
    k.glow(0, -30, 80, 'lilac', 0.4, 60),
    k.shadow(0, 4, 54),
    k.crystals(108, 'violet', 6),
    at(-44, 8, k.crystal(34, 15, 'lilac'), { rotate: -14 }),
    at(46, 10, k.crystal(28, 13, 'pink'), { rotate: 16 }),
  ),
  boulder: ornament(
    k.shadow(4, 2, 62),
    at(32, -8, k.crag(52, 54, 'stone', -0.3)),
    at(-8, 2, k.crag(84, 84, 'stone', 0.2)),
    at(-22, -56, k.bush(32, 18, 'moss')),
    at(40, 10, k.stone(26)),
    at(-50, 8, k.grass(22, leafy)),
  ),
};

/**
 * Roof of `fisherhouse` only. In `steps`, below, each box is as wide as the distance to the next,
 * 0.15, so the treads meet without a gap, and heights drop by 9.4 from 46 to 8.4. Five is the most
 * this slope allows: a sixth would come out at -1.
 */
const shingles = k.mix('sea', 'teal', 0.35);

/** Where people live or go. */
const built = {
  fisherhouse: ornament(
    k.shadow(4, 8, 92, 50),
    at(-74, 4, [
      k.stroke(k.line([0, 4], [0, -62]), 'timber', 7),
      k.stroke(k.line([0, 4], [0, -62]), 'wood', 3.4, 'base'),
    ]),
    at(34, -78, k.box({ w: 0.15, d: 0.15, h: 48 }, 'brick', { left: k.bricks('brick', 16, 48, 9) })),
    k.house(
      { w: 0.78, d: 0.72, h: 60 },
      {
        walls: 'cream',
        roof: shingles,
        rise: 58,
        surface: 'planks',
        left: [at(-20, 0, k.door(24, 42, 'red', 'gold')), at(17, -18, k.window(18, 22, { flowers: 'rose' }))],
        right: at(0, -18, k.window(20, 24, { flowers: 'lemon' })),
        gableArt: at(0, -6, k.body(k.circle(0, -8, 8), 'gold', { line: 2.6 })),
      },
    ),
    // Nets dry on a line, and the catch stands by the door.
    k.stroke(
      k.curve([
        [-74, -54],
        [-60, -40],
        [-46, -44],
      ]),
      'timber',
      3,
      'base',
    ),
    k.body(k.path('M-74 -52C-66 -38 -54 -38 -47 -43L-50 -10C-58 -4 -68 -6 -73 -14Z'), 'moss', {
      line: 2.6,
      on: k.times(5, (index) => [
        k.stroke(k.line([-80, -52 + index * 10], [-40, -44 + index * 10]), 'moss', 1.8, 'line', 0.6),
        k.stroke(k.line([-76 + index * 8, -60], [-78 + index * 8, 0]), 'moss', 1.8, 'line', 0.6),
      ]),
    }),
    at(-66, 16, k.barrel(34)),
    at(56, 24, k.crate(0.26, 24)),
    at(30, 36, k.grass(20, leafy)),
  ),
  /** Leads down from raised ground at the upper left. */
  steps: ornament(
    [0, 1, 2, 3, 4].map((step) => [
      k.box({ u: -0.44 + step * 0.15, w: 0.15, d: 0.66, h: 46 - step * 9.4 }, k.mix('stone', 'sand', 0.35), {
        left: '',
        line: 2.8,
        round: 2,
      }),
    ]),
    [-1, 1].map((side) => at(...k.iso(-0.1, side * 0.4), k.grass(18, leafy))),
  ),
};

/** Small things on slopes, where nothing else can stand. */
const slopes = {
  bush: ornament(
    k.shadow(2, 16, 52, 20),
    at(-24, 14, k.bush(54, 42, deep)),
    at(18, 18, k.bush(64, 48, leafy)),
    [
      [-30, -6],
      [8, -12],
      [30, 0],
    ].map(([x, y]) => at(x!, y!, k.blossom(7, 'milk'))),
  ),
  toadstools: ornament(
    k.shadow(0, 18, 44, 18),
    at(-20, 16, k.mushroom(42, 'coral')),
    at(18, 20, k.mushroom(32, 'coral')),
    at(1, 24, k.mushroom(20, 'honey')),
    at(36, 22, k.grass(18, leafy)),
  ),
  rocks: ornament(
    k.shadow(0, 16, 52, 20),
    at(-22, 14, k.stone(50, 38, 'stone', k.flat(k.cloud(-4, -34, 24, 9, 6), 'moss'))),
    at(20, 20, k.stone(38, 27)),
    at(44, 24, k.stone(18, 12)),
    at(-46, 22, k.grass(18, leafy)),
  ),
  flowers: ornament(
    k.shadow(0, 18, 46, 16, 0.25),
    at(-32, 16, k.flower(40, k.blossom(11, 'milk', { petals: 8, wide: 0.42 }))),
    at(-8, 12, k.flower(50, k.blossom(12, 'rose'))),
    at(14, 20, k.flower(40, k.blossom(11, 'lilac'))),
    at(36, 20, k.flower(32, k.blossom(10, 'lemon'))),
    [-44, -20, 4, 26, 48].map((x) => at(x, 23, k.grass(16, leafy))),
  ),
  ferns: ornament(
    k.shadow(0, 16, 46, 18),
    at(-22, 14, k.leaves(7, 44, 150, deep)),
    at(20, 20, k.leaves(7, 50, 150, leafy)),
    at(0, 26, k.leaves(5, 24, 140, 'leaf')),
  ),
  ivy: ornament(
    k.shadow(0, 18, 44, 16, 0.3),
    at(0, -12, k.foliage(50, 15, deep)),
    [-38, -20, -2, 16, 34].map((x, index) =>
      at(x, -14, [
        k.tube(
          [
            [0, 0],
            [index % 2 ? 3 : -3, 12],
            [0, 22 + (index % 3) * 7],
          ],
          'pine',
          3,
          2,
        ),
        k.times(3, (step) =>
          at(step % 2 ? 4 : -4, 6 + step * 9, k.leaf(16, 14, (step + index) % 2 ? leafy : 'leaf'), {
            rotate: step % 2 ? 130 : -130,
          }),
        ),
      ]),
    ),
  ),
};

/**
 * No page is given, so the default `main` applies and the target is plain `tiles`: `fir` becomes
 * bundle `decorator_fir` with a single frame of that name. Renaming a key renames its bundle. Keys
 * must differ across the three groups, because the spread keeps only the last of two equal ones
 * and reports nothing.
 */
export const sets = ornamentSets({ ...trees, ...built, ...slopes });
