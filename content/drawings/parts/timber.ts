/*
 * Draws things built of logs and beams as strings of SVG, from stakes and log walls to a camp
 * fire, a hoist and a building plot. Long rows are made by repeating one piece at the middle of
 * equal shares of a line, with shades and heights that vary by a remainder of the index, so a row
 * looks uneven yet comes out alike on every call. `logHouse` wraps `house` from the building parts
 * and adds the surfaces of `logRows` and the corners of `logEnds`. Later pieces cover earlier
 * ones.
 */
import { type Block, box, corners, iso } from '../iso.ts';
import { type Art, art, at, body, flat, stroke, times, tube } from '../paint.ts';
import { type Paint, shade } from '../palette.ts';
import { circle, curve, ellipse, line, type Point, poly } from '../shapes.ts';
import { type HouseOptions, house } from './building.ts';
import { stone } from './ground.ts';
import { flame } from './magic.ts';
import { moving } from './motion.ts';
import { log } from './plants.ts';

/**
 * Point at a share of the way from `a` to `b`: 0 gives `a`, 1 gives `b`. The share isn't limited,
 * so values outside that range lie beyond the ends.
 */
const along = (a: Point, b: Point, part: number): Point => [
  a[0] + (b[0] - a[0]) * part,
  a[1] + (b[1] - a[1]) * part,
];

/** Round bars side by side, each from one edge to the other: log roofs, rafts, cane walls. */
export const bars = (
  from: [Point, Point],
  to: [Point, Point],
  count: number,
  paint: Paint = 'wood',
  width = 9,
): string =>
  times(count, (index) => {
    // Middle of the bar's share of the edge: 4 bars lie at 0.125, 0.375, 0.625 and 0.875. This
    // keeps half a gap free at both ends, where a bar on the corner would stick out.
    const part = (index + 0.5) / count;
    // Both ends use the same share of their edge, so the edges must run in the same direction or
    // the bars would cross. The shade repeats after four bars: -0.08, 0.07, 0.02 and -0.03, which
    // sets neighbours apart.
    return tube(
      [along(...from, part), along(...to, part)],
      shade(paint, ((index * 3) % 4) * 0.05 - 0.08),
      width,
      2.4,
    );
  });

/** Pointed stakes along the ground from one point to another. */
export const palisade = (from: Point, to: Point, height = 50, paint: Paint = 'wood', size = 13): string => {
  // `size` is the wished spacing; rounding the count stretches or squeezes it so that the stakes
  // fill the line: a distance of 100 at size 13 gives 8 stakes, 12.5 apart. A very short line
  // still gets two.
  const count = Math.max(2, Math.round(Math.hypot(to[0] - from[0], to[1] - from[1]) / size));
  // Half the width of a stake. At slightly more than half of `size`, neighbours at the wished
  // spacing overlap a little and leave no gap.
  const w = size * 0.52;
  return times(count, (index) => {
    // Stakes are painted from `from` to `to`, so those near `to` cover their neighbours; give the
    // farther end first.
    const [x, y] = along(from, to, (index + 0.5) / count);
    // The stakes are 0, 6 and 3 units taller in turn, so the upper edge is ragged. The point rises
    // another 0.3 of `size` above this.
    const top = -height - ((index * 5) % 3) * 3;
    return at(
      x,
      y,
      body(
        poly(
          [
            [-w, 1],
            [-w, top + size * 0.6],
            [0, top - size * 0.3],
            [w, top + size * 0.6],
            [w, 1],
          ],
          [2, 2, 2, 2, 2],
        ),
        shade(paint, ((index * 2) % 3) * 0.06 - 0.06),
        { line: 2.6, depth: 3 },
      ),
    );
  });
};

/** Wall surface of lying logs, for `box` sides. */
export const logRows = (paint: Paint = 'wood', width = 160, height = 160, size = 14): string =>
  times(Math.ceil(height / size), (index) => {
    // Rows are counted from the ground upwards. The count is rounded up so no strip stays bare at
    // the top, which means the last row may pass `height`: 12 rows of 14 cover 168 for a height of
    // 160.
    const y = -index * size;
    // Dark in the lower part and light in the upper part make a flat strip look round; the thin
    // line at the bottom of the row is the joint to the log below.
    return [
      stroke(
        line([-width / 2, y - size * 0.3], [width / 2, y - size * 0.3]),
        paint,
        size * 0.42,
        'dark',
        0.7,
      ),
      stroke(
        line([-width / 2, y - size * 0.72], [width / 2, y - size * 0.72]),
        paint,
        size * 0.2,
        'light',
        0.9,
      ),
      stroke(line([-width / 2, y], [width / 2, y]), paint, 2.6, 'line', 0.85),
    ];
  });

/** Ends of the logs that cross at a block's visible corners. */
export const logEnds = (block: Block, size = 14, top = block.h): string => {
  // The ends are stacked on the corners where the block meets the ground, so they follow its place
  // and size.
  const { foot } = corners(block);
  const r = size * 0.46;
  const end = (x: number, y: number): string =>
    art(
      body(ellipse(x, y, r * 0.95, r), 'straw', { line: 2.4, depth: 1 }),
      flat(ellipse(x, y, r * 0.36, r * 0.4), 'clay'),
    );
  // Rounded down, unlike the rows of the wall, so that no log end rises above `top`.
  return times(Math.floor(top / size), (index) => {
    // Middle of the log in its row, counted as in `logRows`; both need the same `size` for the
    // ends to meet their logs.
    const up = index * size + size * 0.5;
    // At the front corner the ends switch between 4 units to the left and 4 to the right, as the
    // logs of the two walls lie across each other in turn.
    return [
      end(foot.left[0] - 1, foot.left[1] - up),
      end(foot.right[0] + 1, foot.right[1] - up),
      end(foot.front[0] + (index % 2 ? 4 : -4), foot.front[1] - up),
    ];
  });
};

/** House of logs on the ground; the options are those of `house`. */
export const logHouse = (block: Block, options: HouseOptions & { size?: number } = {}): string => {
  // `size` is taken out because it belongs to the logs and not to `house`. `left` and `right` are
  // taken out too, or the rest spread below could carry them along beside the log rows.
  const { size = 13, walls = 'wood', left, right, ...rest } = options;
  // `base` stands before the rest, so a caller can still ask for one. The caller's own side art
  // follows the logs and lies over them. The log ends stop 12 units below the top of the walls: a
  // wall 90 high with logs of 13 gets 6 at each corner.
  return art(
    house(block, {
      walls,
      base: false,
      ...rest,
      left: [logRows(walls, block.w * 100, block.h, size), left],
      right: [logRows(walls, block.d * 100, block.h, size), right],
    }),
    logEnds(block, size, block.h - 12),
  );
};

/** Logs stacked on the ground around (0, 0), their cut ends to the left; `rows` at the bottom. */
export const logPile = (rows = 3, length = 80, r = 13, paint: Paint = 'wood'): string =>
  times(rows, (level) =>
    times(rows - level, (index) => {
      // Place in the row, with the row centred around 0. Each level is half a step further in, so
      // its logs lie in the hollows of the one below: 3 rows give -1, 0, 1, then -0.5, 0.5, then
      // 0.
      const step = index + level / 2 - (rows - 1) / 2;
      // A step goes right and down, along the slant of the ground, and a level goes up: for r 13
      // that is 22.75 and 12.35 for a step and 20.8 for a level. Higher levels are painted later
      // and so rest on the lower ones.
      return at(
        step * r * 1.75,
        step * r * 0.95 - level * r * 1.6,
        log(length, r, shade(paint, ((index + level) % 3) * 0.07 - 0.07)),
      );
    }),
  );

/** Axe that has struck (0, 0); its handle rises to the right. */
export const stuckAxe = (length = 60, handle: Paint = 'clay', blade: Paint = 'silver'): string => {
  // The points below are drawn for a length of 60, and this factor fits them to the wished one.
  const s = length / 60;
  // The handle goes first so that the head covers its end. The lowest point of the blade lies
  // below (0, 0), where the axe has bitten in. Scaling and turning act on the group around that
  // point, so it stays where it struck.
  return at(
    0,
    0,
    [
      tube(
        [
          [-8, -19],
          [24, -22],
          [54, -30],
        ],
        handle,
        7,
        2.6,
      ),
      body(
        poly(
          [
            [-16, 2],
            [0, 6],
            [16, 2],
            [9, -14],
            [9, -28],
            [-9, -28],
            [-9, -14],
          ],
          [2, 8, 2, 4, 3, 3, 4],
        ),
        blade,
        { depth: 4, line: 3 },
      ),
    ],
    { scale: s, rotate: -14 },
  );
};

/** Camp fire on the ground at (0, 0), ringed with stones. */
export const campfire = (size = 50, light: Paint = 'flame'): string =>
  art(
    [-0.5, 0, 0.5].map((part) => at(part * size * 0.8, -size * 0.1, stone(size * 0.3, size * 0.22))),
    at(size * 0.04, 0, log(size * 0.74, size * 0.09), { rotate: 24 }),
    at(-size * 0.04, 0, log(size * 0.74, size * 0.09), { rotate: -8 }),
    at(0, -size * 0.06, moving('fire', flame(size * 0.92, light))),
    [-0.72, -0.26, 0.24, 0.7].map((part, index) =>
      at(part * size * 0.72, size * (index % 3 ? 0.26 : 0.14), stone(size * 0.32, size * 0.24)),
    ),
  );

/** Crane of beams on the ground at (0, 0) whose arm reaches to the right; `load` hangs from its rope. */
export const hoist = (
  height = 120,
  reach = 70,
  paint: Paint = 'wood',
  load?: Art,
  rope = height * 0.4,
): string => {
  // End of the arm, from which rope, load, stay and pulley are all placed; a change here moves
  // them together.
  const tip: Point = [reach, -height * 1.06];
  // The rope with its load is one group for `moving`, which is also given the tip as a point. The
  // group comes before mast and arm so that these pass in front of it, and the pulley is last to
  // hide the rope's start. With the defaults the tip is (70, -127.2) and the load hangs 48 lower,
  // at -79.2.
  return art(
    tube(
      [
        [-reach * 0.34, 2],
        [0, -height * 0.6],
      ],
      paint,
      7,
    ),
    tube(
      [
        [reach * 0.3, 6],
        [0, -height * 0.6],
      ],
      paint,
      7,
    ),
    moving(
      'load',
      [stroke(line(tip, [tip[0], tip[1] + rope]), 'timber', 3.4), load && at(tip[0], tip[1] + rope, load)],
      tip,
    ),
    tube(
      [
        [0, 4],
        [0, -height],
      ],
      paint,
      10,
    ),
    tube([[-reach * 0.4, -height * 0.86], tip], paint, 9),
    stroke(line([-reach * 0.4, -height * 0.86], [0, -height * 1.14], tip), 'timber', 3),
    tube(
      [
        [0, -height * 0.9],
        [0, -height * 1.14],
      ],
      paint,
      7,
    ),
    body(circle(tip[0], tip[1], 7), 'iron', { line: 2.6 }),
  );
};

/** Ladder that leans from (0, 0) upwards to (dx, -height). */
export const ladder = (height = 60, dx = 0, width = 16, paint: Paint = 'straw'): string => {
  // `x` is the foot of a rail; both rails lean by the same `dx` and so stay parallel. The right
  // one ends at dx + width.
  const side = (x: number) =>
    stroke(
      curve([
        [x, 0],
        [x + dx, -height],
      ]),
      paint,
      7,
    );
  const light = (x: number) =>
    stroke(
      curve([
        [x, 0],
        [x + dx, -height],
      ]),
      paint,
      3.4,
      'base',
    );
  // About one rung for every 13 units of height, but at least two: a height of 60 gives 5.
  const steps = Math.max(2, Math.round(height / 13));
  return art(
    times(steps, (index) => {
      // The 0.6 keeps rungs off both ends: five of them lie between 0.12 and 0.92 of the height.
      const part = (index + 0.6) / steps;
      // Shifting by the same share of `dx` keeps the rung's ends on the leaning rails.
      const rung = line([dx * part, -height * part], [dx * part + width, -height * part]);
      return [stroke(rung, paint, 6), stroke(rung, paint, 3, 'light')];
    }),
    [side(0), light(0), side(width), light(width)],
  );
};

/** A building plot of 2 × 2 cells: footing of stone with levelled soil inside. */
export const plot = (size = 1.6, stones: Paint = 'stone', soil: Paint = 'sand'): string => {
  // Leaves a rim of stone 0.09 cells wide around the soil; `size` must exceed 0.18 for any soil to
  // remain.
  const inner = size / 2 - 0.09;
  // Square of half-width `r` in cells, its corners in order around the edge so that the outline
  // doesn't cross itself.
  const diamond = (r: number): Point[] => [iso(-r, r), iso(r, r), iso(r, -r), iso(-r, -r)];
  // The joints on the sides are 15 units apart. For a size of 1.6 there are 12 of them, from -84
  // to 81, enough to span a side 160 wide. The soil is laid at -12, the height of the footing, and
  // has to follow if that height changes.
  return art(
    box({ w: size, d: size, h: 12 }, stones, {
      left: times(Math.ceil(size * 7), (index) =>
        stroke(
          line([(index - size * 3.5) * 15, 0], [(index - size * 3.5) * 15, -12]),
          stones,
          2,
          'line',
          0.5,
        ),
      ),
      right: times(Math.ceil(size * 7), (index) =>
        stroke(
          line([(index - size * 3.5) * 15, 0], [(index - size * 3.5) * 15, -12]),
          stones,
          2,
          'line',
          0.5,
        ),
      ),
    }),
    at(0, -12, body(poly(diamond(inner), 6), soil, { line: 2.6, depth: 5 })),
  );
};
