/*
 * Draws shaggy fur, an icicle and sled runners as strings. `shaggy` is the base of the fur: it
 * computes a tufted outline as path data with a bounding box, which `fur` fills and covers with
 * strokes from `pelt`, and which `furTrim` repeats in small along a line. The unevenness comes
 * from a sine of the index, so equal arguments give equal drawings. The two runner functions
 * differ in their coordinates: `runner` is a flat side view, `runners` places its points through
 * `iso`.
 */
import { type Block, iso } from '../iso.ts';
import { type Art, art, at, body, flat, highlight, stroke, times, tube } from '../paint.ts';
import type { Paint } from '../palette.ts';
import { curve, num, type Point, path, poly, type Shape } from '../shapes.ts';

/** Outline of something shaggy: tufts all around that hang down at its sides. */
export function shaggy(x: number, y: number, rx: number, ry = rx, tufts = 13): Shape {
  // Two points for each tuft, a valley at 0.92 of the radius and a tip at 1.05, going once around
  // from a valley at the top. Tips sink by up to 0.1 of `ry`, most at the sides where the cosine
  // is largest, which makes the tufts hang.
  const points = Array.from({ length: tufts * 2 }, (_, index): Point => {
    const angle = (index / tufts) * Math.PI - Math.PI / 2;
    const isTip = index % 2 === 1;
    const uneven = 1 + Math.sin(index * 3.7) * 0.03;
    const reach = (isTip ? 1.05 : 0.92) * uneven;
    return [
      x + Math.cos(angle) * rx * reach,
      y + Math.sin(angle) * ry * reach + (isTip ? Math.abs(Math.cos(angle)) * ry * 0.1 : 0),
    ];
  });
  const d = points.map(([px, py], index) => {
    if (index === 0) return `M${num(px)} ${num(py)}`;
    const [bx, by] = points[index - 1]!;
    // The control point is pushed away from the centre, more on the way into a tip than on the way
    // out, so one flank of a tuft bulges and the other is nearly straight.
    const out = index % 2 ? 0.1 : 0.02;
    return `Q${num((bx + px) / 2 + ((bx + px) / 2 - x) * out)} ${num((by + py) / 2 + ((by + py) / 2 - y) * out)} ${num(px)} ${num(py)}`;
  });
  // The box allows 1.1 radii. Tips reach 1.05 * 1.03, about 1.08, or 1.09 with the droop, so
  // larger factors above need a larger box too.
  return { d: `${d.join('')}Z`, x: x - rx * 1.1, y: y - ry * 1.1, w: rx * 2.2, h: ry * 2.2 };
}

/** Tufts of a pelt, for surfaces; (0, 0) is the middle of its lower edge. */
export const pelt = (paint: Paint, width = 100, height = 100, size = 16): string =>
  times(Math.ceil(height / size), (row) =>
    times(Math.ceil(width / size / 1.5) + 1, (column) => {
      // Odd rows shift by half a column, which leaves the tufts staggered like tiles; the extra
      // column fills the gap this opens on the left or right. With the defaults there are 7 rows,
      // from y = -100 to -4.
      const x = -width / 2 + (column + (row % 2) / 2) * size * 1.5;
      const y = -height + row * size;
      return stroke(
        curve([
          [x - size * 0.34, y],
          [x - size * 0.05, y + size * 0.46],
          [x + size * 0.3, y + size * 0.06],
        ]),
        paint,
        Math.max(2.2, size * 0.17),
        'dark',
        0.8,
      );
    }),
  );

/** Something furry with its middle at (0, 0): a body, a head, a hat, a paw. */
export const fur = (rx: number, ry = rx, paint: Paint = 'milk', on?: Art): string =>
  body(shaggy(0, 0, rx, ry, Math.max(9, Math.round(rx / 4.4))), paint, {
    on: [at(0, ry * 0.86, pelt(paint, rx * 1.7, ry * 1.5, Math.max(11, rx * 0.32))), on],
  });

/** Fur along an edge: cuffs, collars, the rim of a hat. */
export const furTrim = (way: Point[], width = 14, paint: Paint = 'milk'): string => {
  // After `slice(1)` the index is one behind, so `way[index]` is the point before [x, y].
  const length = way
    .slice(1)
    .reduce((sum, [x, y], index) => sum + Math.hypot(x - way[index]![0], y - way[index]![1]), 0);
  // Balls lie about 0.72 widths apart and so overlap. A length of 100 at width 14 gives 10 steps
  // and 11 balls.
  const count = Math.max(2, Math.round(length / (width * 0.72)));
  const places = Array.from({ length: count + 1 }, (_, index): Point => {
    // Steps are shared out by segment and not by length: a short segment gets as many balls as a
    // long one, only closer together.
    const part = (index / count) * (way.length - 1);
    // The last ball has `part` equal to the final index, which has no point after it; the limit
    // keeps it at the end of the last segment. `way` needs at least two points.
    const at_ = Math.min(way.length - 2, Math.floor(part));
    const [[ax, ay], [bx, by]] = [way[at_]!, way[at_ + 1]!];
    return [ax + (bx - ax) * (part - at_), ay + (by - ay) * (part - at_)];
  });
  // All the enlarged dark balls are painted before any plain one, so neighbours merge into one
  // furry band with a single outline around it.
  const balls = (grow: number, plane: 'line' | 'base') =>
    places.map(([x, y]) => flat(shaggy(x, y, width * 0.56 + grow, width * 0.56 + grow, 7), paint, plane));
  return art(
    balls(3, 'line'),
    balls(0, 'base'),
    places.map(([x, y]) =>
      flat(shaggy(x - width * 0.1, y - width * 0.14, width * 0.34, width * 0.3, 6), paint, 'light'),
    ),
  );
};

/** One large icicle that hangs from (0, 0); turned over it stands. */
export const icicle = (length = 60, width = length * 0.34, paint: Paint = 'ice'): string => {
  // The sides narrow to a tip at 0.08w, slightly off the middle. The default length of 60 gives w
  // = 10.2 and a tip at x of about 0.8.
  const w = width / 2;
  return art(
    body(
      path(
        `M${-w} ${-w * 0.2}C${-w * 0.5} ${-w * 0.7} ${w * 0.5} ${-w * 0.7} ${w} ${-w * 0.2}C${w * 0.9} ${length * 0.3} ${w * 0.36} ${length * 0.62} ${w * 0.08} ${length}C${-w * 0.3} ${length * 0.66} ${-w * 0.9} ${length * 0.34} ${-w} ${-w * 0.2}Z`,
      ),
      paint,
      {
        depth: Math.max(2, w * 0.3),
        on: [
          flat(
            poly([
              [w * 0.1, -w],
              [w * 1.2, -w],
              [w * 0.6, length * 0.6],
              [w * 0.08, length],
            ]),
            paint,
            'dark',
            0.5,
          ),
          [0.26, 0.5].map((part) =>
            stroke(
              curve([
                [-w, length * part],
                [0, length * (part + 0.05)],
                [w, length * (part - 0.02)],
              ]),
              paint,
              2.2,
              'light',
            ),
          ),
        ],
      },
    ),
    highlight(
      [
        [-w * 0.5, length * 0.08],
        [-w * 0.34, length * 0.4],
      ],
      Math.max(2, w * 0.22),
      0.9,
    ),
  );
};

/** Runner of a sled from the side, on the ground around (0, 0), its curl on the left. */
export const runner = (length = 110, paint: Paint = 'wood', shoe: Paint = 'silver'): string => {
  const [w, curl] = [length / 2, length * 0.16];
  // Runs from the right end along the ground, then up and back over itself. The shoe follows the
  // first four points only, so the ground part must stay at the front of the list. At length 110
  // the curl rises to about 33.
  const way: Point[] = [
    [w, -2],
    [w * 0.4, 0],
    [-w * 0.5, 0],
    [-w * 0.86, -curl * 0.5],
    [-w, -curl * 1.3],
    [-w * 0.84, -curl * 1.9],
    [-w * 0.66, -curl * 1.5],
  ];
  return art(
    tube(way, paint, Math.max(6, length * 0.085)),
    stroke(
      curve(way.slice(0, 4).map(([x, y]): Point => [x, y + length * 0.045])),
      shoe,
      Math.max(3, length * 0.035),
      'light',
    ),
  );
};

/** A pair of runners under something that starts at height `block.z`; draw the load after them. They point to the lower right. */
export function runners(
  block: Pick<Block, 'u' | 'v' | 'w' | 'd' | 'z'>,
  paint: Paint = 'wood',
  shoe: Paint = 'gold',
): string {
  // `z` also scales the curl in front: at 16 its highest point is 33.6.
  const { u = 0, v = 0, w, d, z = 16 } = block;
  const side = (place: number) => {
    const reach = w / 2;
    // `part` counts in half lengths from the middle, so 1 is the front end of the block and larger
    // values reach past it. The rails lie at 0.42 of the depth, slightly inside the block's edges.
    const to = (part: number, lift: number) => iso(u + part * reach, v + place * d * 0.42, lift);
    const rail = [
      to(-1.05, 2),
      to(0, 0),
      to(0.9, 0),
      to(1.2, z * 0.5),
      to(1.3, z * 1.5),
      to(1.14, z * 2.1),
      to(1.02, z * 1.7),
    ];
    // The struts end 2 above the underside of the load, which hides their tops when it is drawn
    // afterwards. The rail covers their feet.
    return art(
      [-0.7, 0.1, 0.8].map((part) => tube([to(part, 0), to(part, z + 2)], paint, 5, 2.4)),
      tube(rail, shoe, 7, 2.8),
    );
  };
  // The far runner comes first, so the near one is painted over it.
  return art(side(-1), side(1));
}
