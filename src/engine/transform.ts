import type { Point, Rect } from './geometry.ts';

/** Maps (x, y) to (a x + c y + x0, b x + d y + y0). */
export interface Matrix extends Point {
  a: number;
  b: number;
  c: number;
  d: number;
}

/** First the inner, then the outer. */
export function multiply(outer: Matrix, inner: Matrix): Matrix {
  return {
    a: outer.a * inner.a + outer.c * inner.b,
    b: outer.b * inner.a + outer.d * inner.b,
    c: outer.a * inner.c + outer.c * inner.d,
    d: outer.b * inner.c + outer.d * inner.d,
    x: outer.a * inner.x + outer.c * inner.y + outer.x,
    y: outer.b * inner.x + outer.d * inner.y + outer.y,
  };
}

export function through(matrix: Matrix, point: Point): Point {
  return {
    x: matrix.a * point.x + matrix.c * point.y + matrix.x,
    y: matrix.b * point.x + matrix.d * point.y + matrix.y,
  };
}

/** Nothing when the matrix flattens the plane. */
export function throughInverse(matrix: Matrix, point: Point): Point | undefined {
  const determinant = matrix.a * matrix.d - matrix.b * matrix.c;
  if (determinant === 0) return undefined;
  const x = point.x - matrix.x;
  const y = point.y - matrix.y;
  return {
    x: (matrix.d * x - matrix.c * y) / determinant,
    y: (matrix.a * y - matrix.b * x) / determinant,
  };
}

/** The box around the rectangle (0, 0, width, height) after the mapping. */
export function rectThrough(matrix: Matrix, width: number, height: number): Rect {
  const aw = matrix.a * width;
  const bw = matrix.b * width;
  const ch = matrix.c * height;
  const dh = matrix.d * height;
  return {
    x: matrix.x + Math.min(0, aw) + Math.min(0, ch),
    y: matrix.y + Math.min(0, bw) + Math.min(0, dh),
    width: Math.abs(aw) + Math.abs(ch),
    height: Math.abs(bw) + Math.abs(dh),
  };
}
