import { moveBy, parallel, scaleTo } from '../../../engine/actions/index.ts';
import type { Point } from '../../../engine/geometry.ts';
import type { Place } from '../../../engine/position.ts';
import { ScaledProgressBar } from '../../../framework/ui/ScaledProgressBar.ts';
import type { UnitView } from '../../../map2d/view/UnitView.ts';

const SECONDS = 0.1;
const RISE = 15;

/** A small bar at a unit. It is made when it is first shown: most units never need theirs. */
export class UnitBar {
  private bar: ScaledProgressBar | undefined;
  private place: Point = { x: 0, y: 0 };

  constructor(
    private readonly view: UnitView,
    private readonly table: Place & { width: number },
    private readonly type: (typeof ScaledProgressBar.Types)[keyof typeof ScaledProgressBar.Types] = ScaledProgressBar
      .Types.blue_small_with_frames,
  ) {}

  /** At once where the view is just being made; else it pops up, or moves on if it is in sight. */
  show(percentage: number, atOnce = false): void {
    const bar = this.bar ?? this.create();
    if (bar.visible && bar.isRunning && !atOnce) bar.animatedChange(percentage);
    else bar.setPercentage(percentage);
    if (bar.visible) return;
    bar.visible = true;
    bar.stopAllActions();
    bar.setScale(1);
    bar.setPosition(this.place);
    if (atOnce) return;
    bar.setPosition(this.place.x, this.place.y + RISE);
    bar.setScale(0.5);
    bar.runAction(parallel(moveBy(SECONDS, 0, -RISE), scaleTo(SECONDS, 1)));
  }

  private create(): ScaledProgressBar {
    const bar = this.type.create();
    bar.setLength(this.table.width);
    bar.setAnchorPoint(0.5, 0.5);
    bar.visible = false;
    this.view.addChild(bar, 1).setPositionRound(this.table);
    this.place = bar.getPosition();
    this.bar = bar;
    return bar;
  }

  hide(): void {
    if (this.bar) this.bar.visible = false;
  }
}
