import { styles } from '../../boot/base/styles.ts';
import type { LayoutCoordinate, Place } from '../../engine/position.ts';
import { getSceneOffsetY } from '../../framework/ui/kit/scene.ts';

/** In windows higher than the scene, what stands at its top goes up with their edge. */
export function risenWithWindow({ x, y }: { x: LayoutCoordinate; y: LayoutCoordinate }): Place {
  return { x, y: { ...y, dyWindow: Math.max(0, getSceneOffsetY() - styles.MenuBar.minOffset) } };
}
