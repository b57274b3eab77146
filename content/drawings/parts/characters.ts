import { type Art, art, at, body, flat, glow, stroke, tube } from '../paint.ts';
import { type Paint, shade } from '../palette.ts';
import { blob, circle, curve, ellipse, type Point, path } from '../shapes.ts';

/** A part of a character that can move by itself. Rigs take it as it is. */
export interface Limb {
  /** The part that carries this one along. */
  on?: string;
  /** Its joint, from the character's foot point; the art counts from there. */
  at?: Point;
  /** One picture, or several by name, of which the first is shown at rest. */
  art?: Art | Record<string, Art>;
}
/** A character's parts from back to front. */
export type Limbs = Record<string, Limb>;

/** The character at rest, in one piece. */
export const posed = (limbs: Limbs): string =>
  art(
    Object.values(limbs).map(({ at: [x, y] = [0, 0], art: own }) =>
      at(x, y, typeof own === 'object' && !Array.isArray(own) ? Object.values(own)[0] : own),
    ),
  );

/** What follows is drawn on a head of radius `r` whose centre is (0, 0). */
const on = (r: number, points: Point[]): Point[] => points.map(([x, y]) => [(x * r) / 84, (y * r) / 84]);
const both = (make: (side: 1 | -1) => Art): Art[] => [make(-1), make(1)];

/** Bare head with full cheeks. */
export const skull = (
  r: number,
  skin: Paint = 'skin',
  cheeks: Paint | false = 'coral',
  ears = true,
): string =>
  art(
    ears &&
      both((side) => [
        body(ellipse(side * r * 0.98, r * 0.08, r * 0.2, r * 0.24), skin, { line: 3 }),
        flat(ellipse(side * r * 0.98, r * 0.09, r * 0.09, r * 0.12), skin, 'dark', 0.7),
      ]),
    body(
      blob(
        on(r, [
          [0, -84],
          [62, -60],
          [84, -6],
          [74, 44],
          [36, 74],
          [0, 82],
          [-36, 74],
          [-74, 44],
          [-84, -6],
          [-62, -60],
        ]),
      ),
      skin,
      {
        depth: r * 0.11,
        on: cheeks && both((side) => glow(side * r * 0.62, r * 0.36, r * 0.32, cheeks, 0.75, r * 0.24)),
      },
    ),
  );

export interface EyeOptions {
  /** Distance from the middle, in parts of the head's radius. */
  wide?: number;
  size?: number;
  lashes?: boolean;
}

/** Bright eyes, open and closed. */
export const eyes = (
  r: number,
  iris: Paint = 'umber',
  { wide = 0.38, size = 1, lashes = false }: EyeOptions = {},
): { open: string; closed: string } => {
  const e = r * size;
  const lash = (side: number, y: number) =>
    lashes &&
    stroke(
      curve([
        [side * e * 0.08, y],
        [side * e * 0.2, y - e * 0.02],
        [side * e * 0.29, y - e * 0.1],
      ]),
      'ink',
      e * 0.07,
    );
  return {
    open: art(
      both((side) =>
        at(side * r * wide, 0, [
          flat(ellipse(0, 0, e * 0.175, e * 0.24), 'ink', 'line'),
          flat(ellipse(0, e * 0.06, e * 0.13, e * 0.155), iris),
          flat(ellipse(0, e * 0.02, e * 0.08, e * 0.115), 'ink', 'line'),
          flat(circle(-e * 0.055, -e * 0.09, e * 0.068), 'milk', 'shine'),
          flat(circle(e * 0.065, e * 0.1, e * 0.032), 'milk', 'shine', 0.8),
          lash(side, -e * 0.2),
        ]),
      ),
    ),
    closed: art(
      both((side) =>
        at(side * r * wide, e * 0.05, [
          stroke(
            curve([
              [-e * 0.17, -e * 0.03],
              [0, e * 0.06],
              [e * 0.17, -e * 0.03],
            ]),
            'ink',
            Math.max(2.4, e * 0.075),
          ),
          lash(side, 0),
        ]),
      ),
    ),
  };
};

/** Smile, closed or showing the tongue; (0, 0) is the middle between its corners. */
export const smile = (width = 24, open = false): string =>
  open
    ? body(
        path(
          `M${-width / 2} 0C${-width * 0.2} ${width * 0.12} ${width * 0.2} ${width * 0.12} ${width / 2} 0C${width * 0.46} ${width * 0.66} ${-width * 0.46} ${width * 0.66} ${-width / 2} 0Z`,
        ),
        'berry',
        {
          line: 2.6,
          depth: 1,
          on: [
            flat(circle(0, 0, width), 'berry', 'line', 0.5),
            flat(ellipse(0, width * 0.48, width * 0.27, width * 0.18), 'coral'),
          ],
        },
      )
    : stroke(
        curve([
          [-width / 2, -width * 0.08],
          [-width * 0.2, width * 0.14],
          [width * 0.2, width * 0.14],
          [width / 2, -width * 0.08],
        ]),
        'ink',
        Math.max(2.4, width * 0.12),
      );

/** Round nose; (0, 0) is its middle. */
export const nose = (r: number, skin: Paint = 'skin'): string =>
  art(
    flat(ellipse(r * 0.08, r * 0.16, r * 1.06, r * 0.84), skin, 'dark', 0.9),
    flat(ellipse(-r * 0.06, -r * 0.06, r * 0.98, r * 0.76), skin),
    flat(ellipse(-r * 0.36, -r * 0.34, r * 0.36, r * 0.22), skin, 'shine', 0.85),
  );

/** Eyebrows; `stern` above 0 draws them together, below 0 lifts them in the middle. */
export const brows = (r: number, paint: Paint, stern = 0, wide = 0.38): string =>
  art(
    both((side) =>
      stroke(
        curve([
          [side * r * (wide - 0.17), -r * (0.4 - stern * 0.12)],
          [side * r * wide, -r * 0.48],
          [side * r * (wide + 0.18), -r * (0.4 + stern * 0.06)],
        ]),
        paint,
        Math.max(3, r * 0.1),
      ),
    ),
  );

/** Arm along a way from the shoulder to the hand. */
export const arm = (
  way: Point[],
  sleeve: Paint,
  skin: Paint = 'skin',
  options: { width?: number; cuff?: Paint; fist?: number } = {},
): string => {
  const { width = 15, cuff, fist = width * 0.62 } = options;
  const [x, y] = way.at(-1)!;
  const [px, py] = way.at(-2)!;
  const reach = Math.hypot(x - px, y - py) || 1;
  const [dx, dy] = [(x - px) / reach, (y - py) / reach];
  return art(
    tube(way, sleeve, width),
    cuff &&
      at(x - dx * 1.5, y - dy * 1.5, body(ellipse(0, 0, width * 0.66, width * 0.3), cuff, { line: 2.6 }), {
        rotate: (Math.atan2(dy, dx) * 180) / Math.PI + 90,
      }),
    body(circle(x + dx * fist * 0.8, y + dy * fist * 0.8, fist), skin, { line: 2.8 }),
  );
};

/** Skirt, tunic or robe that hangs from the shoulders at height `top` down to `hem`. */
export const gown = ([top, neck]: Point, [hem, wide]: Point, paint: Paint, on?: Art): string =>
  body(
    path(
      `M${-neck} ${top}C${-neck * 0.4} ${top - 4} ${neck * 0.4} ${top - 4} ${neck} ${top}C${neck + (wide - neck) * 0.5} ${top * 0.86 + hem * 0.14} ${wide * 0.9} ${top * 0.4 + hem * 0.6} ${wide} ${hem}C${wide * 0.5} ${hem + wide * 0.16} ${-wide * 0.5} ${hem + wide * 0.16} ${-wide} ${hem}C${-wide * 0.9} ${top * 0.4 + hem * 0.6} ${-neck - (wide - neck) * 0.5} ${top * 0.86 + hem * 0.14} ${-neck} ${top}Z`,
    ),
    paint,
    { on, depth: 8 },
  );

/** Two feet beside each other, a little apart, their soles on the ground at (0, 0). */
export const feet = (
  apart: number,
  size: number,
  paint: Paint = 'timber',
  sole: Paint = shade(paint, -0.3),
) =>
  art(
    both((side) =>
      at(side * apart, 0, [
        body(
          path(
            `M${-size} 0C${-size * 1.1} ${-size * 0.9} ${-size * 0.7} ${-size * 1.2} 0 ${-size * 1.2}C${size * 0.7} ${-size * 1.2} ${size * 1.1} ${-size * 0.9} ${size} 0C${size * 0.5} ${size * 0.22} ${-size * 0.5} ${size * 0.22} ${-size} 0Z`,
          ),
          paint,
          { line: 3, on: flat(ellipse(0, size * 0.22, size * 1.3, size * 0.34), sole) },
        ),
      ]),
    ),
  );

/** Plait hanging from (0, 0), tied at its end. */
export const plait = (length: number, paint: Paint, band: Paint = 'gold', lean = 0): string => {
  const count = Math.max(2, Math.round(length / 15));
  const step = length / (count + 1.4);
  const x = (part: number) => lean * part * part;
  return art(
    Array.from({ length: count }, (_, index) =>
      body(
        ellipse(x((index + 0.5) / count), step * (index + 0.5), step * 0.86 - index * 0.5, step * 0.74),
        paint,
        {
          line: 2.8,
        },
      ),
    ),
    at(x(1.1), step * (count + 0.8), body(circle(0, 0, step * 0.7), paint, { line: 2.8 })),
    at(x(1), step * (count + 0.1), body(ellipse(0, 0, step * 0.6, step * 0.32), band, { line: 2.4 })),
  );
};

/** The dwarves' soft cap with its woollen brim, for a head of radius `r`. */
export const dwarfCap = (r: number, paint: Paint = 'pine'): string => {
  const s = r / 84;
  return art(
    body(
      blob(
        on(r, [
          [-84, -44],
          [-60, -104],
          [-10, -142],
          [58, -150],
          [104, -112],
          [90, -106],
          [76, -92],
          [84, -44],
          [0, -62],
        ]),
        0.8,
      ),
      paint,
      { on: flat(ellipse(30 * s, -120 * s, 50 * s, 26 * s), paint, 'light', 0.35) },
    ),
    body(
      blob(
        on(r, [
          [-92, -50],
          [-50, -70],
          [0, -76],
          [50, -70],
          [92, -50],
          [90, -28],
          [50, -46],
          [0, -52],
          [-50, -46],
          [-90, -28],
        ]),
        0.9,
      ),
      'cream',
    ),
    body(circle(104 * s, -104 * s, 15 * s), 'gold', { gloss: true }),
  );
};

/** Tail, tentacle or lock of hair: thick at the first point of its way, thin at the last. */
export const taper = (way: Point[], from: number, to: number, paint: Paint, surface?: Art): string => {
  const sides = way.map(([x, y], index): [Point, Point] => {
    const [ax, ay] = way[Math.max(0, index - 1)]!;
    const [bx, by] = way[Math.min(way.length - 1, index + 1)]!;
    const reach = Math.hypot(bx - ax, by - ay) || 1;
    const half = (from + ((to - from) * index) / (way.length - 1)) / 2 / reach;
    return [
      [x - (by - ay) * half, y + (bx - ax) * half],
      [x + (by - ay) * half, y - (bx - ax) * half],
    ];
  });
  const outline = [...sides.map(([left]) => left), ...sides.map(([, right]) => right).reverse()];
  return body(blob(outline, 0.95), paint, { on: surface, depth: Math.max(2, from * 0.16) });
};
