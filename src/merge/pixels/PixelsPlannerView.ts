/*
 * Joins the planner to the board: each Pixel it announces gets a PixelView in this layer, which is
 * then started.
 */
import { late } from '../../boot/resources/lateScripts.ts';
import { Node } from '../../engine/Node.ts';
import type { Map2dView } from '../../map2d/view/Map2dView.ts';
import type { Merge } from '../game/Merge.ts';

const scripts = late(() => import('./PixelView.ts'));

/** Above everything else that moves on the board. */
export const PIXELS_ZORDER = 100_000;

/** Swarms fly here. */
export class PixelsPlannerView extends Node {
  constructor(
    private readonly game: Merge,
    private readonly board: Map2dView,
  ) {
    super();
  }

  override build(): void {
    const { game, board } = this;
    // Until the script is there, the planner keeps its default callback and new creatures die at
    // once.
    scripts.whenThere(({ PixelView }) => {
      game.pixelsPlanner.onCreatePixel = (pixel) =>
        this.addChild(PixelView.create(pixel, game, board)).start();
    });
  }
}
