/*
 * Turns a table of feasts into animated boards and cup icons, and adds four hand-built decorations
 * for the expedition bundles. Each record in the table supplies paints and an emblem; makeBoard
 * sets them into a common frame of wood, lamps, crest and ribbon, and makeIcon puts the same
 * emblem on a cup. Moves find their parts by name, so a key and the string in its move must change
 * together, also where a side of -1 or 1 is built into the key, as in fire-1 and fire1. Everything
 * is built while the module loads, so the final list has to come after the helpers it calls.
 */
import { signs } from '../drawings/buttons.ts';
import { compass, sprout } from '../drawings/feasts.ts';
import { downwards } from '../drawings/interface.ts';
import * as k from '../drawings/kit.ts';
import { brood } from '../drawings/units/dragonia/brood.ts';
import { fireBowl } from '../drawings/units/dragonia/parts.ts';
import { flyingBat } from '../drawings/units/halloween/bats.ts';
import { maskers } from '../drawings/units/halloween/franky.ts';
import { tentacle } from '../drawings/units/heroes/kraken.ts';
import { singers } from '../drawings/units/xmas/santa.ts';
import { clock } from '../drawings/widgets.ts';
import { hop, poses, pulse, rise, sway, swing } from './moves.ts';
import { type Moves, movement, type Part, type Rig, type SkeletonSet } from './rig.ts';

/** More of a board: what lies on it and moves. */
interface Trim {
  /**
   * Spread into the board's own parts after the clock, so a key such as crest or lamp0 would
   * replace the board's part of that name.
   */
  parts: Record<string, Part>;
  /**
   * Played inside the board's single movement of length 4, so their timing has to fit that length.
   */
  moves: Moves;
}

/**
 * One record feeds both makers: the whole of it goes to makeBoard, while makeIcon takes just the
 * emblem and the disc, and runs for records with an icon name.
 */
interface Feast {
  /**
   * Not unique in the exported list: an expedition's bundle occurs once with its decoration and
   * once with its board, under different skeleton names.
   */
  bundle: string;
  /** Those of expeditions share one. */
  icon?: string;
  /**
   * Colours the inner panel, its glow and the sunken field on it. The field uses the line and dark
   * tones of the same paint, so one value sets them all.
   */
  paint: k.Paint;
  /**
   * Used as it is for the title band and the piece below it, and shaded by -0.2 for the two tails.
   */
  ribbon: k.Paint;
  /** Under the emblem. */
  disc: k.Paint;
  /** What is collected, around the middle. */
  emblem: (r: number) => k.Art;
  /**
   * May be left out: makeBoard then spreads undefined, which adds no parts, and falls back to an
   * empty list of moves.
   */
  trim?: Trim;
}

/**
 * Path of the small tentacle at a radius of 34: it ends at y -34, and littleTentacle scales from
 * there.
 */
const arm: k.Point[] = [
  [-6, 36],
  [-14, 12],
  [6, -8],
  [16, -28],
  [0, -34],
];
/**
 * Scales path and thickness by the same r / 34, so the shape keeps its proportions. For the crest,
 * r is 27: the end point (0, -34) becomes (0, -27) and the thickness 24 becomes about 19.
 */
const littleTentacle = (r: number) =>
  tentacle(
    arm.map(([x, y]): k.Point => [(x * r) / 34, (y * r) / 34]),
    (r * 24) / 34,
  );

/** Two arms come up out of the water and hold the board. */
function embrace(): Trim {
  // Drawn for the right side, relative to the arm's own place. The left arm negates each x, so the
  // start (-44, 30) becomes (44, 30), and both arms start 44 nearer the middle of the board than
  // their origin.
  const way: k.Point[] = [
    [-44, 30],
    [20, -20],
    [30, -110],
    [-14, -190],
    [8, -270],
    [52, -278],
    [46, -236],
  ];
  // Filled in the loop below. String keys keep the order in which they were added, so each arm
  // stands before its own wave.
  const parts: Record<string, Part> = {};
  // The names here become the keys leftArm, leftArmWave and so on, which the moves further down
  // repeat as plain strings. The side is the sign that mirrors the places.
  for (const [name, side] of [
    ['leftArm', -1],
    ['rightArm', 1],
  ] as const) {
    // The side goes to tentacle as well as into the points; mirroring the path alone would leave
    // that last argument the same for both arms.
    const art = tentacle(
      way.map(([x, y]): k.Point => [side * x, y]),
      66,
      side,
    );
    // Near the frame's outer edge, which lies at 468 on either side.
    parts[name] = { at: [side * 464, 470], art };
    // The water sits 16 nearer the middle and 24 lower than the arm's origin, around its foot.
    // Only the place is mirrored; the drawing is the same on both sides. The remainders vary the
    // four drops: sizes 9, 11, 13, 9 and heights -34, -52, -34, -52, each tilted by a third of its
    // x, so they lean outwards.
    parts[`${name}Wave`] = {
      at: [side * 448, 494],
      art: [
        [-62, -20, 34, 70].map((x, index) =>
          k.at(x, -34 - (index % 2) * 18, k.waterDrop(9 + (index % 3) * 2), { rotate: x / 3 }),
        ),
        k.body(
          k.path(
            'M-104 14C-96 -22 -74 -34 -56 -8C-46 -36 -18 -42 -2 -12C12 -38 42 -38 52 -8C66 -32 94 -24 104 14C70 30 -70 30 -104 14Z',
          ),
          'water',
          { line: 4.5, on: k.flat(k.path('M-110 16C-60 0 60 0 110 16V40H-110Z'), 'sea') },
        ),
        k.stroke(
          k.path('M-92 -4C-84 -22 -70 -22 -60 -2M-44 -10C-34 -28 -18 -26 -8 -6M10 -10C20 -26 38 -26 46 -4'),
          'milk',
          5,
          'shine',
        ),
      ],
    };
  }
  // Left and right get opposite signs, so the arms mirror each other, and the right side runs 0.2
  // late to keep them from moving in lockstep. The waves are given two swings within the movement.
  const moves = [
    sway('leftArm', { turn: 4 }),
    sway('rightArm', { turn: -4 }, { late: 0.2 }),
    sway('leftArmWave', { x: 8 }, { times: 2 }),
    sway('rightArmWave', { x: -8 }, { times: 2, late: 0.2 }),
  ];
  return { parts, moves };
}

/**
 * Emblems are functions of a radius, not finished drawings, because the crest asks for 27 and the
 * cup for 30. The four expeditions leave out the icon name and share the compass cup added at the
 * end. embrace() runs once, as this list is built.
 */
const feasts: readonly Feast[] = [
  {
    bundle: 'livesfeast_window',
    icon: 'lives_feast_icon_json',
    paint: 'sea',
    ribbon: 'violet',
    disc: 'sea',
    emblem: signs.energy!,
  },
  {
    bundle: 'softfeast_window',
    icon: 'soft_feast_icon_json',
    paint: 'honey',
    ribbon: 'red',
    disc: 'red',
    emblem: signs.coin!,
  },
  {
    bundle: 'krakenfeast_window',
    icon: 'kraken_feast_icon_json',
    paint: 'teal',
    ribbon: 'plum',
    disc: 'teal',
    emblem: littleTentacle,
    trim: embrace(),
  },
  {
    bundle: 'expedition_feast_undersea',
    paint: 'water',
    ribbon: 'coral',
    disc: 'water',
    // Passes on the radius alone and leaves the colour to scallop, whereas the shell in the reef
    // names its own.
    emblem: (r) => k.scallop(r),
  },
  {
    bundle: 'expedition_feast_dragonia',
    paint: 'clay',
    ribbon: 'flame',
    disc: 'plum',
    emblem: sprout,
  },
  {
    bundle: 'expedition_feast_xmas',
    paint: 'sea',
    ribbon: 'red',
    disc: 'night',
    // Fixes the colour here, since makers call an emblem with nothing but a radius.
    emblem: (r) => k.snowflake(r, 'milk'),
  },
  {
    bundle: 'expedition_feast_halloween',
    paint: 'plum',
    ribbon: 'flame',
    disc: 'night',
    emblem: sprout,
  },
];

// The frame is a band of wood with lamps on it.
const [LEFT, TOP, WIDTH, HEIGHT] = [-468, -440, 936, 926];
/**
 * Width of the wood that stays visible: the gold plate is inset by this much on each side, leaving
 * 860 by 850, and the painted panel by 10 more. Lamps follow it too, at x -468 + 19 + 1 = -448,
 * and the right column negates LEFT, which works only while the frame is centred on x 0. A lamp's
 * index decides its turn in blinkLamp, so reordering the places changes which lamps light
 * together. With turn 0 the opacities run 1, 0.15, 1, 0.15, 1, so the movement ends as it began.
 */
const BAND = 38;

/** Places of the lamps: none behind the ribbon. */
const lamps: k.Point[] = [
  ...[-330, -240, -150, -60, 30, 120, 210, 300, 390].flatMap((y): k.Point[] => [
    [LEFT + BAND / 2 + 1, y],
    [-LEFT - BAND / 2 - 1, y],
  ]),
  ...[-360, -270, -180, -90, 0, 90, 180, 270, 360].map((x): k.Point => [x, TOP + HEIGHT - BAND / 2 - 2]),
];

/**
 * One swallow-tailed end, mirrored by the sign of side. The middle point at 456 cuts a notch 30
 * deep into the outer edge at 486. The inner edge at 360 reaches 40 under the title band, which
 * ends at 400 and is listed after the tails, so no gap shows. The tails also hang 16 below that
 * band, from -316 to -300.
 */
const ribbonTail = (side: 1 | -1, paint: k.Paint) =>
  k.body(
    k.poly(
      [
        [side * 360, -404],
        [side * 486, -404],
        [side * 456, -352],
        [side * 486, -300],
        [side * 360, -300],
      ],
      6,
    ),
    k.shade(paint, -0.2),
    { line: 5 },
  );

/** A board for a table, with a ribbon for its title and a row of lamps all around. */
const makeBoard = ({ paint, ribbon, disc, emblem, trim }: Feast): Rig => ({
  size: [940, 980],
  parts: {
    rays: {
      at: [0, -462],
      art: [k.glow(0, 0, 150, 'lemon', 0.75), k.rays(150, 14, 'lemon', 0.55)],
    },
    board: {
      art: [
        k.body(k.rect(LEFT, TOP, WIDTH, HEIGHT, 58), 'wood', {
          line: 7,
          depth: 10,
          on: k.times(9, (row) =>
            k.stroke(
              k.path(
                `M-480 ${-400 + row * 108}C-200 ${-420 + row * 108} 200 ${-380 + row * 108} 480 ${-404 + row * 108}`,
              ),
              'wood',
              4,
              'dark',
              0.5,
            ),
          ),
        }),
        k.body(k.rect(LEFT + BAND, TOP + BAND, WIDTH - 2 * BAND, HEIGHT - 2 * BAND, 36), 'gold', {
          line: 5,
          depth: 5,
        }),
        k.body(
          k.rect(LEFT + BAND + 10, TOP + BAND + 10, WIDTH - 2 * BAND - 20, HEIGHT - 2 * BAND - 20, 28),
          paint,
          { line: 4, depth: 8, on: k.glow(0, -330, 420, paint, 0.9, 200) },
        ),
        downwards(
          k.rect(-414, -256, 828, 700, 24),
          [paint, 'line', 0],
          [paint, 'dark', 0.07],
          [paint, 'dark', 1],
        ),
        k.stroke(k.rect(-414, -256, 828, 700, 24), paint, 4),
        lamps.map(([x, y]) => [
          k.body(k.circle(x, y, 11), 'honey', { line: 3.5 }),
          k.flat(k.circle(x - 2, y - 3, 4.5), 'milk', 'shine', 0.9),
        ]),
      ],
    },
    ...Object.fromEntries(
      lamps.map(([x, y], index) => [
        `lamp${index}`,
        {
          at: [x, y],
          art: [k.glow(0, 0, 26, 'lemon', 1), k.flat(k.circle(0, 0, 7), 'lemon', 'shine')],
        },
      ]),
    ),
    crest: {
      at: [0, -462],
      art: [
        k.body(k.circle(0, 0, 50), 'gold', { line: 6, gloss: true }),
        k.body(k.circle(0, 0, 40), disc, { line: 4, depth: 4 }),
        k.at(0, -5, emblem(27)),
      ],
    },
    ribbon: {
      art: [
        k.body(k.rect(-196, -328, 392, 92, 30), ribbon, { line: 5, depth: 6 }),
        k.stroke(k.rect(-185, -318, 370, 72, 22), 'gold', 3, 'base', 0.8),
        ([-1, 1] as const).map((side) => ribbonTail(side, ribbon)),
        k.body(k.rect(-400, -430, 800, 114, 22), ribbon, { line: 6, depth: 7 }),
        k.stroke(k.line([-392, -412], [392, -412]), 'gold', 6, 'base'),
        k.stroke(k.line([-392, -334], [392, -334]), 'gold', 6, 'base'),
      ],
    },
    clock: { at: [-198, -280], art: clock(34) },
    ...trim?.parts,
    glint: { on: 'crest', at: [34, -492], art: k.sparkle(22, 'cream'), hidden: true },
  },
  animations: {
    animation: movement(
      4,
      trim?.moves ?? [],
      pulse('crest', 0.05, { times: 2 }),
      pulse('rays', 0.06, { times: 2, late: 0.1 }),
      rise('glint', { at: 0.8, length: 0.9, height: 20, turn: 40 }),
      lamps.map((_, index) => blinkLamp(`lamp${index}`, index % 2)),
    ),
  },
});

/** Neighbours take turns. */
const blinkLamp = (name: string, turn: number): Moves =>
  poses(
    name,
    ...[0, 1, 2, 3, 4].map((time): [number, { opacity: number }] => [
      time,
      { opacity: time % 2 === turn ? 1 : 0.15 },
    ]),
  );

/** A cup on which the emblem shines; it hops now and then. */
const makeIcon = ({ emblem, disc }: Pick<Feast, 'emblem' | 'disc'>): Rig => ({
  size: [150, 150],
  parts: {
    cup: { at: [0, 62], art: k.goblet(122, 'gold') },
    emblem: {
      on: 'cup',
      at: [0, -20],
      art: [k.body(k.circle(0, 0, 42), disc, { line: 4, depth: 4 }), emblem(30)],
    },
    glint: { on: 'cup', at: [34, -104], art: k.sparkle(17, 'cream') },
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

/**
 * Where each bubble starts, and when. A rise lasts 1.9, so the last one, at 3.7, ends at 5.6,
 * inside the reef's movement of 6; a later start than 4.1 would run past the end. Starts lie
 * closer together than a rise is long, so one bubble is still climbing when the next sets off on
 * the other side. The index also sets the radius: 11, 15, 19, then 11 again.
 */
const BUBBLES = [
  { x: -480, y: 330, at: 0.2 },
  { x: 478, y: 250, at: 1.4 },
  { x: -486, y: 60, at: 2.6 },
  { x: 486, y: -40, at: 3.7 },
];

/** A reef grows around the frame. */
const reef: Rig = {
  size: [940, 980],
  parts: {
    weed: { at: [-384, 522], art: k.leaves(5, 70, 90, 'teal') },
    weed2: { at: [386, 522], art: k.leaves(5, 64, 90, 'pine') },
    coral: { at: [-512, 526], art: [k.at(38, 0, k.coral(70, 'honey')), k.coral(112, 'pink')] },
    coral2: {
      at: [520, 526],
      art: [k.at(-42, 0, k.coral(66, 'flame')), k.coral(104, 'violet')],
    },
    shell: { at: [-330, 500], art: k.scallop(36, 'rose'), turn: -12 },
    star: { at: [320, 496], art: k.starfish(44, 'flame'), turn: 14 },
    fish: { at: [-500, -70], art: k.reefFish(92, 'lemon') },
    fish2: { at: [508, 130], art: k.at(0, 0, k.reefFish(104, 'flame'), { flip: true }) },
    ...Object.fromEntries(
      BUBBLES.map(({ x, y }, index): [string, Part] => [
        `bubble${index}`,
        { at: [x, y], art: k.airBubble(11 + (index % 3) * 4), hidden: true },
      ]),
    ),
  },
  animations: {
    animation: movement(
      6,
      sway('weed', { turn: 6 }, { times: 2 }),
      sway('weed2', { turn: -6 }, { times: 2, late: 0.2 }),
      sway('star', { turn: 5 }, { times: 2 }),
      swing('fish', {}, { x: 30, y: -26 }),
      sway('fish', { turn: 4 }, { times: 4 }),
      swing('fish2', {}, { x: -30, y: 30 }, { late: 0.2 }),
      sway('fish2', { turn: 4 }, { times: 4 }),
      BUBBLES.map(({ at }, index) => rise(`bubble${index}`, { at, length: 1.9, height: 190, x: 10 })),
    ),
  },
};

/** Dragons look on from their nest, between two fires. */
const hearth: Rig = {
  size: [940, 980],
  parts: {
    ...Object.fromEntries(
      [-1, 1].flatMap((side): [string, Part][] => [
        [`bush${side}`, { at: [side * 366, 534], art: k.bush(110, 62, k.mix('berry', 'lilac', 0.35)) }],
        [`fire${side}`, { at: [side * 440, 534], art: fireBowl(46, 40, 'flame', 'copper') }],
        [`spark${side}`, { at: [side * 440, 424], art: k.sparkle(15, 'lemon'), hidden: true }],
      ]),
    ),
    brood: { at: [0, 592], art: k.at(0, 0, k.posed(brood), { scale: 0.9 }) },
  },
  animations: {
    animation: movement(
      4,
      pulse('fire-1', 0.04, { times: 3 }),
      pulse('fire1', 0.04, { times: 3, late: 0.3 }),
      rise('spark-1', { at: 0.4, length: 1.6, height: 130, x: 14 }),
      rise('spark1', { at: 2, length: 1.6, height: 130, x: -14 }),
      sway('brood', { turn: 2 }, { times: 2 }),
    ),
  },
};

/** It snows on it, and somebody sings. */
const carols: Rig = {
  size: [940, 980],
  parts: {
    ...Object.fromEntries(
      [-1, 1].flatMap((side): [string, Part][] => [
        [`fir${side}`, { at: [side * 436, 540], art: k.fir(side < 0 ? 150 : 128, 90, 'pine', true) }],
        [`flake${side}`, { at: [side * 488, side * 90 - 60], art: k.snowflake(side < 0 ? 30 : 24, 'milk') }],
      ]),
    ),
    singers: { at: [0, 604], art: k.at(0, 0, k.posed(singers), { scale: 0.9 }) },
  },
  animations: {
    animation: movement(
      4,
      sway('flake-1', { y: 18, turn: 24 }),
      sway('flake1', { y: 16, turn: 26 }, { late: 0.4 }),
      sway('fir-1', { turn: 1.4 }, { times: 2 }),
      sway('fir1', { turn: 1.4 }, { times: 2, late: 0.3 }),
      sway('singers', { turn: 2 }, { times: 2 }),
    ),
  },
};

/** Bats fly around it, and somebody wants sweets. */
const masquerade: Rig = {
  size: [940, 980],
  parts: {
    ...Object.fromEntries(
      [-1, 1].flatMap((side): [string, Part][] => [
        [`pumpkin${side}`, { at: [side * 430, 540], art: k.pumpkin(side < 0 ? 128 : 108, 'flame', true) }],
        [`bat${side}`, { at: [side * 490, side * 90 - 60], art: flyingBat(side < 0 ? 26 : 21) }],
      ]),
    ),
    maskers: { at: [0, 604], art: k.at(0, 0, k.posed(maskers), { scale: 0.9 }) },
  },
  animations: {
    animation: movement(
      4,
      pulse('pumpkin-1', 0.03, { times: 2 }),
      pulse('pumpkin1', 0.03, { times: 2, late: 0.3 }),
      sway('bat-1', { y: 16, turn: 5 }, { times: 2 }),
      sway('bat1', { y: 14, turn: 6 }, { times: 2, late: 0.4 }),
      hop('maskers', { at: 1, height: 14, length: 0.6 }),
    ),
  },
};

/**
 * Decorations come first, then a board for each feast, then the cups, gathered under the sidebar.
 * A feast without an icon name yields an empty list, which flatMap drops, so three feasts give a
 * cup of their own. Icon names must differ, because fromEntries keeps only the last of equal keys,
 * and none may be the shared expedition name, which is written after them and would win.
 */
export const sets: SkeletonSet[] = [
  { bundle: 'expedition_feast_halloween', skeletons: { win_decors: masquerade } },
  { bundle: 'expedition_feast_xmas', skeletons: { win_decors: carols } },
  { bundle: 'expedition_feast_dragonia', skeletons: { win_decors: hearth } },
  { bundle: 'expedition_feast_undersea', skeletons: { win_decors: reef } },
  ...feasts.map((feast) => ({
    bundle: feast.bundle,
    skeletons: { feast_mission_board: makeBoard(feast) },
  })),
  {
    bundle: 'sidebar',
    skeletons: {
      ...Object.fromEntries(feasts.flatMap((feast) => (feast.icon ? [[feast.icon, makeIcon(feast)]] : []))),
      expedition_feast_icon_json: makeIcon({ emblem: compass, disc: 'sea' }),
    },
  },
];
