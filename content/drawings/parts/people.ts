/*
 * Draws heads, hats, whole figures, a pointing hand and sitting animals as strings of SVG markup.
 * Almost every measure is a part of one radius or height, so a drawing keeps its proportions at
 * any size, while some line widths have a lower limit. `face` is shared: `head` puts it on people
 * and `critter` on animals, and `figure` sets a `head` on a dressed body. Layers are painted from
 * back to front, so moving an entry in a list changes what hides what. Options that are left out
 * or false simply add no layer.
 */
import { type Art, art, at, bodies, body, flat, highlight, stroke, tube } from '../paint.ts';
import { type Paint, shade } from '../palette.ts';
import { blob, circle, curve, ellipse, heart, type Point, petal, poly } from '../shapes.ts';

/**
 * The mood is read twice in `face`, once for the eyes and once for the mouth. Sleeping and
 * laughing close the eyes, grumpy adds brows, surprised and laughing open the mouth. A new mood
 * gets plain open eyes by itself, but needs an entry in the table of mouth bends.
 */
export type Mood = 'happy' | 'calm' | 'laughing' | 'sleeping' | 'surprised' | 'grumpy';

/** Eyes, cheeks and mouth for a head of radius `r` with its centre at (0, 0). */
export function face(
  r: number,
  mood: Mood = 'happy',
  options: { cheeks?: Paint; eyes?: Paint; wide?: number } = {},
): string {
  // `wide` is the distance of each eye from the middle as a part of `r`. The cheeks follow it, 0.2
  // further out. `eyes` also colours the brows and the closed mouth.
  const { cheeks = 'coral', eyes = 'ink', wide = 0.4 } = options;
  const eye = (side: number): string => {
    const [x, y] = [side * r * wide, -r * 0.02];
    if (mood === 'sleeping' || mood === 'laughing') {
      // Since y grows downwards, a positive bend sags like a closed lid, and a negative one arches
      // up like an eye squeezed by laughter.
      const bend = mood === 'sleeping' ? 0.12 : -0.14;
      return stroke(
        curve([
          [x - r * 0.15, y],
          [x, y + r * bend],
          [x + r * 0.15, y],
        ]),
        eyes,
        Math.max(2, r * 0.08),
      );
    }
    // The glint is shifted to the left in both eyes and not mirrored by `side`, so the light seems
    // to come from one direction.
    return art(
      flat(ellipse(x, y, r * 0.125, r * 0.175), eyes, 'line'),
      flat(circle(x - r * 0.035, y - r * 0.07, r * 0.052), 'milk', 'shine'),
      mood === 'grumpy' &&
        stroke(
          curve([
            [x - side * r * 0.16, y - r * 0.2],
            [x + side * r * 0.16, y - r * 0.3],
          ]),
          eyes,
          Math.max(2, r * 0.08),
        ),
    );
  };
  const mouth = (): string => {
    const y = r * 0.34;
    if (mood === 'surprised') return flat(ellipse(0, y + r * 0.06, r * 0.1, r * 0.13), 'berry', 'line');
    if (mood === 'laughing')
      return body(
        poly(
          [
            [-r * 0.26, y - r * 0.06],
            [r * 0.26, y - r * 0.06],
            [r * 0.12, y + r * 0.24],
            [-r * 0.12, y + r * 0.24],
          ],
          r * 0.12,
        ),
        'berry',
        { line: Math.max(1.8, r * 0.05), depth: 1 },
      );
    // Only the four moods with a closed mouth get here, as the other two have returned. Positive
    // bends smile: with r = 50 a happy mouth has its corners at y = 17 and its middle at 24, while
    // a grumpy middle rises to 12.
    const bend = { happy: 0.14, calm: 0.05, sleeping: 0.05, grumpy: -0.1 }[mood];
    return stroke(
      curve([
        [-r * 0.18, y],
        [0, y + r * bend],
        [r * 0.18, y],
      ]),
      eyes,
      Math.max(2, r * 0.075),
    );
  };
  // Cheeks go first, so that eyes and mouth stay whole where they overlap.
  return art(
    [-1, 1].map((side) =>
      flat(ellipse(side * r * (wide + 0.2), r * 0.24, r * 0.15, r * 0.1), cheeks, 'base', 0.55),
    ),
    eye(-1),
    eye(1),
    mouth(),
  );
}

/** Hats sit on a head of radius `r` whose centre is (0, 0). */
export const hats = {
  // The brim is painted first and the crown over it, its lower edge bulging by 0.14 r to look
  // round. The band is drawn wider than the crown, out to r on both sides, as a layer on the
  // crown's surface.
  straw: (r: number, paint: Paint = 'straw', band: Paint = 'red'): string =>
    at(0, -r * 0.56, [
      body(ellipse(0, 0, r * 1.42, r * 0.36), paint),
      body(
        poly(
          [
            [-r * 0.78, 0],
            [-r * 0.62, -r * 0.74],
            [r * 0.62, -r * 0.74],
            [r * 0.78, 0],
            [0, r * 0.14],
          ],
          r * 0.22,
        ),
        paint,
        {
          on: flat(
            poly([
              [-r, -r * 0.28],
              [r, -r * 0.28],
              [r, 0],
              [0, r * 0.12],
              [-r, 0],
            ]),
            band,
          ),
        },
      ),
    ]),
  // Built like the straw hat, brim first, but the cone's top is bent: its highest point lies 0.74
  // r to the right. The light dot sits above the band, whose upper edge is at -0.3 r.
  wizard: (r: number, paint: Paint = 'violet', band: Paint = 'gold'): string =>
    at(0, -r * 0.52, [
      body(ellipse(0, 0, r * 1.4, r * 0.36), paint),
      body(
        blob(
          [
            [-r * 0.8, 0],
            [-r * 0.4, -r * 0.9],
            [r * 0.1, -r * 1.6],
            [r * 0.74, -r * 1.78],
            [r * 0.46, -r * 1.2],
            [r * 0.66, -r * 0.5],
            [r * 0.8, 0],
            [0, r * 0.14],
          ],
          0.8,
        ),
        paint,
        {
          on: [
            flat(
              poly([
                [-r, -r * 0.3],
                [r, -r * 0.3],
                [r, 0],
                [0, r * 0.1],
                [-r, 0],
              ]),
              band,
            ),
            at(r * 0.02, -r * 0.86, flat(circle(0, 0, r * 0.12), 'lemon', 'light')),
          ],
        },
      ),
    ]),
  // The outer tips are lower than the middle one, hence the two heights for the balls: 0.74 r at
  // the sides and 0.92 r in the middle, each slightly above its tip at 0.7 r or 0.86 r.
  crown: (r: number, paint: Paint = 'gold', jewel: Paint = 'red'): string =>
    at(0, -r * 0.62, [
      body(
        poly(
          [
            [-r * 0.74, 0],
            [-r * 0.86, -r * 0.7],
            [-r * 0.38, -r * 0.4],
            [0, -r * 0.86],
            [r * 0.38, -r * 0.4],
            [r * 0.86, -r * 0.7],
            [r * 0.74, 0],
            [0, r * 0.14],
          ],
          r * 0.07,
        ),
        paint,
        { gloss: true },
      ),
      body(circle(0, -r * 0.22, r * 0.13), jewel, { line: 2 }),
      [-1, 0, 1].map((side) =>
        body(circle(side * r * 0.86, -r * (side ? 0.74 : 0.92), r * 0.1), jewel, { line: 2 }),
      ),
    ]),
  // The soft part falls over to the right, where its end and the ball meet near x = 1.2 r. The
  // trim across the forehead comes after it and hides its lower edge.
  cap: (r: number, paint: Paint = 'red', tassel: Paint = 'milk'): string =>
    at(0, -r * 0.4, [
      body(
        blob(
          [
            [-r * 0.92, 0],
            [-r * 0.6, -r * 0.8],
            [r * 0.3, -r * 1.06],
            [r * 1.2, -r * 0.5],
            [r * 1.24, r * 0.14],
            [r * 0.86, -r * 0.1],
            [r * 0.9, 0],
            [0, -r * 0.16],
          ],
          0.8,
        ),
        paint,
      ),
      body(
        poly(
          [
            [-r, -r * 0.16],
            [0, -r * 0.36],
            [r, -r * 0.16],
            [r, r * 0.14],
            [0, -r * 0.04],
            [-r, r * 0.14],
          ],
          r * 0.14,
        ),
        tassel,
        { line: 2.8 },
      ),
      body(circle(r * 1.22, r * 0.2, r * 0.22), tassel, { line: 2.8 }),
    ]),
  // The three puffs go into one `bodies` call and the band follows, covering their lower parts
  // from -0.6 r down.
  chef: (r: number, paint: Paint = 'milk'): string =>
    at(0, -r * 0.6, [
      bodies(
        [
          circle(-r * 0.46, -r * 0.72, r * 0.46),
          circle(r * 0.46, -r * 0.72, r * 0.46),
          circle(0, -r * 0.92, r * 0.52),
        ],
        paint,
      ),
      body(
        poly(
          [
            [-r * 0.7, -r * 0.6],
            [r * 0.7, -r * 0.6],
            [r * 0.72, r * 0.02],
            [0, r * 0.14],
            [-r * 0.72, r * 0.02],
          ],
          r * 0.08,
        ),
        paint,
      ),
    ]),
  // The lower edge rises in the middle, so the brim's two ends hang lower than its front. The gold
  // line follows that arch a little higher up.
  pirate: (r: number, paint: Paint = 'night'): string =>
    at(0, -r * 0.46, [
      body(
        blob(
          [
            [-r * 1.34, r * 0.02],
            [-r * 0.96, -r * 0.6],
            [0, -r * 1.0],
            [r * 0.96, -r * 0.6],
            [r * 1.34, r * 0.02],
            [0, -r * 0.1],
          ],
          0.8,
        ),
        paint,
      ),
      stroke(
        curve([
          [-r * 1.2, -r * 0.02],
          [0, -r * 0.2],
          [r * 1.2, -r * 0.02],
        ]),
        'gold',
        r * 0.09,
        'base',
      ),
      at(0, -r * 0.5, flat(circle(0, 0, r * 0.17), 'milk')),
    ]),
};

export interface HeadOptions {
  skin?: Paint;
  hair?: Paint;
  /**
   * `long` and `bun` add a piece behind the head and keep the same front hair as `short`; `bald`
   * leaves out the front hair and adds nothing.
   */
  style?: 'short' | 'long' | 'bun' | 'bald';
  mood?: Mood;
  /**
   * Has no default: without a paint there is no beard.
   */
  beard?: Paint;
  ears?: boolean;
}

/** Head with hair and face; (0, 0) is its centre. */
export function head(r: number, options: HeadOptions = {}): string {
  const { skin = 'skin', hair = 'timber', style = 'short', mood = 'happy', beard, ears = true } = options;
  // The order carries the picture. Long hair, bun and ears lie behind the skull, which hides the
  // ears' inner part: they run from 0.8 r to 1.16 r. The beard comes before the face, because its
  // upper edge is at 0.2 r in the middle and the mouth at 0.34 r would otherwise vanish under it.
  // The nose is last.
  return art(
    style === 'long' &&
      body(
        blob(
          [
            [-r * 0.98, -r * 0.3],
            [-r * 0.6, -r * 1.05],
            [r * 0.6, -r * 1.05],
            [r * 0.98, -r * 0.3],
            [r * 1.16, r * 1.1],
            [r * 0.5, r * 1.3],
            [-r * 0.5, r * 1.3],
            [-r * 1.16, r * 1.1],
          ],
          0.8,
        ),
        hair,
      ),
    style === 'bun' && body(circle(0, -r * 1.16, r * 0.4), hair),
    ears &&
      [-1, 1].map((side) =>
        body(ellipse(side * r * 0.98, r * 0.08, r * 0.18, r * 0.22), skin, { line: 2.6 }),
      ),
    body(ellipse(0, 0, r, r * 0.96), skin),
    beard &&
      body(
        blob(
          [
            [-r * 0.96, r * 0.02],
            [-r * 0.4, r * 0.3],
            [0, r * 0.2],
            [r * 0.4, r * 0.3],
            [r * 0.96, r * 0.02],
            [r * 0.72, r * 0.9],
            [0, r * 1.36],
            [-r * 0.72, r * 0.9],
          ],
          0.9,
        ),
        beard,
      ),
    style !== 'bald' &&
      body(
        blob(
          [
            [-r * 1.03, r * 0.02],
            [-r * 0.92, -r * 0.66],
            [0, -r * 1.12],
            [r * 0.92, -r * 0.66],
            [r * 1.03, r * 0.02],
            [r * 0.72, -r * 0.36],
            [r * 0.1, -r * 0.46],
            [-r * 0.5, -r * 0.34],
          ],
          0.8,
        ),
        hair,
        { line: 3 },
      ),
    face(r, mood),
    flat(ellipse(0, r * 0.14, r * 0.08, r * 0.06), skin, 'dark'),
  );
}

/**
 * The whole object is handed on to `head`, so hair, mood, beard and ears work here unchanged.
 * `skin` is read in both places and must keep the same default, or hands and face would differ.
 */
export interface FigureOptions extends HeadOptions {
  dress?: Paint;
  trim?: Paint;
  /**
   * Drawn in the space of the head, with (0, 0) at its centre, and after it. A hat from `hats`
   * fits when it is made with the head's radius, 0.235 of the figure's height.
   */
  hat?: Art;
  /** Put into the right hand. */
  holds?: Art;
}

/** Small standing person on the ground at (0, 0). */
export function figure(height = 130, options: FigureOptions = {}): string {
  const { dress = 'blue', trim = 'gold', skin = 'skin', hat, holds } = options;
  // For a height of 130 this is 30.55, with the head's centre 93.6 above the ground. The hair then
  // ends near 128, so a hat may rise above `height`.
  const r = height * 0.235;
  const foot = height * 0.14;
  // Shoes come before the dress, whose hem covers their tops. The held thing lies between the arm
  // and the hand's circle, so that the hand seems to close around it. The head comes last and
  // overlaps the shoulders, which leaves no gap for a neck.
  return art(
    [-1, 1].map((side) =>
      body(ellipse(side * foot, -foot * 0.3, foot * 0.8, foot * 0.5), 'timber', { line: 3 }),
    ),
    body(
      blob(
        [
          [-height * 0.13, -height * 0.58],
          [height * 0.13, -height * 0.58],
          [height * 0.2, -height * 0.3],
          [height * 0.25, -height * 0.06],
          [0, -height * 0.01],
          [-height * 0.25, -height * 0.06],
          [-height * 0.2, -height * 0.3],
        ],
        0.8,
      ),
      dress,
      {
        on: [
          stroke(
            curve([
              [-height * 0.3, -height * 0.09],
              [0, -height * 0.05],
              [height * 0.3, -height * 0.09],
            ]),
            trim,
            height * 0.035,
            'base',
          ),
        ],
      },
    ),
    tube(
      [
        [-height * 0.13, -height * 0.5],
        [-height * 0.24, -height * 0.36],
        [-height * 0.22, -height * 0.24],
      ],
      dress,
      height * 0.085,
    ),
    body(circle(-height * 0.22, -height * 0.22, height * 0.05), skin, { line: 2.6 }),
    tube(
      [
        [height * 0.13, -height * 0.5],
        [height * 0.25, -height * 0.4],
        [height * 0.29, -height * 0.3],
      ],
      dress,
      height * 0.085,
    ),
    holds && at(height * 0.3, -height * 0.28, holds),
    body(circle(height * 0.3, -height * 0.28, height * 0.05), skin, { line: 2.6 }),
    at(0, -height * 0.72, [head(r, options), hat]),
  );
}

/** Hand that points up and to the left, its finger's tip at (0, 0). */
export const hand = (size = 90, skin: Paint = 'skin', sleeve: Paint = 'blue'): string => {
  // The points below are written for a size of 90 and scaled by `p`: at 45 the sleeve's corner
  // (86, 74) lands on (43, 37). Corner radii and finger lines need the same factor, as they do not
  // go through `p`.
  const s = size / 90;
  const p = (points: Point[]): Point[] => points.map(([x, y]) => [x * s, y * s]);
  return art(
    body(
      poly(
        p([
          [34, 66],
          [66, 46],
          [86, 74],
          [52, 96],
        ]),
        7 * s,
      ),
      sleeve,
    ),
    body(
      blob(
        p([
          [-2, 4],
          [6, -2],
          [15, 4],
          [30, 26],
          [42, 16],
          [58, 20],
          [68, 40],
          [62, 60],
          [44, 72],
          [26, 66],
          [16, 52],
          [8, 40],
          [18, 36],
        ]),
        0.8,
      ),
      skin,
    ),
    stroke(
      curve(
        p([
          [40, 28],
          [46, 38],
        ]),
      ),
      skin,
      2.6 * s,
      'line',
      0.8,
    ),
    stroke(
      curve(
        p([
          [51, 26],
          [56, 36],
        ]),
      ),
      skin,
      2.6 * s,
      'line',
      0.8,
    ),
    highlight(
      p([
        [8, 8],
        [20, 26],
      ]),
      4 * s,
    ),
  );
};

export interface CritterOptions {
  /**
   * Also colours the muzzle.
   */
  belly?: Paint;
  ears?: 'round' | 'pointed' | 'long' | 'none';
  mood?: Mood;
  /**
   * Left out, the tail takes the colour of the fur; only `false` removes it.
   */
  tail?: Paint | false;
  /**
   * Lies on the head, above the muzzle but below eyes, mouth and nose: the place for stripes or
   * patches.
   */
  on?: Art;
}

/** Sitting animal on the ground at (0, 0): cat, bear, rabbit, fox, mouse by ears and colours. */
export function critter(height = 90, paint: Paint = 'honey', options: CritterOptions = {}): string {
  const { belly = 'cream', ears = 'pointed', mood = 'happy', tail = paint, on } = options;
  // The head's radius is the unit for the body as well. A height of 90 gives 27, and the head
  // without its ears ends about 81 above the ground.
  const r = height * 0.3;
  const ear = (side: number): string => {
    if (ears === 'none') return '';
    // Outer and inner shape are chosen by two matching chains. Whatever is neither `long` nor
    // `round` ends up pointed, so a new kind of ear needs a branch in both.
    const shape =
      ears === 'long'
        ? petal(r * 1.7, r * 0.62, 0.2)
        : ears === 'round'
          ? circle(0, -r * 0.24, r * 0.36)
          : poly(
              [
                [-r * 0.34, 0],
                [r * 0.06, -r * 0.78],
                [r * 0.4, 0],
              ],
              r * 0.1,
            );
    const inner =
      ears === 'long'
        ? petal(r * 1.3, r * 0.3, 0.2)
        : ears === 'round'
          ? circle(0, -r * 0.22, r * 0.18)
          : poly(
              [
                [-r * 0.12, 0],
                [r * 0.06, -r * 0.44],
                [r * 0.22, 0],
              ],
              r * 0.06,
            );
    // Each ear turns about its own foot, which the head later covers. `side` turns the right ear
    // clockwise and the left one the other way, so both lean outwards.
    return at(side * r * 0.58, -r * 0.62, [body(shape, paint), flat(inner, 'rose')], {
      rotate: side * (ears === 'long' ? 12 : 22),
    });
  };
  // Tail, body and paws come first, then the head. The head reaches down to about 1.13 r above the
  // ground and the body up to 1.3 r, so they overlap and need no neck. Ears precede the head to
  // hide their feet, and the nose follows the face.
  return art(
    tail &&
      tube(
        [
          [r * 0.7, -r * 0.3],
          [r * 1.5, -r * 0.4],
          [r * 1.54, -r * 1.2],
        ],
        tail,
        r * 0.4,
      ),
    body(
      blob(
        [
          [-r * 0.9, -r * 0.2],
          [-r * 0.66, -r * 1.3],
          [r * 0.66, -r * 1.3],
          [r * 0.9, -r * 0.2],
          [0, r * 0.08],
        ],
        0.9,
      ),
      paint,
      { on: flat(ellipse(0, -r * 0.5, r * 0.5, r * 0.7), belly, 'light') },
    ),
    [-1, 1].map((side) =>
      body(ellipse(side * r * 0.44, -r * 0.04, r * 0.32, r * 0.2), shade(paint, 0.1), { line: 2.8 }),
    ),
    at(0, -height * 0.62, [
      ear(-1),
      ear(1),
      body(ellipse(0, 0, r * 1.1, r * 0.94), paint, {
        on: [flat(ellipse(0, r * 0.5, r * 0.62, r * 0.46), belly, 'light'), on],
      }),
      face(r, mood),
      flat(ellipse(0, r * 0.2, r * 0.13, r * 0.09), 'ink'),
    ]),
  );
}

/** Heart; (0, 0) is its centre. */
export const loveHeart = (r: number, paint: Paint = 'red'): string =>
  body(heart(0, 0, r), paint, { gloss: true, line: r < 13 ? 2.2 : 3.2 });
