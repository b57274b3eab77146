/*
 * Builds the animated decorations, one rig for each, and turns the table `rigs` into bundles at
 * the end. A rig lists its parts from back to front, and its animations address those parts by
 * name. Parts set `on` another part follow its moves, while their `at` is still counted from the
 * middle of the rig. Water and foam stay off the floating bodies, so the surface keeps level while
 * the body rocks. Some rigs have a second movement, `smile`, beside their steady one.
 */
import * as k from '../drawings/kit.ts';
import { blink, breathe, type Frame, float, hop, poses, pulse, sway, swing } from './moves.ts';
import { type Moves, movement, type Part, type Rig, type SkeletonSet, softly } from './rig.ts';

const { at, lap, surf } = k;

/** Rings that widen on the water and fade, one after another. */
const ring = (r: number) => k.stroke(k.ellipse(0, 0, r, r * 0.42), 'ice', 4, 'light', 0.8);
/**
 * The larger the rings get, the fainter they are: opacity falls from 0.95 to 0.25 as the scale
 * goes from 0.86 to 1.12. It works on a part with a single ring as well as on a whole patch of
 * surf.
 */
const widen = (part: string, late = 0): Moves => [
  swing(part, { scale: 0.86, opacity: 0.95 }, { scale: 1.12, opacity: 0.25 }, { late }),
];

/** A light that turns: seen from the side it grows narrow, passes by and widens again. */
const beam = k.gradient(
  k.poly(
    [
      [0, -7],
      [230, -52],
      [230, 52],
      [0, 7],
    ],
    [0, 40, 40, 0],
  ),
  [
    { at: 0, color: k.palette.lemon.light, opacity: 0.75 },
    { at: 1, color: k.palette.lemon.base, opacity: 0 },
  ],
  0,
);

/**
 * Both beams start at the middle of the lamp: it stands at -114 and is 24 high, so its middle is
 * at -126. The beam is drawn from x 0 outwards, so `scaleX` shortens it towards the lamp; at 0.05
 * its 230 become 11.5. The left one is the same drawing turned by 180, and `late` keeps it out of
 * step with the right one.
 */
const lighthouse: Rig = {
  size: [300, 330],
  parts: {
    rock: {
      art: [
        surf(0, 62, 92),
        at(-36, 56, k.crag(60, 50, 'slate', -0.2)),
        at(44, 60, k.crag(62, 44, 'slate', 0.2)),
        at(2, 66, k.stone(112, 62, 'slate')),
        lap(2, 66, 58, 12),
        lap(-44, 58, 26, 8),
        lap(54, 62, 28, 8),
      ],
    },
    tower: {
      art: at(0, 26, [
        k.cylinder(34, 124, 'milk', {
          top: 23,
          on: [34, 92].map((y) => k.flat(k.rect(-50, -y - 18, 100, 26), 'red')),
        }),
        at(-6, 18, k.door(24, 38, 'timber', 'stone')),
        at(-4, -62, k.window(14, 20)),
        at(0, -124, k.cylinder(30, 7, 'slate', { line: 3 })),
      ]),
    },
    lamp: { at: [0, -114], art: k.cylinder(15, 24, 'lemon', { line: 3 }) },
    light: { at: [0, -126], art: k.glow(0, 0, 64, 'lemon', 0.9), light: true },
    right: { at: [0, -126], art: beam, light: true },
    left: { at: [0, -126], turn: 180, art: beam, light: true },
    roof: {
      at: [0, -138],
      art: [k.cone(21, 30, 'red'), at(0, -30, k.body(k.circle(0, -2, 4), 'gold', { line: 2.4 }))],
    },
  },
  animations: {
    animation: movement(
      6,
      pulse('light', 0.2, { times: 2 }),
      swing('right', { scaleX: 1, opacity: 0.85 }, { scaleX: 0.05, opacity: 0.1 }, { times: 1 }),
      swing('left', { scaleX: 1, opacity: 0.85 }, { scaleX: 0.05, opacity: 0.1 }, { times: 1, late: 0.5 }),
    ),
  },
};

/**
 * The two pictures that `blink` switches between. Each measure is a share of `r`, so the highlight
 * stays inside the eye at both sizes in use, 6.5 and 3.6, and the closed line is as wide as the
 * open eye.
 */
const eye = (r: number) => ({
  open: [k.flat(k.circle(0, 0, r), 'ink', 'line'), k.flat(k.circle(-r * 0.3, -r * 0.35, r * 0.36), 'milk')],
  closed: k.stroke(
    k.curve([
      [-r, 0],
      [0, r * 0.6],
      [r, 0],
    ]),
    'ink',
    3,
  ),
});

/**
 * Its notch lies near the origin, so placing it at 12, -36 sets it on the upper end of the tail,
 * which stops at 10, -34.
 */
const tailFin = k.body(
  k.path('M0 4 C-6 -14 -34 -34 -46 -30 C-42 -14 -20 2 -6 12 L6 12 C20 2 42 -14 46 -30 C34 -34 6 -14 0 4 Z'),
  'sea',
);

/**
 * The spray belongs to `smile`. The steady movement has to hold it at opacity 0, since at rest it
 * would stand there in full view. In `smile` it stays unseen until 0.3, shoots up, and has faded
 * by 2.1. The foam comes last so that it covers the lower edge of the body.
 */
const whale: Rig = {
  size: [280, 230],
  parts: {
    water: { at: [0, 34], art: surf(0, 0, 96, 30) },
    tail: {
      at: [92, 20],
      art: [
        k.tube(
          [
            [0, 14],
            [4, -18],
            [10, -34],
          ],
          'sea',
          22,
        ),
        at(12, -36, tailFin),
      ],
    },
    spray: {
      at: [-32, -42],
      art: [
        [-26, 26].map((side) =>
          k.tube(
            [
              [0, 0],
              [side * 0.3, -34],
              [side, -44],
              [side * 1.5, -30],
            ],
            'ice',
            9,
            2.4,
          ),
        ),
        [
          [-44, -20],
          [42, -18],
          [0, -56],
        ].map(([x, y]) => at(x!, y!, k.waterDrop(6, 'sky'))),
      ],
    },
    body: {
      at: [0, 34],
      art: [
        k.body(
          k.path('M-104 4 C-106 -46 -66 -78 -18 -78 C36 -78 74 -44 88 2 C60 16 -78 18 -104 4 Z'),
          'sea',
          {
            gloss: true,
            on: [
              k.flat(k.path('M-120 0 C-80 -20 -30 -16 10 12 L-100 40 Z'), 'ice', 'light'),
              [-84, -66, -48].map((x) =>
                k.stroke(
                  k.curve([
                    [x, 12],
                    [x + 6, -4],
                  ]),
                  'sky',
                  3,
                  'dark',
                  0.7,
                ),
              ),
            ],
          },
        ),
        k.flat(k.ellipse(-32, -74, 8, 3), 'sea', 'line', 0.8),
      ],
    },
    eye: { on: 'body', at: [-62, 8], art: eye(6.5) },
    cheek: { on: 'body', at: [-50, 20], art: k.flat(k.ellipse(0, 0, 8, 5), 'rose', 'base', 0.6) },
    foam: { at: [0, 34], art: lap(-8, 2, 98, 15) },
  },
  animations: {
    animation: softly(
      5,
      sway('body', { turn: 1.4 }),
      float('body', 4, { times: 2 }),
      sway('tail', { turn: 7 }, { times: 2, late: 0.2 }),
      blink('eye', 2.2),
      widen('water'),
      poses('spray', [0, { opacity: 0 }]),
    ),
    smile: softly(
      2.4,
      sway('body', { turn: 2 }),
      sway('tail', { turn: 12 }, { times: 2 }),
      poses(
        'spray',
        [0, { scale: 0.2, opacity: 0 }, 'hold'],
        [0.3, { scale: 0.2, opacity: 1 }, 'out'],
        [0.7, { scale: 1.1, opacity: 1 }],
        [1.6, { scale: 1, opacity: 1 }, 'in'],
        [2.1, { scaleX: 1.2, scaleY: 0.5, scale: 1, opacity: 0 }],
      ),
      blink('eye', 0.5, 0.62, 0.74, 0.86, 0.98, 1.1, 1.22, 1.34),
    ),
  },
};

/**
 * The base of the paddle stays at the origin, so a sway of the part turns it about its joint. The
 * callers add their own rotation to the 76 degrees: the near front paddle rests at 76 + 34 = 110,
 * the far front one at 76 - 30 = 46.
 */
const paddle = (side: 1 | -1, length: number) =>
  at(0, 0, k.body(k.petal(length, length * 0.46, 0.6), 'moss', { line: 3 }), { rotate: side * 76 });

/**
 * The far paddles come before the shell and the near ones after it, which puts the body between
 * them. The back paddles start later than the front ones, so a stroke seems to run along the body.
 * In `smile` the front paddles alone row, while the head stays raised from 0.3 to 1.1.
 */
const turtle: Rig = {
  size: [190, 130],
  parts: {
    water: { at: [0, 8], art: surf(0, 0, 66, 26) },
    farBack: { at: [-30, -6], art: at(0, 0, paddle(-1, 30), { rotate: 16 }) },
    farFront: { at: [30, -8], art: at(0, 0, paddle(1, 42), { rotate: -30 }) },
    head: {
      at: [50, 2],
      art: [
        k.body(k.ellipse(20, -8, 19, 15), 'moss', { line: 3 }),
        k.flat(k.ellipse(28, -3, 4.5, 3), 'rose', 'base', 0.7),
        k.stroke(
          k.curve([
            [26, -1],
            [31, 1],
            [36, -3],
          ]),
          'moss',
          2.4,
        ),
      ],
    },
    eye: { on: 'head', at: [74, -11], art: eye(3.6) },
    shell: {
      at: [0, 6],
      art: k.body(k.path('M-56 6 C-56 -30 -28 -46 2 -46 C34 -46 58 -26 58 6 C36 20 -36 20 -56 6 Z'), 'leaf', {
        gloss: true,
        on: [
          [
            [-30, -10],
            [2, -18],
            [34, -8],
            [-12, 8],
            [20, 8],
          ].map(([x, y]) =>
            k.body(k.poly(k.around(6, x!, y!, 15, 11), 3), k.mix('moss', 'straw', 0.4), { line: 2.4 }),
          ),
        ],
      }),
    },
    nearBack: { at: [-34, 14], art: at(0, 0, paddle(-1, 34), { rotate: -30 }) },
    nearFront: { at: [34, 14], art: at(0, 0, paddle(1, 50), { rotate: 34 }) },
  },
  animations: {
    animation: softly(
      3.2,
      float('shell', 3),
      sway('head', { turn: 3, x: 2 }),
      sway('nearFront', { turn: 20 }),
      sway('farFront', { turn: 16 }, { late: 0.08 }),
      sway('nearBack', { turn: 12 }, { late: 0.4 }),
      sway('farBack', { turn: 10 }, { late: 0.45 }),
      blink('eye', 1.7),
      widen('water'),
    ),
    smile: softly(
      1.6,
      poses('head', [0, {}], [0.3, { turn: -16, x: 4 }], [1.1, { turn: -16, x: 4 }], [1.6, {}]),
      sway('nearFront', { turn: 30 }, { times: 2 }),
      sway('farFront', { turn: 24 }, { times: 2 }),
      blink('eye', 0.4, 0.52, 0.64, 0.76, 0.88, 1),
    ),
  },
};

/**
 * The glow rides on the buoy and tilts with it. Its height is the middle of the lantern: 36 - 64 -
 * 9 = -37. It goes out three times in 3.6 seconds, so one flash takes 1.2.
 */
const buoy: Rig = {
  size: [120, 170],
  parts: {
    water: { at: [0, 40], art: surf(0, 0, 40) },
    ring: { at: [0, 42], art: ring(50) },
    buoy: {
      at: [0, 36],
      art: [
        k.body(k.ellipse(0, 0, 34, 19), 'red'),
        at(0, -6, k.cylinder(25, 40, 'milk', { top: 13, on: k.flat(k.rect(-40, -30, 80, 16), 'red') })),
        k.tube(
          [
            [0, -48],
            [0, -64],
          ],
          'iron',
          5,
        ),
        at(0, -64, k.body(k.rect(-8, -18, 16, 18, 5), 'lemon', { line: 3 })),
      ],
    },
    light: { on: 'buoy', at: [0, -37], art: k.glow(0, 0, 36, 'lemon', 0.95), light: true },
    foam: { at: [0, 40], art: lap(0, 0, 35, 13) },
  },
  animations: {
    animation: movement(
      3.6,
      sway('buoy', { turn: 6, y: 2 }),
      widen('ring'),
      swing('light', { opacity: 1, scale: 1 }, { opacity: 0, scale: 0.5 }, { times: 3 }),
    ),
  },
};

/**
 * Drawn level, with the nose to the right and the origin near the middle of the body. `leap`
 * counts on this: a negative turn points the nose up out of the water, a positive one down into
 * it.
 */
const dolphin = [
  k.body(k.path('M6 -20 C0 -38 -10 -44 -20 -44 C-16 -34 -16 -26 -18 -18 Z'), 'sky', { line: 3 }),
  k.body(
    k.path(
      'M66 6 C58 -6 50 -16 34 -20 C6 -28 -34 -20 -56 8 C-64 6 -74 8 -80 16 C-70 16 -64 18 -60 22 C-62 28 -64 34 -60 40 C-52 36 -48 28 -46 20 C-20 10 14 10 40 12 C50 12 60 11 66 6 Z',
    ),
    'sky',
    {
      gloss: true,
      on: k.flat(k.path('M70 8 C50 0 20 2 -10 12 L40 30 Z'), 'milk'),
    },
  ),
  k.body(k.path('M10 8 C10 20 2 28 -8 30 C-8 20 -6 12 -2 6 Z'), 'sky', { line: 3 }),
  k.flat(k.circle(40, -5, 3.4), 'ink', 'line'),
];

/**
 * The rotation grows with the distance from the middle, from -31.2 to 31.2 degrees, so the drops
 * fan outwards. Long and short ones take turns, 22 and 32.
 */
const splash = [
  [-24, -10, 8, 24].map((x, index) =>
    at(x, 0, k.body(k.petal(22 + (index % 2) * 10, 11), 'ice', { line: 2 }), { rotate: x * 1.3 }),
  ),
  ring(30),
];

/** Out of the water, along an arc and back in. */
function leap(
  name: string,
  start: number,
  x: number,
  y: number,
): { parts: Record<string, Part>; moves: Moves } {
  // Seconds from leaving the water to being under it again.
  const length = 1.3;
  // Turns a share of the leap into a key at its time. The top of the arc at 0.5 falls on 0.4 +
  // 0.65 = 1.05 for the first dolphin. The pair is spread by the callers, so that an easing can
  // follow it.
  const shown = (time: number, pose: object) => [start + time * length, pose] as const;
  // One splash that is unseen until `time`, bursts, then sinks flat within 0.6 seconds. `time`
  // must be above 0, as the key before it stands at 0.
  const wet = (part: string, time: number) =>
    poses(
      part,
      [0, { opacity: 0, scale: 0.4 }, 'hold'],
      [time, { opacity: 0.95, scale: 0.4 }, 'out'],
      [time + 0.25, { opacity: 0.95, scale: 1.1 }, 'in'],
      [time + 0.6, { opacity: 0, scaleX: 1.4, scaleY: 0.5 }],
    );
  // The names of the parts grow from `name`, so two leaps in one rig need different names, or the
  // later parts replace the earlier ones. The splashes lie close to where the dolphin comes out
  // and goes in, 74 to either side of the arc's middle. The second one starts at 0.86 of the leap,
  // just before the dolphin begins to fade.
  return {
    parts: {
      [name]: { at: [x, y], art: dolphin },
      [`${name}Out`]: { at: [x - 66, y + 36], art: splash },
      [`${name}In`]: { at: [x + 72, y + 36], art: splash },
    },
    moves: [
      poses(
        name,
        [0, { opacity: 0 }, 'hold'],
        [start, { opacity: 0, x: -74, y: 40, turn: -58, scale: 0.7 }, 'out'],
        [...shown(0.12, { opacity: 1, x: -62, y: 18, turn: -48, scale: 0.9 }), 'out'],
        [...shown(0.5, { opacity: 1, x: 0, y: -34, turn: 0, scale: 1 }), 'in'],
        [...shown(0.88, { opacity: 1, x: 62, y: 18, turn: 48, scale: 0.9 }), 'in'],
        [...shown(1, { opacity: 0, x: 74, y: 40, turn: 58, scale: 0.7 }), 'hold'],
      ),
      wet(`${name}Out`, start),
      wet(`${name}In`, start + length * 0.86),
    ],
  };
}

/**
 * The second dolphin starts at 1.1, while the first is in the air until 1.7, so they overlap.
 */
const leaps = [leap('first', 0.4, -10, 0), leap('second', 1.1, 26, 34)];
/**
 * The last splash is over at about 2.8 seconds. The rest of the six is a pause with calm water.
 */
const dolphins: Rig = {
  size: [300, 190],
  parts: {
    water: { at: [4, 48], art: k.flat(k.cloud(0, 0, 96, 24, 10, 0.3), 'mint', 'light', 0.16) },
    ...leaps[0]!.parts,
    ...leaps[1]!.parts,
  },
  animations: {
    animation: movement(
      6,
      leaps.map(({ moves }) => moves),
    ),
  },
};

/**
 * The shoulder is near the origin and the tip at 52, so turning or flipping the wing keeps it
 * fixed to the body.
 */
const wing = k.body(k.path('M0 4 C6 -10 24 -20 52 -14 C42 -8 30 2 4 10 Z'), 'milk', {
  line: 2.6,
  on: k.flat(k.path('M36 -24 L60 -24 L60 0 L34 -4 Z'), 'slate', 'base', 0.8),
});
/**
 * The part called `name` has no art. It carries the two wings and the body, so one scale and one
 * glide move the whole bird. The near wing is flipped and points the other way.
 */
const gull = (name: string, x: number, y: number, scale: number): Record<string, Part> => ({
  [name]: { at: [x, y], scale },
  [`${name}Far`]: { on: name, at: [x + 4, y - 2], art: at(0, 0, wing, { rotate: -30 }) },
  [`${name}Body`]: {
    on: name,
    at: [x, y],
    art: [
      k.body(k.path('M-26 2 C-14 -9 10 -11 22 -5 L32 -1 L22 3 C10 10 -12 9 -26 2 Z'), 'milk', { line: 2.6 }),
      k.flat(
        k.poly(
          [
            [24, -5],
            [35, -1],
            [24, 2],
          ],
          1,
        ),
        'honey',
      ),
      k.flat(k.circle(17, -3, 1.8), 'ink'),
    ],
  },
  [`${name}Near`]: { on: name, at: [x - 2, y], art: at(0, 0, wing, { flip: true }) },
});
/**
 * The bird dips twice while it goes over and back once. The wings turn in opposite directions
 * because one is mirrored; that way they rise and fall together. Eight beats in a movement of
 * eight seconds make one a second.
 */
const glide = (name: string, late: number): Moves => [
  sway(name, { x: 36, turn: 4 }, { late }),
  sway(name, { y: 12 }, { times: 2, late }),
  swing(`${name}Near`, { turn: -14, scaleY: 1 }, { turn: 20, scaleY: 0.7 }, { times: 8, late }),
  swing(`${name}Far`, { turn: 14, scaleY: 1 }, { turn: -20, scaleY: 0.7 }, { times: 8, late }),
];
const seabirds: Rig = {
  size: [320, 200],
  parts: { ...gull('first', -70, 10, 0.9), ...gull('second', 14, -46, 1), ...gull('third', 84, 24, 0.75) },
  animations: {
    animation: movement(8, glide('first', 0), glide('second', 0.13), glide('third', 0.3)),
  },
};

/** Falls from the raised ground at the upper left of its cell into the water. */
const FALL: k.Point[] = [
  [-70, -16],
  [-16, -47],
  [-8, 30],
  [-60, 60],
];
const streaks = [0, 1, 2, 3, 4];
/** Falls over and over, three times in the movement, from another height than its neighbours. */
function falling(part: string, phase: number): Moves {
  // Three falls of 0.6 seconds fill the 1.8 seconds of the waterfall's movement. Change one of
  // these numbers and the others have to follow, or the streaks jump when it starts over.
  const time = 0.6;
  // A share of the fall as a distance: 0 is the upper edge, 1 is 62 below it.
  const down = (share: number) => ({ y: share * 62 });
  // With phase 0.4 a streak starts at 24.8, reaches the bottom at 0.36, 0.96 and 1.56, and is at
  // 24.8 again at 1.8. The start and the end agree, so the repeat does not show. The phase must
  // stay below 1, or the first fall would end at time 0.
  return poses(
    part,
    [0, down(phase), 'linear'],
    ...[1, 2, 3].flatMap((round): Frame[] => {
      // The first fall is shortened by the part already done at the start.
      const end = (round - phase) * time;
      // Phase 0 reaches the bottom exactly at the end of the movement. The start of the next round
      // does the jump to the top, so no further key is set. Otherwise a hold of a thousandth of a
      // second keeps the streak from gliding back up.
      return phase === 0 && round === 3
        ? [[end, down(1)]]
        : [
            [end - 0.001, down(1), 'hold'],
            [end, down(0), 'linear'],
          ];
    }),
    ...(phase === 0 ? [] : [[3 * time, down(phase)] as Frame]),
  );
}

/**
 * The streaks start along the upper edge of the sheet: 11 to the right and 6.4 up for each, about
 * the slope from -70, -16 to -16, -47. Their phases come out as 0, 0.4, 0.8, 0.2 and 0.6, so
 * neighbours are never level. Stones and foam are drawn over them and hide where they begin and
 * end.
 */
const waterfall: Rig = {
  size: [190, 190],
  parts: {
    pool: { at: [-24, 46], art: k.flat(k.cloud(0, 0, 46, 17, 9, 0.3), 'sky', 'light', 0.6) },
    ring: { at: [-18, 48], art: ring(34) },
    sheet: {
      art: [
        k.body(k.poly(FALL, 9), 'sky', { line: 0, depth: 5 }),
        k.stroke(k.line([-70, -16], [-16, -47]), 'milk', 6, 'shine', 0.9),
      ],
    },
    ...Object.fromEntries(
      streaks.map((index): [string, Part] => [
        `streak${index}`,
        {
          at: [-61 + index * 11, -14 - index * 6.4],
          art: k.stroke(k.line([0, 0], [1, 13]), 'milk', 5, 'shine', 0.9),
        },
      ]),
    ),
    stones: { art: [at(-74, 6, k.stone(28, 20)), at(-6, -30, k.stone(24, 18))] },
    foam: {
      at: [-34, 48],
      art: [
        k.flat(k.cloud(0, 0, 34, 10, 9), 'milk', 'shine', 0.9),
        k.flat(k.cloud(16, -9, 16, 7, 7), 'milk', 'shine', 0.9),
      ],
    },
  },
  animations: {
    animation: movement(
      1.8,
      pulse('foam', 0.1, { times: 2 }),
      widen('ring'),
      streaks.map((index) => falling(`streak${index}`, ((index * 2) % 5) / 5)),
    ),
  },
};

/**
 * The ground is a part of its own and stays still while the snowman hops. The second hop starts at
 * 0.7, halfway through, and is lower, 14 after 24, like a bounce that dies down.
 */
const snowman: Rig = {
  size: [150, 250],
  parts: {
    ground: { art: [k.shadow(4, 4, 54), k.body(k.cloud(0, 2, 50, 12, 9), 'milk', { line: 2.6 })] },
    snowman: { at: [0, 0], art: k.snowman(112) },
  },
  animations: {
    animation: softly(3, breathe('snowman', 0.015), sway('snowman', { turn: 1 })),
    smile: softly(1.4, hop('snowman', { height: 24 }), hop('snowman', { at: 0.7, height: 14 })),
  },
};

/**
 * The light has the colour of the cap and hangs at 0.7 of the mushroom's height: for size 78 at y
 * -2 that is -56.6. It rides on the mushroom, so it follows the breathing.
 */
const glowing = (
  name: string,
  x: number,
  y: number,
  size: number,
  cap: k.ColorName,
): Record<string, Part> => ({
  [name]: { at: [x, y], art: k.mushroom(size, cap, 'lemon') },
  [`${name}Light`]: {
    on: name,
    at: [x, y - size * 0.7],
    art: k.glow(0, 0, size * 0.9, cap, 0.7),
    light: true,
  },
});
/**
 * The names given to `glowing` are listed again in the animation and have to match. A mushroom and
 * its light share one delay, so they swell together, each pair later than the one before.
 */
const glowcaps: Rig = {
  size: [190, 240],
  parts: {
    ground: { art: k.shadow(0, 4, 58) },
    ...glowing('left', -34, -2, 78, 'teal'),
    ...glowing('right', 26, 2, 104, 'violet'),
    ...glowing('front', -4, 12, 44, 'pink'),
  },
  animations: {
    animation: movement(
      4,
      ['left', 'right', 'front'].map((name, index) => [
        breathe(name, 0.02, { late: index * 0.3 }),
        swing(
          `${name}Light`,
          { opacity: 0.35, scale: 0.9 },
          { opacity: 1, scale: 1.15 },
          { late: index * 0.3 },
        ),
      ]),
    ),
  },
};

/**
 * The key is more than a label: it becomes part of the names of the bundle and the skeleton below.
 */
const rigs: Record<string, Rig> = {
  lighthouse,
  whale,
  turtle,
  buoy,
  dolphins,
  seabirds,
  waterfall,
  snowman,
  glowcaps,
};

/**
 * The bundle and its skeleton get the same name, such as `decorator_whale`, and each bundle holds
 * one rig.
 */
export const sets: SkeletonSet[] = Object.entries(rigs).map(([code, rig]) => ({
  bundle: `decorator_${code}`,
  injectTo: ['tiles'],
  skeletons: { [`decorator_${code}`]: rig },
}));
