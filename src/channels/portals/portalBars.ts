import { pageLimits } from '../../boot/base/pageLayout.ts';

/** Keeps room for the portal's own bars above and below the canvas, in page pixels. */
export function makeRoomForBars(above: number, below: number): void {
  pageLimits.canvasTop = `${(Number.parseFloat(pageLimits.canvasTop) || 0) + above}px`;
  pageLimits.decCanvasHeight += above + below;
  // A game that has begun lays itself out anew.
  window.dispatchEvent(new Event('resize'));
}

/** A block of the page that is as wide as the page. It lies above the game's own, or its links could not be pressed. */
export function createBar(markup: string, style: string): HTMLElement {
  const bar = document.createElement('div');
  bar.className = 'portal-bar';
  bar.innerHTML = markup;
  bar.style.cssText = `width: 100%; z-index: 2; ${style}`;
  return bar;
}
