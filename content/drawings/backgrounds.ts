/*
 * Draws the square backdrops of the boards as vector pictures and assigns them to the game
 * bundles. Four painters share the work: a still sea, a frozen one, clouds from above and open
 * water, each fed with paints so that one painter can serve several boards. Their scatter comes
 * from multiplying an index and taking the remainder, not from chance, so each build yields the
 * same picture. Later shapes lie over earlier ones, which makes the order within each list matter.
 */
import type { DrawingSet } from './Drawing.ts';
import * as k from './kit.ts';
import { dragonia } from './terrain/dragonia.ts';
import { halloween } from './terrain/halloween.ts';
import type { Sea } from './terrain/sea.ts';
import { xmas } from './terrain/xmas.ts';

// What lies behind whole boards. Several of them stand side by side, so what leaves one at an edge enters the next.

const { flat } = k;

/**
 * Width and height of a backdrop, and also the distance by which `around` shifts its copies. Fixed
 * positions further down, such as the towers and ridges, are chosen for this size and do not scale
 * with it.
 */
const SIDE = 900;

/**
 * Repeats a shape one width away when it crosses the left or right edge. With x 850 and reach 100
 * the right end is 950, so a copy at -50 supplies the missing part on the left. `reach` has to
 * cover half the width of what is drawn, or the copy is left out and a seam shows. Only x wraps,
 * not y.
 */
const around = (x: number, reach: number, draw: (x: number) => k.Art): k.Art => [
  draw(x),
  x - reach < 0 && draw(x + SIDE),
  x + reach > SIDE && draw(x - SIDE),
];

/** The sea in the evening or by night: still, deep, and here and there it glitters from the sky. */
const stillSea = ({ deep, shallow }: Sea, light: k.Paint, depth: k.Paint = 'night') => {
  const swell = (x: number, y: number, rx: number, paint: k.Paint, opacity: number) =>
    around(x, rx, (place) => k.glow(place, y, rx, paint, opacity, rx * 0.42));
  const glitter = (x: number, y: number, width: number) =>
    around(x, width, (place) => k.glow(place, y, width * 1.5, light, 0.5, width * 0.16));
  // The factors 367 and 211 share no divisor with 900, so the centres do not repeat. Swell 3 lies
  // at x 201 (1101 less 900) and y 633 with radius 171; being odd, it takes the `depth` paint at
  // 0.3, while even ones take `shallow` at 0.16.
  return k.picture(SIDE, SIDE, [
    flat(k.rect(0, 0, SIDE, SIDE), deep),
    Array.from({ length: 16 }, (_, index) =>
      swell(
        (index * 367) % SIDE,
        (index * 211) % SIDE,
        150 + ((index * 37) % 90),
        index % 2 ? depth : shallow,
        index % 2 ? 0.3 : 0.16,
      ),
    ),
    Array.from({ length: 34 }, (_, index) =>
      glitter((index * 283 + 40) % SIDE, (index * 149 + 20) % SIDE, 16 + ((index * 11) % 26)),
    ),
  ]);
};

/** A freezing sea: thin sheets of ice drift under the surface, some of them with a crack. */
const frozenSea = ({ deep, shallow }: Sea) => {
  // `seed` varies the outline and turns it. The factor for `reach` runs from 0.56 to 1, so no
  // corner lies further than `r` from the centre and `r` can serve as the reach for `around`.
  const sheet = (x: number, y: number, r: number, seed: number) => {
    const rim = Array.from({ length: 9 }, (_, index): k.Point => {
      const angle = (index / 9) * Math.PI * 2 + seed;
      const reach = r * (0.78 + 0.22 * Math.sin(seed * 5 + index * 2.3));
      return [Math.cos(angle) * reach, Math.sin(angle) * reach * 0.46];
    });
    // Two corners four steps apart on a rim of nine, so the crack runs nearly across. Seed 7 takes
    // corners 7 and 2. The seed is an index here and must be a whole number, not negative. Seeds
    // divisible by 3 draw no crack.
    const [from, to] = [rim[seed % 9]!, rim[(seed + 4) % 9]!];
    const crack = k.poly([from, [r * 0.08, -r * 0.05], to, [r * 0.02, r * 0.01]]);
    return around(x, r, (place) =>
      k.at(place, y, [
        k.at(0, r * 0.05, flat(k.poly(rim, r * 0.08), deep, 'dark', 0.16)),
        flat(k.poly(rim, r * 0.08), shallow, 'light', 0.2),
        k.at(0, -r * 0.03, flat(k.poly(rim, r * 0.08), shallow, 'light', 0.1), { scale: 0.86 }),
        seed % 3 > 0 && flat(crack, deep, 'base', 0.4),
      ]),
    );
  };
  // The sheets come last, above the glows. Their y stays between 50 and 849 and their radius below
  // 86, flattened to less than half, so none is cut at the top or bottom, where nothing wraps.
  return k.picture(SIDE, SIDE, [
    flat(k.rect(0, 0, SIDE, SIDE), deep),
    Array.from({ length: 18 }, (_, index) => {
      const [x, y, r] = [(index * 367) % SIDE, (index * 211) % SIDE, 130 + ((index * 37) % 90)];
      return around(x, r, (place) => k.glow(place, y, r, index % 2 ? shallow : 'sky', 0.24, r * 0.42));
    }),
    Array.from({ length: 17 }, (_, index) =>
      sheet((index * 283 + 60) % SIDE, 50 + ((index * 331) % (SIDE - 100)), 34 + ((index * 31) % 52), index),
    ),
  ]);
};

/**
 * `sky` needs at least two paints, since the gradient divides by its length less one; three paints
 * lie at 0, 0.5 and 1.
 */
interface Hour {
  /** From the zenith down to the light below. */
  sky: k.Paint[];
  /** Where the sun reaches the clouds, and where it does not. */
  lit: k.Paint;
  shaded: k.Paint;
}

/** A sea of clouds seen from above them: banks far away in rows, and towers of others in the haze. */
const overTheClouds = ({ sky, lit, shaded }: Hour) => {
  const bank = (x: number, y: number, rx: number, opacity: number) =>
    around(x, rx, (place) =>
      k.at(
        0,
        0,
        [
          flat(k.cloud(place, y + rx * 0.08, rx, rx * 0.26, 11, 0.5), shaded, 'light'),
          flat(k.cloud(place - rx * 0.06, y, rx * 0.9, rx * 0.2, 11, 0.5), lit, 'light'),
          flat(k.cloud(place - rx * 0.2, y - rx * 0.07, rx * 0.5, rx * 0.1, 9, 0.5), lit, 'shine'),
        ],
        { opacity },
      ),
    );
  /** A slender tower with a smaller one at its side, and a lamp in its window. */
  const tower = (x: number, y: number, size: number) => {
    // Coordinates are relative to the tower's own origin, with y growing downwards: `foot` is
    // positive and `top` negative. The roof rises a further 2.5 widths above `top`.
    const spire = (dx: number, foot: number, top: number, width: number) => [
      flat(
        k.poly([
          [dx - width * 0.5, foot],
          [dx - width * 0.4, top],
          [dx + width * 0.4, top],
          [dx + width * 0.5, foot],
        ]),
        shaded,
      ),
      flat(k.rect(dx - width * 0.62, top - width * 0.3, width * 1.24, width * 0.5, width * 0.12), shaded),
      flat(
        k.path(
          `M${dx - width * 0.8} ${top - width * 0.2}Q${dx - width * 0.2} ${top - width} ${dx} ${top - width * 2.5}Q${dx + width * 0.2} ${top - width} ${dx + width * 0.8} ${top - width * 0.2}Z`,
        ),
        shaded,
        'dark',
      ),
    ];
    // The smaller spire comes first, so that the main one overlaps it, and the cloud last, so that
    // it hides the feet of both.
    return k.at(
      x,
      y,
      [
        spire(size * 0.24, size * 0.3, -size * 0.3, size * 0.17),
        spire(0, size * 0.3, -size, size * 0.26),
        flat(k.ellipse(0, -size * 0.78, size * 0.045, size * 0.075), 'lemon', 'light'),
        flat(k.cloud(size * 0.06, size * 0.28, size * 0.62, size * 0.2, 9, 0.5), lit, 'light'),
      ],
      { opacity: 0.55 },
    );
  };
  return k.picture(SIDE, SIDE, [
    k.gradient(
      k.rect(0, 0, SIDE, SIDE),
      sky.map((paint, index) => ({ at: index / (sky.length - 1), color: k.tone(paint).base })),
      90,
    ),
    Array.from({ length: 22 }, (_, index) => {
      // Runs from 0 for the first bank to exactly 1 for the last of the 22. Banks grow lower,
      // wider and denser on the way: the first has y 190, radius 90 and opacity 0.4, the last 880,
      // 220 and 0.8. Changing the number of banks means changing the divisor too.
      const depth = index / 21;
      return [
        bank((index * 347 + 90) % SIDE, 190 + depth * 690, 90 + depth * 130, 0.4 + depth * 0.4),
        // Among the banks of that height, so that none lies over them.
        index === 3 && [tower(206, 232, 96), tower(700, 300, 66)],
      ];
    }),
  ]);
};

const aboveClouds = {
  bg_morning: overTheClouds({
    sky: [k.mix('sky', 'water', 0.3), 'sky', k.mix('rose', 'cream', 0.5)],
    lit: k.mix('milk', 'rose', 0.24),
    shaded: k.mix('sky', 'lilac', 0.6),
  }),
  bg_evening: overTheClouds({
    sky: ['night', k.mix('violet', 'night', 0.4), k.mix('flame', 'pink', 0.5)],
    lit: k.mix('rose', 'lilac', 0.5),
    shaded: k.mix('violet', 'night', 0.5),
  }),
};

/** Open water over far hills; from above comes what light there is. */
const openWater = (light: k.Paint, middle: k.Paint, below: k.Paint, hills: k.Paint) => {
  // Both sines make whole turns over the width, 3 and 7, so a ridge ends at the height where it
  // began and meets its neighbour without a step. The two lower corners close the shape down to
  // the bottom edge.
  const ridge = (y: number, height: number, seed: number, opacity: number) => {
    const points = Array.from({ length: 31 }, (_, index): k.Point => {
      const angle = (index / 30) * Math.PI * 2;
      return [
        (index / 30) * SIDE,
        y - height * (0.6 + 0.4 * Math.sin(angle * 3 + seed) + 0.24 * Math.sin(angle * 7 + seed * 2)),
      ];
    });
    return flat(k.poly([...points, [SIDE, SIDE], [0, SIDE]]), hills, 'base', opacity);
  };
  // The ridges go from far to near: each next one starts lower and is more opaque, and covers the
  // foot of the one before.
  return k.picture(SIDE, SIDE, [
    k.gradient(
      k.rect(0, 0, SIDE, SIDE),
      [light, middle, below].map((paint, index) => ({ at: index / 2, color: k.tone(paint).base })),
      90,
    ),
    k.glow(300, -40, 520, light, 0.8, 300),
    ridge(520, 120, 1, 0.22),
    ridge(660, 110, 3, 0.3),
    ridge(800, 90, 5, 0.4),
    Array.from({ length: 12 }, (_, index) =>
      around((index * 353) % SIDE, 120, (x) =>
        k.glow(x, 120 + ((index * 197) % 640), 110, index % 2 ? light : below, 0.16, 40),
      ),
    ),
  ]);
};

export const sets: DrawingSet[] = [
  { bundle: 'game_dragonia', frames: { bg: stillSea(dragonia.sea, 'honey') } },
  { bundle: 'game_xmas', frames: { bg: frozenSea(xmas.sea) } },
  { bundle: 'game_halloween', frames: { bg: stillSea(halloween.sea, k.mix('mint', 'teal', 0.3), 'dusk') } },
  { bundle: 'game_rapunzel', frames: aboveClouds },
  {
    bundle: 'game_undersea',
    frames: {
      bg: openWater(
        k.mix('sky', 'mint', 0.3),
        k.mix('water', 'teal', 0.35),
        k.mix('sea', 'teal', 0.3),
        'sea',
      ),
    },
  },
  {
    bundle: 'game_undersea2',
    frames: { bg: openWater(k.mix('night', 'sea', 0.5), 'night', k.mix('night', 'dusk', 0.6), 'dusk') },
  },
];
