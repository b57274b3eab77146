/*
 * Builds the animated icons of the side bar, and the treasure bag. Each rig lists its parts by
 * name and has a single movement that mixes hand-set poses with ready-made ones such as hop, rise
 * and sway. Where a picture is shifted against the place of its part, as with the list of tasks,
 * what is seen stays where it was while the part squashes or hops from its foot. Parts marked
 * hidden, such as smoke, coin and glints, are brought in by a rise. Times are in seconds and have
 * to fit within the length given to the movement.
 */
import * as k from '../../drawings/kit.ts';
import { after, breathe, hop, poses, pulse, rise, sway } from '../moves.ts';
import { movement, type Rig, type SkeletonSet } from '../rig.ts';

/** Each icon plays a small joke, and then rests for a while. */

const house = k.at(0, 22, k.house({ w: 0.5, d: 0.5, h: 34 }, { roof: 'red', rise: 34, left: k.door() }));

/** The house shakes off its smoke and waves to come home. */
const wayHome: Rig = {
  size: [150, 150],
  parts: {
    smoke: { at: [20, -62], art: k.body(k.cloud(0, 0, 13, 11), 'milk', { line: 3 }), hidden: true },
    smoke2: { at: [22, -62], art: k.body(k.cloud(0, 0, 9, 8), 'milk', { line: 3 }), hidden: true },
    house: { at: [0, 22], art: k.at(0, -22, house) },
  },
  animations: {
    animation: movement(
      1.5,
      poses(
        'house',
        [0, {}],
        [0.2, { squash: 0.1 }],
        [0.42, { squash: -0.1 }],
        [0.62, { squash: 0.06 }],
        [0.8, {}],
      ),
      rise('smoke', { at: 0.36, length: 1, height: 36, x: 6 }),
      rise('smoke2', { at: 0.6, length: 0.9, height: 32, x: -5 }),
    ),
  },
};

/**
 * The heights of the three lines on the scroll. Box, bar and tick are all placed from them, so
 * they stay level with each other, and the bars come out 31, 44 and 31 long. The index names the
 * ticks and sets their time: they vanish together by 0.15, then return 0.25 apart, from 0.35, 0.60
 * and 0.85. The last one settles at 1.16, just after the list has begun its hop at 1.05.
 */
const rows = [-26, 0, 26];

/** The ticks are set one after the other. */
const dailyTasks: Rig = {
  size: [150, 150],
  parts: {
    list: {
      at: [0, 46],
      art: k.at(0, -46, [
        k.scroll(92, 104),
        rows.map((y) => [
          k.body(k.rect(-36, y - 8, 17, 17, 4), 'cream', { line: 2.6 }),
          k.flat(k.rect(-10, y - 4, 44 - Math.abs(y) / 2, 8, 4), 'tan'),
        ]),
      ]),
    },
    ...Object.fromEntries(
      rows.map((y, index) => [
        `tick${index}`,
        {
          on: 'list',
          at: [-27, y] as const,
          art: [
            k.stroke(k.line([-9, -1], [-2, 7], [12, -12]), 'leaf', 10),
            k.stroke(k.line([-9, -1], [-2, 7], [12, -12]), 'leaf', 6, 'base'),
          ],
        },
      ]),
    ),
  },
  animations: {
    animation: movement(
      1.6,
      rows.map((_, index) =>
        poses(
          `tick${index}`,
          [0, {}],
          [0.15, { scale: 0 }],
          [0.35 + index * 0.25, { scale: 0 }, 'out'],
          [0.52 + index * 0.25, { scale: 1.35 }],
          [0.66 + index * 0.25, {}],
        ),
      ),
      after(1.05, hop('list', { height: 12, length: 0.45 })),
    ),
  },
};

/** A coin jumps out of the goods. The stall stands for all shops at once, in the toolbar; this is the journey's own. */
const shop: Rig = {
  size: [150, 150],
  parts: {
    coin: { at: [0, -10], art: k.coin(15), hidden: true },
    cart: {
      at: [7, 52],
      art: k.cart(
        98,
        'wood',
        [k.at(-20, 0, k.gift(0.32, 'red', 'gold')), k.at(20, 0, k.sack(40, 'leaf'))],
        'honey',
      ),
    },
  },
  animations: {
    animation: movement(
      1.3,
      poses(
        'cart',
        [0, {}],
        [0.18, { squash: 0.07 }],
        [0.4, { squash: -0.05 }],
        [0.6, { squash: 0.03 }],
        [0.8, {}],
      ),
      rise('coin', { at: 0.25, length: 0.9, height: 62, turn: 180 }),
    ),
  },
};

/** Bricks for a building that is to stand again. */
const donor: Rig = {
  size: [150, 150],
  parts: {
    tower: { at: [-6, 56], art: k.tower(24, 62, { roof: 'blue', flag: 'red' }) },
    hammer: { at: [50, 44], art: k.hammer(62), turn: 24 },
  },
  animations: {
    animation: movement(
      1.4,
      poses(
        'hammer',
        [0, {}],
        [0.25, { turn: 26 }, 'in'],
        [0.4, { turn: -34 }],
        [0.65, { turn: 26 }, 'in'],
        [0.8, { turn: -34 }],
        [1.15, {}],
      ),
      poses(
        'tower',
        [0.38, {}],
        [0.46, { squash: 0.06 }],
        [0.6, {}],
        [0.78, {}],
        [0.86, { squash: 0.08 }],
        [1.1, {}],
      ),
    ),
  },
};

/** Energy that can hardly wait. */
const energy: Rig = {
  size: [150, 150],
  parts: {
    light: { art: k.glow(0, 0, 66, 'lemon', 0.9) },
    bolt: { art: k.bolt(52) },
    glint: { at: [34, -36], art: k.sparkle(20, 'cream'), hidden: true },
  },
  animations: {
    animation: movement(
      1.2,
      poses(
        'bolt',
        [0, {}],
        [0.15, { turn: -9 }],
        [0.3, { turn: 9 }],
        [0.45, { turn: -7 }],
        [0.6, { turn: 6, scale: 1.14 }],
        [0.9, {}],
      ),
      pulse('light', 0.1, { times: 2 }),
      rise('glint', { at: 0.5, length: 0.6, height: 14, turn: 40 }),
    ),
  },
};

/** Waits with its mouth open for what flies in. */
const bag: Rig = {
  size: [150, 150],
  parts: {
    bag: { at: [0, 56], art: k.sack(104, 'brick', { band: 'gold', filling: k.coinHeap(50) }) },
    glint: { on: 'bag', at: [16, -100], art: k.sparkle(17, 'cream') },
  },
  animations: {
    animation: movement(
      1.6,
      breathe('bag', 0.04, { times: 2 }),
      sway('bag', { turn: 2 }),
      poses(
        'glint',
        [0, { scale: 0 }],
        [0.5, { scale: 1, turn: 30 }],
        [1, { scale: 0, turn: 60 }],
        [1.6, { scale: 0 }],
      ),
    ),
  },
};

/**
 * Several of these rigs tie two parts together by time alone, so keys have to be moved in pairs.
 * The donor's hammer comes down at 0.4 and 0.8, and the tower gives way right after, at 0.46 and
 * 0.86. The second smoke starts at 0.6 and lasts 0.9, which uses up the whole 1.5 of the way home.
 * The coin leaves the cart at 0.25, while the cart is stretching up again, and is gone at 1.15 of
 * 1.3.
 */
export const sets: SkeletonSet[] = [
  {
    bundle: 'sidebar',
    skeletons: {
      exit_expedition_json: wayHome,
      dailytasks_json: dailyTasks,
      expedition_shop_json: shop,
      landmarkdonor_icon_json: donor,
      special_energy_offer_json: energy,
    },
  },
  { bundle: 'treasurebag', skeletons: { treasurebag_json: bag } },
];
