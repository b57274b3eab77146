import type { LayoutCoordinate } from '../../src/engine/position.ts';
import { type OfferLayout, offerLayouts } from '../../src/features/missions/offers/offerLayouts.ts';
import * as k from '../drawings/kit.ts';
import { sized } from '../drawings/offers/goods.ts';
import { openCrate } from '../drawings/offers/openCrate.ts';
import { type Pack, packs } from '../drawings/offers/packs.ts';
import { after, breathe, hop, popIn, poses, pulse, rise, sway } from './moves.ts';
import { type Moves, movement, type Part, type Rig, type SkeletonSet, softly } from './rig.ts';
import { type Scene, shine } from './shine.ts';

// Packs that are sold beside an event: an open crate, out of which the things of its board spill.

const offsetOf = (axis: OfferLayout['offer']['x']): number =>
  (axis as LayoutCoordinate).dx ?? (axis as LayoutCoordinate).dy ?? 0;

const part = (x: number, y: number, art: k.Art, more: Partial<Part> = {}): Part => ({
  at: [x, y],
  art,
  ...more,
});

const join = (...scenes: Scene[]): Scene => ({
  parts: Object.assign({}, ...scenes.map(({ parts }) => parts)),
  open: scenes.map(({ open }) => open),
  idle: scenes.map(({ idle }) => idle),
});

/** Jumps out of the crate and lands at its place. */
const leap = (name: string, [x, y]: k.Point, at: number): Moves =>
  poses(
    name,
    [0, { x, y, scale: 0 }, 'hold'],
    [at, { x, y, scale: 0.3 }, 'out'],
    [at + 0.2, { x: x * 0.5, y: Math.min(0, y) - 70, turn: x < 0 ? 14 : -14 }, 'in'],
    [at + 0.38, { squash: 0.14 }],
    [at + 0.55, {}],
  );

interface Place {
  /** Of the crate's front corner. */
  at: k.Point;
  scale: number;
  /** Where things lie that have fallen out: across and down from there, and how large. */
  around?: readonly (readonly [x: number, y: number, size: number])[];
}

/** The crate with all that is in it and around it; its front corner stands at (x, y). */
function fullCrate(
  { crate, middle, inside, around }: Pack,
  { at: [x, y], scale, around: places = [] }: Place,
): Scene {
  const { behind, before, mouth, front } = openCrate(crate);
  const [footY, mouthY] = [y - front * scale, y - (front + mouth) * scale];
  const scene: Scene = { parts: {}, open: [], idle: [] };
  const { parts, open, idle } = scene;
  parts.crate = { at: [x, y] };
  parts.behind = part(x, footY, k.at(0, 0, behind, { scale }), { on: 'crate' });
  open.push(hop('crate', { height: 50, length: 0.5 }));
  const spread = 62 * scale;
  inside.forEach((good, index) => {
    const side = inside.length > 1 ? (2 * index) / (inside.length - 1) - 1 : 0;
    const name = `inside${index}`;
    parts[name] = part(x + side * spread, mouthY + 20 * scale, sized(good, 110 * scale), {
      on: 'crate',
      turn: side * 24,
    });
    open.push(leap(name, [-side * spread, 60 * scale], 0.4 + index * 0.08));
    idle.push(sway(name, { turn: 1.6 }, { times: 2, late: index * 0.3 }));
  });
  parts.middle = part(x, mouthY + 41 * scale, sized(middle, 155 * scale), { on: 'crate' });
  open.push(leap('middle', [0, 80 * scale], 0.5));
  idle.push(breathe('middle', 0.02, { times: 2 }));
  parts.before = part(x, footY, k.at(0, 0, before, { scale }), { on: 'crate' });
  places.forEach(([dx, dy, size], index) => {
    const good = around[index];
    if (!good) return;
    const name = `around${index}`;
    parts[name] = part(x + dx, y + dy, [k.shadow(0, 0, size * 0.4, size * 0.11), sized(good, size)]);
    open.push(leap(name, [-dx, mouthY - y - dy], 0.55 + index * 0.07));
  });
  return scene;
}

/**
 * What is sold stands beside the crate, each behind the sign with its amount. Units of the same place belong to two
 * offers: the second is a skin that bears its code.
 */
function soldGoods({ sign, sold = {} }: Pack, { width: whole, rewards }: OfferLayout) {
  const scene: Scene = { parts: {}, open: [], idle: [] };
  const skins: NonNullable<Rig['skins']> = {};
  const taken = new Map<string, string>();
  Object.entries(sold).forEach(([kind, [good, size]], index) => {
    const { x, y, width, rotation: turn, delay } = rewards[kind]!;
    const place = [offsetOf(x), -offsetOf(y)] as const;
    const art = [k.shadow(0, 0, size * 0.42, size * 0.12), sized(good, size)];
    const other = taken.get(place.join());
    if (other) {
      skins[kind] = { [other]: art };
      return;
    }
    const [plate, thing] = [`plate${index}`, `thing${index}`];
    taken.set(place.join(), thing);
    // No wider than an upright phone shows of it.
    const room = whole - 2 * Math.abs(place[0]) + 18;
    const [w, h] = [Math.min(width * 1.12, room), width > 200 ? 100 : 84];
    scene.parts[thing] = part(place[0], place[1] - 36, art);
    scene.parts[plate] = part(
      ...place,
      [
        k.body(k.rect(-w / 2, -h / 2, w, h, 32), sign, { line: 6, depth: 6 }),
        k.stroke(k.rect(-w / 2 + 13, -h / 2 + 12, w - 26, h - 24, 22), sign, 4, 'light'),
      ],
      { turn },
    );
    const at = delay ? delay - 0.35 : 0;
    scene.open.push(popIn(plate, { at, length: 0.35 }), popIn(thing, { at: at + 0.1, length: 0.4 }));
    scene.idle.push(breathe(thing, 0.025, { times: 2, late: index * 0.2 }));
  });
  return { scene, skins };
}

/** The crate stands on it, and a note is written on its edge. */
const table: Scene = {
  parts: {
    table: part(0, 48, [
      k.body(
        k.poly(
          [
            [-440, -190],
            [440, -190],
            [490, -30],
            [-490, -30],
          ],
          16,
        ),
        'wood',
        { line: 6, on: k.at(0, 0, k.planks('wood', 1000, 260, 54)) },
      ),
      k.body(k.rect(-492, -50, 984, 102, 20), 'timber', { line: 6 }),
    ]),
  },
  open: [popIn('table', { length: 0.35 })],
  idle: [],
};

const glints = (x: number, y: number): Scene => ({
  parts: {
    glint: part(x + 190, y, k.sparkle(38, 'cream'), { hidden: true }),
    glint2: part(x - 200, y + 70, k.sparkle(30, 'cream'), { hidden: true }),
  },
  open: [
    rise('glint', { at: 0.6, length: 0.6, height: 40, turn: 50 }),
    rise('glint2', { at: 0.7, length: 0.5, height: 30, turn: -50 }),
  ],
  idle: [
    rise('glint', { at: 0.5, length: 1, height: 40, turn: 50 }),
    rise('glint2', { at: 2.3, length: 1, height: 30, turn: -50 }),
  ],
});

/** Half the height of the button, and some room above it. */
const ABOVE_PRICE = 95;
const LOWEST = 420;
const WIDE = 1000;

/** The crate stands above its price, and what has fallen out between it and the signs. */
function placeCrate({ above }: Pack, { width, height, button, rewards }: OfferLayout): Place {
  const x = offsetOf(button.x);
  const y = Math.min(height / 2 - offsetOf(button.y) - ABOVE_PRICE, LOWEST);
  const onBothSides = (...places: [x: number, y: number, size: number][]) =>
    places.flatMap(([dx, dy, size]) => [-1, 1].map((side) => [side * dx, dy, size] as const));
  if (above) return { at: [x, -18], scale: 1.75, around: onBothSides([610, 330, 330], [370, -50, 230]) };
  if (width < WIDE) return { at: [x, y], scale: 2.5, around: onBothSides([285, -40, 190]) };
  const around = onBothSides([400, -120, 220], [0, -190, 200]).map(([dx, dy, size], index) => {
    const side = index % 2 ? 1 : -1;
    const sign = Object.values(rewards).find((spot) => (offsetOf(spot.x) - x) * side > 0);
    return [dx || (side * 400 + offsetOf(sign!.x) - x) / 2, dy, size] as const;
  });
  return { at: [x, y], scale: 3, around };
}

function makePack(pack: Pack): Rig {
  const layout = offerLayouts()[pack.offer]!;
  const place = placeCrate(pack, layout);
  const [x] = place.at;
  const { scene: goods, skins } = soldGoods(pack, layout);
  const { parts, open, idle } = join(
    shine(x, -40, layout.width < WIDE ? 3 : 3.8),
    ...(pack.above ? [table] : []),
    fullCrate(pack, place),
    goods,
    glints(x, -230),
  );
  // The middle of the window, wherever that has the middle of the picture.
  const [dx, dy] = [-offsetOf(layout.offer.x), offsetOf(layout.offer.y)];
  return {
    size: [1700, 1000],
    parts: Object.fromEntries(
      Object.entries(parts).map(([name, each]): [string, Part] => [
        name,
        { ...each, at: [each.at![0] + dx, each.at![1] + dy] },
      ]),
    ),
    skins,
    animations: { open: movement(1.3, ...open), idle: softly(4, ...idle) },
  };
}

/** The same pack, small: what is in it jumps out for a moment. */
const makeIcon = ({ crate, middle }: Pack): Rig => {
  const { behind, before, mouth, front } = openCrate(
    { ...crate, over: undefined, size: [0.64, 0.54, 36] },
    5,
  );
  const y = 62 - front;
  return {
    size: [150, 150],
    parts: {
      crate: { at: [0, 62] },
      behind: part(0, y, behind, { on: 'crate' }),
      middle: part(0, y - mouth + 16, sized(middle, 84), { on: 'crate' }),
      before: part(0, y, before, { on: 'crate' }),
    },
    animations: {
      animation: movement(
        1.4,
        poses('crate', [0, {}], [0.18, { squash: 0.1 }], [0.4, { squash: -0.06 }], [0.6, {}]),
        after(0.2, hop('middle', { height: 16, length: 0.6 })),
        poses('middle', [0.3, {}], [0.5, { turn: -8 }], [0.7, { turn: 8 }], [0.95, {}]),
      ),
    },
  };
};

/** The pack beside the feast's window, full to the brim. */
const makeBeside = (pack: Pack): Rig => {
  const { parts, idle } = join(shine(0, -10, 1), fullCrate(pack, { at: [0, 206], scale: 1.65 }));
  return {
    size: [420, 440],
    parts,
    animations: {
      animation: movement(
        4,
        ...idle,
        poses('crate', [0, {}], [0.15, { squash: 0.06 }], [0.35, { squash: -0.04 }], [0.55, {}]),
      ),
    },
  };
};
/** A bubble over the pack. It is shown the other way round; the text keeps its side. */
const makeTap = ({ offer }: Pack): Rig => {
  const y = offer === 9 ? -46 : -24;
  const bubble = k.path(
    `M-96 ${y - 62}H130C154 ${y - 62} 162 ${y - 40} 162 ${y}C162 ${y + 40} 154 ${y + 62} 130 ${y + 62}H-20C-34 ${y + 96} -62 ${y + 108} -88 ${y + 110}C-72 ${y + 94} -68 ${y + 80} -70 ${y + 62}H-96C-120 ${y + 62} -128 ${y + 40} -128 ${y}C-128 ${y - 40} -120 ${y - 62} -96 ${y - 62}Z`,
  );
  return {
    size: [300, 210],
    parts: {
      bubble: {
        at: [-40, 86],
        art: k.at(40, -86, k.body(bubble, 'flame', { line: 6, depth: 9 })),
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
      ? [{ bundle: pack.feast, skeletons: { pack: makeBeside(pack), pack_tap: makeTap(pack) } }]
      : [],
  ),
  ...packs.map((pack) => ({ bundle: pack.bundle, skeletons: { offer_json: makePack(pack) } })),
  { bundle: 'offer_icons', skeletons: Object.fromEntries(packs.map((pack) => [pack.icon, makeIcon(pack)])) },
];
