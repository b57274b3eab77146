import { type Block, iso, wall } from '../iso.ts';
import { type Art, art, at, body, stroke } from '../paint.ts';
import { type Paint, shade } from '../palette.ts';
import { circle, curve, type Point, poly } from '../shapes.ts';
import { turning } from './motion.ts';
import { wheel } from './things.ts';

/** Wheel standing on the ground at a place in cells, turned like the left wall of a block. */
export const standingWheel = (u: number, v: number, r = 26, paint: Paint = 'wood', spokes = 8): string =>
  wall(
    { u, v, w: 0, d: 0, h: 0 },
    'left',
    at(0, -r, [
      at(r * 0.16, -r * 0.18, [
        stroke(circle(0, 0, r * 0.88), paint, r * 0.3 + 5),
        stroke(circle(0, 0, r * 0.88), paint, r * 0.3, 'dark'),
      ]),
      turning('wheel', wheel(r, paint, spokes)),
    ]),
  );

export interface AxledOptions {
  /** Radius of the wheels and where they stand along the block, from -0.5 to 0.5. */
  r?: number;
  places?: number[];
  wheels?: Paint;
}

/** Puts a load on wheels: they stand along both long sides of a block; `load` is drawn between them. */
export const axled = (
  block: Pick<Block, 'u' | 'v' | 'w' | 'd'>,
  load: Art,
  options: AxledOptions = {},
): string => {
  const { r = 24, places = [-0.32, 0.32], wheels = 'wood' } = options;
  const { u = 0, v = 0, w, d } = block;
  const row = (side: number) =>
    places.map((part) => standingWheel(u + part * w, v + side * (d / 2 + 0.02), r, wheels));
  return art(row(-1), load, row(1));
};

/** Line across a vault at a place along its axis: as far as it is seen, or the whole arch. */
export function vaultRib(block: Block, rise: number, place: number, over = 0.04, whole = false): Point[] {
  const { v = 0, d, h, z = 0 } = block;
  const arch = Array.from({ length: 17 }, (_, index) => {
    const angle = (index / 16) * Math.PI;
    return iso(place, v + Math.cos(angle) * (d / 2 + over), z + h + Math.sin(angle) * rise);
  });
  if (whole) return arch;
  const height = ([x, y]: Point) => y * 87 - x * 50;
  const top = arch.reduce((best, point, index) => (height(point) < height(arch[best]!) ? index : best), 0);
  return arch.slice(0, top + 1);
}

/** Barrel vault over a block, along its u axis: the tilt of a wagon, a rounded roof. */
export function vault(
  block: Block,
  rise: number,
  paint: Paint = 'cream',
  options: { over?: number; hoops?: number; end?: Paint; trim?: Paint; endArt?: Art } = {},
): string {
  const { over = 0.04, hoops = 4, end = shade(paint, -0.2), trim = paint, endArt } = options;
  const { u = 0, v = 0, w, d, h, z = 0 } = block;
  const [near, far] = [u + w / 2 + over, u - w / 2 - over];
  const front = vaultRib(block, rise, near, over, true);
  const seen = (place: number) => vaultRib(block, rise, place, over);
  return art(
    body(poly([...seen(near), ...seen(far).reverse()], 1), paint, { depth: 8 }),
    Array.from({ length: hoops }, (_, index) => {
      const rib = curve(seen(far + ((near - far) * (index + 0.5)) / hoops));
      return [stroke(rib, paint, 3, 'dark', 0.8), at(-2, -1, stroke(rib, paint, 2.4, 'shine', 0.7))];
    }),
    body(poly(front), end, { depth: 4 }),
    endArt && wall({ u, v, w, d, h, z }, 'right', at(0, -h, endArt)),
    stroke(curve(front), trim, 10),
    stroke(curve(front), trim, 5.5, 'base'),
    stroke(curve(seen(far)), trim, 9),
    stroke(curve(seen(far)), trim, 5, 'light'),
  );
}
