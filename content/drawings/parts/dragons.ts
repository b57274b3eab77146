import { FLAT } from '../iso.ts';
import { type Art, art, at, body, flat, stroke, times, tube } from '../paint.ts';
import { type Paint, shade } from '../palette.ts';
import { curve, ellipse, line, num, type Point, path, poly, type Shape } from '../shapes.ts';
import { moving } from './motion.ts';

export interface WingOptions {
  /** The skin between the fingers. */
  web?: Paint;
  /** How many fingers hold it: the more, the finer the wing. */
  fingers?: number;
  /** Where it ends between two fingers: 0 straight, 1 cut in deeply, below 0 round like a petal. */
  hollow?: number;
  /** Thorns at the tips. */
  claws?: Paint | false;
  on?: Art;
}

/** Wing of skin, spread from the shoulder at (0, 0) to the upper right; `flip` makes the other one. */
export function wing(span: number, paint: Paint, options: WingOptions = {}): string {
  const { web = shade(paint, 0.3), fingers = 4, hollow = 0.5, claws = 'cream', on } = options;
  const wrist: Point = [span * 0.3, -span * 0.74];
  const tips = Array.from({ length: fingers }, (_, index): Point => {
    const angle = ((-34 + (index * 112) / (fingers - 1 || 1)) * Math.PI) / 180;
    const reach = span * (0.74 - index * (0.1 / fingers));
    return [wrist[0] + Math.cos(angle) * reach, wrist[1] + Math.sin(angle) * reach];
  });
  const root: Point = [span * 0.02, span * 0.06];
  const edge = [...tips.slice(1), root].map((to, index) => {
    const from = tips[index]!;
    const middle: Point = [(from[0] + to[0]) / 2, (from[1] + to[1]) / 2];
    const pull = hollow * 0.62;
    return `Q${num(middle[0] + (wrist[0] - middle[0]) * pull)} ${num(middle[1] + (wrist[1] - middle[1]) * pull)} ${num(to[0])} ${num(to[1])}`;
  });
  const first = tips[0]!;
  const points = [root, wrist, ...tips];
  const skin: Shape = {
    ...poly(points),
    d: `M${num(root[0])} ${num(root[1])}L${num(wrist[0])} ${num(wrist[1])}L${num(first[0])} ${num(first[1])}${edge.join('')}Z`,
  };
  const thick = Math.max(4, span * 0.07);
  return moving(
    'wing',
    art(
      body(skin, web, {
        on: [tips.slice(1).map((tip) => stroke(line(wrist, tip), web, thick * 1.6, 'dark', 0.5)), on],
        depth: span * 0.05,
      }),
      tips.map((tip, index) => {
        const bend: Point = [(wrist[0] + tip[0]) / 2 + span * 0.03, (wrist[1] + tip[1]) / 2 - span * 0.03];
        return index
          ? stroke(curve([wrist, bend, tip]), paint, thick * 0.62, 'line')
          : tube([wrist, bend, tip], paint, thick * 0.7, 2.4);
      }),
      tube([[0, 0], [span * 0.08, -span * 0.42], wrist], paint, thick, 2.8),
      claws &&
        at(
          wrist[0],
          wrist[1],
          body(
            poly(
              [
                [-thick * 0.7, 0],
                [thick * 0.6, 0],
                [-thick * 0.2, -thick * 2.1],
              ],
              1.5,
            ),
            claws,
            { line: 2.2, depth: 1 },
          ),
          { rotate: -14 },
        ),
    ),
  );
}

/** Surface of overlapping scales; (0, 0) is the middle of its lower edge. */
export const scales = (paint: Paint, width = 100, height = 100, size = 14): string =>
  times(Math.ceil(height / size) + 1, (row) =>
    times(Math.ceil(width / size / 1.3) + 1, (column) => {
      const x = -width / 2 + (column + (row % 2) / 2) * size * 1.3;
      const y = -height + row * size;
      const way = path(
        `M${num(x - size * 0.65)} ${num(y - size * 0.3)}C${num(x - size * 0.62)} ${num(y + size * 0.66)} ${num(x + size * 0.62)} ${num(y + size * 0.66)} ${num(x + size * 0.65)} ${num(y - size * 0.3)}`,
      );
      return [
        flat(ellipse(x - size * 0.1, y - size * 0.06, size * 0.34, size * 0.24), paint, 'light', 0.75),
        stroke(way, paint, Math.max(2, size * 0.17), 'dark'),
      ];
    }),
  );

/** Half of an egg's outline around (0, 0), its narrow end up, by angles from the top. */
export const eggSide = (r: number, from = -180, to = 180): Point[] =>
  Array.from({ length: 33 }, (_, index): Point => {
    const turn = ((from + ((to - from) * index) / 32) * Math.PI) / 180;
    const up = Math.cos(turn);
    return [Math.sin(turn) * r * (1 - 0.2 * Math.max(0, up)), -up * r * (up > 0 ? 1.4 : 1.05)];
  });

/** Zigzag of a broken shell from the left to the right side of an egg. */
export const eggCrack = (r: number, teeth = 8, depth = 6): Point[] =>
  Array.from({ length: teeth - 1 }, (_, index): Point => {
    const part = ((index + 1) / teeth) * 2 - 1;
    return [part * r, Math.sqrt(1 - part * part) * r * 0.3 + (index % 2 ? depth : -depth)];
  });

export interface DragonEggOptions {
  /** On the shell; (0, 0) is its middle. */
  on?: Art;
  /** Who looks out of the broken shell, counted from the middle of its rim. */
  hatching?: Art;
  /** The band of thorns, gems or frost around its lower half: drawn at even steps from left to right. */
  band?: Art;
}

/** Large egg that stands on the ground at (0, 0). What is on it hints at who is in it. */
export function dragonEgg(
  height: number,
  paint: Paint,
  { on, hatching, band }: DragonEggOptions = {},
): string {
  const r = height / 2.45;
  const shell = poly(eggSide(r).slice(1), 1);
  const bands =
    band &&
    times(5, (index) => {
      const part = (index - 2) / 2.6;
      return at(part * r, Math.sqrt(1 - part * part) * r * 0.34 + r * 0.14, band, { rotate: -part * 30 });
    });
  const whole = body(shell, paint, { on, gloss: true });
  if (!hatching) return at(0, -r * 1.02, [whole, bands]);
  const crack = eggCrack(r, 8, r * 0.11);
  return at(0, -r * 1.02, [
    flat(ellipse(0, 0, r * 0.96, r * 0.34), paint, 'line'),
    hatching,
    body(poly([...eggSide(r, 90, 270), ...crack], 1), paint, { on }),
    stroke(line([-r, 0], ...crack, [r, 0]), paint, 3.4),
    bands,
  ]);
}

/** Ring of twigs around (0, 0) on the ground, with what lies in it. */
export function nest(r: number, inside?: Art, paint: Paint = 'clay'): string {
  const height = r * 0.36;
  const twig = (index: number, isFront: boolean) => {
    const angle = ((index * 29 + (isFront ? 4 : 184)) % 176) + (isFront ? 2 : 182);
    const turn = (angle * Math.PI) / 180;
    const [x, y] = [Math.cos(turn) * r * 0.94, Math.sin(turn) * r * 0.94 * FLAT];
    const lift = -((index * 7) % 5) * height * 0.17;
    const lean = ((index * 13) % 30) - 15;
    // At the sides they run towards the viewer and look shorter.
    const long = r * 0.34 * Math.hypot(Math.sin(turn), Math.cos(turn) * FLAT);
    const tangent = (Math.atan2(Math.cos(turn) * FLAT, -Math.sin(turn)) * 180) / Math.PI;
    return at(
      x,
      y + lift,
      tube(
        [
          [-long, 0],
          [0, -2],
          [long, 0],
        ],
        shade(paint, ((index % 3) - 1) * 0.16),
        Math.max(4, r * 0.085),
        2.2,
      ),
      { rotate: tangent + lean },
    );
  };
  return art(
    flat(ellipse(0, 0, r * 0.9, r * 0.9 * FLAT), paint, 'line'),
    times(9, (index) => twig(index, false)),
    at(0, r * 0.06, inside),
    times(13, (index) => twig(index, true)),
  );
}

/** Row of thorns along a back or a ridge, each a little smaller than the one before. */
export const thorns = (way: Point[], size = 16, paint: Paint = 'gold', count = 5): string =>
  times(count, (index) => {
    const part = (index / Math.max(1, count - 1)) * (way.length - 1);
    const from = way[Math.min(way.length - 2, Math.floor(part))]!;
    const to = way[Math.min(way.length - 1, Math.floor(part) + 1)]!;
    const rest = part - Math.min(way.length - 2, Math.floor(part));
    const s = size * (1 - (index / count) * 0.45);
    return at(
      from[0] + (to[0] - from[0]) * rest,
      from[1] + (to[1] - from[1]) * rest,
      body(
        path(
          `M${num(-s * 0.5)} ${num(s * 0.16)}C${num(-s * 0.3)} ${num(-s * 0.5)} ${num(s * 0.1)} ${num(-s * 0.9)} ${num(s * 0.4)} ${num(-s)}C${num(s * 0.3)} ${num(-s * 0.5)} ${num(s * 0.4)} ${num(-s * 0.1)} ${num(s * 0.5)} ${num(s * 0.16)}Z`,
        ),
        paint,
        { line: 2.4, depth: 1.5 },
      ),
      { rotate: (Math.atan2(to[1] - from[1], to[0] - from[0]) * 180) / Math.PI },
    );
  });

/** Curved horn that grows from (0, 0) upwards and bends to the right. */
export const dragonHorn = (length: number, paint: Paint = 'cream', bend = 0.4): string => {
  const w = length * 0.17;
  const tip: Point = [length * bend, -length];
  const shape = path(
    `M${num(-w)} 0C${num(-w * 1.1)} ${num(-length * 0.5)} ${num(tip[0] * 0.4 - w * 0.4)} ${num(-length * 0.86)} ${num(tip[0])} ${num(tip[1])}C${num(tip[0] * 0.7 + w * 0.3)} ${num(-length * 0.7)} ${num(w * 1.5)} ${num(-length * 0.4)} ${num(w)} 0C${num(w * 0.4)} ${num(w * 0.4)} ${num(-w * 0.4)} ${num(w * 0.4)} ${num(-w)} 0Z`,
  );
  return body(shape, paint, {
    line: Math.max(2.2, length * 0.07),
    on: [0.2, 0.4, 0.6].map((part) =>
      stroke(
        curve([
          [-w * 1.4, -length * part],
          [w * 0.4, -length * (part - 0.05)],
          [w * 2.4, -length * (part + 0.05)],
        ]),
        paint,
        Math.max(1.8, length * 0.045),
        'dark',
      ),
    ),
  });
};
