import type { Drawing } from '../../Drawing.ts';
import * as k from '../../kit.ts';
import { carrot, goods } from './goods.ts';

const { at, iso, shadow, unit } = k;

const field = unit(shadow({ w: 0.84, d: 0.84 }), k.furrows(3, 0.84));

/** The game puts the foot of a crop so far above the lower edge of the field. */
const RAISED = 15;
const below = field.height - field.foot!.y - RAISED;

/** Plants on the ridges, the far ones first; their picture ends where the game puts it down. */
function crop(height: number, plant: (index: number) => k.Art): Drawing {
  const places = [-0.28, 0, 0.28].flatMap((u) => [-0.28, 0, 0.28].map((v) => [u, v] as const));
  const plants = places
    .sort((a, b) => a[0] + a[1] - b[0] - b[1])
    .map(([u, v], index) => at(...iso(u, v, 10), plant(index)));
  return k.picture(180, height + 40 + below, at(90, height + 40, plants));
}

const lean = (index: number) => ((index * 5) % 7) * 2 - 6;
const leaning = (index: number, plant: k.Art) => at(0, 0, plant, { rotate: lean(index) });

const growing: Record<string, readonly Drawing[]> = {
  fmwheat: [
    crop(30, () => k.grass(24, 'lime')),
    crop(56, (index) => leaning(index, [k.grass(30, 'leaf'), k.ear(48, 'lime')])),
    crop(76, (index) => leaning(index, [at(-9, 0, k.ear(58)), at(9, 2, k.ear(64)), k.grass(20, 'straw')])),
  ],
  fmcorn: [
    crop(34, () => k.leaves(3, 26, 80)),
    crop(76, (index) => k.maize(62 + (index % 2) * 8, 'leaf', 'lime')),
    crop(104, (index) =>
      k.maize(88 + (index % 2) * 8, 'leaf', 'honey', at(4, -26, k.cob(44), { rotate: 18 })),
    ),
  ],
  fmcarrot: [
    crop(30, () => k.leaves(3, 20, 60, 'lime')),
    crop(46, () => k.leaves(5, 36, 90)),
    crop(60, (index) => leaning(index, at(0, 10, k.art(carrot(62), k.mound(30, 10))))),
  ],
};

/** What was sown, on a board in the middle of the field. */
const sign = (code: keyof typeof goods) =>
  unit(
    k.tube(
      [
        [0, 0],
        [0, -30],
      ],
      'timber',
      7,
    ),
    at(0, -44, k.body(k.rect(-25, -22, 50, 42, 6), 'parchment')),
    at(0, -30, goods[code], { scale: 0.5 }),
  );

export const sets = [
  {
    bundle: 'unit_fmfield',
    frames: {
      unit_fmfield1: field,
      ...Object.fromEntries(
        (['fmwheat', 'fmcorn', 'fmcarrot'] as const).flatMap((code) => [
          ...growing[code]!.map((drawing, index) => [`view_${code}_${index + 1}`, drawing]),
          [`view_${code}_sign`, sign(code)],
        ]),
      ),
    },
  },
];
