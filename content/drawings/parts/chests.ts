import { type Block, box, iso, wall } from '../iso.ts';
import { type Art, art, at, band, body, clip, flat, stroke, times } from '../paint.ts';
import { type Paint, shade } from '../palette.ts';
import { circle, curve, line, type Point, poly, rect, type Shape } from '../shapes.ts';
import { planks } from './building.ts';
import { type CofferBody, shapedCoffer } from './coffers.ts';
import { opening } from './motion.ts';
import { vaultRib } from './wagons.ts';

/** Woven wicker or bamboo, for `box` sides; (0, 0) is the middle of the wall's foot. */
export const weave = (paint: Paint, width = 100, height = 60, size = 11): string =>
  times(Math.ceil(height / size) + 1, (row) =>
    times(Math.ceil(width / size / 2) + 1, (column) => {
      const x = -width / 2 + (column + (row % 2) / 2) * size * 2;
      const y = -(row + 0.5) * size;
      const strand = line([x - size * 0.8, y], [x + size * 0.8, y]);
      return [
        stroke(strand, paint, size * 0.92, 'line', 0.55),
        stroke(strand, paint, size * 0.56, row % 2 ? 'base' : 'light'),
      ];
    }),
  );

/** Plate with a jewel for a lock; (0, 0) is its upper middle. */
export const lock = (size = 24, metal: Paint = 'gold', jewel: Paint = 'red'): string =>
  art(
    body(
      poly(
        [
          [-size / 2, -size * 0.3],
          [size / 2, -size * 0.3],
          [size / 2, size * 0.42],
          [0, size * 0.8],
          [-size / 2, size * 0.42],
        ],
        size * 0.14,
      ),
      metal,
      { line: 2.8 },
    ),
    body(circle(0, size * 0.16, size * 0.21), jewel, { line: 2 }),
  );

export interface CofferOptions {
  /** Instead of a box. */
  body?: CofferBody;
  paint?: Paint;
  /** Edges, straps and rim; false leaves them out. */
  metal?: Paint | false;
  /** Surface of a wall that is `width` × `height` pixels large. */
  surface?: (paint: Paint, width: number, height: number) => Art;
  /** 'vault' is round, 'flat' a slab, 'open' a vault that leans back behind the filling, 'none' leaves room. */
  lid?: 'vault' | 'flat' | 'open' | 'none';
  lidPaint?: Paint;
  /** Height of the lid. */
  rise?: number;
  /** Places of the straps along the front, from -0.5 to 0.5. */
  straps?: number[];
  /** What the front carries, counted from the middle of its upper edge. */
  lock?: Art;
  /** What looks out of an open chest, counted from the middle of its rim. */
  filling?: Art;
  lining?: Paint;
}

const bar = (a: Point, b: Point, metal: Paint, width: number): string => band(line(a, b), metal, width);

/** How far an open lid has turned back from lying on the chest, and how thick it is. */
const OPENING = (108 * Math.PI) / 180;
const BOARD = 0.06;

/** A vaulted lid that leans back on its hinges, so that one looks into it. */
function openLid(
  { u = 0, v = 0, w, d, h, z = 0 }: Block,
  look: { paint: Paint; metal: Paint | false; lining: Paint; thick: number; straps: number[] },
): string {
  const { paint, metal, lining, thick, straps } = look;
  /** A place on the lid: along the chest, from the hinges to the outer edge, and into the vault. */
  const place = (along: number, out: number, deep: number): Point => {
    const forward = out * Math.cos(OPENING) - deep * Math.sin(OPENING);
    const up = out * Math.sin(OPENING) + deep * Math.cos(OPENING);
    return iso(u + along * w, v - d / 2 + forward, z + h + up * 100);
  };
  const arch = (along: number, inset = 0) =>
    Array.from({ length: 15 }, (_, index): Point => {
      const angle = (index / 14) * Math.PI;
      const r = d / 2 - inset;
      return place(along, d / 2 - Math.cos(angle) * r, Math.sin(angle) * r * 0.84);
    });
  const [near, far] = [arch(0.5), arch(-0.5)];
  const edge = (inset: number, ends: number) =>
    poly(
      [
        place(-0.5 + ends, inset, 0),
        place(0.5 - ends, inset, 0),
        place(0.5 - ends, d - inset, 0),
        place(-0.5 + ends, d - inset, 0),
      ],
      2,
    );
  const hollow = edge(BOARD, BOARD / w);
  const iron = (shape: Shape, width: number) => metal && band(shape, metal, width);
  // Its back is seen where the vault stands out over the edge.
  const back = poly([...far.slice(7), ...near.slice(7).reverse()], 1);
  return art(
    body(back, shade(paint, 0.06), { depth: 3 }),
    straps.map((strap) => iron(curve(arch(strap).slice(8)), thick)),
    body(poly(near), shade(paint, -0.16), { depth: 3 }),
    iron(curve(near), thick),
    flat(edge(0, 0), paint, 'light'),
    body(hollow, shade(lining, -0.3), {
      line: 2.6,
      on: [
        // The far end of the vault, and its ceiling, which catches the light below.
        flat(poly(arch(-0.5 + BOARD / w, BOARD)), lining),
        flat(
          poly([
            ...arch(-0.5 + BOARD / w, BOARD).slice(0, 7),
            ...arch(0.5 - BOARD / w, BOARD)
              .slice(0, 7)
              .reverse(),
          ]),
          lining,
          'base',
          0.55,
        ),
      ],
    }),
    iron(edge(BOARD / 2, BOARD / 2 / w), thick),
  );
}

/** Chest on the ground, its front to the lower left: every material, every lid. */
export function coffer(block: Block, options: CofferOptions = {}): string {
  if (options.body) return shapedCoffer(options.body, block, options);
  const {
    paint = 'wood',
    metal = 'gold',
    surface = (color, width, height) => planks(color, width, height, height / 3),
    lid = 'vault',
    lidPaint = paint,
    rise = lid === 'flat' ? 12 : block.d * 74,
    straps = [-0.3, 0.3],
    lock: front,
    filling,
    lining = 'berry',
  } = options;
  const { u = 0, v = 0, w, d, h, z = 0 } = block;
  const thick = 6 + w * 7;
  const top = z + h;
  const rim = [
    iso(u - w / 2, v + d / 2, top),
    iso(u + w / 2, v + d / 2, top),
    iso(u + w / 2, v - d / 2, top),
    iso(u - w / 2, v - d / 2, top),
  ] as const;
  const irons = (width: number, height: number, places: number[]) =>
    metal && [
      places.map((place) => bar([place * width, 0], [place * width, -height], metal, thick)),
      bar([-width / 2, -2], [width / 2, -2], metal, thick * 0.8),
      [-0.5, 0.5].map((place) => bar([place * width, 0], [place * width, -height], metal, thick * 1.5)),
    ];
  const cover = (): Art => {
    if (lid === 'none' || lid === 'open') return '';
    if (lid === 'flat') {
      const slab = { u, v, w: w + 0.05, d: d + 0.05, h: rise, z: top };
      const edge = (width: number, places: number[]) => [
        metal && places.map((place) => bar([place * width, 4], [place * width, -rise - 4], metal, thick)),
      ];
      return [
        box(slab, lidPaint, { left: edge(w * 100, straps), right: '' }),
        metal &&
          straps.map((place) =>
            bar(
              iso(u + place * w, v - d / 2, top + rise),
              iso(u + place * w, v + d / 2, top + rise),
              metal,
              thick,
            ),
          ),
      ];
    }
    const over = 0.02;
    const [near, far] = [u + w / 2 + over, u - w / 2 - over];
    const seen = (place: number) => vaultRib(block, rise, place, over);
    const arch = vaultRib(block, rise, near, over, true);
    const [dx, dy] = [seen(far)[0]![0] - seen(near)[0]![0], seen(far)[0]![1] - seen(near)[0]![1]];
    const strap = (place: number, width: number) => metal && band(curve(seen(place)), metal, width);
    return [
      body(poly([...seen(near), ...[...seen(far)].reverse()], 1), shade(lidPaint, 0.06), {
        on: [3, 6].map((index) => {
          const point = seen(near)[index];
          return point && stroke(line(point, [point[0] + dx, point[1] + dy]), lidPaint, 2.4, 'line', 0.5);
        }),
      }),
      straps.map((place) => strap(u + place * w, thick)),
      strap(far, thick * 0.9),
      body(poly(arch), shade(lidPaint, -0.16), { depth: 3 }),
      metal && band(curve(arch), metal, thick),
    ];
  };
  const [l, f, r, b] = rim;
  return art(
    lid === 'open' && openLid(block, { paint: lidPaint, metal, lining, thick, straps }),
    box(block, paint, {
      left: [surface(paint, w * 100, h), irons(w * 100, h, straps)],
      right: [surface(paint, d * 100, h), irons(d * 100, h, [])],
    }),
    lid === 'open' && [
      flat(poly([l, f, r, b], 2), lining, 'line'),
      clip(
        poly([
          [l[0] - 30, l[1] - 200],
          [r[0] + 30, r[1] - 200],
          [r[0] + 30, r[1]],
          r,
          f,
          l,
          [l[0] - 30, l[1]],
        ]),
        at(...iso(u, v, top), filling),
      ),
    ],
    cover(),
    metal && band(line(l, f, r), metal, thick),
    wall(block, 'left', at(0, -h, front)),
    lid !== 'none' && opening(l, f, r),
  );
}

/** Cloth with a check, hanging over an edge at (0, 0). */
export const gingham = (width = 40, height = 22, first: Paint = 'red', second: Paint = 'milk'): string =>
  body(
    poly(
      [
        [-width / 2, -4],
        [width / 2, -4],
        [width / 2, height * 0.4],
        [0, height],
        [-width / 2, height * 0.4],
      ],
      3,
    ),
    second,
    {
      line: 2.6,
      on: [
        times(4, (index) =>
          flat(rect(-width / 2 + (index * width) / 4, -6, width / 8, height + 8), first, 'base', 0.6),
        ),
        times(3, (index) =>
          flat(rect(-width / 2, -2 + (index * height) / 3, width, height / 6), first, 'base', 0.6),
        ),
      ],
    },
  );
