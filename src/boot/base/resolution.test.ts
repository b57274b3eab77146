/*
 * Checks how a window's size becomes a scene, what the device covers of it, and when the notice to
 * turn shows. The early tests call the calculations directly; the last two stub the browser's
 * globals and run whole layouts through `setupDesignResolution`. Styles are shared by the module,
 * so they are put back after each test.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { useServices } from '../../../test/services.ts';
import { mirvane } from '../../mirvane.ts';
import type { Config } from '../config/Config.ts';
import { system } from '../native/system.ts';
import {
  calculateSceneSize,
  isRightOrientation,
  resolutionHooks,
  safeInsets,
  setupDesignResolution,
} from './resolution.ts';
import { styles } from './styles.ts';

const before = { ...styles };
beforeEach(() => {
  mirvane.config = { orientation: 'horizontal' } as Config;
  styles.SCENE_MAX_WIDTH = 3900;
});
// The copy has no `SCENE_HORIZONTAL_WIDTH`, so without the undefined a theme's 5000 would stay for
// later tests.
afterEach(() => void Object.assign(styles, { SCENE_HORIZONTAL_WIDTH: undefined }, before));

it.each([
  [1920, 1080, 2371.6, 1334],
  [1000, 1000, 1334, 1334],
  [400, 1000, 660, 1650],
  [6000, 1000, 3900, 1334],
])('gives a window of %i × %i a scene of %i × %i', (width, height, sceneWidth, sceneHeight) => {
  // At 400 × 1000 the width would be 1334 × 0.4 = 533.6, below the least 660, so the height grows
  // to 660 / 0.4 = 1650. At 6000 × 1000 it would be 8004 and is cut to 3900.
  const size = calculateSceneSize({ width, height });
  expect(size.width).toBeCloseTo(sceneWidth, 0);
  expect(size.height).toBeCloseTo(sceneHeight);
});

it('lets a theme widen the scene of low windows', () => {
  styles.SCENE_HORIZONTAL_WIDTH = 5000;
  styles.SCENE_HORIZONTAL_MAX_HEIGHT = 500;
  // The first window asks for 5336, enough for the theme's 5000, and is lower than 500. The others
  // ask for 4002, which is short of 5000, so 3900 stays their limit.
  const widths = [
    [1600, 400],
    [1800, 600],
    [1200, 400],
  ].map(([width, height]) => calculateSceneSize({ width: width!, height: height! }).width);
  expect(widths).toEqual([5000, 3900, 3900]);
});

it('takes a window that is nearly square for horizontal, too', () => {
  const sizes = [600, 650].map((width) => isRightOrientation({ width, height: 1000 }));
  expect(sizes).toEqual([false, true]);
});

it('knows what a turned phone covers of the scene', () => {
  useServices('playable');
  let insets: Record<string, string> = {};
  vi.stubGlobal('document', { getElementById: () => null });
  vi.stubGlobal('getComputedStyle', () => ({ getPropertyValue: (name: string) => insets[name] ?? '0px' }));
  const turn = (innerWidth: number, innerHeight: number, covered: Record<string, string>) => {
    vi.stubGlobal('window', { innerWidth, innerHeight });
    insets = covered;
    setupDesignResolution();
    return safeInsets;
  };
  // The scene is 660 × 1428 here and fills the window, so each page pixel is two design pixels: 47
  // becomes 94.
  const upright = turn(330, 714, { '--safe-top': '47px', '--safe-bottom': '34px' });
  expect(upright).toEqual({ top: 94, right: 0, bottom: 68, left: 0 });
  expect(turn(714, 667, { '--safe-left': '47px' })).toEqual({ top: 0, right: 0, bottom: 0, left: 94 });
  vi.unstubAllGlobals();
});

// The order of the looks matters: `rightOrientation` must still be undefined at the start, and the
// notice cannot show until the look at 800 × 400 sets it.
it('asks to turn the device only when it was turned', () => {
  useServices('playable');
  vi.spyOn(system, 'isMobile', 'get').mockReturnValue(true);
  const notice = { style: { display: 'none' } };
  const page = {
    getElementById: (id: string) => (id === 'RotatePhone' ? notice : null),
    activeElement: null as { tagName: string } | null,
    documentElement: { clientHeight: 0 },
  };
  vi.stubGlobal('document', page);
  let canvas = '';
  vi.spyOn(resolutionHooks, 'resizeScreen').mockImplementation(({ canvas: { width, height } }) => {
    canvas = `${width} × ${height}`;
  });
  const look = (held: string, innerWidth: number, innerHeight: number, clientHeight = innerHeight) => {
    vi.stubGlobal('screen', { orientation: { type: `${held}-primary` } });
    vi.stubGlobal('window', { innerWidth, innerHeight });
    page.documentElement = { clientHeight };
    setupDesignResolution();
    return notice.style.display === 'none' ? canvas : 'turn';
  };
  // Another app takes half of the screen, and goes.
  expect([look('portrait', 400, 300), look('portrait', 400, 800)]).toEqual(['400 × 300', '400 × 800']);
  page.activeElement = { tagName: 'INPUT' };
  // A keyboard makes the window lower, or lies over it; the field keeps its focus without one.
  expect([look('portrait', 400, 300), look('portrait', 400, 800), look('portrait', 400, 300, 800)]).toEqual([
    '400 × 300',
    '400 × 800',
    '400 × 800',
  ]);
  // Now 400 × 800 fails both checks: 400 is less than 0.65 × 800 = 520, and the device is held
  // upright.
  expect([look('landscape', 800, 400), look('portrait', 400, 800)]).toEqual(['800 × 400', 'turn']);
  // Beside another app the window is narrow, however the device is turned.
  expect(look('landscape', 250, 400)).toBe('250 × 400');
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});
