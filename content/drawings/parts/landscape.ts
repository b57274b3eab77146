/*
 * Draws landforms, desert and bamboo plants, an igloo, an arch and turning mill parts as SVG
 * strings. Outlines are mostly built from half the width and the full height, with y negative
 * upwards and a front edge that bulges below y = 0 to suggest a round foot. Details such as lava,
 * seams or shadows are handed to the body they lie on. Parts that must hide others come later in
 * the list, because SVG paints in order. Only bamboo borrows a shape from another module, its
 * leaves.
 */
import { FLAT } from '../iso.ts';
import { type Art, art, at, body, clip, flat, glow, stroke, times, tube } from '../paint.ts';
import { type Paint, shade } from '../palette.ts';
import { blob, circle, curve, ellipse, line, path, poly, rect } from '../shapes.ts';
import { leaf } from './plants.ts';

/** Volcano on the ground at (0, 0), lava running down; it smokes when awake. */
export const volcano = (
  width = 130,
  height = width * 0.8,
  options: { rock?: Paint; lava?: Paint; awake?: boolean } = {},
): string => {
  // Awake governs the glow and the smoke only; the streams of lava and the filled crater are drawn
  // either way.
  const { rock = 'iron', lava = 'flame', awake = true } = options;
  // The outline runs from -w to w. Its front edge has control points at 0.44 w but reaches 0.33 w
  // below y = 0, which is about 21 pixels at a width of 130.
  const w = width / 2;
  // In the smoke rows x is in pixels, y a multiple of the height, and r the radius at a width of
  // 130. At that width and the default height of 104 the first puff sits about 121 above the
  // ground with radius 10. The crater comes after the mountain because it has to cover the upper
  // ends of the lava streams, which start at the rim.
  return art(
    awake && [
      glow(0, -height, width * 0.42, lava, 0.8),
      [
        [-6, -1.16, 10],
        [9, -1.34, 13],
        [-2, -1.56, 16],
      ].map(([x, y, r]) => flat(circle(x!, height * y!, r! * (width / 130)), 'slate', 'light', 0.55)),
    ],
    body(
      path(
        `M${-w} 0C${-w * 0.56} ${-height * 0.2} ${-w * 0.44} ${-height * 0.8} ${-w * 0.32} ${-height}L${w * 0.32} ${-height}C${w * 0.44} ${-height * 0.8} ${w * 0.56} ${-height * 0.2} ${w} 0C${w * 0.5} ${w * 0.44} ${-w * 0.5} ${w * 0.44} ${-w} 0Z`,
      ),
      rock,
      {
        on: [
          stroke(
            curve([
              [-w * 0.16, -height],
              [-w * 0.3, -height * 0.6],
              [-w * 0.22, -height * 0.34],
            ]),
            lava,
            width * 0.085,
            'base',
          ),
          stroke(
            curve([
              [w * 0.1, -height],
              [w * 0.08, -height * 0.5],
              [w * 0.24, -height * 0.1],
            ]),
            lava,
            width * 0.1,
            'base',
          ),
          stroke(
            curve([
              [w * 0.1, -height],
              [w * 0.08, -height * 0.5],
              [w * 0.24, -height * 0.12],
            ]),
            'lemon',
            width * 0.035,
            'base',
          ),
          flat(ellipse(-w * 0.5, -height * 0.14, w * 0.12, height * 0.05), rock, 'dark'),
        ],
      },
    ),
    body(ellipse(0, -height, w * 0.33, w * 0.15), lava, {
      line: 3.4,
      on: flat(ellipse(0, 2, w * 0.2, w * 0.08), 'lemon'),
    }),
  );
};

/** Igloo on the ground at (0, 0). */
export const igloo = (r = 54, paint: Paint = 'ice'): string => {
  // The upper control points lie at 1.3 r because the curve reaches only three quarters of the
  // way: the dome becomes 0.975 r high, nearly a half circle. The lower edge uses FLAT to follow
  // the flattened ground.
  const shape = path(
    `M${-r} 0C${-r} ${-r * 1.3} ${r} ${-r * 1.3} ${r} 0C${r * 0.7} ${r * FLAT} ${-r * 0.7} ${r * FLAT} ${-r} 0Z`,
  );
  // Three bent seams mark the rows of blocks, and nine short strokes the joints between them.
  // Joints whose index divides by 3 belong to the upper row, the other six to the lower one; index
  // 4 is in the middle. The entrance is set lower than the dome's origin and drawn after it, so it
  // stands in front.
  return art(
    body(shape, paint, {
      on: [
        [0.24, 0.52, 0.78].map((y) =>
          stroke(
            curve([
              [-r, -r * y + 6],
              [0, -r * y + r * 0.34],
              [r, -r * y + 6],
            ]),
            paint,
            2.6,
            'dark',
          ),
        ),
        times(9, (index) =>
          stroke(
            line(
              [(index - 4) * r * 0.27 + (index % 2 ? 5 : 0), -r * (index % 3 ? 0.1 : 0.36)],
              [(index - 4) * r * 0.26, -r * (index % 3 ? 0.36 : 0.64)],
            ),
            paint,
            2.6,
            'dark',
          ),
        ),
      ],
    }),
    at(-r * 0.3, r * 0.42, [
      body(path(`M${-r * 0.4} 0C${-r * 0.4} ${-r * 0.86} ${r * 0.4} ${-r * 0.86} ${r * 0.4} 0Z`), 'milk'),
      flat(
        path(`M${-r * 0.24} 0C${-r * 0.24} ${-r * 0.56} ${r * 0.24} ${-r * 0.56} ${r * 0.24} 0Z`),
        'night',
        'dark',
      ),
    ]),
  );
};

/** Cactus on the ground at (0, 0). */
export const cactus = (height = 90, paint: Paint = 'leaf', bloom?: Art): string =>
  art(
    tube(
      [
        [height * 0.02, -height * 0.36],
        [height * 0.3, -height * 0.4],
        [height * 0.3, -height * 0.66],
      ],
      paint,
      height * 0.14,
    ),
    tube(
      [
        [0, -height * 0.24],
        [-height * 0.28, -height * 0.28],
        [-height * 0.28, -height * 0.52],
      ],
      paint,
      height * 0.13,
    ),
    tube(
      [
        [0, 0],
        [0, -height * 0.9],
      ],
      paint,
      height * 0.24,
      3.4,
    ),
    times(4, (index) =>
      stroke(
        line([-2, -height * (0.16 + index * 0.2)], [2, -height * (0.16 + index * 0.2) - 4]),
        'milk',
        2.2,
        'light',
        0.8,
      ),
    ),
    at(0, -height * 1.02, bloom),
  );

/** Bamboo canes on the ground at (0, 0). */
export const bamboo = (height = 130, count = 3, paint: Paint = 'lime'): string =>
  times(count, (index) => {
    // Spreads the canes from -0.5 to 0.5, so three get -0.5, 0 and 0.5. A single cane needs its
    // own case, since 0 / 0 would give NaN. The same number sets the lean below, up to 6 degrees
    // outwards on each side.
    const part = count === 1 ? 0 : index / (count - 1) - 0.5;
    // Uneven lengths in a cycle of three: at a height of 130 the canes measure 130, 96.2 and
    // 113.1.
    const size = height * (1 - ((index * 2) % 3) * 0.13);
    const width = height * 0.1;
    // The four joints sit at 0.2, 0.42, 0.64 and 0.86 of the cane. The two lower pairs of leaves
    // use the same 0.64 and 0.86 so that they grow from a joint, and the third pair sits at the
    // tip. Change the joints and these numbers together. Leaf size follows the full height, so
    // shorter canes have leaves just as large.
    return at(
      part * height * 0.52,
      (index % 2) * height * 0.06,
      [
        tube(
          [
            [0, 0],
            [0, -size],
          ],
          paint,
          width,
        ),
        times(4, (joint) =>
          stroke(
            line([-width * 0.62, -size * (0.2 + joint * 0.22)], [width * 0.62, -size * (0.2 + joint * 0.22)]),
            paint,
            3.4,
          ),
        ),
        [
          [-1, 0.64],
          [1, 0.86],
          [-1, 1],
        ].map(([side, y]) => [
          at(0, -size * y!, leaf(height * 0.26, height * 0.1), { rotate: side! * 62 }),
          at(0, -size * y!, leaf(height * 0.2, height * 0.09, 'grass'), { rotate: side! * 104 }),
        ]),
      ],
      { rotate: part * 12 },
    );
  });

/** Water wheel or wind sails turn about (0, 0). */
export const waterWheel = (r = 40, paint: Paint = 'wood'): string =>
  art(
    times(8, (index) =>
      at(
        0,
        0,
        [
          stroke(line([0, 0], [0, -r]), paint, 8),
          stroke(line([0, 0], [0, -r]), paint, 4.6, 'base'),
          body(rect(-r * 0.17, -r * 1.16, r * 0.34, r * 0.24, 2), shade(paint, -0.14), { line: 2.6 }),
        ],
        { rotate: index * 45 },
      ),
    ),
    stroke(circle(0, 0, r * 0.86), paint, r * 0.2 + 4),
    stroke(circle(0, 0, r * 0.86), paint, r * 0.2, 'base'),
    body(circle(0, 0, r * 0.2), 'iron', { line: 2.8 }),
  );

/**
 * Four equal arms a quarter turn apart, begun at 22 degrees so that none stands upright. The cloth
 * lies on one side of its pole, from 0.26 r out to the tip, and its bars cross at 0.44, 0.62 and
 * 0.8 r. The pole follows the cloth to cover its inner edge, and the hub comes last to hide where
 * the poles meet.
 */
export const sails = (r = 60, cloth: Paint = 'cream', paint: Paint = 'wood'): string =>
  art(
    times(4, (index) =>
      at(
        0,
        0,
        [
          body(rect(2, -r, r * 0.3, r * 0.74, 3), cloth, {
            line: 2.8,
            on: times(3, (bar) =>
              stroke(
                line([0, -r * (0.44 + bar * 0.18)], [r * 0.4, -r * (0.44 + bar * 0.18)]),
                paint,
                2,
                'base',
              ),
            ),
          }),
          stroke(line([0, 0], [0, -r * 1.02]), paint, 7.4),
          stroke(line([0, 0], [0, -r * 1.02]), paint, 4, 'base'),
        ],
        { rotate: index * 90 + 22 },
      ),
    ),
    body(circle(0, 0, r * 0.12), 'gold', { line: 2.8 }),
  );

/** Rock with a dark cave mouth, on the ground at (0, 0); `inside` glitters in it. */
export const cave = (width = 130, height = width * 0.74, paint: Paint = 'stone', inside?: Art): string => {
  const w = width / 2;
  // One closed outline serves as the dark filling, the clip for the contents and the rim, so a
  // change here keeps the three in step. Its foot lies below y = 0, towards the viewer.
  const mouth = path(
    `M${-w * 0.42} ${w * 0.12}C${-w * 0.5} ${-height * 0.7} ${w * 0.36} ${-height * 0.72} ${w * 0.42} ${w * 0.12}C${w * 0.2} ${w * 0.2} ${-w * 0.2} ${w * 0.2} ${-w * 0.42} ${w * 0.12}Z`,
  );
  // The rim is stroked after the contents, because it covers the edge where they are cut off. What
  // is passed as inside has its origin 0.08 w below y = 0, about 5 pixels at a width of 130, and
  // without it the mouth stays dark.
  return art(
    body(
      poly(
        [
          [-w, 0],
          [-w * 0.86, -height * 0.56],
          [-w * 0.4, -height * 0.94],
          [w * 0.12, -height],
          [w * 0.66, -height * 0.8],
          [w * 0.96, -height * 0.34],
          [w, w * 0.04],
          [w * 0.5, w * 0.26],
          [-w * 0.5, w * 0.26],
        ],
        10,
      ),
      paint,
      {
        on: [
          flat(
            poly(
              [
                [-w * 0.8, -height * 0.54],
                [-w * 0.36, -height * 0.86],
                [w * 0.1, -height * 0.9],
                [-w * 0.3, -height * 0.6],
              ],
              5,
            ),
            paint,
            'light',
          ),
          flat(
            poly(
              [
                [w * 0.5, -height * 0.7],
                [w * 1.1, -height * 0.3],
                [w, w],
                [w * 0.6, w * 0.4],
              ],
              5,
            ),
            paint,
            'dark',
            0.6,
          ),
        ],
      },
    ),
    flat(mouth, shade(paint, -0.6), 'line'),
    inside && clip(mouth, at(0, w * 0.08, inside)),
    stroke(mouth, paint, 3.5),
  );
};

/** Arch of stones or wood over a way, on the ground at (0, 0). */
export const arch = (width = 100, height = width * 0.9, paint: Paint = 'stone', on?: Art): string => {
  // The height should stay above w: the legs end and the curve begins at -height + w, which would
  // otherwise lie at or below the ground.
  const [w, thick] = [width / 2, width * 0.17];
  // Goes up the left side, over the top and down the right, and is left open on purpose. At 100 by
  // 90 the curve starts at y = -40 with control points at -105, which puts the top at -88.75.
  const outer = `M${-w} 0L${-w} ${-height + w}C${-w} ${-height - w * 0.3} ${w} ${-height - w * 0.3} ${w} ${-height + w}L${w} 0`;
  // Comes back from the right foot to the left one and closes the shape. It starts with L and so
  // works only when joined to outer. At 100 by 90 its top is near -69.6, which leaves about 19
  // pixels of stone above the opening against 17 in the legs.
  const inner = `L${w - thick} 0L${w - thick} ${-height + w}C${w - thick} ${-height - w * 0.3 + thick * 1.5} ${-w + thick} ${-height - w * 0.3 + thick * 1.5} ${-w + thick} ${-height + w}L${-w + thick} 0Z`;
  // Joints on the legs are level and come in pairs, at 0.1, 0.28 and 0.46 of the height. Those in
  // the curve are turned about the point between the tops of the legs, so they spread like a fan;
  // from 0.4 w to 1.4 w they cross the full thickness of the stone. Whatever is passed as on gets
  // its origin at the top of the arch.
  return art(
    body(path(outer + inner), paint, {
      depth: 5,
      on: [
        times(3, (index) =>
          [-1, 1].map((side) =>
            stroke(
              line(
                [side * (w - thick), -height * (0.1 + index * 0.18)],
                [side * w, -height * (0.1 + index * 0.18)],
              ),
              paint,
              2.6,
              'line',
              0.6,
            ),
          ),
        ),
        [-50, -18, 18, 50].map((turn) =>
          at(0, -height + w, stroke(line([0, -w * 0.4], [0, -w * 1.4]), paint, 2.6, 'line', 0.6), {
            rotate: turn,
          }),
        ),
      ],
    }),
    at(0, -height, on),
  );
};

/** Log or plank on which moss and snow lie: a soft cap over something `width` wide, its middle at (0, 0). */
export const cap = (width = 60, paint: Paint = 'milk', drop = width * 0.16): string =>
  body(
    blob(
      [
        [-width / 2, 0],
        [-width * 0.3, -width * 0.2],
        [0, -width * 0.26],
        [width * 0.3, -width * 0.2],
        [width / 2, 0],
        [width * 0.34, drop * 0.4],
        [width * 0.2, drop * 1.2],
        [width * 0.04, drop * 0.3],
        [-width * 0.14, drop],
        [-width * 0.32, drop * 0.3],
      ],
      0.9,
    ),
    paint,
    { line: 2.8 },
  );

/** Round hill of sand, snow or soil with a steep side, on the ground at (0, 0). */
export const dune = (width = 130, height = width * 0.42, paint: Paint = 'sand'): string => {
  // The crest sits at 0.24 w to the right of the middle, so the left slope is long and the right
  // one steep. At a width of 130 that is x = 15.6 and y = -54.6.
  const w = width / 2;
  // The shadow starts at the same crest point as the outline, so both have to move together. From
  // there it winds down to 0.4 w, lower than the hill's front edge, and takes in everything to the
  // right. The two ripples lie on the lit slope, at 0.2 and 0.44 of the height, each rising by a
  // tenth in its middle.
  return art(
    body(
      path(
        `M${-w} 0C${-w * 0.5} ${-height * 0.3} ${-w * 0.1} ${-height} ${w * 0.24} ${-height}C${w * 0.5} ${-height * 0.96} ${w * 0.6} ${-height * 0.3} ${w} 0C${w * 0.5} ${w * 0.34} ${-w * 0.5} ${w * 0.34} ${-w} 0Z`,
      ),
      paint,
      {
        on: [
          flat(
            path(
              `M${w * 0.24} ${-height}C${w * 0.1} ${-height * 0.5} ${w * 0.36} ${-height * 0.1} ${w * 0.1} ${w * 0.4}L${w} ${w * 0.4}L${w} ${-height}Z`,
            ),
            paint,
            'dark',
            0.55,
          ),
        ],
      },
    ),
    [0.2, 0.44].map((y) =>
      stroke(
        curve([
          [-w * 0.62, -height * y],
          [-w * 0.34, -height * (y + 0.1)],
          [-w * 0.1, -height * y],
        ]),
        paint,
        2.8,
        'dark',
        0.8,
      ),
    ),
  );
};
