import { signs } from '../drawings/buttons.ts';
import * as k from '../drawings/kit.ts';
import { tentacle } from '../drawings/units/heroes/kraken.ts';
import { hop, poses, sway } from './moves.ts';
import { movement, type Rig, type SkeletonSet } from './rig.ts';

interface Feast {
  name: string;
  icon: string;
  paint: k.Paint;
  ribbon: k.Paint;
  /** What is collected, around the middle. */
  emblem: k.Art;
}

const feasts: readonly Feast[] = [
  { name: 'lives', icon: 'lives_feast_icon_json', paint: 'sea', ribbon: 'violet', emblem: signs.energy!(34) },
  { name: 'soft', icon: 'soft_feast_icon_json', paint: 'honey', ribbon: 'red', emblem: signs.coin!(34) },
  {
    name: 'kraken',
    icon: 'kraken_feast_icon_json',
    paint: 'teal',
    ribbon: 'plum',
    emblem: tentacle(
      [
        [-6, 36],
        [-14, 12],
        [6, -8],
        [16, -28],
        [0, -34],
      ],
      24,
    ),
  },
];

/** A board for a table, with a ribbon for its title; two emblems hang at the corners and swing. */
const makeBoard = ({ paint, ribbon, emblem }: Feast): Rig => {
  const hanging = (x: number) => ({
    at: [x, -470] as const,
    art: [
      k.stroke(k.line([0, 0], [0, 44]), 'timber', 6),
      k.at(0, 84, [k.body(k.circle(0, 0, 48), 'gold', { line: 5, gloss: true }), emblem]),
    ],
    reach: 160,
  });
  return {
    size: [940, 980],
    parts: {
      board: {
        reach: [480, 500],
        art: [
          k.body(k.rect(-462, -440, 924, 922, 54), 'wood', { line: 7, depth: 12 }),
          k.body(k.rect(-444, -422, 888, 886, 42), paint, { line: 5, depth: 8 }),
          k.flat(k.rect(-428, -252, 856, 702, 30), paint, 'dark'),
          k.stroke(k.rect(-428, -252, 856, 702, 30), paint, 5),
          k.body(k.rect(-190, -322, 380, 84, 34), ribbon, { line: 5, depth: 6 }),
          [-1, 1].map((side) =>
            k.body(
              k.poly(
                [
                  [side * 330, -396],
                  [side * 440, -396],
                  [side * 410, -346],
                  [side * 440, -300],
                  [side * 330, -300],
                ],
                6,
              ),
              k.shade(ribbon, -0.2),
              { line: 5 },
            ),
          ),
          k.body(k.rect(-376, -436, 752, 118, 26), ribbon, { line: 6, depth: 8 }),
          k.stroke(k.rect(-362, -423, 724, 92, 18), 'gold', 4, 'light'),
        ],
      },
      left: hanging(-420),
      right: hanging(420),
    },
    animations: { animation: movement(4, sway('left', { turn: 5 }), sway('right', { turn: -5 })) },
  };
};

/** A cup on which the emblem shines; it hops now and then. */
const makeIcon = ({ ribbon, emblem }: Feast): Rig => ({
  size: [150, 150],
  parts: {
    cup: {
      at: [0, 62],
      art: [
        k.at(0, 0, k.goblet(122, 'gold')),
        k.body(k.rect(-34, -16, 68, 18, 6), ribbon, { line: 4 }),
        k.at(0, -80, emblem),
      ],
    },
    glint: { on: 'cup', at: [34, -104], art: k.sparkle(17, 'cream'), reach: 40 },
  },
  animations: {
    animation: movement(
      2,
      hop('cup', { height: 14, length: 0.6 }),
      poses(
        'glint',
        [0, { scale: 0 }],
        [0.6, { scale: 0 }],
        [1, { scale: 1, turn: 40 }],
        [1.5, { scale: 0 }],
      ),
    ),
  },
});

export const sets: SkeletonSet[] = [
  ...feasts.map((feast) => ({
    bundle: `${feast.name}feast_window`,
    skeletons: { feast_mission_board: makeBoard(feast) },
  })),
  {
    bundle: 'sidebar',
    skeletons: Object.fromEntries(feasts.map((feast) => [feast.icon, makeIcon(feast)])),
  },
];
