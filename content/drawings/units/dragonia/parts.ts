/*
 * Holds the paints and building pieces that the dragon drawings share. Shapes are given as parts
 * of a size and multiplied by `sized`, or by hand for ellipses, so one outline serves large and
 * small uses. The pieces return strings that callers place with the kit's `at`. Order inside them
 * matters: `crack` narrows from a faint band to a bright core (12, 5, 3.1 and 1.2 wide by
 * default), and `fireBowl` draws the far rim, the flame and then the front of the bowl, so the
 * fire stands inside it.
 */
import * as k from '../../kit.ts';

const { at, flat, stroke } = k;

// What the dragons' country builds with: dark rock, copper, banners, and carved heads on everything.

export const basalt = k.mix('slate', 'plum', 0.42);
export const charred = k.mix('ink', 'bark', 0.36);
export const ember = k.mix('flame', 'honey', 0.3);

/** Points given in parts of a size. */
export const sized = (size: number, points: k.Point[]): k.Point[] =>
  points.map(([x, y]) => [x * size, y * size]);

/**
 * All three paints may be left out; `carvedHead` then picks its own. `fin` knows three cases: left
 * out gives a shade of the head's paint, a paint is used as given, and `false` draws no fin.
 */
export interface HeadOptions {
  horn?: k.Paint;
  eye?: k.Paint;
  /** Something behind the jaw: a fin, a collar. */
  fin?: k.Paint | false;
}

/** Carved dragon's head on its neck, looking to the left; (0, 0) is the foot of the neck, `size` the head's length. */
export function carvedHead(size: number, paint: k.Paint, options: HeadOptions = {}): string {
  // Defaults replace only `undefined`, so a `false` fin survives this line and drops the piece
  // below.
  const { horn = 'cream', eye = 'lemon', fin = k.shade(paint, 0.25) } = options;
  const s = (points: k.Point[]) => sized(size, points);
  // Horn and fin come first so that the head covers their roots; eye, brow and tooth follow on
  // top. The snout reaches x = -size, so a head that looks right has to be flipped by the caller.
  // Lines keep a least width: at size 46 the outline would be 2.3 and becomes 2.6, at 76 it is
  // 3.8.
  return k.art(
    at(size * 0.3, -size * 1.18, k.dragonHorn(size * 0.62, horn, 0.5), { rotate: 34 }),
    fin &&
      k.body(
        k.poly(
          s([
            [0.26, -0.96],
            [0.78, -1.02],
            [0.6, -0.8],
            [0.76, -0.58],
            [0.5, -0.54],
            [0.52, -0.3],
            [0.2, -0.46],
          ]),
          size * 0.05,
        ),
        fin,
        { line: Math.max(2.4, size * 0.045) },
      ),
    k.body(
      k.blob(
        s([
          [-0.28, 0.02],
          [-0.3, -0.34],
          [-0.36, -0.58],
          [-0.74, -0.56],
          [-0.98, -0.66],
          [-1, -0.86],
          [-0.82, -0.96],
          [-0.5, -0.98],
          [-0.3, -1.14],
          [-0.02, -1.26],
          [0.3, -1.12],
          [0.4, -0.8],
          [0.34, -0.4],
          [0.42, 0.02],
        ]),
        0.9,
      ),
      paint,
      {
        line: Math.max(2.6, size * 0.05),
        on: [
          stroke(
            k.curve(
              s([
                [-1.02, -0.72],
                [-0.66, -0.72],
                [-0.3, -0.66],
                [-0.14, -0.78],
              ]),
            ),
            paint,
            Math.max(2, size * 0.04),
          ),
          flat(k.ellipse(-0.86 * size, -0.86 * size, size * 0.045, size * 0.035), paint, 'line'),
          [-0.1, -0.28, -0.44].map((y) =>
            stroke(
              k.curve(
                s([
                  [-0.36, y],
                  [-0.16, y - 0.05],
                  [0, y],
                ]),
              ),
              paint,
              Math.max(2, size * 0.04),
              'dark',
            ),
          ),
        ],
      },
    ),
    flat(k.ellipse(-0.24 * size, -0.94 * size, size * 0.1, size * 0.085), eye),
    flat(k.ellipse(-0.25 * size, -0.94 * size, size * 0.035, size * 0.08), 'ink'),
    stroke(
      k.curve(
        s([
          [-0.42, -1.0],
          [-0.26, -1.06],
          [-0.08, -1.0],
        ]),
      ),
      paint,
      Math.max(2.4, size * 0.06),
    ),
    k.body(
      k.poly(
        s([
          [-0.82, -0.74],
          [-0.72, -0.74],
          [-0.78, -0.58],
        ]),
        1,
      ),
      'cream',
      { line: 1.8, depth: 1 },
    ),
  );
}

/** Columns of cooled lava, six-sided, that stand together. */
export const column = (u: number, v: number, r: number, height: number, paint: k.Paint = basalt): string =>
  k.prism(
    Array.from({ length: 6 }, (_, index): k.Point => {
      // Corners run from -150 to 150 degrees in steps of 60, turned into radians. With r = 10 the
      // first lies at (u - 8.66, v - 5) and the second at (u, v - 10), so two corners point
      // straight along v.
      const angle = ((index * 60 - 150) * Math.PI) / 180;
      return [u + Math.cos(angle) * r, v + Math.sin(angle) * r];
    }),
    0,
    height,
    paint,
  );

/** A crack through which it glows. */
export const crack = (points: k.Point[], width = 5, light: k.Paint = ember): string =>
  k.art(
    stroke(k.line(...points), light, width * 2.4, 'base', 0.25),
    stroke(k.line(...points), light, width),
    stroke(k.line(...points), light, width * 0.62, 'base'),
    stroke(k.line(...points), 'lemon', width * 0.24, 'light'),
  );

/** Bowl of iron on three feet, in which a fire burns. */
export const fireBowl = (r = 26, height = 40, light: k.Paint = 'flame', metal: k.Paint = 'iron'): string =>
  k.art(
    [-1, 0, 1].map((side) =>
      k.tube(
        [
          [side * r * 0.4, -height * 0.7],
          [side * r * 0.72, side === 0 ? r * 0.3 : 0],
        ],
        metal,
        r * 0.16,
        2.4,
      ),
    ),
    k.glow(0, -height - r * 0.7, r * 1.7, 'honey', 0.5),
    flat(k.ellipse(0, -height, r, r * k.FLAT), metal, 'line'),
    k.moving('fire', at(0, -height + r * 0.3, k.flame(r * 2.1, light)), [0, -height]),
    k.body(
      k.path(
        `M${-r} ${-height}C${-r * 0.9} ${-height + r * 0.95} ${r * 0.9} ${-height + r * 0.95} ${r} ${-height}C${r * 0.6} ${-height + r * 0.6} ${-r * 0.6} ${-height + r * 0.6} ${-r} ${-height}Z`,
      ),
      metal,
      { line: 3 },
    ),
  );
