import { type Point, type Rect, rectOverlaps } from '../../../engine/geometry.ts';

/** Between a panel and an icon. */
const GAP = 8;

const isInside = (rect: Rect, area: Rect) =>
  rect.x >= area.x &&
  rect.y >= area.y &&
  rect.x + rect.width <= area.x + area.width &&
  rect.y + rect.height <= area.y + area.height;

/**
 * The shortest way, straight to one side, on which a box comes free of the obstacles; none where there is no room. What
 * the box stands on may not be able to go every way.
 */
export function moveClear(
  box: Rect,
  obstacles: readonly Rect[],
  area: Rect,
  canGo: (way: Point) => boolean = () => true,
): Point {
  const isFree = ({ x, y }: Point) => {
    const moved = { ...box, x: box.x + x, y: box.y + y };
    return isInside(moved, area) && !obstacles.some((each) => rectOverlaps(moved, each));
  };
  if (!obstacles.some((each) => rectOverlaps(box, each))) return { x: 0, y: 0 };
  const ways = obstacles.flatMap(({ x, y, width, height }) => [
    { x: x - GAP - (box.x + box.width), y: 0 },
    { x: x + width + GAP - box.x, y: 0 },
    { x: 0, y: y - GAP - (box.y + box.height) },
    { x: 0, y: y + height + GAP - box.y },
  ]);
  const [shortest] = ways
    .filter((way) => isFree(way) && canGo(way))
    .sort((a, b) => Math.hypot(a.x, a.y) - Math.hypot(b.x, b.y));
  return shortest ?? { x: 0, y: 0 };
}
