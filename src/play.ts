import { resolutionHooks } from './boot/base/resolution.ts';
import type { PageConfig } from './boot/config/page.ts';
import { mark } from './boot/mark.ts';
import { offerReload } from './boot/pageNotice.ts';
import type { Channel } from './channels/Channel.ts';
import { loadChannel } from './channels/loadChannel.ts';
import { configure } from './configure.ts';
import { director } from './engine/Director.ts';
import { bindPage } from './engine/input/page.ts';
import { startFrames } from './engine/loop.ts';
import { resizeRenderer, startRenderer } from './engine/render/startRenderer.ts';
import { installSceneBars } from './features/hud/installSceneBars.ts';
import { installSessionWindows } from './features/hud/windows/installSessionWindows.ts';
import { ErrorHandler } from './framework/core/reports/ErrorHandler.ts';
import { installPlacementWindows } from './installPlacementWindows.ts';
import { MergeScene } from './merge/game/MergeScene.ts';
import { mirvane } from './mirvane.ts';
import { services } from './services.ts';
import { enterApp } from './start/apps/enterApp.ts';
import { onStart } from './start/onStart.ts';
import { watchedPage } from './start/startWatch.ts';

/**
 * Starts the game on its host page, unless the page only finishes a payment or a sign-in. A page that has only one
 * channel brings it along, so that nothing more has to be fetched.
 */
export async function play(page: PageConfig, channel?: Channel): Promise<void> {
  if ((globalThis as { mobileOkReturned?: boolean }).mobileOkReturned) return;
  watchedPage.isGameThere = true;
  ErrorHandler.install();
  // The next start has all its attempts again. Who has signed in there, stays.
  if (history.state) history.replaceState({ signIn: history.state.signIn }, '');
  try {
    await start(page, channel);
  } catch (error) {
    offerReload();
    throw error;
  }
}

/** Milliseconds. */
const LONGEST_WAIT = 15_000;

/** Whoever has waited so long may load the page anew, or go on waiting. */
async function fetchChannel(): Promise<Channel> {
  let notice: ReturnType<typeof offerReload>;
  const timer = setTimeout(() => {
    notice = offerReload();
  }, LONGEST_WAIT);
  const channel = await loadChannel();
  clearTimeout(timer);
  notice?.remove();
  return channel;
}

async function start(page: PageConfig, channel?: Channel): Promise<void> {
  mark('script');
  configure(page);
  await enterApp();
  mirvane.channel = channel ?? (await fetchChannel());
  installSessionWindows();
  installPlacementWindows();
  installSceneBars();
  mirvane.mainScenes = { MergeScene, GameScene: MergeScene };
  resolutionHooks.resizeScreen = resizeRenderer;
  // The first files are on their way while the browser prepares its graphics.
  if (!(await onStart(services))) return;
  const canvas = document.getElementById(mirvane.config.id) as HTMLCanvasElement;
  director.on('contextMissing', () => {
    const notice = offerReload();
    const restored = director.on('contextRestored', () => {
      restored.clear();
      notice?.remove();
    });
  });
  if (!(await startRenderer(canvas))) {
    offerReload('noPictures');
    return;
  }
  bindPage(canvas);
  const { debugMode, frameRate, showFPS } = mirvane.config;
  startFrames(frameRate);
  if (showFPS) (await import('./tools/showFrameRate.ts')).showFrameRate();
  if (debugMode) (await import('./tools/installTools.ts')).installTools();
  mark('renderer');
}
