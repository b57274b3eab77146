import type { Point } from '../../engine/geometry.ts';
import type { Map2dView } from '../../map2d/view/Map2dView.ts';
import { findOverview, moveBoard } from './overview.ts';

/** So much of the screen lies between the icons at its sides, and between its bars, also on a phone. */
const CLEAR = { x: 0.5, y: 0.6 };

/** The first one is seen well. Of those that lie too far apart, the last ones stay out of sight. */
export function overlook(board: Map2dView, cells: readonly Point[]): void {
  const { scroll } = board;
  if (!scroll) return;
  const { isWhole, x, y, zoom } = findOverview(board, cells);
  if (!isWhole) {
    overlook(board, cells.slice(0, -1));
    return;
  }
  const first = findOverview(board, cells.slice(0, 1));
  const reach = { x: (scroll.width * CLEAR.x) / 2 / zoom, y: (scroll.height * CLEAR.y) / 2 / zoom };
  const near = {
    min: { x: first.x - reach.x, y: first.y - reach.y },
    max: { x: first.x + reach.x, y: first.y + reach.y },
  };
  moveBoard(scroll, { ...scroll.normalizePoint({ x, y }, near), zoom });
}
