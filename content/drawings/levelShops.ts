/*
 * Draws goods for shops: packs of gems, refills of energy, troops and lottery tickets. Each group
 * has a maker that supplies the setting, such as the shadow, the row of gems or the punched
 * ticket, and takes the goods themselves as art. Size and value grow through the arguments: the
 * packs go from two gems to six, and the troops add arms step by step.
 */
import { signs } from './buttons.ts';
import type { Drawing, DrawingSet } from './Drawing.ts';
import * as k from './kit.ts';

// What other games of the family sell. This one shows it in its gallery only.

const { at } = k;
/**
 * A function that draws a gem of the given size. In a pack the gems are centred 44 apart: five
 * stand at -88, -44, 0, 44 and 88, turned by -18, 0, 18, -9 and 9, so the row looks strewn but
 * comes out the same on each run.
 */
const gem = signs.gold!;
/**
 * Like the gem, it takes a size. The assertion is for the compiler only; were the sign missing,
 * the first call would throw while the module loads.
 */
const energy = signs.energy!;

/** Things for a feast, with more gems in front of them in each larger pack. */
const pack = (gems: number, goods: k.Art): Drawing =>
  k.fitted(320, 250, [
    k.shadow(0, 106, 112, 18),
    goods,
    k.times(gems, (index) =>
      at((index - (gems - 1) / 2) * 44, 84 + (index % 2) * 8, gem(27), {
        rotate: ((index * 7) % 5) * 9 - 18,
      }),
    ),
    at(-112, -70, k.sparkle(15)),
  ]);

/**
 * The lid ends at -48 and the jar begins at -52, so they overlap by 4 and no gap opens between
 * them. The label sits at 12, close to the middle of the jar, which spans -52 to 78.
 */
const jar = (paint: k.Paint, on: k.Art): k.Art => [
  k.body(k.rect(-56, -52, 112, 130, 26), paint, { line: 5, gloss: true }),
  k.body(k.rect(-48, -78, 96, 30, 10), 'cream', { line: 4 }),
  at(0, 12, on),
];

/** Warriors of a rank: each better armed than the one before. */
const troop = (arms: k.Art): Drawing =>
  k.fitted(250, 240, [k.shadow(0, 106, 84, 14), at(0, 46, arms, { scale: 0.84 })]);
/**
 * Both swords come from one drawing: the side, -1 or 1, sets the shift and the direction of the
 * turn together, so they mirror each other. The troop maker then scales the result by 0.84.
 */
const crossed = (length: number, hilt: k.Paint): k.Art =>
  [-1, 1].map((side) => at(side * 12, 10, k.sword(length, 'silver', hilt), { rotate: side * 40 }));

/** It hangs on what is for sale while there is a lottery. */
const ticket = (paint: k.Paint, mark: k.Art): Drawing =>
  k.icon(150, 84, [
    k.body(k.rect(-66, -32, 132, 64, 12), paint, { line: 4, gloss: true }),
    [-1, 1].map((side) => k.body(k.circle(side * 66, 0, 9), 'cream', { line: 3 })),
    [-1, 1].map((side) => k.stroke(k.line([side * 40, -24], [side * 40, 24]), 'milk', 3, 'base', 0.8)),
    mark,
  ]);

/**
 * Order within a list decides what lies in front. The large sign of energy comes after the two
 * beside it, and shields and helmets come after the crossed swords. The side signs lean outwards
 * by x / 5, which is -14.8 and 14.8.
 */
export const sets: DrawingSet[] = [
  {
    bundle: 'level_shops',
    injectTo: ['dev_resources'],
    frames: {
      pack500_png: pack(2, [
        at(-40, 60, k.lollipop(146, 'pink'), { rotate: -12 }),
        at(44, 60, k.lollipop(122, 'teal'), { rotate: 14 }),
        at(0, 46, k.candy(34, 'red')),
      ]),
      pack1800_png: pack(3, jar('red', k.fruit(28, 'red'))),
      pack3800_png: pack(4, at(0, 72, k.cake(78, ['rose', 'cream', 'rose'], k.fruit(14, 'red')))),
      pack6000_png: pack(5, [jar('honey', k.honeycomb(15)), at(74, 40, k.dipper(120), { rotate: 24 })]),
      pack25000_png: pack(6, at(0, 84, k.gift(1.05, 'violet'))),
      refillLives_5_png: k.icon(300, 240, [
        k.shadow(0, 104, 96, 16),
        [-74, 74].map((x) => at(x, 24, energy(58), { rotate: x / 5 })),
        at(0, -8, energy(96)),
      ]),
      unlimitedLives_png: k.icon(300, 240, [
        k.glow(0, 0, 112, 'lemon', 0.6),
        at(0, -10, k.wings(250)),
        at(0, -4, energy(92)),
      ]),
      askLives_png: k.icon(300, 240, [
        k.shadow(0, 104, 96, 16),
        at(0, 4, k.loveHeart(88)),
        at(0, -8, energy(50)),
      ]),
      troop_900: troop(at(0, 20, k.sword(180, 'silver', 'wood'), { rotate: 24 })),
      troop_1800: troop([crossed(190, 'wood'), at(0, 20, k.shield(110, 'blue'))]),
      troop_3600: troop([crossed(190, 'gold'), at(0, 16, k.helmet(120))]),
      troop_7200: troop([
        crossed(200, 'gold'),
        at(0, 26, k.shield(130, 'red', 'gold')),
        at(0, 10, k.helmet(92, 'gold')),
      ]),
      level_star_png: k.icon(64, 64, k.goldStar(28)),
    },
  },
  {
    bundle: 'lottery',
    frames: {
      lottery_en: ticket('berry', k.goldStar(24)),
      ok_lottery: ticket('flame', k.goldStar(24, 'milk')),
      ok_lottery_10k: ticket('flame', [at(-16, 0, k.goldStar(19)), at(14, 0, k.goldStar(19))]),
      vk_lottery: ticket('blue', k.goldStar(24, 'milk')),
    },
  },
];
