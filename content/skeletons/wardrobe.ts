/*
 * Makes two skeletons for the wardrobe: a hero whose clothes are added by skins, and a chest with
 * a hopping hat as an icon. The order of the pieces list decides both the part names and the order
 * of dressing.
 */
import * as k from '../drawings/kit.ts';
import { pieces } from '../drawings/wardrobe.ts';
import { hop } from './moves.ts';
import { personMovements, personParts } from './parts/person.ts';
import { workerLook } from './persons.ts';
import { movement, type Part, type Rig, type SkeletonSet } from './rig.ts';

// The hero, who is dressed piece by piece in games with levels.

const nameOf = (index: number) => `piece${index + 1}`;
/** Until his costume has the piece. */
const nothing = k.flat(k.circle(0, 0, 0.6), 'ink', 'base', 0.01);

/**
 * Each piece hangs on him from the start as a nearly invisible dot, so a skin has a part of that
 * name to fill. There is one skin more than there are pieces: skin_0 is empty, and skin_2 fills
 * piece1 and piece2. Parts and skins both take their names from nameOf, which counts from one.
 */
const hero: Rig = {
  size: [300, 400],
  origin: 'foot',
  parts: personParts({
    ...workerLook,
    hanging: Object.fromEntries(
      pieces.map(({ on, at }, index): [string, Part] => [nameOf(index), { on, at, art: nothing }]),
    ),
  }),
  skins: Object.fromEntries(
    Array.from({ length: pieces.length + 1 }, (_, costume) => [
      `skin_${costume}`,
      Object.fromEntries(pieces.slice(0, costume).map(({ art }, index) => [nameOf(index), art])),
    ]),
  ),
  animations: {
    ...personMovements(),
    idle_jump: movement(
      1.1,
      hop('body', { at: 0.05, height: 30, length: 0.5 }),
      hop('body', { at: 0.6, height: 20, length: 0.4 }),
    ),
  },
};

/** A chest of clothes, and a hat that cannot wait. */
const icon: Rig = {
  size: [150, 150],
  parts: {
    hat: { at: [0, 8], art: k.hats.straw(36) },
    chest: {
      art: [
        k.body(k.rect(-56, 4, 112, 60, 9), 'timber', { line: 5, depth: 7 }),
        k.stroke(k.line([-50, 34], [50, 34]), 'umber', 4),
        [19, 49].map((y) => k.body(k.circle(0, y, 6), 'gold', { line: 3 })),
      ],
    },
  },
  animations: { animation: movement(1.6, hop('hat', { at: 0.3, height: 26, length: 0.7 })) },
};

export const sets: SkeletonSet[] = [
  { bundle: 'wardrobe_hero', skeletons: { hero_json: hero } },
  { bundle: 'wardrobe_window', skeletons: { wardrobe_icon_json: icon } },
];
