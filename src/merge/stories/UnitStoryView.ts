/*
 * Gives the stories their look on the board by filling three hooks: onApproach scrolls to the unit
 * and then zooms in, onTell opens the dialogue as a window, and onLeave zooms back. The approach
 * stores a function that leave asks for the zoom to return to, so the approach has to come first.
 * The code of the dialogue is imported separately, through a late script.
 */
import { late } from '../../boot/resources/lateScripts.ts';
import { delay, easeInOut, sequence } from '../../engine/actions/index.ts';
import type { DialogueData } from '../../framework/ui/dialogues/Dialogue.ts';
import { ScrollAction } from '../../framework/ui/scroll/ScrollAction.ts';
import { ZoomAction } from '../../framework/ui/scroll/ZoomAction.ts';
import { WideMode } from '../../framework/ui/WideMode.ts';
import type { Unit } from '../../map2d/Unit.ts';
import type { Map2dView } from '../../map2d/view/Map2dView.ts';
import { mirvane } from '../../mirvane.ts';
import { keepZoom } from '../game/BoardZoom.ts';
import type { UnitStories } from './UnitStories.ts';

const scripts = late(() => import('./openUnitStory.ts'));

/**
 * The present zoom is multiplied by the factor, up to a limit: 0.8 becomes 1.68, while 1 stops at
 * 2 instead of 2.1.
 */
const ZOOM = { seconds: 0.5, factor: 2.1, most: 2 };
/** On an upright phone those who speak reach to the middle of the screen. */
const LIFT = 130;

/** Moves in on the units of a story, and puts them into the light while it is told. */
export class UnitStoryView {
  private getZoomBefore = () => 1;

  constructor(
    private readonly stories: UnitStories,
    private readonly board: Map2dView,
  ) {}

  start(): this {
    const { stories, board } = this;
    stories.onApproach = board.createListener((unit, next) => this.approach(unit, next));
    stories.onLeave = board.createListener((next) => this.leave(next));
    stories.onTell = board.createListener((dialogue, units, done) => this.tell(dialogue, units, done));
    return this;
  }

  private approach(unit: Unit, next: () => void): void {
    const { board } = this;
    const scroll = board.scroll!;
    // Taken before anything moves, as the zoom of the approach must not count as the one to go
    // back to.
    this.getZoomBefore = keepZoom(scroll);
    // Large units reach far to the side of their own cell. Below it is what is said.
    const [cell, middle] = [
      board.alignInIsometricGrid(unit.x!, unit.y!),
      board.getUnitCenterPos(unit.x!, unit.y!),
    ];
    const place = board.animations.convertToWorldSpace({ x: middle.x, y: cell.y });
    const { x, y } = scroll.innerContent!.convertToNodeSpace(place);
    // A board that is already closer than the limit, say at 2.5, stays there instead of being
    // zoomed out.
    const maxZoom = Math.max(ZOOM.most, scroll.zoom);
    const lift = mirvane.wideMode.mode === WideMode.VERTICAL ? LIFT : 0;
    // The lift is divided by the zoom that will be reached: going from 1 to 2, 130 becomes 65 in
    // the content.
    const target = { x, y: y - lift / Math.min(maxZoom, scroll.zoom * ZOOM.factor) };
    const zoom = { zoomKoef: ZOOM.factor, maxZoom, zoomFocus: target };
    scroll
      .runAction(sequence(new ScrollAction(target).easing(easeInOut(2)), new ZoomAction(ZOOM.seconds, zoom)))
      .whenOver(next);
  }

  private leave(next: () => void): void {
    const scroll = this.board.scroll!;
    const back = new ZoomAction(ZOOM.seconds, { zoom: this.getZoomBefore() });
    scroll.runAction(sequence(back, delay(0))).whenOver(next);
  }

  private tell(data: DialogueData, units: readonly Unit[], done: () => void): void {
    mirvane.meta.openWindow(done, () => scripts(({ openUnitStory }) => openUnitStory(data, units)));
  }
}
