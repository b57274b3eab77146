import { cylinder, drum, FLAT, roundShade } from '../iso.ts';
import { type Art, art, at, band, body, clip, flat, glow, stroke, times } from '../paint.ts';
import { type Paint, shade } from '../palette.ts';
import { line, type Point, path, poly, rect } from '../shapes.ts';
import { bricks, window as pane } from './building.ts';

export interface StoreyOptions {
  walls?: Paint;
  surface?: 'bricks' | 'plain';
  /** Radius of its upper end. */
  top?: number;
  /** The ledge on which the next one stands. */
  ledge?: Paint | false;
  /** Windows across the front, or art that takes their place, counted from the middle of the wall. */
  windows?: number | Art;
  on?: Art;
}

/** One storey of a round tower, standing on the ground or on the storey below at (0, 0). */
export function storey(r: number, height: number, options: StoreyOptions = {}): string {
  const {
    walls = 'stone',
    surface = 'bricks',
    top = r,
    ledge = shade(walls, 0.2),
    windows = 1,
    on,
  } = options;
  const row = (count: number) =>
    times(count, (index) => {
      const part = count === 1 ? -0.08 : (index / (count - 1)) * 1.2 - 0.6;
      const turn = Math.sqrt(1 - part * part);
      return at(part * r, turn * r * FLAT * 0.9, pane(r * 0.36 * turn, Math.min(height * 0.46, r * 0.62)));
    });
  return art(
    cylinder(r, height, walls, {
      top,
      on: surface === 'bricks' && at(0, r * FLAT, bricks(walls, r * 2.2, height + r, Math.max(9, r * 0.3))),
    }),
    at(0, -height * 0.5, typeof windows === 'number' ? row(windows) : windows),
    on,
    ledge && at(0, -height, cylinder(top * 1.12, Math.max(6, r * 0.16), ledge, { line: 3 })),
  );
}

/** Storeys one on the other, the lowest first, each as [radius, height, options]; `roof` stands on the last. */
export function storeys(
  floors: readonly [r: number, height: number, options?: StoreyOptions][],
  roof?: Art,
): string {
  let y = 0;
  const all = floors.map(([r, height, options]) => {
    const floor = at(0, y, storey(r, height, options));
    y -= height + (options?.ledge === false ? 0 : Math.max(6, r * 0.16));
    return floor;
  });
  return art(all, at(0, y, roof));
}

/** Stair that winds up a round tower of radius `r`, from the ground on the left to `height` on the right. */
export function stair(
  r: number,
  height: number,
  paint: Paint = 'wood',
  { steps = 9, rail = true }: { steps?: number; rail?: boolean } = {},
): string {
  const place = (part: number, reach: number, step: number): Point => {
    const angle = Math.PI * (1.04 - part * 1.08);
    return [Math.cos(angle) * reach, Math.sin(angle) * reach * FLAT - (step / steps) * height];
  };
  const outer = r * 1.36;
  const deep = (height / steps) * 1.5;
  const tread = (index: number) => {
    const [from, to] = [index / steps, (index + 1) / steps];
    const corner = (part: number, reach: number) => place(part, reach, index + 1);
    const [a, b, c, d] = [corner(from, r), corner(from, outer), corner(to, outer), corner(to, r)];
    const down = ([x, y]: Point): Point => [x, y + deep];
    const color = shade(paint, index / steps > 0.55 ? -0.18 : 0);
    return art(
      body(poly([a, b, down(b), down(a)], 1), shade(color, 0.1), { line: 2.4, depth: 1 }),
      body(poly([b, c, down(c), down(b)], 1), color, { line: 2.4, depth: 1.5 }),
      body(poly([a, b, c, d], 1), shade(paint, 0.3), { line: 2.4, depth: 1 }),
    );
  };
  const posts = Array.from({ length: steps + 1 }, (_, index) => place(index / steps, outer, index + 0.5));
  const tall = Math.max(12, r * 0.5);
  return art(
    times(steps, (index) => tread(index)),
    rail && [
      posts.map(([x, y], index) => index % 2 === 0 && [band(line([x, y], [x, y - tall]), paint, 6)]),
      [6.5, 3.4].map((width, index) =>
        stroke(line(...posts.map(([x, y]): Point => [x, y - tall])), paint, width, index ? 'light' : 'line'),
      ),
    ],
  );
}

/** Slanting pier that leans on a wall: its wide foot at (0, 0), its tip at the upper right; `flip` for the other side. */
export const buttress = (height = 70, reach = height * 0.5, paint: Paint = 'stone'): string => {
  const thick = Math.max(12, height * 0.2);
  return art(
    body(
      path(
        `M${-thick} 0L${-thick} ${-height * 0.3}C${-thick * 0.6} ${-height * 0.6} ${reach * 0.4} ${-height * 0.94} ${reach} ${-height}L${reach} ${-height * 0.72}C${reach * 0.66} ${-height * 0.66} ${thick * 0.9} ${-height * 0.5} ${thick * 0.8} ${thick * 0.24}Z`,
      ),
      paint,
      {
        depth: 5,
        on: times(5, (index) =>
          stroke(
            line([-thick * 1.4, -index * height * 0.2], [reach, -index * height * 0.2 - 3]),
            paint,
            2.4,
            'line',
            0.4,
          ),
        ),
      },
    ),
    body(
      poly(
        [
          [-thick * 1.3, -height * 0.3],
          [thick * 0.2, -height * 0.36],
          [thick * 0.1, -height * 0.48],
          [-thick * 0.6, -height * 0.5],
        ],
        2,
      ),
      shade(paint, 0.25),
      { line: 2.6 },
    ),
    body(rect(-thick * 1.3, -6, thick * 2.3, 12, 3), shade(paint, 0.12), { line: 2.8 }),
  );
};

/** Lit bay that stands out of a tower's wall; its foot hangs at (0, 0). */
export const bay = (
  width = 36,
  height = 46,
  walls: Paint = 'cream',
  roof: Paint = 'violet',
  light: Paint = 'lemon',
): string => {
  const r = width / 2;
  const shape = drum(r, height);
  return art(
    body(path(`M${-r} 0L0 ${r * 1.1}L${r} 0Z`), shade(walls, -0.15)),
    roundShade(shape, walls),
    clip(
      shape,
      [-0.56, 0, 0.56].map((part) => [
        flat(rect(part * r - r * 0.2, -height * 0.8 + r * 0.3, r * 0.4, height * 0.62, r * 0.18), light),
        stroke(
          rect(part * r - r * 0.2, -height * 0.8 + r * 0.3, r * 0.4, height * 0.62, r * 0.18),
          walls,
          2.6,
        ),
      ]),
    ),
    stroke(shape, walls),
    at(
      0,
      -height,
      body(
        path(
          `M0 ${-r * 1.5}Q${-r * 0.4} ${-r * 0.4} ${-r * 1.24} ${r * 0.2}Q0 ${r * 1.1} ${r * 1.24} ${r * 0.2}Q${r * 0.4} ${-r * 0.4} 0 ${-r * 1.5}Z`,
        ),
        roof,
      ),
    ),
    glow(0, -height * 0.4, r * 1.4, light, 0.35),
  );
};
