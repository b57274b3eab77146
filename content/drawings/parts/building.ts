/*
 * Turns sizes and paints into drawings of houses, round towers and the smaller things around them,
 * such as doors, flags, fences and scaffolding. Each piece is drawn around an origin of its own or
 * from points that the caller gives, with up as negative y, and larger pieces place smaller ones
 * with `at` or `wall`. What comes later in a list is painted over what came before, so the order
 * of the arguments is the order from back to front. `house` covers its walls with one of the
 * surface patterns, while `tower` combines bricks, door, windows, battlements and flag. Nothing
 * here keeps state between calls.
 */
import { type Block, box, cone, corners, cylinder, FLAT, iso, type RoofOptions, roof, wall } from '../iso.ts';
import { type Art, art, at, body, flat, glow, highlight, stroke, times, tube } from '../paint.ts';
import { type Paint, shade } from '../palette.ts';
import { blob, circle, curve, ellipse, line, type Point, path, poly, rect, type Shape } from '../shapes.ts';
import { moving, smoking } from './motion.ts';

/**
 * The sides rise straight to half a width below the top, then one curve closes the arch. Its
 * control points lie above `h` because a cubic curve covers only three quarters of the way to
 * them. With w = 26 and h = 44 the sides end at -31, the controls lie at -48.16 and the crown
 * comes to about -43.9, so the arch is as high as asked. `h` has to exceed w / 2, or the sides
 * would run downwards.
 */
const arch = (w: number, h: number): Shape =>
  path(
    `M${-w / 2} 0L${-w / 2} ${-h + w / 2}C${-w / 2} ${-h - w * 0.16} ${w / 2} ${-h - w * 0.16} ${w / 2} ${-h + w / 2}L${w / 2} 0Z`,
  );

/** Arched door standing on (0, 0), seen from the front. */
export const door = (w = 26, h = 44, paint: Paint = 'timber', frame: Paint = 'stone'): string =>
  art(
    at(0, 0, body(arch(w + 10, h + 6), frame, { line: 2.6 })),
    body(arch(w, h), paint, {
      line: 2.4,
      on: [
        stroke(line([-w / 6, 0], [-w / 6, -h]), paint, 1.8, 'line', 0.7),
        stroke(line([w / 6, 0], [w / 6, -h]), paint, 1.8, 'line', 0.7),
      ],
    }),
    flat(circle(w * 0.27, -h * 0.4, Math.max(2, w * 0.09)), 'gold', 'light'),
  );

/** Lit window; (0, 0) is the middle of its sill. */
export const window = (
  w = 20,
  h = 26,
  options: { frame?: Paint; glass?: Paint; round?: boolean; shutters?: Paint; flowers?: Paint } = {},
): string => {
  // Shutters and flowers have no default, and leaving them out drops their whole part of the
  // drawing.
  const { frame = 'cream', glass = 'lemon', round = true, shutters, flowers } = options;
  // One outline serves the glass and both frame strokes, so they fit each other whichever form is
  // chosen. The frame is stroked after the glass and the crossbars, and so covers their ends.
  const shape = round ? arch(w, h) : rect(-w / 2, -h, w, h, 2);
  return art(
    shutters &&
      [-1, 1].map((side) =>
        body(rect(side > 0 ? w / 2 : -w / 2 - w * 0.46, -h * 0.92, w * 0.46, h * 0.92, 2), shutters, {
          line: 2,
        }),
      ),
    body(shape, glass, {
      line: 0,
      depth: 2,
      on: flat(
        poly([
          [-w / 2, -h],
          [w * 0.1, -h],
          [-w * 0.3, 0],
          [-w / 2, 0],
        ]),
        'milk',
        'shine',
        0.5,
      ),
    }),
    stroke(line([0, 0], [0, -h]), frame, 2.6, 'light'),
    stroke(line([-w / 2, -h * 0.48], [w / 2, -h * 0.48]), frame, 2.6, 'light'),
    stroke(shape, frame, 6.4, 'line'),
    stroke(shape, frame, 3.4, 'light'),
    flowers && [
      body(rect(-w * 0.66, -2, w * 1.32, 8, 2), 'wood', { line: 2 }),
      times(4, (index) =>
        flat(circle((index - 1.5) * w * 0.32, -4 + (index % 2) * 2, w * 0.17), index % 2 ? 'leaf' : flowers),
      ),
    ],
  );
};

/** Wall surfaces for `box` sides; (0, 0) is the middle of the wall's foot, 100 wide is one cell. */
export const planks = (paint: Paint, width = 160, height = 160, size = 13): string =>
  times(Math.ceil(height / size), (index) => [
    stroke(line([-width / 2, -index * size], [width / 2, -index * size]), paint, 2.2, 'line', 0.5),
    stroke(
      line([-width / 2, -index * size + 2.4], [width / 2, -index * size + 2.4]),
      paint,
      1.6,
      'light',
      0.5,
    ),
  ]);

/**
 * Stones lie on a grid of `size` by 1.9 × `size`, and each is 1.6 × `size` long, which leaves a
 * joint of 0.3 × `size`. Both counts are rounded up so that the pattern reaches the far edges, and
 * the last stones may stick out beyond `width` and `height`.
 */
export const bricks = (paint: Paint, width = 160, height = 160, size = 13): string =>
  times(Math.ceil(height / size), (row) =>
    times(Math.ceil(width / size / 1.9), (column) => {
      // Only some stones show, the rest is plaster: calmer, and still legible when small.
      const seed = (row * 7 + column * 5 + ((row * column) % 3)) % 5;
      // The choice depends on row and column alone, so a wall looks the same each time it is
      // drawn. Values 2 to 4 leave plaster, 1 gives a dark stone and 0 a light one. In row 2,
      // column 0 gives 14 % 5 = 4 and stays empty, column 1 gives 21 % 5 = 1 and column 2 gives 25
      // % 5 = 0.
      if (seed > 1) return '';
      // Odd rows start half a column further right, so that joints don't stand above one another:
      // 12.35 for the default size of 13.
      const x = -width / 2 + (column + (row % 2) / 2) * size * 1.9;
      return flat(
        rect(x, -(row + 1) * size, size * 1.6, size * 0.8, size * 0.26),
        paint,
        seed ? 'dark' : 'light',
        0.75,
      );
    }),
  );

/** Half-timbering over a plastered wall. */
export const beams = (width: number, height: number, paint: Paint = 'timber'): string => {
  // Sill, top beam, the two corner posts, then two braces that lean towards each other as they
  // rise. The posts stand 2 inside the edges, which keeps more of their thickness on the wall.
  const ways: [Point, Point][] = [
    [
      [-width / 2, -2],
      [width / 2, -2],
    ],
    [
      [-width / 2, -height + 3],
      [width / 2, -height + 3],
    ],
    [
      [-width / 2 + 2, 0],
      [-width / 2 + 2, -height],
    ],
    [
      [width / 2 - 2, 0],
      [width / 2 - 2, -height],
    ],
    [
      [-width * 0.46, -height * 0.06],
      [-width * 0.24, -height * 0.94],
    ],
    [
      [width * 0.46, -height * 0.06],
      [width * 0.24, -height * 0.94],
    ],
  ];
  // Each beam is a wide stroke with a narrower one on top, so 1.55 of the wide one shows as an
  // edge on either side. Both strokes of a beam come before the next beam, which therefore crosses
  // over it with its edges whole.
  return art(ways.map(([a, b]) => [stroke(line(a, b), paint, 7.5), stroke(line(a, b), paint, 4.4, 'base')]));
};

/**
 * The smoke is painted first, so that the stack and its cap stand in front of it. Its puffs grow
 * from 7 to 11 and fade from 0.75 to 0.35 as they drift up and to the right.
 */
export const chimney = (height = 34, paint: Paint = 'brick', smoke = true): string =>
  art(
    smoke &&
      smoking(
        [
          flat(circle(2, -height - 14, 7), 'milk', 'base', 0.75),
          flat(circle(9, -height - 27, 9), 'milk', 'base', 0.55),
          flat(circle(19, -height - 42, 11), 'milk', 'base', 0.35),
        ],
        [0, -height],
      ),
    box({ w: 0.13, d: 0.13, h: height }, paint, { line: 2.8, left: bricks(paint, 20, height, 9) }),
    at(0, -height, box({ w: 0.17, d: 0.17, h: 6 }, shade(paint, 0.15), { line: 2.6 })),
  );

/**
 * Options that `house` doesn't pick out itself are handed on to `roof`.
 */
export interface HouseOptions extends RoofOptions {
  walls?: Paint;
  roof?: Paint;
  /** Height of the roof in pixels. */
  rise?: number;
  /**
   * Pattern for both walls, in the paint of `walls` except for the beams, which keep their own.
   * 'plain' adds nothing.
   */
  surface?: 'plain' | 'planks' | 'bricks' | 'beams';
  /** Doors, windows and signs on the left and right wall; see `wall`. */
  left?: Art;
  right?: Art;
  /**
   * `false` leaves out the footing.
   */
  base?: Paint | false;
}

/** A house on the ground: walls with their surface, footing, doors and windows, roof. */
export function house(block: Block, options: HouseOptions = {}): string {
  // The option `roof` is renamed because the imported function `roof` is called below. `rest` is
  // spread after `gable`, so a `gable` given by the caller replaces the paint of the walls there.
  const {
    walls = 'parchment',
    roof: tiles = 'brick',
    rise = 50,
    left,
    right,
    base = 'stone',
    ...rest
  } = options;
  const { surface = 'plain' } = options;
  const { u = 0, v = 0, w, d, h, z = 0 } = block;
  // Takes the width in pixels, whereas a block is measured in cells of 100: a wall with w = 0.78
  // asks for a pattern 78 wide.
  const cover = (width: number): string => {
    if (surface === 'planks') return planks(walls, width, h);
    if (surface === 'bricks') return bricks(walls, width, h);
    return surface === 'beams' ? beams(width, h) : '';
  };
  // The footing is 0.05 of a cell larger than the block in both directions and is painted over the
  // foot of the walls. Doors and windows follow, so that a door stands in front of the footing,
  // and the roof comes last to lie over the upper edge of the walls.
  return art(
    box(block, walls, { left: cover(w * 100), right: cover(d * 100), roofless: true }),
    base && box({ u, v, w: w + 0.05, d: d + 0.05, h: 7, z }, base, { roofless: true, line: 3 }),
    left && wall(block, 'left', left),
    right && wall(block, 'right', right),
    roof(block, rise, tiles, { gable: walls, ...rest }),
  );
}

export interface TowerOptions {
  walls?: Paint;
  /**
   * `false` puts battlements on top; left out, the tower gets a blue cone.
   */
  roof?: Paint | false;
  /**
   * Height of the cone, without effect on battlements. It follows the radius when left out.
   */
  rise?: number;
  /**
   * Without it a cone ends in a gold knob, and battlements stay bare.
   */
  flag?: Paint;
  /**
   * How many windows climb the wall. Each sits 1.2 radii above the one before and nothing stops
   * them at the top, so the number has to suit the height.
   */
  windows?: number;
  door?: boolean;
  lid?: Paint;
}

/** Round tower on the ground at (0, 0): pointed roof, or battlements without one. */
export function tower(r: number, height: number, options: TowerOptions = {}): string {
  // `roof`, `flag` and `door` get other names here because the first is an import and the other
  // two are functions of this module. Under their own names the options would hide `flag` and
  // `door`, which are called below.
  const {
    walls = 'stone',
    roof: tiles = 'blue',
    rise = r * 2.1,
    flag: cloth,
    windows = 1,
    door: withDoor = false,
  } = options;
  // The platform juts out beyond the wall by a fifth of the radius, and the battlements stand on
  // this wider ring.
  const ring = r * 1.2;
  // Wall, door and windows come first, then everything on top, measured from the upper end of the
  // wall. For r = 25, height = 128 and two windows, the sills lie at about -59 and -89, shifted
  // 2.5 to the left and to the right. Platform, cone and flag each start where the part below
  // ends, so a change in one height has to be carried into the offsets that follow.
  return art(
    cylinder(r, height, walls, {
      top: r * 0.94,
      on: at(0, r * FLAT, bricks(walls, r * 2, height + 10, Math.max(9, r * 0.34))),
    }),
    withDoor && at(-r * 0.08, r * FLAT - 1, door(r * 0.74, r * 1.15)),
    times(windows, (index) =>
      at(
        -r * 0.1 + (index % 2) * r * 0.2,
        -height * 0.56 - index * r * 1.2 + r * 0.5,
        window(r * 0.42, r * 0.64),
      ),
    ),
    at(0, -height, [
      cylinder(ring, r * 0.34, shade(walls, 0.12), { line: 3 }),
      tiles
        ? at(0, -r * 0.34, [
            cone(
              r * 1.32,
              rise,
              tiles,
              times(4, (row) =>
                stroke(scallops(r * 1.5, -rise * (0.06 + row * 0.2), r * 0.36), tiles, 2.6, 'dark', 0.7),
              ),
            ),
            cloth
              ? at(0, -rise, flag(r * 0.9, cloth))
              : at(0, -rise, body(circle(0, -2, Math.max(4, r * 0.14)), 'gold', { line: 2.4 })),
          ])
        : at(0, -r * 0.34, [battlements(ring, walls), cloth && flag(r * 1.6, cloth)]),
    ]),
  );
}

/** Wavy line of roof tiles around a round roof. */
function scallops(width: number, y: number, size: number): Shape {
  // Rounding up makes the points lie at most `size` apart, so neighbouring arcs touch or overlap.
  // A tower asks for 1.5 r in steps of 0.36 r: that gives 5 arcs, 0.3 r apart.
  const count = Math.ceil(width / size);
  const points = Array.from({ length: count + 1 }, (_, index): Point => {
    const x = (index / count - 0.5) * width;
    // The row sags in the middle by a fifth of its width, as a ring around a cone does when seen
    // from above. At both ends the root is of 0, and `Math.max` keeps a rounding error from making
    // it negative, which would put NaN into the path.
    return [x, y + Math.sqrt(Math.max(0, 1 - (x / width) ** 2 * 4)) * width * 0.2];
  });
  // From each point but the last an arc runs `size` to the right, hanging downwards, and a move
  // then jumps to the next point. The radius of 0.55 × `size` is just over half the span, which
  // makes the arcs nearly half circles.
  return {
    d: `M${points[0]![0].toFixed(1)} ${points[0]![1].toFixed(1)}${points
      .slice(1)
      .map(
        (point) =>
          `a${(size * 0.55).toFixed(1)} ${(size * 0.55).toFixed(1)} 0 0 0 ${size.toFixed(1)} 0M${point[0].toFixed(1)} ${point[1].toFixed(1)}`,
      )
      .join('')}`,
    x: -width / 2,
    y,
    w: width,
    h: size,
  };
}

/** Battlements around a round platform. */
export const battlements = (r: number, paint: Paint = 'stone', count = 5): string =>
  art(
    times(count, (index) => {
      // Half a step in from both ends: five teeth stand at 0.1, 0.3, 0.5, 0.7 and 0.9 of the way.
      const part = (index + 0.5) / count;
      // Runs from the left to the right over the half of the ring nearer to the viewer, where the
      // sine is positive and moves a tooth down. The far half gets no teeth.
      const angle = Math.PI * (1 - part);
      // Teeth narrow as their number grows, so together they keep a width of 1.5 r.
      const size = (r * 1.5) / count;
      return at(
        Math.cos(angle) * r * 0.88,
        Math.sin(angle) * r * FLAT * 0.9 + 1,
        body(rect(-size * 0.5, -size * 1.15, size, size * 1.25, 2.5), shade(paint, 0.1 - part * 0.22), {
          line: 2.6,
        }),
      );
    }),
  );

/** Flag on a pole from (0, 0) upwards. */
export const flag = (height = 50, paint: Paint = 'red', on?: Art): string =>
  art(
    tube(
      [
        [0, 0],
        [0, -height],
      ],
      'wood',
      Math.max(3, height * 0.06),
      2,
    ),
    moving(
      'flag',
      body(
        blob(
          [
            [1, -height],
            [height * 0.3, -height * 0.95],
            [height * 0.66, -height * 1.02],
            [height * 0.56, -height * 0.78],
            [height * 0.68, -height * 0.56],
            [height * 0.3, -height * 0.5],
            [1, -height * 0.55],
          ],
          0.7,
        ),
        paint,
        { line: 2.8, on },
      ),
      [0, -height * 0.78],
    ),
    body(circle(0, -height - 2, Math.max(3, height * 0.07)), 'gold', { line: 2 }),
  );

/** String of small flags between two points. */
export const bunting = (
  from: Point,
  to: Point,
  colors: Paint[] = ['red', 'gold', 'water'],
  count = 6,
): string => {
  // The string hangs by 14% of the distance between its ends: 14 for points 100 apart.
  const sag = Math.hypot(to[0] - from[0], to[1] - from[1]) * 0.14;
  // The sine is 0 at both ends and 1 in the middle, so the string meets `from` and `to` exactly.
  const place = (part: number): Point => [
    from[0] + (to[0] - from[0]) * part,
    from[1] + (to[1] - from[1]) * part + Math.sin(part * Math.PI) * sag,
  ];
  return art(
    stroke(curve([from, place(0.25), place(0.5), place(0.75), to]), 'timber', 2.4, 'base'),
    times(count, (index) => {
      // The same function places string and flags, which keeps the flags on the string. Half a
      // step of offset holds them off the ends: the first of six hangs at 1/12. Colours repeat in
      // turn, so `colors` must not be empty.
      const [x, y] = place((index + 0.5) / count);
      return body(
        poly(
          [
            [x - 6, y],
            [x + 6, y],
            [x, y + 13],
          ],
          1.5,
        ),
        colors[index % colors.length]!,
        { line: 2 },
      );
    }),
  );
};

/** Tent on the ground at (0, 0), striped. */
export const tent = (r = 50, height = 80, first: Paint = 'red', second: Paint = 'cream'): string =>
  art(
    cone(
      r,
      height,
      second,
      [-0.75, -0.25, 0.25, 0.75].map((part) =>
        flat(
          poly([
            [0, -height],
            [r * (part - 0.14) * 1.1, r],
            [r * (part + 0.14) * 1.1, r],
          ]),
          first,
        ),
      ),
    ),
    at(
      0,
      r * FLAT,
      flat(
        poly(
          [
            [0, -height * 0.62],
            [r * 0.22, 0],
            [-r * 0.22, 0],
          ],
          3,
        ),
        'timber',
        'line',
      ),
    ),
    at(0, -height + 3, flag(height * 0.36, first)),
  );

/** Fence along the ground from (0, 0) to the lower right (or left), `count` pickets. */
export const fence = (
  count = 4,
  side: 'left' | 'right' = 'right',
  paint: Paint = 'cream',
  height = 26,
): string => {
  // Offset from one picket to the next. Both directions lead downwards on the screen, towards the
  // viewer, so later pickets are the nearer ones.
  const [dx, dy] = side === 'right' ? [14, 8] : [-14, 8];
  const rail = (up: number) =>
    tube(
      [
        [0, -up],
        [dx * (count - 1), dy * (count - 1) - up],
      ],
      paint,
      4,
      2,
    );
  // Rails first, pickets over them. The rails end at the last picket: with four to the right that
  // is 42 across and 24 down.
  return art(
    rail(height * 0.34),
    rail(height * 0.7),
    times(count, (index) =>
      at(
        dx * index,
        dy * index,
        body(
          poly(
            [
              [-4.5, 1],
              [-4.5, -height * 0.84],
              [0, -height],
              [4.5, -height * 0.84],
              [4.5, 1],
            ],
            2,
          ),
          paint,
          { line: 2.4 },
        ),
      ),
    ),
  );
};

/** Steps that lead down from a wall's foot at (0, 0) to the lower left. */
export const steps = (count = 3, paint: Paint = 'stone', width = 0.34): string =>
  times(count, (index) => {
    // Each step lies one depth of 0.09 nearer than the last and is 7 lower, so three steps are 21,
    // 14 and 7 high. All stand on the ground, and the nearer ones are painted over the foot of
    // those behind.
    const place = iso(0, index * 0.09);
    return at(place[0], place[1], box({ w: width, d: 0.09, h: (count - index) * 7 }, paint, { line: 2.6 }));
  });

/** Signpost on the ground at (0, 0). */
export const sign = (height = 60, paint: Paint = 'wood', on?: Art): string =>
  art(
    tube(
      [
        [0, 0],
        [0, -height],
      ],
      'timber',
      7,
    ),
    at(0, -height * 0.76, [
      body(
        poly(
          [
            [-height * 0.42, -height * 0.22],
            [height * 0.36, -height * 0.24],
            [height * 0.54, 0],
            [height * 0.36, height * 0.2],
            [-height * 0.42, height * 0.2],
          ],
          4,
        ),
        paint,
      ),
      on,
    ]),
  );

/** Lantern hanging or standing with its middle at (0, 0). */
export const lantern = (size = 30, light: Paint = 'gold', frame: Paint = 'iron'): string =>
  art(
    moving('light', glow(0, 0, size * 1.1, light, 0.7)),
    body(rect(-size * 0.3, -size * 0.4, size * 0.6, size * 0.8, size * 0.14), light, {
      line: 2.6,
      on: glow(0, size * 0.1, size * 0.4, 'milk', 1),
    }),
    body(
      poly(
        [
          [-size * 0.42, -size * 0.36],
          [0, -size * 0.68],
          [size * 0.42, -size * 0.36],
        ],
        3,
      ),
      frame,
      { line: 2.6 },
    ),
    body(rect(-size * 0.38, size * 0.34, size * 0.76, size * 0.16, 3), frame, { line: 2.6 }),
  );

/** Scaffolding of a building that has just begun, around a block. */
export function scaffold(block: Block, paint: Paint = 'wood'): string {
  // Both sets of corners come from one call, so every upright joins a foot to the top belonging to
  // it.
  const { foot, top } = corners(block, 0.03);
  const pole = (a: Point, b: Point, width = 6) => tube([a, b], paint, width, 2.4);
  const half = (a: Point, b: Point): Point => [(a[0] + b[0]) / 2, (a[1] + b[1]) / 2];
  // Points halfway up the three uprights towards the viewer, where the middle rails and the braces
  // meet.
  const [left, front, right] = [
    half(foot.left, top.left),
    half(foot.front, top.front),
    half(foot.right, top.right),
  ];
  // Back upright and back rails first, then middle rails and braces, and the nearer uprights after
  // these so that they cover the joints. The front upright comes last because it stands before
  // everything else.
  return art(
    pole(foot.back, top.back),
    pole(top.back, top.left),
    pole(top.back, top.right),
    pole(left, front, 5),
    pole(front, right, 5),
    pole(foot.left, front, 4),
    pole(foot.right, front, 4),
    pole(foot.left, top.left),
    pole(foot.right, top.right),
    pole(top.left, top.front),
    pole(top.front, top.right),
    pole(foot.front, top.front),
  );
}

/** Well, fountain or pot rim: a low round wall filled with something. */
export const basin = (r = 40, height = 22, walls: Paint = 'stone', filling: Paint = 'water'): string =>
  art(
    cylinder(r, height, walls, { on: at(0, r * FLAT, bricks(walls, r * 2, height + 6, 10)) }),
    at(0, -height, [
      body(ellipse(0, 0, r * 0.8, r * FLAT * 0.78), filling, { line: 2.6, depth: 3 }),
      highlight(
        [
          [-r * 0.5, -2],
          [-r * 0.2, -r * 0.24],
        ],
        3,
      ),
    ]),
  );
