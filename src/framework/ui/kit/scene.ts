import { safeInsets } from '../../../boot/base/resolution.ts';
import { getRunningScene } from '../../../boot/base/runningScene.ts';
import { styles } from '../../../boot/base/styles.ts';
import { director } from '../../../engine/Director.ts';
import { type Rect, rectSubPadding, type Size } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/Node.ts';

/** Where a scene has what is read or pressed: the window, less what the device covers of it. */
export function getSafeArea(): Rect {
  return rectSubPadding({ x: 0, y: 0, ...director.size }, safeInsets);
}

/** The scale at which the whole height of a scene fits into the safe area. */
export function getSceneScale(): number {
  return Math.min(1, getSafeArea().height / styles.SCENE_HEIGHT);
}

export function getSceneSize(): Size {
  return { width: getSafeArea().width / getSceneScale(), height: styles.SCENE_HEIGHT };
}

/** How far the safe area reaches beyond the scene, above and below, in units of the scene's inner node. */
export function getSceneOffsetY(): number {
  const scale = getRunningScene()?.scene?.resizeScale ?? 1;
  return (getSafeArea().height - styles.SCENE_HEIGHT * scale) / 2 / scale;
}

/** Whether more than these parts of the node lie on the scene; without them any overlap counts. */
export function isNodeOnScene(node: Node, partX = 0, partY = 0): boolean {
  const { x, y, width, height } = node.getGlobalBoundingBox();
  const scene = getSceneSize();
  return (
    x + (1 - partX) * width >= 0 &&
    x + partX * width <= scene.width &&
    y + (1 - partY) * height >= 0 &&
    y + partY * height <= scene.height
  );
}

/** A name that is too long is cut between its words where it can be. */
export function cutPlayerName(name: string, limit: number): string {
  if (name.length <= limit) return name;
  const text = name.trimStart();
  const blank = text.lastIndexOf(' ', limit);
  return text.slice(0, blank > 0 ? blank : limit);
}

let browserName: string | undefined;

export function getBrowserName(): string {
  // Many browsers name Chrome and Safari besides themselves.
  const names = ['Edg', 'OPR', 'YaBrowser', 'SamsungBrowser', 'Firefox', 'Chrome', 'Safari'];
  browserName ??= names.find((name) => navigator.userAgent.includes(name)) ?? 'unknown';
  return browserName;
}
