/*
 * Draws bamboo, both as a plant and as a building material. `cane` is a straight piece between two
 * points and carries the legs of `posts`; `culm` bends its own cane and hangs `spray` leaves on
 * it. `caneWall` is a flat pattern that `bambooHouse` lays on the sides of a box before adding the
 * caller's doors and windows and a roof from the castle parts. Pieces are painted in the order in
 * which they are listed, the far ones first.
 */
import { type Block, box, iso } from '../iso.ts';
import { type Art, art, at, body, flat, stroke, times, tube } from '../paint.ts';
import { mix, type Paint, shade } from '../palette.ts';
import { curve, ellipse, line, type Point, poly } from '../shapes.ts';
import { pagodaRoof } from './castle.ts';
import { leaf } from './plants.ts';

/** Cut canes turn golden; those that grow are green. */
export const dryCane = mix('lime', 'gold', 0.5);

/** Bamboo cane from one point to another, with its joints. */
export function cane(from: Point, to: Point, width = 10, paint: Paint = dryCane, step = 34): string {
  // The two points must differ: with a length of 0 the division below gives NaN.
  const [dx, dy] = [to[0] - from[0], to[1] - from[1]];
  const length = Math.hypot(dx, dy);
  // Half a joint, at right angles to the cane. With 0.62 of the width to either side, a joint
  // sticks out a little beyond the cane.
  const [nx, ny] = [(-dy / length) * width * 0.62, (dx / length) * width * 0.62];
  // Even a cane shorter than `step` gets one joint. One of 100 gets two at the default step.
  const count = Math.max(1, Math.floor(length / step));
  return art(
    tube([from, to], paint, width, 2.6),
    times(count, (index) => {
      // Spreads the joints evenly and clear of both ends: two of them lie at 0.275 and 0.775 of
      // the way.
      const part = (index + 0.55) / count;
      const [x, y] = [from[0] + dx * part, from[1] + dy * part];
      const joint = line([x - nx, y - ny], [x + nx, y + ny]);
      return [stroke(joint, paint, 4.6), stroke(joint, paint, 2, 'light')];
    }),
  );
}

/** Spray of narrow bamboo leaves at (0, 0), growing to the right. */
export const spray = (size = 34, paint: Paint = 'leaf'): string =>
  art(
    at(0, 0, leaf(size * 0.86, size * 0.3, shade(paint, -0.1)), { rotate: 128 }),
    at(0, 0, leaf(size * 0.9, size * 0.3, paint), { rotate: 58 }),
    at(0, 0, leaf(size, size * 0.32, shade(paint, 0.1)), { rotate: 94 }),
  );

/** Growing bamboo on the ground at (0, 0): a cane that bends to one side, leafy above `bare`. */
export function culm(
  height = 150,
  width = 12,
  sway = 14,
  options: { paint?: Paint; bare?: number; leafy?: number } = {},
): string {
  // Leaf size follows the height unless given. `bare` is the share of the height without sprays
  // and should stay below 1.
  const { paint = 'lime', bare = 0.4, leafy = height * 0.24 } = options;
  // The square makes the cane leave the ground upright and lean more the higher it gets. With the
  // defaults it is 3.5 aside at half its height and 14 at the tip. Cane, joints, sprays and crown
  // all take their places from here, so they bend together.
  const place = (part: number): Point => [sway * part * part, -height * part];
  // One joint for about every 32 of height, and at least three: 150 gives five.
  const joints = Math.max(3, Math.round(height / 32));
  // One spray for about every 22 of the leafy part, and again at least three: the defaults give
  // four.
  const sprays = Math.max(3, Math.round((height * (1 - bare)) / 22));
  return art(
    tube([place(0), place(0.35), place(0.7), place(1)], paint, width, 2.8),
    times(joints, (index) => {
      // The added 0.4 keeps the last joint below the tip: the fifth of five lies at 0.87.
      const [x, y] = place((index + 0.7) / (joints + 0.4));
      const joint = curve([
        [x - width * 0.62, y],
        [x, y + 2],
        [x + width * 0.62, y],
      ]);
      return [stroke(joint, paint, 4.8), stroke(joint, paint, 2, 'light')];
    }),
    times(sprays, (index) => {
      // Counts from `bare` upwards, so the first of four sprays sits at 0.49 and the last at 0.94.
      const [x, y] = place(bare + ((1 - bare) * (index + 0.6)) / sprays);
      // Sprays shrink towards the tip, and every second one is flipped so that leaves grow on both
      // sides.
      return at(x, y, spray(leafy * (1.1 - (index / sprays) * 0.3)), {
        flip: index % 2 === 0,
        rotate: index % 2 ? -14 : 14,
      });
    }),
    at(...place(1), [
      leaf(leafy, leafy * 0.32),
      at(0, 0, leaf(leafy * 0.8, leafy * 0.3), { rotate: sway > 0 ? 36 : -36 }),
    ]),
  );
}

/** Bamboo shoot on the ground at (0, 0): sheaths around a tip. */
export const shoot = (height = 60, paint: Paint = 'lime'): string => {
  // Half the width of the shoot, roughly; the sheaths take their own shares of it.
  const w = height * 0.3;
  // `y` is the foot of the sheath, `wide` half its width, `up` its height, `lean` how far its tip
  // is aside and `tone` its shade. The six radii belong to the six points in order, so a change to
  // one list needs the same in the other.
  const sheath = (y: number, wide: number, up: number, lean: number, tone: number) =>
    body(
      poly(
        [
          [-wide, y],
          [-wide * 0.86, y - up * 0.5],
          [lean, y - up],
          [wide * 0.86, y - up * 0.5],
          [wide, y],
          [0, y + wide * 0.4],
        ],
        [3, wide * 0.6, 2, wide * 0.6, 3, wide],
      ),
      shade(paint, tone),
      { line: 3 },
    );
  // The topmost sheath comes first and the lowest last, each covering the foot of the one above.
  // The highest tip lies at 0.42 + 0.6 = 1.02 times `height`.
  return art(
    sheath(-height * 0.42, w * 0.56, height * 0.6, 2, -0.1),
    sheath(-height * 0.22, w * 0.84, height * 0.56, -w * 0.3, 0.05),
    sheath(0, w * 1.06, height * 0.56, w * 0.4, -0.16),
    stroke(
      curve([
        [w * 0.2, -height * 0.06],
        [w * 0.34, -height * 0.36],
      ]),
      paint,
      2.4,
      'line',
      0.5,
    ),
  );
};

/** Wall surface of upright canes, for `box` sides. */
export const caneWall = (width = 160, height = 160, paint: Paint = dryCane, size = 11): string =>
  art(
    times(Math.ceil(width / size), (index) => {
      // Left edge of this cane. Its shadow, light and outline are all placed from here, and the
      // outline also closes the cane to its left.
      const x = -width / 2 + index * size;
      return [
        stroke(line([x + size * 0.74, 0], [x + size * 0.74, -height]), paint, size * 0.42, 'dark', 0.75),
        stroke(line([x + size * 0.32, 0], [x + size * 0.32, -height]), paint, size * 0.2, 'light', 0.95),
        stroke(line([x, 0], [x, -height]), paint, 2.4, 'line', 0.85),
        times(Math.max(1, Math.floor(height / 26)), (joint) => {
          // Neighbours have their joints 0, 7 or 14 higher in turn, so that these don't run across
          // the wall as one line. At a height of 160 the highest is at -158.
          const y = -14 - joint * 26 - (index % 3) * 7;
          return stroke(line([x, y], [x + size, y]), paint, 2.4, 'line', 0.7);
        }),
      ];
    }),
    [0.14, 0.9].map((part) => [
      stroke(line([-width / 2, -height * part], [width / 2, -height * part]), 'wood', 7),
      stroke(line([-width / 2, -height * part], [width / 2, -height * part]), 'wood', 4, 'base'),
    ]),
  );

/** Paper lantern hanging from (0, 0). */
export const paperLantern = (size = 26, paint: Paint = 'red'): string =>
  art(
    stroke(line([0, 0], [0, size * 0.3]), 'timber', 2.4),
    at(0, size * 0.78, [
      body(ellipse(0, 0, size * 0.5, size * 0.44), paint, {
        line: 2.6,
        gloss: size > 22,
        on: [-0.24, 0.24].map((part) =>
          stroke(
            curve([
              [size * part, -size],
              [size * part * 1.5, 0],
              [size * part, size],
            ]),
            paint,
            1.8,
            'dark',
          ),
        ),
      }),
      flat(
        poly(
          [
            [-size * 0.2, -size * 0.5],
            [size * 0.2, -size * 0.5],
            [size * 0.2, -size * 0.36],
            [-size * 0.2, -size * 0.36],
          ],
          1,
        ),
        'gold',
      ),
      flat(
        poly(
          [
            [-size * 0.2, size * 0.38],
            [size * 0.2, size * 0.38],
            [size * 0.2, size * 0.5],
            [-size * 0.2, size * 0.5],
          ],
          1,
        ),
        'gold',
      ),
      stroke(line([0, size * 0.5], [0, size * 0.8]), 'gold', 3, 'base'),
    ]),
  );

/** Room of bamboo under a thatched roof with upturned corners; `rise` is the roof's height. */
export function bambooHouse(
  block: Block,
  rise: number,
  options: { left?: Art; right?: Art; roof?: Paint; trim?: Paint; over?: number; paint?: Paint } = {},
): string {
  // `over` is how far the roof reaches beyond the walls, as in `pagodaRoof`.
  const { left, right, roof = 'straw', trim = 'leaf', over = 0.16, paint = dryCane } = options;
  const { u = 0, v = 0, z = 0, w, d, h } = block;
  // The whole house is moved once, so box and roof get the block without `u`, `v` and `z`; passing
  // these on would shift it twice. The caller's art follows the canes in each list and lies on top
  // of them.
  return at(...iso(u, v, z), [
    box({ w, d, h }, paint, {
      left: [caneWall(w * 100, h, paint), left],
      right: [caneWall(d * 100, h, paint), right],
    }),
    pagodaRoof({ w, d, h }, rise, roof, trim, over),
  ]);
}

/** Four canes that carry something over a block, the far one first; `front` draws the other three. */
export const posts = (block: Block, front: boolean, width = 9, paint: Paint = dryCane): string => {
  // Meant for two calls, with the thing carried painted in between: first `front` as false, then
  // as true. `h` must not be 0, since `cane` needs two different points.
  const { u = 0, v = 0, z = 0, w, d, h } = block;
  const post = (pu: number, pv: number) =>
    cane(iso(u + pu * w, v + pv * d, z), iso(u + pu * w, v + pv * d, z + h), width, paint, 28);
  // The nearest post comes last, so that it covers the other two where they cross.
  return front ? art(post(-0.5, 0.5), post(0.5, -0.5), post(0.5, 0.5)) : post(-0.5, -0.5);
};
