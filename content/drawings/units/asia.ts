/*
 * Draws three families of pictures: temple buildings, blossoming trees and a gardener's work.
 * Small makers such as `lampion`, `column`, `screen` and `storey` return art around their own foot
 * or centre, and the large drawings place it with `at`, using `iso` to turn a floor position and
 * height into a screen point. Up is negative y. Later art is painted over earlier art, so the
 * order of arguments is the order of depth, from back to front. The constants are evaluated on
 * import, so a helper must stand above the first drawing that calls it, and `sets` comes last.
 */
import * as k from '../kit.ts';

const { at, iso, shadow, unit } = k;

/**
 * Shared by the roofs of the tea house, the building site and the palace, so a change here
 * recolours them together, along with some pots and a door.
 */
const jade = k.mix('mint', 'teal', 0.55);
/**
 * The default paint of columns, bays, bridges and storey roofs; a drawing that names no paint of
 * its own follows this one.
 */
const lacquer = k.mix('red', 'brick', 0.25);
/**
 * Used for the roofs of the three-roofed temple only. The plum trees don't depend on it: their
 * blossoms name 'berry', and the loose twig defaults to 'pink'.
 */
const plum = k.mix('plum', 'berry', 0.35);
const marble = k.mix('milk', 'silver', 0.35);

/**
 * Hangs down from (0, 0). The gold stroke lies on a wider red one, so (8 - 4.4) / 2 = 1.8 of red
 * stays visible on both sides as an edge.
 */
const tassel = (length: number) =>
  k.art(
    k.stroke(k.line([0, 0], [0, length]), 'red', 8),
    k.stroke(k.line([0, 0], [0, length]), 'gold', 4.4, 'base'),
    k.body(k.circle(0, 2, 5), 'gold', { line: 2.2 }),
  );

/** Glowing paper on ribs; (0, 0) is its centre. */
const lampion = (r: number, paint: k.Paint = 'red') =>
  k.art(
    k.glow(0, 0, r * 1.7, 'honey', 0.65),
    k.body(k.ellipse(0, 0, r, r * 0.88), paint, {
      on: [
        k.glow(0, r * 0.1, r * 0.8, 'honey', 0.85),
        [-0.66, -0.24, 0.24, 0.66].map((part) =>
          k.stroke(
            k.curve([
              [r * part * 0.6, -r],
              [r * part * 1.25, 0],
              [r * part * 0.6, r],
            ]),
            paint,
            Math.max(1.8, r * 0.07),
            'dark',
          ),
        ),
      ],
    }),
    [-1, 1].map((side) =>
      k.body(k.rect(-r * 0.42, side * r * 0.88 - r * 0.12, r * 0.84, r * 0.24, r * 0.07), 'gold', {
        line: 2.6,
      }),
    ),
  );

/**
 * The lantern's gold caps reach exactly `r` above and below its centre. With r = 38 at y -46 the
 * lower cap ends at -8, the top of the stand, so the radius, the position and the stand's height
 * must change together.
 */
const paperLantern = unit(
  shadow(0, 2, 44, 20),
  k.cylinder(25, 8, 'timber'),
  at(0, -46, lampion(38)),
  k.tube(
    [
      [-13, -82],
      [0, -96],
      [13, -82],
    ],
    'timber',
    4,
    2.4,
  ),
);

/**
 * Each tassel is drawn before its lantern and starts at 0.9 of the radius, so its upper end
 * disappears behind the lower cap. The rows mix numbers with colour names, which is why the values
 * need casts before they are used.
 */
const string = unit(
  shadow(0, 4, 80, 36),
  [-62, 62].map((x) => [
    k.tube(
      [
        [x, 6],
        [x, -98],
      ],
      lacquer,
      11,
    ),
    k.body(k.circle(x, -104, 8), 'gold', { line: 2.8 }),
    at(x, 8, k.stone(24, 14)),
  ]),
  k.stroke(
    k.curve([
      [-60, -92],
      [-28, -74],
      [0, -70],
      [28, -74],
      [60, -92],
    ]),
    'timber',
    4.5,
  ),
  [
    [-35, -50, 19, 'red'],
    [0, -40, 22, 'honey'],
    [35, -50, 19, 'red'],
  ].map(([x, y, r, paint]) =>
    at(x as number, y as number, [
      at(0, (r as number) * 0.9, tassel(14)),
      lampion(r as number, paint as k.ColorName),
    ]),
  ),
);

/** Small roof with turned-up eaves, seen from the front; (0, 0) is the middle of its foot. */
const hat = (w: number, h: number, paint: k.Paint) =>
  k.body(
    k.path(
      `M${-w / 2} ${-h * 0.24}C${-w * 0.3} ${-h * 0.3} ${-w * 0.14} ${-h * 0.7} ${-w * 0.1} ${-h}L${w * 0.1} ${-h}C${w * 0.14} ${-h * 0.7} ${w * 0.3} ${-h * 0.3} ${w / 2} ${-h * 0.24}L${w * 0.44} 0C${w * 0.2} ${h * 0.2} ${-w * 0.2} ${h * 0.2} ${-w * 0.44} 0Z`,
    ),
    paint,
  );

/**
 * The parts are stacked by their heights: foot 12, then a post of 42 reaching -54, while the lamp
 * begins at -52 and hides the joint. The four bars follow the round front of the lamp: at x = 21
 * the square root lowers a bar by about 4.5, at x = -8 by about 10.3. An x beyond 23 would make
 * the root NaN and break the path.
 */
const stoneLantern = unit(
  shadow(0, 2, 60, 30),
  k.cylinder(36, 12, 'stone'),
  at(0, -12, k.cylinder(14, 42, 'stone', { top: 11 })),
  at(0, -52, [
    k.cylinder(21, 10, 'stone', { top: 29 }),
    at(0, -10, [
      k.glow(0, -16, 56, 'honey', 0.9),
      k.cylinder(22, 34, 'honey', { on: k.glow(0, 4, 26, 'lemon', 1) }),
      [-21, -8, 10, 21].map((x) =>
        k.body(k.rect(x - 3.5, -34 + Math.sqrt(1 - (x / 23) ** 2) * 11, 7, 34, 2), 'stone', { line: 2.4 }),
      ),
      at(0, -30, [hat(106, 38, 'stone'), at(0, -38, k.body(k.drop(0, -6, 10, 1.9), 'stone'))]),
    ]),
  ]),
  at(-8, -118, k.cap(40, 'moss', 8)),
  at(-36, 16, k.grass(22)),
  at(38, 16, k.stone(22, 15)),
);

/** High arch of red wood over a stream. */
const bridgeWay = (dx: number, dy: number, up = 0): k.Point[] => [
  [-78 + dx, 4 + dy - up],
  [-44 + dx, -30 + dy - up],
  [0 + dx, -46 + dy - up],
  [44 + dx, -30 + dy - up],
  [78 + dx, 4 + dy - up],
];
/**
 * Rails and posts take their points from the same `bridgeWay`, so they bend alike. Posts end 38
 * above the way, and the balls, centred at 44 with radius 6.5, reach down to 37.5 and cover the
 * post ends.
 */
const railing = (dx: number, dy: number, paint: k.Paint) =>
  k.art(
    k.tube(bridgeWay(dx, dy, 18), paint, 5.5, 2.6),
    k.tube(bridgeWay(dx, dy, 34), paint, 7, 2.8),
    bridgeWay(dx, dy).map(([x, y]) => [
      k.tube(
        [
          [x, y],
          [x, y - 38],
        ],
        paint,
        8,
        2.8,
      ),
      k.body(k.circle(x, y - 44, 6.5), 'gold', { line: 2.6 }),
    ]),
  );
/**
 * Built from back to front: the far railing, the deck, the near beam, the near railing. The
 * railings are moved by (10, -12) and (-10, 12), opposite shifts that give the bridge its width,
 * and the deck must come between them to hide the feet of the far posts.
 */
const bridgeOf = (paint: k.Paint = lacquer) =>
  k.art(
    railing(10, -12, k.shade(paint, -0.2)),
    k.body(
      k.path(
        'M-68 -8C-30 -46 -14 -58 10 -58C34 -58 50 -46 88 -8L68 18C36 -22 22 -34 -10 -34C-34 -34 -54 -20 -88 18Z',
      ),
      'clay',
      {
        on: k.times(9, (index) =>
          k.stroke(k.line([-84 + index * 19, 30], [-62 + index * 19, -62]), 'clay', 2.6, 'line', 0.6),
        ),
      },
    ),
    k.body(
      k.path(
        'M-90 16C-50 -26 -30 -37 -10 -37C12 -37 32 -26 70 16L56 26C30 -4 12 -16 -10 -16C-32 -16 -50 -4 -76 26Z',
      ),
      paint,
    ),
    railing(-10, 12, paint),
  );

/**
 * The water is 128 wide and the bridge about 178, so both ends of the arch stand on land. Stone
 * and grass come after the bridge because they lie in front of its near edge.
 */
const footbridge = unit(
  shadow(0, 8, 106, 44),
  k.body(k.ellipse(0, 12, 64, 28), 'water', {
    depth: 4,
    on: [
      k.stroke(k.ellipse(-6, 12, 34, 11), 'sky', 3, 'light'),
      at(36, 22, k.flat(k.ellipse(0, 0, 10, 5), 'leaf')),
    ],
  }),
  bridgeOf(),
  at(-80, 30, k.stone(26, 18)),
  at(70, 32, k.grass(24)),
);

/** A ring cut out of something; bodies take it as part of their outline. */
const withHole = (shape: k.Shape, x: number, y: number, r: number): k.Shape => ({
  ...shape,
  d: `${shape.d}M${x - r} ${y}A${r} ${r} 0 1 0 ${x + r} ${y}A${r} ${r} 0 1 0 ${x - r} ${y}Z`,
});

/**
 * Grows to the right and upwards from (0, 0). Blossom rows are fractions of the length: for 46 the
 * last one sits at (46, -21.16) with size 5.98. The wood never gets thinner than 4, which is what
 * any twig of up to 50 receives.
 */
const plumTwig = (length: number, paint: k.Paint = 'pink') =>
  k.art(
    k.tube(
      [
        [0, 0],
        [length * 0.4, -length * 0.12],
        [length * 0.7, -length * 0.4],
        [length, -length * 0.44],
      ],
      'bark',
      Math.max(4, length * 0.08),
      2.4,
    ),
    [
      [0.3, -0.2, 0.13],
      [0.58, -0.2, 0.12],
      [0.72, -0.5, 0.14],
      [1, -0.46, 0.13],
    ].map(([x, y, r]) => at(length * x!, length * y!, k.blossom(length * r!, paint))),
  );

/**
 * The stone and the rose bush are drawn before the wall so that they show through its round
 * opening. The opening has radius 43; the ring strokes run at 45 with width 12, covering 39 to 51,
 * and so hide the cut edge. Moving the hole means moving both rings.
 */
const moonGate = unit(
  shadow(0, 4, 94, 42),
  at(-34, -8, k.stone(30, 24)),
  at(34, -52, k.bush(50, 38, 'rose')),
  k.body(withHole(k.rect(-80, -112, 160, 118, 4), 0, -50, 43), 'milk', { depth: 5 }),
  k.stroke(k.circle(0, -50, 45), 'slate', 12),
  k.stroke(k.circle(0, -50, 45), 'stone', 7, 'light'),
  // Tiles along the top, turned up at the ends.
  k.body(
    k.path(
      'M-104 -124C-84 -112 -70 -116 -60 -134L60 -134C70 -116 84 -112 104 -124L92 -98C40 -92 -40 -92 -92 -98Z',
    ),
    lacquer,
    {
      on: k.times(11, (index) =>
        k.stroke(k.line([-84 + index * 17, -140], [-88 + index * 17.6, -90]), lacquer, 2.8, 'line', 0.5),
      ),
    },
  ),
  k.tube(
    [
      [-62, -136],
      [62, -136],
    ],
    'gold',
    8,
  ),
  at(-62, -14, plumTwig(46)),
  at(-60, 12, k.bush(34, 26)),
  at(60, 12, k.stone(34, 24)),
);

/**
 * The shaft starts 5 up, one unit inside the foot of 6, and is 5 shorter than asked, so the
 * column's top lies exactly at `-height`: for 84 that is 5 + 79. Callers can therefore match roofs
 * and beams to the height they pass.
 */
const column = (height: number, r = 6, paint: k.Paint = lacquer) =>
  k.art(
    k.cylinder(r * 1.5, 6, 'stone', { line: 2.6 }),
    at(0, -5, k.cylinder(r, height - 5, paint, { line: 2.8, lid: false })),
  );

/**
 * Raised by the same `size * 0.7` that sets its radius, so it rests on (0, 0) and callers can
 * place it straight on the peak of a roof.
 */
const tip = (size = 12) =>
  k.body(k.drop(0, -size * 0.7, size * 0.7, 2.3), 'gold', { line: 2.8, gloss: true });

/**
 * The far column comes first, then table and stools, then the side and near columns, so the
 * furniture stands inside. The roof starts at 82, which hides the upper 2 of the columns, and its
 * peak is at 82 + 58 = 140, where the tip is placed.
 */
const pavilion = unit(
  shadow(0, 4, 94, 50),
  k.cylinder(84, 14, 'stone'),
  at(0, -14, [
    at(...iso(-0.32, -0.32), column(84)),
    at(0, -2, [k.cylinder(20, 22, 'stone', { top: 24 }), at(0, -24, k.teapot(26, 'teal'))]),
    [-34, 34].map((x) => at(x, 8, k.cylinder(10, 13, lacquer, { line: 2.8 }))),
    at(...iso(-0.32, 0.32), column(84)),
    at(...iso(0.32, -0.32), column(84)),
    at(...iso(0.32, 0.32), column(84)),
    k.pagodaRoof({ w: 0.7, d: 0.7, h: 82 }, 58, lacquer, 'gold', 0.2),
    at(0, -140, tip(15)),
    [iso(-0.52, 0.52, 76), iso(0.52, -0.52, 76)].map(([x, y]) => at(x, y, k.paperLantern(22))),
  ]),
);

/** Paper screen in a wooden lattice; (0, 0) is the middle of its foot. */
const screen = (w: number, h: number, paint: k.Paint = 'timber') =>
  k.art(
    k.body(k.rect(-w / 2, -h, w, h, 1.5), 'lemon', {
      line: 0,
      depth: 2,
      on: k.glow(0, -h / 2, w, 'milk', 0.7),
    }),
    [-0.17, 0.17].map((part) => k.stroke(k.line([w * part, 0], [w * part, -h]), paint, 2.4, 'base')),
    [0.34, 0.67].map((part) => k.stroke(k.line([-w / 2, -h * part], [w / 2, -h * part]), paint, 2.4, 'base')),
    k.stroke(k.rect(-w / 2, -h, w, h, 1.5), paint, 4, 'base'),
  );

/** Red posts that divide a wall into bays. */
const bays = (w: number, h: number, count: number, paint: k.Paint = lacquer) =>
  k.art(
    k.times(count + 1, (index) => {
      // The outer posts stand 3 inside the wall's ends, and the rest divide the space between them
      // evenly: a width of 80 with two bays gives -37, 0 and 37. `count` must be at least 1, since
      // 0 would divide zero by zero.
      const x = -w / 2 + 3 + (index * (w - 6)) / count;
      return [
        k.stroke(k.line([x, 0], [x, -h]), paint, 9),
        k.stroke(k.line([x, 0], [x, -h]), paint, 5.4, 'base'),
      ];
    }),
    [h - 3, 3].map((y) => [
      k.stroke(k.line([-w / 2, -y], [w / 2, -y]), paint, 8),
      k.stroke(k.line([-w / 2, -y], [w / 2, -y]), paint, 4.6, 'light'),
    ]),
  );

/**
 * Measures of one floor. Widths are in floor units, where 1 matches 100 of wall art, while heights
 * are in drawing units, so the two can't be compared directly.
 */
interface Storey {
  /**
   * Side of a square floor; it is used for the depth as well.
   */
  w: number;
  h: number;
  /**
   * Height of the floor above the point where the storey is placed. Upper floors use a value
   * slightly below the peak of the roof beneath, so that their walls sink into it.
   */
  z?: number;
  /**
   * Height of the roof above the walls. The peak lies at `z + h + rise`, the number from which the
   * position of a tip is reckoned.
   */
  rise: number;
  roof?: k.Paint;
  /**
   * How far the eaves reach beyond the walls, in floor units like `w`.
   */
  over?: number;
  walls?: k.Paint;
  /**
   * Art for one wall, with (0, 0) at the middle of its foot. Its presence also changes the posts:
   * a wall with art gets three bays, a bare one two.
   */
  left?: k.Art;
  right?: k.Art;
}

/** One floor of a temple under its own roof; returns art and is stacked by `z`. */
const storey = ({ w, h, z = 0, rise, roof = lacquer, over = 0.17, walls = 'cream', left, right }: Storey) => {
  // Walls and roof share this one block, so they can't drift apart when a measure changes. The box
  // is told to be roofless because the pagoda roof is drawn over it separately, and the posts
  // follow the wall art so that they cover its edges.
  const block = { w, d: w, h, z };
  return k.art(
    k.box(block, walls, {
      left: [left, bays(w * 100, h, left ? 3 : 2)],
      right: [right, bays(w * 100, h, right ? 3 : 2)],
      roofless: true,
    }),
    k.pagodaRoof(block, rise, roof, 'gold', over),
  );
};

/**
 * Fills three bays. For a width of 80 the side screens stand at about ±26.7 and are about 14.7
 * wide. A missing `middle` becomes a third screen; a given one is placed as it is, without the
 * lift of 5. The width must exceed 36 and the height 18, or a screen would have no size left.
 */
const screens = (w: number, h: number, middle?: k.Art) => [
  [-1, 1].map((side) => at((side * w) / 3, -5, screen(w / 3 - 12, h - 18))),
  middle ?? at(0, -5, screen(w / 3 - 12, h - 18)),
];

/**
 * The house stands at -14 because the wooden base is 14 high, and its peak at 74 + 66 = 140
 * carries the tip. The two walls differ: sliding screens with a red one in the middle on the left,
 * a round window on the right. The twig comes before its pot, which then hides the foot of it.
 */
const teaHouse = unit(
  shadow({ w: 1.1, d: 1.1 }),
  k.box({ w: 1.1, d: 1.1, h: 14 }, 'wood', {
    left: k.planks('wood', 112, 14, 7),
    right: k.planks('wood', 112, 14, 7),
  }),
  at(0, -14, [
    storey({
      w: 0.78,
      h: 74,
      rise: 66,
      roof: jade,
      over: 0.22,
      left: screens(78, 74, at(0, -2, screen(20, 42, 'red'))),
      // The round window shows who is at home.
      right: k.body(k.circle(0, -27, 18), 'lemon', {
        line: 4,
        on: [
          k.glow(0, -27, 18, 'milk', 0.9),
          k.stroke(k.line([0, -50], [0, 0]), 'timber', 2.6, 'base'),
          k.stroke(k.line([-20, -27], [20, -27]), 'timber', 2.6, 'base'),
        ],
      }),
    }),
    at(0, -140, tip(11)),
  ]),
  at(-30, 38, [k.stump(20, 15, 'wood'), at(0, -17, k.teapot(32, 'milk', 'red'))]),
  at(78, 22, at(0, 0, plumTwig(38), { rotate: -40 })),
  at(78, 24, k.pot(28, 22, 'teal', 'earth')),
);

/**
 * The position is the stairs' own place on the floor, not the edge of the base they lead to. The
 * two-roofed temple uses v = 0.58, just outside its base, which ends at 1.08 / 2 = 0.54.
 */
const stairs = (u: number, v: number, width = 0.3, count = 3) =>
  at(...iso(u, v), k.steps(count, marble, width));

/**
 * The lower roof peaks at 54 + 38 = 92, but the upper floor begins at 84, so its walls stand 8
 * deep in the roof and no gap shows. It must be drawn second to cover that peak. The final tip at
 * -164 sinks 2 into the upper peak at 166.
 */
const twoRoofs = unit(
  shadow({ w: 1.08, d: 1.08 }),
  k.box({ w: 1.08, d: 1.08, h: 22 }, marble, {
    left: k.bricks(marble, 110, 22, 11),
    right: k.bricks(marble, 110, 22, 11),
  }),
  stairs(0, 0.58),
  at(0, -22, [
    storey({
      w: 0.8,
      h: 54,
      rise: 38,
      left: [screens(80, 54, k.door(17, 38, 'red', 'gold'))],
      right: screens(80, 54),
    }),
    storey({
      w: 0.46,
      h: 34,
      z: 84,
      rise: 48,
      left: at(0, -4, screen(20, 22)),
      right: at(0, -4, screen(20, 22)),
    }),
    at(0, -164, tip(14)),
  ]),
  [
    [-0.66, 0.42],
    [0.66, -0.3],
  ].map(([u, v]) =>
    at(...iso(u!, v!), [k.pot(28, 24, jade, 'earth'), at(0, -34, k.foliage(17, 15, 'pine'))]),
  ),
);

/**
 * Two bases of 16 lift the temple to -32. Each floor starts 6 below the peak beneath it: 50 + 34 =
 * 84 against 78, then 78 + 34 + 30 = 142 against 136. The gate's posts stand at (x, x * 0.5), so
 * the gate runs along the slanting front instead of facing the viewer, and their tops lean inwards
 * to 27.6.
 */
const threeRoofs = unit(
  shadow({ w: 1.2, d: 1.2 }),
  k.box({ w: 1.2, d: 1.2, h: 16 }, marble, {
    left: k.bricks(marble, 120, 16, 10),
    right: k.bricks(marble, 120, 16, 10),
  }),
  k.box({ w: 0.98, d: 0.98, h: 16, z: 16 }, marble),
  at(0, -32, [
    storey({
      w: 0.8,
      h: 50,
      rise: 34,
      roof: plum,
      walls: 'honey',
      left: [screens(80, 50, k.door(17, 36, 'red', 'gold'))],
      right: screens(80, 50),
    }),
    storey({
      w: 0.58,
      h: 34,
      z: 78,
      rise: 30,
      roof: plum,
      walls: 'honey',
      left: screens(58, 34),
      right: screens(58, 34),
    }),
    storey({
      w: 0.38,
      h: 30,
      z: 136,
      rise: 46,
      roof: plum,
      walls: 'honey',
      left: at(0, -4, screen(16, 20)),
      right: at(0, -4, screen(16, 20)),
    }),
    at(0, -212, tip(15)),
  ]),
  // A red gate stands before it.
  at(...iso(0.1, 0.68), [
    [-30, 30].map((x) =>
      k.tube(
        [
          [x, x * 0.5],
          [x * 0.92, x * 0.5 - 66],
        ],
        'red',
        9,
      ),
    ),
    k.tube(
      [
        [-38, -72],
        [38, -34],
      ],
      'red',
      7,
    ),
    k.tube(
      [
        [-52, -106],
        [-24, -88],
        [24, -64],
        [52, -54],
      ],
      'red',
      12,
    ),
  ]),
  at(
    ...iso(0.66, 0.0),
    k.art(
      k.tube(
        [
          [0, 0],
          [0, -42],
        ],
        'timber',
        6,
      ),
      at(0, -54, lampion(15)),
    ),
  ),
);

/**
 * Each row holds width, wall height, `z` and roof rise, from the ground up, and must stay in that
 * order because higher floors cover the roofs below. The first row gets the door, the others a
 * screen. The top peak is 174 + 22 + 34 = 230, and the mast starts at 228, inside the roof. Its
 * rings shrink from 13 to 6.4 as they rise.
 */
const pagoda = unit(
  k.glow(0, -220, 120, 'honey', 0.55),
  shadow({ w: 0.98, d: 0.98 }),
  k.box({ w: 0.98, d: 0.98, h: 18 }, marble, {
    left: k.bricks(marble, 100, 18, 10),
    right: k.bricks(marble, 100, 18, 10),
  }),
  at(0, -18, [
    [
      [0.66, 42, 0, 20],
      [0.56, 28, 58, 18],
      [0.47, 26, 100, 16],
      [0.38, 24, 138, 15],
      [0.3, 22, 174, 34],
    ].map(([w, h, z, rise], index) =>
      storey({
        w: w!,
        h: h!,
        z: z!,
        rise: rise!,
        over: 0.18,
        left: index ? at(0, -4, screen(w! * 40, h! - 12)) : [k.door(22, 32, jade, 'gold')],
        right: at(0, -4, screen(w! * 40, h! - 12)),
      }),
    ),
    // Rings on the mast.
    at(0, -228, [
      k.tube(
        [
          [0, 0],
          [0, -52],
        ],
        'gold',
        6,
      ),
      [0, 1, 2, 3].map((index) =>
        k.body(k.ellipse(0, -10 - index * 11, 13 - index * 2.2, 5), 'gold', { line: 2.6 }),
      ),
      at(0, -52, tip(12)),
    ]),
    [iso(-0.5, 0.5, 32), iso(0.5, -0.5, 32)].map(([x, y]) => at(x, y, k.paperLantern(22))),
  ]),
  at(-78, 14, k.bush(36, 30, 'rose')),
  at(76, 16, k.bush(40, 32, 'rose')),
);

/**
 * One ground for both the building site and the palace, so the place stays the same while the
 * building on it changes. The third argument of 12 in the `iso` calls of those drawings lifts
 * things onto its surface.
 */
const terrace = k.plot(1.6, marble, 'parchment');

/**
 * The crane stands behind the hall. Far columns come before the beams that rest on them, near
 * columns after, so depth reads correctly; of the last three, the corner one has its full height
 * of 78 and the other two stop at 40. The small roof hangs free, with ropes running from -168 down
 * to -112 on both sides of its peak at 118. The stacked tiles rise in steps of 9, their own
 * height, so they lie flush.
 */
const site = unit(
  shadow({ w: 1.6, d: 1.6 }),
  terrace,
  at(...iso(-0.66, -0.1, 12), k.hoist(172, 49, 'wood', undefined, 16)),
  at(...iso(-0.1, -0.1, 12), [
    k.box({ w: 1, d: 1, h: 20 }, marble, {
      left: k.bricks(marble, 100, 20, 10),
      right: k.bricks(marble, 100, 20, 10),
    }),
    at(0, -20, [
      // Columns first, the roof hangs on a crane.
      [
        [-0.38, -0.38],
        [0, -0.38],
        [-0.38, 0],
        [0.38, -0.38],
        [-0.38, 0.38],
      ].map(([u, v]) => at(...iso(u!, v!), column(78, 7))),
      k.tube([iso(-0.38, 0.38, 80), iso(-0.38, -0.38, 80)], lacquer, 9),
      k.tube([iso(-0.38, -0.38, 80), iso(0.38, -0.38, 80)], lacquer, 9),
      [
        [0, 0.38],
        [0.38, 0],
        [0.38, 0.38],
      ].map(([u, v], index) => at(...iso(u!, v!), column(index === 2 ? 78 : 40, 7))),
      k.pagodaRoof({ w: 0.42, d: 0.42, h: 84 }, 34, jade, 'gold', 0.16),
      k.stroke(k.line([0, -168], [-26, -112]), 'straw', 4, 'dark'),
      k.stroke(k.line([0, -168], [26, -112]), 'straw', 4, 'dark'),
      at(0, -172, k.body(k.circle(0, 0, 8), 'iron', { line: 2.8 })),
    ]),
  ]),
  at(...iso(-0.56, 0.58, 12), [
    k.box({ w: 0.44, d: 0.44, h: 14 }, marble),
    at(0, -14, [
      [
        [0.34, 76, 0, 18],
        [0.28, 50, 92, 16],
        [0.22, 40, 156, 40],
      ].map(([w, h, z, rise]) =>
        storey({
          w: w!,
          h: h!,
          z: z!,
          rise: rise!,
          roof: jade,
          over: 0.14,
          left: at(0, -4, screen(w! * 50, h! - 14)),
          right: at(0, -4, screen(w! * 50, h! - 14)),
        }),
      ),
      at(0, -236, tip(12)),
    ]),
  ]),
  at(...iso(0.64, 0.2, 12), [
    // Stacked roof tiles.
    k.times(3, (index) =>
      at(0, -index * 9, k.box({ w: 0.3, d: 0.36, h: 9 }, k.shade(jade, index * 0.06), { line: 2.8 })),
    ),
  ]),
  at(...iso(0.62, 0.62, 12), at(0, -14, k.log(58, 9, 'red'))),
  at(...iso(0.14, 0.66, 12), k.ashlars(2, 0.22, marble)),
);

/**
 * The hall is set back to (-0.16, -0.16), which leaves the front of the terrace for stairs, pond
 * and lamps. Wings and lamps use pairs with `u` and `v` swapped, so they stand mirrored on the
 * left and right. The gold ring ends at -231 and the orb, centred at -244 with radius 15, reaches
 * -229, so it sits in the ring. Sparkles come last, over the whole palace.
 */
const palace = unit(
  k.glow(0, -190, 170, 'mint', 0.6),
  shadow({ w: 1.6, d: 1.6 }),
  terrace,
  at(...iso(-0.16, -0.16, 12), [
    k.box({ w: 1.12, d: 1.12, h: 20 }, marble, {
      left: k.bricks(marble, 114, 20, 10),
      right: k.bricks(marble, 114, 20, 10),
    }),
    at(0, -20, [
      storey({
        w: 0.92,
        h: 84,
        rise: 34,
        roof: jade,
        over: 0.12,
        left: screens(92, 84, k.door(24, 56, 'red', 'gold')),
        right: screens(92, 84),
      }),
      storey({
        w: 0.6,
        h: 62,
        z: 112,
        rise: 56,
        roof: jade,
        over: 0.14,
        left: screens(60, 62),
        right: screens(60, 62),
      }),
      k.glow(0, -244, 46, 'mint', 1),
      at(0, -222, k.cylinder(11, 9, 'gold', { line: 2.8 })),
      at(0, -244, k.orb(15, jade)),
    ]),
  ]),
  // Two wings and the gate between them.
  [
    [-0.5, 0.56],
    [0.56, -0.5],
  ].map(([u, v]) =>
    at(...iso(u!, v!, 12), [
      k.box({ w: 0.46, d: 0.46, h: 10 }, marble),
      at(0, -10, [
        storey({
          w: 0.34,
          h: 42,
          rise: 22,
          roof: jade,
          left: at(0, -4, screen(17, 30)),
          right: at(0, -4, screen(17, 30)),
        }),
        storey({ w: 0.2, h: 20, z: 58, rise: 30, roof: jade, over: 0.14 }),
        at(0, -108, tip(10)),
      ]),
    ]),
  ),
  stairs(-0.02, 0.46, 0.3, 3),
  at(...iso(0.46, 0.46, 12), [
    k.body(k.ellipse(0, 6, 46, 21), 'water', {
      depth: 4,
      on: k.stroke(k.ellipse(-4, 6, 26, 9), 'sky', 2.6, 'light'),
    }),
    at(-20, 8, k.blossom(8, 'rose')),
    at(22, 0, k.blossom(8, 'rose')),
  ]),
  [
    [0.1, 0.72],
    [0.72, 0.1],
  ].map(([u, v]) =>
    at(...iso(u!, v!, 12), [
      k.tube(
        [
          [0, 0],
          [0, -34],
        ],
        lacquer,
        6,
      ),
      at(0, -44, lampion(14)),
    ]),
  ),
  at(0, -200, k.sparkles(120, 100, 7, 'mint', 14)),
);

// What gives all this: trees in blossom.
const soil = (width: number) => k.mound(width, width * 0.2, 'earth');

/**
 * Blossom rows hold x, y and size, placed by hand near the ends and bends of the wood. They follow
 * the branches in the list so that they cover the bare tips; a moved branch needs its blossoms
 * moved as well.
 */
const plumShoot = unit(
  shadow(0, 2, 44, 22),
  soil(70),
  k.tube(
    [
      [0, 0],
      [4, -22],
      [-6, -44],
      [4, -66],
    ],
    'bark',
    7,
  ),
  k.tube(
    [
      [-2, -34],
      [-18, -46],
      [-22, -60],
    ],
    'bark',
    5,
    2.6,
  ),
  [
    [5, -72, 11],
    [-22, -64, 10],
    [-10, -42, 8],
    [12, -50, 8],
  ].map(([x, y, r]) => at(x!, y!, k.blossom(r!, 'berry'))),
);

/** Old and crooked, blossoms on bare wood. */
const plumTree = unit(
  shadow(0, 2, 80, 40),
  k.tube(
    [
      [-4, 4],
      [-14, -34],
      [12, -66],
      [4, -104],
    ],
    'bark',
    21,
    3.4,
  ),
  k.tube(
    [
      [6, -72],
      [40, -86],
      [56, -116],
    ],
    'bark',
    11,
  ),
  k.tube(
    [
      [-10, -40],
      [-46, -58],
      [-56, -92],
    ],
    'bark',
    11,
  ),
  k.tube(
    [
      [4, -100],
      [-14, -126],
      [-8, -148],
    ],
    'bark',
    9,
  ),
  k.tube(
    [
      [6, -100],
      [26, -128],
      [24, -144],
    ],
    'bark',
    8,
  ),
  [
    [-58, -96, 15],
    [-44, -66, 12],
    [-70, -74, 11],
    [58, -120, 15],
    [46, -94, 12],
    [72, -100, 11],
    [-10, -152, 15],
    [-22, -126, 12],
    [26, -148, 15],
    [10, -122, 12],
    [-34, -112, 11],
    [38, -126, 10],
    [12, -82, 10],
  ].map(([x, y, r]) => at(x!, y!, k.blossom(r!, 'berry'))),
  at(-34, 10, k.grass(22)),
  at(24, 12, k.blossom(7, 'berry')),
);

/**
 * The crown is centred at -68 with a half height of 27, so it reaches down to about -41 and hides
 * the top of the stem at -50. The straw-coloured stake comes last and therefore stands in front.
 */
const cherryShoot = unit(
  shadow(0, 2, 50, 24),
  soil(76),
  k.tube(
    [
      [0, 0],
      [2, -50],
    ],
    'wood',
    8,
  ),
  at(
    2,
    -68,
    k.foliage(31, 27, 'rose', {
      lumps: 7,
      on: [at(-10, -6, k.blossom(7, 'milk')), at(10, 6, k.blossom(7, 'milk'))],
    }),
  ),
  k.tube(
    [
      [24, 2],
      [24, -46],
    ],
    'straw',
    5,
    2.4,
  ),
);

/**
 * The two side crowns go first and the larger middle one, mixed with 'milk', overlaps them, which
 * joins the three into one round head. Blossoms and fallen petals have fixed places, so the tree
 * looks the same each time it is built.
 */
const cherryTree = unit(
  shadow(0, 4, 94, 46),
  k.trunk(96, 30, 'wood'),
  at(-48, -100, k.foliage(44, 36, 'rose')),
  at(50, -104, k.foliage(44, 36, 'rose')),
  at(0, -138, k.foliage(66, 50, k.mix('rose', 'milk', 0.25))),
  [
    [-58, -104],
    [-24, -146],
    [16, -128],
    [44, -104],
    [28, -164],
    [-8, -112],
    [64, -122],
  ].map(([x, y]) => at(x!, y!, k.blossom(10, 'milk'))),
  [
    [-44, 10],
    [30, 14],
    [54, 2],
  ].map(([x, y]) => k.body(k.ellipse(x!, y!, 6, 4), 'rose', { line: 2 })),
);

/** Hanging bunch of wisteria from (0, 0). */
const raceme = (length: number, paint: k.Paint = 'violet') =>
  k.body(
    k.blob([
      [-length * 0.2, 0],
      [-length * 0.27, length * 0.24],
      [-length * 0.16, length * 0.42],
      [-length * 0.15, length * 0.66],
      [0, length],
      [length * 0.15, length * 0.66],
      [length * 0.16, length * 0.42],
      [length * 0.27, length * 0.24],
      [length * 0.2, 0],
    ]),
    paint,
    {
      line: 2.6,
      on: [0.2, 0.44, 0.68].map((part, index) => [
        k.flat(k.circle(-length * 0.09, length * part, length * 0.08), 'lilac', 'light', 0.9),
        index < 2 &&
          k.flat(k.circle(length * 0.1, length * (part + 0.08), length * 0.07), 'lilac', 'base', 0.9),
      ]),
    },
  );

/**
 * Three bunches hang from the ends of the wood, the middle one shortest and in a different colour.
 * The leaves are added afterwards, turned by -50, 50 and 0, and cover the places where the bunches
 * are attached.
 */
const wisteriaShoot = unit(
  shadow(0, 2, 54, 26),
  soil(80),
  k.tube(
    [
      [0, 2],
      [8, -30],
      [-6, -58],
      [2, -88],
    ],
    'bark',
    8,
  ),
  k.tube(
    [
      [0, -84],
      [-26, -94],
    ],
    'bark',
    6,
    2.6,
  ),
  k.tube(
    [
      [0, -84],
      [28, -96],
    ],
    'bark',
    6,
    2.6,
  ),
  at(-26, -90, raceme(42)),
  at(28, -92, raceme(48)),
  at(2, -92, raceme(36, 'lilac')),
  [
    [-14, -96, -50],
    [16, -98, 50],
    [0, -98, 0],
  ].map(([x, y, turn]) => at(x!, y!, k.leaf(24, 12), { rotate: turn! })),
);

/**
 * Bunches hang in two rows for depth: four behind the twisted stems and foliage, seven in front of
 * the beam. The front lengths come from the index by a remainder, 58, 91, 80, 69, 58, 91, 80,
 * which looks irregular but gives the same picture on each run. The beam must precede the front
 * row, which hangs over it.
 */
const wisteria = unit(
  shadow(0, 4, 112, 58),
  k.glow(0, -110, 130, 'lilac', 0.4),
  [-86, 86].map((x) =>
    k.tube(
      [
        [x, -2],
        [x * 0.98, -112],
      ],
      'wood',
      9,
    ),
  ),
  [-70, -38, 42, 74].map((x, index) => at(x, -112, raceme(64 + (index % 2) * 14, 'lilac'))),
  k.tube(
    [
      [-10, 10],
      [-24, -30],
      [16, -66],
      [-4, -116],
    ],
    'bark',
    27,
    3.4,
  ),
  k.tube(
    [
      [10, 8],
      [26, -26],
      [-12, -64],
      [14, -116],
    ],
    'bark',
    17,
    3.4,
  ),
  [
    [-62, -128, 48, 34],
    [62, -130, 48, 34],
    [0, -150, 70, 44],
  ].map(([x, y, rx, ry]) => at(x!, y!, k.foliage(rx!, ry!, 'violet'))),
  k.tube(
    [
      [-106, -112],
      [106, -112],
    ],
    'wood',
    9,
  ),
  [-94, -62, -30, 2, 34, 66, 96].map((x, index) =>
    at(x, -110, raceme(58 + ((index * 7) % 4) * 11, index % 2 ? 'lilac' : 'violet')),
  ),
  [
    [-40, -152],
    [18, -166],
    [52, -140],
    [-14, -140],
  ].map(([x, y]) => at(x!, y!, k.blossom(9, 'lilac'))),
  at(52, 14, [k.box({ w: 0.36, d: 0.16, h: 14 }, 'stone')]),
);

// The gardener's work.
const gardenPlot = k.plot(1.6, 'stone', 'grass');

/** Small old tree in a shallow bowl on the ground at (0, 0). */
const bonsai = (size: number, crown: k.Paint = 'pine', bowl: k.Paint = 'blue') => {
  // The measures below are written for a tree of size 100; 168 on the gardener's table gives a
  // factor of 1.68.
  const s = size / 100;
  // Scales lists of points only. Radii, single positions and the main thicknesses are multiplied
  // by `s` where they stand, so a new part needs the same treatment or it will keep its size while
  // the tree around it grows.
  const p = (points: k.Point[]): k.Point[] => points.map(([x, y]) => [x * s, y * s]);
  // The rim is an ellipse as wide as the upper edge of the bowl, 40 to each side at y -20, so the
  // two join. The moss stops at 32 and leaves a rim showing. The trunk comes after the moss to
  // grow out of it, and the three crowns last, to cover the ends of the wood.
  return k.art(
    k.body(
      k.poly(
        p([
          [-40, -20],
          [40, -20],
          [32, 4],
          [-32, 4],
        ]),
        6 * s,
      ),
      bowl,
    ),
    k.body(k.ellipse(0, -20 * s, 40 * s, 12 * s), bowl, { line: 3 }),
    k.flat(k.ellipse(0, -20 * s, 32 * s, 8 * s), 'moss'),
    k.tube(
      p([
        [0, -20],
        [-16, -38],
        [14, -58],
        [0, -84],
      ]),
      'bark',
      12 * s,
    ),
    k.tube(
      p([
        [-8, -44],
        [-34, -52],
      ]),
      'bark',
      7 * s,
      2.6,
    ),
    k.tube(
      p([
        [8, -62],
        [36, -70],
      ]),
      'bark',
      7 * s,
      2.6,
    ),
    at(-36 * s, -58 * s, k.foliage(25 * s, 14 * s, crown)),
    at(38 * s, -76 * s, k.foliage(27 * s, 15 * s, crown)),
    at(-2 * s, -98 * s, k.foliage(34 * s, 20 * s, crown)),
  );
};

/**
 * Both halves are the same blade and handle, turned by 20 to either side about (0, 0), which is
 * where the gold rivet lies. The shears therefore stand open by 40, and the rivet comes last to
 * cover the crossing.
 */
const shears = (size: number) =>
  k.art(
    [-1, 1].map((side) =>
      at(
        0,
        0,
        [
          k.body(
            k.poly(
              [
                [-size * 0.07, 0],
                [size * 0.07, 0],
                [0, -size * 0.52],
              ],
              2,
            ),
            'silver',
            { line: 2.6 },
          ),
          k.stroke(k.ellipse(0, size * 0.24, size * 0.13, size * 0.2), 'red', 8),
          k.stroke(k.ellipse(0, size * 0.24, size * 0.13, size * 0.2), 'red', 4.4, 'base'),
        ],
        { rotate: side * 20 },
      ),
    ),
    k.body(k.circle(0, 0, size * 0.07), 'gold', { line: 2.2 }),
  );

/**
 * Only three legs are drawn; the far corner has none, as the table top would stand in front of it.
 * The legs are 34 high and the top begins at that height and is 15 thick, so its surface is at 49,
 * and the tree and the shears are placed at 50. A change of leg height has to be carried through
 * to these numbers.
 */
const table = unit(
  shadow({ w: 1.6, d: 1.6 }),
  gardenPlot,
  at(...iso(-0.6, 0.1, 12), k.bush(50, 38, 'rose')),
  at(...iso(0.1, -0.62, 12), k.bush(56, 42)),
  at(...iso(0, 0, 12), [
    shadow(0, 0, 106, 56),
    k.box({ u: -0.36, v: 0.3, w: 0.12, d: 0.12, h: 34 }, lacquer),
    k.box({ u: 0.36, v: -0.3, w: 0.12, d: 0.12, h: 34 }, lacquer),
    k.box({ u: 0.36, v: 0.3, w: 0.12, d: 0.12, h: 34 }, lacquer),
    k.box({ w: 0.98, d: 0.84, h: 15, z: 34 }, lacquer, {
      left: k.stroke(k.line([-50, -8], [50, -8]), 'gold', 3, 'base'),
      right: k.stroke(k.line([-50, -8], [50, -8]), 'gold', 3, 'base'),
    }),
    at(0, -50, bonsai(168)),
    at(...iso(0.3, 0.32, 50), at(0, -6, shears(34), { rotate: 64 })),
  ]),
  at(...iso(0.66, 0.3, 12), k.teapot(36, 'copper', 'gold', false)),
  at(...iso(0.2, 0.68, 12), [k.pot(30, 24, 'brick', 'earth')]),
);

/**
 * The ridge reuses the measures of its wall, widened by 0.07, and starts at 12 + 50 = 62, the top
 * of the wall. The raked rings and the stone are both centred at (0.2, 0.34), the middle of the
 * gravel, and have to move together. Small trees stand on blocks 16 high, at -18, drawn after the
 * gravel because two of them are nearer to the viewer.
 */
const garden = unit(
  shadow({ w: 1.6, d: 1.6 }),
  gardenPlot,
  // A white wall with a red ridge closes it at the back.
  [
    { u: 0, v: -0.72, w: 1.44, d: 0.08, h: 50, z: 12 },
    { u: -0.72, v: 0, w: 0.08, d: 1.44, h: 50, z: 12 },
  ].map((block) => [
    k.box(block, 'milk'),
    k.box({ ...block, w: block.w + 0.07, d: block.d + 0.07, h: 11, z: 62 }, lacquer),
  ]),
  at(...iso(-0.34, -0.34, 12), [
    storey({
      w: 0.62,
      h: 56,
      rise: 60,
      roof: lacquer,
      left: at(0, -3, screen(22, 38)),
      right: at(0, -3, screen(22, 38)),
    }),
    at(0, -116, tip(13)),
  ]),
  // Raked gravel around a stone.
  k.body(
    k.poly([iso(-0.2, 0.62, 12), iso(0.6, 0.62, 12), iso(0.6, 0.06, 12), iso(-0.2, 0.06, 12)], 9),
    'parchment',
    {
      depth: 3,
      on: at(
        ...iso(0.2, 0.34, 12),
        [20, 34, 48, 62, 76].map((r) => k.stroke(k.ellipse(0, 0, r, r * k.FLAT), 'sand', 3, 'dark', 0.9)),
      ),
    },
  ),
  at(...iso(0.2, 0.34, 12), k.stone(34, 30)),
  [
    [0.56, -0.5, 88, 'pine', 'blue'],
    [-0.5, 0.58, 84, 'rose', jade],
    [0.66, 0.66, 56, 'leaf', 'red'],
  ].map(([u, v, size, crown, bowl]) =>
    at(...iso(u as number, v as number, 12), [
      k.box({ w: 0.3, d: 0.3, h: 16 }, 'wood'),
      at(0, -18, bonsai(size as number, crown as k.Paint, bowl as k.Paint)),
    ]),
  ),
);

/**
 * The trees and the golden hall fill the back, the pond lies before them, and the bridge is
 * painted over the water and its lily pads. At 0.74 the bridge is about 132 wide. The tip at -154
 * is sunk 4 into the upper peak at 78 + 32 + 48 = 158, and its glow is drawn first so that it
 * shines from behind.
 */
const imperial = unit(
  k.glow(0, -150, 150, 'lemon', 0.5),
  shadow({ w: 1.6, d: 1.6 }),
  gardenPlot,
  at(...iso(-0.66, 0.16, 12), k.tree(132, 100, { crown: 'rose' })),
  at(...iso(0.16, -0.66, 12), k.tree(140, 104, { crown: 'rose' })),
  at(...iso(-0.34, -0.34, 12), [
    k.box({ w: 0.78, d: 0.78, h: 14 }, marble),
    at(0, -14, [
      storey({
        w: 0.58,
        h: 52,
        rise: 30,
        roof: 'gold',
        over: 0.2,
        left: screens(58, 52),
        right: screens(58, 52),
      }),
      storey({
        w: 0.34,
        h: 32,
        z: 78,
        rise: 48,
        roof: 'gold',
        left: at(0, -4, screen(16, 22)),
        right: at(0, -4, screen(16, 22)),
      }),
      k.glow(0, -166, 34, 'lemon', 1),
      at(0, -154, tip(17)),
    ]),
  ]),
  k.body(
    k.blob([
      iso(-0.5, 0.66, 12),
      iso(-0.1, 0.26, 12),
      iso(0.24, 0.24, 12),
      iso(0.3, -0.1, 12),
      iso(0.66, -0.46, 12),
      iso(0.7, 0.1, 12),
      iso(0.5, 0.5, 12),
      iso(0.1, 0.72, 12),
    ]),
    'water',
    {
      depth: 5,
      on: [
        k.stroke(
          k.curve([
            [-70, 6],
            [-30, 22],
            [10, 18],
          ]),
          'sky',
          3,
          'light',
        ),
      ],
    },
  ),
  at(76, 14, [k.body(k.ellipse(0, 0, 11, 6), 'leaf', { line: 2.4 }), at(0, -5, k.blossom(8, 'pink'))]),
  at(-70, 20, [k.body(k.ellipse(0, 0, 11, 6), 'leaf', { line: 2.4 }), at(0, -5, k.blossom(8, 'pink'))]),
  at(4, 24, bridgeOf('red'), { scale: 0.74 }),
  at(...iso(0.7, -0.66, 12), bonsai(70, 'pine', 'blue')),
  at(...iso(-0.66, 0.7, 12), bonsai(70, 'pine', 'blue')),
  at(0, -150, k.sparkles(110, 70, 5, 'lemon', 13)),
);

/**
 * Each family lists its drawings from the simplest to the grandest, so the position in the list
 * matters and a new drawing can't just be added at the end. Scaling happens here, which lets each
 * drawing keep the round numbers it was built with; those without a factor go in at their own
 * size.
 */
export const sets = [
  k.family('asia', [
    paperLantern,
    k.scaled(0.92, string),
    stoneLantern,
    k.scaled(0.84, footbridge),
    k.scaled(0.82, moonGate),
    k.scaled(0.9, pavilion),
    k.scaled(0.93, teaHouse),
    k.scaled(0.86, twoRoofs),
    k.scaled(0.82, threeRoofs),
    k.scaled(0.92, pagoda),
    site,
    palace,
  ]),
  k.family('asiasource', [
    plumShoot,
    plumTree,
    cherryShoot,
    cherryTree,
    wisteriaShoot,
    k.scaled(0.8, wisteria),
  ]),
  k.family('asiagenerator', [table, garden, imperial]),
];
