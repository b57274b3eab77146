/*
 * Builds the drawings of four kinds of gear, namely axes, cuirasses, helms and shields, and
 * exports them as families for display. Each drawing is composed once, when the module loads, so
 * shared paints, paths and small helpers must be declared above the first drawing that uses them.
 * Height runs towards negative y, and a piece is listed from back to front: glow and shadow first,
 * then what lies behind, then the main body, then trim. Symmetrical parts are made by mapping over
 * -1 and 1, which multiplies x by the side or flips a shape drawn for one side.
 */
import * as k from '../../kit.ts';
import { sized } from './parts.ts';

const { at, shadow, unit } = k;

// What the Dragon Forge makes. All stand upright, so that they fit their owner's hands.

const shape = (size: number, points: k.Point[], round = 2) => k.poly(sized(size, points), round);

// Axes, their grip's end at (0, 0).

const grip = (h: number, paint: k.Paint = 'wood', width = 8) =>
  k.tube(
    [
      [0, 0],
      [0, -h],
    ],
    paint,
    width,
  );
/**
 * Wraps slanting bands around a grip. Here h is the height at which the lowest band starts, not
 * the length of the grip: bound(10, 'cloth') puts the left ends at y -10, -18 and -26, with each
 * right end 3 higher. Pass the same width as to grip when that is not near 9, because the bands
 * reach 0.7 of it to either side and would otherwise end inside the wood.
 */
const bound = (h: number, paint: k.Paint, count = 3, width = 9) =>
  k.times(count, (index) =>
    k.band(k.line([-width * 0.7, -h - index * 8], [width * 0.7, -h - index * 8 - 3]), paint, 5.5),
  );
/** Sharp edge of a blade: the outer part of its shape. */
const edge = (way: k.Shape, paint: k.Paint = 'milk', width = 8) => k.stroke(way, paint, width, 'light');

/**
 * The grip ends at -56, inside the outline of the stone, so its end stays hidden as long as the
 * head is drawn after it. The two straw bands run between y -64 and -36 with opposite slants and
 * cross at (0, -50), right over the grip.
 */
const stoneAxe = unit(
  shadow(2, 2, 38, 16),
  at(
    -4,
    2,
    [
      grip(56, 'wood', 8),
      k.body(
        shape(
          1,
          [
            [-22, -58],
            [8, -64],
            [32, -60],
            [36, -46],
            [28, -34],
            [4, -38],
            [-20, -42],
          ],
          6,
        ),
        k.mix('slate', 'iron', 0.3),
      ),
      [-1, 1].map((side) => k.band(k.line([side * 8, -64], [side * -8, -36]), 'straw', 5)),
    ],
    { rotate: 12 },
  ),
);
/**
 * The bright edge follows the curve of the blade but starts 2 above its upper corner and ends 2
 * below the lower one, so that it reaches fully into both tips. Change the two paths together.
 */
const hatchet = unit(
  shadow(2, 2, 40, 16),
  at(
    -4,
    2,
    [
      grip(74, 'wood', 8),
      bound(10, 'cloth'),
      k.body(
        k.path('M-9 -78L8 -78C20 -78 28 -84 40 -84C46 -68 44 -52 36 -40C26 -50 16 -54 -9 -56Z'),
        'iron',
        {
          on: edge(k.path('M40 -86C46 -68 44 -52 36 -38'), 'silver', 9),
        },
      ),
    ],
    { rotate: 12 },
  ),
);
/**
 * The small poll behind the grip reaches to x -8 while the blade begins at -9, and the blade comes
 * later in the list, so this overlap of 1 closes the joint. The gold knob at -96 covers the end of
 * the grip at -92 and the top of the blade.
 */
const steelAxe = unit(
  shadow(2, 2, 42, 17),
  at(
    -8,
    2,
    [
      grip(92, 'wood', 9),
      bound(12, 'red', 4),
      k.body(
        shape(
          1,
          [
            [-22, -84],
            [-8, -90],
            [-8, -70],
            [-22, -74],
          ],
          2,
        ),
        'silver',
        { line: 3 },
      ),
      k.body(
        k.path('M-9 -94L10 -94C22 -94 30 -104 44 -112C56 -90 56 -62 42 -40C32 -56 22 -64 -9 -66Z'),
        'silver',
        {
          on: [
            edge(k.path('M44 -114C56 -90 56 -62 42 -38'), 'milk', 10),
            k.flat(k.circle(12, -80, 5), 'iron'),
          ],
        },
      ),
      at(0, -96, k.body(k.circle(0, 0, 7), 'gold', { line: 2.8 })),
    ],
    { rotate: 10 },
  ),
);
/**
 * Half of a double-headed axe, drawn for the right side; side -1 mirrors the same path, so both
 * halves stay alike. The at with zero offsets is there just to carry the flip. The inner end
 * begins at x 5 and not at 0, so the caller has to cover the middle, as battleAxe does with its
 * iron plate.
 */
const moonBlade = (side: 1 | -1, paint: k.Paint, on?: k.Art) =>
  at(
    0,
    0,
    k.body(k.path('M5 -102C18 -102 26 -112 42 -124C60 -100 60 -66 42 -44C28 -58 18 -66 5 -68Z'), paint, {
      on: [edge(k.path('M42 -126C60 -100 60 -66 42 -42'), 'milk', 10), on],
    }),
    { flip: side < 0 },
  );
/**
 * The iron plate spans x -11 to 11 and y -106 to -64. It must follow both blades, since it hides
 * their inner ends at x -5 and 5. The gem at -85 is the exact middle of the plate; move both
 * together.
 */
const battleAxe = unit(
  shadow(0, 2, 48, 18),
  at(0, 3, [
    grip(116, 'timber', 10),
    bound(12, 'gold', 4, 10),
    moonBlade(-1, 'silver'),
    moonBlade(1, 'silver'),
    k.body(k.rect(-11, -106, 22, 42, 6), 'iron'),
    at(0, -85, k.gem(9, 'red')),
    at(0, -114, k.body(k.petal(26, 17, 1), 'silver', { line: 3 })),
  ]),
);
/**
 * A stem 22 high, centred on y, with a hook to its right. Since the hook reaches 8 beyond the
 * stem, x marks the stem and not the middle of the sign. That is why runeAxe sets the central one
 * at -3, where it spans -3 to 5.
 */
const rune = (x: number, y: number, paint: k.Paint = 'sky') =>
  at(x, y, [
    k.stroke(k.line([0, -11], [0, 11]), paint, 4.4, 'light'),
    k.stroke(k.line([0, -8], [8, -1], [0, 4]), paint, 4.4, 'light'),
  ]);
/**
 * Each blade carries its rune in its own art, so the flip of the left side mirrors the rune along
 * with the metal. The silver plate runs from -132 to -58, which covers the inner ends of the
 * blades and the top of the grip at -130; its rune sits at the midpoint, -95.
 */
const runeAxe = unit(
  k.glow(0, -92, 74, 'sky', 0.55),
  shadow(0, 2, 52, 19),
  at(0, 3, [
    grip(130, 'night', 11),
    bound(14, 'silver', 5, 11),
    [-1, 1].map((side) =>
      at(
        0,
        0,
        k.body(
          k.path(
            'M6 -116C18 -112 30 -128 34 -146C48 -138 66 -116 64 -92C64 -70 50 -48 38 -42C34 -58 20 -70 6 -72Z',
          ),
          'night',
          {
            on: [
              edge(k.path('M34 -148C50 -138 66 -116 64 -92C64 -70 50 -48 38 -40'), 'sky', 9),
              rune(28, -94),
            ],
          },
        ),
        { flip: side < 0 },
      ),
    ),
    k.body(
      shape(
        1,
        [
          [-12, -120],
          [0, -132],
          [12, -120],
          [12, -70],
          [0, -58],
          [-12, -70],
        ],
        3,
      ),
      'silver',
    ),
    rune(-3, -95, 'blue'),
  ]),
);
/** Out of the dragon's open mouth comes the blade. */
const fireAxe = unit(
  k.glow(14, -112, 92, 'flame', 0.7),
  shadow(0, 2, 56, 20),
  at(-12, 3, [
    grip(118, 'ink', 12),
    bound(14, 'gold', 6, 12),
    k.body(
      k.path(
        'M8 -128C26 -124 34 -146 30 -166C48 -154 52 -138 58 -140C68 -150 66 -160 64 -166C86 -144 92 -112 78 -88C74 -80 78 -70 84 -66C66 -60 56 -70 52 -62C48 -52 52 -44 56 -40C36 -44 26 -62 10 -76Z',
      ),
      'flame',
      {
        on: [
          k.flat(
            k.path('M8 -122C30 -118 40 -130 42 -144C60 -130 72 -116 62 -92C48 -80 36 -74 10 -82Z'),
            'lemon',
            'light',
            0.85,
          ),
          k.flat(k.path('M4 -116C24 -114 36 -112 40 -102C32 -92 20 -88 4 -90Z'), 'milk', 'shine', 0.8),
        ],
      },
    ),
    at(-2, -132, k.dragonHorn(34, 'cream', 0.5), { flip: true, rotate: -26 }),
    k.body(
      k.blob(
        [
          [-22, -128],
          [-4, -142],
          [14, -138],
          [34, -126],
          [32, -116],
          [14, -114],
          [8, -104],
          [14, -94],
          [30, -92],
          [30, -82],
          [8, -74],
          [-12, -78],
          [-24, -100],
        ],
        0.8,
      ),
      'red',
    ),
    [
      [20, -117, 1],
      [28, -118, 1],
      [20, -91, -1],
    ].map(([x, y, way]) =>
      k.body(
        shape(
          1,
          [
            [x! - 4, y!],
            [x! + 4, y!],
            [x!, y! + way! * 9],
          ],
          1,
        ),
        'milk',
        { line: 2 },
      ),
    ),
    k.flat(k.ellipse(3, -125, 5.4, 5), 'lemon', 'light'),
    k.flat(k.ellipse(4, -125, 2, 4.6), 'ink', 'line'),
    k.thorns(
      [
        [-24, -80],
        [-24, -104],
        [-18, -128],
      ],
      14,
      'gold',
      3,
    ),
  ]),
);

// Cuirasses, the middle of their lower edge at (0, 0).

const bust = (h: number, on?: k.Art, paint: k.Paint = 'wood') => [
  k.tube(
    [
      [0, 2],
      [0, -h],
    ],
    paint,
    9,
  ),
  k.cylinder(24, 7, paint),
  on,
];
/**
 * One mixed paint serves both cloth and stitching, so the seams are told apart by shade alone and
 * follow if the mix changes.
 */
const quilted = k.mix('teal', 'cream', 0.45);
/**
 * Two sets of parallel seams, 15 apart, lean in opposite directions and form the diamonds of the
 * quilting. For index 0 they run from (-34, 8) to (34, -66) and from (34, 8) to (-34, -66),
 * crossing at (0, -29). Seven of each are needed to reach the sides, because each seam travels 68
 * across on its way up. They begin below the hem and end above the shoulders so that no seam stops
 * short.
 */
const paddedVest = unit(
  shadow(0, 2, 44, 17),
  k.body(
    k.path(
      'M-30 0C-34 -18 -38 -32 -30 -40C-28 -50 -26 -58 -22 -62L-8 -62C-6 -52 6 -52 8 -62L22 -62C26 -58 28 -50 30 -40C38 -32 34 -18 30 0C12 7 -12 7 -30 0Z',
    ),
    quilted,
    {
      on: [
        [-3, -2, -1, 0, 1, 2, 3].map((index) => [
          k.stroke(k.line([index * 15 - 34, 8], [index * 15 + 34, -66]), quilted, 2.6, 'dark'),
          k.stroke(k.line([index * 15 + 34, 8], [index * 15 - 34, -66]), quilted, 2.6, 'dark'),
        ]),
        k.stroke(k.line([0, -56], [0, 8]), quilted, 3.4),
      ],
    },
  ),
  [-40, -24, -8].map((y) => k.band(k.line([-7, y], [7, y]), 'red', 5.5)),
);
/**
 * Shared by the belts, the cap and the studded shield further down as well, so a new mix recolours
 * all of them.
 */
const leather = k.mix('timber', 'plum', 0.3);
/**
 * The hanging strips come first so that the body hides their upper ends at -22. Their height
 * shrinks with the distance from the middle: the one at x 0 is 26 high and ends at 4, those at -28
 * and 28 are 21.52 high and end at about -0.5. This gives the lower edge its curve.
 */
const leatherCuirass = unit(
  shadow(0, 2, 46, 18),
  [-28, -14, 0, 14, 28].map((x) =>
    k.body(k.rect(x - 8, -22, 16, 26 - Math.abs(x) * 0.16, 4), k.shade(leather, 0.08), { line: 3 }),
  ),
  k.body(
    k.path(
      'M-30 -14C-34 -40 -36 -46 -30 -56C-30 -66 -28 -74 -24 -80L-10 -80C-6 -66 6 -66 10 -80L24 -80C28 -74 30 -66 30 -56C36 -46 34 -40 30 -14C12 -8 -12 -8 -30 -14Z',
    ),
    leather,
    {
      on: [k.stroke(k.path('M0 -66L0 -10M-26 -44C-14 -36 -4 -38 0 -44C4 -38 14 -36 26 -44'), leather, 3.4)],
    },
  ),
  [-1, 1].map((side) => [
    k.band(k.line([side * 17, -84], [side * 18, -66]), 'gold', 8),
    k.body(k.ellipse(side * 33, -62, 9, 13), leather, { line: 3 }),
  ]),
  k.band(k.path('M-32 -20C-12 -13 12 -13 32 -20'), 'gold', 9),
);
/**
 * Fills an area w wide, centred on x 0, and h high, rising from y 0. Rows lie 9 apart and rings 11
 * apart, and each odd row is moved right by half a step, 5.5, so that the rings interlock. For
 * rings(130, 104) that makes 12 rows of 13: even rows run from x -65 to 67, odd ones from -59.5 to
 * 72.5, and the top row lies at -99.
 */
const rings = (w: number, h: number) =>
  k.times(Math.ceil(h / 9), (row) =>
    k.times(Math.ceil(w / 11) + 1, (column) =>
      k.stroke(k.circle(-w / 2 + (column + (row % 2) / 2) * 11, -row * 9, 4.6), 'iron', 2.6, 'line', 0.75),
    ),
  );
/**
 * The coat's outline includes the short sleeves, which reach x -58 and 58, hence a ring pattern
 * 130 wide and not merely as wide as the chest. If the outline grows, enlarge the pattern too, or
 * bare silver shows at its ends. The lower points alternate between about -10 and -1 to make the
 * jagged hem.
 */
const chainMail = unit(
  shadow(0, 2, 46, 18),
  bust(94),
  k.body(
    k.poly(
      [
        [-34, -10],
        [-24, -2],
        [-14, -10],
        [-5, -1],
        [5, -10],
        [14, -1],
        [24, -10],
        [34, -2],
        [34, -44],
        [44, -38],
        [58, -54],
        [42, -82],
        [20, -94],
        [8, -84],
        [-8, -84],
        [-20, -94],
        [-42, -82],
        [-58, -54],
        [-44, -38],
        [-34, -44],
      ],
      4,
    ),
    'silver',
    { on: rings(130, 104) },
  ),
  k.band(k.path('M-35 -34C-12 -27 12 -27 35 -34'), leather, 9),
  at(0, -30, k.body(k.rect(-8, -7, 16, 14, 3), 'gold', { line: 2.8 })),
);
/**
 * A shoulder plate around (x, y), with all its measures in shares of r. With y -88 and r 18 the
 * corners lie at -77.2, the top of the dome at -98.8 and the lowest point at about -73. The rim
 * repeats the lower curve of the plate in the other direction, so a change to the factors 0.6, 0.4
 * or 0.9 has to be made in both paths.
 */
const pauldron = (x: number, y: number, r: number, paint: k.Paint, rim: k.Paint) => [
  k.body(
    k.path(
      `M${x - r} ${y + r * 0.6}C${x - r * 1.2} ${y - r} ${x + r * 1.2} ${y - r} ${x + r} ${y + r * 0.6}C${x + r * 0.4} ${y + r * 0.9} ${x - r * 0.4} ${y + r * 0.9} ${x - r} ${y + r * 0.6}Z`,
    ),
    paint,
  ),
  k.band(
    k.path(
      `M${x - r} ${y + r * 0.6}C${x - r * 0.4} ${y + r * 0.9} ${x + r * 0.4} ${y + r * 0.9} ${x + r} ${y + r * 0.6}`,
    ),
    rim,
    6,
  ),
];
/**
 * One breastplate for the steel, gilt and scale cuirasses. Its lower corners lie at -30, the
 * height at which tassets hang, and the belts of all three are fitted to this waist, so moving the
 * lower edge means moving those too.
 */
const breast =
  'M-36 -30C-46 -60 -42 -84 -26 -104L-12 -104C-8 -94 8 -94 12 -104L26 -104C42 -84 46 -60 36 -30C20 -18 -20 -18 -36 -30Z';
/**
 * Two thigh plates, mirrored through the side * 4 and side * 6 terms. Their straight tops are 38
 * wide around x -20 and 20, which leaves a gap of 2 in the middle. The extra length moves just the
 * lower points and the rim, so the top stays at the waist. The tip comes to lie at 6 + long: 10
 * for the gilt cuirass, whose group is lifted by 10, and 14 for the scale cuirass, lifted by 14,
 * so both end at 0.
 */
const tassets = (paint: k.Paint, rim: k.Paint, long = 0) =>
  [-1, 1].map((side) =>
    at(
      side * 20,
      -30,
      k.body(
        shape(
          1,
          [
            [-19, 0],
            [19, 0],
            [side * 4 + 18, 26 + long],
            [side * 6, 36 + long],
            [side * 4 - 18, 26 + long],
          ],
          4,
        ),
        paint,
        { on: k.stroke(k.line([-30, 18 + long], [0, 27 + long], [30, 18 + long]), rim, 4.6, 'base') },
      ),
    ),
  );
/**
 * The order matters: the breastplate covers the tops of the tassets, the pauldrons cover its
 * shoulders, and the belt comes last to hide the seam at the waist.
 */
const steelCuirass = unit(
  shadow(0, 3, 48, 18),
  bust(112),
  tassets('silver', 'iron'),
  k.body(k.path(breast), 'silver', {
    gloss: true,
    on: [
      k.stroke(k.line([0, -96], [0, -16]), 'silver', 3.6, 'dark'),
      k.stroke(k.path('M-38 -56C-20 -42 -6 -46 0 -54C6 -46 20 -42 38 -56'), 'silver', 3.6, 'dark'),
    ],
  }),
  [-1, 1].map((side) => pauldron(side * 38, -88, 18, 'silver', 'iron')),
  k.band(k.path('M-37 -32C-18 -20 18 -20 37 -32'), leather, 9),
);
/**
 * The red cloak comes first, so that it hangs behind the stand and shows to both sides of the
 * armour. The undefined in bust skips its extra art to reach the paint. Cloak and stand keep their
 * place on the ground, while the armour is lifted by 10 as one group. On each shoulder the larger
 * plate follows the smaller outer one and overlaps it.
 */
const giltCuirass = unit(
  shadow(0, 3, 56, 20),
  k.body(
    k.path(
      'M-28 -112C-62 -80 -62 -30 -66 -4C-48 8 -34 -4 -20 4C-6 10 10 0 22 6C36 10 50 -2 66 -4C62 -30 62 -80 28 -112Z',
    ),
    'red',
  ),
  bust(126, undefined, 'timber'),
  at(0, -10, [
    tassets('gold', 'red', 4),
    k.body(k.path(breast), 'gold', {
      gloss: true,
      on: [
        k.stroke(k.path('M-30 -40C-12 -28 12 -28 30 -40'), 'honey', 4, 'dark'),
        k.stroke(k.path('M-34 -70C-20 -52 -8 -56 0 -66C8 -56 20 -52 34 -70'), 'honey', 4, 'dark'),
      ],
    }),
    [-1, 1].map((side) => [
      pauldron(side * 45, -80, 17, 'honey', 'red'),
      pauldron(side * 38, -92, 20, 'gold', 'red'),
    ]),
    at(0, -60, k.gem(14, 'teal')),
    k.band(k.path('M-37 -32C-18 -20 18 -20 37 -32'), 'red', 9),
  ]),
);
/**
 * Also the skin of the winged helm and the dragon shield, which keeps the grandest pieces in one
 * colour.
 */
const dragonSkin = k.mix('red', 'berry', 0.3);
/**
 * Wings go before the stand and the armour, so their roots disappear behind the chest. The horns
 * likewise precede the pauldrons that cover their bases. The eye on the chest is three ellipses on
 * one centre; the pupil has the same half height as the iris, 8.5, and so becomes a slit from top
 * to bottom.
 */
const scaleCuirass = unit(
  k.glow(0, -80, 96, 'flame', 0.5),
  shadow(0, 3, 58, 21),
  [-1, 1].map((side) =>
    at(side * 26, -98, k.wing(62, 'gold', { web: 'flame', fingers: 3 }), {
      flip: side < 0,
      rotate: side * 8,
    }),
  ),
  bust(134, undefined, 'ink'),
  at(0, -14, [
    tassets(dragonSkin, 'gold', 8),
    k.body(k.path(breast), dragonSkin, { on: at(0, -8, k.scales(dragonSkin, 100, 100, 15)) }),
    [-1, 1].map((side) => [
      at(side * 48, -100, k.dragonHorn(28, 'cream', 0.5), { flip: side < 0, rotate: side * 26 }),
      pauldron(side * 40, -88, 21, dragonSkin, 'gold'),
    ]),
    k.band(k.path('M-37 -32C-18 -20 18 -20 37 -32'), 'gold', 10),
    at(0, -64, [
      k.body(k.ellipse(0, 0, 15, 13), 'gold'),
      k.flat(k.ellipse(0, 0, 9.5, 8.5), 'lemon', 'light'),
      k.flat(k.ellipse(0, 0, 3, 8.5), 'ink', 'line'),
    ]),
  ]),
);

// Helms, the middle of their lower edge at (0, 0).

const bowl = (r: number, h: number) =>
  k.path(
    `M${-r} 0C${-r * 1.1} ${-h * 0.7} ${-r * 0.66} ${-h} 0 ${-h}C${r * 0.66} ${-h} ${r * 1.1} ${-h * 0.7} ${r} 0C${r * 0.5} ${r * 0.24} ${-r * 0.5} ${r * 0.24} ${-r} 0Z`,
  );
/**
 * Band along the lower edge of a helm. Its control points, at half of r across and 0.24 of r down,
 * are those of bowl, so with the same r the band lies exactly on the edge; for 34 it sags by about
 * 6 in the middle. Keep the factors equal in both. Inside pauldron and tassets the word rim means
 * a paint parameter, not this function.
 */
const rim = (r: number, paint: k.Paint, width = 10, y = 0) =>
  k.band(
    k.path(`M${-r} ${y}C${-r * 0.5} ${y + r * 0.24} ${r * 0.5} ${y + r * 0.24} ${r} ${y}`),
    paint,
    width,
  );

/**
 * The ear flaps are drawn before the cap and start above its edge, so they seem to come out from
 * under it. The cap is lifted by 14, which leaves them room to hang. Both seams meet at (0, -42),
 * where the straw button hides the join.
 */
const leatherCap = unit(
  shadow(0, 2, 42, 17),
  [-1, 1].map((side) =>
    k.body(k.path(`M${side * 32} -20L${side * 14} -12L${side * 20} 14L${side * 34} 8Z`), leather, {
      line: 3,
    }),
  ),
  at(0, -14, [
    k.body(bowl(34, 40), leather, {
      on: [k.stroke(k.path('M-30 0Q-16 -30 0 -42M30 0Q16 -30 0 -42'), 'cream', 3, 'base')],
    }),
    rim(34, 'straw', 9),
    at(0, -40, k.body(k.circle(0, 0, 5), 'straw', { line: 2.6 })),
  ]),
);
/**
 * Lifting the helm by 18 brings the tip of the nose guard from 30 to 12. The rivets follow the sag
 * of the rim: those at x -14 and 14 sit at 3.32, the outer ones at 1.88. None is placed at the
 * middle, where the nose guard takes over.
 */
const ironHelm = unit(
  shadow(0, 2, 46, 18),
  at(0, -18, [
    k.body(k.path('M-37 0C-42 -40 -18 -56 0 -66C18 -56 42 -40 37 0C18 9 -18 9 -37 0Z'), 'iron', {
      gloss: true,
      on: k.stroke(k.line([0, -66], [0, 9]), 'iron', 4),
    }),
    rim(37, 'copper', 10),
    k.body(k.path('M-7 -2L7 -2L9 26L0 30L-9 26Z'), 'copper', { line: 3 }),
    [-26, -14, 14, 26].map((x) => k.flat(k.circle(x, 5 - Math.abs(x) * 0.12, 2.6), 'copper', 'light')),
  ]),
);
/**
 * The horns come first so that the bowl and the copper discs hide their roots. Note that the flip
 * is on the right horn here, while the other mirrored pairs flip the left one; with the usual test
 * these horns would bend the other way. The crest is a stroke of 11 under one of 6, which leaves a
 * border of 2.5 along each side.
 */
const hornedHelm = unit(
  shadow(0, 2, 50, 19),
  at(0, -20, [
    [-1, 1].map((side) =>
      at(side * 34, -26, k.dragonHorn(56, 'cream', 0.34), { rotate: side * 52, flip: side > 0 }),
    ),
    k.body(bowl(40, 58), 'slate', {
      gloss: true,
      on: [
        k.stroke(k.line([0, -60], [0, 10]), 'copper', 11),
        k.stroke(k.line([0, -60], [0, 10]), 'copper', 6, 'base'),
      ],
    }),
    [-1, 1].map((side) => k.body(k.circle(side * 37, -24, 10), 'copper', { line: 3 })),
    rim(40, 'copper', 11),
    k.body(k.path('M-30 4L-16 9L-14 30L-26 26Z'), 'slate', { line: 3 }),
    k.body(k.path('M30 4L16 9L14 30L26 26Z'), 'slate', { line: 3 }),
  ]),
);
/**
 * Layers from back to front are the neck guard, the skull, the visor and then the gold pivots,
 * which sit on the visor's upper corners at about x -42 and 42. The eye slits and breathing holes
 * belong to the visor's own art, so they have to move with it.
 */
const visored = unit(
  shadow(0, 2, 50, 19),
  k.body(
    k.poly(
      [
        [-34, -6],
        [34, -6],
        [42, 4],
        [0, 16],
        [-42, 4],
      ],
      4,
    ),
    'silver',
  ),
  k.body(k.path('M-36 -4C-50 -60 -34 -94 0 -96C34 -94 50 -60 36 -4C18 6 -18 6 -36 -4Z'), 'silver', {
    gloss: true,
  }),
  // The visor is pushed out like a beak.
  k.body(
    k.path('M-42 -60C-24 -74 24 -74 42 -60C40 -40 20 -20 0 -8C-20 -20 -40 -40 -42 -60Z'),
    k.shade('silver', 0.2),
    {
      on: [
        [-1, 1].map((side) =>
          k.flat(
            k.poly(
              [
                [side * 6, -54],
                [side * 34, -60],
                [side * 32, -50],
                [side * 6, -46],
              ],
              2,
            ),
            'ink',
            'line',
          ),
        ),
        [-8, 0, 8].map((x) => k.stroke(k.line([x, -36], [x, -26]), 'ink', 3.4)),
      ],
    },
  ),
  [-1, 1].map((side) => k.body(k.circle(side * 41, -58, 8), 'gold', { line: 2.8 })),
  at(0, -94, k.body(k.petal(20, 12, 1), 'silver', { line: 2.8 })),
);
/**
 * Each row gives a feather's turn, length and paint. The outer feathers come first and the
 * tallest, upright one last, so it stands in front. All spring from (0, -72), inside the skull
 * drawn afterwards, which hides the quills. The casts are needed because the mixed rows widen to
 * string or number; they also mean that the compiler won't catch a misspelt colour in this table.
 */
const plumed = unit(
  shadow(0, 3, 52, 19),
  [
    [-46, 62, 'red'],
    [46, 62, 'red'],
    [-24, 74, 'teal'],
    [24, 74, 'teal'],
    [0, 82, 'red'],
  ].map(([turn, length, paint]) =>
    at(0, -72, k.feather(length as number, paint as k.ColorName, 'gold'), { rotate: turn as number }),
  ),
  k.body(k.path('M-38 -6C-48 -58 -32 -84 0 -86C32 -84 48 -58 38 -6L20 8L14 -28L-14 -28L-20 8Z'), 'gold', {
    gloss: true,
    on: k.stroke(k.path('M-46 -42C-20 -54 20 -54 46 -42'), 'red', 8, 'base'),
  }),
  k.flat(k.path('M-13 -30L13 -30L18 4C8 9 -8 9 -18 4Z'), 'ink', 'line'),
  k.body(k.path('M-5 -40L5 -40L7 -14L0 -8L-7 -14Z'), 'gold', { line: 2.8 }),
  at(0, -66, k.gem(11, 'teal')),
);
/**
 * The dark opening for the face follows the scaled skull, and the gold dragon's head follows both,
 * with its own eyes, nostrils and horns on top. The scales cover 110 by 100 because the skull is
 * about as large. The two cheek bands are written out separately, so an edit to one must be
 * mirrored in the other by changing the sign of x.
 */
const wingHelm = unit(
  k.glow(0, -70, 100, 'flame', 0.5),
  shadow(0, 3, 56, 20),
  [-1, 1].map((side) =>
    at(side * 36, -56, k.wing(76, 'gold', { web: dragonSkin, fingers: 4 }), {
      flip: side < 0,
      rotate: side * 6,
    }),
  ),
  k.body(
    k.path('M-40 -8C-52 -64 -34 -94 0 -98C34 -94 52 -64 40 -8L22 10L16 -26L-16 -26L-22 10Z'),
    dragonSkin,
    { on: at(0, 0, k.scales(dragonSkin, 110, 100, 15)) },
  ),
  k.flat(k.path('M-15 -28L15 -28L20 5C8 11 -8 11 -20 5Z'), 'ink', 'line'),
  // A dragon looks out over the forehead.
  k.body(
    k.blob([
      [-20, -88],
      [0, -98],
      [20, -88],
      [24, -66],
      [14, -44],
      [0, -36],
      [-14, -44],
      [-24, -66],
    ]),
    'gold',
    { gloss: true },
  ),
  [-1, 1].map((side) => [
    k.body(
      k.poly(
        [
          [side * 5, -66],
          [side * 19, -74],
          [side * 16, -62],
        ],
        1.5,
      ),
      'teal',
      { line: 2.4 },
    ),
    k.flat(k.ellipse(side * 5, -48, 2.6, 2), 'gold', 'line'),
    at(side * 15, -88, k.dragonHorn(30, 'cream', 0.4), { flip: side < 0, rotate: side * 14 }),
  ]),
  k.band(k.path('M-41 -14C-34 -14 -24 -18 -17 -26'), 'gold', 7),
  k.band(k.path('M41 -14C34 -14 24 -18 17 -26'), 'gold', 7),
);

// Shields, leaning back a little; (0, 0) is the lowest point.

const prop = (h: number) =>
  k.tube(
    [
      [10, -h * 0.7],
      [h * 0.42, 0],
    ],
    'timber',
    8,
  );
/**
 * Three upright joints at half the radius and the middle. Each is 1.2 times the radius long to
 * both sides, so it crosses the whole disc: for 31 they stand at x -15.5, 0 and 15.5 and run from
 * -37.2 to 37.2.
 */
const boards = (r: number) =>
  [-0.5, 0, 0.5].map((x) => k.stroke(k.line([x * r, -r * 1.2], [x * r, r * 1.2]), 'wood', 3, 'line', 0.7));
/**
 * As with all the shields, the prop comes first so that its upper end vanishes behind the face;
 * prop(56) leans from (10, -39.2) to about (23.5, 0). The face is drawn around its own centre and
 * lifted by slightly less than it extends below that centre, here 30 for a radius of 31, so it
 * just touches the ground. A resized shield needs a new lift.
 */
const woodenShield = unit(
  shadow(4, 2, 42, 16),
  prop(56),
  at(0, -30, [
    k.body(k.poly(k.around(10, 0, 0, 31, 31, 18), 4), 'wood', { on: boards(31) }),
    k.band(k.line([-28, -12], [28, -8]), 'straw', 6),
    k.band(k.line([-28, 12], [28, 14]), 'straw', 6),
  ]),
);
/**
 * The iron ring is 10 wide at radius 34, so it spans 29 to 39 and ends flush with the disc. A
 * lighter stroke of 6 on the same circle leaves darker borders of 2. The eight gold studs use
 * radius 34 as well, which keeps them in the middle of the ring.
 */
const studdedShield = unit(
  shadow(4, 2, 46, 17),
  prop(72),
  at(0, -38, [
    k.body(k.circle(0, 0, 39), leather, { on: boards(39) }),
    k.stroke(k.circle(0, 0, 34), 'iron', 10),
    k.stroke(k.circle(0, 0, 34), 'iron', 6, 'light'),
    k.around(8, 0, 0, 34).map(([x, y]) => k.body(k.circle(x, y, 5.4), 'gold', { line: 2.4 })),
    k.around(6, 0, 0, 19).map(([x, y]) => k.flat(k.circle(x, y, 3), 'gold', 'light')),
    k.body(k.circle(0, 0, 10), 'iron', { gloss: true, line: 3 }),
    at(0, 0, k.body(k.petal(15, 10, 1), 'iron', { line: 2.4 })),
  ]),
);
/**
 * The silver bars cross at (0, -10), which is also the centre of the raised diamond, and they run
 * past the outline so that they reach the edge on all sides.
 */
const ironShield = unit(
  shadow(4, 2, 46, 17),
  prop(92),
  at(0, -48, [
    k.body(k.path('M-38 -40L-14 -46L0 -54L14 -46L38 -40C42 -4 28 30 0 50C-28 30 -42 -4 -38 -40Z'), 'iron', {
      gloss: true,
      on: [
        k.stroke(k.line([0, -60], [0, 56]), 'silver', 10, 'base'),
        k.stroke(k.line([-50, -10], [50, -10]), 'silver', 10, 'base'),
      ],
    }),
    k.body(
      k.poly(
        [
          [0, -26],
          [14, -10],
          [0, 6],
          [-14, -10],
        ],
        2,
      ),
      'silver',
      { line: 3 },
    ),
  ]),
);
/**
 * Used twice by the painted shield, for the face and for its gold border, so that the two can't
 * drift apart.
 */
const kite = 'M-44 -46C-30 -62 30 -62 44 -46C46 -10 30 32 0 64C-30 32 -46 -10 -44 -46Z';
/**
 * Two teal rectangles on cream make the quartering: upper left and lower right, meeting at (0,
 * -4). The gold bars run through that same point and hide the joints, so they must move with the
 * rectangles. Each star stands in a teal quarter.
 */
const paintedShield = unit(
  shadow(4, 2, 50, 18),
  prop(110),
  at(0, -62, [
    k.body(k.path(kite), 'cream', {
      on: [
        k.flat(k.rect(-60, -70, 60, 66), 'teal'),
        k.flat(k.rect(0, -4, 60, 80), 'teal'),
        k.stroke(k.line([-60, -4], [60, -4]), 'gold', 6, 'base'),
        k.stroke(k.line([0, -70], [0, 70]), 'gold', 6, 'base'),
      ],
    }),
    k.band(k.path(kite), 'gold', 8),
    at(-20, -30, k.body(k.star(0, 0, 11), 'lemon', { line: 2.4 })),
    at(17, 18, k.body(k.star(0, 0, 10), 'lemon', { line: 2.4 })),
  ]),
);
/**
 * A bare piece of art around (0, 0), without unit or shadow, because the shield that places it
 * brings its own. The face reaches 20 to the sides against 35 for the mane, which leaves the mane
 * showing all round.
 */
const lion = [
  k.body(k.star(0, 0, 35, 12, 0.76, 3), 'flame'),
  k.body(
    k.blob([
      [0, -21],
      [18, -14],
      [20, 4],
      [10, 20],
      [0, 23],
      [-10, 20],
      [-20, 4],
      [-18, -14],
    ]),
    'gold',
    { line: 3 },
  ),
  [-1, 1].map((side) => [
    k.flat(k.ellipse(side * 8, -3, 2.8, 3.6), 'ink', 'line'),
    k.stroke(k.path(`M${side * 4} -9L${side * 13} -11`), 'ink', 3),
  ]),
  k.flat(
    k.poly(
      [
        [-5, 5],
        [5, 5],
        [0, 11],
      ],
      1,
    ),
    'ink',
    'line',
  ),
  k.stroke(k.path('M-8 15Q-4 18 0 13Q4 18 8 15'), 'ink', 2.6),
];
/**
 * Like kite, one outline for both the face and the border of its shield.
 */
const tower =
  'M-52 -60L-26 -54L0 -68L26 -54L52 -60C46 -38 56 -20 50 2C44 30 24 50 0 66C-24 50 -44 30 -50 2C-56 -20 -46 -38 -52 -60Z';
/**
 * The lion comes after the border, so nothing cuts into its mane. The teal studs at (-48, -56) and
 * (48, -56) cover the border's sharp upper corners.
 */
const lionShield = unit(
  shadow(4, 3, 56, 20),
  prop(124),
  at(0, -64, [
    k.body(k.path(tower), 'red'),
    k.band(k.path(tower), 'gold', 9),
    at(0, -6, lion),
    [-48, 48].map((x) => at(x, -56, k.body(k.circle(0, 0, 6), 'teal', { line: 2.6 }))),
  ]),
);
/**
 * Wings and horns come before the plates, which hide their roots. The scaled plate lies inside the
 * gold one and leaves a border of 9 at the upper corners and 13 at the lower tip. The muzzle
 * follows, then eyes, nostrils and fangs on top of it; the eyes reach out to x -34 and 34, beyond
 * the muzzle, and so rest partly on the scales.
 */
const dragonShield = unit(
  k.glow(0, -78, 104, 'flame', 0.5),
  shadow(4, 3, 62, 22),
  prop(140),
  at(0, -72, [
    [-1, 1].map((side) =>
      at(side * 30, 4, k.wing(72, 'gold', { web: 'flame', fingers: 4 }), {
        flip: side < 0,
        rotate: side * 22,
      }),
    ),
    [-1, 1].map((side) =>
      at(side * 22, -38, k.dragonHorn(52, 'cream', 0.44), { flip: side < 0, rotate: side * 16 }),
    ),
    k.body(k.path('M-50 -36C-30 -54 30 -54 50 -36C56 0 36 46 0 74C-36 46 -56 0 -50 -36Z'), 'gold'),
    k.body(k.path('M-41 -30C-24 -44 24 -44 41 -30C45 0 30 38 0 61C-30 38 -45 0 -41 -30Z'), dragonSkin, {
      on: at(0, 64, k.scales(dragonSkin, 110, 116, 15)),
      line: 3,
    }),
    k.body(
      k.blob([
        [-14, -14],
        [0, -22],
        [14, -14],
        [22, 16],
        [18, 38],
        [0, 48],
        [-18, 38],
        [-22, 16],
      ]),
      k.shade(dragonSkin, 0.12),
    ),
    [-1, 1].map((side) => [
      k.body(
        k.poly(
          [
            [side * 8, -6],
            [side * 34, -20],
            [side * 30, 0],
            [side * 14, 6],
          ],
          3,
        ),
        'lemon',
        { line: 3 },
      ),
      k.flat(k.ellipse(side * 20, -6, 2.8, 6.4), 'ink', 'line'),
      k.flat(k.ellipse(side * 8, 24, 4.4, 3), 'ink', 'line'),
      k.body(
        k.poly(
          [
            [side * 7, 38],
            [side * 16, 36],
            [side * 12, 50],
          ],
          1,
        ),
        'milk',
        { line: 2.2 },
      ),
    ]),
  ]),
);

/**
 * Each family lists its six drawings from the plainest to the grandest. The names of the constants
 * aren't passed on, so a drawing is told from its siblings by its position alone: reordering a
 * list or inserting into it changes which drawing stands at which place.
 */
export const sets = [
  k.family('drgiftaxe', [stoneAxe, hatchet, steelAxe, battleAxe, runeAxe, fireAxe]),
  k.family('drgiftcuirass', [paddedVest, leatherCuirass, chainMail, steelCuirass, giltCuirass, scaleCuirass]),
  k.family('drgifthelm', [leatherCap, ironHelm, hornedHelm, visored, plumed, wingHelm]),
  k.family('drgiftshield', [
    woodenShield,
    studdedShield,
    ironShield,
    paintedShield,
    lionShield,
    dragonShield,
  ]),
];
