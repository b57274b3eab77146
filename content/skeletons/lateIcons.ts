import * as k from '../drawings/kit.ts';
import { barn } from '../drawings/units/farm/buildings.ts';
import { hop, poses, pulse, rise, sway } from './moves.ts';
import { movement, type Rig, type SkeletonSet } from './rig.ts';

// Icons at the sides of the screen that few players ever have.

/** Stars jump out of it. */
const starChest: Rig = {
  size: [150, 150],
  parts: {
    star: { at: [-14, -18], art: k.goldStar(20), hidden: true },
    star2: { at: [16, -18], art: k.goldStar(15), hidden: true },
    chest: { at: [0, 46], art: [k.chest(94), k.at(0, -34, k.goldStar(17))] },
  },
  animations: {
    animation: movement(
      1.5,
      poses(
        'chest',
        [0, {}],
        [0.2, { squash: 0.1 }],
        [0.4, { squash: -0.08 }],
        [0.6, { squash: 0.04 }],
        [0.8, {}],
      ),
      rise('star', { at: 0.3, length: 0.9, height: 46, x: -14, turn: -40 }),
      rise('star2', { at: 0.45, length: 0.9, height: 52, x: 12, turn: 40 }),
    ),
  },
};

/** A hero looks out from behind his shield. */
const heroes: Rig = {
  size: [150, 150],
  parts: {
    sword: { at: [26, 44], art: k.sword(104), turn: 28 },
    shield: {
      at: [-6, 2],
      art: [
        k.body(k.path('M-44 -42C-22 -36 22 -36 44 -42C48 8 28 40 0 56C-28 40 -48 8 -44 -42Z'), 'blue', {
          line: 5,
          gloss: true,
        }),
        k.goldStar(24),
      ],
    },
  },
  animations: {
    animation: movement(1.4, sway('sword', { turn: 8 }), hop('shield', { at: 0.2, height: 14, length: 0.6 })),
  },
};

/** Somebody new joins the two. */
const invite: Rig = {
  size: [150, 150],
  parts: {
    left: { at: [-28, 54], art: k.figure(104, { dress: 'blue', hair: 'umber' }) },
    right: { at: [22, 58], art: k.figure(96, { dress: 'leaf', hair: 'honey' }) },
    plus: {
      at: [44, -34],
      art: [
        k.body(k.circle(0, 0, 20), 'leaf', { line: 4 }),
        k.stroke(k.line([-9, 0], [9, 0]), 'milk', 7, 'light'),
        k.stroke(k.line([0, -9], [0, 9]), 'milk', 7, 'light'),
      ],
    },
  },
  animations: {
    animation: movement(
      1.4,
      hop('left', { at: 0.1, height: 12, length: 0.4 }),
      hop('right', { at: 0.3, height: 12, length: 0.4 }),
      pulse('plus', 0.14),
    ),
  },
};

/** Harvested goods lie in it. */
const warehouse: Rig = {
  size: [150, 150],
  parts: { barn: { at: [0, 46], art: k.at(0, -46, barn) } },
  animations: {
    animation: movement(
      1.3,
      poses(
        'barn',
        [0, {}],
        [0.2, { squash: 0.08 }],
        [0.42, { squash: -0.08 }],
        [0.62, { squash: 0.04 }],
        [0.8, {}],
      ),
    ),
  },
};

export const sets: SkeletonSet[] = [
  { bundle: 'level_icons', skeletons: { star_chest_icon_json: starChest, heroes_icon_json: heroes } },
  { bundle: 'invite_icon', skeletons: { invite_icon_json: invite } },
  { bundle: 'warehousewindow', skeletons: { warehouse_icon_json: warehouse } },
];
