import { getRunningScene } from '../../../boot/base/runningScene.ts';
import { FixedWidthScene } from './FixedWidthScene.ts';

/** The window has changed its size while the scene could not follow in all: the bars are made anew at any rate. */
export function runPendingChangeSize(): void {
  if (!FixedWidthScene.changedSize) return;
  FixedWidthScene.changedSize = false;
  const scene = getRunningScene();
  if (!scene?.scene) return;
  scene.onChangeSize?.();
  scene.addMenuBar?.();
  scene.addToolbar?.();
}
