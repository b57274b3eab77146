/*
 * Draws the small sea props that the scenes are put together from, each around its own (0, 0) so
 * that a caller can shift or turn it with `at`. Sizes come in as arguments and nearly every
 * measure is a share of them, while some outlines have a fixed or least width so that small copies
 * stay readable. Upwards is negative y. Pieces listed later are painted over earlier ones, so the
 * order inside each `k.art` call decides what hides what.
 */
import * as k from '../../kit.ts';

const { at, band, body, flat, path, stroke, tube } = k;

// What is found at the bottom of the sea: brass that has seen much, kelp, sponges, and air that wants up.

export const brass = k.mix('gold', 'copper', 0.42);
export const weed = k.mix('pine', 'leaf', 0.4);
export const rubber = k.mix('ink', 'night', 0.5);

/** Path text in another size, while lines keep their width. */
export const traced = (d: string, size: number): k.Shape =>
  path(d.replace(/-?\d*\.?\d+/g, (value) => `${Math.round(Number(value) * size * 10) / 10}`));

/** Air that rises beside something, each bubble as x, y and radius. */
export const bubbles = (...places: [x: number, y: number, r: number][]): k.Art =>
  places.map(([x, y, r]) => at(x, y, k.airBubble(r)));

/** Leaf of kelp with waving edges, from (0, 0) upwards. */
export const kelp = (
  height: number,
  paint: k.Paint = weed,
  { sway = 0.12, width = height * 0.2 }: { sway?: number; width?: number } = {},
): string => {
  // One step for about every 15 units of height, but no fewer than 4, so short leaves still bend:
  // 104 gives 7 steps and 8 stations, 44 would give 3 and gets 4.
  const steps = Math.max(4, Math.round(height / 15));
  // Each station is x, y and width. Widths swell from 0.4 to 1 at half height, and odd and even
  // stations take turns at 1.24 and 0.8, which makes the edge wave: at height 104, stations 3 and
  // 4 are about 25.4 and 16.4 wide. The last is always 2, for a pointed tip. The sway swings right
  // first and ends left of the root by nearly `height * sway`.
  const spine = Array.from({ length: steps + 1 }, (_, index): k.Station => {
    const part = index / steps;
    const bulge = 0.4 + Math.sin(part * Math.PI) * 0.6;
    return [
      Math.sin(part * 4.6) * height * sway,
      -height * part,
      index === steps ? 2 : width * bulge * (index % 2 ? 1.24 : 0.8),
    ];
  });
  // The dark rib runs through the same stations without their widths, so it follows any change to
  // the sway. Its width never drops below 2.4.
  return k.flesh(spine, paint, {
    line: 3,
    on: stroke(k.curve(spine.map(([x, y]): k.Point => [x, y])), paint, Math.max(2.4, width * 0.14), 'dark'),
  });
};

/** Round window of a ship; (0, 0) is its middle. `inside` looks out of it. */
export const porthole = (
  r: number,
  metal: k.Paint = brass,
  glass: k.Paint = 'water',
  inside?: k.Art,
): string =>
  k.art(
    body(k.circle(0, 0, r), metal, { gloss: !inside && r > 22 }),
    r > 13 &&
      k
        .around(8, 0, 0, r * 0.84, r * 0.84, 22)
        .map(([x, y]) => flat(k.circle(x, y, r * 0.08), metal, 'line')),
    body(k.circle(0, 0, r * 0.68), glass, { on: inside, line: Math.max(2.4, r * 0.07) }),
    k.highlight(
      [
        [-r * 0.42, -r * 0.04],
        [-r * 0.14, -r * 0.42],
      ],
      Math.max(2.4, r * 0.12),
      0.85,
    ),
  );

/** Ball of brass around a head of radius `r` at (0, 0), open in front; `face` looks out of it. */
export const diversHelmet = (r: number, face: k.Art, metal: k.Paint = brass): string =>
  k.art(
    body(
      path(
        `M${-r * 1.16} ${r * 1.02}L${r * 1.16} ${r * 1.02}L${r * 1.44} ${r * 1.44}C${r} ${r * 1.78} ${-r} ${r * 1.78} ${-r * 1.44} ${r * 1.44}Z`,
      ),
      metal,
    ),
    at(0, -r * 1.36, body(k.rect(-r * 0.24, -r * 0.24, r * 0.48, r * 0.4, r * 0.08), metal, { line: 3 })),
    body(k.circle(0, 0, r * 1.4), metal, { gloss: true }),
    [-1, 1].map((side) => body(k.ellipse(side * r * 1.3, -r * 0.06, r * 0.2, r * 0.42), metal, { line: 3 })),
    k.clip(k.circle(0, r * 0.1, r * 1.02), flat(k.circle(0, r * 0.1, r * 1.1), 'teal', 'line'), face),
    band(k.circle(0, r * 0.1, r * 1.02), metal, r * 0.24),
    k
      .around(8, 0, r * 0.1, r * 1.02, r * 1.02, 22)
      .map(([x, y]) => flat(k.circle(x, y, r * 0.055), metal, 'line')),
  );

/** Flipper on a foot at (0, 0) that points to the left. */
export const flipper = (length: number, paint: k.Paint): string =>
  body(
    path(
      `M6 -9C-4 -14 ${-length * 0.3} -12 ${-length} ${length * 0.02}C${-length * 1.06} ${length * 0.14} ${-length * 0.92} ${length * 0.22} ${-length * 0.8} ${length * 0.2}C${-length * 0.7} ${length * 0.28} ${-length * 0.5} ${length * 0.26} ${-length * 0.42} ${length * 0.2}C${-length * 0.2} ${length * 0.2} 4 10 10 4Z`,
    ),
    paint,
    {
      line: 3,
      on: [0.3, 0.12].map((y, index) =>
        stroke(k.line([-4, -2 + index * 3], [-length, length * y]), paint, 3, 'dark'),
      ),
    },
  );

/** Round eye of an animal; `look` is where it looks to, from -1 to 1. */
export const eye = (r: number, iris: k.Paint = 'umber', look = -0.3): string =>
  k.art(
    body(k.circle(0, 0, r), 'milk', { line: Math.max(2, r * 0.16), depth: r * 0.12 }),
    flat(k.circle(look * r * 0.6, r * 0.06, r * 0.66), iris),
    flat(k.circle(look * r * 0.6, r * 0.06, r * 0.44), 'ink', 'line'),
    flat(k.circle(look * r * 0.6 - r * 0.2, -r * 0.22, r * 0.22), 'milk', 'shine'),
  );

/** Arms that sway around a mouth, on a foot at (0, 0). */
export const anemone = (size: number, paint: k.Paint = 'pink', foot: k.Paint = 'plum'): string => {
  // Draws an arm straight up and then turns it around its foot, so arms with different turns fan
  // out from one point. That point lies at 0.44 of the size, just above the rim of the foot at
  // 0.4. The light tip must share the tube's last point.
  const arm = (turn: number, length: number) =>
    at(
      0,
      -size * 0.44,
      [
        tube(
          [
            [0, 0],
            [size * 0.05, -length * 0.6],
            [-size * 0.02, -length],
          ],
          paint,
          size * 0.1,
          2.4,
        ),
        flat(k.circle(-size * 0.02, -length, size * 0.085), paint, 'light'),
      ],
      { rotate: turn },
    );
  // Long arms come before the foot and short ones after it, so the mouth sits between a back and a
  // front row. Back arms grow towards the middle: at size 44 the outermost is about 20 long and
  // the upright one, painted last of its row, about 25.5.
  return k.art(
    [-78, 78, -52, 52, -26, 26, 0].map((turn, index) => arm(turn, size * (0.46 + index * 0.02))),
    k.cylinder(size * 0.24, size * 0.4, foot, { top: size * 0.36, lid: k.shade(paint, -0.1) }),
    [-64, 64, -34, 34, 2].map((turn) => arm(turn, size * 0.32)),
  );
};

/** Hollow sponge on the ground at (0, 0). */
export const sponge = (r: number, height: number, paint: k.Paint = 'honey'): string =>
  k.art(
    k.cylinder(r * 0.8, height, paint, {
      top: r,
      lid: k.shade(paint, -0.45),
      on: k.times(9, (index) =>
        flat(
          k.ellipse(
            ((index * 0.62) % 1.7) * r - r * 0.8,
            -height * (0.12 + ((index * 0.37) % 0.76)),
            r * 0.1,
            r * 0.13,
          ),
          paint,
          'line',
          0.6,
        ),
      ),
    }),
    stroke(k.ellipse(0, -height, r, r * k.FLAT), paint, r * 0.2, 'light'),
  );

/** Fan of fine branches on the ground at (0, 0). */
export const seaFan = (size: number, paint: k.Paint = 'violet'): string => {
  // Calls itself twice until `depth` is 0, so a trunk of depth 3 makes 1 + 2 + 4 + 8 = 15 twigs,
  // each 0.72 as long as its parent. One level more would double the drawing. Children come first,
  // so the parent covers their feet. Each twig is two strokes, the lower one 4 wider, which leaves
  // a rim of 2 on either side.
  const twig = (x: number, y: number, turn: number, length: number, depth: number): k.Art => {
    // `turn` is in radians here, counted from straight up: 0 puts the tip at (x, y - length). The
    // `rotate` option elsewhere takes far larger numbers, so the two cannot be swapped.
    const [tx, ty] = [x + Math.sin(turn) * length, y - Math.cos(turn) * length];
    return [
      depth > 0 && [-0.44, 0.4].map((bend) => twig(tx, ty, turn + bend, length * 0.72, depth - 1)),
      stroke(k.line([x, y], [tx, ty]), paint, 3 + depth * 2.6 + 4),
      stroke(k.line([x, y], [tx, ty]), paint, 3 + depth * 2.6, depth % 2 ? 'base' : 'light'),
    ];
  };
  // Three trunks share one root, the middle one in front. Even unbent, four lengths add up to
  // about 0.89 of `size`, so the fan stays lower than that.
  return k.art([-0.5, 0.5, 0].map((turn) => twig(0, 0, turn, size * 0.34, 3)));
};

/**
 * The outline is 0.2 of the radius, held between 2.2 and 3.4: a radius of 7 gets 2.2, 13 gets 2.6
 * and 20 gets 3.4.
 */
export const pearl = (r: number, paint: k.Paint = k.mix('milk', 'rose', 0.3)): string =>
  body(k.circle(0, 0, r), paint, { gloss: true, line: Math.max(2.2, Math.min(3.4, r * 0.2)) });

/** Tentacle along a way, with suckers on it. */
export const tentacle = (
  way: k.Point[],
  from: number,
  to: number,
  paint: k.Paint,
  suckers: k.Paint = 'rose',
) =>
  k.taper(
    way,
    from,
    to,
    paint,
    way
      .slice(1, -1)
      .map(([x, y], index) => [
        flat(k.circle(x, y + from * 0.2, from * (0.17 - index * 0.02)), suckers, 'light'),
        flat(k.circle(x, y + from * 0.2, from * (0.08 - index * 0.01)), suckers, 'dark'),
      ]),
  );

/** Jellyfish with its bell's edge at (0, 0). */
export const jellyfish = (r: number, paint: k.Paint = 'pink', on?: k.Art, arms = true): string =>
  k.art(
    arms &&
      [-0.66, -0.3, 0.06, 0.4, 0.72].map((x, index) =>
        tube(
          Array.from(
            { length: 5 },
            (_, step): k.Point => [
              x * r + (step % 2 ? 1 : -1) * r * 0.09 * (step > 0 ? 1 : 0),
              step * r * (0.3 + (index % 2) * 0.1),
            ],
          ),
          k.shade(paint, 0.2),
          r * 0.12,
          2.4,
        ),
      ),
    body(
      path(
        `M${-r} ${r * 0.06}C${-r * 1.04} ${-r * 1.2} ${r * 1.04} ${-r * 1.2} ${r} ${r * 0.06}C${r * 0.84} ${r * 0.3} ${r * 0.66} ${r * 0.26} ${r * 0.5} ${r * 0.08}C${r * 0.34} ${r * 0.3} ${r * 0.14} ${r * 0.3} 0 ${r * 0.08}C${-r * 0.14} ${r * 0.3} ${-r * 0.34} ${r * 0.3} ${-r * 0.5} ${r * 0.08}C${-r * 0.66} ${r * 0.26} ${-r * 0.84} ${r * 0.3} ${-r} ${r * 0.06}Z`,
      ),
      paint,
      { gloss: r > 18, on: [flat(k.ellipse(0, r * 0.2, r, r * 0.36), paint, 'light', 0.5), on] },
    ),
  );

/** Trident that stands on (0, 0). */
export const trident = (height: number, paint: k.Paint = 'gold', shaft: k.Paint = paint): string => {
  // Coordinates below are written for a trident of 100 and scaled by `s`.
  const s = height / 100;
  // `x` and `top` are in those units too. The point reaches 12 above `top`, so the middle prong
  // ends at 108 and the side ones at exactly 100. The outline and the corner rounding are not
  // scaled.
  const prong = (x: number, top: number) => [
    tube(
      [
        [x * s, -74 * s],
        [x * s, -top * s],
      ],
      paint,
      4.4 * s,
    ),
    body(
      k.poly(
        [
          [(x - 6) * s, (8 - top) * s],
          [x * s, (-12 - top) * s],
          [(x + 6) * s, (8 - top) * s],
        ],
        1.4,
      ),
      paint,
      { line: 3 },
    ),
  ];
  // The side arms end at 76 while the prongs start at 74, and this overlap closes the joint. The
  // knob comes last because it hides where the shaft meets both arms; it shines only above a
  // height of 120.
  return k.art(
    tube(
      [
        [0, 0],
        [0, -70 * s],
      ],
      shaft,
      5 * s,
    ),
    prong(0, 96),
    [-1, 1].map((side) =>
      tube(
        [
          [0, -66 * s],
          [side * 14 * s, -66 * s],
          [side * 16 * s, -76 * s],
        ],
        paint,
        4.4 * s,
      ),
    ),
    prong(-16, 88),
    prong(16, 88),
    body(k.circle(0, -66 * s, 5.6 * s), paint, { line: 3, gloss: s > 1.2 }),
  );
};
