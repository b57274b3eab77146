/*
 * Builds four families of layered drawings, a trolley, a crane, a forge press and a hidden
 * doorway, each as a row of stages from ruin to working order. Small helpers return pieces of art,
 * a unit stacks those pieces into one stage, and the export at the end gathers the stages. Within
 * a list, later entries are painted over earlier ones, so the order of entries decides what hides
 * what. Pieces such as the rails, the mast or the castle ground are shared between stages, so
 * changing one alters every stage that uses it. Everything is evaluated when the module loads, so
 * a helper must be declared above the first unit that calls it.
 */
import * as k from '../../kit.ts';
import { masonry } from './parts.ts';

const { at, body, flat, iso, path, shadow, stroke, tube, unit } = k;

// Machines that nobody has looked after. Each repair puts a part in its place.

const rust = k.mix('brick', 'clay', 0.4);
const steel = k.mix('slate', 'silver', 0.3);
const lacquer = k.mix('red', 'flame', 0.36);

// ---- the trolley

const rivets = (width: number, height: number, paint: k.Paint) => [
  stroke(k.rect(-width / 2 + 5, -height + 5, width - 10, height - 10, 4), paint, 3.4, 'dark'),
  [-0.5, 0.5].map((side) =>
    [12, height - 12].map((y) => flat(k.circle(side * (width - 22), -y, 3), paint, 'light')),
  ),
];

/** A heap, the far ones first. */
const coals = (count: number, reach: number) =>
  k.strewn(count, reach, reach * 0.46, (index) =>
    at(0, 4, k.stone(27 + ((index * 7) % 10), 21, k.mix('ink', 'night', 0.4))),
  );

/**
 * The tub starts at z 26, which is the top of the bed (17 + 9). Its rim is therefore at 26 + 50 =
 * 76, the height written by hand in the four corners of the opening below. Change h or z here and
 * those corners have to follow.
 */
const tub = { w: 1.02, d: 0.62, h: 50, z: 26 };
/**
 * Side art is measured in hundredths of the box's units: w 1.02 and d 0.62 become rivets 102 and
 * 62 wide. The darker polygon at rim height makes the box look hollow, and the load goes on after
 * it, 4 above the rim, so that it seems to rise out of the tub. Without a load the last entry is
 * simply undefined.
 */
const trolleyTub = (paint: k.Paint, load?: k.Art) => [
  k.box(tub, paint, {
    left: [rivets(102, 50, paint), at(0, -25, k.goldStar(11))],
    right: rivets(62, 50, paint),
  }),
  body(
    k.poly([iso(-0.45, 0.25, 76), iso(0.45, 0.25, 76), iso(0.45, -0.25, 76), iso(-0.45, -0.25, 76)], 3),
    k.shade(paint, -0.4),
    { line: 3 },
  ),
  load && at(...iso(0, -0.02, 80), load),
];

/**
 * Its top at 17 + 9 = 26 carries both the tub and the coal box of the steam trolley, which both
 * start at z 26.
 */
const bed = (paint: k.Paint) => k.box({ w: 1.12, d: 0.5, h: 9, z: 17 }, paint, { line: 3 });

const rails = [
  k.times(7, (index) => {
    // Seven sleepers centred on the middle: index 0 gives -0.78, index 3 gives 0 and index 6 gives
    // 0.78. Changing the count or the step alone shifts the row off centre.
    const u = -0.78 + index * 0.26;
    return k.box({ u, v: 0, w: 0.1, d: 1, h: 5 }, 'timber', { line: 2.8 });
  }),
];
/**
 * The tube runs to 0.86 on both sides, just past the outer sleepers, whose edges lie at 0.78 +
 * 0.05 = 0.83. At z 9 it rests above their height of 5. Callers place the one at -0.27 before the
 * one at 0.27, so that the nearer rail is painted last.
 */
const rail = (v: number) => tube([iso(-0.86, v, 9), iso(0.86, v, 9)], steel, 7, 2.8);

/**
 * The shared rolling chassis: bed first, then the tub with its load, then whatever extra art the
 * caller passes. The load is the third argument, so a caller with coals but no extra has to pass
 * an empty string in between.
 */
const rolling = (paint: k.Paint, more: k.Art = '', load?: k.Art) =>
  k.axled({ w: 1, d: 0.52 }, [bed(steel), trolleyTub(paint, load), more], { r: 21, wheels: steel });

/**
 * The box is 58 high and the wheels are set at z 60, so they stick up from what is now the top.
 * Each wheel is a flattened ellipse on a short axle stub, and its hub is painted last to cover the
 * middle. The loose wheel and the spilled coals come after the box and lie in front of it.
 */
const overturned = unit(
  shadow({ w: 1.1, d: 1.1 }),
  at(-66, 30, k.grass(26)),
  // It lies on its side, and its wheels look into the air.
  k.box({ u: 0.06, v: -0.14, w: 1, d: 0.5, h: 58 }, rust, {
    left: [flat(k.rect(-45, -52, 90, 46, 3), 'ink', 'line'), flat(k.rect(-45, -14, 90, 8), rust, 'dark')],
    right: rivets(50, 58, rust),
  }),
  [-0.28, 0.36].map((u) =>
    at(...iso(u, -0.2, 60), [
      tube(
        [
          [0, 0],
          [0, -12],
        ],
        steel,
        7,
      ),
      at(
        0,
        -16,
        body(k.ellipse(0, 0, 25, 14), rust, { on: [stroke(k.ellipse(0, 0, 16, 8), rust, 4, 'dark')] }),
      ),
      at(0, -17, body(k.circle(0, 0, 5), steel, { line: 2.2 })),
    ]),
  ),
  at(-40, 40, coals(9, 42)),
  at(66, 34, k.wheel(22, rust, 6, 0.9)),
);

const onWheels = unit(
  shadow({ w: 1.2, d: 0.9 }),
  rolling(k.mix('brick', 'lilac', 0.3)),
  at(62, 44, k.grass(24)),
  at(-74, 40, k.hammer(52)),
  // Somebody has hung a lamp over his work.
  at(...iso(-0.5, -0.2, 26), [
    tube(
      [
        [0, 0],
        [0, -112],
        [30, -118],
      ],
      'timber',
      8,
    ),
    at(30, -98, k.lantern(26, 'gold', 'iron')),
  ]),
);
/**
 * Sleepers, far rail, near rail and trolley have to stay in this order, or the track would be
 * painted across the wheels.
 */
const onRails = unit(
  shadow({ w: 1.6, d: 1 }),
  rails,
  rail(-0.27),
  rail(0.27),
  rolling('teal', '', coals(8, 30)),
);

/**
 * The knob is centred at (11, -74), close to the rod's upper end at (10, -70), and hides it. The
 * pivot disc comes last for the same reason at the foot.
 */
const lever = (paint: k.Paint) =>
  at(...iso(0.34, 0.36, 30), [
    tube(
      [
        [0, 8],
        [10, -70],
      ],
      steel,
      9,
    ),
    at(11, -74, body(k.circle(0, 0, 11), paint, { gloss: true })),
    body(k.circle(1, 4, 9), steel, { line: 3 }),
  ]);
/**
 * Repeats the previous stage entry by entry and adds the lever and the buffer, so a change to the
 * track or the load there has to be made here too. The buffer stands at u 0.84, just short of the
 * rail ends at 0.86. Its stripes are 12 wide and repeat every 24, which leaves red gaps of the
 * same width.
 */
const withBrake = unit(
  shadow({ w: 1.6, d: 1 }),
  rails,
  rail(-0.27),
  rail(0.27),
  rolling('teal', '', coals(8, 30)),
  lever('red'),
  // A buffer at the end of the line.
  at(...iso(0.84, 0), [
    k.box({ w: 0.1, d: 0.8, h: 44 }, 'red', {
      right: k.times(4, (index) =>
        flat(
          k.poly([
            [-44 + index * 24, 0],
            [-32 + index * 24, 0],
            [-20 + index * 24, -46],
            [-32 + index * 24, -46],
          ]),
          'milk',
        ),
      ),
    }),
  ]),
);

/**
 * Three clouds above one another, offset from the given point. For puff(44, -52) they sit at (44,
 * -52), (56, -74) and (44, -96) with radii 16, 21 and 17. The same point goes to k.smoking as
 * well, so clouds and point move together. The exclamation marks are there because the rows are
 * typed as plain number arrays, whose entries may count as undefined.
 */
const puff = (x: number, y: number) =>
  k.smoking(
    [
      [0, 0, 16],
      [12, -22, 21],
      [0, -44, 17],
    ].map(([dx, dy, r]) => flat(k.cloud(x + dx!, y + dy!, r!, r! * 0.76, 8, 0.4), 'milk', 'light', 0.8)),
    [x, y],
  );

/**
 * The heights hang together. The coal box ends at 26 + 46 = 72, with its coals 4 above that. The
 * boiler is a tube 62 thick centred at z 62, so its top is at 93, and chimney, dome and whistle
 * stand at 92 to 94. The front plate has a vertical radius of 31, half the tube, and sits at u
 * 0.56 where the tube ends. The smoke is listed before the boiler and the chimney so that it stays
 * behind them.
 */
const steamTrolley = unit(
  shadow({ w: 1.6, d: 1 }),
  rails,
  rail(-0.27),
  rail(0.27),
  k.axled(
    { w: 1.1, d: 0.52 },
    [
      bed('gold'),
      k.box({ u: -0.32, w: 0.44, d: 0.6, h: 46, z: 26 }, lacquer, { left: [rivets(44, 46, lacquer)] }),
      at(...iso(-0.32, 0, 76), coals(6, 14)),
      // The boiler lies along the bed.
      at(...iso(-0.02, -0.02, 104), puff(44, -52)),
      tube([iso(-0.06, 0.02, 62), iso(0.56, 0.02, 62)], 'teal', 62, 4),
      [0.06, 0.3].map((u) =>
        stroke(k.curve([iso(u, 0.36, 50), iso(u - 0.02, 0.3, 84), iso(u - 0.06, 0, 98)]), 'gold', 7, 'base'),
      ),
      at(...iso(0.56, 0.02, 62), [
        body(k.ellipse(0, 0, 27, 31), 'gold', { gloss: true }),
        body(k.ellipse(0, 0, 19, 22), 'teal', { line: 3 }),
        at(0, -2, k.face(17, 'happy')),
      ]),
      at(...iso(0.38, -0.02, 92), [
        k.cylinder(10, 36, 'ink', { top: 15, lid: 'iron' }),
        at(0, -36, k.cylinder(16, 7, 'gold', { lid: 'ink' })),
      ]),
      at(...iso(0.08, -0.02, 94), k.dome(14, 18, 'gold')),
      at(...iso(-0.12, 0, 92), [
        tube(
          [
            [0, 6],
            [0, -20],
          ],
          'gold',
          5,
          2.2,
        ),
        body(path('M-11 -18C-11 -36 11 -36 11 -18L14 -12L-14 -12Z'), 'gold', { line: 2.6 }),
      ]),
    ],
    { r: 23, wheels: 'red', places: [-0.36, 0.02, 0.38] },
  ),
);

// ---- the crane

const beam = (from: k.Point, to: k.Point, width = 13, paint: k.Paint = 'wood') =>
  tube([from, to], paint, width);

/**
 * It is 12 high, which is why every crane stage wraps its contents in a shift of -12: inside that
 * group, y 0 is the top of the floor.
 */
const floor = k.box({ w: 1.5, d: 1.5, h: 12 }, 'clay', {
  left: k.times(6, (index) =>
    stroke(k.line([-75 + index * 27, 0], [-75 + index * 27, -12]), 'clay', 3, 'line'),
  ),
  right: k.times(6, (index) =>
    stroke(k.line([-75 + index * 27, 0], [-75 + index * 27, -12]), 'clay', 3, 'line'),
  ),
});

/** The wheel in which somebody runs. */
const treadwheel = (r: number, paint: k.Paint) => [
  stroke(k.circle(9, 6, r), paint, 17),
  stroke(k.circle(9, 6, r), paint, 11, 'dark'),
  k.turning('wheel', [
    [0, 45, 90, 135].map((turn) =>
      at(
        0,
        0,
        [stroke(k.line([0, -r], [0, r]), paint, 10), stroke(k.line([0, -r], [0, r]), paint, 5, 'base')],
        { rotate: turn },
      ),
    ),
    stroke(k.circle(0, 0, r), paint, 15),
    stroke(k.circle(0, 0, r), paint, 9, 'base'),
    stroke(k.circle(-1, -1, r + 2), paint, 2.4, 'light'),
    body(k.circle(0, 0, 9), steel, { line: 3 }),
  ]),
];

/**
 * The treadwheel is the same helper the standing crane uses, squashed to 0.56 of its height so
 * that it seems to lie on the ground. It comes first and the fallen beams cross over it. The rope
 * is one curve stroked twice, a wide edge and a narrower core, so both point lists must stay
 * identical.
 */
const collapsedCrane = unit(
  shadow({ w: 1.5, d: 1.5 }),
  floor,
  at(0, -12, [
    at(46, -18, treadwheel(34, rust), { scale: [1, 0.56] }),
    beam([-96, 4], [40, -52], 15),
    beam([-50, 36], [62, 20], 14),
    beam([-64, -26], [-6, 30], 12, 'timber'),
    // What is left of the mast.
    body(
      k.poly(
        [
          [-8, 6],
          [-10, -50],
          [-2, -42],
          [4, -62],
          [10, -46],
          [16, -56],
          [16, 6],
        ],
        2,
      ),
      'wood',
    ),
    stroke(
      k.curve([
        [-30, 20],
        [-10, 40],
        [24, 34],
        [34, 48],
        [70, 36],
      ]),
      'straw',
      7,
    ),
    stroke(
      k.curve([
        [-30, 20],
        [-10, 40],
        [24, 34],
        [34, 48],
        [70, 36],
      ]),
      'straw',
      3.4,
      'base',
    ),
    // Whoever sat on top is still there.
    at(-66, -22, k.bird(32, 'water')),
  ]),
);

/**
 * Shared by both standing cranes, with coordinates counted from the top of the floor. The jib ends
 * at (108, -208), where the pulley is painted last to cover the beam's end. Both cranes start
 * their rope at (108, -204), so moving the jib means moving those ropes too. In the treadwheel
 * only the front rim, spokes and hub are in the turning group; the far rim, offset by (9, 6),
 * stays outside it.
 */
const mast = [
  [-34, 34].map((x) => beam([x, 12], [0, -84], 11, 'timber')),
  beam([0, 14], [0, -188], 17),
  at(-44, -28, treadwheel(42, 'clay')),
  beam([-58, -150], [108, -208], 15),
  stroke(k.line([-54, -152], [0, -214], [106, -208]), 'timber', 4.4),
  beam([0, -176], [0, -216], 11),
  beam([0, -118], [54, -186], 10, 'timber'),
  // The counterweight.
  at(-56, -136, k.box({ w: 0.3, d: 0.3, h: 30 }, 'slate')),
  at(108, -208, [body(k.circle(0, 0, 11), steel, { line: 3 }), body(k.circle(0, 0, 4), 'iron', { line: 2 })]),
];

/**
 * The rope's last point is (112, -140), and the bow at (111, -138) covers that loose end. Edge and
 * core again use the same three points.
 */
const hooklessCrane = unit(
  shadow({ w: 1.5, d: 1.5 }),
  floor,
  at(0, -12, [
    mast,
    // The rope ends in the air, and somebody has tied a bow into it.
    stroke(
      k.curve([
        [108, -204],
        [106, -170],
        [112, -140],
      ]),
      'straw',
      6,
    ),
    stroke(
      k.curve([
        [108, -204],
        [106, -170],
        [112, -140],
      ]),
      'straw',
      3,
      'base',
    ),
    at(111, -138, k.bow(26, 'pink')),
  ]),
);

/**
 * Rope, hook, sling and bath share one moving group, so they cannot drift apart, and the rope's
 * top at (108, -204) is handed over as the group's point. The pieces meet by number: the rope ends
 * at -138, where the hook begins (-130 - 8), and the sling ends at -74, the height of the bath's
 * rim (-48 - 26). The barrel is outside the group and stays on the floor.
 */
const workingCrane = unit(
  shadow({ w: 1.5, d: 1.5 }),
  floor,
  at(0, -12, [
    mast,
    at(0, -216, k.flag(44, lacquer)),
    k.moving(
      'load',
      [
        stroke(k.line([108, -204], [108, -138]), 'straw', 6),
        stroke(k.line([108, -204], [108, -138]), 'straw', 3, 'base'),
        at(108, -130, [
          stroke(path('M0 -8L0 4C0 16 -14 16 -13 4'), steel, 9),
          stroke(path('M0 -8L0 4C0 16 -14 16 -13 4'), steel, 4.6, 'light'),
        ]),
        stroke(k.line([70, -74], [106, -118], [142, -74]), 'timber', 5),
        // A bath for the top of the tower.
        at(106, -48, [
          [-24, 24].map((x) => body(k.circle(x, 17, 7), 'gold', { line: 2.6 })),
          body(path('M-46 -26C-42 6 -26 16 0 16C26 16 42 6 46 -26Z'), 'milk', { gloss: true }),
          [
            [-26, -30, 13],
            [-6, -36, 16],
            [16, -32, 14],
            [30, -28, 10],
          ].map(([x, y, r]) => body(k.circle(x!, y!, r!), 'ice', { line: 2.4, gloss: true })),
          body(k.rect(-51, -31, 102, 10, 5), 'milk'),
          at(-2, -46, k.bird(24, 'lemon')),
        ]),
      ],
      [108, -204],
    ),
    at(58, 14, k.barrel(36)),
  ]),
);

// ---- the forge press

const pressFrame = (paint: k.Paint, trim: k.Paint, stamp: number) => [
  k.box({ w: 1.36, d: 1.1, h: 16 }, masonry, {
    left: k.cobbles(masonry, 140, 20, 12),
    right: k.cobbles(masonry, 120, 20, 12),
  }),
  k.box({ u: -0.42, v: 0, w: 0.2, d: 0.34, h: 150, z: 16 }, paint),
  // The anvil under the stamp.
  k.box({ w: 0.5, d: 0.44, h: 34, z: 16 }, steel),
  at(
    0,
    -stamp,
    k.moving('stamp', [
      k.cylinder(27, 26, trim, { lid: steel }),
      at(
        0,
        -25,
        k.cylinder(11, 170 - stamp, steel, {
          on: k.times(9, (index) =>
            stroke(
              k.curve([
                [-14, -index * 13],
                [0, -index * 13 + 9],
                [14, -index * 13 + 4],
              ]),
              steel,
              3.4,
              'dark',
            ),
          ),
        }),
      ),
    ]),
  ),
  k.box({ u: 0.42, v: 0, w: 0.2, d: 0.34, h: 150, z: 16 }, paint),
  k.box({ w: 1.12, d: 0.42, h: 28, z: 158 }, paint, {
    left: [-40, 0, 40].map((x) => body(k.circle(x, -14, 5.4), trim, { line: 2.4 })),
  }),
];

/** Wheel on top of the screw, seen from the side. */
const handwheel = (paint: k.Paint, y: number) =>
  at(0, y, [
    k.cylinder(9, 22, steel),
    at(0, -24, [
      stroke(k.ellipse(0, 0, 62, 26), paint, 17),
      stroke(k.ellipse(0, 0, 62, 26), paint, 10.6, 'base'),
      [0, 1, 2].map((index) => {
        // The step of 1.05 radians is about 60 degrees, so three full lines make six evenly spread
        // spokes. Index 0 gives roughly (53, 9), index 1 (7, 24) and index 2 (-46, 14). The radii
        // 58 and 24 are a little smaller than the rim's 62 and 26, so each end falls inside the
        // thick rim stroke. The name y2 keeps clear of the y that positions the whole wheel.
        const [x, y2] = [Math.cos(index * 1.05 + 0.4) * 58, Math.sin(index * 1.05 + 0.4) * 24];
        // Each line runs through the hub to the mirrored point. The wide stroke goes first and
        // leaves an edge around the narrow one.
        return [
          stroke(k.line([-x, -y2], [x, y2]), paint, 10),
          stroke(k.line([-x, -y2], [x, y2]), paint, 5, 'base'),
        ];
      }),
      body(k.ellipse(0, -2, 13, 8), steel, { line: 3 }),
      stroke(k.ellipse(-1, -3, 64, 26), paint, 2.6, 'light'),
    ]),
  ]);

/**
 * A quarter web that opens downwards and to the right from its corner. Turning a downward line by
 * -turn puts its end at (sin, cos) times r, the same formula the cross threads use, so the threads
 * meet. With r 46, part 0.66 and 45 degrees, the crossing is at about (21.5, 21.5). The two lists
 * of angles must stay equal.
 */
const cobweb = (r: number) => [
  [0, 22, 45, 68, 90].map((turn) =>
    at(0, 0, stroke(k.line([0, 0], [0, r]), 'milk', 2.4, 'base', 0.9), { rotate: -turn }),
  ),
  [0.4, 0.66, 0.92].map((part) =>
    stroke(
      k.curve(
        [0, 22, 45, 68, 90].map(
          (turn): k.Point => [
            Math.sin((turn * Math.PI) / 180) * r * part,
            Math.cos((turn * Math.PI) / 180) * r * part,
          ],
        ),
      ),
      'milk',
      2,
      'base',
      0.9,
    ),
  ),
];

/**
 * The 96 is the height of the stamp. The frame makes the screw 170 - stamp long and starts it 25
 * above the stamp's foot, so its top is at 195 whatever the value. The anvil's top is at 16 + 34 =
 * 50, which leaves 46 free under the stamp. The rust patches come last because they lie over frame
 * and wheel alike.
 */
const rustyPress = unit(
  shadow({ w: 1.4, d: 1.16 }),
  at(0, 0, pressFrame(rust, 'brick', 96)),
  // One spoke and half of the rim are all that is left of its wheel.
  at(0, -196, [
    k.cylinder(9, 18, rust),
    tube(
      [
        [0, -18],
        [44, -30],
      ],
      rust,
      10,
    ),
    tube(
      [
        [44, -30],
        [58, -18],
        [44, -6],
      ],
      rust,
      10,
    ),
  ]),
  at(-27, -140, cobweb(46)),
  at(54, -26, [k.grass(30), at(8, -8, k.flower(34, k.blossom(10, 'lemon')))]),
  [
    [-48, -120, 12],
    [30, -168, 14],
    [44, -70, 10],
  ].map(([x, y, r]) => flat(k.cloud(x!, y!, r!, r! * 0.8, 6), 'umber', 'dark', 0.6)),
);

const oilcan = at(0, 0, [
  body(path('M-22 2L-17 -26C-8 -34 8 -34 15 -26L20 2C8 8 -10 8 -22 2Z'), 'leaf', { gloss: true }),
  tube(
    [
      [8, -28],
      [22, -46],
      [38, -52],
    ],
    'leaf',
    5,
    2.6,
  ),
  stroke(path('M-17 -22C-34 -24 -34 -4 -20 -4'), 'leaf', 7),
]);

/**
 * Keeps the stamp at 96 like the rusty stage, so the repair changes paint and wheel but not the
 * pose. The handwheel's hub starts at -190, above the crossbeam's top at 186, and covers the end
 * of the screw at 195.
 */
const oiledPress = unit(
  shadow({ w: 1.4, d: 1.16 }),
  pressFrame(k.mix('slate', 'blue', 0.3), 'gold', 96),
  handwheel(lacquer, -190),
  at(-88, 22, oilcan),
  body(k.ellipse(-52, 28, 16, 7), 'ink', { line: 2 }),
);

/**
 * With the stamp at 76 the screw grows from 74 to 94 and the gap over the anvil shrinks to 26. The
 * glowing piece reaches from 49 to 62 above the ground, so it still fits below the stamp. A lower
 * stamp needs a thinner piece. The large glow is listed first to stay behind the press.
 */
const workingPress = unit(
  k.glow(0, -70, 150, 'flame', 0.45),
  shadow({ w: 1.4, d: 1.16 }),
  pressFrame(lacquer, 'gold', 76),
  // Something that glows lies on the anvil.
  at(0, -58, [
    k.moving('light', k.glow(0, 4, 54, 'flame', 0.9)),
    body(k.rect(-36, -4, 44, 13, 5), 'flame', { on: flat(k.rect(-31, -3, 34, 6, 3), 'lemon') }),
  ]),
  [
    [-42, -66],
    [44, -72],
    [-54, -46],
    [54, -50],
  ].map(([x, y], index) => at(x!, y!, k.sparkle(index % 2 ? 11 : 14, 'lemon'))),
  handwheel('gold', -190),
  at(90, -8, [k.basin(28, 22, 'slate', 'water'), k.steam(34, 20, -40)]),
  at(-86, 18, [at(0, 0, k.gear(19, 'gold')), at(26, 10, k.gear(15, 'gold'))]),
);

// ---- the secret door

const stones = k.mix('sand', 'clay', 0.3);
/**
 * The front face lies at v -0.1 + 0.18 = 0.08. The torches at v 0.12 and the light on the ground
 * from v 0.1 are set just before it, and the battlements repeat v, d and the height 150 by hand,
 * so all of these depend on this line.
 */
const wall = { u: 0, v: -0.1, w: 1.5, d: 0.36, h: 150 };
/**
 * Here w is half the width. The sides rise straight to h - w, and a single curve closes the top.
 * For w 48 and h 130 the curve starts at -82, its control points lie at about -142 and the crown
 * reaches about -127, slightly under h. Keep h greater than w, or the sides would run below the
 * ground line.
 */
const arch = (w: number, h: number) =>
  path(`M${-w} 0L${-w} ${-h + w}C${-w} ${-h - w * 0.26} ${w} ${-h - w * 0.26} ${w} ${-h + w}L${w} 0Z`);

/**
 * The front art is painted on the face after the bricks and a darker arch of 58 by 140. Doors
 * drawn with arch(48, 130) therefore leave a stone frame 10 wide around them. The second argument
 * is laid on the same face in a later pass, after the battlements, for things that hang in front
 * of the doorway.
 */
const castleWall = (front: k.Art, on: k.Art = '') => [
  k.box(wall, stones, {
    left: [
      k.bricks(stones, 160, 160, 19),
      body(arch(58, 140), k.shade(stones, 0.3)),
      front,
      // Its battlements stand on it.
    ],
    right: k.bricks(stones, 50, 160, 19),
  }),
  [-0.6, -0.2, 0.2, 0.6].map((u) => k.box({ u, v: -0.1, w: 0.2, d: 0.36, h: 22, z: 150 }, stones)),
  k.wall(wall, 'left', on),
];

/**
 * Each row is x, y and a turn in degrees. The first leaf and every third one after it use the
 * darker pine. The count starts anew with each call, so each tendril begins with a pine leaf.
 */
const ivy = (places: number[][]) =>
  places.map(([x, y, turn], index) =>
    at(x!, y!, k.leaf(24, 17, index % 3 ? 'leaf' : 'pine'), { rotate: turn }),
  );
const ground = shadow({ u: 0, v: 0, w: 1.5, d: 0.7 });

/**
 * One value for two stages, so the bricks that crack are exactly the bricks that were walled up.
 */
const filled = body(arch(48, 130), k.mix('brick', 'clay', 0.4), {
  on: k.bricks(k.mix('brick', 'clay', 0.4), 110, 150, 15),
});
const walledUp = unit(
  ground,
  castleWall(
    filled,
    // Whoever did it did not want to be asked.
    at(0, -62, [
      body(k.rect(-27, -19, 54, 38, 3), 'parchment', {
        on: [
          stroke(k.line([-11, -10], [11, 10]), 'red', 6, 'base'),
          stroke(k.line([11, -10], [-11, 10]), 'red', 6, 'base'),
        ],
      }),
      [-22, 22].map((x) => flat(k.circle(x, -14, 2.6), 'iron')),
    ]),
  ),
  at(-78, 22, k.grass(30)),
  at(58, 66, k.grass(24)),
);

const crack = (points: k.Point[]) => [
  stroke(k.line(...points), 'flame', 13, 'base', 0.5),
  stroke(k.line(...points), 'ink', 8),
  stroke(k.line(...points), 'lemon', 4, 'light'),
];
/**
 * The first crack is the trunk. Each branch starts on one of its points, (-10, -70), (8, -46) or
 * (10, -92), so moving such a point means moving the branch with it.
 */
const cracked = unit(
  ground,
  castleWall([
    filled,
    crack([
      [-4, -116],
      [10, -92],
      [-10, -70],
      [8, -46],
      [-4, -20],
    ]),
    crack([
      [-10, -70],
      [-30, -60],
    ]),
    crack([
      [8, -46],
      [30, -52],
    ]),
    crack([
      [10, -92],
      [28, -100],
    ]),
  ]),
  at(-24, 46, [
    k.stone(24, 16, 'brick'),
    at(24, 10, k.stone(20, 13, 'brick')),
    at(-18, -8, k.stone(16, 11, 'brick')),
  ]),
  at(62, 62, k.pickaxe(64, 'iron'), { rotate: 24 }),
);

/**
 * The six x values, the six lengths and the six leaf counts belong together by index. A tendril
 * added to only one list would get NaN as its end and no leaves. Index 0 hangs at x -52, ends at
 * -128 + 84 = -44 and carries five leaves from -130 down to -58, alternating left and right.
 * Nothing hangs between -28 and 28, so the eyes stay visible.
 */
const hidden = unit(
  ground,
  castleWall(
    [
      flat(arch(48, 130), 'night', 'line'),
      // Two eyes, and nothing else.
      [-10, 10].map((x) => [
        flat(k.ellipse(x, -66, 6, 8), 'lemon'),
        flat(k.ellipse(x, -66, 2.4, 6), 'ink', 'line'),
      ]),
      body(
        k.poly(
          [
            [-38, 0],
            [-38, -34],
            [-24, -28],
            [-16, -14],
            [0, -18],
            [10, -6],
            [38, -12],
            [38, 0],
          ],
          2,
        ),
        k.mix('brick', 'clay', 0.4),
      ),
    ],
    // Ivy hangs before it like a curtain.
    [-52, -40, -28, 28, 40, 52].map((x, index) => [
      tube(
        [
          [x, -140],
          [x + 3, -100],
          [x - 2, -128 + [84, 50, 26, 22, 46, 90][index]!],
        ],
        'moss',
        5,
        2,
      ),
      ivy(
        Array.from({ length: [5, 4, 2, 2, 3, 5][index]! }, (_, leaf) => [
          x + (leaf % 2 ? 6 : -6),
          -130 + leaf * 18,
          leaf % 2 ? 130 : -130,
        ]),
      ),
    ]),
  ),
  at(-30, 48, [
    k.stone(34, 22, 'brick'),
    at(30, 12, k.stone(26, 17, 'brick')),
    at(4, 16, k.stone(20, 13, 'brick')),
  ]),
  // It grows over the top, and somebody sings there.
  at(...iso(-0.4, -0.1, 172), [k.foliage(34, 19, 'leaf'), at(4, -14, k.bird(30, 'water'))]),
  at(...iso(0.36, -0.1, 168), k.foliage(26, 16, 'pine')),
);

/**
 * Used for the shut door and for the opened leaf in the last stage, so both read as the same door.
 */
const iron = k.mix('iron', 'night', 0.3);
/**
 * Each row of the lock table mixes numbers with a colour name, which is why the values are cast
 * when used. The lock is drawn at full size and then scaled: at 0.9 its body of 34 becomes about
 * 31 wide. The shackle comes before the body, whose top edge at -8 hides the shackle's ends at -6.
 */
const locked = unit(
  ground,
  castleWall([
    body(arch(48, 130), iron, {
      on: [
        [-19, 0, 19].map((x) => stroke(k.line([x, 0], [x, -120]), iron, 3.4)),
        [-24, -62, -96].map((y) => [
          flat(k.rect(-50, y - 6, 100, 12), steel),
          k.times(5, (index) => flat(k.circle(-32 + index * 16, y, 2.8), steel, 'line')),
        ]),
      ],
    }),
    // Better too many than too few.
    [
      [-18, -78, 0.62, 'gold'],
      [14, -80, 0.5, 'copper'],
      [0, -42, 0.9, 'gold'],
      [-24, -40, 0.46, 'silver'],
      [25, -44, 0.56, 'copper'],
    ].map(([x, y, size, paint]) =>
      at(
        x as number,
        y as number,
        [
          stroke(path('M-10 -6L-10 -16C-10 -30 10 -30 10 -16L10 -6'), 'iron', 9),
          stroke(path('M-10 -6L-10 -16C-10 -30 10 -30 10 -16L10 -6'), 'iron', 4.6, 'light'),
          body(k.rect(-17, -8, 34, 28, 7), paint as k.ColorName, { gloss: true }),
          flat(k.circle(0, 4, 4.6), 'ink', 'line'),
        ],
        { scale: size as number },
      ),
    ),
  ]),
  [-0.62, 0.62].map((u) =>
    at(...iso(u, 0.12, 84), [
      tube(
        [
          [0, 4],
          [0, -12],
        ],
        'iron',
        6,
      ),
      k.moving('fire', at(0, -10, k.flame(30))),
    ]),
  ),
  at(-84, 20, k.grass(26)),
);

/**
 * The five steps climb by 10 each and fade from full opacity to 1 - 4 * 0.16 = 0.36, so they
 * dissolve into the light; a seventh step would come close to nothing. The door leaf is drawn
 * outside the wall, after the light on the ground, because it swings out in front of both. Its
 * bands slant downwards to the left like the leaf itself.
 */
const open = unit(
  k.glow(-14, -40, 160, 'lemon', 0.5),
  ground,
  castleWall([
    body(arch(48, 130), 'lemon', {
      on: [
        flat(k.circle(0, -50, 36), 'milk', 'light', 0.8),
        k.times(5, (index) => [
          flat(k.rect(-40, -index * 10 - 9, 80, 10), 'honey', index % 2 ? 'light' : 'base', 1 - index * 0.16),
        ]),
      ],
    }),
  ]),
  // Light falls on the ground before it.
  flat(k.poly([iso(-0.36, 0.1), iso(0.36, 0.1), iso(0.5, 0.7), iso(-0.5, 0.7)], 6), 'lemon', 'light', 0.5),
  at(
    ...iso(0.4, 0.1),
    body(
      k.poly(
        [
          [0, -112],
          [-34, -74],
          [-34, 40],
          [0, 0],
        ],
        4,
      ),
      iron,
      {
        on: [-26, -58, -88].map((y) =>
          flat(
            k.poly([
              [2, y],
              [-40, y + 42],
              [-40, y + 54],
              [2, y + 12],
            ]),
            steel,
          ),
        ),
      },
    ),
  ),
  [-0.62, 0.62].map((u) =>
    at(...iso(u, 0.12, 84), [
      tube(
        [
          [0, 4],
          [0, -12],
        ],
        'iron',
        6,
      ),
      k.moving('fire', at(0, -10, k.flame(30))),
    ]),
  ),
  at(...iso(0, -0.1, 182), [k.flag(46, lacquer)]),
  at(-46, -96, k.sparkle(16, 'milk')),
  at(-60, 16, k.sparkle(13, 'lemon')),
);

/**
 * Each list runs from the worst state to the finished one. The order of the array is the only
 * record of that progress here, so a new stage has to go in at its proper place.
 */
export const sets = [
  k.family('rptrolley', [overturned, onWheels, onRails, withBrake, steamTrolley]),
  k.family('rpcrane', [collapsedCrane, hooklessCrane, workingCrane]),
  k.family('rppress', [rustyPress, oiledPress, workingPress]),
  k.family('rpdoorway', [walledUp, cracked, hidden, locked, open]),
];
