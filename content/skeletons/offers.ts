import type { LayoutCoordinate } from '../../src/engine/position.ts';
import { type OfferLayout, offerLayouts } from '../../src/features/missions/offers/offerLayouts.ts';
import { signs } from '../drawings/buttons.ts';
import * as k from '../drawings/kit.ts';
import { tentacle } from '../drawings/units/heroes/kraken.ts';
import { grotto } from '../drawings/units/snailHouses.ts';
import { after, breathe, float, hop, popIn, poses, pulse, rise, spin, sway } from './moves.ts';
import { type Moves, movement, type Part, type Rig, type SkeletonSet, softly } from './rig.ts';

// Packs that are sold beside an event: a crate in the colours of the event, out of which its emblem comes.

/** A sign around the middle, with the radius that is given. */
type Emblem = (r: number) => k.Art;

const sign =
  (name: string): Emblem =>
  (r) =>
    signs[name]!(r);

const shell: Emblem = (r) => k.scallop(r);

const snail: Emblem = (r) =>
  k.at(0, r * 0.8, [k.snailBody('honey'), k.at(-12, -46, k.snailShell(44))], { scale: r / 62 });

const snailHouse: Emblem = (r) => k.at(0, r * 0.84, grotto, { scale: r / 84 });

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
  /** The window beside which it stands, and what looks out of it there. */
  feast?: { bundle: string; heap: readonly Emblem[] };
}

const sack: Emblem = (r) => k.at(0, r * 0.9, k.sack(r * 1.7));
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
    feast: { bundle: 'livesfeast_window', heap: [sign('energy'), sign('worker'), sign('energy')] },
  },
  {
    offer: 2,
    bundle: 'soft_offer',
    icon: 'soft_feast_offer',
    crate: 'honey',
    ribbon: 'red',
    emblem: sign('coin'),
    feast: { bundle: 'softfeast_window', heap: [sign('coin'), sign('energy'), sign('coin')] },
  },
  {
    offer: 3,
    bundle: 'kraken_offer',
    icon: 'kraken_offer',
    crate: 'teal',
    ribbon: 'violet',
    emblem: kraken,
    feast: { bundle: 'krakenfeast_window', heap: [sign('wand'), kraken, sack] },
  },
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
    feast: { bundle: 'snail_feast', heap: [snail, snailHouse, snail] },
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
  seasnailhouse: snailHouse,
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

/** The pack beside the feast's window, full to the brim. */
const makeBeside = (pack: Pack): Rig => {
  const places = [
    { at: [-104, 20], r: 66 },
    { at: [104, 20], r: 66 },
    { at: [0, 0], r: 92 },
  ] as const;
  const [left, middle, right] = pack.feast!.heap;
  const things = [left!, right!, middle!];
  return {
    size: [420, 440],
    parts: {
      light: { at: [0, -20], art: [k.glow(0, 0, 230, 'lemon', 0.7), k.rays(230, 14, 'lemon', 0.45)] },
      ...Object.fromEntries(
        places.map(({ at, r }, index) => [
          `thing${index}`,
          { at, art: k.at(0, -r * 0.9, things[index]!(r)) },
        ]),
      ),
      shade: { at: [0, 206], art: k.shadow(0, 0, 210, 22) },
      crate: { at: [0, 206], art: crateFront(350, 184, pack) },
      glint: { at: [140, -60], art: k.sparkle(28, 'cream'), hidden: true, reach: 60 },
      glint2: { at: [-130, -90], art: k.sparkle(22, 'cream'), hidden: true, reach: 60 },
    },
    animations: {
      animation: movement(
        4,
        spin('light', 1 / 14),
        pulse('light', 0.05, { times: 2 }),
        places.map((_, index) => float(`thing${index}`, 12, { times: 2, late: index * 0.3 })),
        poses('crate', [0, {}], [0.15, { squash: 0.06 }], [0.35, { squash: -0.04 }], [0.55, {}]),
        rise('glint', { at: 0.6, length: 1, height: 40, turn: 50 }),
        rise('glint2', { at: 2.4, length: 1, height: 30, turn: -50 }),
      ),
    },
  };
};

/** A bubble over the pack. It is shown the other way round; the text keeps its side. */
const makeTap = ({ above }: Pack): Rig => {
  const y = above ? -46 : -24;
  const bubble = k.path(
    `M-96 ${y - 62}H130C154 ${y - 62} 162 ${y - 40} 162 ${y}C162 ${y + 40} 154 ${y + 62} 130 ${y + 62}H-20C-34 ${y + 96} -62 ${y + 108} -88 ${y + 110}C-72 ${y + 94} -68 ${y + 80} -70 ${y + 62}H-96C-120 ${y + 62} -128 ${y + 40} -128 ${y}C-128 ${y - 40} -120 ${y - 62} -96 ${y - 62}Z`,
  );
  return {
    size: [300, 210],
    parts: {
      bubble: {
        at: [-40, 86],
        art: k.at(40, -86, k.body(bubble, 'flame', { line: 6, depth: 9 })),
        reach: 260,
      },
    },
    animations: {
      animation: movement(2, pulse('bubble', 0.05, { times: 2 }), sway('bubble', { turn: 2 })),
    },
  };
};

export const sets: SkeletonSet[] = [
  ...packs.flatMap((pack) =>
    pack.feast
      ? [{ bundle: pack.feast.bundle, skeletons: { pack: makeBeside(pack), pack_tap: makeTap(pack) } }]
      : [],
  ),
  ...packs.map((pack) => ({ bundle: pack.bundle, skeletons: { offer_json: makePack(pack) } })),
  { bundle: 'sidebar', skeletons: Object.fromEntries(packs.map((pack) => [pack.icon, makeIcon(pack)])) },
];
