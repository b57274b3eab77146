import * as k from '../kit.ts';

const { at, shadow, unit } = k;

/** Looks out of the dark behind an arch, (0, 0) in the middle of its sill. */
const doorway = (width: number, frame: k.Paint): k.Art => {
  const w = width / 2;
  const arch = k.path(`M${-w} 0V${-w * 1.1}C${-w} ${-w * 2.5} ${w} ${-w * 2.5} ${w} ${-w * 1.1}V0Z`);
  return [
    k.stroke(arch, frame, 13),
    k.stroke(arch, frame, 6, 'base'),
    k.flat(arch, 'night', 'line'),
    k.clip(arch, [
      k.glow(0, -w * 0.5, w * 1.3, 'lemon', 0.55),
      at(-w * 1.1, 6, k.snailBody(), { scale: width / 96 }),
    ]),
  ];
};

/** Where the snails of the reef sleep: in the largest shell of all. */
export const grotto: k.Art = [
  at(0, 6, k.mound(158, 44, 'sand')),
  at(-62, -2, k.coral(74, 'pink')),
  at(66, -4, k.coral(62, 'violet')),
  at(4, -76, k.snailShell(62, 'teal', 'mint')),
  at(0, -6, doorway(52, 'gold')),
  at(-44, 6, k.starfish(15, 'flame'), { rotate: -12 }),
  at(48, 4, k.scallop(13, 'rose')),
  at(52, -112, k.airBubble(8)),
  at(66, -134, k.airBubble(5)),
];

/** A stable with hay in front, and a shell as its sign. */
const stable = unit(
  shadow({ w: 0.8, d: 0.8 }),
  k.house(
    { w: 0.8, d: 0.8, h: 50 },
    { surface: 'planks', walls: 'wood', roof: 'lilac', left: doorway(38, 'gold'), right: k.window() },
  ),
  at(0, -120, k.snailShell(27, 'violet', 'lilac')),
  at(66, 18, k.bush(44, 30)),
  at(-70, 16, k.barrel(30)),
);

export const sets = [
  k.family('seasnailhouse', [unit(shadow(0, 4, 86, 40), grotto)]),
  k.family('drsnailhouse', [stable]),
];
