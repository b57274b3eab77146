import { director } from '../../engine/Director.ts';
import type { Padding, Size } from '../../engine/geometry.ts';
import { engineHooks } from '../../engine/hooks.ts';
import { host, type TimerId } from '../../engine/host.ts';
import { LARGEST_PIXEL_RATIO } from '../../engine/render/contextOptions.ts';
import { mirvane } from '../../mirvane.ts';
import { system } from '../native/system.ts';
import { resolutions, selectResolution } from '../resources/bundles.ts';
import type { ImageResolution } from '../resources/formats.ts';
import {
  fitCanvas,
  isHeldWide,
  pageFrame,
  pageInsets,
  pageLimits,
  showRotationNotice,
} from './pageLayout.ts';
import { getRunningScene } from './runningScene.ts';
import { updateSizes } from './scaling.ts';
import { styles } from './styles.ts';

export const resolutionHooks = {
  /** Draws in the new size: the canvas in page pixels, and the part of the world that it shows. */
  resizeScreen: (size: { canvas: Size; design: Size; pixelRatio: number }): void =>
    director.setDesignSize(size.design.width, size.design.height),
};

/** The resolution of the pictures, the same for the whole run. */
function currentResolution(): ImageResolution | undefined {
  return resolutions[mirvane.settings?.calcResolution() ?? 'high'];
}

/** Milliseconds. */
const CHECK_PAUSES = [300, 700, 3000];

/** Lengths that code computes by itself are multiplied by this. */
export let resolutionScale = 1;

/** Known from the first layout that found it right on a platform that may ask for turning the device. */
let rightOrientation: boolean | undefined;
/** The window as it was last laid out. */
let currentWindow = '';
const listeners: (() => void)[] = [];

/** Fits the game to its window, now and whenever the window changes. */
export function setupResolution(): void {
  setupResolutionScale();
  setupDesignResolution();
  checkLater();
  for (const event of ['resize', 'orientationchange'])
    window.addEventListener(event, () => {
      setupDesignResolution();
      checkLater();
    });
  // A keyboard that lies over the page comes and goes without a change of the window.
  window.visualViewport?.addEventListener('resize', () => checkLater());
  watchSharpness();
}

/** A window that moves to a sharper screen keeps its size, and nobody else tells of it. */
function watchSharpness(): void {
  const screen = globalThis.matchMedia?.(`(resolution: ${window.devicePixelRatio}dppx)`);
  const follow = () => {
    setupDesignResolution();
    watchSharpness();
  };
  screen?.addEventListener('change', follow, { once: true });
}

let nextCheck: TimerId | undefined;

/** Browsers settle the window's size late and without telling, most of all on a phone that has just been turned. */
function checkLater([pause, ...pauses] = CHECK_PAUSES): void {
  host.clearTimeout(nextCheck);
  if (pause === undefined) return;
  nextCheck = host.setTimeout(() => {
    if (describeWindow() !== currentWindow) setupDesignResolution();
    checkLater(pauses);
  }, pause);
}

function describeWindow(): string {
  return JSON.stringify([pageFrame(), pageInsets(), isHeldWide()]);
}

export function setupResolutionScale(): void {
  const { scale, id } = currentResolution() ?? { scale: 1, id: 'high' };
  resolutionScale = scale;
  // At their own size lengths stay as they are, and only developers want to hear of those that are not whole.
  if (scale !== 1 || mirvane.config.debugMode) updateSizes(scale, styles, mirvane.config.fonts);
  selectResolution(id);
}

/** The size of the scene in design pixels: always of the same height, unless the window is very narrow. */
export function calculateSceneSize(frame: Size): Size {
  const ratio = frame.width / frame.height;
  const width = styles.SCENE_HEIGHT * ratio;
  if (width < styles.SCENE_MIN_WIDTH)
    return { width: styles.SCENE_MIN_WIDTH, height: styles.SCENE_MIN_WIDTH / ratio };
  return { width: Math.min(width, widestScene(width, frame)), height: styles.SCENE_HEIGHT };
}

function widestScene(width: number, frame: Size): number {
  const { SCENE_MAX_WIDTH, SCENE_HORIZONTAL_WIDTH, SCENE_HORIZONTAL_MAX_HEIGHT = 0 } = styles;
  if (!SCENE_HORIZONTAL_WIDTH || width <= SCENE_MAX_WIDTH || width < SCENE_HORIZONTAL_WIDTH)
    return SCENE_MAX_WIDTH;
  const isHorizontal =
    frame.height < SCENE_HORIZONTAL_MAX_HEIGHT ||
    currentResolution()?.horizontal ||
    engineHooks.wideMode() === 2;
  return isHorizontal ? SCENE_HORIZONTAL_WIDTH : SCENE_MAX_WIDTH;
}

export function isRightOrientation({ width, height }: Size): boolean {
  return mirvane.config.orientation === 'horizontal' ? width >= 0.65 * height : width < height;
}

function isHeldRight(): boolean {
  return isHeldWide() === (mirvane.config.orientation === 'horizontal');
}

export interface LayoutOptions {
  sceneMaxWidthOverride?: number;
  width?: number;
  height?: number;
}

/** Lays out for the window as it is now. */
export function setupDesignResolution(options: LayoutOptions = {}): void {
  const frame = pageFrame();
  currentWindow = describeWindow();
  if (Math.min(frame.width, frame.height) < (mirvane.platform?.traits.minFrameSize ?? 0)) return;
  if (rightOrientation !== undefined) {
    // What a keyboard or another app takes of the screen does not come back when the device is turned.
    rightOrientation = isRightOrientation(frame) || isHeldRight();
    showRotationNotice(!rightOrientation);
    if (!rightOrientation) return;
  }
  if (frame.height > pageLimits.decCanvasHeight) frame.height -= pageLimits.decCanvasHeight;
  if (options.sceneMaxWidthOverride) styles.SCENE_MAX_WIDTH = options.sceneMaxWidthOverride;
  frame.width = options.width ?? frame.width;
  frame.height = options.height ?? frame.height;
  mirvane.info.setKeyValue('resolution', { ...frame });

  const design = calculateSceneSize(frame);
  const canvas = fitCanvas(frame, design);
  updateSafeInsets(frame, canvas, design);
  resolutionHooks.resizeScreen({
    canvas,
    design,
    pixelRatio: Math.min(window.devicePixelRatio || 1, LARGEST_PIXEL_RATIO),
  });
  getRunningScene()?.onChangeSize?.();
  for (const listener of listeners) listener();

  if (
    rightOrientation === undefined &&
    canBlockOrientation() &&
    isRightOrientation(design) &&
    isHeldRight()
  ) {
    rightOrientation = true;
    showRotationNotice(false);
  }
}

/** What of the scene the device covers at each edge, in design pixels. Pictures go there, nothing to read or press. */
export let safeInsets: Padding = { top: 0, right: 0, bottom: 0, left: 0 };

function updateSafeInsets(frame: Size, canvas: Size, design: Size): void {
  const { top, right, bottom, left } = pageInsets();
  const scale = design.height / canvas.height;
  const [side, below] = [(frame.width - canvas.width) / 2, frame.height - canvas.height];
  const inside = (inset: number, free: number) => Math.max(0, inset - free) * scale;
  safeInsets = {
    top: inside(top, 0),
    right: inside(right, side),
    bottom: inside(bottom, below),
    left: inside(left, side),
  };
}

/** Calls back after every layout. */
export function afterResolutionChanged(listener: () => void): void {
  listeners.push(listener);
}

/** Whether the game may stop behind a notice until the device is turned. */
export function canBlockOrientation(): boolean {
  return mirvane.platform.traits.asksToTurn || (system.isMobile && !system.isNative);
}
