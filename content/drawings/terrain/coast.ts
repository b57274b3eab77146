import type * as k from '../kit.ts';

/**
 * The outline of land as a neighbouring cell sees it: edges swell a little, tips are rounded and bays filled. All
 * pictures of a coast are cut out of this one line, so that they meet at the borders of the cells.
 *
 * Places in a cell are (x, y) from 0 to 1: x to the upper right, y to the lower right. Pixels count downwards from
 * the upper left corner of the cell's box of 174 × 100.
 */
export type Cell = readonly [x: number, y: number];

export const LEFT: Cell = [-1, -1];
export const RIGHT: Cell = [1, 1];
export const ABOVE: Cell = [1, -1];
export const BELOW: Cell = [-1, 1];
export const UP_LEFT: Cell = [0, -1];
export const UP_RIGHT: Cell = [1, 0];
export const DOWN_LEFT: Cell = [-1, 0];
export const DOWN_RIGHT: Cell = [0, 1];

/** How far land swells over the edge of its cell, in cells. */
const SWELL = 0.085;
/** How far the filling of a bay reaches along its sides. */
const BAY = 0.52;

const place = (px: number, py: number): Cell => {
  const across = px / 87;
  const up = (50 - py) / 50;
  return [(across + up) / 2, (across - up) / 2];
};

/** Edges wave a little, and are at rest at their ends, where they meet others. */
const swellAt = (along: number): number => {
  const part = along - Math.floor(along);
  return SWELL + 0.05 * Math.sin(Math.PI * part) ** 2 * (0.6 + 0.6 * Math.sin(2 * Math.PI * part + 0.6));
};

function isNear([x, y]: Cell, [left, top]: Cell): boolean {
  const dx = Math.max(left - x, x - left - 1, 0);
  const dy = Math.max(top - y, y - top - 1, 0);
  if (dx > 0 && dy > 0) return Math.hypot(dx, dy) <= SWELL;
  return dx + dy <= (dx > 0 ? swellAt(y) : swellAt(x));
}

/** Land on both sides of the upper or of the lower corner fills the bay between them. */
const opposite: readonly (readonly [Cell, Cell, corner: Cell])[] = [
  [UP_LEFT, UP_RIGHT, [1, 0]],
  [DOWN_LEFT, DOWN_RIGHT, [0, 1]],
];

function isInBay([x, y]: Cell, land: readonly Cell[]): boolean {
  if (Math.min(x, y) < 0 || Math.max(x, y) > 1) return false;
  return opposite.some(([first, second, [fromX, fromY]]) => {
    const [a, b] = [Math.abs(x - fromX), Math.abs(y - fromY)];
    return (
      land.includes(first) &&
      land.includes(second) &&
      Math.max(a, b) < BAY &&
      Math.hypot(BAY - a, BAY - b) > BAY - SWELL
    );
  });
}

/** How high land lies over the sea. */
export const SHORE = 30;

export const lowered = (points: k.Point[], by: number): k.Point[] => points.map(([x, y]) => [x, y + by]);

const STEP = 2;

/** The lower edge of the land above, or the upper edge of the land below, from left to right. */
export function coast(land: readonly Cell[], side: 'lower' | 'upper', from = -90, to = 264): k.Point[] {
  const points: k.Point[] = [];
  const isLand = (px: number, py: number) => {
    const point = place(px, py);
    return land.some((cell) => isNear(point, cell)) || isInBay(point, land);
  };
  const way = side === 'lower' ? -1 : 1;
  for (let px = from; px <= to; px += STEP) {
    let py = side === 'lower' ? 150 : -50;
    while (py >= -50 && py <= 150 && !isLand(px, py)) py += way * 4;
    if (py < -50 || py > 150) continue;
    // Land begins somewhere within the last step.
    let [water, ground] = [py - way * 4, py];
    for (let turn = 0; turn < 5; turn++) {
      const middle = (water + ground) / 2;
      if (isLand(px, middle)) ground = middle;
      else water = middle;
    }
    points.push([px, ground]);
  }
  return points;
}
