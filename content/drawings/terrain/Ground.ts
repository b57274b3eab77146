import * as k from '../kit.ts';

/** What a kind of ground looks like, from above and where it breaks off. */
export interface Ground {
  /** All its cells have one tone, so that no grid is seen; what changes lies on them. */
  tone: k.Paint;
  /** The rim that hangs over the edge. */
  rim: k.Paint;
  /** Scallops of the rim, in pixels; 0 for a smooth one. */
  fringe: number;
  cliff: k.Paint;
  /** Stones in the cliff. */
  stones: k.Paint;
  /** What grows or lies on the two pictures of a cell: little, because they take turns everywhere. */
  details: [k.Art, k.Art];
  /** What lies on a patch of two cells, and on one of three; counted from its middle. */
  patches: [k.Art, k.Art];
}

/** Places on the ground around a middle, as far as `reach` cells, evenly spread and always the same. */
function scattered(count: number, reach: number, seed = 0): k.Point[] {
  return Array.from({ length: count }, (_, index): k.Point => {
    const angle = (index + seed) * 2.399963;
    const distance = reach * Math.sqrt((index + 0.5) / count);
    return k.iso(Math.cos(angle) * distance, Math.sin(angle) * distance);
  }).sort((a, b) => a[1] - b[1]);
}

/** An uneven outline on the ground around (0, 0): half its extent along both axes, in cells. */
function area(u: number, v: number, seed = 0, uneven = 0.12): k.Shape {
  const points = Array.from({ length: 22 }, (_, index): k.Point => {
    const angle = (index / 22) * Math.PI * 2;
    const reach =
      1 - uneven + uneven * (0.6 * Math.sin(3 * angle + seed) + 0.4 * Math.sin(5 * angle + seed * 2.3));
    return k.iso(Math.cos(angle) * u * reach, Math.sin(angle) * v * reach);
  });
  return k.blob(points);
}

/** Several areas that run into one another, within `reach` cells around (0, 0). */
const spread = (reach: number, seed: number, paint: k.Paint, opacity: number, plane: k.Plane = 'base') =>
  k.at(
    0,
    0,
    [0, 1, 2, 3].map((index) => {
      const angle = index * 1.9 + seed;
      const size = reach * (0.5 + 0.12 * Math.sin(seed * 3 + index * 2));
      const away = reach - size;
      const [x, y] = k.iso(Math.cos(angle) * away, Math.sin(angle) * away);
      return k.at(x, y, k.flat(area(size, size * 0.86, seed + index), paint, plane));
    }),
    { opacity },
  );

const tuft = (x: number, y: number, paint: k.Paint, size = 9, plane: k.Plane = 'dark', opacity = 0.7) =>
  k.at(
    x,
    y,
    [-36, 0, 36].map((turn, index) =>
      k.at(0, 0, k.flat(k.petal(size * (index === 1 ? 1 : 0.76), size * 0.36), paint, plane), {
        rotate: turn,
      }),
    ),
    { opacity },
  );

const bloom = (x: number, y: number, paint: k.Paint, r = 2.6) => [
  k.flat(k.ellipse(x, y + 1.6, r * 1.1, r * 0.7), 'dusk', 'base', 0.16),
  k.flat(k.ellipse(x, y, r, r * 0.8), paint, 'light'),
  k.flat(k.ellipse(x, y, r * 0.4, r * 0.34), 'honey', 'base', 0.9),
];

/** Grass, moss or heather: longer in some places, with flowers there. */
export function meadow(tone: k.Paint, flowers: k.Paint, others: k.Paint = flowers) {
  const lush = (reach: number, seed: number, count: number, deeper: number) => {
    const colour = k.shade(tone, deeper);
    const bed = k.iso(0.2 * reach, -0.24 * reach);
    const small = k.iso(-0.36 * reach, 0.3 * reach);
    return [
      spread(reach, seed, colour, 0.55),
      spread(reach * 0.72, seed + 1, colour, 0.5),
      scattered(count, reach * 0.84, seed).map(([x, y], index) =>
        tuft(x, y, colour, 8 + ((index * 5) % 5), index % 3 ? 'dark' : 'light', index % 3 ? 0.5 : 0.7),
      ),
      k.at(
        ...bed,
        scattered(7, 0.26 * reach, seed).map(([x, y]) => bloom(x, y, flowers)),
      ),
      k.at(
        ...small,
        scattered(4, 0.17 * reach, seed).map(([x, y]) => bloom(x, y, others)),
      ),
    ];
  };
  return {
    details: [[tuft(62, 58, tone, 7)], [tuft(116, 44, tone, 8), tuft(124, 47, tone, 6)]] as [k.Art, k.Art],
    patches: [lush(0.98, 2, 9, 0.1), lush(1.48, 5, 18, -0.07)] as [k.Art, k.Art],
  };
}

const ripple = (x: number, y: number, width: number, paint: k.Paint, plane: k.Plane, opacity: number) =>
  k.stroke(
    k.curve([
      [x - width / 2, y + 2],
      [x - width / 4, y - 2],
      [x, y],
      [x + width / 4, y + 2],
      [x + width / 2, y - 2],
    ]),
    paint,
    3,
    plane,
    opacity,
  );

/** Sand that the wind has combed, with what the sea has left on it. */
export function dunes(tone: k.Paint, washedUp: k.Paint) {
  const swept = (reach: number, seed: number, count: number) => [
    spread(reach, seed, k.shade(tone, 0.3), 0.5),
    spread(reach * 0.72, seed + 2, k.shade(tone, 0.3), 0.45),
    scattered(count, reach * 0.78, seed).map(([x, y], index) =>
      index % 4 === 2
        ? [
            k.flat(k.ellipse(x, y + 1.4, 4, 2.4), tone, 'dark', 0.5),
            k.flat(k.ellipse(x, y, 3.6, 2.6), washedUp, 'light', 0.9),
          ]
        : ripple(x, y, 30 + ((index * 11) % 18), tone, 'dark', 0.3),
    ),
  ];
  return {
    details: [
      [ripple(108, 52, 34, tone, 'dark', 0.22)],
      [k.flat(k.ellipse(64, 44, 2.6, 1.8), tone, 'dark', 0.5)],
    ] as [k.Art, k.Art],
    patches: [swept(0.98, 3, 9), swept(1.48, 6, 17)] as [k.Art, k.Art],
  };
}

/** Snow with drifts, blue in their shade. */
export function snowfield(tone: k.Paint) {
  const drift = (x: number, y: number, width: number) => [
    k.flat(k.ellipse(x + 3, y + 4, width, width * 0.3), 'sky', 'base', 0.2),
    k.flat(k.ellipse(x, y, width, width * 0.28), 'milk', 'light', 0.75),
  ];
  const drifts = (reach: number, seed: number, count: number) => [
    spread(reach, seed, 'sky', 0.26, 'light'),
    spread(reach * 0.72, seed + 1, 'sky', 0.22, 'light'),
    scattered(count, reach * 0.66, seed).map(([x, y], index) => drift(x, y, 18 + ((index * 7) % 16))),
    scattered(count, reach * 0.8, seed + 0.5).map(([x, y]) =>
      k.flat(k.ellipse(x, y, 2, 1.6), 'milk', 'shine'),
    ),
  ];
  return {
    details: [
      [k.flat(k.ellipse(66, 52, 2, 1.6), 'milk', 'shine')],
      [k.flat(k.cloud(112, 46, 15, 5, 6, 0.3), tone, 'dark', 0.14)],
    ] as [k.Art, k.Art],
    patches: [drifts(0.98, 1, 5), drifts(1.48, 4, 10)] as [k.Art, k.Art],
  };
}

/** Moorland: dry grass grows in some places, heather in others. */
export function moor(tone: k.Paint, grass: k.Paint, heather: k.Paint) {
  const clump = (x: number, y: number, size: number) => [
    k.flat(k.ellipse(x + 3, y + 1, size, size * 0.34), 'dusk', 'base', 0.12),
    tuft(x, y, grass, size, 'dark', 0.75),
    tuft(x - 1, y + 1, grass, size * 0.7, 'light', 0.8),
  ];
  const cushion = (x: number, y: number, size: number) => [
    k.flat(k.ellipse(x + 2, y + 2, size, size * 0.46), 'dusk', 'base', 0.14),
    k.flat(k.cloud(x, y, size, size * 0.48, 7, 0.4), heather, 'dark', 0.7),
    k.flat(k.cloud(x - 1, y - 2, size * 0.74, size * 0.32, 7, 0.4), heather, 'base', 0.8),
    [-0.4, 0.05, 0.45].map((part, index) =>
      k.flat(k.ellipse(x + part * size, y - 3 + (index % 2) * 3, 1.7, 1.4), heather, 'light'),
    ),
  ];
  return {
    details: [[tuft(62, 58, tone, 7)], [tuft(116, 46, tone, 8), tuft(124, 49, tone, 6)]] as [k.Art, k.Art],
    patches: [
      [
        spread(0.98, 2, grass, 0.2),
        spread(0.7, 3, grass, 0.2),
        scattered(11, 0.8, 2).map(([x, y], index) => clump(x, y, 8 + ((index * 5) % 6))),
      ],
      [
        spread(1.48, 5, heather, 0.16),
        spread(1.06, 6, heather, 0.14),
        scattered(19, 1.2, 5).map(([x, y], index) =>
          index % 4 === 1 ? clump(x, y, 10) : cushion(x, y, 9 + ((index * 5) % 7)),
        ),
      ],
    ] as [k.Art, k.Art],
  };
}

/** A flat stone that lies in the ground. */
const slab = (x: number, y: number, r: number, paint: k.Paint, turn = 0) => {
  const shape = (dx: number, dy: number, size: number) =>
    k.poly(k.around(6, x + dx, y + dy, size * 1.25, size * 0.72, turn), size * 0.3);
  return [
    k.flat(shape(1, 2, r), paint, 'line', 0.32),
    k.flat(shape(0, 0, r), paint),
    k.flat(shape(-1.5, -1.2, r * 0.78), paint, 'light', 0.6),
  ];
};

/** Ash with flat stones in it, as many feet have trodden them. */
export function paved(tone: k.Paint, slabs: k.Paint) {
  const ashes = (reach: number, seed: number, count: number) => [
    spread(reach, seed, k.shade(tone, 0.25), 0.5),
    scattered(count, reach * 0.74, seed).map(([x, y], index) =>
      slab(x, y, 9 + ((index * 5) % 7), slabs, index * 23),
    ),
  ];
  return {
    details: [
      [slab(62, 46, 14, slabs, 10), slab(104, 62, 11, slabs, 40), slab(98, 30, 8, slabs, 20)],
      [slab(116, 50, 15, slabs, 30), slab(74, 66, 10, slabs), slab(78, 32, 12, slabs, 50)],
    ] as [k.Art, k.Art],
    patches: [ashes(0.9, 3, 4), ashes(1.4, 6, 9)] as [k.Art, k.Art],
  };
}

/** Flagstones laid by hand, in rows along the cells, with petals that the wind has brought. */
export function terrace(tone: k.Paint, petals: k.Paint) {
  const joint = (from: k.Point, to: k.Point) => {
    const way = k.line(k.iso(...from), k.iso(...to));
    return [k.stroke(way, tone, 2.6, 'dark', 0.6), k.at(0, 1.6, k.stroke(way, tone, 1.4, 'light', 0.6))];
  };
  const petal = (x: number, y: number, turn: number) =>
    k.at(x, y, k.flat(k.petal(9, 5, 0.4), petals, 'light', 0.9), { rotate: turn });
  const laid = (places: [k.Point, k.Point][]): k.Art =>
    k.at(
      87,
      50,
      places.map(([from, to]) => joint(from, to)),
    );
  const worn = (reach: number, seed: number, count: number) => [
    spread(reach, seed, k.shade(tone, 0.2), 0.4),
    scattered(count, reach * 0.8, seed).map(([x, y], index) => petal(x, y, index * 67)),
  ];
  return {
    details: [
      laid([
        [
          [-0.5, 0],
          [0.5, 0],
        ],
        [
          [-0.1, -0.5],
          [-0.1, 0],
        ],
        [
          [0.24, 0],
          [0.24, 0.5],
        ],
      ]),
      laid([
        [
          [-0.5, 0],
          [0.5, 0],
        ],
        [
          [0.2, -0.5],
          [0.2, 0],
        ],
        [
          [-0.24, 0],
          [-0.24, 0.5],
        ],
      ]),
    ] as [k.Art, k.Art],
    patches: [worn(0.94, 1, 7), worn(1.44, 4, 14)] as [k.Art, k.Art],
  };
}

/** Cooled lava, under whose crust it still glows here and there. */
export function crust(tone: k.Paint, glow: k.Paint) {
  const crack = (points: k.Point[], width: number) => [
    k.stroke(k.line(...points), glow, width * 2.6, 'base', 0.16),
    k.stroke(k.line(...points), glow, width, 'dark', 0.85),
    k.stroke(k.line(...points), glow, width * 0.4, 'light', 0.9),
  ];
  const burst = (x: number, y: number, size: number, turn: number) =>
    k.at(x, y, [
      k.times(3, (arm) => {
        const angle = ((turn + arm * 120) * Math.PI) / 180;
        const [dx, dy] = [Math.cos(angle) * size, Math.sin(angle) * size * k.FLAT];
        return crack(
          [
            [0, 0],
            [dx * 0.5 - dy * 0.3, dy * 0.5 + dx * 0.1],
            [dx, dy],
          ],
          size * 0.1,
        );
      }),
    ]);
  const broken = (reach: number, seed: number, count: number) => [
    spread(reach, seed, tone, 0.35, 'dark'),
    spread(reach * 0.7, seed + 2, tone, 0.25, 'dark'),
    scattered(count, reach * 0.7, seed).map(([x, y], index) =>
      index % 3 === 2
        ? slab(x, y, 10, k.shade(tone, 0.1), index * 31)
        : burst(x, y, 22 + ((index * 7) % 14), index * 47),
    ),
  ];
  return {
    details: [[slab(66, 54, 8, k.shade(tone, 0.08), 20)], [slab(112, 44, 6, k.shade(tone, 0.08))]] as [
      k.Art,
      k.Art,
    ],
    patches: [broken(0.94, 1, 4), broken(1.44, 4, 9)] as [k.Art, k.Art],
  };
}

/** Sand at the bottom of the sea: light lies on it like a net, weeds grow in some places, shells lie in others. */
export function seabed(tone: k.Paint, weed: k.Paint, shells: k.Paint) {
  const mesh = (x: number, y: number, size: number, turn: number) =>
    k.stroke(
      k.blob(
        k
          .around(6, x, y, size, size * 0.56, turn)
          .map(
            ([px, py], index): k.Point => [
              px + (index % 2 ? size * 0.16 : -size * 0.1),
              py + (index % 3 ? 1.5 : -2),
            ],
          ),
      ),
      tone,
      2.6,
      'light',
      0.55,
    );
  const shell = (x: number, y: number, r: number) => [
    k.flat(k.ellipse(x + 1, y + 1.6, r * 1.2, r * 0.8), 'dusk', 'base', 0.16),
    k.flat(k.ellipse(x, y, r, r * 0.74), shells, 'light'),
    k.stroke(k.line([x, y + r * 0.5], [x, y - r * 0.6]), shells, 1, 'dark', 0.6),
  ];
  const blades = (x: number, y: number, size: number) => [
    k.flat(k.ellipse(x + 3, y + 1, size * 0.8, size * 0.3), 'dusk', 'base', 0.12),
    tuft(x, y, weed, size, 'base', 0.5),
    tuft(x - 1, y + 1, weed, size * 0.66, 'light', 0.6),
  ];
  const shady = (reach: number, seed: number, count: number) => [
    spread(reach, seed, k.shade(tone, -0.2), 0.4),
    spread(reach * 0.72, seed + 2, k.shade(tone, -0.24), 0.4),
    scattered(count, reach * 0.8, seed).map(([x, y], index) =>
      index % 3
        ? ripple(x, y, 30 + ((index * 11) % 18), tone, index % 2 ? 'dark' : 'light', 0.4)
        : index % 2
          ? blades(x, y, 12 + ((index * 5) % 5))
          : shell(x, y, 4.4),
    ),
  ];
  const lit = (reach: number, seed: number, count: number) => [
    spread(reach, seed, k.shade(tone, 0.36), 0.5),
    spread(reach * 0.7, seed + 2, k.shade(tone, 0.36), 0.4),
    scattered(count, reach * 0.72, seed).map(([x, y], index) =>
      mesh(x, y, 20 + ((index * 7) % 9), index * 27),
    ),
    scattered(Math.ceil(count / 3), reach * 0.7, seed + 0.4).map(([x, y], index) =>
      index % 2 ? shell(x, y, 4.4) : blades(x, y, 11 + ((index * 5) % 5)),
    ),
  ];
  return {
    // Whatever lay on each cell would show where the cells are.
    details: ['', ''] as [k.Art, k.Art],
    patches: [shady(0.98, 1, 11), lit(1.46, 4, 17)] as [k.Art, k.Art],
  };
}
