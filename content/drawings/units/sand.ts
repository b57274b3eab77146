/*
 * Composes the drawings for everything made of sand, found as sand, or used to dig and measure it,
 * and exports them in three families. Small helpers return reusable art such as shells, domes and
 * wall courses, and each finished drawing nests them with at. Upward is negative y, so a part
 * stacked on another is moved by minus the height below it. Drawings are built once, while the
 * module loads, so a paint or helper must be defined above the first drawing that uses it. Two
 * ground plots are shared between drawings, and many heights are repeated by hand, so resizing one
 * piece often means moving its neighbours.
 */
import * as k from '../kit.ts';

/**
 * These four are used often enough to go without the prefix. shadow is called in two forms below:
 * with a footprint such as { w, d } for block-shaped ground, or with four plain numbers for round
 * ground.
 */
const { at, iso, shadow, unit } = k;

/**
 * The default paint of patted, and also used for plinths, ledges and the court. Argument order
 * matters to the ratio: here sand is named first, while mud names clay first, so 0.62 and 0.35
 * cannot be compared directly.
 */
const damp = k.mix('sand', 'clay', 0.62);
/**
 * Used for the clay hut alone, for its wall as well as for both strokes of each climbing rib, so
 * the ribs keep matching the wall when this mix changes.
 */
const mud = k.mix('clay', 'sand', 0.35);
/**
 * Wall paint of the houses, towers and palace, and the default of storey.
 */
const plaster = k.mix('sand', 'cream', 0.35);
/**
 * A mixed paint, not the same as the plain name 'red' that flags and spades pass as a string.
 * Swapping one for the other still compiles but changes the colour.
 */
const red = k.mix('clay', 'brick', 0.4);
/** The dunes come from far away: redder than the beach. */
const desert = k.mix('copper', 'honey', 0.4);

/**
 * Three wavy lines that get shorter downwards, to suit a patch that narrows towards the viewer.
 * Each index moves the start 8 right and the end 8 left: at width 100 they run from -40 to 36, -32
 * to 28 and -24 to 20. Those steps and the y values do not scale, so below a width of about 67 the
 * points of the third line would no longer run left to right. The narrowest call here is 76.
 */
const ripples = (width: number, paint: k.Paint = 'sand') =>
  [-8, 2, 12].map((y, index) =>
    k.stroke(
      k.curve([
        [-width * 0.4 + index * 8, y],
        [-width * 0.14 + index * 6, y - 5],
        [width * 0.12, y + 1],
        [width * 0.36 - index * 8, y - 4],
      ]),
      paint,
      3.2,
      'dark',
      0.9,
    ),
  );

/**
 * A fan whose hinge lies at y = 0.7r and whose widest point is just above the middle. The three
 * ribs start together at the hinge and spread to x = -0.75r, 0 and 0.75r at y = -r, a little
 * beyond the top edge at -0.94r, so they reach the rim without a gap. Outline and rib widths are
 * fixed, so a small shell looks more heavily drawn than a large one.
 */
const shell = (r: number, paint: k.Paint = 'rose') =>
  k.body(
    k.poly(
      [
        [-r * 0.26, r * 0.7],
        [-r, -r * 0.1],
        [-r * 0.66, -r * 0.72],
        [0, -r * 0.94],
        [r * 0.66, -r * 0.72],
        [r, -r * 0.1],
        [r * 0.26, r * 0.7],
      ],
      r * 0.3,
    ),
    paint,
    {
      line: 2.8,
      on: [-0.5, 0, 0.5].map((part) =>
        k.stroke(k.line([0, r * 0.7], [r * part * 1.5, -r]), paint, 2.4, 'dark'),
      ),
    },
  );

/**
 * The last star argument grows with r, so the shape keeps its proportions at any size, while the
 * outline stays 2.8 wide.
 */
const starfish = (r: number) => k.body(k.star(0, 0, r, 5, 0.46, r * 0.3), 'coral', { line: 2.8 });

/** On the cloth of whoever gathers it. */
const handful = unit(
  shadow({ w: 0.56, d: 0.5 }),
  k.body(k.poly([iso(-0.3, 0.26), iso(-0.3, -0.26), iso(0.3, -0.26), iso(0.3, 0.26)], 5), 'teal', {
    on: [-0.2, 0.2].map((v) => k.stroke(k.line(iso(-0.4, v), iso(0.4, v)), 'cream', 5, 'base')),
  }),
  at(
    0,
    -4,
    k.body(
      k.blob([
        [-36, 2],
        [-24, -20],
        [-4, -40],
        [12, -36],
        [28, -14],
        [36, 2],
        [0, 14],
      ]),
      damp,
      { on: ripples(76, damp) },
    ),
  ),
  at(20, 2, shell(14, 'rose')),
  at(-26, 2, k.stone(14, 10, 'brick')),
);

/** Turned out of a fluted mould. */
const pie = k.anchored(
  0.52,
  0.25,
  unit(
    shadow(0, 0, 58, 26),
    k.body(k.ellipse(0, 2, 54, 24), 'sand'),
    k.cylinder(42, 40, damp, {
      top: 31,
      lid: 'sand',
      on: k.times(7, (index) =>
        k.stroke(k.line([(index - 3) * 14, 30], [(index - 3) * 10, -44]), damp, 4.4, 'dark', 0.9),
      ),
    }),
    at(0, -52, shell(19)),
    at(-48, 8, k.stone(15, 11, 'teal')),
  ),
);

/**
 * The spade comes before the bucket in the list, so the bucket can cover its lower end and it
 * seems to stand in the sand. The inner at only turns the spade and the outer one only moves it,
 * which keeps the two settings independent.
 */
const pail = unit(
  shadow(0, 2, 66, 32),
  at(26, -58, at(0, 0, k.spade(74, 'red', 'gold'), { rotate: 24 })),
  k.bucket(82, 'teal', 'sand', at(0, 4, starfish(14))),
  at(-44, 12, k.mound(44, 16, 'sand')),
  at(42, 14, shell(12)),
);

/** Tower patted out of damp sand. */
const patted = (r: number, height: number, paint: k.Paint = damp, on?: k.Art) =>
  k.art(
    k.cylinder(r, height, paint, {
      top: r * 0.84,
      on: at(0, r * k.FLAT, k.bricks(paint, r * 2.2, height + r, r * 0.5)),
    }),
    on,
    at(0, -height, [
      k.cylinder(r, r * 0.34, paint, { top: r * 1.06, line: 3 }),
      at(0, -r * 0.3, k.battlements(r * 1.04, paint, 4)),
    ]),
  );

/**
 * An arched opening with the middle of its foot at (0, 0). The sides rise to -h + w / 2 and one
 * cubic curve closes the top. Its control points sit 0.16w above -h because such a curve covers
 * only three quarters of the way to them. For hole(22, 32) the sides end at -21, the controls lie
 * at -35.52 and the crown comes to about -31.9, so h is the true height. Keep h above w / 2, or
 * the sides would run downwards.
 */
const hole = (w: number, h: number, paint: k.Paint = 'umber') =>
  k.body(
    k.path(
      `M${-w / 2} 0L${-w / 2} ${-h + w / 2}C${-w / 2} ${-h - w * 0.16} ${w / 2} ${-h - w * 0.16} ${w / 2} ${-h + w / 2}L${w / 2} 0Z`,
    ),
    k.shade(paint, -0.3),
    { line: 3, depth: 3 },
  );

/**
 * patted puts its crown at minus the height, here -72, and the crown ring is 0.34r or about 12
 * tall, ending near -84. The flag's foot at -80 is therefore sunk into the crown. Change the 72
 * and the flag has to move with it. The door is passed as the last argument so that it lies over
 * the brick pattern, and is lowered by 20 to reach the curved front of the foot.
 */
const turret = k.anchored(
  0.55,
  0.26,
  unit(
    shadow(-4, 4, 74, 38),
    at(-6, 6, k.body(k.ellipse(0, 0, 68, 31), 'sand', { on: ripples(120) })),
    patted(36, 72, damp, at(-2, 20, hole(22, 32))),
    at(0, -80, k.flag(46, 'red')),
    at(-50, 14, shell(14)),
  ),
);

/**
 * Both towers stand at y = 4 and are 92 tall with a crown ring of about 9, so their rings end near
 * -97, which is where the flags at -98 begin. The span is listed before the towers so that they
 * cover its ends. Tower and flag share the same x, 50 either side, and must be moved together.
 */
const arch = unit(
  shadow(0, 6, 94, 46),
  at(0, 8, k.body(k.ellipse(0, 0, 92, 38), 'sand', { on: ripples(160) })),
  at(0, 4, k.arch(108, 84, damp)),
  at(-50, 4, patted(27, 92, damp, at(0, -34, hole(13, 22)))),
  at(50, 4, patted(27, 92, damp, at(0, -34, hole(13, 22)))),
  at(0, -84, [shell(17, 'rose')]),
  at(-50, -98, k.flag(42, 'teal')),
  at(50, -98, k.flag(42, 'red')),
  at(-8, 24, k.stone(17, 12, 'teal')),
  at(12, 26, k.stone(14, 10, 'coral')),
);

/**
 * Each rib is two strokes from one point: a wide dark one 13 long, then a narrower light one
 * shifted 1 left and starting 2 higher, which leaves a dark edge at the right and foot. The point
 * [40, -20] gives a dark line from -20 to -33 at x = 40 and a light one from -22 to -33 at x = 39.
 * The point lists are inferred as number[], so x! and y! promise the checker that both entries
 * exist; keep two numbers in each. The red door frame is 54 wide around a 34 wide opening, leaving
 * 10 on each side.
 */
const clayHut = unit(
  shadow(0, 4, 86, 46),
  k.body(
    k.blob(
      [
        [-62, 10],
        [-62, -36],
        [-40, -86],
        [0, -116],
        [40, -86],
        [62, -36],
        [62, 10],
        [0, 38],
      ],
      0.9,
    ),
    mud,
    {
      // Raised ribs to climb on.
      on: [
        [-44, -6],
        [-34, -38],
        [-20, -68],
        [40, -20],
        [30, -52],
        [14, -80],
        [-2, -52],
        [52, 6],
      ].map(([x, y]) => [
        k.stroke(k.line([x!, y!], [x!, y! - 13]), mud, 9, 'dark'),
        k.stroke(k.line([x! - 1, y! - 2], [x! - 1, y! - 13]), mud, 5, 'light'),
      ]),
    },
  ),
  at(0, -112, k.cylinder(13, 11, red)),
  at(-8, 33, [k.body(k.path('M-27 2L-27 -30C-27 -64 27 -64 27 -30L27 2Z'), red), hole(34, 50)]),
  at(62, 16, k.pot(34, 32, 'brick', false, k.flat(k.rect(-30, -20, 60, 6), 'cream'))),
  at(-66, 14, k.pot(26, 22, 'teal', false)),
);

/** Round beams that stick out of a clay wall. */
const beamEnds = (width: number, y: number) =>
  k.times(Math.round(width / 15), (index) =>
    k.body(k.circle(-width / 2 + 8 + index * 15, y, 4), 'timber', { line: 2.2 }),
  );

/**
 * Wall art is measured at 100 per block unit, so a wall of w 0.56 is 56 wide and gets round(56 /
 * 15) = 4 beam ends, 14 below the top. The left face takes its width from w and the right one from
 * d. The roof slab is 0.04 larger than the walls and starts 2 below their top to hide the joint.
 * The darker roof panel lies at h + 4, inset by 0.05, and things set on the roof should use that
 * height. Missing u, v or z count as 0.
 */
const flatHouse = (block: k.Block, paint: k.Paint, left?: k.Art, right?: k.Art) =>
  k.art(
    k.box(block, paint, {
      left: [beamEnds(block.w * 100, -block.h + 14), left],
      right: [beamEnds(block.d * 100, -block.h + 14), right],
    }),
    k.box(
      { ...block, w: block.w + 0.04, d: block.d + 0.04, h: 7, z: (block.z ?? 0) + block.h - 2 },
      k.shade(paint, 0.1),
    ),
    k.at(
      0,
      0,
      k.flat(
        k.poly(
          [
            iso(
              (block.u ?? 0) - block.w / 2 + 0.05,
              (block.v ?? 0) + block.d / 2 - 0.05,
              (block.z ?? 0) + block.h + 4,
            ),
            iso(
              (block.u ?? 0) - block.w / 2 + 0.05,
              (block.v ?? 0) - block.d / 2 + 0.05,
              (block.z ?? 0) + block.h + 4,
            ),
            iso(
              (block.u ?? 0) + block.w / 2 - 0.05,
              (block.v ?? 0) - block.d / 2 + 0.05,
              (block.z ?? 0) + block.h + 4,
            ),
            iso(
              (block.u ?? 0) + block.w / 2 - 0.05,
              (block.v ?? 0) + block.d / 2 - 0.05,
              (block.z ?? 0) + block.h + 4,
            ),
          ],
          3,
        ),
        paint,
        'dark',
        0.6,
      ),
    ),
  );

/** Striped awning on a wall, `w` wide; (0, 0) is the middle of its upper edge. */
const awning = (w: number, first: k.Paint = 'red', second: k.Paint = 'cream', drop = 20) =>
  k.body(
    k.poly(
      [
        [-w * 0.44, 0],
        [w * 0.44, 0],
        [w * 0.54, drop],
        [-w * 0.54, drop],
      ],
      2,
    ),
    second,
    {
      line: 2.8,
      depth: 2,
      on: k.times(4, (index) =>
        k.flat(k.rect(-w * 0.54 + ((index * 2 + 0.5) * w * 1.08) / 8, -2, (w * 1.08) / 8, drop + 4), first),
      ),
    },
  );

/**
 * The tall rear block comes first so that the lower front one covers its foot. Roof items use the
 * wall height plus 4: 112 for the flag over the 108 block, and 60 for the pot and ladder over the
 * 56 block. iso gives an x and y pair, which is spread into the first two arguments of at. The
 * awning divides its lower edge into eight parts and starts the coloured stripes half a part in,
 * which leaves equal half stripes of the second paint at both ends.
 */
const desertHouse = k.anchored(
  0.51,
  0.3,
  unit(
    shadow(0, 8, 108, 62),
    flatHouse(
      { u: -0.16, v: -0.16, w: 0.56, d: 0.56, h: 108 },
      plaster,
      undefined,
      at(4, -74, k.window(15, 22, { frame: 'teal' })),
    ),
    at(...iso(-0.16, -0.16, 112), [k.flag(40, 'teal')]),
    flatHouse(
      { u: 0.04, v: 0.1, w: 0.84, d: 0.7, h: 56 },
      plaster,
      [
        at(-18, 0, k.door(24, 36, 'teal', 'wood')),
        at(20, -14, k.window(16, 18, { frame: 'wood' })),
        at(-18, -46, awning(36)),
      ],
      [at(-16, -14, k.window(16, 18, { frame: 'wood' })), at(18, -14, k.window(16, 18, { frame: 'wood' }))],
    ),
    at(...iso(0.3, 0.18, 60), k.pot(26, 24, 'brick', false)),
    at(...iso(0.1, 0.3, 60), k.ladder(58, 4, 14, 'wood')),
    at(-84, 10, k.pot(28, 26, 'brick', 'leaf')),
    at(84, 12, k.cactus(48)),
  ),
);

/**
 * A tiled band 9 tall whose lower edge is y, so tiles(80, -46) fills -55 to -46. Lozenges sit 11
 * apart from 5.5 inside the left end, and their number is rounded: width 80 gives 7, from -34.5 to
 * 31.5, leaving slightly more room at the right. Widths near a multiple of 11 look most even. The
 * edge lines come last so that they stay crisp over the fill.
 */
const tiles = (width: number, y: number, paint: k.Paint = 'teal') =>
  k.art(
    k.flat(k.rect(-width / 2, y - 9, width, 9), paint),
    k.times(Math.round(width / 11), (index) =>
      k.flat(k.poly(k.around(4, -width / 2 + 5.5 + index * 11, y - 4.5, 3.4, 4)), 'lemon', 'light'),
    ),
    k.stroke(k.line([-width / 2, y], [width / 2, y]), paint, 2.4),
    k.stroke(k.line([-width / 2, y - 9], [width / 2, y - 9]), paint, 2.4),
  );

/**
 * Four curves that start below the dome's base line, to reach its rounded front, and meet at (0,
 * -height). The height must equal that of the dome they decorate, or they would meet above or
 * below its top; cupola passes the same value to both.
 */
const ribs = (r: number, height: number, paint: k.Paint = 'mint') =>
  [-0.66, -0.22, 0.26, 0.7].map((part) =>
    k.stroke(
      k.curve([
        [r * part * 1.1, r * 0.7],
        [r * part * 1.1, -height * 0.4],
        [0, -height],
      ]),
      paint,
      3.2,
      'base',
      0.75,
    ),
  );

/** Dome on a low drum, a gold tip upon it. */
const cupola = (r: number, height = r * 1.06, paint: k.Paint = 'teal') =>
  k.art(
    k.cylinder(r * 1.06, r * 0.24, plaster, { line: 3 }),
    at(0, -r * 0.24, [
      k.dome(r * 0.98, height, paint, ribs(r, height)),
      at(0, -height, [
        k.body(k.circle(0, -2, Math.max(4, r * 0.12)), 'gold', { line: 2.6 }),
        at(0, -r * 0.26 - 4, k.body(k.drop(0, 0, Math.max(3.4, r * 0.1)), 'gold', { line: 2.4 })),
      ]),
    ]),
  );

/**
 * The height 60 is repeated by hand in the drawing below, for the corner ornaments and, with 2
 * added, for the dome. The ornaments at 0.34 stand 0.05 inside the half width of 0.39.
 */
const domed = { w: 0.78, d: 0.78, h: 60 };
/**
 * Three corners carry an ornament; the rear one, at (-0.34, -0.34), is left out because it lies
 * behind the dome. cupola lifts its dome by the drum height, 0.24r or 12 here, and hangs the gold
 * tip from the dome's top, so a new height moves the tip too. The ball and drop have minimum sizes
 * of 4 and 3.4 so that they do not vanish on small domes: at r = 19 the ball would otherwise be
 * only 2.3.
 */
const domedHouse = k.anchored(
  0.54,
  0.31,
  unit(
    shadow(-4, 6, 108, 62),
    k.box(domed, plaster, {
      left: [
        tiles(80, -46),
        k.body(k.rect(-19, -42, 38, 44, 3), 'teal', { line: 3 }),
        hole(24, 36),
        [-29, 29].map((x) => at(x, -14, k.window(11, 20, { frame: 'wood' }))),
      ],
      right: [tiles(80, -46), [-22, 2, 26].map((x) => at(x, -10, k.window(15, 26, { frame: 'wood' })))],
    }),
    at(0, -62, cupola(50, 58)),
    [
      [-0.34, 0.34],
      [0.34, 0.34],
      [0.34, -0.34],
    ].map(([u, v]) =>
      at(...iso(u!, v!, 60), [
        k.cylinder(7, 9, plaster, { line: 2.8 }),
        at(0, -9, k.body(k.drop(0, -4, 7), 'gold', { line: 2.6 })),
      ]),
    ),
    at(-82, 14, k.palm(104, { nuts: false })),
  ),
);

/**
 * The point (x, y) is the lower end of the wisp, which rises 28 times size from there, so a size
 * of 1.2 reaches about 34 up.
 */
const steam = (x: number, y: number, size = 1) =>
  at(
    x,
    y,
    k.stroke(
      k.curve([
        [0, 0],
        [7, -9],
        [0, -18],
        [7, -28],
      ]),
      'milk',
      5,
      'light',
      0.85,
    ),
    { scale: size },
  );

/** White dome with glass eyes that let the light in. */
const pierced = (r: number) =>
  k.art(
    k.cylinder(r * 1.1, r * 0.3, 'teal', { line: 3 }),
    at(0, -r * 0.3, [
      k.dome(
        r,
        r * 0.94,
        'milk',
        [
          [-0.42, -0.12],
          [0.3, -0.02],
          [-0.08, -0.46],
          [0.5, -0.42],
          [-0.1, 0.28],
        ].map(([x, y]) =>
          k.body(k.circle(x! * r, y! * r, Math.max(3.6, r * 0.13)), 'sky', { line: 2.2, depth: 1 }),
        ),
      ),
      at(0, -r * 0.94, k.body(k.circle(0, -2, 4.6), 'gold', { line: 2.6 })),
    ]),
  );

/**
 * Set towards the back to leave room for the pool. The front wall ends at v = -0.12 + 0.35 = 0.23,
 * the pool's rim runs from 0.26 to 0.56, and 0.56 is also the edge of the plinth, so making the
 * house deeper would push it into the water.
 */
const bath = { u: -0.08, v: -0.12, w: 0.94, d: 0.7, h: 58 };
/**
 * The whole house is lifted by 10, the height of the plinth, so heights inside that group start
 * from the plinth's top; the pot outside the group has to add the 10 itself. The steam is listed
 * before the domes so that it rises from behind them, and the largest dome follows the two small
 * ones to stand in front. The glass eyes in pierced spread with r but never shrink below 3.6,
 * which is the size used at r = 25; at 37 they are 4.8. The pool is a pale rim with a smaller
 * water shape on top.
 */
const bathhouse = unit(
  shadow({ w: 1.14, d: 1.12 }),
  k.box({ w: 1.14, d: 1.12, h: 10 }, damp),
  at(0, -10, [
    k.box(bath, plaster, {
      left: [
        tiles(98, -44),
        [-32, 0, 32].map((x) =>
          at(x, 0, [k.body(k.rect(-13, -38, 26, 40, 3), 'teal', { line: 2.8 }), hole(17, 33)]),
        ),
      ],
      right: [tiles(74, -44), [-16, 16].map((x) => at(x, -10, k.window(15, 24, { frame: 'wood' })))],
    }),
    at(...iso(-0.12, -0.34, 58), [steam(-14, -44, 1.2), steam(10, -40, 1.2)]),
    at(...iso(-0.38, -0.1, 58), pierced(25)),
    at(...iso(0.22, -0.14, 58), pierced(25)),
    at(...iso(-0.08, -0.1, 58), pierced(37)),
    // The warm pool before the house.
    at(...iso(0.04, 0.42), [
      k.body(k.poly([iso(-0.46, 0.14), iso(0.46, 0.14), iso(0.46, -0.16), iso(-0.46, -0.16)], 7), 'milk', {
        depth: 3,
      }),
      k.body(k.poly([iso(-0.4, 0.09), iso(0.4, 0.09), iso(0.4, -0.11), iso(-0.4, -0.11)], 5), 'water', {
        depth: 4,
        on: k.stroke(k.line([-30, -16], [-4, -2], [10, 2]), 'sky', 3, 'light'),
      }),
      steam(-22, -16),
      steam(8, -2),
      steam(34, 10, 0.8),
    ]),
  ]),
  at(...iso(0.46, -0.36, 10), k.pot(28, 28, 'brick', 'leaf')),
);

/** One storey of a square tower with its ledge. */
const storey = (w: number, h: number, z: number, art: k.Art, paint: k.Paint = plaster) =>
  k.art(
    k.box({ w, d: w, h, z }, paint, {
      left: [k.bricks(paint, w * 100, h, 15), art],
      right: [k.bricks(paint, w * 100, h, 15), art],
    }),
    k.box({ w: w + 0.1, d: w + 0.1, h: 10, z: z + h }, damp),
  );

/**
 * Each storey is its wall plus a ledge of 10, and the next z must be the sum: 14 + 84 + 10 = 108,
 * then 108 + 74 + 10 = 192, where the lantern room stands. storey puts the same art on both
 * visible faces, so the door appears twice. The lantern posts follow the front half of an oval 27
 * by 15: x = 9 gives y = 14.1 and x = 24 gives 6.9. An x beyond 27 would take the root of a
 * negative number and yield NaN.
 */
const tower = unit(
  k.glow(0, -190, 110, 'lemon', 0.5),
  shadow({ w: 0.86, d: 0.86 }),
  k.box({ w: 0.86, d: 0.86, h: 14 }, damp),
  storey(0.66, 84, 14, [
    tiles(70, -66),
    k.body(k.rect(-17, -52, 34, 54, 3), 'teal', { line: 3 }),
    hole(22, 44),
  ]),
  storey(0.52, 74, 108, [tiles(54, -58), at(0, -12, k.window(17, 34, { frame: 'wood' }))]),
  [-0.28, 0.28].map((u) => at(...iso(u, 0.28, 192), k.body(k.circle(0, -4, 5), 'gold', { line: 2.4 }))),
  at(...iso(0.28, -0.28, 192), k.body(k.circle(0, -4, 5), 'gold', { line: 2.4 })),
  // The open lantern room.
  at(0, -192, [
    k.cylinder(26, 40, 'honey', { on: k.glow(0, 0, 34, 'lemon', 1) }),
    [-24, -9, 9, 24].map((x) =>
      at(x, Math.sqrt(1 - (x / 27) ** 2) * 15, k.cylinder(4, 40, plaster, { line: 2.6 })),
    ),
    at(0, -40, [k.cylinder(34, 8, 'gold', { line: 3 }), at(0, -8, k.onion(31, 68, 'teal'))]),
  ]),
  at(-76, 16, k.palm(92, { nuts: false })),
  at(70, 20, k.pot(32, 30, 'brick', 'leaf')),
);

/**
 * One plot shared by the building site and the palace, so an edit changes both. Things standing on
 * it are placed with an iso height of 12.
 */
const court = k.plot(1.6, damp, 'sand');

/**
 * Every tier is nested in the one beneath, so height alters just the shaft and carries all the
 * rest along. For minaret(20, 120) the balcony stands at -120, the lantern at -126, its gold cap
 * at -144 and the onion at -148. The balcony is 0.36r tall but the lantern starts at 0.3r, and
 * that small overlap hides the joint. The bricks are made wider and taller than the shaft and
 * pushed down so that they also cover its rounded foot.
 */
const minaret = (r: number, height: number) =>
  k.art(
    k.cylinder(r, height, plaster, {
      top: r * 0.82,
      on: at(0, r * k.FLAT, k.bricks(plaster, r * 2.2, height + r, 12)),
    }),
    k.hoops(r * 0.92, [height * 0.52], 'teal', 8),
    at(0, -height, [
      k.cylinder(r * 1.2, r * 0.36, damp, { line: 3 }),
      at(0, -r * 0.3, [
        k.cylinder(r * 0.66, r * 0.9, 'honey', { line: 3 }),
        at(0, -r * 0.9, [
          k.cylinder(r * 0.94, r * 0.22, 'gold', { line: 2.8 }),
          at(0, -r * 0.2, k.onion(r * 0.86, r * 2, 'teal')),
        ]),
      ]),
    ]),
  );

/**
 * Parts are listed by rising u + v, from the far corner at (-0.58, -0.58) to the cart at (0.56,
 * 0.56), so nearer things come later and cover farther ones. A new part belongs at its place in
 * that order. The dome ribs stand on an oval ring 8 tall: part 1 gives a foot at (44, -8), part
 * 0.42 one at about (18.5, 13.8), and all four meet at (0, -74). part must stay between -1 and 1,
 * or the root gives NaN.
 */
const site = unit(
  shadow({ w: 1.6, d: 1.6 }),
  court,
  at(
    ...iso(-0.58, -0.58, 12),
    k.cylinder(24, 82, plaster, { on: at(0, 14, k.bricks(plaster, 54, 100, 14)) }),
  ),
  at(...iso(-0.16, -0.16, 12), [
    k.box({ w: 0.84, d: 0.84, h: 48 }, plaster, {
      left: [k.bricks(plaster, 90, 48, 15), hole(30, 40)],
      right: [k.bricks(plaster, 90, 48, 15), [-24, 6].map((x) => at(x, -12, hole(15, 24)))],
    }),
    // Bare ribs of the great dome.
    at(0, -48, [
      k.cylinder(48, 8, damp),
      [-1, -0.42, 0.42, 1].map((part) =>
        k.tube(
          [
            [44 * part, Math.sqrt(1 - part * part) * 24 - 8],
            [42 * part, -34],
            [22 * part, -64],
            [0, -74],
          ],
          'wood',
          7,
        ),
      ),
      at(0, -78, k.flag(34, 'teal')),
    ]),
  ]),
  at(...iso(-0.58, 0.54, 12), minaret(27, 208)),
  at(...iso(0.56, -0.56, 12), [
    k.cylinder(24, 46, plaster, { on: at(0, 14, k.bricks(plaster, 54, 60, 14)) }),
    at(0, -46, k.scaffold({ w: 0.26, d: 0.26, h: 40 })),
  ]),
  at(...iso(0.62, 0.0, 12), k.ashlars(2, 0.25, damp)),
  at(...iso(0.0, 0.62, 12), k.mound(58, 28, 'sand')),
  at(...iso(0.56, 0.56, 12), [k.cart(70, 'wood', k.mound(54, 26, 'sand'))]),
);

/**
 * The walls are 74 tall and the small gold domes sit at exactly that height, while the central
 * drum starts at -76. Its seven niches are placed 16 apart, with the middle one lowest at 30 and
 * the outer ones at 18, so that their feet follow the drum's curved front. The pool is not inside
 * an at, so its corners carry the court's height of 12 themselves. It is centred on u = -0.11,
 * close to the middle of the wall at -0.14, to line up with the gate.
 */
const palace = unit(
  k.glow(0, -200, 150, 'lemon', 0.6),
  shadow({ w: 1.6, d: 1.6 }),
  court,
  at(...iso(-0.14, -0.14, 12), [
    k.box({ w: 0.98, d: 0.98, h: 74 }, plaster, {
      left: [
        k.bricks(plaster, 100, 74, 15),
        tiles(102, -60),
        // The great gate is taller than the wall.
        k.body(k.rect(-24, -66, 48, 68, 3), 'teal', { line: 3.2 }),
        hole(33, 56, 'berry'),
        [-37, 37].map((x) => [at(x, -8, k.window(13, 26, { frame: 'gold' }))]),
      ],
      right: [
        k.bricks(plaster, 100, 74, 15),
        tiles(102, -60),
        [-32, 0, 32].map((x) => at(x, -10, k.window(17, 34, { frame: 'gold' }))),
      ],
    }),
    [
      [-0.38, 0.38],
      [0.38, -0.38],
      [0.38, 0.38],
    ].map(([u, v]) => at(...iso(u! * 0.98, v! * 0.98, 74), cupola(19, 22, 'gold'))),
    at(0, -76, [
      k.cylinder(58, 30, plaster, {
        on: k.times(7, (index) =>
          at(
            (index - 3) * 16,
            30 - Math.abs(index - 3) * 4,
            k.flat(k.path('M-4 0L-4 -12C-4 -19 4 -19 4 -12L4 0Z'), 'umber', 'dark'),
          ),
        ),
      }),
      at(0, -28, [k.cylinder(64, 9, 'gold', { line: 3 }), at(0, -9, [k.onion(58, 122, 'teal')])]),
    ]),
  ]),
  at(...iso(-0.64, 0.62, 12), minaret(20, 120)),
  at(...iso(0.62, -0.64, 12), minaret(20, 120)),
  // A long pool leads to the gate.
  k.body(
    k.poly([iso(-0.3, 0.7, 12), iso(0.08, 0.7, 12), iso(0.08, 0.5, 12), iso(-0.3, 0.5, 12)], 4),
    'water',
    { depth: 3 },
  ),
  at(...iso(0.66, -0.3, 12), k.palm(72, { nuts: false })),
  at(...iso(0.68, 0.26, 12), k.bush(28, 24, 'leaf', k.blossom(7, 'pink'))),
  at(...iso(0.3, 0.68, 12), k.bush(28, 24, 'leaf', k.blossom(7, 'pink'))),
  at(...iso(0.66, 0.66, 12), k.basin(22, 12, plaster)),
  at(0, -210, k.sparkles(110, 90, 6, 'lemon', 13)),
);

// What gives sand.
const ripple = unit(
  shadow(0, 2, 56, 27),
  [
    [8, -15, 84],
    [-8, 0, 104],
    [6, 15, 80],
  ].map(([x, y, width]) => at(x!, y!, k.dune(width!, 20, desert))),
  at(-32, 4, k.grass(26, 'pine')),
);

/**
 * Grass and stone have a positive y, which puts them before the dune's foot, and they follow it in
 * the list so that it does not cover them.
 */
const duneHeap = unit(
  shadow(0, 2, 70, 36),
  k.dune(138, 66, desert),
  at(-46, 14, k.grass(28, 'pine')),
  at(40, 12, k.stone(20, 14, red)),
);

/**
 * The tall cactus is raised by 22 so that it grows from the slope of the dune, while the small one
 * and the stone stand at the foot in front.
 */
const cactusDune = unit(
  shadow(0, 2, 72, 36),
  k.dune(140, 42, desert),
  at(-10, -22, k.cactus(100, 'leaf', k.blossom(13, 'pink'))),
  at(44, 8, k.cactus(42, 'leaf')),
  at(-50, 10, k.stone(22, 16, red)),
);

/** Rock in layers of several colours. */
const layered = (width: number, height: number, on?: k.Art) => {
  // Half the width: x values below are fractions of it, measured from the middle. The lower front
  // edge also uses it, so a wider rock gets a deeper foot whatever its height.
  const w = width / 2;
  // Each number is a share of the height above the ground: in a rock 156 tall, 0.3 puts the band
  // near -46.8. The tuple type is needed because plain inference would mix numbers and strings in
  // one array type, and the paints would no longer pass as k.Paint.
  const bands: [at: number, paint: k.Paint][] = [
    [0.1, 'brick'],
    [0.3, 'sand'],
    [0.5, 'brick'],
    [0.72, 'sand'],
  ];
  // Order matters in the on list. The coloured bands come first, then a half-strength dark shape
  // over the right side, which dims rock and bands alike, and the caller's own art last so that it
  // stays unshaded. Bands and shade run beyond the outline so that no bare strip shows at the
  // uneven edge. The on argument may be omitted, as the canyon does.
  return k.body(
    k.poly(
      [
        [-w, 0],
        [-w * 0.84, -height * 0.3],
        [-w * 0.94, -height * 0.46],
        [-w * 0.66, -height * 0.74],
        [-w * 0.74, -height * 0.96],
        [-w * 0.1, -height],
        [w * 0.6, -height * 0.94],
        [w * 0.58, -height * 0.7],
        [w * 0.86, -height * 0.46],
        [w * 0.8, -height * 0.26],
        [w, 2],
        [w * 0.5, w * 0.26],
        [-w * 0.5, w * 0.26],
      ],
      8,
    ),
    red,
    {
      on: [
        bands.map(([part, paint]) =>
          k.stroke(
            k.curve([
              [-w * 1.1, -height * part],
              [-w * 0.4, -height * part + 5],
              [w * 0.3, -height * part + 3],
              [w * 1.1, -height * part - 5],
            ]),
            paint,
            height * 0.075,
            'base',
            0.85,
          ),
        ),
        k.flat(
          k.poly([
            [w * 0.3, -height * 1.1],
            [w * 1.2, -height],
            [w * 1.2, w],
            [w * 0.34, w],
          ]),
          red,
          'dark',
          0.45,
        ),
        on,
      ],
    },
  );
};

/** Wind has left a table on a thin leg. */
const sandstone = unit(
  shadow(0, 4, 76, 34),
  k.body(
    k.blob([
      [-74, 4],
      [-46, -18],
      [44, -18],
      [76, 4],
      [0, 24],
    ]),
    'sand',
    { on: ripples(140) },
  ),
  k.body(
    k.blob(
      [
        [-42, 2],
        [-30, -40],
        [-20, -84],
        [-52, -112],
        [-56, -142],
        [-20, -164],
        [30, -168],
        [62, -146],
        [56, -114],
        [22, -88],
        [30, -40],
        [44, 2],
        [0, 14],
      ],
      0.7,
    ),
    k.mix('brick', 'clay', 0.5),
    {
      on: [-146, -118, -92, -58, -26].map((y, index) =>
        k.stroke(
          k.curve([
            [-70, y + 4],
            [-20, y - 4],
            [24, y + 4],
            [70, y - 4],
          ]),
          index % 2 ? 'sand' : 'brick',
          index % 2 ? 9 : 6,
          'base',
          0.6,
        ),
      ),
    },
  ),
  at(6, -164, k.grass(20, 'moss')),
  at(-56, 10, k.stone(24, 17, 'clay')),
  at(50, 12, k.grass(22, 'moss')),
);

/**
 * The dune gets no paint here and so takes the kit's default, unlike the other dunes, which pass
 * desert. Both palms are rooted above the base line, on the slope, and the pool follows them in
 * front.
 */
const palmDune = unit(
  shadow(0, 4, 90, 44),
  k.dune(168, 46),
  at(-20, -18, k.palm(176)),
  at(30, -14, k.palm(118)),
  at(6, 16, k.body(k.ellipse(0, 0, 44, 14), 'water', { depth: 3 })),
  at(-46, 20, k.grass(28, 'leaf')),
  at(54, 18, k.grass(24, 'leaf')),
);

/**
 * The walls overlap slightly in the middle: the left one ends at x = -46 + 50 = 4 and the right
 * one begins at 48 - 49 = -1. The water comes after both and covers that seam, widening from 24 at
 * the top to about 88 at the bottom. The bridge ends inside both walls so that no gap opens at its
 * joints. The grass at -162 sits on the left wall, whose top is at -8 - 156 = -164.
 */
const canyon = unit(
  shadow(0, 4, 106, 56),
  at(-46, -8, layered(100, 156)),
  at(48, -12, layered(98, 176)),
  // A bridge of rock joins the walls; water runs below.
  k.body(k.path('M-42 -134L40 -144L44 -92C26 -116 -16 -114 -40 -84Z'), red, {
    on: k.stroke(k.line([-50, -116], [50, -126]), 'sand', 8, 'base', 0.85),
  }),
  k.body(k.path('M-12 -26C-18 -4 -28 12 -44 34C-10 44 20 44 42 34C26 12 16 -4 12 -26Z'), 'water', {
    on: k.stroke(
      k.curve([
        [-4, -20],
        [-6, 6],
        [-16, 30],
      ]),
      'sky',
      4,
      'light',
    ),
  }),
  at(-72, 22, k.mound(60, 22, 'sand')),
  at(78, 20, k.mound(56, 20, 'sand')),
  at(62, 12, k.cactus(50)),
  at(-64, -162, k.grass(24, 'moss')),
);

// What digs, sifts and measures sand.
const planksYard = k.plot(1.6, 'wood', 'sand');

/**
 * The two inner heaps are handed to the pit itself, so they belong to its hollow and not to the
 * yard around it. The spade follows the large heap and stands almost at the same spot, raised by
 * 34 and tilted, so that it looks stuck in the sand. Its yard is shared with the sifter and the
 * hourglass, again with a standing height of 12.
 */
const pit = unit(
  shadow({ w: 1.6, d: 1.6 }),
  planksYard,
  at(...iso(-0.04, -0.04, 12), [
    k.pit(1.14, 44, damp, 'sand', [
      at(-26, -22, k.mound(82, 36, 'sand')),
      at(34, -16, k.mound(66, 26, 'sand')),
    ]),
    k.ladder(52, 10, 16, 'wood'),
  ]),
  at(...iso(-0.66, -0.4, 12), k.hoist(132, 74, 'wood', at(0, 30, k.bucket(44, 'teal', 'sand')), 60)),
  at(...iso(0.64, -0.6, 12), k.mound(92, 52, 'sand')),
  at(...iso(0.66, -0.52, 12), at(0, -34, k.spade(66, 'red', 'wood'), { rotate: 14 })),
  at(...iso(-0.6, 0.64, 12), [k.sack(44, 'cloth', { band: 'teal' })]),
  at(...iso(0.62, 0.6, 12), k.cart(84, 'teal', k.mound(64, 28, 'sand'))),
);

/**
 * The hopper's rear legs and brace come before it and its front legs after it, so it hangs between
 * them. The sieve falls from the left to the right end, and its mesh has to keep the same slope:
 * height drops from 62 to 29 while u goes from -0.27 to 0.43, about 4.7 for each 0.1. The eight
 * cross wires use that step, so the last lies at 62 - 7 * 4.7 = 29.1, on the mesh edge. Two posts
 * precede the frame and the nearest one follows it.
 */
const sifter = unit(
  shadow({ w: 1.6, d: 1.6 }),
  planksYard,
  at(...iso(0.58, -0.56, 12), k.mound(104, 62, 'sand')),
  // A hopper feeds the slanting sieve.
  at(...iso(-0.36, -0.36, 12), [
    [-40, 40].map((x) =>
      k.tube(
        [
          [x, -6],
          [x * 0.9, -108],
        ],
        'wood',
        11,
      ),
    ),
    k.tube(
      [
        [-40, -40],
        [40, -70],
      ],
      'wood',
      7,
    ),
    at(0, -124, [
      k.body(
        k.poly(
          [
            [-58, -44],
            [58, -44],
            [20, 26],
            [-20, 26],
          ],
          5,
        ),
        'teal',
        { on: k.planks('teal', 130, 0) },
      ),
      k.body(k.ellipse(0, -44, 58, 25), 'teal', { depth: 3 }),
      at(0, -42, k.mound(92, 36, 'sand')),
    ]),
    [-22, 22].map((x) =>
      k.tube(
        [
          [x * 2.2, 20],
          [x * 2.2, -94],
        ],
        'wood',
        11,
      ),
    ),
  ]),
  k.stroke(k.line([-62 + 62, -104], [0, -72]), 'sand', 14, 'base'),
  at(...iso(0.0, 0.02, 12), [
    k.tube([iso(-0.26, 0.34), iso(-0.26, 0.34, 56)], 'wood', 9),
    k.tube([iso(0.42, -0.24), iso(0.42, -0.24, 26)], 'wood', 9),
    k.body(
      k.poly([iso(-0.34, 0.34, 64), iso(-0.34, -0.28, 64), iso(0.5, -0.28, 26), iso(0.5, 0.34, 26)], 5),
      'wood',
    ),
    k.body(
      k.poly([iso(-0.27, 0.27, 62), iso(-0.27, -0.21, 62), iso(0.43, -0.21, 29), iso(0.43, 0.27, 29)], 3),
      'straw',
      {
        line: 2.6,
        on: [
          k.times(8, (index) =>
            k.stroke(
              k.line(
                iso(-0.27 + index * 0.1, 0.3, 62 - index * 4.7),
                iso(-0.27 + index * 0.1, -0.24, 62 - index * 4.7),
              ),
              'umber',
              2.2,
              'base',
            ),
          ),
          k.times(5, (index) =>
            k.stroke(
              k.line(iso(-0.3, -0.2 + index * 0.11, 63), iso(0.46, -0.2 + index * 0.11, 28)),
              'umber',
              2.2,
              'base',
            ),
          ),
        ],
      },
    ),
    at(...iso(-0.12, 0.02, 60), k.mound(44, 20, 'sand')),
    k.tube([iso(0.5, 0.34), iso(0.5, 0.34, 24)], 'wood', 9),
  ]),
  at(...iso(-0.5, 0.44, 12), [at(0, -38, k.waterWheel(32, 'wood'))]),
  at(...iso(0.62, 0.26, 12), k.crate(0.36, 26, 'wood', k.mound(42, 22, 'sand'))),
  at(...iso(0.2, 0.66, 12), k.sack(38, 'cloth', { band: 'teal' })),
);

/**
 * The sand shapes are drawn wider than the glass and rely on its outline to bound them; a stream 8
 * wide joins the upper sand to the heap below. Glass, sand and highlights share one scale of 1.06
 * by 1.2, so edit them in unscaled numbers: a point at y = -200 ends at 6 - 240 = -234. The
 * pillars are outside that scale. They rise 248 from y = 4 to -244, just past the cap's foot at
 * -240, so no gap shows.
 */
const hourglass = unit(
  k.glow(0, -150, 150, 'lemon', 0.5),
  shadow({ w: 1.6, d: 1.6 }),
  planksYard,
  at(0, -6, [
    k.cylinder(88, 16, 'wood'),
    at(0, -16, k.cylinder(76, 10, 'gold')),
    at(0, -28, [
      at(
        0,
        6,
        [
          k.body(
            k.path(
              'M-56 -12C-66 -58 -44 -80 -12 -98C-8 -102 -8 -110 -12 -114C-44 -132 -66 -154 -56 -200C-30 -214 30 -214 56 -200C66 -154 44 -132 12 -114C8 -110 8 -102 12 -98C44 -80 66 -58 56 -12C30 10 -30 10 -56 -12Z',
            ),
            'ice',
            {
              on: [
                k.flat(k.path('M-70 -152L70 -152L12 -113L4 -96L4 -30L-4 -30L-4 -96L-12 -113Z'), 'honey'),
                k.flat(k.ellipse(0, -152, 60, 10), 'lemon'),
                k.flat(k.path('M-70 20L-62 -22C-34 -30 -16 -44 0 -62C16 -44 34 -30 62 -22L70 20Z'), 'honey'),
                k.flat(k.path('M-46 -24C-30 -30 -14 -42 0 -60C-4 -40 -20 -26 -30 -20Z'), 'lemon'),
              ],
            },
          ),
          k.highlight(
            [
              [-47, -176],
              [-48, -158],
              [-38, -142],
            ],
            8,
          ),
          k.highlight(
            [
              [-47, -40],
              [-37, -64],
            ],
            8,
          ),
        ],
        { scale: [1.06, 1.2] },
      ),
      [-71, 71].map((x) => at(x, 4, k.cylinder(8, 248, 'wood'))),
      at(0, -240, [
        k.cylinder(76, 10, 'gold'),
        at(0, -10, [k.cylinder(86, 14, 'wood'), at(0, -14, cupola(40, 36))]),
      ]),
    ]),
  ]),
  at(...iso(0.64, -0.64, 12), k.mound(46, 24, 'sand')),
  at(...iso(-0.64, 0.64, 12), k.mound(46, 24, 'sand')),
  at(0, -150, k.sparkles(104, 100, 5, 'lemon', 13)),
);

/**
 * Only drawings listed here leave the module, so a new one must be added to a family. Scaling
 * wraps the finished art, which leaves the coordinates above in their own unscaled measure: the
 * towers of the arch are set 100 apart and come out 88 apart.
 */
export const sets = [
  k.family('sand', [
    handful,
    pie,
    pail,
    turret,
    k.scaled(0.88, arch),
    clayHut,
    desertHouse,
    domedHouse,
    bathhouse,
    tower,
    site,
    palace,
  ]),
  k.family('sandsource', [
    ripple,
    duneHeap,
    cactusDune,
    k.scaled(0.88, sandstone),
    k.scaled(0.92, palmDune),
    canyon,
  ]),
  k.family('sandgenerator', [pit, sifter, hourglass]),
];
