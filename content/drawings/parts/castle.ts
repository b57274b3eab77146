import { type Block, box, corners, cylinder, dome, FLAT, iso, wall } from '../iso.ts';
import { type Art, art, at, band, body, flat, highlight, stroke, times, tube } from '../paint.ts';
import { type Paint, shade } from '../palette.ts';
import { type Foot, shadow } from '../shadow.ts';
import { circle, curve, line, type Point, path, poly, rect } from '../shapes.ts';
import { bricks, door, flag, house, planks, scaffold, tower, window } from './building.ts';

/** Teeth along the top of a straight wall. */
export const merlons = (block: Block, side: 'left' | 'right', paint: Paint, size = 11): string => {
  const length = (side === 'left' ? block.w : block.d) * 100;
  const count = Math.max(2, Math.round(length / (size * 1.9)));
  return wall(
    block,
    side,
    times(count, (index) =>
      body(
        rect(
          -length / 2 + ((index + 0.5) * length) / count - size / 2,
          -block.h - size,
          size,
          size * 1.25,
          2,
        ),
        shade(paint, side === 'left' ? 0.1 : -0.14),
        { line: 2.6 },
      ),
    ),
  );
};

/** Bulbous roof on the ground at (0, 0). */
export const onion = (r: number, height = r * 2.1, paint: Paint = 'teal', tip: Paint = 'gold'): string =>
  art(
    body(
      path(
        `M${-r * 0.8} 0C${-r * 1.5} ${-height * 0.34} ${-r * 0.5} ${-height * 0.62} 0 ${-height}C${r * 0.5} ${-height * 0.62} ${r * 1.5} ${-height * 0.34} ${r * 0.8} 0C${r * 0.4} ${r * 0.34} ${-r * 0.4} ${r * 0.34} ${-r * 0.8} 0Z`,
      ),
      paint,
      {
        on: [-0.42, 0, 0.42].map((part) =>
          stroke(
            curve([
              [r * part * 0.9, r * 0.3],
              [r * part * 1.5, -height * 0.28],
              [0, -height],
            ]),
            paint,
            2.4,
            'dark',
          ),
        ),
      },
    ),
    highlight(
      [
        [-r * 0.62, -height * 0.2],
        [-r * 0.5, -height * 0.44],
      ],
      Math.max(2.4, r * 0.12),
      0.6,
    ),
    body(circle(0, -height - r * 0.08, Math.max(3.5, r * 0.15)), tip, { line: 2.4 }),
  );

/** Roof with upturned corners over a block; put several on top of one another. */
export function pagodaRoof(
  block: Block,
  rise: number,
  paint: Paint = 'red',
  trim: Paint = 'gold',
  over = 0.16,
): string {
  const { h } = block;
  const eaves = corners({ ...block, h: h - 4 }, over).top;
  const peak = corners({ ...block, w: block.w * 0.45, d: block.d * 0.45, h: h + rise }).top;
  const lift = 13;
  const half = (a: Point, b: Point): Point => [(a[0] + b[0]) / 2, (a[1] + b[1]) / 2 + 3];
  const side = (a: Point, b: Point, c: Point, d: Point, shaded: boolean): string => {
    const m = half(a, b);
    const shape = path(
      `M${a[0]} ${a[1] - lift}Q${m[0] + (a[0] - m[0]) * 0.5} ${m[1] + (a[1] - m[1]) * 0.5} ${m[0]} ${m[1]}Q${m[0] + (b[0] - m[0]) * 0.5} ${m[1] + (b[1] - m[1]) * 0.5} ${b[0]} ${b[1] - (shaded ? lift : 2)}Q${(b[0] + c[0]) / 2 + (shaded ? -9 : 0)} ${(b[1] + c[1]) / 2 + 8} ${c[0]} ${c[1]}L${d[0]} ${d[1]}Q${(a[0] + d[0]) / 2 + (shaded ? 0 : 9)} ${(a[1] + d[1]) / 2 + 8} ${a[0]} ${a[1] - (shaded ? 2 : lift)}Z`,
    );
    return art(
      body(shape, shaded ? shade(paint, -0.14) : paint, {
        on: times(6, (index) => {
          const part = (index + 0.5) / 6;
          const foot: Point = [a[0] + (b[0] - a[0]) * part, a[1] + (b[1] - a[1]) * part + 4];
          const top: Point = [d[0] + (c[0] - d[0]) * part, d[1] + (c[1] - d[1]) * part];
          return stroke(line(foot, top), paint, 2.4, 'line', 0.45);
        }),
      }),
      band(curve([[a[0], a[1] - (shaded ? 2 : lift)], m, [b[0], b[1] - (shaded ? lift : 2)]]), trim, 6.5),
    );
  };
  const lid = poly([peak.left, peak.back, peak.right, peak.front], 3);
  return art(
    side(eaves.left, eaves.front, peak.front, peak.left, false),
    side(eaves.front, eaves.right, peak.right, peak.front, true),
    body(lid, trim, { line: 3, depth: 2 }),
  );
}

export interface CastleOptions {
  walls?: Paint;
  roof?: Paint;
  trim?: Paint;
  flag?: Paint;
  surface?: 'bricks' | 'planks' | 'plain';
  /** Tops of the towers. */
  tops?: 'cone' | 'onion' | 'battlements' | 'dome';
  /** What stands where; without one, a keep within four towers. */
  plan?: readonly CastlePiece[];
  /** The ground that it covers, for its shadow. */
  foot?: Foot;
  /** The slab of its building site. */
  base?: Paint;
  /** On top of everything. */
  on?: Art;
}

const cover = (surface: CastleOptions['surface'], paint: Paint, width: number, height: number): string =>
  surface === 'planks'
    ? planks(paint, width, height)
    : surface === 'plain'
      ? ''
      : bricks(paint, width, height, 14);

/** Round tower of a castle with the top that the castle asks for. */
export function castleTower(r: number, height: number, options: CastleOptions = {}): string {
  const { walls = 'stone', roof = 'blue', trim = 'gold', flag: cloth = 'red', tops = 'cone' } = options;
  const body = tops === 'cone' || tops === 'battlements';
  if (body) {
    return tower(r, height, {
      walls,
      roof: tops === 'cone' && roof,
      flag: cloth,
      windows: Math.max(1, Math.round(height / (r * 2.4))),
    });
  }
  return art(
    cylinder(r, height, walls, {
      top: r * 0.94,
      on: at(0, r * FLAT, cover(options.surface, walls, r * 2, height + 10)),
    }),
    at(-2, -height * 0.5, window(r * 0.44, r * 0.7)),
    at(0, -height, cylinder(r * 1.16, r * 0.26, trim, { line: 3 })),
    at(
      0,
      -height - r * 0.26,
      tops === 'onion' ? onion(r * 1.06, r * 2.3, roof, trim) : dome(r * 1.04, r * 1.1, roof),
    ),
    tops === 'dome' && at(0, -height - r * 1.3, flag(r * 1.3, cloth)),
  );
}

/** A piece of a castle's plan, finished and on its building site. */
export interface CastlePiece {
  /** How near it is to the viewer: u and v of its middle together. */
  depth: number;
  built(look: CastleOptions): Art;
  begun(look: CastleOptions): Art;
}

/** A round tower at that place. */
export function turret(
  u: number,
  v: number,
  r: number,
  height: number,
  own: CastleOptions & { lean?: number; standsFirst?: boolean } = {},
): CastlePiece {
  const { lean: rotate = 0, standsFirst } = own;
  const whole = (look: CastleOptions, tall = height) =>
    at(...iso(u, v), castleTower(r, tall, { ...look, ...own }), { rotate });
  return {
    depth: u + v,
    built: (look) => whole(look),
    begun: (look) => {
      if (standsFirst) return whole(look, height * 1.5);
      const { walls = 'stone', surface = 'bricks' } = { ...look, ...own };
      const tall = Math.min(58, height * 0.46);
      return at(
        ...iso(u, v),
        cylinder(r, tall, walls, {
          on: at(0, r * FLAT, cover(surface, walls, r * 2, tall + 10)),
          lid: shade(walls, -0.3),
        }),
      );
    },
  };
}

/** A straight wall with battlements. Give the nearer of its sides to the player: the long one is seen. */
export function rampart(block: Block, { gate = false } = {}): CastlePiece {
  const { u = 0, v = 0, w, d, h } = block;
  const isFront = w > d;
  const side = isFront ? 'left' : 'right';
  const length = Math.max(w, d) * 100;
  const stones = (look: CastleOptions, height: number) => {
    const { walls = 'stone', surface = 'bricks' } = look;
    return box({ ...block, h: height }, walls, { [side]: cover(surface, walls, length + 8, height) });
  };
  return {
    depth: u + v + 0.01,
    built: (look) => {
      const { walls = 'stone', trim = 'gold', flag: cloth = 'red' } = look;
      const places = [-length * 0.3, length * 0.3];
      return [
        stones(look, h),
        wall(
          block,
          side,
          gate
            ? [door(36, 44, 'timber', trim), places.map((x) => at(x, -h + 4, pennant(cloth, trim)))]
            : places.map((x) => at(x * 0.86, -h / 3, window(13, 20))),
        ),
        merlons(block, side, walls),
      ];
    },
    begun: (look) => stones(look, h * (isFront ? 0.45 : 0.56)),
  };
}

/** A square house with its roof and a row of windows under it. */
export function hall(block: Block, { rise = 78, flag: withFlag = false, windows = 3 } = {}): CastlePiece {
  const { u = 0, v = 0, z = 0, w, d, h } = block;
  const row = (length: number) =>
    Array.from({ length: windows }, (_, index) =>
      at(((index + 0.5) / windows - 0.5) * length * 86, -h * 0.64, window(14, 24)),
    );
  return {
    depth: u + v,
    built: ({ walls = 'stone', roof = 'blue', surface = 'bricks', flag: cloth = 'red' }) => [
      house(block, {
        walls: shade(walls, 0.12),
        roof,
        rise,
        surface,
        base: false,
        left: row(w),
        right: row(d),
      }),
      withFlag && at(...iso(u, v, z + h + rise - 2), flag(52, cloth)),
    ],
    begun: ({ walls = 'stone', surface = 'bricks' }) => {
      const low = { ...block, h: h * 0.3 };
      return [
        scaffold({ ...block, h: h * 0.6 }),
        box(low, walls, {
          left: cover(surface, walls, w * 100, low.h),
          right: cover(surface, walls, d * 100, low.h),
        }),
      ];
    },
  };
}

/** Anything else at that place: a nest, a wreck, a rock. `begun` is what there is of it on the building site. */
export const landmark = (u: number, v: number, built: Art, begun: Art = built): CastlePiece => ({
  depth: u + v,
  built: () => at(...iso(u, v), built),
  begun: () => at(...iso(u, v), begun),
});

/** Small cloth that hangs down a wall from (0, 0). */
export const pennant = (paint: Paint = 'red', trim: Paint = 'gold', height = 30): string =>
  body(
    poly(
      [
        [-7, 0],
        [7, 0],
        [7, height],
        [0, height - 7],
        [-7, height],
      ],
      1.5,
    ),
    paint,
    {
      line: 2.4,
      on: flat(rect(-8, 4, 16, 4), trim),
    },
  );

/** Wooden crane with a load on its rope, on the ground at (0, 0). */
export const crane = (height = 120, load?: Art, paint: Paint = 'wood'): string =>
  art(
    tube(
      [
        [-height * 0.16, 4],
        [0, -height * 0.9],
      ],
      paint,
      6,
      2.6,
    ),
    tube(
      [
        [height * 0.16, 4],
        [0, -height * 0.9],
      ],
      paint,
      6,
      2.6,
    ),
    tube(
      [
        [-height * 0.2, -height * 0.72],
        [height * 0.5, -height],
      ],
      paint,
      8,
      2.8,
    ),
    stroke(line([height * 0.46, -height * 0.98], [height * 0.46, -height * 0.52]), 'straw', 5),
    stroke(line([height * 0.46, -height * 0.98], [height * 0.46, -height * 0.52]), 'straw', 2.4, 'light'),
    body(circle(0, -height * 0.82, height * 0.07), 'iron', { line: 2.6 }),
    at(height * 0.46, -height * 0.3, load ?? box({ w: 0.2, d: 0.2, h: 16 }, 'stone', { line: 2.8 })),
  );

/** The plan of the island's castles: a keep, a ring of walls with a gate, towers at the corners. */
export const fourTowers = (
  keep: CastlePiece = hall({ w: 0.78, d: 0.78, h: 112 }, { flag: true }),
): readonly CastlePiece[] => [
  turret(-0.66, -0.66, 25, 128),
  keep,
  turret(-0.66, 0.66, 27, 92, { standsFirst: true }),
  turret(0.66, -0.66, 27, 92),
  rampart({ u: 0, v: 0.66, w: 1.32, d: 0.14, h: 54 }, { gate: true }),
  rampart({ u: 0.66, v: 0, w: 0.14, d: 1.32, h: 54 }),
  turret(0.66, 0.66, 24, 66),
];

/** Pieces further away come first. Where two are as far away, the plan decides. */
const fromBehind = (plan: readonly CastlePiece[]) => [...plan].sort((a, b) => a.depth - b.depth);

/**
 * Castle on 2 × 2 cells with its centre at (0, 0), about 300 wide and 300 high. Each board gives it a plan of its own:
 * other pieces in other places, so that no two castles have one outline.
 */
export const castle = (options: CastleOptions = {}): string => {
  const { plan = fourTowers(), foot = { w: 1.46, d: 1.46 }, on } = options;
  return art(
    shadow(foot),
    fromBehind(plan).map((piece) => piece.built(options)),
    on,
  );
};

/** Building site of that castle on 2 × 2 cells: what stands first is finished, the rest has begun. */
export const castleSite = (options: CastleOptions = {}): string => {
  const { walls = 'stone', plan = fourTowers(), base = 'sand', on } = options;
  return art(
    shadow({ w: 1.56, d: 1.56 }),
    box({ w: 1.56, d: 1.56, h: 10 }, base, { left: '', line: 3.4 }),
    at(0, -10, [
      fromBehind(plan).map((piece) => piece.begun(options)),
      at(-14, -24, crane(128, box({ w: 0.2, d: 0.2, h: 16 }, walls, { line: 2.8 }))),
    ]),
    on,
  );
};
