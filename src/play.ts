import { resolutionHooks } from './boot/base/resolution.ts';
import type { PageConfig } from './boot/config/page.ts';
import { onStart } from './boot/start/onStart.ts';
import { configure } from './configure.ts';
import { director } from './engine/Director.ts';
import { bindPage } from './engine/input/page.ts';
import { startFrames } from './engine/loop.ts';
import { resizeRenderer, startRenderer } from './engine/render/startRenderer.ts';
import { MergeScene } from './merge/game/MergeScene.ts';
import { mirvane } from './mirvane.ts';
import { services } from './services.ts';

/** Starts the game on its host page, unless the page only finishes a payment or a sign-in. */
export async function play(page: PageConfig): Promise<void> {
  if ((globalThis as { mobileOkReturned?: boolean }).mobileOkReturned) return;
  configure(page);
  mirvane.mainScenes = { MergeScene };
  const canvas = document.getElementById(mirvane.config.id) as HTMLCanvasElement;
  const { size } = director;
  await startRenderer(canvas, { canvas: size, design: size });
  resolutionHooks.resizeScreen = resizeRenderer;
  bindPage(canvas);
  startFrames();
  onStart(services);
}
