import type { Rect } from '../../../engine/geometry.ts';
import { getSceneOffsetY, getSceneSize } from '../../../framework/ui/kit/scene.ts';

/** All of the window that the device leaves free, in the scene's inner node. */
export function getChatArea(): Rect {
  const { width, height } = getSceneSize();
  const beyond = getSceneOffsetY();
  return { x: 0, y: -beyond, width, height: height + 2 * beyond };
}
