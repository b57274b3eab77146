import { afterResolutionChanged } from '../../boot/base/resolution.ts';

/** Puts a block into a free side of the page, and hides it while that is narrower than the block. */
export function fillSide(side: HTMLElement, block: HTMLElement, width: number): void {
  // Sides let the player's finger through to the game.
  Object.assign(block.style, { pointerEvents: 'auto', width: `${width}px`, margin: '24px auto' });
  side.prepend(block);
  const adjust = () => {
    const free = Number.parseFloat(side.style.width) || 0;
    block.style.display = free < width ? 'none' : '';
  };
  adjust();
  afterResolutionChanged(adjust);
}
