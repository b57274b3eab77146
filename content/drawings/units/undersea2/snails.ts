/*
 * Builds racing snails, from an egg with a flag to a champion on a podium, and a track where three
 * of them compete. Most drawings call `racer`, which sets body, shell and costume together, lifts
 * the snail off the ground if asked and scales the whole at the end. Vehicles come either through
 * `under` and `behind`, which share that scale and lie behind the snail, or as separate parts
 * after `racer`, which stay unscaled and hide its lower body. Small helpers supply wheels,
 * scarves, numbers and lines of wind. `sets` puts the single snails in one family and the track in
 * another.
 */
import * as k from '../../kit.ts';
import { anemone, brass, bubbles, kelp } from '../undersea/parts.ts';

const { at, body, flat, iso, path, shadow, stroke, tube, unit } = k;

const slug = k.mix('lemon', 'lime', 0.35);

/**
 * Coordinates in these options are multiplied by `scale`, and so is `lift`. Giving a `hat` also
 * makes `racer` draw the eyes a second time, because the hat is laid over the body and would cover
 * them.
 */
interface RacerOptions {
  /** How large it is drawn. */
  scale?: number;
  shell?: k.Paint;
  whorl?: k.Paint;
  /**
   * The champion alone changes this, to gold; the others keep the default.
   */
  skin?: k.Paint;
  /** On its head; (0, 0) is the middle of it. */
  hat?: k.Art;
  /** Around the neck. */
  neck?: k.Art;
  /** On top of the shell, from its middle. */
  on?: k.Art;
  /**
   * Drawn before everything else and not raised by `lift`, so masts and rockets need coordinates
   * that already allow for the lifted snail. The snail then covers the near ends.
   */
  behind?: k.Art;
  /**
   * Comes between `behind` and the snail and stays on the ground too. `lift` should match its
   * height, or the snail floats above its board or sinks into it.
   */
  under?: k.Art;
  /** How far it is lifted from the ground. */
  lift?: number;
}
/** Its eyes once more, before whatever it wears. */
const gaze = [
  [40, -82],
  [64, -86],
].map(([x, y]) => [
  body(k.circle(x!, y!, 11), 'milk', { line: 3 }),
  flat(k.circle(x! + 3, y! + 1, 5.5), 'ink', 'line'),
  flat(k.circle(x! + 1, y! - 2, 2), 'milk', 'shine'),
]);
/** Creeps to the right as fast as it can; about 150 long. */
const racer = ({
  scale = 1,
  shell = 'sea',
  whorl = 'sky',
  skin = slug,
  hat,
  neck,
  on,
  behind,
  under,
  lift = 0,
}: RacerOptions = {}) =>
  at(
    0,
    0,
    [
      behind,
      under,
      at(0, -lift, [
        k.snailBody(skin),
        at(-10, -42, [k.snailShell(41, shell, whorl), on]),
        neck && at(40, -26, neck),
        hat && [at(50, -54, hat), gaze],
      ]),
    ],
    { scale },
  );
/** Lines behind something fast. */
const wind = (x: number, y: number) =>
  [
    [0, 26],
    [14, 38],
    [28, 22],
  ].map(([dy, w]) => stroke(k.line([x, y + dy!], [x - w!, y + dy!]), 'milk', 4.4, 'base', 0.85));
/**
 * Raising each wheel by its radius makes it touch the ground at y = 0. Turning parts need names
 * that differ within a drawing, so the places [-56, 62] give `wheel` and `wheel2`; a second call
 * in the same drawing would repeat them.
 */
const wheels = (places: number[], r: number, paint: k.Paint = 'ink') =>
  places.map((x, index) =>
    at(
      x,
      -r,
      k.turning(index ? `wheel${index + 1}` : 'wheel', [
        body(k.circle(0, 0, r), paint),
        body(k.circle(0, 0, r * 0.5), 'silver', { line: 2.6 }),
      ]),
    ),
  );
/**
 * A start number around its own origin, to be put on a shell through `on` or moved with `at`. The
 * name does not clash with the type `number`, since TypeScript keeps types and values apart.
 */
const number = (digit: string, paint: k.Paint = 'red') => [
  body(k.circle(0, 0, 14), 'milk', { line: 3 }),
  k.letters(digit, 15, paint, { line: 0 }),
];

/**
 * The flag's six ink marks fill three columns and two rows: index 4 is column 1, row 1, at (10,
 * -18). Marks 4 wide on a step of 8 leave milk between them.
 */
const egg = unit(
  shadow(3, 3, 40, 17),
  body(k.ellipse(0, -26, 25, 30), 'sky', {
    gloss: true,
    on: [
      stroke(path('M-30 -20C-10 -8 10 -8 30 -20'), 'sea', 8, 'base'),
      stroke(path('M-30 -38C-10 -26 10 -26 30 -38'), 'sea', 8, 'base'),
    ],
  }),
  at(22, -8, [
    tube(
      [
        [0, 4],
        [0, -26],
      ],
      'wood',
      4,
      2.4,
    ),
    body(
      k.poly(
        [
          [2, -26],
          [26, -24],
          [24, -10],
          [2, -12],
        ],
        1,
      ),
      'milk',
      {
        line: 2.6,
        on: k.times(6, (index) =>
          flat(k.rect(2 + (index % 3) * 8, -26 + Math.floor(index / 3) * 8, 4, 8), 'ink'),
        ),
      },
    ),
  ]),
);
/**
 * Put together without `racer`, because its shell is smaller in proportion: 28 against the usual
 * 41, before the scale of 0.62 shrinks body and shell together.
 */
const baby = unit(
  shadow(4, 3, 46, 16),
  at(0, 0, [at(0, 0, k.snailBody(slug)), at(-6, -32, k.snailShell(28, 'sky', 'milk'))], { scale: 0.62 }),
);
/** Drinks before it has done anything. Still, that is how all of them began. */
const thirsty = unit(
  shadow(4, 3, 58, 18),
  racer({
    scale: 0.78,
    shell: 'coral',
    whorl: 'milk',
    on: at(
      0,
      -42,
      [
        stroke(path('M-2 -44C8 -60 34 -58 40 -34'), 'milk', 6),
        body(k.rect(-15, -36, 30, 42, 8), 'sky', {
          gloss: true,
          on: flat(k.rect(-20, -20, 40, 12), 'lemon'),
        }),
        body(k.rect(-10, -46, 20, 12, 4), 'sea', { line: 3 }),
      ],
      { rotate: -8 },
    ),
    hat: [
      body(path('M-24 -4C-12 -14 12 -16 26 -8L26 2C12 -6 -12 -4 -23 6Z'), 'teal', { line: 3 }),
      stroke(path('M-22 1C-12 -8 12 -10 25 -3'), 'milk', 3, 'base'),
    ],
  }),
);
/** Whoever trains with a brake feels as if flying afterwards. */
const braked = unit(
  shadow(-4, 3, 76, 19),
  at(
    22,
    4,
    [
      [-78, -50, -22].map((y) => stroke(k.line([-96, y * 1.1 + 4], [-38, -42]), 'milk', 3)),
      body(
        path(
          'M-94 -92C-136 -84 -138 -16 -94 -8C-104 -22 -104 -32 -96 -38C-106 -50 -104 -60 -96 -66C-104 -76 -102 -84 -94 -92Z',
        ),
        'lemon',
        {
          gloss: true,
          on: flat(path('M-150 -66L-90 -66L-90 -38L-150 -38Z'), 'pink'),
        },
      ),
    ],
    { scale: 0.92 },
  ),
  at(
    6,
    0,
    racer({
      scale: 0.8,
      shell: 'violet',
      whorl: 'plum',
      on: [
        [-22, -14, 7],
        [4, -26, 8],
        [24, -6, 7],
        [-12, 18, 7],
        [16, 20, 6],
      ].map(([x, y, r]) => flat(k.circle(x!, y!, r!), 'lemon', 'light')),
    }),
  ),
);
/**
 * Meant for the `neck` option, so it is measured from (40, -26) on the snail. The loose end points
 * left, against the direction of travel.
 */
const scarf = (paint: k.Paint) => [
  body(path('M-14 -6C-2 4 18 4 30 -8L28 8C14 18 -4 16 -16 8Z'), paint, { line: 3 }),
  body(path('M-12 0C-30 -6 -42 4 -58 -4C-56 8 -42 18 -28 14C-20 14 -14 10 -12 8Z'), paint, {
    line: 3,
    on: stroke(path('M-56 0L-48 14'), 'milk', 5, 'base'),
  }),
];
/**
 * The rope is drawn first, so tyre and snail cover its two ends. The tread marks step by 11 at the
 * top and by 10 at the bottom, which makes them lean together towards the ground.
 */
const pulling = unit(
  shadow(-14, 4, 92, 20),
  stroke(path('M-92 -26C-70 -20 -50 -24 -30 -40'), 'straw', 6),
  at(-92, -14, [
    body(path('M-36 -10C-36 -30 36 -30 36 -10L36 6C36 24 -36 24 -36 6Z'), 'ink', { gloss: true }),
    k.times(6, (index) =>
      stroke(k.line([-27 + index * 11, 3], [-25 + index * 10, 15]), 'slate', 3.4, 'base'),
    ),
    body(k.ellipse(0, -10, 19, 8), 'slate', { line: 3 }),
  ]),
  at(8, 0, racer({ scale: 0.86, shell: 'teal', whorl: 'mint', neck: scarf('red') })),
);
const hurdle = [
  [-30, 34].map((x) =>
    tube(
      [
        [x - 12, 8],
        [x, 4],
        [x, -38],
      ],
      'silver',
      7,
    ),
  ),
  body(k.rect(-42, -46, 88, 17, 4), 'milk', {
    on: [-36, -6, 24].map((x) => flat(k.rect(x, -50, 15, 26), 'red')),
  }),
];
/**
 * The jump is made by placing the racer at y = -50 and not by `lift`, so that the tilt of -10
 * degrees turns it around that raised point. Hurdle and shadow stay below.
 */
const leaping = unit(
  shadow(4, 5, 72, 20),
  wind(-70, -104),
  at(4, 2, hurdle, { scale: 0.74 }),
  at(
    0,
    -50,
    racer({
      scale: 0.8,
      shell: 'sea',
      whorl: 'lemon',
      hat: [
        body(path('M-22 -6C-24 -32 24 -32 24 -6C10 -12 -10 -12 -22 -6Z'), 'red', { gloss: true }),
        body(path('M18 -10C32 -14 44 -8 48 -2C36 4 24 2 18 -2Z'), 'red', { line: 3 }),
      ],
      on: number('1'),
    }),
    { rotate: -10 },
  ),
);
/**
 * The goggles stand outside `racer`, after it, because the cap brings the eyes back on top and
 * anything passed as `hat` would end up beneath them. Their place is therefore in unscaled
 * coordinates.
 */
const goggled = unit(
  shadow(4, 3, 70, 21),
  wind(-52, -82),
  racer({
    scale: 0.94,
    shell: 'flame',
    whorl: 'lemon',
    hat: [body(path('M-24 8C-30 -22 22 -30 26 4C10 -4 -8 -2 -24 8Z'), 'timber', { gloss: true })],
    neck: scarf('milk'),
  }),
  at(
    54,
    -80,
    [-1, 1].map((side) => [
      body(k.circle(side * 11, 0, 13), brass, { line: 3 }),
      body(k.circle(side * 11, 0, 8), 'water', { line: 2.4, gloss: true }),
    ]),
  ),
);
/**
 * `racer` decides the order, so the wave in `behind` lies under the board although it is written
 * after it. The streaks start higher the further right they are, from -8.5 at x = -50 to -13 at x
 * = 40, following the board.
 */
const surfing = unit(
  shadow(4, 4, 84, 22),
  racer({
    scale: 0.94,
    shell: 'pink',
    whorl: 'rose',
    lift: 22,
    under: body(path('M-92 -4C-70 -26 60 -30 98 -18C86 4 -50 14 -92 -4Z'), 'leaf', {
      on: [
        stroke(path('M-90 -4C-30 -12 40 -16 96 -18'), 'lime', 4, 'base'),
        [-50, -20, 10, 40].map((x) => stroke(k.line([x, -11 - x * 0.05], [x + 16, -22]), 'lime', 3, 'base')),
      ],
    }),
    behind: [stroke(path('M-110 6C-80 16 -40 14 -10 10'), 'ice', 6, 'light')],
  }),
);
/**
 * The boot's top is at y = -20, which is why the skating snail has a lift of 20. `map` also passes
 * an index, which this function ignores.
 */
const skate = (x: number) =>
  at(x, 0, [
    body(k.rect(-15, -20, 32, 10, 4), 'red', { line: 3 }),
    [-8, 10].map((dx) => [
      body(k.circle(dx, -6, 7), 'lemon', { line: 2.8 }),
      flat(k.circle(dx, -6, 2.4), 'ink', 'line'),
    ]),
  ]);
const skating = unit(
  shadow(4, 4, 76, 20),
  wind(-56, -104),
  racer({
    scale: 0.98,
    shell: 'lemon',
    whorl: 'flame',
    lift: 20,
    under: [-50, -12, 28].map(skate),
    hat: [
      body(path('M-25 0C-28 -30 26 -32 28 -2C12 -8 -10 -8 -25 0Z'), 'blue', {
        gloss: true,
        on: [-10, 2, 14].map((x) => stroke(k.line([x, -30], [x, -8]), 'milk', 4, 'base')),
      }),
      stroke(path('M-22 0C-16 14 4 18 16 12'), 'ink', 3.4),
    ],
  }),
);
/**
 * The wheels close the `under` list and so cover the deck's ends. Deck and handlebar belong to
 * `under` as well, so the snail stands in front of them.
 */
const scooting = unit(
  shadow(4, 4, 82, 21),
  wind(-58, -110),
  racer({
    scale: 1,
    shell: 'violet',
    whorl: 'lilac',
    lift: 24,
    hat: [body(path('M-25 0C-28 -30 26 -32 28 -2C12 -8 -10 -8 -25 0Z'), 'lemon', { gloss: true })],
    under: [
      tube(
        [
          [-66, -22],
          [64, -22],
          [80, -32],
        ],
        'teal',
        11,
      ),
      tube(
        [
          [80, -26],
          [72, -108],
        ],
        'silver',
        8,
      ),
      tube(
        [
          [58, -110],
          [84, -106],
        ],
        'ink',
        9,
      ),
      wheels([-66, 84], 13),
    ],
  }),
);
/**
 * The box follows the racer and hides its foot. It does not share the racer's scale: the lift of
 * 32 becomes 32 × 0.96 = 30.7, just below the plank's upper edge at y = -32. Change scale or lift
 * and this fit has to be checked again.
 */
const soapbox = unit(
  shadow(4, 5, 88, 23),
  wind(-56, -116),
  racer({ scale: 0.96, shell: 'coral', whorl: 'lemon', lift: 32, neck: scarf('sea') }),
  k.shut([
    body(
      k.poly(
        [
          [-86, -46],
          [-64, -58],
          [-58, -32],
          [70, -32],
          [92, -44],
          [96, -14],
          [-80, -14],
        ],
        5,
      ),
      'wood',
      {
        on: [
          [-26, -40],
          [20, -26],
        ].map(([, y]) => stroke(k.line([-100, y!], [100, y!]), 'wood', 3)),
      },
    ),
    at(10, -24, number('7')),
    [-70, -40, 50, 80].map((x) => flat(k.circle(x, -22, 3), 'iron', 'line')),
    wheels([-56, 62], 19, 'timber'),
  ]),
);
/**
 * Same arrangement as the soapbox: 36 × 0.92 = 33.1 puts the snail's foot just below the bonnet
 * line at y = -34, and the car, drawn later, covers it.
 */
const racing = unit(
  shadow(4, 5, 96, 24),
  wind(-54, -116),
  racer({
    scale: 0.92,
    shell: 'milk',
    whorl: 'sea',
    lift: 36,
    hat: [
      body(path('M-27 6C-32 -30 28 -34 30 4C14 -4 -10 -4 -27 6Z'), 'red', { gloss: true }),
      body(path('M2 -8C14 -12 26 -8 30 2C22 8 8 6 2 0Z'), 'ink', { gloss: true, line: 2.8 }),
    ],
  }),
  [
    body(path('M-112 -50L-76 -50L-72 -26L-112 -26Z'), 'ink', { line: 3 }),
    body(path('M-98 -34C-70 -44 -50 -40 -36 -34L38 -34C60 -34 96 -28 108 -14L104 -6L-98 -6Z'), 'red', {
      gloss: true,
      on: stroke(path('M-110 -16C-40 -22 40 -22 120 -10'), 'milk', 7, 'base'),
    }),
    at(-2, -20, number('3')),
    wheels([-62, 66], 23),
  ],
);
const sail = (d: string, paint: k.Paint, on?: k.Art) => body(path(d), paint, { on });
/**
 * Mast and sails go in `behind`, so the shell hides the mast's foot at y = -60 and the mast seems
 * to rise from it. The pennant starts at the mast's top, (-12, -176).
 */
const sailing = unit(
  shadow(4, 5, 86, 24),
  racer({
    scale: 1,
    shell: 'timber',
    whorl: 'honey',
    behind: [
      tube(
        [
          [-12, -60],
          [-12, -176],
        ],
        'wood',
        8,
      ),
      sail('M-6 -172C40 -150 60 -120 58 -92L-6 -88Z', 'milk', [
        flat(path('M-20 -132L70 -128L70 -112L-20 -114Z'), 'red'),
      ]),
      sail('M-18 -160C-50 -140 -66 -114 -68 -92L-18 -88Z', 'lemon'),
      at(-12, -176, body(path('M0 0L-26 -8L0 -16Z'), 'red', { line: 3 })),
    ],
    hat: k.hats.pirate(24, 'night'),
  }),
);
const blades = (r: number) =>
  [0, 120, 240].map((turn) =>
    at(0, 0, body(k.petal(r, r * 0.46, 0.3), 'red', { line: 3 }), { rotate: turn }),
  );
/**
 * The upper propeller is flattened by a scale outside `k.turning`: the blades turn in a full
 * circle and the result is squashed to 0.34 of its height. With the scale inside, the flat shape
 * itself would tumble. The hub comes afterwards to cover the blades' roots.
 */
const flying = unit(
  shadow(4, 6, 78, 18),
  racer({
    scale: 1.02,
    shell: 'mint',
    whorl: 'teal',
    lift: 34,
    behind: [
      tube(
        [
          [-10, -110],
          [-10, -142],
        ],
        'silver',
        7,
      ),
      at(-10, -144, at(0, 0, k.turning('propeller', blades(64)), { scale: [1, 0.34] })),
      at(-10, -146, body(k.circle(0, 0, 8), 'gold', { line: 2.8 })),
      at(-74, -62, k.turning('propeller2', blades(26))),
    ],
    neck: scarf('red'),
    hat: [body(path('M-24 8C-30 -22 22 -30 26 4C10 -4 -8 -2 -24 8Z'), 'timber', { gloss: true })],
  }),
  bubbles([-110, -30, 7], [-126, -46, 5]),
);
/**
 * The rotation of -90 wraps the moving flame, so the flame flickers within its own upright frame
 * and still points left. The hull follows and covers its root. The helmet is a `hat`, so the eyes
 * are drawn again over its glass; its centre comes to (54, -68), and a radius of 42 encloses both.
 */
const rocket = unit(
  k.glow(-108, -62, 62, 'flame', 0.8),
  shadow(4, 6, 88, 20),
  racer({
    scale: 1.02,
    shell: 'red',
    whorl: 'milk',
    lift: 40,
    behind: [
      at(-96, -78, k.moving('fire', k.flame(70, 'flame'), [0, 0]), { rotate: -90 }),
      body(path('M-98 -96C-60 -108 30 -110 72 -78C30 -46 -60 -48 -98 -60Z'), 'silver', {
        gloss: true,
        on: [
          flat(path('M40 -120L90 -120L90 -40L40 -40Z'), 'red'),
          stroke(k.line([-84, -120], [-84, -40]), 'red', 9, 'base'),
        ],
      }),
      body(path('M-70 -98C-84 -120 -104 -128 -116 -126C-112 -112 -104 -100 -96 -92Z'), 'red'),
      body(path('M-70 -56C-84 -34 -104 -28 -116 -30C-112 -44 -104 -56 -96 -64Z'), 'red'),
    ],
    hat: [
      flat(k.circle(4, -14, 42), 'ice', 'light', 0.3),
      stroke(k.circle(4, -14, 42), 'sea', 5, 'line', 0.8),
      stroke(k.circle(4, -14, 41), 'ice', 2.6, 'light'),
      k.highlight(
        [
          [-24, -20],
          [-18, -38],
          [-4, -46],
        ],
        5,
        0.9,
      ),
    ],
  }),
);
/** He has stood on it since the first race; his rivals are still on their way. */
const champion = unit(
  k.glow(0, -110, 130, 'honey', 0.6),
  shadow(2, 8, 108, 38),
  k.cylinder(78, 22, 'sea', { on: k.times(9, (index) => at(-72 + index * 18, 20, k.goldStar(5))) }),
  at(0, -20, k.cylinder(64, 16, 'milk', { lid: 'red' })),
  at(
    0,
    -38,
    racer({
      scale: 1.08,
      shell: 'gold',
      whorl: 'lemon',
      skin: k.mix('gold', 'honey', 0.4),
      on: [at(0, 0, k.goldStar(16)), at(0, -34, k.hats.crown(22, 'gold', 'red'))],
      neck: [stroke(path('M-8 -12C0 8 14 12 24 -8'), 'red', 8, 'base'), at(8, 16, k.coin(14, 'gold'))],
    }),
  ),
  [-1, 1].map((side) =>
    at(
      side * 84,
      -16,
      at(
        0,
        0,
        [8, 26, 44, 60].map((y, index) =>
          at(0, -y, [
            at(0, 0, k.leaf(27, 13, 'leaf'), { rotate: -46 }),
            at(0, 0, k.leaf(27, 13, 'lime'), { rotate: 46 - index * 5 }),
          ]),
        ),
        { rotate: side * 14 },
      ),
    ),
  ),
  at(0, -110, k.glints(118, 96, 5, 'milk', 13)),
);

/**
 * Starts at z = 9, the top of the wooden base, and ends at 13. With centres 0.46 apart and a depth
 * of 0.36, a gap of 0.1 remains between lanes.
 */
const lane = (v: number, paint: k.Paint) => k.box({ w: 1.4, d: 0.36, h: 4, v, z: 9 }, paint, { line: 2.6 });
/** Three lanes; on the fourth one the winner of last year is still running. */
const track = unit(
  shadow({ w: 1.6, d: 1.56 }),
  k.box({ w: 1.54, d: 1.5, h: 9 }, 'timber'),
  [-0.46, 0, 0.46].map((v, index) => lane(v, index % 2 ? 'straw' : 'sand')),
  [0.5, 0.56].map((u, side) =>
    k.times(14, (index) => {
      // Height 13 is the surface of the lanes. Fourteen tiles run from v = -0.66 to -0.66 + 13 ×
      // 0.1 = 0.64, across the full track.
      const [x, y] = iso(u, -0.66 + index * 0.1, 13);
      // Adding `side` shifts the second row by one tile, so the finishing line is chequered: tile
      // 0 is milk in the first row and ink in the second. Both branches repeat the same outline
      // and must be changed together.
      return (index + side) % 2
        ? flat(
            k.poly([
              [x, y],
              [x + 5.2, y + 3],
              [x - 3.5, y + 8],
              [x - 8.7, y + 5],
            ]),
            'ink',
            'line',
          )
        : flat(
            k.poly([
              [x, y],
              [x + 5.2, y + 3],
              [x - 3.5, y + 8],
              [x - 8.7, y + 5],
            ]),
            'milk',
          );
    }),
  ),
  at(
    ...iso(0.5, -0.7, 12),
    tube(
      [
        [0, 0],
        [0, -128],
      ],
      'coral',
      11,
    ),
  ),
  at(...iso(-0.5, -0.42, 14), racer({ scale: 0.46, shell: 'coral', whorl: 'milk' })),
  at(...iso(-0.1, 0.02, 14), racer({ scale: 0.46, shell: 'violet', whorl: 'lilac' })),
  at(...iso(-0.34, 0.48, 14), racer({ scale: 0.46, shell: 'lemon', whorl: 'flame' })),
  at(
    ...iso(0.5, 0.7, 12),
    tube(
      [
        [0, 0],
        [0, -128],
      ],
      'coral',
      11,
    ),
  ),
  // The banner between the two corals.
  (() => {
    // The two upper corners of the banner, above the floor positions of the posts at v = 0.7 and v
    // = -0.7; move a post and its corner must follow.
    const [a, b] = [iso(0.5, 0.7, 136), iso(0.5, -0.7, 136)];
    return [
      body(
        k.poly(
          [
            [a[0], a[1]],
            [b[0], b[1]],
            [b[0], b[1] + 36],
            [a[0], a[1] + 36],
          ],
          3,
        ),
        'milk',
        {
          on: k.times(26, (index) => {
            // Two rows of 13 places share this fraction, which runs from 0 to 12/13. It never
            // reaches 1, so the last place begins short of the far corner.
            const part = (index % 13) / 13;
            const x = a[0] + (b[0] - a[0]) * part;
            // Interpolating y as well as x keeps the row parallel to the slanting edge; from index
            // 13 on, the second row lies 9 lower.
            const y = a[1] + (b[1] - a[1]) * part + (index > 12 ? 9 : 0);
            return (index + (index > 12 ? 1 : 0)) % 2 ? flat(k.rect(x, y - 2, 10, 9), 'ink') : '';
          }),
        },
      ),
      at((a[0] + b[0]) / 2, (a[1] + b[1]) / 2 + 16, k.snailShell(23, 'sea', 'sky')),
    ];
  })(),
  at(-128, 14, anemone(44, 'pink', 'berry')),
  at(118, 20, kelp(70, undefined), { rotate: 8 }),
  at(0, 76, k.flag(70, 'red')),
);

/**
 * `k.scaled` enlarges three finished drawings, shadow included, on top of the racer's own scale:
 * the flying snail comes to 1.02 × 1.14, about 1.16.
 */
export const sets = [
  k.family('seasnail', [
    egg,
    baby,
    thirsty,
    braked,
    pulling,
    leaping,
    k.scaled(1.06, goggled),
    surfing,
    skating,
    scooting,
    k.scaled(1.12, soapbox),
    racing,
    sailing,
    k.scaled(1.14, flying),
    rocket,
    champion,
  ]),
  k.family('seatournament', [track]),
];
