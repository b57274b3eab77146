/*
 * Builds drawings of hand tools, weapons, armour and things such as a wreath or a gear as strings
 * of SVG shapes. The shape helpers give outlines, the paint helpers colour them, and art joins the
 * pieces in painting order, so a later argument covers an earlier one and often hides its loose
 * end. Measures are mostly fractions of one size argument, with y negative upwards, though some
 * line widths and details stay fixed. Optional parts reach art as false or undefined and add
 * nothing. No state is shared, and the long-handled pieces start from the same grip helper.
 */
import { type Art, art, at, body, flat, highlight, stroke, times, tube } from '../paint.ts';
import { type Paint, shade } from '../palette.ts';
import {
  around,
  blob,
  circle,
  curve,
  ellipse,
  line,
  type Point,
  path,
  petal,
  poly,
  rect,
} from '../shapes.ts';
import { leaf } from './plants.ts';

/** Tools and weapons stand upright with their grip's end at (0, 0); turn them with `at`. */
const grip = (length: number, paint: Paint = 'wood', width = Math.max(6, length * 0.09)): string =>
  tube(
    [
      [0, 0],
      [0, -length],
    ],
    paint,
    width,
  );

/**
 * The head spans 0.78 to 1.06 of the length, so it covers the top of the grip, which ends at 1.
 * With length 70 it reaches from y -54.6 to -74.2, flat on the left at x -21 and pointed on the
 * right at 25.2. Gloss needs a length above 60; exactly 60 stays matt.
 */
export const hammer = (length = 70, head: Paint = 'iron', handle: Paint = 'wood'): string =>
  art(
    grip(length, handle),
    body(
      poly(
        [
          [-length * 0.3, -length * 1.06],
          [length * 0.24, -length * 1.06],
          [length * 0.36, -length * 0.96],
          [length * 0.24, -length * 0.78],
          [-length * 0.3, -length * 0.78],
        ],
        length * 0.05,
      ),
      head,
      { gloss: length > 60 },
    ),
  );

/**
 * The cutting edge faces right; flip the drawing for a left-handed one. The back of the blade sits
 * at -0.05 of the length, just past the handle's own left side: with length 80 that is x -4
 * against -3.6, so the metal wraps the wood instead of starting in its middle.
 */
export const axe = (length = 80, blade: Paint = 'silver', handle: Paint = 'wood'): string =>
  art(
    grip(length, handle),
    body(
      path(
        `M${-length * 0.05} ${-length * 0.98}C${length * 0.16} ${-length * 0.96} ${length * 0.26} ${-length * 1.08} ${length * 0.4} ${-length * 1.1}C${length * 0.5} ${-length * 0.9} ${length * 0.48} ${-length * 0.7} ${length * 0.36} ${-length * 0.52}C${length * 0.24} ${-length * 0.66} ${length * 0.14} ${-length * 0.7} ${-length * 0.05} ${-length * 0.7}Z`,
      ),
      blade,
    ),
  );

/**
 * Two curves between the same end points make the crescent. At the middle the outer one peaks at
 * 1.035 of the length and the inner one at 0.885, so the handle's end at 1 stays hidden in the
 * metal. With length 80 the head is 12 thick there, from y -70.8 to -82.8.
 */
export const pickaxe = (length = 80, head: Paint = 'iron', handle: Paint = 'wood'): string =>
  art(
    grip(length, handle),
    body(
      path(
        `M${-length * 0.52} ${-length * 0.72}C${-length * 0.3} ${-length * 1.14} ${length * 0.3} ${-length * 1.14} ${length * 0.52} ${-length * 0.72}C${length * 0.26} ${-length * 0.94} ${-length * 0.26} ${-length * 0.94} ${-length * 0.52} ${-length * 0.72}Z`,
      ),
      head,
    ),
  );

/**
 * The blade points up, so turn the drawing half round to dig with it. The grip is only 0.66 of the
 * length and the blade starts at 0.62, an overlap that keeps the joint closed. Since grip works
 * out its width from the length it is given, the shaft is thinner than the crossbar: for 80 it
 * gets the minimum of 6, the bar 7.2.
 */
export const spade = (length = 80, blade: Paint = 'silver', handle: Paint = 'wood'): string =>
  at(0, 0, [
    grip(length * 0.66, handle),
    tube(
      [
        [-length * 0.12, 0],
        [length * 0.12, 0],
      ],
      handle,
      length * 0.09,
    ),
    body(
      poly(
        [
          [-length * 0.17, -length * 0.62],
          [length * 0.17, -length * 0.62],
          [length * 0.18, -length * 0.86],
          [0, -length * 1.06],
          [-length * 0.18, -length * 0.86],
        ],
        length * 0.06,
      ),
      blade,
    ),
  ]);

/**
 * Unlike the upright tools, the saw lies flat: the handle's left edge is at x 0, the blade runs to
 * the right and its teeth point down.
 */
export const saw = (length = 90, blade: Paint = 'silver', handle: Paint = 'clay'): string => {
  // Thirteen points zigzag from 0.24 to 0.96 of the length, the odd ones lower, which makes six
  // teeth. With length 90 they run from x 21.6 to 86.4 between y 12.6 and 18.
  const teeth = Array.from(
    { length: 13 },
    (_, index): Point => [length * (0.24 + index * 0.06), index % 2 ? length * 0.2 : length * 0.14],
  );
  // The outline goes right along the back of the blade and must return from right to left, hence
  // the reversed teeth; in their first order the edge would jump to the handle and cross itself.
  // The reversal changes the array in place, so don't use it afterwards as if it still ran left to
  // right. The handle comes second because it covers the blade's left end, and its hole is only a
  // dark ellipse painted on top.
  return art(
    body(
      poly(
        [
          [length * 0.2, -length * 0.12],
          [length, length * 0.02],
          [length * 0.98, length * 0.14],
          ...teeth.reverse(),
        ],
        1,
      ),
      blade,
      { line: 2.8 },
    ),
    body(
      poly(
        [
          [0, -length * 0.14],
          [length * 0.26, -length * 0.16],
          [length * 0.28, length * 0.2],
          [0, length * 0.16],
        ],
        length * 0.07,
      ),
      handle,
    ),
    flat(ellipse(length * 0.13, length * 0.01, length * 0.05, length * 0.075), handle, 'line'),
  );
};

/**
 * The jewel, not the end of the grip, is centred on (0, 0), so the drawing reaches a little below
 * it. The blade's tip is exactly at -length.
 */
export const sword = (
  length = 100,
  blade: Paint = 'silver',
  hilt: Paint = 'gold',
  jewel: Paint = 'red',
): string => {
  // Half the blade's width: length 100 gives 7.5, a blade 15 wide. Grip and jewel take their
  // thickness from it too.
  const w = length * 0.075;
  // The dark rectangle starts at x 0 and so shades the right half of the blade; it is larger than
  // the outline and relies on body to keep `on` inside the shape. The crossguard spans 0.215 to
  // 0.29 of the length and must follow the blade, whose square foot at 0.26 it hides.
  return art(
    body(
      poly(
        [
          [-w, -length * 0.26],
          [-w, -length * 0.9],
          [0, -length],
          [w, -length * 0.9],
          [w, -length * 0.26],
        ],
        2,
      ),
      blade,
      { on: flat(rect(0, -length, w, length), blade, 'dark') },
    ),
    tube(
      [
        [0, 0],
        [0, -length * 0.2],
      ],
      'timber',
      w * 1.1,
    ),
    body(rect(-length * 0.2, -length * 0.29, length * 0.4, length * 0.075, length * 0.035), hilt),
    body(circle(0, 0, w * 1.1), jewel, { line: 2.8 }),
  );
};

/**
 * The shaft stops at 0.86 of the length while the point starts at 0.82 and ends at 1.06, so the
 * joint is covered and the whole is longer than asked: 130 gives a tip at y -137.8. The width is
 * passed to grip because its default would be far thicker, about 10 instead of 5.85. The cloth is
 * painted over the shaft but under the point, and is left out if no paint is given.
 */
export const spear = (length = 130, point: Paint = 'silver', shaft: Paint = 'wood', cloth?: Paint): string =>
  art(
    grip(length * 0.86, shaft, Math.max(5, length * 0.045)),
    cloth &&
      body(
        blob(
          [
            [2, -length * 0.8],
            [length * 0.28, -length * 0.76],
            [length * 0.36, -length * 0.68],
            [length * 0.24, -length * 0.62],
            [2, -length * 0.58],
          ],
          0.7,
        ),
        cloth,
      ),
    at(0, -length * 0.82, body(petal(length * 0.24, length * 0.14), point)),
  );

/**
 * Only the shaft and the point's length grow with the argument. The feathers, the shaft's width of
 * 4 and the point's half width of 8 are fixed, so a short arrow looks stout. The feathers are
 * mirrored by side and meet at x 0 over the shaft. With length 90 the shaft ends at y -81, inside
 * the point, whose notch is at -79.6 and whose tip is at -90.9.
 */
export const arrow = (length = 90, feather: Paint = 'red', point: Paint = 'silver'): string =>
  art(
    grip(length * 0.9, 'straw', 4),
    [-1, 1].map((side) =>
      body(
        poly(
          [
            [0, 0],
            [side * 9, 7],
            [side * 9, -13],
            [0, -22],
          ],
          1.5,
        ),
        feather,
        { line: 2.4 },
      ),
    ),
    at(
      0,
      -length * 0.84,
      body(
        poly(
          [
            [-8, 0],
            [0, -length * 0.17],
            [8, 0],
            [0, -4],
          ],
          1.5,
        ),
        point,
        { line: 2.6 },
      ),
    ),
  );

/** Bow, strung, its middle at (0, 0). */
export const archersBow = (height = 100, paint: Paint = 'wood', ends: Paint = 'gold'): string => {
  // Half the height, since the bow reaches equally far above and below (0, 0).
  const h = height / 2;
  // The string goes first so that the wooden ends and then the round caps cover its tips. The wood
  // bulges to the right: with height 100 the string is at x -10 and the middle of the wood at 16,
  // which puts (0, 0) between them.
  return art(
    stroke(line([-h * 0.2, -h], [-h * 0.2, h]), 'cloth', 3, 'line'),
    tube(
      [
        [-h * 0.2, -h],
        [h * 0.16, -h * 0.62],
        [h * 0.32, 0],
        [h * 0.16, h * 0.62],
        [-h * 0.2, h],
      ],
      paint,
      height * 0.075,
    ),
    tube(
      [
        [h * 0.32, -h * 0.16],
        [h * 0.32, h * 0.16],
      ],
      ends,
      height * 0.1,
    ),
    [-h, h].map((y) => body(circle(-h * 0.2, y, height * 0.045), ends, { line: 2.4 })),
  );
};

/** Shield seen from the front; (0, 0) is its centre. */
export const shield = (
  size = 70,
  paint: Paint = 'blue',
  rim: Paint = 'silver',
  mark?: Art,
  round = false,
): string => {
  const s = size / 2;
  // Scales the whole outline about the centre. Drawing it at 1 in the rim's colour and at 0.78 in
  // the main one leaves the rim as what stays uncovered: a round shield of size 70 has radii 35
  // and 27.3, a rim 7.7 wide.
  const shape = (k: number) =>
    round
      ? circle(0, 0, s * k)
      : path(
          `M${-s * k * 0.86} ${-s * k}L${s * k * 0.86} ${-s * k}C${s * k} ${s * k * 0.2} ${s * k * 0.5} ${s * k * 0.8} 0 ${s * k * 1.12}C${-s * k * 0.5} ${s * k * 0.8} ${-s * k} ${s * k * 0.2} ${-s * k * 0.86} ${-s * k}Z`,
        );
  // The boss is a fallback for a round shield and appears only if the mark is null or undefined;
  // any other mark, even a false one, replaces it. A shield that is not round and has no mark
  // stays plain.
  return art(
    body(shape(1), rim),
    body(shape(0.78), paint, { line: 2.8 }),
    mark ?? (round && body(circle(0, 0, s * 0.22), rim, { line: 2.8 })),
  );
};

/** Knight's helmet; (0, 0) is the middle of its lower edge. */
export const helmet = (size = 60, paint: Paint = 'silver', plume: Paint | false = 'red'): string => {
  // Half the width. Heights below use size and widths mostly r, so keep the two apart when
  // changing the outline.
  const r = size / 2;
  // The plume is painted first so that the metal covers its root. Leaving it out gives a red one,
  // and only false removes it. The crest is stroked twice on the same line, 5 wide and then 2.6,
  // which leaves an edge of 1.2 on either side. The chin dips 0.1 of the size below (0, 0).
  return art(
    plume &&
      body(
        blob(
          [
            [-r * 0.1, -size * 0.98],
            [-r * 0.4, -size * 1.34],
            [r * 0.5, -size * 1.4],
            [r * 1.3, -size * 1.0],
            [r * 1.2, -size * 0.5],
            [r * 0.8, -size * 0.86],
          ],
          0.9,
        ),
        plume,
      ),
    body(
      path(
        `M${-r * 0.9} 0C${-r * 1.1} ${-size * 0.7} ${-r * 0.7} ${-size} 0 ${-size}C${r * 0.7} ${-size} ${r * 1.1} ${-size * 0.7} ${r * 0.9} 0L${r * 0.3} ${size * 0.1}L${-r * 0.3} ${size * 0.1}Z`,
      ),
      paint,
      { gloss: true },
    ),
    flat(rect(-r * 0.74, -size * 0.56, r * 1.48, size * 0.13, size * 0.05), 'ink', 'line'),
    [-0.3, -0.1, 0.1, 0.3].map((x) => flat(circle(x * size, -size * 0.22, size * 0.03), 'ink', 'line')),
    stroke(line([0, -size], [0, -size * 0.58]), 'gold', 5),
    stroke(line([0, -size], [0, -size * 0.58]), 'gold', 2.6, 'base'),
  );
};

/** Feather that grows from (0, 0) upwards. */
export const feather = (length = 70, paint: Paint = 'sky', tip: Paint = paint): string =>
  art(
    body(petal(length, length * 0.36, 0.7), paint, {
      on: [
        flat(rect(-length, -length, length * 2, length * 0.26), tip),
        times(5, (index) =>
          stroke(
            line([0, -length * (0.2 + index * 0.15)], [length * 0.16, -length * (0.3 + index * 0.15)]),
            paint,
            2,
            'dark',
          ),
        ),
      ],
    }),
    stroke(
      curve([
        [0, length * 0.18],
        [0, -length * 0.4],
        [length * 0.02, -length * 0.86],
      ]),
      paint,
      3.4,
    ),
    stroke(
      curve([
        [0, length * 0.16],
        [0, -length * 0.4],
      ]),
      'milk',
      1.6,
      'light',
    ),
  );

/** Signal horn; (0, 0) is its middle. */
export const horn = (size = 70, paint: Paint = 'sand', bands: Paint = 'gold'): string =>
  art(
    body(
      path(
        `M${-size * 0.5} ${-size * 0.2}C${-size * 0.1} ${size * 0.2} ${size * 0.2} ${size * 0.06} ${size * 0.34} ${-size * 0.36}L${size * 0.62} ${-size * 0.2}C${size * 0.5} ${size * 0.4} ${-size * 0.2} ${size * 0.52} ${-size * 0.56} ${-size * 0.1}Z`,
      ),
      paint,
      {
        on: [
          stroke(line([-size * 0.28, -size * 0.1], [-size * 0.34, size * 0.3]), bands, 8, 'base'),
          stroke(line([size * 0.1, -size * 0.1], [size * 0.22, size * 0.36]), bands, 8, 'base'),
        ],
      },
    ),
    at(
      size * 0.48,
      -size * 0.28,
      body(ellipse(0, 0, size * 0.18, size * 0.1), bands, {
        line: 3,
        on: flat(ellipse(0, 0, size * 0.11, size * 0.05), 'ink'),
      }),
      { rotate: 28 },
    ),
  );

/** Boot standing on (0, 0). */
export const boot = (height = 60, paint: Paint = 'timber', cuff: Paint = 'cream'): string =>
  art(
    body(
      path(
        `M${-height * 0.3} ${-height * 0.86}L${height * 0.16} ${-height * 0.86}L${height * 0.18} ${-height * 0.36}C${height * 0.4} ${-height * 0.34} ${height * 0.62} ${-height * 0.22} ${height * 0.6} 0L${-height * 0.32} 0Z`,
      ),
      paint,
    ),
    body(rect(-height * 0.34, -1, height * 0.96, height * 0.12, 3), shade(paint, -0.3), { line: 2.6 }),
    body(rect(-height * 0.36, -height, height * 0.58, height * 0.24, height * 0.09), cuff),
  );

/** Bucket on the ground at (0, 0). */
export const bucket = (size = 54, paint: Paint = 'red', filling: Paint | false = 'sand', on?: Art): string =>
  art(
    tube(
      [
        [-size * 0.46, -size * 0.84],
        [-size * 0.3, -size * 1.34],
        [size * 0.3, -size * 1.34],
        [size * 0.46, -size * 0.84],
      ],
      'silver',
      3.6,
      2.2,
    ),
    body(
      path(
        `M${-size * 0.5} ${-size * 0.84}L${-size * 0.36} 0C${-size * 0.2} ${size * 0.14} ${size * 0.2} ${size * 0.14} ${size * 0.36} 0L${size * 0.5} ${-size * 0.84}Z`,
      ),
      paint,
      { on },
    ),
    body(ellipse(0, -size * 0.84, size * 0.5, size * 0.2), shade(paint, 0.14), { line: 3 }),
    flat(ellipse(0, -size * 0.83, size * 0.38, size * 0.13), filling || paint, filling ? 'base' : 'line'),
    filling &&
      flat(
        blob([
          [-size * 0.34, -size * 0.84],
          [0, -size * 1.1],
          [size * 0.34, -size * 0.84],
          [0, -size * 0.74],
        ]),
        filling,
        'light',
      ),
  );

/** Ring of leaves: laurel, Advent, Easter. Its ornaments are spread over it. */
export const wreath = (r = 36, paint: Paint = 'leaf', ornaments: Art[] = []): string =>
  art(
    around(18, 0, 0, r, r).map(([x, y], index) =>
      at(x, y, leaf(r * 0.56, r * 0.28, index % 3 ? paint : shade(paint, 0.16)), {
        rotate: index * 20 + (index % 2 ? 58 : 118),
      }),
    ),
    ornaments.map((one, index) => {
      // The turn of 180 / count is half the spacing, so four ornaments are moved on by 45 degrees.
      // An empty list never gets here, so the division by zero does not arise.
      const [x, y] = around(ornaments.length, 0, 0, r, r, 180 / ornaments.length)[index]!;
      // Ornaments are moved but not rotated, so they stay upright all round, and they lie above
      // the leaves.
      return at(x, y, one);
    }),
  );

/** Toothed wheel; (0, 0) is its centre. */
export const gear = (r = 26, paint: Paint = 'iron', teeth = 8): string =>
  art(
    body(
      poly(
        Array.from({ length: teeth * 4 }, (_, index): Point => {
          // Each tooth takes four equal steps. Taking half a step off centres the first tooth on
          // angle 0: with 8 teeth a step is 11.25 degrees and its two outer corners lie at -5.625
          // and 5.625.
          const angle = ((index - 0.5) / (teeth * 4)) * Math.PI * 2;
          // Two corners on the outer radius, then two on the inner one, joined by sloping flanks.
          // For r 26 the gaps go down to 19.76.
          const reach = index % 4 < 2 ? r : r * 0.76;
          return [Math.cos(angle) * reach, Math.sin(angle) * reach];
        }),
        1.5,
      ),
      paint,
    ),
    body(circle(0, 0, r * 0.34), shade(paint, -0.3), { line: 2.6 }),
    highlight(
      [
        [-r * 0.5, -r * 0.2],
        [-r * 0.2, -r * 0.5],
      ],
      r * 0.1,
      0.5,
    ),
  );
