import type { LayoutCoordinate } from '../../src/engine/position.ts';
import { type OfferLayout, offerLayouts } from '../../src/framework/missions/offers/offerLayouts.ts';
import { signs } from '../drawings/buttons.ts';
import * as k from '../drawings/kit.ts';
import { tentacle } from '../drawings/units/heroes/kraken.ts';
import { after, breathe, float, hop, popIn, poses, pulse, rise, spin } from './moves.ts';
import { type Moves, movement, type Part, type Rig, type SkeletonSet, softly } from './rig.ts';

// Packs that are sold beside an event: a crate in the colours of the event, out of which its emblem comes.

/** A sign around the middle, with the radius that is given. */
type Emblem = (r: number) => k.Art;

const sign =
  (name: string): Emblem =>
  (r) =>
    signs[name]!(r);

const shell: Emblem = (r) => [
  k.body(k.rect(-r * 0.26, r * 0.66, r * 0.52, r * 0.3, r * 0.1), 'coral', { line: r * 0.06 }),
  k.body(
    k.path(
      `M0 ${r * 0.86}C${-r * 0.5} ${r * 0.6} ${-r * 1.1} ${r * 0.1} ${-r} ${-r * 0.3}C${-r * 0.86} ${-r * 0.7} ${-r * 0.5} ${-r * 0.6} ${-r * 0.46} ${-r * 0.76}C${-r * 0.3} ${-r * 1.04} ${r * 0.3} ${-r * 1.04} ${r * 0.46} ${-r * 0.76}C${r * 0.5} ${-r * 0.6} ${r * 0.86} ${-r * 0.7} ${r} ${-r * 0.3}C${r * 1.1} ${r * 0.1} ${r * 0.5} ${r * 0.6} 0 ${r * 0.86}Z`,
    ),
    'coral',
    {
      line: r * 0.07,
      on: [-0.62, -0.3, 0, 0.3, 0.62].map((x) =>
        k.stroke(
          k.line([x * r * 0.16, r * 0.8], [x * r * 1.3, -r * (0.9 - x * x)]),
          'coral',
          r * 0.07,
          'light',
        ),
      ),
    },
  ),
  k.at(0, r * 0.2, k.body(k.circle(0, 0, r * 0.24), 'ice', { line: r * 0.05, gloss: true })),
];

const snail: Emblem = (r) => [
  k.tube(
    [
      [-r * 0.9, r * 0.72],
      [r * 0.3, r * 0.74],
      [r * 0.86, r * 0.5],
      [r * 0.84, -r * 0.1],
    ],
    'honey',
    r * 0.38,
    r * 0.07,
  ),
  [0.66, 1.02].map((x) =>
    k.tube(
      [
        [r * 0.84, -r * 0.1],
        [r * x, -r * 0.56],
      ],
      'honey',
      r * 0.1,
      r * 0.05,
    ),
  ),
  k.flat(k.circle(r * 0.94, r * 0.02, r * 0.06), 'ink', 'line'),
  k.body(k.circle(-r * 0.16, r * 0.02, r * 0.72), 'teal', { line: r * 0.07, gloss: true }),
  k.at(-r * 0.16, r * 0.02, k.swirl(r * 0.9, r * 0.9, 'mint', 2)),
];

const kraken: Emblem = (r) =>
  [-1, 0, 1].map((side) =>
    tentacle(
      [
        [side * r * 0.5, r],
        [side * r * 0.62, r * 0.2],
        [side * r * 0.34 + r * 0.1, -r * 0.46],
        [side * r * 0.8 + r * 0.2, -r * (side ? 0.8 : 1)],
      ],
      r * 0.46,
      side < 0 ? 1 : -1,
    ),
  );

const sized =
  (size: number, dy: number, make: () => k.Art): Emblem =>
  (r) =>
    k.at(0, r * dy, make(), { scale: r / size });

const gems: Emblem = (r) => [
  k.at(-r * 0.5, r * 0.24, signs.gold!(r * 0.56)),
  k.at(r * 0.52, r * 0.26, signs.coin!(r * 0.56)),
  k.at(0, -r * 0.22, signs.gold!(r * 0.74)),
];

interface Pack {
  /** One of the offers that show it. */
  offer: number;
  bundle: string;
  icon: string;
  crate: k.Paint;
  ribbon: k.Paint;
  emblem: Emblem;
  /** A note lies across the middle: the crate stands above it. */
  above?: true;
}

const egg = sized(58, 0.7, () => k.egg(48, 'leaf', 'gold'));
const tower = sized(92, 0.95, () => k.tower(34, 84, { roof: 'rose', flag: 'gold' }));
const pumpkin = sized(56, 0.75, () => k.pumpkin(104, 'flame', true));
const snowman = sized(70, 0.95, () => k.snowman(132));

const packs: readonly Pack[] = [
  {
    offer: 1,
    bundle: 'lives_offer',
    icon: 'lives_feast_offer',
    crate: 'sky',
    ribbon: 'gold',
    emblem: sign('energy'),
  },
  {
    offer: 2,
    bundle: 'soft_offer',
    icon: 'soft_feast_offer',
    crate: 'honey',
    ribbon: 'red',
    emblem: sign('coin'),
  },
  { offer: 3, bundle: 'kraken_offer', icon: 'kraken_offer', crate: 'teal', ribbon: 'violet', emblem: kraken },
  {
    offer: 4,
    bundle: 'buildpass_offer',
    icon: 'buildpass_offer',
    crate: 'wood',
    ribbon: 'blue',
    emblem: (r) => k.goldStar(r),
  },
  {
    offer: 5,
    bundle: 'salepass_offer',
    icon: 'salepass_offer',
    crate: 'lilac',
    ribbon: 'berry',
    emblem: (r) => k.at(0, r * 0.9, k.crystal(r * 1.9, r * 0.8, 'violet')),
  },
  { offer: 6, bundle: 'dragonia_offer', icon: 'dragonia_offer', crate: 'brick', ribbon: 'lime', emblem: egg },
  {
    offer: 7,
    bundle: 'undersea_offer',
    icon: 'undersea_offer',
    crate: 'sea',
    ribbon: 'coral',
    emblem: shell,
  },
  {
    offer: 9,
    bundle: 'snailhouse_offer',
    icon: 'snailhouse_offer',
    crate: 'mint',
    ribbon: 'honey',
    emblem: snail,
    above: true,
  },
  {
    offer: 10,
    bundle: 'halloween_offer',
    icon: 'halloween_offer',
    crate: 'plum',
    ribbon: 'flame',
    emblem: pumpkin,
  },
  {
    offer: 12,
    bundle: 'rapunzel_offer',
    icon: 'rapunzel_offer',
    crate: 'rose',
    ribbon: 'gold',
    emblem: tower,
  },
  { offer: 13, bundle: 'xmas_offer', icon: 'xmas_offer', crate: 'red', ribbon: 'milk', emblem: snowman },
  {
    offer: 15,
    bundle: 'periodic_pack',
    icon: 'periodic_pack_json',
    crate: 'violet',
    ribbon: 'gold',
    emblem: gems,
  },
];

/** Boards with a band of cloth, seen from the front; (0, 0) is the middle of its foot. */
const crateFront = (width: number, height: number, { crate, ribbon, emblem }: Pack): k.Art => [
  k.body(k.rect(-width / 2, -height, width, height, 14), crate, {
    line: 6,
    depth: 10,
    on: k.at(0, 0, k.planks(crate, width, height, height / 4)),
  }),
  [-1, 1].map((side) =>
    k.body(k.rect(side * width * 0.42 - 22, -height - 6, 44, height + 10, 10), crate, { line: 6 }),
  ),
  k.body(k.rect(-width / 2 - 14, -height - 22, width + 28, 44, 14), k.shade(crate, 0.1), { line: 6 }),
  k.body(k.rect(-width * 0.5, -height * 0.66, width, height * 0.3, 6), ribbon, { line: 5 }),
  k.at(0, -height * 0.5, [
    k.body(k.circle(0, 0, height * 0.34), ribbon, { line: 6, gloss: true }),
    k.body(k.circle(0, 0, height * 0.26), 'cream', { line: 4 }),
    emblem(height * 0.17),
  ]),
];

const offsetOf = (axis: OfferLayout['offer']['x']): number =>
  (axis as LayoutCoordinate).dx ?? (axis as LayoutCoordinate).dy ?? 0;
const goods: Record<string, Emblem> = {
  energy: sign('energy'),
  worker: sign('worker'),
  coins: (r) => k.at(0, r * 0.8, k.coinHeap(r * 2.1)),
  gold: sign('gold'),
  bppointscrystal: (r) => k.at(0, r * 0.9, k.crystal(r * 1.8, r * 0.76, 'violet')),
};

/** What is in the pack stands beside it, each above the plate for its amount. */
function makeGoods(pack: Pack): { parts: Record<string, Part>; open: Moves[]; idle: Moves[] } {
  const { offer, rewards } = offerLayouts()[pack.offer]!;
  const places = Object.entries(rewards);
  const parts: Record<string, Part> = {};
  const open: Moves[] = [];
  const idle: Moves[] = [];
  const taken = new Set<number>();
  for (const [kind, spot] of places) {
    const x = offsetOf(spot.x) - offsetOf(offer.x);
    const y = offsetOf(offer.y) - offsetOf(spot.y);
    // Two units of the same place belong to two offers.
    if (taken.has(x)) continue;
    taken.add(x);
    const [plate, thing] = [`plate${taken.size}`, `thing${taken.size}`];
    parts[thing] = { at: [x, y - 50], art: k.at(0, -84, (goods[kind] ?? pack.emblem)(84)), reach: 280 };
    parts[plate] = {
      at: [x, y],
      art: [
        k.body(k.rect(-135, -50, 270, 100, 34), pack.ribbon, { line: 6, depth: 6 }),
        k.stroke(k.rect(-121, -37, 242, 74, 24), pack.ribbon, 4, 'light'),
      ],
      turn: spot.rotation,
    };
    const at = spot.delay ? spot.delay - 0.35 : 0;
    open.push(popIn(plate, { at, length: 0.35 }), popIn(thing, { at: at + 0.1, length: 0.4 }));
    idle.push(breathe(thing, 0.03, { times: 2, late: taken.size * 0.2 }));
  }
  return { parts, open, idle };
}

function makePack(pack: Pack): Rig {
  const { parts, open, idle } = makeGoods(pack);
  // The crate stands in the middle of the window, wherever that has the middle of the picture.
  const down = offsetOf(offerLayouts()[pack.offer]!.offer.y) - (pack.above ? 295 : 0);
  const place = (x: number, y: number) => ({ on: 'pack', at: [x, y + down] as const });
  return {
    size: [1700, 1000],
    parts: {
      pack: { at: [0, 290 + down], scale: pack.above ? 0.7 : 1 },
      light: {
        ...place(0, -80),
        art: [k.glow(0, 0, 250, 'lemon', 0.7), k.rays(250, 14, 'lemon', 0.4)],
        reach: 260,
      },
      emblem: { ...place(0, 0), art: k.at(0, -150, pack.emblem(150)), reach: [330, 360] },
      crate: { ...place(0, 290), art: crateFront(460, 250, pack), reach: [300, 320] },
      glint: { ...place(150, -190), art: k.sparkle(34, 'cream'), hidden: true, reach: 80 },
      glint2: { ...place(-160, -130), art: k.sparkle(26, 'cream'), hidden: true, reach: 80 },
      ...parts,
    },
    animations: {
      open: movement(
        1.2,
        hop('crate', { height: 50, length: 0.5 }),
        popIn('light', { at: 0.35, length: 0.5 }),
        poses(
          'emblem',
          [0, { scale: 0, y: 160 }],
          [0.3, { scale: 0, y: 160 }, 'out'],
          [0.6, { scale: 1.12, y: -24 }],
          [0.85, {}],
        ),
        rise('glint', { at: 0.6, length: 0.6, height: 40, turn: 50 }),
        rise('glint2', { at: 0.7, length: 0.5, height: 30, turn: -50 }),
        ...open,
      ),
      idle: softly(
        4,
        float('emblem', 12, { times: 2 }),
        pulse('light', 0.05, { times: 2 }),
        spin('light', 1 / 14),
        rise('glint', { at: 0.5, length: 1, height: 40, turn: 50 }),
        rise('glint2', { at: 2.3, length: 1, height: 30, turn: -50 }),
        ...idle,
      ),
    },
  };
}

/** The same pack, small: its emblem jumps out for a moment. */
const makeIcon = ({ crate, ribbon, emblem }: Pack): Rig => ({
  size: [150, 150],
  parts: {
    emblem: { at: [0, 14], art: k.at(0, -36, emblem(38)) },
    crate: {
      at: [0, 60],
      art: [
        k.body(k.rect(-46, -44, 92, 44, 7), crate, { on: k.planks(crate, 92, 44, 15) }),
        k.body(k.rect(-52, -52, 104, 17, 6), k.shade(crate, 0.1)),
        k.body(k.rect(-9, -52, 18, 52, 3), ribbon, { line: 3 }),
      ],
    },
  },
  animations: {
    animation: movement(
      1.4,
      poses('crate', [0, {}], [0.18, { squash: 0.1 }], [0.4, { squash: -0.06 }], [0.6, {}]),
      after(0.2, hop('emblem', { height: 20, length: 0.6 })),
      poses('emblem', [0.3, {}], [0.5, { turn: -10 }], [0.7, { turn: 10 }], [0.95, {}]),
    ),
  },
});

export const sets: SkeletonSet[] = [
  ...packs.map((pack) => ({ bundle: pack.bundle, skeletons: { offer_json: makePack(pack) } })),
  { bundle: 'sidebar', skeletons: Object.fromEntries(packs.map((pack) => [pack.icon, makeIcon(pack)])) },
];
