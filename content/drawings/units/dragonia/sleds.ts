/*
 * Draws dragon sleds, the parts they are built from, their wrecks and the yard where they are
 * made. One function, sled, works out the whole vehicle from its length and a few options; the
 * larger drawings call it and add wings, lanterns or gifts before or after it, which decides what
 * lies behind and what in front. The wrecks use the same sled turned over or tilted, with loose
 * splinters of wood, so a change to its shape shows in nearly every drawing here.
 */
import * as k from '../../kit.ts';
import { basalt, carvedHead, charred } from './parts.ts';

const { at, body, flat, iso, path, shadow, stroke, unit } = k;

/**
 * Paint of the scaly body, tail and neck. The wings use it as well, with a darker shade for the
 * far one, so the two sides stay apart.
 */
export const hide = k.mix('teal', 'pine', 0.25);
export const wood = k.mix('red', 'berry', 0.45);
const dryGrass = k.mix('straw', 'honey', 0.4);

/**
 * Every option may be left out: a bare sled has no neck, tail or fur and a copper trim.
 */
interface SledOptions {
  /** How long the dragon's neck is; none at 0. */
  head?: number;
  /**
   * Adds the curled tail behind the body, together with a pointed tip in the trim paint.
   */
  tail?: boolean;
  fur?: boolean;
  /**
   * Colours the band along the rim, the fin on the neck and the tip of the tail at once, so they
   * match.
   */
  trim?: k.Paint;
  /**
   * Laid over the scales as part of the body's surface, in the sled's own coordinates and not as
   * shares of its length.
   */
  on?: k.Art;
}

/** A sled from the side, driving to the left, on the ground around (0, 0). */
function sled(
  length: number,
  { head = 0, tail = false, fur = false, trim = 'copper', on }: SledOptions = {},
): string {
  const l = length;
  // Turns shares of the length into points, so one set of numbers serves each size: at length 100,
  // (-0.5, -0.5) becomes (-50, -50). Widths are multiplied by l separately where they are used.
  const s = (points: readonly (readonly [number, number])[]): k.Point[] =>
    points.map(([x, y]) => [x * l, y * l]);
  // Follows the body's upper edge from the low front to the high back. The body path below has its
  // own numbers for that edge, so both must change together or the trim comes away from it.
  const rim = k.curve(
    s([
      [-0.5, -0.5],
      [-0.38, -0.4],
      [-0.1, -0.36],
      [0.16, -0.4],
      [0.3, -0.56],
      [0.44, -0.7],
    ]),
  );
  // The upper end, at -0.22, lies above the body's lower edge at -0.18. The body is drawn later
  // and hides it, so the strut seems to go on underneath.
  const strut = (x: number) =>
    k.tube(
      s([
        [x, -0.06],
        [x + 0.02, -0.22],
      ]),
      'iron',
      l * 0.045,
      2.4,
    );
  // Listed from far to near: the darker far runner, tail, struts and neck lie behind the body;
  // rim, fur and the near runner lie over it. Parts that are not wanted become false in the list,
  // and `head > 0` makes sure that a 0 does too, instead of staying a number. The scales grow with
  // the length but never go below 11: a sled of 46 would get 5.5 and takes 11, while one of 150
  // gets 18.
  return k.art(
    at(l * 0.1, -l * 0.09, k.runner(l, k.shade(wood, -0.2), 'iron')),
    tail &&
      k.tube(
        s([
          [0.36, -0.34],
          [0.6, -0.36],
          [0.72, -0.54],
          [0.62, -0.7],
        ]),
        hide,
        l * 0.085,
      ),
    tail &&
      at(
        l * 0.62,
        -l * 0.72,
        body(
          k.poly(
            [
              [-l * 0.08, 4],
              [l * 0.08, 2],
              [0, -l * 0.17],
            ],
            2,
          ),
          trim,
          { line: 2.8 },
        ),
        { rotate: -18 },
      ),
    strut(-0.24),
    strut(0.24),
    head > 0 && at(-l * 0.4, -l * 0.36, carvedHead(head, hide, { horn: 'cream', fin: trim })),
    body(
      path(
        `M${-0.52 * l} ${-0.52 * l}C${-0.42 * l} ${-0.4 * l} ${-0.24 * l} ${-0.36 * l} ${-0.04 * l} ${-0.36 * l}C${0.14 * l} ${-0.36 * l} ${0.24 * l} ${-0.44 * l} ${0.3 * l} ${-0.58 * l}C${0.34 * l} ${-0.68 * l} ${0.4 * l} ${-0.74 * l} ${0.48 * l} ${-0.72 * l}C${0.5 * l} ${-0.5 * l} ${0.46 * l} ${-0.28 * l} ${0.38 * l} ${-0.18 * l}L${-0.34 * l} ${-0.18 * l}C${-0.46 * l} ${-0.24 * l} ${-0.52 * l} ${-0.36 * l} ${-0.52 * l} ${-0.52 * l}Z`,
      ),
      hide,
      { on: [at(0, -l * 0.1, k.scales(hide, l * 1.2, l * 0.7, Math.max(11, l * 0.12))), on] },
    ),
    k.band(rim, trim, l * 0.075),
    fur &&
      k.furTrim(
        s([
          [-0.04, -0.4],
          [0.14, -0.44],
          [0.26, -0.54],
        ]),
        l * 0.13,
        'cream',
      ),
    k.runner(l * 1.06, wood, 'copper'),
  );
}

const runnerPiece = unit(
  shadow(2, 4, 54, 17),
  at(0, -4, k.runner(108, wood, 'copper'), { rotate: -10 }),
  at(-30, 8, k.stone(18, 12, basalt)),
);

/**
 * The short line across the round head is its slot. Each bolt is placed by its middle.
 */
const bolt = (x: number, y: number) =>
  at(
    x,
    y,
    body(k.circle(0, 0, 6.5), 'silver', { line: 2.6, on: stroke(k.line([-4, 0], [4, 0]), 'silver', 2) }),
  );
/**
 * The two iron bands cross, with a copper ring in front of them. Bolts and copper points are set
 * by hand on the bands, such as the bolt at (-14, -51) for the bend at (-14, -52), so a moved
 * curve needs its bolts moved too.
 */
const fittings = unit(
  shadow(1, 4, 50, 20),
  k.band(
    k.curve([
      [-46, 2],
      [-42, -34],
      [-14, -52],
      [12, -40],
      [16, -12],
    ]),
    'iron',
    20,
  ),
  k.band(
    k.curve([
      [46, 4],
      [44, -26],
      [20, -44],
      [-6, -30],
      [-14, 0],
    ]),
    'iron',
    20,
  ),
  [
    [-43, -20],
    [-14, -51],
    [44, -16],
    [20, -43],
  ].map(([x, y]) => bolt(x!, y!)),
  k.band(k.circle(0, -4, 17), 'copper', 12),
  [-44, 46].map((x) =>
    at(
      x,
      4,
      body(
        k.poly(
          [
            [-9, -3],
            [9, -3],
            [0, 13],
          ],
          2,
        ),
        'copper',
        { line: 2.6 },
      ),
    ),
  ),
);

/** Part of the outside: a board covered with scales. */
const board = unit(
  shadow(2, 4, 52, 21),
  at(
    0,
    -44,
    [
      at(7, 5, body(k.rect(-42, -40, 84, 84, 16), k.shade(wood, -0.3))),
      body(k.rect(-42, -40, 84, 84, 16), 'copper'),
      body(k.rect(-33, -31, 66, 66, 10), hide, { on: at(0, 40, k.scales(hide, 90, 90, 17)), line: 3 }),
      [-1, 1].flatMap((x) =>
        [-1, 1].map((y) => at(x * 35, 2 + y * 35, body(k.circle(0, 0, 4.4), 'gold', { line: 2 }))),
      ),
    ],
    { rotate: -12 },
  ),
);

/**
 * The smallest whole sled, with a neck but no tail. The later ones add to it step by step: length
 * goes from 100 to 138 and the neck from 32 to 64.
 */
const little = unit(shadow(4, 4, 62, 22), at(2, 6, sled(100, { head: 32 })));

const dragonSled = unit(shadow(4, 4, 70, 24), at(4, 8, sled(116, { head: 44, tail: true })));

/**
 * The poles start at y -40 and are listed before the sled, whose rim and body cover their feet.
 * Each lantern hangs 16 to the left of its pole, below the bent end.
 */
const lanterns = unit(
  shadow(4, 4, 74, 26),
  [-20, 44].map((x) => [
    k.tube(
      [
        [x, -40],
        [x, -116],
        [x - 16, -120],
      ],
      'iron',
      5,
      2.2,
    ),
    at(x - 16, -102, k.lantern(32, 'honey', 'iron')),
  ]),
  at(4, 8, sled(126, { head: 52, tail: true, fur: true })),
);

/**
 * Shared by the winged sled and the flying sleigh so that their wings match. The `as const` keeps
 * 'cream' as that exact word in its type instead of any string.
 */
const feathered = { web: k.mix('flame', 'honey', 0.4), claws: 'cream' } as const;

/**
 * The sled stands between its wings: the darker far one is drawn before it, the near one after it
 * and turned further, so that both can be seen.
 */
const winged = unit(
  shadow(4, 4, 78, 28),
  at(22, -52, k.wing(112, k.shade(hide, -0.14), feathered), { rotate: -4 }),
  at(4, 8, sled(128, { head: 56, tail: true, fur: true, trim: 'gold' })),
  at(-8, -40, k.wing(104, hide, feathered), { rotate: -34 }),
);

/** It needs no snow any more. */
const sleigh = unit(
  k.glow(0, -110, 130, 'honey', 0.5),
  shadow(0, 2, 70, 24),
  [
    [-40, -14, 34],
    [4, -8, 42],
    [46, -16, 32],
  ].map(([x, y, r]) => flat(k.cloud(x!, y!, r!, r! * 0.4, 8, 0.4), 'milk', 'light', 0.85)),
  at(0, -34, [
    at(36, -60, k.wing(134, k.shade(hide, -0.14), feathered), { rotate: 6 }),
    at(18, -62, [
      at(-24, -2, k.gift(0.2, 'red', 'gold')),
      at(16, -6, k.gift(0.24, 'blue', 'lemon')),
      at(-4, -22, k.sack(44, 'cloth', { band: 'red' })),
    ]),
    at(
      4,
      8,
      sled(138, {
        head: 64,
        tail: true,
        fur: true,
        trim: 'gold',
        on: [-34, -10, 14].map((x) => at(x, -38, k.gem(7, 'lemon'))),
      }),
    ),
    at(0, -38, k.wing(122, hide, feathered), { rotate: -40 }),
    at(-88, -46, k.lantern(26, 'lemon', 'gold')),
  ]),
  at(0, -120, k.glints(96, 80, 5, 'lemon', 13)),
);

/**
 * A broken board lying along the x axis, with its middle at (x, y) and turned about that point.
 * Only the length varies; the thickness stays at about 14, so short pieces look stubby.
 */
const splinter = (x: number, y: number, length: number, turn: number, paint: k.Paint = wood) =>
  at(
    x,
    y,
    body(
      k.poly(
        [
          [-length / 2, -6],
          [length * 0.34, -7],
          [length / 2, -1],
          [length * 0.36, 2],
          [length * 0.44, 7],
          [-length / 2, 6],
        ],
        1.5,
      ),
      paint,
      { line: 2.8 },
    ),
    { rotate: turn },
  );

/**
 * The first splinter lies behind the sled and the other two in front, which sets the wreckage
 * around it. The sled gets no options, so it is the plain body on its runners.
 */
const broken = unit(
  shadow(3, 4, 64, 25),
  splinter(-34, 8, 52, 14),
  at(0, 2, sled(92), { rotate: 16 }),
  splinter(34, -4, 54, -34),
  splinter(14, 14, 44, 8, k.shade(wood, -0.2)),
  at(50, 14, k.grass(20, dryGrass)),
);

/**
 * The two sleds are the same drawing; flipping the rear one and tilting them apart hides that. The
 * loose runner and most splinters come later, to lie on top of the pile.
 */
const heap = unit(
  shadow(3, 4, 74, 34),
  at(24, -34, sled(96), { rotate: -28, flip: true }),
  at(-26, -12, sled(96), { rotate: 24 }),
  splinter(-6, -62, 74, -70),
  splinter(46, -2, 60, -18),
  at(20, 12, k.runner(92, wood, 'iron'), { rotate: -8 }),
  splinter(-44, 14, 50, 10, k.shade(wood, -0.2)),
  at(-64, 14, k.grass(20, dryGrass)),
);

/**
 * At 150 this is the longest sled of them all. The moss mound is drawn after it and covers the
 * runners, so the wreck seems sunk into the ground, and the single faded wing stays behind.
 */
const wreck = unit(
  shadow(3, 4, 82, 40),
  at(50, -36, k.wing(74, k.shade(hide, -0.2), { web: 'tan', claws: 'cream' }), { rotate: 24 }),
  at(-2, -2, sled(150, { head: 66, tail: true }), { rotate: 12 }),
  splinter(-52, 4, 66, -52),
  splinter(60, 4, 58, -20),
  body(path('M-72 22C-50 0 -20 4 0 14C24 2 60 6 78 22C40 34 -40 34 -72 22Z'), 'moss', { line: 3 }),
  at(-54, 22, k.grass(24, dryGrass)),
  at(40, 24, k.stone(28, 19, basalt)),
);

/** New sleds slide from the shed; a dragon's head is still waiting for its body. */
const yard = unit(
  shadow({ w: 1.6, d: 1.6 }),
  k.box({ w: 1.56, d: 1.56, h: 10 }, charred, {
    left: k.planks(charred, 160, 10, 10),
    right: k.planks(charred, 160, 10, 10),
  }),
  at(0, -10, [
    k.house(
      { u: -0.26, v: -0.26, w: 0.92, d: 0.86, h: 88 },
      {
        ridge: 'v',
        walls: 'clay',
        surface: 'planks',
        roof: hide,
        rise: 74,
        over: 0.1,
        base: basalt,
        left: [flat(k.rect(-34, -72, 68, 74, 10), 'ink', 'line'), at(-10, -6, sled(46))],
        right: [at(-14, -34, k.window(22, 26)), at(18, -34, k.window(22, 26))],
        gableArt: at(0, -14, k.shield(30, 'copper', 'gold', undefined, true)),
      },
    ),
    at(...iso(-0.26, 0.24, 160), carvedHead(44, hide, { fin: 'copper' })),
  ]),
  at(-92, 10, [
    k.crate(0.22, 22),
    at(0, -30, k.moving('head', carvedHead(32, 'clay', { fin: false }), [0, 0])),
  ]),
  at(24, 44, k.moving('sled', sled(104, { head: 42, tail: true }), [0, 0])),
  at(100, -8, [
    k.stump(18, 22),
    at(0, -22, k.moving('hammer', at(0, 0, k.hammer(50, 'iron', 'wood'), { rotate: 30 }), [0, 0])),
  ]),
  at(-118, -16, k.flag(84, 'flame')),
);

/**
 * The first family goes from loose parts to the flying sleigh. In the yard the moving parts are
 * placed by an outer `at` and keep (0, 0) as their point, so they can be shifted without touching
 * that point.
 */
export const sets = [
  k.family('drsled', [runnerPiece, fittings, board, little, dragonSled, lanterns, winged, sleigh]),
  k.family('drsledsource', [broken, heap, wreck]),
  k.family('drsledgenerator', [yard]),
];
