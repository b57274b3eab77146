/*
 * Supplies shared colours and ornaments that follow a line or crown a wall. `braid` and `lace`
 * work alike: `rounded` turns a few points into a dense smooth way, its length decides how many
 * pieces fit, and `along` says where each piece goes and how it is turned. `bellRoof` stands apart
 * and scales one fixed outline. The three ornaments return finished strings, so later changes have
 * to go in through their parameters.
 */
import * as k from '../../kit.ts';

const { at, body, flat, path, stroke } = k;

// What the tower and everything around it is made of: golden hair, ribbons, lace and pale rose stone.

export const golden = k.mix('gold', 'lemon', 0.3);
export const masonry = k.mix('cloth', 'rose', 0.3);
export const slates = k.mix('blue', 'plum', 0.34);
export const velvet = k.mix('berry', 'red', 0.24);

/** Places along a way, evenly spread, each with the way's direction in degrees. */
export function along(way: readonly k.Point[], count: number): [x: number, y: number, turn: number][] {
  // One length for each leg between neighbours, so a way needs at least two points.
  const lengths = way.slice(1).map(([x, y], index) => Math.hypot(x - way[index]![0], y - way[index]![1]));
  const total = lengths.reduce((sum, length) => sum + length, 0);
  // Places are the middles of equal shares, not the ends: a way 10 long with 2 places gives 2.5
  // and 7.5. The walk below uses up whole legs and stops at the last one, so rounding errors
  // cannot lead beyond the way.
  return Array.from({ length: count }, (_, index) => {
    let rest = (total * (index + 0.5)) / count;
    let leg = 0;
    while (leg < lengths.length - 1 && rest > lengths[leg]!) rest -= lengths[leg++]!;
    const [[ax, ay], [bx, by]] = [way[leg]!, way[leg + 1]!];
    const part = rest / lengths[leg]!;
    return [ax + (bx - ax) * part, ay + (by - ay) * part, (Math.atan2(by - ay, bx - ax) * 180) / Math.PI];
  });
}

/** A way of straight pieces made round, for `along`. */
export const rounded = (points: k.Point[], steps = 8): k.Point[] =>
  points.slice(0, -1).flatMap((from, index): k.Point[] => {
    // The curve needs a neighbour on both sides. At the two ends, where one is lacking, the end
    // point stands in for it.
    const [before, to, after] = [
      points[index - 1] ?? from,
      points[index + 1]!,
      points[index + 2] ?? points[index + 1]!,
    ];
    // Each piece leaves out its end, because the next one starts there; the last piece gets one
    // step more to reach the final point. Three points with 8 steps give 8 + 9 = 17, without
    // duplicates.
    return Array.from({ length: steps + (index === points.length - 2 ? 1 : 0) }, (_, step): k.Point => {
      const t = step / steps;
      // A Catmull-Rom curve: t = 0 gives `from` and t = 1 gives `to`, so the way passes through
      // the given points.
      const place = (axis: 0 | 1) =>
        0.5 *
        (2 * from[axis] +
          (to[axis] - before[axis]) * t +
          (2 * before[axis] - 5 * from[axis] + 4 * to[axis] - after[axis]) * t * t +
          (3 * from[axis] - before[axis] - 3 * to[axis] + after[axis]) * t * t * t);
      return [place(0), place(1)];
    });
  });

/** Thick plait that lies or hangs along a way, tied at its end. */
export function braid(
  points: k.Point[],
  width = 20,
  {
    paint = golden,
    ribbon = 'pink',
    tied = true,
  }: { paint?: k.Paint; ribbon?: k.Paint; tied?: boolean } = {},
): string {
  const way = rounded(points);
  const length = way.slice(1).reduce((sum, [x, y], i) => sum + Math.hypot(x - way[i]![0], y - way[i]![1]), 0);
  // One strand for every 0.46 of the width, at least three: 184 long and 20 wide makes 20.
  const places = along(way, Math.max(3, Math.round(length / (width * 0.46))));
  // This is the middle of the last share, so the ribbon sits slightly before the end and covers
  // the last strand.
  const [endX, endY, endTurn] = places.at(-1)!;
  // The thick line beneath fills the gaps between the strands, which switch sides and lean by
  // turns.
  return k.art(
    stroke(k.line(...way), paint, width * 0.9),
    places.map(([x, y, turn], index) =>
      at(
        x,
        y,
        body(k.ellipse(0, (index % 2 ? -1 : 1) * width * 0.19, width * 0.42, width * 0.3), paint, {
          line: Math.max(2, width * 0.1),
          depth: width * 0.07,
        }),
        { rotate: turn + (index % 2 ? 32 : -32) },
      ),
    ),
    tied &&
      at(
        endX,
        endY,
        [
          [-26, 26, 0].map((turn) =>
            at(width * 0.24, 0, body(k.petal(width * 1.3, width * 0.5, 0.7), paint, { line: 2.4 }), {
              rotate: 90 + turn,
            }),
          ),
          at(width * 0.3, 0, k.bow(width * 1.5, ribbon), { rotate: 90 }),
        ],
        { rotate: endTurn },
      ),
  );
}

/** Row of lace along a line: little arches, each with its hole. */
export const lace = (points: k.Point[], size = 9, paint: k.Paint = 'milk'): string => {
  const way = rounded(points);
  const length = way.slice(1).reduce((sum, [x, y], i) => sum + Math.hypot(x - way[i]![0], y - way[i]![1]), 0);
  const places = along(way, Math.max(2, Math.round(length / (size * 1.3))));
  // Three passes over the whole row, so that no arch's outline cuts through its neighbour. For
  // size 9 the outline reaches 8.6 and the filling 7.2, which leaves a rim outside.
  return k.art(
    places.map(([x, y]) => stroke(k.circle(x, y, size * 0.7), paint, 4.6)),
    places.map(([x, y]) => flat(k.circle(x, y, size * 0.8), paint)),
    places.map(([x, y]) => flat(k.circle(x, y + size * 0.14, size * 0.24), paint, 'dark', 0.8)),
  );
};

/** Roof like a bell whose tip has been pulled up and bent, on a round wall of radius `r`; (0, 0) is its foot. */
export const bellRoof = (r: number, height: number, paint: k.Paint = slates, on?: k.Art): string => {
  const shape = path(
    `M${-r * 1.24} ${-r * 0.04}C${-r * 0.8} ${-height * 0.2} ${-r * 0.72} ${-height * 0.5} ${-r * 0.26} ${-height * 0.76}C${-r * 0.08} ${-height * 0.9} ${r * 0.1} ${-height} ${r * 0.42} ${-height * 0.98}C${r * 0.22} ${-height * 0.86} ${r * 0.3} ${-height * 0.72} ${r * 0.42} ${-height * 0.6}C${r * 0.8} ${-height * 0.4} ${r * 0.84} ${-height * 0.2} ${r * 1.24} ${-r * 0.04}C${r * 0.9} ${r * 0.72} ${-r * 0.9} ${r * 0.72} ${-r * 1.24} ${-r * 0.04}Z`,
  );
  return k.art(
    body(shape, paint, {
      on: [
        k.times(6, (row) => {
          // Rows are counted from the foot upwards, and odd ones are shifted by half a tile.
          const y = r * 0.5 - (row * height) / 7.4;
          return k.times(11, (tile) =>
            stroke(
              k.curve([
                [(tile - 5.5 + (row % 2) / 2) * r * 0.3, y - r * 0.1],
                [(tile - 5 + (row % 2) / 2) * r * 0.3, y + r * 0.06],
                [(tile - 4.5 + (row % 2) / 2) * r * 0.3, y - r * 0.1],
              ]),
              paint,
              3,
              row % 2 ? 'dark' : 'line',
              0.5,
            ),
          );
        }),
        on,
      ],
    }),
    at(r * 0.46, -height * 0.98, k.goldStar(Math.max(9, r * 0.26))),
  );
};
