/*
 * Builds the effects of the board as rigs: merging, bonus, dust, appearing, landing, cell light,
 * prize, projectile and clock. The helper burst makes a ring of flying pieces and returns parts
 * and moves together, and a rig has to take in both, since the moves address the parts by name.
 * Other helpers draw rays, ripples and diamonds that several rigs share. Each rig sets its poses
 * on a time line in seconds, and the delays of the bursts are chosen to end within it. Nothing
 * here is random, so each build gives the same result.
 */
import * as k from '../drawings/kit.ts';
import { type Frame, poses, pulse, spin, swing } from './moves.ts';
import { gust } from './parts/wind.ts';
import { type Moves, movement, type Part, type Rig, type SkeletonSet } from './rig.ts';

// What happens on the board: merging, appearing, falling apart, and the light under a unit.

const { at } = k;

/**
 * Describes one burst for the function below. Start plus length must not go beyond the movement
 * that the burst is used in.
 */
interface Burst {
  count: number;
  /**
   * Called once for each piece with its index, so pieces can differ in shape and colour.
   */
  art: (index: number) => k.Art;
  /** From the middle, in pixels; the ground is seen from above, so bursts are flatter than wide. */
  reach: number;
  /**
   * Factor on the way up and down only; 1 would give a round burst.
   */
  flat?: number;
  /**
   * Seconds in which the pieces stay unseen before they fly.
   */
  start?: number;
  /**
   * Seconds of flight, not counting the start.
   */
  length: number;
  /** How far they sink at the end. */
  fall?: number;
  /**
   * Scale at the middle of the flight. Pieces begin at a fifth of it and end at half: 0.23, 1.15
   * and 0.575 for a size of 1.15.
   */
  size?: number;
}

/** Things that fly apart from the middle and vanish. */
function burst(
  name: string,
  { count, art, reach, flat = 0.72, start = 0, length, fall = 0, size = 1 }: Burst,
): { parts: Record<string, Part>; moves: Moves } {
  // Two bursts in one rig need different names, as puff and bit have, or the parts of one would
  // replace those of the other.
  const all = Array.from({ length: count }, (_, index) => `${name}${index}`);
  return {
    parts: Object.fromEntries(
      all.map((part, index): [string, Part] => [part, { art: art(index), opacity: 1 }]),
    ),
    moves: all.map((part, index) => {
      // Every odd piece is moved on by 0.3 of a step, so the gaps are uneven: with 12 pieces they
      // alternate between 39 and 21 degrees. The first one flies up and a little to the right.
      const angle = ((index + (index % 2) * 0.3) / count) * 2 * Math.PI - 1.2;
      // Three distances take turns, so the pieces do not form a clean ring: 128, 89.6 and about
      // 110 for a reach of 128.
      const far = reach * [1, 0.7, 0.86][index % 3]!;
      // Share is the part of the way covered, 0.85 at half time and 1 at the end, so pieces shoot
      // out and then slow down.
      const place = (share: number) => ({
        x: Math.cos(angle) * far * share,
        y: Math.sin(angle) * far * share * flat,
      });
      // Keeps the piece hidden until its start. Without a delay it is left out, since the next key
      // already stands at 0 and there would be two for the same moment.
      const wait: Frame[] = start > 0 ? [[0, { opacity: 0, scale: 0.2 }, 'hold']] : [];
      // The fall is added after the flattening and counts in full. The first star of a merge ends
      // 46 to the right and 86 up, and sinking by 22 leaves it 64 up.
      const end = place(1);
      return poses(
        part,
        ...wait,
        [start, { opacity: 1, scale: 0.2 * size }, 'out'],
        [
          start + length * 0.5,
          { ...place(0.85), opacity: 1, scale: size, turn: (index % 2 ? 1 : -1) * 40 },
          'in',
        ],
        [
          start + length,
          { ...end, y: end.y + fall, opacity: 0, scale: size * 0.5, turn: (index % 2 ? 1 : -1) * 90 },
        ],
      );
    }),
  };
}

/**
 * Grows fast to 85 percent of its final scale in the first 40 percent of the time, then fades
 * while it grows the rest. A length of 1.3 up to scale 1.1 is brightest at 0.52 with 0.935.
 */
const flash = (part: string, length: number, from = 0.3, to = 1.2): Moves =>
  poses(
    part,
    [0, { opacity: 0.9, scale: from }, 'out'],
    [length * 0.4, { opacity: 1, scale: to * 0.85 }],
    [length, { opacity: 0, scale: to }],
  );

/** A ring of light that runs outwards over the ground. */
const ripple = (r: number, paint: k.Paint) => [
  k.stroke(k.ellipse(0, 0, r, r * k.FLAT), paint, 16, 'base', 0.35),
  k.stroke(k.ellipse(0, 0, r, r * k.FLAT), paint, 6, 'light', 0.95),
];

/**
 * Gold star, large sparkle, small sparkle, in turn. The colour changes with odd and even, so the
 * whole pattern repeats after six.
 */
const sparks = (index: number) =>
  index % 3 === 0 ? k.goldStar(13) : k.sparkle(index % 3 === 1 ? 16 : 11, index % 2 ? 'lemon' : 'milk');

/**
 * Each ray is a wedge, 6 across at the middle and twice the given width at its far end, with a
 * fade along its length. The turns share out the full circle: 8 rays stand 45 degrees apart.
 */
const rays = (count: number, length: number, wide: number, paint: k.Paint) =>
  k.times(count, (index) =>
    at(
      0,
      0,
      k.gradient(
        k.poly([
          [-3, 0],
          [-wide, -length],
          [wide, -length],
          [3, 0],
        ]),
        [
          { at: 0, color: k.tone(paint).light, opacity: 0 },
          { at: 1, color: k.tone(paint).light, opacity: 0.8 },
        ],
        90,
      ),
      { rotate: (index / count) * 360 },
    ),
  );

/**
 * Starts just before the new thing is there and is over at 1.0 of 1.2. The rig gives these parts a
 * place of their own, 30 above the middle.
 */
const mergeStars = burst('star', {
  count: 12,
  art: sparks,
  reach: 128,
  start: 0.38,
  length: 0.62,
  fall: 22,
  size: 1.15,
});
/**
 * Three clouds to each side. Parts and movements are both built from this list, and the side, -1
 * or 1, sets the direction in which a cloud starts and drifts.
 */
const dust = [-1, 1].flatMap((side) =>
  [0, 1, 2].map((index) => ({ part: `dust${side}${index}`, side, index })),
);
/** Seconds from the beginning until the new thing is there, and until it has settled. */
const BORN = 0.4;
/**
 * Dust ends 0.46 after this, at 1.18 of 1.2, so there is hardly room to move it later. The stars
 * carry their own start of 0.38 and do not follow when the moment of birth is changed.
 */
const SETTLED = 0.72;
/** The pieces whirl together, the new thing comes out of them, and dust flies as it settles. */
const merge: Rig = {
  size: [280, 220],
  parts: {
    pool: { at: [0, 6], art: k.glow(0, 0, 112, 'lemon', 0.9, 64) },
    ring: { at: [0, 6], art: ripple(84, 'lemon') },
    ...Object.fromEntries(
      dust.map(({ part, side, index }): [string, Part] => [
        part,
        {
          at: [side * (26 + index * 12), 16 + (index % 2) * 8],
          art: [
            k.flat(k.cloud(1, 3, 17 - index * 3, 12 - index * 2, 7), 'straw', 'dark', 0.5),
            k.flat(k.cloud(0, 0, 17 - index * 3, 12 - index * 2, 7), 'parchment', 'light', 0.95),
          ],
          opacity: 1,
        },
      ]),
    ),
    plane: { at: [0, -26], scale: [1, 0.62] },
    far: { on: 'plane', at: [0, -26], art: gust(74, 'lemon') },
    near: { on: 'plane', at: [0, -26], art: at(0, 0, gust(52, 'honey'), { rotate: 180 }) },
    beams: { at: [0, -26], art: rays(8, 128, 22, 'cream') },
    heart: {
      at: [0, -26],
      art: [k.glow(0, 0, 84, 'honey', 0.9), k.glow(0, 0, 62, 'lemon', 1), k.glow(0, 0, 40, 'milk', 1)],
    },
    ...Object.fromEntries(
      Object.entries(mergeStars.parts).map(([name, part]): [string, Part] => [
        name,
        { ...part, at: [0, -30] },
      ]),
    ),
  },
  animations: {
    animation: movement(
      1.2,
      poses(
        'pool',
        [0, { scale: 0.3, opacity: 0 }, 'out'],
        [BORN, { scale: 1, opacity: 0.9 }],
        [0.9, { scale: 1.15, opacity: 0 }],
      ),
      (['far', 'near'] as const).map((part, index) => [
        poses(
          part,
          [0, { scale: 1.35, opacity: 0 }],
          [0.1, { scale: 1.2, opacity: 1 }, 'in'],
          [BORN, { scale: 0.25, opacity: 0.8 }],
          [BORN + 0.08, { scale: 0.1, opacity: 0 }],
        ),
        {
          part,
          channel: 'rotation',
          keys: [
            [0, 0],
            [BORN + 0.1, 560 + index * 120],
          ],
        } satisfies Moves,
      ]),
      poses(
        'heart',
        [0, { scale: 0.1, opacity: 0 }, 'in'],
        [BORN - 0.04, { scale: 0.8, opacity: 1 }, 'out'],
        [BORN + 0.1, { scale: 1.7, opacity: 1 }],
        [BORN + 0.4, { scale: 1.9, opacity: 0 }],
      ),
      poses(
        'beams',
        [0, { scale: 0, opacity: 0 }, 'hold'],
        [BORN - 0.04, { scale: 0.2, opacity: 1 }, 'out'],
        [BORN + 0.2, { scale: 1.15, opacity: 0.95, turn: 16 }],
        [BORN + 0.55, { scale: 1, opacity: 0, turn: 34 }],
      ),
      poses(
        'ring',
        [0, { scale: 0, opacity: 0 }, 'hold'],
        [BORN, { scale: 0.3, opacity: 1 }, 'out'],
        [BORN + 0.5, { scale: 1.4, opacity: 0 }],
      ),
      mergeStars.moves,
      dust.map(({ part, side, index }) =>
        poses(
          part,
          [0, { scale: 0, opacity: 0 }, 'hold'],
          [SETTLED, { scale: 0.3, opacity: 0.9 }, 'out'],
          [SETTLED + 0.2, { scale: 1.1, x: side * (18 + index * 8), y: -4, opacity: 0.9 }, 'out'],
          [SETTLED + 0.46, { scale: 1.3, x: side * (28 + index * 12), y: -12, opacity: 0 }],
        ),
      ),
    ),
  },
};

/**
 * Over at 1.25, while the rays still fade until 1.5. The parts go into the rig as they are, and so
 * fly from its middle.
 */
const bonusStars = burst('star', {
  count: 14,
  art: sparks,
  reach: 190,
  start: 0.15,
  length: 1.1,
  fall: 40,
  size: 1.2,
});
/** More than the player hoped for. */
const bonus: Rig = {
  size: [480, 420],
  parts: {
    glow: { art: [k.glow(0, 0, 150, 'honey', 0.8), k.glow(0, 0, 96, 'lemon', 0.95)] },
    rays: { art: rays(10, 200, 30, 'lemon') },
    counter: { art: rays(7, 170, 18, 'cream') },
    ring: { art: ripple(120, 'gold') },
    ...bonusStars.parts,
  },
  animations: {
    animation: movement(
      1.5,
      ['rays', 'counter'].map((part, index) =>
        poses(
          part,
          [0, { scale: 0, opacity: 0, turn: 0 }, 'out'],
          [0.35, { scale: 1.05, opacity: 1, turn: index ? -14 : 14 }],
          [1, { scale: 1, opacity: 0.9, turn: index ? -36 : 36 }],
          [1.5, { scale: 0.7, opacity: 0, turn: index ? -54 : 54 }],
        ),
      ),
      flash('glow', 1.3, 0.2, 1.1),
      flash('ring', 0.8, 0.2, 1.5),
      bonusStars.moves,
    ),
  },
};

/**
 * Takes the paint first and returns the function that a burst calls with the index. Clouds come in
 * three sizes, 30, 25 and 20 wide, over and over.
 */
const puff = (paint: k.Paint) => (index: number) =>
  k.body(k.cloud(0, 0, 30 - (index % 3) * 5, 26 - (index % 3) * 5, 7), paint, { line: 3 });

/**
 * Has no start, so the smoke is there from the first moment; it is gone at 0.6 of 0.65.
 */
const smoke = burst('puff', { count: 9, art: puff('milk'), reach: 62, length: 0.6, size: 1.15 });
/**
 * Fly further than the smoke, 96 against 62, so they come out from behind it, and they drop 46 as
 * they vanish.
 */
const bits = burst('bit', {
  count: 7,
  // Stone and clay take turns, beginning with stone, which makes four and three.
  art: (index) =>
    k.body(
      k.poly(
        [
          [-6, -4],
          [5, -6],
          [7, 4],
          [-4, 6],
        ],
        2,
      ),
      index % 2 ? 'clay' : 'stone',
      { line: 2.2 },
    ),
  reach: 96,
  length: 0.6,
  fall: 46,
});
/** Nothing but a little dust is left. */
const cloud: Rig = {
  size: [220, 200],
  parts: {
    ...bits.parts,
    ...smoke.parts,
    heart: { art: k.body(k.cloud(0, 0, 42, 36, 9), 'milk', { line: 3 }) },
  },
  animations: {
    animation: movement(
      0.65,
      bits.moves,
      smoke.moves,
      poses(
        'heart',
        [0, { scale: 0.3 }, 'out'],
        [0.2, { scale: 1.2, opacity: 1 }],
        [0.5, { scale: 1.35, opacity: 0 }],
      ),
    ),
  },
};

/**
 * Almost round, at 0.9, unlike the bursts that spread over the ground. The last star is gone at
 * 0.93, before the movement ends at 1.05.
 */
const gifts = burst('star', {
  count: 14,
  art: sparks,
  reach: 135,
  flat: 0.9,
  start: 0.08,
  length: 0.85,
  fall: 26,
  size: 1.2,
});
/** Beams that rise like a fan. */
const fan = (length: number, paint: k.Paint) =>
  [-66, -44, -22, 0, 22, 44, 66].map((turn, index) =>
    at(
      0,
      0,
      k.gradient(
        k.poly([
          [-7, 0],
          [-19, -length * (index % 2 ? 1 : 0.82)],
          [19, -length * (index % 2 ? 1 : 0.82)],
          [7, 0],
        ]),
        [
          { at: 0, color: k.tone(paint).light, opacity: 0 },
          { at: 1, color: k.tone(paint).shine, opacity: 0.95 },
        ],
        90,
      ),
      { rotate: turn },
    ),
  );
/** Something opens and lets out what was in it. */
const appearance: Rig = {
  size: [300, 300],
  parts: {
    halo: { at: [0, 6], art: [k.glow(0, 0, 138, 'honey', 0.8), k.glow(0, 0, 96, 'lemon', 0.9)] },
    fan: { at: [0, 14], art: fan(175, 'lemon') },
    core: { at: [0, 6], art: [k.glow(0, 0, 66, 'lemon', 1), k.glow(0, 0, 44, 'milk', 1)] },
    ...gifts.parts,
  },
  animations: {
    animation: movement(
      1.05,
      poses(
        'halo',
        [0, { scale: 0.3, opacity: 0 }, 'out'],
        [0.3, { scale: 1, opacity: 0.9 }],
        [0.95, { scale: 1.1, opacity: 0 }],
      ),
      poses(
        'fan',
        [0, { scale: 0.2, opacity: 0.6 }, 'out'],
        [0.24, { scale: 1, opacity: 1, turn: -5 }],
        [0.55, { scale: 1.05, opacity: 0.9, turn: 4 }],
        [1, { scaleX: 0.7, scaleY: 1.15, opacity: 0, turn: 9 }],
      ),
      poses(
        'core',
        [0, { scale: 0.2, opacity: 0.9 }, 'out'],
        [0.22, { scale: 0.85, opacity: 0.9 }, 'in'],
        [0.4, { scale: 1.7, opacity: 1 }, 'out'],
        [0.85, { scale: 0.4, opacity: 0 }],
      ),
      gifts.moves,
    ),
  },
};

/**
 * A little wider at the foot, 148 against 120, with a rounded end that reaches 42 below the
 * origin. The light is strongest at three quarters and weak again at the last stop, so neither end
 * has a hard edge.
 */
const column = k.gradient(
  k.path('M-60 -250 L60 -250 L74 0 C74 22 40 42 0 42 C-40 42 -74 22 -74 0 Z'),
  [
    { at: 0, color: k.palette.lemon.light, opacity: 0 },
    { at: 0.75, color: k.palette.lemon.light, opacity: 0.6 },
    { at: 1, color: k.palette.lemon.light, opacity: 0.12 },
  ],
  90,
);
/**
 * Names shared by the parts and both animations. The rig spreads them by steps of 37 within 110,
 * so the first four stand at -55, -18, 19 and -54.
 */
const rising = Array.from({ length: 8 }, (_, index) => `spark${index}`);
/**
 * Made once and used twice: with pillar and ring in animation_bonus, and alone in animation, where
 * those two are held at opacity 0.
 */
const risingSparks: Moves = rising.map((part, index) => {
  // Four delays, 0.1, 0.22, 0.34 and 0.46, used twice, so sparks rise in pairs. The last pair is
  // gone at 1.26 of 1.3.
  const start = 0.1 + (index % 4) * 0.12;
  // The delay is above 0 for each spark, so the key at 0 can stand without a check and the keys
  // stay in order.
  return poses(
    part,
    [0, { opacity: 0, scale: 0.3 }, 'hold'],
    [start, { opacity: 0, scale: 0.3 }],
    [start + 0.25, { opacity: 1, scale: 1, y: -60 }],
    [start + 0.8, { opacity: 0, scale: 0.4, y: -170, turn: 90 }],
  );
});
/** A pillar of light in which a new unit lands; what is finished only sparkles. */
const above: Rig = {
  size: [200, 300],
  parts: {
    column: { at: [0, 20], art: column, light: true },
    ring: { at: [0, 20], art: ripple(74, 'lemon') },
    ...Object.fromEntries(
      rising.map((part, index): [string, Part] => [
        part,
        { at: [((index * 37) % 110) - 55, 16 - (index % 3) * 12], art: sparks(index + 1) },
      ]),
    ),
  },
  animations: {
    animation_bonus: movement(
      1.3,
      poses(
        'column',
        [0, { scaleX: 0.1, opacity: 0 }, 'out'],
        [0.25, { scaleX: 1, opacity: 1 }],
        [0.8, { scaleX: 0.9, opacity: 0.9 }, 'in'],
        [1.3, { scaleX: 0.2, opacity: 0 }],
      ),
      poses(
        'ring',
        [0, { scale: 0.2, opacity: 0 }, 'hold'],
        [0.2, { scale: 0.2, opacity: 1 }, 'out'],
        [0.9, { scale: 1.3, opacity: 0 }],
      ),
      risingSparks,
    ),
    animation: movement(
      1.3,
      ['column', 'ring'].map((part) => poses(part, [0, { opacity: 0 }])),
      risingSparks,
    ),
  },
};

/** The light on the ground under one cell, or under two by two. */
const tile = (width: number, paint: k.Paint) => {
  // Follows from the width, so a tile for two by two cells keeps the proportions of a single one.
  const height = width * k.FLAT;
  // A larger number gives a smaller diamond. The corners at the sides move in 1.74 times as far as
  // those above and below: at width 170, a value of 4 puts the left corner at -78 instead of -85.
  const diamond = (grow: number) =>
    k.poly(
      [
        [-width / 2 + grow * 1.74, 0],
        [0, -height / 2 + grow],
        [width / 2 - grow * 1.74, 0],
        [0, height / 2 - grow],
      ],
      12,
    );
  return [
    k.flat(diamond(4), paint, 'shine', 0.42),
    k.stroke(diamond(7), paint, 17, 'light', 0.4),
    k.stroke(diamond(5), paint, 8, 'base'),
    k.stroke(diamond(5), paint, 3.4, 'shine'),
  ];
};
/**
 * Holds both colours at once, so each animation has to hide the other one as well as swing its
 * own. The skins change only the size, 170 or 342, and each has to give both parts.
 */
const hint: Rig = {
  size: [174, 100],
  parts: {
    yellow: { art: tile(170, 'lemon') },
    blue: { art: tile(170, 'water') },
  },
  skins: {
    tile_light_1: { yellow: tile(170, 'lemon'), blue: tile(170, 'water') },
    tile_light_2: { yellow: tile(342, 'lemon'), blue: tile(342, 'water') },
  },
  animations: Object.fromEntries(
    ['yellow', 'blue'].map((name) => [
      name,
      movement(1.5, [
        swing(name, { scale: 0.97, opacity: 0.72 }, { scale: 1.02, opacity: 1 }),
        poses(name === 'yellow' ? 'blue' : 'yellow', [0, { opacity: 0 }]),
      ]),
    ]),
  ),
};

/** Turns behind a prize. */
const prizeShining: Rig = {
  size: [320, 320],
  parts: {
    rays: { art: rays(10, 155, 22, 'lemon') },
    counter: { art: rays(8, 130, 13, 'cream') },
    glow: { art: k.glow(0, 0, 120, 'lemon', 0.9) },
  },
  animations: { idle: movement(10, spin('rays'), spin('counter', -1), pulse('glow', 0.1, { times: 5 })) },
};

/**
 * Six flames, 60 degrees apart, turn around a ball that stays still, so its gloss keeps its place.
 */
const projectile: Rig = {
  size: [90, 90],
  parts: {
    glow: { art: k.glow(0, 0, 60, 'flame', 0.9), light: true },
    flames: {
      art: k.times(6, (index) => at(0, 0, at(0, -12, k.flame(30)), { rotate: index * 60 })),
    },
    ball: { art: k.body(k.circle(0, 0, 20), 'honey', { gloss: true }) },
  },
  animations: { idle: movement(0.6, spin('flames'), pulse('glow', 0.15, { times: 2 })) },
};

/**
 * Points straight up with its foot at the origin, so that turning the part swings the hand around
 * the middle of the clock.
 */
const clockHand = (length: number, width: number) =>
  k.tube(
    [
      [0, 0],
      [0, -length],
    ],
    'brick',
    width,
    2,
  );
/** A clock that ticks, and rings now and then. */
const clock = (scale: number): Rig => {
  // Scales the drawings only. Places and the size of the rig are multiplied separately, so a new
  // part needs both.
  const scaled = (art: k.Art) => at(0, 0, art, { scale });
  // The hands have the same place as the clock and hang on it, so they shake along when it rings
  // between 2.2 and 3. The hour hand keeps its turn of 110, while the minute hand goes round.
  return {
    size: [100 * scale, 110 * scale],
    parts: {
      clock: {
        at: [0, 6 * scale],
        art: scaled([
          k.body(k.rect(-8, -52, 16, 14, 4), 'gold', { line: 3 }),
          k.body(k.circle(0, 0, 42), 'gold', { line: 4 }),
          k.body(k.circle(0, 0, 31), 'milk', { line: 3, depth: 3 }),
          [0, 90, 180, 270].map((turn) =>
            at(0, 0, k.flat(k.rect(-2, -27, 4, 7, 1.5), 'wood'), { rotate: turn }),
          ),
        ]),
      },
      hour: { on: 'clock', at: [0, 6 * scale], turn: 110, art: scaled(clockHand(13, 5)) },
      minute: {
        on: 'clock',
        at: [0, 6 * scale],
        art: scaled([clockHand(21, 4), k.flat(k.circle(0, 0, 4), 'red')]),
      },
    },
    animations: {
      animation: movement(
        3,
        spin('minute'),
        poses(
          'clock',
          [0, {}, 'hold'],
          [2.2, {}],
          [2.35, { turn: -9 }],
          [2.5, { turn: 9 }],
          [2.65, { turn: -6 }],
          [2.8, { turn: 4 }],
          [3, {}],
        ),
      ),
    },
  };
};

/**
 * For bundles that belong to the game alone; the timer names its two places itself.
 */
const inGame = { injectTo: ['game'] };

/**
 * Some rigs serve under two names: the dust cloud for destruction and for a change of stage, and
 * the cell light here and on the map. A change to one of them shows in both places. The clock is
 * built twice instead, at 0.42 and at full size.
 */
export const sets: SkeletonSet[] = [
  {
    bundle: 'merge',
    skeletons: {
      merge_json: merge,
      bonus_shining_json: bonus,
      destruction_json: cloud,
      change_stage_cloud_json: cloud,
      appearance_json: appearance,
      hint_json: hint,
      prize_shining_json: prizeShining,
      timer_icon_json: clock(0.42),
    },
  },
  { bundle: 'buildable', ...inGame, skeletons: { buildable_above_json: above } },
  { bundle: 'ads_merge', ...inGame, skeletons: { merge_projectile: projectile } },
  { bundle: 'ads_map2d', skeletons: { highlight: hint } },
  { bundle: 'timer', injectTo: ['game', 'windows'], skeletons: { timer_json: clock(1) } },
];
