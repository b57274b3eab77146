/*
 * Draws faces as strings, each in an open-eyed and a closed-eyed form that share everything but
 * the eyes. The face functions scale their points from a head radius `r` around (0, 0), with y
 * growing downwards, and hand an eye pair plus the shared art to `blinking`. That helper fixes the
 * paint order: what lies below the eyes, the eyes themselves, then what lies above them, such as
 * brows. Line widths set here have a lower bound, so that small heads keep a visible outline.
 */
import { type Art, art, at, body, flat, glow, stroke } from '../paint.ts';
import { type Paint, shade } from '../palette.ts';
import { blob, circle, curve, ellipse, type Point, path, poly, type Shape } from '../shapes.ts';
import { brows, eyes } from './characters.ts';

/** A face at rest and with closed eyes: a rig takes both, a still picture the first. */
export interface Face {
  open: string;
  closed: string;
}

/**
 * Nothing is mirrored here: `make` has to multiply its x values by the side itself. An offset left
 * without it points the same way on both halves.
 */
const both = (make: (side: 1 | -1) => Art): Art[] => [make(-1), make(1)];
const blinking = (look: { open: string; closed: string }, below: Art, above: Art = ''): Face => ({
  open: art(below, look.open, above),
  closed: art(below, look.closed, above),
});
/** Small pointed tooth; it hangs from (0, 0), or stands on it when turned. */
const fang = (x: number, y: number, size: number, up = false): string =>
  at(
    x,
    y,
    body(
      poly(
        [
          [-size * 0.45, 0],
          [size * 0.45, 0],
          [0, size],
        ],
        size * 0.12,
      ),
      'milk',
      { line: Math.max(1.6, size * 0.16), depth: 1 },
    ),
    { rotate: up ? 180 : 0 },
  );

/** Dragon: a broad snout with nostrils, slit pupils under stern ridges. For a head of radius `r` around (0, 0). */
export function dragonFace(
  r: number,
  skin: Paint,
  {
    iris = 'gold',
    belly = shade(skin, 0.4),
    stern = 0.5,
  }: { iris?: Paint; belly?: Paint; stern?: number } = {},
): Face {
  const snout = ellipse(0, r * 0.44, r * 0.66, r * 0.42);
  // The middle point lies a little higher than its neighbours, 0.62r against 0.66r, so the mouth
  // sags in two halves.
  const mouth = curve([
    [-r * 0.46, r * 0.5],
    [-r * 0.24, r * 0.66],
    [0, r * 0.62],
    [r * 0.24, r * 0.66],
    [r * 0.46, r * 0.5],
  ]);
  const look = eyes(r, iris, { wide: 0.42, size: 1.16 });
  // The iris patch covers what `eyes` drew, so that the narrow slit stands on plain colour. Its
  // centre at 0.42r repeats the `wide` given to `eyes` and `brows`; change them together. The
  // shine moves by -0.06r without `side`, so it sits to the left in both eyes.
  const slits = both((side) => [
    flat(ellipse(side * r * 0.42, r * 0.02, r * 0.13, r * 0.16), iris),
    flat(ellipse(side * r * 0.42, r * 0.02, r * 0.042, r * 0.16), 'ink', 'line'),
    flat(circle(side * r * 0.42 - r * 0.06, -r * 0.1, r * 0.07), 'milk', 'shine'),
  ]);
  // The mouth line is painted after the fangs and covers their roots. With r = 40 the fangs start
  // at y = 24 and end at 30.4.
  return blinking(
    { open: art(look.open, slits), closed: look.closed },
    [
      body(snout, belly, { line: Math.max(2.2, r * 0.07), depth: r * 0.06 }),
      both((side) => flat(ellipse(side * r * 0.2, r * 0.26, r * 0.07, r * 0.05), skin, 'line')),
      both((side) => fang(side * r * 0.3, r * 0.6, r * 0.16)),
      stroke(mouth, skin, Math.max(2.2, r * 0.07)),
    ],
    brows(r, shade(skin, -0.35), stern, 0.42),
  );
}

/** Fish: round eyes that stand out, full lips. */
export function fishFace(
  r: number,
  skin: Paint,
  { iris = 'sea', lips = 'coral' }: { iris?: Paint; lips?: Paint } = {},
): Face {
  // Drawn around its own centre and then moved into place. Iris and pupil shift by 0.05r towards
  // the nose on either side, while the shine keeps to the left of the pupil in both. The closed
  // eye keeps the ball and its outline, fills it with a skin shade and adds a sagging lid line.
  const eye = (side: number, isOpen: boolean) =>
    at(side * r * 0.46, -r * 0.14, [
      body(circle(0, 0, r * 0.34), isOpen ? 'milk' : shade(skin, 0.12), {
        line: Math.max(2.2, r * 0.07),
        depth: r * 0.05,
      }),
      isOpen
        ? [
            flat(circle(-side * r * 0.05, r * 0.03, r * 0.21), iris),
            flat(circle(-side * r * 0.05, r * 0.03, r * 0.13), 'ink', 'line'),
            flat(circle(-side * r * 0.05 - r * 0.07, -r * 0.06, r * 0.07), 'milk', 'shine'),
          ]
        : stroke(
            curve([
              [-r * 0.22, -r * 0.02],
              [0, r * 0.1],
              [r * 0.22, -r * 0.02],
            ]),
            'ink',
            Math.max(2.2, r * 0.08),
          ),
    ]);
  const lip = blob(
    [
      [-r * 0.34, r * 0.42],
      [-r * 0.16, r * 0.3],
      [0, r * 0.36],
      [r * 0.16, r * 0.3],
      [r * 0.34, r * 0.42],
      [r * 0.14, r * 0.6],
      [-r * 0.14, r * 0.6],
    ],
    0.9,
  );
  // The line between the lips runs from 0.43r down to 0.48r, inside the lip shape, and so has to
  // come after it. Lips get their gloss only above r = 24.
  return blinking(
    { open: art(both((side) => eye(side, true))), closed: art(both((side) => eye(side, false))) },
    [
      both((side) => glow(side * r * 0.66, r * 0.36, r * 0.22, 'coral', 0.6)),
      body(lip, lips, { line: Math.max(2, r * 0.06), gloss: r > 24 }),
      stroke(
        curve([
          [-r * 0.24, r * 0.43],
          [0, r * 0.48],
          [r * 0.24, r * 0.43],
        ]),
        lips,
        Math.max(1.8, r * 0.055),
      ),
    ],
  );
}

/** Carved or hollow, with a light behind it: pumpkins, ghosts, old trees. Give `ink` for a dark hollow. */
export function hollowFace(
  r: number,
  light: Paint = 'lemon',
  { teeth = 3, grin = 1 }: { teeth?: number; grin?: number } = {},
): Face {
  // Any paint but 'ink' counts as light. With 'ink' the glow and the second, brighter fill drop
  // out.
  const isLit = light !== 'ink';
  // The outline goes first, so the fill covers the half of the stroke that falls inside and the
  // hole keeps its full size.
  const hole = (shape: Shape) => [
    stroke(shape, 'ink', Math.max(2.6, r * 0.1)),
    flat(shape, light, isLit ? 'base' : 'line'),
    isLit && flat(shape, light, 'light', 0.6),
  ];
  // Upper edge of the mouth from left to right; odd points drop by 0.13r and become the tips of
  // the teeth. Three teeth make 7 points with tips at 1, 3 and 5. For r = 50 and `grin` 1 the
  // middle tip lies at 15 + 10 + 6.5 = 31.5. `teeth` must be at least 1, since 0 would divide by
  // zero.
  const smile = Array.from({ length: teeth * 2 + 1 }, (_, index): Point => {
    const part = index / (teeth * 2);
    const x = (part * 2 - 1) * r * 0.62;
    const bend = grin * r * 0.2 * (1 - (part * 2 - 1) ** 2);
    return [x, r * 0.3 + bend + (index % 2 ? r * 0.13 : 0)];
  });
  // Lower edge, walked from right to left so that it continues `smile` into one closed outline.
  // `part` runs from 7/8 to 1/8, because the corners already belong to `smile`. For r = 50 and
  // `grin` 1 it is lowest at 39, which leaves a gap below the middle tooth.
  const chin = Array.from({ length: 7 }, (_, index): Point => {
    const part = 1 - (index + 1) / 8;
    return [(part * 2 - 1) * r * 0.56, r * 0.36 + (0.5 + grin * 0.34) * r * 0.5 * (1 - (part * 2 - 1) ** 2)];
  });
  const eye = (side: number) =>
    poly(
      [
        [side * r * 0.2, -r * 0.02],
        [side * r * 0.62, -r * 0.06],
        [side * r * 0.5, -r * 0.46],
        [side * r * 0.26, -r * 0.3],
      ],
      r * 0.1,
    );
  const lid = (side: number) =>
    poly(
      [
        [side * r * 0.2, -r * 0.08],
        [side * r * 0.64, -r * 0.16],
        [side * r * 0.42, -r * 0.02],
      ],
      r * 0.05,
    );
  const nose = poly(
    [
      [0, r * 0.02],
      [r * 0.09, r * 0.2],
      [-r * 0.09, r * 0.2],
    ],
    r * 0.04,
  );
  return blinking(
    { open: art(both((side) => hole(eye(side)))), closed: art(both((side) => hole(lid(side)))) },
    [isLit && glow(0, r * 0.1, r * 0.95, light, 0.45), hole(poly([...smile, ...chin], r * 0.04)), hole(nose)],
  );
}

/** Bare skin in the middle of a furry head: broad nose, thick brows, two teeth that stand up. */
export function furryFace(
  r: number,
  skin: Paint = 'sky',
  { iris = 'teal', fur = 'milk' }: { iris?: Paint; fur?: Paint } = {},
): Face {
  // The points start at the notch between the brows and go clockwise, the left half repeating the
  // right with x negated; move them in pairs.
  const mask = blob([
    [0, -r * 0.34],
    [r * 0.34, -r * 0.54],
    [r * 0.72, -r * 0.3],
    [r * 0.66, r * 0.2],
    [r * 0.4, r * 0.62],
    [0, r * 0.74],
    [-r * 0.4, r * 0.62],
    [-r * 0.66, r * 0.2],
    [-r * 0.72, -r * 0.3],
    [-r * 0.34, -r * 0.54],
  ]);
  // The teeth are turned, so they stand on y = 0.5r and rise to 0.33r, and the mouth line painted
  // last hides their base. `fur` colours nothing but the brows.
  return blinking(
    eyes(r, iris, { wide: 0.34 }),
    [
      body(mask, skin, {
        line: Math.max(2, r * 0.06),
        depth: r * 0.07,
        on: both((side) => glow(side * r * 0.5, r * 0.3, r * 0.24, 'coral', 0.55)),
      }),
      body(
        path(
          `M${-r * 0.2} ${r * 0.16}C${-r * 0.2} ${r * 0.02} ${r * 0.2} ${r * 0.02} ${r * 0.2} ${r * 0.16}C${r * 0.16} ${r * 0.32} ${-r * 0.16} ${r * 0.32} ${-r * 0.2} ${r * 0.16}Z`,
        ),
        shade(skin, -0.4),
        { line: Math.max(1.8, r * 0.05), gloss: r > 24 },
      ),
      both((side) => fang(side * r * 0.2, r * 0.5, r * 0.17, true)),
      stroke(
        curve([
          [-r * 0.34, r * 0.42],
          [-r * 0.12, r * 0.53],
          [r * 0.12, r * 0.53],
          [r * 0.34, r * 0.42],
        ]),
        skin,
        Math.max(2.2, r * 0.075),
      ),
    ],
    brows(r, shade(fur, -0.22), 0, 0.36),
  );
}
