/*
 * Draws drinks, sweets, cakes and festive things such as a pumpkin, a market stall and a snowman,
 * as strings of SVG shapes. Each function derives a radius or half width from its size arguments,
 * builds outlines from it and hands them to the paint helpers. Pieces are listed from back to
 * front, and many joints depend on that order: handles, stems and sticks come before the body that
 * hides their ends. Art passed in by the caller, such as fillings, goods or a hat, is placed at a
 * fixed spot in that order. Nothing is kept between calls.
 */
import { cone, cylinder, FLAT } from '../iso.ts';
import { type Art, art, at, bodies, body, clip, flat, stroke, times, tube } from '../paint.ts';
import { type Paint, shade } from '../palette.ts';
import {
  around,
  blob,
  circle,
  cloud,
  curve,
  ellipse,
  line,
  type Point,
  path,
  poly,
  rect,
} from '../shapes.ts';

/** Mug or teacup standing on (0, 0). */
export const mug = (size = 44, paint: Paint = 'teal', drink: Paint = 'umber', on?: Art): string => {
  // Half the width at the rim; the handle sticks out further, to 1.6 of it on the right.
  const r = size / 2;
  // Both ends of the handle lie inside the wall, which is painted over them. Art in `on` belongs
  // to the wall, so the rim painted later can cover its top. The drink's ellipse is smaller than
  // the rim's, which leaves a ring of the lighter paint as the lip.
  return art(
    tube(
      [
        [r * 0.8, -size * 0.72],
        [r * 1.6, -size * 0.66],
        [r * 1.5, -size * 0.24],
        [r * 0.7, -size * 0.16],
      ],
      paint,
      size * 0.11,
    ),
    body(
      path(
        `M${-r} ${-size * 0.86}L${-r * 0.82} ${-size * 0.12}C${-r * 0.6} ${size * 0.12} ${r * 0.6} ${size * 0.12} ${r * 0.82} ${-size * 0.12}L${r} ${-size * 0.86}Z`,
      ),
      paint,
      { on },
    ),
    body(ellipse(0, -size * 0.86, r, r * 0.42), shade(paint, 0.2), { line: 2.8 }),
    flat(ellipse(0, -size * 0.84, r * 0.78, r * 0.28), drink),
  );
};

/** Goblet or trophy standing on (0, 0), with what fills it. */
export const goblet = (height = 70, paint: Paint = 'gold', filling?: Art, handles = true): string => {
  // Half the cup's width: 25.2 for a height of 70. The handles reach out to 1.6 of it.
  const r = height * 0.36;
  // The filling must come before the cup, which then hides its lower part. The cup's upper edge
  // sags from 0.96 of the height at the sides to 0.9 in the middle, and the filling's own (0, 0)
  // sits between the two at 0.94: y -65.8 for height 70, with the edge at -63 in the middle.
  // Whatever reaches above the edge stays visible.
  return art(
    handles &&
      [-1, 1].map((side) =>
        tube(
          [
            [side * r * 0.84, -height * 0.88],
            [side * r * 1.6, -height * 0.84],
            [side * r * 1.36, -height * 0.56],
            [side * r * 0.6, -height * 0.48],
          ],
          paint,
          height * 0.07,
        ),
      ),
    body(
      poly(
        [
          [-r * 0.7, 0],
          [-r * 0.5, -height * 0.12],
          [r * 0.5, -height * 0.12],
          [r * 0.7, 0],
          [0, height * 0.05],
        ],
        4,
      ),
      paint,
    ),
    body(rect(-height * 0.06, -height * 0.38, height * 0.12, height * 0.28, 3), paint, { line: 3 }),
    filling && at(0, -height * 0.94, filling),
    body(
      path(
        `M${-r} ${-height * 0.96}C${-r} ${-height * 0.44} ${-r * 0.5} ${-height * 0.34} 0 ${-height * 0.34}C${r * 0.5} ${-height * 0.34} ${r} ${-height * 0.44} ${r} ${-height * 0.96}C${r * 0.5} ${-height * 0.88} ${-r * 0.5} ${-height * 0.88} ${-r} ${-height * 0.96}Z`,
      ),
      paint,
      { gloss: true },
    ),
  );
};

/** Jug, teapot (with a lid) or watering can's belly standing on (0, 0). */
export const teapot = (
  size = 60,
  paint: Paint = 'sky',
  trim: Paint = 'gold',
  lid = true,
  on?: Art,
): string => {
  // The belly's half width. With size 60 it is 27.6, and the knob of the lid tops out at 2.11
  // times that, about 58, so size is roughly the height with the lid on.
  const r = size * 0.46;
  // Spout on the left and handle on the right are painted before the belly, which covers their
  // roots. The lid with its knob and the dark opening exclude each other and take the same place
  // at the top, so one of them is there for either value of the flag.
  return art(
    tube(
      [
        [-r * 0.8, -r * 0.5],
        [-r * 1.5, -r * 0.9],
        [-r * 1.66, -r * 1.6],
      ],
      paint,
      size * 0.13,
    ),
    tube(
      [
        [r * 0.76, -r * 1.5],
        [r * 1.66, -r * 1.4],
        [r * 1.5, -r * 0.6],
        [r * 0.8, -r * 0.4],
      ],
      paint,
      size * 0.1,
    ),
    body(
      blob(
        [
          [-r * 0.62, 0],
          [-r, -r * 0.86],
          [-r * 0.56, -r * 1.66],
          [r * 0.56, -r * 1.66],
          [r, -r * 0.86],
          [r * 0.62, 0],
          [0, r * 0.1],
        ],
        0.95,
      ),
      paint,
      { gloss: true, on },
    ),
    lid && [
      body(ellipse(0, -r * 1.68, r * 0.62, r * 0.22), trim, { line: 3 }),
      body(circle(0, -r * 1.94, r * 0.17), trim, { line: 2.8 }),
    ],
    !lid && body(ellipse(0, -r * 1.68, r * 0.58, r * 0.2), shade(paint, -0.3), { line: 3 }),
  );
};

/** Lollipop on a stick rooted at (0, 0). */
export const lollipop = (height = 90, first: Paint = 'pink', second: Paint = 'milk'): string => {
  // The sweet's radius. Its centre is put at -height + r so that its top touches -height exactly:
  // for 90 the radius is 25.2 and the centre is at y -64.8.
  const r = height * 0.28;
  // Angle and distance grow together from the centre, which makes the spiral.
  const spiral = Array.from({ length: 26 }, (_, index): Point => {
    // In radians. The last point has 25 * 0.55 = 13.75, a little over two turns.
    const angle = index * 0.55;
    // Index 25 of 26 gives 0.96 of the radius, so the middle of the line never quite reaches the
    // rim.
    return [Math.cos(angle) * r * (index / 26), -height + r + Math.sin(angle) * r * (index / 26)];
  });
  // The stick runs up to the centre of the sweet, whose disc then hides the upper part.
  return art(
    tube(
      [
        [0, 0],
        [0, -height + r],
      ],
      'milk',
      Math.max(4, height * 0.06),
      2.4,
    ),
    body(circle(0, -height + r, r), first, {
      on: stroke(curve(spiral), second, r * 0.2, 'light'),
      gloss: true,
    }),
  );
};

/** Wrapped sweet; (0, 0) is its centre. */
export const candy = (r = 20, paint: Paint = 'red', stripe: Paint = 'milk'): string =>
  art(
    [-1, 1].map((side) =>
      at(
        0,
        0,
        body(
          poly(
            [
              [r * 0.7, 0],
              [r * 1.7, -r * 0.66],
              [r * 1.5, 0],
              [r * 1.7, r * 0.66],
            ],
            3,
          ),
          paint,
          { line: 2.8 },
        ),
        { flip: side < 0 },
      ),
    ),
    body(circle(0, 0, r), paint, {
      gloss: true,
      on: [-0.5, 0.3].map((x) =>
        stroke(
          curve([
            [r * x, -r],
            [r * (x + 0.34), 0],
            [r * x, r],
          ]),
          stripe,
          r * 0.24,
          'light',
        ),
      ),
    }),
  );

/** Ice cream in its cone, the tip at (0, 0); one ball for each colour. */
export const iceCream = (height = 100, balls: Paint[] = ['rose'], on?: Art): string => {
  // Radius of a ball, and nearly half the cone's width at its rim.
  const r = height * 0.24;
  // The balls are painted before the cone, so its rim cuts off their undersides. Without balls
  // only the cone and `on` remain.
  return art(
    balls.map((paint, index) => {
      // One ball sits in the middle, two stand side by side, and three form a pile with the last
      // on top. Further balls start again at the first place because of the remainder, so a fourth
      // covers the first.
      const place: Point =
        balls.length === 1
          ? [0, 0]
          : balls.length === 2
            ? [(index - 0.5) * r * 1.1, 0]
            : ([
                [-r * 0.62, 0],
                [r * 0.62, 0],
                [0, -r * 0.96],
              ][index % 3] as Point);
      // For height 100 the centre is at y -69.6, only 9.6 above the cone's rim at -60, while the
      // radius is 24: the ball sinks well into the cone. The third ball of a pile is at -92.64,
      // which is why `on` is lifted by another 14.4 when there are more than two.
      return at(
        place[0],
        -height * 0.6 - r * 0.4 + place[1],
        body(cloud(0, 0, r * 1.1, r, 9, 0.2), paint, { gloss: true }),
      );
    }),
    at(0, -height - (balls.length > 2 ? r * 0.6 : 0), on),
    body(
      poly(
        [
          [-r * 1.02, -height * 0.6],
          [r * 1.02, -height * 0.6],
          [0, 0],
        ],
        [4, 4, 5],
      ),
      'honey',
      {
        on: times(5, (index) => [
          stroke(
            line([-r * 2 + index * r * 0.7, -height * 0.62], [-r + index * r * 0.7, 0]),
            'honey',
            2.4,
            'dark',
          ),
          stroke(
            line([r * 2 - index * r * 0.7, -height * 0.62], [r - index * r * 0.7, 0]),
            'honey',
            2.4,
            'dark',
          ),
        ]),
      },
    ),
  );
};

/** Round cake on the ground at (0, 0), one tier for each colour, icing running down. */
export const cake = (r = 44, tiers: Paint[] = ['rose', 'cream'], on?: Art, icing: Paint = 'milk'): string => {
  // Height of one tier, the same for all: 22.88 for r 44.
  const height = r * 0.52;
  // The tiers go from the bottom up, so each one covers the middle of the lid below it. What is in
  // `on` stands on the top of the last tier, or on the ground if the list is empty.
  return art(
    tiers.map((paint, index) => {
      // Each tier loses 0.26 of the bottom radius, not of the one before: 44, 32.56, 21.12 and
      // 9.68. Four tiers are the limit, as a fifth would come out below zero.
      const size = r * (1 - index * 0.26);
      // The icing follows the front edge of the lid in six steps of a third of the radius. The
      // square root gives the circle's depth at that x, FLAT squeezes it to the ellipse, and the
      // max with 0 keeps a rounding error at the sides from taking the root of a negative number.
      // For size 44 the first step ends at x -29.33 with root 0.745. The drips hang 8 or 15 by
      // turns, whatever the size.
      return at(0, -index * height, [
        cylinder(size, height, paint, { lid: icing }),
        flat(
          path(
            `M${-size} ${-height}${Array.from({ length: 6 }, (_, drip) => {
              const x = -size + (drip * size) / 3;
              const y = -height + Math.sqrt(Math.max(0, 1 - ((x + size / 6) / size) ** 2)) * size * FLAT;
              return `Q${x + size / 12} ${y + (drip % 2 ? 15 : 8)} ${x + size / 3} ${-height + Math.sqrt(Math.max(0, 1 - ((x + size / 3) / size) ** 2)) * size * FLAT}`;
            }).join('')}Z`,
          ),
          icing,
          'light',
        ),
      ]);
    }),
    at(0, -tiers.length * height, on),
  );
};

/** Egg; (0, 0) is its centre. */
export const egg = (r = 24, paint: Paint = 'cream', band?: Paint): string =>
  body(
    path(
      `M0 ${-r * 1.32}C${r * 0.7} ${-r * 1.32} ${r} ${-r * 0.2} ${r} ${r * 0.2}C${r} ${r * 1.24} ${-r} ${r * 1.24} ${-r} ${r * 0.2}C${-r} ${-r * 0.2} ${-r * 0.7} ${-r * 1.32} 0 ${-r * 1.32}Z`,
    ),
    paint,
    {
      gloss: true,
      on: band && [
        flat(
          poly(
            Array.from(
              { length: 13 },
              (_, index): Point => [-r + (index * r) / 6, index % 2 ? -r * 0.34 : -r * 0.02],
            ).concat([
              [r, r * 0.3],
              [-r, r * 0.3],
            ]),
          ),
          band,
        ),
        [-0.6, 0, 0.6].map((x) => flat(circle(r * x, r * 0.62, r * 0.11), band)),
      ],
    },
  );

/** Pumpkin on the ground at (0, 0), with a face if it is a lantern. */
export const pumpkin = (width = 70, paint: Paint = 'flame', lantern = false, stem = true): string => {
  // Half the width, and a height that follows from the full width: 70 gives 35 and 51.8.
  const [w, h] = [width / 2, width * 0.74];
  // Half of the 4.5 stroke falls inside the shape and is covered by the yellow fill that follows,
  // so an edge of 2.25 in the pumpkin's colour remains. Swapped, the stroke would eat into the
  // light.
  const glowing = (shape: ReturnType<typeof poly>) => [
    stroke(shape, paint, 4.5),
    flat(shape, 'lemon', 'light'),
  ];
  // The stem starts inside the middle rib, which hides its root. The ribs run in pairs from the
  // outside to the middle one; the outer pair ends exactly at -w and w, so the pumpkin keeps the
  // asked width, while the middle rib dips 0.06 of the height below the ground line.
  return art(
    stem &&
      tube(
        [
          [0, -h * 0.9],
          [w * 0.06, -h * 1.12],
          [w * 0.28, -h * 1.2],
        ],
        'moss',
        width * 0.1,
      ),
    bodies(
      [
        ellipse(-w * 0.58, -h * 0.44, w * 0.42, h * 0.44),
        ellipse(w * 0.58, -h * 0.44, w * 0.42, h * 0.44),
        ellipse(-w * 0.3, -h * 0.46, w * 0.42, h * 0.5),
        ellipse(w * 0.3, -h * 0.46, w * 0.42, h * 0.5),
        ellipse(0, -h * 0.46, w * 0.36, h * 0.52),
      ],
      paint,
    ),
    lantern && [
      glowing(
        poly(
          [
            [-w * 0.5, -h * 0.5],
            [-w * 0.32, -h * 0.74],
            [-w * 0.14, -h * 0.5],
          ],
          2,
        ),
      ),
      glowing(
        poly(
          [
            [w * 0.5, -h * 0.5],
            [w * 0.32, -h * 0.74],
            [w * 0.14, -h * 0.5],
          ],
          2,
        ),
      ),
      glowing(
        poly(
          [
            [-w * 0.52, -h * 0.34],
            [-w * 0.2, -h * 0.24],
            [0, -h * 0.32],
            [w * 0.2, -h * 0.24],
            [w * 0.52, -h * 0.34],
            [w * 0.24, -h * 0.06],
            [-w * 0.24, -h * 0.06],
          ],
          3,
        ),
      ),
    ],
  );
};

/** Balloon on a string tied at (0, 0). */
export const balloon = (height = 100, paint: Paint = 'red', sway = 0): string => {
  // With the centre at -height + r the balloon's top is at -height: for 100, radius 24 and centre
  // at y -76.
  const r = height * 0.24;
  // The foot of the string stays at (0, 0) while sway moves the balloon and the string's upper end
  // by its full value. The middle point gets 0.3 of it plus 3, so the string bends slightly even
  // at sway 0; sway 20 puts it at x 9.
  return art(
    stroke(
      curve([
        [0, 0],
        [sway * 0.3 + 3, -height * 0.3],
        [sway, -height + r * 2.3],
      ]),
      'ink',
      2,
      'base',
      0.7,
    ),
    at(sway, -height + r, [
      body(
        poly(
          [
            [-4, r * 1.14],
            [4, r * 1.14],
            [0, r],
          ],
          1,
        ),
        paint,
        { line: 2 },
      ),
      body(
        blob([
          [0, -r],
          [r * 0.86, -r * 0.5],
          [r * 0.8, r * 0.34],
          [0, r * 1.1],
          [-r * 0.8, r * 0.34],
          [-r * 0.86, -r * 0.5],
        ]),
        paint,
        { gloss: true },
      ),
    ]),
  );
};

/** Parasol on a pole rooted at (0, 0). */
export const parasol = (
  height = 110,
  r = height * 0.5,
  first: Paint = 'red',
  second: Paint = 'cream',
): string =>
  art(
    tube(
      [
        [0, 0],
        [0, -height * 0.9],
      ],
      'wood',
      6,
    ),
    at(0, -height * 0.66, [
      cone(
        r,
        height * 0.32,
        second,
        [-0.72, -0.1, 0.5].map((x) =>
          flat(
            poly([
              [0, -height * 0.32],
              [r * x, r],
              [r * (x + 0.34), r],
            ]),
            first,
          ),
        ),
      ),
      body(circle(0, -height * 0.34, 5), 'gold', { line: 2.2 }),
    ]),
  );

/** Market stall on the ground at (0, 0): counter with goods under a striped awning. */
export function stall(
  width = 130,
  options: { first?: Paint; second?: Paint; wood?: Paint; goods?: Art; sign?: Art } = {},
): string {
  // The defaults apply per field, so a caller may give just the goods or nothing at all.
  const { first = 'red', second = 'cream', wood = 'wood', goods, sign } = options;
  const w = width / 2;
  // This one outline serves three times, as the base colour, as the clip for the stripes and as
  // the final contour, so the three can't drift apart.
  const awning = path(
    `M${-w * 0.82} ${-width * 0.98}L${w * 0.82} ${-width * 0.98}L${w * 1.06} ${-width * 0.66}L${-w * 1.06} ${-width * 0.66}Z`,
  );
  // Must stay even: half of this number is painted as stripes and the flaps below alternate by
  // index, which keeps each flap in the colour of the stripe above it.
  const stripes = 8;
  // The awning's lower edge, 2.12 times w, shared out evenly: 17.225 for width 130.
  const step = (w * 2.12) / stripes;
  // From back to front: dark inside, posts, goods, counter, sign, awning. The goods stand with
  // their (0, 0) on the counter's upper edge, y -46.8 for width 130, and anything below that is
  // hidden by the counter. The awning is first filled without a line, because the stripes would
  // paint over it; the contour is stroked after them, and the flaps come last to cover the lower
  // edge.
  return art(
    flat(
      poly([
        [-w * 0.8, -width * 0.9],
        [w * 0.8, -width * 0.9],
        [w * 0.8, -width * 0.3],
        [-w * 0.8, -width * 0.3],
      ]),
      'timber',
      'line',
    ),
    [-0.84, 0.84].map((x) =>
      tube(
        [
          [w * x, 0],
          [w * x, -width * 0.84],
        ],
        wood,
        8,
      ),
    ),
    at(0, -width * 0.36, goods),
    body(rect(-w * 0.94, -width * 0.36, w * 1.88, width * 0.4, 5), wood, {
      on: [
        times(3, (index) =>
          stroke(
            line([-w, -width * (0.26 - index * 0.11)], [w, -width * (0.26 - index * 0.11)]),
            wood,
            2.2,
            'line',
            0.5,
          ),
        ),
        flat(rect(-w, -width * 0.36, w * 2, 9), wood, 'light'),
      ],
    }),
    at(0, -width * 0.13, sign),
    body(awning, second, { line: 0 }),
    clip(
      awning,
      times(stripes / 2, (index) => {
        // Left edge of every second stripe. For width 130 these are -68.9, -34.45, 0 and 34.45;
        // the gaps between show the second colour.
        const x = -w * 1.06 + index * 2 * step;
        // The factor 0.78 draws the upper corners towards the middle, so the stripes narrow along
        // with the awning. They overshoot it above and below and need the clip.
        return flat(
          poly([
            [x * 0.78, -width],
            [(x + step) * 0.78, -width],
            [x + step, -width * 0.64],
            [x, -width * 0.64],
          ]),
          first,
        );
      }),
    ),
    stroke(awning, first),
    times(stripes, (index) =>
      body(
        path(
          `M${-w * 1.06 + index * step} ${-width * 0.665}L${-w * 1.06 + (index + 1) * step} ${-width * 0.665}C${-w * 1.06 + (index + 1) * step} ${-width * 0.53} ${-w * 1.06 + index * step} ${-width * 0.53} ${-w * 1.06 + index * step} ${-width * 0.665}Z`,
        ),
        index % 2 ? second : first,
        { line: 2.8 },
      ),
    ),
  );
}

/** Snowman on the ground at (0, 0). */
export const snowman = (height = 110, hat?: Art, scarf: Paint = 'red'): string => {
  // The head's radius, by which the face and scarf are placed sideways.
  const r = height * 0.22;
  // The head is painted over the top of the belly, and the scarf must follow both because it
  // covers the seam at about half the height. A hat is placed with its (0, 0) at the centre of the
  // head, not on the crown, so its brim has to be drawn about r higher: 24.2 for height 110.
  return art(
    body(ellipse(0, -height * 0.24, height * 0.32, height * 0.27), 'milk', { depth: 8 }),
    [
      [-1, -0.4],
      [1, -0.44],
    ].map(([side, y]) =>
      tube(
        [
          [side! * height * 0.24, height * y!],
          [side! * height * 0.44, height * (y! - 0.14)],
        ],
        'timber',
        4,
        2,
      ),
    ),
    body(circle(0, -height * 0.7, r), 'milk', { depth: 6 }),
    tube(
      [
        [-r * 0.86, -height * 0.52],
        [0, -height * 0.48],
        [r * 0.86, -height * 0.52],
      ],
      scarf,
      height * 0.085,
    ),
    tube(
      [
        [r * 0.5, -height * 0.48],
        [r * 0.7, -height * 0.32],
      ],
      scarf,
      height * 0.075,
    ),
    [-0.36, 0.36].map((x) => flat(circle(r * x, -height * 0.75, r * 0.12), 'ink', 'line')),
    body(
      poly(
        [
          [0, -height * 0.72],
          [r * 0.95, -height * 0.66],
          [0, -height * 0.63],
        ],
        2,
      ),
      'flame',
      { line: 2.4 },
    ),
    [0.34, 0.22].map((y) => flat(circle(0, -height * y, r * 0.13), 'ink', 'line')),
    at(0, -height * 0.7, hat),
  );
};

/** Six-armed snowflake; (0, 0) is its centre. */
export const snowflake = (r = 30, paint: Paint = 'sky'): string => {
  // Draws all six arms in one width and tone, each a spoke with a V near its tip, turned by 60
  // degrees.
  const arm = (width: number, plane: 'line' | 'base' | 'shine') =>
    times(6, (index) =>
      at(
        0,
        0,
        [
          stroke(line([0, 0], [0, -r]), paint, width, plane),
          stroke(line([-r * 0.26, -r * 0.84], [0, -r * 0.56], [r * 0.26, -r * 0.84]), paint, width, plane),
        ],
        { rotate: index * 60 },
      ),
    );
  // Whole flakes are laid over each other, wide to narrow. Finishing arm by arm instead would let
  // the dark edge of one arm cross the light middle of the others at the centre. For r 30 the
  // widths are 10.2, 6 and 2.1, so the edge shows 2.1 on each side.
  return art(arm(r * 0.34, 'line'), arm(r * 0.2, 'base'), arm(r * 0.07, 'shine'));
};

/** Notes, stars or hearts on a ring: a garland around (0, 0). */
export const garland = (rx: number, ry: number, pieces: Art[]): string =>
  art(around(pieces.length, 0, 0, rx, ry).map(([x, y], index) => at(x, y, pieces[index])));

/** Steam that rises in two curls from (x, y). */
export const steam = (height = 30, width = height * 0.5, y = 0, x = 0): string =>
  [-0.5, 0.5]
    .map((side, index) => {
      // The second curl is shorter. With the defaults the feet are at x -7.5 and 7.5 and the
      // heights 30 and 24.
      const [foot, h] = [x + side * width, height * (index ? 0.8 : 1)];
      // The points swing right, left and right again by fractions of the width, so a wider pair
      // also curls more.
      const way = curve([
        [foot, y],
        [foot + width * 0.28, y - h * 0.3],
        [foot - width * 0.22, y - h * 0.64],
        [foot + width * 0.14, y - h],
      ]);
      // A broad see-through stroke with a thin bright one along the same way gives the soft edge.
      return art(
        stroke(way, 'milk', height * 0.17, 'base', 0.6),
        stroke(way, 'milk', height * 0.08, 'shine'),
      );
    })
    .join('');

/** Marshmallows in a heap on the ground at (0, 0). */
export const marshmallows = (width = 40): string =>
  art(
    [
      [-0.28, 0],
      [0.28, 0.02],
      [0, -0.36],
    ].map(([x, y], index) =>
      at(
        x! * width,
        y! * width,
        cylinder(width * 0.24, width * 0.3, index % 2 ? 'rose' : 'milk', { line: 2.6 }),
      ),
    ),
  );

/** Lattice of a waffle, upwards from (0, 0), for surfaces. */
export const waffle = (paint: Paint = 'honey', width = 100, height = 100, size = 13): string =>
  [-1, 1]
    .map((side) =>
      times(Math.ceil((width + height) / size) + 1, (index) => {
        // Where the bar crosses half height. As a bar shifts sideways by the full height on its
        // way up, the row starts half a height outside the left edge and has to end as far outside
        // the right one. With 100 by 100 and size 13 that takes 17 bars, from x -100 to 108.
        const x = -width / 2 - height / 2 + index * size;
        // The side only swaps the lean, giving the two crossing sets at 45 degrees. Their ends
        // stick out past the width, so the surface that carries the lattice has to trim them.
        const [from, to]: [Point, Point] =
          side > 0
            ? [
                [x - height / 2, 0],
                [x + height / 2, -height],
              ]
            : [
                [x + height / 2, 0],
                [x - height / 2, -height],
              ];
        // The light line is shifted up and left by a fixed 1.5, so it reads as a lit edge beside
        // the dark groove.
        return art(
          stroke(line(from, to), paint, size * 0.24, 'dark'),
          at(-1.5, -1.5, stroke(line(from, to), paint, size * 0.1, 'light', 0.8)),
        );
      }),
    )
    .join('');

/** Scoop of ice cream; (0, 0) is the middle of its lower edge. */
export const scoop = (r = 22, paint: Paint = 'rose', sauce?: Paint): string =>
  art(
    bodies(
      [
        circle(0, -r * 0.84, r),
        ...[-0.8, -0.4, 0, 0.4, 0.8].map((x, index) =>
          circle(x * r, index % 2 ? r * 0.02 : -r * 0.08, r * 0.26),
        ),
      ],
      paint,
      { line: r < 16 ? 2.4 : 3.2 },
    ),
    sauce &&
      body(
        path(
          `M${-r * 0.84} ${-r * 1.14}C${-r * 0.8} ${-r * 1.7} ${-r * 0.4} ${-r * 1.88} 0 ${-r * 1.88}C${r * 0.4} ${-r * 1.88} ${r * 0.8} ${-r * 1.7} ${r * 0.84} ${-r * 1.14}C${r * 0.7} ${-r * 0.8} ${r * 0.54} ${-r * 0.86} ${r * 0.46} ${-r * 1.1}C${r * 0.34} ${-r * 1.3} ${r * 0.2} ${-r * 0.6} ${r * 0.02} ${-r * 0.66}C${-r * 0.18} ${-r * 0.72} ${-r * 0.16} ${-r * 1.24} ${-r * 0.34} ${-r * 1.14}C${-r * 0.5} ${-r * 1.0} ${-r * 0.72} ${-r * 0.76} ${-r * 0.84} ${-r * 1.14}Z`,
        ),
        sauce,
        { line: 2.4 },
      ),
    flat(ellipse(-r * 0.36, -r * 1.32, r * 0.22, r * 0.12), 'milk', 'shine', 0.8),
  );

/** Soft ice cream or whipped cream in rings, rising from (0, 0) to its tip. */
export const softServe = (r = 30, height = r * 1.8, paint: Paint = 'cream', rings = 4): string =>
  art(
    times(rings, (index) => {
      // Runs from 0 up to but not including 1: with four rings 0, 0.25, 0.5 and 0.75.
      const part = index / rings;
      // The rings narrow evenly: 30, 23.85, 17.7 and 11.55 for r 30.
      const wide = r * (1 - part * 0.82);
      // Neighbouring rings are 0.84 of height / rings apart, but each is 1.44 of it tall, so they
      // overlap for any number of rings, the upper over the lower. For height 54 and four rings
      // that is 11.34 apart and 19.44 tall. The tip comes after the loop and covers the top.
      return at(
        0,
        -part * height * 0.84 - height * 0.1,
        body(ellipse(0, 0, wide, (height / rings) * 0.72), paint, { line: r < 18 ? 2.4 : 3.2 }),
        { rotate: -7 },
      );
    }),
    at(
      0,
      -height * 0.78,
      body(
        path(
          `M${-r * 0.24} 0C${-r * 0.2} ${-height * 0.12} 0 ${-height * 0.14} ${r * 0.16} ${-height * 0.28}C${r * 0.24} ${-height * 0.14} ${r * 0.3} ${-height * 0.04} ${r * 0.22} ${height * 0.02}Z`,
        ),
        paint,
        { line: r < 18 ? 2.2 : 3 },
      ),
    ),
  );
