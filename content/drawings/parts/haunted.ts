/*
 * Draws a crooked house, a lit window, gravestones and an iron fence as SVG strings. The house
 * takes its corners from an isometric block, bends the upper ones, and maps flat art onto its two
 * visible walls with a matrix. The other shapes stand at or around (0, 0), or run between two
 * given points. Crookedness comes from fixed uneven numbers and not from chance, so the same
 * arguments give the same drawing.
 */
import { type Block, corners } from '../iso.ts';
import { type Art, art, at, body, clip, flat, glow, stroke, times } from '../paint.ts';
import { type Paint, shade } from '../palette.ts';
import { blob, circle, curve, ellipse, line, num, type Point, path, poly } from '../shapes.ts';
import { moving } from './motion.ts';

export interface CrookedOptions {
  walls?: Paint;
  roof?: Paint;
  /** How far it leans to the side, in pixels; it grows wider upwards all the same. */
  lean?: number;
  /**
   * Height of the roof's tip above the middle of the wall tops, in pixels; 1.1 times the block's
   * height when left out.
   */
  rise?: number;
  /** Art on the walls: x from the middle (100 is one cell), y up from the foot. */
  left?: Art;
  /**
   * This wall is painted in a darker shade than the left one.
   */
  right?: Art;
}

/** A house that nobody measured: wider above than below, leaning, with a roof whose tip has bent. */
export function crookedHouse(block: Block, options: CrookedOptions = {}): string {
  const { walls = 'plum', roof = 'night', lean = 12, rise = block.h * 1.1, left, right } = options;
  const { foot } = corners(block);
  // The walls end at corners from a second call, made with 16 percent of the shorter side, while
  // their feet keep to the plain block. A block of 2 by 3 passes 0.32.
  const { top } = corners(block, Math.min(block.w, block.d) * 0.16);
  // Only upper corners go through here, so the house leans while its foot stays in place.
  const shifted = ([x, y]: Point, lift = 0): Point => [x + lean, y + lift];
  // The different lifts keep the wall tops from being level: the left corner goes up by 3, the
  // front one down by 2 and the right one down by 5. The back corner serves only to place the
  // roof's tip.
  const [l, f, r, b] = [
    shifted(top.left, -3),
    shifted(top.front, 2),
    shifted(top.right, 5),
    shifted(top.back),
  ];
  // Takes the two upper corners and the lower ones beneath them. The length is the block's side in
  // cells, which gives the art its scale.
  const side = (a: Point, c: Point, lowA: Point, lowC: Point, length: number, on: Art, isDark: boolean) => {
    const shape = poly([a, c, lowC, lowA], 2);
    const paint = isDark ? shade(walls, -0.2) : walls;
    const middle: Point = [(lowA[0] + lowC[0]) / 2, (lowA[1] + lowC[1]) / 2];
    const up: Point = [(a[0] + c[0]) / 2 - middle[0], (a[1] + c[1]) / 2 - middle[1]];
    const wide = length * 100;
    // Columns of an SVG matrix that lays flat art on the slanting wall. The first pair moves 100
    // units along the foot by one cell: on a wall of length 2, x = 100 starts from the middle and
    // ends at lowC. The second pair takes y = -block.h to the middle of the upper edge, so upright
    // art follows the lean.
    const matrix = [
      (lowC[0] - lowA[0]) / wide,
      (lowC[1] - lowA[1]) / wide,
      -up[0] / block.h,
      -up[1] / block.h,
    ];
    // The seams climb by an extra 0.05 of the wall's height at one end, so they are not parallel
    // to the foot. Art is clipped to the wall's outline, and without art the group is left out.
    return art(
      body(shape, paint, {
        depth: 4,
        on: [0.26, 0.52, 0.78].map((part) =>
          stroke(
            line(
              [lowA[0] + (a[0] - lowA[0]) * part, lowA[1] + (a[1] - lowA[1]) * part],
              [lowC[0] + (c[0] - lowC[0]) * part, lowC[1] + (c[1] - lowC[1]) * (part + 0.05)],
            ),
            paint,
            2.4,
            'line',
            0.45,
          ),
        ),
      }),
      on &&
        clip(
          shape,
          `<g transform="matrix(${matrix.map((value) => value.toFixed(3)).join(' ')} ${num(middle[0])} ${num(middle[1])})">${art(on)}</g>`,
        ),
    );
  };
  // The wall tops have already moved by lean, and the tip goes 1.6 times that further. With a lean
  // of 12 it ends 31.2 to the right of where an upright house would have it.
  const tip: Point = [(l[0] + r[0]) / 2 + lean * 1.6, (b[1] + f[1]) / 2 - rise];
  // The bent end: with a rise of 100 it lies 20 to the right of the tip and 10 below it.
  const hook: Point = [tip[0] + rise * 0.2, tip[1] + rise * 0.1];
  const out = (point: Point, x: number, y: number): Point => [point[0] + x, point[1] + y];
  // The eaves stand out past the walls and hang lower, so the roof covers the upper edges of the
  // walls.
  const [el, ef, er] = [out(l, -11, 6), out(f, 0, 12), out(r, 12, 8)];
  // Gives the control point of a quadratic curve as text: a part of the way towards the tip, then
  // moved sideways. From (0, 100) to a tip at (40, 0), half the way and 16 inwards give "36 50".
  const bend = (from: Point, part: number, inwards: number): string =>
    `${num(from[0] + (tip[0] - from[0]) * part + inwards)} ${num(from[1] + (tip[1] - from[1]) * part)}`;
  const near = path(
    `M${num(el[0])} ${num(el[1])}Q${bend(el, 0.5, 16)} ${num(tip[0])} ${num(tip[1])}L${num(hook[0])} ${num(hook[1])}Q${bend(ef, 0.6, 3)} ${num(ef[0])} ${num(ef[1])}Q${num((el[0] + ef[0]) / 2)} ${num((el[1] + ef[1]) / 2 + 7)} ${num(el[0])} ${num(el[1])}Z`,
  );
  // The edge between the front eave and the hook uses the same control point as in near. Change it
  // in both paths, or the two slopes no longer meet.
  const far = path(
    `M${num(ef[0])} ${num(ef[1])}Q${bend(ef, 0.6, 3)} ${num(hook[0])} ${num(hook[1])}Q${bend(er, 0.55, -12)} ${num(er[0])} ${num(er[1])}Q${num((er[0] + ef[0]) / 2)} ${num((er[1] + ef[1]) / 2 + 6)} ${num(ef[0])} ${num(ef[1])}Z`,
  );
  // Each row runs between the two eave corners after both have moved the same part towards the
  // tip, so rows get shorter higher up. The middle point is lowered by 7 to let the row sag.
  const tiles = (a: Point, c: Point) =>
    [0.2, 0.4, 0.6, 0.78].map((part) => {
      const to = (point: Point, y = 0): Point => [
        point[0] + (tip[0] - point[0]) * part,
        point[1] + (tip[1] - point[1]) * part + y,
      ];
      return stroke(
        curve([to(a), [(to(a)[0] + to(c)[0]) / 2, (to(a)[1] + to(c)[1]) / 2 + 7], to(c)]),
        roof,
        3,
        'dark',
      );
    });
  // Walls come first and the near slope after the far one, so each covers the edges behind it. The
  // gold ball goes last because it hides the point where the slopes meet.
  return art(
    side(l, f, foot.left, foot.front, block.w, left, false),
    side(f, r, foot.front, foot.right, block.d, right, true),
    body(far, shade(roof, -0.22), { on: tiles(ef, er) }),
    body(near, roof, { on: tiles(el, ef) }),
    body(circle(hook[0], hook[1] + 1, 4.5), 'gold', { line: 2.4 }),
  );
}

/** Window with light behind it and a cross of bars, a little askew; (0, 0) is its middle. */
export const litWindow = (width = 20, height = 26, light: Paint = 'flame', frame: Paint = 'ink'): string => {
  const [w, h] = [width / 2, height / 2];
  // Opposite corners differ on purpose: at 20 by 26 the left foot is at (-10, 13) and the right
  // one at (9.4, 13.78).
  const shape = path(
    `M${-w} ${h}L${-w * 1.06} ${-h * 0.3}Q${-w * 0.7} ${-h} 0 ${-h * 1.1}Q${w * 0.8} ${-h} ${w} ${-h * 0.2}L${w * 0.94} ${h * 1.06}Z`,
  );
  // Only the outer glow is wrapped by moving; pane, bars and frame stay outside it. The inner
  // light is clipped to the pane, and the frame follows to cover the cut edge.
  return art(
    moving('light', glow(0, 0, width * 0.95, light, 0.55)),
    flat(shape, light),
    clip(shape, glow(0, h * 0.5, width * 0.7, 'lemon', 1)),
    stroke(path(`M0 ${-h * 1.1}L${w * 0.06} ${h}M${-w} ${h * 0.06}L${w} ${-h * 0.06}`), frame, 2.4),
    stroke(shape, frame, 3.4),
  );
};

/**
 * Each name is a key of shapes in grave, so a new form needs an outline there.
 */
export type GraveForm = 'round' | 'pointed' | 'cross';

/** Gravestone on the ground at (0, 0), a little crooked, with its mound. */
export function grave(
  height = 64,
  paint: Paint = 'slate',
  {
    form = 'round',
    lean = -4,
    moss = 'moss',
    mound = true,
    on,
  }: { form?: GraveForm; lean?: number; moss?: Paint | false; mound?: boolean; on?: Art } = {},
): string {
  const w = height * 0.36;
  const arm = height * 0.13;
  // The outlines share the foot at y = 4 and about the same height. The round one has control
  // points at 1.12 of the height because a cubic curve stays short of them; its top comes to
  // 0.995.
  const shapes = {
    round: path(
      `M${-w} 4L${-w} ${-height * 0.62}C${-w} ${-height * 1.12} ${w} ${-height * 1.12} ${w} ${-height * 0.62}L${w} 4Z`,
    ),
    pointed: poly(
      [
        [-w, 4],
        [-w * 0.92, -height * 0.66],
        [0, -height],
        [w * 0.92, -height * 0.66],
        [w, 4],
      ],
      4,
    ),
    cross: poly(
      [
        [-arm, 4],
        [-arm, -height * 0.5],
        [-w, -height * 0.5],
        [-w, -height * 0.76],
        [-arm, -height * 0.76],
        [-arm, -height],
        [arm, -height],
        [arm, -height * 0.76],
        [w, -height * 0.76],
        [w, -height * 0.5],
        [arm, -height * 0.5],
        [arm, 4],
      ],
      4,
    ),
  };
  const shape = shapes[form];
  const thick = Math.max(6, height * 0.13);
  // The mound is outside the turned group, so it stays level while the stone, its darker copy
  // behind and the extra art lean together. The copy is moved right and up by parts of thick,
  // which gives the stone its side.
  return art(
    mound && body(ellipse(w * 0.2, height * 0.1, w * 1.7, w * 0.72), 'earth', { depth: 4 }),
    at(
      0,
      0,
      [
        at(thick * 0.8, -thick * 0.4, body(shape, shade(paint, -0.22), { depth: 3 })),
        body(shape, paint, {
          on: [
            form !== 'cross' &&
              [0.5, 0.34].map((up) =>
                stroke(
                  line([-w * 0.36, -height * up], [w * 0.36, -height * up]),
                  paint,
                  Math.max(2.4, height * 0.05),
                  'line',
                  0.6,
                ),
              ),
            stroke(
              line([w * 0.5, -height], [w * 0.3, -height * 0.8], [w * 0.56, -height * 0.66]),
              paint,
              2.6,
              'line',
              0.7,
            ),
            moss &&
              flat(
                blob([
                  [-w * 1.2, 8],
                  [-w, -height * 0.24],
                  [-w * 0.4, -height * 0.08],
                  [0, -height * 0.16],
                  [w * 0.5, -height * 0.04],
                  [w * 0.4, 10],
                ]),
                moss,
                'base',
                0.9,
              ),
          ],
        }),
        on,
      ],
      { rotate: lean },
    ),
  );
}

/** Fence of iron spears from one point to another. */
export const ironFence = (from: Point, to: Point, height = 44, paint: Paint = 'ink', gap = 13): string => {
  // Counts the gaps, so one more spear is drawn and both ends get one: 130 pixels with a gap of 13
  // make 10 gaps and 11 spears.
  const count = Math.max(2, Math.round(Math.hypot(to[0] - from[0], to[1] - from[1]) / gap));
  // A wide stroke and then a narrower light one on top read as a bar with an outline.
  const rail = (lift: number) =>
    [7, 3.6].map((width, index) =>
      stroke(line([from[0], from[1] - lift], [to[0], to[1] - lift]), paint, width, index ? 'light' : 'line'),
    );
  return art(
    rail(height * 0.24),
    rail(height * 0.72),
    times(count + 1, (index) => {
      const [x, y] = [
        from[0] + ((to[0] - from[0]) * index) / count,
        from[1] + ((to[1] - from[1]) * index) / count,
      ];
      // The second spear and every third one after it tilt by 5 degrees; the rails stay straight.
      return at(
        x,
        y,
        [
          stroke(line([0, 0], [0, -height * 0.86]), paint, 6.4),
          stroke(line([0, 0], [0, -height * 0.86]), paint, 2.8, 'light'),
          body(
            poly(
              [
                [0, -height * 1.1],
                [4.6, -height * 0.9],
                [0, -height * 0.78],
                [-4.6, -height * 0.9],
              ],
              1,
            ),
            paint,
            { line: 2 },
          ),
        ],
        { rotate: index % 3 === 1 ? 5 : 0 },
      );
    }),
  );
};
