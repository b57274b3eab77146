/*
 * Draws the small pieces that the halloween units are put together from, and mixes the paints they
 * share. The builders work out their coordinates as fractions of a radius, length or width around
 * their own (0, 0), so callers set the size by argument and the position with `at`. Pieces are
 * listed from back to front: what comes later lies over what came before, as the eyes do on the
 * skull. Mirrored parts go through `pair`, which hands over -1 for the left and 1 for the right,
 * to be multiplied into x. No state is kept, so the same arguments give the same drawing.
 */
import * as k from '../../kit.ts';

const { at, body, flat, path, stroke } = k;

// What the haunted village is made of: crooked warm wood, pale bones, green brew, and light behind everything.

export const plank = k.mix('umber', 'copper', 0.4);
/**
 * The default cloth of `witchHat`, and also the roof paint of the smithy, the cottage and the
 * mansion, so a change here recolours the roofs together with the hats.
 */
export const shingle = k.mix('teal', 'night', 0.5);
/**
 * Lights the eyes of `bonyHead` unless the caller passes another paint.
 */
export const amber = k.mix('gold', 'flame', 0.35);
/**
 * Shared on purpose by `bubbles`, the smithy's smoke and the filling of the pots, so that the
 * liquid and what rises from it keep one colour.
 */
export const brew = k.mix('lime', 'leaf', 0.22);
/**
 * The default cloth of `shroud`; the market's sack is painted with it too.
 */
export const mist = k.mix('ice', 'mint', 0.55);
/**
 * Skull, mouth line and teeth use this one paint, as do loose bones, so they match when they lie
 * side by side.
 */
export const bonePaint = k.mix('parchment', 'milk', 0.45);
export const tombstone = k.mix('stone', 'ice', 0.4);
export const kettle = k.mix('iron', 'slate', 0.3);

/** The left one and the right one. */
export const pair = (make: (side: 1 | -1) => k.Art): k.Art[] => [make(-1), make(1)];

/** Bone from (0, 0) upwards, a knob at both ends. */
export const bone = (length: number, r = length * 0.14, paint: k.Paint = bonePaint): string =>
  k.bodies(
    [
      ...[0, -length].flatMap((y) => [k.circle(-r * 0.74, y, r), k.circle(r * 0.74, y, r)]),
      k.rect(-r * 0.8, -length, r * 1.6, length, r * 0.3),
    ],
    paint,
    { line: r < 7 ? 2.6 : 3.2 },
  );

/** Skull whose middle is (0, 0), a light in its eyes. */
export const bonyHead = (r: number, light: k.Paint = amber): string =>
  k.art(
    body(
      path(
        `M${-r} ${-r * 0.1}C${-r * 1.06} ${-r * 1.26} ${r * 1.06} ${-r * 1.26} ${r} ${-r * 0.1}C${r * 1.04} ${r * 0.34} ${r * 0.74} ${r * 0.4} ${r * 0.62} ${r * 0.54}C${r * 0.66} ${r * 1.04} ${-r * 0.66} ${r * 1.04} ${-r * 0.62} ${r * 0.54}C${-r * 0.74} ${r * 0.4} ${-r * 1.04} ${r * 0.34} ${-r} ${-r * 0.1}Z`,
      ),
      bonePaint,
      { gloss: r > 24 },
    ),
    pair((side) => [
      flat(k.ellipse(side * r * 0.42, r * 0.02, r * 0.28, r * 0.32), 'ink', 'line'),
      flat(k.circle(side * r * 0.4, r * 0.06, r * 0.13), light),
      flat(k.circle(side * r * 0.36, r * 0.0, r * 0.06), 'milk', 'shine'),
    ]),
    flat(path(`M0 ${r * 0.24}L${r * 0.1} ${r * 0.44}L${-r * 0.1} ${r * 0.44}Z`), 'ink', 'line'),
    stroke(
      path(`M${-r * 0.5} ${r * 0.6}Q0 ${r * 0.84} ${r * 0.5} ${r * 0.6}`),
      bonePaint,
      Math.max(2.2, r * 0.07),
    ),
    [-0.24, 0, 0.24].map((x) =>
      stroke(k.line([x * r, r * 0.58], [x * r, r * 0.84]), bonePaint, Math.max(2, r * 0.055)),
    ),
  );

/** Pointed hat that has seen better days; its brim lies around (0, 0), `r` is half the width of the head. */
export const witchHat = (r: number, paint: k.Paint = shingle, ribbon: k.Paint = 'flame'): string =>
  k.art(
    body(k.ellipse(0, 0, r * 1.72, r * 0.46), k.shade(paint, -0.08)),
    body(
      path(
        `M${-r * 0.96} ${-r * 0.02}C${-r * 0.7} ${-r * 0.8} ${-r * 0.5} ${-r * 1.3} ${-r * 0.06} ${-r * 1.72}C${r * 0.2} ${-r * 2.14} ${r * 0.8} ${-r * 2.24} ${r * 1.16} ${-r * 1.84}C${r * 0.8} ${-r * 1.9} ${r * 0.6} ${-r * 1.7} ${r * 0.62} ${-r * 1.36}C${r * 0.74} ${-r * 0.9} ${r * 0.86} ${-r * 0.5} ${r * 0.96} ${-r * 0.02}C${r * 0.4} ${r * 0.2} ${-r * 0.4} ${r * 0.2} ${-r * 0.96} ${-r * 0.02}Z`,
      ),
      paint,
      {
        on: [
          stroke(
            path(`M${-r * 1.2} ${-r * 0.34}Q0 ${r * 0.06} ${r * 1.2} ${-r * 0.34}`),
            ribbon,
            r * 0.34,
            'base',
          ),
          stroke(path(`M${-r * 0.3} ${-r * 1.34}Q${r * 0.1} ${-r * 1.16} ${r * 0.5} ${-r * 1.3}`), paint, 3),
        ],
      },
    ),
    stroke(k.rect(-r * 0.24, -r * 0.34, r * 0.48, r * 0.42, r * 0.08), 'gold', r * 0.2),
    stroke(k.rect(-r * 0.24, -r * 0.34, r * 0.48, r * 0.42, r * 0.08), 'gold', r * 0.12, 'base'),
  );

/** Web in a corner: its threads run from (0, 0) to the lower right. */
export const cobweb = (size: number, width = 2.6): string => {
  // Five directions in radians, from 0 to a quarter turn: 0, 22.5, 45, 67.5 and 90 degrees. Since
  // y grows downwards, the first thread runs along the top edge and the last one down the left
  // edge.
  const spokes = [0, 0.25, 0.5, 0.75, 1].map((part) => (part * Math.PI) / 2);
  // Spokes and cross threads both go through here, so they cannot drift apart in paint or
  // thickness.
  const thread = (way: k.Shape) => stroke(way, 'milk', width, 'base', 0.9);
  // Five spokes, then three rings of four arcs, which makes 17 threads. The outer ring stops at
  // 0.92 of the size, so the ends of the spokes stick out beyond it.
  return k.art(
    spokes.map((angle) => thread(k.line([0, 0], [Math.cos(angle) * size, Math.sin(angle) * size]))),
    [0.36, 0.64, 0.92].map((part) =>
      spokes.slice(1).map((angle, index) => {
        // `slice(1)` shifts the index by one, so `spokes[index]` is the neighbour before `angle`.
        // For the first arc that gives 0 and 22.5 degrees with the middle at 11.25. The index ends
        // at 3 while there are five spokes, which is why the `!` holds.
        const [from, middle] = [spokes[index]!, (spokes[index]! + angle) / 2];
        const r = size * part;
        // The control point lies on the middle angle at 0.8 r, nearer to the corner than the
        // straight line between the two ends. That makes the arc sag inwards to about 0.89 r at
        // its middle, as a slack thread does; a factor near 1 would pull it almost straight.
        return thread(
          path(
            `M${Math.cos(from) * r} ${Math.sin(from) * r}Q${Math.cos(middle) * r * 0.8} ${Math.sin(middle) * r * 0.8} ${Math.cos(angle) * r} ${Math.sin(angle) * r}`,
          ),
        );
      }),
    ),
  );
};

/** Somebody who looks out of the dark; (0, 0) is between the eyes. */
export const gaze = (size: number, light: k.Paint = 'lemon'): string =>
  k.moving(
    'gaze',
    pair((side) => [
      k.glow(side * size * 0.6, 0, size * 0.8, light, 0.5),
      flat(k.ellipse(side * size * 0.6, 0, size * 0.36, size * 0.46), light, 'light'),
      flat(k.ellipse(side * size * 0.6 + size * 0.05, size * 0.04, size * 0.14, size * 0.28), 'ink', 'line'),
    ]),
  );

/** Bubbles that rise from something green. */
export const bubbles = (
  places: readonly (readonly [x: number, y: number, r: number])[],
  paint: k.Paint = brew,
) => places.map(([x, y, r]) => body(k.circle(x, y, r), paint, { gloss: true, line: r < 9 ? 2.2 : 3 }));

/** Round spider that hangs on its thread from (0, 0). */
export const spider = (length: number, r: number, paint: k.Paint = 'coral'): string =>
  k.art(
    stroke(k.line([0, 0], [0, length]), 'milk', 2.4, 'base'),
    k.moving(
      'spider',
      at(0, length + r, [
        pair((side) =>
          [-0.5, -0.1, 0.3, 0.7].map((y) =>
            stroke(
              path(`M0 ${y * r}Q${side * r * 1.5} ${y * r - r * 0.9} ${side * r * 1.8} ${y * r + r * 0.5}`),
              paint,
              Math.max(2.4, r * 0.2),
            ),
          ),
        ),
        body(k.circle(0, 0, r), paint, { line: 2.8 }),
        pair((side) => [
          flat(k.circle(side * r * 0.38, -r * 0.06, r * 0.34), 'milk'),
          flat(k.circle(side * r * 0.32, 0, r * 0.17), 'ink', 'line'),
        ]),
      ]),
      [0, 0],
    ),
  );

/** Ghost's cloth whose hem floats over (0, 0). */
export const shroud = (width: number, height: number, paint: k.Paint = mist, on?: k.Art): string => {
  // Half the width, because the outline is mirrored around x = 0: `shroud(78, 104)` reaches from
  // -39 to 39.
  const w = width / 2;
  // Starts at the left end of the hem, goes over the crown at (0, -height) and comes back along
  // the hem in four waves. These meet at 0.52 w, 0 and -0.52 w, all at -0.08 height, and their
  // control points dip below zero, which is why the hem hovers around (0, 0) and does not stand on
  // it. `on` may stay undefined; it is handed on as it is.
  return body(
    path(
      `M${-w} ${-height * 0.04}C${-w * 0.96} ${-height * 0.3} ${-w * 0.92} ${-height} 0 ${-height}C${w * 0.92} ${-height} ${w * 0.96} ${-height * 0.3} ${w} ${-height * 0.04}C${w * 0.9} ${height * 0.06} ${w * 0.66} ${height * 0.02} ${w * 0.52} ${-height * 0.08}C${w * 0.36} ${height * 0.05} ${w * 0.08} ${height * 0.05} 0 ${-height * 0.08}C${-w * 0.12} ${height * 0.05} ${-w * 0.38} ${height * 0.05} ${-w * 0.52} ${-height * 0.08}C${-w * 0.66} ${height * 0.02} ${-w * 0.9} ${height * 0.06} ${-w} ${-height * 0.04}Z`,
    ),
    paint,
    { on },
  );
};

/** Round eyes of a ghost and its open mouth, for a head of radius `r` around (0, 0). */
export const spook = (r: number, mood: 'merry' | 'howling' | 'sleepy' = 'merry'): string =>
  k.art(
    pair((side) => [
      mood === 'sleepy'
        ? stroke(
            path(`M${side * r * 0.54} 0Q${side * r * 0.36} ${r * 0.16} ${side * r * 0.18} 0`),
            'ink',
            r * 0.09,
          )
        : [
            flat(k.ellipse(side * r * 0.36, 0, r * 0.17, r * 0.24), 'ink', 'line'),
            flat(k.circle(side * r * 0.31, -r * 0.09, r * 0.07), 'milk', 'shine'),
          ],
      flat(k.ellipse(side * r * 0.66, r * 0.28, r * 0.16, r * 0.1), 'coral', 'base', 0.55),
    ]),
    mood === 'howling'
      ? flat(k.ellipse(0, r * 0.44, r * 0.17, r * 0.25), 'ink', 'line')
      : at(0, r * 0.28, k.smile(r * 0.46, mood === 'merry')),
  );
