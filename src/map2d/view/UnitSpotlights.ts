import { parallel } from '../../engine/actions/index.ts';
import type { Point } from '../../engine/geometry.ts';
import { getSceneSize } from '../../framework/ui/kit/scene.ts';
import { CellScrollAction } from '../../framework/ui/scroll/CellScrollAction.ts';
import { ZoomAction } from '../../framework/ui/scroll/ZoomAction.ts';
import { CELL_HEIGHT, CELL_WIDTH } from '../iso.ts';
import type { Unit } from '../Unit.ts';
import { boardViews, type SpotlightWindow } from './boardViews.ts';
import type { Map2dView } from './Map2dView.ts';

const SECONDS = 0.5;
const ZOOM = 1.4;

/** Brings the unit of which a window speaks to the right of it, and into the light. One after another. */
export class UnitSpotlights {
  private isMoving = false;
  /** Of those that came meanwhile, the last one. */
  private next: (() => void) | undefined;

  constructor(private readonly board: Map2dView) {}

  show(unit: Unit, window: SpotlightWindow): void {
    const { scroll } = this.board;
    // It may have been closed while it waited for its turn.
    if (!scroll || window.closed) return;
    if (this.isMoving) {
      this.next = () => this.show(unit, window);
      return;
    }
    this.isMoving = true;
    window.highlighter?.unhighlight();
    window.highlighter = undefined;
    const { width, height } = getSceneSize();
    // On an upright screen the window stands below.
    const isUpright = height > width;
    const padding = {
      x: isUpright ? 0 : width / 8 + CELL_WIDTH / 2,
      y: (isUpright ? height / 7 : 0) + (1 - ZOOM) * CELL_HEIGHT,
    };
    // Above it there is room also for those at the lower end of the board.
    if (isUpright) {
      scroll.setRoomBelow(height);
      window.addCleaner(() => scroll.setRoomBelow(0));
    }
    scroll
      .runAction(
        parallel(
          new CellScrollAction(unit as Unit & Point, { duration: SECONDS, padding }),
          new ZoomAction(SECONDS, { zoom: ZOOM }),
        ),
      )
      .whenOver(() => this.finish(unit, window));
  }

  private finish(unit: Unit, window: SpotlightWindow): void {
    const { next } = this;
    this.isMoving = false;
    this.next = undefined;
    if (!this.board.isRunning) return;
    if (!window.closed && unit.isOnBoard()) {
      const highlighter = boardViews.highlighter(unit, { spotlight: true });
      window.highlighter = highlighter;
      if (window.visible) highlighter?.replaceParentSamePlace(window, { keepScale: true });
    }
    next?.();
  }
}
