import * as k from '../../kit.ts';

const { at, body, flat, path, stroke, tube } = k;

// What is warm in the snow: lacquered wood, wool, gingerbread, brass, and a fire somewhere behind it.

export const lacquer = k.mix('red', 'coral', 0.2);
export const pineWood = k.mix('clay', 'honey', 0.3);
export const ginger = k.mix('copper', 'umber', 0.42);
export const wool = k.mix('red', 'flame', 0.25);
export const mustard = k.mix('honey', 'gold', 0.3);
export const spruce = k.mix('pine', 'leaf', 0.25);
/** Ice in the last light of the sun, and ice with a lamp behind it. */
export const roseIce = k.mix('rose', 'pink', 0.35);
export const amberIce = k.mix('cream', 'honey', 0.17);

/** The left one and the right one. */
export const pair = (make: (side: 1 | -1) => k.Art): k.Art[] => [make(-1), make(1)];

/** Fir twig from (0, 0) upwards. */
export const sprig = (size: number, paint: k.Paint = spruce): string =>
  k.art(
    [0.1, 0.34, 0.58].map((part) =>
      pair((side) =>
        at(0, -size * part, body(k.petal(size * 0.46, size * 0.14, 0.8), paint, { line: 2.2, depth: 1 }), {
          rotate: side * 48,
        }),
      ),
    ),
    at(0, -size * 0.56, body(k.petal(size * 0.46, size * 0.15, 0.8), paint, { line: 2.2, depth: 1 })),
  );

/** Two leaves with berries between them; (0, 0) is their middle. */
export const holly = (size: number): string =>
  k.art(
    pair((side) =>
      at(
        0,
        0,
        body(
          path(
            `M0 0Q${size * 0.1} ${-size * 0.3} ${size * 0.3} ${-size * 0.26}Q${size * 0.4} ${-size * 0.4} ${size * 0.6} ${-size * 0.3}Q${size * 0.74} ${-size * 0.34} ${size} ${-size * 0.14}Q${size * 0.8} ${size * 0.02} ${size * 0.66} 0Q${size * 0.5} ${size * 0.14} ${size * 0.34} ${size * 0.04}Q${size * 0.14} ${size * 0.12} 0 0Z`,
          ),
          spruce,
          { line: 2.6 },
        ),
        { flip: side < 0, rotate: side * -6 },
      ),
    ),
    [
      [-0.14, -0.04],
      [0.14, -0.06],
      [0, -0.24],
    ].map(([x, y]) =>
      body(k.circle(x! * size, y! * size, size * 0.17), 'red', { line: 2.2, gloss: size > 34 }),
    ),
  );

/** Round bell with a slit; (0, 0) is its middle. */
export const jingle = (r: number, paint: k.Paint = 'gold'): string =>
  k.art(
    stroke(k.circle(0, -r * 1.1, r * 0.26), paint, r * 0.24),
    stroke(k.circle(0, -r * 1.1, r * 0.26), paint, r * 0.12, 'base'),
    body(k.circle(0, 0, r), paint, { gloss: r > 9, line: r < 12 ? 2.4 : 3.4 }),
    stroke(path(`M${-r} ${r * 0.02}Q0 ${r * 0.4} ${r} ${r * 0.02}`), paint, Math.max(2, r * 0.12)),
    flat(k.circle(0, r * 0.5, r * 0.17), 'ink', 'line'),
    stroke(k.line([0, r * 0.5], [0, r * 0.92]), 'ink', r * 0.12),
  );

/** Line of sugar icing on something baked. */
export const icing = (way: string, width = 4.4, paint: k.Paint = 'milk'): string =>
  k.art(stroke(path(way), ginger, width * 1.5, 'dark', 0.5), stroke(path(way), paint, width, 'light'));

/** Mitten with its fingers up; (0, 0) is the middle of its cuff. */
export const mitten = (size: number, paint: k.Paint = wool, cuff: k.Paint = 'cream', on?: k.Art): string =>
  at(
    0,
    0,
    [
      body(
        path(
          'M-24 0C-28 -26 -30 -52 -22 -70C-12 -86 12 -84 18 -66C22 -54 20 -42 22 -34C32 -46 46 -48 48 -38C48 -26 34 -12 24 0Z',
        ),
        paint,
        { on },
      ),
      body(k.rect(-30, -10, 58, 24, 10), cuff, {
        on: [-18, -6, 6, 18].map((x) => stroke(k.line([x, -14], [x, 18]), cuff, 3, 'dark')),
      }),
    ],
    { scale: size / 84 },
  );

/** Pointed cap with a soft brim and a bobble, for a head of radius `r` whose centre is (0, 0). */
export const bobbleCap = (r: number, paint: k.Paint = lacquer, trim: k.Paint = 'cream'): string =>
  at(
    0,
    -r * 0.42,
    [
      body(
        path(
          `M${-r * 0.96} 0C${-r * 0.9} ${-r * 0.9} ${-r * 0.2} ${-r * 1.3} ${r * 0.5} ${-r * 1.16}C${r * 1.1} ${-r * 1.06} ${r * 1.4} ${-r * 0.56} ${r * 1.44} ${-r * 0.1}C${r * 1.16} ${-r * 0.42} ${r * 1.04} ${-r * 0.46} ${r * 0.96} 0Z`,
        ),
        paint,
      ),
      k.furTrim(
        [
          [-r * 0.94, r * 0.02],
          [0, -r * 0.12],
          [r * 0.94, r * 0.02],
        ],
        r * 0.38,
        trim,
      ),
      k.fur(r * 0.26, r * 0.26, trim),
    ].map((art, index) => (index === 2 ? at(r * 1.42, r * 0.06, art) : art)),
  );

/** Snow that lies on something: a soft cap, its middle at (0, 0). */
export const snowed = (width: number, height = width * 0.22): string =>
  body(
    path(
      `M${-width / 2} 0C${-width * 0.5} ${-height * 1.3} ${width * 0.5} ${-height * 1.3} ${width / 2} 0C${width * 0.42} ${height * 0.5} ${width * 0.3} ${-height * 0.06} ${width * 0.18} ${height * 0.3}C${width * 0.06} ${height * 0.6} ${-width * 0.04} 0 ${-width * 0.16} ${height * 0.22}C${-width * 0.3} ${height * 0.6} ${-width * 0.42} ${height * 0.2} ${-width / 2} 0Z`,
    ),
    k.snow,
    { line: 2.8, depth: 2 },
  );

/** Wooden post with a rope or rail on it. */
export const post = (height: number, width = 10, paint: k.Paint = pineWood): string =>
  tube(k.line([0, 0], [0, -height]), paint, width);
