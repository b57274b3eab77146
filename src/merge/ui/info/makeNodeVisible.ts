import { easeInOut } from '../../../engine/actions/index.ts';
import { getDistance, type Point, rectUnion } from '../../../engine/geometry.ts';
import { Node } from '../../../engine/Node.ts';
import { getSafeArea } from '../../../framework/ui/kit/scene.ts';
import { ScrollAction } from '../../../framework/ui/scroll/ScrollAction.ts';
import type { MergeScene } from '../../game/MergeScene.ts';
import { moveClear } from './moveClear.ts';

/** The part of the screen in which panels are read, in shares of its half. */
const VISIBLE = { left: 0.74, right: 0.74, top: 1 / 1.87, bottom: 0.8 };

/** What stands over a unit keeps clear of the bars at the top, whatever the zoom, and of the icons at the sides. */
export function makeNodeVisible(node: Node, { scroll, sideBar }: MergeScene): void {
  const { left, right, top, bottom } = VISIBLE;
  const { x, y } = scroll.calcNodeDelta(node, {
    visibleBox: { left, right, bottom, top: top / scroll.zoom },
  });
  const scale = scroll.zoom * Node.GetHierarchyScale(scroll).x;
  // The question mark stands half outside of its panel.
  const box = [node, ...node.children].map((part) => part.getGlobalBoundingBox()).reduce(rectUnion);
  const icons = (sideBar?.children ?? []).filter((slot) => slot.children.length > 0 && slot.isDisplayed());
  const from = scroll.getContainerPosition();
  const goalOf = (way: Point) => ({ x: from.x + x - way.x / scale, y: from.y + y - way.y / scale });
  const way = moveClear(
    { ...box, x: box.x - x * scale, y: box.y - y * scale },
    icons.map((icon) => icon.getGlobalBoundingBox()),
    getSafeArea(),
    // The board ends somewhere.
    (each) => {
      const back = scroll.backInside(goalOf(each));
      return Math.hypot(back.x, back.y) < 1;
    },
  );
  const goal = scroll.normalizePoint(goalOf(way));
  // There may be no better place.
  if (!scroll.scrollActionRunning && getDistance(goal, from) < 1) return;
  scroll.runAction(new ScrollAction(goal, { targetPoint: true }).easing(easeInOut(2)));
}
