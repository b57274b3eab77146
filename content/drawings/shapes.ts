/** An outline with its bounding box; the box tells how deep light and shade go. */
export interface Shape {
  d: string;
  x: number;
  y: number;
  w: number;
  h: number;
}
export type Point = [x: number, y: number];

export const num = (value: number): string => `${Math.round(value * 10) / 10}`;
const at = (point: Point): string => `${num(point[0])} ${num(point[1])}`;

function boxed(d: string, points: Point[], grow = 0): Shape {
  const xs = points.map((point) => point[0]);
  const ys = points.map((point) => point[1]);
  const x = Math.min(...xs) - grow;
  const y = Math.min(...ys) - grow;
  return { d, x, y, w: Math.max(...xs) + grow - x, h: Math.max(...ys) + grow - y };
}

/** Path text with absolute M, L, C, Q, S, T and Z only. */
export function path(d: string): Shape {
  const values = (d.match(/-?\d*\.?\d+/g) ?? []).map(Number);
  const points: Point[] = [];
  for (let index = 0; index + 1 < values.length; index += 2)
    points.push([values[index]!, values[index + 1]!]);
  return boxed(d, points);
}

export function ellipse(x: number, y: number, rx: number, ry = rx): Shape {
  const arc = `A${num(rx)} ${num(ry)} 0 1 1`;
  return {
    d: `M${num(x - rx)} ${num(y)}${arc} ${num(x + rx)} ${num(y)}${arc} ${num(x - rx)} ${num(y)}Z`,
    x: x - rx,
    y: y - ry,
    w: rx * 2,
    h: ry * 2,
  };
}
export const circle = ellipse;

export function rect(x: number, y: number, w: number, h: number, round = 0): Shape {
  return poly(
    [
      [x, y],
      [x + w, y],
      [x + w, y + h],
      [x, y + h],
    ],
    round,
  );
}

const between = (a: Point, b: Point, part: number): Point => [
  a[0] + (b[0] - a[0]) * part,
  a[1] + (b[1] - a[1]) * part,
];

/** Closed polygon with softened corners (one radius, or one for each corner). */
export function poly(points: Point[], round: number | number[] = 0): Shape {
  let d = '';
  points.forEach((corner, index) => {
    const before = points[(index + points.length - 1) % points.length]!;
    const after = points[(index + 1) % points.length]!;
    const radius = typeof round === 'number' ? round : (round[index] ?? 0);
    if (!radius) {
      d += `${d ? 'L' : 'M'}${at(corner)}`;
      return;
    }
    const part = (other: Point) =>
      Math.min(0.5, radius / (Math.hypot(other[0] - corner[0], other[1] - corner[1]) || 1));
    const start = between(corner, before, part(before));
    const end = between(corner, after, part(after));
    // A control point on the way to the corner makes the arc nearly circular.
    d += `${d ? 'L' : 'M'}${at(start)}C${at(between(start, corner, 0.56))} ${at(between(end, corner, 0.56))} ${at(end)}`;
  });
  return boxed(`${d}Z`, points);
}

function smooth(points: Point[], closed: boolean, tension: number): string {
  const count = points.length;
  const get = (index: number) =>
    closed ? points[(index + count) % count]! : points[Math.max(0, Math.min(count - 1, index))]!;
  let d = `M${at(points[0]!)}`;
  for (let index = 0; index < (closed ? count : count - 1); index++) {
    const [p0, p1, p2, p3] = [get(index - 1), get(index), get(index + 1), get(index + 2)];
    const k = tension / 6;
    d += `C${at([p1[0] + (p2[0] - p0[0]) * k, p1[1] + (p2[1] - p0[1]) * k])} ${at([p2[0] - (p3[0] - p1[0]) * k, p2[1] - (p3[1] - p1[1]) * k])} ${at(p2)}`;
  }
  return d;
}

/** Closed smooth outline through the points. */
export const blob = (points: Point[], tension = 1): Shape =>
  boxed(`${smooth(points, true, tension)}Z`, points, 1);
/** Open smooth line through the points. */
export const curve = (points: Point[], tension = 1): Shape => boxed(smooth(points, false, tension), points);
/** Open straight line through the points. */
export const line = (...points: Point[]): Shape => boxed(`M${points.map(at).join('L')}`, points);

/** The tightest outline around all points: what is seen of a solid from afar. */
export function hull(points: Point[], round = 0): Shape {
  const sorted = [...points].sort((a, b) => a[0] - b[0] || a[1] - b[1]);
  const half = (all: Point[]): Point[] => {
    const edge: Point[] = [];
    for (const point of all) {
      while (edge.length > 1) {
        const [[ax, ay], [bx, by]] = edge.slice(-2) as [Point, Point];
        if ((bx - ax) * (point[1] - ay) - (by - ay) * (point[0] - ax) > 0) break;
        edge.pop();
      }
      edge.push(point);
    }
    return edge.slice(0, -1);
  };
  return poly([...half(sorted), ...half(sorted.reverse())], round);
}

/** Points on an ellipse, beginning at the top, clockwise. */
export function around(count: number, x: number, y: number, rx: number, ry = rx, turn = 0): Point[] {
  return Array.from({ length: count }, (_, index): Point => {
    const angle = ((index / count) * 360 + turn - 90) * (Math.PI / 180);
    return [x + Math.cos(angle) * rx, y + Math.sin(angle) * ry];
  });
}

export function star(x: number, y: number, r: number, count = 5, inner = 0.55, round = r * 0.16): Shape {
  const outside = around(count, x, y, r);
  const inside = around(count, x, y, r * inner, r * inner, 180 / count);
  return poly(
    outside.flatMap((point, index) => [point, inside[index]!]),
    outside.flatMap(() => [round, round * 0.5]),
  );
}

/** Lumpy outline of foliage, wool, smoke or clouds: a ring of bulges, uneven but always the same. */
export function cloud(x: number, y: number, rx: number, ry = rx, lumps = 8, uneven = 0.5): Shape {
  const points = Array.from({ length: lumps }, (_, index): Point => {
    const angle = ((index + Math.sin(index * 2.4 + lumps) * 0.28 * uneven) / lumps) * Math.PI * 2 - 1.9;
    const reach = 0.86 + Math.sin(index * 4.7 + lumps) * 0.07 * uneven;
    return [x + Math.cos(angle) * rx * reach, y + Math.sin(angle) * ry * reach];
  });
  const d = points.map((point, index) => {
    const next = points[(index + 1) % lumps]!;
    const radius = Math.hypot(next[0] - point[0], next[1] - point[1]) * 0.56;
    return `${index ? '' : `M${at(point)}`}A${num(radius)} ${num(radius)} 0 0 1 ${at(next)}`;
  });
  return { d: `${d.join('')}Z`, x: x - rx, y: y - ry, w: rx * 2, h: ry * 2 };
}

/** Drop with its tip up; (x, y) is the middle of its round belly. */
export function drop(x: number, y: number, r: number, tall = 2.1): Shape {
  const top = y - r * tall;
  return boxed(
    `M${at([x, top])}C${at([x + r * 0.25, y - r * 1.25])} ${at([x + r, y - r * 0.75])} ${at([x + r, y])}A${num(r)} ${num(r)} 0 0 1 ${at([x - r, y])}C${at([x - r, y - r * 0.75])} ${at([x - r * 0.25, y - r * 1.25])} ${at([x, top])}Z`,
    [
      [x - r, top],
      [x + r, y + r],
    ],
  );
}

/** Leaf or petal that grows from (0, 0) upwards. `tip` 0 is round, 1 pointed. */
export function petal(length: number, width: number, tip = 1): Shape {
  const w = width * 0.66;
  const end = width * 0.42 * (1 - tip);
  return boxed(
    `M0 0C${at([-w, -length * 0.25])} ${at([-w * (1 - tip * 0.3) - end, -length * (1 - tip * 0.2)])} ${at([0, -length])}C${at([w * (1 - tip * 0.3) + end, -length * (1 - tip * 0.2)])} ${at([w, -length * 0.25])} 0 0Z`,
    [
      [-width / 2, -length],
      [width / 2, 0],
    ],
  );
}

export function heart(x: number, y: number, r: number): Shape {
  const p = (dx: number, dy: number): string => at([x + dx * r, y + dy * r]);
  return boxed(
    `M${p(0, 0.95)}C${p(-0.45, 0.6)} ${p(-1.05, 0.2)} ${p(-1, -0.3)}C${p(-0.95, -0.95)} ${p(-0.2, -1)} ${p(0, -0.45)}C${p(0.2, -1)} ${p(0.95, -0.95)} ${p(1, -0.3)}C${p(1.05, 0.2)} ${p(0.45, 0.6)} ${p(0, 0.95)}Z`,
    [
      [x - r, y - r],
      [x + r, y + r],
    ],
  );
}

/** Moves, then scales an outline's points; curves made of arcs keep their radii, so only move those. */
export function moved(shape: Shape, dx: number, dy: number): Shape {
  let index = 0;
  const d = shape.d.replace(/([A-Za-z])([^A-Za-z]*)/g, (_, command: string, rest: string) => {
    const values = (rest.match(/-?\d*\.?\d+/g) ?? []).map(Number);
    index = 0;
    if (command === 'A') {
      return `A${values.map((value, place) => num(place % 7 === 5 ? value + dx : place % 7 === 6 ? value + dy : value)).join(' ')}`;
    }
    return command + values.map((value) => num(value + (index++ % 2 ? dy : dx))).join(' ');
  });
  return { ...shape, d, x: shape.x + dx, y: shape.y + dy };
}
