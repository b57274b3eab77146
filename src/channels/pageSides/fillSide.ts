import { afterResolutionChanged } from '../../boot/base/resolution.ts';

/** Puts a block into a free side of the page, and hides it while that is narrower than the block. */
export function fillSide(side: HTMLElement, block: HTMLElement, width: number): void {
  // Sides let the player's finger through to the game.
  block.style.pointerEvents = 'auto';
  side.prepend(block);
  const adjust = () => {
    const free = Number.parseFloat(side.style.width) || 0;
    block.style.display = free < width ? 'none' : '';
  };
  adjust();
  afterResolutionChanged(adjust);
}
