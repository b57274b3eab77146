import * as k from '../kit.ts';

/** Art for a wall; (0, 0) is the middle of its foot. */
type Surface = (width: number, height: number, isLeft: boolean) => k.Art;

export interface CrateLook {
  /** Its extent in cells to the lower right and to the lower left, and its height. */
  size?: readonly [w: number, d: number, h: number];
  paint: k.Paint;
  /** Posts and rims. */
  trim: k.Paint;
  /** What the walls are made of; boards when not given. */
  walls?: Surface;
  /** What is fixed to the walls, or hangs over the rim. */
  over?: Surface;
}

const SIZE = [1.36, 1.16, 78] as const;

/**
 * A crate seen from above, its lid thrown back, in two halves: what is put between them stands in it. (0, 0) is the
 * middle of its foot, `mouth` the height of its opening, and `front` how far below (0, 0) its front corner is.
 */
export function openCrate({ size = SIZE, paint, trim, walls, over }: CrateLook, rim = 10) {
  const [w, d, h] = size;
  const { foot, top } = k.corners({ w, d, h });
  const inside = k.poly([top.left, top.back, top.right, top.front], 2);
  const flap: k.Block = { w: w + 0.06, d: 0.09, h: h * 0.82, z: h + 2, v: -d / 2 - 0.06 };
  const boards: Surface = (width, height) => k.planks(paint, width, height, height / 3);
  const onWalls = (surface: Surface) => ({
    left: surface(w * 100, h, true),
    right: surface(d * 100, h, false),
  });
  const edge = (...way: k.Point[]) => k.tube(k.line(...way), trim, rim);
  const hung = over && onWalls(over);
  return {
    mouth: h,
    front: (w + d) * 50 * 0.5,
    behind: k.art(
      k.shadow({ w: w * 1.06, d: d * 1.06 }),
      k.box(flap, paint, { left: boards(w * 110, flap.h, true) }),
      k.wall(
        flap,
        'left',
        [-0.36, 0.36].map((side) =>
          k.body(k.rect(side * w * 100 - 6, -flap.h, 12, flap.h, 3), trim, { line: 2.6 }),
        ),
      ),
      k.flat(inside, k.shade(paint, -0.4), 'dark'),
      k.clip(inside, k.glow(0, 10 - h, 66 * w, 'lemon', 0.95, 50 * d)),
      edge(top.left, top.back, top.right),
    ),
    before: k.art(
      k.box({ w, d, h }, paint, { ...onWalls(walls ?? boards), roofless: true }),
      [top.left, top.right, top.front].map(([x, y]) => edge([x, y + 4], [x, y + h - 5])),
      edge(foot.left, foot.front, foot.right),
      edge(top.left, top.front, top.right),
      hung && [k.wall({ w, d, h }, 'left', hung.left), k.wall({ w, d, h }, 'right', hung.right)],
    ),
  };
}
