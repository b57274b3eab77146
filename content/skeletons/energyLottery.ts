/*
 * Draws and moves the stage of a lottery: a podium with a ring of lamps, the pointer, the mark on
 * a sector, curtains and balloons, and also a wall of boxes with an axe. Lists such as `CONFETTI`,
 * `SPLINTERS` and `BALLOONS` are read twice, once to make the parts and once to move them, and the
 * index in the part's name ties the two together. Parts of a passing effect start hidden, and the
 * animation that needs them shows them. Where art is shifted against its part's `at`, the picture
 * stays in place and just the point it turns and grows about moves.
 */
import { sector } from '../drawings/energyLottery.ts';
import * as k from '../drawings/kit.ts';
import { popIn, poses, pulse, rise, show, spin, sway, visit } from './moves.ts';
import { type Moves, movement, type Part, type Rig, type SkeletonSet, softly } from './rig.ts';

/**
 * Makes the parts `name0`, `name1` and so on. The animations build the same names from the index,
 * so the prefix has to be the same in both places.
 */
const named = <T>(list: readonly T[], name: string, make: (item: T, index: number) => Part) =>
  Object.fromEntries(list.map((item, index): [string, Part] => [`${name}${index}`, make(item, index)]));

// ---- the stage: a ring of lamps on a podium

const LAMPS = 18;
/**
 * Midway between the two gold bands, at 280 and 329.
 */
const LAMP_RING = 304;

const onRing = (index: number, art: k.Art) => {
  // Index 0 is at the top and the count runs with the clock, 20 degrees for each lamp. Index 9 is
  // at the bottom.
  const angle = (index / LAMPS) * 2 * Math.PI;
  return k.at(Math.sin(angle) * LAMP_RING, -Math.cos(angle) * LAMP_RING, art);
};

/**
 * Holds the 18 unlit lamps, which never move. The lit ones are a separate part on top that turns
 * over them.
 */
const ring = [
  k.body(k.circle(0, 0, 338), 'berry', { line: 7, depth: 12 }),
  k.stroke(k.circle(0, 0, 329), 'gold', 9, 'line'),
  k.stroke(k.circle(0, 0, 329), 'gold', 6, 'base'),
  k.stroke(k.circle(0, 0, 280), 'gold', 12, 'line'),
  k.stroke(k.circle(0, 0, 280), 'gold', 8, 'base'),
  k.flat(k.circle(0, 0, 275), 'dusk', 'dark'),
  k.times(LAMPS, (index) => onRing(index, k.body(k.circle(0, 0, 13), 'honey', { line: 4 }))),
];

/** Every other one. They shine in turns. */
const lamps = k.times(LAMPS / 2, (index) =>
  onRing(2 * index, [
    k.glow(0, 0, 30, 'lemon', 0.95),
    k.body(k.circle(0, 0, 12), 'lemon', { line: 3 }),
    k.flat(k.circle(-2, -2, 6), 'milk', 'shine'),
  ]),
);

/** Bent towards the player. */
const step = (width: number, y: number, height: number, paint: k.Paint) => {
  const [left, right] = [-width * 0.6, width * 0.6];
  // The upper and the lower rim have the same bend, so the front is equally high everywhere. The
  // control points are 26 lower, which brings the middle of the curve down by 19.5.
  const front = k.path(
    `M${-width} ${y}C${left} ${y + 26} ${right} ${y + 26} ${width} ${y}V${y + height}C${right} ${y + height + 26} ${left} ${y + height + 26} ${-width} ${y + height}Z`,
  );
  const { light, base, dark } = k.tone(paint);
  return [
    k.gradient(
      front,
      [
        { at: 0, color: base },
        { at: 0.28, color: light },
        { at: 0.55, color: base },
        { at: 1, color: dark },
      ],
      8,
    ),
    k.stroke(front, paint, 6),
  ];
};
/**
 * Follows the same curve as the rim of `step`, with 0.6 of the width and a bend of 26. Change both
 * together, or the gold band leaves the step. The wider dark line goes first and outlines the
 * narrower one.
 */
const edge = (width: number, y: number) =>
  [9, 5].map((size, index) =>
    k.stroke(
      k.path(`M${-width} ${y}C${-width * 0.6} ${y + 26} ${width * 0.6} ${y + 26} ${width} ${y}`),
      'gold',
      size,
      index ? 'base' : 'line',
    ),
  );

/**
 * Built from the ground up: the upper step ends at 318 + 172 = 490 and so covers the top of the
 * lower one, which begins at 488.
 */
const podium = [
  k.shadow(0, 556, 350, 40, 0.5),
  step(334, 488, 46, 'plum'),
  edge(328, 494),
  step(292, 318, 172, 'berry'),
  edge(286, 326),
  [-1, 1].map((side) => [
    k.at(side * 206, 412, [k.glow(0, 0, 56, 'lemon', 0.35), k.goldStar(34)]),
    k.at(side * 254, 388, k.goldStar(13)),
    k.at(side * 252, 444, k.goldStar(13)),
  ]),
  edge(286, 478),
];

/**
 * Scattered by arithmetic, so the picture is the same each time. As 7 and 22 share no divisor, the
 * 22 angles are all different and spread evenly from -0.5 to 0.5. `far` runs from 0.75 to 1.15 and
 * `late` from 0 to 0.16.
 */
const CONFETTI = Array.from({ length: 22 }, (_, index) => ({
  paint: (['gold', 'coral', 'teal', 'violet', 'sky', 'pink'] as const)[index % 6]!,
  /** From straight up to both sides. */
  angle: ((index * 7) % 22) / 21 - 0.5,
  far: 0.75 + ((index * 5) % 9) / 20,
  late: (index % 5) * 0.04,
}));

/** Thrown up from behind the wheel, and whirled down. */
const whirl = CONFETTI.map(({ angle, far, late }, index): Moves => {
  // The highest point of the flight. An angle near 0 goes almost straight up, up to 330 times
  // `far`; the outermost fly wide and lower. Index 3 has angle 0.5 and `far` 1.05, which gives
  // about 526 to the side and 187 up.
  const [x, y] = [Math.sin(angle * 2.6) * 520 * far, -Math.cos(angle * 2) * 330 * far];
  const part = `confetti${index}`;
  // Neighbours in the list whirl in opposite directions.
  const turn = index % 2 ? 260 : -260;
  // The last pose, with opacity 0, comes at 1.86 at the latest, so a piece has faded before it is
  // hidden at 1.95. `scaleX` goes between 0.3 and 1, which looks like paper turning over.
  return [
    {
      part,
      pictures: [
        [0, null],
        [late, 'rest'],
        [1.95, null],
      ],
    },
    poses(
      part,
      [late, { scale: 0.4 }, 'out'],
      [0.5 + late, { x, y, turn, scaleX: 0.3 }],
      [0.85 + late, { x: x * 1.06, y: y + 70, turn: turn * 1.5, scaleX: 1 }],
      [1.2 + late, { x: x * 1.02, y: y + 190, turn: turn * 1.9, scaleX: 0.3, opacity: 1 }],
      [1.7 + late, { x: x * 1.1, y: y + 380, turn: turn * 2.6, opacity: 0 }],
    ),
  ];
});

/** The light goes on by one lamp each time. */
const chase =
  (part: string, every: number): ((duration: number) => Moves) =>
  (duration) =>
    poses(
      part,
      ...Array.from(
        { length: Math.round(duration / every) },
        (_, index) => [index * every, { turn: index * (360 / LAMPS) }, 'hold'] as const,
      ),
    );

/**
 * The lit lamps are 40 degrees apart and go on by 20. An even number of steps therefore ends in a
 * picture that joins the first one: `idle` takes 4 / 0.5 = 8 steps, `win` 2 / 0.1 = 20. The rays
 * turn by a whole number of their 18 steps for the same reason, one in `idle` and three in `win`.
 * Keep this in mind when changing a duration.
 */
const table: Rig = {
  size: [800, 800],
  parts: {
    rays: { art: [k.glow(0, 0, 230, 'lemon', 0.5), k.rays(250, 18, 'lemon', 0.5)], scale: 2, light: true },
    ...named(CONFETTI, 'confetti', ({ paint }) => ({
      at: [0, -120],
      art: k.body(k.rect(-11, -7, 22, 14, 3), paint, { line: 2 }),
      hidden: true,
    })),
    ring: { art: ring },
    lamps: { art: lamps },
    podium: { at: [0, 440], art: k.at(0, -440, podium) },
    glint: { at: [-240, -240], art: k.sparkle(44, 'cream'), hidden: true },
    glint2: { at: [262, -196], art: k.sparkle(34, 'cream'), hidden: true },
  },
  animations: {
    idle: softly(
      4,
      spin('rays', 1 / 18),
      pulse('rays', 0.04, { times: 2 }),
      chase('lamps', 0.5),
      rise('glint', { at: 0.6, length: 0.9, height: 20, turn: 50 }),
      rise('glint2', { at: 2.5, length: 0.9, height: 20, turn: -50 }),
    ),
    win: movement(
      2,
      spin('rays', 1 / 6),
      poses('rays', [0, { scale: 1 }, 'out'], [0.25, { scale: 1.3 }], [1.5, { scale: 1.15 }], [2, {}]),
      chase('lamps', 0.1),
      whirl,
      rise('glint', { at: 0.1, length: 0.7, height: 30, turn: 60 }),
      rise('glint2', { at: 0.3, length: 0.7, height: 30, turn: -60 }),
    ),
  },
};

// ---- what marks the sector

const pointer = k.poly(
  [
    [-34, -44],
    [34, -44],
    [38, -14],
    [0, 42],
    [-38, -14],
  ],
  [14, 14, 12, 5, 12],
);
/** The pegs of the wheel come from the left, as it turns with the clock. */
const arrow: Rig = {
  size: [120, 130],
  parts: {
    arrow: {
      at: [0, -44],
      art: k.at(0, 44, [
        k.at(4, 6, k.flat(pointer, 'dusk', 'base', 0.35)),
        k.body(pointer, 'gold', { line: 6, gloss: true }),
        k.body(k.circle(0, -16, 17), 'red', { line: 4, gloss: true }),
      ]),
    },
  },
  animations: {
    idle: softly(2, sway('arrow', { turn: 1.5 })),
    knock: movement(0.22, poses('arrow', [0, { turn: -17 }, 'out'], [0.12, { turn: 5 }], [0.22, {}])),
  },
};

const field = sector(0, 66, 252);
/**
 * The parts stand at -160, about midway between the radii 66 and 252, so the frame shrinks onto
 * the sector about the sector's own middle instead of the wheel's. In `win` the light flickers
 * between 0.9 and 0.1 and ends on 0.1, close to the 0.15 where `idle` takes over.
 */
const highlight: Rig = {
  size: [560, 560],
  parts: {
    light: {
      at: [0, -160],
      art: k.at(0, 160, k.flat(field, 'lemon', 'light', 0.8)),
      light: true,
    },
    frame: {
      at: [0, -160],
      art: k.at(0, 160, [k.stroke(field, 'honey', 15), k.stroke(field, 'lemon', 9, 'light')]),
    },
  },
  animations: {
    win: movement(
      0.6,
      poses(
        'light',
        ...[0, 0.1, 0.2, 0.3, 0.4, 0.6].map(
          (time, index) => [time, { opacity: index % 2 ? 0.1 : 0.9 }] as const,
        ),
      ),
      poses('frame', [0, { scale: 1.14, opacity: 0 }, 'out'], [0.2, { scale: 1, opacity: 1 }]),
    ),
    idle: softly(
      1.2,
      poses('light', [0, { opacity: 0.15 }], [0.6, { opacity: 0.45 }], [1.2, { opacity: 0.15 }]),
    ),
  },
};

// ---- curtains and balloons

const TIE = 250;
/**
 * Above the upper end of the rig, which is 1400 high. The drape spans 1170 from here to the knot
 * and is drawn 585 long.
 */
const TOP = -920;
const FOLDS = 6;

/** From above to the knot, and from there to the floor; the cloth is drawn at half its size. */
const cloth = (
  from: readonly [number, number],
  to: readonly [number, number],
  [top, bottom]: readonly [number, number],
  bow: number,
) => {
  // Part 0 is the outer edge and part 1 the inner one: halfway between -60 and 165 lies 52.5.
  const x = ([outer, inner]: readonly [number, number], part: number) => outer + (inner - outer) * part;
  const line = (part: number) => {
    const [a, b] = [x(from, part), x(to, part)];
    const height = bottom - top;
    // Leaves the top and reaches the bottom upright. `bow` says how far down the cloth keeps its
    // upper width before it gathers: 0.62 of 585 puts the first control point 363 below the top.
    return `C${k.num(a)} ${k.num(top + height * bow)} ${k.num(b)} ${k.num(bottom - height * 0.16)} ${k.num(b)} ${bottom}`;
  };
  // Down the curved inner edge, across the bottom and straight up the outer edge. That last line
  // is upright, so `from` and `to` need the same outer value, here -60.
  const whole = k.path(`M${x(from, 1)} ${top}${line(1)}L${x(to, 0)} ${bottom}V${top}Z`);
  /** Many thin layers make a soft fold. */
  const soft = (shift: number, plane: k.Plane, widths: readonly number[], opacity: number) =>
    k.times(FOLDS, (index) => {
      // The shift keeps shade and light apart: dark folds lie at 1/6, 2/6 and on to the inner
      // edge, light ones at 0.4/6, 1.4/6 and so on between them.
      const part = (index + shift) / FOLDS;
      const way = k.path(`M${x(from, part)} ${top}${line(part)}`);
      // The strokes share one line, so they add up in its middle and thin out to the sides. Six
      // layers of 0.13 cover about 0.57 there, while the outermost rim keeps 0.13.
      return widths.map((width) => k.stroke(way, 'red', width, plane, opacity));
    });
  // The folds are clipped to the cloth, as their wide strokes would reach over its edge. The gold
  // hem comes last and is not clipped, so it keeps its full width.
  return [
    k.flat(whole, k.mix('red', 'berry', 0.35)),
    k.clip(whole, soft(1, 'line', [24, 19, 15, 11, 7, 4], 0.13), soft(0.4, 'light', [17, 13, 9, 5], 0.17)),
    k.stroke(k.path(`M${x(from, 1)} ${top}${line(1)}`), 'gold', 9, 'line'),
    k.stroke(k.path(`M${x(from, 1)} ${top}${line(1)}`), 'gold', 6, 'base'),
  ];
};

/**
 * Hangs from its origin, so a sway swings it from the knot.
 */
const tassel = [
  k.tube(
    [
      [0, 0],
      [0, 40],
    ],
    'gold',
    8,
  ),
  k.body(k.circle(0, 46, 15), 'gold', { gloss: true }),
  k.body(
    k.poly(
      [
        [-13, 54],
        [13, 54],
        [22, 112],
        [-22, 112],
      ],
      5,
    ),
    'honey',
    {
      on: k.times(4, (index) => k.stroke(k.line([-12 + index * 8, 56], [-18 + index * 12, 112]), 'honey', 3)),
    },
  ),
];

/** Drawn aside and held by a rope; its outer edge stands at the edge of the screen. */
const curtain: Record<string, Part> = {
  drape: {
    at: [0, TOP],
    scale: 2,
    art: k.at(0, 0, cloth([-60, 165], [-60, 62], [0, (TIE - TOP) / 2], 0.62)),
  },
  skirt: { at: [0, TIE], scale: 2, art: cloth([-60, 62], [-60, 104], [0, 330], 0.3) },
  rope: {
    at: [0, TIE],
    art: [
      k.tube(
        [
          [-130, -34],
          [0, 18],
          [132, -6],
        ],
        'gold',
        30,
        5,
      ),
      k.times(9, (index) =>
        k.stroke(
          k.line([-96 + index * 26, -30 + index * 6], [-110 + index * 26, 12 + index * 4]),
          'honey',
          4,
          'dark',
          0.7,
        ),
      ),
    ],
  },
  tassel: { at: [118, TIE - 4], art: tassel },
};

/**
 * All parts of the curtain are hung on `side`, and a scale of -1 there mirrors the whole. The
 * parts are copied before `on` is added, so both curtains can share one source. In `open` the
 * cloth starts stretched wide, draws in a little too far and settles; rope and tassel appear as it
 * comes to rest.
 */
const drawn = (side: 1 | -1): Rig => ({
  size: [200, 1400],
  parts: {
    side: { scale: [side, 1] },
    ...Object.fromEntries(
      Object.entries(curtain).map(([name, part]): [string, Part] => [name, { ...part, on: 'side' }]),
    ),
  },
  animations: {
    open: movement(
      0.9,
      poses('drape', [0, { scaleX: 3.4 }, 'swing'], [0.6, { scaleX: 0.92 }], [0.9, {}]),
      poses('skirt', [0, { scaleX: 5 }, 'swing'], [0.66, { scaleX: 0.86 }], [0.9, {}]),
      popIn('rope', { at: 0.45, length: 0.3 }),
      popIn('tassel', { at: 0.55, length: 0.35 }),
    ),
    idle: softly(
      5,
      poses('drape', [0, {}], [2.5, { scaleX: 1.03 }], [5, {}]),
      poses('skirt', [0, {}], [2.2, { scaleX: 1.05 }], [5, {}]),
      sway('tassel', { turn: 6 }, { times: 2 }),
    ),
  },
});

/** Tied to the foot of the podium on both sides: where each has its own string, and how large it is. */
const KNOT = [318, 500] as const;
/**
 * The length at which a cord is drawn, before it is stretched to the length it needs.
 */
const CORD = 60;
/**
 * `x` and `y` are counted from the knot, and `x` grows outwards on either side. The second balloon
 * hangs at -318 - 140 = -458 and 500 - 290 = 210.
 */
const BALLOONS: readonly (readonly [side: 1 | -1, x: number, y: number, size: number, paint: k.ColorName])[] =
  [
    [-1, 0, -720, 260, 'gold'],
    [-1, 140, -290, 280, 'violet'],
    [-1, 90, -440, 270, 'sky'],
    [-1, 224, -380, 300, 'teal'],
    [-1, 130, -190, 240, 'coral'],
    [1, 0, -730, 260, 'violet'],
    [1, 150, -280, 280, 'teal'],
    [1, 96, -450, 280, 'coral'],
    [1, 230, -390, 290, 'gold'],
    [1, 140, -180, 240, 'sky'],
  ];

const balloons: Rig = {
  size: [1200, 900],
  parts: Object.fromEntries(
    BALLOONS.flatMap(([side, x, y, size, paint], index): [string, Part][] => {
      const name = `balloon${index}`;
      // The carrying part stands at the knot and has no art. Balloon and cord ride on it, so a
      // sway swings them together about the place where they are tied.
      const knot = [side * KNOT[0], KNOT[1]] as const;
      // Where the cord ends, counted from the knot. For the second balloon this is -140, -416: the
      // cord is about 439 long, so it is stretched 7.3 times and leans 18.6 degrees to the left.
      const top = [side * x, y - size * 0.45] as const;
      return [
        [name, { at: knot }],
        [`${name}Top`, { on: name, at: [knot[0] + side * x, knot[1] + y], art: k.balloon(size, paint) }],
        [
          `${name}Cord`,
          {
            on: name,
            at: knot,
            turn: (Math.atan2(top[0], -top[1]) * 180) / Math.PI,
            scale: [1, Math.hypot(...top) / CORD],
            art: k.stroke(k.line([0, 0], [0, -CORD]), 'cream', 3, 'dark'),
          },
        ],
      ];
    }),
  ),
  animations: {
    open: movement(
      1.6,
      BALLOONS.map((_, index) =>
        poses(
          `balloon${index}`,
          [0, { y: 900 }, 'hold'],
          [0.2 + (index % 4) * 0.12, { y: 900 }, 'out'],
          [1.1 + (index % 4) * 0.12, { y: -24 }],
          [1.6, {}],
        ),
      ),
    ),
    idle: softly(
      5,
      BALLOONS.map((_, index) => sway(`balloon${index}`, { turn: 3 + (index % 3) }, { late: index * 0.17 })),
    ),
  },
};

// ---- nine boxes and an axe, for games without a wheel

/** Where the rows of boxes stand on the wall, which is drawn at half its size. */
const SHELVES = [-26, 74, 174];
/**
 * The wall is scaled by 2, the glint is not: at -330, -360 it lies by the left lantern, drawn at
 * -166, -172. The shelves are 100 apart in the drawing and so 200 in the rig, which leaves room
 * for boxes of 150.
 */
const wall: Rig = {
  size: [1200, 1000],
  parts: {
    wall: {
      scale: 2,
      art: [
        k.body(k.rect(-212, -232, 424, 464, 30), 'wood', { line: 4, depth: 7 }),
        k.body(k.rect(-196, -216, 392, 432, 22), 'plum', { line: 3, depth: 5 }),
        k.clip(k.rect(-194, -214, 388, 428, 20), [
          k.at(0, 60, k.rays(330, 20, 'lilac', 0.3)),
          k.glow(0, 60, 210, 'pink', 0.5),
          // Each row of boxes stands on a shelf, in a light of its own.
          SHELVES.map((y) => [
            k.glow(0, y - 34, 190, 'lemon', 0.34, 44),
            k.flat(k.rect(-172, y + 7, 344, 12, 5), 'dusk', 'dark', 0.4),
            k.body(k.rect(-172, y, 344, 13, 5), 'wood', { line: 2.5, depth: 3 }),
          ]),
        ]),
        k.stroke(k.rect(-186, -206, 372, 412, 16), 'gold', 2.5, 'base', 0.8),
        [-1, 1].map((side) => [
          k.at(side * 166, -172, [k.glow(0, 12, 40, 'lemon', 0.8), k.lantern(30)]),
          k.at(side * 206, 212, [k.bush(58, 40), k.at(side * -14, -14, k.blossom(8, 'rose'))]),
        ]),
      ],
    },
    glint: { at: [-330, -360], art: k.sparkle(40, 'cream'), hidden: true },
  },
  animations: { animation: movement(3, rise('glint', { at: 0.8, length: 1, height: 20, turn: 50 })) },
};

/**
 * Degrees turned into radians. As `y` grows downwards, negative angles fly up: -60 ends at 65, -63
 * once the 50 for the fall is added.
 */
const SPLINTERS = [-150, -110, -60, -20, 30].map((angle) => (angle * Math.PI) / 180);
/**
 * `crash` and `close` are followed by a state that lasts, and `idle_crashed` and `idle_closed` set
 * the visibility again themselves, because at rest the crate is shown and light and shutter are
 * hidden. The shutter is last in the list, so it darkens whatever is below.
 */
const box: Rig = {
  size: [150, 150],
  parts: {
    light: { art: [k.glow(0, 0, 72, 'lemon', 0.9), k.rays(74, 12, 'lemon', 0.6)], hidden: true },
    crate: {
      art: [
        k.body(k.rect(-72, -72, 144, 144, 14), 'honey', {
          line: 5,
          depth: 8,
          on: k.at(0, 72, k.planks('honey', 144, 144, 36)),
        }),
        [-1, 1].map((side) =>
          k.body(k.rect(side * 58 - 11, -70, 22, 140, 6), 'copper', { line: 3.5, depth: 3 }),
        ),
        k.body(k.circle(0, 0, 38), 'berry', { line: 5 }),
        k.stroke(k.circle(0, 0, 30), 'gold', 4, 'base'),
        k.at(0, 0, k.bolt(26)),
      ],
    },
    ...named(SPLINTERS, 'splinter', (_, index) => ({
      art: k.body(k.rect(-24, -7, 48, 14, 4), 'honey', { line: 3 }),
      turn: index * 40,
      hidden: true,
    })),
    shutter: { art: k.flat(k.rect(-74, -74, 148, 148, 15), 'dusk', 'dark', 0.6), hidden: true },
  },
  skins: { lottery: {} },
  animations: {
    idle: softly(3, pulse('crate', 0.02)),
    crash: movement(
      0.7,
      show('crate', [0, null]),
      show('light', [0, 'rest']),
      popIn('light', { length: 0.35 }),
      SPLINTERS.map((angle, index) => [
        visit(`splinter${index}`, 0, 0.65),
        poses(
          `splinter${index}`,
          [0, {}, 'out'],
          [0.65, { x: Math.cos(angle) * 130, y: Math.sin(angle) * 130 + 50, turn: 300, opacity: 0 }],
        ),
      ]),
    ),
    idle_crashed: movement(6, show('crate', [0, null]), show('light', [0, 'rest']), spin('light', 1 / 6)),
    close: movement(0.4, show('shutter', [0, 'rest']), poses('shutter', [0, { opacity: 0 }], [0.4, {}])),
    idle_closed: movement(1, show('shutter', [0, 'rest'])),
  },
};

/**
 * The throw is split in two: `axe_crash1` draws back to a turn of 50, and `axe_crash2` starts from
 * that turn and whirls to -680, just over two full turns the other way.
 */
const thrown: Rig = {
  size: [220, 220],
  parts: { axe: { at: [0, 30], art: k.at(0, 60, k.axe(170)), turn: 20 } },
  animations: {
    axe_emergence: movement(0.5, popIn('axe', { length: 0.5 })),
    axe_idle: softly(2, sway('axe', { turn: 5 })),
    axe_crash1: movement(0.35, poses('axe', [0, {}, 'out'], [0.35, { turn: 50, x: 24 }])),
    axe_crash2: movement(0.5667, poses('axe', [0, { turn: 50 }, 'linear'], [0.5667, { turn: -680 }])),
  },
};

/**
 * Both curtains come from `drawn`, where the sign alone decides the side.
 */
export const sets: SkeletonSet[] = [
  {
    bundle: 'energylottery',
    skeletons: {
      lottery_table_json: table,
      lottery_arrow_json: arrow,
      lottery_wheel_highlight_json: highlight,
      lottery_balloons_json: balloons,
      lottery_curtain_left_json: drawn(1),
      lottery_curtain_right_json: drawn(-1),
      energy_lottery_json: wall,
      energy_lottery_icon_json: box,
      energy_lottery_axe_json: thrown,
    },
  },
];
