/*
 * Draws three reward packs, each closed and open, and offers the reward signs by kind. Both
 * pictures of a pack come from the same size and options; the open one spreads those options and
 * adds an open lid and a filling, so a change to the options reaches both.
 */
import { signs } from './buttons.ts';
import * as k from './kit.ts';

const { at } = k;

/** What stands for a kind of reward in them, with about this radius. */
export const goods: Record<string, (r: number) => k.Art> = {
  gold: signs.gold!,
  energy: signs.energy!,
  wands: signs.wand!,
  worker: signs.worker!,
  coins: signs.coin!,
};

/**
 * Both pictures must stand on the same foot; the chest therefore gets the same lift in each.
 */
export interface StarterPack {
  closed: k.Art;
  open: k.Art;
  /** Where its mouth is, above its foot. */
  mouth: number;
}

const basket = { w: 0.62, d: 0.62, h: 62 };
const wicker: k.CofferOptions = {
  body: 'basket',
  paint: 'straw',
  lidPaint: 'red',
  metal: 'honey',
  surface: (paint, width, height) => k.weave(paint, width, height, 12),
  lock: at(0, 2, k.bow(26, 'red')),
  lining: 'timber',
};

const hatbox = { w: 0.72, d: 0.72, h: 70 };
const striped: k.CofferOptions = {
  body: 'drum',
  paint: 'teal',
  lidPaint: 'teal',
  metal: 'gold',
  // Six stripes start at the left edge, a step of width / 5.5 apart. At a width of 110 they begin
  // at -55, -35 and so on to 45, each about 9 wide, so the last ends just inside 55. They
  // overshoot the height by 40 above and 20 below.
  surface: (_, width, height) =>
    k.times(6, (index) =>
      k.flat(
        k.rect((index - 2.75) * (width / 5.5), -height - 40, width / 12, height + 60),
        'mint',
        'base',
        0.8,
      ),
    ),
  lock: k.lock(26, 'gold', 'violet'),
  lining: 'pine',
};

const chest = { w: 0.98, d: 0.64, h: 62 };
const royal: k.CofferOptions = {
  paint: 'violet',
  metal: 'gold',
  rise: 54,
  straps: [-0.28, 0.28],
  lining: 'berry',
  lock: k.lock(32, 'gold', 'red'),
};
/** Its nearest corner stands where the others have their foot. */
const LIFT = -28;
/**
 * The height follows the chest's size: 62 + 0.64 * 74 - 8 is about 101. It does not read the rise
 * of the lid, so a new rise needs a new offset here.
 */
const crowned = at(...k.iso(0, -0.02, chest.h + chest.d * 74 - 8), k.hats.crown(26, 'gold', 'red'));

/** By stages: a picnic basket, a hat box, and a chest fit for a king. */
export const starterPacks: readonly StarterPack[] = [
  {
    closed: k.coffer(basket, wicker),
    open: k.coffer(basket, {
      ...wicker,
      lid: 'open',
      filling: [
        at(2, -26, goods.gold!(22)),
        at(-24, -10, goods.energy!(30), { rotate: -16 }),
        at(24, -8, goods.gold!(26), { rotate: 12 }),
      ],
    }),
    mouth: 78,
  },
  {
    closed: [k.coffer(hatbox, striped), at(0, -126, k.bow(44, 'gold'))],
    open: k.coffer(hatbox, {
      ...striped,
      lid: 'open',
      filling: [
        at(2, -30, goods.worker!(32)),
        at(-32, -8, goods.energy!(29), { rotate: -16 }),
        at(34, -8, goods.wands!(29), { rotate: 14 }),
      ],
    }),
    mouth: 96,
  },
  {
    closed: at(0, LIFT, [k.coffer(chest, royal), crowned]),
    open: at(
      0,
      LIFT,
      k.coffer(chest, {
        ...royal,
        lid: 'open',
        filling: [
          at(0, 14, k.coinHeap(128)),
          at(-40, -16, goods.gold!(21), { rotate: -16 }),
          at(38, -10, goods.gold!(19), { rotate: 14 }),
          at(0, -26, goods.energy!(25)),
        ],
      }),
    ),
    mouth: 92,
  },
];
