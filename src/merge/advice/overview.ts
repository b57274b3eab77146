import { easeInOut } from '../../engine/actions/index.ts';
import { type Point, rectUnion } from '../../engine/geometry.ts';
import { Node } from '../../engine/Node.ts';
import { getSafeArea } from '../../framework/ui/kit/scene.ts';
import { SCROLL_TO_DURATION, ScrollAction } from '../../framework/ui/scroll/ScrollAction.ts';
import type { ScrollView } from '../../framework/ui/scroll/ScrollView.ts';
import { ZoomAction } from '../../framework/ui/scroll/ZoomAction.ts';
import type { Map2dView } from '../../map2d/view/Map2dView.ts';

/** So near to the edge of the screen, in shares of it, nothing is seen well: there are the bars. */
export const EDGE = { x: 0.08, y: 0.12 };

/** The zoom is kept to the hundredth. */
const ROUNDING = 0.005;

/** How the board lies under its window. */
export interface Framing extends Point {
  zoom: number;
}

/** Between the cells, and so far above them that all are seen, unless they lie too far apart for that. */
export function findOverview(board: Map2dView, cells: readonly Point[]): Framing {
  const scroll = board.scroll!;
  const places = cells.map(({ x, y }) =>
    board.convertToNodeSpace(board.animations.convertToWorldSpace(board.getUnitCenterPos(x, y))),
  );
  const { x, y, width, height } = places
    .map((place) => ({ ...place, width: 0, height: 0 }))
    .reduce(rectUnion);
  const room = getSafeArea();
  const scale = Node.GetHierarchyScale(scroll).x;
  const highest = Math.min(
    (room.width * (1 - 2 * EDGE.x)) / (width * scale),
    (room.height * (1 - 2 * EDGE.y)) / (height * scale),
  );
  const zoom = highest < scroll.zoom ? scroll.zoomHandler!.normalizeZoom(highest - ROUNDING) : scroll.zoom;
  const middle = { x: x + width / 2, y: y + height / 2 };
  return { ...scroll.normalizePoint(scroll.targetToPoint(middle), scroll.bordersAt(zoom)), zoom };
}

export function moveBoard(scroll: ScrollView, place: Framing): void {
  scroll.runAction(new ScrollAction(place, { targetPoint: true }).easing(easeInOut(2)));
  // One that runs would go on to another zoom.
  if (place.zoom !== scroll.zoom || scroll.zoomHandler!.zoomRunning)
    scroll.runAction(new ZoomAction(SCROLL_TO_DURATION, place));
}
