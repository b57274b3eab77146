/*
 * Turns sizes and paints into SVG text for the surfaces and signs that other drawings share.
 * Surfaces such as `key` and `parchment` take a size or a shape and stack fills, gradients and
 * strokes from back to front. Signs take a radius `r`, are drawn around (0, 0) and scale their
 * measures with it, so the caller places them. Nothing is kept between calls.
 */
import {
  type Art,
  art,
  at,
  body,
  circle,
  clip,
  flat,
  gradient,
  highlight,
  letters,
  line,
  type Paint,
  type Plane,
  palette,
  path,
  poly,
  rect,
  type Shape,
  shade,
  stroke,
  tone,
} from './kit.ts';

/**
 * Surfaces of the interface: carved wood, parchment, and buttons with a thick edge. Most are drawn in nine
 * slices, whose middle two columns (and rows, or the middle third) stretch: nothing may change there.
 */

/** Fill that changes only from top to bottom. */
export const downwards = (shape: Shape, ...colors: [paint: Paint, plane: Plane, at: number][]): string =>
  gradient(
    shape,
    colors.map(([paint, plane, place]) => ({ at: place, color: tone(paint)[plane] })),
    90,
  );

/**
 * `off` changes only the colour of a key, while `down` also moves it.
 */
export type Pressed = 'up' | 'down' | 'off';

/** A thick push button: its face lies on an edge and sinks when pressed. */
export function key(
  width: number,
  height: number,
  paint: Paint,
  state: Pressed = 'up',
  round = 28,
  content?: Art,
): string {
  // A key that is off ignores its own paint and turns to stone, so all such keys look alike.
  const color = state === 'off' ? shade('stone', 0.12) : state === 'down' ? shade(paint, -0.12) : tone(paint);
  // The edge grows with the key: a height of 100 gives an edge of 9, and a pressed key sinks by
  // round(5.4) = 5.
  const edge = Math.round(height * 0.09);
  const sink = state === 'down' ? Math.round(edge * 0.6) : 0;
  const inset = 3;
  // The face keeps its height and moves down by `sink`. At a height of 100 it is 82 high and ends
  // at y = 87, or at 92 when pressed.
  const face = rect(
    inset + 2,
    inset + 2 + sink,
    width - inset * 2 - 4,
    height - inset * 2 - edge - 3,
    round - 4,
  );
  // Loses in height what it sinks, so its lower end stays in place: at a height of 100 that is y =
  // 97 in both states. The visible edge below the face thus shrinks from 10 to 5.
  const slab = rect(inset, inset + sink, width - inset * 2, height - inset * 2 - sink, round);
  // The radius is capped at half the height of the shine, which is a fifth of the key.
  const shiny = rect(
    inset + 8,
    inset + 7 + sink,
    width - inset * 2 - 16,
    height * 0.2,
    Math.min(round - 10, height * 0.1),
  );
  // Layers go from back to front. The gradient holds the base tone from 0.36 to 0.66, so the
  // middle can stretch without a visible change. The content is raised by half the edge and moved
  // by `sink`, which keeps it near the middle of the face in each state.
  return art(
    flat(slab, shade(color, -0.34)),
    stroke(slab, color, 5),
    downwards(face, [color, 'light', 0], [color, 'base', 0.36], [color, 'base', 0.66], [color, 'dark', 1]),
    stroke(face, color, 2, 'light', state === 'down' ? 0.35 : 0.7),
    flat(shiny, 'milk', 'shine', state === 'down' ? 0.14 : 0.32),
    content && at(width / 2, height / 2 - edge / 2 + sink, content),
  );
}

/** Sheet of parchment with a darker, slightly worn rim. */
export const parchment = (shape: Shape, rim = 7): string =>
  art(
    flat(shape, 'parchment', 'light'),
    clip(shape, stroke(shape, 'sand', rim * 4, 'base', 0.5), stroke(shape, 'sand', rim * 2, 'base')),
  );

/** Ring of carved wood between two outlines. */
export const woodFrame = (outer: Shape, inner: Shape): string => {
  // Both outlines in one path: under the even-odd rule the area inside `inner` stays open. The box
  // is that of `outer`.
  const ring: Shape = { ...outer, d: `${outer.d}${inner.d}` };
  const fill = (paint: string, opacity = 1) =>
    `<path d="${ring.d}" fill="${paint}" fill-rule="evenodd" opacity="${opacity}"/>`;
  // Moved down by 5, the light stroke shows inside the upper rim, while at the lower rim it falls
  // outside the clip. The dark stroke, moved up by 7, does the reverse. Outlines come last to
  // cover the seams.
  return art(
    fill(palette.wood.base),
    clip(
      outer,
      `<g transform="translate(0 5)">${stroke(outer, 'wood', 8, 'light')}</g>`,
      `<g transform="translate(0 -7)">${stroke(outer, 'timber', 9, 'base')}</g>`,
    ),
    stroke(inner, 'timber', 9, 'base'),
    stroke(inner, 'timber', 4, 'line'),
    stroke(outer, 'timber', 5, 'line'),
  );
};

/** Round plate with letters: stands for a network or a currency whose own mark is not ours to draw. */
export const badge = (r: number, text: string, paint: Paint, ink: Paint = 'milk'): string =>
  art(
    body(rect(-r, -r, r * 2, r * 2, r * 0.55), paint, { line: r * 0.1 }),
    letters(text, r * (text.length > 1 ? 0.78 : 1.08), ink, { line: 0, depth: r * 0.04 }),
  );

/** Thick cross, arrow and other signs on buttons. */
export const cross = (r: number, paint: Paint = 'milk'): string => {
  const bar = (turn: number) =>
    at(0, 0, flat(rect(-r, -r * 0.27, r * 2, r * 0.54, r * 0.2), paint, 'light'), { rotate: turn });
  const under = (turn: number) =>
    at(0, 0, stroke(rect(-r, -r * 0.27, r * 2, r * 0.54, r * 0.2), 'ink', r * 0.3, 'line', 0.45), {
      rotate: turn,
    });
  // Both dark rims go below both bars; drawn in pairs, the second rim would cut across the first
  // bar.
  return art(under(45), under(-45), bar(45), bar(-45));
};

export const tick = (r: number, paint: Paint = 'leaf'): string => {
  // Goes from the left end down to the corner and up to the right. For r = 38 the corner lies at
  // about (-7, 23).
  const way = line([-r * 0.75, r * 0.05], [-r * 0.18, r * 0.6], [r * 0.8, -r * 0.62]);
  // Three strokes along the same way, each narrower than the one before, so the wider ones remain
  // visible as rims. For r = 38 they are about 24, 15 and 5 wide.
  return art(
    stroke(way, paint, r * 0.62),
    stroke(way, paint, r * 0.4, 'base'),
    `<g transform="translate(-1 ${-r * 0.07})">${stroke(way, paint, r * 0.13, 'light')}</g>`,
  );
};

/**
 * Two arrowheads pointing right, the right one drawn over the left. Their shifts of -0.5 and 0.36
 * make the pair reach from -0.92r to 0.98r, nearly centred.
 */
export const chevrons = (r: number, paint: Paint = 'lime'): string =>
  art(
    [-0.5, 0.36].map((x) =>
      body(
        poly(
          [
            [r * (x - 0.42), -r * 0.78],
            [r * (x - 0.06), -r * 0.78],
            [r * (x + 0.62), 0],
            [r * (x - 0.06), r * 0.78],
            [r * (x - 0.42), r * 0.78],
            [r * (x + 0.1), 0],
          ],
          r * 0.12,
        ),
        paint,
        { line: r * 0.12, depth: r * 0.1 },
      ),
    ),
  );

/** Screen with a play sign: an advert is watched for it. */
export const screen = (r: number): string =>
  art(
    body(rect(-r, -r * 0.78, r * 2, r * 1.5, r * 0.32), 'violet', { line: r * 0.12 }),
    body(rect(-r * 0.72, -r * 0.52, r * 1.44, r * 0.98, r * 0.16), 'ice', { line: r * 0.08 }),
    body(
      poly(
        [
          [-r * 0.26, -r * 0.4],
          [r * 0.42, -r * 0.02],
          [-r * 0.26, r * 0.36],
        ],
        r * 0.1,
      ),
      'flame',
      { line: r * 0.09 },
    ),
  );

/**
 * Only the stick is turned, which brings its lower end to the lower left; the star is placed
 * upright at the other end. The gold begins at 0.78r, and the stick ends at 1.1r.
 */
export const wand = (r: number): string =>
  art(
    at(
      0,
      0,
      [
        body(rect(-r * 0.13, -r * 0.34, r * 0.26, r * 1.44, r * 0.12), 'violet', {
          line: r * 0.1,
          on: flat(rect(-r, r * 0.78, r * 2, r), 'gold'),
        }),
      ],
      { rotate: 42 },
    ),
    at(r * 0.3, -r * 0.34, [
      body(path(starPath(r * 0.72)), 'gold', { line: r * 0.12, depth: r * 0.08 }),
      highlight(
        [
          [-r * 0.24, -r * 0.12],
          [-r * 0.1, -r * 0.3],
        ],
        r * 0.1,
      ),
    ]),
    flat(circle(-r * 0.62, -r * 0.5, r * 0.1), 'lemon', 'light'),
    flat(circle(r * 0.72, r * 0.44, r * 0.08), 'lemon', 'light'),
  );

/**
 * Ten points, 36 degrees apart, that lie by turns on the full radius and at 0.52 of it, which
 * gives five tips. Taking off 90 degrees puts the first tip on top. For r = 100 the path begins
 * `M0.0 -100.0L30.6 -42.1`.
 */
function starPath(r: number): string {
  const points = Array.from({ length: 10 }, (_, index) => {
    const angle = (index * 36 - 90) * (Math.PI / 180);
    const reach = index % 2 ? r * 0.52 : r;
    return `${(Math.cos(angle) * reach).toFixed(1)} ${(Math.sin(angle) * reach).toFixed(1)}`;
  });
  return `M${points.join('L')}Z`;
}
