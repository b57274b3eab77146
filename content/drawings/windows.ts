/*
 * Draws the frames, plates, title pieces and vines of the windows, and hands them over as one
 * bundle. Shapes such as the outer and inner edge of the frame are made once and shared, so that
 * pictures laid over each other meet exactly. Small builders turn sizes and paints into art, and
 * the table at the end gives each result a canvas and a name. Within a picture, later art covers
 * earlier art, so shadows come first and outlines last. Everything is drawn when the module loads.
 */
import type { DrawingSet } from './Drawing.ts';
import { downwards, parchment, woodFrame } from './interface.ts';
import {
  type Art,
  art,
  at,
  blossom,
  body,
  circle,
  clip,
  curve,
  flat,
  leaf,
  mix,
  type Paint,
  type Point,
  picture,
  poly,
  rect,
  type Shape,
  shade,
  stroke,
  times,
  tube,
} from './kit.ts';

/** The window is a board of carved wood around a sheet of parchment; its middle rows and columns stretch. */
const SIZE = 240;
/**
 * Reaches from 4 to 236 across and from 4 to 234 down. The free strip of 6 below holds the dark
 * edge that the back picture draws 4 lower.
 */
const outer = rect(4, 4, SIZE - 8, SIZE - 10, 46);
/**
 * Leaves a border of 23 at the top and sides and 27 at the bottom: 27 + 180 ends at 207, while the
 * outer edge ends at 234.
 */
const inner = rect(27, 27, SIZE - 54, SIZE - 60, 26);

/** Gold caps on the four corners of a frame. */
const corners = (size: number, height = size): string =>
  art(
    [
      [0, 0],
      [1, 0],
      [0, 1],
      [1, 1],
    ].map(([x, y]) =>
      at(x ? size - 25 : 25, y ? height - 28 : 25, [
        body(circle(0, 0, 8.5), 'gold', { line: 2.6, gloss: true }),
      ]),
    ),
  );

/**
 * The order matters: the dark edge, the wood, then the parchment, with frame and caps last so that
 * they cover the parchment's border.
 */
const windowBack = picture(SIZE, SIZE, [
  flat(rect(5, 8, SIZE - 10, SIZE - 10, 46), 'timber', 'line'),
  flat(outer, 'wood'),
  parchment(inner, 6),
  woodFrame(outer, inner),
  corners(SIZE),
]);
/**
 * Uses the same shapes and size as the back, so the two fit exactly on top of each other. There is
 * no wood or parchment fill here.
 */
const windowFront = picture(SIZE, SIZE, [woodFrame(outer, inner), corners(SIZE)]);

/** Carries light texts and pictures where a window has no parchment. */
const dark = mix('plum', 'night', 0.3);
const darkPlate = picture(120, 120, [
  flat(rect(4, 8, 112, 108, 30), 'timber', 'line', 0.6),
  downwards(
    rect(5, 4, 110, 108, 28),
    [dark, 'base', 0],
    [shade(dark, -0.24), 'base', 0.45],
    [shade(dark, -0.24), 'base', 1],
  ),
  stroke(rect(5, 4, 110, 108, 28), 'timber', 9, 'line'),
  stroke(rect(5, 4, 110, 108, 28), 'wood', 5, 'base'),
  stroke(rect(12, 11, 96, 94, 22), 'gold', 2, 'base', 0.55),
]);

/** Plate of a title: carved wood with a coloured field. */
export function plate(width: number, height: number, paint: Paint): Art {
  // The shadow has the same size but starts at 10 instead of 4, so 6 of it look out below.
  const board = rect(4, 4, width - 8, height - 12, 34);
  // Sits 13 inside the board at the sides and bottom and 11 at the top. At 220 by 121 it is 186 by
  // 85. The width must stay above 34 and the height above 36, or nothing is left of the field.
  const field = rect(17, 15, width - 34, height - 36, 24);
  return [
    flat(rect(4, 10, width - 8, height - 12, 34), 'timber', 'line'),
    downwards(
      board,
      ['wood', 'light', 0],
      ['wood', 'base', 0.34],
      ['wood', 'base', 0.66],
      ['wood', 'dark', 1],
    ),
    stroke(board, 'timber', 5),
    downwards(field, [paint, 'dark', 0], [paint, 'base', 0.33], [paint, 'base', 1]),
    stroke(field, 'gold', 7),
    stroke(field, 'gold', 4, 'base'),
  ];
}

/** Banner that stands alone: two folded tails behind a cloth. */
const banner = (width: number, height: number, paint: Paint): Art => {
  // Drawn to the right of the middle and flipped for the left side, so both tails match. The inner
  // end lies 90 from the edge of the picture and the cloth ends 52 from it, so 38 of the tail are
  // tucked behind the cloth. The notch cuts 24 deep into the outer end.
  const tail = (side: 1 | -1) =>
    at(
      width / 2,
      0,
      body(
        poly(
          [
            [width / 2 - 90, 22],
            [width / 2 - 4, 22],
            [width / 2 - 28, 22 + (height - 30) / 2],
            [width / 2 - 4, height - 6],
            [width / 2 - 90, height - 6],
          ],
          5,
        ),
        shade(paint, -0.2),
      ),
      { flip: side < 0 },
    );
  // Serves as fill, as outline and as the clip for the two gold bands, which are drawn over the
  // full width and cut to the cloth.
  const cloth = rect(52, 4, width - 104, height - 20, 14);
  return [
    tail(1),
    tail(-1),
    downwards(cloth, [paint, 'light', 0], [paint, 'base', 0.33], [paint, 'base', 0.66], [paint, 'dark', 1]),
    clip(cloth, flat(rect(0, 11, width, 5), 'gold'), flat(rect(0, height - 28, width, 5), 'gold')),
    stroke(cloth, paint, 4.5),
  ];
};

/** Tail of ribbon and leaves that looks out from behind the left end of a title. */
const titleDecor = picture(150, 112, [
  body(
    poly(
      [
        [146, 26],
        [146, 96],
        [10, 100],
        [40, 66],
        [14, 32],
      ],
      6,
    ),
    'berry',
    { on: [flat(rect(0, 36, 150, 5), 'gold'), flat(rect(0, 84, 150, 5), 'gold')] },
  ),
  at(94, 44, [
    at(0, 0, leaf(50, 25), { rotate: -78 }),
    at(0, 0, leaf(42, 22, 'grass'), { rotate: -36 }),
    at(4, 2, blossom(15, 'rose')),
  ]),
]);

/** Vine along a way: stem, leaves to both sides, a few blossoms. */
function vine(points: Point[], size: number, blossoms: [place: number, paint: Paint][] = []): Art {
  // Finds the spot and the direction at a share from 0 to 1 of the way. Each stretch between two
  // points counts the same, however long it is. The added 90 makes the turn 0 where the stem runs
  // straight up.
  const place = (part: number): [x: number, y: number, turn: number] => {
    // With seven points, 0.34 gives 2.04: the third stretch, 0.04 of the way along it.
    const exact = part * (points.length - 1);
    // The cap is for a share of 1, which would otherwise start at the last point and have no next
    // one. It takes at least two points.
    const index = Math.min(points.length - 2, Math.floor(exact));
    const [a, b] = [points[index]!, points[index + 1]!];
    return [
      a[0] + (b[0] - a[0]) * (exact - index),
      a[1] + (b[1] - a[1]) * (exact - index),
      (Math.atan2(b[1] - a[1], b[0] - a[0]) * 180) / Math.PI + 90,
    ];
  };
  // The slice drops the first point, so the same index in the full list is the point before.
  const length = points
    .slice(1)
    .reduce((sum, p, index) => sum + Math.hypot(p[0] - points[index]![0], p[1] - points[index]![1]), 0);
  // One leaf for every half leaf size of stem. The side vine is about 193 long with size 32, which
  // makes 193 / 16, so 12 leaves.
  const count = Math.round(length / (size * 0.5));
  return [
    tube(points, 'moss', 5, 2.2),
    times(count, (index) => {
      // The half puts each leaf in the middle of its share, so none sits right at an end of the
      // stem.
      const [x, y, turn] = place((index + 0.5) / count);
      // The factors run 0.78, 0.94, 1.10, 0.86, 1.02 and then repeat, so neighbours differ in size
      // but each build gives the same vine. Sides alternate, and every third leaf is of grass
      // colour.
      const reach = size * (0.78 + ((index * 7) % 5) * 0.08);
      return at(x, y, leaf(reach, reach * 0.56, index % 3 ? 'leaf' : 'grass'), {
        rotate: turn + (index % 2 ? 62 : -62),
      });
    }),
    blossoms.map(([part, paint]) => at(place(part)[0], place(part)[1], blossom(size * 0.36, paint))),
  ];
}

/** Small carved mark on the inner edge of the frame. */
const notch = (length: number): Art => [
  stroke(
    curve([
      [-length / 2, 0],
      [-14, 0],
    ]),
    'clay',
    4,
    'base',
    0.75,
  ),
  stroke(
    curve([
      [14, 0],
      [length / 2, 0],
    ]),
    'clay',
    4,
    'base',
    0.75,
  ),
  flat(
    poly(
      [
        [-9, 0],
        [0, -5.5],
        [9, 0],
        [0, 5.5],
      ],
      1.5,
    ),
    'clay',
    'base',
    0.85,
  ),
];

/**
 * The dark line is moved down by 3 and cut to the shape, which leaves a shadow inside the upper
 * edge. At the bottom only 0.5 of it falls inside, and the outline, drawn last, covers that.
 */
const panel = (shape: Shape, paint: Paint): Art => [
  flat(shape, paint, 'base'),
  clip(shape, `<g transform="translate(0 3)">${stroke(shape, paint, 7, 'dark', 0.7)}</g>`),
  stroke(shape, 'clay', 3.5, 'base'),
];

/**
 * The names are what the pictures are asked for by. The frame called plate is the dark one and
 * does not come from the function plate. Where a builder takes a width and height, they have to be
 * the same as those of its canvas.
 */
export const sets: DrawingSet[] = [
  {
    bundle: 'windows',
    frames: {
      window_bg_png: windowBack,
      window_foreground_png: windowFront,
      plate: darkPlate,
      window_title_bg_png: picture(220, 121, plate(220, 121, 'berry')),
      window_title_bg_secondary_png: picture(320, 122, banner(320, 122, 'berry')),
      window_title_decor: titleDecor,
      window_notch_horizontal: picture(112, 26, at(56, 13, notch(106))),
      window_notch_vertical: picture(26, 112, at(13, 56, notch(106), { rotate: 90 })),
      window_top_liana: picture(
        240,
        134,
        at(
          6,
          8,
          vine(
            [
              [26, 118],
              [24, 82],
              [38, 52],
              [72, 34],
              [118, 36],
              [162, 28],
              [212, 34],
            ],
            36,
            [
              [0.34, 'rose'],
              [0.42, 'cream'],
              [0.86, 'rose'],
            ],
          ),
          { scale: 0.94 },
        ),
      ),
      window_side_liana: picture(
        86,
        240,
        vine(
          [
            [40, 218],
            [48, 184],
            [36, 142],
            [48, 100],
            [36, 62],
            [44, 32],
          ],
          32,
          [[0.46, 'cream']],
        ),
      ),
      window_bottom_liana: picture(
        220,
        84,
        vine(
          [
            [24, 42],
            [64, 50],
            [108, 38],
            [152, 48],
            [196, 40],
          ],
          32,
          [
            [0.5, 'rose'],
            [0.62, 'cream'],
          ],
        ),
      ),
      windows_details_bg_png: picture(80, 80, panel(rect(3, 3, 74, 74, 22), 'cream')),
      windows_group_bg_png: picture(80, 80, panel(rect(3, 3, 74, 74, 24), 'sand')),
    },
  },
];
