/*
 * Builds the signs that appear on or around units, and sorts them into bundles. Most of the sparks
 * come from `sparkling`, which returns parts and matching moves together, so a rig has to take
 * both from the same call. Where a rig holds parts for several animations, each animation hides
 * those it does not use through `hidden`. `growth` makes three of the rigs from a size, a seed
 * drawing and a light.
 */
import * as k from '../drawings/kit.ts';
import { fadeOut, float, popIn, poses, pulse, spin, sway } from './moves.ts';
import { type Moves, movement, type Part, type Rig, type SkeletonSet, softly } from './rig.ts';

// What units show about themselves: that they wait, grow, are locked, or want to be tapped.

const { at } = k;

/** A spark that lights up at its moment of the loop. */
interface Spark {
  at: readonly [x: number, y: number];
  size: number;
  /**
   * When left out, the choice of colour falls to `k.sparkle`.
   */
  paint?: k.Paint;
  /**
   * Second of the loop at which it begins to light up. Together with `length` it has to stay
   * within the movement: the last spark of `invitation` ends at 1.5 + 0.9 = 2.4, inside its 2.6.
   */
  from: number;
  /**
   * Seconds from dark to dark again, 0.9 when left out.
   */
  length?: number;
  /** How far it floats up meanwhile. */
  height?: number;
}

/**
 * A spark stays dark until `from`, peaks after 40% of its length and then fades while still
 * turning and rising. With `from` 0.1, the usual length and a height of 26 it peaks at 0.46, 13
 * up, and is gone at 1, 26 up.
 */
function sparkling(sparks: readonly Spark[]): { parts: Record<string, Part>; moves: Moves } {
  // Numbering starts at 0 in each call, so the parts of two calls would overwrite each other if
  // spread into one rig.
  const name = (index: number) => `spark${index}`;
  return {
    parts: Object.fromEntries(
      sparks.map(({ at: place, size, paint }, index): [string, Part] => [
        name(index),
        { at: place, art: k.sparkle(size, paint), opacity: 1 },
      ]),
    ),
    moves: sparks.map(({ from, length = 0.9, height = 10 }, index) =>
      poses(
        name(index),
        [0, { opacity: 0, scale: 0.2 }, 'hold'],
        [from, { opacity: 0, scale: 0.2 }, 'out'],
        [from + length * 0.4, { opacity: 1, scale: 1, turn: 30, y: -height * 0.5 }],
        [from + length, { opacity: 0, scale: 0.3, turn: 80, y: -height }],
      ),
    ),
  };
}

/** Around a unit that waits for a tap. */
const invitation = sparkling([
  { at: [-58, -34], size: 15, from: 0.1, height: 26 },
  { at: [52, -58], size: 19, from: 0.8, height: 26 },
  { at: [-20, -84], size: 13, from: 1.5, height: 26, paint: 'milk' },
]);
/**
 * The parts of `invitation` are spread after the glow, and its moves run beside the pulse in one
 * loop.
 */
const flickering: Rig = {
  size: [170, 130],
  origin: [85, 100],
  parts: {
    glow: { at: [0, -44], art: k.glow(0, 0, 66, 'honey', 0.5), light: true },
    ...invitation.parts,
  },
  animations: { yellow: movement(2.6, pulse('glow', 0.16, { times: 2 }), invitation.moves) },
};

/** Light on something precious. */
const glints = sparkling([
  { at: [-24, -18], size: 17, from: 0.2, length: 0.7, height: 0, paint: 'milk' },
  { at: [26, 8], size: 13, from: 1.1, length: 0.6, height: 0, paint: 'milk' },
  { at: [8, -34], size: 11, from: 2, length: 0.6, height: 0 },
]);
const shine: Rig = {
  size: [110, 100],
  parts: glints.parts,
  animations: { animation: movement(4, glints.moves) },
};

/**
 * The order counts: `stage2` of the chest hides `spark1` and `spark3`, the second and fourth
 * entries here. Moving an entry changes which sparks remain in the lesser stage.
 */
const treasure = sparkling([
  { at: [-46, -12], size: 16, from: 0.1 },
  { at: [42, -34], size: 20, from: 0.7 },
  { at: [-8, -54], size: 15, from: 1.3 },
  { at: [30, 12], size: 12, from: 1.7 },
]);
const chest: Rig = {
  size: [130, 130],
  parts: { ...treasure.parts },
  animations: {
    // The second best has half as many sparks.
    stage2: movement(2.8, treasure.moves, ['spark1', 'spark3'].map(hidden)),
    stage3: movement(2.8, treasure.moves),
  },
};

/**
 * A single key at 0 gives the part opacity 0, with no later key to bring it back. It has to stay a
 * function declaration: the chest above calls it while the module loads, when a `const` would not
 * be set yet.
 */
function hidden(part: string): Moves {
  return poses(part, [0, { opacity: 0 }]);
}

/** A hammer on a plate: here somebody can build. */
const site: Rig = {
  size: [76, 80],
  parts: {
    plate: {
      art: [
        k.body(k.circle(0, 0, 31), 'honey', { gloss: true, line: 4 }),
        k.stroke(k.circle(0, 0, 25), 'cream', 2.5, 'light', 0.8),
      ],
    },
    hammer: { on: 'plate', at: [-9, 17], art: k.hammer(46, 'iron', 'red'), turn: 30 },
  },
  animations: {
    animation: movement(0.45, popIn('plate')),
    idle: movement(
      2.4,
      float('plate', 5),
      poses(
        'hammer',
        [1, {}],
        [1.2, { turn: -34 }, 'in'],
        [1.32, { turn: 14 }, 'out'],
        [1.5, { turn: -22 }, 'in'],
        [1.62, { turn: 12 }, 'out'],
        [1.9, {}],
      ),
    ),
  },
};

/** Light breaks out behind what has just been finished. */
const below: Rig = {
  size: [320, 260],
  parts: {
    rays: { at: [0, -30], art: k.rays(150, 10, 'lemon', 0.9), light: true },
    glow: { at: [0, -20], art: k.glow(0, 0, 130, 'gold', 0.95, 100), light: true },
  },
  animations: {
    animation: movement(
      1.3,
      poses(
        'rays',
        [0, { scale: 0.1, opacity: 0 }, 'out'],
        [0.4, { scale: 1, opacity: 1, turn: 16 }],
        [1.3, { scale: 1.1, opacity: 0, turn: 40 }],
      ),
      poses(
        'glow',
        [0, { scale: 0.2, opacity: 0 }, 'out'],
        [0.35, { scale: 1, opacity: 1 }],
        [1.2, { scale: 0.8, opacity: 0 }],
      ),
    ),
  },
};

/** What rises from a plant, a castle or a generator while it bears. */
const growth = (width: number, height: number, seed: k.Art, light: k.Paint): Rig => {
  // The seeds relay each other: they start at 0, 0.8 and 1.6 and each is visible for 0.8, so the
  // last one is gone at 2.4, the exact length of `growing`. A fourth seed would need a longer
  // movement. Places scale with the size: at 120 wide the first seed sits at -36, 36.
  const seeds = [-0.3, 0.28, -0.02].map((x, index) => ({
    name: `seed${index}`,
    place: [x * width, height * 0.3] as const,
    from: index * 0.8,
  }));
  // Each row is x and y as shares of the size, then the second it starts. The last spark ends at
  // 1.9 + 0.9 = 2.8, within the 3 of `ready`.
  const ripe = sparkling(
    [
      [-0.3, -0.1, 0.1],
      [0.32, -0.26, 1],
      [0, -0.42, 1.9],
    ].map(([x, y, from]) => ({ at: [x! * width, y! * height], size: 15, from: from! }) as const),
  );
  // Flash, seeds and sparks share one rig, so each of the three animations has to put the other
  // two groups out of sight. A new group of parts must be added to the lists in the other
  // animations too.
  const sleeping = (names: readonly string[]) => names.map(hidden);
  const seedNames = seeds.map(({ name }) => name);
  return {
    size: [width, height],
    parts: {
      flash: { art: k.glow(0, 0, width * 0.5, light, 0.9, height * 0.5), light: true },
      ...Object.fromEntries(seeds.map(({ name, place }): [string, Part] => [name, { at: place, art: seed }])),
      ...ripe.parts,
    },
    animations: {
      growing: movement(
        2.4,
        sleeping(['flash', ...Object.keys(ripe.parts)]),
        seeds.map(({ name, from }) =>
          poses(
            name,
            [0, { opacity: 0, scale: 0.2 }, 'hold'],
            [from, { opacity: 0, scale: 0.2 }, 'out'],
            [from + 0.3, { opacity: 1, scale: 1, y: -height * 0.18, turn: -20 }],
            [from + 0.8, { opacity: 0, scale: 0.7, y: -height * 0.45, turn: 25 }],
          ),
        ),
      ),
      blink: movement(
        0.7,
        sleeping([...seedNames, ...Object.keys(ripe.parts)]),
        poses(
          'flash',
          [0, { opacity: 0, scale: 0.2 }, 'out'],
          [0.2, { opacity: 1, scale: 1 }],
          [0.7, { opacity: 0, scale: 1.15 }],
        ),
      ),
      ready: movement(3, sleeping(['flash', ...seedNames]), ripe.moves),
    },
  };
};

const leaflet = k.leaf(20, 11, 'lime');
/**
 * The outline is thinner than on the larger signs, as the whole disc is only 14 across.
 */
const note = (paint: k.Paint) => k.body(k.circle(0, 0, 7), paint, { line: 2.2, gloss: true });

/** Hangs open by itself in the end. */
const padlock: Rig = {
  size: [60, 70],
  parts: {
    shackle: {
      at: [14, 0],
      art: at(-14, 0, [
        k.stroke(k.path('M-14 4 L-14 -11 C-14 -29 14 -29 14 -11 L14 4'), 'silver', 12, 'line'),
        k.stroke(k.path('M-14 4 L-14 -11 C-14 -29 14 -29 14 -11 L14 4'), 'silver', 6.5, 'light'),
      ]),
    },
    body: {
      art: [
        k.body(k.rect(-23, -5, 46, 34, 9), 'gold', { gloss: true, line: 3.4 }),
        k.flat(k.circle(0, 9, 5), 'gold', 'line'),
        k.flat(k.rect(-2.5, 9, 5, 11, 2), 'gold', 'line'),
      ],
    },
  },
  animations: {
    idle: movement(5, shaking(5, 4)),
    lock: movement(1.6, shaking(1.6, 6)),
    open: movement(
      0.9,
      poses(
        'shackle',
        [0, {}],
        [0.12, { y: 3 }, 'out'],
        [0.3, { y: -12 }],
        [0.5, { y: -12, scaleX: -0.6 }],
        [0.6, { y: -12, scaleX: -1 }],
      ),
      fadeOut('shackle', { at: 0.65, length: 0.25 }),
      fadeOut('body', { at: 0.65, length: 0.25 }),
      poses('body', [0, {}], [0.12, { squash: 0.1 }], [0.3, { squash: -0.06 }], [0.5, {}]),
    ),
  },
};

/** A short shake at the end of the loop. */
function shaking(length: number, turn: number): Moves {
  // The shake fills the last 0.6 seconds: `idle` rests until 4.4, `lock` until 1. The swings go to
  // `turn`, back to its negative, then to half of it, so 4 gives 4, -4, 2 and rest. A length under
  // 0.6 would make the first key negative. Shackle and body get the same keys and so turn
  // together.
  const start = length - 0.6;
  return ['shackle', 'body'].map((part) =>
    poses(
      part,
      [start, {}],
      [start + 0.12, { turn }],
      [start + 0.26, { turn: -turn }],
      [start + 0.4, { turn: turn * 0.5 }],
      [length, {}],
    ),
  );
}

/**
 * Timed for a loop of one second, hence the short lengths: the last spark ends at 0.7 + 0.28 =
 * 0.98.
 */
const dust = sparkling([
  { at: [-66, 10], size: 20, from: 0, length: 0.5, height: 40 },
  { at: [62, 0], size: 22, from: 0.25, length: 0.5, height: 40 },
  { at: [-30, 26], size: 16, from: 0.5, length: 0.45, height: 40, paint: 'milk' },
  { at: [34, 28], size: 16, from: 0.7, length: 0.28, height: 40, paint: 'milk' },
]);
/** Where somebody builds faster than the eye can follow. */
const magic: Rig = {
  size: [240, 180],
  parts: {
    swirl: { art: k.rays(110, 8, 'lemon', 0.8), light: true },
    glow: { art: k.glow(0, 0, 100, 'honey', 0.9, 66), light: true },
    ...dust.parts,
  },
  animations: { building: movement(1, spin('swirl', 0.125), pulse('glow', 0.12, { times: 2 }), dust.moves) },
};

/**
 * The arrow points up, since y grows downwards: its tip is at -18 and its foot at 16.
 */
const upgradeArrow = (paint: k.Paint): k.Art => [
  k.body(k.circle(0, 0, 28), paint, { gloss: true, line: 4 }),
  k.body(
    k.poly(
      [
        [0, -18],
        [17, 1],
        [7, 1],
        [7, 16],
        [-7, 16],
        [-7, 1],
        [-17, 1],
      ],
      3,
    ),
    'milk',
    { line: 2.6 },
  ),
];
/**
 * The popping takes the first 0.5 of the 1.2 seconds, and the swaying comes on top of it. Farm and
 * workshop arrows lie on the same spot, so each animation of the rig below shows one and hides the
 * other.
 */
const calling = (part: string): Moves => [
  popIn(part, { length: 0.5 }),
  sway(part, { turn: 7 }, { times: 3 }),
];
/** A building that can be made better: farms in green, workshops in blue. */
const upgrade: Rig = {
  size: [70, 70],
  parts: {
    farm: { art: upgradeArrow('leaf') },
    workshop: { art: upgradeArrow('blue') },
  },
  animations: {
    idle: softly(2, hidden('workshop'), float('farm', 3)),
    animation: softly(1.2, hidden('workshop'), calling('farm')),
    idle2: softly(2, hidden('farm'), float('workshop', 3)),
    animation2: softly(1.2, hidden('farm'), calling('workshop')),
  },
};

/** Draws the eye from one picture of a guide to the next. */
const way = (turn: number): k.Art =>
  at(
    0,
    0,
    k.body(
      k.poly(
        [
          [-40, -14],
          [4, -14],
          [4, -36],
          [44, 0],
          [4, 36],
          [4, 14],
          [-40, 14],
        ],
        7,
      ),
      'milk',
      { line: 4.5 },
    ),
    { rotate: turn },
  );
/**
 * Each key names both a part and an animation, and the value is how far the arrow is turned; at 0
 * its tip is on the right. An entry added here gets its own animation, and the others hide it by
 * themselves.
 */
const turns = { horizontal: 0, vertical: 90, diagonal: 135 };
const arrows: Rig = {
  size: [100, 100],
  parts: Object.fromEntries(Object.entries(turns).map(([name, turn]) => [name, { art: way(turn) }])),
  animations: Object.fromEntries(
    Object.keys(turns).map((name) => [
      name,
      movement(
        0.6,
        popIn(name),
        Object.keys(turns)
          .filter((other) => other !== name)
          .map(hidden),
      ),
    ]),
  ),
};

/**
 * Shared by four of the bundles below; `merge`, `machines` and `guides` go without it.
 */
const injectTo = ['game'];

/**
 * Castle and generator use the same size and timing and differ only in seed and light.
 */
export const sets: SkeletonSet[] = [
  {
    bundle: 'merge',
    skeletons: {
      flickering_json: flickering,
      unit_lock_json: padlock,
      worker_below_json: magic,
      upgrade_icon: upgrade,
    },
  },
  {
    bundle: 'buildable',
    injectTo,
    skeletons: {
      buildable_icon_json: site,
      buildable_below_json: below,
    },
  },
  { bundle: 'shine', injectTo, skeletons: { shine_animation_json: shine } },
  { bundle: 'chests', injectTo, skeletons: { chest_animation_json: chest } },
  {
    bundle: 'fruit',
    injectTo,
    skeletons: {
      fruit_animation_json: growth(120, 120, leaflet, 'lemon'),
      castle_animation_json: growth(240, 240, note('honey'), 'gold'),
    },
  },
  {
    bundle: 'machines',
    skeletons: { generator_animation_json: growth(240, 240, k.gear(13, 'honey', 7), 'flame') },
  },
  { bundle: 'guides', skeletons: { arrows } },
];
