import type { Padding, Size } from '../../engine/geometry.ts';
import { engineHooks } from '../../engine/hooks.ts';
import { mirvane } from '../../mirvane.ts';
import { bundles } from '../resources/bundles.ts';
import { styles } from './styles.ts';

/** Platforms that put a bar of their own on the page change these. */
export const pageLimits = {
  decCanvasHeight: 0,
  canvasTop: '',
};

const ROTATE_TEXT = 'Rotate.device';

/** The element of that id; a page may leave out any of those around the canvas. */
function element(id: string): HTMLElement | null {
  return document.getElementById(id);
}

function picture(bundle: string, ...ids: string[]): string | undefined {
  const urls = bundles[bundle]?.urls;
  const id = ids.find((each) => urls?.[each]);
  return id && String(urls?.[id]);
}

/** Without what a keyboard covers, unless it only lies over the page, which then moves by itself. */
export function pageFrame(): Size {
  const { innerWidth: width, innerHeight: height } = window;
  const isTyping = document.activeElement?.tagName === 'INPUT';
  return { width, height: isTyping ? Math.max(height, document.documentElement.clientHeight) : height };
}

/** How the device is held, whatever a keyboard or a second app leaves of its screen. */
export function isHeldWide(): boolean {
  const type = globalThis.screen?.orientation?.type;
  if (type) return type.startsWith('landscape');
  // Older iPhones tell only this.
  const { orientation: angle, innerWidth, innerHeight } = window;
  return angle === undefined ? innerWidth > innerHeight : Math.abs(angle) === 90;
}

/** What a notch, round corners and the system's own bar cover at each edge of the window, in page pixels. */
export function pageInsets(): Padding {
  const style = typeof getComputedStyle === 'undefined' ? null : getComputedStyle(document.documentElement);
  const read = (edge: string) => Number.parseFloat(style?.getPropertyValue(`--safe-${edge}`) ?? '') || 0;
  return { top: read('top'), right: read('right'), bottom: read('bottom'), left: read('left') };
}

/** Gives the canvas the scene's aspect, as large as fits, in the middle of the window. */
export function fitCanvas(frame: Size, design: Size): Size {
  const scale = Math.min(frame.width / design.width, frame.height / design.height);
  const width = Math.round(design.width * scale);
  const height = Math.round(design.height * scale);
  const left = Math.round((frame.width - design.width * scale) / 2);
  const canvas = element(mirvane.config.id);
  if (canvas)
    Object.assign(canvas.style, {
      position: 'absolute',
      left: `${left}px`,
      top: pageLimits.canvasTop || '0',
      width: `${width}px`,
      height: `${height}px`,
    });
  addSides(frame, { width, height }, left);
  return { width, height };
}

/** Decorates what the canvas leaves free on both sides. */
function addSides(page: Size, canvas: Size, left: number): void {
  const background = element('bg');
  if (background) Object.assign(background.style, { position: 'absolute', left: '0', top: '0' });
  if (!bundles.browser_resources) return;
  const right = left + canvas.width;
  place('LeftBg', 0, left + 1, picture('browser_resources', 'left_bg', 'pattern_bg_png'));
  place(
    'RightBg',
    right - 1,
    page.width - right + 2,
    picture('browser_resources', 'right_bg', 'pattern_bg_png'),
  );

  const strip = picture('browser_resources', 'sidebar');
  if (!strip || !element('LeftSideBar')) return;
  const scale = canvas.height / styles.SCENE_HEIGHT;
  const width = Math.ceil(styles.SIDEBAR_WIDTH * scale);
  const overlap = Math.max(Math.ceil(5 * scale), styles.MIN_SIDEBAR_X);
  place('LeftSideBar', left - width + overlap, width, strip);
  place('RightSideBar', right - overlap, width, strip);

  function place(id: string, x: number, width: number, image?: string): void {
    const side = element(id);
    if (!side) return;
    side.style.width = left > 0 ? `${width}px` : '0';
    side.style.left = `${x}px`;
    if (image && left > 0) side.style.backgroundImage = `url("${image}")`;
  }
}

/** Covers the game until the device is turned. */
export function showRotationNotice(isShown: boolean): void {
  const text = element('RotatePhoneText');
  const words = engineHooks.localize(ROTATE_TEXT);
  // Before the texts are there, the page's own words stay.
  if (text && words !== ROTATE_TEXT) text.textContent = words;
  const icon = element('RotatePhoneIcon') as HTMLImageElement | null;
  const image = picture('rotate_phone', 'rotate_png');
  if (icon && image && isShown) icon.src = image;
  const notice = element('RotatePhone');
  if (notice) notice.style.display = isShown ? 'block' : 'none';
}
