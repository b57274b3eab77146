/*
 * Draws jewels, the boxes they are kept in and four combs, and groups them into three families.
 * Much of it is rows of equal things, such as pearls, stones, teeth and links, and these rows
 * share one method: a counter is turned into a position between the two ends, and a parabola on
 * that position makes the row sag or rise in the middle. The small makers `pearl`, `diadem`,
 * `chain`, `drawer` and `teeth` draw around their own origin or along a given way, and the larger
 * drawings place the result. What is listed later lies in front.
 */
import * as k from '../../kit.ts';
import { braid, golden, velvet } from './parts.ts';

const { at, body, flat, path, shadow, stroke, tube, unit } = k;

/**
 * Small pearls get a thinner outline so that it does not swallow them: below a radius of 7 it is
 * 2, from 7 upwards 2.6. In the necklace the inner row, at 6.4, falls on one side of that limit
 * and the outer row, at 7.4, on the other.
 */
const pearl = (r: number) => body(k.circle(0, 0, r), 'milk', { gloss: true, line: r < 7 ? 2 : 2.6 });

/**
 * The thread is one curve behind the bead, which hides it between about -28 and 28, so it seems to
 * pass through. Its light line repeats just the first three points and must follow them if they
 * move. The stripes start and end at 30 on either side, beyond the glass, and so look as if they
 * went on around it. The dark hole is last, because it lies on the surface.
 */
const bead = unit(
  shadow(2, 3, 42, 17),
  stroke(
    k.curve([
      [-54, 6],
      [-34, -8],
      [-14, -22],
      [16, -26],
      [34, -14],
      [52, 6],
    ]),
    'berry',
    6,
  ),
  stroke(
    k.curve([
      [-54, 6],
      [-34, -8],
      [-14, -22],
    ]),
    'berry',
    3,
    'light',
  ),
  body(k.ellipse(0, -25, 28, 27), 'water', {
    gloss: true,
    on: [
      stroke(
        k.curve([
          [-30, -12],
          [-12, -30],
          [8, -16],
          [30, -34],
        ]),
        'milk',
        6,
        'base',
        0.9,
      ),
      stroke(
        k.curve([
          [-30, 0],
          [-8, -14],
          [10, -2],
          [30, -16],
        ]),
        'pink',
        6,
        'base',
      ),
    ],
  }),
  body(k.ellipse(20, -31, 7, 8), 'night', { line: 2.6 }),
);

/** Box like a heart whose lid stands open. */
const silverRing = unit(
  shadow(0, 6, 54, 26),
  at(0, -48, body(k.heart(0, 0, 43), velvet, { on: body(k.heart(0, 0, 33), 'rose', { line: 2.6 }) })),
  body(path('M-44 -18C-46 4 -20 20 0 26C20 20 46 4 44 -18C20 -28 -20 -28 -44 -18Z'), velvet, {
    on: stroke(path('M-46 -6C-30 10 -12 16 0 18C12 16 30 10 46 -6'), 'gold', 4, 'base'),
  }),
  body(k.ellipse(0, -18, 43, 16), 'rose', { line: 3 }),
  at(0, -40, [
    stroke(k.circle(0, 0, 23), 'silver', 13),
    stroke(k.circle(0, 0, 23), 'silver', 8, 'base'),
    stroke(path('M-25 -2C-24 -14 -16 -23 -4 -25'), 'silver', 3, 'shine'),
    at(0, -30, [
      [-1, 1].map((side) =>
        at(side * 12, 5, body(k.petal(19, 11), 'silver', { line: 2.4 }), { rotate: side * 76 }),
      ),
      k.gem(15, 'violet'),
    ]),
  ]),
  body(path('M-34 -17C-18 -8 18 -8 34 -17C20 -2 -20 -2 -34 -17Z'), 'rose', { line: 2.6 }),
);

/**
 * The bust stands on a plate of 11 and is lifted by 10, so the two overlap by one unit. The pearls
 * follow the bust and the pendant follows the pearls. It hangs at -24 with a small pearl 18 above
 * it, at -42, which lies over the lowest pearl of the outer row at -36 and looks like its
 * fastening.
 */
const necklace = unit(
  shadow(0, 5, 56, 25),
  k.cylinder(36, 11, 'gold', { lid: 'lemon' }),
  at(0, -10, [
    k.cylinder(9, 16, 'timber'),
    // The bust that shows it.
    body(
      path(
        'M-14 -118C-12 -98 -20 -90 -40 -84C-56 -78 -54 -54 -44 -36C-38 -20 -24 -12 0 -10C24 -12 38 -20 44 -36C54 -54 56 -78 40 -84C20 -90 12 -98 14 -118C6 -124 -6 -124 -14 -118Z',
      ),
      k.mix('night', 'violet', 0.3),
    ),
    body(k.ellipse(0, -118, 14, 6), 'violet', { line: 2.6 }),
    [0, 1].map((row) =>
      k.times(row ? 11 : 9, (index) => {
        // Goes from -1 at the left end to 1 at the right. The divisor is one less than the number
        // of pearls, 8 for nine and 10 for eleven, and has to change with it, or the row ends too
        // early or too late.
        const part = (index / (row ? 10 : 8)) * 2 - 1;
        // How far the middle of the row hangs below its ends. Both rows begin at -86; the inner
        // one reaches -60 and the outer one -36.
        const drop = row ? 50 : 26;
        // The factor 1 - part² is 0 at both ends and 1 in the middle, which gives the curve of a
        // hanging string. Half way to the side, at 0.5, three quarters of the drop remain: in the
        // inner row that is 19.5, so the pearl sits at (12.5, -66.5).
        return at(part * (row ? 33 : 25), -86 + (1 - part * part) * drop, pearl(row ? 7.4 : 6.4));
      }),
    ),
    at(0, -24, [body(k.drop(0, 0, 10, 1.9), 'water', { gloss: true }), at(0, -18, pearl(5))]),
  ]),
);

/** Band of silver that rises to its middle, set with stones. */
const diadem = (w: number) => {
  // Height of the tip of an arch, -16 at the ends of the band and -46 in its middle. It is
  // negative because up is negative.
  const rise = (part: number) => -16 - (1 - part * part) * 30;
  // The feet of the arches, as shares of half the width. Six feet 0.4 apart make five arches, and
  // the stones on the band use the same places, so each stone sits near a foot.
  const places = [-1, -0.6, -0.2, 0.2, 0.6, 1];
  return [
    places.slice(0, -1).map((part, index) => {
      // There is a next foot for each one visited, because `slice` has left out the last; the `!`
      // relies on that.
      const next = places[index + 1]!;
      // The tip stands over the middle between two feet. With a half width of 62 the first arch
      // goes from -62 to -37.2 and its tip is at -49.6, at a height of -26.8.
      const middle = (part + next) / 2;
      // The second stroke lies on the first with the same points and is narrower and lighter, so
      // the darker edge remains as an outline. The drop of ice is set 13 above the tip and thus
      // rises with the arches; the large stone added later covers the one in the middle.
      return [
        stroke(
          k.curve([
            [part * w, 0],
            [middle * w, rise(middle)],
            [next * w, 0],
          ]),
          'silver',
          8,
        ),
        stroke(
          k.curve([
            [part * w, 0],
            [middle * w, rise(middle)],
            [next * w, 0],
          ]),
          'silver',
          4.4,
          'light',
        ),
        at(middle * w, rise(middle) - 13, body(k.drop(0, 4, 8.4, 2), 'ice', { gloss: true, line: 2.6 })),
      ];
    }),
    at(0, -56, k.gem(20, 'sky')),
    body(
      path(
        `M${-w * 1.08} -8C${-w * 0.5} 14 ${w * 0.5} 14 ${w * 1.08} -8L${w * 1.02} 8C${w * 0.5} 30 ${-w * 0.5} 30 ${-w * 1.02} 8Z`,
      ),
      'silver',
      { gloss: true },
    ),
    places.map((part) => at(part * w * 0.94, 4 + (1 - part * part) * 10, k.gem(6.6, part ? 'ice' : 'pink'))),
  ];
};

/**
 * The column is stacked by hand, so each offset is the sum of the heights below: the shaft stands
 * at -11 and is 50 high, the slab starts at -61 and is 11 high, and the silk begins at -72. A
 * change of one height moves everything above it. The diadem is placed at -92, so its highest arch
 * reaches -138. The grooves run from -60 to 20, past both ends of the shaft.
 */
const tiara = unit(
  k.glow(0, -110, 92, 'ice', 0.6),
  shadow(0, 6, 62, 30),
  // A short column of marble, draped with silk.
  k.cylinder(42, 12, 'milk'),
  at(
    0,
    -11,
    k.cylinder(29, 50, 'milk', {
      on: [-18, -4, 10].map((x) => stroke(k.line([x, -60], [x, 20]), 'milk', 4, 'dark')),
    }),
  ),
  at(0, -61, k.cylinder(42, 11, 'milk')),
  at(0, -72, [
    body(
      path(
        'M-48 0C-52 -22 52 -22 48 0C50 14 42 34 46 50C34 44 26 52 18 42C8 50 -4 30 -12 20C-26 22 -48 14 -48 0Z',
      ),
      'pink',
      {
        on: [
          stroke(
            k.curve([
              [20, 8],
              [26, 26],
              [22, 46],
            ]),
            'pink',
            3.4,
            'dark',
          ),
          stroke(
            k.curve([
              [36, 4],
              [38, 24],
              [36, 44],
            ]),
            'pink',
            3.4,
            'dark',
          ),
        ],
      },
    ),
  ]),
  at(0, -92, diadem(62)),
  at(-58, -168, k.sparkle(15, 'milk')),
  at(56, -150, k.sparkle(12, 'lemon')),
);

/**
 * Drawn around its own origin, so that the casket can hang it where its chains meet. The shackle
 * ends at -6 while the case begins at -8 and is painted after it, which makes the legs vanish
 * inside. Circle and slot overlap between 4 and 7 and read as one keyhole.
 */
const padlock = at(0, 0, [
  stroke(path('M-10 -6L-10 -16C-10 -30 10 -30 10 -16L10 -6'), 'iron', 10),
  stroke(path('M-10 -6L-10 -16C-10 -30 10 -30 10 -16L10 -6'), 'iron', 5, 'light'),
  body(k.rect(-17, -8, 34, 28, 7), 'gold', { gloss: true }),
  flat(k.circle(0, 3, 4), 'ink', 'line'),
  flat(k.rect(-1.8, 4, 3.6, 8), 'ink', 'line'),
]);

/**
 * Lays `count` links along straight lines between the points of `way`. It needs at least two
 * links, since one would divide 0 by 0, and at least two points. Links are shared out evenly by
 * the number of legs and not by their length, so they crowd together on a short leg.
 */
const chain = (way: k.Point[], count: number) =>
  k.times(count, (index) => {
    const part = index / (count - 1);
    // The last link has a part of 1, which would point at a leg that does not exist. The limit
    // keeps it on the final leg, where `rest` becomes 1 and the link lands exactly on the last
    // point.
    const leg = Math.min(way.length - 2, Math.floor(part * (way.length - 1)));
    // Share of the current leg that is already behind the link. For 12 links over five points,
    // link 3 gives 3 / 11 * 4 = 1.09: it is on leg 1, with 0.09 of it covered.
    const rest = part * (way.length - 1) - leg;
    const [[ax, ay], [bx, by]] = [way[leg]!, way[leg + 1]!];
    // Position between the two ends of the leg, with the link turned along it. `Math.atan2`
    // answers in radians and `rotate` takes degrees, hence the conversion. A leg from (-30, -4) to
    // (0, 2) turns its links by about 11.3 degrees.
    return at(
      ax + (bx - ax) * rest,
      ay + (by - ay) * rest,
      [
        stroke(k.ellipse(0, 0, 6.4, 4.4), 'iron', 5.4),
        stroke(k.ellipse(0, 0, 6.4, 4.4), 'iron', 2.6, 'light'),
      ],
      { rotate: (Math.atan2(by - ay, bx - ax) * 180) / Math.PI },
    );
  });

/**
 * The middle foot sits 15 lower than the other two because the round front comes towards the
 * viewer there; the row of stones sags for the same reason, from 4 at the ends to 19 in the
 * middle. The lid follows the box and covers its upper edge. The chains come after both, and the
 * padlock is last, so that it hides the place near (0, 0) where they cross.
 */
const casket = unit(
  shadow(0, 4, 60, 30),
  [-1, 0, 1].map((x) => at(x * 34, x ? 2 : 17, body(k.circle(0, 0, 8), 'gold', { line: 2.8 }))),
  k.cylinder(47, 38, velvet, {
    top: 51,
    on: [
      k.times(7, (index) =>
        at(-45 + index * 15, 4 + (3 - Math.abs(index - 3)) * 5, k.gem(6, index % 2 ? 'sky' : 'lemon')),
      ),
    ],
  }),
  at(0, -38, [
    body(path('M-55 2C-54 -40 54 -40 55 2C40 36 -40 36 -55 2Z'), velvet, {
      on: [-34, 0, 34].map((x) =>
        stroke(
          k.curve([
            [x * 0.3, -40],
            [x * 0.9, -14],
            [x, 30],
          ]),
          'gold',
          5,
          'base',
        ),
      ),
    }),
    at(0, -32, [body(k.circle(0, -4, 9), 'gold', { gloss: true })]),
  ]),
  chain(
    [
      [-52, -20],
      [-30, -4],
      [0, 2],
      [30, -4],
      [52, -20],
    ],
    12,
  ),
  chain(
    [
      [0, -70],
      [2, -40],
      [0, -4],
    ],
    8,
  ),
  at(0, 6, padlock),
);

/** Drawer that has been pulled out, with what lies in it. */
const drawer = (z: number, out: number, filling: k.Art) => {
  // A box is placed by its centre, so half of `out` is added to keep the back at 0.2 however far
  // the drawer is pulled. Pulled by 0.34 it is centred at 0.37 and ends at 0.54. The back lies
  // just inside the cabinet, whose front is at 0.21, and so no gap opens. The filling goes on top,
  // at `z` + 20, and depends on the height of 20 given here.
  const block = { u: 0, v: 0.2 + out / 2, w: 0.62, d: out, h: 20, z };
  return [
    k.box(block, 'gold', {
      left: [flat(k.rect(-28, -17, 56, 13, 3), velvet), body(k.circle(0, -10, 4.4), 'gold', { line: 2 })],
    }),
    at(...k.iso(0, 0.2 + out * 0.55, z + 20), filling),
  ];
};

/**
 * The recesses painted on the front have to match the drawers, which start at 18 and 44; their
 * frames are measured from the cabinet's own foot at 10. The lower drawer is pulled out further,
 * so its contents are not all under the upper one. Its pearls look scattered but are the same each
 * time: index * 7 modulo 9 gives 0, 7, 5, 3, 1 and 8. The upper board sits at 70, which is 10 plus
 * the 60 of the body.
 */
const cabinet = unit(
  shadow({ w: 0.8, d: 0.66 }),
  k.box({ w: 0.76, d: 0.5, h: 10 }, 'gold'),
  k.box({ w: 0.7, d: 0.42, h: 60, z: 10 }, velvet, {
    left: [
      [10, 36].map((y) => [
        flat(k.rect(-31, -y - 20, 62, 21, 3), velvet, 'line'),
        stroke(k.rect(-31, -y - 20, 62, 21, 3), 'gold', 3, 'base'),
      ]),
    ],
    right: [stroke(k.rect(-15, -52, 30, 44, 6), 'gold', 3, 'base'), at(0, -30, k.gem(10, 'sky'))],
  }),
  drawer(18, 0.34, [
    k.times(6, (index) => at(-24 + index * 10, -2 + ((index * 7) % 9), pearl(6.4))),
    at(-4, -6, k.gem(12, 'red')),
  ]),
  drawer(44, 0.2, [at(-12, -4, k.gem(11, 'leaf')), at(12, 0, k.gem(12, 'water'))]),
  k.box({ w: 0.78, d: 0.5, h: 8, z: 70 }, 'gold'),
  // The lid is a crown.
  at(
    0,
    -80,
    [
      body(path('M-34 6C-50 -30 -16 -48 0 -50C16 -48 50 -30 34 6C20 16 -20 16 -34 6Z'), velvet),
      [-1, 0, 1].map((side) =>
        tube(
          [
            [side * 34, 6],
            [side * 34, -24],
            [0, -50],
          ],
          'gold',
          7,
          2.6,
        ),
      ),
      at(0, -60, [body(k.circle(0, 0, 10), 'gold', { gloss: true }), at(0, -13, k.gem(7, 'red'))]),
      tube(
        [
          [-36, 6],
          [0, 17],
          [36, 6],
        ],
        'gold',
        10,
      ),
    ],
    { scale: 0.72 },
  ),
  // Somebody could not decide.
  at(-48, 34, [[-18, -9, 0, 9, 18].map((x, index) => at(x, (index % 2) * 5, pearl(6)))]),
  at(56, -92, k.sparkle(14, 'milk')),
);

/** Teeth of a comb below a line, from the left to the right. */
const teeth = (width: number, length: number, count: number, paint: k.Paint, bent = 0) =>
  k.times(count, (index) => {
    // Goes from -1 to 1, so the first and last teeth are centred on the ends of `width` and stick
    // out by half a tooth. At least two teeth are needed, or this divides by zero.
    const part = (index / (count - 1)) * 2 - 1;
    // Lowers the teeth in the middle by up to `bent`, to follow a back with a rounded lower edge.
    // With 0 they stand in a straight line.
    const y = bent * (1 - part * part);
    // A tooth is twice as wide at the root as at its tip. For eight teeth over 72 that is 5.76 and
    // 2.88, with centres about 10.3 apart. Roots begin 6 above the line, so the back of the comb
    // must be drawn afterwards to cover them.
    return body(
      k.poly(
        [
          [part * width * 0.5 - (width / count) * 0.32, y - 6],
          [part * width * 0.5 + (width / count) * 0.32, y - 6],
          [part * width * 0.5 + (width / count) * 0.16, y + length],
          [part * width * 0.5 - (width / count) * 0.16, y + length],
        ],
        2,
      ),
      paint,
      { line: 2.6, depth: 1.4 },
    );
  });

/** What was caught in it. */
const strand = (way: k.Point[]) => [
  stroke(k.curve(way), golden, 5),
  stroke(k.curve(way), golden, 2.4, 'light'),
];

/**
 * The back reaches down to 2 and covers the roots of the teeth, which start at -6. The hair is
 * listed outside the turned group: it lies across the comb but follows the ground and not the
 * comb's tilt.
 */
const woodenComb = unit(
  shadow(2, 3, 46, 18),
  at(
    0,
    -34,
    [
      teeth(72, 34, 8, 'clay'),
      body(k.rect(-43, -22, 86, 24, 6), 'clay', {
        on: [
          stroke(k.line([-36, -14], [36, -14]), 'clay', 2.4, 'dark'),
          at(0, -10, body(k.heart(0, 0, 6.4), 'red', { line: 2 })),
        ],
      }),
    ],
    { rotate: -12 },
  ),
  strand([
    [-34, 4],
    [-12, -14],
    [4, 2],
    [22, -10],
    [46, 6],
  ]),
);

/**
 * One paint for teeth, back and carved lines, as the whole comb is cut from a single piece.
 */
const bone = k.mix('cream', 'straw', 0.24);
/**
 * The teeth are centred between -43 and 43, which leaves the tail, from 50 to 70, free of them.
 * Changing their width can push them under the tail.
 */
const boneComb = unit(
  shadow(2, 4, 52, 20),
  at(
    0,
    -50,
    [
      teeth(86, 40, 9, bone),
      // Carved like a fish, because it was one.
      body(
        path(
          'M-54 2C-58 -22 -30 -36 0 -36C24 -36 40 -26 50 -12L68 -30C64 -14 64 -6 70 8L50 2C30 8 -30 8 -54 2Z',
        ),
        bone,
        {
          on: [
            stroke(k.line([-30, -14], [48, -12]), bone, 3, 'dark'),
            [-8, 8, 24].map((x) =>
              stroke(
                k.curve([
                  [x - 5, -28],
                  [x + 3, -14],
                  [x - 5, 0],
                ]),
                bone,
                3,
                'dark',
              ),
            ),
            flat(k.circle(-36, -17, 4.6), 'ink'),
          ],
        },
      ),
    ],
    { rotate: -10 },
  ),
);

/**
 * The teeth bend by 8 because the lower edge of the back is curved as well, so those in the middle
 * stand out about as clearly as the outer ones. The dark field is needed behind the flower, which
 * is silver like the back and would be lost on it.
 */
const silverComb = unit(
  shadow(2, 5, 60, 24),
  at(
    2,
    -62,
    [
      teeth(92, 48, 10, 'silver', 8),
      body(path('M-58 8C-66 -40 -36 -74 0 -74C36 -74 66 -40 58 8C30 24 -30 24 -58 8Z'), 'silver', {
        gloss: true,
        on: [
          body(path('M-46 -2C-52 -34 -28 -60 0 -60C28 -60 52 -34 46 -2C24 10 -24 10 -46 -2Z'), 'night', {
            line: 3,
          }),
          [-1, 1].map((side) =>
            at(side * 20, -16, body(k.petal(26, 13), 'silver', { line: 2.4 }), { rotate: side * 62 }),
          ),
        ],
      }),
      at(0, -28, k.rose(20, 'silver')),
    ],
    { rotate: 8 },
  ),
);

/**
 * The bun is painted first and the comb over it, while the plait comes after both and falls in
 * front. Each of the five large pearls sits two units above a point of the crest, such as -90 over
 * the point at -88, so the two lists belong together. The small pearls follow the lower edge by
 * the same parabola as the teeth, from 4 at the sides to 11 in the middle.
 */
const goldenComb = unit(
  k.glow(0, -92, 92, 'lemon', 0.5),
  shadow(2, 7, 68, 30),
  // It sits in a bun from which a plait hangs.
  body(k.cloud(0, -34, 60, 42, 9, 0.3), golden, {
    on: [-36, -18, 0, 18, 36].map((x) =>
      stroke(
        k.curve([
          [x * 1.3, -70],
          [x * 0.7, -34],
          [x * 1.2, 6],
        ]),
        golden,
        4,
        'dark',
        0.8,
      ),
    ),
  }),
  at(0, -74, [
    teeth(84, 32, 9, 'gold', 4),
    body(
      path(
        'M-58 4C-70 -30 -50 -44 -40 -56C-32 -46 -28 -50 -24 -66C-14 -62 -8 -70 0 -88C8 -70 14 -62 24 -66C28 -50 32 -46 40 -56C50 -44 70 -30 58 4C30 18 -30 18 -58 4Z',
      ),
      'gold',
      {
        gloss: true,
        on: stroke(path('M-46 -2C-52 -24 -34 -40 0 -46C34 -40 52 -24 46 -2'), 'gold', 3.4, 'dark'),
      },
    ),
    [
      [-40, -58],
      [-24, -68],
      [0, -90],
      [24, -68],
      [40, -58],
    ].map(([x, y]) => at(x!, y!, pearl(8))),
    at(0, -30, k.cabochon(12, 14, 'pink')),
    [-30, 30].map((x) => at(x, -18, k.cabochon(7, 8, 'water'))),
    [-46, -24, 0, 24, 46].map((x) => at(x, 4 + (1 - (x / 46) ** 2) * 7, pearl(6))),
  ]),
  braid(
    [
      [34, -12],
      [62, 4],
      [40, 22],
      [4, 22],
    ],
    22,
    { ribbon: 'teal' },
  ),
  at(-62, -140, k.sparkle(15, 'milk')),
);

/**
 * Each list goes from the simplest piece to the richest, and the order is passed on as it stands.
 * The combs form a family of their own, apart from the other jewels, while the two containers
 * share one.
 */
export const sets = [
  k.family('rpjewelry', [bead, silverRing, necklace, tiara]),
  k.family('rpjewelrysource', [casket, cabinet]),
  k.family('rpcomb', [woodenComb, boneComb, silverComb, goldenComb]),
];
