import { type Art, art, body, clip, flat, gradient, stroke, times } from './paint.ts';
import { type Paint, tone } from './palette.ts';
import { line, num, type Point, path, poly, type Shape } from './shapes.ts';

/** A cell is a diamond of 174 × 100; ground circles are seen as ellipses of this flatness. */
export const FLAT = 100 / 174;

/** Place on the ground in cells from the foot point: u runs to the lower right, v to the lower left. */
export const iso = (u: number, v: number, z = 0): Point => [(u - v) * 87, (u + v) * 50 - z];

/** A block on the ground: its middle (u, v), its extent along both axes in cells, height and foot in pixels. */
export interface Block {
  u?: number;
  v?: number;
  w: number;
  d: number;
  h: number;
  z?: number;
}

export function corners(block: Block, grow = 0) {
  const { u = 0, v = 0, w, d, h, z = 0 } = block;
  const [u0, u1, v0, v1] = [u - w / 2 - grow, u + w / 2 + grow, v - d / 2 - grow, v + d / 2 + grow];
  const place = (height: number) => ({
    left: iso(u0, v1, height),
    front: iso(u1, v1, height),
    right: iso(u1, v0, height),
    back: iso(u0, v0, height),
  });
  return { foot: place(z), top: place(z + h) };
}

export interface BlockOptions {
  /** Art on the two walls; see `wallArt`. */
  left?: Art;
  right?: Art;
  line?: number;
  round?: number;
  roofless?: boolean;
}

/** A box: top lit, left wall in the base tone, right wall in shade. */
export function box(block: Block, paint: Paint, options: BlockOptions = {}): string {
  const { foot, top } = corners(block);
  const { line: width = 3.5, round = 3 } = options;
  const color = tone(paint);
  const left = poly([top.left, top.front, foot.front, foot.left], round);
  const right = poly([top.front, top.right, foot.right, foot.front], round);
  const lid = poly([top.left, top.back, top.right, top.front], round);
  const whole = poly(
    [top.left, options.roofless ? top.front : top.back, top.right, foot.right, foot.front, foot.left],
    round + 1,
  );
  return art(
    flat(whole, paint),
    gradient(
      left,
      [
        { at: 0, color: color.light },
        { at: 0.5, color: color.base },
        { at: 1, color: color.base },
      ],
      80,
    ),
    options.left && clip(left, wall(block, 'left', options.left)),
    gradient(
      right,
      [
        { at: 0, color: color.base },
        { at: 0.35, color: color.dark },
        { at: 1, color: color.dark },
      ],
      80,
    ),
    options.right && clip(right, flat(right, paint, 'dark', 0), wall(block, 'right', options.right)),
    options.right && flat(right, 'ink', 'base', 0.14),
    !options.roofless && flat(lid, paint, 'light'),
    !options.roofless && stroke(lid, paint, width * 0.7),
    stroke(line(top.front, foot.front), paint, width * 0.7),
    stroke(whole, paint, width),
  );
}

/**
 * Lays frontal art on a wall: x runs along the wall from its middle (100 = one cell), y upwards is negative
 * from the wall's foot.
 */
export function wall(block: Block, side: 'left' | 'right', content: Art): string {
  const { foot } = corners(block);
  const [a, b] = side === 'left' ? [foot.left, foot.front] : [foot.front, foot.right];
  const slope = side === 'left' ? 0.5 : -0.5;
  return `<g transform="matrix(0.87 ${slope} 0 1 ${num((a[0] + b[0]) / 2)} ${num((a[1] + b[1]) / 2)})">${art(content)}</g>`;
}

/** Half of a ground ellipse, drawn into a path: the visible front edge of something round. */
const bulge = (r: number, sweep: 0 | 1, x: number, y: number): string =>
  `A${num(r)} ${num(r * FLAT)} 0 0 ${sweep} ${num(x)} ${num(y)}`;

/** Outline of a round thing that stands on the ground at (0, 0); `top` is its upper radius. */
export function drum(r: number, h: number, top = r): Shape {
  return {
    d: `M${num(-top)} ${num(-h)}L${num(-r)} 0${bulge(r, 0, r, 0)}L${num(top)} ${num(-h)}${bulge(top, 0, -top, -h)}Z`,
    x: -Math.max(r, top),
    y: -h - top * FLAT,
    w: Math.max(r, top) * 2,
    h: h + (r + top) * FLAT,
  };
}

/** Shade across a round body, from the lit left to the dark right. */
export const roundShade = (shape: Shape, paint: Paint): string =>
  gradient(
    shape,
    [
      { at: 0, color: tone(paint).base },
      { at: 0.22, color: tone(paint).light },
      { at: 0.5, color: tone(paint).base },
      { at: 0.85, color: tone(paint).dark },
      { at: 1, color: tone(paint).dark },
    ],
    0,
  );

export interface DrumOptions {
  top?: number;
  on?: Art;
  lid?: Paint | false;
  line?: number;
}

/** A cylinder or a tapering tub on the ground at (0, 0). */
export function cylinder(r: number, h: number, paint: Paint, options: DrumOptions = {}): string {
  const { top = r, on, lid = paint, line: width = 3.5 } = options;
  const shape = drum(r, h, top);
  const cover = path(
    `M${num(-top)} ${num(-h)}C${num(-top)} ${num(-h - top * 0.76)} ${num(top)} ${num(-h - top * 0.76)} ${num(top)} ${num(-h)}C${num(top)} ${num(-h + top * 0.76)} ${num(-top)} ${num(-h + top * 0.76)} ${num(-top)} ${num(-h)}Z`,
  );
  return art(
    roundShade(shape, paint),
    on && clip(shape, on),
    lid && flat(cover, lid, 'light'),
    lid && stroke(cover, paint, width * 0.8),
    stroke(shape, paint, width),
  );
}

/** A cone on the ground at (0, 0), slightly hollow like a storybook roof. */
export function coneShape(r: number, h: number, hollow = 0.12): Shape {
  return {
    d: `M0 ${num(-h)}Q${num(-r * (0.5 - hollow))} ${num(-h * (0.5 - hollow))} ${num(-r)} 0${bulge(r, 0, r, 0)}Q${num(r * (0.5 - hollow))} ${num(-h * (0.5 - hollow))} 0 ${num(-h)}Z`,
    x: -r,
    y: -h,
    w: r * 2,
    h: h + r * FLAT,
  };
}

export const cone = (r: number, h: number, paint: Paint, on?: Art): string => {
  const shape = coneShape(r, h);
  return art(roundShade(shape, paint), on && clip(shape, on), stroke(shape, paint));
};

/** Half a ball (or a taller cap) on the ground at (0, 0). */
export function domeShape(r: number, h = r): Shape {
  return {
    d: `M${num(-r)} 0C${num(-r)} ${num(-h * 1.32)} ${num(r)} ${num(-h * 1.32)} ${num(r)} 0${bulge(r, 1, -r, 0)}Z`,
    x: -r,
    y: -h,
    w: r * 2,
    h: h + r * FLAT,
  };
}

export const dome = (r: number, h: number, paint: Paint, on?: Art): string =>
  body(domeShape(r, h), paint, { on });

/** Rings around a round body, `rows` of them between foot and height. */
export const hoops = (r: number, heights: number[], paint: Paint, width = 7): string =>
  art(
    heights.map((height) => {
      const way: Shape = {
        d: `M${num(-r)} ${num(-height)}${bulge(r, 0, r, -height)}`,
        x: -r,
        y: -height,
        w: 2 * r,
        h: r,
      };
      return art(
        stroke(way, paint, width + 4),
        stroke(way, paint, width, 'base'),
        stroke(way, paint, width * 0.3, 'light'),
      );
    }),
  );

/** Rows of tiles on a slope between an eave (left to right) and a ridge (left to right). */
export function slope(
  eave: [Point, Point],
  ridge: [Point, Point],
  paint: Paint,
  options: { rows?: number; tiles?: number; shaded?: boolean; round?: number } = {},
): string {
  const { rows = 5, tiles = 7, shaded = false, round = 4 } = options;
  const color = tone(paint);
  const shape = poly([eave[0], eave[1], ridge[1], ridge[0]], round);
  const mix = (a: Point, b: Point, part: number): Point => [
    a[0] + (b[0] - a[0]) * part,
    a[1] + (b[1] - a[1]) * part,
  ];
  const row = (index: number): string => {
    const part = (index + 0.05) / rows;
    const [a, b] = [mix(eave[0], ridge[0], part), mix(eave[1], ridge[1], part)];
    const up = (ridge[0][1] - eave[0][1]) / rows;
    let d = '';
    for (let tile = -1; tile <= tiles; tile++) {
      const from = (tile + (index % 2) / 2) / tiles;
      const [p, q] = [mix(a, b, from), mix(a, b, from + 1 / tiles)];
      d += `${d ? 'L' : 'M'}${num(p[0])} ${num(p[1] + up * 0.35)}Q${num((p[0] + q[0]) / 2)} ${num((p[1] + q[1]) / 2 - up * 0.42)} ${num(q[0])} ${num(q[1] + up * 0.35)}`;
    }
    const scallops: Shape = { d, x: 0, y: 0, w: 1, h: 1 };
    return art(
      `<g transform="translate(0 3)">${stroke(scallops, paint, 4, shaded ? 'line' : 'dark', shaded ? 0.35 : 0.8)}</g>`,
      stroke(scallops, paint, 1.6, shaded ? 'base' : 'light', 0.7),
    );
  };
  return art(
    gradient(
      shape,
      shaded
        ? [
            { at: 0, color: color.base },
            { at: 0.4, color: color.dark },
            { at: 1, color: color.dark },
          ]
        : [
            { at: 0, color: color.light },
            { at: 0.5, color: color.base },
            { at: 1, color: color.base },
          ],
      80,
    ),
    clip(
      shape,
      times(rows, (index) => row(rows - 1 - index)),
    ),
    stroke(shape, paint),
  );
}

export interface RoofOptions {
  /** 'pyramid' has a point; 'u' and 'v' are gables with the ridge along that axis. */
  ridge?: 'pyramid' | 'u' | 'v';
  over?: number;
  rows?: number;
  /** Wall colour of the gable triangle. */
  gable?: Paint;
  gableArt?: Art;
}

/** A roof over a block, `rise` pixels high. */
export function roof(block: Block, rise: number, paint: Paint, options: RoofOptions = {}): string {
  const { ridge = 'pyramid', over = 0.08, rows = 5, gable = 'parchment', gableArt } = options;
  const { u = 0, v = 0, w, d, h, z = 0 } = block;
  const eaves = corners({ ...block, h: h - 6 }, over).top;
  const walls = corners(block).top;
  const high = z + h + rise;
  if (ridge === 'pyramid') {
    const peak = iso(u, v, high);
    return art(
      slope([eaves.left, eaves.front], [peak, peak], paint, { rows }),
      slope([eaves.front, eaves.right], [peak, peak], paint, { rows, shaded: true }),
    );
  }
  if (ridge === 'u') {
    const [near, far] = [iso(u + w / 2 + over, v, high), iso(u - w / 2 - over, v, high)];
    const point = iso(u + w / 2, v, high - 4);
    return art(
      flat(poly([walls.front, walls.right, point]), gable, 'dark'),
      stroke(poly([walls.front, walls.right, point]), gable, 2.5),
      gableArt &&
        `<g transform="matrix(0.87 -0.5 0 1 ${num((walls.front[0] + walls.right[0]) / 2)} ${num((walls.front[1] + walls.right[1]) / 2)})">${art(gableArt)}</g>`,
      edge([near, iso(u + w / 2 + over, v - d / 2 - over * 0.5, z + h - 3)], paint, true),
      slope([eaves.left, eaves.front], [far, near], paint, { rows }),
      edge([near, eaves.front], paint),
    );
  }
  const [near, far] = [iso(u, v + d / 2 + over, high), iso(u, v - d / 2 - over, high)];
  const point = iso(u, v + d / 2, high - 4);
  return art(
    flat(poly([walls.left, walls.front, point]), gable, 'base'),
    stroke(poly([walls.left, walls.front, point]), gable, 2.5),
    gableArt &&
      `<g transform="matrix(0.87 0.5 0 1 ${num((walls.left[0] + walls.front[0]) / 2)} ${num((walls.left[1] + walls.front[1]) / 2)})">${art(gableArt)}</g>`,
    edge([near, iso(u - w / 2 - over * 0.5, v + d / 2 + over, z + h - 3)], paint),
    slope([eaves.front, eaves.right], [near, far], paint, { rows, shaded: true }),
    edge([near, eaves.front], paint),
  );
}

/** The thick rim of a roof at its gable end. */
function edge(points: [Point, Point], paint: Paint, shaded = false): string {
  return art(
    stroke(line(...points), paint, 12),
    stroke(line(...points), paint, 6, shaded ? 'dark' : 'light'),
  );
}
