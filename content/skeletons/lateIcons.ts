/*
 * Builds two small side icons and lists them as skeleton sets. Each rig places its drawings by
 * part name, and its one animation addresses the same names, so renaming a part means renaming it
 * in the moves too. In the first icon the right figure hops 0.2 after the left one; in the second
 * the barn is squeezed and stretched in weakening swings.
 */
import * as k from '../drawings/kit.ts';
import { barn } from '../drawings/units/farm/buildings.ts';
import { hop, poses, pulse } from './moves.ts';
import { movement, type Rig, type SkeletonSet } from './rig.ts';

// Icons at the sides of the screen that few players ever have.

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

/**
 * The bundle names do not follow one pattern: the second is warehousewindow while its skeleton key
 * says warehouse_icon_json. Neither can be derived from the other.
 */
export const sets: SkeletonSet[] = [
  { bundle: 'invite_icon', skeletons: { invite_icon_json: invite } },
  { bundle: 'warehousewindow', skeletons: { warehouse_icon_json: warehouse } },
];
